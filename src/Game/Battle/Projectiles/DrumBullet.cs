namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A monster's shot that is carried around the drum. Wiped off the road, it shrinks away, however slowly time goes.</summary>
public abstract class DrumBullet : EnemyBullet
{
    protected const float LongestFlight = 3, BehindKnights = -14;
    private const float ShrinkPace = 3;

    /// <summary>Degrees of drum a second.</summary>
    public float speed = 15;

    protected float duration;
    protected Vector3 axis;

    protected bool erase { get; private set; }
    /// <summary>Whether it keeps flying while it shrinks.</summary>
    protected virtual bool FliesOn => false;

    public override void Erase()
    {
        erase = true;
        Strikes = false;
    }

    protected override void Enabled()
    {
        erase = false;
        Strikes = true;
        duration = 0;
        Object.LocalScale = Vector3.One;
    }

    protected override void Update()
    {
        if (erase && !Shrink()) return;
        if (!erase || FliesOn) Fly();
    }

    protected abstract void Fly();

    /// <summary>Turns its nose along the drum, as the fire pattern aimed it.</summary>
    /// <param name="mustCome">Turns one that was aimed away back towards the knights.</param>
    protected void FaceAhead(bool mustCome)
    {
        var way = Drum.Ahead(Object);
        if (mustCome) way.Z = -MathF.Abs(way.Z);
        Face(way);
    }

    protected void Face(Vector3 way)
    {
        if (Maths.LookRotation(way, Vector3.UnitY) is { } turn) Object.Rotation = turn;
        axis = Object.Right;
    }

    /// <summary>Goes on for a frame, or hides at the end of its way.</summary>
    protected void FlyOn(float rate)
    {
        if (Object.Position.Z > BehindKnights && duration < LongestFlight)
        {
            duration += Time.Delta;
            Drum.Carry(Object, axis, rate * Time.Delta);
        }
        else DestroyObj();
    }

    private bool Shrink()
    {
        Object.LocalScale -= new Vector3(ShrinkPace * Time.RealDelta);
        if (Object.LocalScale.X > 0) return true;
        DestroyObj();
        return false;
    }
}
