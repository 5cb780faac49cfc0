/*
 * Lets the player pick a room of the fortress and set out for it. The choice is held in
 * stageAssetData: SetStage changes it, then redraws the floors for the selection mark and the card
 * below through DrawUI. HighStageNum, worked out from the guild's saved stage at each use, decides
 * which rooms are won, open or locked. Wake must run before OnStartUI, since it finds the parts
 * and makes the first choice.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Modes;

/// <summary>The fortress of the undead: twelve floors of four rooms, a master in the last of each.</summary>
public sealed partial class UIStage_Undead : Component
{
    /// <summary>
    /// Floor and room together give the place in stages: floor 2, room 3 is 2 * 4 + 3 = 11. Stages
    /// that do not fill a whole floor would not be listed, because the number of floors is a whole
    /// division.
    /// </summary>
    private const int Rooms = 4;

    /// <summary>
    /// The code takes stage number n from place n - 1, so the list must be ordered by _stageNum,
    /// start at 1 and have no gaps. It must not be empty either, as the first entry is read at
    /// once.
    /// </summary>
    private static readonly List<AssetStageData> stages = AssetManager.Instance.StageList.FindStageList(defMapType.Undead);

    private UI_House? hub;
    private RowList floors = null!;
    private SceneObject set_stageInfo = null!, set_stageStart = null!;
    private AssetStageData stageAssetData = stages[0];

    private static GuildManager Guild => GuildManager.Instance;
    /// <summary>The first room that was never won.</summary>
    private static int HighStageNum => (AssetManager.Instance.StageList.FindID(Guild.GetData().undeadStageID)?._stageNum ?? 0) + 1;

    public void OnStartUI()
    {
        WorldBlur.Set(true);
        StageManager.Instance.SetDirectClearMode(false);
        // An earlier choice is kept between visits unless it is no longer open. The index stays
        // inside the list, because HighStageNum is then below the number of a stage that is in it.
        if (stageAssetData._stageNum > HighStageNum) stageAssetData = stages[HighStageNum - 1];
        // The view begins one floor above the chosen one: stage 23 lies on floor index 22 / 4 = 5,
        // so the list starts at 4. On the first floor the result would be -1, hence the lower
        // bound of 0.
        floors.Show(stages.Count / Rooms, Math.Max(0, (stageAssetData._stageNum - 1) / Rooms - 1));
        DrawUI();
        RefreshCount();
    }

    public void OnCloseUI() => WorldBlur.Set(false);

    protected override void Wake()
    {
        hub = World.FindTag<UI_House>("ui");
        floors = Object.Part<RowList>("window/set_stage/view/content");
        floors.Fill = FillFloor;
        set_stageInfo = Object.Part("window/set_stageInfo");
        set_stageStart = Object.Part("window/set_stageStart");
        set_stageInfo.Part<Button>("bt_reward").OnClick(UIOn_StageReward);
        set_stageStart.Part<Button>("bt_stageStart").OnClick(StageStart);
        // When the last room is won, HighStageNum is one past the end of the list, so it is capped
        // and the last room is chosen.
        stageAssetData = stages[Math.Min(HighStageNum, stages.Count) - 1];
    }

    private void StageStart()
    {
        if (!KnightManager.Instance.CanSetOut()) return;
        // Without a run left, a refill is offered instead of the battle, and RefreshCount is
        // handed along to renew the number on the button.
        if (DailyRuns.Undead.Left < 1) RunRefill.Offer(DailyRuns.Undead, "run_refill", RefreshCount);
        else StageManager.Instance.SetStageMode(GAMEMODE.UNDEAD, stageAssetData);
    }

    private void UIOn_StageReward() => UI_StageReward.Open(stageAssetData);

    /// <summary>
    /// A locked room can be chosen as well; its details are shown, but DrawUI puts the lock in
    /// place of the start button.
    /// </summary>
    private void SetStage(Button room)
    {
        stageAssetData = stages[(int)room.Index];
        floors.Redraw();
        DrawUI();
    }

    private void DrawUI()
    {
        bool isLocked = stageAssetData._stageNum > HighStageNum;
        Object.Part("window/set_stageInfo_lock").SetActive(isLocked);
        set_stageStart.SetActive(!isLocked);
        UIStage_Explore.DrawStage(set_stageInfo, stageAssetData, $"{stageAssetData._stageNum}", hub?.GetTotalAtkPoint() ?? 0);
    }

    private void RefreshCount() => set_stageStart.Part<Label>("bt_stageStart/num_amount").Text = $"{DailyRuns.Undead.Left} / {DailyRuns.Undead.Limit}";

    private void FillFloor(SceneObject row, int floor)
    {
        row.Part<Label>("txt_chapter").Text = Localization.Get("undead_floor", floor + 1);
        row.Part<Label>("txt_name").Text = Localization.Get($"undead_floorName{floor + 1}");
        row.Part<Sprite>("bg").Colour = walls[floor % walls.Length];
        for (int i = 0; i < Rooms; i++)
        {
            var stage = stages[floor * Rooms + i];
            var room = row.Part($"room{i}");
            // The room whose number equals HighStageNum gets neither the lock nor the stamp: it is
            // the one to win next.
            bool isLocked = stage._stageNum > HighStageNum;
            room.GetComponent<Button>()!.Index = floor * Rooms + i;
            room.Part<Label>("txt_stage").Text = $"{stage._stageNum}";
            var icon = room.Part<Sprite>("icon");
            icon.Name = DwellerOf(stage)._resName;
            icon.Colour = isLocked && stage._bossmonCode == 0 ? unreached : Colour.White;
            // The resource name of the master's picture serves as the key of his name too, so the
            // texts need an entry under it.
            if (stage._bossmonCode > 0) room.Part<Label>("txt_name").Text = Localization.Get(icon.Name);
            room.Part("icon_lock").SetActive(isLocked);
            room.Part("icon_won").SetActive(stage._stageNum < HighStageNum);
            room.Part("select").SetActive(stage == stageAssetData);
        }
    }

    /// <summary>A room's master, or one of its common monsters: the two kinds take turns, so that neighbours differ.</summary>
    private static AssetMonData DwellerOf(AssetStageData stage)
    {
        var map = AssetManager.Instance.MapList.FindCode(stage._mapCode1)!;
        int common = stage._stageNum % 2 == 1 ? map._monCode1 : map._monCode2;
        // Both lookups are taken to succeed, so the map and the monster codes of a stage must
        // exist in their lists.
        return AssetManager.Instance.MonList.FindCode(stage._bossmonCode > 0 ? stage._bossmonCode : common)!;
    }
}
