namespace Drumroad.Rules.Tables;

/// <summary>One map piece of the turning world, its sky and the monsters that live on it.</summary>
public sealed record AssetMapData(
    int ID, int _code, int _index, int _mapType, int _grade, int _ambient, int _sky, int _skyEf, int _fogColor,
    int _signPost, string _resName, int _monCode1, int _monCode2, int _bossCode, int _flycode) : IAssetRow;

public sealed partial class AssetMapData_Helper() : AssetHelper<AssetMapData>(Rows());
