/*
 * Builds the stages for vaults, castle, palace, tracks and arenas as Theme values, in three ways.
 * The four vaults call Vault with a seed and three colours, then add their own Paving and
 * Landmarks, which Vault leaves unset. WaysideInn and AllRoundTheDrum copy DaisyDowns and replace
 * parts of it, and the rest are written out in full. Offsets, fence X and Reach are plain numbers
 * not computed from RoadHalf, so widening a road moves nothing beside it and those numbers need
 * adjusting by hand.
 */
using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World.Themes;

/// <summary>Stages of the other modes: vaults, the castle, the palace, tracks and arenas.</summary>
internal static partial class ThemeBook
{
    /// <summary>
    /// Vault derives the meadow, road, cliff, wall, pillar and leaf colours from stone and floor
    /// through Craft.Tone, so two arguments retint nearly the whole stage, while glow colours only
    /// the crystals. The torches carry a colour of their own and do not follow glow. Landmarks have
    /// to stay inside the walls at X 15: here the torches stand at 10.6 and the columns at 12, and
    /// the rock pillars and big crystals begin only at 22 and 20.
    /// </summary>
    private static Theme VioletVault() => Vault(seed: 501, stone: 0x8a78a8, floor: 0x6a5490, glow: 0xc090ff) with
    {
        Paving = Paving.Carpet,
        Landmarks =
        [
            new(Ruins.Torch(0xc080ff), 10.6f) { Count = 20, Room = 0.8f, Turn = 0, Place = 0.01f },
            new(Ruins.Column(0xb8a8d8), -12) { Count = 20, Room = 1.3f, Turn = 0, Place = 0.03f },
        ],
    };

    /// <summary>
    /// The toadstool names its size argument because the second position holds a colour, as the
    /// call in DrowsyDell shows. An unnamed 2.6 would land in that position instead.
    /// </summary>
    private static Theme MossyMaze() => Vault(seed: 511, stone: 0x7a9078, floor: 0x587058, glow: 0x90e070) with
    {
        Paving = Paving.Cobbles,
        Landmarks =
        [
            new(Ruins.Torch(0xa0f060), 10.6f) { Count = 16, Room = 0.8f, Turn = 0, Place = 0.01f },
            new(Plants.Toadstool(0x78c068, size: 2.6f), -12.2f) { Count = 16, Room = 1.4f },
        ],
    };

    /// <summary>
    /// Torches and barrels stand on opposite sides, at 10.6 and 12, both short of the wall at 15.
    /// The barrels share that strip with the rocks, crates and small crystals of Vault, whose Reach
    /// ends at 12.4.
    /// </summary>
    private static Theme BlueCellar() => Vault(seed: 521, stone: 0x6a88b0, floor: 0x506a98, glow: 0x70c8ff) with
    {
        Paving = Paving.Slabs,
        Landmarks =
        [
            new(Ruins.Torch(0x60c8ff), 10.6f) { Count = 16, Room = 0.8f, Turn = 0, Place = 0.01f },
            new(Roadside.Barrel(0x5a7098), -12) { Count = 20, Size = 1.3f, Room = 1.5f },
        ],
    };

    /// <summary>
    /// The torches pass no colour and use the default of Ruins.Torch, so a change to that default
    /// shows here but not in the other three vaults, which each pass one.
    /// </summary>
    private static Theme CocoaCrypt() => Vault(seed: 531, stone: 0xa07c68, floor: 0x7a5a50, glow: 0xffb060) with
    {
        Paving = Paving.Slabs,
        Landmarks =
        [
            new(Ruins.Torch(), 10.6f) { Count = 18, Room = 0.8f, Turn = 0, Place = 0.01f },
            new(Ruins.Tombstone(0xb89888), -12) { Count = 18, Size = 1.2f, Room = 1.4f },
        ],
    };

