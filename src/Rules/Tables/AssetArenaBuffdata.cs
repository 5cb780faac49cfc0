namespace Drumroad.Rules.Tables;

/// <summary>The change in percent of one attack attribute on one day of the week (0 is Sunday) in the arena.</summary>
public sealed record AssetArenaBuffdata(int ID, int _day, int _buff, int _attribute, int _index) : IAssetRow
{
    int IAssetRow._code => 0;
}

public sealed partial class AssetArenaBuffdata_Helper() : AssetHelper<AssetArenaBuffdata>(Rows());
