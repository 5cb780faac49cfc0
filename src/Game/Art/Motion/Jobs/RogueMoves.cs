/*
 * Draws the Rogue's stance, run and a looping two-beat throw, which Moves turns into clips. Keys
 * and events in Attack count in beats: at an attack rate of 1 a beat lasts 0.3125 s, so the shot
 * at 0.45 leaves after about 0.14 s. The left hand repeats the right hand's throw one beat later
 * with x mirrored, so a change to one side needs its twin. Each AttackThrowOn follows the
 * BulletShoot of the same argument by 0.7 beats; for argument 1 that wraps past the loop's end,
 * 1.45 + 0.7 = 2.15, hence the event at 0.15.
 */
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>Two daggers: prowls from side to side, shoulders first, and throws from the hip.</summary>
internal sealed class RogueMoves : Moves
{
    public override string Job => "Rogue";

    /// <summary>
    /// Feet are goals of their own, not carried by the hips, so lowering Hips by 0.22 bends the
    /// knees and leaves the soles where they are.
    /// </summary>
    protected override Stance Ready { get; } = new(
        (Hips, 0, -0.22f, -0.05f), (HipsTurn, 12, 0, -4), (Chest, 26, 8, 4), (Head, -2, -4, 4),
        (FootL, -0.42f, 0.18f, 0.2f), (SoleL, 0, -20, 0), (FootR, 0.44f, 0.18f, -0.2f), (SoleR, 0, 40, 0),
        (HandR, 0.8f, 1.5f, 0.66f), (BladeR, -0.5f, 0.3f, 0.8f), (HandL, -0.98f, 1.25f, 0.42f), (BladeL, 0.55f, 0.2f, 0.8f));

    protected override Gait Run { get; } = new()
    {
        Stride = 0.38f, Crouch = 0.2f, Bounce = 0.12f, FeetApart = 0.2f,
        Lean = 25, HipTwist = 22, HipRoll = 8, ShoulderTwist = 26, HeadPitch = -3,
        SwingR = 0.6f, SwingL = 0.6f,
        Arms = new((HandR, 0.9f, 1.36f, 0.3f), (HandL, -0.9f, 1.36f, 0.3f), (BladeR, 0.6f, -0.15f, -0.7f), (BladeL, -0.6f, -0.15f, -0.7f)),
    };

    /// <summary>Right and left in turn: from behind the hip across the body.</summary>
    protected override KnightDraft Attack(float beat) => new KnightDraft("attack", 2, Ready, loops: true) { Beat = beat, IsUpper = true }
        .To(Chest,
            (0.2f, 20, 52, 6), (0.45f, 18, -26, -4, Ease.In), (0.62f, 20, -32, -4),
            (1.2f, 20, -52, -6), (1.45f, 18, 26, 4, Ease.In), (1.62f, 20, 32, 4))
        .To(Head, (0.25f, 0, 5, 5), (0.5f, 0, -4, -3), (1.25f, 0, -5, -5), (1.5f, 0, 4, 3))
        .To(HandR,
            (0.2f, 1.1f, 1.15f, -0.35f), (0.45f, 0.62f, 1.6f, 0.86f, Ease.In), (0.62f, -0.05f, 1.75f, 0.78f),
            (1.2f, 0.9f, 1.45f, 0.5f), (1.5f, 1.1f, 1.3f, 0.05f))
        .To(HandL,
            (0.2f, -0.9f, 1.45f, 0.5f), (0.5f, -1.1f, 1.3f, 0.05f),
            (1.2f, -1.1f, 1.15f, -0.35f), (1.45f, -0.62f, 1.6f, 0.86f, Ease.In), (1.62f, 0.05f, 1.75f, 0.78f))
        .To(BladeR, (0.2f, 0.4f, -0.1f, -0.8f), (0.36f, 0.8f, 0, 0.4f), (0.45f, 0, 0, 1), (0.65f, -0.9f, 0.2f, 0.3f), (1.2f, -0.4f, 0.3f, 0.8f))
        .To(BladeL, (0.2f, 0.4f, 0.3f, 0.8f), (1.2f, -0.4f, -0.1f, -0.8f), (1.36f, -0.8f, 0, 0.4f), (1.45f, 0, 0, 1), (1.65f, 0.9f, 0.2f, 0.3f))
        .Event(0.45f, "BulletShoot", 0)
        .Event(1.15f, "AttackThrowOn", 0)
        .Event(1.45f, "BulletShoot", 1)
        .Event(0.15f, "AttackThrowOn", 1);
}
