namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A knight's shot. It is made once, parked while it rests, and starts anew whenever it is shown.</summary>
public abstract class KnightShot : Striker
{
    private static readonly Vector3 parking = new(0, 60, 0);

    /// <summary>About this it flies along the drum.</summary>
    protected Vector3 axis = Vector3.UnitX;

    private SceneObject? struck;

    /// <summary>Takes the record, and rests until it is fired.</summary>
    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        Object.SetActive(false);
    }

    /// <summary>Ends the flight.</summary>
    public virtual void DestroyObj()
    {
        Object.Position = parking;
        Object.SetActive(false);
    }

    protected override void Enabled()
    {
        axis = Vector3.Cross(Vector3.UnitY, Object.Forward);
        struck = null;
    }

    protected override void TriggerEnter(Collider own, Collider other)
    {
        // Thrown back by a shot that goes on, a monster meets it again; that is still the same hit.
        var foe = Quarry.Whole(other.Object);
        if (foe != struck && Strike(other)) struck = foe;
    }
}
