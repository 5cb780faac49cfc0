namespace Drumroad.Game.Tests.Model;

/// <summary>Each test begins with a new player.</summary>
public abstract class NewPlayer : FreshGame
{
    protected NewPlayer() => PlayerState.BeginNew();

    /// <summary>Back to the title and into the game again.</summary>
    protected static void Reload()
    {
        PlayerState.Clear();
        PlayerState.Load();
    }

    protected void SetClock(string time) => Clock.Now = NetTimeUtil.TimestampFromDateTime(DateTime.Parse(time));
}
