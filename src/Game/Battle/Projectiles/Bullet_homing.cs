namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Rises over the road towards its target's height, and may fall out of the sky at the end.</summary>
public sealed class Bullet_homing : KnightShot
{
    private const float RiseShare = 3, Tip = 5, Deepest = -16, MostAside = 2;
    /// <summary>Degrees of drum that it still goes ahead while it falls.</summary>
    private const float FallWay = 4;

    /// <summary>Degrees of drum a second; falling, units a second.</summary>
    public float speed = 40;
    public bool longRange, drop;
    public bool explode, hitHigh, penetration;
    /// <summary>It flies until it is over its knight's target, however far that is.</summary>
    public bool aimed;

    private float range;
    private float flown;
    private Vector3 gapPos;

    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        (record._jump, record._explode) = (hitHigh, explode);
    }

    /// <summary>A wave has turned it aside; it shows when it falls.</summary>
    public void Reflect() => Face(new(Chance.Range(-MostAside, MostAside), 0, 1));

    protected override void Enabled()
    {
        base.Enabled();
        flown = 0;
        range = longRange ? 45 : drop ? 22 : 25;
        if (aimed && Quarry.Of(knights, myBulletStat) is { } target) range = target.DegreesFrom(Object.Position) - FallWay;
        gapPos = new(0, 0, RiseShare * (knights?.GetTargetHight() ?? 0));
    }

    protected override void Update()
    {
        float way = Time.Delta * speed;
        if (flown < range)
        {
            flown += way;
            Drum.Carry(Object, axis, way, gapPos);
            return;
        }
        if (drop)
        {
            Face(Object.Forward - new Vector3(0, Tip * Time.Delta, 0));
            Object.Position += Object.Forward * way;
        }
        if (!drop || Object.Position.Y < Deepest) DestroyObj();
    }

    protected override void Struck(bool counted)
    {
        if (!penetration) DestroyObj();
    }

    private void Face(Vector3 way)
    {
        if (Maths.LookRotation(way, Vector3.UnitY) is { } turn) Object.Rotation = turn;
    }
}
