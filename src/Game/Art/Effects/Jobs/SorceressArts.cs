using System.Numerics;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Shards of ice with a cold wake.</summary>
internal sealed class SorceressArts : JobArts
{
    public override SceneObject Shot(int level)
    {
        var colours = level > 4 ? Hues.Frost : Hues.Ice;
        float size = 0.8f + 0.07f * level;
        var shot = Shot(new Bullet_ally(), size);
        var figure = shot.Part("shard");
        figure.Solid(Shard(level > 4 ? 2 : 1)).LocalScale = new(size);
        shot.Trail(colours.Main.Fade(0.8f), size * 0.8f, 0.16f);
        if (level > 2)
            shot.Particles(new()
            {
                Rate = 14 + 4 * level, Life = 0.35f, Speed = 1.5f, Size = 0.42f, Gravity = 4, Shape = ParticleShape.Flake, Spin = 200, Colours = [colours.Core, colours.Main, colours.Main.Fade(0)],
            });
        return shot;
    }

    /// <summary>A long crystal, its tip along z.</summary>
    internal static Recipe Shard(int kind) => new($"shot-shard{kind}", () =>
    {
        int light = kind == 1 ? 0xd8f8ff : 0xe8e4ff, deep = kind == 1 ? 0x5ab4f0 : 0x8a84f0;
        var crystal = new Sculpture { Shade = 0.4f };
        crystal.Add(Forms.Lathe([new(0, -0.7f), new(0.34f, -0.1f), new(0.26f, 0.5f), new(0, 1.5f)], 5, crease: 1).Turn(default, 90, 0, 0), Dye.Fade(deep, light, new(0, 0, -0.5f), new(0, 0, 1)));
        for (int i = 0; i < 3; i++)
            crystal.Add(Forms.Lathe([new(0, -0.2f), new(0.15f, 0.05f), new(0, 0.7f)], 4, crease: 1).Turn(default, 62, 0, 0).Turn(default, 0, 0, i * 120), Dye.Fade(deep, light, default, new(0, 0, 0.6f)));
        return crystal.Make();
    });
}
