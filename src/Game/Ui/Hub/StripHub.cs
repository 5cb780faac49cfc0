using Drumroad.Game.App;
using Drumroad.Game.House.Strip;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The main screen over a strip: the top bar, the knights' words, and a clock that lets time pass.</summary>
public abstract partial class StripHub : Component, IMainScreen, IStripHub
{
    private const float SpeechHeight = 96, SpeechShift = 100;
    private const int HomeX = 0;

    protected SceneObject hub = null!;
    protected bool uiOff = true;
    protected float speechDelay;
    private DateTime saveDateTime;

    public int guildLv { get; private set; } = 1;
    /// <summary>The camera's area; 1 is the one under the roof.</summary>
    public int areaIndex { get; protected set; } = 1;

    /// <summary>The template with its widgets; it calls <see cref="Side"/> and <see cref="Frame"/>.</summary>
    protected abstract string HubTemplate { get; }
    protected abstract StripControl script_cha { get; }
    protected abstract StripCamera script_cam { get; }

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
        bt_close = hub.Part("bt_close");
        Press(hub, "bt_close", CloseLastUI);
        Press(hub, "side/bt_menu", SideMenuOn);
        Press(shortCut_side, "bt_fold", SideMenuOn);
        FindCounters();
    }

    protected override void Enabled()
    {
        RefreshCashUI(false);
        RefreshCoinUI(false);
        RefreshGoldUI(false);
        RefreshGuildLevel();
        KnightManager.Instance.CheckEnergyTime(false);
        Signals.PurseChanged += FollowPurse;
        Signals.BreadWon += EmitOn_Bread;
        Signals.BreadEaten += ShowBreadUse;
    }

    protected override void Disabled()
    {
        Signals.PurseChanged -= FollowPurse;
        Signals.BreadWon -= EmitOn_Bread;
        Signals.BreadEaten -= ShowBreadUse;
    }

    protected override void Update()
    {
        UpdateTimeProcess();
        CountSpeech();
        FindCloseButton();
    }

    public virtual void Back()
    {
        if (sideMenuOn) SideMenuOn();
        else GameManager.Instance.ApplicationQuit();
    }

    /// <summary>Hides the controls behind a screen or for a show, and brings them back.</summary>
    public abstract void UnuseUIOff(bool _on);

    public bool IsUiOff() => uiOff;
    public virtual bool IsBattleReady() => false;

    public virtual void SetArea(int _index) => areaIndex = _index;
    public virtual bool TakePress(bool isOnWidget)
    {
        if (isOnWidget) return true;
        ResetSideMenu();
        return UI_Control.Instance.GetOpenUICount() > 0;
    }

    public abstract void HoldPress();

    public void RefreshAreaIndex() => areaIndex = script_cam.GetTargetAreaIndex();
    public void GotoHome() => script_cam.SetPosX_Direct(HomeX, false);

    /// <summary>To the place that the pressed button stands for.</summary>
    public void GotoPoint(Button button) => script_cam.SetPosX_Direct(button.GetComponent<ButtonHelper>()!.index, false);

    public void UpdateTimeProcess()
    {
        // A show or a run that was begun yesterday is finished by yesterday's lists.
        if (!GameManager.Instance.IsInputLocked) GuildManager.Instance.TodayFirstLoginCheck();
        var now = NetTimeUtil.Now;
        if (now.Minute == saveDateTime.Minute && now.Second == saveDateTime.Second) return;
        bool isNewMinute = now.Minute != saveDateTime.Minute;
        saveDateTime = now;
        if (isNewMinute) PassMinute();
        else PassSecond();
    }

    public bool DisplaySpeechOn(string strMsg, float _duration, bool _force)
    {
        if (uiOff && !_force) return false;
        hub.Part<Label>("txt_speech/text").Text = strMsg;
        hub.Part("txt_speech").SetActive(true);
        speechDelay = MathF.Max(_duration, 1);
        return true;
    }

    /// <summary>Turns the bubble's tail to a speaker beside the middle of the picture, or back.</summary>
    public void AimSpeech(Vector2? at)
    {
        var (speech, place) = (hub.Part("txt_speech").SetActive(false), at ?? new(0, SpeechHeight));
        float shift = Math.Clamp(place.X, -SpeechShift, SpeechShift);
        speech.LocalPosition = new(shift, place.Y, 0);
        speech.Part("tail").LocalPosition = speech.Part("tail").LocalPosition with { X = place.X - shift };
    }

    public void DisplaySpeechOff() => speechDelay = 0;

    protected static void Press(SceneObject parent, string path, Action action) => parent.Part<Button>(path).OnClick(action);

    protected virtual void PassSecond()
    {
        GuildManager.Instance.UpdateHeartData();
        Refresh_HeartUI();
    }

    protected virtual void PassMinute() { }

    private void CountSpeech()
    {
        var line = hub.Part("txt_speech");
        if (!line.ActiveSelf) return;
        speechDelay -= Time.Delta;
        if (speechDelay <= 0) line.SetActive(false);
    }
}
