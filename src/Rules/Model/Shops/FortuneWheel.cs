using System.Globalization;
using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Items;

namespace Drumroad.Rules.Model.Shops;

/// <summary>The fox's two wheels: materials for star candy, and gems for gems in five rounds that grow dearer.</summary>
public static class FortuneWheel
{
    public const int MostBet = 10, Rounds = 5;
    private const int MaterialRolls = 1000, GemRolls = 250;

    public static int Candy { get; } = AssetManager.Instance.ItemList.FindTypeAndIndex(defGuildItemType.StarOrb, 1)!._code;
    public static int CandyOwned => GuildItemManager.Instance.GetItemCodeCount(Candy);
    public static int Round => GuildManager.Instance.GetRouletteRound();

    public static List<AssetCasinoGoods> Materials => AssetManager.Instance.CasinoGoods.FindType(0);
    /// <summary>The fields of the present round, or of the last.</summary>
    public static List<AssetCasinoGoods> Gems => AssetManager.Instance.CasinoGoods.FindType(Math.Min(Round, Rounds - 1) + 1);
    public static int GemPrice => Gems[0]._buyCost;

    /// <summary>The wheel of gems is brought out between two dates.</summary>
    public static bool IsGemWheelOut =>
        NetTimeUtil.Now >= Date("GemRoulette_StDate", "2016-10-01 00:00:00") && NetTimeUtil.Now <= Date("GemRoulette_EdDate", "2016-10-03 00:00:00");

    /// <summary>Pays and wins in one go. The field on which the wheel will stop, or null when it was refused.</summary>
    public static int? Spin(int bet)
    {
        int slot = Pick(Materials, MaterialRolls);
        var won = Materials[slot];
        var packet = new CUserRewardPacket(defRewardPacket.Roulette, showUI: false);
        packet.AddReward(defRewardType.Item, Candy, -bet);
        packet.AddReward(won._rewardType, won._rewardCode, won._rewardCount * bet);
        return RewardManager.Instance.Create(packet) ? slot : null;
    }

    public static int? SpinForGems()
    {
        if (Round >= Rounds) return null;
        int slot = Pick(Gems, GemRolls);
        var won = Gems[slot];
        var packet = new CUserRewardPacket(defRewardPacket.Roulette2, showUI: false);
        packet.AddReward(defRewardType.Cash, 0, -GemPrice);
        packet.AddReward(won._rewardType, won._rewardCode, won._rewardCount);
        return RewardManager.Instance.Create(packet, () => GuildManager.Instance.SetRouletteRound(Round + 1)) ? slot : null;
    }

    private static DateTime Date(string key, string usual) => DateTime.Parse(ServerAsset.Instance.Get(key, usual), CultureInfo.InvariantCulture);

    /// <summary>A roll leaves the fields whose chance is above it; one of them wins.</summary>
    private static int Pick(List<AssetCasinoGoods> fields, int rolls)
    {
        int roll = Chance.Range(0, rolls);
        var left = Enumerable.Range(0, fields.Count).Where(i => fields[i]._chance > roll).ToList();
        return left[Chance.Range(0, left.Count)];
    }
}
