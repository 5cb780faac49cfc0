/*
 * Gives the two-pistol fighter a stance, a rolling gait and a looping attack of length 2 that
 * fires right, then left. Each shot comes 0.01 after the hand and muzzle are level and before the
 * kick peaks: aim at 0.27, BulletShoot at 0.28, hand thrown up by 0.36. The left side repeats this
 * one unit later with x negated, as in 0.78 at 0.27 and -0.78 at 1.27. The event carries 0 for the
 * right pistol and 1 for the left.
 */
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>Two pistols: rolls along like a deck in the wind, leaning back, muzzles up.</summary>
internal sealed class PiratesMoves : Moves
{
    public override string Job => "Pirates";

    /// <summary>
    /// Deliberately uneven: the right muzzle points up (y 0.9) while the left is level (z 1), and
    /// hips and chest roll opposite ways, 8 and -5.
    /// </summary>
    protected override Stance Ready { get; } = new(
        (Hips, 0.06f, -0.1f, 0), (HipsTurn, -4, 0, 8), (Chest, -6, 8, -5), (Head, 2, 0, -6),
        (FootL, -0.4f, 0.18f, 0.16f), (SoleL, 0, -22, 0), (FootR, 0.42f, 0.18f, -0.1f), (SoleR, 0, 30, 0),
        (HandR, 0.92f, 1.55f, 0.52f), (BladeR, 0, 0.9f, 0.5f), (HandL, -0.95f, 1.3f, 0.5f), (BladeL, 0.05f, 0.12f, 1));

    /// <summary>
    /// Here the arms are mirrored, both muzzles up at y 1 and both swings 0.6, so the sway comes
    /// evenly from HipRoll and ShoulderTwist.
    /// </summary>
    protected override Gait Run { get; } = new()
    {
        Stride = 0.44f, Crouch = 0.14f, Bounce = 0.24f, Knee = 0.44f, FeetApart = 0.34f,
        Lean = 2, HipTwist = 10, HipRoll = 14, ShoulderTwist = 18, HeadPitch = 2, CapeLift = 44,
        SwingR = 0.6f, SwingL = 0.6f,
        Arms = new((HandR, 1.0f, 1.58f, 0.22f), (BladeR, 0.2f, 1, 0.3f), (HandL, -1.0f, 1.58f, 0.22f), (BladeL, -0.2f, 1, 0.3f)),
    };

    /// <summary>Right and left in turn: the pistol comes down, fires and kicks up again.</summary>
    protected override KnightDraft Attack(float beat) => new KnightDraft("attack", 2, Ready, loops: true) { Beat = beat, IsUpper = true }
        .To(Chest, (0.25f, -2, -26, 0), (0.36f, -12, -14, -4, Ease.Out), (1.25f, -2, 26, 0), (1.36f, -12, 14, 4, Ease.Out))
        .To(Head, (0.28f, 2, 0, 6), (0.4f, -4, 0, 2), (1.28f, 2, 0, -6), (1.4f, -4, 0, -2))
        .To(HandR, (0.27f, 0.78f, 1.7f, 0.82f), (0.36f, 0.86f, 2.05f, 0.55f, Ease.Out), (0.7f, 1.0f, 1.5f, 0.2f), (1.2f, 1.02f, 1.4f, 0.1f))
        .To(BladeR, (0.27f, 0.42f, 0.04f, 0.95f), (0.37f, 0.3f, 0.95f, 0.6f, Ease.Out), (0.75f, 0.2f, 0.9f, 0.3f), (1.2f, 0.2f, 0.8f, 0.5f))
        .To(HandL, (0.2f, -1.02f, 1.4f, 0.1f), (1.27f, -0.78f, 1.7f, 0.82f), (1.36f, -0.86f, 2.05f, 0.55f, Ease.Out), (1.7f, -1.0f, 1.5f, 0.2f))
        .To(BladeL, (0.2f, -0.2f, 0.8f, 0.5f), (1.27f, -0.42f, 0.04f, 0.95f), (1.37f, -0.3f, 0.95f, 0.6f, Ease.Out), (1.75f, -0.2f, 0.9f, 0.3f))
        .Event(0.28f, "BulletShoot", 0)
        .Event(1.28f, "BulletShoot", 1);
}
