/*
 * Takes its course and full size in Enabled, then grows and moves in Update until its Z is down to
 * -10.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A breath that spreads as it flies.</summary>
public sealed class Bullet_Enemy_bress : EnemyBullet
{
    private const float speed = 30, Growth = 3, End = -10;

    private Vector3 axis;

    protected override void Enabled()
    {
        // Kept from the start, so that later turns of the object don't change its course.
        axis = Object.Right;
        Object.LocalScale = Vector3.One;
    }

    protected override void Update()
    {
        if (Object.Position.Z <= End)
        {
            DestroyObj();
            return;
        }
        Object.LocalScale += new Vector3(Growth * Time.Delta);
        Drum.Carry(Object, axis, speed * Time.Delta);
    }
}
