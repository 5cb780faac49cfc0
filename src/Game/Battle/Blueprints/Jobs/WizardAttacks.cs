/*
 * Builds bursting fireballs, a volley of falling sparks, and an ultimate timed around the landing
 * of one great meteor. Fire, crater and small meteors take their delays from Lands, so they follow
 * when the fall gets faster or slower. Hull gives the reach of what it builds, and WizardArts the
 * looks.
 */
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>Balls of fire that burst, falling sparks, and a meteor that brings smaller ones and sets the road on fire.</summary>
internal sealed class WizardAttacks() : JobAttacks(WizardArts.Style, MostHits)
{
    private const int MostHits = 60;
    private const float ShotSpeed = 40, ShotReach = 1.6f;
    private const int Sparks = 4, SparksAside = 6;
    private const float SparkEvery = 0.1f, SparkReach = 1.4f;
    private const int MeteorAhead = 19, SmallMeteors = 6;
    /// <summary>
    /// Height over speed gives the time of the fall, so the acts that wait for the impact need no
    /// number of their own.
    /// </summary>
    private const float FallSpeed = 50, Lands = Skill_Drop.Height / FallSpeed;
    private const float SmallReach = 3.5f, SmallEvery = 0.22f, SmallSlope = 2.5f, SmallSpeed = 20, SmallWay = 10, SmallScatter = 4, SmallLies = 0.6f;
    private const float FireReach = 6.5f, BurnsFrom = 0.1f, BurnEvery = 0.08f, Burns = 3.6f, DiesDown = 0.6f;

    public override SceneObject Shot(Rank rank) =>
        WizardArts.Shot(Hull.Shot(new Bullet_ally { explode = true, speed = ShotSpeed }, ShotReach * rank.Size), rank);

    public override SceneObject Burst(Rank rank) => Volley(new()
    {
        bullet = () => Spark(rank), amount = Sparks, delay = SparkEvery, randomPosX = SparksAside, plusPosY = 3, randomTargetRange = true, aimSpread = Fan,
    });

    protected override Act[] Acts()
    {
        // Small meteors come 0.22 apart, the sixth 1.1 after the landing. Each starts 10 * 2.5 =
        // 25 up and between 8 and 12 back, so that its slope brings it down near the target. Steps
        // of 2.4 radians, about 137 degrees, keep neighbours from falling in line: the first is
        // 3.4 aside.
        var small = Enumerable.Range(0, SmallMeteors).Select(i => new Act(SmallMeteor(), Spot.Target)
        {
            Delay = Lands + i * SmallEvery,
            Offset = new(SmallScatter * MathF.Sin(i * 2.4f + 1), SmallWay * SmallSlope, SmallScatter / 2 * MathF.Cos(i * 2.4f) - SmallWay),
        });
        return [new(GreatMeteor()), new(Fire(), Spot.Target) { Delay = Lands }, new(WizardArts.Crater(Burns), Spot.Target) { Delay = Lands }, .. small];
    }

    private static SceneObject Spark(Rank rank) =>
        WizardArts.Spark(Hull.Shot(new Bullet_homing { drop = true, explode = true, aimed = true }, SparkReach), rank);

    private static SceneObject GreatMeteor()
    {
        var meteor = new SceneObject("meteor");
        // The art builds rock, fire and blast below the meteor first, because Skill_Drop has to be
        // given all three.
        var (rock, fire, blast) = WizardArts.GreatMeteor(meteor);
        meteor.Add(new Skill_Drop { core = rock, pt_fire = fire, blast = blast, posZ = MeteorAhead, speed = FallSpeed });
        return meteor;
    }

    private static SceneObject SmallMeteor()
    {
        // The slope must be the one used for the starting offset in Acts, or the meteors come down
        // beside their mark.
        var fall = new Sk_meteo { speed = SmallSpeed, slope = SmallSlope, lies = SmallLies };
        return WizardArts.SmallMeteor(Hull.Strike(fall, Hull.Column(SmallReach), hits: new() { gentle = true }));
    }

    private static SceneObject Fire()
    {
        // The fire stays 3.6 + 0.6 = 4.2, so that it can die down after the burning ends.
        var burning = new Snake_base { startdelay = BurnsFrom, hitrate = BurnEvery, burns = Burns, stays = Burns + DiesDown };
        return WizardArts.Fire(Hull.Strike(burning, Hull.Column(FireReach), hits: new() { gentle = true }), FireReach);
    }
}
