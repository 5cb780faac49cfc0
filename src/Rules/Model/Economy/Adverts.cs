/*
 * Pays a random reward for a watched video, up to ten a day. Left falls back to the full ten when
 * nothing is stored, and BeginDay restores it. Pay draws, grants, then counts, so a refused grant
 * costs neither a video nor mission progress.
 */
using Drumroad.Rules.Model.Items;
using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model.Economy;

/// <summary>The videos of the day that pay a small surprise.</summary>
public static class Adverts
{
    private const int PerDay = 10, Rolls = 1000;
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

    /// <summary>
    /// Arms are tried from the top, and the upper end of Range is exclusive. Of 1000 rolls, 801 to
    /// 999 give cash, 601 to 800 and 401 to 600 items, and 0 to 400 gold.
    /// </summary>
    private static CRewardData Draw() => Chance.Range(0, Rolls) switch
    {
        > 800 => new(defRewardType.Cash, 0, 5),
        > 600 => new(defRewardType.Item, KnightManager.GetNeedItemCodeLevelGrade(Chance.Range(defAttribute.Melee, defAttribute.Magic + 1)), 2),
        > 400 => new(defRewardType.Item, GuildItemManager.MaterialOf(Chance.Range(defBuildID.Mining, defBuildID.Farming + 1), 1), 5),
        _ => new(defRewardType.Gold, 0, 10_000),
    };
}
