using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>The attacks of one job: what flies and strikes, and what it looks like.</summary>
/// <param name="hues">Of levels 1 and 2, 3 and 4, 5 and 6.</param>
/// <param name="motif">What its particles look like.</param>
/// <param name="points">Of the star below it when it casts.</param>
/// <param name="mostHits">How often its ultimate may strike one foe. Times the job's factor, that is 15 to 50 attacks.</param>
internal abstract class JobArts(Hues[] hues, ParticleShape motif, int points, int mostHits)
{
    /// <summary>How far to either side of its target a volley fans out.</summary>
    protected const float Fan = 2.5f;

    /// <summary>The ordinary shot. Its first child takes the turn of the blow or throw.</summary>
    /// <param name="level">1 to 6.</param>
    public abstract SceneObject Shot(int level);

    /// <summary>The extra attack.</summary>
    public abstract SceneObject Burst(int level);

    /// <summary>The parts of the ultimate.</summary>
    protected abstract Act[] Strike();

    protected Hues HuesOf(int level) => hues[(level - 1) / 2];
    /// <summary>Of the two levels that share their colours, the higher one.</summary>
    protected static bool IsFiner(int level) => level % 2 == 0;
    /// <summary>A higher level is larger, up to a third.</summary>
    protected static float Grown(int level) => 1 + 0.07f * (level - 1);

    public SceneObject Ultimate(string sound)
    {
        var strike = Medley(mostHits, Strike());
        strike.Add<StrikeView>();
        return strike.Sound(sound);
    }

    /// <summary>Strength gathers around the caster.</summary>
    public virtual SceneObject Ready()
    {
        var colours = hues[0];
        var ready = new SceneObject("ready");
        ready.Add<Skill_ParticleSystem>();
        ready.Add(new ParticleSystem
        {
            PlaysWhenShown = false,
            Settings = new() { Rate = 34, Duration = 1.6f, Life = 0.9f, Speed = 7, Spread = 4, Area = new(2.6f, 0.1f, 2.6f), Size = 0.45f, Stretch = 0.12f, Shape = ParticleShape.Streak, IsGlow = true, Colours = [colours.Core.Fade(0), colours.Core, colours.Main, colours.Main.Fade(0)] },
        });
        MagicCircle.Add(ready, colours, points, 9, 2.2f);
        return ready.Particles(new()
        {
            Rate = 12, Duration = 1.6f, Life = 1, Speed = 3.5f, Spread = 10, Area = new(2.4f, 0.2f, 2.4f), Size = 0.7f, Spin = 120, Shape = motif, Sizes = [0.2f, 1, 0.4f], Colours = [colours.Core, colours.Main, colours.Main.Fade(0)],
        });
    }

    protected ParticleSettings Motes(int level, float rate = 10) => new()
    {
        Rate = rate + 5 * level, Life = 0.4f, Speed = 2, Size = 0.7f, Area = new(0.5f, 0.3f, 0.3f), Spin = 200, Shape = motif, Colours = [HuesOf(level).Core, HuesOf(level).Main, HuesOf(level).Main.Fade(0)],
    };

    /// <summary>A shot, its collider and nothing to see yet.</summary>
    protected static SceneObject Shot(Component flight, float reach, Collider? collider = null)
    {
        var shot = new SceneObject("shot") { Layer = Layers.AllyShot };
        shot.Add(flight);
        shot.Add(collider ?? new SphereCollider { Radius = reach });
        return shot;
    }

    /// <summary>An attack of several parts.</summary>
    protected static SceneObject Medley(params Act[] acts) => Medley(0, acts);

    /// <summary>A part of an attack that strikes.</summary>
    protected static SceneObject StrikingPart(Component? behaviour, Collider reach, SceneObject? parent = null, Skill_stat? hits = null)
    {
        var part = new SceneObject("strike", parent) { Layer = Layers.AllyShot };
        part.Add(hits ?? new());
        part.Add(reach);
        if (behaviour is not null) part.Add(behaviour);
        return part;
    }

    /// <summary>Fires one shot after the other.</summary>
    protected static SceneObject Volley(BulletEmitter emitter) => new SceneObject("volley").Add(emitter).Object;

    /// <summary>Keeps a set of swords that hunt within its reach.</summary>
    protected static SceneObject Holder(SpiritSword swords, float reach) => Shot(swords, reach);

    /// <summary>A sword that hunts for a <see cref="Holder"/>.</summary>
    protected static SceneObject Hunter(SpiritBlade flight, float reach) =>
        StrikingPart(flight, new SphereCollider { Radius = reach }, hits: new() { gentle = true });

    /// <summary>A patch of road and the air above it.</summary>
    protected static CapsuleCollider Column(float radius) => new() { Radius = radius, Height = 2 * radius + 6, Offset = new(0, 3, 0) };

    /// <summary>Particles that wait until they are played.</summary>
    protected static ParticleSystem Waiting(ParticleSettings settings) => new() { PlaysWhenShown = false, Settings = settings };

    protected static SceneObject Medley(int mostHits, params Act[] acts)
    {
        var whole = new SceneObject("medley");
        foreach (var act in acts) act.Part.SetParent(whole);
        return whole.Add(new Skill_Medley { acts = acts, mostHits = mostHits }).Object;
    }
}
