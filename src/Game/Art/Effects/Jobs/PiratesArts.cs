using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Glowing bullets that go through everything, and black powder.</summary>
internal sealed class PiratesArts : JobArts
{
    public override SceneObject Shot(int level)
    {
        var colours = level > 4 ? Hues.Ember : Hues.Gold;
        float size = 0.55f + 0.06f * level;
        var shot = Shot(new Bullet_ally { speed = 48, penetration = true, scaleSpeed = 0 }, size * 1.3f);
        shot.Part("bullet").Light(Sheen.Tube(2.8f * size, new(colours.Main.Fade(0), colours.Main, colours.Core, colours.Core, colours.Main), 10, 0.05f, 0.2f, 0.42f, 0.46f, 0), 1, new(0, 0, -2.2f * size));
        shot.Trail(colours.Deep.Fade(0.7f), size * 0.9f, 0.12f);
        return shot;
    }
}
