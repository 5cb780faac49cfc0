/*
 * Plays battles in their loaded scenes, in fixed steps of a thirtieth of a second, and checks what
 * happens on the way and how they end. The constructor fills the three team slots; Begin then
 * chooses mode and stage, finishes loading and seeds chance, after which a test calls game.Step in
 * a loop until something happens or a time limit fails it. The game's state lives in singletons
 * such as StageManager and GuildManager, so whatever the stage is to find there is set before
 * Begin. Knights and Display can be used only once a stage is loaded.
 */
using Drumroad.Game.App;
using Drumroad.Game.Battle;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;
using Drumroad.Game.Ui.BattleHud;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Trial;

namespace Drumroad.Game.Tests.Battle;

/// <summary>Every mode through its real scene.</summary>
public sealed class ModeTests : IDisposable
{
    /// <summary>
    /// Stage codes for AssetManager's FindCode. Tests also reach other roads by adding to them:
    /// FirstRoad + 100 is 110010201.
    /// </summary>
    private const int FirstRoad = 110010101, Rescue = 110020101, Escort = 110020201, Transport = 110020301, Collect = 110020401, Dungeon = 110020501;
    private const int Weekly = 110022801, Fortress = 110015301, Defence = 110040101, Arena = 110040102, Raid = 110040103;
    private const int QuestLevel = 4;
    /// <summary>
    /// Both are in seconds of game time, not of the clock on the wall: 300 at 1/30 allows a run
    /// about 9000 steps.
    /// </summary>
    private const float Frame = 1 / 30f, Longest = 300;

    private readonly Playground game = new(1);
    private readonly Squad squad = new(defKnightJob.Knight, defKnightJob.Samurai, defKnightJob.LanceKnight);

    /// <summary>
    /// Looked up afresh at each use, as are the two below, because a test may call Begin more than
    /// once and objects kept from the scene before would be stale.
    /// </summary>
    private static StageManager Stages => StageManager.Instance;
    private static Cha_Control Knights => Playground.World.FindTag<Cha_Control>("Player")!;
    private static UI_ingame Display => Playground.World.FindTag<UI_ingame>("ui")!;

