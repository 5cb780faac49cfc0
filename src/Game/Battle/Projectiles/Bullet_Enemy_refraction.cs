/*
 * Flies in two stages, split where Z falls to 10, with one turn between them.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Comes on large and slow; near the knights it bends and darts.</summary>
public sealed class Bullet_Enemy_refraction : DrumBullet
{
    private const float BendsAt = 10, Haste = 3, Large = 2;

    private bool refraction;

    protected override void Enabled()
    {
        base.Enabled();
        FaceAhead(mustCome: true);
        refraction = false;
        Object.LocalScale = new(Large);
    }

    protected override void Fly()
    {
        if (Object.Position.Z > BendsAt)
        {
            // Passing FlyOn by leaves duration at 0, so the slow approach uses up none of the
            // longest flight.
            Drum.Carry(Object, axis, speed * Time.Delta);
            return;
        }
        if (!refraction)
        {
            refraction = true;
            // At X = 10 the sideways push lies between -2 and 0, mostly back to the middle.
            Face(Object.Forward + new Vector3(Chance.Range(-1f, 1f) - 0.1f * Object.Position.X, 0, 0));
            Object.LocalScale = Vector3.One;
        }
        FlyOn(speed * Haste);
    }
}
