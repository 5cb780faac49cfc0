/*
 * Builds the groups of rewards that chapters, daily quests, expeditions and weekly dungeons hand
 * out. Each source method yields Drops in a fixed order, and Group turns them into rows that share
 * the group's code and take consecutive ids. Rows runs through the sources with a code and a first
 * id for each group. Items, equipment and gacha kinds are named by bare numbers that must agree
 * with their own tables.
 */
using System.Collections.Immutable;
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Rules.Tables;

public partial class AssetGameReward_Helper
{
    /// <summary>
    /// Always and Drawn go into a line's Grade, while Certain is a probability. Probabilities are
    /// measured against Certain, so 9000 is nine in ten and 500 is one in twenty.
    /// </summary>
    private const int Always = 1, Drawn = 2, Certain = 10000;
    private const int Orb = 10003102, Meat = 10003103, BigMeat = 10003104, WingPiece = 10009105;

    /// <summary>
    /// Order matters here: static fields are initialised from top to bottom, and Supplies copies
    /// Materials and Medicines. Placed above them, it would spread arrays that are not yet set and
    /// the type would fail to initialise.
    /// </summary>
    private static readonly ImmutableArray<int>
        Materials = [10001101, 10001102, 10001103, 10001104],
        FineMaterials = [10001201, 10001202, 10001203, 10001204, Orb],
        RareMaterials = [10001301, 10001302, 10001303, 10001304, Meat],
        Medicines = [10004101, 10004102, 10004103, 10004104],
        Supplies = [.. Materials, .. Medicines];

    /// <summary>
    /// Kind 0 of the gacha table; adding a kind's number gives its code, so kind 51 is 650001051.
    /// </summary>
    private const int FirstGacha = 650001000;

    /// <summary>
    /// One entry for each of the twelve late chapters, read with the same zero-based i that Rows
    /// counts. More chapters need more entries in both arrays, or the index runs out of range.
    /// </summary>
    private static readonly ImmutableArray<int> CloversOfUndead = [1, 1, 1, 2, 2, 3, 3, 3, 4, 4, 5, 6];
    private static readonly ImmutableArray<int> ChancesOfTopDraw = [430, 440, 450, 460, 460, 480, 500, 520, 540, 560, 580, 600];

    /// <summary>
    /// A reward line before it has an id, a group code and an index, which Group adds.
    /// </summary>
    private readonly record struct Drop(int Grade, int Probability, int Type, int Value, ImmutableArray<int> Codes);

    /// <summary>
    /// Groups are yielded so that ids rise throughout, though codes do not: daily quests have codes
    /// from 110100 but ids from 104100. Code and first id are therefore passed separately to Group.
    /// </summary>
    private static IEnumerable<AssetGameReward> Rows()
    {
        for (int c = 1; c <= 40; c++)
            foreach (var row in Group(100000 + 100 * c, 100000 + 100 * c, FirstWorld(c))) yield return row;
        foreach (var (code, lines) in DailyQuests)
            foreach (var row in Group(code, DailyId(code), lines.Select(line => Quest(line.Code, line.Count)))) yield return row;
        for (int area = 1; area <= 4; area++)
            foreach (var row in Group(112700 + 100 * area, 106800 + 100 * area, Expedition(area))) yield return row;
        for (int job = 1; job <= 12; job++)
            foreach (var row in Group(113100 + 100 * job, 107200 + 100 * job, Weekly(job))) yield return row;
        // Codes 104100 to 105200 are already in use as ids of daily quest rows, so the ids of
        // these groups start at 108500 instead.
        for (int i = 0; i < 12; i++)
            foreach (var row in Group(104100 + 100 * i, 108500 + 100 * i, SecondWorld(i))) yield return row;
        for (int i = 0; i < 12; i++)
            foreach (var row in Group(105300 + 100 * i, 109700 + 100 * i, Undead(i))) yield return row;
        foreach (var row in Group(150001, 150001, [Sure(RedCube, 500), Sure(Item, 3, 10012001), Sure(Item, 2, 10012002), Sure(Item, 1, 10012003)]))
            yield return row;
    }

    /// <summary>
    /// The position of a line gives both its index and its id, so inserting a line shifts the ids
    /// after it. Groups lie 100 ids apart, apart from 112700 and 112702, which leaves ample room
    /// for their lines.
    /// </summary>
    private static IEnumerable<AssetGameReward> Group(int code, int firstId, IEnumerable<Drop> lines) =>
        lines.Select((line, i) => new AssetGameReward(firstId + i, code, i, line.Grade, line.Probability, line.Type, line.Value, line.Codes));

