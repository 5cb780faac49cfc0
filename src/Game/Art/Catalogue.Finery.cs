/*
 * Holds the ornaments of costumes and job gear as tables and lays them over a Design. PatternOf
 * and RearOf fall back to None for a costume number they do not list, while a lookup in
 * SecondForms or JobFinery throws on a missing key. WithJobFinery adds crests and back pieces to
 * the job gear that JobDesign builds, and InSecondForm replaces the colours, crest and back of a
 * costume. Both return a changed copy and leave the Design they were given as it was.
 */
using static Drumroad.Game.Art.Paint;

namespace Drumroad.Game.Art;

public static partial class Catalogue
{
    /// <summary>A costume's second form has colours of its own, a crest on its head and something grand on its back.</summary>
    private static readonly Dictionary<int, (int Main, int Trim, Crest Crest, Rear Rear)> SecondForms = new()
    {
        [10] = (White, Gold, Crest.Sun, Rear.Rays),
        [11] = (Navy, Gold, Crest.Gear, Rear.Banners),
        [21] = (Navy, Sky, Crest.Crystals, Rear.Shards),
        [26] = (Sky, Gold, Crest.Bird, Rear.Rays),
        [32] = (Orange, Black, Crest.Flames, Rear.Plumes),
        [33] = (Black, Gold, Crest.Sun, Rear.BatWings),
        [34] = (Orange, Straw, Crest.Blossom, Rear.Vines),
        [36] = (Plum, Sky, Crest.Bolts, Rear.Shards),
        [37] = (Black, Lime, Crest.Crown, Rear.BatWings),
        [38] = (Teal, White, Crest.Fan, Rear.Banners),
        [39] = (White, Violet, Crest.Stars, Rear.Rays),
        [40] = (Blue, Mint, Crest.Tentacles, Rear.Fin),
        [41] = (Navy, Silver, Crest.Wings, Rear.Plumes),
        [52] = (White, Crimson, Crest.Moon, Rear.BatWings),
        [110] = (Plum, Lime, Crest.Antlers, Rear.Vines),
        [111] = (Mint, Violet, Crest.Fan, Rear.Shards),
        [112] = (Navy, White, Crest.Tentacles, Rear.Shards),
        [120] = (Violet, Orange, Crest.Flames, Rear.Rays),
        [124] = (Navy, White, Crest.Stars, Rear.Rays),
        [126] = (Violet, Gold, Crest.Fan, Rear.Rays),
        [127] = (White, Violet, Crest.BatWings, Rear.BatWings),
        [128] = (Snow, Lilac, Crest.Moon, Rear.Shards),
        [129] = (Sky, Yellow, Crest.Rainbow, Rear.Plumes),
    };

    /// <summary>What a costume's name promises of its cloth, by its number.</summary>
    private static Pattern PatternOf(int costume) => costume switch
    {
        3 or 15 or 61 or 65 or 114 or 118 or 142 or 147 or 150 => Pattern.Stripes,
        13 or 17 or 24 or 54 or 55 or 56 or 101 or 104 or 116 or 125 or 126 => Pattern.Dots,
        1 or 12 or 31 or 38 or 58 or 108 or 128 or 144 => Pattern.Checks,
        5 or 35 or 39 or 63 or 107 or 124 => Pattern.Stars,
        9 or 16 or 26 or 37 or 112 or 127 or 151 => Pattern.Scales,
        4 or 8 or 14 or 117 => Pattern.Patches,
        _ => Pattern.None,
    };

    /// <summary>What it promises of its back.</summary>
    private static Rear RearOf(int costume) => costume switch
    {
        23 or 122 => Rear.Brush,
        32 or 105 => Rear.CatTail,
        19 or 109 => Rear.Bobtail,
        9 or 37 or 127 => Rear.DragonTail,
        112 => Rear.Fin,
        3 or 114 => Rear.Sting,
        6 or 62 => Rear.Wool,
        118 => Rear.Shell,
        13 => Rear.LilyPad,
        17 => Rear.Toadstools,
        16 or 25 or 28 or 119 => Rear.Vines,
        11 or 22 or 113 => Rear.Key,
        12 or 20 or 61 or 121 => Rear.Satchel,
        27 or 30 => Rear.Tanks,
        104 or 116 or 123 or 142 or 149 => Rear.Bow,
        2 or 26 or 36 or 102 or 103 or 120 or 126 or 148 => Rear.Plumes,
        57 or 143 => Rear.Banners,
        _ => Rear.None,
    };

