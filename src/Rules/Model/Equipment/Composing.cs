using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Equipment;

/// <summary>Two finished pieces of a grade and some gold make a drawn one of the next.</summary>
public static class Composing
{
    /// <summary>How often two pieces of different jobs make one for everybody, and how often one for the main piece's job.</summary>
    public const int AnyJobPercent = BALANCE.ComposeCommonItemRate, OwnJobPercent = 100 - AnyJobPercent;

    public static int GoldFor(TaEquipItemData main) => BALANCE.CostCompose(main.GetGrade());

    /// <summary>Whether luck decides if the new piece keeps the main piece's job.</summary>
    public static bool IsMixed(TaEquipItemData main, TaEquipItemData partner) => main.GetJobType() != 0 && main.GetJobType() != partner.GetJobType();

    /// <summary>The code of something that may come out for the piece's job; 0 when it has none.</summary>
    public static int DrawExample(TaEquipItemData main) => main.GetJobType() == 0 ? 0 : Draw(main, main.GetJobType(), sex: -1);

    /// <summary>Worn partners, an absent wearer and too little gold are told.</summary>
    public static bool Allows(TaEquipItemData main, TaEquipItemData partner) =>
        main.IsFinished && Merging.IsPartner(main, partner) && Merging.AreFree(main, partner)
        && GuildManager.Instance.IsCheckMoney(defMoneyType.Gold, -GoldFor(main));

    public static bool Compose(TaEquipItemData main, TaEquipItemData partner)
    {
        if (!Allows(main, partner)) return false;
        bool losesJob = main.GetJobType() != partner.GetJobType() && Chance.Range(0, 100) < AnyJobPercent;
        int result = Draw(main, losesJob ? 0 : main.GetJobType(), SexOf(main));
        var packet = new CUserRewardPacket(defRewardPacket.Compose);
        packet.AddReward(defRewardType.Gold, 0, -GoldFor(main));
        return Merging.Trade(packet, result, main, partner);
    }

    /// <summary>Whom the new piece has to fit: those whom the old one did, or else its wearer. Glasses and pets fit all.</summary>
    private static int SexOf(TaEquipItemData main)
    {
        if (main.GetEquipSlotType() is defEquipSlotType.Costume3 or defEquipSlotType.Pet) return -1;
        return main.GetSexType() >= 0 ? main.GetSexType() : main.Wearer?.assetData._sex ?? -1;
    }

    private static int Draw(TaEquipItemData main, int job, int sex)
    {
        int grade = main.GetGrade() + 1;
        var wanted = new EquipOptionData { equipType = main.GetEquipSlotType(), minGrade = grade, maxGrade = grade, sexType = sex, jobType = job };
        return RewardManager.Instance.GetRandomEquipCode(wanted);
    }
}
