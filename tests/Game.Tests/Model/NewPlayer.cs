using Drumroad.Engine.Platform;
using Drumroad.Engine.Storage;
using Drumroad.Game.Model;

namespace Drumroad.Game.Tests.Model;

/// <summary>Each test begins with a new player, without files, on a clock that stands until the test moves it.</summary>
public abstract class NewPlayer : IDisposable
{
    protected sealed class Hands : IGameClock
    {
        public long Now { get; set; } = 1_800_000_000_000;
    }

    private readonly IGameClock wall = GameClock.Current;

    protected Hands Clock { get; } = new();

    protected NewPlayer()
    {
        GameClock.Current = Clock;
        Stores.MoveTo(null);
        PlayerState.BeginNew();
    }

    public virtual void Dispose()
    {
        PlayerState.Clear();
        GameClock.Current = wall;
        GC.SuppressFinalize(this);
    }

    /// <summary>Back to the title and into the game again.</summary>
    protected static void Reload()
    {
        PlayerState.Clear();
        PlayerState.Load();
    }
}
