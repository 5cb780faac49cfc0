using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework;

namespace Drumroad.Game.Ui.Modes;

/// <summary>What a chapter pays: once for all its stars, and again for every five runs.</summary>
public sealed partial class UIStage_Explore
{
    private const int RepeatRows = 1, StarRows = 2;
    private const int RunsPerReward = 5, StarsOfStage = 3;

    public void GetChapterAllClearReward() => ChapterAllClearReward(curChapter);
    public void GetRepeatReward() => ChapterRepeatReward(curChapter);

    public void ChapterAllClearReward(int _chapterNum)
    {
        var guild = GuildManager.Instance;
        ScoreManager.Instance.RefreshChapterRewardType(_chapterNum);
        if (guild.GetChapterRewardType(_chapterNum) == defChapterRewardType.Possible)
            Claim(StarRows, defRewardPacket.AllClearChapter, _chapterNum, () => guild.SetChapterRewardType(_chapterNum, defChapterRewardType.Receive));
        else if (guild.GetChapterRewardType(_chapterNum) != defChapterRewardType.Receive) GameManager.Instance.SimpleError("explore_starInfo");
    }

    public void ChapterRepeatReward(int _chapterNum)
    {
        var guild = GuildManager.Instance;
        int runs = guild.GetChapterClearCount(_chapterNum);
        if (runs >= RunsPerReward) Claim(RepeatRows, defRewardPacket.RepeatChapter, _chapterNum, () => guild.SetChapterClearCount(_chapterNum, runs - RunsPerReward));
        // The second half of a double click must not cover the reward.
        else if (ItemPopupManager.Instance.GetItemPopup() is null) GameManager.Instance.SimpleError("explore_repeatInfo");
    }

    /// <summary>Marked as taken only when it has been granted.</summary>
    private void Claim(int kind, int request, int chapter, Action mark)
    {
        var packet = new CUserRewardPacket(request) { paramStr = $"{chapter}" };
        foreach (var row in AssetManager.Instance.ChapterReward.GetList().Where(row => row._chapterNum == chapter && row._clearType == kind))
            packet.AddReward(row._rewardType, row._rewardCode, row._rewardValue);
        if (packet.rewardList.Count == 0) return;
        RewardManager.Instance.Create(packet, () =>
        {
            mark();
            DrawRewards();
            script_UI_House?.CheckStarOrb();
        });
    }

    private void DrawRewards()
    {
        var guild = GuildManager.Instance;
        int runs = guild.GetChapterClearCount(curChapter), stars = ScoreManager.Instance.GetChapterStarCount(curChapter), all = StarsOfStage * StageManager.GetMaxStage(curWorld);
        bool isTaken = guild.GetChapterRewardType(curChapter) == defChapterRewardType.Receive;

        var star = Object.Part("window/frame/set_starReward");
        star.Part<Label>("txt_countStar").Text = $"{stars}/{all}";
        star.Part("txt_countStar").SetActive(!isTaken);
        star.Part("txt_clear").SetActive(isTaken);
        Beckon(star.Part("star"), !isTaken && stars >= all);

        var repeat = Object.Part("window/frame/set_repeatClear");
        repeat.Part<ProgressBar>("gauge").Value = Math.Min(1, (float)runs / RunsPerReward);
        repeat.Part<Label>("gauge/text").Text = $"{Math.Min(runs, RunsPerReward)}/{RunsPerReward}";
        Beckon(repeat.Part("bt_reward"), runs >= RunsPerReward);
    }

    /// <summary>What can be taken sways.</summary>
    private static void Beckon(SceneObject picture, bool on)
    {
        var sway = picture.GetComponent<TweenRotation>()!;
        if (on == sway.IsPlaying) return;
        if (on) sway.Restart();
        else
        {
            sway.Reset();
            picture.LocalEuler = default;
        }
    }
}
