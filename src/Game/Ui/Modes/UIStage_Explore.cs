/*
 * Runs the chapter screen: the player picks a chapter and a stage, sees what waits there and sets
 * out. curWorld, curChapter and curStage hold the choice, and DrawUI derives all the rest from
 * them, including stageAssetData, which the start methods hand on. OnStartUI restores the choice,
 * Turn and SetStage change it, and each ends in DrawUI. Starts pass through StageStart and
 * StageStartVIP, which disarm the direct clear when no run comes about.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Modes;

/// <summary>The road by chapters: a picture with its stages, and all that the next run needs.</summary>
public sealed partial class UIStage_Explore : Component
{
    private static readonly Colour strong = Colour.Rgb(0x2a9a4a), even = Colour.Rgb(0xb8781a), weak = Colour.Rgb(0xd8402f);

    private UI_House? hub;
    private RoadMap map = null!;
    private SceneObject set_stageInfo = null!, set_stageStart = null!;
    private int curWorld = 1, curChapter = 1, curStage = 1;
    /// <summary>
    /// False makes the next OnStartUI take chapter and stage from StageManager; true keeps the
    /// choice made here.
    /// </summary>
    private bool loadData;
    /// <summary>
    /// Set by DrawUI; null when the chosen chapter has no stage of that number.
    /// </summary>
    private AssetStageData? stageAssetData;

    /// <summary>What it shows when it is opened.</summary>
    internal static IEnumerable<string> FirstIcons()
    {
        // The stage must exist, as its enemies are read without a null check.
        var (chapter, stage) = StageManager.Instance.WhereItWasLeft();
        return EnemiesOn(Stage(chapter, stage)!).Append(RoadMap.BossOf(chapter));
    }

    public SceneObject GetStageStartButton() => set_stageStart.Part("bt_stageStart");

    /// <summary>The next opening begins where the player was in the world then chosen.</summary>
    public void Reload() => loadData = false;

    private (int First, int Last) Chapters => StageManager.ChaptersOf(curWorld);
    /// <summary>Before the first comes the last, once it is reached; 0 for none.</summary>
    private int ChapterBefore => curChapter > Chapters.First ? curChapter - 1
        : ScoreManager.Instance.GetHighChapterComplete() + 1 >= Chapters.Last ? Chapters.Last : 0;
    /// <summary>
    /// Index of the highest stage won, or -1 before the first win, so that Farthest + 1 is the
    /// stage open next.
    /// </summary>
    private static int Farthest => ScoreManager.Instance.GetHighStageAsset()?._index ?? -1;
    private static AssetStageData? Stage(int chapter, int stage) => AssetManager.Instance.StageList.FindStage(chapter, stage);

    protected override void Wake()
    {
        // May find nothing, which is why the calls on hub tolerate null.
        hub = World.FindTag<UI_House>("ui");
        map = Object.Part<RoadMap>("window/frame/set_stage");
        map.Pressed += SetStage;
        set_stageInfo = Object.Part("window/set_stageInfo");
        set_stageStart = Object.Part("window/set_stageStart");
        Press("window/bt_next", ChapterNext);
        Press("window/bt_prev", ChapterPrev);
        Press("window/bt_world", UIOn_World);
        Press("window/set_stageInfo/bt_reward", UIOn_StageReward);
        Press("window/set_stageStart/bt_stageStart", StageStart);
        Press("window/set_stageStart/bt_loop", Button_AdsRepeat);
        Press("window/bt_directClear", DirectClear);
        Press("window/frame/set_starReward", GetChapterAllClearReward);
        Press("window/frame/set_repeatClear", GetRepeatReward);

        void Press(string path, Action action) => Object.Part<Button>(path).OnClick(action);
    }

    public void OnStartUI()
    {
        curWorld = StageManager.Instance.GetWorld();
        // A remembered stage is dropped as well when it lies beyond the one open next, for
        // instance index 9 with a farthest of 7.
        if (!loadData || stageAssetData?._index > Farthest + 1) (curChapter, curStage) = StageManager.Instance.WhereItWasLeft();
        loadData = true;
        set_stageStart.Part("bt_loop").SetActive(GuildManager.Instance.GetLevel() >= BALANCE.GuildLV_REPEAT);
        // No slide on opening. It precedes DrawUI, whose map.Draw needs the stops of this chapter.
        map.Show(curChapter, 0);
        DrawUI();
        // Opening the screen disarms a direct clear and ends the repeat time, so neither carries
        // over into the next run.
        StageManager.Instance.SetDirectClearMode(false);
        RepeatTime.Instance.ResetRepeatTime();
        if (stageAssetData is not null) StageManager.Instance.SelectExploreStage(stageAssetData);
    }

    public void SetStage(int stage)
    {
        curStage = stage;
        DrawUI();
    }

    public void ChapterNext()
    {
        // In a world of chapters 1 to 10 with 3 complete, reached is 4: from 3 it turns to 4, from
        // 4 it says that the road ends. From 10 it goes round to 1, still sliding in from the
        // right.
        int next = curChapter + 1, reached = ScoreManager.Instance.GetHighChapterComplete() + 1;
        if (next > Chapters.Last) Turn(Chapters.First, 1);
        else if (next <= reached) Turn(next, 1);
        else Dialogs.SimpleError("explore_roadEnds");
    }

    public void ChapterPrev()
    {
        // In the same world, going back from chapter 1 leads to 10 once 9 are complete; before
        // that ChapterBefore is 0 and the press does nothing.
        if (ChapterBefore > 0) Turn(ChapterBefore, -1);
    }

    public void StageStart()
    {
        // A refused start must disarm the direct clear, or a later ordinary start would still
        // carry it.
        if (!KnightManager.Instance.CanSetOut()) StageManager.Instance.SetDirectClearMode(false);
        else if (StageManager.Instance.GetRepeatMode()) hub?.UIOn_RepeatPlay(StageStartVIP, null);
        else StageStartVIP();
    }

    /// <summary>Without bread nothing starts, and nothing that was asked for it stays armed.</summary>
    public void StageStartVIP()
    {
        if (!StageManager.Instance.SetStageMode(GAMEMODE.EXPLORE, stageAssetData)) StageManager.Instance.SetDirectClearMode(false);
        else Tutorial.Instance.Finish(TutorialStep.SetOut);
    }

    /// <summary>Wins a stage again that already has all its stars, for a coupon.</summary>
    public void DirectClear()
    {
        bool hasCoupon = GuildItemManager.Instance.GetItemCodeCount(StageManager.ClearCoupon) > 0;
        // Armed before StageStart, so the mode is set by the time the run begins; without a coupon
        // the same line disarms it.
        StageManager.Instance.SetDirectClearMode(hasCoupon);
        if (hasCoupon) StageStart();
        else Dialogs.SimpleError("errorCode_11011");
    }

    /// <summary>For a video the stage is played again and again for a while.</summary>
    public void Button_AdsRepeat()
    {
        // Asked before the video, so that nobody watches one for a run that cannot start.
        if (!StageManager.Instance.IsValidHeart()) return;
        Interlude.Show(() =>
        {
            // Set before StageStart, which reads the repeat mode to choose its path.
            StageManager.Instance.SetRepeatMode(true);
            RepeatTime.Instance.StartRepeatMode();
            // The callback can come after the screen was closed or destroyed. The repeat time then
            // still counts, but no stage starts from here.
            if (this.IsAlive() && IsShown) StageStart();
        });
    }

    public void UIOn_StageReward()
    {
        if (stageAssetData is { } stage) UI_StageReward.Open(stage);
    }

    public void UIOn_World() => UI_Control.Instance.StartUI(eGUISetID.World);

    /// <summary>
    /// Changes the chapter and keeps curStage, so the same stage number stays selected. The map
    /// turns first, because DrawUI places the signs by the new road's stops.
    /// </summary>
    private void Turn(int chapter, int way)
    {
        curChapter = chapter;
        map.Show(chapter, way);
        DrawUI();
    }

    private void DrawUI()
    {
        stageAssetData = Stage(curChapter, curStage);
        // Without such a stage the labels and signs keep their former state.
        if (stageAssetData is not { } stage) return;
        StageManager.Instance.SelectExploreStage(stage);
        Object.Part<Label>("window/txt_chapter/text").Text = Localization.Get("Chapter", curChapter);
        // Grey is a look and not a lock: the button can still be pressed, and ChapterPrev then
        // does nothing.
        Object.Part<Sprite>("window/bt_prev").Name = Looks.Button(ChapterBefore > 0 ? Tone.Violet : Tone.Grey);
        map.Draw(curChapter, curStage, Farthest);
        DrawStage(set_stageInfo, stage, $"{curChapter} - {stage._stageNum}", hub?.GetTotalAtkPoint() ?? 0);
        // With a farthest index of 7, stage 8 can be played and 9 is locked.
        DrawStart(stage, isLocked: stage._index > Farthest + 1);
        DrawRewards();
    }

    /// <summary>Who waits on a stage, and how strong a team should be.</summary>
    internal static void DrawStage(SceneObject set_stageInfo, AssetStageData stage, string number, int own)
    {
        // EnemiesOn yields four names, empty ones included, so each place is overwritten and no
        // enemy of the former stage remains.
        foreach (var (i, icon) in EnemiesOn(stage).Index()) set_stageInfo.Part<Sprite>($"enemies/{i}").Name = icon;
        string land = AssetManager.Instance.MapList.FindCode(stage._mapCode1)?._resName ?? "";
        set_stageInfo.Part<Label>("txt_name").Text = $"{number}  {Localization.Get(land)}";

        int needed = StageManager.RecommendedAttack(stage._level);
        set_stageInfo.Part<Label>("requireAtkLevel/num").Text = needed.Grouped();
        var current = set_stageInfo.Part<Label>("requireAtkLevel/current");
        current.Text = Localization.Get("current", own);
        current.Colour = AttackColour(own, needed);
    }

    /// <summary>Green for a team that is stronger than the stage asks, red for one that is too weak.</summary>
    public static Colour AttackColour(int own, int needed) => own > 1.1f * needed ? strong : own < .9f * needed ? weak : even;

    /// <summary>The icons of those who wait on its two stretches.</summary>
    private static IEnumerable<string> EnemiesOn(AssetStageData stage) =>
        from code in new[] { stage._mapCode1, stage._mapCode2 }
        let road = AssetManager.Instance.MapList.FindCode(code)
        from monster in new[] { road?._monCode1, road?._monCode2 }
        select EnemyIcon(monster ?? 0);

    /// <summary>
    /// A missing map or monster arrives as code 0; a code that finds no monster gives an empty
    /// name.
    /// </summary>
    private static string EnemyIcon(int code) => AssetManager.Instance.MonList.FindCode(code) is { } monster ? $"enemy{monster._index}" : "";

    private void DrawStart(AssetStageData stage, bool isLocked)
    {
        Object.Part("window/set_stageInfo_lock").SetActive(isLocked);
        set_stageStart.SetActive(!isLocked);
        set_stageStart.Part<Label>("bt_stageStart/num_amount").Text = stage._needHeart.ToString();
        // Three stars are needed for the direct clear.
        bool isPerfect = ScoreManager.Instance.GetBestStarCount(stage.ID) > 2;
        var clear = Object.Part("window/bt_directClear").SetActive(isPerfect && !isLocked);
        clear.Part<Label>("num_count").Text = GuildItemManager.Instance.GetItemCodeCount(StageManager.ClearCoupon).Grouped();
        // The tutorial points to the start button, but on a locked stage that is hidden, so it
        // points to the sign of stage 1 instead.
        if (Tutorial.Instance.TownStep == TutorialStep.SetOut)
            hub?.Mark_Tutorial(true, isLocked ? map.Button(1) : GetStageStartButton(), default);
    }
}
