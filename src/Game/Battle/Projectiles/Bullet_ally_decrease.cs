namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Rolls over everything in its way.</summary>
public sealed class Bullet_ally_decrease : SlowingShot
{
    protected override void Stopped() => DestroyObj();
}
