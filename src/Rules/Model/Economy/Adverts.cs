using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model.Economy;

/// <summary>The videos of the day that pay a small surprise.</summary>
public static class Adverts
{
    private const int PerDay = 10, Rolls = 1000;
    private const int FirstPotion = 10004201, FirstMaterial = 10001101, Kinds = 4;
    private const string Key = "adsCount";

    public static int Left => SaveFile.GetInt(Key, PerDay);

    /// <summary>For a video that was watched. It counts only when its reward was granted.</summary>
    public static bool Pay()
    {
        if (Left < 1) return false;
        var (type, code, count) = Draw();
        if (!RewardManager.Instance.Create(type, code, count, defRewardPacket.AD_WatchReward)) return false;
        AchiveManager.Instance.UpdateMissionProgress(defMissionType.Ads);
        SaveFile.SetInt(Key, Left - 1);
        return true;
    }

    internal static void BeginDay() => SaveFile.SetInt(Key, PerDay);

    private static CRewardData Draw() => Chance.Range(0, Rolls) switch
    {
        > 800 => new(defRewardType.Cash, 0, 5),
        > 600 => new(defRewardType.Item, FirstPotion + Chance.Range(0, Kinds), 2),
        > 400 => new(defRewardType.Item, FirstMaterial + Chance.Range(0, Kinds), 5),
        _ => new(defRewardType.Gold, 0, 10_000),
    };
}
