/*
 * Checks the rules by which a battle is judged: damage against defence, stars, scores, the clock,
 * reviving and the lessons shown meanwhile. Tests of the bare rules call Vitals or DefenceScore
 * directly, while the others begin with Enter for a real fight or with EnterAtPeace, where only
 * the clock runs. Vitals and Display belong to the opened stage and cannot be used before it.
 */
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.World;
using Drumroad.Game.Ui.BattleHud;

namespace Drumroad.Game.Tests.Battle;

public sealed class StandingTests : StageFixture
{
    private const int Team = 3;

    private Vitals Vitals => Knights.Referee.Vitals;
    private UI_ingame Display => World.FindTag<UI_ingame>("ui")!;

    /// <summary>
    /// A defence of 200 leaves 36.8 of 100, and the boost of 0.6 makes that 22.1. A knight's blow
    /// is cut to 0.3, then multiplied by the PvP rate: 100 * 0.3 * 1.8 = 54. It never sinks below 1
    /// here, even against a defence of 500, and Unguarded passes the defence by.
    /// </summary>
    [Theory]
    [InlineData(100, HitKind.Monster, 0, 1, 1, 100)]
    [InlineData(100, HitKind.Monster, 200, 1, 1, 36.8f)]
    [InlineData(100, HitKind.Monster, 200, 1, 0.6f, 22.1f)]
    [InlineData(100, HitKind.Knight, 0, 1, 1, 30)]
    [InlineData(100, HitKind.Knight, 0, 1.8f, 1, 54)]
    [InlineData(1, HitKind.Knight, 500, 1, 1, 1)]
    [InlineData(32, HitKind.Unguarded, 500, 1, 1, 32)]
    [InlineData(100_000, HitKind.Knight, 0, 1, 1, 30_000)]
    public void A_hit_is_lessened_by_the_defence(float amount, HitKind kind, float defence, float pvpRate, float boost, float taken) =>
        Assert.Equal(taken, Vitals.Lessen(amount, kind, defence, pvpRate, boost), 0.05f);

    /// <summary>
    /// The limits depend on the world: two hits cost nothing in easy mode and four cost a star,
    /// while normal mode forgives the four but not two falls. Losses add up: three hits and 84
    /// seconds leave 3 - 2 = 1.
    /// </summary>
    [Theory]
    [InlineData(defStage.EasyMode, 2, 0, 100, 3)]
    [InlineData(defStage.EasyMode, 4, 0, 100, 2)]
    [InlineData(defStage.EasyMode, 0, 2, 100, 3)]
    [InlineData(defStage.NormalMode, 4, 0, 100, 3)]
    [InlineData(defStage.NormalMode, 0, 2, 100, 2)]
    [InlineData(defStage.EasyMode, 0, 0, 84, 2)]
    [InlineData(defStage.EasyMode, 3, 0, 84, 1)]
    public void Hits_falls_and_time_cost_stars(int inWorld, int hits, int falls, int seconds, int stars)
    {
        GuildManager.Instance.SetLevel(10);
        StageManager.Instance.SetWorld(inWorld);
        EnterAtPeace();
        // Goes round the team, so four hits land on knights 0, 1, 2 and 0 again. Each takes a
        // single point, so that nobody falls by it.
        for (int i = 0; i < hits; i++) Vitals.Damage(1, i % Team, HitKind.Monster, default);
        for (int i = 0; i < falls; i++) Vitals.Dead(i);
        // 100 means that no time is to pass.
        if (seconds < 100) Run(seconds);
        Assert.Equal(stars, StageManager.Instance.GetPlayData().GetStarCount());
    }

    /// <summary>
    /// A boss with all its points left scores nothing, even when seconds remain, as the last row
    /// shows.
    /// </summary>
    [Theory]
    [InlineData(2, 0, 30, 2, 1248)]
    [InlineData(2, 0.5f, 50, 7, 400)]
    [InlineData(3, 0, 0, 0, 2700)]
    [InlineData(2, 1, 10, 0, 0)]
    public void A_boss_of_the_defence_scores(int count, float hpLeft, int seconds, int hits, int total) =>
        Assert.Equal(total, new DefenceScore(count, hpLeft, seconds, hits).Total);

    [Fact]
    public void Ultimates_charge_for_the_living_and_heals_go_to_the_weakest()
    {
        EnterAtPeace();
        // Leaves knights 1 and 2 with 20 points each. The first of them is named until he dies,
        // for which Damage returns true; after that the fallen is passed over. A side without
        // fighters gives -1.
        Vitals.Damage(Vitals[1]._hp - 20, 1, HitKind.Unguarded, default);
        Vitals.Damage(Vitals[2]._hp - 20, 2, HitKind.Unguarded, default);
        Assert.Equal(1, Vitals.ShortHPCharacter(isEnemy: false));
        Assert.True(Vitals.Damage(1e6f, 1, HitKind.Unguarded, default));
        Assert.Equal(2, Vitals.ShortHPCharacter(isEnemy: false));
        Assert.Equal(-1, Vitals.ShortHPCharacter(isEnemy: true));
    }

