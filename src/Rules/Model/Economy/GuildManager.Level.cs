/*
 * Raises the player's level and pays out what a new level brings. AddExp turns experience into
 * single steps of SetLevel, which saves the level before LevelupReward grants the goods. The grant
 * and the later celebration both build their goods with LevelupPacket, one to hand them over, the
 * other only to show them. In between, stored preferences carry the count of levels not yet
 * celebrated and, by level, whether a gift went to the mailbox.
 */
using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Model.Town;
using Drumroad.Rules.Texts;

namespace Drumroad.Rules.Model.Economy;

public sealed partial class GuildManager
{
    private const int MaxLevel = 120;
    private const int NeverReached = 99_999_999;
    /// <summary>How many levels the town has yet to celebrate, maybe after a restart.</summary>
    private const string Uncelebrated = "GuildLvUp";
    /// <summary>With a level appended: whether its piece found the bag full.</summary>
    private const string MailedLevel = "GuildLvUpMailed";

    /// <summary>Levels gained since the result screen last looked.</summary>
    public int m_LevelupCount { get; set; }

    public static bool HasLevelsToCelebrate => Crypto.GetPrefsInt(Uncelebrated) > 0;

    public int GetLevel() => data.level;
    public int GetExp() => data.exp;
    public int GetMaxLevel() => MaxLevel;

    /// <summary>The experience that leads from a level to the next.</summary>
    public int GetLevelupNeedExp(int level) => AssetManager.Instance.GuildReward.FindID(level)?._exp ?? NeverReached;

    public float GetExpGaugeValue() => GetExpGaugeValue(data.exp, data.level);
    /// <summary>
    /// The cast keeps the fraction: 50 of 200 gives 0.25, where whole numbers would give 0. The
    /// last level has nothing left to fill and shows a full gauge.
    /// </summary>
    public float GetExpGaugeValue(int exp, int level) => level >= MaxLevel ? 1 : Math.Min(1, (float)exp / GetLevelupNeedExp(level));
    public string GetExpGaugeString() => data.level >= MaxLevel ? Localization.Get("Max") : $"{data.exp.Grouped()}/{GetLevelupNeedExp(data.level).Grouped()}";

    /// <summary>Gives experience, and the rewards of every level that it reaches.</summary>
    public bool AddExp(int exp)
    {
        if (exp <= 0 || data.level >= MaxLevel) return false;
        long total = (long)data.exp + exp;
        // One gain may pass several levels, and the surplus carries over. With needs of 100 and
        // 150, level 1 with 80 and a gain of 200 makes 280, then 180, then 30 at level 3.
        while (data.level < MaxLevel && total >= GetLevelupNeedExp(data.level))
        {
            total -= GetLevelupNeedExp(data.level);
            SetLevel(data.level + 1);
        }
        // Below the last level the loop ends only once the total is under the level's need, an
        // int, so the cast loses nothing.
        data.SetExp(data.level >= MaxLevel ? 0 : (int)total);
        SaveGameData();
        return true;
    }

    /// <summary>Sets another level and grants its rewards.</summary>
    public bool SetLevel(int level)
    {
        if (level is < 1 or > MaxLevel || level == data.level) return false;
        m_LevelupCount += level - data.level;
        data.SetLevel(level);
        Crypto.SetPrefsInt(Uncelebrated, Crypto.GetPrefsInt(Uncelebrated) + 1);
        SaveGameData();
        LevelupReward(level);
        Signals.Count("Level", level);
        return true;
    }

    /// <summary>What the levels since the last celebration have brought. They count as celebrated from now on.</summary>
    public List<CRewardData> CelebrateLevels()
    {
        // The levels end at the present one: at level 7 with 3 waiting, the range starts at 5 and
        // gives 5, 6 and 7. With none waiting, the present level is still shown.
        int count = Math.Clamp(Crypto.GetPrefsInt(Uncelebrated), 1, data.level);
        ForgetLevelsToCelebrate();
        return [.. Enumerable.Range(data.level - count + 1, count).SelectMany(LevelupGifts)];
    }

    internal static void ForgetLevelsToCelebrate() => Crypto.SetPrefsInt(Uncelebrated, DEFINE.DEF_GUILDLVUP);

    private static IEnumerable<CRewardData> LevelupGifts(int level)
    {
        // The packet is built afresh and knows nothing of the grant, so the stored flag tells
        // whether its equipment was mailed.
        bool isMailed = Crypto.GetPrefsInt(MailedLevel + level) == 1;
        return LevelupPacket(level).rewardList.Select(row => row with { IsMailed = isMailed && row.type == defRewardType.EquipItem });
    }

    private void LevelupReward(int level)
    {
        BuildManager.Instance.FollowPlayerLevel(level);
        foreach (var knight in KnightManager.Instance.ltKnightPlayer) knight.SetActionEnergy(KnightData.MaxEnergy);
        var packet = LevelupPacket(level);
        RewardManager.Instance.ExcutePacket(packet);
        // Read only after the packet was carried out, because the mailed mark on its rows tells
        // how the grant went.
        Crypto.SetPrefsInt(MailedLevel + level, packet.rewardList.Exists(row => row.IsMailed) ? 1 : 0);
    }

    /// <summary>
    /// Must give the same rows whenever it is called for a level, or the celebration would show
    /// other goods than were granted. A level without a table row brings nothing, not even hearts.
    /// </summary>
    private static CUserRewardPacket LevelupPacket(int level)
    {
        var packet = new CUserRewardPacket(defRewardPacket.GuildLevelUp, showUI: false);
        if (AssetManager.Instance.GuildReward.FindID(level) is not { } row) return packet;
        if (row._rewardGold > 0) packet.AddReward(defRewardType.Gold, 0, row._rewardGold);
        if (row._rewardCash > 0) packet.AddReward(defRewardType.Cash, 0, row._rewardCash);
        if (row._rewardCode != 0) packet.AddReward(row._rewardItemType, row._rewardCode, row._rewardCount);
        packet.AddReward(defRewardType.Heart, 0, BALANCE.HeartBonusGuildLevelUp);
        return packet;
    }
}
