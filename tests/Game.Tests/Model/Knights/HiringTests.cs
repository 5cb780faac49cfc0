/*
 * Tries to hire every job in the list twice: the first round must bring in all but the package
 * knights, and the second must return null and leave the purse alone.
 */
namespace Drumroad.Game.Tests.Model.Knights;

public class HiringTests : NewPlayer
{
    [Fact]
    public void Nobody_is_paid_for_twice_and_a_package_knight_is_not_for_hire()
    {
        var guild = GuildManager.Instance;
        guild.ChargeMoney(defMoneyType.Gold, 10_000_000);
        guild.ChargeMoney(defMoneyType.Cash, 100_000);
        var jobs = AssetManager.Instance.KnightList.GetList();
        foreach (var job in jobs) Hiring.Hire(job);
        // Exactly one of the two holds for each job.
        Assert.All(jobs, job => Assert.NotEqual(Hiring.IsInPackage(job), KnightManager.Instance.IsExistJob(job._job)));

        var purse = (guild.GetGold(), guild.GetCash());
        Assert.All(jobs, job => Assert.Null(Hiring.Hire(job)));
        Assert.Equal(purse, (guild.GetGold(), guild.GetCash()));
    }
}
