/*
 * Covers what a player can spend during a run: cash for a revive, a coupon, and the scrolls of
 * boosts that are switched on. Cash and scrolls leave as negative amounts in a reward packet
 * handed to RewardManager, while the coupon is deleted from the items directly. ScrollToRead only
 * looks a scroll up and takes nothing; the taking is left to UseScrolls.
 */
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Items;

namespace Drumroad.Rules.Model.Runs;

/// <summary>What is spent while a battle goes on.</summary>
public sealed partial class StageManager
{
    public const int ClearCoupon = 10011001;

    public static bool CanPayRevive => GuildManager.Instance.GetCash() >= BALANCE.CostRevive;

    public static bool PayRevive()
    {
        var packet = new CUserRewardPacket(defRewardPacket.Revive) { showUI = false };
        packet.AddReward(defRewardType.Cash, 0, -BALANCE.CostRevive);
        return RewardManager.Instance.Create(packet);
    }

    /// <summary>False when the player has none.</summary>
    public static bool UseClearCoupon()
    {
        if (GuildItemManager.Instance.GetItemCodeCount(ClearCoupon) < 1) return false;
        GuildItemManager.Instance.DelItemCode(ClearCoupon, 1);
        return true;
    }

    /// <summary>The scroll of a boost, if that is switched on and the player has one.</summary>
    public AssetItemData? ScrollToRead(int boost)
    {
        if (!GetBoostItem(boost)) return null;
        // Boosts count from 0 but scroll rows from 1, so boost 0 looks for scroll index 1.
        var scroll = AssetManager.Instance.ItemList.FindTypeAndIndex(defGuildItemType.Scroll, boost + 1);
        return scroll is not null && GuildItemManager.Instance.GetItemCodeCount(scroll._code) > 0 ? scroll : null;
    }

    public static void UseScrolls(IEnumerable<AssetItemData> scrolls)
    {
        var packet = new CUserRewardPacket(defRewardPacket.UseScroll) { showUI = false };
        foreach (var scroll in scrolls) packet.AddReward(defRewardType.Item, scroll._code, -1);
        RewardManager.Instance.Create(packet);
    }
}
