/*
 * Builds the moonlit stages and five graveyard stages as Theme values. The moonlit ones are
 * written out in full, while the graveyards call Graveyard with their own seed and then replace
 * chosen properties using a with expression. Such a replacement swaps a whole list and never
 * merges, so a stage that sets Crops or Fences loses the shared ones. Graveyard sets no Landmarks,
 * which is why each of the five supplies its own. The seeds in use all differ, and a new stage
 * should bring another.
 */
using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World.Themes;

/// <summary>The second world, where the Moon would like to sleep, and the graveyards.</summary>
internal static partial class ThemeBook
{
    /// <summary>
    /// Colours are paired across entries: both trees share the second colour 0x4a4070, and both
    /// flower crops share 0xfff8c0 and 0x6a80b8. Change each pair together, or one half of the wood
    /// or the flowers will stand out from the other.
    /// </summary>
    private static Theme MoonlitMeadow() => new()
    {
        Grass = 0x48b898, Meadow = 0x7c78d0, Road = 0xecd8b0, Cliff = 0x5a4a98, Butterflies = 0xa8fff0,
        Hills = 6, Seed = 301,
        Landmarks =
        [
            new(Stones.Crystal(0x88f0e0, 2.2f), 15) { Count = 5, Room = 3 },
            new(Roadside.Lantern(Moonlight, 0x4a4278), -11.3f) { Count = 9, Room = 1, Turn = 0 },
            new(Roadside.Drum(0x5a4ab8, Moonlight), 12.8f) { Count = 2, Size = 1.3f, Room = 2.6f },
        ],
        Crops =
        [
            .. Woods(Trees.Round(0x8a68d0, 0x4a4070), Trees.Poplar(0x70c0d8, 0x4a4070), density: 0.9f),
            Near(Plants.Bush(0x6a68c8, 0x98f8e8), 80),
            Near(Plants.Toadstool(0x70d8e8), 40, room: 0.9f, least: 0.9f, most: 1.6f),
            Near(Stones.Rock(0x8a88c0), 30, room: 1.2f, least: 0.5f),
            Flowers(Plants.Flower(0xb0e8ff, 0xfff8c0, 0x6a80b8), 420),
            Flowers(Plants.Flower(0xf0c0ff, 0xfff8c0, 0x6a80b8), 220),
            Grass(Plants.Tuft(0x70e0b8)),
        ],
    };

    /// <summary>
    /// Candles appear at two scales through their second argument: 2 and 1.7 for the landmarks, 0.7
    /// for the 160 crop candles. The pillars bypass Near to reach from 18 to 54, which starts
    /// beyond both candle rows at 14.5 and 14.
    /// </summary>
    private static Theme CandleCanyon() => new()
    {
        Grass = 0xa06a90, Meadow = 0xb87a80, Road = 0xf4d8cc, Cliff = 0x7a4878,
        Rise = (13, 13), Hills = 6, Seed = 311,
        Landmarks =
        [
            new(Sweets.Candle(0xfff0d8, 2), 14.5f) { Count = 9, Room = 2.8f },
            new(Sweets.Candle(0xff9ab8, 1.7f), -14) { Count = 7, Room = 2.6f },
        ],
        Crops =
        [
            Near(Sweets.Candle(0xfff0d8, 0.7f), 100, room: 1.2f),
            Near(Sweets.Candle(0xd8a0f0, 0.7f), 60, room: 1.2f),
            new(Stones.Pillar(0x98608a, 0xc88898, 9), 90) { Reach = (18, 54), Room = 3.2f, Size = (0.7f, 1.5f) },
            Near(Stones.Rock(0xa87898), 50, room: 1.3f, least: 0.5f),
            Grass(Plants.Tuft(0xc88898, 0.6f), 240),
        ],
    };

