/*
 * Builds six complete map themes as plain data: ground colours, landmarks, and crops strewn over
 * the land. The themes table of this class lists each method under its map, and Find runs it, so
 * each call gives a new Theme. Most crops come from the shared helpers, which set reach, room and
 * grouping; a change to Near or Grass therefore shows in all six. Woods gives four crops at once
 * and has to be spread with "..", while the other helpers give one. A member that a theme leaves
 * out keeps the value that Theme itself gives it.
 */
using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World.Themes;

/// <summary>Enchanted woods, sweets and festivals.</summary>
internal static partial class ThemeBook
{
    /// <summary>
    /// Woods multiplies its amounts by the density, so 1.2 turns 64 and 40 into 76.8 and 48 in both
    /// the near and the far bands. Near starts its groups at 2 only for amounts above 50: the 90
    /// blue toadstools do, the 50 pink ones just miss it and start at 1. In the initializer "Grass
    /// =" sets the theme's colour, while "Grass(...)" among the crops calls the helper.
    /// </summary>
    private static Theme FireflyHollow() => new()
    {
        Grass = 0x4a9a78, Meadow = 0x3a8080, Road = 0xc0b898, Cliff = 0x4a7078,
        Rise = (8, 8), Seed = 21,
        Landmarks =
        [
            new(Plants.Toadstool(Paint.Tomato, size: 4.2f), 14.5f) { Count = 7, Room = 2.8f },
            new(Roadside.Lantern(0xc8f07a), -11.3f) { Count = 7, Room = 1, Turn = 0 },
            new(Buildings.Cottage(0x98a890, 0x6a5aa0, 0.08f), -18) { Room = 4.8f },
        ],
        Crops =
        [
            .. Woods(Trees.Round(0x2f8a78, 0x5a5060), Trees.Round(0x3a7a90, 0x5a5060), density: 1.2f),
            Near(Plants.Toadstool(0x4ab8d0), 90, room: 0.9f, least: 0.8f, most: 1.6f),
            Near(Plants.Toadstool(0xe87aa0), 50, room: 0.9f, least: 0.8f, most: 1.6f),
            Near(Plants.Bush(0x3a8a6a), 60),
            Near(Stones.Rock(0x6a8090, 0x4a9a78), 36, room: 1.2f, least: 0.5f),
            Near(Roadside.Stump(0x6a5058), 20),
            Grass(Plants.Tuft(0x58b088, 0.9f, 7)),
            Flowers(Plants.Flower(0x8af0d8, Paint.Blank), 220),
        ],
    };

    /// <summary>
    /// Rise, Hills and Paving are not set here, so Theme's own values hold. The density of 1.15
    /// makes 73.6 and 46 out of the amounts in Woods. The toadstools widen Near's usual sizes of
    /// 0.7 to 1.15 to 0.8 to 1.6, so the largest are twice the smallest.
    /// </summary>
    private static Theme Plumwood() => new()
    {
        Grass = 0x4f9478, Meadow = 0x8068b0, Road = 0xb0a078, Cliff = 0x6a5090, Butterflies = 0xffb0e8,
        Seed = 141,
        Landmarks =
        [
            new(Buildings.Cottage(0xe8d0e8, 0x6a3f90, 0.07f), -17.5f) { Count = 3, Room = 4.8f, Turn = 28 },
            new(Roadside.Lamp(0x4a3468, 0xffd8f0), 10.7f) { Count = 7, Room = 1, Turn = 0 },
            new(Roadside.Cart(0x8a5a78), 13) { Room = 2.6f },
        ],
        Crops =
        [
            .. Woods(Trees.Round(0x4a9478, 0x5a3f60), Trees.Round(0xb05ac0, 0x5a3f60), density: 1.15f),
            Near(Plants.Bush(0x589870, 0x9a5ad0), 90),
            Near(Plants.Toadstool(0x8a5ad8), 50, room: 0.9f, least: 0.8f, most: 1.6f),
            Near(Stones.Rock(0xa090b8), 30, room: 1.2f, least: 0.5f),
            Flowers(Plants.Flower(0xffa0e0, Paint.Butter, 0x6a68a0), 280),
            Grass(Plants.Tuft(0xa080c8)),
        ],
    };

