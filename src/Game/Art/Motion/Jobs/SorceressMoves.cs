/*
 * Draws the Sorceress's stance, run and a three-beat staff cast. The staff circles overhead until
 * about beat 1.1, is drawn back by 1.4 and comes down at 1.74, where the first of three bolts
 * leaves. The others follow 0.12 beats apart while hand and staff are held almost still until 2.1,
 * so moving those keys earlier would let the last bolt, at 1.98, leave a staff already on its way
 * back. Three shots in three beats keep the average at one a beat.
 */
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>A staff: skips light as a leaf, stirs the air and sends three bolts at a time.</summary>
internal sealed class SorceressMoves : Moves
{
    public override string Job => "Sorceress";

    /// <summary>
    /// No BladeL is given here or in Attack, so the left wrist goes by what the stance answers for
    /// it; a zero vector there would let the hand follow the forearm.
    /// </summary>
    protected override Stance Ready { get; } = new(
        (Hips, -0.05f, -0.04f, 0), (HipsTurn, 0, 0, -6), (Chest, -2, 18, 5), (Head, 0, 0, 5),
        (FootL, -0.22f, 0.18f, 0.14f), (SoleL, 0, 4, 0), (FootR, 0.28f, 0.18f, -0.14f), (SoleR, 0, 24, 0),
        (HandR, 0.98f, 1.45f, 0.35f), (BladeR, 0.12f, 1, 0.12f), (HandL, -0.85f, 1.3f, 0.4f));

    protected override Gait Run { get; } = new()
    {
        Stride = 0.44f, Crouch = 0.1f, Bounce = 0.29f, Kick = 0.46f, FeetApart = 0.14f,
        Lean = 6, HipTwist = 20, HipRoll = 9, ShoulderTwist = 14, HeadPitch = -3,
        SwingR = 0.3f, SwingL = 0.8f,
        Arms = new((HandR, 0.98f, 1.5f, 0.1f), (BladeR, 0.5f, 0.62f, -0.6f), (HandL, -1.1f, 1.4f, -0.05f)),
    };

    /// <summary>One round of the staff overhead, a breath, and the cast.</summary>
    protected override KnightDraft Attack(float beat) => new KnightDraft("attack", 3, Ready, loops: true) { Beat = beat, IsUpper = true }
        .To(Chest, (0.2f, -4, 30, 6), (0.9f, -10, -16, -6), (1.4f, -8, 40, 6), (1.74f, 20, -22, -2, Ease.In), (2.1f, 20, -26, -2), (2.7f, 2, 10, 3))
        .To(Head, (0.3f, -4, 0, 4), (1.4f, -8, 4, 6), (1.8f, 8, -4, -3), (2.5f, 0, 0, 3))
        .To(HandR,
            (0.2f, 1.1f, 2.0f, 0.25f), (0.6f, 0.85f, 2.15f, 0.72f), (1.0f, 0.95f, 2.2f, 0.3f), (1.4f, 0.95f, 2.1f, -0.3f),
            (1.74f, 0.5f, 1.7f, 0.86f, Ease.In), (2.1f, 0.42f, 1.6f, 0.86f), (2.65f, 0.95f, 1.5f, 0.4f))
        .To(BladeR,
            (0.1f, 0.6f, 0.8f, 0), (0.5f, 0.1f, 0.75f, 0.7f), (0.8f, -0.6f, 0.8f, 0.1f), (1.1f, -0.1f, 0.8f, -0.6f), (1.4f, 0.4f, 0.6f, -0.8f),
            (1.62f, 0.2f, 1, 0.2f), (1.76f, 0, 0.4f, 1), (2.1f, 0, 0.3f, 1), (2.65f, 0.15f, 1, 0.2f))
        .To(HandL,
            (0.3f, -0.8f, 1.5f, 0.6f), (1.4f, -0.55f, 1.75f, 0.7f),
            (1.78f, -1.12f, 1.6f, -0.2f), (2.2f, -1.12f, 1.55f, -0.25f), (2.8f, -0.85f, 1.3f, 0.4f))
        .Event(1.74f, "BulletShoot", 0)
        .Event(1.86f, "BulletShoot", -1)
        .Event(1.98f, "BulletShoot", 1);
}
