using Drumroad.Game.App;

namespace Drumroad.Trial;

/// <summary>The whole game without a window and without files, stepped by hand as fast as the machine allows.</summary>
public sealed class Playground : IGameClock, IDisposable
{
    public const float Frame = 1 / 60f;
    private const long Start = 1_800_000_000_000;
    private const float LongestLoad = 60;

    private readonly IGameClock usual = GameClock.Current;
    private double played;

    /// <summary>The clock of the game runs with its frames.</summary>
    public long Now => Start + (long)(played * 1000);
    public static World World => World.Current;

    public Playground(int seed)
    {
        Stores.MoveTo(null);
        Templates.Register(typeof(GameManager).Assembly);
        World.RegisterScenes(typeof(GameManager).Assembly);
        Screen.Resize(800, 1280);
        Chance.Seed(seed);
        GameClock.Current = this;
        Begin();
    }

    public void Dispose()
    {
        End();
        GameClock.Current = usual;
        _ = new World();
    }

    /// <summary>Leaves the game and starts it again. What was saved is still there.</summary>
    public void Restart()
    {
        End();
        Begin();
    }

    public void Step(float seconds = Frame)
    {
        played += seconds;
        World.Step(seconds);
    }

    /// <summary>The game lies switched off for so long.</summary>
    public void Sleep(TimeSpan time) => played += time.TotalSeconds;

    /// <summary>Plays on until a scene change has ended.</summary>
    public void FinishLoading()
    {
        double start = played;
        while (GameManager.Instance.loadSceneOn)
        {
            if (played - start > LongestLoad) throw new TimeoutException($"\"{GameManager.Instance.nextSceneName}\" does not start.");
            Step();
        }
    }

    private static void Begin()
    {
        Singletons.Renew();
        _ = new World { LoadsAtOnce = true };
        _ = GameManager.Instance;
    }

    private static void End()
    {
        Input.Feed(default, false);
        PlayerState.Clear();
        foreach (var root in World.Roots) root.Destroy();
        World.Step(0);
    }
}
