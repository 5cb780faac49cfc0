/*
 * Pays out and draws a chapter's two rewards, one for its stars and one for repeated runs.
 * ChapterRewards decides whether a claim succeeds; on success ShowClaimed redraws the corners and
 * has the hub check its star orb. A failed claim explains itself only where something is still
 * lacking.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Modes;

/// <summary>The two rewards of a chapter, in the corners of its picture.</summary>
public sealed partial class UIStage_Explore
{
    public void GetChapterAllClearReward() => ChapterAllClearReward(curChapter);
    public void GetRepeatReward() => ChapterRepeatReward(curChapter);

    public void ChapterAllClearReward(int chapterNum)
    {
        // Three outcomes: paid now, stars lacking with a message, or neither of them, where the
        // press passes in silence.
        if (ChapterRewards.ClaimStars(chapterNum)) ShowClaimed();
        else if (ChapterRewards.LacksStars(chapterNum)) Dialogs.SimpleError("explore_starInfo");
    }

    public void ChapterRepeatReward(int chapterNum)
    {
        if (ChapterRewards.ClaimRuns(chapterNum)) ShowClaimed();
        // The second half of a double click must not cover the reward.
        else if (!ChapterRewards.HasRuns(chapterNum) && ItemPopupManager.Instance.GetItemPopup() is null)
            Dialogs.SimpleError("explore_repeatInfo");
    }

    private void ShowClaimed()
    {
        DrawRewards();
        hub?.CheckStarOrb();
    }

    private void DrawRewards()
    {
        int runs = GuildManager.Instance.GetChapterClearCount(curChapter);
        // The stars needed depend on the world, not on the single chapter.
        int stars = ScoreManager.Instance.GetChapterStarCount(curChapter), all = ScoreManager.StarsOfChapter(curWorld);
        bool isTaken = ChapterRewards.AreStarsPaid(curChapter);

        var star = Object.Part("window/frame/set_starReward");
        star.Part<Label>("txt_countStar").Text = $"{stars}/{all}";
        star.Part("txt_countStar").SetActive(!isTaken);
        star.Part("txt_clear").SetActive(isTaken);
        Beckon(star.Part("star"), !isTaken && stars >= all);

        var repeat = Object.Part("window/frame/set_repeatClear");
        // The cast keeps the fraction that whole-number division would drop. Runs beyond the price
        // leave the gauge full at 1.
        repeat.Part<ProgressBar>("gauge").Value = Math.Min(1, (float)runs / ChapterRewards.RunsPerReward);
        repeat.Part<Label>("gauge/text").Text = $"{Math.Min(runs, ChapterRewards.RunsPerReward)}/{ChapterRewards.RunsPerReward}";
        Beckon(repeat.Part("bt_reward"), ChapterRewards.HasRuns(curChapter));
    }

    /// <summary>What can be taken sways.</summary>
    private static void Beckon(SceneObject picture, bool on)
    {
        var sway = picture.GetComponent<TweenRotation>()!;
        // Drawing happens often; without this check each redraw would start the sway from the
        // beginning.
        if (on == sway.IsPlaying) return;
        if (on) sway.Restart();
        else
        {
            sway.Reset();
            // Stopping in mid-sway could leave the picture tilted, so it is set upright.
            picture.LocalEuler = default;
        }
    }
}
