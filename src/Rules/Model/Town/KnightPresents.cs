using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.Town;

/// <summary>The present that each knight has for the player once a day, by its grade.</summary>
public static class KnightPresents
{
    /// <summary>Marks the presents among the chapters' rewards.</summary>
    private const int ClearType = 3;

    public static void Give(KnightPlayer knight)
    {
        if (knight.GetMissionReward()) return;
        var gifts = AssetManager.Instance.ChapterReward.FindAll(row => row._chapterNum == knight.levelGrade && row._clearType == ClearType);
        var packet = new CUserRewardPacket(defRewardPacket.KnightReward);
        if (gifts.Count > 0 && gifts[Chance.Range(0, gifts.Count)] is var gift) packet.AddReward(gift._rewardType, gift._rewardCode, gift._rewardValue);
        if (!RewardManager.Instance.Create(packet)) return;
        knight.SetMissionReward(true);
        Signals.TellPresent(knight);
    }
}