    /// <summary>
    /// The eight landmark toadstools get their bulk from the third argument, 4.4, whereas the 90
    /// small ones pass only a colour and vary through least and most, from 0.8 to 1.6.
    /// </summary>
    private static Theme DrowsyDell() => new()
    {
        Grass = 0x70b088, Meadow = 0x98b898, Road = 0xe8e0cc, Cliff = 0x5a8088, Butterflies = 0xffd0f0,
        Rise = (8, 8), Seed = 321,
        Landmarks =
        [
            new(Plants.Toadstool(0x9a7ae0, 0xfff0b0, 4.4f), 14.5f) { Count = 8, Room = 2.8f },
            new(Buildings.Cottage(0xe8e0f0, 0x7a5ac0, 0.12f), -18) { Count = 3, Room = 4.8f },
            new(Sweets.Pillow(0xc8b0f0), 13) { Count = 5, Room = 2.4f },
        ],
        Crops =
        [
            .. Woods(Trees.Round(0x58a890, 0x5a5070), Trees.Round(0x8a98d0, 0x5a5070)),
            Near(Plants.Toadstool(0xf0a0c8), 90, room: 0.9f, least: 0.8f, most: 1.6f),
            Near(Plants.Bush(0x68a880), 60),
            Flowers(Plants.Flower(0xf0585a, Paint.Black), 420),
            Flowers(Plants.Flower(0xc8b0ff, Paint.Butter), 200),
            Grass(Plants.Tuft(0x80c098)),
        ],
    };

    /// <summary>
    /// The landmark pillows have a Room of 3.8, twice their Size of 1.9, and BlanketBay keeps the
    /// same ratio with 3 and 1.5. Scale both numbers together when resizing them. The crop pillows
    /// stay at 1.1 or below.
    /// </summary>
    private static Theme PillowSnowfield() => new()
    {
        Grass = 0xe0e4ff, Meadow = 0xc8ccf8, Road = 0xa8b0d8, Cliff = 0x9898d8,
        Paving = Paving.Snow, Hills = 8, Seed = 331,
        Landmarks =
        [
            new(Sweets.Pillow(0xa8c0f8), 14.5f) { Count = 10, Size = 1.9f, Room = 3.8f },
            new(Shore.Snowman(0x8a7ae0), -12.6f) { Count = 4, Room = 1.8f },
            new(Roadside.Lantern(Moonlight, 0x5a5490), 11.3f) { Count = 6, Room = 1, Turn = 0 },
        ],
        Crops =
        [
            Near(Sweets.Pillow(0xfff0f8, 0xc0b0f0), 70, room: 2.2f, least: 0.6f, most: 1.1f),
            Near(Sweets.Pillow(0xf0b8d8), 40, room: 2.2f, least: 0.6f, most: 1.1f),
            .. Woods(Trees.Fir(0x7088c8, Paint.Blank), Trees.Round(0xf0f0ff, 0x6a6090), density: 0.8f),
            Near(Plants.Bush(0xe8e8ff), 40),
            Grass(Plants.Tuft(0xb0b8f0), 160),
        ],
    };

