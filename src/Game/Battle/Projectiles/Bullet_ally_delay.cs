namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Waits, or grows to full size, before it flies.</summary>
public class Bullet_ally_delay : RaisedShot
{
    /// <summary>Growth a second.</summary>
    public int scaleSpeed = 2;
    public Vector3 startScale = new(1, 1, 0);
    /// <summary>Seconds of waiting; a shot that waits does not grow.</summary>
    public float delay;

    private float wait;

    protected override void Enabled()
    {
        base.Enabled();
        wait = delay;
        if (delay <= 0) Object.LocalScale = startScale;
    }

    protected override bool IsReady()
    {
        if (delay > 0) return (wait -= Time.Delta) <= 0;
        return (Object.LocalScale = Maths.MoveTowards(Object.LocalScale, Vector3.One, Time.Delta * scaleSpeed)) == Vector3.One;
    }
}
