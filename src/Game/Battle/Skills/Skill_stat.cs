using Drumroad.Game.Art.Effects;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Skills;

/// <summary>A part of an ultimate that strikes. It sits beside the part's collider.</summary>
public sealed class Skill_stat : Striker
{
    /// <summary>Knocks monsters up.</summary>
    public bool hitHigh;
    /// <summary>Its hits are many and small: they leave the view still.</summary>
    public bool gentle;
    /// <summary>Its gentle hits freeze.</summary>
    public bool freezes;

    /// <summary>Since it was shown or pulsed. A monster of several parts is struck once.</summary>
    private readonly List<SceneObject> struck = [];

    public override void SetBullet(bulletStat record)
    {
        Take(record);
        Object.SetActive(false);
    }

    public bool IsEnemy() => myBulletStat._isEnemyBullet;
    public void EfOn(short index, Vector3 pos) => knights?.EffectOn(index, pos);

    /// <summary>Gives the record to all striking parts of an object.</summary>
    public static void HandDown(SceneObject whole, bulletStat record)
    {
        foreach (var part in whole.GetComponentsBelow<Skill_stat>().ToArray()) part.Take(record);
    }

    /// <summary>Strikes all inside once more: a collider that was off for a moment is entered anew.</summary>
    public static void Pulse(Collider? reach)
    {
        if (reach is null) return;
        reach.GetComponent<Skill_stat>()?.struck.Clear();
        reach.IsOn = false;
        reach.IsOn = true;
    }

    protected override void Enabled() => struck.Clear();

    protected override void TriggerEnter(Collider own, Collider other)
    {
        var foe = Quarry.Whole(other.Object);
        if (!struck.Contains(foe) && Strike(other)) struck.Add(foe);
    }

    private void Take(bulletStat record)
    {
        base.SetBullet(gentle ? record.Gentle() : record);
        myBulletStat._jump = hitHigh;
        if (IsEnemy() && GetComponent<Halo>() is null) Object.Threatening();
        if (freezes) myBulletStat._status = bulletStat.Status.Freeze;
    }
}
