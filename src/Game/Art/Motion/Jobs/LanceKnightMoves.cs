/*
 * Provides the spearman's stance, gait and a looping attack of three thrusts, one per unit of
 * length. Each thrust winds up with the chest turned to about 60 and the hand behind the body,
 * then unwinds with Ease.In to land at 0.42 past the unit: in the first, yaw falls from 62 to 18
 * while the hand travels from z -0.42 to 0.72. BulletShoot fires at those moments, with 0 for all
 * three. The last wind-up lifts the hand to y 2.0 to come from above.
 */
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>A long spear in both hands: upright, straight lines, every thrust from the back foot.</summary>
internal sealed class LanceKnightMoves : Moves
{
    public override string Job => "LanceKnight";

    /// <summary>
    /// The chest yaw of 46 lies between the attack's wind-up and its thrust, and the right foot
    /// stands well back at z -0.34 to push from. Grasp is given instead of a left hand, and Attack
    /// changes neither.
    /// </summary>
    protected override Stance Ready { get; } = new(
        (Hips, 0, -0.15f, -0.04f), (HipsTurn, 3, 0, 0), (Chest, 6, 46, 0),
        (FootL, -0.26f, 0.18f, 0.38f), (SoleL, 0, 0, 0), (FootR, 0.4f, 0.18f, -0.34f), (SoleR, 0, 68, 0),
        (HandR, 0.72f, 1.25f, 0.05f), (BladeR, -0.95f, 0.16f, 0.75f), (Grasp, 0.8f, 0, 0));

    /// <summary>
    /// Unlike the stance, Arms places HandL and leaves Grasp out: the left hand is free while
    /// running and swings widely (1.1), while the spear hand hardly moves (0.22).
    /// </summary>
    protected override Gait Run { get; } = new()
    {
        Stride = 0.43f, Crouch = 0.13f, Bounce = 0.18f, Knee = 0.42f,
        Lean = 9, ShoulderTwist = 10, ChestYaw = 12, HeadPitch = 0,
        SwingR = 0.22f, SwingL = 1.1f,
        Arms = new((HandR, 0.84f, 1.3f, 0), (BladeR, -0.25f, 0.34f, 1), (HandL, -0.86f, 1.3f, 0.05f)),
    };

    /// <summary>Two straight thrusts and one swung from above.</summary>
    protected override KnightDraft Attack(float beat) => new KnightDraft("attack", 3, Ready, loops: true) { Beat = beat, IsUpper = true }
        .To(Chest,
            (0.15f, 2, 62, 0), (0.42f, 14, 18, 0, Ease.In), (0.55f, 14, 16, 0),
            (1.12f, 2, 60, 0), (1.42f, 14, 16, 0, Ease.In), (1.55f, 14, 14, 0),
            (2.1f, -8, 58, -8), (2.42f, 24, 4, 4, Ease.In), (2.6f, 26, 0, 4))
        .To(Head, (0.2f, 0, 2, 0), (0.45f, 4, -2, 0), (1.15f, 0, 2, 0), (1.45f, 4, -2, 0), (2.15f, -4, 3, 0), (2.5f, 7, -2, 0))
        .To(HandR,
            (0.15f, 0.85f, 1.45f, -0.42f), (0.42f, 0.42f, 1.5f, 0.72f, Ease.In), (0.58f, 0.46f, 1.48f, 0.68f),
            (1.12f, 0.85f, 1.4f, -0.42f), (1.42f, 0.42f, 1.42f, 0.74f, Ease.In), (1.58f, 0.46f, 1.42f, 0.7f),
            (2.1f, 0.9f, 2.0f, -0.2f), (2.42f, 0.42f, 1.5f, 0.74f, Ease.In), (2.62f, 0.4f, 1.2f, 0.7f))
        .To(BladeR,
            (0.15f, -0.88f, 0.08f, 0.5f), (0.42f, -0.3f, 0.2f, 1), (0.58f, -0.28f, 0.2f, 1),
            (1.12f, -0.88f, 0.08f, 0.5f), (1.42f, -0.28f, 0.24f, 1), (1.58f, -0.25f, 0.24f, 1),
            (2.1f, -0.5f, 0.95f, 0.1f), (2.42f, -0.1f, 0.4f, 1, Ease.In), (2.62f, 0, 0.2f, 1))
        .Event(0.42f, "BulletShoot", 0)
        .Event(1.42f, "BulletShoot", 0)
        .Event(2.42f, "BulletShoot", 0);
}
