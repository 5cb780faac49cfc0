/*
 * Builds the battle's common effects, such as flashes, explosions, dust and spawn light, out of
 * particles, rings and impacts. The methods with a Template name make a new object at each call,
 * while Splash adds a ring to a zone that it is given. The settings dust and streaks are shared
 * bases: the methods use them as they are or vary them through "with", which changes a copy and
 * leaves the base alone for the others.
 */
using Drumroad.Game.Art.Effects.Behaviours;

namespace Drumroad.Game.Art.Effects;

/// <summary>The effects that the whole battle shares. Each plays when it is shown.</summary>
internal static class BattleEffects
{
    /// <summary>
    /// GroundBreak and DustUp show this as it stands, so a change here alters both, and Death too
    /// in whatever it does not override.
    /// </summary>
    private static readonly ParticleSettings dust = new()
    {
        Burst = 10, Life = 0.7f, Speed = 8, Spread = 85, Size = 1.6f, Drag = 0.97f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.2f],
        Colours = [Hues.Sand.Core, Hues.Sand.Core.Fade(0.8f), Hues.Sand.Main.Fade(0)],
    };

    /// <summary>
    /// Life, Speed and Colours are left out here; Lightning and Explosion each set their own.
    /// </summary>
    private static readonly ParticleSettings streaks = new() { Burst = 9, Size = 0.7f, Stretch = 0.05f, Shape = ParticleShape.Streak, Order = 1 };

    /// <summary>The ring around a shot that strikes all that is near.</summary>
    public static SceneObject Splash(SceneObject zone) => zone.RoadRing(Hues.Fire.Edge, 5, 0.3f);

    /// <summary>A flash that stands on its place.</summary>
    [Template("Ef/lightning")]
    public static SceneObject Lightning()
    {
        var colours = Hues.Violet;
        var middle = new Vector3(0, 4, 0);
        // What rim and core have in common; number, life, size and colours are added by each.
        var bolt = new ParticleSettings { Speed = 0, IsTurned = false, Shape = ParticleShape.Bolt, Sizes = [1, 0.9f] };
        var rim = bolt with { Burst = 2, Life = 0.2f, Size = 9, Variety = 0.1f, Colours = [colours.Deep, colours.Deep.Fade(0.5f)] };
        // Smaller than the rim (8 against 9) and of a higher order, so that the dark rim shows
        // around the bright core. It also goes out 0.04 seconds sooner, which leaves the rim as an
        // afterglow.
        var core = bolt with { Burst = 1, Life = 0.16f, Size = 8, Variety = 0, Order = 1, Colours = [colours.Core, Hues.Gold.Core] };
        var sparks = streaks with { Life = 0.35f, Speed = 14, Gravity = 20, Colours = colours.Sparks };
        return new SceneObject("lightning").Particles(rim, middle).Particles(core, middle).Particles(sparks).Impact(colours, 3.5f);
    }

    [Template("Ef/explode")]
    private static SceneObject Explosion()
    {
        var smoke = new ParticleSettings
        {
            Burst = 9, Life = 0.4f, Speed = 11, Size = 2, Drag = 0.985f, Shape = ParticleShape.Smoke, Sizes = [0.7f, 1, 0.3f],
            Colours = [Hues.Fire.Core, Hues.Gold.Main, Hues.Fire.Main.Fade(0.6f), Hues.Sand.Main.Fade(0)],
        };
        // Faster than the smoke (19 against 11) and a little longer-lived, so the sparks break out
        // of the cloud.
        var sparks = streaks with { Life = 0.45f, Speed = 19, Drag = 0.8f, Gravity = 18, Colours = [Hues.Gold.Core, Hues.Gold.Main, Hues.Fire.Main.Fade(0)] };
        return new SceneObject("explode").Impact(Hues.Fire, 6).Particles(smoke).Particles(sparks);
    }

    [Template("Ef/fog_explode")]
    private static SceneObject FogBurst()
    {
        var fog = new SceneObject("fog") { LocalScale = new(5) };
        // The texture is set on a copy, so the material that Sheen.Material returned keeps its
        // own.
        var sheet = Sheen.Material(1).Copy();
        sheet.Texture = Flipbooks.Fog;
        fog.Add(new MeshRenderer { Mesh = Flipbooks.Card, Material = sheet });
        // With the default sheet of 4 by 4 tiles, 16 tiles at 26 a second last about 0.6 seconds;
        // then the component hides the object. It draws through the MeshRenderer, which must be on
        // the object when its Wake runs.
        fog.Add(new Ef_ani_loop { framesPerSecond = 26 });
        fog.Add<Billboard>();
        return fog;
    }

    [Template("Ef/groundBreak")]
    internal static SceneObject GroundBreak() =>
        new SceneObject("groundBreak").Cracks(7, 3).RoadRing(Hues.Sand.Edge, 8, 0.4f).Particles(dust).Rubble(14, 15);

    [Template("Ef/dustUp")]
    private static SceneObject DustUp() => new SceneObject("dustUp").Particles(dust);

    /// <summary>
    /// The dust is thinner than in the shared settings: 7 puffs instead of 10, smaller, and gone
    /// after 0.5 seconds instead of 0.7, so that the stars stand out.
    /// </summary>
    [Template("Ef/pt_dead")]
    private static SceneObject Death() => new SceneObject("dead")
        .Impact(Hues.Gold, 4.4f)
        .Particles(new()
        {
            Burst = 9, Life = 0.55f, Speed = 13, Size = 1, Drag = 0.93f, Spin = 400, Shape = ParticleShape.Star, Sizes = [1, 0.8f, 0.1f],
            Colours = [Hues.Gold.Core, Hues.Gold.Main, Hues.Fire.Main],
        })
        .Particles(dust with { Burst = 7, Spread = 180, Size = 1.4f, Life = 0.5f });

    /// <summary>
    /// Waiting does not give back the scene object as Particles does, hence the closing Object.
    /// </summary>
    [Template("Ef/pt_spawn_ally")]
    private static SceneObject SpawnAlly() => new SceneObject("spawn").Waiting(new()
    {
        Burst = 36, Life = 0.9f, Speed = 9, Variety = 0.6f, Spread = 4, Area = new(1.8f, 0.2f, 1.8f), Size = 0.9f, Stretch = 0.25f,
        Shape = ParticleShape.Streak, Colours = [Hues.Gold.Core, .. Hues.Gold.Sparks],
    }).Object;
}
