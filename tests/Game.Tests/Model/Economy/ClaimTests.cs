/*
 * Checks that limited rewards are paid as often as they are due and then refused. Most tests
 * prepare a new player, run a claim through Times, which repeats it until it fails, and compare
 * the number of successes with what is left of keys, runs or cash. Where the week or the save file
 * matters, the clock is set or the state is reloaded in between.
 */
namespace Drumroad.Game.Tests.Model.Economy;

/// <summary>What can be had once, or so many times, is paid just so often.</summary>
public sealed class ClaimTests : NewPlayer
{
    private static GuildManager Guild => GuildManager.Instance;

    [Fact]
    public void A_chest_takes_five_keys()
    {
        GuildItemManager.Instance.NewItem(BALANCE.GetClanBoxItemCode(2), 9);
        // Tuple members are evaluated from left to right, so the keys are counted after the
        // claims: 9 - 5 leaves 4, too few for a second chest.
        Assert.Equal((1, 4), (Times(() => ClanChests.Open(2)), ClanChests.KeysOf(2)));
    }

    [Fact]
    public void The_relay_begins_anew_each_monday_even_at_an_earlier_hour()
    {
        SetClock("2027-01-04 12:00");
        Assert.Equal(1, Times(() => Relay.Take() is not null));
        // One step has been taken, so the remaining ones arrive by mail.
        Relay.SendRest();
        Assert.Equal(Relay.Steps.Count - 1, MailManager.Instance.GetMailCount());

        // Sunday night still belongs to the old week. Monday at 08:00 is less than seven full days
        // after the first Monday noon, yet a new week has begun.
        SetClock("2027-01-10 23:00");
        Assert.False(Relay.IsDue);
        SetClock("2027-01-11 08:00");
        Assert.True(Relay.IsDue);
        Relay.Take();
        Reload();
        // The count restarts with the new week and survives the reload.
        Assert.Equal(1, Relay.Taken);
    }

    [Fact]
    public void A_chapter_pays_once_for_its_stars_and_for_every_five_runs()
    {
        Assert.False(ChapterRewards.ClaimStars(1));
        // The twelve runs clear stages 1 to 6 twice. That pays two rewards of five runs, and 12 -
        // 10 = 2 runs stay on the count.
        for (int run = 0; run < 12; run++) ScoreManager.Instance.ClearStage(AssetManager.Instance.StageList.FindStage(1, run % 6 + 1)!.ID, 0, 3, true);
        Assert.Equal((1, 2), (Times(() => ChapterRewards.ClaimStars(1)), Times(() => ChapterRewards.ClaimRuns(1))));
        Assert.Equal(2, Guild.GetChapterClearCount(1));
    }

    [Fact]
    public void A_day_has_ten_adverts_and_ten_runs_to_buy()
    {
        Guild.GetData().SetCash(1000);
        Assert.Equal(10, Times(DailyRuns.Undead.Buy));
        // Ten purchases cost 75 + 480 = 555. The 445 left would pay for more, so it is the daily
        // limit that stops them. Left is 3 + 10, and the raid runs are untouched.
        Assert.Equal((1000 - 75 - 6 * 80, 13, 3), (Guild.GetCash(), DailyRuns.Undead.Left, DailyRuns.Raid.Left));
        Assert.Equal(10, Times(Adverts.Pay));
    }

    [Fact]
    public void Other_quests_are_pinned_up_for_gems_three_times_a_day()
    {
        Guild.GetData().SetCash(1000);
        // Has to be read before the first refresh, because the price rises by a quarter of it each
        // time: 20 would become 25 and then 30, which is 20 * 15 / 4 = 75 in total.
        int first = QuestBoard.RefreshPrice;
        Assert.Equal(3, Times(QuestBoard.Refresh));
        Assert.Equal(1000 - first * (4 + 5 + 6) / 4, Guild.GetCash());
    }

    [Fact]
    public void Ten_weekly_wins_make_a_draw()
    {
        Guild.AddWeeklyClearCount(23);
        // Each claim uses up ten wins: 23, 13, 3.
        Assert.Equal((2, 3), (Times(WeeklyDungeon.ClaimReward), Guild.GetWeeklyClearCount()));
    }

    [Fact]
    public void The_quest_of_a_friend_counts_when_it_is_booked()
    {
        StageManager.Instance.SetStageMode(GAMEMODE.CORP, AssetManager.Instance.StageList.FindStage(5, 1));
        StageManager.Instance.SetStageResult(false);
        // The count is read after a reload, so booking the result must have saved it.
        Reload();
        Assert.Equal(1, Guild.GetFriendGameClearCount());
    }

    /// <summary>How often it works before it is refused.</summary>
    private static int Times(Func<bool> claim) => Enumerable.Range(0, 100).TakeWhile(_ => claim()).Count();
}
