/*
 * Builds themes for deserts, canyons, ruins and volcanic land, a new Theme at each call. Rise and
 * Hills give Terrain the shape: high positive values make a gorge, negative ones a ridge, and with
 * Water a shore. Within 11 degrees of either end Terrain blends this shape into a common one, so
 * any two themes can be neighbours. Landmarks have a chosen place across the road, while Crops are
 * given by number and Reach. Helpers such as Near, Grass and Pebbles return a ready crop, and
 * Woods a series that is spread into the list.
 */
using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World.Themes;

/// <summary>Sand, rock and fire.</summary>
internal static partial class ThemeBook
{
    /// <summary>
    /// Cacti come twice: large ones from 11.6 outwards, and small ones in groups from 10.5, with
    /// less Room to match their size. The arches at 17 stand about 1.1 above the road, before
    /// hills.
    /// </summary>
    private static Theme PricklyPass() => new()
    {
        Grass = 0xf0b080, Meadow = 0xe89878, Road = 0xd4b898, Cliff = 0xc8705a,
        Paving = Paving.Sand, Rise = (9, 9), Hills = 6, Seed = 31,
        Landmarks =
        [
            new(Ruins.Skull(), -12.8f) { Count = 3, Room = 2.2f },
            new(Roadside.Cart(), 13) { Room = 2.6f },
            new(Buildings.Arch(0xd88468, 1.3f), 17) { Count = 3, Room = 4 },
        ],
        Crops =
        [
            Pebbles(0xe0a080),
            new(Stones.Pillar(0xe08a68, 0xf4b088, 8), 60) { Reach = (18, 48), Room = 3.2f, Size = (0.7f, 1.5f) },
            new(Plants.Cactus(0x58b078), 90) { Reach = (11.6f, 30), Room = 1.5f, Size = (0.6f, 1.25f) },
            new(Plants.Cactus(0x78c070, Candlelight), 50) { Reach = (10.5f, 26), Room = 1.1f, Size = (0.35f, 0.6f), Group = (3, 2.5f) },
            Near(Stones.Rock(0xd89078), 70, room: 1.3f, least: 0.5f),
            Grass(Plants.Tuft(0xc8a860, 0.7f), 260),
            Flowers(Plants.Flower(Paint.Rose, Pollen), 150),
        ],
    };

    /// <summary>
    /// The left side climbs higher than the right. At -17.5 the cottages stand about 1.5 up, before
    /// hills; at 17.5 it would be 0.9. The columns at -12.6 are hardly past the level 12.4, so
    /// their feet stay in line.
    /// </summary>
    private static Theme SunsetSteps() => new()
    {
        Grass = 0xc8c068, Meadow = 0xe8c080, Road = 0xd8bc9c, Cliff = 0xd89878,
        Paving = Paving.Slabs, Rise = (10, 6), Hills = 3, Seed = 51,
        Landmarks =
        [
            new(Buildings.Cottage(Linen, 0xe07850, 0), -17.5f) { Count = 4, Room = 4.6f, Turn = 25 },
            new(Buildings.Arch(0xf4d0b0), 15) { Count = 4, Room = 3.2f, Turn = 15 },
            new(Ruins.Column(Linen), -12.6f) { Count = 8, Room = 1.5f, Turn = 0 },
        ],
        Fences = [new(Roadside.Wall(0xf0c8a4), 2.6f) { Rows = 8, Pieces = (4, 9) }],
        Crops =
        [
            .. Woods(Trees.Poplar(0x4a9a68), Trees.Round(0x98b050), density: 0.8f),
            Near(Plants.Bush(0x88a84c, 0xff8a5a), 60),
            Near(Roadside.Barrel(0xd07a54, 0xa85a44), 26, room: 1.5f),
            Near(Stones.Rock(0xe0b8a0), 24, room: 1.2f, least: 0.5f),
            Flowers(Plants.Flower(0xff7a5a, Pollen), 240),
            Grass(Plants.Tuft(0xb8b058), 420),
        ],
    };

