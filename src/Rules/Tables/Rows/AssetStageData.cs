/*
 * Generates the stage table: two worlds of chapters, the undead stages, daily quests and dungeons,
 * weekly stages and a few single ones. Rows walks through the groups in order, and a builder for
 * each group works out ids, maps, boss and rewards from chapter and stage or a running number. All
 * builders end in Row, which turns short map and boss numbers into full codes. Boss numbers are
 * indexes of the monster table, or the family number plus index for dungeon guests.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetStageData_Helper
{
    /// <summary>
    /// Stands for the end piece where no further map follows. It is used as it is, without a theme
    /// added.
    /// </summary>
    private const int End = 999;

    // What the six stages of a chapter have: first map, second map and end piece. Eight chapters share a theme and go through this once.
    private static readonly int[][] ChapterMaps =
    [
        [1, 10, 11, 11, 7, 5, 5, 1, 7, 7, 19, 13, 13, 5, 11, 11, 16, End],
        [2, 3, 10, 10, 4, 22, 22, 2, 4, 4, 23, 3, 3, 12, 8, 8, 22, End],
        [6, 9, 20, 20, 14, 15, 15, 20, 14, 14, 0, 9, 9, 15, 13, 13, 6, End],
        [8, 17, 23, 23, 21, 3, 3, 8, 17, 17, 23, 7, 7, 19, 1, 1, 3, End],
        [12, 0, 16, 16, 18, 2, 2, 6, 0, 0, 11, 18, 18, 16, 12, 12, 14, End],
        [19, 8, 10, 10, 12, 13, 13, 19, 1, 1, 24, 5, 5, 13, 0, 0, 21, End],
        [14, 7, 22, 22, 5, 21, 21, 9, 18, 18, 21, 9, 9, 22, 10, 10, 18, End],
        [24, 17, 20, 20, 15, 4, 4, 23, 15, 15, 2, 17, 17, 16, 20, 20, 24, End],
    ];

    // First and second map of the undead stages; they come round twice.
    private static readonly (int First, int Second)[] UndeadMaps =
    [
        (138, 239), (139, 240), (140, 241), (141, 242), (140, 238), (138, 241), (139, 242), (140, 239),
        (141, 240), (142, 238), (138, 240), (139, 241), (140, 242), (141, 238), (142, 239), (138, 242),
        (139, 238), (142, 240), (141, 239), (142, 241), (140, 239), (141, 242), (139, 241), (138, 242),
    ];

    /// <summary>
    /// Undead reads this by stage - 1, so it needs one level for each of the 48 stages.
    /// </summary>
    private static readonly int[] UndeadLevels =
    [
        6, 21, 38, 54, 71, 88, 106, 124, 143, 162, 182, 202, 223, 244, 266, 288,
        310, 333, 356, 380, 405, 430, 455, 481, 507, 533, 561, 588, 616, 645, 674, 703,
        734, 764, 794, 827, 858, 890, 923, 956, 990, 1025, 1059, 1094, 1130, 1166, 1202, 1239,
    ];

    private static IEnumerable<AssetStageData> Rows()
    {
        // The index runs on through the first three groups: 0 to 239 here, 240 to 287 in the
        // second world and 288 to 335 for the undead stages.
        for (var chapter = 1; chapter <= 40; chapter++)
            for (var stage = 1; stage <= 6; stage++)
                yield return FirstWorld(chapter, stage);
        for (var chapter = 41; chapter <= 52; chapter++)
            for (var stage = 1; stage <= 4; stage++)
                yield return SecondWorld(chapter, stage);
        for (var stage = 1; stage <= 48; stage++)
            yield return Undead(stage);
        foreach (var quest in DailyQuests())
            yield return quest;
        for (var job = 1; job <= 12; job++)
            yield return Weekly(job);
        // Reward codes continue between the groups: dailies end at 112702, the four areas take
        // 112800 to 113100, and weekly stages start at 113200.
        for (var area = 1; area <= 4; area++)
            yield return Row(30001 + 100 * area, 10000 + area, 5, 1, area, 1, 1, 101, 110, 111, 0, 0, 0, 112700 + 100 * area);
        yield return Row(40101, 6101, 6, 1, 1, 1, 30, 80100, 80100, 80100, 0, 0, 0, 100100);
        yield return Row(40102, 6102, 9, 2, 1, 1, 1, 70101, 70101, 70101, 0, 0, 0, 0);
        yield return Row(40103, 6103, 7, 3, 1, 1, 1, 70102, 70102, 70102, 0, 0, 0, 150001);
        yield return Row(90101, 11001, 10, 24, 1, 1, 99, 40104, 40104, 40104, 1103, 0, 0, 100100);
    }

    /// <summary>
    /// Chapter 9, stage 2 is number 50 and gets id 10902, theme 200, maps 211, 207 and 205, 345 exp
    /// and 1390 gold.
    /// </summary>
    private static AssetStageData FirstWorld(int chapter, int stage)
    {
        var number = 6 * (chapter - 1) + stage;
        var theme = 100 * ((chapter - 1) / 8 + 1);
        // Each stage owns three neighbouring entries. The end piece of a stage is also the first
        // map of the next, so change both together.
        var maps = ChapterMaps[(chapter - 1) % 8].AsSpan(3 * (stage - 1), 3);
        var last = stage == 6;
        // Gold of a last stage rises to 7000 in chapter 25, drops to 6000 and 5250, then climbs by
        // 250 a chapter. In other stages the step from stage to stage is capped at 200, reached in
        // chapter 20.
        var gold = last
            ? chapter switch { <= 24 => 500 + 250 * chapter, 25 => 7000, 26 => 6000, _ => 250 * chapter - 1500 }
            : (chapter <= 32 ? 400 : 500) + 100 * chapter + (stage - 1) * Math.Min(10 * chapter, 200);

        // The last stage takes End bare, since adding the theme would give 1099 and the like. Its
        // boss is 1000 in chapter 1 and 1039 in chapter 40.
        return Row(10000 + 100 * chapter + stage, number - 1, 1, 1, chapter, stage, number,
            theme + maps[0], theme + maps[1], last ? End : theme + maps[2], last ? 999 + chapter : 0,
            95 + 5 * number, gold, 100000 + 100 * chapter, heart: last ? 4 : 3);
    }

    private static AssetStageData SecondWorld(int chapter, int stage)
    {
        // Numbers go on after the 240 stages of the first world, and level and exp grow with them.
        var number = 240 + 4 * (chapter - 41) + stage;
        // Four chapters share a hundred, and the start shifts by one map with each chapter.
        // Chapter 41 begins at 131 and its stage 4 wraps round to 130; the second map lies four
        // higher.
        var map = 100 * ((chapter - 41) / 4 + 1) + 30 + (stage + chapter - 41) % 4;
        var last = stage == 4;

        // Chapters 41 to 52 end with bosses 1104 to 1115, the aurora bosses of the monster table.
        return Row(10000 + 100 * chapter + stage, number - 1, 1, 2, chapter, stage, number,
            map, map + 4, map + 4, last ? 1063 + chapter : 0,
            95 + 5 * number, 0, 100000 + 100 * chapter, heart: last ? 6 : 5);
    }

    private static AssetStageData Undead(int stage)
    {
        var chapter = (stage - 1) / 4 + 1;
        var place = (stage - 1) % 4 + 1;
        // Stage 28 is chapter 7, place 4. It reads entry 27 % 24 = 3, maps 141 and 242, and meets
        // boss 1116, as the six bosses start over in chapter 7.
        var (first, second) = UndeadMaps[(stage - 1) % 24];

        // Chapters count from 1 again, but id and reward go on from chapter 52 of the second
        // world: the first undead stage is 15301, after 15204. The stage passed on is the running
        // number, not the place.
        return Row(15200 + 100 * chapter + place, 287 + stage, 8, 3, chapter, stage, UndeadLevels[stage - 1],
            first, second, second, place == 4 ? 1116 + (chapter - 1) % 6 : 0, 0, 0, 105200 + 100 * chapter);
    }

    /// <summary>Three sets of nine: rescue, escort, transport, collection and five dungeons; one more dungeon at the end.</summary>
    private static IEnumerable<AssetStageData> DailyQuests() =>
    [
        Quest(1, 10, 1, 102, 112, End), Quest(2, 11, 2, 108, 100, 110), Quest(3, 12, 3, 110, 111, 110), Quest(4, 13, 4, 0, 0, End),
        Dungeon(5, 1, 5), Dungeon(6, 1, 6), Dungeon(7, 2, 7), Dungeon(8, 3, 8), Dungeon(9, 4, 9),
        Quest(10, 10, 1, 114, 118, End), Quest(11, 11, 2, 116, 108, 110), Quest(12, 12, 3, 105, 110, 110), Quest(13, 13, 4, 0, 0, End),
        Dungeon(14, 2, 5), Dungeon(15, 1, 6), Dungeon(16, 2, 7), Dungeon(17, 3, 8), Dungeon(18, 4, 9),
        Quest(19, 10, 1, 122, 123, End), Quest(20, 11, 2, 100, 116, 110), Quest(21, 12, 3, 101, 105, 110), Quest(22, 13, 4, 0, 0, End),
        Dungeon(23, 3, 5), Dungeon(24, 1, 6), Dungeon(25, 2, 7), Dungeon(26, 3, 8), Dungeon(27, 4, 9),
        Dungeon(27, 4, 0, extra: 1),
    ];

    /// <summary>
    /// Quests and dungeons share one series of numbers, from which id, index and reward are formed,
    /// so a number may not be used twice without an extra.
    /// </summary>
    private static AssetStageData Quest(int number, int kind, int chapter, int map1, int map2, int map3) =>
        Row(20001 + 100 * number, 2001 + 100 * number, 3, kind, chapter, 1, 5, map1, map2, map3, 0, 100, 0, 110000 + 100 * number);

    private static AssetStageData Dungeon(int number, int dungeon, int chapter, int extra = 0)
    {
        var map = 20001 + 100 * dungeon;
        // The four trios cover jobs 1 to 12 once each. The default case serves dungeon 4.
        var (job1, job2, job3) = dungeon switch { 1 => (1, 6, 3), 2 => (11, 2, 10), 3 => (5, 9, 8), _ => (4, 7, 12) };

        // The boss number matches the dungeon guests 20001 to 20004 of the monster table. The
        // closing dungeon reuses number 27, and its extra of 1 makes id 22702 instead of 22701,
        // with a reward code two higher.
        return Row(20001 + 100 * number + extra, 2001 + 100 * number + extra, 3, 14 + dungeon, chapter, dungeon, 1, map, map, map, 20000 + dungeon,
            100, 0, 110000 + 100 * number + 2 * extra, 0, 1, job1, job2, job3);
    }

    private static AssetStageData Weekly(int job) =>
        Row(22701 + 100 * job, 4701 + 100 * job, 4, job, 1, 1, 1, 70100, 70100, 70100, 0, 100, 0, 113100 + 100 * job, job1: job);

    /// <summary>Maps and boss by the last digits of their codes.</summary>
    private static AssetStageData Row(int id, int index, int group, int mode, int chapter, int stage, int level,
        int map1, int map2, int map3, int boss, int exp, int gold, int reward,
        int heart = 0, int teamRule = 0, int job1 = 0, int job2 = 0, int job3 = 0)
    {
        // The constructor takes heart last, after the jobs, although it is the first optional
        // parameter here.
        return new(id, 110000000 + id, index, group, mode, chapter, stage, 0, level,
            Code(100000000, map1), Code(100000000, map2), Code(100000000, map3), Code(200000000, boss),
            exp, gold, reward, 9, teamRule, -1, -1, job1, job2, job3, heart);

        // A 0 stays 0 and so means no map or no boss; otherwise it would become the bare family
        // number. Boss 1000 becomes 200001000.
        static int Code(int family, int number) => number == 0 ? 0 : family + number;
    }
}
