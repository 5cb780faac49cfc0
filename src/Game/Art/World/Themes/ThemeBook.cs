/*
 * Finds the look of a map by the end of its name and holds the helpers from which themes are put
 * together. Find looks the name up in a table of methods and runs the one it gets, so a theme is
 * built only when it is asked for. The theme methods fill their lists with crops from Woods, Near,
 * Pebbles, Flowers, Grass and Leaves. These differ in how far from the road they reach, how much
 * room each thing needs and how things are grouped, and a theme can still change a single crop
 * with "with".
 */
using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World.Themes;

/// <summary>The themes of all maps by what follows "map" in their names.</summary>
internal static partial class ThemeBook
{
    /// <summary>
    /// Colours with one byte each for red, green and blue. Themes share these constants:
    /// ConfettiSquare, for one, takes its yellow scraps from Candlelight, so a new value here
    /// recolours them.
    /// </summary>
    private const int Pollen = 0xffe27a, PoppyHeart = 0x4a3248, Candlelight = 0xffd35a, Moonlight = 0xfff0a8;
    private const int Linen = 0xfff0dc, CandyPink = 0xf08ab0, Cornflower = 0x5a8ad0, Seaside = 0x4aa8d8;

    /// <summary>
    /// Keys are compared as text without regard to case: "_RAIL" finds "_rail", but "02" does not
    /// find "2". A key written twice would not fail, as the later entry replaces the earlier one.
    /// </summary>
    private static readonly Dictionary<string, Func<Theme>> themes = new(StringComparer.OrdinalIgnoreCase)
    {
        ["0"] = DaisyDowns, ["1"] = LeaffallLane, ["2"] = FireflyHollow, ["3"] = PricklyPass, ["4"] = CoralCliffs,
        ["5"] = SunsetSteps, ["6"] = PowderPeak, ["7"] = PetalPark, ["8"] = CinderGorge, ["9"] = MilkmistMoor,
        ["10"] = WindmillHill, ["11"] = PumpkinPatch, ["12"] = BiscuitDesert, ["13"] = SandcastleBay, ["14"] = Plumwood,
        ["15"] = TeapotCanyon, ["16"] = CrookedLane, ["17"] = CandyflossCommon, ["18"] = CrystalNook, ["19"] = ConfettiSquare,
        ["20"] = DrizzleDocks, ["21"] = IcicleKeep, ["22"] = LanternRidge, ["23"] = DragonsKettle, ["24"] = OldStoneRoad,

        ["_aurora"] = MoonlitMeadow, ["_aurora_1"] = CandleCanyon, ["_aurora_2"] = DrowsyDell,
        ["_aurora_3"] = PillowSnowfield, ["_aurora_4"] = BlanketBay,

        ["_undead_1"] = GraveyardShift, ["_undead_2"] = TombstoneTerrace, ["_undead_3"] = RattleboneBridge,
        ["_undead_4"] = CryptCorner, ["_undead_5"] = LastLantern,

        ["_dun1_in1"] = VioletVault, ["_dun1_in2"] = MossyMaze, ["_dun1_in3"] = BlueCellar, ["_dun1_in4"] = CocoaCrypt,

        ["_riding1"] = GallopSands, ["_rail"] = RumbleRailway, ["_week"] = PaperPalace, ["_cube"] = SundownArena,
        ["_raid"] = GiantsDoorstep, ["_arena"] = CastleGate, ["_end1"] = WaysideInn, ["_world"] = AllRoundTheDrum,
    };

    /// <summary>
    /// Gives null for a name that is not in the table, so callers must be ready for a map without a
    /// theme; a null name throws. Nothing is kept between calls: asking twice for "14" runs
    /// Plumwood twice.
    /// </summary>
    public static Theme? Find(string name) => themes.TryGetValue(name, out var make) ? make() : null;

    /// <summary>Woods on both sides: groves near the road, a closed forest behind them.</summary>
    private static Crop[] Woods(Prop first, Prop second, float density = 1) =>
    [
        new(first, 64 * density) { Reach = (14.5f, 30), Room = 2.4f, Grove = 0.6f, Group = (3, 7), Size = (0.85f, 1.25f) },
        new(second, 40 * density) { Reach = (14, 32), Room = 2.1f, Grove = 0.4f, Group = (2, 5) },
        new(first, 64 * density) { Reach = (30, 50), Room = 3, Size = (1.1f, 1.6f) },
        new(second, 40 * density) { Reach = (50, 92), Room = 4, Size = (1.4f, 1.9f) },
    ];

    /// <summary>Things as high as a knight or less, where the road's edge ends.</summary>
    private static Crop Near(Prop prop, float amount, float room = 1.4f, float least = 0.7f, float most = 1.15f) =>
        new(prop, amount) { Reach = (10.8f, 29), Room = room, Size = (least, most), Group = (amount > 50 ? 2 : 1, 3) };

    /// <summary>
    /// Starts at 6.2, well inside the 10.8 where Near begins, so pebbles lie closer to the road
    /// than anything as large as a bush.
    /// </summary>
    private static Crop Pebbles(int stone) =>
        new(Stones.Pebbles(stone), 260) { Reach = (6.2f, 24), Room = 0.4f, Group = (3, 1.8f), Size = (0.7f, 1.5f), IsSmall = true };

    /// <summary>
    /// The amount has no default, since it differs widely: 110 in CrookedLane, 300 in
    /// CandyflossCommon.
    /// </summary>
    private static Crop Flowers(Prop flower, float amount) => new(flower, amount) { Reach = (7.3f, 23), Room = 0.4f, Group = (7, 2.1f), IsSmall = true };

    /// <summary>
    /// With room of only 0.3, far more tufts than trees fit into the same strip. Themes that want
    /// barer ground pass less than 560, such as 220 in ConfettiSquare.
    /// </summary>
    private static Crop Grass(Prop tuft, float amount = 560) => new(tuft, amount) { Reach = (6.5f, 22), Room = 0.3f, Group = (3, 1.2f), IsSmall = true };

    /// <summary>Leaves, petals or scraps that have blown over road and verge.</summary>
    private static Crop Leaves(int colour, float amount) => new(Plants.Leaf(colour), amount) { Reach = (1, 22), Room = 0.2f, Group = (6, 3), IsSmall = true };
}
