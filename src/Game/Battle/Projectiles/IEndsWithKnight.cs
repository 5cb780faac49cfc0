namespace Drumroad.Game.Battle.Projectiles;

/// <summary>An extra attack that must not go on when its knight has fallen.</summary>
public interface IEndsWithKnight
{
    void Dead();
}
