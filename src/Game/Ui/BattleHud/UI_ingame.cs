/*
 * Ties the battle's display together: it holds the mode, the knights and the flags that the other
 * members consult. Wake looks up the knights and the stored settings, SetGameMode chooses the mode
 * and arranges the widgets by its style, and StageStart begins the lesson that is due. After that,
 * Update runs the danger display, the dodge gauges and the pause for an unwatched window, while
 * LateUpdate places the speech bubble.
 */
using Drumroad.Game.App;
using Drumroad.Game.Battle.Modes;
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>The display of a battle: it shows what the battle tells it, and hands the player's clicks to the knights.</summary>
public sealed partial class UI_ingame : Component, IMainScreen, IBattleDisplay
{
    private Cha_Control? knights;
    private int gameMode;
    private BattleMode mode = new();
    private bool finishStage;
    /// <summary>
    /// Remembers that the player looked away while the options could not be opened.
    /// </summary>
    private bool owesPause;

    public bool HasOpenScreen => UI_Control.Instance.GetOpenUICount() > 0;

    private bool IsScreenOpen => HasOpenScreen || Dialogs.IsPopupOn();
    private HudStyle Style => mode.Hud;

    /// <summary>
    /// Meant to run once for each display: a second call would shift the score again and create
    /// another charge gauge.
    /// </summary>
    public void SetGameMode(int gameMode)
    {
        (this.gameMode, mode) = (gameMode, BattleModes.Of(gameMode));
        txt_combo.Part<Label>("caption").Say(Style.ShowsScore ? "score" : "combo");
        if (Style.ShowsScore) txt_combo.LocalPosition += scoreShift;
        set_stones.SetActive(Style.ShowsScore);
        txt_coin.Object.Parent!.SetActive(Style.ShowsGold);
        starGrade.SetActive(mode.HasStars);
        set_top.Part("bt_option").SetActive(!mode.IsLesson);
        if (Style.ChargeGauge is { } gauge) gauge_npc = Templates.Create(gauge, set_top)!.Part<ProgressBar>("gauge");
        if (Style.HasAutoSwitch) JudgeAutoSkill();
    }

    /// <summary>The intro is over: the lesson of the stage begins.</summary>
    public void StageStart()
    {
        var lessons = AssetManager.Instance.Tutorial;
        int lesson = mode.IsLesson ? TutorialStep.Steer : Tutorial.Instance.BattleStep;
        // A negative step means that no lesson is due, and it must be tested before it is used as
        // an index. A step without a row is passed over too.
        if (lesson >= 0 && lessons[lesson] is { } row)
        {
            tutorialIndex = lesson;
            tutoStageOn = false;
            knights?.TutorialStart(row._etc);
            Tutorial.Instance.CompleteTutorialIndex();
        }
        if (StageManager.Instance.GetRepeatMode()) StartRoutine(CountRepeatTime());
    }

    /// <summary>Settings, unless the game must not be interrupted now.</summary>
    public void UIOn_Option()
    {
        if (finishStage || stopTime || mode.IsLesson || knights?.IsFinishStage() == true) return;
        UI_Control.Instance.StartUI(eGUISetID.OptionInfo);
    }

    public void Back() => UIOn_Option();

    protected override void Wake()
    {
        tutorialIndex = Tutorial.Instance.BattleStep;
        knights = World.FindTag<Cha_Control>("Player");
        showDamage = Crypto.GetPrefsInt("show_damage", DEFINE.DEF_SHOW_DAMAGE) > 0;
    }

    protected override void Start()
    {
        GameManager.Instance.LoadSceneFinish();
        GuildManager.Instance.CheckDailyBreadPush();
    }

    protected override void Update()
    {
        ShowDanger();
        CountDodges();
        PauseUnwatched();
    }

    protected override void LateUpdate() => KeepBubbleInside();

    /// <summary>Whoever turns to another window finds the battle paused when they come back. An intro or an ultimate ends first.</summary>
    private void PauseUnwatched()
    {
        // The debt outlives the player's return. If they look away during an ultimate, UIOn_Option
        // refuses because of stopTime and is asked again in each frame; once the options are open,
        // IsScreenOpen clears the debt. A mode on the real clock never owes a pause.
        owesPause = (owesPause || !Screen.IsWatched) && mode.Time.Gauge != TimeGauge.RealClock && !IsScreenOpen;
        if (owesPause && !GameManager.Instance.loadSceneOn) UIOn_Option();
    }
}
