using Drumroad.Engine.Animation;
using Drumroad.Game.Art.Knights;
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion;

/// <summary>All that knights do in the town. Everybody moves alike here: at home nobody holds a weapon.</summary>
internal static partial class TownMoves
{
    /// <summary>Units a second at which a knight runs with all its "Move_speed".</summary>
    public const float RunSpeed = 15;

    private static Stance AtEase { get; } = new();

    public static AnimatorController Make()
    {
        var stand = Breathe("idle").Make();
        var body = new AnimatorLayer(
            new AnimatorState("MoveAction", "Move_speed", (0, stand)));
        return new("animator_knight", body) { BodyBones = [KnightRig.Spine, KnightRig.Chest], HeadBones = [KnightRig.Head] };
    }

    private static KnightDraft Breathe(string name) => new KnightDraft(name, 2.4f, AtEase, loops: true)
        .By(Hips, (0, 0, 0, 0), (1.2f, 0, -0.03f, 0));
}