    private static Drop Sure(int type, int value, params ImmutableArray<int> codes) => new(Always, Certain, type, value, codes);
    /// <summary>
    /// Gold in a quest line is a reward type put where an item code would stand. It has to be
    /// caught here, or it would be written out as the code of an item.
    /// </summary>
    private static Drop Quest(int code, int count) => code == Gold ? Sure(Gold, count) : Sure(Item, count, code);
    /// <summary>
    /// Ids skip a hundred between 112500, which gives 106500, and 112600, which gives 106700. Group
    /// 112702 needs its own case: 112700 fills 106800 to 106802 with its three lines, so the next
    /// free id is 106803.
    /// </summary>
    private static int DailyId(int group) => group switch { 112702 => 106803, >= 112600 => group - 5900, _ => group - 6000 };
    private static Drop Items(int probability, int value, ImmutableArray<int> codes) => new(Drawn, probability, Item, value, codes);

    /// <summary>One piece of equipment from one of the gacha kinds, given by number.</summary>
    private static Drop Piece(int probability, params int[] kinds) =>
        new(Drawn, probability, FreeGacha, 1, [.. kinds.Select(kind => FirstGacha + kind)]);

    /// <summary>
    /// Yields seven lines up to chapter 8, eight up to chapter 24 and nine from chapter 25 on. The
    /// better draws come last, so leaving early never shifts the lines before them.
    /// </summary>
    private static IEnumerable<Drop> FirstWorld(int c)
    {
        // The three slopes meet without a jump: chapter 13 gives 2200, 14 gives 2400, 22 gives
        // 4000 and 23 gives 4100. Chapter 40 ends at 5800, just below the 5900 that SecondWorld
        // starts with.
        yield return Sure(Gold, c <= 13 ? 900 + 100 * c : c <= 22 ? 2200 + 200 * (c - 13) : 4000 + 100 * (c - 22));
        // From chapter 17 the count grows by one every four chapters, from 4 to 8 at chapter 33.
        // Without the cap, chapters 37 to 40 would give 9, more than the 8 of the late chapters.
        yield return Items(Certain, c <= 8 ? 2 : c <= 16 ? 3 : Math.Min(4 + (c - 17) / 4, 8), c <= 8 ? Medicines : Supplies);
        yield return Items(c <= 8 ? Certain : 9000, c <= 4 ? 4 : c <= 8 ? 6 : 8 + (c - 9) / 4, Materials);
        yield return Items(6000, c <= 8 ? 1 : c <= 24 ? 2 : 3, FineMaterials);
        yield return Items(c <= 12 ? 1000 : 3000, 1, RareMaterials);
        // Kinds 25 and 30 are grade 1 for male and for female knights, so they are listed in
        // pairs; kind 0 is grade 1 without that limit. Adding 1 to any of them raises the grade by
        // one.
        yield return c <= 16 ? Piece(Certain, 25, 30) : Piece(Certain, 0);
        int chance = c <= 8 ? 7000 : 9000;
        // Repeated kinds are kept, not merged: 0, 0, 0, 1, 1 puts grade 1 into the codes three
        // times and grade 2 twice.
        yield return c <= 16 ? Piece(chance, 25, 30, 25, 30, 26, 31) : c <= 24 ? Piece(chance, 0, 0, 0, 26, 31) : Piece(chance, 0, 0, 0, 1, 1);
        if (c <= 8) yield break;

        // Arms are tried from the top, so each needs only its upper bound; the first one covers
        // chapters 9 to 16 because earlier chapters have already left.
        yield return c switch
        {
            <= 16 => Piece(5000, 25, 30, 25, 30, 26, 31, 26, 31, 27, 32),
            <= 24 => Piece(5000, 0, 0, 0, 0, 26, 31, 26, 31, 27, 32),
            <= 32 => Piece(5000, 0, 0, 0, 0, 0, 1, 1, 1, 27, 32),
            _ => Piece(5000, 0, 0, 0, 0, 0, 1, 1, 1, 2, 2),
        };
        if (c <= 24) yield break;

        yield return c switch
        {
            <= 32 => Piece(500, 27, 32, 27, 32, 27, 32, 27, 32, 28, 33),
            <= 36 => Piece(500, 2, 2, 2, 2, 2, 2, 2, 2, 28, 33),
            _ => Piece(500, 2, 2, 2, 2, 2, 2, 2, 2, 3, 3),
        };
    }

