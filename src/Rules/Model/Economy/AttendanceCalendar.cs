/*
 * Supplies the daily present calendar with its table, its position and its way of delivery, all
 * progress being kept by Guild. Its BeginDay clears the taken mark, which opens the next present.
 */
namespace Drumroad.Rules.Model.Economy;

/// <summary>Four weeks of presents, over and over. They come by post.</summary>
internal sealed class AttendanceCalendar : PresentCalendar
{
    private const long KeepTime = GameClock.Day;

    public override int Days => AssetManager.Instance.TodayReward.GetCount();
    public override int NextDay => Guild.GetAttendanceDay();
    public override bool IsTakenToday => Guild.GetAttendReward() != 0;

    public override ConfirmedRewardData? PresentOf(int day) =>
        AssetManager.Instance.TodayReward.FindIndex(day) is { } row ? new(row._rewardType, row._rewardCode, row._rewardValue) : null;

    /// <summary>
    /// The mail goes first: when NewMail answers 0, the present stays untaken. The day then wraps,
    /// so with 28 rows day 27 leads to (27 + 1) % 28 = 0.
    /// </summary>
    protected override bool HandOver(ConfirmedRewardData present)
    {
        var (type, code, count) = present;
        if (MailManager.Instance.NewMail(defMailType.Attendance, "present reward", type, code, count, KeepTime) == 0) return false;
        Guild.SetAttendReward(1);
        Guild.SetAttendanceDay((NextDay + 1) % Days);
        return true;
    }
}
