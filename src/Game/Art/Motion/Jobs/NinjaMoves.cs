/*
 * Sets up a low, fast fighter with a stance, a gait and a looping attack of four throws in a
 * length of 4. The hands alternate: right at 0.42 and 2.42, left at 1.42 and 3.42, each with its
 * own BulletShoot index from 0 to 3. The first pair starts across the body, the right hand going
 * from x -0.2 to 0.75 and on to 1.3; the second pair rises from y 1.1 to 2.1. Left throws mirror
 * right ones in x, so both sides should be edited alike. The head gets no keys.
 */
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>A knife, and more than one can count: an arrow on legs, arms straight behind, the head never moves.</summary>
internal sealed class NinjaMoves : Moves
{
    public override string Job => "Ninja";

    /// <summary>
    /// The hips sit low at -0.24 and the feet are far apart in z, 0.34 and -0.34. Only the right
    /// hand has a blade direction, and Attack likewise keys BladeR alone.
    /// </summary>
    protected override Stance Ready { get; } = new(
        (Hips, 0, -0.24f, 0), (HipsTurn, 14, 0, 0), (Chest, 24, 30, 0), (Head, 0, 0, 0),
        (FootL, -0.36f, 0.18f, 0.34f), (SoleL, 0, -10, 0), (FootR, 0.44f, 0.18f, -0.34f), (SoleR, 0, 50, 0),
        (HandR, 1.0f, 1.55f, 0.3f), (BladeR, -0.8f, 0.25f, 0.5f), (HandL, -0.55f, 1.4f, 0.74f));

    /// <summary>
    /// A Lean of 37 with a Bounce of only 0.07 makes the run skim. Both hands trail at z -0.66, and
    /// swings of 0.08 keep them there; larger ones would break the straight-armed line.
    /// </summary>
    protected override Gait Run { get; } = new()
    {
        Stride = 0.34f, Crouch = 0.16f, Bounce = 0.07f, Kick = 0.4f, FeetApart = 0.16f,
        Lean = 37, HipTwist = 10, HipRoll = 2, ShoulderTwist = 4, HeadPitch = -2, CapeLift = 26,
        SwingR = 0.08f, SwingL = 0.08f,
        Arms = new((HandR, 0.98f, 1.55f, -0.66f), (HandL, -0.98f, 1.55f, -0.66f), (BladeR, 0.3f, 0, -1)),
    };

    /// <summary>Right and left flick across the body, then both from below.</summary>
    protected override KnightDraft Attack(float beat) => new KnightDraft("attack", 4, Ready, loops: true) { Beat = beat, IsUpper = true }
        .To(Chest,
            (0.15f, 14, 48, 0), (0.42f, 22, -24, 0, Ease.In),
            (1.15f, 14, -46, 0), (1.42f, 22, 24, 0, Ease.In),
            (2.15f, 28, 40, 6), (2.42f, 8, -20, -6, Ease.In),
            (3.15f, 28, -40, -6), (3.42f, 8, 20, 6, Ease.In))
        .To(HandR,
            (0.15f, -0.2f, 1.75f, 0.76f), (0.42f, 0.75f, 1.65f, 0.84f, Ease.In), (0.6f, 1.3f, 1.65f, 0.2f),
            (1.3f, 1.1f, 1.4f, -0.2f),
            (2.15f, 1.0f, 1.1f, -0.4f), (2.42f, 0.6f, 1.7f, 0.86f, Ease.In), (2.62f, 0.45f, 2.1f, 0.86f),
            (3.3f, 1.05f, 1.45f, 0))
        .To(BladeR,
            (0.15f, -1, 0.2f, 0.1f), (0.42f, 0.2f, 0, 1), (0.62f, 0.9f, 0.1f, -0.3f),
            (2.15f, 0.2f, -0.2f, -1), (2.42f, 0, 0.2f, 1), (2.65f, -0.2f, 1, 0.4f),
            (3.3f, -0.5f, 0.3f, 0.8f))
        .To(HandL,
            (0.3f, -1.1f, 1.4f, -0.2f),
            (1.15f, 0.2f, 1.75f, 0.76f), (1.42f, -0.75f, 1.65f, 0.84f, Ease.In), (1.6f, -1.3f, 1.65f, 0.2f),
            (2.3f, -1.05f, 1.45f, 0),
            (3.15f, -1.0f, 1.1f, -0.4f), (3.42f, -0.6f, 1.7f, 0.86f, Ease.In), (3.62f, -0.45f, 2.1f, 0.86f))
        .Event(0.42f, "BulletShoot", 0)
        .Event(1.42f, "BulletShoot", 1)
        .Event(2.42f, "BulletShoot", 2)
        .Event(3.42f, "BulletShoot", 3);
}