    /// <summary>Indoors: high walls on both sides, and beyond them the rock of a cave where large crystals glow.</summary>
    private static Theme Vault(int seed, int stone, int floor, int glow) => new()
    {
        Grass = floor, Meadow = Craft.Tone(floor, -0.08f), Road = Craft.Tone(stone, 0.62f), Cliff = Craft.Tone(floor, -0.25f),
        RoadHalf = 8.5f, Bank = (16, 16), Rise = (36, 36), Hills = 12, Seed = seed,
        Fences = [new(Buildings.Bulwark(Craft.Tone(stone, -0.55f)), 5) { X = 15, IsEndless = true }],
        Crops =
        [
            new(Stones.Crystal(glow, 0.8f), 60) { Reach = (10.8f, 12.4f), Room = 0.9f, Size = (0.6f, 1.1f) },
            new(Stones.Rock(stone), 40) { Reach = (10.5f, 12.2f), Room = 1, Size = (0.4f, 0.8f) },
            new(Roadside.Crates(), 16) { Reach = (11.4f, 12.2f), Room = 1.5f, Size = (0.8f, 1) },
            new(Stones.Pillar(Craft.Tone(stone, -0.3f), stone, 9), 90) { Reach = (22, 48), Room = 3, Size = (0.6f, 1.3f) },
            new(Stones.Crystal(glow, 3), 50) { Reach = (20, 42), Room = 2.4f, Size = (0.6f, 1.2f) },
            Leaves(Craft.Tone(stone, 0.2f), 260) with { Reach = (5.5f, 12), Group = (5, 2) },
        ],
    };

    /// <summary>
    /// The endless wall stands at X 17, with the towers at 15.5 just inside it. Barrels, crates and
    /// hay come from Near, and the with expression then narrows Reach to end at 13.4, which keeps
    /// them between the torches at 10.7 and the towers while leaving their room and size arguments
    /// in force. The tower colours come from Castle, so a change there also alters this gate.
    /// </summary>
    private static Theme CastleGate() => new()
    {
        Grass = 0x78a060, Meadow = 0x98b068, Road = 0xe0d0bc,
        Paving = Paving.Slabs, Rise = (2, 2), Hills = 1, Seed = 551,
        Landmarks =
        [
            new(Buildings.Tower(Castle.TowerStone, Castle.Roof, 12), 15.5f) { Count = 12, Room = 2.8f, Place = 0.02f, Turn = 0 },
            new(Ruins.Torch(), 10.7f) { Count = 18, Room = 0.8f, Turn = 0, Place = 0.03f },
        ],
        Fences = [new(Buildings.Bulwark(Paint.Stone, 4.2f), 5) { X = 17, IsEndless = true }],
        Crops =
        [
            Near(Roadside.Barrel(), 40, room: 1.5f) with { Reach = (11, 13.4f) },
            Near(Roadside.Crates(), 30, room: 1.7f, least: 0.8f) with { Reach = (11.4f, 13.4f) },
            Near(Roadside.Hay(), 12, room: 1.7f) with { Reach = (11.6f, 13.4f) },
            .. Woods(Trees.Round(0x4a9a68), Trees.Poplar(0x58a060), density: 0.5f),
            Grass(Plants.Tuft(0x88b060)),
        ],
    };

    /// <summary>
    /// The two Leaves crops keep the Reach of the helper, unlike those in Vault, which narrow it.
    /// CandyPink and Paint.Sky recur in towers, cranes, bunting and gifts, so a swap in one place
    /// should be weighed against the others.
    /// </summary>
    private static Theme PaperPalace() => new()
    {
        Grass = 0xf4ecdc, Meadow = 0xa8d8c8, Road = 0xc0b098, Cliff = 0xd8c8d8,
        Paving = Paving.Carpet, Rise = (4, 4), Hills = 3, Seed = 561,
        Landmarks =
        [
            new(Buildings.Tower(0xfff8ec, CandyPink, 11), 16.5f) { Count = 10, Room = 3, Place = 0.02f },
            new(Sweets.Crane(Paint.Sky), -12.8f) { Count = 10, Size = 1.3f, Room = 2.2f },
            new(Roadside.Lantern(0xff9a8a, 0xb89a88), 11.3f) { Count = 14, Room = 0.9f, Turn = 0, Place = 0.03f },
        ],
        Fences = [new(Sweets.Bunting(CandyPink, Paint.Sky), 6) { Rows = 14, Pieces = (2, 4), X = 11.2f }],
        Crops =
        [
            Near(Sweets.Crane(0xffd0e0), 36, room: 2),
            Near(Sweets.Crane(0xffe9a0), 30, room: 2),
            .. Woods(Trees.Fir(0xa8e0c8, Paint.Blank, 0xd8c0a8), Trees.Sweet(0xffd0e4, 0xd8c0a8), density: 0.8f),
            Near(Sweets.Gift(Paint.Cream, Paint.Sky), 20, room: 1.2f, least: 0.7f),
            Leaves(Paint.Pink, 420),
            Leaves(Paint.Sky, 420),
        ],
    };

