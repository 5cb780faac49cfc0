using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Sickles of light, the thrown shield, and swords out of the sky, four of which stay and hunt.</summary>
internal sealed class KnightArts() : JobArts([Hues.Steel, Hues.Sky, Hues.Gold], ParticleShape.Star, 5, MostHits)
{
    private const int MostHits = 16, Swords = 7, SwordSpan = 3, Hunts = 12;
    private const float SwordReach = 2.2f, SwordEvery = 0.07f, SwordStands = 0.75f;
    private const float HuntFrom = 0.5f, HuntReach = 40, HuntPause = 0.3f, HunterReach = 1.5f, HunterOvershoot = 1.05f;

    public override SceneObject Shot(int level)
    {
        var colours = HuesOf(level);
        float size = Grown(level) * 1.15f;
        var shot = Shot(new Bullet_ally(), 2 * size);
        var blow = shot.AddPart("blow");
        blow.Solid(Props.Sickle(colours), size, material: EffectKit.Bright);
        blow.Light(Sheen.Sickle(3 * size, 2.2f * size, 190, new(colours.Main.Fade(0), colours.Main.Fade(0.3f), colours.Main.Fade(0.8f), colours.Main.Fade(0))), 0.8f, new(0, 0, -0.8f));
        if (IsFiner(level)) blow.Solid(Props.Sickle(colours), 0.7f * size, new(0, 0, -1.7f * size), EffectKit.Bright);
        return level > 2 ? shot.Particles(Motes(level, 16) with { Area = new(2.2f, 0.3f, 0.2f), Shape = ParticleShape.Spark }) : shot;
    }

    public override SceneObject Burst(int level)
    {
        var colours = HuesOf(level);
        var shield = Shot(new Boomerang(), 2.6f);
        return shield
            .Trail(colours.Main.Fade(0.8f), 1.6f, 0.35f, new(0, 0, 1)).Trail(colours.Core, 0.7f, 0.25f, new(0, 0, -1))
            .Particles(Motes(level, 20) with { Area = new(1, 1, 1) });
    }

    protected override Act[] Strike()
    {
        var row = new SceneObject("swords");
        row.Add(new Skill_Summon_Sky { target = Sword, delay = SwordEvery, amount = Swords, span = SwordSpan, ahead = 16 });
        var hunters = new SpiritSword3 { sword = Hunter, height = 4, launches = Hunts, pause = HuntPause, patience = 0 };
        return [new(row), new(Holder(hunters, HuntReach)) { Delay = HuntFrom }];
    }

    private static SceneObject Sword()
    {
        const float Length = 8.5f, InRoad = 1.2f;
        var sword = StrikingPart(new Skill_SpikeSKy { finishdelay = SwordStands, lean = 5 }, Column(SwordReach), hits: new() { hitHigh = true });
        sword.AddPart("sword").Solid(Props.LongSword(Hues.Gold), Length, new(0, Length - InRoad, 0), EffectKit.Bright).LocalEuler = new(90, 0, 0);
        sword.AddPart("landing").Impact(Hues.Gold, 3).Rubble(4, 11).Cracks(2.2f, SwordStands);
        sword.Tail(Hues.Gold.Core, 1.2f, 0.2f, seconds: 0.1f);
        return sword;
    }

    private static SceneObject Hunter()
    {
        var sword = Hunter(new SpiritSword_p3 { spread = 3.2f, overshoot = HunterOvershoot }, HunterReach);
        sword.Solid(Props.LongSword(Hues.Gold), 3.8f, new(0, 0, -1.6f), EffectKit.Bright);
        sword.Tail(Hues.Gold.Main, 0.7f, 0.16f);
        return sword;
    }
}
