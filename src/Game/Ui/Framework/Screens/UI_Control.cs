using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Framework.Screens;

/// <summary>
/// Opens and closes the screens of <see cref="ScreenTable"/>. A screen is built when a scene first wants it
/// and then only hidden; beyond a few, the oldest closed ones go.
/// </summary>
public sealed partial class UI_Control(Func<string, SceneObject, SceneObject?> make) : Singleton<UI_Control>
{
    private const int MostKept = 6;
    private const float PopSize = 1.05f, PopTime = 0.1f;

    private readonly List<BaseTwinUIData> registered = [];
    private readonly List<eGUISetID> open = [];
    private bool isClosingAll;

    public UI_Control() : this(Templates.Create) { }

    public int GetOpenUICount() => open.Count;
    public bool IsOpenUI(eGUISetID id) => open.Contains(id);
    /// <summary>The root of a screen that is built, open or not.</summary>
    public SceneObject? GetUIObj(eGUISetID id) => Find(id)?.transUI;
    /// <summary>The component of a screen, while that is open.</summary>
    public T? OpenScreen<T>(eGUISetID id) where T : class => IsOpenUI(id) ? GetUIObj(id)?.GetComponent<T>() : null;

    /// <summary>The screen that was opened last and still is.</summary>
    public SceneObject? FrontUI => open.Count > 0 ? GetUIObj(open[^1]) : null;

    /// <summary>Opens a screen and returns its root; null when it was refused.</summary>
    public SceneObject? StartUI(eGUISetID id) => Open(id, null);

    /// <summary>The same, and lets the screen's component prepare itself before it is seen.</summary>
    public T? StartUI<T>(eGUISetID id, Action<T>? prepare = null) where T : Component =>
        Open(id, root => prepare?.Invoke(root.GetComponent<T>()!)) is null ? null : GetUIObj(id)!.GetComponent<T>();

    /// <summary>False when it was not open.</summary>
    public bool CloseUI(eGUISetID id)
    {
        if (Find(id) is not { bOpenUI: true } screen) return false;
        screen.bOpenUI = false;
        open.Remove(id);
        changedIn = Time.Frame;
        EndClick();
        Tell(screen, screen.Entry.OnClose);
        screen.transUI.SetActive(false);
        TellClosed();
        return true;
    }

    /// <summary>The back key. False when nothing was open.</summary>
    public bool CloseLastUI()
    {
        Sweep();
        if (open.Count == 0) return false;
        if (open.Select(id => GetUIObj(id)!.GetComponent<IBackKey>()).FirstOrDefault(s => s is not null) is { } stepwise) stepwise.Back();
        else if (Find(open[^1])!.Entry.Layer != eGUILayer.Fix) CloseUI(open[^1]);
        return true;
    }

    /// <summary>Whatever the screens do when they close, nothing is open afterwards.</summary>
    public void CloseAllUI()
    {
        isClosingAll = true;
        try
        {
            CloseWhere(_ => true);
        }
        finally
        {
            isClosingAll = false;
        }
    }

    /// <summary>Forgets all screens: their scene is about to end.</summary>
    public void ClearData()
    {
        registered.Clear();
        open.Clear();
    }

    /// <summary>Throws the closed screens away: they are built anew when they are next wanted.</summary>
    public void DropClosed()
    {
        foreach (var screen in registered.Where(s => WithDependants(s).All(d => !d.bOpenUI)).ToArray()) Drop(screen);
    }

    private SceneObject? Open(eGUISetID id, Action<SceneObject>? prepare)
    {
        if (isClosingAll || ScreenTable.Find(id) is not { } entry) return null;
        ScreenEvents.Count(id);
        Sweep();
        if (IsRefused(entry))
        {
            Dialogs.SimpleError("errorMsg_601");
            return null;
        }
        if ((Find(id) ?? Build(entry)) is not { } screen) return null;
        prepare?.Invoke(screen.transUI);
        if (entry.IsSteady && screen.bOpenUI) Tell(screen, entry.OnOpen);
        else Show(screen);
        return screen.transUI;
    }

