namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A blow at close quarters: after a while it strikes all around for a moment.</summary>
public sealed class Bullet_Enemy_close : GroundStrike
{
    private const float StrikesFor = 0.15f, BlowStays = 0.5f;

    /// <summary>Seconds before the strike.</summary>
    public float duration = 1;
    /// <summary>How many degrees of drum nearer to the knights it strikes.</summary>
    public float distance;
    /// <summary>Lies where it will strike. A blow that has one is aimed: it comes down where the knights stood when it began.</summary>
    public SceneObject? mark;
    /// <summary>Shown at the strike, and for a moment after it.</summary>
    public SceneObject? blow;

    private float left;
    private bool hasStruck;

    protected override void Wake()
    {
        base.Wake();
        Strikes = false;
    }

    protected override void Enabled()
    {
        Object.Rotation = Quaternion.Identity;
        Strikes = false;
        (left, hasStruck) = (duration, false);
        blow?.SetActive(false);
        if (mark is null || World.FindTag("Player") is not { } knights) return;
        Drum.Lay(Object, knights.Position);
        Drum.Carry(Object, Vector3.UnitX, distance);
        Drum.Lay(mark, knights.Position);
    }

    protected override void Update()
    {
        left -= Time.Delta;
        if (left > 0) return;
        if (!hasStruck)
        {
            Drum.Carry(Object, -Vector3.UnitX, distance);
            Strikes = hasStruck = true;
            if (mark is not null) mark.LocalPosition = default;
            blow?.SetActive(true);
        }
        else if (left <= -StrikesFor) Strikes = false;
        if (!Strikes && left <= (blow is null ? -StrikesFor : -BlowStays)) DestroyObj();
    }
}
