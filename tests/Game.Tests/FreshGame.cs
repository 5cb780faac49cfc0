using Drumroad.Game.App;

namespace Drumroad.Game.Tests;

/// <summary>
/// Each test begins as the game does on a new device: no files, no managers, an empty world, nothing touched.
/// The clock stands until the test moves it, and random draws repeat.
/// </summary>
public abstract class FreshGame : IDisposable
{
    protected sealed class Hands : IGameClock
    {
        public long Now { get; set; } = 1_800_000_000_000;
    }

    protected Hands Clock { get; } = new();
    protected static World World => World.Current;

    static FreshGame()
    {
        Templates.Register(typeof(GameManager).Assembly);
        World.RegisterScenes(typeof(GameManager).Assembly);
    }

    protected FreshGame()
    {
        _ = new World();
        Stores.MoveTo(null);
        Singletons.Renew();
        GameClock.Current = Clock;
        SystemLocale.Name = "";
        Fonts.AsksSystem = true;
        Screen.Resize(800, 1280);
        Input.Feed(default, false);
        Chance.Seed(1);
    }

    /// <summary>For what a test itself has begun to listen to.</summary>
    public virtual void Dispose() => GC.SuppressFinalize(this);

    protected void Run(float seconds)
    {
        for (float t = 0; t < seconds; t += 1 / 60f) World.Step();
    }

    /// <summary>The player's knight of a job; one who is missing joins for nothing.</summary>
    protected static KnightPlayer KnightOf(int job)
    {
        var roster = KnightManager.Instance;
        int code = AssetManager.Instance.KnightList.FindJob(job)!._code;
        if (!roster.IsExistJob(job)) roster.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, code));
        return roster.FindJob(job)!;
    }
}