    /// <summary>A step of the tutorial lets only its own screen open; settings and presents are always free.</summary>
    private static bool IsRefused(ScreenEntry entry)
    {
        int allowed = Tutorial.Instance.OnlyOpenUI();
        return allowed >= 1 && entry.Layer == eGUILayer.Main1 && (int)entry.Id != allowed
            && entry.Id is not (eGUISetID.OptionInfo or eGUISetID.Present);
    }

    private void Show(BaseTwinUIData screen)
    {
        screen.IsAwaited = true;
        // One that closes may open another, which has to go as well.
        for (int pass = 0; pass < 2 && screen.Entry.Layer > eGUILayer.None; pass++)
            CloseWhere(other => other != screen && other.Entry.Layer >= screen.Entry.Layer);
        screen.IsAwaited = false;
        TellOpening(screen);
        screen.transUI.LocalScale = Vector3.One;
        if (screen.transUI.GetComponent<Panel>() is { } panel) panel.Alpha = 1;
        if (!screen.bOpenUI)
        {
            open.Add(screen.Id);
            EndClick();
        }
        changedIn = Time.Frame;
        screen.bOpenUI = true;
        screen.transUI.SetSibling(int.MaxValue);
        screen.transUI.SetActive(true);
        Tell(screen, screen.Entry.OnOpen);
        if (screen.Entry.Appears != eTwinUI_Type.Active) ScaleTweenUI(screen.transUI);
    }

    /// <summary>One pulse of a screen that has just opened.</summary>
    private static void ScaleTweenUI(SceneObject screen)
    {
        var pulse = screen.GetOrAdd<TweenScale>();
        (pulse.From, pulse.To, pulse.Duration) = (Vector3.One, new(PopSize), PopTime);
        pulse.Ease = passed => MathF.Sin(passed * MathF.PI);
        pulse.Restart();
    }

    private BaseTwinUIData? Build(ScreenEntry entry)
    {
        if (UiRoot.GetRootUI() is not { } parent || make(entry.Template, parent) is not { } root) return null;
        root.SetActive(false);
        if (root.FindDeep("bt_close")?.GetComponent<Button>() is { } close) close.OnClick(() => CloseUI(entry.Id));
        var screen = new BaseTwinUIData(entry, root);
        registered.Add(screen);
        if (registered.Count > MostKept) Evict();
        return screen;
    }

    /// <summary>The first closed screen after the oldest goes, with those that it acts for. The newest stays: it is about to open.</summary>
    private void Evict()
    {
        bool MayGo(BaseTwinUIData s) => s.Id != eGUISetID.Popup_Detail && WithDependants(s).All(d => !d.bOpenUI && !d.IsAwaited && d != registered[^1]);
        var leaving = registered.Skip(1).SkipLast(1).FirstOrDefault(MayGo);
        if (leaving is null) return;
        foreach (var screen in WithDependants(leaving).ToArray()) Drop(screen);
    }

    private void Drop(BaseTwinUIData screen)
    {
        registered.Remove(screen);
        screen.transUI.Destroy();
    }

    private IEnumerable<BaseTwinUIData> WithDependants(BaseTwinUIData screen) => registered.Where(s => s == screen || s.Entry.Owner == screen.Id);

    // Screens open and close others while they hear that they do, so every walk takes a copy.
    private void CloseWhere(Func<BaseTwinUIData, bool> isMeant)
    {
        foreach (var screen in registered.ToArray())
            if (screen.bOpenUI && isMeant(screen)) CloseUI(screen.Id);
    }

    private BaseTwinUIData? Find(eGUISetID id) => registered.Find(s => s.Id == id && s.transUI.IsAlive());

    /// <summary>Forgets what others have destroyed.</summary>
    private void Sweep()
    {
        registered.RemoveAll(s => !s.transUI.IsAlive());
        open.RemoveAll(id => Find(id) is null);
    }

    private void Tell(BaseTwinUIData screen, string call)
    {
        if (call == "") return;
        screen.transUI.OfferMessage(call);
        GetUIObj(screen.Entry.Owner)?.OfferMessage(call);
    }
}