    [Fact]
    public void No_lesson_outlasts_the_stage()
    {
        EnterAtPeace();
        Display.TutorialAddOn("tutosub16");
        Assert.NotNull(Display.Object.FindDeep("card"));
        Display.FinishStageUI(1);
        // A lesson asked for after the finish must not appear, and the card from before must be
        // gone. The step gives the removal time to take place.
        Display.TutorialAddOn("tutosub15");
        World.Step();
        Assert.Null(Display.Object.FindDeep("card"));
    }

    [Fact]
    public void The_lesson_on_gold_gives_the_reins_back()
    {
        // Has to come before Enter, so that the stage starts with this lesson at hand.
        BeginLesson(TutorialStep.WinStars);
        Enter();
        Run(6);
        Assert.True(Knights.GetControlEnable());
        // A large kill calls up the lesson on gold. It takes control away for a while and must
        // return it by itself within the next three seconds.
        Display.KillCount(EnemyKind.Large);
        Run(2);
        Assert.False(Knights.GetControlEnable());
        Run(3);
        Assert.True(Knights.GetControlEnable());
    }

    [Fact]
    public void A_chosen_scroll_and_a_coupon_are_used_up_at_the_start()
    {
        const int time = 3;
        // Two of each are given, so that one left at the end proves that exactly one was used.
        GuildItemManager.Instance.NewItem(Scrolls.CodeOf(time), 2);
        StageManager.Instance.SetBoostItemToggle(time);
        GuildItemManager.Instance.NewItem(StageManager.ClearCoupon, 2);
        StageManager.Instance.SetDirectClearMode(true);
        ScoreManager.Instance.ClearStage(AssetManager.Instance.StageList[0]!.ID, 0, 3, false);
        Enter();
        // The plain clock of this stage is used up by 110 seconds, so more than that left after
        // the three seconds of Enter can only come from the scroll.
        Assert.True(Knights.Referee.Clock.TimeLeft > 110);
        Assert.Equal((1, 1), (Scrolls.Owned(time), GuildItemManager.Instance.GetItemCodeCount(StageManager.ClearCoupon)));
    }

    [Fact]
    public void Getting_up_again_is_paid_once_and_offered_once()
    {
        StageManager.Instance.GetPlayData().SetStart(1, GAMEMODE.EXPLORE, AssetManager.Instance.StageList[0]!.ID, 1);
        Enter();
        // Read after Enter, so that only the price of getting up lies between the two amounts.
        var gems = GuildManager.Instance.GetCash();
        for (int i = 0; i < Team; i++) Knights.DeadReady(i);
        // Two clicks must still cost only one CostRevive.
        Pointer.DoubleClick(Display.Object.Part("set_continue/bt_Yes"));
        Assert.Equal(gems - BALANCE.CostRevive, GuildManager.Instance.GetCash());
        Assert.All(Knights.cha, knight => Assert.True(knight._life));

        // The armour of the first seconds ends also for who casts just then.
        Run(3);
        Knights.UltimateSkillCast(0);
        Run(8);
        Assert.DoesNotContain(Knights.cha, knight => knight._superArmor);

        // The offer was used above, so a second fall of the whole team ends the battle at once.
        for (int i = 0; i < Team; i++) Knights.DeadReady(i);
        Assert.True(Knights.Referee.IsOver);
    }

    [Fact]
    public void Once_the_time_is_up_none_is_won_or_sold()
    {
        EnterAtPeace();
        Run(110);
        // Time added after the clock has run out must have no effect.
        Knights.Referee.Clock.PlusTime(10);
        Assert.Equal(0, Knights.Referee.Clock.TimeLeft);
        // EnterAtPeace switched the knights off, so they are switched on again before the failure
        // is reported to them.
        Knights.Object.SetActive(true);
        Knights.StageFail();
        Assert.True(Knights.Referee.IsOver);
    }

    /// <summary>A stage in which only the clock runs.</summary>
    private void EnterAtPeace()
    {
        var stage = AssetManager.Instance.StageList[0]!;
        StageManager.Instance.GetPlayData().SetStart(1, GAMEMODE.EXPLORE, stage.ID, 1);
        Open(GAMEMODE.EXPLORE, stage);
        // One step with everything active lets the scene start up before knights and road are
        // switched off.
        World.Step();
        Knights.Object.SetActive(false);
        Knights.Referee.Road.Object.SetActive(false);
        // With the knights switched off, the hold of the opening is lifted by hand, or the clock
        // would stand still.
        Knights.Referee.Clock.GoOn(Standstill.Opening);
    }
}