    /// <summary>
    /// The numbers step outward from the track: RoadHalf 9, tufts from 10, rails at 11.8, then
    /// rocks from 12, cacti from 13 and palms from 14. Lowering a Reach start below 11.8 would put
    /// those plants or rocks on the track side of the rails.
    /// </summary>
    private static Theme GallopSands() => new()
    {
        Grass = 0xd8a474, Meadow = 0xb8a868, Road = 0xb08c68, Cliff = 0xc88868,
        Paving = Paving.Sand, RoadHalf = 9, Hills = 8, Seed = 571,
        Landmarks =
        [
            new(Buildings.Tent(Paint.Tomato, Paint.Cream), 16) { Count = 6, Room = 3.4f },
            new(Buildings.Arch(0xf0d0a8, 1.4f), -17) { Count = 4, Room = 4.2f },
        ],
        Fences = [new(Roadside.Rails(0xfff6e4), 3) { Rows = 12, Pieces = (5, 10), X = 11.8f }],
        Crops =
        [
            Pebbles(0xe0b088),
            new(Trees.Palm(0x70a858), 70) { Reach = (14, 40), Room = 2, Group = (3, 4) },
            new(Plants.Cactus(0x68a870), 40) { Reach = (13, 32), Room = 1.5f },
            Near(Stones.Rock(0xd8a888), 50, room: 1.3f, least: 0.5f) with { Reach = (12, 30) },
            Grass(Plants.Tuft(0xd0b068, 0.8f), 260) with { Reach = (10, 24) },
        ],
    };

    /// <summary>
    /// RoadHalf is only 5, the narrowest here, yet the signals still stand at 11.4, since offsets
    /// do not follow the road. The third argument of the cottages is an explicit 0, which is not
    /// the same as leaving it out: other stages pass 0.06 or 0.2 there, and an omitted one takes
    /// the default.
    /// </summary>
    private static Theme RumbleRailway() => new()
    {
        Grass = 0xa08060, Meadow = 0xb89868, Road = 0xc8b0a0, Cliff = 0x8a5a50,
        Paving = Paving.Rails, RoadHalf = 5, Rise = (9, 9), Hills = 6, Seed = 581,
        Landmarks =
        [
            new(Roadside.Signal(), 11.4f) { Count = 10, Room = 1, Turn = 0, Place = 0.02f },
            new(Buildings.Cottage(0xd8a080, 0x6a4a58, 0), -17) { Count = 4, Room = 4.6f, Turn = 12 },
            new(Roadside.Cart(0x7a6a70), 13.4f) { Count = 4, Room = 2.6f },
        ],
        Crops =
        [
            Pebbles(0xa88878),
            new(Stones.Pillar(0xa06858, 0xc88a68, 8), 70) { Reach = (19, 50), Room = 3.2f, Size = (0.7f, 1.5f) },
            Near(Roadside.Crates(), 50, room: 1.7f, least: 0.8f),
            Near(Roadside.Barrel(), 40, room: 1.5f),
            .. Woods(Trees.Fir(0x688058), Trees.Bare(0x6a4a48), density: 0.5f),
            Near(Stones.Rock(0x98706a), 50, room: 1.3f, least: 0.5f),
            Grass(Plants.Tuft(0xb89858), 360),
        ],
    };

    /// <summary>
    /// The arena is layered by distance: RoadHalf 9.5, loose rocks from 10.8, torches at 11.4,
    /// columns at 13, bunting at 14, then two endless walls at 16 and 23, with the tents from 30.
    /// The walls take 3 and 4 as their second argument, the larger for the outer one. Hills is
    /// written as 0 because leaving it out would give the default of Theme, which need not be none.
    /// </summary>
    private static Theme SundownArena() => new()
    {
        Grass = 0xe0a878, Meadow = 0xd09070, Road = 0xffdcb0, Cliff = 0xb87060,
        Paving = Paving.Sand, RoadHalf = 9.5f, Rise = (12, 12), Hills = 0, Seed = 591,
        Landmarks =
        [
            new(Ruins.Column(0xf4d8bc), 13) { Count = 26, Room = 1.2f, Turn = 0, Place = 0.01f },
            new(Ruins.Torch(), -11.4f) { Count = 18, Room = 0.8f, Turn = 0, Place = 0.02f },
        ],
        Fences =
        [
            new(Buildings.Bulwark(0xe0b898, 3), 5) { X = 16, IsEndless = true },
            new(Buildings.Bulwark(0xd0a088, 4), 5) { X = 23, IsEndless = true },
            new(Sweets.Bunting(Paint.Tomato, Paint.Gold), 6) { Rows = 12, Pieces = (2, 4), X = 14 },
        ],
        Crops =
        [
            new(Buildings.Tent(Paint.Tomato, Paint.Gold), 16) { Reach = (30, 44), Room = 3.6f },
            .. Woods(Trees.Poplar(0x98884c), Trees.Poplar(0x88804a), density: 0.4f),
            new(Stones.Rock(0xd8a888), 30) { Reach = (10.8f, 13), Room = 1, Size = (0.3f, 0.6f) },
        ],
    };

