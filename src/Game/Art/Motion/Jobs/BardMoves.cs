/*
 * Supplies the bard's stance, gait and looping attack, all three built around an instrument held
 * across the body. The attack has a length of 2 and starts from Ready, with one chord in each
 * half. Chest, right hand and neck of the lute reach their Ease.In keys together at 0.42 and again
 * at 1.42, the same times as the two BulletShoot events; the head nods 0.03 later. Shift a chord
 * and its event has to go along.
 */
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>Plays while it runs, and runs as it plays: in time, with a hop in every step.</summary>
internal sealed class BardMoves : Moves
{
    public override string Job => "Bard";

    /// <summary>
    /// No left hand is placed here: Grasp is given instead, and Attack keys no left hand either.
    /// HandR and BladeR are close to the values in the run's Arms, so the lute barely shifts
    /// between standing and running.
    /// </summary>
    protected override Stance Ready { get; } = new(
        (Hips, 0.05f, -0.06f, 0), (HipsTurn, 0, 0, 7), (Chest, -3, 10, -5), (Head, 2, 6, 7),
        (FootL, -0.36f, 0.18f, 0.16f), (SoleL, 0, -16, 0), (FootR, 0.3f, 0.18f, -0.06f), (SoleR, 0, 22, 0),
        (HandR, 0.16f, 1.36f, 0.7f), (BladeR, -0.9f, 0.42f, -0.05f), (Grasp, 0.8f, 0, 0), (ElbowR, 1, 0, -0.5f));

    /// <summary>
    /// SwingR is only 0.1 because the right hand carries the lute and must stay near the strings'
    /// place; the liveliness comes from Bounce, HipTwist and HipRoll instead.
    /// </summary>
    protected override Gait Run { get; } = new()
    {
        Stride = 0.46f, Crouch = 0.1f, Bounce = 0.31f, Knee = 0.46f, FeetApart = 0.2f,
        Lean = 3, HipTwist = 14, HipRoll = 12, ShoulderTwist = 12, HeadPitch = -4,
        SwingR = 0.1f,
        Arms = new((HandR, 0.18f, 1.34f, 0.7f), (BladeR, -0.9f, 0.42f, -0.05f), (Grasp, 0.8f, 0, 0)),
    };

    /// <summary>Two chords, thrown out with the neck of the lute; the head nods to them.</summary>
    protected override KnightDraft Attack(float beat) => new KnightDraft("attack", 2, Ready, loops: true) { Beat = beat, IsUpper = true }
        .To(Chest, (0.2f, -10, 22, -8), (0.42f, 8, -4, 3, Ease.In), (0.7f, 2, 2, 0), (1.2f, -8, 0, 6), (1.42f, 8, 22, -4, Ease.In), (1.7f, 0, 16, 0))
        .To(Head, (0.22f, -8, 4, -8), (0.45f, 12, 0, 6), (0.8f, 0, 0, 4), (1.22f, -8, 4, 9), (1.45f, 12, 0, -6), (1.8f, 0, 0, -4))
        .To(HandR,
            (0.2f, 0.24f, 1.26f, 0.66f), (0.42f, 0.14f, 1.5f, 0.76f, Ease.In), (0.8f, 0.16f, 1.36f, 0.7f),
            (1.2f, 0.24f, 1.5f, 0.66f), (1.42f, 0.14f, 1.28f, 0.76f, Ease.In), (1.8f, 0.16f, 1.36f, 0.7f))
        .To(BladeR,
            (0.2f, -0.95f, 0.15f, -0.25f), (0.42f, -0.72f, 0.6f, 0.6f, Ease.In), (0.8f, -0.9f, 0.42f, 0),
            (1.2f, -0.9f, 0.7f, -0.25f), (1.42f, -0.78f, 0.2f, 0.6f, Ease.In), (1.8f, -0.9f, 0.42f, 0))
        .Event(0.42f, "BulletShoot", 0)
        .Event(1.42f, "BulletShoot", 0);
}
