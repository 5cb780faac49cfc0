using System.Diagnostics;
using Drumroad.Engine;
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Storage;
using Drumroad.Game.App;
using Drumroad.Game.Model;

namespace Drumroad.Trial;

/// <summary>The whole game without a window and without files, stepped by hand as fast as the machine allows.</summary>
public sealed class Playground : IGameClock, IDisposable
{
    public const float Frame = 1 / 60f;
    private const long Start = 1_800_000_000_000;
    private static readonly TimeSpan longestLoad = TimeSpan.FromMinutes(1);

    private readonly IGameClock usual = GameClock.Current;

    public World World { get; }
    /// <summary>The clock of the game runs with its frames.</summary>
    public long Now => Start + (long)(Time.RealNow * 1000);

    public Playground(int seed)
    {
        Stores.MoveTo(null);
        Singletons.Renew();
        Templates.Register(typeof(GameManager).Assembly);
        World.RegisterScenes(typeof(GameManager).Assembly);
        Screen.Resize(800, 1280);
        Chance.Seed(seed);
        World = new();
        GameClock.Current = this;
        _ = GameManager.Instance;
    }

    public void Dispose()
    {
        Input.Feed(default, false);
        GameManager.Instance.Object.Destroy();
        World.Step();
        GameClock.Current = usual;
        PlayerState.Clear();
        _ = new World();
    }

    public void Step() => World.Step(Frame);

    public void Run(float seconds)
    {
        for (float passed = 0; passed < seconds; passed += Frame) Step();
    }

    /// <summary>Waits while a scene change runs. Models are made in real time, so this takes care not to fly through hours meanwhile.</summary>
    public void FinishLoading()
    {
        long start = Stopwatch.GetTimestamp();
        while (GameManager.Instance.loadSceneOn)
        {
            if (Stopwatch.GetElapsedTime(start) > longestLoad) throw new TimeoutException($"\"{GameManager.Instance.nextSceneName}\" does not start.");
            Step();
            Thread.Sleep(1);
        }
    }
}
