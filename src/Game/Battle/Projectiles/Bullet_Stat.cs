namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Ties a monster's shot to the pool that owns it: reports what it touches, and when it is free again.</summary>
public sealed class Bullet_Stat : Component
{
    /// <summary>No hit ends it.</summary>
    public bool penetration;

    private int bulletIndex;
    private BulletManager? shots;

    public void SetIndex(int index, BulletManager pool) => (bulletIndex, shots) = (index, pool);

    /// <summary>Leaves a blast that carries this shot's damage.</summary>
    public void ExplodeGround(Vector3 pos) => shots?.EnemyBulletExplode(pos, bulletIndex);
    public void ExplodeGroundBig(Vector3 pos) => shots?.EnemyBulletExplodeBig(pos, bulletIndex);

    protected override void TriggerEnter(Collider own, Collider other)
    {
        if (shots?.BulletHit(bulletIndex, other.Object) == true) GetComponent<EnemyBullet>()?.DestroyObj();
    }

    protected override void Disabled() => shots?.BulletFireOff(bulletIndex);
}
