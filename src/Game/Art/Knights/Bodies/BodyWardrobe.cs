/*
 * Decides what a named body wears by turning the name into a complete design, or null when nothing
 * matches. Find is the way in: it answers a few special names itself, then asks the catalogue for
 * colours and family. A family found in the jobs table starts from that hand-made outfit and is
 * recoloured, and other families are assembled from a common base plus one set of overrides. High
 * grades then gain shoulder pieces and capes, and Find adds pattern, rear piece and inks last.
 */
using static Drumroad.Engine.Modelling.Dye;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Paint;

namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>Which body belongs to which name: the jobs' own first, the rest from the catalogue's families and colours.</summary>
internal static class BodyWardrobe
{
    /// <summary>
    /// Keys are compared with a piece's family, and case matters. An entry lists only what differs
    /// from the defaults of BodyDesign. Entries are shared, so variants are made as copies and the
    /// table itself stays as written.
    /// </summary>
    private static readonly Dictionary<string, BodyDesign> jobs = new()
    {
        ["Knight"] = new(0x2f6fe0, 0x2450a8)
        {
            Top = Top.Cuirass, Glove = Glove.Gauntlet, Shoulder = Shoulder.Pauldron,
            Hem = Hem.Tabard, Legs = Legs.Greaves, Feet = Feet.Sabatons, Collar = Collar.Scarf, Cape = Cape.Long, Emblem = Emblem.Star,
        },
        ["Berserker"] = new(0xb0482a, Walnut)
        {
            Skin = Complexion.Tanned, Trim = 0xd8dce8, Leather = 0x5a382c, Accent = 0xf0e2c8, Trousers = Iron,
            Top = Top.Vest, Sleeve = Sleeve.Bare, Glove = Glove.Wraps, Shoulder = Shoulder.Fur,
            Hem = Hem.Kilt, Feet = Feet.FurBoots, Collar = Collar.Fur, Extra = Extra.Baldric,
        },
        ["LanceKnight"] = new(0x24508a, 0x1f8a94)
        {
            Metal = 0x6fb8c4, Accent = 0x2a4a9a, Trousers = 0x2c3a60,
            Top = Top.Cuirass, Glove = Glove.Gauntlet, Shoulder = Shoulder.Spiked,
            Hem = Hem.Tassets, Legs = Legs.Greaves, Feet = Feet.Sabatons, Collar = Collar.Plain, Cape = Cape.Short, Emblem = Emblem.Feather,
        },
        ["Wizard"] = new(0x6a3fc8, 0x8a5ce8)
        {
            Trim = 0xffd257, Accent = 0x4a2a9a,
            Top = Top.Robe, Sleeve = Sleeve.Wide,
            Hem = Hem.Robe, Feet = Feet.Shoes, Collar = Collar.Plain, Cape = Cape.Short, Extra = Extra.Pouch, Emblem = Emblem.Star,
        },
        ["Gunner"] = new(Moss, Parchment)
        {
            Leather = Paint.Leather, Accent = 0xf0a030, Trousers = 0x7a6248,
            Top = Top.Coat, Glove = Glove.Leather, Shoulder = Shoulder.Leather,
            Hem = Hem.CoatTails, Feet = Feet.Boots, Collar = Collar.Scarf, Extra = Extra.Bandolier,
        },
        ["Samurai"] = new(Linen, Black)
        {
            Metal = Black, Accent = Vermilion, Trousers = 0x4a3c5c,
            Top = Top.Kimono, Glove = Glove.Wraps, Shoulder = Shoulder.Plates,
            Hem = Hem.Tassets, Legs = Legs.Wide, Feet = Feet.Sandals,
        },
        ["Sorceress"] = new(0x4a8ae0, Snow)
        {
            IsFemale = true, Skin = Complexion.Fair, Trim = Snow, Accent = 0xfafcff, Leather = 0x7a62c8, Trousers = 0xf0f4ff,
            Top = Top.Dress, Sleeve = Sleeve.Wide,
            Hem = Hem.Flared, Legs = Legs.Tights, Feet = Feet.Shoes, Collar = Collar.Fur,
        },
        ["Archer"] = new(Green, Parchment)
        {
            Leather = Brown, Accent = 0x2f7a42, Trousers = 0x8a7a4a,
            Top = Top.Tunic, Sleeve = Sleeve.Short, Glove = Glove.Leather, Shoulder = Shoulder.Leather,
            Hem = Hem.Kilt, Feet = Feet.Boots, Collar = Collar.Plain, Cape = Cape.Short, Extra = Extra.Quiver,
        },
        ["Pirates"] = new(0xb8322e, Cream)
        {
            Skin = Complexion.Weathered, Leather = 0x4a3040, Accent = Dusk, Trousers = Dusk,
            Top = Top.Coat, Shoulder = Shoulder.Epaulette,
            Hem = Hem.CoatTails, Feet = Feet.Boots, Collar = Collar.High, Extra = Extra.Baldric,
        },
        ["Ninja"] = new(0x4a3a78, Dusk)
        {
            IsFemale = true, Trim = Berry, Accent = Berry, Leather = Dusk, Trousers = Dusk,
            Top = Top.Kimono, Sleeve = Sleeve.Bare, Glove = Glove.Wraps,
            Hem = Hem.Sash, Legs = Legs.Tights, Feet = Feet.Sandals, Collar = Collar.Scarf, Cape = Cape.Tails,
        },
        ["Rogue"] = new(0x46586a, Black)
        {
            IsFemale = true, Trim = 0x9ade4a, Accent = 0x46586a, Leather = 0x5a3a4c, Trousers = Black,
            Top = Top.Tunic, Sleeve = Sleeve.Bare, Glove = Glove.Leather, Shoulder = Shoulder.Leather,
            Hem = Hem.Tabard, Legs = Legs.Tights, Feet = Feet.Boots, Cape = Cape.Tattered, Extra = Extra.Bandolier,
        },
        ["Bard"] = new(0xf0609a, Ivory)
        {
            IsFemale = true, Skin = Complexion.Rosy, Accent = 0x5ac8d8, Leather = 0xc84a80, Trousers = Ivory,
            Top = Top.Dress, Sleeve = Sleeve.Puffed,
            Hem = Hem.Flared, Legs = Legs.Tights, Feet = Feet.Shoes, Collar = Collar.Bow, Cape = Cape.Short, Emblem = Emblem.Heart,
        },
    };

