using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Runs;

namespace Drumroad.Rules.Model.Knights;

/// <summary>A knight joins for gold once its condition is met, and for gems before. Some come only in a package of the shop.</summary>
public static class Hiring
{
    private const int InPackage = -1, Always = 0, ByLevel = 1, ByChapter = 2, ByDuelsWon = 3, ByVeterans = 4;
    private const int VeteransNeeded = 2;

    public static bool IsMet(int condition, int value) => condition switch
    {
        Always => true,
        ByLevel => GuildManager.Instance.GetLevel() >= value,
        ByChapter => ScoreManager.Instance.GetHighChapterComplete() >= value,
        ByDuelsWon => GuildManager.Instance.GetPvpAttackWin() >= value,
        ByVeterans => KnightManager.Instance.ltKnightPlayer.Count(knight => knight.level >= value) >= VeteransNeeded,
        _ => false,
    };

    public static bool IsUnlocked(AssetKnightData row) => IsMet(row._unLockType, row._unLockValue);
    public static bool IsInPackage(AssetKnightData row) => row._unLockType == InPackage;

    /// <summary>The first missing knight whose condition the player has met.</summary>
    public static AssetKnightData? Earned() =>
        AssetManager.Instance.KnightList.GetList().FirstOrDefault(row => IsMissing(row) && row._unLockType > Always && IsUnlocked(row));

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