    /// <summary>
    /// The chance of wing pieces is 3000 in both of the first two chapters, then rises by 100 a
    /// chapter to 4000. Their number goes from 3 to 5.
    /// </summary>
    private static IEnumerable<Drop> SecondWorld(int i) => LateChapter(i,
        Sure(Gold, 5900 + 100 * i), Items(3000 + 100 * Math.Max(0, i - 1), 3 + i / 4, [WingPiece]), Piece(Certain, 0));

    private static IEnumerable<Drop> Undead(int i) => LateChapter(i,
        Sure(Gold, i == 0 ? 5500 : 5000 + 500 * i), Items(Certain, 1, [BigMeat]),
        new(Drawn, Certain, Clover, CloversOfUndead[i], i == 8 ? [FirstGacha] : []));

    /// <summary>
    /// Puts what differs between the two kinds of late chapter, special and extra, at fixed places
    /// among the shared lines. Whole division by 4 raises the amounts every four chapters:
    /// materials go 16, 17, 18. The last line moves in the same steps from kind 3, grade 4, through
    /// kind 51, grades 4 to 5, to kind 4, grade 5.
    /// </summary>
    private static IEnumerable<Drop> LateChapter(int i, Drop gold, Drop special, Drop extra) =>
    [
        gold,
        Items(Certain, 8, Supplies),
        Items(9000, 16 + i / 4, Materials),
        Items(6000, 3 + i / 4, FineMaterials),
        special,
        extra,
        Piece(9000, 0, 0, 0, 1, 1),
        Piece(5000, 0, 0, 0, 0, 0, 1, 1, 1, 2, 2),
        Piece(ChancesOfTopDraw[i], i < 4 ? 3 : i < 8 ? 51 : 4),
    ];

    /// <summary>
    /// The area, 1 to 4, is also the last digit of the three item codes: area 2 gives 10004102,
    /// 10006102 and 10001102.
    /// </summary>
    private static IEnumerable<Drop> Expedition(int area) =>
        [Sure(Gold, 1000), Sure(Item, 1, 10004100 + area), Sure(Item, 1, 10006100 + area), Sure(Item, 1, 10001100 + area)];

    /// <summary>Pieces for every job, and from the third line on the week's own head and body first.</summary>
    private static IEnumerable<Drop> Weekly(int job)
    {
        var pieces = WeeklyPieces[job - 1];
        // The tens hold the job and the last digit the quality: job 1 has heads 20006011, 20006012
        // and 20006013 in the third, fourth and fifth lines. These lines carry grades 2 to 5 as
        // plain numbers, not Drawn.
        int head = 20006001 + 10 * job, body = 20007001 + 10 * job;
        yield return Sure(EquipItem, 1, Equipment(pieces[0]));
        yield return new(2, 1000, EquipItem, 1, Equipment(pieces[1]));
        yield return new(3, 300, EquipItem, 1, [head, body, .. Equipment(pieces[2])]);
        yield return new(4, 100, EquipItem, 1, [head + 1, body + 1, .. Equipment(pieces[3])]);
        yield return new(5, 10, EquipItem, 1, [head + 2, body + 2, .. Equipment(pieces[4])]);
    }

    /// <summary>
    /// Turns the short numbers of WeeklyPieces into full equipment codes, 11018 into 20011018.
    /// </summary>
    private static ImmutableArray<int> Equipment(int[] parts) => [.. parts.Select(part => 20000000 + part)];

