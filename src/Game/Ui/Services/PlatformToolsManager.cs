namespace Drumroad.Game.Ui.Services;

/// <summary>Small things that the game asks of the computer.</summary>
public static class PlatformToolsManager
{
    /// <summary>A new one at every call.</summary>
    public static string GetDeviceUUID() => Guid.NewGuid().ToString().ToUpperInvariant();

    /// <summary>A desktop keeps no list of games to ask.</summary>
    public static bool IsAppInstalled(string package) => false;
}
