namespace Drumroad.Game.App;

/// <summary>The application object: it changes the scenes and outlives them. What else lives as long hangs on it, put there by its template.</summary>
public sealed class GameManager : Component
{
    private const int Tips = 10;

    private static GameManager? s_instance;

    private ICurtain? curtain;

    public static GameManager Instance
    {
        get
        {
            if (s_instance.IsAlive() && s_instance.World == World.Current) return s_instance;
            return s_instance = Templates.Create("GameManager")!.GetComponent<GameManager>()!;
        }
    }

    /// <summary>From an accepted change until the new scene's main screen has started.</summary>
    public bool loadSceneOn { get; private set; }
    public string nextSceneName { get; private set; } = "House";

    private ICurtain Curtain => curtain ??= Templates.Create("loadingObj", Object)!.GetComponent<ICurtain>()!;

    protected override void Wake()
    {
        LanguageFonts.Follow();
        Localization.Changed += LanguageFonts.Follow;
        StageManager.SceneWanted += MoveTo;
    }

    protected override void Destroyed()
    {
        Localization.Changed -= LanguageFonts.Follow;
        StageManager.SceneWanted -= MoveTo;
    }

    /// <summary>Changes to another scene, behind the loading screen or at once. A change that runs already refuses a second.</summary>
    public void MoveScene(string name, bool direct = false)
    {
        if (loadSceneOn || !SceneManager.Instance.StartScene(SceneManager.GetSceneType(name))) return;
        // Set first: what hears of its closing can raise no box and choose no other scene.
        loadSceneOn = true;
        nextSceneName = name;
        string tip = PickTip(name);
        Curtain.ClearStage();
        StartRoutine(Change(tip, direct));
    }

    /// <summary>The main screen of every scene calls this once when it has started.</summary>
    public void LoadSceneFinish()
    {
        loadSceneOn = false;
        if (Curtain.IsCovering) StartRoutine(Arrive());
    }

    /// <summary>Makes a new player and tells the tale from its beginning.</summary>
    public void NewStart()
    {
        InitSave();
        MoveScene("Intro", direct: true);
    }

    /// <summary>Back to the title with everything read anew, while another save takes the place of this one.</summary>
    public void RestartApp(Store save)
    {
        Curtain.ClearStage();
        // What still lives on the old save must neither miss it nor write it.
        foreach (var root in World.Roots.Where(root => !root.Survives).ToArray()) root.SetActive(false);
        SceneManager.Instance.ClearData();
        SavedGame.Exchange(save);
        MoveScene("Login", direct: true);
    }

    public void LogOut()
    {
        UserManager.Instance.Clear();
        MoveScene("Login");
    }

    private static void InitSave()
    {
        Preferences.SetInt("autoTutorial", 0);
        Preferences.SetInt("crossHair", 1);
        Crypto.SetPrefsFloat("controlSensitivity", DEFINE.DEF_CONTROLSENSITIVITY);
        Crypto.SetPrefsInt("show_damage", DEFINE.DEF_SHOW_DAMAGE);
        SceneManager.Instance.InitDefaultData();
    }

    private void MoveTo(string scene) => MoveScene(scene);

    private static string PickTip(string scene)
    {
        string key = $"tip_{scene}_{Chance.Range(0, Tips)}";
        return Localization.Get(Localization.Has(key) ? key : $"tip_House_{Chance.Range(0, Tips)}");
    }

    private IEnumerator Change(string tip, bool direct)
    {
        World.FindComponent<GetVolmue>()?.StopBgm();
        if (!direct)
        {
            yield return Curtain.Cover(tip);
            StopFilming();
        }
        SceneCache.LetGo();
        var load = World.LoadSceneInSteps(nextSceneName);
        while (!load.IsReady)
        {
            Curtain.Progress = load.Progress;
            yield return null;
        }
        Curtain.Progress = 1;
        Curtain.LetGo();
        yield return null;
        load.Release();
    }

    /// <summary>Nobody sees the old scene behind the curtain, and drawing it would hold up the new one.</summary>
    private void StopFilming()
    {
        foreach (var root in World.Roots.Where(root => !root.Survives))
        {
            foreach (var camera in root.GetComponentsBelow<Camera>()) camera.IsOn = false;
            foreach (var camera in root.GetComponentsBelow<UiCamera>()) camera.IsOn = false;
        }
    }

    /// <summary>What the old scene and the new one's first picture leave behind goes while nobody is watching.</summary>
    private IEnumerator Arrive()
    {
        yield return Wait.EndOfFrame;
        Memory.Tidy();
        if (!loadSceneOn) yield return Curtain.Uncover();
    }
}
