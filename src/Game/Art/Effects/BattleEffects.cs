using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Art.Effects;

/// <summary>The effects that the whole battle shares. Each plays when it is shown.</summary>
internal static class BattleEffects
{
    private static readonly ParticleSettings dust = new()
    {
        Burst = 10, Life = 0.7f, Speed = 8, Spread = 85, Size = 1.6f, Drag = 0.97f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.2f], Colours = [Hues.Sand.Core, Hues.Sand.Core.Fade(0.8f), Hues.Sand.Main.Fade(0)],
    };

    /// <summary>A flash of lightning that stands on its place.</summary>
    public static SceneObject Bolt(SceneObject whole) => whole
        .Particles(new() { Burst = 2, Life = 0.2f, Speed = 0, Size = 9, Variety = 0.1f, IsTurned = false, Shape = ParticleShape.Bolt, Sizes = [1, 0.9f], Colours = [Hues.Violet.Deep, Hues.Violet.Deep.Fade(0.5f)] }, new(0, 4, 0))
        .Particles(new() { Burst = 1, Life = 0.16f, Speed = 0, Size = 8, Variety = 0, IsTurned = false, Order = 1, Shape = ParticleShape.Bolt, Sizes = [1, 0.9f], Colours = [Hues.Violet.Core, Hues.Gold.Core] }, new(0, 4, 0))
        .Particles(new() { Burst = 9, Life = 0.35f, Speed = 14, Size = 0.7f, Gravity = 20, Stretch = 0.05f, Shape = ParticleShape.Streak, Order = 1, Colours = [Hues.Violet.Core, Hues.Violet.Main, Hues.Violet.Main.Fade(0)] })
        .Impact(Hues.Violet, 3.5f);

    [Template("Ef/explode")]
    private static SceneObject Explosion() => new SceneObject("explode")
        .Impact(Hues.Fire, 6)
        .Particles(new()
        {
            Burst = 9, Life = 0.4f, Speed = 11, Size = 2, Drag = 0.985f, Shape = ParticleShape.Smoke, Sizes = [0.7f, 1, 0.3f],
            Colours = [Hues.Fire.Core, Hues.Gold.Main, Hues.Fire.Main.Fade(0.6f), Hues.Sand.Main.Fade(0)],
        })
        .Particles(new() { Burst = 9, Life = 0.45f, Speed = 19, Size = 0.7f, Drag = 0.8f, Gravity = 18, Stretch = 0.05f, Shape = ParticleShape.Streak, Order = 1, Colours = [Hues.Gold.Core, Hues.Gold.Main, Hues.Fire.Main.Fade(0)] });

    [Template("Ef/lightning")]
    private static SceneObject Lightning() => Bolt(new SceneObject("lightning"));

    [Template("Ef/fog_explode")]
    private static SceneObject FogBurst()
    {
        var fog = new SceneObject("fog") { LocalScale = new(5) };
        fog.Add(new MeshRenderer { Mesh = Flipbooks.Card, Material = new() { Shade = Shade.Glow, Cover = 1, HasOutline = false, CastsShadow = false, IsTwoSided = true, Texture = Flipbooks.Fog } });
        fog.Add(new Ef_ani_loop { framesPerSecond = 26 });
        fog.Add<Billboard>();
        return fog;
    }

    [Template("Ef/groundBreak")]
    internal static SceneObject GroundBreak() =>
        new SceneObject("groundBreak").Cracks(7, 3).RoadRing(Hues.Sand.Edge, 8, 0.4f).Particles(dust).Rubble(14, 15);

    [Template("Ef/dustUp")]
    private static SceneObject DustUp() => new SceneObject("dustUp").Particles(dust);

    [Template("Ef/pt_dead")]
    private static SceneObject Death() => new SceneObject("dead")
        .Impact(Hues.Gold, 4.4f)
        .Particles(new() { Burst = 9, Life = 0.55f, Speed = 13, Size = 1, Drag = 0.93f, Spin = 400, Shape = ParticleShape.Star, Sizes = [1, 0.8f, 0.1f], Colours = [Hues.Gold.Core, Hues.Gold.Main, Hues.Fire.Main] })
        .Particles(dust with { Burst = 7, Spread = 180, Size = 1.4f, Life = 0.5f });

    [Template("Ef/empty_splash")]
    private static SceneObject Splash()
    {
        var zone = new SceneObject("splash") { Layer = Layers.AllyShot };
        zone.Add<Bullet_ally_plant>();
        zone.Add(new SphereCollider { Radius = 3.6f });
        return zone.RoadRing(Hues.Fire.Edge, 5, 0.3f);
    }

    [Template("Ef/pt_spawn_ally")]
    private static SceneObject SpawnAlly()
    {
        var light = new SceneObject("spawn");
        light.Add(new ParticleSystem
        {
            PlaysWhenShown = false,
            Settings = new()
            {
                Burst = 36, Life = 0.9f, Speed = 9, Variety = 0.6f, Spread = 4, Area = new(1.8f, 0.2f, 1.8f), Size = 0.9f, Stretch = 0.25f,
                Shape = ParticleShape.Streak, Colours = [Hues.Gold.Core, Hues.Gold.Core, Hues.Gold.Main, Hues.Gold.Main.Fade(0)],
            },
        });
        return light;
    }
}
