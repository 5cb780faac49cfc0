namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Whatever needs the record of a knight's hits before it is used.</summary>
public interface IArmed
{
    void SetBullet(bulletStat record);
}