    /// <summary>By job: the crests of looks 2 to 5, the one that the finest add, that of grade 6, and what these wear behind.</summary>
    private static readonly Dictionary<string, (Crest[] Grades, Crest Finest, Crest Last, Rear Rear)> JobFinery = new()
    {
        ["Knight"] = ([Crest.None, Crest.Tower, Crest.Mane, Crest.BatWings], Crest.Crown, Crest.Sun, Rear.Banners),
        ["Berserker"] = ([Crest.None, Crest.Brush, Crest.Ears, Crest.Tusks], Crest.Bolts, Crest.Antlers, Rear.Brush),
        ["LanceKnight"] = ([Crest.None, Crest.Brush, Crest.Wings, Crest.Spire], Crest.Fan, Crest.BatWings, Rear.DragonTail),
        ["Wizard"] = ([Crest.None, Crest.Books, Crest.Wings, Crest.Crystals], Crest.Stars, Crest.Rainbow, Rear.Shards),
        ["Gunner"] = ([Crest.None, Crest.Target, Crest.Cannon, Crest.Bolts], Crest.Wings, Crest.Gear, Rear.Tanks),
        ["Samurai"] = ([Crest.None, Crest.Bird, Crest.Ram, Crest.Blossom], Crest.Mane, Crest.Fan, Rear.Banners),
        ["Sorceress"] = ([Crest.Candles, Crest.Moon, Crest.Blossom, Crest.Stars], Crest.BatWings, Crest.Sun, Rear.Shards),
        ["Archer"] = ([Crest.None, Crest.Bird, Crest.Fan, Crest.Wings], Crest.Antlers, Crest.Target, Rear.Vines),
        ["Pirates"] = ([Crest.None, Crest.Cannon, Crest.Bird, Crest.Tentacles], Crest.Ram, Crest.Sail, Rear.Fin),
        ["Ninja"] = ([Crest.Ears, Crest.Cloud, Crest.Blossom, Crest.Moon], Crest.Crystals, Crest.Pinwheel, Rear.Bow),
        ["Rogue"] = ([Crest.None, Crest.Tower, Crest.Mane, Crest.Crown], Crest.BatWings, Crest.Moon, Rear.CatTail),
        ["Bard"] = ([Crest.None, Crest.Blossom, Crest.Bird, Crest.Stars], Crest.Fan, Crest.Lyre, Rear.Plumes),
    };

    /// <summary>
    /// JobDesign passes the model number as the look, so the steps here must agree with the order
    /// of JobStyle.Colours: 1 to 5 for the grades, 6 to 8 for the finest looks of grades 3 to 5, 9
    /// for grade 6.
    /// </summary>
    private static Design WithJobFinery(Design design, int look)
    {
        // Looks 0 and 1 stay plain. This must come before the lookup: JobDesign gives model 0 the
        // family "Hair", which has no row in JobFinery.
        if (look < 2) return design;
        // The key is the family, so each name in JobStyles needs a row of the same spelling, or
        // its looks from 2 up throw.
        var (grades, finest, last, rear) = JobFinery[design.Family];
        // A Knight's look 3 takes grades[1], the Tower. Look 6 takes the same one, as 6 - 5 = 1,
        // and adds the Crown and the Banners. Look 9 has the Sun and the Banners, and SecondCrest
        // is left alone.
        return look switch
        {
            <= 5 => design with { Crest = grades[look - 2] },
            <= 8 => design with { Crest = grades[look - 5], SecondCrest = finest, Rear = rear },
            _ => design with { Crest = last, Rear = rear },
        };
    }

    /// <summary>
    /// Costume 37 turns Black and Lime here, with Crown and BatWings, although RearOf names
    /// DragonTail for the same number.
    /// </summary>
    private static Design InSecondForm(Design design, int costume)
    {
        // A costume without a row throws, so the caller must know beforehand that it has a second
        // form.
        var (main, trim, crest, rear) = SecondForms[costume];
        // In the "Hair" family the hair has to follow the new main colour; elsewhere it becomes
        // Cream. What is not named here, such as Emblem, keeps its value.
        return design with { Main = main, Trim = trim, Hair = design.Family == "Hair" ? main : Cream, Crest = crest, Rear = rear };
    }
}
