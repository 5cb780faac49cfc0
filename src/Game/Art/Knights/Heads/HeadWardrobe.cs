/*
 * Turns a name into a HeadDesign, the full description of hair, hat and colours that the builders
 * work from. Find reads the name into a piece, looks up its catalogue design, and sends it to
 * OfJob if the family has an entry in the jobs table, otherwise to OfCostume. Crests and their
 * colours are laid over either result at the end. The tables are shared by all calls and are never
 * changed, since each variation is a copy made by a with expression.
 */
using static Drumroad.Engine.Modelling.Dye;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Paint;

namespace Drumroad.Game.Art.Knights.Heads;

/// <summary>Which head belongs to which name: the jobs' own first, the rest from the catalogue's families and colours.</summary>
internal static class HeadWardrobe
{
    /// <summary>
    /// The look of each job before any catalogue colours. Hat is left empty here, and OfJob fills
    /// it with the key, so a key must also be a case in the hatter's switch or the job goes
    /// bareheaded.
    /// </summary>
    private static readonly Dictionary<string, HeadDesign> jobs = new()
    {
        ["Knight"] = new(0x7a3f1e, Fringe.Swept, Back.Shaggy) { Tips = 0xb8692e },
        ["Berserker"] = new(0xc03a1c, Fringe.Wild, Back.Mane) { Tips = 0xf58a2a, Cloth = Walnut, Trim = 0xd8dce8 },
        ["LanceKnight"] = new(Navy, Fringe.Spiky, Back.Short) { Tips = 0x4f7ab8, Cloth = 0x1f8a94, Metal = 0x6fb8c4, Accent = 0x2a4a9a },
        ["Wizard"] = new(0xe8e4f4, Fringe.Parted, Back.Smooth) { Tips = Blank, Cloth = 0x6a3fc8, Accent = 0xffe27a, HasBeard = true },
        ["Gunner"] = new(0xb8762c, Fringe.Swept, Back.Shaggy) { Tips = 0xe8b05a, Cloth = Leather, Accent = Cream },
        ["Samurai"] = new(Pitch, Fringe.Spiky, Back.Smooth) { Tips = 0x4a4258, Cloth = Black, Accent = Vermilion },
        ["Sorceress"] = new(0x8fa8e8, Fringe.Long, Back.Waves) { Tips = 0xd4ecff, Cloth = 0xc8e4ff, Metal = 0xe8f0ff, Accent = 0x52c4f8, Trim = 0xb47af0 },
        ["Archer"] = new(0xe0b040, Fringe.Parted, Back.Short) { Tips = Lamplight, Tail = Tail.Low, Cloth = 0x3f9e4a, Accent = 0x2f7a42 },
        ["Pirates"] = new(0x3c2a2e, Fringe.Wild, Back.Shaggy) { Tips = 0x6a4a44, Cloth = Dusk, Accent = Vermilion },
        ["Ninja"] = new(0x3c2c5a, Fringe.Parted, Back.Smooth) { Tips = 0x6a4aa0, Tail = Tail.High, Cloth = 0x3a2c60, Accent = Berry },
        ["Rogue"] = new(0x8a3a7a, Fringe.Straight, Back.Bob) { Tips = 0xd46ab0, Cloth = 0x46586a, Accent = 0x8ecf48, Trim = 0x7fbf3f },
        ["Bard"] = new(Brass, Fringe.Parted, Back.Smooth) { Tips = 0xffd877, Tail = Tail.Curls, Cloth = 0xf0609a, Accent = Pink },
    };

    /// <summary>
    /// Haircuts for costumes, picked by piece number modulo the length. Adding, removing or moving
    /// a row changes the hair of existing costumes.
    /// </summary>
    private static readonly (Fringe, Back, Tail)[] boys =
    [
        (Fringe.Swept, Back.Shaggy, Tail.None), (Fringe.Spiky, Back.Short, Tail.None), (Fringe.Parted, Back.Short, Tail.None),
        (Fringe.Wild, Back.Shaggy, Tail.None), (Fringe.Swept, Back.Smooth, Tail.None),
    ];

