/*
 * Runs three reward ladders, each with one stored index: steps below it are taken, and the step at
 * it is next. StateOf works out a step's state from ownership, that index and the guild level.
 * Claim acts only on a Ready step and moves the index on once the packet has gone through. Rows
 * count their club from 1 in _goodsType, the methods from 0.
 */
using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Shops;

/// <summary>Three packages that go on paying gems as the player's level grows, one step after the other.</summary>
public static class LevelClub
{
    public enum Step { NotBought, Waiting, Ready, Taken }

    public static PackageSeries Clubs => PackageSeries.LevelClubs;

    /// <summary>There is a club to join, or a level whose gems were not taken.</summary>
    public static bool HasNews =>
        !Clubs.IsComplete || AssetManager.Instance.LevelPack.GetList().Any(row => row._level <= Guild.GetLevel() && row._index >= NextOf(row._goodsType - 1));

    private static GuildManager Guild => GuildManager.Instance;

    public static List<AssetLevelupPackage> StepsOf(int club) => AssetManager.Instance.LevelPack.FindAll(row => row._innateNumber == Clubs.FirstNumber + club);
    public static int NextOf(int club) => club switch { 0 => Guild.GetLevelupIndex1(), 1 => Guild.GetLevelupIndex2(), _ => Guild.GetLevelupIndex3() };

    public static Step StateOf(AssetLevelupPackage row)
    {
        int club = row._goodsType - 1, next = NextOf(club);
        if (!Clubs.IsOwned(club)) return Step.NotBought;
        if (row._index < next) return Step.Taken;
        // Steps go strictly in order: with next at 4, step 5 stays Waiting even when its level is
        // reached.
        return row._index == next && Guild.GetLevel() >= row._level ? Step.Ready : Step.Waiting;
    }

    public static bool Claim(AssetLevelupPackage row)
    {
        if (StateOf(row) != Step.Ready) return false;
        var packet = new CUserRewardPacket(defRewardPacket.LevelupPackReward);
        packet.AddReward(row._rewardType, row._rewardCode, row._rewardValue);
        // The index moves in the callback, so a refused packet leaves the step claimable.
        return RewardManager.Instance.Create(packet, () =>
        {
            switch (row._goodsType)
            {
                case 1: Guild.SetLevelupIndex1(row._index + 1); break;
                case 2: Guild.SetLevelupIndex2(row._index + 1); break;
                default: Guild.SetLevelupIndex3(row._index + 1); break;
            }
        });
    }
}