    public ModeTests()
    {
        // Index() pairs each knight with his place, 0 to 2, which serves as his slot. The weekly
        // team takes the player himself, the temporary team only his asset code.
        foreach (var (slot, knight) in squad.Team.Index())
        {
            KnightManager.Instance.SetWeeklyTeamPlayer(slot, knight);
            KnightManager.Instance.SetTempKnightPlayer(slot, knight.assetData._code);
        }
        DailyDungeonManager.Instance.FindIndex(0)!.m_Data.m_Level = QuestLevel;
        GuildManager.Instance.SetHeartAllMax();
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Stage 0 stands where no code is needed: Begin ignores it for TUTORIAL and TEST, and for PVP
    /// passes on whatever FindCode(0) gives. Blows are expected both ways unless a row says
    /// otherwise: RIDING allows none at all, TUTORIAL none that hurt the player's side.
    /// </summary>
    [Theory]
    [InlineData(GAMEMODE.EXPLORE, FirstRoad + 100)]
    [InlineData(GAMEMODE.CORP, FirstRoad + 400)]
    [InlineData(GAMEMODE.RESCUE, Rescue)]
    [InlineData(GAMEMODE.COLLECT, Collect)]
    [InlineData(GAMEMODE.ESCORT, Escort)]
    [InlineData(GAMEMODE.TRANSPORT, Transport)]
    [InlineData(GAMEMODE.DUNGEON, Dungeon)]
    [InlineData(GAMEMODE.PVP, 0)]
    [InlineData(GAMEMODE.PVPCONTROL, Arena)]
    [InlineData(GAMEMODE.WEEKLY, Weekly)]
    [InlineData(GAMEMODE.DEFENSE, Defence)]
    [InlineData(GAMEMODE.UNDEAD, Fortress)]
    [InlineData(GAMEMODE.RAID_CLAN, Raid)]
    [InlineData(GAMEMODE.RIDING, FirstRoad, false, false)]
    [InlineData(GAMEMODE.TUTORIAL, 0, true, false)]
    [InlineData(GAMEMODE.TEST, 0)]
    public void Both_sides_strike_and_the_run_comes_to_its_end(int mode, int stage, bool deals = true, bool takes = true)
    {
        // A road won before begins with the Samurai's dash.
        if (mode == GAMEMODE.EXPLORE) ScoreManager.Instance.ClearStage(AssetManager.Instance.StageList.FindCode(stage)!.ID, 0, 3, false);
        Begin(mode, stage);
        // One lookup is enough here, since the loop ends as soon as the next scene is asked for
        // and this one stays in use until then.
        var (knights, referee) = (Knights, Knights.Referee);
        // The first dream waits for a click.
        var hand = mode == GAMEMODE.TUTORIAL ? new Hand(Playground.World, knights, Habits.Attentive) : null;
        bool hasDealt = false, hasTaken = false;
        // Stops at the request for the next scene and does not finish loading it, so nextSceneName
        // and the result are read just as the run left them.
        for (float time = 0; !GameManager.Instance.loadSceneOn; time += Frame)
        {
            Assert.True(time < Longest, "The run does not end.");
            hand?.Step();
            // A knight on trial is so strong that nothing would live to strike him.
            if (mode == GAMEMODE.TEST && !hasTaken) knights.cha[0].Begin(Busy.Bursting);
            else if (mode == GAMEMODE.TEST) knights.cha[0].End(Busy.Bursting);
            // The knight's state has to be set before the step. In TEST he is held in Bursting
            // until the first blow lands on him and is let go from then on, so that the run can
            // reach its end.
            game.Step(Frame);
            // Cuts the ending short. Only the mode of the result is checked below, not whether it
            // was won, so failing a finished stage does no harm to the test.
            if (knights.stageFinish) knights.StageFailDirect();
            // A blow shows either as damage in the history or, where the foes are fighters in cha,
            // as an enemy below full health, which is 1. It is gathered in each step with |=, so a
            // later heal or a cleared history cannot undo it.
            hasDealt |= Stages.history.Any(hit => hit._damage > 0) || knights.cha.Any(f => f._isEnemy && referee.Vitals[f._index].Health < 1);
            // What is guarded counts as well as the knights: a loss of Charge alone is enough.
            hasTaken |= referee.Charge.Health < 1 || knights.cha.Any(f => !f._isEnemy && referee.Vitals[f._index].Health < 1);
        }
        Assert.Equal((deals, takes), (hasDealt, hasTaken));
        bool isFree = mode is GAMEMODE.TUTORIAL or GAMEMODE.TEST;
        Assert.Equal(isFree ? "House" : "Reward", GameManager.Instance.nextSceneName);
        // The free runs leave no result, so null is expected there and Result?.Mode gives null.
        Assert.Equal(isFree ? null : mode, Stages.Result?.Mode);
        if (mode == GAMEMODE.RIDING) Assert.True(Stages.Result!.CollectedGold > 0);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Every_giant_is_aimed_at_and_hurts_those_who_stand_still(int giant)
    {
        // Has to come before Begin, which loads the stage with the giant chosen here.
        GuildManager.Instance.GetData().raidBossIndex = giant;
        Begin(GAMEMODE.RAID_CLAN, Raid);
        // No hand steers the knights. The loop ends with the first of the fighters to fall below
        // full health, and fails after 30 seconds of game time.
        for (float time = 0; Knights.cha.All(f => Knights.Referee.Vitals[f._index].Health == 1); time += Frame)
        {
            Assert.True(time < 30, "Nobody was hurt.");
            game.Step(Frame);
        }
        // A knight without a target fails here too, as the layer is then null.
        Assert.Equal(Layers.BossPart, Knights.GetTargetObj(0)?.Layer);
    }

    [Fact]
    public void A_blow_far_beyond_the_giants_last_points_wins_the_raid()
    {
        GuildManager.Instance.SetRaidBossHP(10_000);
        Begin(GAMEMODE.RAID_CLAN, Raid);
        for (float time = 0; !Knights.stageFinish; time += Frame)
        {
            Assert.True(time < 30, "The giant stands.");
            // Strikes only while the first knight aims at a part of the giant. The part is an
            // object below the giant, so its Enemy_Control is sought upwards from there.
            if (Knights.GetTargetObj(0) is { Layer: Layers.BossPart } part)
                part.GetComponentAbove<Enemy_Control>()!.BulletHit(new() { _damage = 200_000 }, part);
            game.Step(Frame);
        }
        while (!GameManager.Instance.loadSceneOn) game.Step(Frame);
        // The points stop at nothing: 10,000 less 200,000 has to read 0, not -190,000.
        Assert.Equal(0, GuildManager.Instance.GetRaidBossHP());
        Assert.True(Stages.Result!.IsWon);
    }

    [Fact]
    public void The_giant_keeps_the_wounds_of_an_attempt_with_its_result_and_no_others()
    {
        GuildManager.Instance.WakeRaidBoss();
        int whole = GuildManager.Instance.GetRaidBossHP();
        Reopen();
        Wound();
        // No result was set after the wound, so reopening must bring back the points from before
        // the attempt.
        Reopen();
        Assert.Equal(whole, GuildManager.Instance.GetRaidBossHP());

        Wound();
        // A result makes the wounds last, even when it is false. The points noted next must hold
        // through the loading of the next scene and through a restart.
        Stages.SetStageResult(false);
        int left = GuildManager.Instance.GetRaidBossHP();
        game.FinishLoading();
        Assert.Equal(left, GuildManager.Instance.GetRaidBossHP());
        Reopen();
        Assert.Equal(left, GuildManager.Instance.GetRaidBossHP());

        void Reopen()
        {
            // Restart comes first and Load second, so that only what was saved comes back.
            game.Restart();
            PlayerState.Load();
        }

        void Wound()
        {
            // Noted before Begin, so the first loss of points in the new attempt ends the loop.
            int before = GuildManager.Instance.GetRaidBossHP();
            Begin(GAMEMODE.RAID_CLAN, Raid);
            for (float time = 0; GuildManager.Instance.GetRaidBossHP() == before; time += Frame)
            {
                Assert.True(time < 30, "Nobody strikes.");
                game.Step(Frame);
            }
        }
    }

    [Fact]
    public void A_run_that_is_won_behind_the_settings_stays_won()
    {
        Begin(GAMEMODE.EXPLORE, FirstRoad);
        for (float time = 0; time < 6; time += Frame) game.Step(Frame);
        // Opens the settings. The stage is then cleared behind them, and leaving by the home
        // button with a yes must not turn the win into a loss.
        Pointer.Back();
        Knights.StageClear();
        Pointer.Click(UI_Control.Instance.GetUIObj(eGUISetID.OptionInfo)!.Part("window/set_stage/bt_home"));
        Pointer.Click(Playground.World.FindComponent<UIPopupYesNo>()!.GetYesObj());
        game.FinishLoading();
        Assert.True(Stages.Result!.IsWon);
    }

    [Theory]
    [InlineData(GAMEMODE.ESCORT, Escort)]
    [InlineData(GAMEMODE.TRANSPORT, Transport)]
    public void What_is_guarded_suffers_without_a_touch_and_steering_saves_it(int mode, int stage)
    {
        var stages = AssetManager.Instance.StageList;
        squad.Train(stages.FindStage(QuestLevel, 3)!, 1);
        // The mean share of the charge left over seeds 1 to 3, so that a single lucky or unlucky
        // run does not decide.
        float Left(Habits habits) => Enumerable.Range(1, 3).Average(seed => StageTrial.Play(game, stages.FindCode(stage)!, habits, seed, mode).Charge);
        float idle = Left(Habits.Idle);
        Assert.InRange(idle, 0, 0.6f);
        // Steering has to save at least a tenth of the whole more than idling: if 0.35 is left to
        // the idle, the attentive need 0.45 or more.
        Assert.InRange(Left(Habits.Attentive), idle + 0.1f, 1);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void The_mount_turns_into_the_curve_and_comes_out_of_it(int side)
    {
        Begin(GAMEMODE.RIDING, FirstRoad);
        for (float time = 0; time < 3; time += Frame) game.Step(Frame);
        var body = Playground.World.FindName("dino_ride")!.Part("body");
        // The sideways part of the body's forward direction, which for a plain turn is the sine of
        // its angle. Multiplying by side makes a turn into the curve positive both ways: -0.2 for
        // side -1 becomes 0.2.
        float Yaw() => side * Vector3.Transform(Vector3.UnitZ, body.LocalRotation).X;
        Pointer.Drag(Vector2.Zero, new(200 * side, 0));
        Assert.InRange(Yaw(), 0.05f, 0.5f);
        for (float time = 0; time < 2; time += Frame) game.Step(Frame);
        Assert.InRange(Yaw(), -0.01f, 0.01f);
    }

    [Fact]
    public void Whoever_is_tagged_in_as_the_duel_ends_stays_away()
    {
        // Someone has to be left outside the team, or nobody could be tagged in.
        Assert.True(KnightManager.Instance.GetCount() > KnightManager.TeamSize);
        Begin(GAMEMODE.PVP, 0);
        for (float time = 0; time < 2; time += Frame) game.Step(Frame);
        // No step lies between the fall and the win, so the change of knights is still to come
        // when the duel ends.
        Knights.DeadReady(0);
        Knights.StageClear();
        for (float time = 0; time < 4; time += Frame) game.Step(Frame);
        Assert.DoesNotContain(Display.Object.GetComponentsBelow<FighterPortrait>(), portrait => portrait.Object.IsActive);
    }

    [Fact]
    public void The_ring_that_tells_the_sides_apart_keeps_its_colour_when_its_knight_is_hit_or_fades()
    {
        Begin(GAMEMODE.PVP, 0);
        for (float time = 0; time < 1; time += Frame) game.Step(Frame);
        Knights.cha[0].ClearCharacter(true);
        // Single demands exactly one renderer below the shadow. Its material is shared, so a tint
        // or flash left on it by the fade or the hit would show on the other rings.
        Knights.ColorChange(0, ToonLook.Hit);
        // All rings share it, in this duel and in the next.
        var light = Assert.Single(Knights.cha[0]._shadow!.GetComponentsBelow<MeshRenderer>()).Material;
        Assert.Equal((Shade.Glow, Colour.White, 0), (light.Shade, light.Tint, light.Flash));
    }

    [Fact]
    public void The_fourth_leads_when_the_three_before_him_fall_at_once()
    {
        // Exactly one knight waits in reserve, so the leader found at the end can only be him.
        Assert.Equal(KnightManager.TeamSize + 1, KnightManager.Instance.GetCount());
        Begin(GAMEMODE.DEFENSE, Defence);
        for (float time = 0; time < 3; time += Frame) game.Step(Frame);
        // All three fall within one step, so none of them can take over the lead from another.
        for (int i = 0; i < KnightManager.TeamSize; i++) Knights.DeadReady(i);
        for (float time = 0; time < 1; time += Frame) game.Step(Frame);
        Assert.True(Knights.cha[Knights.mainAllyIndex]._life);
    }

    private void Begin(int mode, int stage)
    {
        if (mode == GAMEMODE.TUTORIAL) Stages.SetStageModeTutorial();
        else if (mode == GAMEMODE.TEST) Stages.SetStageModeTest();
        else Assert.True(Stages.SetStageMode(mode, AssetManager.Instance.StageList.FindCode(stage)));
        game.FinishLoading();
        // Seeded after loading, so that the battle starts from the same point of the sequence
        // however much chance was used while loading.
        Chance.Seed(1);
    }
}
