/*
 * Builds themes for shores and for snow and ice, a new Theme at each call. Terrain reads the
 * colours and the lie of the land from them, while Landmarks, Fences and Crops list what stands on
 * it. On the three shores one side has a negative Rise and a shorter Bank, so it sinks under the
 * water line at -1.1 and Terrain floods it. Terrain adds 1 to 8 to Seed for its noises, so seeds
 * should lie further apart than that, as they do here.
 */
using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World.Themes;

/// <summary>Lands by the water, and frozen ones.</summary>
internal static partial class ThemeBook
{
    /// <summary>
    /// The sea is on the right. Beyond the bank at 11 the land falls by 24 * s * s / (s * s + 150),
    /// which passes -1.1 at s = 2.7, so the shore lies near 13.7 before the hills shift it. The
    /// boats at 19 are therefore afloat, and the towers at -19 stand on the rising side. The with
    /// on the first shells replaces only their Reach and keeps what Near has set.
    /// </summary>
    private static Theme CoralCliffs() => new()
    {
        Grass = 0xf4c0a0, Meadow = 0xf0a494, Road = 0xdcc098, Cliff = 0xd87a78, Water = 0x4ac4c8, Butterflies = 0xffe080,
        Paving = Paving.Sand, Rise = (10, -24), Bank = (Terrain.Level, 11), Hills = 5, Seed = 41,
        Landmarks =
        [
            new(Shore.Boat(Paint.Tomato), 19) { Count = 4, Room = 3.4f, Turn = 60, IsAfloat = true, KeepsSide = true },
            new(Buildings.Tower(0xfff6ec, Paint.Tomato, 12), -19) { Count = 3, Room = 3.6f, KeepsSide = true },
        ],
        Crops =
        [
            Pebbles(0xf4d0c0),
            Near(Shore.Shell(0xffd0a0), 40, room: 0.9f, least: 0.4f, most: 0.7f) with { Reach = (7.5f, 16) },
            new(Shore.Coral(0xff8a70), 50) { Reach = (15, 34), Room = 2.2f, IsAfloat = true },
            new(Shore.Coral(0xff6f7f), 70) { Reach = (11.8f, 30), Room = 1.8f, Size = (0.6f, 1.3f), Group = (2, 3) },
            new(Shore.Coral(0xffa04a), 50) { Reach = (11.8f, 30), Room = 1.8f, Size = (0.6f, 1.2f) },
            new(Shore.Coral(0xa878e0), 36) { Reach = (12, 34), Room = 1.8f },
            Near(Shore.Shell(0xff9ac0), 50, room: 1, least: 0.6f),
            Near(Stones.Rock(0xe89a94), 60, room: 1.3f, least: 0.5f),
            new(Trees.Palm(0x58b078), 40) { Reach = (14, 36), Room = 2, Group = (2, 3) },
            Grass(Plants.Tuft(0xd8b070, 0.8f), 200),
        ],
    };

    /// <summary>
    /// Coral Cliffs the other way round: the sea is on the left, with its shore near -13.7. Boats
    /// need a negative place here, castles and parasols a positive one; if Rise is swapped, Bank
    /// and these signs must go with it.
    /// </summary>
    private static Theme SandcastleBay() => new()
    {
        Grass = 0xe8c880, Meadow = 0x84bc70, Road = 0xb8966c, Cliff = 0xd8b078, Water = 0x48b8e0,
        Paving = Paving.Sand, Rise = (-24, 4), Bank = (11, Terrain.Level), Hills = 4, Seed = 131,
        Landmarks =
        [
            new(Shore.Sandcastle(), 14.5f) { Count = 5, Size = 1.25f, Room = 3.2f, KeepsSide = true },
            new(Shore.Parasol(Paint.Tomato), 13) { Count = 6, Room = 2.6f, KeepsSide = true },
            new(Shore.Boat(Cornflower), -18) { Count = 6, Room = 3.4f, Turn = 50, IsAfloat = true, KeepsSide = true },
        ],
        Crops =
        [
            Pebbles(0xf0e0c8),
            Near(Shore.Shell(0xffa8b8), 36, room: 0.9f, least: 0.4f, most: 0.7f) with { Reach = (7.5f, 16) },
            new(Trees.Palm(0x5cc070), 80) { Reach = (13.5f, 40), Room = 2, Group = (3, 4) },
            Near(Shore.Parasol(Seaside), 20, room: 2.4f, least: 0.9f, most: 1),
            Near(Shore.Shell(0xffb090), 50, room: 1, least: 0.5f, most: 0.9f),
            Near(Shore.Sandcastle(), 16, room: 2.2f, least: 0.4f, most: 0.6f),
            Near(Stones.Rock(0xd8c4b0), 30, room: 1.2f, least: 0.5f),
            Near(Plants.Bush(0x78c068), 40),
            Grass(Plants.Tuft(0xa8c868, 0.9f, 7), 260),
        ],
    };

