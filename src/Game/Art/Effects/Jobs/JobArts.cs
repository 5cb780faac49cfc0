using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.App;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>The attacks of one job: what flies and strikes, and what it looks like.</summary>
/// <param name="hues">Of levels 1 and 2, 3 and 4, 5 and 6.</param>
/// <param name="motif">What its particles look like.</param>
/// <param name="points">Of the star below it when it casts.</param>
internal abstract class JobArts(Hues[] hues, ParticleShape motif, int points)
{
    /// <summary>The ordinary shot. Its first child takes the turn of the blow or throw.</summary>
    /// <param name="level">1 to 6.</param>
    public abstract SceneObject Shot(int level);

    /// <summary>The extra attack.</summary>
    public abstract SceneObject Burst(int level);

    /// <summary>What strikes in the ultimate.</summary>
    protected abstract SceneObject Strike();

    protected Hues HuesOf(int level) => hues[(level - 1) / 2];
    /// <summary>Of the two levels that share their colours, the higher one.</summary>
    protected static bool IsFiner(int level) => level % 2 == 0;
    /// <summary>A higher level is larger, up to a third.</summary>
    protected static float Grown(int level) => 1 + 0.07f * (level - 1);

    public SceneObject Ultimate(string sound)
    {
        var strike = Strike();
        strike.Add<StrikeView>();
        return strike.Sound(sound);
    }

    /// <summary>Strength gathers around the caster.</summary>
    public SceneObject Ready()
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

    /// <summary>A part of an ultimate that strikes.</summary>
    protected static SceneObject StrikingPart(Component? behaviour, Collider reach, SceneObject? parent = null, bool hitHigh = false)
    {
        var part = new SceneObject("strike", parent) { Layer = Layers.AllyShot };
        part.Add(new Skill_stat { hitHigh = hitHigh });
        part.Add(reach);
        if (behaviour is not null) part.Add(behaviour);
        return part;
    }
}
