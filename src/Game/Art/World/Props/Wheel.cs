namespace Drumroad.Game.Art.World.Props;

/// <summary>A part that turns about its own z axis.</summary>
/// <param name="Speed">In degrees a second.</param>
internal sealed record Wheel(string Name, Vector3 Place, float Speed, Func<Sculpture> Make)
{
    public Recipe Recipe => new("wheel-" + Name, () => Make().Make());
}
