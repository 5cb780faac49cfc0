namespace Drumroad.Rules.Tables;

/// <summary>What the goods of the two shops in the town have in common.</summary>
public interface IGoodsRow : IAssetRow
{
    string _name { get; }
    int _itemGrade { get; }
    int _buyType { get; }
    int _buyCost { get; }
    int _rewardType { get; }
    int _rewardCode { get; }
    int _rewardCount { get; }
}
