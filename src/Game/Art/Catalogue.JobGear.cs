/*
 * Turns rows of job equipment and the weapons of knights into Designs, with colours and emblem
 * taken from JobStyles. JobDesign goes by the model number in the resource name and sends its
 * result through WithJobFinery for crests and back pieces. WeaponDesign goes by grade and adds no
 * finery.
 */
using static Drumroad.Game.Art.Paint;

namespace Drumroad.Game.Art;

public static partial class Catalogue
{
    /// <summary>A job's colours by model number: grades 1 to 5, the finest looks of 3 to 5, grade 6. A head and a body of one number match.</summary>
    private sealed record JobStyle(string Name, int Hair, Emblem Emblem, (int Main, int Trim)[] Colours);

    /// <summary>
    /// The position is the job number less 1, so 1 is Knight and 12 is Bard: putting a row in
    /// between would shift the jobs after it. Each row needs all nine colour pairs.
    /// </summary>
    private static readonly JobStyle[] JobStyles =
    [
        new("Knight", Brown, Emblem.Sun,
            [(Tan, Brown), (Silver, Blue), (Blue, Silver), (Gold, Red), (Crimson, Gold), (Navy, Gold), (Gold, White), (Black, Orange), (White, Gold)]),
        new("Berserker", Orange, Emblem.Paw,
            [(Brown, Tan), (Bronze, Cream), (Grey, Crimson), (Brown, White), (Crimson, Cream), (Silver, Red), (Navy, Yellow), (Plum, Gold), (Black, Red)]),
        new("LanceKnight", Straw, Emblem.Feather,
            [(Tan, Green), (Red, White), (Green, Silver), (Bronze, Sky), (Sky, Gold), (Violet, Gold), (Silver, Blue), (Rose, Gold), (White, Crimson)]),
        new("Wizard", Silver, Emblem.Star,
            [(Grey, Orange), (Yellow, Black), (Green, Tan), (Brown, Cream), (Violet, Gold), (Teal, Gold), (White, Yellow), (Navy, Yellow), (Black, Lilac)]),
        new("Gunner", Black, Emblem.Bolt,
            [(Grey, Brown), (Red, Silver), (Moss, Tan), (Navy, Bronze), (Plum, Yellow), (Green, Gold), (Blue, Gold), (Black, Yellow), (Crimson, Silver)]),
        new("Samurai", Black, Emblem.Flower,
            [(Straw, Moss), (Green, Tan), (White, Red), (Orange, Black), (Pink, Plum), (Snow, Gold), (Gold, Black), (Rose, Navy), (Lilac, Crimson)]),
        new("Sorceress", Rose, Emblem.Moon,
            [(Grey, Lilac), (Cream, Orange), (Sky, Silver), (Plum, Lime), (Blue, Yellow), (Silver, Violet), (Violet, Gold), (Navy, Gold), (Black, Gold)]),
        new("Archer", Bronze, Emblem.Leaf,
            [(Brown, Cream), (Moss, Red), (Black, White), (Tan, Orange), (Green, Gold), (Navy, Gold), (Grey, Yellow), (Orange, White), (Teal, Silver)]),
        new("Pirates", Brown, Emblem.Coin,
            [(Sky, White), (Tan, Red), (Red, Black), (Green, Red), (Teal, Plum), (Black, Crimson), (Lime, Gold), (Violet, Mint), (Navy, Gold)]),
        new("Ninja", Violet, Emblem.Drop,
            [(Yellow, Orange), (Grey, Pink), (Plum, Grey), (Pink, Green), (Navy, Silver), (Violet, White), (Lilac, Gold), (Black, Sky), (White, Black)]),
        new("Rogue", Crimson, Emblem.Eye,
            [(Brown, Moss), (Orange, Grey), (Bronze, Black), (Crimson, Pink), (Plum, Gold), (Navy, Snow), (Rose, White), (Black, Gold), (Blue, Silver)]),
        new("Bard", Gold, Emblem.Bell,
            [(Tan, Teal), (Green, Orange), (Blue, Cream), (Yellow, Sky), (Red, Gold), (Navy, Silver), (Gold, White), (Crimson, White), (Violet, Gold)]),
    ];

    private static Design JobDesign(AssetEquipData row)
    {
        var style = JobStyles[row._jobType - 1];
        var model = NumberIn(row._resName);
        // Model 0 would index -1, so it takes the job's hair colour and White instead. Model 7 of
        // job 4 gets Colours[6], the Wizard's White and Yellow.
        var (main, trim) = model == 0 ? (style.Hair, White) : style.Colours[model - 1];
        // Hair and emblem are set before the finery is added, and the model number serves as the
        // look.
        return WithJobFinery(Describe(row, model == 0 ? "Hair" : style.Name, main, trim) with { Hair = style.Hair, Emblem = style.Emblem }, model);
    }

    private static Design WeaponDesign(string name, string family, AssetKnightData knight, int grade)
    {
        var style = JobStyles[knight._job - 1];
        // The pairs at 5 to 7 are for the finest looks, which weapons do not have, so grade 6
        // jumps to the last. A Knight's grade 5 is index 4, Crimson and Gold, and grade 6 is index
        // 8, White and Gold. Grade 0 would throw.
        var (main, trim) = style.Colours[grade == 6 ? 8 : grade - 1];
        return new(name, defEquipSlotType.Weapon, family, grade, main, trim) { Job = knight._job, Sex = knight._sex, Emblem = style.Emblem };
    }
}
