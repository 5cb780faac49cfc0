namespace Drumroad.Game.Battle.Standing;

/// <summary>A fighter as the referee keeps it. Its place in the list is the one it has with the knights' controller.</summary>
public sealed class statCharacter
{
    public bool _isEnemy;
    public bool _life;
    public float _hp, _maxhp;
    public float _defence;
    /// <summary>The ultimate gauge: at 1 it is ready.</summary>
    public float _skillPoint;
    /// <summary>What half a second adds to the gauge.</summary>
    public float _ultimateRate;
    /// <summary>How hard the creeping damage of the defence has become; 0 before it creeps at all.</summary>
    public int _grDamage;

    public float Health => _maxhp > 0 ? _hp / _maxhp : 0;
    public bool IsCharged => _skillPoint >= 1;

    public void SetHp(float hp) => _hp = Math.Clamp(hp, 0, _maxhp);
}
