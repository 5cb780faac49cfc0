/*
 * Checks the battle display: the formulas for damage and defence score are called alone, while
 * hits, falls and lessons are played on a UI_ingame built from its template. Those stage tests
 * call Enter first, which fills the play data and the team slots, and then drive the display
 * through Damage, Dead and the passing of time. Stars are read back from the play data of
 * StageManager, not from the display.
 */
using Drumroad.Game.Tests.Model;
using Drumroad.Game.Ui.BattleHud;

namespace Drumroad.Game.Tests.Ui;

public sealed class BattleDisplayTests : NewPlayer
{
    private const int Team = 3;

    private readonly UI_ingame display;

    public BattleDisplayTests()
    {
        display = Templates.Create("UI/set_ingame")!.GetComponent<UI_ingame>()!;
    }

    /// <summary>
    /// The rows fit 100 × e^(-200/200) = 36.8 for grade 0, and a boost of 0.6 makes that 22.1.
    /// Grade 1 leaves 30 of 100, but an amount of 1 stays 1; grade 2 brings 32 unchanged through a
    /// defence of 500.
    /// </summary>
    [Theory]
    [InlineData(100, 0, 0, 1, 1, 100)]
    [InlineData(100, 0, 200, 1, 1, 36.8f)]
    [InlineData(100, 0, 200, 1, 0.6f, 22.1f)]
    [InlineData(100, 1, 0, 1, 1, 30)]
    [InlineData(100, 1, 0, 1.8f, 1, 54)]
    [InlineData(1, 1, 500, 1, 1, 1)]
    [InlineData(32, 2, 500, 1, 1, 32)]
    [InlineData(100_000, 1, 0, 1, 1, 30_000)]
    public void A_hit_is_lessened_by_the_defence(float amount, int grade, float defence, float pvpRate, float boost, float taken) =>
        Assert.Equal(taken, UI_ingame.Lessen(amount, grade, defence, pvpRate, boost), 0.05f);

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
        Enter(GAMEMODE.EXPLORE, maps: 2);
        for (int i = 0; i < hits; i++) display.Damage(1, i % Team, 0, default);
        for (int i = 0; i < falls; i++) display.Dead(i, isEnemy: false);
        // A row with 100 seconds lets no time pass here. In easy mode 84 seconds cost one star,
        // and three hits on top cost another.
        if (seconds < 100) Run(seconds);
        Assert.Equal(stars, StageManager.Instance.GetPlayData().GetStarCount());
    }

    [Theory]
    [InlineData(2, 0, 30, 2, 1248)]
    [InlineData(2, 0.5f, 50, 7, 400)]
    [InlineData(3, 0, 0, 0, 2700)]
    [InlineData(2, 1, 10, 0, 0)]
    public void A_boss_of_the_defence_scores(int count, float hpLeft, int seconds, int hits, int total) =>
        Assert.Equal(total, UI_ingame.DefenceScore(count, hpLeft, seconds, hits).Total);

    [Fact]
    public void Ultimates_charge_for_the_living_and_heals_go_to_the_weakest()
    {
        Enter(GAMEMODE.EXPLORE, maps: 2);
        display.Damage(20, 1, 2, default);
        display.Damage(20, 2, 2, default);
        // Slots 1 and 2 have taken the same blow, and the lower index wins the tie. Once slot 1 is
        // dead it no longer counts; -1 means that nobody stands on that side.
        Assert.Equal(1, display.ShortHPCharacter(isEnemy: false));
        Assert.True(display.Damage(1e6f, 1, 2, default));
        Assert.Equal(2, display.ShortHPCharacter(isEnemy: false));
        Assert.Equal(-1, display.ShortHPCharacter(isEnemy: true));
    }

    [Fact]
    public void No_lesson_outlasts_the_stage()
    {
        Enter(GAMEMODE.EXPLORE, maps: 2);
        display.TutorialAddOn("tutosub16");
        Assert.NotNull(display.Object.FindDeep("card"));
        display.FinishStageUI(1);
        // A lesson asked for after the finish must add no card either.
        display.TutorialAddOn("tutosub15");
        World.Step();
        Assert.Null(display.Object.FindDeep("card"));
    }

    private void Enter(int mode, int maps)
    {
        StageManager.Instance.GetPlayData().SetStart(1, mode, AssetManager.Instance.StageList[0]!.ID, 1);
        display.SetGameMode(mode);
        display.SetStageTime(maps, 1);
        // Slots 0 to 2 are filled, so i % Team in the star test meets a knight.
        for (int i = 0; i < Team; i++) display.SetCharacter(i, new KnightPlayer(defPlayerType.Knight, i + 1, AssetManager.Instance.KnightList[0]!._code), new SceneObject("body"), false);
        display.TimeStop(false);
        World.Step();
    }
}
