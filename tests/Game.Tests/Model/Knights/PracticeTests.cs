/*
 * Checks that Practice plans level-ups for a team within the guild's gold, and that buying carries
 * out that plan.
 */
namespace Drumroad.Game.Tests.Model.Knights;

public sealed class PracticeTests : NewPlayer
{
    [Fact]
    public void The_weakest_trains_first_and_the_price_stays_within_the_purse()
    {
        var team = KnightManager.Instance.ltKnightPlayer;
        team[0].SetLevel(3, false);
        // The weaker knight rises from 1 to 3, then the tie at 3 goes to team[0].
        int price = BALANCE.CostLevelUp(1) + BALANCE.CostLevelUp(2) + BALANCE.CostLevelUp(3);
        GuildManager.Instance.GetData().SetGold(price + 1);

        var practice = Practice.For(team);

        Assert.Equal([team[1], team[1], team[0]], practice.Turns);
        Assert.Equal(price, practice.Price);

        Assert.True(practice.Buy());
        Assert.Equal((1, 4, 3), (GuildManager.Instance.GetGold(), team[0].level, team[1].level));
    }
}