    /// <summary>
    /// Houses rather than trees fill this map: 28 cottages stand in two rows, and Woods is halved
    /// to amounts of 32 and 20. The farther row is enlarged by 1.4 and given more Room. Barrels and
    /// crates pass more room than Near's usual 1.4, and the tufts are cut from 560 to 360.
    /// </summary>
    private static Theme CrookedLane() => new()
    {
        Grass = 0x588c6c, Meadow = 0x88985c, Road = 0xb8a078, Cliff = 0x6a5878,
        Paving = Paving.Cobbles, Rise = (4, 4), Hills = 2, Seed = 161,
        Landmarks =
        [
            new(Buildings.Cottage(0xd8b8a8, 0x5a4a88, 0.22f), -16.6f) { Count = 16, Room = 4, Turn = 22, Place = 0.02f },
            new(Buildings.Cottage(0xb8c0d0, 0x984868, -0.2f), -25) { Count = 12, Size = 1.4f, Room = 4.6f, Turn = 15, Place = 0.05f },
            new(Roadside.Lamp(), 10.7f) { Count = 12, Room = 1, Turn = 0, Place = 0.01f },
            new(Roadside.Well(), 12.8f) { Count = 2, Room = 2.4f },
        ],
        Fences = [new(Roadside.Pickets(0xa898b8), 2.4f) { Rows = 9 }],
        Crops =
        [
            Near(Roadside.Barrel(), 40, room: 1.5f),
            Near(Roadside.Crates(), 30, room: 1.7f, least: 0.8f),
            .. Woods(Trees.Bare(0x584860), Trees.Poplar(0x607878), density: 0.5f),
            Near(Plants.Bush(0x687c78), 50),
            Grass(Plants.Tuft(0x889890), 360),
            Flowers(Plants.Flower(0xc8a0f0, Paint.Butter), 110),
        ],
    };

    /// <summary>
    /// Woods takes just two props, so the third colour of sweet tree is a crop of its own. Its
    /// reach of 14 to 30 puts it among the groves near the road, and the closed forest behind, from
    /// 30 outwards, keeps to the first two colours. No amount given to Near is above 50, so those
    /// groups start at 1.
    /// </summary>
    private static Theme CandyflossCommon() => new()
    {
        Grass = 0x84d4a8, Meadow = 0xb8b8f0, Road = 0xb4906c, Cliff = 0xf0a0c8, Butterflies = Paint.Yellow,
        Paving = Paving.Dirt, Hills = 6, Seed = 171,
        Landmarks =
        [
            new(Buildings.Cottage(0xffe4c8, 0xff8fc0, 0.05f), -17.5f) { Count = 3, Room = 4.8f, Turn = 28 },
            new(Sweets.Cane(), 10.7f) { Count = 12, Room = 1, Turn = 0, Place = 0.01f },
            new(Buildings.Tent(Paint.Pink, Paint.Cream), 15) { Count = 3, Room = 3.4f },
        ],
        Crops =
        [
            .. Woods(Trees.Sweet(0xffa8d0, Paint.Cream), Trees.Sweet(0xa8d8ff, Paint.Cream)),
            new(Trees.Sweet(0xd8b8ff, Paint.Cream), 26) { Reach = (14, 30), Room = 2.2f },
            Near(Sweets.Lolly(Paint.Rose), 44, room: 1.3f, least: 0.7f),
            Near(Sweets.Lolly(0x58c0e0), 36, room: 1.3f, least: 0.7f),
            Near(Sweets.Gift(0xa8e0c8, Paint.Rose), 16, room: 1.2f, least: 0.6f),
            Near(Plants.Bush(0xffc0dc), 50),
            Flowers(Plants.Flower(Paint.Blank, 0xff8fb0), 300),
            Grass(Plants.Tuft(0xa8e0b0), 360),
        ],
    };

