namespace Drumroad.Game.App;

/// <summary>A player's first steps.</summary>
public sealed partial class GameManager
{
    private const float HalfWay = 0.5f;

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
        Crypto.SetPrefsInt("curChapter", 1);
        Crypto.SetPrefsInt("curStage", 1);
        Crypto.SetPrefsFloat("controlSensitivity", HalfWay);
        Crypto.SetPrefsInt("show_damage", 1);
        Crypto.SetPrefsInt("GuildLvUp", 0);
        SceneManager.Instance.InitDefaultData();
    }
}
