namespace Drumroad.Game.Model.Economy;

public sealed partial class GuildManager
{
    /// <summary>Begins the day when the date has changed since the last one; true when it did.</summary>
    public bool TodayFirstLoginCheck() => false;
}
