namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A monster's attack that comes out of the road, and rides on it.</summary>
public abstract class GroundStrike : EnemyBullet
{
    protected override void Wake()
    {
        base.Wake();
        if (World.FindTag("Respawn") is { } world) Object.SetParent(world);
    }
}
