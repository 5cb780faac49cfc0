using Drumroad.Game.Battle;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Glowing bullets that go through everything, rolling bombs, and a ship that sails over the road.</summary>
internal sealed class PiratesArts() : JobArts([Hues.Gold, Hues.Fire, Hues.Jade], ParticleShape.Drop, 8, MostHits)
{
    private const int MostHits = 5;
    private const float Fuse = 1, RamEvery = 0.08f;
    private static readonly Vector3 shipReach = new(16, 10, 12);

    public override SceneObject Shot(int level)
    {
        var colours = HuesOf(level);
        float size = Grown(level) * 0.85f;
        var shot = Shot(new Bullet_ally { speed = 48, penetration = true, scaleSpeed = 0 }, size * 1.2f);
        Tracer(shot.AddPart("bullet"), colours, size);
        if (IsFiner(level))
            foreach (int side in (int[])[-1, 1]) Tracer(shot.AddPart("shrapnel", new(0.9f * side * size, 0, -0.8f)), colours, 0.5f * size);
        return shot.Impact(colours, 2.2f * size)
            .Particles(new() { Burst = 4, Life = 0.45f, Speed = 4, Direction = Vector3.UnitZ, Spread = 40, Size = 1, Drag = 0.95f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.2f], Colours = [Hues.Sand.Core, Hues.Night.Main.Fade(0.5f), Hues.Night.Main.Fade(0)] });
    }

    public override SceneObject Burst(int level) =>
        Volley(new() { bullet = () => Bomb(level), amount = 2 + (level + 1) / 2, delay = 0.12f, plusPosY = 1, randomTarget = true, aimSpread = Fan });

    private static SceneObject Bomb(int level)
    {
        var bomb = new SceneObject("bomb") { Layer = Layers.AllyShot };
        bomb.Add(new Bullet_ally_bomb { speed = 34, decrease = 30, fuse = Fuse });
        var figure = bomb.AddPart("figure");
        figure.Solid(Props.Bomb, Grown(level)).Spin(420);
        figure.Add(new ClipPlayer(new ClipDraft("fuse", Fuse + 0.05f).Size("", (0, 1, 1, 1), (Fuse * 0.7f, 1, 1, 1), (Fuse, 1.5f, 1.5f, 1.5f)).Event(Fuse, "EventOn").Event(Fuse + 0.02f, "ExitOn").Make()) { Default = "fuse" });
        figure.Add<ColisionListener>();
        return bomb.Particles(new() { Rate = 40, Life = 0.25f, Speed = 3, Size = 0.6f, Shape = ParticleShape.Spark, Colours = [Hues.Gold.Core, Hues.Gold.Main, Hues.Fire.Main.Fade(0)] }, new(0, 1.2f, 0));
    }

    private static void Tracer(SceneObject whole, Hues colours, float size) =>
        whole.Light(Sheen.Tube(4.2f * size, new(colours.Deep.Fade(0), colours.Deep.Fade(0.8f), colours.Main, colours.Main, colours.Core, colours.Core), 10, 0.05f, 0.3f, 0.5f, 0.52f, 0), 1, new(0, 0, -3.2f * size));

    protected override Act[] Strike()
    {
        var strike = new SceneObject("ship");
        strike.Add(new Skill_Rotation { startRotX = -14, rotSpeed = 34, duration = 1.7f });
        var reach = new BoxCollider { Size = shipReach, Offset = new(0, 3, 0) };
        var ship = StrikingPart(new DamagePulse { hitrate = RamEvery }, reach, strike, new() { hitHigh = true });
        ship.LocalPosition = new(0, Drum.Radius, 0);
        ship.Solid(Props.Ship, 1.15f);
        foreach (int side in (int[])[-1, 1])
            ship.Particles(new() { Rate = 90, Life = 0.6f, Speed = 11, Direction = new(side, 1, 0.1f), Spread = 24, Size = 1.3f, Gravity = 26, Area = new(0.3f, 0.1f, 2.4f), Shape = ParticleShape.Drop, Sizes = [0.6f, 1, 0.6f], Colours = [Hues.Ice.Core, Hues.Ice.Main, Hues.Sky.Main.Fade(0)] }, new(side * 1.4f, 0.3f, 2));
        ship.Particles(new()
        {
            Rate = 40, Life = 0.6f, Speed = 4, Spread = 80, Size = 2, Area = new(2, 0.1f, 3), Drag = 0.95f, Shape = ParticleShape.Smoke,
            Sizes = [0.4f, 1, 1.2f], Colours = [Hues.Ice.Core, Hues.Ice.Core.Fade(0.7f), Hues.Ice.Main.Fade(0)],
        }, new(0, 0.4f, -1));
        return [new(strike)];
    }
}