    /// <summary>
    /// A Rise of 13 lifts the land nearly 9 at 30 from the middle. Its steepest slope is only 0.69,
    /// though, and Terrain.Colour begins to mix in Cliff at 0.75, so the dark rock shows only where
    /// the hills add to the slope.
    /// </summary>
    private static Theme CinderGorge() => new()
    {
        Grass = 0x7a5a5c, Meadow = 0x5c4450, Road = 0xc0988a, Cliff = 0x503a48,
        Paving = Paving.Ash, Rise = (13, 13), Hills = 7, Seed = 81,
        Landmarks =
        [
            new(Ruins.Ribs(), -14.5f) { Count = 3, Room = 3.5f },
            new(Ruins.Torch(), 10.7f) { Count = 9, Room = 1, Turn = 0 },
        ],
        Crops =
        [
            Pebbles(0x8a6468),
            new(Stones.Pillar(0x6a4a54, 0x8a5a54, 9), 80) { Reach = (17, 50), Room = 3.2f, Size = (0.7f, 1.5f) },
            .. Woods(Trees.Bare(0x4a3440), Trees.Bare(0x5c3a3c), density: 0.45f),
            Near(Stones.Rock(0x6e5058), 80, room: 1.3f, least: 0.5f),
            Near(Stones.Crystal(0xff7a2a, 0.6f), 60, room: 1, least: 0.6f),
            Grass(Plants.Tuft(0x9a6a50, 0.5f), 200),
            Leaves(Paint.Orange, 260) with { Reach = (6, 22), Group = (5, 2) },
        ],
    };

    /// <summary>
    /// Rise keeps its default of 5, so the hills of 7 shape this land more than the climb does.
    /// Room grows with Size: 4.2 for the biscuits of size 2, 1.9 for those up to 1. The leaves'
    /// Reach begins at 5, inside the road's half width of 5.8, so that some lie on its edge.
    /// </summary>
    private static Theme BiscuitDesert() => new()
    {
        Grass = 0xf4d49a, Meadow = 0xe8bc80, Road = 0xb88c64, Cliff = 0xd09a5c,
        Paving = Paving.Sand, Hills = 7, Seed = 121,
        Landmarks =
        [
            new(Sweets.Biscuit(), 16) { Count = 6, Size = 2, Room = 4.2f },
            new(Sweets.Cup(0xf8f4ff), -14) { Count = 3, Size = 1.6f, Room = 3 },
        ],
        Crops =
        [
            Pebbles(0xc89058),
            Near(Sweets.Biscuit(), 60, room: 1.9f, least: 0.5f, most: 1),
            Near(Sweets.Biscuit(0x8a5a48, Paint.Cream), 40, room: 1.9f, least: 0.5f, most: 1),
            new(Plants.Cactus(0x78b878), 40) { Reach = (11.5f, 30), Room = 1.5f },
            new(Trees.Palm(0x68b060), 34) { Reach = (14, 40), Room = 2.2f, Group = (2, 4) },
            new(Stones.Pillar(0xd89a58, 0xfff0d0, 7), 50) { Reach = (26, 60), Room = 3.4f, Size = (0.8f, 1.6f) },
            Near(Stones.Rock(0xdcae78), 40, room: 1.2f, least: 0.4f),
            Leaves(0xc08a50, 420) with { Reach = (5, 22), Group = (6, 2) },
        ],
    };

    /// <summary>
    /// At a Rise of 15 the slope alone reaches 0.8 about 19.5 from the middle, just past the 0.75
    /// where Cliff begins to show. That gives both walls a band of rock; a Rise below about 14.2
    /// would leave it to the hills.
    /// </summary>
    private static Theme TeapotCanyon() => new()
    {
        Grass = 0xe8a878, Meadow = 0xd88c6c, Road = 0xd0b498, Cliff = 0xb8624c,
        Rise = (15, 15), Hills = 5, Seed = 151,
        Landmarks =
        [
            new(Sweets.Teapot(0x58b0c8), 15.5f) { Count = 5, Size = 1.5f, Room = 4 },
            new(Sweets.Teapot(0xf4f0ff, CandyPink), -15.5f) { Count = 4, Size = 1.2f, Room = 3.6f },
            new(Sweets.Cup(Candlelight), 12.6f) { Count = 8, Room = 1.8f },
        ],
        Crops =
        [
            Pebbles(0xd89070),
            new(Stones.Pillar(0xd07858, 0xf0a880, 9), 100) { Reach = (18, 54), Room = 3.2f, Size = (0.7f, 1.6f) },
            Near(Sweets.Cup(0xe8745a), 24, room: 1.8f),
            Near(Plants.Bush(0x98a858), 40),
            Near(Stones.Rock(0xc87858), 60, room: 1.3f, least: 0.5f),
            Grass(Plants.Tuft(0xc89858), 260),
        ],
    };

