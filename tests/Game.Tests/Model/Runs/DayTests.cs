/*
 * Checks what a change of date renews, and how the daily missions and quests are drawn, counted,
 * paid and kept. The tests work on the shared managers: they set the clock or the player's
 * standing, call BeginDay or a renewal, and read the lists back. Reload stands between steps where
 * the saved record, not the object in memory, has to give the answer.
 */
namespace Drumroad.Game.Tests.Model.Runs;

public sealed class DayTests : NewPlayer
{
    private static AchiveManager Missions => AchiveManager.Instance;
    private static DailyDungeonManager Dungeons => DailyDungeonManager.Instance;

    /// <summary>
    /// The rule is a different date, not a later one and not 24 hours gone. One second over
    /// midnight is a new day, the same date a year later is one too, and so is a clock set back by
    /// a day.
    /// </summary>
    [Theory]
    [InlineData("2026-03-05 23:59:58", "2026-03-05 23:59:59", false)]
    [InlineData("2026-03-05 23:59:59", "2026-03-06 00:00:00", true)]
    [InlineData("2026-01-31 12:00", "2026-02-01 08:00", true)]
    [InlineData("2026-12-31 12:00", "2027-01-01 08:00", true)]
    [InlineData("2026-03-05 12:00", "2027-03-05 12:00", true)]
    [InlineData("2026-03-05 12:00", "2026-03-04 12:00", true)]
    public void All_that_is_new_each_day_follows_the_date(string last, string now, bool isNew)
    {
        SetClock(last);
        // This call puts the date of last on record. The marks below must come after it, or it
        // could wipe them itself.
        PlayerState.BeginDay();
        Missions.UpdateMissionProgress(Missions.GetAchiveDataList()[0].achiveType);
        Dungeons.m_ltDailyDungeon[0].SetClear(true);
        MaterialShopMng.Instance.m_ltGoodsData[0].m_Data.m_Buying = true;
        RedCubeShopMng.Instance.m_ltGoodsData[0].m_Data.m_Buying = true;
        PvpManager.Instance.RefreshPvpUser();

        SetClock(now);
        // BeginDay answers whether the date changed. The checks after it want each list renewed on
        // a new day, and the marks set above still there on the same day.
        Assert.Equal(isNew, PlayerState.BeginDay());
        Assert.Equal(isNew, Missions.GetAchiveDataList().All(mission => mission.progressValue == 0));
        Assert.Equal(isNew, !Dungeons.m_ltDailyDungeon.Exists(dungeon => dungeon.IsClear()));
        Assert.Equal(isNew, !MaterialShopMng.Instance.m_ltGoodsData.Exists(goods => goods.m_Data.m_Buying));
        Assert.Equal(isNew, !RedCubeShopMng.Instance.m_ltGoodsData.Exists(goods => goods.m_Data.m_Buying));
        Assert.Equal(isNew, PvpManager.Instance.GetCountPvp() == 0);
    }

    [Fact]
    public void Beginners_get_only_missions_that_they_can_do()
    {
        // Drawn sorts by type, so the order in which missions were drawn does not matter.
        Assert.Equal([defMissionType.Explore, defMissionType.Product, defMissionType.Clean, defMissionType.Ads], Drawn());
        GuildManager.Instance.SetLevel(BALANCE.GuildLV_ITEMSELL);
        // Asking the manager itself for a new draw lets the raised level count without a change of
        // date.
        Missions.BeginDay();
        Assert.Equal(7, Drawn().Distinct().Count());

        static IEnumerable<int> Drawn() => Missions.GetAchiveDataList().Select(mission => mission.achiveType).Order();
    }

    [Fact]
    public void A_mission_counts_to_its_target_and_pays_once()
    {
        var mission = Missions.GetAchiveDataList()[3];
        for (int i = 0; i < mission.conditionValue - 1; i++) Missions.UpdateMissionProgress(mission.achiveType);
        // One step short of the target, both calls must say no. The claim is only reached because
        // the check before it is false.
        Assert.False(Missions.DailyMissionCheck() || Missions.ClaimMission(mission));
        // Three steps where one is enough: the progress has to stop at conditionValue.
        for (int i = 0; i < 3; i++) Missions.UpdateMissionProgress(mission.achiveType);
        Reload();
        Assert.True(Missions.DailyMissionCheck());
        Assert.Equal(mission.conditionValue, Missions.GetProgress(mission.achiveType));

        var toasts = new List<ItemPopupData>();
        Signals.Rewarded += toasts.Add;
        // The mission is taken from the list again after Reload, so the claim works on loaded data
        // and not on the object held from before.
        Assert.True(Missions.ClaimMission(Missions.GetAchiveDataList()[3]));
        Reload();
        Assert.False(Missions.DailyMissionCheck() || Missions.ClaimMission(Missions.GetAchiveDataList()[3]));
        Signals.Rewarded -= toasts.Add;
        // A single toast shows that the refused second claim announced nothing.
        Assert.Single(toasts);
    }

    /// <summary>
    /// Both the number of quests and their level rise with stage and points: a beginner gets five
    /// at level 1, the last row ten at level 32. Indexes must run from 0 without a gap, and no code
    /// may come twice.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 5, 1, 1)]
    [InlineData(10301, 100, 6, 1, 3)]
    [InlineData(14001, 10_000, 10, 32, 32)]
    public void Quests_follow_progress_and_standing(int highStage, int vipPoints, int count, int lowest, int highest)
    {
        ScoreManager.Instance.ClearStage(highStage, 1, 1, true);
        GuildManager.Instance.GetData().SetVipPoint(vipPoints);
        Dungeons.RenewalDailyDungeon();
        Assert.Equal(Enumerable.Range(0, count), Dungeons.m_ltDailyDungeon.Select(dungeon => dungeon.m_Data.m_Index));
        Assert.Equal(count, Dungeons.m_ltDailyDungeon.Select(dungeon => dungeon.m_Data.m_Code).Distinct().Count());
        Assert.All(Dungeons.m_ltDailyDungeon, dungeon => Assert.InRange(dungeon.m_Data.m_Level, lowest, highest));
    }

    /// <summary>Half-written, emptied, from a game with other tables: there is always something to do.</summary>
    [Theory]
    [InlineData("[{\"m_Code\":1")]
    [InlineData("")]
    [InlineData("{}")]
    [InlineData("null")]
    [InlineData("[null, {\"m_Code\":77, \"assetCode\":77, \"code\":77, \"knightCode\":77, \"colour\":\"red\"}]")]
    public void A_record_that_cannot_be_used_gives_way_to_a_new_one(string text)
    {
        string[] keys =
        [
            "Data_dailyAchive", "Data_DailyDungeon", "Data_MaterialGoods", "Data_RedCubeGoods", "Data_StageInfo",
            "pvp_enemy_data", "billingList", "costumeGoodsCode",
        ];
        // The same text goes under each key. The last row spells its code in four ways, so that
        // one text can reach records with different field names.
        foreach (string key in keys) Stores.SaveFile.SetText(key, text);
        Reload();
        // Lists that are drawn come back full, while stages, duels and purchases start again from
        // nothing.
        Assert.Equal((4, 5), (Missions.GetAchiveDataList().Count, Dungeons.GetCount()));
        Assert.Equal((6, 6), (MaterialShopMng.Instance.m_ltGoodsData.Count, RedCubeShopMng.Instance.m_ltGoodsData.Count));
        Assert.Equal((0, 0), (ScoreManager.Instance.GetHighStageId(), PvpManager.Instance.GetCountPvp()));
        Assert.False(NetUser.Instance.IsBuyBillingItem(62000001));
    }
}
