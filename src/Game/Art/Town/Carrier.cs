namespace Drumroad.Game.Art.Town;

/// <summary>A balloon that brings new knights. Its end sets them down.</summary>
public sealed class Carrier : Component
{
    /// <summary>A meadow with room for a balloon.</summary>
    private const float LandingX = 67, Seconds = 5;

    public event Action? Arrived;

    /// <summary>The last moment of the clip.</summary>
    public void Landed() => Arrived?.Invoke();

    internal static SceneObject Build()
    {
        var carrier = new SceneObject("toCastle") { LocalPosition = new(LandingX, 0, 0) }.SetActive(false);
        var seat = new SceneObject("seat", carrier);
        new SceneObject("balloon", seat).Add(new MeshRenderer { Mesh = MeshCache.Get(Travel.Balloon) });
        // From here basket and balloon fit between the bars of a show.
        _ = new SceneObject("seen", seat) { LocalPosition = new(0, 2, 6.5f) };
        carrier.Add(new ClipPlayer { Softness = 0 }).Add(Flight);
        carrier.Add<Carrier>();
        return carrier;
    }

    private static Clip Flight { get; } = new ClipDraft("toTown", Seconds)
        .Move("seat", (0, 18, 10, -3), (1.6f, 9, 7, -2), (3.2f, 3, 3.5f, -1), (4.3f, 0.4f, 0.4f, 0), (4.6f, 0, 0, 0), (5, 0, 0, 0))
        .Turn("seat", (0, 0, 0, -7), (1, 0, 0, 6), (2.2f, 0, 0, -5), (3.4f, 0, 0, 4), (4.5f, 0, 0, 0))
        .Event(Seconds - 0.02f, "Landed")
        .Make();
}
