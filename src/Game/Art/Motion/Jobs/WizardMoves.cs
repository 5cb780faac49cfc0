/*
 * Draws the Wizard's stance, run and a two-beat loop of spells thrown by the left hand alone. The
 * first throw brings HandL down from 2.2 to 1.6, the second up from 1.1 to 2.2, and the chest
 * leans forward for one and back for the other. Both shots pass the argument 0, as one hand throws
 * both. BladeR has no keys in Attack, so the book keeps its angle from the stance while HandR
 * moves a little.
 */
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>A book in the right hand and spells from the left. Runs like one who is late for a lecture, holding its hat.</summary>
internal sealed class WizardMoves : Moves
{
    public override string Job => "Wizard";

    protected override Stance Ready { get; } = new(
        (Hips, 0, -0.05f, 0), (Chest, 2, -18, 0), (Head, 4, 0, 0),
        (FootR, 0.3f, 0.18f, 0.14f), (SoleR, 0, 10, 0), (FootL, -0.34f, 0.18f, -0.12f), (SoleL, 0, -34, 0),
        (HandR, 0.55f, 1.5f, 0.7f), (BladeR, -0.2f, 0.75f, 0.6f), (HandL, -0.95f, 1.5f, 0.45f));

    /// <summary>
    /// With HandL raised to 2.25, ElbowL is given as well, to send the elbow outwards and down.
    /// </summary>
    protected override Gait Run { get; } = new()
    {
        Stride = 0.36f, Crouch = 0.1f, Bounce = 0.13f, Kick = 0.36f, Knee = 0.26f, FeetApart = 0.2f,
        Lean = 7, HipTwist = 18, HipRoll = 8, ShoulderTwist = 9, HeadPitch = 3,
        SwingR = 0.12f, SwingL = 0.1f,
        Arms = new((HandR, 0.5f, 1.5f, 0.64f), (BladeR, -0.8f, 0.7f, 0.2f), (HandL, -1.06f, 2.25f, 0.42f), (ElbowL, -1, -0.6f, 0.1f)),
    };

    /// <summary>The free hand gathers and throws: once from above, once from below.</summary>
    protected override KnightDraft Attack(float beat) => new KnightDraft("attack", 2, Ready, loops: true) { Beat = beat, IsUpper = true }
        .To(Chest,
            (0.18f, -8, -34, 6), (0.44f, 12, 22, -4, Ease.In), (0.6f, 12, 26, -4),
            (1.16f, 10, -30, -4), (1.44f, -6, 20, 6, Ease.In), (1.62f, -8, 24, 6))
        .To(Head, (0.2f, 10, 0, 0), (0.46f, -4, 0, 0), (1.0f, 12, 4, 0), (1.3f, 6, 0, 0), (1.48f, -8, 0, 0))
        .To(HandL,
            (0.18f, -1.05f, 2.2f, -0.2f), (0.44f, -0.5f, 1.85f, 0.85f, Ease.In), (0.62f, -0.35f, 1.6f, 0.84f),
            (1.16f, -1.05f, 1.1f, -0.35f), (1.44f, -0.62f, 1.75f, 0.84f, Ease.In), (1.62f, -0.75f, 2.2f, 0.7f))
        .To(HandR, (0.2f, 0.56f, 1.5f, 0.7f), (0.5f, 0.8f, 1.4f, 0.45f), (1.1f, 0.56f, 1.55f, 0.7f), (1.5f, 0.82f, 1.38f, 0.42f))
        .Event(0.44f, "BulletShoot", 0)
        .Event(1.44f, "BulletShoot", 0);
}
