namespace Drumroad.Game.Battle.Projectiles;

/// <summary>The plain shot of a knight: along the drum, or straight at a target high above it.</summary>
public sealed class Bullet_ally : KnightShot
{
    private const int Range = 32, LongRange = 42;
    private const float HighTarget = 10, RiseShare = 2.5f, StraightShare = 0.7f;
    private const float Pause = 0.03f;

    /// <summary>Degrees of drum a second.</summary>
    public float speed = 40;
    public bool longRange, explode, hitHigh, penetration;
    public Vector3 startScale;
    /// <summary>How fast it grows to full size; 0 keeps the size that it has.</summary>
    public int scaleSpeed = 20;

    private int range = Range;
    private float flown, impactDelay;
    private bool direct;
    private Vector3 gapPos;

    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        (record._jump, record._explode, record._penetration) = (hitHigh, explode, penetration);
        range = longRange ? LongRange : Range;
    }

    protected override void Enabled()
    {
        base.Enabled();
        (flown, impactDelay) = (0, -1);
        if (longRange)
        {
            gapPos = default;
            return;
        }
        float height = knights?.GetTargetHight() ?? 0;
        direct = height > HighTarget;
        // Turning about a point further ahead, it rises over the road.
        if (!direct) gapPos = new(0, 0, RiseShare * height);
        if (scaleSpeed > 0) Object.LocalScale = startScale;
    }

    protected override void Update()
    {
        if (flown >= range)
        {
            DestroyObj();
            return;
        }
        float way = Time.Delta * speed;
        if (direct)
        {
            flown = StraightShare * Object.Position.Z;
            Object.Position += Object.Forward * (2 * way);
        }
        else if (impactDelay < 0)
        {
            flown += way;
            Drum.Carry(Object, axis, way, gapPos);
        }
        else impactDelay -= Time.Delta;
        if (scaleSpeed > 0) Object.LocalScale = Maths.Lerp(Object.LocalScale, Vector3.One, Time.Delta * scaleSpeed);
    }

    protected override void Struck(bool counted)
    {
        if (!counted) return;
        if (penetration && !direct) impactDelay = Pause;
        else DestroyObj();
    }
}
