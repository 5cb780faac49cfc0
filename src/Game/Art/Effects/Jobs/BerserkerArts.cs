using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Art.Knights.Weapons;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Whirling axes, a whirlwind, and one great axe.</summary>
internal sealed class BerserkerArts() : JobArts([Hues.Fire, Hues.Gold, Hues.Sky], ParticleShape.Flame, 4, MostHits)
{
    private const int MostHits = 1, StormSpeed = 38, StormHits = 2;
    private const float StormReach = 3, StormEvery = 0.2f;
    /// <summary>Degrees of drum from where the great axe is set down to where its head strikes.</summary>
    private const float AxeWay = 19;
    private static readonly Vector3 axeReach = new(14, 20, 36), axeMiddle = new(0, 0, 8);

    public override SceneObject Shot(int level)
    {
        var shot = Shot(new Bullet_ally { speed = 34, hitHigh = true }, 1.6f);
        shot.AddPart("throw").Solid(Weapons.RecipeOf("axe" + level)!, 1.9f).Spin(900);
        return shot.Trail(HuesOf(level).Main, 1.4f * Grown(level), 0.2f).Particles(Motes(level, 4));
    }

    public override SceneObject Burst(int level) => Medley(StormHits, new Act(Storm(level), Spot.Aimed), new Act(Wind(HuesOf(level))));

    protected override Act[] Strike()
    {
        var reach = new BoxCollider { Size = axeReach, Offset = axeMiddle };
        var strike = StrikingPart(new Skill_Axe { delayFinish = 1.1f }, reach, hits: new() { hitHigh = true });
        var arm = strike.AddPart("arm", new(0, 1, 5));
        arm.Solid(Weapons.RecipeOf("axe3")!, 8, new(0, 0, 1)).LocalEuler = new(0, 0, 25);
        var blow = new ClipDraft("blow", 1)
            .Turn("", (0, -60, 0, 0), (0.24f, -100, 0, 0, Ease.OutHard), (0.42f, 8, 0, 0, Ease.InHard), (1, 8, 0, 0))
            .Size("", (0, 0, 0, 0), (0.16f, 1, 1, 1, Ease.OutBack), (0.85f, 1, 1, 1), (1, 0, 0, 0))
            .Event(0.42f, "SetEvent");
        arm.Add(new ClipPlayer(blow.Make()) { Default = "blow" });
        arm.Add<AnimationReciever>();
        strike.AddPart("landing", new(0, 0, 18)).Impact(Hues.Fire, 9).Rubble(14, 19);
        return [new(strike, Spot.Target) { Beyond = -AxeWay }];
    }

    /// <summary>A funnel of wind with the axes in it.</summary>
    private SceneObject Storm(int level)
    {
        float size = Grown(level);
        var storm = new SceneObject("storm");
        storm.Add(new Bullet_ally_decrease { speed = StormSpeed });
        StrikingPart(new DamagePulse { hitrate = StormEvery }, Column(StormReach * size), storm);
        var funnel = storm.AddPart("funnel");
        funnel.LocalScale = new(size);
        funnel.Add(new Tornado { duration = 1.5f, tweenSpeed = 6, rotationSpeed = 1000, startScale = new(0.1f) });
        for (int i = 0; i < 5; i++)
            funnel.Light(Gust(HuesOf(level), 0.8f + 0.5f * i), 0.85f, new(0.12f * i, 0.3f + 1.15f * i, 0)).LocalEuler = new(0, 130 * i, 7);
        for (int i = 0; i < 2; i++)
        {
            var arm = funnel.AddPart("arm", new(0, 2.6f, 0));
            arm.LocalEuler = new(0, i * 180, 0);
            arm.Solid(Weapons.RecipeOf("axe" + level)!, 1.6f, new(0, 0, 1));
        }
        return storm.Particles(new()
        {
            Rate = 20, Life = 0.4f, Speed = 6, Spread = 80, Size = 1.1f, Shape = ParticleShape.Smoke, Colours = [Hues.Sand.Core, Hues.Sand.Main.Fade(0)],
        });
    }

    /// <summary>What stays behind and whirls around the thrower.</summary>
    private static SceneObject Wind(Hues colours)
    {
        var wind = new SceneObject("wind");
        wind.Add<Wind_axe>();
        var gusts = wind.AddPart("gusts");
        for (int i = 0; i < 2; i++) gusts.Light(Gust(colours, 2.2f + 0.3f * i), 0.8f, new(0, 0.7f + 1.2f * i, 0)).LocalEuler = new(0, 180 * i, 10);
        var whirl = new ClipDraft("tornado", 0.45f, loops: true) { PlayedAt = 0.2f }.Turn("", t => new Vector3(0, 800 * t, 0));
        gusts.Add(new ClipPlayer(whirl.Make()) { Default = "tornado" });
        return wind;
    }

    /// <summary>Two thirds of a hoop of wind, clear at its tail.</summary>
    private static MeshData Gust(Hues colours, float radius) => Sheen.Sheet(18, 4, (u, v) =>
    {
        var (sin, cos) = MathF.SinCos(u * MathF.Tau * 2 / 3);
        float full = MathF.Sin(u * u * MathF.PI), reach = radius + 0.3f * v * full;
        return (new(sin * reach, 0.8f * v * full, cos * reach), new Ramp(colours.Deep, colours.Main, colours.Core).At(v, MathF.Min(1, 2 * u)));
    });
}
