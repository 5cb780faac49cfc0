using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Art.Knights.Weapons;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Notes that strike, a song that heals, and one that gives strength for as long as its notes circle her.</summary>
internal sealed class BardArts() : JobArts([Hues.Gold, Hues.Jade, Hues.Sky], ParticleShape.Note, 8, mostHits: 0)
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
        var song = new SceneObject("song");
        song.Add(new BulletObj { call = (knights, song) => knights.HealBullet(song) });
        return song.RoadRing(Hues.Leaf.Edge, 5, 0.6f).Particles(Notes(Hues.Leaf) with { Burst = 6 + level }, new(0, 1, 0));
    }

    protected override Act[] Strike()
    {
        var song = new SceneObject("song");
        var notes = song.AddPart("notes").Add(new SkillBlob { orb = Note, radius = 4, height = 3.4f, spin = 130 });
        song.Add(new Skill_Turret { orbs = notes });
        var lute = song.AddPart("lute", new(0, 8, 0));
        lute.Add(new Flare { duration = 1.5f, fadeFrom = 1, ease = t => MathF.Min(1, 3 * MathF.Sin(t * MathF.PI)) });
        lute.Solid(Weapons.RecipeOf("instrument4")!, 3.4f).LocalEuler = new(-55, 90, 90);
        for (int i = 0; i < 3; i++) song.RoadRing(Hues.Gold.Edge, 10, 0.9f, delay: 0.25f + i * 0.3f, inner: 0.6f);
        return [new(song.Particles(Notes(Hues.Gold) with { Rate = 24, Duration = 1, Speed = 9, Spread = 80, Size = 1.7f }, new(0, 7, 0)))];
    }

    private static SceneObject Note()
    {
        var note = new SceneObject("note");
        note.Solid(Props.Note(Hues.Jade), 0.95f, material: EffectKit.Bright).LocalEuler = new(25, 0, 0);
        return note.Trail(Hues.Jade.Core, 0.35f, 0.3f);
    }

    private static ParticleSettings Notes(Hues colours) => new()
    {
        Life = 1, Speed = 6, Spread = 30, Size = 1.1f, Sway = 3, Shape = ParticleShape.Note, IsTurned = false, Sizes = [0.3f, 1, 0.7f],
        Colours = [colours.Core, colours.Main, colours.Main.Fade(0)],
    };
}
