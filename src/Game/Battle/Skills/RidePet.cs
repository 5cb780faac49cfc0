using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Skills;

/// <summary>A mount. The knights' controller moves it; it only plays its part.</summary>
public sealed class RidePet : Component
{
    private const float MostLean = 2;

    /// <summary>The seat.</summary>
    public required SceneObject cockpit;

    private ClipPlayer? myAnimation;
    private Cha_Control? knights;

    public SceneObject RideOn() => cockpit;
    public void Jump() => myAnimation?.Play("jump");

    /// <summary>The clips are named as seen from the front.</summary>
    public void TurnAni(bool isRight) => myAnimation?.Blend(isRight ? "turn_left" : "turn_right", MostLean);

    /// <param name="side">How far aside the foot comes down; below 0 on the left.</param>
    public void FootStep(int side) => knights?.FogOnStep(Object.Position + Object.Right * side + Object.Forward * 2, Object.Forward);

    public void MoveStop()
    {
        myAnimation?.Stop();
        myAnimation?.Play("yarn");
    }

    protected override void Wake()
    {
        knights = World.FindTag<Cha_Control>("Player");
        myAnimation = GetComponent<ClipPlayer>();
        foreach (var (name, speed, isLean) in new[] { ("turn_left", 0.2f, true), ("turn_right", 0.2f, true), ("jump", 0.3f, false), ("yarn", 0.2f, false) })
        {
            if (myAnimation?[name] is not { } clip) continue;
            clip.Speed = speed;
            if (name != "yarn") clip.Layer = 2;
            clip.IsAdditive |= isLean;
        }
    }
}
