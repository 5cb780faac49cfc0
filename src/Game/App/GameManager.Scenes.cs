using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.App;

/// <summary>Scene changes behind the loading screen, and the interface's root and camera of the scene.</summary>
public sealed partial class GameManager
{
    private const int Tips = 10;

    private SceneObject? uiRoot;
    private UiCamera? guiCam;
    private LoadingScreen? loadingScreen;

    /// <summary>From an accepted change until the new scene's main screen has started.</summary>
    public bool loadSceneOn { get; private set; }
    public string nextSceneName { get; private set; } = "House";
    public string txt_tip { get; private set; } = "";

    private LoadingScreen Loading =>
        loadingScreen.IsAlive() ? loadingScreen : loadingScreen = Templates.Create("loadingObj", Object)!.GetComponent<LoadingScreen>()!;

    /// <summary>Changes to another scene, behind the loading screen or at once. A change that runs already refuses a second.</summary>
    public void MoveScene(string name, bool direct = false)
    {
        if (loadSceneOn || !SceneManager.Instance.StartScene(SceneManager.GetSceneType(name))) return;
        // Set first: what hears of its closing can raise no box and choose no other scene.
        loadSceneOn = true;
        ClosePopup();
        UI_Control.Instance.CloseAllUI();
        DisableInput(true);
        nextSceneName = name;
        txt_tip = PickTip(name);
        StartRoutine(Change(direct));
    }

    /// <summary>The main screen of every scene calls this once when it has started.</summary>
    public void LoadSceneFinish()
    {
        loadSceneOn = false;
        if (Loading.IsCovering) StartRoutine(Arrive());
    }

    public string GetTip() => Localization.Get(txt_tip);

    /// <summary>The object that all widgets of the scene hang below.</summary>
    public SceneObject? GetRootUI() => uiRoot.IsAlive() ? uiRoot : uiRoot = World.FindTag("pack_ui");
    public UiCamera? GetCamUI() => guiCam.IsAlive() ? guiCam : guiCam = GetRootUI()?.Child(0)?.GetComponent<UiCamera>();

    public void SetUIcamLayer(int layer)
    {
        if (GetCamUI() is { } camera) camera.Depth = layer;
    }

    /// <summary>Back to the title with everything read anew, while another save takes the place of this one.</summary>
    public void RestartApp(Store save)
    {
        UI_Control.Instance.CloseAllUI();
        // What still lives on the old save must neither miss it nor write it.
        foreach (var root in World.Roots.Where(root => !root.Survives).ToArray()) root.SetActive(false);
        SceneManager.Instance.ClearData();
        SavedGame.Exchange(save);
        ReadPlayTime();
        MoveScene("Login", direct: true);
    }

    public void LogOut()
    {
        UserManager.Instance.Clear();
        MoveScene("Login");
    }

    private static string PickTip(string scene)
    {
        var key = $"tip_{scene}_{Chance.Range(0, Tips)}";
        return Localization.Has(key) ? key : $"tip_House_{Chance.Range(0, Tips)}";
    }

    /// <summary>What the old scene and the new one's first picture leave behind goes while nobody is watching.</summary>
    private IEnumerator Arrive()
    {
        yield return Wait.EndOfFrame;
        Memory.Tidy();
        if (!loadSceneOn) yield return Loading.Uncover();
    }

    private IEnumerator Change(bool direct)
    {
        World.FindComponent<GetVolmue>()?.StopBgm();
        if (!direct)
        {
            yield return Loading.Cover(GetTip());
            StopFilming();
        }
        SceneCache.LetGo();
        var load = World.LoadSceneInSteps(nextSceneName);
        while (!load.IsReady)
        {
            Loading.Progress = load.Progress;
            yield return null;
        }
        Loading.Progress = 1;
        UI_Control.Instance.ClearData();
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
}
