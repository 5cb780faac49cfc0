using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Runs;

/// <summary>Rewards of missions and flags. Each is marked as taken only once it has been granted.</summary>
public sealed partial class AchiveManager
{
    /// <summary>Grants a mission's reward; false when it is not reached, or taken already.</summary>
    public bool ClaimMission(CAchiveData mission)
    {
        if (mission.complete || mission.progressValue < mission.conditionValue) return false;
        if (AssetManager.Instance.MissionList.FindCode(mission.assetCode) is not { } row) return false;
        var packet = new CUserRewardPacket(defRewardPacket.DailyAchive);
        packet.AddReward(row._rewardType, row._rewardCode, row._rewardValue);
        return RewardManager.Instance.Create(packet, () => CompleteMission(row._code));
    }

    public static bool IsFlagTaken(int flag) => (GuildManager.Instance.GetGuildFlag() >> flag & 1) != 0;

    /// <summary>Whether a flag was earned and its reward still waits.</summary>
    public static bool IsFlagReady(int flag) =>
        AssetManager.Instance.FlagList[flag] is { } row && !IsFlagTaken(flag) && GuildManager.Instance.ValidFlagCheck(row._unLockType, row._unLockValue);

    /// <summary>Grants a flag's reward, once.</summary>
    public static bool ClaimFlag(int flag)
    {
        if (!IsFlagReady(flag)) return false;
        var row = AssetManager.Instance.FlagList[flag]!;
        var packet = new CUserRewardPacket(defRewardPacket.FlagReward);
        packet.AddReward(row._rewardType, row._rewardCode, row._rewardCount);
        return RewardManager.Instance.Create(packet, () => GuildManager.Instance.SetGuildFlag(GuildManager.Instance.GetGuildFlag() | 1L << flag));
    }

    /// <summary>The first flag whose reward waits; -1 for none.</summary>
    public static int FirstReadyFlag() => Enumerable.Range(0, AssetManager.Instance.FlagList.GetCount()).Where(IsFlagReady).DefaultIfEmpty(-1).First();

    /// <summary>Whether the reward of an achievement waits.</summary>
    public bool AchivementCheck() => FirstReadyFlag() >= 0;
}
