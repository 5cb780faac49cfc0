using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Town;

/// <summary>The waiter and the owl of the clan hall would hand out what a clan has earned; without one their hands are empty.</summary>
public static class ClanHandouts
{
    public static bool Take() => RewardManager.Instance.Create(new(defRewardPacket.ClanHouseBuild));
}
