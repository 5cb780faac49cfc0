namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A knight's shot that first makes ready where it is. The higher it starts, the tighter its way around the drum: it sinks to the road.</summary>
public abstract class RaisedShot : KnightShot
{
    private const float Range = 60, SinkShare = 3;

    /// <summary>Degrees of drum a second.</summary>
    public float speed = 40;
    public bool explode, hitHigh, penetration;

    private float flown;
    private Vector3? gapPos;

    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        (record._jump, record._explode) = (hitHigh, explode);
    }

    protected override void Enabled()
    {
        base.Enabled();
        (flown, gapPos) = (0, null);
    }

    protected override void Update()
    {
        if (gapPos is not null) Fly();
        else if (IsReady()) gapPos = new(0, MathF.Max(SinkShare * (Object.Position.Y - 1), 0), 0);
    }

    /// <summary>Asked once a frame until the shot may fly.</summary>
    protected abstract bool IsReady();

    protected virtual void Fly()
    {
        float way = Time.Delta * speed;
        flown += way;
        Drum.Carry(Object, axis, way, gapPos!.Value);
        if (flown >= Range) DestroyObj();
    }

    protected override void Struck(bool counted)
    {
        if (!penetration) DestroyObj();
    }
}
