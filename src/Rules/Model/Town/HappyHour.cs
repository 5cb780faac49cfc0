namespace Drumroad.Rules.Model.Town;

/// <summary>The hours in which more gold or experience is won.</summary>
public static class HappyHour
{
    /// <summary>The bonus that a happy hour gives at a moment, or 0.</summary>
    public static int Bonus(string name, DateTime now, Func<string, object, int> setting)
    {
        string key = "HotTime_" + name;
        bool isWeekend = now.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;
        bool isBlocked = setting(key + "_Week", 0) switch { 1 => isWeekend, 2 => !isWeekend, _ => false };
        return !isBlocked && now.Hour >= setting(key + "_StHour", 0) && now.Hour < setting(key + "_EdHour", 0) ? Math.Max(0, setting(key, 0)) : 0;
    }
}
