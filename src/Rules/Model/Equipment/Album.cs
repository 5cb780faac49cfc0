using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Equipment;

/// <summary>What the collection book pays: gems for every ten finds, and more for every ten epic ones.</summary>
public static class Album
{
    public const int FindsPerReward = BALANCE.EQUIP_HISTORY_REWARD_COUNT;
    private const int Gems = 3, EpicGems = 10;

    /// <summary>Those that have not been paid for yet.</summary>
    public static int Finds(bool isEpic) => isEpic ? GuildManager.Instance.GetHistoryEpic() : GuildManager.Instance.GetHistoryNormal();

    public static bool Claim(bool isEpic)
    {
        if (Finds(isEpic) < FindsPerReward) return false;
        if (!RewardManager.Instance.Create(defRewardType.Cash, 0, isEpic ? EpicGems : Gems, defRewardPacket.EquipHistory)) return false;
        if (isEpic) GuildManager.Instance.ReduceHistoryEpic();
        else GuildManager.Instance.ReduceHistoryNormal();
        GuildManager.Instance.SaveGameData();
        return true;
    }
}
