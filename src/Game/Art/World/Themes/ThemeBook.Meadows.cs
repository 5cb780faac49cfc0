/*
 * Describes green countryside stages as data: each private method builds a Theme from ground
 * colours, a seed, landmarks, fences and crops. A landmark takes a signed offset as its second
 * argument, while a crop takes a count there. Helpers such as Near, Flowers, Grass and Leaves add
 * one crop per call, but Woods yields a sequence and has to be spread into the list with two dots.
 * No method here keeps its result, so a second call builds a new Theme. A property left out of an
 * initializer keeps the default that Theme gives it.
 */
using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World.Themes;

/// <summary>Green and homely lands.</summary>
internal static partial class ThemeBook
{
    /// <summary>
    /// Doubles as the base of WaysideInn and AllRoundTheDrum, which copy it using a with
    /// expression. Both replace Seed and Landmarks but keep these Fences, Crops, Butterflies and
    /// IsLivedIn, so changing one of those changes three stages. Grass has two meanings here: on
    /// the left of an equals sign it is the ground colour of the Theme, and with brackets inside
    /// Crops it is the helper that makes a tuft crop.
    /// </summary>
    private static Theme DaisyDowns() => new()
    {
        Grass = 0x8fd05a, Meadow = 0xb4e06a, Road = 0xdcbc84, Butterflies = 0xffb03d,
        IsLivedIn = true, Seed = 1,
        Landmarks =
        [
            new(Buildings.Windmill(Paint.Cream, 0xe8705a), -24) { Room = 5, Place = 0.31f },
            new(Buildings.Cottage(Paint.Cream, 0xe8705a), 17.5f) { Count = 2, Room = 4.5f, Place = 0.12f, Turn = 28 },
            new(Roadside.Mailbox(), 10.6f) { Count = 2, Room = 1.2f, Place = 0.145f, Turn = 8 },
            new(Roadside.Drum(), -12.5f) { Room = 2.4f, Place = 0.78f },
            new(Roadside.Well(), -15) { Room = 2.5f, Place = 0.56f },
            new(Roadside.Bench(), 11.6f) { Count = 2, Room = 1.8f, Turn = 40, Place = 0.4f },
        ],
        Fences = [new(Roadside.Pickets(), 2.4f) { Rows = 6, Pieces = (5, 9) }],
        Crops =
        [
            .. Woods(Trees.Round(0x46b06a), Trees.Fir(0x3a9a6c)),
            Near(Plants.Bush(0x58b85a), 80),
            Near(Plants.Bush(0x6cc45a, Paint.Rose), 26),
            Near(Stones.Rock(0xa9a8bc), 36, room: 1.2f, least: 0.5f),
            Near(Roadside.Sheep(), 14, room: 1.4f, least: 0.95f, most: 1.1f),
            Flowers(Plants.Flower(Paint.Ivory, 0xffcf3d), 460),
            Flowers(Plants.Flower(0xff8fb0, Pollen), 200),
            Grass(Plants.Tuft(0x7cc858)),
        ],
    };

    /// <summary>
    /// The two Leaves crops go through a with expression, which copies what the helper returned and
    /// swaps only Reach for 2.5 to 22, leaving colour and count as passed. The third kind of tree
    /// is written out with new because it needs its own Reach of 14.5 to 30 and a Room of 2.4,
    /// apart from the two kinds handed to Woods.
    /// </summary>
    private static Theme LeaffallLane() => new()
    {
        Grass = 0xa8c052, Meadow = 0xe0b850, Road = 0xd0ac84,
        IsLivedIn = true, Seed = 11,
        Landmarks =
        [
            new(Buildings.Cottage(0xf6e0c0, 0xa85a4a), -17.5f) { Count = 3, Room = 4.5f, Turn = 30, Place = 0.2f },
            new(Roadside.Lamp(), 10.8f) { Count = 8, Room = 1, Turn = 0, Place = 0.05f },
            new(Roadside.Bench(), -11.8f) { Count = 3, Room = 1.8f, Turn = 35 },
            new(Roadside.Mailbox(Cornflower), -10.8f) { Room = 1.2f, Place = 0.24f },
            new(Roadside.Cart(), 13) { Room = 2.6f, Place = 0.6f },
        ],
        Fences = [new(Roadside.Rails(), 3) { Rows = 6 }],
        Crops =
        [
            .. Woods(Trees.Round(0xf0883a), Trees.Round(0xe8b83c), density: 0.9f),
            new(Trees.Round(0xd85a40), 26) { Reach = (14.5f, 30), Room = 2.4f },
            Near(Plants.Bush(0xd88a3c), 50),
            Near(Plants.Bush(0x98a848), 40),
            Near(Plants.Toadstool(Paint.Tomato), 26, room: 0.8f, least: 0.8f, most: 1.4f),
            Near(Roadside.Stump(), 16),
            Flowers(Plants.Flower(0xffb03d, 0xd85a3a), 170),
            Grass(Plants.Tuft(0xc8a848)),
            Leaves(0xe8783a, 700) with { Reach = (2.5f, 22) },
            Leaves(0xf2c23c, 420) with { Reach = (2.5f, 22) },
        ],
    };

