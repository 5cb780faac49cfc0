/*
 * Describes a fighter with an axe in either hand: stance, gait, a two-throw attack and an addition
 * to the inherited Extra move. The attack's second throw mirrors the first one unit later: the
 * chest goes from (34, -34, 8) at 0.45 to (34, 34, -8) at 1.45, and the hands swap with x negated.
 * Event order in the code is not time order. AttackThrowOn comes 0.7 after the same hand's
 * BulletShoot: right at 0.45 and 1.15, left at 1.45 and, round the loop of 2, at 0.15. Edit one
 * side and the other needs the same change.
 */
using static Drumroad.Game.Art.Motion.Part;

namespace Drumroad.Game.Art.Motion.Jobs;

/// <summary>Two axes: stamps along, broad and bent, and throws with its whole back.</summary>
internal sealed class BerserkerMoves : Moves
{
    public override string Job => "Berserker";

    /// <summary>
    /// Hands and blades are exact mirrors in x, which suits an attack that begins with either
    /// side's wind-up; only the feet are staggered a little.
    /// </summary>
    protected override Stance Ready { get; } = new(
        (Hips, 0, -0.2f, 0), (HipsTurn, 12, 0, 0), (Chest, 22, 0, 0), (Head, -4, 0, 0),
        (FootL, -0.48f, 0.18f, 0.1f), (SoleL, 0, -26, 0), (FootR, 0.48f, 0.18f, -0.06f), (SoleR, 0, 28, 0),
        (HandL, -1.12f, 1.3f, 0.32f), (HandR, 1.12f, 1.3f, 0.32f), (BladeL, -0.25f, 0.75f, 0.6f), (BladeR, 0.25f, 0.75f, 0.6f));

    /// <summary>
    /// Arms mirrors left and right as the stance does, so a change to one side needs its negated x
    /// on the other. SwingR and SwingL are not set and stay as Gait has them.
    /// </summary>
    protected override Gait Run { get; } = new()
    {
        Stride = 0.46f, Crouch = 0.17f, Bounce = 0.27f, Knee = 0.42f, FeetApart = 0.36f,
        Lean = 22, HipTwist = 18, HipRoll = 11, ShoulderTwist = 24, HeadPitch = -4,
        Arms = new((HandR, 1.06f, 1.36f, 0.1f), (HandL, -1.06f, 1.36f, 0.1f), (BladeR, 0.4f, 0.6f, 0.5f), (BladeL, -0.4f, 0.6f, 0.5f)),
    };

    /// <summary>Right and left in turn: far back over the shoulder, and away with the axe.</summary>
    protected override KnightDraft Attack(float beat) => new KnightDraft("attack", 2, Ready, loops: true) { Beat = beat, IsUpper = true }
        .To(Chest,
            (0.2f, -10, 44, -10), (0.45f, 34, -34, 8, Ease.In), (0.65f, 36, -40, 8),
            (1.2f, -10, -44, 10), (1.45f, 34, 34, -8, Ease.In), (1.65f, 36, 40, -8))
        .To(Head, (0.2f, -8, 8, 0), (0.5f, 10, -6, 0), (1.2f, -8, -8, 0), (1.5f, 10, 6, 0))
        .To(HandR,
            (0.22f, 0.95f, 2.15f, -0.4f), (0.45f, 0.6f, 1.7f, 0.85f, Ease.In), (0.62f, 0.25f, 1.15f, 0.72f),
            (1.2f, 1.05f, 1.3f, 0.4f), (1.5f, 1.15f, 1.25f, -0.2f))
        .To(HandL,
            (0.2f, -1.05f, 1.3f, 0.4f), (0.5f, -1.15f, 1.25f, -0.2f),
            (1.22f, -0.95f, 2.15f, -0.4f), (1.45f, -0.6f, 1.7f, 0.85f, Ease.In), (1.62f, -0.25f, 1.15f, 0.72f))
        .To(BladeR, (0.22f, 0.2f, 0.6f, -0.8f), (0.38f, 0.1f, 1, 0.3f), (0.45f, 0, 0.5f, 1), (0.65f, -0.3f, -0.1f, 1), (1.2f, 0.3f, 0.8f, 0.5f))
        .To(BladeL, (0.2f, -0.3f, 0.8f, 0.5f), (1.22f, -0.2f, 0.6f, -0.8f), (1.38f, -0.1f, 1, 0.3f), (1.45f, 0, 0.5f, 1), (1.65f, 0.3f, -0.1f, 1))
        .Event(0.45f, "BulletShoot", 0)
        .Event(1.15f, "AttackThrowOn", 0)
        .Event(1.45f, "BulletShoot", 1)
        .Event(0.15f, "AttackThrowOn", 1);

    /// <summary>He comes down so hard that the road puffs.</summary>
    protected override KnightDraft Extra() => base.Extra().Event(0.42f, "Ef_ImpactGround");
}
