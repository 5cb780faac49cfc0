namespace Drumroad.Game.Ui.Services;

/// <summary>A file in a folder. A folder that is synchronised carries the game to another computer, and may be slow.</summary>
public sealed class FolderCloud(string folder) : ICloud
{
    private const string FILE_NAME = "SaveFile.dat";

    private readonly string file = Path.Combine(folder, FILE_NAME);

    public FolderCloud() : this(Environment.GetEnvironmentVariable("DRUMROAD_CLOUD") is { Length: > 0 } named ? named : Folders.Data) { }

    public Task<byte[]?> Read() => Task.Run(() => FMUtil.ReadFile(file));
    public Task<bool> Write(byte[] copy) => Task.Run(() => FMUtil.WriteFile(copy, file));
}
