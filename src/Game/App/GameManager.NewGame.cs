namespace Drumroad.Game.App;

/// <summary>A player's first steps.</summary>
public sealed partial class GameManager
{
    /// <summary>Makes a new player and tells the tale from its beginning.</summary>
    public void NewStart()
    {
        InitSave();
        MoveScene("Intro", direct: true);
    }

    private static void InitSave()
    {
        Preferences.SetInt("autoTutorial", 0);
        Preferences.SetInt("crossHair", 1);
        Crypto.SetPrefsInt("curChapter", DEFINE.DEF_CURCHAPTER);
        Crypto.SetPrefsInt("curStage", DEFINE.DEF_CURSTAGE);
        Crypto.SetPrefsFloat("controlSensitivity", DEFINE.DEF_CONTROLSENSITIVITY);
        Crypto.SetPrefsInt("show_damage", DEFINE.DEF_SHOW_DAMAGE);
        Crypto.SetPrefsInt("GuildLvUp", DEFINE.DEF_GUILDLVUP);
        SceneManager.Instance.InitDefaultData();
    }
}
