/*
 * Builds knives, volleys of bouncing stars, and an ultimate of two acts: the cut out of the smoke,
 * and hunters that start 1.2 seconds later. Star serves both the burst and the ultimate, so a
 * change to it touches both. Hull gives the reach and NinjaArts the looks.
 */
using Drumroad.Game.Art.Effects;
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>Knives, stars that bounce off the roadside, and a cut out of the smoke that leaves two blades hunting.</summary>
internal sealed class NinjaAttacks() : JobAttacks(NinjaArts.Style, MostHits)
{
    private const int MostHits = 28;
    private const float ShotSpeed = 54, ShotReach = 1.1f;
    private const int Stars = 3, StarAngle = 9;
    private const float StarEvery = 0.08f, StarSpeed = 46, StarReach = 1.4f;
    private const int StarsInVolley = 8;
    private const float VolleyEvery = 0.05f;
    /// <summary>
    /// Acts is given no rank, so the stars of the ultimate take this fixed one. Their reach is 1.4
    /// * 1.1 = 1.54.
    /// </summary>
    private static readonly Rank volleyRank = new(Level: 3, Size: 1.1f);
    private const int Hunts = 12;
    private const float HuntFrom = 1.2f, HuntReach = 40, HuntSpeed = 75, HunterSpeed = 30, HunterReach = 1.5f;

    public override SceneObject Shot(Rank rank) => NinjaArts.Shot(Hull.Shot(new Bullet_ally { speed = ShotSpeed }, ShotReach), rank);

    /// <summary>
    /// Whole-number division adds a star at every second level: 3 at level 1, 4 at levels 2 and 3,
    /// 5 at level 4.
    /// </summary>
    public override SceneObject Burst(Rank rank) =>
        Volley(new() { bullet = () => Star(rank), amount = Stars + rank.Level / 2, delay = StarEvery, sideShootAngle = StarAngle });

    protected override Act[] Acts()
    {
        var cut = NinjaArts.CutFromSmoke();
        // The cut has to exist first, because both volleys hang themselves below it. They share
        // the name "volley", so Skill_Ninja gets them by reference.
        cut.Add(new Skill_Ninja { bullet1 = StarVolley(cut, angle: 9, aside: 0), bullet2 = StarVolley(cut, angle: -5, aside: 6) });
        var hunters = new SpiritSword2 { sword = Hunter, height = 6, launches = Hunts, patience = 0 };
        return [new(cut), new(Hull.Shot(hunters, HuntReach)) { Delay = HuntFrom }];
    }

    /// <summary>
    /// Gives back the emitter and not its object, as Skill_Ninja holds emitters.
    /// </summary>
    private static BulletEmitter StarVolley(SceneObject whole, int angle, int aside) => whole.AddPart("volley").Add(new BulletEmitter
    {
        bullet = () => Star(volleyRank), amount = StarsInVolley, delay = VolleyEvery, sideShootAngle = angle, randomPosX = aside, aimSpread = 1.5f * Fan,
    });

    private static SceneObject Star(Rank rank) =>
        NinjaArts.Star(Hull.Shot(new Bullet_ally_reflect { penetration = true, scaleSpeed = 9, speed = StarSpeed }, StarReach * rank.Size), rank);

    private static SceneObject Hunter() => NinjaArts.Hunter(Hull.Hunter(new SpiritSword_p2 { speed = HunterSpeed, huntSpeed = HuntSpeed }, HunterReach));
}
