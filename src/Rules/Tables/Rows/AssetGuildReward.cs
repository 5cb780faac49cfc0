/*
 * Builds one row for each guild level from 1 to 120, with the experience it needs, its gold, the
 * building it opens or raises and the item it brings. Rows reads Exp and Items by level and asks
 * RewardGold and Building for the rest. The lists are shorter than the range of levels, so each
 * lookup has its own rule for what comes after the end.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetGuildReward_Helper
{
    /// <summary>
    /// Exp and Items both hold 100 entries. Levels 101 to 120 all take LateExp, which equals the
    /// last entry of Exp, and bring no item.
    /// </summary>
    private const int LastLevel = 120, LateExp = 1_000_000;

    /// <summary>Buildings in the order in which levels open them, and those that later levels raise step by step.</summary>
    private static readonly int[]
        Opened = [11, 8, 1, 12, 6, 2, 3, 4, 17, 5, 14, 15, 9, 10, 7, 13, 16],
        Raised = [11, 8, 1, 12, 6, 2, 3, 4, 5, 9, 10, 7];

    /// <summary>Experience from each level to the next.</summary>
    private static readonly int[] Exp =
    [
        120, 130, 140, 150, 170, 190, 210, 230, 250, 400,
        600, 800, 1000, 1300, 1600, 2000, 2500, 3000, 3500, 4000,
        4500, 5000, 5500, 6000, 7000, 8000, 9000, 10000, 11000, 12000,
        13000, 14000, 15000, 16000, 18000, 20000, 29000, 30000, 33000, 36000,
        39000, 42000, 45000, 48000, 51000, 54000, 57000, 60000, 63000, 66000,
        69000, 72000, 75000, 78000, 81000, 84000, 87000, 90000, 95000, 100000,
        105000, 110000, 115000, 120000, 125000, 130000, 135000, 140000, 145000, 150000,
        160000, 170000, 180000, 190000, 200000, 220000, 240000, 260000, 280000, 300000,
        320000, 340000, 360000, 380000, 400000, 430000, 460000, 490000, 520000, 550000,
        580000, 620000, 660000, 700000, 750000, 800000, 850000, 900000, 950000, 1000000,
    ];

    /// <summary>The item or piece of equipment that each level brings.</summary>
    private static readonly (int Code, int Count)[] Items =
    [
        (0, 0), (10001102, 5), (10001103, 5), (10001104, 5), (20006011, 1),
        (10006101, 5), (10001101, 5), (20007011, 1), (10006102, 5), (20014400, 1),
        (10004101, 5), (10004104, 5), (10003102, 3), (10007101, 3), (10004102, 5),
        (10006104, 5), (10003103, 1), (20013002, 1), (10007102, 3), (10006103, 5),
        (10001101, 10), (10004101, 10), (10006101, 10), (10007101, 5), (20014000, 1),
        (10001102, 10), (10004102, 10), (10006102, 10), (10007102, 5), (20011030, 1),
        (10001103, 10), (10004103, 10), (10006103, 10), (10003103, 2), (10007104, 5),
        (10001104, 10), (10004104, 10), (10006104, 10), (10003102, 5), (10007103, 5),
        (10001101, 20), (10004101, 15), (10006101, 15), (10007101, 8), (20012030, 1),
        (10001102, 20), (10004102, 15), (10006102, 15), (10007102, 8), (20014100, 1),
        (10001103, 20), (10004103, 15), (10006103, 15), (10003103, 3), (10007104, 8),
        (10001104, 20), (10004104, 15), (10006104, 15), (10003102, 8), (10007103, 8),
        (10001101, 40), (10004101, 20), (10006101, 20), (10007101, 10), (20014200, 1),
        (10001102, 40), (10004102, 20), (10006102, 20), (10007102, 10), (20013073, 1),
        (10001103, 40), (10004103, 20), (10006103, 20), (10003103, 4), (10007104, 10),
        (10001104, 40), (10004104, 20), (10006104, 20), (10003102, 10), (10007103, 10),
        (10001101, 60), (10004101, 25), (10006101, 25), (10007101, 15), (20014300, 1),
        (10001102, 60), (10004102, 25), (10006102, 25), (10007102, 15), (20013074, 1),
        (10001103, 60), (10004103, 25), (10006103, 25), (10003103, 5), (10007104, 15),
        (10001104, 60), (10004104, 25), (10006104, 25), (10003102, 15), (10007103, 15),
    ];

    private static IEnumerable<AssetGuildReward> Rows()
    {
        for (int level = 1; level <= LastLevel; level++)
        {
            var (building, buildingLevel) = Building(level);
            // The arrays start at 0 and levels at 1, hence the shift. Past the end, default gives
            // code 0 and count 0, just like the entry for level 1.
            var (item, count) = level <= Items.Length ? Items[level - 1] : default;
            // Zero has to be tested first, as it would otherwise pass for an item code. Then the
            // code range decides: 10001102 is an item, 20006011 a piece of equipment.
            int itemType = item == 0 ? defRewardType.None : item < ObjectDefine.eCode.Equip ? defRewardType.Item : defRewardType.EquipItem;
            yield return new(level, ObjectDefine.eCode.GuildLevel + level - 1, level - 1, level,
                level <= Exp.Length ? Exp[level - 1] : LateExp, RewardGold(level), level <= 100 ? 1 : 100,
                building, buildingLevel, itemType, item, count);
        }
    }

    /// <summary>
    /// Each arm starts from its own base at its first level, and the order of the arms supplies the
    /// lower bounds. Level 29 gives 15000, 30 gives 16000, 44 gives 30000, 45 gives 32000, 99 gives
    /// 160000, 100 gives 200000 and 120 gives 1000000.
    /// </summary>
    private static int RewardGold(int level) => level switch
    {
        < 30 => 500 + 500 * level,
        < 45 => 16000 + 1000 * (level - 30),
        < 80 => 32000 + 2000 * (level - 45),
        < 100 => 103000 + 3000 * (level - 80),
        _ => 200000 + 40000 * (level - 100),
    };

    /// <summary>
    /// Levels 2 to 18 open the 17 buildings at level 1. Levels 19 to 66 go through Raised four
    /// times, lifting its 12 buildings to levels 2, 3, 4 and 5: level 31 has step 12 and raises
    /// building 11 to level 3. Level 1 and levels from 67 on yield zeros. Lengthening either list
    /// moves all later levels.
    /// </summary>
    private static (int Code, int Level) Building(int level)
    {
        int step = level - 2;
        if (step < 0) return default;
        if (step < Opened.Length) return (ObjectDefine.eCode.Build + Opened[step], 1);
        step -= Opened.Length;
        return step < 4 * Raised.Length ? (ObjectDefine.eCode.Build + Raised[step % Raised.Length], 2 + step / Raised.Length) : default;
    }
}