    /// <summary>
    /// The two sides differ here, unlike in the other stages of this group that set Rise: it climbs
    /// 5 on one side and drops 24 on the other, and Bank is level on the first and 11 on the
    /// second. The boats sit at 18, past that 11, and set both IsAfloat and KeepsSide. Flipping the
    /// sign of their offset, or swapping one pair without the other, would part them from the low
    /// side.
    /// </summary>
    private static Theme BlanketBay() => new()
    {
        Grass = 0xf0a8b0, Meadow = 0xf0d0a0, Road = Linen, Cliff = 0xc87a98, Water = 0x6a78d0,
        Rise = (5, -24), Bank = (Terrain.Level, 11), Hills = 5, Seed = 341,
        Landmarks =
        [
            new(Buildings.Tent(0x7a9ae8, Linen), -15) { Count = 5, Room = 3.4f },
            new(Shore.Boat(0x9a6ae0), 18) { Count = 6, Room = 3.4f, Turn = 60, IsAfloat = true, KeepsSide = true },
            new(Sweets.Pillow(0x7ac0d8), 13.6f) { Count = 6, Size = 1.5f, Room = 3 },
        ],
        Fences = [new(Sweets.Bunting(CandyPink, 0x7a9ae8), 6) { Rows = 8, Pieces = (2, 3), X = 10.8f }],
        Crops =
        [
            Near(Sweets.Pillow(Linen, CandyPink), 50, room: 2.2f, least: 0.6f, most: 1.1f),
            new(Trees.Palm(0x78b898), 50) { Reach = (14, 38), Room = 2, Group = (2, 3) },
            .. Woods(Trees.Sweet(0xfff0f4, 0xc88a98), Trees.Round(0xe898b8), density: 0.4f),
            Near(Shore.Shell(0xb0a0f0), 40, room: 1, least: 0.6f),
            Grass(Plants.Tuft(0xe0b890), 320),
            Flowers(Plants.Flower(Paint.Blank, CandyPink), 200),
        ],
    };

    /// <summary>
    /// Changes nothing but Landmarks, so it shows the shared colours, fence and crops of Graveyard
    /// as they are. Any edit to that base is visible here in full.
    /// </summary>
    private static Theme GraveyardShift() => Graveyard(seed: 381) with
    {
        Landmarks =
        [
            new(Ruins.Crypt(0xa8a0b8), -16.5f) { Count = 3, Room = 4 },
            new(Roadside.Lamp(0x3a3450, 0xa8f0a0), 10.7f) { Count = 9, Room = 1, Turn = 0 },
        ],
    };

    /// <summary>
    /// The picket fence of the base is replaced by a wall at X 13, which puts the columns at 11.8
    /// on the near side and the arches at 16.5 on the far side. The crops and Cliff still come from
    /// Graveyard.
    /// </summary>
    private static Theme TombstoneTerrace() => Graveyard(seed: 391) with
    {
        Grass = 0x688078,
        Meadow = 0x889078,
        Road = 0xc8b8b0,
        Paving = Paving.Slabs,
        Rise = (11, 11),
        Hills = 2,
        Landmarks =
        [
            new(Ruins.Column(0xb8b0c0), 11.8f) { Count = 16, Room = 1.4f, Turn = 0 },
            new(Buildings.Arch(0xa8a0b0, 1.3f), -16.5f) { Count = 5, Room = 4 },
            new(Roadside.Lamp(0x3a3450, Candlelight), -10.7f) { Count = 7, Room = 1, Turn = 0 },
        ],
        Fences = [new(Roadside.Wall(0x9a94a8), 2.6f) { Rows = 14, Pieces = (5, 9), X = 13 }],
    };

    /// <summary>
    /// Both sides drop by 34, so all three crops and the bones are marked IsAfloat, and the shared
    /// crops of Graveyard are replaced outright because none of them is. The distances step outward
    /// and should move together: the rails at 9.3, the Bank at 9.4, then the mooring posts from
    /// 9.6. With both sides low, nothing here needs the KeepsSide that BlanketBay gives its boats.
    /// </summary>
    private static Theme RattleboneBridge() => Graveyard(seed: 401) with
    {
        Grass = 0x5a6a80,
        Meadow = 0x6a7088,
        Road = 0xb8a090,
        Paving = Paving.Planks,
        Rise = (-34, -34),
        Bank = (9.4f, 9.4f),
        Hills = 3,
        Water = 0x4a5ab0,
        Landmarks =
        [
            new(Ruins.Ribs(), 14) { Count = 12, Size = 1.2f, Room = 3.6f, IsAfloat = true },
            new(Ruins.Skull(), -13.4f) { Count = 6, Size = 1.2f, Room = 2.6f, IsAfloat = true },
            new(Ruins.Torch(0x78e0ff), 10) { Count = 14, Room = 0.8f, Turn = 0 },
        ],
        Fences = [new(Roadside.Rails(0xf0e8d8), 3) { Rows = 20, Pieces = (4, 6), X = 9.3f }],
        Crops =
        [
            new(Shore.Mooring(0x6a6078), 120) { Reach = (9.6f, 24), Room = 1.4f, IsAfloat = true },
            new(Ruins.Tombstone(0xb0a8c0), 90) { Reach = (12, 34), Room = 1.5f, IsAfloat = true },
            new(Trees.Bare(0x4a3f58), 70) { Reach = (14, 50), Room = 2.4f, IsAfloat = true, Size = (0.8f, 1.4f) },
        ],
    };

