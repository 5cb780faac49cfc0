namespace Drumroad.Game.App;

/// <summary>Stamps of the data formats that the managers write beside their data.</summary>
public static class VersionManager
{
    public static void Save(string key, string stamp) => Crypto.SetPrefsString(key, stamp);
    public static bool Check(string key, string stamp) => Crypto.HasPrefsKey(key) && Crypto.GetPrefsString(key) == stamp;
}
