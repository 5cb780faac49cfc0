namespace Drumroad.Rules.Tables;

/// <summary>One monster kind. The attribute columns are the percentage taken off the damage of such attacks.</summary>
public sealed record AssetMonData(
    int ID, int _code, int _index, int _monType, int _atkRange, int _hp, int _atk, int _def, int _size,
    int _attribute_melee, int _attribute_gun, int _attribute_range, int _attribute_magic,
    int _bulletKind, int _bulletLevel, int _bulletIndex, string _resName,
    int _bulletIndex_extra, int _bulletKind_extra) : IAssetRow;

public sealed partial class AssetMonData_Helper() : AssetHelper<AssetMonData>(Rows());
