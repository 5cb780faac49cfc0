/*
 * Makes a flag from its number by painting the shared "dye_flag" drawing in one of ten colour sets
 * and laying a charge over it. The number picks the charge directly and the colours by a formula,
 * so moving an entry in either table changes existing flags. Charges are found through SpriteBook,
 * so they may be files, other names for them or made drawings.
 */
namespace Drumroad.Game.Ui.Framework.Style.Drawings;

/// <summary>"guild_flag0" to "guild_flag59": the coats of arms that achievements bring.</summary>
internal static class Emblems
{
    private const string Flag = "guild_flag";

    /// <summary>What each flag bears, in the order of the achievements.</summary>
    private static readonly string[] charges =
    [
        "charge_duck", "item_garbage", "sword", "charge_acorn", "item_sell1",
        "charge_sock", "charge_rooster", "charge_signpost", "helmet", "charge_leaf",
        "charge_table", "charge_bee", "charge_hare", "gamemode3", "job_samurai",
        "icon_clover", "charge_candle", "charge_snail", "charge_owl", "mapicon4",
        "charge_glove", "charge_stag", "charge_bench", "charge_top", "charge_lion",
        "charge_compass", "job_rogue", "charge_tree", "heart", "charge_footprints",
        "charge_feather", "charge_paperboat", "charge_fox", "charge_broom", "charge_hat",
        "charge_rose", "charge_hedgehog", "charge_ship", "charge_bull", "charge_bell",
        "icon_clover", "charge_piggy", "houseicon6", "charge_bridge", "charge_horseshoe",
        "charge_dog", "charge_mill", "charge_bear", "charge_drum", "item_sell4",
        "map", "charge_mug", "star", "charge_lantern", "item_36",
        "bolt", "knights", "moon", "trophy", "charge_dragon",
    ];

    /// <summary>Band, field, shade and the ground under the charge.</summary>
    private static readonly string[] colours =
    [
        "#ffd27a #ee5f4b #9c2f34 #fff0d8", "#fff3d6 #54aef4 #2e62a8 #e4f4ff",
        "#ffc93f #5fb85a #2f7c4a #f0fae0", "#ffe0f0 #a273e2 #6a3cb4 #f6ecff",
        "#8fdcff #4c4a84 #2c2a5c #e8ecff", "#fff3a8 #ff9f3e #c4601c #fff4e0",
        "#ffd0dc #d4577a #8c2c50 #fff0f4", "#d0f59a #26909c #14606c #e4faf4",
        "#ffffff #8796b0 #58668a #f2f5fa", "#ffb08a #8c5230 #5a321c #fbeedd",
    ];

    public static FlatArt? Make(string name)
    {
        // Number accepts digits alone, so the value can't be negative and only the upper end needs
        // a test. Past the last charge the answer is null.
        if (DrawingBook.Number(name, Flag) is not { } number || number >= charges.Length) return null;
        // Steps of 3 visit all ten sets before one repeats, and number / 10 shifts each further
        // ten by one: flag 0 takes set 0, flag 1 set 3, flag 10 (30 + 1) % 10 = 1. The clover on
        // flags 15 and 40 thus gets sets 6 and 4.
        var dye = colours[(number * 3 + number / 10) % colours.Length].Split(' ');
        string flag = DrawingBook.Read("dye_flag")!.Replace("$1", dye[0]).Replace("$2", dye[1]).Replace("$3", dye[2]).Replace("$mark", dye[3]);
        var cloth = new SvgArt(flag) { Outline = Palette.Plum, Shade = Palette.Plum.Fade(.2f) };
        // The charge is laid second, over the cloth, at half its size. A left edge of .25 centres
        // it across.
        return new LayeredArt(new(cloth), new(SpriteBook.Find(charges[number])!, .25f, .27f, .5f));
    }
}
