/*
 * Holds the rifleman's stance, gait and single-shot looping attack of length 1. The shot is fired
 * at 0.3, exactly when chest, head, hand and muzzle all reach their aim. The kick follows with
 * Ease.Out: the hand goes from z 0.6 back to 0.34 by 0.37, and the muzzle's y rises from 0.14 to
 * 0.48 by 0.4. The last keys repeat the aim, so the next round starts already levelled.
 */
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>A rifle in both hands: low, level and drilled; only the kick of the shot moves it.</summary>
internal sealed class GunnerMoves : Moves
{
    public override string Job => "Gunner";

    /// <summary>
    /// Grasp takes the place of a left-hand entry, here and in the run. HandR and BladeR lie close
    /// to the aim keys in Attack, so firing starts without a large move.
    /// </summary>
    protected override Stance Ready { get; } = new(
        (Hips, 0, -0.14f, 0), (HipsTurn, 4, 0, 0), (Chest, 8, 30, 0), (Head, 5, 4, 7),
        (FootL, -0.3f, 0.18f, 0.3f), (SoleL, 0, -4, 0), (FootR, 0.36f, 0.18f, -0.28f), (SoleR, 0, 50, 0),
        (HandR, 0.58f, 1.6f, 0.55f), (BladeR, -0.52f, 0.1f, 0.86f), (Grasp, 0.5f, 0, 0), (ElbowR, 1, -0.5f, -0.4f));

    protected override Gait Run { get; } = new()
    {
        Stride = 0.4f, Crouch = 0.14f, Bounce = 0.15f,
        Lean = 17, HipTwist = 12, ShoulderTwist = 13, HeadPitch = 0,
        SwingR = 0.14f,
        Arms = new((HandR, 0.6f, 1.2f, 0.62f), (BladeR, -0.8f, 0.62f, 0.25f), (Grasp, 0.55f, 0, 0)),
    };

    /// <summary>Aims, fires, and the kick throws the muzzle up.</summary>
    protected override KnightDraft Attack(float beat) => new KnightDraft("attack", 1, Ready, loops: true) { Beat = beat, IsUpper = true }
        .To(Chest, (0.3f, 10, 30, 0), (0.38f, -4, 38, -3, Ease.Out), (0.62f, 9, 29, 0), (0.9f, 10, 30, 0))
        .To(Head, (0.3f, 6, 3, 8), (0.4f, -3, 5, 3, Ease.Out), (0.66f, 6, 3, 8))
        .To(HandR, (0.3f, 0.56f, 1.66f, 0.6f), (0.37f, 0.64f, 1.78f, 0.34f, Ease.Out), (0.62f, 0.56f, 1.62f, 0.62f), (0.85f, 0.56f, 1.66f, 0.6f))
        .To(BladeR, (0.3f, -0.52f, 0.14f, 0.86f), (0.4f, -0.5f, 0.48f, 0.86f, Ease.Out), (0.64f, -0.52f, 0.1f, 0.86f), (0.85f, -0.52f, 0.14f, 0.86f))
        .Event(0.3f, "BulletShoot", 0);
}
