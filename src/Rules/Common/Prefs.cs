namespace Drumroad.Rules.Common;

public enum PrefsKeys { isFirstPlay, userSuppotUUID, is_GDPR_EU_Country, isAgreeGDPR }

/// <summary>A few settings that travel with the save file, each under its member's name.</summary>
public static class Prefs
{
    public static string GetString(PrefsKeys key, string defaultValue) => SaveFile.GetText(key.ToString(), defaultValue);
    public static bool GetBoolean(PrefsKeys key, bool defaultValue) => SaveFile.GetBool(key.ToString(), defaultValue);

    public static void SetString(PrefsKeys key, string value) => SaveFile.SetText(key.ToString(), value);
    public static void SetBoolean(PrefsKeys key, bool value) => SaveFile.SetBool(key.ToString(), value);
}
