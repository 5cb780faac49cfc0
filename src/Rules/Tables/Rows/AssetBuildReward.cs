/*
 * Generates what each producing building can yield, one run of rows per building. The gathering
 * buildings are computed together, and the others go through Row with their own ranges of ids and
 * codes. Rows for one choice share a building and a group or level.
 */
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Rules.Tables;

public partial class AssetBuildReward_Helper
{
    /// <summary>
    /// Full codes of the buildings, equal to eCode.Build plus the building's id.
    /// </summary>
    private const int Cooking = 50000005, Sewing = 50000006, Sofa = 50000008, Desk = 50000009, Fireplace = 50000010, Itembox = 50000011;

    /// <summary>
    /// Chances and amounts by position within a group of five. They are not shares of 1000: those
    /// of Gathered add up to 1240.
    /// </summary>
    private static readonly (int Probability, int Count)[]
        Gathered = [(1000, 5), (200, 3), (25, 2), (10, 1), (5, 1)],
        Potions = [(1000, 2), (200, 1), (50, 5), (5, 10), (1, 15)],
        Stones = [(1000, 2), (400, 5), (20, 30), (10, 50), (5, 200)];

    private static readonly (int Probability, int Type, int Count)[] Found =
        [(1000, Gold, 5000), (300, Gold, 10000), (100, Gold, 100000), (50, Cash, 3), (10, Cash, 5)];

    private static IEnumerable<AssetBuildReward> Rows()
    {
        // Mining, logging, fishing and farming give their material in five grades.
        for (int i = 0; i < 20; i++)
        {
            // For i = 7 this is building 2 and grade 3: code 51000203, item 10001302, chance 25,
            // count 2.
            int building = i / 5 + 1, grade = i % 5 + 1;
            var (probability, count) = Gathered[grade - 1];
            yield return new(i + 1, i, 51000000 + 100 * building + grade, 50000000 + building, 0, probability,
                Item, 10001000 + 100 * grade + building, count, 0);
        }

        for (int level = 1; level <= 5; level++)
            yield return Row(20 + level, 51001100 + level, Itembox, level, 1000, FreeGacha, 0, 1, 0);
        // Each of the four potions gets a group of five amounts: i = 7 is potion 10004102 in group
        // 2, five pieces at chance 50.
        for (int i = 0; i < 20; i++)
            yield return Row(36 + i, 51005001 + i, Cooking, 0, Potions[i % 5].Probability, Item, 10004101 + i / 5, Potions[i % 5].Count, i / 5 + 1);
        for (int i = 0; i < 20; i++)
            yield return Row(56 + i, 51006001 + i, Sewing, 0, Stones[i % 5].Probability, Item, 10006101 + i / 5, Stones[i % 5].Count, i / 5 + 1);
        // Hearts grow with the level, from 6 at level 1 to 10 at level 5.
        for (int level = 1; level <= 5; level++)
            yield return Row(75 + level, 51007000 + level, Fireplace, level, 0, Heart, 0, level + 5, 0);
        for (int scroll = 1; scroll <= 4; scroll++)
            yield return Row(80 + scroll, 51008000 + scroll, Desk, 0, 1000, Item, 10007100 + scroll, 1, scroll);
        for (int i = 0; i < 5; i++)
            yield return Row(85 + i, 51009001 + i, Sofa, 0, Found[i].Probability, Found[i].Type, 0, Found[i].Count, 0);
    }

    /// <summary>
    /// Here the index equals the id, whereas the gathering rows above count it from 0.
    /// </summary>
    private static AssetBuildReward Row(int id, int code, int building, int level, int probability, int type, int item, int count, int group) =>
        new(id, id, code, building, level, probability, type, item, count, group);
}
