using Drumroad.Engine.Animation;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights.Weapons;
using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Whirling axes, a whirlwind, and one great axe.</summary>
internal sealed class BerserkerArts() : JobArts([Hues.Fire, Hues.Ember, Hues.Blood], ParticleShape.Flame, 4)
{
    public override SceneObject Shot(int level)
    {
        var shot = Shot(new Bullet_ally { speed = 34, hitHigh = true }, 1.6f);
        shot.AddPart("throw").Solid(Weapons.RecipeOf("axe" + level)!, 1.9f).Spin(900);
        return shot.Trail(HuesOf(level).Main, 1.4f * Grown(level), 0.2f).Particles(Motes(level, 4));
    }

    public override SceneObject Burst(int level)
    {
        var colours = HuesOf(level);
        float size = Grown(level);
        var storm = Shot(new Bullet_ally_decrease(), 3 * size);
        var wind = storm.AddPart("wind");
        for (int i = 0; i < 3; i++)
            wind.Light(Sheen.Sickle(2.9f * size, 1.2f * size, 250, colours.Edge, 0.5f), 0.9f, new(0, 0.5f + i * 1.3f, 0)).Spin(i % 2 == 0 ? 1300 : 1000, 'y');
        for (int i = 0; i < 2; i++)
        {
            var arm = wind.AddPart("arm", new(0, 1.6f, 0));
            arm.LocalEuler = new(0, i * 180, 0);
            arm.Spin(1300, 'y').Solid(Weapons.RecipeOf("axe" + level)!, 2, new(0, 0, 1.2f));
        }
        return storm.Particles(new() { Rate = 40, Life = 0.5f, Speed = 8, Spread = 80, Size = 1.3f, Shape = ParticleShape.Smoke, Colours = [Hues.Sand.Core, Hues.Sand.Main.Fade(0)] });
    }

    protected override SceneObject Strike()
    {
        var strike = StrikingPart(new Skill_Axe { delayFinish = 1.1f }, new BoxCollider { Size = new(12, 10, 30), Offset = new(0, -2, 12) }, hitHigh: true);
        var arm = strike.AddPart("arm", new(0, 0.5f, -6));
        arm.Solid(Weapons.RecipeOf("axe6")!, 8.5f, new(0, 0, 1)).LocalEuler = new(0, 0, 15);
        arm.Add(new ClipPlayer(new ClipDraft("blow", 1).Turn("", (0, -60, 0, 0), (0.24f, -100, 0, 0, Ease.OutHard), (0.42f, 12, 0, 0, Ease.InHard), (1, 12, 0, 0)).Size("", (0, 0, 0, 0), (0.16f, 1, 1, 1, Ease.OutBack), (0.85f, 1, 1, 1), (1, 0, 0, 0)).Event(0.42f, "SetEvent").Make()) { Default = "blow" });
        arm.Add<AnimationReciever>();
        strike.AddPart("landing", new(0, 0, 5)).Impact(Hues.Fire, 9)
            .Particles(new() { Burst = 18, Life = 0.9f, Speed = 17, Spread = 55, Size = 1.6f, Gravity = 34, Spin = 400, Shape = ParticleShape.Shard, Colours = [Hues.Sand.Main, Hues.Sand.Deep, Hues.Sand.Deep] })
            .Particles(new() { Burst = 14, Life = 0.8f, Speed = 12, Spread = 85, Size = 2.6f, Drag = 0.97f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.2f], Colours = [Hues.Sand.Core, Hues.Sand.Main.Fade(0)] })
            .Light(Sheen.Ring(0.6f, 13, Hues.Fire.Edge), new Flare { duration = 0.5f, endScale = new(13) }, 0.9f, new(0, 1, 0));
        return strike;
    }
}
