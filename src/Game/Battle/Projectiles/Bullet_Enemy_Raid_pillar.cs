/*
 * Runs on one clock, age: it widens at first, strikes from 0.5 to 1.5 seconds, then thins and ends
 * at 2.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A pillar that swells, strikes while it stands, and thins away.</summary>
public sealed class Bullet_Enemy_Raid_pillar : EnemyBullet
{
    private const float Change = 0.5f, Stands = 1, Pace = 5;

    private float age;

    protected override void Enabled()
    {
        age = 0;
        Object.LocalScale = Vector3.UnitY;
        Strikes = false;
    }

    protected override void Update()
    {
        age += Time.Delta;
        Strikes = age is >= Change and < Change + Stands;
        // Two axes grow at once, a way of 1.41 in all, so at pace 5 it is full after about 0.28
        // seconds, before it strikes.
        Object.LocalScale = Maths.MoveTowards(Object.LocalScale, age < Change + Stands ? Vector3.One : Vector3.UnitY, Pace * Time.Delta);
        if (age >= 2 * Change + Stands) DestroyObj();
    }
}
