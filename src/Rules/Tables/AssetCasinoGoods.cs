namespace Drumroad.Rules.Tables;

/// <summary>One slot of a roulette wheel.</summary>
public sealed record AssetCasinoGoods(
    int ID, int _code, int _index, int _goodsType, int _itemIndex, int _buyType, int _buyCost, int _chance,
    int _rewardType, int _rewardCode, int _rewardCount) : IAssetRow;

public sealed partial class AssetCasinoGoods_Helper() : AssetHelper<AssetCasinoGoods>(Rows())
{
    /// <summary>The slots of a wheel, in slot order.</summary>
    public List<AssetCasinoGoods> FindType(int wheel) => FindAll(row => row._itemIndex == wheel);
}
