/*
 * Generates the monster table: blocks of ground, aurora and undead monsters, then flyers, bosses
 * and guests. Rows calls a small builder for each family. Simple monsters go through Common, which
 * spreads one resistance over the four attributes, while bosses bring a full BossKind. Both ways
 * end in Boss, which derives id, code and resource name from the index. The stage table refers to
 * bosses and dungeon guests by these numbers, so the two must change together.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetMonData_Helper
{
    private const int DungeonDweller = 4, Flyer = 5, Thief = 6;
    private const int Melee = defAttribute.Melee, Range = defAttribute.Range, Gun = defAttribute.Gun, Magic = defAttribute.Magic;

    // What the ground monsters 0 to 23 cannot stand. Number 24 stands everything.
    private static readonly int[] Weaknesses =
    [
        Gun, Gun, Melee, Gun, Range, Melee, Range, Gun, Melee, Range, Magic, Melee,
        Magic, Range, Magic, Magic, Magic, Range, Magic, Gun, Range, Gun, Melee, Melee,
    ];

    /// <summary>
    /// A -10 marks the weak spot. The third entry has it in third place, which BossKind reads as
    /// range.
    /// </summary>
    private static readonly BossKind[] StageBosses =
    [
        new(-10, 5, 5, 5, 100, 5, 1001, 6),
        new(-10, 5, 5, 5, 100, 102, 1002, 5),
        new(5, 5, -10, 5, 100, 6, 1003, 0),
        new(5, -10, 5, 5, 100, 104, 1004, 1),
        new(5, 5, 5, -10, 100, 105, 1005, 0),
        new(5, -10, 5, 0, 7, 106, 1006, 6),
        new(5, 5, 5, -10, 100, 107, 1007, 5),
        new(5, 5, -10, 5, 100, 20, 1008, 0),
    ];

    private static readonly BossKind[] AuroraBosses =
    [
        new(0, 75, 75, 75, 9, 108, 1009, 9),
        new(75, 75, 0, 75, 11, 111, 1010, 11),
        new(75, 0, 75, 75, 8, 109, 1011, 0),
        new(75, 75, 75, 0, 10, 110, 1012, 0),
    ];

    /// <summary>
    /// Gun stands before Range here, unlike in the constants above. All fields are int, so a
    /// swapped pair would compile and silently exchange two resistances.
    /// </summary>
    private readonly record struct BossKind(
        int Melee, int Gun, int Range, int Magic, int Pattern, int Shot, int SecondShot, int SecondPattern);

    private static IEnumerable<AssetMonData> Rows()
    {
        // The index is 100 * block + kind, so a kind must stay below 100. The extra loop
        // conditions end the aurora kinds after block 2 and keep the undead to block 0.
        for (var block = 0; block <= 4; block++)
        {
            for (var kind = 0; kind <= 24; kind++)
                yield return Ground(block, kind);
            for (var kind = 30; kind <= 39 && block <= 2; kind++)
                yield return Aurora(block, kind);
            for (var kind = 40; kind <= 49 && block == 0; kind++)
                yield return Common(kind, defMonType.Undead, 30, kind < 45 ? 10 : 20, 0, 0, shot: 0) with { _atk = 10 };
        }

        yield return Common(500, Flyer, 15, 0, Melee, 5, shot: 91) with { _resName = "flyingEnemy1" };
        yield return Common(501, Flyer, 15, 0, Gun, 5, shot: 91) with { _resName = "flyingEnemy2" };
        yield return Common(502, Flyer, 15, 0, Range, 5, shot: 91) with { _resName = "flyingEnemy3" };
        yield return Common(503, Flyer, 15, 0, Magic, 5, shot: 91) with { _resName = "flyingEnemy4" };

        // Bosses 1000 to 1039 close chapters 1 to 40 of the stage table. They reuse eight entries
        // in turn: boss 1009 has the values of entry 1 under its own index.
        for (var number = 0; number < 40; number++)
            yield return Boss(1000 + number, defMonType.Boss, 100, StageBosses[number % 8]);

        yield return Giant(1100, 101, 10001, 11001, 1001);
        yield return Giant(1101, 102, 10001, 11002, 1002);
        yield return Giant(1102, 103, 10001, 11003, 1003);
        yield return Giant(1103, 1001, 10004, 11004, 1004);

        // Whole division raises the health by 20 after each round of four. Number 5 gives boss
        // 1109 with 180 health and entry 1.
        for (var number = 0; number < 12; number++)
            yield return Boss(1104 + number, defMonType.Boss, 160 + 20 * (number / 4), AuroraBosses[number % 4]);

        // The undead stages pick these six as 1116 + (chapter - 1) % 6, so their indexes must stay
        // consecutive.
        yield return Restless(1116, 100, 102, 1002, 6);
        yield return Restless(1117, 100, 104, 1004, 5);
        yield return Restless(1118, 100, 107, 1007, 5);
        yield return Restless(1119, 7, 106, 1006, 6);
        yield return Restless(1120, 11, 111, 109, 8);
        yield return Restless(1121, 9, 108, 1012, 0);

        yield return Giant(1122, 105, 10005, 11005, 1005);
        yield return Giant(1123, 106, 10001, 11006, 1006);

        for (var number = 1; number <= 4; number++)
            yield return Guest(20000, number, DungeonDweller, 1, shot: 0, "dunEnemy");
        for (var number = 1; number <= 2; number++)
            yield return Guest(30000, number, Thief, 100, shot: 8, "moneyEnemy");
    }

    private static AssetMonData Ground(int block, int kind)
    {
        var hp = kind < 8 && block < 4 ? 10 : 15;
        // Kind 24 is handled first because Weaknesses ends at 23. Ground(2, 4) gives index 204
        // with 10 health, -10 against range and 0 against the rest.
        return kind == 24
            ? Common(100 * block + kind, defMonType.None, hp, 5, 0, 0, shot: kind)
            : Common(100 * block + kind, defMonType.None, hp, 0, Weaknesses[kind], -10, shot: kind);
    }

    /// <summary>Each kind but the last two is open to one attribute only.</summary>
    private static AssetMonData Aurora(int block, int kind)
    {
        var hp = 18000 + 6000 * block;
        // Kinds 30 to 37 go twice through four values from Melee up, which needs the attribute
        // constants to be consecutive with Melee lowest. Kind 33 in block 1 resists with 65, but
        // with 0 against Melee + 3.
        return kind >= 38
            ? Common(100 * block + kind, defMonType.None, hp, 40, 0, 0, shot: kind)
            : Common(100 * block + kind, defMonType.None, hp, 55 + 10 * block, Melee + (kind - 30) % 4, 0, shot: kind);
    }

    private static AssetMonData Giant(int index, int pattern, int shot, int secondShot, int secondPattern) =>
        Boss(index, defMonType.RaidBoss, 1000000, new(0, 0, 0, 0, pattern, shot, secondShot, secondPattern));

    private static AssetMonData Restless(int index, int pattern, int shot, int secondShot, int secondPattern) =>
        Boss(index, defMonType.UndeadBoss, 100, new(35, 35, 35, 35, pattern, shot, secondShot, secondPattern));

    /// <summary>
    /// Common numbers rows from 10000 up, where guest 1 would clash with ground monster 1, so id,
    /// code and name are replaced. The index stays small: dungeon guest 2 has id 20002 and index 2.
    /// </summary>
    private static AssetMonData Guest(int family, int number, int type, int hp, int shot, string name) =>
        Common(number, type, hp, 0, 0, 0, shot) with { ID = family + number, _code = 200000000 + family + number, _resName = name + number };

    /// <summary>A monster that resists everything alike, except for one attribute.</summary>
    private static AssetMonData Common(int index, int type, int hp, int resistance, int exception, int exceptionally, int shot)
    {
        return Boss(index, type, hp, new(Against(Melee), Against(Gun), Against(Range), Against(Magic), 0, shot, -1, 0));

        // Callers that want no exception pass 0, which works as long as no attribute constant is
        // 0.
        int Against(int attribute) => attribute == exception ? exceptionally : resistance;
    }

    private static AssetMonData Boss(int index, int type, int hp, BossKind kind) =>
        new(10000 + index, 200000000 + index, index, type, 26, hp, 300, 1, 6, kind.Melee, kind.Gun, kind.Range, kind.Magic,
            kind.Pattern, 1, kind.Shot, "enemy" + index, kind.SecondShot, kind.SecondPattern);
}
