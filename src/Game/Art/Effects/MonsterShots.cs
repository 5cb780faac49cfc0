using System.Numerics;
using Drumroad.Engine.Graphics.Effects;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.App;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Art.Effects;

/// <summary>The shots of monsters by number, and what the pool needs besides.</summary>
internal static class MonsterShots
{
    [Template("BulletEnemy/bulletEnemy0")]
    private static SceneObject Plain()
    {
        var shot = Shot(new Bullet_Enemy_direct(), 0.8f);
        shot.Solid(new("shot-seed", () => new Sculpture().Add(Shapes.Ball(default, new Vector3(0.7f, 0.7f, 0.95f)), Dye.Fade(0x8a2c6a, 0xff7a8a, new(0, 0, -0.8f), new(0, 0, 0.8f))).Make()));
        shot.Trail(Colour.Rgb(0xff8aa8), 0.9f, 0.22f);
        return shot;
    }

    [Template("BulletEnemy/explode")]
    private static SceneObject Explosion()
    {
        var blast = new SceneObject("explode") { Layer = Layers.MonsterShot };
        blast.Add<Bullet_Stat>();
        blast.Add<Bullet_Enemy_Explode>();
        blast.Add(new SphereCollider { Radius = 2.6f });
        blast.Particles(new() { Burst = 12, Life = 0.45f, Speed = 8, Size = 1.6f, Drag = 0.95f, Shape = ParticleShape.Smoke, Sizes = [0.6f, 1, 0.5f], Colours = [Hues.Fire.Core, Hues.Fire.Main, Hues.Ember.Deep.Fade(0)] });
        blast.Particles(new() { Burst = 1, Life = 0.3f, Speed = 0, Size = 6, Variety = 0, Shape = ParticleShape.Ring, IsGlow = true, Sizes = [0.2f, 1], Colours = [Hues.Fire.Core, Hues.Fire.Main.Fade(0)] });
        return blast;
    }

    /// <summary>What every shot of a monster is made of besides its look.</summary>
    private static SceneObject Shot(EnemyBullet flight, float reach, bool penetrates = false)
    {
        var shot = new SceneObject("shot") { Layer = Layers.MonsterShot };
        shot.Add(new Bullet_Stat { penetration = penetrates });
        shot.Add(new SphereCollider { Radius = reach });
        shot.Add(flight);
        return shot;
    }
}
