using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.App;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Art.Effects;

/// <summary>The effects that the whole battle shares. Each plays when it is shown.</summary>
public static class BattleEffects
{
    /// <summary>An effect by its number.</summary>
    public static SceneObject Make(int index) => index switch
    {
        1 => Explosion(),
        2 => Lightning(),
        3 => FogBurst(),
        5 => GroundBreak(),
        8 => DustUp(),
        _ => Death(),
    };

    [Template("Ef/explode")]
    private static SceneObject Explosion() => new SceneObject("explode")
        .Particles(new() { Burst = 1, Life = 0.12f, Speed = 0, Size = 7, Variety = 0, IsGlow = true, Sizes = [0.7f, 1], Colours = [Hues.Fire.Core, Hues.Fire.Main.Fade(0)] })
        .Particles(new() { Burst = 14, Life = 0.5f, Speed = 9, Size = 1.9f, Drag = 0.96f, Shape = ParticleShape.Smoke, Sizes = [0.6f, 1, 0.4f], Colours = [Hues.Fire.Core, Hues.Fire.Main, Hues.Ember.Main, Hues.Night.Main.Fade(0)] })
        .Particles(new() { Burst = 10, Life = 0.4f, Speed = 17, Size = 0.5f, Drag = 0.8f, Gravity = 14, Stretch = 0.05f, Shape = ParticleShape.Streak, Colours = [Hues.Gold.Core, Hues.Gold.Main, Hues.Fire.Main.Fade(0)] });

    [Template("Ef/lightning")]
    private static SceneObject Lightning() => new SceneObject("lightning")
        .Particles(new() { Burst = 8, Life = 0.3f, Speed = 14, Size = 0.8f, Stretch = 0.06f, Shape = ParticleShape.Streak, Colours = [Hues.Violet.Core, Hues.Violet.Main, Hues.Violet.Deep.Fade(0)] });

    [Template("Ef/fog_explode")]
    private static SceneObject FogBurst() => new SceneObject("fog")
        .Particles(new() { Burst = 16, Life = 0.55f, Speed = 9, Direction = new(0, 0.3f, 0), Spread = 90, Size = 1.5f, Drag = 0.97f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.2f], Colours = [Hues.Sand.Core, Hues.Sand.Core.Fade(0.8f), Hues.Sand.Main.Fade(0)] });

    [Template("Ef/groundBreak")]
    private static SceneObject GroundBreak() => new SceneObject("groundBreak")
        .Particles(new() { Burst = 12, Life = 0.7f, Speed = 10, Spread = 50, Size = 0.9f, Gravity = 26, Spin = 300, Shape = ParticleShape.Paper, Colours = [Hues.Sand.Deep, Hues.Sand.Deep, Hues.Sand.Deep.Fade(0)] });

    [Template("Ef/dustUp")]
    private static SceneObject DustUp() => new SceneObject("dustUp")
        .Particles(new() { Burst = 14, Life = 0.7f, Speed = 6, Spread = 70, Size = 1.4f, Drag = 0.95f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.3f], Colours = [Hues.Sand.Core.Fade(0.9f), Hues.Sand.Main.Fade(0.6f), Hues.Sand.Main.Fade(0)] });

    [Template("Ef/pt_dead")]
    private static SceneObject Death() => new SceneObject("dead")
        .Particles(new() { Burst = 14, Life = 0.5f, Speed = 11, Size = 0.9f, Drag = 0.9f, Spin = 400, Shape = ParticleShape.Star, Colours = [Hues.Gold.Core, Hues.Gold.Main, Hues.Fire.Main.Fade(0)] });

    [Template("Ef/empty_splash")]
    private static SceneObject Splash()
    {
        var zone = new SceneObject("splash") { Layer = Layers.AllyShot };
        zone.Add<Bullet_ally_plant>();
        zone.Add(new SphereCollider { Radius = 3.4f });
        return zone.Particles(new() { Burst = 1, Life = 0.4f, Speed = 0, Size = 7.5f, Variety = 0, Shape = ParticleShape.Ring, Sizes = [0.2f, 0.9f, 1], Colours = [Hues.Gold.Core, Hues.Gold.Main, Hues.Gold.Main.Fade(0)] });
    }

    [Template("Ef/pt_spawn_ally")]
    private static SceneObject SpawnAlly()
    {
        var light = new SceneObject("spawn");
        light.Add(new ParticleSystem { PlaysWhenShown = false, Settings = new() { Burst = 18, Life = 0.8f, Speed = 7, Spread = 12, Area = new(1.5f, 0.2f, 1.5f), Size = 0.6f, Stretch = 0.05f, Shape = ParticleShape.Streak, Colours = [Hues.Gold.Core, Hues.Gold.Main, Hues.Gold.Main.Fade(0)] } });
        return light;
    }
}