    private static readonly BodyDesign plainMan = new(0xf0e6d2, 0xd8c8ac)
    {
        Trim = 0x8a6a4a, Accent = 0x6a9ac8, Trousers = 0x6a7a9a, Feet = Feet.Shoes, Collar = Collar.Plain,
    };

    /// <summary>
    /// Copied from plainMan, so it must stay below it: static fields are initialised in textual
    /// order, and plainMan would still be null if this line came first.
    /// </summary>
    private static readonly BodyDesign plainWoman = plainMan with { IsFemale = true, Hem = Hem.Kilt, Legs = Legs.Tights, Trousers = White };

    /// <summary>
    /// The checks run from special to general, and the first match wins. Null means that no body
    /// exists under this name, and Bodies passes that on as a null recipe.
    /// </summary>
    public static BodyDesign? Find(string name)
    {
        var piece = Piece.Read(name);
        // The two common bodies match on the full name in any case and return at once, so they
        // take no grade, pattern or rear piece from the catalogue.
        if (name.Equals("body_CommonMale", StringComparison.OrdinalIgnoreCase)) return plainMan;
        if (name.Equals("body_CommonFemale", StringComparison.OrdinalIgnoreCase)) return plainWoman;
        // Wukong borrows the Samurai outfit and changes only cloth and accent, so its metal stays
        // black. It returns before the catalogue is asked, whatever the piece's number or grade.
        if (piece.Family == "Wukong") return jobs["Samurai"] with { Cloth = Gold, Accent = Red };
        if (Catalogue.Find(name) is not { } design) return null;
        // Membership in the jobs table decides the route: a hand-made outfit is recoloured, and
        // any other family is built from the catalogue's design alone.
        var body = jobs.TryGetValue(piece.Family, out var own) ? OfJob(own, piece, design) : OfCostume(piece, design);
        // Rear pieces that sort between None and Rays take the place of the cape, while Rays and
        // those after it are worn along with one. The test relies on the order of the Rear enum,
        // so a new member must be inserted on the proper side. It runs after the outfit is
        // finished, so it also removes a cape that came with a high grade.
        if (design.Rear is > Rear.None and < Rear.Rays) body = body with { Cape = Cape.None };
        // Inks are set again here because a copied design would keep its old pair. They take the
        // catalogue's main and trim colours even for a job's first piece, whose cloth stays as the
        // table has it.
        return body with { Pattern = design.Pattern, Rear = design.Rear, Inks = [design.Main, design.Trim] };
    }

