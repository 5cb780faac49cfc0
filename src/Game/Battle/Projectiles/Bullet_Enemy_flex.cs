/*
 * Turns the nose a little each frame and flies on around the axis to its right, so the path
 * curves.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Flies in a bend, back towards the middle.</summary>
public sealed class Bullet_Enemy_flex : DrumBullet
{
    private const float Lift = 2, LeastBend = 15, MostBend = 25;

    private float flexDir;

    protected override bool FliesOn => true;

    protected override void Enabled()
    {
        base.Enabled();
        FaceAhead(mustCome: false);
        Object.Position += new Vector3(0, Lift, 0);
        float bend = Chance.Range(LeastBend, MostBend);
        flexDir = Object.Forward.X < 0 ? -bend : bend;
    }

    protected override void Fly()
    {
        Object.Rotate(0, flexDir * Time.Delta, 0);
        // FlyOn carries the shot around axis, so without this line it would turn its nose but keep
        // its old course.
        axis = Object.Right;
        FlyOn(speed);
    }
}
