namespace Drumroad.Game.Ui.Services;

/// <summary>Who signs the player in, for achievements and the cloud copy.</summary>
public interface IPlatforms
{
    bool IsLogin { get; }

    /// <summary><paramref name="callback"/> hears on the game's thread whether it worked.</summary>
    void login(Action<bool> callback);
}

/// <summary>Whoever sits at this computer is signed in.</summary>
public sealed class LocalPlayer : IPlatforms
{
    public bool IsLogin => true;

    public void login(Action<bool> callback) => callback(true);
}
