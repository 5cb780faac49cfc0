using System.Collections.Immutable;

namespace Drumroad.Rules.Tables;

/// <summary>
/// The rules that turn a grade, level or rank into a cost, a count or a factor.
/// They compute in single precision in the order written, and players know the results: do not rearrange them.
/// </summary>
public static partial class BALANCE
{
    private const int UpgradePiece = 10009101, RarityStone = 10010001, ClanBoxKey = 10012001;

    /// <summary>Gold for combining items of a grade once.</summary>
    public static int CostCombine(int itemGrade) => (int)(Math.Pow(4, itemGrade - 1) * 2000);

    /// <summary>Magic stones for one upgrade step of a piece.</summary>
    public static int CostUpgradeEquip(int grade, int upgrade) => grade < 6 ? upgrade + 11 * grade - 10 : 100 * upgrade + 200;

    /// <summary>Gold for a knight's next level, in whole hundreds.</summary>
    public static int CostLevelUp(int level)
    {
        float cost;
        if (level >= 100) cost = level * 10000 * 1.3f;
        else
        {
            int x = level + 1;
            cost = x * x * x * 0.1832f + x * x * -8.5731f;
            cost = x * 549.14f + cost;
            cost += 745.8f;
        }
        return (int)cost / 100 * 100;
    }

    public static int BossPlusHp(int chapter, int mapOrder) =>
        (int)((10 * mapOrder + 30) * (0.03f * Math.Clamp(chapter, 1, 40) + 1.0f));

    /// <summary>What rarity makes of an ability's value.</summary>
    public static float RarityValue(int rarity) => 0.1f * rarity + 0.8f;

    /// <summary>Potions for a knight's next grade.</summary>
    public static int CostMedicine(int levelGrade) => (int)Math.Min(Math.Pow(2, levelGrade - 1), 1024);

    /// <summary>Gold for composing or transcending equipment.</summary>
    public static int CostCompose(int grade) => (int)(Math.Pow(4, grade - 1) * 10000);

    /// <summary>How often the expedition's rewards count at a player level.</summary>
    public static int DispachLevel(int dispatchLevel) => Math.Clamp((int)((dispatchLevel - 14) * 0.01f), 1, 100);

    /// <summary>Seconds between two dodges.</summary>
    public static float CooltimeEvade(int levelGrade) =>
        Math.Clamp(levelGrade <= 5 ? 6 - levelGrade : 1.0f - 0.3f * (levelGrade - 5), 0.1f, 6.0f);

    /// <summary>The share of the n-th reward of an expedition.</summary>
    public static float RewardDispachRate(int rewardIndex) => rewardIndex switch { 0 or 3 => 1, 1 => 0.5f, 2 => 0.25f, _ => 0 };

    /// <summary>Gems for one more run of a mode with a daily limit, by how many were bought today.</summary>
    public static int ModeRechargeCost(int bought) => bought switch { 0 => 5, 1 => 10, 2 => 20, 3 => 40, _ => 80 };

    public static int RewardArenaCount(int rank) => 10 * rank + 20;
    public static int CostBonusAction(int buildLevel, long count) => buildLevel * (5 * (int)count + 5);
    public static int CostRefreshQuest(int questLevel, int refreshCount) => (questLevel + 1) * (refreshCount + 4);

    /// <summary>Gems to end an expedition at once, by the milliseconds left.</summary>
    public static int CostDispatchComplete(int dispatchLevel, long timeSpan) =>
        (int)((float)(4 * dispatchLevel) * timeSpan / DEFINE.DISPATCH_TIME + 1.0f);

    public static int GetRandomEquipRarity()
    {
        int draw = Chance.Range(0, RandEquipGrade.Sum());
        for (int i = 0; i < RandEquipGrade.Length; i++)
        {
            draw -= RandEquipGrade[i];
            if (draw < 0) return i + 1;
        }
        return 1;
    }

    /// <summary>The VIP level that opens a slot of the daily dungeons, counted from 1.</summary>
    public static int GetVipLevelToQuestCount(int slot) => slot switch { <= DefQuestListCount => 0, 6 => 1, 7 => 4, 8 => 8, 9 => 12, _ => 15 };

    /// <summary>The daily dungeon slots open at a VIP level.</summary>
    public static int GetQuestMaxCount(int vipLevel) =>
        vipLevel switch { <= 0 => DefQuestListCount, <= 3 => 6, <= 7 => 7, <= 11 => 8, <= 14 => 9, _ => MaxQuestListCount };

    public static int GetStageHeartMaxToVipLevel(int vipLevel) => vipLevel > 0 ? 5 * vipLevel + 35 : 30;

    public static int GetPvpHeartMaxToVipLevel(int vipLevel) => vipLevel switch
    {
        3 or 4 => 10,
        5 or 6 => 11,
        >= 7 and <= 15 => vipLevel + 5,
        _ => 9,
    };

    public static int GetItemCodeToUpgradePiece(int type) => type is >= 0 and <= 4 ? UpgradePiece + type : 0;
    public static int GetRarityStoneCode(int type) => type is >= 0 and <= 4 ? RarityStone + type : 0;
    public static int GetRarityStoneCode_SlotType(int slotType) => GetRarityStoneCode(slotType - defEquipSlotType.Costume1);
    public static int GetNeedRarityItemCount(int grade) => OfGrade(RarityUpgradeStoneCount, grade);
    public static int GetRarityUpgradeGold(int grade) => OfGrade(RarityUpgradeGold, grade);

    /// <summary>What one rarity more adds to an ability.</summary>
    public static float GetProertyRarityUpgrade(int grade, int rarity)
    {
        int g = Math.Min(grade, 5);
        return 3.0f / (rarity + 3) * ((4.8f - 0.8f * g) / (g * g + 2));
    }

    /// <summary>The key that opens a clan treasure box.</summary>
    public static int GetClanBoxItemCode(int boxType) => boxType is >= 1 and <= 3 ? ClanBoxKey + boxType - 1 : 0;

    private static int OfGrade(ImmutableArray<int> values, int grade) =>
        grade >= 1 && grade <= values.Length ? values[grade - 1] : 0;
}