    /// <summary>
    /// Recolours a job's outfit from the catalogue while keeping its cut, so a job stays
    /// recognisable across its pieces.
    /// </summary>
    private static BodyDesign OfJob(BodyDesign own, Piece piece, Design design)
    {
        // The grade is stored before the early return, so a first piece carries it too, although
        // it is neither recoloured nor made richer.
        own = own with { Grade = piece.Grade };
        if (piece.Number == 1) return own;
        int main = design.Main, trim = design.Trim, dark = Mix(main, Black, .45f), pale = Mix(trim, White, .5f);
        // Accent and trim are settled ahead of the switch, whose arms leave both alone. The
        // Berserker keeps the trim from its table entry, and the other jobs take the catalogue's
        // gilding.
        own = own with { Accent = trim, Trim = piece.Family == "Berserker" ? own.Trim : design.Gilding };
        // The main colour goes where the outfit shows it: on the metal for the two knights and the
        // Samurai, on the cloth for the rest. Wizard, Gunner, Archer and Pirates use the last arm.
        own = piece.Family switch
        {
            "Knight" or "LanceKnight" => own with { Metal = main, Cloth = trim, Second = Mix(trim, Black, .3f) },
            "Berserker" => own with { Cloth = main, Second = dark, Trousers = dark },
            "Samurai" => own with { Metal = main, Cloth = Mix(trim, White, .6f), Second = dark, Trousers = dark },
            "Sorceress" or "Bard" => own with { Cloth = main, Second = pale, Leather = dark },
            "Ninja" or "Rogue" => own with { Cloth = main, Second = dark },
            _ => own with { Cloth = main, Second = pale },
        };
        // The catalogue's emblem only fills a gap. A Knight keeps its star, while an Archer, which
        // has none in the table, takes the emblem of the design.
        return Richer(own with { Emblem = own.Emblem == Emblem.None ? design.Emblem : own.Emblem });
    }

    /// <summary>Higher grades wear more: first on the shoulders, then down the back.</summary>
    private static BodyDesign Richer(BodyDesign own)
    {
        // These steps build on each other, so their order matters. Bare shoulders at grade 3 stop
        // at leather, and at grade 4 they become leather here and a pauldron two lines below.
        if (own.Grade >= 3 && own.Shoulder == Shoulder.None) own = own with { Shoulder = Shoulder.Leather };
        // This must come before the step from leather to pauldron. The other way round, leather at
        // grade 4 would become a pauldron and then spiked in a single pass.
        if (own.Grade >= 4 && own.Shoulder == Shoulder.Pauldron) own = own with { Shoulder = Shoulder.Spiked };
        if (own.Grade >= 4 && own.Shoulder == Shoulder.Leather) own = own with { Shoulder = Shoulder.Pauldron };
        if (own.Grade >= 3 && own.Cape == Cape.None) own = own with { Cape = Cape.Short };
        // A missing cape was made short just above, so at grade 5 a body without one ends up with
        // a long one. Tattered capes and tails match neither test and stay as they are.
        if (own.Grade >= 5 && own.Cape == Cape.Short) own = own with { Cape = Cape.Long };
        return own;
    }

