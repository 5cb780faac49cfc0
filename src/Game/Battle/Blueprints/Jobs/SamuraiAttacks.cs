/*
 * Builds single cuts, a volley of piercing ones, and an ultimate of two acts. The storm has no
 * delay and carries its blades as children; the dance follows at the target. Hull gives the reach
 * and SamuraiArts the looks.
 */
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>Thin cuts among leaves, and a storm of them that ends in a dance of blades around the target.</summary>
internal sealed class SamuraiAttacks() : JobAttacks(SamuraiArts.Style, MostHits)
{
    private const int MostHits = 4;
    private const float ShotSpeed = 46, ShotReach = 1.7f;
    private const int Cuts = 4, CutAngle = 4;
    private const float CutEvery = 0.06f, CutReach = 2.2f;
    /// <summary>The blades take turns at the swings.</summary>
    private const int Swings = 5, Blades = 3;
    private const float SwingEvery = 0.06f, DanceFrom = 0.3f, DanceReach = 7.5f;
    private static readonly Vector3 swingReach = new(18, 12, 16), swingMiddle = new(0, -2, 4);

    public override SceneObject Shot(Rank rank) => SamuraiArts.Shot(Hull.Shot(new Bullet_ally { speed = ShotSpeed }, ShotReach), rank);

    /// <summary>
    /// Every second level adds a cut: 4 at level 1, 5 at levels 2 and 3, 6 at level 4.
    /// </summary>
    public override SceneObject Burst(Rank rank) =>
        Volley(new() { bullet = () => FlyingCut(rank), amount = Cuts + rank.Level / 2, delay = CutEvery, sideShootAngle = CutAngle, aimSpread = Fan });

    /// <summary>
    /// DanceFrom equals the swings times their interval, 5 * 0.06 = 0.3. It is a number of its own,
    /// so adjust it when either of those changes.
    /// </summary>
    protected override Act[] Acts() => [new(Storm()), new(Dance(), Spot.Target) { Delay = DanceFrom }];

    private static SceneObject FlyingCut(Rank rank) =>
        SamuraiArts.FlyingCut(Hull.Shot(new Bullet_ally_delay { penetration = true, scaleSpeed = 8 }, CutReach), rank);

    private static SceneObject Storm()
    {
        // The blades are added below the storm switched off, so none can strike before it is set
        // active.
        var storm = Hull.Bare("storm of cuts", new Skill_Swing { delay = SwingEvery, swingCount = Swings });
        for (int i = 0; i < Blades; i++)
            SamuraiArts.Swing(Hull.Strike(null, new BoxCollider { Size = swingReach, Offset = swingMiddle }, storm).SetActive(false));
        return storm;
    }

    private static SceneObject Dance()
    {
        var dance = Hull.Strike(null, Hull.Column(DanceReach));
        // SamuraiArts.Dance dresses the object and gives back the material that SwordDance works
        // on, so it has to run before the behaviour is complete.
        dance.Add(new SwordDance { mymaterial = SamuraiArts.Dance(dance, DanceReach) });
        return dance;
    }
}