    /// <summary>
    /// The one theme of these six without Woods: crystals fill the near band, and pillars from 22
    /// to 54 stand partly among them, as Near reaches to 29, and partly behind. The "with" makes a
    /// changed copy of the violet crystal, so IsLookalike is set for that crop alone and the blue
    /// ones stay as they are. All three amounts given to Near are above 50, so their groups start
    /// at 2.
    /// </summary>
    private static Theme CrystalNook() => new()
    {
        Grass = 0x48b0a0, Meadow = 0x6888d0, Road = 0xa8ac90, Cliff = 0x6a80b8, Butterflies = 0xa0f8f0,
        Rise = (9, 9), Hills = 7, Seed = 181,
        Landmarks =
        [
            new(Stones.Crystal(0x58d0e8, 2.4f), 15) { Count = 8, Room = 3 },
            new(Stones.Crystal(0x78a8f0, 2.2f), -14.5f) { Count = 7, Room = 3 },
        ],
        Crops =
        [
            Near(Stones.Crystal(0x70e0e8), 150, room: 1.2f, least: 0.6f, most: 1.2f),
            Near(Stones.Crystal(0xd098ff) with { IsLookalike = true }, 90, room: 1.2f, least: 0.6f, most: 1.2f),
            Near(Stones.Rock(0x8898c0), 60, room: 1.3f, least: 0.6f),
            new(Stones.Pillar(0x8090c8, 0xa8b0e8, 8), 60) { Reach = (22, 54), Room = 3.2f, Size = (0.7f, 1.4f) },
            Grass(Plants.Tuft(0x80c8c8), 300),
            Flowers(Plants.Flower(0xe0f8ff, 0xa0e8ff, 0x70a8b0), 200),
        ],
    };

    /// <summary>
    /// Cliff is left out, so Theme's own colour holds. The three Leaves crops share one reach, so
    /// their colours mix over road and verge; "with" narrows it from 22 to 20 and keeps the room,
    /// grouping and IsSmall of the helper. Together they come to 1260 scraps, so a change to one
    /// amount counts for much here. Woods at 0.45 gives amounts of 28.8 and 18, which stay
    /// fractions because amounts are floats.
    /// </summary>
    private static Theme ConfettiSquare() => new()
    {
        Grass = 0xb8d888, Meadow = 0xe0e0a0, Road = 0xccb494,
        Paving = Paving.Slabs, Rise = (4, 4), Hills = 2, Seed = 191,
        Landmarks =
        [
            new(Buildings.Tent(Paint.Tomato, 0xfff6e4), -15) { Count = 8, Room = 3.4f, Place = 0.03f },
            new(Buildings.Cottage(Paint.Cream, Cornflower), 18) { Count = 7, Room = 4.4f, Turn = 20, Place = 0.06f },
            new(Buildings.Tent(Seaside, Paint.Yellow), 15) { Count = 5, Room = 3.4f },
            new(Roadside.Drum(), 12.6f) { Count = 5, Room = 2.2f },
        ],
        Fences = [new(Sweets.Bunting(Paint.Tomato, Seaside), 6) { Rows = 16, Pieces = (2, 4), X = 10.6f }],
        Crops =
        [
            Near(Sweets.Gift(0xe8745a, Paint.Yellow), 30, room: 1.2f, least: 0.7f),
            Near(Sweets.Gift(0x58b0d8, Paint.Cream), 30, room: 1.2f, least: 0.7f),
            Near(Roadside.Barrel(), 18, room: 1.5f),
            .. Woods(Trees.Round(0x68c070), Trees.Poplar(0x58b078), density: 0.45f),
            Near(Plants.Bush(0x78c468, Paint.Yellow), 30),
            Leaves(Paint.Rose, 420) with { Reach = (1, 20) },
            Leaves(0x4ab0e8, 420) with { Reach = (1, 20) },
            Leaves(Candlelight, 420) with { Reach = (1, 20) },
            Grass(Plants.Tuft(0x98cc70), 220),
        ],
    };
}
