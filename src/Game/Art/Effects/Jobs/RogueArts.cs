using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Art.Knights.Weapons;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Art.Effects.Jobs;

/// <summary>Thrown daggers that drip with poison.</summary>
internal sealed class RogueArts : JobArts
{
    public override SceneObject Shot(int level)
    {
        var colours = level > 4 ? Hues.Venom : Hues.Poison;
        var shot = Shot(new Bullet_ally(), 1.1f);
        var hand = shot.Part("throw");
        hand.Solid(Weapons.RecipeOf("dagger" + level)!).LocalScale = new(1.3f);
        shot.Trail(colours.Main, 0.5f + 0.05f * level, 0.18f);
        if (level > 2) shot.Particles(new() { Rate = 20, Life = 0.4f, Speed = 1, Size = 0.35f, Gravity = 9, Shape = ParticleShape.Drop, Colours = [colours.Main, colours.Deep.Fade(0)] });
        return shot;
    }
}
