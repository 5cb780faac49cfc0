/*
 * Grows the shot to full size for a second while show is false; only then do its speed and the
 * duration that limits its flight go up.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Grows where it is, then flies ever faster.</summary>
public sealed class Bullet_Enemy_accelate : DrumBullet
{
    /// <summary>Degrees of drum a second that it gains each second.</summary>
    public float accel = 15;

    private bool show;

    protected override void Enabled()
    {
        base.Enabled();
        FaceAhead(mustCome: false);
        speed = 0;
        show = false;
        Object.LocalScale = default;
    }

    protected override void Fly()
    {
        if (!show)
        {
            Object.LocalScale += new Vector3(Time.Delta);
            show = Object.LocalScale.X >= 1;
            if (show) Object.LocalScale = Vector3.One;
        }
        else if (Object.Position.Z <= BehindKnights) DestroyObj();
        else if (duration >= LongestFlight) Erase();
        else
        {
            duration += Time.Delta;
            // After two seconds of flight the speed is 30 and it has gone about 30 degrees.
            speed += accel * Time.Delta;
            Drum.Carry(Object, axis, speed * Time.Delta);
        }
    }
}
