namespace Drumroad.Game.Battle.Team;

/// <summary>How hard a fighter strikes.</summary>
public sealed class FighterPower
{
    public int _atkPower;
    /// <summary>Factors of the extra attack and of the ultimate.</summary>
    public float _exPower, _ultimatePower;
    /// <summary>Levels of the normal shot, the ultimate and the burst.</summary>
    public int[] _skill = new int[3];

    /// <summary>How many hits in a thousand are critical.</summary>
    public int _criticalRate;
    /// <summary>What a critical hit does more, in percent.</summary>
    public int _criticalPower;
    /// <summary>A dodge makes the next hit critical.</summary>
    public bool _dodgeAttack;

    public float _weaponMasterPower;
    public float _powerBoost_rage = 1, _powerBoost_normal = 1;
    /// <summary>While the knights fight on their own.</summary>
    public float _powerBoost_freeStyle = 1;
    /// <summary>While set, being hit starts no rage.</summary>
    public bool _afterDamage;
    /// <summary>It has had its one boost for a fallen comrade.</summary>
    public bool _onTimeSkillUse;

    public void EndBoosts() => _powerBoost_rage = _powerBoost_normal = _powerBoost_freeStyle = 1;
}
