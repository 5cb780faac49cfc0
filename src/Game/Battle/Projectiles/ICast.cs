namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Whatever begins its course when a knight casts it.</summary>
public interface ICast
{
    void MagicStart();
}
