using System.Collections.Immutable;

namespace Drumroad.Rules.Tables;

/// <summary>What a store package holds. Lines with a count of 0 are not delivered.</summary>
public sealed record AssetPackageItem(
    int ID, int _code, int _index, int _mailType, int _characterIndex, ImmutableArray<PackageLine> _lines) : IAssetRow;

public readonly record struct PackageLine(int _rewardType, int _itemIndex, int _itemCount);

public sealed partial class AssetPackageItem_Helper() : AssetHelper<AssetPackageItem>(Rows());
