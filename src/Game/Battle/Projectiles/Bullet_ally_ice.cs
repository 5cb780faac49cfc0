using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Breaks out where the target stands. Its children play there, and strike.</summary>
public sealed class Bullet_ally_ice : KnightShot, ICast
{
    public float duration = 1;
    public int explode;
    public bool hitHigh;
    /// <summary>Without a target: how high it stands, and how many degrees of drum ahead.</summary>
    public int startPosY, startPosZ;

    private float left;

    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        (record._jump, record._explode) = (hitHigh, explode > 0);
        Skill_stat.HandDown(Object, record);
    }

    public void MagicStart()
    {
        if (Quarry.Of(knights, myBulletStat) is { } target) Drum.Lay(Object, target.Front);
        else
        {
            Object.Position += Object.Up * startPosY;
            Drum.Carry(Object, myBulletStat._isEnemyBullet ? -Vector3.UnitX : Vector3.UnitX, startPosZ);
        }
        foreach (var part in Object.Children) part.SetActive(false).SetActive(true);
        left = duration;
    }

    protected override void Update()
    {
        if (left <= 0) DestroyObj();
        left -= Time.Delta;
    }
}
