namespace Drumroad.Rules.Model.Economy;

/// <summary>A present for each day on which the player comes.</summary>
public abstract class PresentCalendar
{
    public static readonly PresentCalendar Attendance = new AttendanceCalendar(), Welcome = new WelcomeCalendar();

    public abstract int Days { get; }
    /// <summary>The next day to take, from 0.</summary>
    public abstract int NextDay { get; }
    public abstract bool IsTakenToday { get; }

    protected static GuildManager Guild => GuildManager.Instance;

    public abstract ConfirmedRewardData? PresentOf(int day);

    /// <summary>Hands over today's present, once, and moves the calendar on. None when nothing changed.</summary>
    public ConfirmedRewardData? Take() => !IsTakenToday && PresentOf(NextDay) is { } present && HandOver(present) ? present : null;

    protected abstract bool HandOver(ConfirmedRewardData present);
}
