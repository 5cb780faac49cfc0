/*
 * Lists the quests of DailyDungeonManager and leads from a row to its start. A press on a row
 * stores the quest in curStageData and opens the popup, whose start button calls StageStart.
 * Paying for a refresh goes through a question to RefreshQuestConfirm, which redraws the list and
 * the hub's menu. Difficulty, ShowLevel and ShowRewards are shared by the rows and the popup.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Rewards;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Modes;

/// <summary>The notice board: today's quests, each to be won once.</summary>
public sealed partial class UI_Quest : Component
{
    /// <summary>
    /// The values of _condType that are treated apart; any other is shown as "no limitation".
    /// </summary>
    private const int ThreeJobs = 1, WholeTeam = 3;

    private RowList list = null!;
    private SceneObject bt_refresh = null!;
    private TaDailyDungeon? curStageData;
    /// <summary>
    /// Set by DrawWanted when the popup is filled, and not refreshed by StageStart.
    /// </summary>
    private int chaCount;

    private static DailyDungeonManager Board => DailyDungeonManager.Instance;

    public void OnStartUI()
    {
        DrawUI();
        Tutorial.Instance.Finish(TutorialStep.ReadQuests);
    }

    public void StageStart()
    {
        if (curStageData is not { } quest) return;
        if (chaCount > 0) QuestBoard.Start(quest);
        else if (quest.m_Assset._condType != ThreeJobs) Dialogs.SimpleError("errorMsg_007");
        else
        {
            // chaCount is 0 here, so every wanted job is missing and all three are named.
            var names = Wanted(quest.m_Assset).Select(job => Localization.Get($"knight_name_{job}"));
            Dialogs.SimpleError_Direct(Localization.Get("errorMsg_011", string.Join("\u00a0/ ", names)));
        }
    }

    public void RefreshQuest() => Question.ForGems(Localization.Get("confirm_refresh_quest"), QuestBoard.RefreshPrice, RefreshQuestConfirm);

    /// <summary>One to eight stars in the colour of their tier.</summary>
    public static (int Tier, int Stars) Difficulty(int level) => ((level - 1) / MostStars + 1, (level - 1) % MostStars + 1);

    protected override void Wake()
    {
        list = Object.Part<RowList>("window/well/view/content");
        // Has to be set before DrawUI calls Show, so it is done in Wake.
        list.Fill = FillRow;
        bt_refresh = Object.Part<Button>("window/bt_refresh").OnClick(RefreshQuest).Object;
    }

    private void RefreshQuestConfirm()
    {
        // If the refresh fails, the old quests and the old price stay on view.
        if (!QuestBoard.Refresh()) return;
        DrawUI();
        World.FindTag<UI_House>("ui")?.RefreshGameMode();
    }

    private void DrawUI()
    {
        list.Show(Board.GetCount());
        Object.Part("window/txt_noRefresh").SetActive(!QuestBoard.CanRefresh);
        bt_refresh.SetActive(QuestBoard.CanRefresh);
        bt_refresh.Part<Label>("num_cost").Text = QuestBoard.RefreshPrice.Grouped();
    }

    private static void FillRow(SceneObject row, int entry)
    {
        // The list may ask for a row beyond today's quests; that row is left as it is.
        if (entry >= Board.GetCount()) return;
        var quest = Board.m_ltDailyDungeon[entry];
        int kind = quest.m_Assset._mode;
        row.Part<Sprite>("img").Name = $"daily_image{kind}";
        row.Part<Label>("txt_title").Text = Localization.Get($"questName_{kind}");
        ShowLevel(row.Part("level"), quest.m_Data.m_Level);
        ShowRewards(row.Part("reward").SetActive(!quest.IsClear()), quest, 98, 204);
        row.Part<Sprite>("bg").Colour = quest.IsClear() ? done : Colour.White;
        row.Part("set_complete").SetActive(quest.IsClear());
        row.Part("icon_go").SetActive(!quest.IsClear());
        row.GetComponent<Button>()!.Index = entry;
    }

    private static void ShowLevel(SceneObject line, int level)
    {
        // Levels count from 1: 8 gives tier 1 with eight stars, 9 gives tier 2 with one, 20 gives
        // tier 3 with four. Level 0 would give no star.
        var (tier, count) = Difficulty(level);
        var stars = line.Part<Sprite>("star");
        (stars.Name, stars.Width) = ($"star_circle_1_{tier}", StarWidth * count);
        line.Part<Label>("text").Text = Localization.Get("quest_level", level);
    }

    /// <summary>One tile for each kind of thing.</summary>
    private static void ShowRewards(SceneObject tiles, TaDailyDungeon quest, float span, float room)
    {
        // Rows of the same type and first code share a tile. Two such rows of 10 and 20 at quest
        // level 3 show 90.
        var kinds = AssetManager.Instance.GameReward.FindRewardList(quest.m_Assset._rewardCode)
            .GroupBy(row => (Type: row._rewardType, Code: row._codes.FirstOrDefault())).ToList();
        // Shrinks the line only when it is too wide: in a list row three kinds need 294 of 204 and
        // are scaled to about .69, while two need 196 and stay at 1. With no kinds the float
        // division gives infinity, and Min makes it 1.
        tiles.LocalScale = new(MathF.Min(1, room / (kinds.Count * span)));
        for (int i = 0; i < MostRewards; i++)
        {
            var tile = tiles.Part($"{i}").SetActive(i < kinds.Count);
            if (i >= kinds.Count) continue;
            tile.LocalPosition = Layout.Row(kinds.Count, i, span);
            tile.GetComponent<RewardTile>()!.Show(kinds[i].Key.Type, kinds[i].Key.Code, kinds[i].Sum(row => row._rewardValue) * quest.m_Data.m_Level);
        }
    }

    private void OnButton_SelectStage(Button button)
    {
        // An index beyond the list gives null and is ignored, as is a quest already won.
        if (Board.m_ltDailyDungeon.ElementAtOrDefault((int)button.Index) is not { } quest || quest.IsClear()) return;
        curStageData = quest;
        UI_Control.Instance.StartUI(eGUISetID.Popup_Quest);
    }
}
