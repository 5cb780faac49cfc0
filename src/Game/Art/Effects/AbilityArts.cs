using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle.Projectiles;
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Effects;

/// <summary>What knights of some abilities keep beside them.</summary>
internal static class AbilityArts
{
    /// <summary>A bubble that takes one hit.</summary>
    [Template("Bullet/ex_shield")]
    private static SceneObject Shield()
    {
        var shield = new SceneObject("shield");
        shield.Add<FollowTargetPos>();
        shield.AddPart("bubble", new(0, 2.4f, 0)).Add(new ParticleSystem { Settings = new() { Burst = 1, Rate = 1, Life = 1, Speed = 0, Size = 5.4f, Variety = 0, IsLocal = true, IsTurned = false, Shape = ParticleShape.Bubble, Sizes = [1], Colours = [Hues.Sky.Main.Fade(0.28f)] } });
        return shield;
    }

    [Template("Bullet/ex_iceCrystal")]
    private static SceneObject IceCrystal()
    {
        var ice = Rolling(new Bullet_ally_decrease(), 2.6f);
        ice.Solid(Props.Crystal(Hues.Ice, 5), 2.4f).Spin(500, 'z');
        return ice.Trail(Hues.Ice.Main, 2.4f, 0.25f)
            .Particles(new() { Rate = 40, Life = 0.6f, Speed = 4, Size = 1, Gravity = 6, Spin = 200, Shape = ParticleShape.Flake, Colours = [Hues.Ice.Core, Hues.Ice.Main.Fade(0)] });
    }

    /// <summary>A wave that washes the road clean.</summary>
    [Template("Bullet/ex_stream")]
    private static SceneObject Stream()
    {
        var wave = Rolling(new Bullet_ally_decrease { speed = 40 }, 3.4f);
        for (int i = 0; i < 3; i++)
            wave.Light(Sheen.Sickle(3.8f - 0.5f * i, 1.8f, 170, Hues.Sky.Edge, 1.8f), 0.95f, new(0, -1.6f + 0.2f * i, -1.3f * i));
        return wave.Particles(new() { Rate = 110, Life = 0.5f, Speed = 8, Spread = 50, Area = new(3, 0.3f, 0.8f), Size = 0.9f, Gravity = 20, Shape = ParticleShape.Drop, Colours = [Hues.Sky.Core, Hues.Sky.Main, Hues.Sky.Main.Fade(0)] });
    }

