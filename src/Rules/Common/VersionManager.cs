namespace Drumroad.Rules.Common;

/// <summary>Stamps of the data formats that the managers write beside their data.</summary>
public static class VersionManager
{
    public static string GameVersion { get; } = typeof(VersionManager).Assembly.GetName().Version!.ToString(3);

    public static void Save(string key, string stamp) => Crypto.SetPrefsString(key, stamp);
    public static bool Check(string key, string stamp) => Crypto.HasPrefsKey(key) && Crypto.GetPrefsString(key) == stamp;
}
