/*
 * Gives the archer its resting stance, its running gait and a looping attack built anew for each
 * call of Attack. That attack has a length of 1 and starts from Ready, with the caller's beat
 * passed on. Its one shot, at 0.6, falls just after the left hand is fully drawn at 0.58 and
 * before it has sprung open at 0.66, so the draw keys and the event must be moved together.
 */
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>A bow in the right hand, drawn with the left: long springy strides and a quiet head.</summary>
internal sealed class ArcherMoves : Moves
{
    public override string Job => "Archer";

    /// <summary>
    /// The right foot leads here (z 0.3 against -0.24) and the chest yaws to -42, so the bow side
    /// faces forward. Attack keeps the yaw negative throughout, from -46 to -66; a changed sign
    /// here would make it swing right round.
    /// </summary>
    protected override Stance Ready { get; } = new(
        (Hips, 0, -0.1f, 0), (HipsTurn, 2, 0, 0), (Chest, 4, -42, 0),
        (FootR, 0.28f, 0.18f, 0.3f), (SoleR, 0, 4, 0), (FootL, -0.38f, 0.18f, -0.24f), (SoleL, 0, -60, 0),
        (HandR, 0.95f, 1.45f, 0.52f), (BladeR, 0.45f, 1, 0.2f), (HandL, -0.62f, 1.35f, 0.6f));

    /// <summary>
    /// SwingR is under half of SwingL, which keeps the bow steadier than the empty hand. Members
    /// left out keep the values Gait gives them.
    /// </summary>
    protected override Gait Run { get; } = new()
    {
        Stride = 0.47f, Bounce = 0.25f, Kick = 0.56f, Knee = 0.4f, FeetApart = 0.18f,
        Lean = 15,
        SwingR = 0.5f, SwingL = 1.1f,
        Arms = new((HandR, 0.96f, 1.3f, 0.1f), (BladeR, 0.45f, 0.2f, 1), (HandL, -0.92f, 1.3f, 0.02f)),
    };

    /// <summary>The left hand takes an arrow, draws it to the cheek and springs open.</summary>
    protected override KnightDraft Attack(float beat) => new KnightDraft("attack", 1, Ready, loops: true) { Beat = beat, IsUpper = true }
        .To(Chest, (0.2f, 6, -48, 0), (0.58f, -2, -66, -4), (0.66f, 2, -58, -2), (0.9f, 4, -46, 0))
        .To(Head, (0.55f, 2, 0, -7), (0.7f, 0, 0, -3), (0.95f, 0, 0, 0))
        .To(HandR, (0.2f, 0.95f, 1.55f, 0.6f), (0.58f, 1.22f, 1.75f, 0.5f), (0.64f, 1.28f, 1.8f, 0.46f, Ease.Out), (0.95f, 0.98f, 1.5f, 0.58f))
        .To(BladeR, (0.2f, 0.3f, 1, 0.2f), (0.58f, 0.12f, 1, -0.1f), (0.68f, 0.34f, 1, -0.3f, Ease.Out), (0.95f, 0.4f, 1, 0.2f))
        .To(HandL, (0.02f, -0.62f, 1.2f, 0.5f), (0.22f, 0.3f, 1.65f, 0.78f), (0.58f, -0.62f, 2.05f, 0.52f, Ease.Out), (0.66f, -1.1f, 2.0f, 0.1f, Ease.Out))
        .To(ElbowL, (0, -1, 0.2f, -0.4f))
        .Event(0.6f, "BulletShoot", 0);
}
