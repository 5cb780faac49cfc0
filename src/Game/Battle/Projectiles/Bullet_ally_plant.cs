namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A zone on the road that strikes whatever enters it. It rides on the drum.</summary>
public sealed class Bullet_ally_plant : KnightShot
{
    public float duration = 1;
    /// <summary>How far above its place and how many degrees of drum ahead of it the zone lies.</summary>
    public int startPosY, startPosZ;

    private float left;

    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        Object.Layer = record._isEnemyBullet ? Layers.EnemyKnightShot : Layers.AllyShot;
        record._jump = record._explode;
    }

    protected override void Wake()
    {
        base.Wake();
        if (World.FindTag("Respawn") is { } world) Object.SetParent(world);
    }

    protected override void Enabled()
    {
        base.Enabled();
        left = duration;
        if (startPosY != 0) Object.Position += Object.Up * startPosY;
        if (startPosZ != 0) Drum.Carry(Object, Vector3.UnitX, startPosZ);
    }

    protected override void Update()
    {
        if (left <= 0) DestroyObj();
        left -= Time.Delta;
    }
}
