/*
 * Tests the player's profile: levels, hearts, money, treasure in the house and the daily round.
 * Elapsed time is simulated by moving Clock, and storage by Reload or by PlayerState.Clear and
 * Load. Values therefore have to follow from stored times and amounts, also when the clock was set
 * back or the stored text is damaged.
 */
namespace Drumroad.Game.Tests.Model.Economy;

public sealed class ProfileTests : NewPlayer
{
    private const string Key = "my_guild_data";
    /// <summary>
    /// In milliseconds, the unit in which the clock counts.
    /// </summary>
    private const long Minute = 60_000, Hour = 60 * Minute;

    private static GuildManager Profile => GuildManager.Instance;

    [Fact]
    public void Levels_bring_buildings_energy_and_rewards()
    {
        var knight = KnightManager.Instance.ltKnightPlayer[0];
        knight.SetActionEnergy(3);
        // Two levels take 120 and 130, and 7 stays as progress into level 3.
        Assert.True(Profile.AddExp(120 + 130 + 7));

        Assert.Equal((3, 7, 2), (Profile.GetLevel(), Profile.GetExp(), Profile.m_LevelupCount));
        // One cash per level on top of 50; the hearts go beyond the usual 30.
        Assert.Equal((52, 50), (Profile.GetCash(), Profile.GetHeartCount(defHeart.Stage)));
        Assert.Equal(100, knight.GetActionEnergy());
        Assert.Equal([8, 11], BuildManager.Instance.m_ltBuildData.Where(b => b.m_Data.m_level == 1).Select(b => b.m_Assset.ID));

        Profile.SetLevel(119);
        // The largest int must lead to the top level without wrapping around, and no progress is
        // kept there.
        Assert.True(Profile.AddExp(int.MaxValue));
        Assert.Equal((120, 0, "Max"), (Profile.GetLevel(), Profile.GetExp(), Profile.GetExpGaugeString()));
        Assert.False(Profile.AddExp(1));
    }

    /// <summary>
    /// One heart returns every 5 minutes up to 30. After 7 minutes one of five is back and 5 - 2 =
    /// 3 minutes remain. A clock set back by hours gives nothing and shows the full wait.
    /// </summary>
    [Theory]
    [InlineData(0, 25, "5:00")]
    [InlineData(7 * Minute, 26, "3:00")]
    [InlineData(26 * Minute, 30, "Max")]
    [InlineData(400 * 24 * Hour, 30, "Max")]
    [InlineData(-3 * Hour, 25, "5:00")]
    public void Hearts_refill_while_the_game_is_closed(long away, int count, string shown)
    {
        SetClock("2026-12-31 23:58");
        // More than the 30 at hand is refused whole, so the next line still starts from 30.
        Assert.False(Profile.UseHeart(defHeart.Stage, 31));
        Assert.True(Profile.UseHeart(defHeart.Stage, 5));
        PlayerState.Clear();
        // The clock moves while nothing is loaded, so the refill can only come from the stored
        // time.
        Clock.Now += away;
        PlayerState.Load();
        Assert.Equal((count, shown), (Profile.GetHeartCount(defHeart.Stage), Profile.GetHeartRemainTimeString(defHeart.Stage)));
    }

    [Fact]
    public void Gifts_and_standing_lift_hearts_beyond_the_cap()
    {
        Profile.BonusStageHeart(50);
        Profile.GetData().SetVipPoint(500);
        // The points were set directly on the data, so they are saved before the reload reads the
        // store.
        Profile.SaveGameData();
        Reload();
        Assert.Equal((80, 9, 3), (Profile.GetHeartCount(defHeart.Stage), Profile.GetPvpHeart(), Profile.GetVIPLevel()));
        Clock.Now += Hour;
        // Above the cap the stage hearts stand still at 80, while the other kind still gains one
        // in the hour.
        Assert.Equal((80, 10), (Profile.GetHeartCount(defHeart.Stage), Profile.GetPvpHeart()));
    }

    [Theory]
    [InlineData(defMoneyType.Gold, 999_999_999)]
    [InlineData(defMoneyType.Cash, 999_999)]
    [InlineData(defMoneyType.Clover, 99_999)]
    public void Riches_end_at_their_bounds(int money, int most)
    {
        // The second charge meets a full purse, and it too succeeds without overflow.
        for (int i = 0; i < 2; i++) Assert.True(Profile.ChargeMoney(money, int.MaxValue));
        Assert.Equal(most, Profile.GetMoney(money));
        Assert.False(Profile.ChargeMoney(money, -most - 1));
        // int.MinValue has no positive counterpart in int, so a check that negates the amount
        // would go wrong here.
        Assert.False(Profile.ChargeMoney(money, int.MinValue));
        Assert.Equal(most, Profile.GetMoney(money));
    }

