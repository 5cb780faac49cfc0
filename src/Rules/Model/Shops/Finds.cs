using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Items;

namespace Drumroad.Rules.Model.Shops;

/// <summary>What the wanderer buys: the gold and the litter in the player's bag, all at once.</summary>
public static class Finds
{
    public static List<TaGuildItem> InBag =>
        [.. GuildItemManager.Instance.itemList.Where(item => item.assetData._type is defGuildItemType.Gold or defGuildItemType.Trash)];

    public static bool Sell(IEnumerable<TaGuildItem> finds)
    {
        var packet = new CUserRewardPacket(defRewardPacket.SellEtcItem);
        foreach (var stack in finds)
        {
            packet.AddReward(defRewardType.Item, stack.GetCode(), -stack.GetCount());
            packet.AddReward(defRewardType.Gold, 0, stack.SellPrice);
        }
        return RewardManager.Instance.Create(packet);
    }
}