    /// <summary>
    /// Twelve crypts stand at 16 on one side, against three at 16.5 on the other in GraveyardShift.
    /// Hills, Cliff, fence and crops remain those of the base.
    /// </summary>
    private static Theme CryptCorner() => Graveyard(seed: 411) with
    {
        Grass = 0x786880,
        Meadow = 0x887890,
        Road = 0xc0b0c0,
        Paving = Paving.Cobbles,
        Landmarks =
        [
            new(Ruins.Crypt(0xb0a0c0), 16) { Count = 12, Room = 3.8f, Turn = 14, Place = 0.02f },
            new(Ruins.Torch(0xb078ff), -10.7f) { Count = 12, Room = 1, Turn = 0 },
            new(Buildings.Tower(0x8a7a98, 0x4a3a68, 9), -24) { Count = 5, Room = 3.6f },
        ],
    };

    /// <summary>
    /// Paving is set neither here nor in Graveyard, so it falls to the default of Theme. The 26
    /// lanterns keep Turn at 0, as the lamps and torches of the other graveyards do.
    /// </summary>
    private static Theme LastLantern() => Graveyard(seed: 421) with
    {
        Grass = 0x5c7068,
        Meadow = 0x807858,
        Road = 0xc8b090,
        Hills = 7,
        Landmarks =
        [
            new(Roadside.Lantern(0xffa84a, 0x3a3040), -11.3f) { Count = 26, Room = 1, Turn = 0, Place = 0.01f },
            new(Buildings.Cottage(0x988878, 0x4a3f58, 0.2f), 17.5f) { Count = 4, Room = 4.6f, Turn = 25 },
        ],
    };

    /// <summary>
    /// Shared base for the five graveyards. The seed is a required parameter, so no stage can
    /// forget it and repeat another's. The tombstones are built with new to set Group and a Reach
    /// of 11 to 30. Before adding a property here, check which stages override it:
    /// RattleboneBridge, for one, takes only Cliff and Seed from this method.
    /// </summary>
    private static Theme Graveyard(int seed) => new()
    {
        Grass = 0x607868, Meadow = 0x787c68, Road = 0xc0b098, Cliff = 0x5a5268,
        Seed = seed, Hills = 5,
        Fences = [new(Roadside.Pickets(0x4a4260), 2.4f) { Rows = 10 }],
        Crops =
        [
            new(Ruins.Tombstone(0xb0a8c0), 150) { Reach = (11, 30), Room = 1.3f, Size = (0.85f, 1.2f), Group = (3, 4) },
            .. Woods(Trees.Bare(0x4a3f58), Trees.Bare(0x5c4a58), density: 0.7f),
            Near(Plants.Pumpkin(0xe8843a), 24, room: 1, least: 0.7f, most: 1.1f),
            Near(Plants.Bush(0x506858), 40),
            Near(Stones.Rock(0x8880a0), 40, room: 1.2f, least: 0.5f),
            Grass(Plants.Tuft(0x789070, 0.8f)),
            Flowers(Plants.Flower(0xd8d0f0, Paint.Butter, 0x587060), 110),
            Leaves(0xb8743a, 300) with { Reach = (3, 22) },
        ],
    };
}