    /// <summary>
    /// Both trees handed to Woods share the second colour 0x8a5a60, so retint them together. The
    /// petals override Group as well as Reach, which the leaves of LeaffallLane do not. Their Reach
    /// starts at 2, nearer than the 10.6 of the closest landmark, so they also fall where no
    /// landmark stands. CandyPink ties the benches to the well.
    /// </summary>
    private static Theme PetalPark() => new()
    {
        Grass = 0x9ad474, Meadow = 0xc8ec90, Road = 0xd8bc9c, Butterflies = Paint.Blank,
        Paving = Paving.Cobbles, Seed = 71,
        Landmarks =
        [
            new(Buildings.Arch(0xfff0e4, 0.9f), -14.5f) { Count = 3, Room = 3, Turn = 15 },
            new(Roadside.Bench(CandyPink), 11.4f) { Count = 6, Room = 1.8f, Turn = 35 },
            new(Roadside.Lamp(0x7a6a90), -10.6f) { Count = 6, Room = 1, Turn = 0 },
            new(Roadside.Well(0xf4e4f0, CandyPink), 15) { Room = 2.6f },
        ],
        Crops =
        [
            .. Woods(Trees.Round(Paint.Pink, 0x8a5a60), Trees.Round(0xffc8dc, 0x8a5a60), density: 0.9f),
            Near(Plants.Bush(0x78c468, Paint.Rose), 60),
            Near(Plants.Bush(0xf48ab8), 44),
            Near(Stones.Rock(0xc8bcc8), 16, room: 1.2f, least: 0.5f),
            Flowers(Plants.Flower(0xff7fa8, Pollen), 320),
            Flowers(Plants.Flower(0xc79af2, Paint.Butter), 240),
            Grass(Plants.Tuft(0x88cc68), 420),
            Leaves(0xffb8d4, 900) with { Reach = (2, 22), Group = (7, 3) },
        ],
    };

    /// <summary>
    /// The second tuft crop, 1100 strong, is spelled out with new because it sets Reach, Room,
    /// Group and Grove itself. A crop built this way gets nothing from the helpers, so IsSmall has
    /// to be set by hand, and a copy of the line should keep it. The plain Grass call below it
    /// passes 300 to thin the ordinary tufts that share the ground.
    /// </summary>
    private static Theme WindmillHill() => new()
    {
        Grass = 0xa4d45a, Meadow = 0xf0d468, Road = 0xd8b47c, Butterflies = 0x8fc8ff,
        Hills = 7, Seed = 101,
        Landmarks =
        [
            new(Buildings.Windmill(Paint.Cream, Cornflower), 19) { Count = 5, Room = 5.5f, Place = 0.1f, Turn = 18 },
            new(Buildings.Cottage(Paint.Cream, 0xd88a3c), -18) { Count = 2, Room = 4.5f },
            new(Roadside.Scarecrow(), -13) { Count = 3, Room = 1.6f },
            new(Roadside.Cart(), 13) { Room = 2.6f },
        ],
        Fences = [new(Roadside.Rails(0xc0905c), 3) { Rows = 9, Pieces = (4, 10) }],
        Crops =
        [
            Near(Roadside.Hay(), 40, room: 1.8f, least: 0.9f, most: 1.3f),
            Near(Roadside.Sheep(), 34, room: 1.3f, least: 0.95f, most: 1.1f),
            .. Woods(Trees.Poplar(0x5cb85c), Trees.Round(0x6cc45a), density: 0.35f),
            Near(Plants.Bush(0x7cc458), 40),
            Flowers(Plants.Flower(Paint.Tomato, PoppyHeart), 260),
            Flowers(Plants.Flower(0x6a9af0, Paint.Butter), 160),
            new(Plants.Tuft(0xf0cc58, 1.15f, 7), 1100) { Reach = (11, 26), Room = 0.3f, Group = (12, 3), Grove = 0.6f, IsSmall = true },
            Grass(Plants.Tuft(0x98c850), 300),
        ],
    };

