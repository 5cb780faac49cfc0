namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A monster's shot that comes down on the road near the knights and explodes, whatever ends it. Its shadow lies on the road by itself.</summary>
public abstract class LandingBullet : EnemyBullet
{
    private const float Width = 9, BlastHeight = 2, Tumble = 400;

    public SceneObject? shadow;
    /// <summary>Comes down anywhere on the road instead of where the knights are.</summary>
    public bool randTarget;
    /// <summary>Tumbles instead of facing the way that it flies.</summary>
    public bool randRotation;

    private SceneObject? player;

    public override void DestroyObj()
    {
        var place = Object.Position;
        Relay?.ExplodeGround(place with { Y = BlastHeight });
        base.DestroyObj();
    }

    protected override void Wake()
    {
        base.Wake();
        shadow?.SetParent(null);
        shadow?.SetActive(false);
    }

    protected override void Disabled() => shadow?.SetActive(false);

    protected float TargetX() => randTarget ? Chance.Range(-Width, Width) : (player ??= World.FindTag("Player"))?.Position.X ?? 0;

    protected void Turn(Vector3 way)
    {
        if (randRotation) Object.Rotate(Tumble * Time.Delta, Tumble * Time.Delta, Tumble * Time.Delta);
        else if (!Maths.IsNear(way, default) && Maths.LookRotation(way, Vector3.UnitY) is { } turn) Object.Rotation = turn;
    }

    /// <summary>Lays the shadow on the road below.</summary>
    protected void LayShadow()
    {
        if (!shadow.IsAlive()) return;
        shadow.Position = Drum.Surface(Object.Position);
        shadow.Up = Drum.Up(Object.Position);
    }
}
