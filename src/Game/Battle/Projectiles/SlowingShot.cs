namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A knight's shot that rolls out along the road until it stands.</summary>
public abstract class SlowingShot : KnightShot
{
    /// <summary>Degrees of drum a second at first, and how much of it is lost each second.</summary>
    public int speed = 35, decrease = 20;

    private float curSpeed;

    /// <summary>How much further than by its speed it goes this time.</summary>
    protected float stride = 1;

    protected override void Enabled()
    {
        base.Enabled();
        curSpeed = speed;
    }

    protected override void Update()
    {
        if (curSpeed <= 0) return;
        curSpeed -= Time.Delta * decrease;
        Drum.Carry(Object, axis, Time.Delta * curSpeed * stride);
        if (curSpeed <= 0) Stopped();
    }

    protected virtual void Stopped() { }
}