    /// <summary>By job: pieces of grade 1, of grade 2, again of grade 2, of grade 3 and of grade 4.</summary>
    private static readonly int[][][] WeeklyPieces =
    [
        [[11018, 11140, 12018, 13016, 14408], [11051, 11137, 12051, 13052, 14009], [11004, 12046, 14015], [11009, 12109, 13063], [11136, 11049, 13018]],
        [[11117, 11014, 12117, 13051, 14417], [11115, 11017, 12115, 13034, 14020], [11004, 12031, 14002], [11101, 12007, 13042], [11055, 11002, 13023]],
        [[11140, 11044, 12140, 13083, 14424], [11137, 11046, 12137, 13044, 14002], [11045, 12123, 14013], [11130, 12030, 13054], [11116, 11028, 13043]],
        [[11015, 11118, 12015, 13016, 14406], [11019, 11123, 12019, 13081, 14009], [11125, 12013, 14024], [11023, 12105, 13076], [11142, 11054, 13060]],
        [[11050, 11141, 12050, 13033, 14413], [11051, 11004, 12051, 13001, 14016], [11017, 12103, 14010], [11047, 12134, 13008], [11027, 11113, 13069]],
        [[11119, 11016, 12119, 13056, 14420], [11125, 11020, 12125, 13015, 14023], [11103, 12133, 14021], [11114, 12024, 13025], [11053, 11138, 13075]],
        [[11008, 11106, 12008, 13003, 14402], [11006, 11103, 12006, 13030, 14005], [11137, 12020, 14007], [11007, 12048, 13046], [11107, 11022, 13007]],
        [[11018, 11135, 12018, 13019, 14409], [11031, 11132, 12031, 13035, 14012], [11045, 12115, 14018], [11030, 12122, 13057], [11136, 11049, 13018]],
        [[11108, 11012, 12108, 13038, 14416], [11104, 11013, 12104, 13052, 14019], [11123, 12006, 14004], [11105, 12009, 13077], [11005, 11102, 13029]],
        [[11139, 11029, 12139, 13080, 14423], [11133, 11045, 12133, 13082, 14001], [11013, 12046, 14015], [11134, 12043, 13012], [11042, 11131, 13045]],
        [[11014, 11117, 12014, 13004, 14405], [11017, 11115, 12017, 13002, 14008], [11051, 12132, 14001], [11024, 12109, 13036], [11056, 11003, 13062]],
        [[11044, 11140, 12044, 13031, 14412], [11046, 11137, 12046, 13027, 14015], [11133, 12019, 14012], [11048, 12001, 13048], [11121, 11035, 13071]],
    ];

    /// <summary>By group: three things and how many of each.</summary>
    private static readonly (int Group, (int Code, int Count)[] Lines)[] DailyQuests =
    [
        (110100, [(10004101, 1), (10004101, 1), (Gold, 500)]),
        (110200, [(10004102, 1), (10004102, 1), (Gold, 500)]),
        (110300, [(10004103, 1), (10004103, 1), (Gold, 500)]),
        (110400, [(10004104, 1), (10004104, 1), (Gold, 500)]),
        (110500, [(10001101, 2), (10001101, 2), (10001101, 2)]),
        (110600, [(10001101, 2), (10001101, 2), (10001101, 1)]),
        (110700, [(10001102, 2), (10001102, 2), (10001102, 1)]),
        (110800, [(10001103, 2), (10001103, 2), (10001103, 1)]),
        (110900, [(10001104, 2), (10001104, 2), (10001104, 1)]),
        (111000, [(10004101, 1), (10001101, 1), (Gold, 500)]),
        (111100, [(10004102, 1), (10001102, 1), (Gold, 500)]),
        (111200, [(10004103, 1), (10001103, 1), (Gold, 500)]),
        (111300, [(10004104, 1), (10001104, 1), (Gold, 500)]),
        (111400, [(10001102, 2), (10001102, 2), (10001102, 2)]),
        (111500, [(10001101, 2), (10001101, 1), (10001101, 1)]),
        (111600, [(10001102, 2), (10001102, 1), (10001102, 1)]),
        (111700, [(10001103, 2), (10001103, 1), (10001103, 1)]),
        (111800, [(10001104, 2), (10001104, 1), (10001104, 1)]),
        (111900, [(10004101, 1), (Gold, 500), (Gold, 500)]),
        (112000, [(10004102, 1), (Gold, 500), (Gold, 500)]),
        (112100, [(10004103, 1), (Gold, 500), (Gold, 500)]),
        (112200, [(10004104, 1), (Gold, 500), (Gold, 500)]),
        (112300, [(10001103, 2), (10001103, 2), (10001103, 2)]),
        (112400, [(10001101, 1), (10001101, 1), (10001101, 1)]),
        (112500, [(10001102, 1), (10001102, 1), (10001102, 1)]),
        (112600, [(10001103, 1), (10001103, 1), (10001103, 1)]),
        (112700, [(10001104, 1), (10001104, 1), (10001104, 1)]),
        (112702, [(10001104, 2), (10001104, 2), (10001104, 2)]),
    ];
}
