/*
 * Checks what purchases deliver and how long they count. Accept says yes to each offer, so Buy
 * runs a purchase through, and NewMails returns the mails it added as short texts. The clock is
 * set to a fixed afternoon in December, so that the turn of month and year lies within reach.
 */
namespace Drumroad.Game.Tests.Model.Shops;

public sealed class StoreTests : NewPlayer
{
    private const int GemPack = 62000003, GemDays = 62000012;

    private static NetUser Ledger => NetUser.Instance;

    public StoreTests()
    {
        Signals.Offered += Accept;
        SetClock("2026-12-20 15:00");
        Reload();
    }

    public override void Dispose()
    {
        Signals.Offered -= Accept;
        base.Dispose();
    }

    /// <summary>
    /// The bonus goes by calendar month: 50 for the first purchase, 10 for the next, and 50 again
    /// at the first midnight of January, twelve days later.
    /// </summary>
    [Fact]
    public void The_first_gems_of_a_month_bring_the_most()
    {
        Assert.Equal(["Cash 0 100", "Cash 0 50"], Buy("gem_100"));
        Assert.Equal(["Cash 0 100", "Cash 0 10"], Buy("gem_100"));
        SetClock("2027-01-01 00:00");
        Reload();
        Assert.False(Ledger.IsBuyBillingItemToMonth(GemPack));
        Assert.Equal(["Cash 0 100", "Cash 0 50"], Buy("gem_100"));
        Assert.True(Ledger.IsBuyBillingItemToDay(GemPack));
    }

    [Fact]
    public void A_costume_package_holds_what_it_shows()
    {
        var shown = Ledger.GetPackageLines(64000003);
        Assert.Equal(4, shown.Count);
        Assert.NotEqual(AssetManager.Instance.PackageItem.FindCode(64000003)!._lines.AsEnumerable(), shown);
        // The lines must outlast a reload, or the buyer would get something other than what was
        // shown.
        Reload();
        Assert.Equal(shown.Select(Text), Buy("package_costume_2"));

        // One of the three may happen to be the same two days running.
        var before = AllSets();
        Clock.Now += GameClock.Day;
        PlayerState.BeginDay();
        Assert.NotEqual(before, AllSets());

        // The lines are copied into a list at once. A lazy query would read both sides after the
        // day had changed.
        static List<PackageLine> AllSets() => [.. new[] { 64000002, 64000003, 64000004 }.SelectMany(Ledger.GetPackageLines)];
    }

    /// <summary>
    /// The purchase day is the first of the thirty, and its gift comes with the pack. Five days
    /// later there is one gift, not five. Day thirty is 18 January with 0 left, and the next
    /// midnight gives -1 although the hour of purchase has not come round.
    /// </summary>
    [Fact]
    public void Thirty_days_bring_a_gift_each_and_lost_days_stay_lost()
    {
        Assert.Equal(["Cash 0 400", "Cash 0 40"], Buy("30days_1"));
        Assert.Equal(29, Ledger.CheckBilling30Day(GemDays));
        Assert.Empty(NewMails(Ledger.Recv_Days30Reward));

        SetClock("2026-12-25 08:00");
        Assert.Equal(["Cash 0 40"], NewMails(Ledger.Recv_Days30Reward));
        SetClock("2027-01-18 23:59");
        Assert.Equal(0, Ledger.CheckBilling30Day(GemDays));
        Assert.Equal(["Cash 0 40"], NewMails(Ledger.Recv_Days30Reward));
        SetClock("2027-01-19 00:00");
        Assert.Equal(-1, Ledger.CheckBilling30Day(GemDays));
        Assert.Empty(NewMails(Ledger.Recv_Days30Reward));
        SetClock("2027-01-19 15:00");
        Assert.False(Ledger.IsBuyBillingItemToDay(GemDays, 30, out _));
    }

    /// <summary>
    /// From 20 to 25 there are five gifts left, so five mails come and the index moves to the end.
    /// </summary>
    [Fact]
    public void The_relay_package_sends_what_is_left_of_the_week()
    {
        GuildManager.Instance.SetRelayIndex(20);
        GuildManager.Instance.SetRelayRecvTick(Clock.Now);
        Assert.Equal(5, Buy("package_relay").Count());
        Assert.Equal(25, GuildManager.Instance.GetRelayIndex());
    }

    [Fact]
    public void The_knight_package_brings_the_gunner()
    {
        Buy("package_kestrel");
        Reload();
        Assert.True(KnightManager.Instance.IsExistJob(defKnightJob.Gunner));
    }

    /// <summary>
    /// Both values are seconds. If today is already the wanted weekday, the count runs to that day
    /// next week: Monday 22:00 gives two hours and six days.
    /// </summary>
    [Theory]
    [InlineData("2026-12-31 23:59:50", DayOfWeek.Friday, 10, 10)]
    [InlineData("2026-12-27 22:00", DayOfWeek.Monday, 7200, 7200)]
    [InlineData("2026-12-28 22:00", DayOfWeek.Monday, 7200, 6 * 86_400 + 7200)]
    public void Offers_count_down_to_midnight(string now, DayOfWeek day, long toTomorrow, long toDay)
    {
        SetClock(now);
        Assert.Equal((toTomorrow, toDay), (NetUser.Tomorrow(), NetUser.Next((int)day)));
    }

    private static void Accept(Offer offer) => offer.Accept();

    private static IEnumerable<string> Buy(string product) => NewMails(() => PurchaseMng.inst.buy(product));

    private static string[] NewMails(Action action)
    {
        int before = MailManager.Instance.GetMailCount();
        action();
        // New mails are those behind the old count, which relies on mails being added at the end
        // of the list.
        return [.. MailManager.Instance.mailList.Skip(before).Select(mail => Text(new(mail.rewardType, mail.ItemCode, mail.ItemCount)))];
    }

    private static string Text(PackageLine line) =>
        $"{(line._rewardType == defRewardType.Cash ? "Cash" : line._rewardType)} {line._itemIndex} {line._itemCount}";
}
