/*
 * Builds the berserker's thrown axe, his whirlwind and his great axe. The burst joins two objects
 * in a Medley, a storm that strikes and a wind with a behaviour of its own. The ultimate is one
 * strike, placed short of its target so that the falling head meets it.
 */
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>Whirling axes, a whirlwind, and one great axe.</summary>
internal sealed class BerserkerAttacks() : JobAttacks(BerserkerArts.Style, MostHits)
{
    private const int MostHits = 1;
    private const float ShotSpeed = 34, ShotReach = 1.6f;
    private const int StormSpeed = 38, StormHits = 2;
    private const float StormReach = 3, StormEvery = 0.2f;
    /// <summary>Degrees of drum from where the great axe is set down to where its head strikes.</summary>
    private const float AxeWay = 19;
    private const float AxeStrikesAt = 0.42f, AxeStays = 1.1f;
    /// <summary>
    /// Around its middle the box runs from 10 behind the axe to 26 ahead of it, so most of the
    /// reach lies on the side where the head comes down.
    /// </summary>
    private static readonly Vector3 axeReach = new(14, 20, 36), axeMiddle = new(0, 0, 8);

    public override SceneObject Shot(Rank rank) => BerserkerArts.Shot(Hull.Shot(new Bullet_ally { speed = ShotSpeed, hitHigh = true }, ShotReach), rank);

    public override SceneObject Burst(Rank rank)
    {
        // The moving object has no reach itself. The strike is hung below it as a child and
        // travels along, hitting again each 0.2 seconds. At level 1 its column has radius 3 and
        // height 12.
        var storm = Hull.Bare("storm", new Bullet_ally_decrease { speed = StormSpeed });
        Hull.Strike(new DamagePulse { hitrate = StormEvery }, Hull.Column(StormReach * rank.Size), storm);
        BerserkerArts.Storm(storm, rank);
        var wind = BerserkerArts.Wind(Hull.Bare("wind", new Wind_axe()), rank);
        return Medley(StormHits, new Act(storm, Spot.Aimed), new Act(wind));
    }

    /// <summary>
    /// The arm is a part made by GreatAxe, so the axe must be dressed before AnimationReciever can
    /// be added there. Beyond is minus AxeWay, because the axe is set down 19 degrees before the
    /// place it strikes.
    /// </summary>
    protected override Act[] Acts()
    {
        var reach = new BoxCollider { Size = axeReach, Offset = axeMiddle };
        var axe = Hull.Strike(new Skill_Axe { delayFinish = AxeStays }, reach, hits: new() { hitHigh = true });
        BerserkerArts.GreatAxe(axe, AxeStrikesAt).Part("arm").Add<AnimationReciever>();
        return [new(axe, Spot.Target) { Beyond = -AxeWay }];
    }
}
