/*
 * Checks how ScoreManager records cleared stages, and how chapter rewards and the player's
 * progress follow from them.
 */
namespace Drumroad.Game.Tests.Model.Runs;

public sealed class ScoreTests : NewPlayer
{
    private static ScoreManager Scores => ScoreManager.Instance;

    /// <summary>
    /// Score and stars are kept apart, each at its best: 1000 comes from the first clear, 3 stars
    /// from the second. The unknown stage is refused and leaves no entry.
    /// </summary>
    [Fact]
    public void A_stage_keeps_its_best_result()
    {
        Scores.ClearStage(10101, 1000, 2, true);
        Scores.ClearStage(10101, 700, 3, true);
        Scores.ClearStage(10101, 500, 1, true);
        Assert.False(Scores.ClearStage(99999, 1, 1, true));
        Reload();
        Assert.Equal((1000, 3, 3), (Scores.GetBestScore(10101), Scores.GetBestStarCount(10101), Scores.GetClearCount(10101)));
        Assert.Equal((10101, 3), (Scores.GetHighStageId(), Scores.GetChapterStarCount(1)));
        // The exact text is compared, so a renamed field in the save shows up here.
        Assert.Equal("""[{"m_StageId":10101,"m_BestScore":1000,"m_BestStarCount":3,"m_ClearCount":3}]""", Stores.SaveFile.GetText("Data_StageInfo"));
    }

    /// <summary>Whichever world the map shows meanwhile.</summary>
    [Theory]
    [InlineData(1, 6)]
    [InlineData(41, 4)]
    public void A_chapter_pays_once_all_its_stars_are_won(int chapter, int stages)
    {
        var guild = GuildManager.Instance;
        int first = 10000 + 100 * chapter + 1;
        // The first stage stays one star short. The chapter then counts as complete but pays
        // nothing yet.
        for (int i = 0; i < stages; i++) Scores.ClearStage(first + i, 1, i == 0 ? 2 : 3, true);
        Assert.Equal(chapter, Scores.GetHighChapterComplete());
        Assert.Equal(defChapterRewardType.None, guild.GetChapterRewardType(chapter));
        Scores.ClearStage(first, 1, 3, true);
        // Repeating the first stage counts as one more clear, hence stages + 1.
        Assert.Equal((defChapterRewardType.Possible, stages + 1), (guild.GetChapterRewardType(chapter), guild.GetChapterClearCount(chapter)));
    }

    /// <summary>
    /// The two later ids are higher but lie off the road. Level 17 fits two chapters of six stages
    /// plus five, and chapter 3 is still unfinished.
    /// </summary>
    [Fact]
    public void Only_the_road_counts_as_progress()
    {
        Scores.ClearStage(10305, 1, 1, true);
        Scores.ClearStage(15301, 1, 3, true);
        Scores.ClearStage(22801, 0, 9, true);
        Assert.Equal((10305, 17, 2), (Scores.GetHighStageId(), Scores.GetHighStageAsset()!._level, Scores.GetHighChapterComplete()));
    }
}