    /// <summary>
    /// Builds an outfit from the catalogue's colours and family, with no hand-made entry behind it.
    /// </summary>
    private static BodyDesign OfCostume(Piece piece, Design design)
    {
        bool isFemale = piece.IsWomansCostume;
        // Shades are derived once from the design's main and trim colours, so the family arms
        // below stay in tune with each other. The name third stands for the contrast colour.
        int main = design.Main, trim = design.Trim, dark = Mix(main, Black, .4f), pale = Mix(trim, White, .6f), third = design.Contrast;
        // This is the common base. The arms below replace only what they name, so a family that
        // says nothing about legs or feet keeps the choice made here for a woman or a man.
        var own = new BodyDesign(main, trim)
        {
            IsFemale = isFemale, Trim = trim, Accent = third, Metal = main, Leather = Mix(trim, Brown, .6f), Trousers = dark, Emblem = design.Emblem,
            Legs = isFemale ? Legs.Tights : Legs.Trousers, Feet = isFemale ? Feet.Shoes : Feet.Boots, Grade = design.Grade,
        };
        // Where an arm uses the piece's number, the remainder varies the cut within a family: gown
        // 6 gets wide sleeves and a ruff, gown 1 puffed sleeves and a fur collar. A family with no
        // arm gets short sleeves, a kilt and a scarf.
        own = design.Family switch
        {
            "Gown" => own with
            {
                Accent = Mix(third, White, .4f), Trousers = White, Top = Top.Dress, Hem = Hem.Robe,
                Sleeve = piece.Number % 2 == 0 ? Sleeve.Wide : Sleeve.Puffed, Collar = piece.Number % 3 == 0 ? Collar.Ruff : Collar.Fur,
            },
            "Frock" => own with { Top = Top.Dress, Second = pale, Sleeve = Sleeve.Puffed, Hem = Hem.Flared, Collar = Collar.Bow, Trousers = White },
            "Tutu" => own with { Top = Top.Dress, Second = pale, Sleeve = Sleeve.Bare, Hem = Hem.Tutu, Collar = Collar.Bow, Trousers = White },
            "Robe" => own with
            {
                Second = Mix(main, White, .2f),
                Top = Top.Robe, Sleeve = Sleeve.Wide, Hem = Hem.Robe, Feet = Feet.Shoes, Collar = Collar.Plain,
            },
            "Cape" => own with
            {
                Cloth = Mix(trim, White, .2f), Second = Mix(main, White, .3f), Accent = main, Trim = third,
                Glove = Glove.Leather, Hem = isFemale ? Hem.Flared : Hem.Tabard, Collar = Collar.Fur, Cape = Cape.Long,
            },
            "Suit" => own with { Trousers = main, Leather = main, Accent = trim, Glove = Glove.Leather, Feet = Feet.FurBoots, Collar = Collar.Plain },
            "Armour" => own with
            {
                Cloth = trim, Second = dark, Trim = third,
                Top = Top.Cuirass, Glove = Glove.Gauntlet, Shoulder = Shoulder.Spiked,
                Hem = Hem.Tassets, Legs = Legs.Greaves, Feet = Feet.Sabatons, Cape = Cape.Long,
            },
            "Apron" => own with
            {
                Cloth = pale, Second = Mix(pale, White, .5f), Trousers = Mix(trim, Black, .3f), Trim = main,
                Sleeve = Sleeve.Short, Hem = Hem.Apron, Collar = Collar.Scarf,
            },
            "Dungarees" => own with { Cloth = Mix(main, White, .4f), Top = Top.Dungarees, Trousers = trim },
            "Barrel" => own with { Top = Top.Vest, Cloth = trim, Sleeve = Sleeve.Bare, Hem = Hem.Barrel, Legs = Legs.Bare, Feet = Feet.Shoes },
            "Coat" => own with
            {
                Second = pale, Top = Top.Coat, Glove = Glove.Leather, Hem = Hem.CoatTails,
                Shoulder = piece.Number % 2 == 0 ? Shoulder.Epaulette : Shoulder.None, Collar = piece.Number % 3 == 0 ? Collar.High : Collar.Scarf,
            },
            "Toadstool" => own with { Cloth = trim, Second = main, Hem = Hem.Cap, Collar = Collar.Ruff, Trousers = Cream, Feet = Feet.Shoes },
            "Gourd" => own with { Cloth = trim, Second = main, Hem = Hem.Gourd, Collar = Collar.Fur, Accent = trim, Trousers = Moss },
            "Motley" => own with { Sleeve = Sleeve.Puffed, Hem = Hem.Bells, Collar = Collar.Ruff, Legs = Legs.Tights, Trousers = trim, Feet = Feet.Shoes },
            "Doublet" => own with { Sleeve = Sleeve.Puffed, Skin = Lime, Collar = Collar.Ruff, Trousers = Lime, Leather = main, Feet = Feet.Shoes },
            "Plumage" => own with
            {
                Accent = main,
                Sleeve = Sleeve.Short, Shoulder = Shoulder.Fur, Hem = Hem.Kilt, Feet = Feet.FurBoots, Collar = Collar.Fur, Cape = Cape.Tattered,
            },
            _ => own with { Sleeve = Sleeve.Short, Second = pale, Hem = Hem.Kilt, Collar = Collar.Scarf },
        };
        // Costumes are enriched only from grade 5, where every threshold in Richer is already met.
        // A costume with bare shoulders and no cape therefore jumps straight to pauldrons and a
        // long cape, while at grade 4 it gains nothing.
        return design.Grade >= 5 ? Richer(own) : own;
    }
}
