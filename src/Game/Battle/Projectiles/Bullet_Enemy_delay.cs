namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Appears further ahead and waits there before it flies.</summary>
public sealed class Bullet_Enemy_delay : DrumBullet
{
    /// <summary>Seconds of waiting, and how many degrees of drum nearer to the knights it waits.</summary>
    public float delay = 1, distance;

    private float wait;

    protected override void Enabled()
    {
        base.Enabled();
        FaceAhead(mustCome: false);
        Drum.Carry(Object, -Vector3.UnitX, distance);
        wait = delay;
    }

    protected override void Fly()
    {
        if (wait > 0) wait -= Time.Delta;
        else FlyOn(speed);
    }
}
