namespace Drumroad.Game.Ui.Services;

/// <summary>Who keeps the one copy of the save away from the game.</summary>
public interface ICloud
{
    /// <summary>Null when there is none, or it cannot be read.</summary>
    Task<byte[]?> Read();

    /// <summary>False when the copy before it still stands.</summary>
    Task<bool> Write(byte[] copy);
}
