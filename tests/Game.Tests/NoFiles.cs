using System.Runtime.CompilerServices;

namespace Drumroad.Game.Tests;

internal static class NoFiles
{
    /// <summary>Tests start without the player's files and leave none.</summary>
    [ModuleInitializer]
    internal static void Begin()
    {
        Environment.SetEnvironmentVariable("DRUMROAD_DATA", Path.Combine(Path.GetTempPath(), $"drumroad-tests-{Environment.ProcessId}"));
        Environment.SetEnvironmentVariable("DRUMROAD_CLOUD", null);
        Stores.MoveTo(null);
    }
}
