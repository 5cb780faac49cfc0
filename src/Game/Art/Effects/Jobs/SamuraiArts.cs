using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Thin cuts among petals, and a storm of them.</summary>
internal sealed class SamuraiArts() : JobArts([Hues.Rose, Hues.Blood, Hues.Violet], ParticleShape.Petal, 5)
{
    public override SceneObject Shot(int level)
    {
        var shot = Shot(new Bullet_ally { speed = 46 }, 1.7f);
        var cut = shot.AddPart("cut");
        Cut(cut, HuesOf(level), Grown(level));
        if (IsFiner(level)) Cut(cut.AddPart("second", new(0, 0, -2.2f)), HuesOf(level), 0.7f);
        return shot.Particles(Motes(level, 2) with { Life = 0.7f, Area = new(2, 0.4f, 0.3f) });
    }

    public override SceneObject Burst(int level)
    {
        var volley = new SceneObject("cuts");
        volley.Add(new BulletEmitter { bullet = () => Flying(level), amount = 4 + level / 2, delay = 0.06f, sideShootAngle = 4 });
        return volley;
    }

    private SceneObject Flying(int level)
    {
        var shot = Shot(new Bullet_ally_delay { penetration = true, scaleSpeed = 8 }, 2.2f);
        Cut(shot, HuesOf(level), 1.2f * Grown(level));
        return shot;
    }

    protected override SceneObject Strike()
    {
        var strike = new SceneObject("storm of cuts");
        strike.Add(new Skill_Swing { delay = 0.07f, swingCount = 11 });
        for (int i = 0; i < 3; i++)
        {
            var swing = StrikingPart(null, new BoxCollider { Size = new(18, 12, 16), Offset = new(0, -2, 4) }, strike);
            swing.SetActive(false);
            swing.Light(Sheen.Sickle(9, 3.4f, 200, Hues.Rose.Edge, 1), new Flare { duration = 0.2f, startScale = new(0.7f), endScale = new(1.1f), spin = 500 }, 0.95f);
            swing.Light(Sheen.Sickle(10, 1, 170, new(Hues.Rose.Core.Fade(0), Hues.Rose.Core, Hues.Rose.Core)), new Flare { duration = 0.14f, startScale = new(0.9f), endScale = new(1.2f), spin = 700 }, 1);
        }
        return strike.Particles(new() { Rate = 70, Duration = 1.1f, Life = 1.1f, Speed = 7, Area = new(8, 4, 6), Size = 0.9f, Spin = 300, Sway = 3, Shape = ParticleShape.Petal, Sizes = [0.6f, 1, 0.6f], Colours = [Hues.Rose.Core, Hues.Rose.Main, Hues.Rose.Main.Fade(0)] }, new(0, 5, 10));
    }

    private static void Cut(SceneObject whole, Hues colours, float size)
    {
        whole.Light(Sheen.Sickle(3.2f * size, 0.9f * size, 175, colours.Edge, 0.2f), 1);
        whole.Light(Sheen.Sickle(2.6f * size, 0.6f * size, 140, colours.Edge, 0.2f), 0.9f, new(0, 0, -1.1f));
    }
}
