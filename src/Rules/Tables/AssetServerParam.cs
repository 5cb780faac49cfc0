namespace Drumroad.Rules.Tables;

/// <summary>One named parameter of the game, as text.</summary>
public sealed record AssetServerParam(int ID, int _code, int _index, string _Key, string _Value) : IAssetRow;

public sealed partial class AssetServerParam_Helper() : AssetHelper<AssetServerParam>(Rows());
