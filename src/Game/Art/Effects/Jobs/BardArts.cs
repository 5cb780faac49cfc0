using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights.Weapons;
using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Notes that strike, a song that heals, and one that gives strength.</summary>
internal sealed class BardArts() : JobArts([Hues.Rose, Hues.Gold, Hues.Sky], ParticleShape.Note, 8)
{
    public override SceneObject Shot(int level)
    {
        var colours = HuesOf(level);
        float size = Grown(level);
        var shot = Shot(new Bullet_ally { speed = 40 }, 2.2f * size);
        shot.AddPart("note").Solid(Props.Note(colours), 1.3f * size).LocalEuler = new(40, 0, 0);
        for (int i = 0; i < (IsFiner(level) ? 3 : 2); i++)
            shot.Light(Sheen.Sickle((2.6f - 0.7f * i) * size, 0.8f * size, 120, colours.Edge), 0.8f, new(0, 0, -0.9f - 1.2f * i));
        return level > 2 ? shot.Particles(Motes(level, 0)) : shot;
    }

    public override SceneObject Burst(int level)
    {
        var colours = Hues.Leaf;
        var song = new SceneObject("song");
        song.Add(new BulletObj { methodName = "HealBullet" });
        song.Light(Sheen.Ring(0.7f, 6, colours.Edge), new Flare { duration = 0.6f, endScale = new(6) }, 0.9f, new(0, 0.3f, 0));
        return song.Particles(new() { Burst = 12 + 2 * level, Life = 1, Speed = 6, Spread = 30, Size = 1.1f, Sway = 3, Shape = ParticleShape.Note, IsTurned = false, Sizes = [0.3f, 1, 0.7f], Colours = [colours.Core, colours.Main, colours.Main.Fade(0)] }, new(0, 1, 0));
    }

    protected override SceneObject Strike()
    {
        var stage = new SceneObject("song");
        stage.Add(new Skill_Turret());
        var lute = stage.AddPart("lute", new(0, 8.4f, -0.5f));
        lute.Spin(160, 'y').Solid(Weapons.RecipeOf("instrument6")!, 2.6f).LocalEuler = new(-90, 0, 0);
        for (int i = 0; i < 3; i++)
            stage.Light(Sheen.Ring(0.8f, 12, Hues.Rose.Edge), new Flare { delay = i * 0.35f, duration = 0.9f, endScale = new(12) }, 0.8f, new(0, 0.3f, 0));
        return stage.Particles(new() { Rate = 22, Life = 1.2f, Speed = 5, Spread = 50, Size = 1.3f, Sway = 4, Shape = ParticleShape.Note, IsTurned = false, Sizes = [0.3f, 1, 0.6f], Colours = [Hues.Rose.Core, Hues.Rose.Main, Hues.Gold.Main.Fade(0)] }, new(0, 7, 0));
    }
}
