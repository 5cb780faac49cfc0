using Drumroad.Engine.Physics;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A bomb: harmless until its burning fuse, a clip on a child, calls for the blast.</summary>
public sealed class Bullet_ally_bomb : SlowingShot
{
    /// <summary>The effect shown at the blast.</summary>
    public int splashIndex = 1;

    /// <summary>The fuse has burnt down.</summary>
    public void EventOn()
    {
        script_cha?.EffectOn(splashIndex, Object.Position);
        script_cha?.SplashOn_Novib(myBulletStat, Object.Position);
    }

    protected override void TriggerEnter(Collider own, Collider other) { }
}
