namespace Drumroad.Rules.Common;

/// <summary>What the game's clock does to the sky.</summary>
public static class Almanac
{
    /// <summary>The pace of town and battle clocks: an hour's last minutes are night.</summary>
    private const int NightFrom = 45;

    public static bool IsWinter() => UserManager.GetServerTime().Month is 12 or 1;
    public static bool IsNightTime() => UserManager.GetServerTime().Minute > NightFrom;
}
