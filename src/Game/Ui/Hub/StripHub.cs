using Drumroad.Game.App;
using Drumroad.Game.House.Strip;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub.Parts;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The main screen over a strip: the top bar, the knights' words, and a clock that lets time pass.</summary>
public abstract partial class StripHub : Component, IMainScreen, IStripHub
{
    private const int HomeX = 0;

    protected SceneObject hub = null!;
    protected TopBar topBar = null!;
    protected SideMenu side = null!;
    protected SignBoard signs = null!;
    protected SpeechBubble speech = null!;
    protected bool uiOff = true;
    private DateTime saveDateTime;

    public int guildLv { get; private set; } = 1;
    /// <summary>The camera's area; 1 is the one under the roof.</summary>
    public int areaIndex { get; protected set; } = 1;

    /// <summary>The template with its widgets; it calls <see cref="SideMenu.Build"/> and <see cref="Frame"/>.</summary>
    protected abstract string HubTemplate { get; }
    protected abstract StripControl strip { get; }
    protected abstract StripCamera view { get; }

    /// <summary>Builds a scene's widgets with this hub and the bars of its shows, and answers their root.</summary>
    internal static SceneObject BuildScreen<THub>() where THub : StripHub, new()
    {
        var ui = UiRoot.Build();
        new SceneObject("screen", ui) { Tag = "ui" }.Add<THub>();
        CinematicShow.Build(ui);
        return ui;
    }

    protected override void Wake()
    {
        hub = Templates.Create(HubTemplate, Object)!;
        (side, speech, signs) = (new(hub.Part("side")), new(hub.Part("txt_speech")), new(this, hub));
        (topBar, keeper) = (new(this, hub), new(strip));
        bt_close = hub.Part("bt_close");
        Press(hub, "bt_close", () => UI_Control.Instance.CloseLastUI());
        // Each lies where the other was.
        Action skip = Dialogs.SkipSecondClick;
        Press(hub, "side/bt_menu", skip + SideMenuOn);
        Press(side.shortCut_side, "bt_fold", skip + SideMenuOn);
    }

    protected override void Enabled()
    {
        topBar.Listen();
        RefreshGuildLevel();
        KnightManager.Instance.CheckEnergyTime(false);
    }

    protected override void Disabled() => topBar.StopListening();

    protected override void Update()
    {
        UpdateTimeProcess();
        speech.Update();
        FindCloseButton();
    }

    public void Back()
    {
        if (strip.IsCinemaOn()) strip.cinematic!.Skip();
        else StepBack();
    }

    /// <summary>The back key outside films.</summary>
    protected virtual void StepBack()
    {
        if (side.sideMenuOn) SideMenuOn();
        else Dialogs.ApplicationQuit();
    }

    /// <summary>Hides the controls behind a screen or for a show, and brings them back.</summary>
    public abstract void UnuseUIOff(bool on);

    public bool IsUiOff() => uiOff;
    public virtual bool IsBattleReady() => false;

    public virtual void SetArea(int index) => areaIndex = index;
    public void HideTopBar(bool on) => topBar.Show(!on);
    public void RefreshCashUI(bool animation) => topBar.RefreshCashUI(animation);
    public virtual void Refresh_HeartUI() => topBar.RefreshBread();

    public virtual void RefreshGuildLevel()
    {
        guildLv = GuildManager.Instance.GetLevel();
        topBar.RefreshLevel();
    }

    public virtual void SideMenuOn()
    {
        side.Toggle();
        RefreshSigns();
    }

    public void ResetSideMenu()
    {
        if (side.sideMenuOn) SideMenuOn();
    }

    public virtual bool TakePress(bool isOnWidget)
    {
        if (isOnWidget) return true;
        ResetSideMenu();
        return UI_Control.Instance.GetOpenUICount() > 0;
    }

    public abstract void HoldPress();

    public void RefreshAreaIndex() => areaIndex = view.GetTargetAreaIndex();
    public void GotoHome() => view.SetPosX_Direct(HomeX, false);

    /// <summary>To the place that the pressed button stands for.</summary>
    public void GotoPoint(Button button) => view.SetPosX_Direct(button.GetComponent<ButtonHelper>()!.index, false);

    public void UpdateTimeProcess()
    {
        // A show or a run that was begun yesterday is finished by yesterday's lists.
        if (!InputLock.IsOn) GuildManager.Instance.TodayFirstLoginCheck();
        var now = NetTimeUtil.Now;
        if (now.Minute == saveDateTime.Minute && now.Second == saveDateTime.Second) return;
        bool isNewMinute = now.Minute != saveDateTime.Minute;
        saveDateTime = now;
        if (isNewMinute) PassMinute();
        else PassSecond();
    }

    public bool DisplaySpeechOn(string text, float duration, bool force)
    {
        if (uiOff && !force) return false;
        speech.Show(text, duration);
        return true;
    }

    public void AimSpeech(Vector2? at) => speech.Aim(at);

    public void DisplaySpeechOff() => speech.End();

    protected static void Press(SceneObject parent, string path, Action action) => parent.Part<Button>(path).OnClick(action);

    protected virtual void PassSecond()
    {
        GuildManager.Instance.UpdateHeartData();
        Refresh_HeartUI();
    }

    protected virtual void PassMinute() { }

    /// <summary>Signs stand only over a place that can be used: not in a film, nor for a rider.</summary>
    protected void RefreshSigns() => signs.Show(!uiOff && !side.sideMenuOn && KnightManager.Instance.GetRideKnightCode() == 0);
}
