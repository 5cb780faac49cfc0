using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>What a knight's own ability keeps beside it.</summary>
public sealed class FighterAbility
{
    /// <summary>The ability's object, and the record of its hits.</summary>
    public SceneObject? _extraEf;
    public bulletStat? _extraBulletStat;
    /// <summary>Lightning strikes where it hits.</summary>
    public bool _additionalAtk;
    public int _shieldCount;

    public void Show(bool on)
    {
        if (_extraEf.IsAlive()) _extraEf.SetActive(on);
    }
}
