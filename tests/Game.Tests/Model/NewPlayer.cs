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

    /// <summary>Raises the player to where a step of the tutorial waits, with those before it behind them.</summary>
    protected static void BeginLesson(int step)
    {
        int wanted = AssetManager.Instance.Tutorial[step]!._con_guildLv;
        for (int level = GuildManager.Instance.GetLevel() + 1; level <= wanted; level++) GuildManager.Instance.SetLevel(level);
        Tutorial.Instance.FinishedSteps = (1 << step) - 1;
    }

    protected void SetClock(string time) => Clock.Now = NetTimeUtil.TimestampFromDateTime(DateTime.Parse(time));
}
