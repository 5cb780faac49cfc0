using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Thin cuts among leaves, and a storm of them that ends in a dance of blades around the target.</summary>
internal sealed class SamuraiArts() : JobArts([Hues.Jade, Hues.Steel, Hues.Violet], ParticleShape.Leaf, 5, MostHits)
{
    private const int MostHits = 4, Swings = 5;
    private const float SwingEvery = 0.06f, DanceFrom = 0.3f, DanceReach = 7.5f;
    private static readonly Vector3 swingReach = new(18, 12, 16), swingMiddle = new(0, -2, 4);

    public override SceneObject Shot(int level)
    {
        var shot = Shot(new Bullet_ally { speed = 46 }, 1.7f);
        var cut = shot.AddPart("cut");
        Cut(cut, HuesOf(level), Grown(level));
        if (IsFiner(level)) Cut(cut.AddPart("second", new(0, 0, -2.2f)), HuesOf(level), 0.7f);
        return shot.Particles(Motes(level, 2) with { Life = 0.7f, Area = new(2, 0.4f, 0.3f) });
    }

    public override SceneObject Burst(int level) =>
        Volley(new() { bullet = () => Flying(level), amount = 4 + level / 2, delay = 0.06f, sideShootAngle = 4, aimSpread = Fan });

    protected override Act[] Strike() => [new(Storm()), new(Dance(), Spot.Target) { Delay = DanceFrom }];

    private SceneObject Flying(int level)
    {
        var shot = Shot(new Bullet_ally_delay { penetration = true, scaleSpeed = 8 }, 2.2f);
        Cut(shot, HuesOf(level), 1.2f * Grown(level));
        return shot;
    }

    private static SceneObject Storm()
    {
        var storm = new SceneObject("storm of cuts");
        storm.Add(new Skill_Swing { delay = SwingEvery, swingCount = Swings });
        for (int i = 0; i < 3; i++)
        {
            var swing = StrikingPart(null, new BoxCollider { Size = swingReach, Offset = swingMiddle }, storm).SetActive(false);
            swing.Light(Sheen.Sickle(7, 2, 200, Hues.Jade.Edge, 1), new Flare { duration = 0.2f, startScale = new(0.7f), spin = 500 }, 0.95f);
        }
        return storm;
    }

    /// <summary>Hoops at all slants, along which cuts run.</summary>
    private static SceneObject Dance()
    {
        var cuts = Sheen.Material(0.95f).Copy();
        (cuts.Texture, cuts.TextureScale) = (Flipbooks.Sweep, new(2, 1));
        var dance = StrikingPart(new SwordDance { mymaterial = cuts }, Column(DanceReach));
        var hoop = Sheen.Ring(0.8f, 0, Hues.Jade.Edge);
        for (int i = 0; i < 5; i++)
        {
            var slant = dance.AddPart("slant", new(0, 4.5f, 1));
            (slant.LocalEuler, slant.LocalScale) = (new(-25, 0, 72 * i + 15), new(DanceReach - 0.5f * i));
            slant.AddPart("cut").Spin(500 + 90 * i, 'y').Add(new MeshRenderer { Mesh = hoop, Material = cuts });
        }
        return dance.Particles(new()
        {
            Rate = 50, Duration = 0.5f, Life = 0.4f, Speed = 12, Area = new(4, 3, 3), Size = 1.1f, Spin = 300, Shape = ParticleShape.Leaf,
            Sizes = [0.6f, 1, 0.4f], Colours = [Hues.Leaf.Core, Hues.Leaf.Main, Hues.Jade.Main.Fade(0)],
        }, new(0, 5, 0));
    }

    private static void Cut(SceneObject whole, Hues colours, float size)
    {
        whole.Light(Sheen.Sickle(3.2f * size, 0.9f * size, 175, colours.Edge, 0.2f), 1);
        whole.Light(Sheen.Sickle(2.6f * size, 0.6f * size, 140, colours.Edge, 0.2f), 0.9f, new(0, 0, -1.1f));
    }
}
