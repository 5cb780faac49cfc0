/*
 * Builds the ability rows, one for each grade, from one compact line per run of grades. Kind
 * expands such a line: the length of the value list sets the number of grades, the code counts up
 * from the first one and the index from 0. Where the growth or points list is shorter, its last
 * number repeats for the remaining grades, and an empty list would throw. Grade 4 of
 * bullet_eraser, for instance, gets code 91000704, index 3, value 8, growth 0.1, points 8 and max
 * 30. Rows that do not fit the pattern are written out or adjusted after Kind.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetAbilityData_Helper
{
    /// <summary>
    /// Type and grade do not identify a row, since attack_boost has grades 1 to 3 twice and
    /// hp_boost grade 1 twice; the code does. Some runs of codes touch: the pet boosts take five
    /// codes each from 95000101 to 95000125, and the second attack_boost run starts right after
    /// 92000110, so a longer value list there would produce duplicate codes. That second run
    /// carries on the index at 10, and evade_heal uses its grade as index. Grade 5 of type 10013 is
    /// written out because Kind gives one name to all grades, and night_vision alone has grade 0.
    /// </summary>
    private static IEnumerable<AssetAbilityData> Rows() =>
    [
        .. Kind(10001, "nullify_damage", 91000101, [2, 4, 6, 8, 10], [0.1f, 0.2f, 0.3f, 0.4f, 0.5f], [3, 5, 7, 9, 11], 55),
        .. Kind(10002, "critical_rate", 91000201, [3, 6, 9, 12, 15], [0.1f, 0.2f, 0.3f, 0.4f, 0.5f], [3, 5, 7, 9, 11], 65),
        .. Kind(10003, "rage", 91000301, [40, 50, 60, 70, 80], [2, 3, 4, 5, 6], [3, 5, 7, 9, 11], 350),
        .. Kind(10004, "critical_damage", 91000401, [10, 20, 30, 40, 50], [1, 2, 3, 4, 5], [3, 5, 7, 9, 11], 0),
        .. Kind(10005, "absorb_hp", 91000501, [4, 8, 12, 16, 20], [1], [3, 5, 7, 9, 11], 0),
        .. Kind(10006, "skill_boost", 91000601, [10, 15, 20, 25, 30], [1, 1.5f, 2, 2.5f, 3], [10, 20, 30, 40, 50], 250),
        .. Kind(10007, "bullet_eraser", 91000701, [2, 4, 6, 8, 10], [0.1f], [2, 4, 6, 8, 10], 30),
        .. Kind(10008, "ultimate_boost", 91000801, [5, 20, 35, 50, 65], [1, 1.5f, 2, 2.5f, 3], [5, 10, 15, 20, 25], 0),
        .. Kind(10009, "explode_guard", 91000901, [10, 15, 20, 25, 30], [0, 0, 0, 0, 1], [2, 4, 6, 8, 10], 60),
        .. Kind(10010, "boss_killer", 91001001, [5, 15, 20, 25, 30], [1, 1.5f, 2, 2.5f, 3], [5, 10, 15, 20, 25], 250),
        .. Kind(10011, "freeStyle", 91001101, [10, 20, 30, 40, 50], [1], [10, 20, 30, 40, 50], 0),
        .. Kind(10012, "gold_boost", 91001201, [10, 15, 20, 30, 35], [1], [1, 2, 3, 4, 5], 200),
        .. Kind(10013, "magnetic", 91001301, [1, 2, 3, 4], [0.2f], [1, 2, 3, 4], 0),
        new(91001305, 91001305, 4, 10013, 5, "absorb", 7, 0.2f, 7, 0),
        .. Kind(10014, "ultimate_rate", 91001401, [10, 20, 30, 40, 50, 60, 70, 80, 90, 100], [1], [2, 4, 6, 8, 10, 12, 14, 16, 18, 20], 200),
        .. Kind(10015, "after_power", 91001501, [20, 40, 60, 80, 100], [1], [2, 4, 6, 8, 10], 200),
        .. Kind(10016, "after_time", 91001601, [2, 4, 6, 8, 10], [1], [1, 2, 3, 4, 5], 0),
        .. Kind(10017, "evade_heal", 91001701, [12, 24, 36, 48, 60], [1, 2, 3, 4, 5], [2, 4, 6, 8, 10], 0).Select(row => row with { _index = row._grade }),
        new(91001801, 91001801, 0, 10018, 0, "night_vision", 30, 0, 10, 0),
        .. Kind(10020, "weapon_master", 91002001, [15], [1], [30], 0),
        .. Kind(20001, "attack_boost", 92000101, [20, 30, 40, 50, 70, 80, 110, 130, 160, 180], [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], [0], 0),
        .. Kind(20001, "attack_boost", 92000111, [30, 60, 90], [1, 2, 3], [0], 0).Select(row => row with { _index = row._index + 10 }),
        .. Kind(20002, "defence_boost", 92000201, [10, 20, 30, 40, 50, 60, 70, 80, 90, 100], [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], [5, 10, 15, 20, 25, 30, 35, 40, 45, 50], 0),
        .. Kind(20003, "hp_boost", 92000301, [50, 100, 150, 200, 250, 300, 350, 400, 450, 500], [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], [3, 5, 7, 9, 11, 13, 15, 17, 19, 21], 0),
        .. Kind(30001, "creat_shield", 93000101, [2], [0.1f], [3], 0),
        .. Kind(30002, "freeze", 93000201, [100], [0], [1], 0),
        .. Kind(30003, "stream", 93000301, [1], [1], [5], 0),
        .. Kind(30004, "evade_ego", 93000401, [1], [1], [5], 0),
        .. Kind(30005, "lockOn", 93000501, [8], [0.1f], [3], 0),
        .. Kind(30006, "hit_lightning", 93000601, [1], [0], [3], 0),
        .. Kind(30007, "item_use", 93000701, [20], [0], [1], 0),
        .. Kind(30008, "revenge", 93000801, [1], [0], [2], 0),
        .. Kind(30009, "dash", 93000901, [3], [0.1f], [5], 0),
        .. Kind(30010, "dead_rage", 93001001, [100], [1], [10], 0),
        .. Kind(30011, "party_heal", 93001101, [10], [1], [5], 0),
        .. Kind(30012, "fire_pillar", 93001201, [2], [0.1f], [1], 0),
        .. Kind(30013, "pet_master", 93001301, [1], [0.1f], [5], 0),
        .. Kind(50001, "pet_attack_boost_melee", 95000101, [100, 200, 300, 400, 500], [2, 4, 6, 8, 10], [10, 20, 30, 40, 50], 0),
        .. Kind(50002, "pet_attack_boost_range", 95000106, [100, 200, 300, 400, 500], [2, 4, 6, 8, 10], [10, 20, 30, 40, 50], 0),
        .. Kind(50003, "pet_attack_boost_gun", 95000111, [100, 200, 300, 400, 500], [2, 4, 6, 8, 10], [10, 20, 30, 40, 50], 0),
        .. Kind(50004, "pet_attack_boost_magic", 95000116, [100, 200, 300, 400, 500], [2, 4, 6, 8, 10], [10, 20, 30, 40, 50], 0),
        .. Kind(50010, "pet_attackRate_boost", 95000121, [1, 1, 2, 2, 3], [0.05f, 0.1f, 0.05f, 0.1f, 0.1f], [5, 10, 15, 20, 25], 4),
        .. Kind(60001, "additional_attack", 96000101, [55], [5], [10], 0),
        .. Kind(60002, "skill_coolTime", 96000201, [1], [0.1f], [10], 0),
        .. Kind(60003, "additional_hp", 96000301, [220], [20], [10], 0),
        .. Kind(60004, "additional_attackRate", 96000401, [1], [0.1f], [10], 0),
        .. Kind(60005, "mirroring", 96000501, [5], [1], [10], 0),
        .. Kind(20003, "hp_boost", 97000101, [30], [0], [0], 0),
    ];

    /// <summary>All grades of an ability, from 1: values, growth per upgrade step and points; a single number counts for every grade.</summary>
    private static IEnumerable<AssetAbilityData> Kind(int type, string name, int firstCode, int[] values, float[] growth, int[] points, float max) =>
        values.Select((value, i) => new AssetAbilityData(firstCode + i, firstCode + i, i, type, i + 1, name, value,
            growth[Math.Min(i, growth.Length - 1)], points[Math.Min(i, points.Length - 1)], max));
}
