using Drumroad.Game.App;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>
/// The display of a battle. It also keeps the fighters' hit points and ultimate gauges and the stage's clock:
/// the knights' controller and the world tell it what happens and ask it how things stand.
/// </summary>
public sealed partial class UI_ingame : Component, IMainScreen
{
    private Cha_Control? script_cha;
    private Respawn? script_spawn;
    private StagePlayData playData = null!;
    private int gameMode;
    private bool finishStage;
    private bool owesPause;

    /// <summary>Prepares the display for a mode, before the clock is set.</summary>
    public void SetGameMode(int mode)
    {
        gameMode = mode;
        set_autoskill.SetActive(false);
        txt_combo.Part<Label>("caption").Say(mode == GAMEMODE.DEFENSE ? "score" : "combo");
        ultimateButtonEnable = mode is not (GAMEMODE.TRANSPORT or GAMEMODE.PVP);
        showPortrait = mode is not (GAMEMODE.TUTORIAL or GAMEMODE.TEST);
        if (mode is GAMEMODE.TRANSPORT or GAMEMODE.WEEKLY or GAMEMODE.PVPCONTROL) txt_coin.Object.Parent!.SetActive(false);
        switch (mode)
        {
            case GAMEMODE.EXPLORE:
                starGrade.SetActive(true);
                StartRoutine(ShowBoostItem());
                break;
            case GAMEMODE.ESCORT: ShowNpc(5, "UI/gauge_escort"); break;
            case GAMEMODE.TRANSPORT: ShowNpc(20, "UI/gauge_transport"); break;
            case GAMEMODE.PVP: StartRoutine(PvpTimeFlow()); break;
            case GAMEMODE.DEFENSE:
                set_stones.SetActive(true);
                txt_combo.LocalPosition += scoreShift;
                playData.SetScore(0);
                StartRoutine(DefenseTimeCount());
                break;
            case GAMEMODE.RAID_CLAN:
                playData.SetScore(0);
                playData.SetTempDamage(0);
                break;
        }
        if (mode is not (GAMEMODE.TUTORIAL or GAMEMODE.TEST or GAMEMODE.TRANSPORT or GAMEMODE.PVP)) JudgeAutoSkill();
    }

    /// <summary>The intro is over: gauges fill, and the lesson of the stage begins.</summary>
    public void StageStart()
    {
        var lessons = AssetManager.Instance.Tutorial;
        int lesson = gameMode == GAMEMODE.TUTORIAL ? 0 : GameManager.Instance.GetTutorialIndex();
        if (lesson >= 0 && lessons[lesson] is { } row)
        {
            tutorialIndex = lesson;
            tutoStageOn = false;
            script_cha?.TutorialStart(row._etc);
            GameManager.Instance.CompleteTutorialIndex();
        }
        if (gameMode != GAMEMODE.TUTORIAL) StartRoutine(ChargeUltimates());
        if (StageManager.Instance.GetRepeatMode()) StartRoutine(CountRepeatTime());
    }

    /// <summary>Settings, unless the game must not be interrupted now.</summary>
    public void UIOn_Option()
    {
        if (finishStage || stopTime || gameMode == GAMEMODE.TUTORIAL || script_cha?.IsFinishStage() == true) return;
        UI_Control.Instance.StartUI(eGUISetID.OptionInfo);
    }

    private static bool IsScreenOpen => UI_Control.Instance.GetOpenUICount() > 0 || GameManager.Instance.IsPopupOn();

    public void Back() => UIOn_Option();

    protected override void Wake()
    {
        playData = StageManager.Instance.GetPlayData();
        tutorialIndex = GameManager.Instance.GetTutorialIndex();
        script_cha = World.FindTag<Cha_Control>("Player");
        script_spawn = World.FindTag<Respawn>("Respawn");
        showDamage = Crypto.GetPrefsInt("show_damage", 1) > 0;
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

    protected override void LateUpdate() => KeepBubblesInside();

    /// <summary>Whoever turns to another window finds the battle paused when they come back. An intro or an ultimate ends first.</summary>
    private void PauseUnwatched()
    {
        owesPause = (owesPause || !Screen.IsWatched) && gameMode != GAMEMODE.RAID_CLAN && !IsScreenOpen;
        if (owesPause && !GameManager.Instance.loadSceneOn) UIOn_Option();
    }
}
