/*
 * Shows a menu on two pages, set1 and set2, whose buttons lead to the screens of the modes. Wake
 * gives each button its row number in the modes table, and SetMode uses that number to find the
 * row again. SetMode tests the level, then IsOpen, then for exploring also IsTeamReady, before it
 * starts the screen. IsTeamReady can turn the press into an offer of training; a yes runs
 * AutoLevelUp, whose routine ends by opening the exploring screen through the hub. UnlockMode
 * draws locks and gauges from the same table each time the menu is enabled.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Modes;

/// <summary>The menu of the ways to play, on two pages.</summary>
public sealed partial class UI_GameMode : Component
{
    /// <summary>
    /// The highest guild level at which training is still offered; the offer starts at level 2.
    /// </summary>
    private const int FirstLevels = 5;
    private const float TrainPause = .3f;

    /// <summary>What a button leads to. Its place among the modes is the button's index.</summary>
    private sealed record Mode(string Button, eGUISetID Screen, int Level, string Gauge = "");

    /// <summary>
    /// The path names the page as well as the button, so a button that moves to the other page
    /// needs a new path here. An empty Gauge means that no count of runs is drawn. A row can be
    /// moved freely, since Wake hands out the indices from this order.
    /// </summary>
    private static readonly Mode[] modes =
    [
        new("set1/bt_pvp", eGUISetID.GameMode_Pvp, BALANCE.GuildLV_PVP, "gauge_pvp"),
        new("set1/bt_explore", eGUISetID.GameMode_Explore, 1),
        new("set2/bt_quest", eGUISetID.Quest, BALANCE.GuildLV_Quest, "gauge_quest"),
        new("set2/bt_weekly", eGUISetID.Weekly, BALANCE.GuildLV_WEEKLY, "gauge_weekly"),
        new("set2/bt_defense", eGUISetID.GameMode_Defense, BALANCE.GuildLV_DEFENSE, "gauge_defense"),
        new("set2/bt_raid", eGUISetID.ClanRaid, BALANCE.GuildLV_RAID, "gauge_arena"),
        new("set2/bt_undead", eGUISetID.GameMode_Undead, BALANCE.GuildLV_UNDEAD, "gauge_undead"),
        new("set2/bt_arena", eGUISetID.Arena, BALANCE.GuildLV_PVP),
    ];

    private static readonly Colour locked = Colour.Rgb(0x9a8fa6);

    private SceneObject set1 = null!, set2 = null!;
    /// <summary>
    /// Looked up by tag in Wake and possibly absent, which is why calls on hub and town use "?.".
    /// </summary>
    private UI_House? hub;
    private Cha_Control_House? town;
    /// <summary>
    /// Set just before Practice is asked about the team, so the next press on exploring goes
    /// straight through whatever the answer was.
    /// </summary>
    private bool autoLevelUpOn;

    private static int Level => GuildManager.Instance.GetLevel();

    public SceneObject GetButton_Explore() => set1.Part("bt_explore");
    public SceneObject GetButton_Pvp() => set1.Part("bt_pvp");
    /// <summary>
    /// While the second page is hidden the quest button can't be pressed, so the button that leads
    /// to that page stands in for it.
    /// </summary>
    public SceneObject GetButton_Quest() => set2.IsActive ? set2.Part("bt_quest") : set1.Part("bt_mission");

    protected override void Wake()
    {
        set1 = Object.Part("set1");
        set2 = Object.Part("set2");
        hub = World.FindTag<UI_House>("ui");
        town = World.FindTag<Cha_Control_House>("Player");
        for (int i = 0; i < modes.Length; i++)
        {
            var button = Object.Part<Button>(modes[i].Button);
            button.Index = i;
            button.OnClick(SetMode);
        }
        set1.Part<Button>("bt_mission").OnClick(ShowSubMenu);
        // "More" comes where the way back was.
        set2.Part<Button>("bt_back").OnClick(Dialogs.SkipSecondClick).OnClick(ShowMainMenu);
        set2.SetActive(false);
    }

    protected override void Enabled() => UnlockMode();

    public void ShowMainMenu() => TurnTo(set1);

    public void ShowSubMenu()
    {
        // "Quests" comes where "More" was.
        Dialogs.SkipSecondClick();
        // The level for quests guards the whole second page; its other modes have their own
        // levels, which SetMode checks on the press.
        if (Level < BALANCE.GuildLV_Quest) TellLocked(BALANCE.GuildLV_Quest);
        else TurnTo(set2);
    }

    /// <summary>Draws what is open at the player's level, and the runs that are left today.</summary>
    public void UnlockMode()
    {
        foreach (var mode in modes) Dress(Object.Part(mode.Button), IsOpen(mode), mode.Gauge, RunsLeft(mode.Screen));
        Dress(set1.Part("bt_mission"), Level >= BALANCE.GuildLV_Quest, "", "");
        // Comes after the loop, because it draws only if Dress has just made the gauge active.
        RefreshUI_PvpHeart();
    }

    public void RefreshUI_PvpHeart()
    {
        var gauge = set1.Part("bt_pvp/gauge_pvp");
        if (!gauge.IsActive) return;
        var guild = GuildManager.Instance;
        gauge.Part<Label>("num_amount").Text = RunsLeft(eGUISetID.GameMode_Pvp);
        gauge.Part<Label>("num_time").Say(() => guild.GetHeartRemainTimeString(defHeart.Pvp));
    }

    public void SetMode(Button pressed)
    {
        // Repeat play ends with the press itself, even if the mode then turns out to be locked.
        StageManager.Instance.SetRepeatMode(false);
        var mode = modes[(int)pressed.Index];
        if (Level < mode.Level) TellLocked(mode.Level);
        else if (!IsOpen(mode)) Dialogs.SimpleError("errorCode_10064");
        else if (mode.Screen != eGUISetID.GameMode_Explore || IsTeamReady()) UI_Control.Instance.StartUI(mode.Screen);
    }

    /// <summary>Raises the team's beginners evenly, as far as the gold goes, and sets out.</summary>
    public void AutoLevelUp()
    {
        var practice = Practice.For(Team());
        // Taken before Buy, which raises knight.level; read afterwards, the show would start from
        // the final numbers. Knights are keys here, so one knight must not fill two places of the
        // team.
        var levels = Team().ToDictionary(knight => knight, knight => knight.level);
        if (!practice.Buy()) return;
        town?.RefreshNameCard();
        StartRoutine(AutoLevelUp_loop(practice.Turns, levels));
    }

    /// <summary>False when the press was needed for something else: the team was filled up, or a lesson is offered.</summary>
    private bool IsTeamReady()
    {
        if (KnightManager.Instance.GetGameTeamCount() < KnightManager.TeamSize)
        {
            // Read before AutoDeck, so the test below goes by the step in which the press was
            // made. Outside the SetOut step the press ends with filling the team, and the player
            // has to press again.
            int step = Tutorial.Instance.TownStep;
            hub?.AutoDeck();
            if (step != TutorialStep.SetOut) return false;
        }
        // Levels 2 to 5 get the offer; at 1, from 6 on, or while OnlyOpenUI gives more than 0, the
        // player sets out at once.
        if (autoLevelUpOn || Level is < 2 or > FirstLevels || Tutorial.Instance.OnlyOpenUI() > 0) return true;
        autoLevelUpOn = true;
        var (turns, price) = Practice.For(Team());
        if (turns.Count == 0) return true;
        string question = Localization.Get("Request Level up", price);
        Dialogs.CommonPopup(eCommonPopupType.YESNO, question, AutoLevelUp, price: new(price, "icon_coin"));
        // The press is spent on the question. On yes, AutoLevelUp sets out by itself; otherwise
        // the next press passes, since autoLevelUpOn is set.
        return false;
    }

    /// <summary>Only a show: the levels are the knights' own already, and it may be left.</summary>
    /// <param name="levels">Those from which it counts up.</param>
    private IEnumerator AutoLevelUp_loop(IReadOnlyList<KnightPlayer> turns, Dictionary<KnightPlayer, int> levels)
    {
        // The old levels go up first and then rise by one a turn. With A at 3 and B at 4, the
        // turns A, B, A show A 4, B 5, A 5 and take .9 seconds.
        foreach (var (knight, level) in levels) hub?.ShowLevel(knight, level);
        foreach (var knight in turns)
        {
            ShowTrained(knight, ++levels[knight]);
            yield return Wait.Seconds(TrainPause);
        }
        hub?.UIOn_StageExplore();
    }

    private void ShowTrained(KnightPlayer knight, int level)
    {
        hub?.ShowLevel(knight, level);
        town?.SoundAnyUpgrade();
        if (knight.body is { } body) town?.EfOn_Upgrade(body.Position + new Vector3(0, 2, 0));
    }

    /// <summary>
    /// OfType leaves out empty places, so fewer than TeamSize knights may come. The query is lazy
    /// and reads the team anew each time it is run through.
    /// </summary>
    private static IEnumerable<KnightPlayer> Team() =>
        Enumerable.Range(0, KnightManager.TeamSize).Select(KnightManager.Instance.GetGameTeamPlayer).OfType<KnightPlayer>();
    private static void TellLocked(int level) => Dialogs.SimpleError_Direct(Localization.Get("errorMsg_100", level));
    private static bool IsOpen(Mode mode) => Level >= mode.Level && (mode.Screen != eGUISetID.ClanRaid || GuildManager.Instance.GetData().arenaIndex != 0);

    /// <summary>
    /// Left and limit as "2/5"; a screen that isn't listed, such as exploring, gets an empty text.
    /// </summary>
    private static string RunsLeft(eGUISetID screen)
    {
        var guild = GuildManager.Instance;
        return screen switch
        {
            eGUISetID.GameMode_Pvp => $"{guild.GetPvpHeart()}/{guild.GetData().GetMaxHeart(defHeart.Pvp)}",
            eGUISetID.Quest => $"{DailyDungeonManager.Instance.m_ltDailyDungeon.Count(d => !d.IsClear())}/{DailyDungeonManager.Instance.GetCount()}",
            eGUISetID.Weekly => $"{guild.GetWeeklyCount()}/{BALANCE.LimitWeeklyCount}",
            eGUISetID.GameMode_Defense => $"{DailyRuns.Defence.Left}/{DailyRuns.Defence.Limit}",
            eGUISetID.ClanRaid => $"{DailyRuns.Raid.Left}/{DailyRuns.Raid.Limit}",
            eGUISetID.GameMode_Undead => $"{DailyRuns.Undead.Left}/{DailyRuns.Undead.Limit}",
            _ => "",
        };
    }

    private static void Dress(SceneObject button, bool isOpen, string gauge, string runs)
    {
        button.Part<Sprite>("bg").Colour = isOpen ? Colour.White : locked;
        // Find with "?." lets a button do without a lock icon, while the background and a named
        // gauge must exist.
        button.Find("icon_lock")?.SetActive(!isOpen);
        if (gauge == "") return;
        button.Part(gauge).SetActive(isOpen);
        button.Part<Label>($"{gauge}/num_amount").Text = runs;
    }

    private void TurnTo(SceneObject page)
    {
        set1.SetActive(page == set1);
        set2.SetActive(page == set2);
        // Comes after the switch, when GetButton_Quest already answers for the page just turned
        // to.
        hub?.RefreshTutorialMark();
    }
}
