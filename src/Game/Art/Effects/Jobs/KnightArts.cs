using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Sickles of light that leave the blade.</summary>
internal sealed class KnightArts : JobArts
{
    private static readonly Hues[] hues = [Hues.Steel, Hues.Steel, Hues.Sky, Hues.Sky, Hues.Gold, Hues.Gold];

    public override SceneObject Shot(int level)
    {
        var colours = hues[level - 1];
        float size = 1.7f + 0.14f * level;
        var shot = Shot(new Bullet_ally(), size * 0.8f);
        var blow = shot.Part("blow");
        blow.Light(Sheen.Sickle(size, size * 0.62f, 170, colours.Edge, 0.1f), 0.9f);
        if (level > 1) blow.Light(Sheen.Sickle(size * 0.8f, size * 0.3f, 130, colours.Edge), 0.9f, new(0, 0, -0.9f));
        if (level > 3)
            shot.Particles(new()
            {
                Rate = 30, Life = 0.25f, Speed = 2, Size = 0.5f, Area = new(size * 0.8f, 0.3f, 0.2f), Shape = ParticleShape.Spark, Colours = [colours.Core, colours.Main, colours.Main.Fade(0)],
            });
        return shot;
    }
}
