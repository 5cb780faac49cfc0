/*
 * Defines the sword-and-shield fighter: a stance, a gait, four linked cuts and a block built on
 * the inherited one. Each cut takes one unit of the attack's length of 4 and lands at 0.42 past
 * the unit, where chest and sword hand arrive with Ease.In and BulletShoot fires with the cut's
 * index, 0 to 3. Where one cut ends prepares the next, so retiming one touches its neighbour.
 * Block braces at 0, is driven back by 0.08 and has recovered by 0.34.
 */
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>Sword and shield: square, brave, always behind the shield.</summary>
internal sealed class KnightMoves : Moves
{
    public override string Job => "Knight";

    /// <summary>
    /// Two moves lean on these values. Attack passes the stance to its draft, and Block ends its To
    /// keys on Ready for Chest, HandL, HandR and BladeR, so those four must stay listed here.
    /// Block's Hips keys use By and end on zero instead of on the stance's -0.12.
    /// </summary>
    protected override Stance Ready { get; } = new(
        (Hips, 0, -0.12f, 0), (HipsTurn, 4, 0, 0), (Chest, 9, 26, 0),
        (FootL, -0.34f, 0.18f, 0.28f), (SoleL, 0, -6, 0), (FootR, 0.38f, 0.18f, -0.26f), (SoleR, 0, 42, 0),
        (HandL, -0.7f, 1.5f, 0.62f), (HandR, 0.98f, 1.4f, -0.2f), (BladeR, 0.1f, 0.85f, 0.55f));

    /// <summary>
    /// Only SwingL and Arms are set, so stride, bounce, lean and the rest come from Gait's own
    /// values; a change to those defaults shows directly in this run. The blade points backwards (z
    /// -0.9), out of the way of the legs, and the shield hand stays slightly ahead.
    /// </summary>
    protected override Gait Run { get; } = new()
    {
        SwingL = 0.8f,
        Arms = new((HandR, 1.0f, 1.3f, 0.08f), (HandL, -0.86f, 1.36f, 0.12f), (BladeR, 0.85f, 0.02f, -0.9f)),
    };

    /// <summary>Down, back up across, down across, and a wide backhand.</summary>
    protected override KnightDraft Attack(float beat) => new KnightDraft("attack", 4, Ready, loops: true) { Beat = beat, IsUpper = true }
        .To(Chest,
            (0.12f, -6, 34, -6), (0.42f, 24, -26, 6, Ease.In),
            (1.05f, 20, -38, 6), (1.42f, 0, 30, -8, Ease.In),
            (2.05f, -6, 42, -8), (2.42f, 24, -30, 6, Ease.In),
            (3.08f, 14, -48, 4), (3.42f, 8, 38, -4, Ease.In))
        .To(Head, (0.1f, -2, 4, 0), (0.45f, 6, -4, 0), (1.1f, 4, -4, 0), (1.45f, -4, 4, 0), (2.45f, 6, -4, 0), (3.1f, 2, -6, 0), (3.5f, 0, 5, 0))
        .To(HandR,
            (0.12f, 0.8f, 2.1f, -0.15f), (0.42f, 0.42f, 1.45f, 0.85f, Ease.In), (0.6f, 0.1f, 1.2f, 0.74f),
            (1.05f, -0.15f, 1.25f, 0.68f), (1.42f, 0.7f, 1.6f, 0.82f, Ease.In), (1.62f, 1.15f, 2.05f, 0.3f),
            (2.05f, 0.95f, 2.1f, -0.2f), (2.42f, 0.5f, 1.5f, 0.85f, Ease.In), (2.6f, -0.05f, 1.2f, 0.72f),
            (3.08f, -0.25f, 1.5f, 0.64f), (3.42f, 0.75f, 1.5f, 0.8f, Ease.In), (3.62f, 1.25f, 1.5f, 0.1f))
        .To(BladeR,
            (0.12f, 0, 0.75f, -0.65f), (0.32f, 0.1f, 1, 0.5f), (0.42f, 0, 0.1f, 1, Ease.In), (0.6f, -0.45f, -0.2f, 0.8f),
            (1.05f, -0.95f, -0.1f, 0.1f), (1.3f, -0.4f, -0.2f, 0.9f), (1.42f, 0.3f, 0.3f, 1), (1.62f, 0.8f, 0.75f, -0.1f),
            (2.05f, 0.45f, 0.7f, -0.6f), (2.32f, 0.5f, 0.75f, 0.5f), (2.42f, 0, 0, 1, Ease.In), (2.6f, -0.9f, -0.1f, 0.4f),
            (3.08f, -1, 0.1f, -0.2f), (3.3f, -0.5f, 0.05f, 0.85f), (3.42f, 0.4f, 0.05f, 1), (3.62f, 1, 0.15f, -0.3f), (3.85f, 0.5f, 0.7f, -0.55f))
        .To(HandL,
            (0.12f, -0.66f, 1.55f, 0.68f), (0.45f, -1.02f, 1.35f, 0.1f),
            (1.1f, -0.98f, 1.3f, 0.05f), (1.45f, -0.72f, 1.5f, 0.62f),
            (2.1f, -0.66f, 1.55f, 0.68f), (2.45f, -1.02f, 1.35f, 0.1f),
            (3.1f, -0.98f, 1.35f, 0), (3.5f, -0.7f, 1.5f, 0.6f))
        .Event(0.42f, "BulletShoot", 0)
        .Event(1.42f, "BulletShoot", 1)
        .Event(2.42f, "BulletShoot", 2)
        .Event(3.42f, "BulletShoot", 3);

    /// <summary>All of him behind the shield; the blow drives him back a little.</summary>
    protected override KnightDraft Block() => base.Block()
        .By(Hips, (0, 0, -0.14f, 0.04f), (0.08f, 0, -0.24f, -0.24f), (0.34f, 0, 0, 0))
        .To(Chest, (0, 20, -24, 0), (0.08f, 4, -34, 0), (0.34f, Ready[Chest]))
        .To(HandL, (0, -0.3f, 1.75f, 0.86f), (0.08f, -0.24f, 1.85f, 0.7f), (0.34f, Ready[HandL]))
        .To(HandR, (0, 0.98f, 1.25f, -0.35f), (0.34f, Ready[HandR]))
        .To(BladeR, (0, 0.5f, 0.2f, -0.8f), (0.34f, Ready[BladeR]));
}