    private static readonly (Fringe, Back, Tail)[] girls =
    [
        (Fringe.Long, Back.Waves, Tail.None), (Fringe.Straight, Back.Bob, Tail.None), (Fringe.Parted, Back.Smooth, Tail.Twin),
        (Fringe.Swept, Back.Long, Tail.None), (Fringe.Straight, Back.Smooth, Tail.Curls), (Fringe.Parted, Back.Smooth, Tail.Low),
    ];

    /// <summary>
    /// Gives null for a name that the catalogue does not know, apart from the one family handled
    /// first.
    /// </summary>
    public static HeadDesign? Find(string name)
    {
        var piece = Piece.Read(name);
        // This comes before the catalogue lookup, so it works without an entry there. It keeps the
        // Berserker's hair under a golden tiara, and returns before crests are set.
        if (piece.Family == "Wukong") return jobs["Berserker"] with { Hat = "Tiara", Metal = Gold, Accent = Gold };
        if (Catalogue.Find(name) is not { } design) return null;
        var head = jobs.TryGetValue(piece.Family, out var own) ? OfJob(own, piece, design) : OfCostume(piece, design);
        // Crests come from the catalogue even for a job's number 0, which wears no hat.
        return head with { Crest = design.Crest, SecondCrest = design.SecondCrest, Plumage = (design.Main, design.Trim) };
    }

    private static HeadDesign OfJob(HeadDesign own, Piece piece, Design design)
    {
        // Number 0 is the bare head: own hair, no hat, grade 1. Number 1 adds the job's hat, grade
        // and emblem in the job's own colours, and from 2 on the catalogue recolours it.
        if (piece.Number == 0) return own;
        own = own with { Hat = piece.Family, Grade = piece.Grade, Emblem = design.Emblem };
        if (piece.Number == 1) return own;
        // Hair and Tips must be set together, because Tips takes its default from Hair only at
        // construction and a with expression does not renew it. Only the first two families change
        // hair; what an arm leaves out stays as in the jobs table.
        return piece.Family switch
        {
            "Berserker" => own with { Hair = design.Main, Tips = Mix(design.Main, design.Trim, .55f), Cloth = design.Trim, Trim = design.Gilding },
            "Sorceress" => own with
            {
                Hair = Mix(design.Main, White, .15f), Tips = Mix(design.Main, design.Trim, .6f),
                Accent = design.Trim, Cloth = design.Main, Metal = Mix(design.Trim, White, .4f), Trim = design.Trim,
            },
            "Wizard" or "Rogue" or "Bard" => own with { Cloth = design.Main, Trim = design.Trim, Accent = design.Trim },
            "Archer" => own with { Cloth = design.Main, Trim = design.Trim, Accent = Mix(design.Main, Black, .3f) },
            "LanceKnight" => own with { Cloth = design.Trim, Metal = design.Main, Accent = design.Trim, Trim = design.Gilding },
            _ => own with { Cloth = design.Main, Metal = design.Main, Accent = design.Trim, Trim = design.Gilding },
        };
    }

    private static HeadDesign OfCostume(Piece piece, Design design)
    {
        var cuts = piece.IsWomansCostume ? girls : boys;
        // Number 7 gives row 2 of the five boys' cuts, Parted and Short, but row 1 of the six
        // girls' cuts, Straight and Bob. The number must not be negative, or the index fails.
        var (fringe, back, tail) = cuts[piece.Number % cuts.Length];
        // A family named after a hairstyle overrides the tail from the table, for men's costumes
        // too; only "Hair" asks for a woman's.
        tail = design.Family switch
        {
            "Bun" => Tail.Buns,
            "Topknot" => Tail.Topknot,
            "Braids" => Tail.Braids,
            "Hair" when piece.IsWomansCostume => Tail.Twin,
            _ => tail,
        };
        // This leaves the tail alone, so a woman's "Hair" costume has a wild mane and twin tails
        // together.
        if (design.Family == "Hair") (fringe, back) = (Fringe.Wild, Back.Mane);
        // The family becomes the hat name even when it is only a hairstyle; the hatter then finds
        // no case and adds nothing.
        return new(design.Hair, fringe, back)
        {
            Tips = Mix(design.Hair, White, .25f), Tail = tail, Hat = design.Family, IsFemale = piece.IsWomansCostume,
            Cloth = design.Main, Metal = design.Main, Trim = design.Trim, Accent = design.Contrast, Emblem = design.Emblem,
            Grade = design.Grade,
        };
    }
}
