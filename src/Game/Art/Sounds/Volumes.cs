namespace Drumroad.Game.Art.Sounds;

/// <summary>How loud the player wants things, from 0 to 1.</summary>
public static class Volumes
{
    private const float UsualMusic = 0.4f;

    public static float Music
    {
        get => Preferences.GetFloat("volume_bgm", UsualMusic);
        set => Keep("volume_bgm", value);
    }

    public static float Effects
    {
        get => Preferences.GetFloat("volume_sfx", DEFINE.DEF_VOLUME_SFX);
        set => Keep("volume_sfx", value);
    }

    public static float Voices
    {
        get => Preferences.GetFloat("volume_voice", DEFINE.DEF_VOLUME_SFX);
        set => Keep("volume_voice", value);
    }

    /// <summary>Kept plainly and among the enciphered options; the plain value counts.</summary>
    private static void Keep(string key, float value)
    {
        Preferences.SetFloat(key, value);
        Crypto.SetPrefsFloat(key, value);
    }
}
