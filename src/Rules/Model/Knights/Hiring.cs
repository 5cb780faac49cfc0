using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Knights;

/// <summary>A knight joins for gold once its condition is met, and for gems before. Some come only in a package of the shop.</summary>
public static class Hiring
{
    private const int InPackage = -1;

    public static bool IsUnlocked(AssetKnightData row) => GuildManager.Instance.ValidFlagCheck(row._unLockType, row._unLockValue);
    public static bool IsInPackage(AssetKnightData row) => row._unLockType == InPackage;

    /// <summary>The first missing knight whose condition the player has met.</summary>
    public static AssetKnightData? Earned() =>
        AssetManager.Instance.KnightList.GetList().FirstOrDefault(row => IsMissing(row) && row._unLockType > UNLOCK.None && IsUnlocked(row));

    public static (int Money, int Amount) PriceOf(AssetKnightData row) =>
        IsUnlocked(row) ? (defMoneyType.Gold, row._buyGoldCost) : (defMoneyType.Cash, row._buyCashCost);

    /// <summary>Too little money is told.</summary>
    public static bool Allows(AssetKnightData row)
    {
        var (money, amount) = PriceOf(row);
        return IsMissing(row) && !IsInPackage(row) && GuildManager.Instance.IsCheckMoney(money, -amount);
    }

    /// <summary>The knight who has joined, or null when it was refused.</summary>
    public static KnightPlayer? Hire(AssetKnightData row)
    {
        if (!Allows(row)) return null;
        var (money, amount) = PriceOf(row);
        int request = money == defMoneyType.Gold ? defRewardPacket.BuyKnightGold : defRewardPacket.BuyKnightCash;
        if (!RewardManager.Instance.Create(money, 0, -amount, request)) return null;

        var knight = KnightManager.GetCreatePlayer(defPlayerType.Knight, row._code);
        KnightManager.Instance.CreateKnight(knight);
        return knight;
    }

    private static bool IsMissing(AssetKnightData row) => !KnightManager.Instance.IsExistJob(row._job);
}
