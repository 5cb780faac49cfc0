namespace Drumroad.Rules.Model;

/// <summary>
/// The save as a copy that can travel. The team, the nickname and running potions are kept among the enciphered preferences,
/// so a copy carries those inside it, and they are unpacked where it arrives.
/// </summary>
public static partial class SavedGame
{
    private const string PlayTimeKey = "playTime";
    private const string Carried = "carried/";
    private const string BackupName = "beforeLoad";

    /// <summary>Enciphered as well, but they belong to the computer.</summary>
    private static readonly string[] options = ["volume_bgm", "volume_sfx", "volume_voice", "controlSensitivity", "show_damage"];

    /// <summary>In steps of ten seconds.</summary>
    public static long PlayTime
    {
        get => PlayTimeOf(SaveFile);
        set => SaveFile.SetLong(PlayTimeKey, value);
    }

    public static long PlayTimeOf(Store save) => save.GetLong(PlayTimeKey);

    public static byte[] Pack()
    {
        var copy = Store.From(SaveFile.ToBytes())!;
        foreach (string key in PlayerPreferences()) copy.SetText(Carried + key, Preferences.GetText(key));
        return copy.ToBytes();
    }

    /// <summary>Keeps the game that a copy is about to replace; false when the disk refuses it.</summary>
    public static bool BackUp()
    {
        var backup = Named(BackupName);
        return backup.Replace(Pack()) && backup.Flush();
    }

    /// <summary>Only while nothing is loaded. The title unpacks the rest.</summary>
    public static void Exchange(Store copy)
    {
        SaveFile.Replace(copy.ToBytes());
        SaveFile.Flush();
    }

    /// <summary>What was carried leaves the save only when it is safe on the disk, so a game that ends in between does it again.</summary>
    public static void Unpack()
    {
        string[] carried = [.. SaveFile.Keys.Where(key => key.StartsWith(Carried, StringComparison.Ordinal))];
        if (carried.Length == 0 || State != SaveState.Sound) return;
        foreach (string key in PlayerPreferences()) Preferences.Delete(key);
        foreach (string key in carried) Preferences.SetText(key[Carried.Length..], SaveFile.GetText(key));
        if (!Flush()) return;
        foreach (string key in carried) SaveFile.Delete(key);
    }

    private static string[] PlayerPreferences() =>
        [.. Preferences.Keys.Where(key => key.StartsWith(Crypto.GetPrefsKey(""), StringComparison.Ordinal)).Except(options.Select(Crypto.GetPrefsKey))];
}