    /// <summary>
    /// Broken, empty or null text gives a fresh profile with level 1 and 5000 gold, and the text is
    /// kept aside under the damaged key. Text that can be read is used: level 500 is cut to 120,
    /// and a null list or an unknown field does not matter.
    /// </summary>
    [Theory]
    [InlineData("{\"level\":3,\"gold\":12", 1, 5000, true)]
    [InlineData("", 1, 5000, true)]
    [InlineData("null", 1, 5000, true)]
    [InlineData("{\"level\":3,\"gold\":1200}", 3, 1200, false)]
    [InlineData("{\"level\":500,\"gold\":7,\"chapterClearList\":null,\"fromTheFuture\":{}}", 120, 7, false)]
    public void Every_stored_profile_has_an_answer(string stored, int level, int gold, bool isKept)
    {
        // Counted beforehand to show that a lost profile does not take the knights with it.
        int knights = KnightManager.Instance.GetCount();
        Stores.SaveFile.SetText(Key, stored);
        Reload();
        Assert.Equal((level, gold, knights), (Profile.GetLevel(), Profile.GetGold(), KnightManager.Instance.GetCount()));
        Assert.Equal(isKept, Stores.SaveFile.Has(Key + "#damaged1"));
        Assert.True(Profile.AddChapterClearCount(3));
        Reload();
        // Chapter 3 is counted under its own number, with 0 for the chapter before it, even where
        // the stored list was null.
        Assert.Equal((0, 1), (Profile.GetChapterClearCount(2), Profile.GetChapterClearCount(3)));
    }

    /// <summary>
    /// At most five pieces stand in the house. After 3:20 hours three have come and 40 minutes
    /// remain. When it is full, the hour starts anew at the check. With the clock two hours back,
    /// the stored time stays ahead, so the next one takes 2 + 1 hours.
    /// </summary>
    [Theory]
    [InlineData(0, 3 * Hour + 20 * Minute, 3, 40 * Minute)]
    [InlineData(2, 10 * Hour, 5, Hour)]
    [InlineData(5, 10 * Hour, 5, Hour)]
    [InlineData(0, -2 * Hour, 0, 3 * Hour)]
    public void Treasure_turns_up_hourly_while_there_is_room(int standing, long away, int found, long untilNext)
    {
        Profile.NewHouseRandomObj(standing);
        Profile.GetData().houseEventTime = Clock.Now;
        Clock.Now += away;
        Profile.IsCheckCreateHouseObject();
        Assert.Equal(found, Profile.GetCountHouseEventObj());

        // A full house takes nothing new, so one piece is removed to make room.
        if (found == 5) Profile.SetHouseEventObj(Enumerable.Range(0, 24).First(place => Profile.GetHouseEventObj(place) == 1), false);
        // One millisecond before the hour nothing comes, and on the hour it does.
        Clock.Now += untilNext - 1;
        Assert.False(Profile.IsCheckCreateHouseObject());
        Clock.Now++;
        Assert.True(Profile.IsCheckCreateHouseObject());
    }

    [Fact]
    public void A_day_brings_its_entries_reminders_and_bread()
    {
        var reminders = new Dictionary<int, DateTime?>();
        // A null time cancels the reminder with that id, so the dictionary holds the latest state
        // of each.
        void Remember(int id, DateTime? time, string title, string text) => reminders[id] = time;
        Signals.Remind += Remember;
        Profile.SetRaidCount(0);
        Adverts.Pay();

        SetClock("2026-12-31 13:00");
        Assert.True(PlayerState.BeginDay());
        Assert.Equal((3, 10), (Profile.GetRaidCount(), Adverts.Left));
        // In order of id. At 13:00 only the evening is left for today, so the first two are
        // cancelled and format as empty text; the other three are for tomorrow.
        string[] expected = ["", "", "12-31 18", "01-01 09", "01-01 13", "01-01 18"];
        Assert.Equal(expected, reminders.OrderBy(r => r.Key).Select(r => $"{r.Value:MM-dd HH}"));

        Stores.Preferences.SetInt("pushOn", 0);
        Profile.SetBonusBreadPush();
        Assert.All(reminders.Values, time => Assert.Null(time));
        Signals.Remind -= Remember;

        // The bread of the afternoon is for those who had the morning's.
        var visits = new[] { ("2026-12-31 14:00", 0), ("2027-01-01 08:59", 0), ("2027-01-01 12:59", 1), ("2027-01-01 13:00", 2), ("2027-01-01 17:00", 2) };
        // The mails add up over the visits: morning bread is there at 12:59, the next at 13:00,
        // and 17:00 brings no third.
        foreach (var (time, mails) in visits)
        {
            SetClock(time);
            PlayerState.BeginDay();
            // The second call shows that a visit is not paid twice.
            for (int i = 0; i < 2; i++) Profile.CheckDailyBreadPush();
            Assert.Equal(mails, MailManager.Instance.GetMailCount());
        }
    }
}
