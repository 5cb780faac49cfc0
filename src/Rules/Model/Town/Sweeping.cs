using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Knights;

namespace Drumroad.Rules.Model.Town;

/// <summary>What it costs to sweep litter away, and what is found in it.</summary>
public static class Sweeping
{
    private const int Trash = 10003101, TreasureKinds = 5, Rolls = 10000;

    public static bool HasStrength(KnightPlayer? knight) => knight?.GetActionEnergy() >= BALANCE.ENERGY_CLEAN;

    /// <summary>Takes the energy, grants the find and clears the place. False when nothing has changed.</summary>
    public static bool Sweep(KnightPlayer knight, int place)
    {
        if (!HasStrength(knight)) return false;
        if (!RewardManager.Instance.Create(defRewardType.Item, TreasureOf(Chance.Range(0, Rolls)), 1, defRewardPacket.GetEtcItem)) return false;
        long chargingSince = knight.actionChargeTime;
        knight.SetActionEnergy(knight.GetActionEnergy() - BALANCE.ENERGY_CLEAN);
        knight.SetActionChargeTime(chargingSince, true);
        GuildManager.Instance.SetHouseEventObj(place, false);
        return true;
    }

    /// <summary>The rarest treasure that a roll reaches, or trash.</summary>
    public static int TreasureOf(int roll)
    {
        for (int kind = TreasureKinds; kind > 0; kind--)
            if (AssetManager.Instance.ItemList.FindTypeAndIndex(defGuildItemType.Gold, kind) is { } item && roll < item._dropRate) return item._code;
        return Trash;
    }
}
