namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A bomb: harmless until its burning fuse, a clip on a child, calls for the blast.</summary>
public sealed class Bullet_ally_bomb : SlowingShot
{
    /// <summary>The effect shown at the blast.</summary>
    public int splashIndex = 1;
    /// <summary>Seconds until the blast. Where they are known, it is rolled so hard that it then lies at the target.</summary>
    public float fuse;

    /// <summary>The fuse has burnt down.</summary>
    public void EventOn()
    {
        knights?.EffectOn(splashIndex, Object.Position);
        knights?.SplashOn_Novib(myBulletStat, Object.Position);
    }

    protected override void Enabled()
    {
        base.Enabled();
        float way = (speed - decrease * fuse / 2) * fuse;
        stride = way > 0 && Quarry.Of(knights, myBulletStat) is { } target ? target.DegreesFrom(Object.Position) / way : 1;
    }

    protected override void TriggerEnter(Collider own, Collider other) { }
}
