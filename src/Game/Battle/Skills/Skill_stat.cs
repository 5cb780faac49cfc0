using System.Numerics;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Skills;

/// <summary>A part of an ultimate that strikes. It sits beside the part's collider.</summary>
public sealed class Skill_stat : Striker
{
    /// <summary>Knocks monsters up.</summary>
    public bool hitHigh;

    public override void SetBullet(bulletStat record)
    {
        Take(record);
        Object.SetActive(false);
    }

    public bool IsEnemy() => myBulletStat._isEnemyBullet;
    public void EfOn(short index, Vector3 pos) => script_cha?.EffectOn(index, pos);

    /// <summary>Gives the record to all striking parts of an object.</summary>
    public static void HandDown(SceneObject whole, bulletStat record)
    {
        foreach (var part in whole.GetComponentsBelow<Skill_stat>()) part.Take(record);
    }

    /// <summary>Strikes all inside once more: a collider that was off for a moment is entered anew.</summary>
    public static void Pulse(Collider? reach)
    {
        if (reach is null) return;
        reach.IsOn = false;
        reach.IsOn = true;
    }

    private void Take(bulletStat record)
    {
        base.SetBullet(record);
        record._jump = hitHigh;
    }
}