    /// <summary>
    /// Both sides fall, and without Water nothing stops them at a water line, so the road runs
    /// along a ridge. The towers at -19 stand about 3.6 below it. Lanterns at -11.3 and rails at 12
    /// are still on the level 12.4; further out they would follow the drop.
    /// </summary>
    private static Theme LanternRidge() => new()
    {
        Grass = 0xa88a5c, Meadow = 0xc89a54, Road = 0xbca488, Cliff = 0x8a5058,
        Rise = (-16, -16), Hills = 4, Seed = 221,
        Landmarks =
        [
            new(Roadside.Lantern(0xff7a3d), -11.3f) { Count = 18, Room = 1, Turn = 0, Place = 0.02f },
            new(Buildings.Arch(0xd8483e, 1.1f), 14.4f) { Count = 4, Room = 3.2f, Turn = 10 },
            new(Buildings.Tower(0xe8c8a0, 0xb0443e, 9), -19) { Count = 3, Room = 3.6f },
        ],
        Fences = [new(Roadside.Rails(0xb04a40), 3) { Rows = 12, Pieces = (4, 9), X = 12 }],
        Crops =
        [
            new(Trees.Fir(0x7a7a48), 50) { Reach = (14, 34), Room = 2.2f, Grove = 0.3f, Group = (2, 4) },
            new(Trees.Round(0xd8683a), 40) { Reach = (14, 34), Room = 2.4f, Group = (2, 5) },
            Near(Stones.Rock(0x987068), 50, room: 1.3f, least: 0.5f),
            Near(Plants.Bush(0xa87a3c), 50),
            Grass(Plants.Tuft(0xc89a50)),
            Flowers(Plants.Flower(0xffc060, 0xd85a3a), 180),
        ],
    };

    /// <summary>
    /// Water is lava here: it fills the left side like a sea, from about -12 before hills, and
    /// IsHot makes Terrain.Cast set the need for light to 0 on it. Both belong together, since
    /// IsHot has no effect on land without Water.
    /// </summary>
    private static Theme DragonsKettle() => new()
    {
        Grass = 0x8a5a4c, Meadow = 0xa86a48, Road = 0xb8987c, Cliff = 0x6a3c3c, Water = 0xffa036,
        Paving = Paving.Ash, Rise = (-34, 11), Bank = (9.8f, Terrain.Level), Hills = 4, IsHot = true, Seed = 231,
        Landmarks =
        [
            new(Ruins.Cauldron(), 13.5f) { Count = 6, Size = 1.25f, Room = 2.6f },
            new(Ruins.Skull(), -14.5f) { Count = 4, Size = 1.7f, Room = 3.4f },
            new(Ruins.Ribs(), 16) { Count = 2, Size = 1.3f, Room = 4 },
        ],
        Crops =
        [
            Pebbles(0x9a6050),
            new(Stones.Pillar(0x7a4a44, 0xb06a44, 9), 90) { Reach = (17, 54), Room = 3.2f, Size = (0.6f, 1.5f) },
            Near(Ruins.Cauldron(0x5a4a68, 0x8ae07a), 14, room: 2.2f, least: 0.6f, most: 0.8f),
            Near(Stones.Rock(0x80504c), 80, room: 1.3f, least: 0.5f),
            Near(Stones.Crystal(0xff9a3a, 0.5f), 40, room: 1),
            .. Woods(Trees.Bare(0x5a3438), Trees.Bare(0x6a4038), density: 0.3f),
            Grass(Plants.Tuft(0xb87a48, 0.5f), 200),
        ],
    };

    /// <summary>
    /// Torches at 10.2 and columns at -11.8 stand on the level ground, and with no turn they form
    /// straight rows along the road. Arches and towers are further out, where the default Rise of 5
    /// lifts them only about 0.6 and 1.4, before hills.
    /// </summary>
    private static Theme OldStoneRoad() => new()
    {
        Grass = 0x78b060, Meadow = 0xb0b868, Road = 0xe8d0a0, Cliff = 0xa08880,
        Paving = Paving.Slabs, Hills = 5, Seed = 241,
        Landmarks =
        [
            new(Ruins.Torch(), 10.2f) { Count = 16, Room = 0.8f, Turn = 0, Place = 0.03f },
            new(Ruins.Column(0xd8ccc4), -11.8f) { Count = 22, Room = 1.4f, Turn = 0, Place = 0.01f },
            new(Buildings.Arch(0xd0c4c0, 1.5f), 17) { Count = 5, Room = 4.4f, Turn = 15 },
            new(Buildings.Tower(0xc8bcb8, null, 8), -20) { Count = 4, Room = 3.6f },
        ],
        Fences = [new(Roadside.Wall(0xc8bcb4), 2.6f) { Rows = 8 }],
        Crops =
        [
            .. Woods(Trees.Bare(0x7a6468), Trees.Poplar(0x788858), density: 0.55f),
            Near(Stones.Rock(0xc0b4b0, 0x98a070), 90, room: 1.3f, least: 0.5f),
            Near(Plants.Bush(0x8a985c), 50),
            Grass(Plants.Tuft(0xa8a870, 0.8f)),
            Flowers(Plants.Flower(0xe85a4a, PoppyHeart), 170),
        ],
    };
}
