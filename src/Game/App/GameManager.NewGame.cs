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
        Crypto.SetPrefsFloat("controlSensitivity", DEFINE.DEF_CONTROLSENSITIVITY);
        Crypto.SetPrefsInt("show_damage", DEFINE.DEF_SHOW_DAMAGE);
        SceneManager.Instance.InitDefaultData();
    }
}
