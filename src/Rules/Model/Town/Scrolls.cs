using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Items;

namespace Drumroad.Rules.Model.Town;

/// <summary>The four scrolls that help in battle, sold by the bundle.</summary>
public static class Scrolls
{
    public const int Kinds = 4;

    public static int CodeOf(int kind) => AssetManager.Instance.ItemList.FindTypeAndIndex(defGuildItemType.Scroll, kind + 1)!._code;
    public static int Owned(int kind) => GuildItemManager.Instance.GetItemCodeCount(CodeOf(kind));

    /// <summary>False when it was refused.</summary>
    public static bool Buy(int kind)
    {
        var packet = new CUserRewardPacket(defRewardPacket.BuyScroll);
        packet.AddReward(defRewardType.Cash, 0, -BALANCE.CostScroll);
        packet.AddReward(defRewardType.Item, CodeOf(kind), BALANCE.BuyScrollAmount);
        return RewardManager.Instance.Create(packet);
    }
}
