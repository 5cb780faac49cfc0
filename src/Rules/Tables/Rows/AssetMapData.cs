/*
 * Builds the map table: the regular maps of each block, computed by Field, Aurora and Graveyard,
 * then special maps listed singly. All pass short numbers to Row, which turns them into full codes
 * for the map and its monsters. Within a block the map number stays below 100, so 100 * block +
 * map is unique.
 */
namespace Drumroad.Rules.Tables;

public partial class AssetMapData_Helper
{
    /// <summary>
    /// Zero cannot mark a missing monster in the short numbers, since it is the first monster of
    /// map 0; Row turns None into code 0.
    /// </summary>
    private const int None = -1;

    // What the maps 0 to 24 have in every block: sky, air, fog, and the map whose monster comes to visit.
    private static readonly (int Sky, int Air, int Fog, int Guest)[] Fields =
    [
        (1, 0, 1, 16), (1, 1, 1, 12), (2, 2, 2, 8), (3, 0, 3, 23), (3, 0, 3, 18),
        (4, 0, 3, 7), (2, 5, 0, 9), (4, 4, 4, 11), (5, 6, 5, 14), (4, 0, 0, 22),
        (1, 0, 1, 19), (4, 0, 8, 0), (4, 0, 7, 5), (4, 0, 7, 15), (6, 0, 6, 10),
        (4, 0, 7, 21), (6, 0, 6, 3), (4, 0, 9, 13), (7, 0, 6, 2), (3, 7, 0, 6),
        (2, 3, 2, 1), (6, 5, 0, 17), (5, 0, 8, 24), (5, 0, 8, 4), (8, 0, 7, 20),
    ];

    private static IEnumerable<AssetMapData> Rows()
    {
        for (var block = 1; block <= 5; block++)
        {
            for (var map = 0; map <= 24; map++)
                yield return Field(block, map);
            // The block is tested in the loop condition, so blocks 4 and 5 skip these maps
            // entirely, and blocks 3 to 5 skip the graveyards below.
            for (var map = 30; map <= 37 && block <= 3; map++)
                yield return Aurora(block, map);
            for (var map = 38; map <= 42 && block <= 2; map++)
                yield return Graveyard(block, map);
        }

        yield return Row(999, 999, 0, 0, 5, 2, 0, 3, "map_end1", None, None, None, None);
        yield return Row(20101, 1, 2, 1, 0, 0, 6, 0, "map_dun1_in1", 20001, 20001, 20001, None);
        yield return Row(20201, 2, 2, 1, 0, 0, 4, 0, "map_dun1_in2", 20002, 20002, 20002, None);
        yield return Row(20301, 3, 2, 1, 0, 0, 2, 0, "map_dun1_in3", 20003, 20003, 20003, None);
        yield return Row(20401, 4, 2, 1, 0, 0, 5, 0, "map_dun1_in4", 20004, 20004, 20004, None);
        yield return Row(30100, 0, 3, 1, 5, 0, 7, 0, "map_riding1", None, None, 1100, None);
        yield return Row(40101, 0, 4, 20, 5, 0, 5, 0, "map_world", None, None, 1100, None);
        yield return Row(40102, 0, 4, 20, 5, 0, 5, 0, "map_world", None, None, 1101, None);
        yield return Row(40103, 0, 4, 20, 5, 0, 5, 0, "map_world", None, None, 1102, None);
        yield return Row(40104, 0, 4, 20, 5, 0, 5, 0, "map24", 416, 424, 1103, None);
        yield return Row(50100, 0, 5, 1, 5, 6, 5, 2, "map_rail", 501, 502, 503, 504);
        yield return Row(60100, 0, 3, 1, 5, 0, 7, 0, "map_riding1", 30001, 30002, 30002, None);
        yield return Row(70100, 0, 1, 1, 3, 7, 0, 0, "map_week", None, None, None, 500);
        yield return Row(70101, 0, 9, 1, 5, 0, 8, 0, "map_cube", None, None, None, None);
        yield return Row(70102, 0, 10, 1, 5, 0, 5, 0, "map_raid", None, None, None, None);
        yield return Row(80100, 0, 1, 1, 3, 7, 0, 0, "map_arena", None, None, 1107, None);
    }

    /// <summary>The monsters of a block are those of the block before; the boss is the next block's form of the first one.</summary>
    private static AssetMapData Field(int block, int map)
    {
        // Block 1, map 3 has monsters 3 and 23, boss 103 and flyer 503. In block 5 the cap of 4
        // gives boss 403, from the same hundred as that block's own monsters, as there is no
        // stronger form to take.
        var (sky, air, fog, guest) = Fields[map];
        var monsters = 100 * (block - 1);
        var strongest = Math.Min(block, 4);

        return Row(100 * block + map, map, 1, strongest, sky, air, fog, (map + Math.Min(block - 1, 2)) % 4, "map" + map,
            monsters + map, monsters + guest, 100 * strongest + map, 500 + (map + strongest - 1) % 4);
    }

    private static AssetMapData Aurora(int block, int map)
    {
        // Maps 30 to 33 and 34 to 37 run through the same four places; only the far ones have
        // their own fog and name. Map 35 in block 2 is place 1, with monsters 135 and 139, boss
        // 235 and flyer 502.
        var place = (map - 30) % 4;
        var far = map >= 34;
        var monsters = 100 * (block - 1);

        return Row(100 * block + map, map, 1, 1, 6, map == 36 ? 5 : 0, far ? place switch { 0 => 8, 1 => 4, 2 => 2, _ => 3 } : 6, place,
            far ? "map_aurora_" + (place + 1) : "map_aurora",
            monsters + map, monsters + (far ? 39 : 38), 100 * Math.Min(block, 2) + map, place switch { 0 => 500, 1 => 502, 2 => 503, _ => 501 });
    }

    private static AssetMapData Graveyard(int block, int map)
    {
        // Both blocks share the same two monsters; the boss is the first of them in block 1 and
        // the second in block 2. The fifth place wraps round to sign post 0.
        var place = map - 38;
        return Row(100 * block + map, map, 1, 1, 1, 1, 1, place % 4, "map_undead_" + (place + 1),
            40 + place, 45 + place, block == 1 ? 40 + place : 45 + place, block == 1 ? 500 + place % 4 : None);
    }

    /// <summary>Map and monsters by the last digits of their codes.</summary>
    private static AssetMapData Row(int map, int index, int kind, int grade, int sky, int air, int fog, int signPost, string name,
        int monster1, int monster2, int boss, int flyer)
    {
        var code = 100000000 + map;
        return new(code, code, index, kind, grade, 0, sky, air, fog, signPost, name,
            Monster(monster1), Monster(monster2), Monster(boss), Monster(flyer));

        // Monster 103 becomes 200000103.
        static int Monster(int number) => number == None ? 0 : 200000000 + number;
    }
}
