namespace Drumroad.Rules.Tables;

/// <summary>One weapon level: its grade, its attack and the materials for the next level.</summary>
public sealed record AssetKnightWeapon(
    int ID, int _code, int _index, int _equipType, int _level, int _equipGrade, int _levelIndex,
    int _needItemCode1, int _needItemCount1, int _needItemCode2, int _needItemCount2,
    int _needItemCode3, int _needItemCount3, int _needItemCode4, int _needItemCount4, int _attackPoint) : IAssetRow;

public sealed partial class AssetKnightWeapon_Helper() : AssetHelper<AssetKnightWeapon>(Rows())
{
    public AssetKnightWeapon? Find(int level) => Find(row => row._level == level);
}
