namespace Drumroad.Tools;

/// <summary>
/// Keeps a tool away from the player's own files: until disposed, the data folder is a temporary one.
/// Comes before anything that asks for that folder.
/// </summary>
internal sealed class ScratchData : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("drumroad-").FullName;

    public ScratchData()
    {
        Environment.SetEnvironmentVariable("DRUMROAD_DATA", folder);
        Environment.SetEnvironmentVariable("DRUMROAD_CLOUD", null);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
