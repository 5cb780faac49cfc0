using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Equipment;

/// <summary>Lifts a finished piece of grade 5 into its last form, at the price of two others and of gold or gems.</summary>
public static class Transcending
{
    /// <param name="money">Gold or gems, a <see cref="defMoneyType"/>.</param>
    public static int PriceIn(int money) => money == defMoneyType.Gold ? BALANCE.CostCompose(DEFINE.MAX_EQUIP_GRADE) : BALANCE.TranscendCash;

    /// <summary>The same piece in the same rarity; none where it has no last form.</summary>
    public static AssetEquipData? ResultOf(TaEquipItemData main) => AssetManager.Instance.EquipList.Find(row =>
        row._grade == AssetEquipData.TopGrade && row._uniqueID == main.assetEquip._uniqueID
        && row._type == main.GetEquipSlotType() && row._rarity == main.GetRarity());

    /// <summary>Worn partners, an absent wearer and too little money are told.</summary>
    public static bool Allows(TaEquipItemData main, TaEquipItemData left, TaEquipItemData right, int money) =>
        Merging.AreFree(main, left, right) && ResultOf(main) is not null && GuildManager.Instance.IsCheckMoney(money, -PriceIn(money));

    public static bool Transcend(TaEquipItemData main, TaEquipItemData left, TaEquipItemData right, int money)
    {
        if (!Allows(main, left, right, money)) return false;
        var packet = new CUserRewardPacket(defRewardPacket.TranscendEquipItem);
        packet.AddReward(money, 0, -PriceIn(money));
        return Merging.Trade(packet, ResultOf(main)!._code, main, left, right);
    }
}