    /// <summary>
    /// Plants.Pumpkin is used both as a landmark and as a crop. The three landmarks take a single
    /// Size of 3.4 with a Room of 4, while the 170 common ones range from 0.7 to 1.5 with a room of
    /// 1, so even the largest of those is under half a landmark's size. The 30 in the second colour
    /// name no least or most and so follow the defaults of Near.
    /// </summary>
    private static Theme PumpkinPatch() => new()
    {
        Grass = 0xa4b44c, Meadow = 0xc89a50, Road = 0xc0a480,
        Hills = 3, Seed = 111,
        Landmarks =
        [
            new(Roadside.Scarecrow(Paint.Violet), 12.5f) { Count = 6, Room = 1.6f },
            new(Buildings.Cottage(0xd8a070, 0x7a4a6a, 0.07f), -18) { Count = 2, Room = 4.8f, Turn = 30 },
            new(Roadside.Cart(), -13) { Count = 2, Room = 2.6f },
            new(Plants.Pumpkin(), 17) { Count = 3, Size = 3.4f, Room = 4 },
        ],
        Fences = [new(Roadside.Rails(0x9a6a54), 3) { Rows = 9 }],
        Crops =
        [
            Near(Plants.Pumpkin(), 170, room: 1, least: 0.7f, most: 1.5f),
            Near(Plants.Pumpkin(0xf2c23c), 30, room: 1),
            .. Woods(Trees.Round(0xd8703a), Trees.Bare(0x7a5a5a), density: 0.6f),
            Near(Roadside.Hay(), 20, room: 1.8f),
            Near(Plants.Bush(0x88983c), 50),
            Grass(Plants.Tuft(0xa8b048)),
            Flowers(Plants.Flower(0xffb03d, 0x8a4a3a), 120),
        ],
    };

    /// <summary>
    /// The stone colour 0xc4c0d0 is repeated in the arches, the wall and the first argument of the
    /// pillars, so change it in all three places to keep them matching. The pillars are written
    /// with new to give them a Reach of 14 to 30 and a Size of 0.45 to 0.8. That Reach spans the
    /// distance of both the arches at 16 and the cottages at 18, whatever the side.
    /// </summary>
    private static Theme MilkmistMoor() => new()
    {
        Grass = 0x7fae7c, Meadow = 0xa080c4, Road = 0xa89c88, Butterflies = 0xd8b0f8,
        Hills = 6, Seed = 91,
        Landmarks =
        [
            new(Buildings.Arch(0xc4c0d0, 1.15f), -16) { Count = 4, Room = 3.6f, Turn = 15 },
            new(Roadside.Lantern(0xfff0b0), 11.3f) { Count = 7, Room = 1, Turn = 0 },
            new(Buildings.Cottage(0xf4f0f4, 0x8a90b0), 18) { Count = 2, Room = 4.6f },
        ],
        Fences = [new(Roadside.Wall(0xc4c0d0), 2.6f) { Rows = 8, Pieces = (4, 9) }],
        Crops =
        [
            new(Stones.Pillar(0xc4c0d0, 0xd8d4e0, 4.5f), 26) { Reach = (14, 30), Room = 2.4f, Size = (0.45f, 0.8f) },
            .. Woods(Trees.Bare(0xe8e4ec), Trees.Poplar(0xc8dca8, 0xf0ecf0), density: 0.55f),
            Near(Plants.Bush(0xb898d0), 110),
            Near(Roadside.Sheep(), 26, room: 1.3f, least: 0.95f, most: 1.1f),
            Near(Stones.Rock(0xc8c4d4, 0xb8d098), 50),
            Flowers(Plants.Flower(0xc8a0e8, 0xfff4d0), 420),
            Grass(Plants.Tuft(0xb0c898, 0.9f, 7)),
        ],
    };
}