    /// <summary>
    /// With a fall of 34 and a bank of only 9.4 the water comes closest here, to about 11.6 on the
    /// left. The lamps at 10.6 are on the right, inside the level 12.4, so they stand at height 0.
    /// Low hills of 2 disturb the shoreline little.
    /// </summary>
    private static Theme DrizzleDocks() => new()
    {
        Grass = 0x7aa090, Meadow = 0x90a890, Road = 0xc8a888, Cliff = 0x8a8a98, Water = 0x3f88b8,
        Paving = Paving.Planks, Rise = (-34, 5), Bank = (9.4f, Terrain.Level), Hills = 2, Seed = 201,
        Landmarks =
        [
            new(Buildings.Cottage(0x9ac0d0, 0x4a5a90, 0.05f), 16.4f) { Count = 12, Room = 3.8f, Turn = 24, Place = 0.04f, KeepsSide = true },
            new(Roadside.Lamp(0x3a4a60), 10.6f) { Count = 8, Room = 1, Turn = 0, KeepsSide = true },
            new(Shore.Boat(0xe0a03c), -14) { Count = 8, Room = 3, Turn = 20, IsAfloat = true, KeepsSide = true },
            new(Buildings.Tower(0xf4f0f0, 0xd8484a, 11), -24) { Count = 2, Room = 3, IsAfloat = true, KeepsSide = true },
        ],
        Crops =
        [
            Near(Shore.Mooring(), 64, room: 1.3f, least: 0.8f, most: 1.2f) with { Reach = (9.8f, 22), IsAfloat = true },
            new(Shore.Boat(0xd8584a), 26) { Reach = (18, 46), Room = 3.4f, IsAfloat = true },
            new(Stones.Rock(0x6a7a90, 0x78a080), 40) { Reach = (13, 50), Room = 1.6f, Size = (0.8f, 1.8f), IsAfloat = true },
            Near(Roadside.Crates(0xb08a68), 44, room: 1.7f, least: 0.8f),
            Near(Roadside.Barrel(0x8a6a58), 44, room: 1.6f, least: 0.8f),
            Grass(Plants.Tuft(0x88b080, 1, 7), 200),
        ],
    };

    /// <summary>
    /// No Water, so nothing is flooded, and both sides climb alike. Snowmen at 12.6 and lanterns at
    /// -11.3 are on practically level ground, while the cottages at -18 stand about 1.7 up, before
    /// hills. The grass has full blue, which Terrain.Cast caps at 0.97.
    /// </summary>
    private static Theme PowderPeak() => new()
    {
        Grass = 0xdce8ff, Meadow = 0xc6daf8, Road = 0x88a4d0, Cliff = 0x98a8c8,
        Paving = Paving.Snow, Rise = (10, 10), Hills = 7, Seed = 61,
        Landmarks =
        [
            new(Shore.Snowman(), 12.6f) { Count = 5, Room = 1.8f, Turn = 15 },
            new(Buildings.Cottage(0xb88a68, 0xf4f8ff), -18) { Count = 3, Room = 4.8f, Turn = 25 },
            new(Roadside.Lantern(0xffc060), -11.3f) { Count = 5, Room = 1, Turn = 0 },
        ],
        Fences = [new(Roadside.Rails(0x9a7a70), 3) { Rows = 6 }],
        Crops =
        [
            .. Woods(Trees.Fir(0x3a8a80, Paint.Blank), Trees.Fir(0x4a9a88, 0xf0f8ff), density: 1.05f),
            Near(Stones.Rock(0x98a4c0, Paint.Blank), 60, room: 1.3f, least: 0.6f),
            Near(Plants.Bush(0xe4f0ff), 60),
            Near(Roadside.Stump(0x8a6a60), 14),
            Grass(Plants.Tuft(0xb8d0e8), 200),
        ],
    };

    /// <summary>
    /// Rise is the same on both sides, so the towers at -17.5 would stand equally high on the
    /// right, about 0.9 before hills. Lamps at 10.6 keep to the level ground and have no turn,
    /// which lines them up with the road.
    /// </summary>
    private static Theme IcicleKeep() => new()
    {
        Grass = 0xb0ccf4, Meadow = 0x70c0c8, Road = 0x8890b4, Cliff = 0x8098d0,
        Paving = Paving.Slabs, Rise = (6, 6), Hills = 4, Seed = 211,
        Landmarks =
        [
            new(Buildings.Tower(0xc4dcfc, 0x5a6ad0, 12), -17.5f) { Count = 8, Room = 3.4f, Place = 0.03f },
            new(Buildings.Arch(0xb8d0f8, 1.3f), 16) { Count = 3, Room = 4 },
            new(Roadside.Lamp(0x5a6ab0, 0xa8f0ff), 10.6f) { Count = 8, Room = 1, Turn = 0 },
        ],
        Fences = [new(Roadside.Wall(0xb4ccf4), 2.6f) { Rows = 10, Pieces = (4, 9) }],
        Crops =
        [
            new(Ruins.IceSpikes(), 110) { Reach = (12, 34), Room = 1.7f, Size = (0.6f, 1.4f) },
            new(Trees.Fir(0x5a88b8, Paint.Blank), 70) { Reach = (15, 60), Room = 2.3f, Group = (2, 5), Size = (0.9f, 1.4f) },
            Near(Stones.Rock(0x90a8d8, Paint.Blank), 50, room: 1.3f, least: 0.5f),
            Grass(Plants.Tuft(0x98c0f0), 160),
        ],
    };
}
