using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Skills;

/// <summary>An ultimate. Its knight's caster places it, shows it and starts it; at its end it hides, to be cast again.</summary>
public abstract class SkillObject : Component, IArmed, ICast
{
    protected bulletStat myBulletStat { get; private set; } = new();
    protected Cha_Control? knights { get; private set; }

    /// <summary>Carried about this, it goes the way that it faces.</summary>
    protected Vector3 TravelAxis => Vector3.Cross(Vector3.UnitY, Object.Forward);
    protected bool IsAlly => Object.Forward.Z > 0;

    /// <summary>Takes the record of its hits, for all its striking parts too, and hides until it is cast.</summary>
    public virtual void SetBullet(bulletStat record)
    {
        myBulletStat = record;
        if (record._isEnemyBullet) Object.Layer = Layers.EnemyKnightShot;
        Skill_stat.HandDown(Object, record);
        Object.SetActive(false);
    }

    public abstract void MagicStart();

    protected override void Wake() => knights = World.FindTag<Cha_Control>("Player");
}