    /// <summary>A log in the place of the knight that was there, and others that roll off.</summary>
    [Template("Bullet/ex_log")]
    private static SceneObject Log()
    {
        var log = new SceneObject("log");
        log.Solid(Props.Log, 1, new(0, 2, 0)).LocalEuler = new(0, 0, 90);
        log.AddPart("rolling").Add(new BulletEmitter { bullet = RollingLog, amount = 3, delay = 0.1f, plusPosY = 1, randomTarget = true });
        return log.Particles(new() { Burst = 14, Life = 0.6f, Speed = 6, Size = 2, Drag = 0.95f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.2f], Colours = [Colour.White, Hues.Sand.Core.Fade(0)] }, new(0, 2, 0));
    }

    [Template("Bullet/ex_lightning")]
    private static SceneObject Lightning() => BattleEffects.Bolt(new SceneObject("lightning"));

    [Template("Bullet/ex_firePillar")]
    private static SceneObject FirePillars()
    {
        var pillars = new SceneObject("pillars");
        pillars.Add(new BulletEmitter { bullet = Pillar, amount = 4, delay = 0.12f, plusPosY = 0, randomPosX = 5 });
        return pillars;
    }

    [Template("Bullet/ex_eagle")]
    private static SceneObject Eagle()
    {
        var eagle = new SceneObject("eagle") { Layer = Layers.AllyShot };
        var figure = eagle.Solid(eagleBody, 0.6f);
        foreach (int side in (int[])[-1, 1])
        {
            var wing = figure.Solid(eagleWing, 1, new(0.25f * side, 0.15f, 0.1f));
            wing.Name = side < 0 ? "left" : "right";
            wing.LocalScale = new(side, 1, 1);
        }
        figure.Add(new ClipPlayer(new ClipDraft("flap", 0.5f, loops: true) { PlayedAt = 0.6f }
            .Turn("left", (0, 0, 0, -42), (0.28f, 0, 0, 30)).Turn("right", (0, 0, 0, 42), (0.28f, 0, 0, -30)).Make())
        { Default = "flap" });
        Trail Tip(int side) => eagle.AddPart("tip", new(1.35f * side, 0.2f, 0)).Add(new Trail { Width = 0.4f, Colour = Hues.Gold.Core, EndColour = Hues.Gold.Main.Fade(0), IsGlow = false });
        eagle.Add(new Bullet_ally_eagle { trail = [Tip(-1), Tip(1)], hitHigh = true });
        eagle.Add(new SphereCollider { Radius = 1.8f });
        return eagle;
    }

    private static SceneObject RollingLog()
    {
        var log = Rolling(new Bullet_ally_decrease { speed = 30 }, 1.6f);
        log.Solid(Props.Log).Spin(540);
        return log.Particles(new() { Rate = 20, Life = 0.5f, Speed = 2, Size = 1, Shape = ParticleShape.Smoke, Colours = [Hues.Sand.Core, Hues.Sand.Main.Fade(0)] }, new(0, -0.6f, 0));
    }

    private static SceneObject Pillar()
    {
        var pillar = Rolling(new Bullet_ally_plant { duration = 1.1f, startPosZ = 12 }, 2.4f);
        pillar.Light(Sheen.Tube(9, Hues.Fire.Fade, 14, 1.5f, 1.1f, 1.3f, 0.7f),
            new Flare { duration = 1, startScale = new(1.3f, 1.3f, 0), endScale = new(0.9f, 0.9f, 1.1f) }, 0.9f).LocalEuler = new(-90, 0, 0);
        return pillar.Particles(new()
        {
            Rate = 40, Duration = 0.8f, Life = 0.5f, Speed = 10, Spread = 10, Area = new(1, 0.2f, 1), Size = 1.6f, Shape = ParticleShape.Flame,
            IsTurned = false, Sizes = [0.6f, 1, 0.2f], Colours = [Hues.Fire.Core, Hues.Gold.Main, Hues.Fire.Main.Fade(0)],
        });
    }

    private static SceneObject Rolling(Component flight, float reach)
    {
        var shot = new SceneObject("shot") { Layer = Layers.AllyShot };
        shot.Add(flight);
        shot.Add(new SphereCollider { Radius = reach });
        return shot;
    }

    private static readonly Recipe eagleBody = new("prop-eagle-body", () => new Sculpture { Cell = .06f }
        .Add(Clay.Melt(.3f, Ball(V(0, 0, 0), V(.42f, .4f, .8f)), Ball(V(0, .28f, .72f), .36f)), Dye.Fade(0x7a4a2c, Paint.Blank, V(0, 0, .35f), V(0, .2f, .6f)))
        .Add(Forms.Strand([V(0, .28f, 1), V(0, .24f, 1.3f), V(0, .06f, 1.34f)], [.14f, .1f, 0], 1, V(0, 5, 0)), 0xffb02e)
        .Add(Ball(V(.24f, .4f, .92f), .08f), Paint.Pitch).Add(Ball(V(-.24f, .4f, .92f), .08f), Paint.Pitch)
        .Add(Forms.Sheet(3, 3, .08f, (u, v) => V((u - .5f) * (.5f + v * .8f), .05f, -.6f - v * .9f)), Paint.Cream).Make());

    private static readonly Recipe eagleWing = new("prop-eagle-wing", () => new Sculpture()
        .Add(Forms.Sheet(7, 3, .1f, (u, v) => V(u * 2.3f, .18f * MathF.Sin(u * 3.1f), .45f - v * (1.25f - .55f * u) - .35f * u * u)), Dye.Fade(Paint.Leather, 0xe8b070, V(.8f, 0, 0), V(2.2f, 0, 0))).Make());
}
