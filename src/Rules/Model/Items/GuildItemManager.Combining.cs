using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model.Items;

/// <summary>Making better items out of many, selling them, and the stones that upgrade equipment.</summary>
public sealed partial class GuildItemManager
{
    public const int BestGrade = 6;
    private const int Materials = 10001000, CodesPerGrade = 100;

    /// <summary>Combines items of a kind, five for each one of the next grade.</summary>
    public bool CombineItem(TaGuildItem? item, int count, Action? success = null, Action? fail = null)
    {
        if (GuildManager.Instance.GetLevel() < BALANCE.GuildLV_ITEMCOMBINE) return Refusal.Because("errorMsg_100", BALANCE.GuildLV_ITEMCOMBINE);
        if (item is null || count < 1) return Refusal.Because("errorMsg_017");
        int grade = item.assetData._grade;
        if (grade >= BestGrade || AssetManager.Instance.ItemList.FindGradeAndLifeType(grade + 1, item.assetData._lifeType) is not { } result)
            return Refusal.Because("errorMsg_019");

        int cost = count * BALANCE.CostCombine(grade), needed = count * BALANCE.ItemCombineCount;
        if (!GuildManager.Instance.IsCheckMoney(defMoneyType.Gold, -cost)) return false;
        if (item.GetCount() < needed) return Refusal.Because("errorMsg_017");

        var packet = new CUserRewardPacket(defRewardPacket.CombineItem);
        packet.AddReward(defRewardType.Gold, 0, -cost);
        packet.AddReward(defRewardType.Item, item.GetCode(), -needed);
        packet.AddReward(defRewardType.Item, result._code, count);
        return RewardManager.Instance.Create(packet, () =>
        {
            AchiveManager.Instance.UpdateMissionProgress(defMissionType.Combine);
            success?.Invoke();
        }, fail);
    }

    /// <summary>Sells a whole stack.</summary>
    public static bool Sell(TaGuildItem stack)
    {
        if (!MayGiveAway()) return false;
        var packet = new CUserRewardPacket(defRewardPacket.SellItem);
        packet.AddReward(defRewardType.Item, stack.GetCode(), -stack.GetCount());
        packet.AddReward(defRewardType.Gold, 0, stack.SellPrice);
        return RewardManager.Instance.Create(packet);
    }

    /// <summary>Whether the player may part with things for good; beginners are told from when on.</summary>
    public static bool MayGiveAway() =>
        GuildManager.Instance.GetLevel() >= BALANCE.GuildLV_ITEMSELL || Refusal.Because("errorMsg_021", BALANCE.GuildLV_ITEMSELL);

    /// <summary>What the weapons are made of, by the building that yields it: ore, wood, fish or vegetables.</summary>
    public static int MaterialOf(int building, int grade) => Materials + CodesPerGrade * grade + building;

    /// <summary>The stone that upgrades equipment of a slot, 0 to 4; otherwise 0.</summary>
    public static int GetMagicStoneItemCode(int index) =>
        index is < 0 or > 4 ? 0 : AssetManager.Instance.ItemList.FindTypeAndIndex(defGuildItemType.EquipUpgrade, index + 1)?._code ?? 0;

    public int GetMagicStoneCount(int index) => GetItemCodeCount(GetMagicStoneItemCode(index));
}
