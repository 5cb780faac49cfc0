/*
 * Pays the two kinds of chapter reward from the rows of the ChapterReward table, while
 * GuildManager holds the state of each chapter. The star reward moves from None to Possible to
 * Receive. The run reward works on a counter that ScoreManager raises with each win on the road.
 * Both claims grant first and change the state afterwards, so a failed grant leaves the claim
 * open.
 */
using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Runs;

/// <summary>What a chapter pays: once for all its stars, and again for every five runs.</summary>
public static class ChapterRewards
{
    public const int RunsPerReward = 5;
    private const int RepeatRows = 1, StarRows = 2;

    private static GuildManager Guild => GuildManager.Instance;

    public static bool HasRuns(int chapter) => Guild.GetChapterClearCount(chapter) >= RunsPerReward;
    public static bool AreStarsPaid(int chapter) => Guild.GetChapterRewardType(chapter) == defChapterRewardType.Receive;
    public static bool LacksStars(int chapter) => Guild.GetChapterRewardType(chapter) == defChapterRewardType.None;

    public static bool ClaimStars(int chapter)
    {
        // Brings the state up to date first, since stars may be complete while the state is still
        // None.
        ScoreManager.Instance.RefreshChapterRewardType(chapter);
        if (Guild.GetChapterRewardType(chapter) != defChapterRewardType.Possible) return false;
        if (!Grant(chapter, StarRows, defRewardPacket.AllClearChapter)) return false;
        return Guild.SetChapterRewardType(chapter, defChapterRewardType.Receive);
    }

    public static bool ClaimRuns(int chapter)
    {
        if (!HasRuns(chapter) || !Grant(chapter, RepeatRows, defRewardPacket.RepeatChapter)) return false;
        // Subtracts instead of resetting, so surplus runs count on: 12 runs leave 7 after one
        // claim and 2 after the next.
        return Guild.SetChapterClearCount(chapter, Guild.GetChapterClearCount(chapter) - RunsPerReward);
    }

    private static bool Grant(int chapter, int kind, int request)
    {
        var packet = new CUserRewardPacket(request);
        foreach (var row in AssetManager.Instance.ChapterReward.FindAll(row => row._chapterNum == chapter && row._clearType == kind))
            packet.AddReward(row._rewardType, row._rewardCode, row._rewardValue);
        // A chapter without matching rows counts as a failed grant.
        return packet.rewardList.Count > 0 && RewardManager.Instance.Create(packet);
    }
}
