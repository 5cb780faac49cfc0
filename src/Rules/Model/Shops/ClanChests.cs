/*
 * Counts the player's keys and trades five of them for a random prize from the chest of their
 * kind.
 */
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Items;

namespace Drumroad.Rules.Model.Shops;

/// <summary>Three chests, counted from 1. Each opens with five keys of its kind.</summary>
public static class ClanChests
{
    public const int Count = 3, KeysPerChest = 5;

    public static int KeysOf(int chest) => GuildItemManager.Instance.GetItemCodeCount(BALANCE.GetClanBoxItemCode(chest));
    public static bool CanOpen(int chest) => KeysOf(chest) >= KeysPerChest;
    public static List<AssetClanBoxReward> PrizesOf(int chest) => AssetManager.Instance.ClanBox.FindList(chest);

    /// <summary>Grants one of the chest's prizes, all equally likely.</summary>
    public static bool Open(int chest)
    {
        if (!CanOpen(chest)) return false;
        var prizes = PrizesOf(chest);
        var prize = prizes[Chance.Range(0, prizes.Count)];
        // Prize and key cost travel in one packet, so a single Create call books both. With 12
        // keys a chest can be opened twice; the 2 left over no longer pass CanOpen.
        var packet = new CUserRewardPacket(defRewardPacket.ClanTreasure);
        packet.AddReward(prize._rewardType, prize._rewardCode, prize._rewardCount);
        packet.AddReward(defRewardType.Item, BALANCE.GetClanBoxItemCode(chest), -KeysPerChest);
        return RewardManager.Instance.Create(packet);
    }
}
