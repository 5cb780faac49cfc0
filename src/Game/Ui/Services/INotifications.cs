namespace Drumroad.Game.Ui.Services;

/// <summary>Who reminds the player while the game is closed.</summary>
public interface INotifications
{
    /// <summary>Takes the place of an earlier one with that id.</summary>
    void Schedule(int id, DateTime time, string title, string text);
    void Cancel(int id);
    void CancelAll();
}

/// <summary>Accepts and drops: a closed game leaves the desktop alone.</summary>
public sealed class NoNotifications : INotifications
{
    public void Schedule(int id, DateTime time, string title, string text) { }
    public void Cancel(int id) { }
    public void CancelAll() { }
}
