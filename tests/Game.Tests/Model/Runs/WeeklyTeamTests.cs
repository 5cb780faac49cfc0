/*
 * Checks how the team for a weekly dungeon is chosen, filled and sent out. WeeklyTeam is static,
 * so the constructor names the leader before each test.
 */
namespace Drumroad.Game.Tests.Model.Runs;

public class WeeklyTeamTests : NewPlayer
{
    private readonly KnightPlayer leader, archer, bard;

    public WeeklyTeamTests()
    {
        (leader, archer, bard) = (KnightOf(defKnightJob.Knight), KnightOf(defKnightJob.Archer), KnightOf(defKnightJob.Bard));
        WeeklyTeam.SetLeader(defKnightJob.Knight);
    }

    [Fact]
    public void Followers_come_and_go_and_the_leader_stays()
    {
        Assert.True(WeeklyTeam.Choose(1, archer) && WeeklyTeam.Choose(2, bard) && WeeklyTeam.IsComplete);
        // Choosing the archer for the second place moves him there from the first and puts the
        // bard out.
        Assert.True(WeeklyTeam.Choose(2, archer));
        Assert.Equal([leader, archer], WeeklyTeam.Members);
        // Choosing him again for his own place takes him out, and the call still succeeds.
        Assert.True(WeeklyTeam.Choose(2, archer));
        Assert.False(WeeklyTeam.Choose(1, leader));
        bard.SetEnterRaid(true);
        Assert.False(WeeklyTeam.Choose(1, bard));
        Assert.Equal([leader], WeeklyTeam.Members);
    }

    [Fact]
    public void The_strongest_at_home_follow_and_only_three_set_out()
    {
        bard.SetLevel(9, false);
        KnightOf(defKnightJob.Sorceress).SetLevel(5, false);
        WeeklyTeam.Fill();
        Assert.Equal([leader, bard, KnightOf(defKnightJob.Sorceress)], WeeklyTeam.Members);

        // A member who is away on a raid holds the team back until Fill replaces him.
        bard.SetEnterRaid(true);
        var dungeon = StageManager.Instance.GetWeekelyStageAsset(defKnightJob.Knight);
        Assert.False(WeeklyTeam.SetOut(dungeon));
        WeeklyTeam.Fill();
        Assert.True(WeeklyTeam.SetOut(dungeon));
        GuildManager.Instance.SetWeeklyCount(0);
        Assert.False(WeeklyTeam.SetOut(dungeon));
    }
}
