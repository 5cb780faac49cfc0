/*
 * Builds the attacks of one job. Hull sets up an object with a behaviour and, where it strikes, a
 * reach, and KnightArts then gives it the looks. The base class joins the two acts of the ultimate
 * into one medley: the row of swords has no delay, and the hunters follow after HuntFrom.
 */
using Drumroad.Game.Art.Effects.Jobs;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints.Jobs;

/// <summary>Sickles of light, the thrown shield, and swords out of the sky, four of which stay and hunt.</summary>
internal sealed class KnightAttacks() : JobAttacks(KnightArts.Style, MostHits)
{
    private const int MostHits = 16;
    private const float ShotReach = 2.3f, ShieldReach = 2.6f;
    private const int Swords = 7, SwordsAhead = 16, SwordSpan = 3, SwordLean = 5;
    private const float SwordReach = 2.2f, SwordEvery = 0.07f, SwordStands = 0.75f;
    private const int Hunts = 12;
    private const float HuntFrom = 0.5f, HuntReach = 40, HuntPause = 0.3f, HunterReach = 1.5f, HunterSpread = 3.2f, HunterOvershoot = 1.05f;

    public override SceneObject Shot(Rank rank) => KnightArts.Shot(Hull.Shot(new Bullet_ally(), ShotReach * rank.Size), rank);

    public override SceneObject Burst(Rank rank) => KnightArts.ShieldWake(Hull.Shot(new Boomerang(), ShieldReach), rank);

    protected override Act[] Acts()
    {
        // Sword is handed over as a method, not as a finished object, so that a fresh sword can be
        // built for each of the seven.
        var row = new Skill_Summon_Sky { target = Sword, delay = SwordEvery, amount = Swords, span = SwordSpan, ahead = SwordsAhead };
        var hunters = new SpiritSword3 { sword = Hunter, height = 4, launches = Hunts, pause = HuntPause, patience = 0 };
        return [new(Hull.Bare("swords", row)), new(Hull.Shot(hunters, HuntReach)) { Delay = HuntFrom }];
    }

    private static SceneObject Sword()
    {
        // SwordStands goes to the movement here and to the looks below, so that both work with the
        // same 0.75.
        var fall = new Skill_SpikeSKy { finishdelay = SwordStands, lean = SwordLean };
        return KnightArts.Sword(Hull.Strike(fall, Hull.Column(SwordReach), hits: new() { hitHigh = true }), SwordStands);
    }

    private static SceneObject Hunter() =>
        KnightArts.Hunter(Hull.Hunter(new SpiritSword_p3 { spread = HunterSpread, overshoot = HunterOvershoot }, HunterReach));
}
