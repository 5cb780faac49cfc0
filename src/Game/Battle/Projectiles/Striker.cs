using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Whatever strikes for a knight: it carries the record of the knight's hits and reports all that it touches.</summary>
public abstract class Striker : Component, IArmed
{
    protected bulletStat myBulletStat { get; private set; } = new();
    protected Cha_Control? knights { get; private set; }

    /// <summary>Takes the record, which others share.</summary>
    public virtual void SetBullet(bulletStat record)
    {
        myBulletStat = record;
        if (record._isEnemyBullet) Object.Layer = Layers.EnemyKnightShot;
    }

    protected override void Wake() => knights = World.FindTag<Cha_Control>("Player");

    protected override void TriggerEnter(Collider own, Collider other) => Strike(other);

    /// <summary>Reports a touch; true when it was a hit that counted.</summary>
    protected bool Strike(Collider other)
    {
        var foe = Quarry.Whole(other.Object);
        if (other.Object.Layer == Layers.Eraser || myBulletStat._tally?.Admits(foe) == false) return false;
        bool counted = knights?.BulletShootImpact(other.Object, other.Centre, myBulletStat) == true;
        if (counted) myBulletStat._tally?.Count(foe);
        Struck(counted);
        return counted;
    }

    /// <summary>Something was touched.</summary>
    /// <param name="counted">Whether it took the hit.</param>
    protected virtual void Struck(bool counted) { }
}
