/*
 * Handles the choices made in the weekly dungeon: the job, the level and the knights who come
 * along. The job and level are kept in StageManager and the team behind WeeklyTeam; a handler
 * changes them there and then calls DrawUI to show the result. Choosing a knight takes two steps:
 * SelectKnight notes the slot and opens the hub's list, and SelectKnightConfirm later puts the
 * pressed knight into it. Wake wires the buttons and finds the first tab, and OnStartUI must load
 * the day's jobs before anything is drawn.
 */
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Modes;

/// <summary>The dungeon of the day's jobs: which one, how deep, and who comes along.</summary>
public sealed partial class UIStage_Weekly : Component
{
    /// <summary>
    /// The hub may be missing, so it is reached through null checks; the list of knights and its
    /// marks are then left out.
    /// </summary>
    private UI_House? hub;
    private AssetStageData? stageAssetData;
    private List<AssetGameReward> listRewardData = [];
    /// <summary>The jobs of the day on which it was opened.</summary>
    private IReadOnlyList<int> knightCodeList = [];
    /// <summary>
    /// selectKnightSlot holds the slot between opening the hub's list and the press on a knight
    /// there.
    /// </summary>
    private int tabIndex, curLevel = 1, selectKnightSlot;

    private static StageManager Stages => StageManager.Instance;
    private static KnightManager Knights => KnightManager.Instance;
    private static GuildManager Guild => GuildManager.Instance;

    public void OnStartUI()
    {
        WorldBlur.Set(true);
        knightCodeList = Stages.GetTodayWeeklyData().knightCodeList;
        // The old tab is chosen anew, because the jobs may differ from those of the last visit;
        // SetTabIndex brings the index into range.
        SetTabIndex(tabIndex);
    }

    public void OnCloseUI()
    {
        UI_Control.Instance.CloseUI(eGUISetID.Popup_Detail);
        WorldBlur.Set(false);
        // MarkTeam may have put the weekly team's marks on the hub's list, so they are replaced by
        // those of the ordinary team.
        for (int slot = 0; slot < KnightManager.TeamSize; slot++) hub?.AddTeamMark(slot, Knights.GetGameTeamPlayer(slot));
    }

    /// <summary>The hub's list of knights was pressed while this screen stood.</summary>
    public void SelectKnightConfirm(KnightPlayer knight)
    {
        ShowKnightList(false);
        WeeklyTeam.Choose(selectKnightSlot, knight);
        DrawUI();
    }

    protected override void Wake()
    {
        hub = World.FindTag<UI_House>("ui");
        // IndexOf gives -1 if the stored job is not among today's, and the first tab is taken
        // instead.
        tabIndex = Math.Max(0, Stages.GetTodayWeeklyData().knightCodeList.ToList().IndexOf(Stages.m_weeklyJobType));
        for (int tab = 0; tab < MostTabs; tab++) Object.Part<Button>($"window/tabs/{tab}").OnClick(button => SetTabIndex((int)button.Index));
        Press("bt_next", () => SetStage(curLevel + 1));
        Press("bt_prev", () => SetStage(curLevel - 1));
        for (int slot = 0; slot < KnightManager.TeamSize; slot++) Object.Part<Button>($"window/set_cha/{slot}").OnClick(SelectKnight);
        Press("set_autoSelect", SelectKnightAuto);
        Press("set_repeatClear/bt_reward", WeeklyRepeatReward);
        Press("bt_stageStart", StageStart);
        for (int row = 0; row < Grades; row++)
            for (int i = 0; i < PiecesOfGrade; i++)
                Object.Part<Button>($"window/set_reward/content/{row}/{i}").OnClick(ShowPiece);

        void Press(string path, Action action) => Object.Part<Button>("window/" + path).OnClick(action);
    }

    private void SetTabIndex(int index)
    {
        // With two jobs, an old index of 3 becomes 1. The list must hold at least one job, since
        // Math.Clamp throws when the upper bound is below the lower.
        tabIndex = Math.Clamp(index, 0, knightCodeList.Count - 1);
        Stages.SetWeeklyJobType(knightCodeList[tabIndex]);
        // The level is read only after the job is set, so that it is the one StageManager holds
        // after the change.
        curLevel = Stages.m_weeklyLevel;
        DrawTabs();
        DrawUI();
    }

    private void SetStage(int level)
    {
        // StageManager decides whether the level is allowed; if it refuses, curLevel stays and the
        // old level is drawn again.
        if (Stages.SetWeeklyLevel(level)) curLevel = level;
        DrawUI();
    }

    private void SelectKnight(Button button)
    {
        // The first slot belongs to the leader, whom DrawUI sets from the stage's job, so it
        // cannot be changed by hand.
        if (button.Index == 0)
        {
            Dialogs.SimpleError("error_fixedKnight");
            return;
        }
        selectKnightSlot = (int)button.Index;
        ShowKnightList(true);
    }

    private void ShowKnightList(bool on)
    {
        hub?.ShowKnightList(on);
        // The marks come after the list is opened, because MarkTeam does nothing while it is
        // closed.
        if (on) MarkTeam();
    }

    private void MarkTeam()
    {
        // Comparing with true covers both a missing hub and a closed list.
        if (hub?.IsShowKnightList() != true) return;
        for (int slot = 0; slot < KnightManager.TeamSize; slot++) hub.AddTeamMark(slot, Knights.GetWeeklyTeamPlayer(slot));
    }

    private void SelectKnightAuto()
    {
        // The way to battle reaches over this button.
        Dialogs.SkipSecondClick();
        WeeklyTeam.Fill();
        ShowKnightList(false);
        DrawUI();
    }

    private void StageStart() => WeeklyTeam.SetOut(stageAssetData);

    private void WeeklyRepeatReward()
    {
        // Before enough clears are made, a press only explains what the reward is and how many
        // clears it takes. Afterwards it claims the reward, and the gauge is redrawn only if that
        // succeeds.
        if (!WeeklyDungeon.IsRewardDue)
        {
            string present = RewardManager.GetName(defRewardType.FreeGacha, WeeklyDungeon.RewardDraw);
            Dialogs.SimpleError_Direct(Localization.Get("weekly_presentInfo", WeeklyDungeon.ClearsPerReward, present));
        }
        else if (WeeklyDungeon.ClaimReward()) RefrshRepeatGauge();
    }

    private void ShowPiece(Button button)
    {
        // Undoes the packing done in Rewards: 13 gives grade row 2 and place 3. A row or place
        // without data yields 0, and no card opens.
        var (grade, place) = Math.DivRem((int)button.Index, PiecesOfGrade);
        int code = listRewardData.ElementAtOrDefault(grade)?._codes.ElementAtOrDefault(place) ?? 0;
        if (code != 0) GearCard.Show(code);
    }
}
