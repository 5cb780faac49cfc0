/*
 * Ends runs without playing them and checks what follows: the pay, the way out of the reward
 * scene, repeat play and the reporting of milestones. Finish writes a made-up result into the play
 * data of the StageManager and closes the run, which already pays the player; Goods reads the
 * purse before and after. Tests of the reward screen call Finish first and load the Reward scene
 * after it.
 */
using Drumroad.Game.App;
using Drumroad.Game.Tests.Model;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Modes;
using Drumroad.Game.Ui.Result;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Tests.Ui;

public sealed class RunResultTests : NewPlayer
{
    /// <summary>
    /// A row gives mode, outcome, gold picked up, score and pieces, then the expected gain in gold,
    /// medals and stones. Picked gold is kept in EXPLORE but not in RESCUE, where 300 pays 0. In
    /// DEFENSE a score of 100001 brings 20 stones, and 100000 with three pieces brings 19.
    /// </summary>
    [Theory]
    [InlineData(GAMEMODE.EXPLORE, false, 300, 0, 0, 300, 0, 0)]
    [InlineData(GAMEMODE.RESCUE, false, 300, 0, 0, 0, 0, 0)]
    [InlineData(GAMEMODE.PVP, false, 0, 0, 0, 500, 5, 0)]
    // The win itself raises the point that it is paid by: from 3 to 4.
    [InlineData(GAMEMODE.PVP, true, 0, 0, 0, 12000, 40, 0)]
    [InlineData(GAMEMODE.DEFENSE, false, 0, 100001, 0, 0, 0, 20)]
    [InlineData(GAMEMODE.DEFENSE, true, 0, 100000, 3, 0, 0, 19)]
    [InlineData(GAMEMODE.DEFENSE, false, 0, 20001, 0, 0, 0, 3)]
    [InlineData(GAMEMODE.DEFENSE, false, 0, 5000, 1, 0, 0, 1)]
    [InlineData(GAMEMODE.DEFENSE, false, 0, 0, 0, 0, 0, 0)]
    public void A_run_pays_at_once(int mode, bool isWon, int picked, int score, int pieces, int gold, int medals, int stones)
    {
        GuildManager.Instance.SetPvpMatchPoint(3);
        var (goldBefore, medalsBefore, stonesBefore) = Goods();
        Finish(mode, isWon, picked, score, pieces);
        var (goldAfter, medalsAfter, stonesAfter) = Goods();
        Assert.Equal((gold, medals, stones), (goldAfter - goldBefore, medalsAfter - medalsBefore, stonesAfter - stonesBefore));
    }

    /// <summary>
    /// The screen gets up to 200 steps of 0.1 and a back press after each twentieth, so one that
    /// waits for the player is moved on as well. The loop stops once a scene change has begun,
    /// which must lead to House.
    /// </summary>
    [Theory]
    [InlineData(GAMEMODE.EXPLORE, true)]
    [InlineData(GAMEMODE.EXPLORE, false)]
    [InlineData(GAMEMODE.COLLECT, true)]
    [InlineData(GAMEMODE.PVP, false)]
    [InlineData(GAMEMODE.DEFENSE, false)]
    public void Every_end_leads_on(int mode, bool isWon)
    {
        Finish(mode, isWon, 100, 0, 0);
        World.LoadScene("Reward");
        World.Step();
        var screen = World.FindTag<UI_Reward>("ui")!;
        for (int i = 0; i < 200 && !GameManager.Instance.loadSceneOn; i++)
        {
            World.Step(0.1f);
            if (i % 20 == 19) screen.Back();
        }
        Assert.Equal("House", GameManager.Instance.nextSceneName);
        Assert.True(GameManager.Instance.loadSceneOn);
    }

    [Fact]
    public void The_back_key_stops_repeat_play_and_brings_the_buttons_back()
    {
        // -1 has all bits set, so no tutorial step is left open to get in the way.
        Tutorial.Instance.FinishedSteps = -1;
        Finish(GAMEMODE.EXPLORE, true, 0, 0, 0);
        StageManager.Instance.SetRepeatMode(true);
        RepeatTime.Instance.StartRepeatMode();
        World.LoadScene("Reward");
        // The repeat screen opens some time after the scene has loaded, so the test steps until it
        // is there, 200 times at most.
        for (int i = 0; i < 200 && !UI_Control.Instance.IsOpenUI(eGUISetID.RepeatPlay); i++) World.Step(0.1f);
        Assert.True(UI_Control.Instance.IsOpenUI(eGUISetID.RepeatPlay));
        Pointer.Back();
        Pointer.Click(World.FindTag("ui")!.FindDeep("bt_retry")!);
        Assert.Equal(("Stage", false), (GameManager.Instance.nextSceneName, StageManager.Instance.GetRepeatMode()));
    }

    /// <summary>
    /// Level 9 leaves nothing to report, 35 leaves three milestones and 120 leaves ten. They stay
    /// in the list while no report is confirmed. The reward scene then reports them again, and the
    /// local service leaves one achievement_ key in the save file for each.
    /// </summary>
    [Theory]
    [InlineData(9, 0)]
    [InlineData(35, 3)]
    [InlineData(120, 10)]
    public void Milestones_are_reported_after_a_win_until_they_are_taken(int level, int milestones)
    {
        GuildManager.Instance.GetData().SetLevel(level);
        Finish(GAMEMODE.EXPLORE, true, 0, 0, 0);
        LoginMng.Instance.Achievements = new Unreachable();
        LoginMng.Instance.CheckAchivement();
        Assert.Equal(milestones, GuildManager.Instance.MilestonesToReport.Count());

        LoginMng.Instance.Achievements = new LocalAchievements();
        World.LoadScene("Reward");
        Run(0.1f);
        Assert.Empty(GuildManager.Instance.MilestonesToReport);
        Assert.Equal(milestones, Stores.SaveFile.Keys.Count(key => key.StartsWith("achievement_")));
    }

    /// <summary>
    /// Accepts reports without calling taken, so no milestone ever counts as delivered.
    /// </summary>
    private sealed class Unreachable : IAchievements
    {
        public void Report(string id, Action taken) { }
        public bool Has(string id) => false;
    }

    /// <summary>
    /// The order matters: mode and stage first, then the play data is started and filled, and
    /// SetStageResult last, because it settles the run by what is recorded by then. The first stage
    /// of the list serves for each mode.
    /// </summary>
    private static void Finish(int mode, bool isWon, int gold, int score, int pieces)
    {
        var stages = StageManager.Instance;
        stages.m_gameMode = mode;
        stages.m_selectStageAsset = AssetManager.Instance.StageList[0];
        var run = stages.GetPlayData();
        run.SetStart(1, mode, stages.m_selectStageAsset!.ID, 1);
        run.AddGoldCount(gold);
        run.SetScore(score);
        run.AddPieceItem(0, pieces);
        stages.SetStageResult(isWon);
    }

    /// <summary>
    /// Medals are the coin purse. Stones are the sum of all item counts in the bag, so any other
    /// item gained would show up there too.
    /// </summary>
    private static (int Gold, int Medals, int Stones) Goods() =>
        (GuildManager.Instance.GetGold(), GuildManager.Instance.GetCoin(), GuildItemManager.Instance.itemList.Sum(item => item.GetCount()));
}
