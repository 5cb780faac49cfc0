using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Equipment;

/// <summary>What composing and transcending share: a main piece and its partners are traded for one new piece.</summary>
public static class Merging
{
    /// <summary>The other finished pieces of its kind and grade.</summary>
    public static List<TaEquipItemData> PartnersOf(TaEquipItemData main) =>
        InvenManager.Instance.GetItemList(main.GetEquipSlotType())?.FindAll(item => IsPartner(main, item)) ?? [];

    internal static bool IsPartner(TaEquipItemData main, TaEquipItemData item) => item != main && item.GetGrade() == main.GetGrade() && item.IsFinished;

    /// <summary>Whether the partners are not worn and the main piece's wearer is at home. A refusal is told.</summary>
    internal static bool AreFree(TaEquipItemData main, params TaEquipItemData[] partners)
    {
        if (partners.Any(partner => partner.IsEquiped())) return Refusal.Because("error equiped");
        return main.Wearer?.GetEnterRaid() != true || Refusal.Because("errorMsg_031");
    }

    /// <summary>The new piece takes the main piece's place: as the selected one, and on its wearer. One that had to go to the mailbox does neither.</summary>
    /// <param name="packet">Holds the price.</param>
    internal static bool Trade(CUserRewardPacket packet, int resultCode, TaEquipItemData main, params TaEquipItemData[] partners)
    {
        var bags = InvenManager.Instance;
        int type = main.GetEquipSlotType();
        long newest = bags.GetLastItem(type)!.GetID();
        var wearer = main.Wearer;
        foreach (var item in partners.Prepend(main)) packet.AddReward(defRewardType.EquipItem, item.GetID(), -1);
        packet.AddReward(defRewardType.EquipItem, resultCode, 1);
        if (!RewardManager.Instance.Create(packet)) return false;

        var made = bags.GetLastItem(type) is { } last && last.GetID() > newest ? last : null;
        bags.SetSelectItem(made);
        if (wearer is not null && made is not null) bags.SetKnightEquip(wearer.code, type, made.GetID());
        return true;
    }
}
