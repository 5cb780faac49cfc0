/*
 * Keeps the knight jobs as built-in rows; the shared base indexes them by ID, code and index, and
 * FindJob adds a search by job.
 */
namespace Drumroad.Rules.Tables;

/// <summary>One knight job: names, base stats, shots, price and the condition for buying it.</summary>
public sealed record AssetKnightData(
    int ID, int _code, int _index, string _resName, int _job, int _sex, int _bulletKind, int _swingIndex,
    string _weaponName_R, string _weaponName_L, float _fireCenter, float _firePos_Z,
    int _maxhp, int _attackPow, int _defence, float _exSkillPow, float _ultimateSkillPow, float _attackRate,
    float _exSkillUpgrade, int _abilCode, int _buyCashCost, int _buyGoldCost, int _unLockType, int _unLockValue,
    int _attribute, int _status) : IAssetRow;

public sealed partial class AssetKnightData_Helper() : AssetHelper<AssetKnightData>(Rows())
{
    /// <summary>
    /// Answers the first row in table order, or null for an unknown job, so check before use.
    /// </summary>
    public AssetKnightData? FindJob(int jobIndex) => Find(row => row._job == jobIndex);
}