    /// <summary>
    /// The one stage in this group that sets IsRing. Most crops are written with new so that Reach
    /// can run out to 60 or 80, as the helpers choose their own. The tufts begin at 7, exactly
    /// RoadHalf, so the two numbers should change together, and they set IsSmall themselves because
    /// they do not pass through the Grass helper.
    /// </summary>
    private static Theme GiantsDoorstep() => new()
    {
        Grass = 0x98785c, Meadow = 0xb08c60, Road = 0xe0c0a0, Cliff = 0x7a5450,
        Paving = Paving.Sand, RoadHalf = 7, Rise = (16, 16), Hills = 8, IsRing = true, Seed = 601,
        Landmarks = [new(Ruins.Torch(), -11.8f) { Count = 6, Size = 1.8f, Room = 1.2f, Turn = 0 }],
        Crops =
        [
            new(Stones.Pillar(0x8a6458, 0xb88868, 10), 70) { Reach = (14, 80), Room = 3.6f, Size = (0.8f, 1.8f) },
            new(Ruins.Ribs(), 10) { Reach = (13, 60), Room = 4, Size = (1.2f, 2) },
            new(Ruins.Skull(), 14) { Reach = (12.5f, 60), Room = 3, Size = (1, 1.8f) },
            .. Woods(Trees.Bare(0x5a4044), Trees.Fir(0x687050), density: 0.6f),
            new(Stones.Rock(0xa08070), 80) { Reach = (11, 60), Room = 1.4f, Size = (0.6f, 1.4f) },
            new(Plants.Tuft(0xc0a060), 420) { Reach = (7, 50), Room = 0.3f, Group = (4, 1.5f), IsSmall = true },
        ],
    };

    /// <summary>
    /// Keeps the butterflies, pickets, crops and IsLivedIn of DaisyDowns under new ground colours.
    /// Landmarks is replaced as a whole, so the windmill and drum of the base are gone, and the
    /// well, benches and mailbox appear only because they are listed again.
    /// </summary>
    private static Theme WaysideInn() => DaisyDowns() with
    {
        Grass = 0xa8b860,
        Meadow = 0xd0b468,
        Road = 0xf4d4a0,
        Seed = 611,
        Landmarks =
        [
            new(Buildings.Cottage(0xfff0d8, 0xd8644a, 0.06f), 17.5f) { Count = 10, Size = 1.25f, Room = 4.6f, Turn = 24, Place = 0.05f },
            new(Roadside.Lantern(0xffc060), -11.3f) { Count = 20, Room = 0.9f, Turn = 0, Place = 0.01f },
            new(Roadside.Well(), 13) { Count = 2, Room = 2.4f },
            new(Roadside.Bench(), -12) { Count = 6, Room = 1.8f, Turn = 30 },
            new(Roadside.Mailbox(), 10.8f) { Room = 1, Place = 0.09f },
            new(Roadside.Cart(), -13.4f) { Count = 3, Room = 2.6f },
        ],
    };

    /// <summary>
    /// Takes all its ground colours from DaisyDowns, so a retint there reaches this stage but not
    /// WaysideInn, which sets its own. Seed must be given, or the copy would carry over the 1 of
    /// the base.
    /// </summary>
    private static Theme AllRoundTheDrum() => DaisyDowns() with
    {
        Seed = 621,
        Paving = Paving.Slabs,
        Landmarks =
        [
            new(Roadside.Drum(), 14) { Count = 16, Size = 1.6f, Room = 3.2f },
            new(Buildings.Windmill(Paint.Cream, Cornflower), -22) { Count = 4, Room = 5.4f },
        ],
    };
}
