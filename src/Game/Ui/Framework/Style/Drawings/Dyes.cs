/*
 * Keeps a table from picture names to a shared drawing and the colours to put in it. The static
 * constructor fills the table once, through Family for numbered names and Colours for single ones,
 * and afterwards it is only read. DrawingBook asks Of for a name, reads the SVG file of the
 * drawing it is told, and runs the returned function over that text. A name without an entry gives
 * null, and DrawingBook then looks for a file of the name itself.
 */
namespace Drumroad.Game.Ui.Framework.Style.Drawings;

/// <summary>Pictures that are one drawing in other colours: "dye_….svg" with $1 (light), $2, $3 (dark) and $mark for a sign upon it.</summary>
internal static class Dyes
{
    /// <summary>
    /// Drawing is a file name without folder or ending, as DrawingBook.Read expects. A dye without
    /// a Mark removes $mark from the text, so one drawing can serve with or without a sign.
    /// </summary>
    private readonly record struct Dye(string Drawing, string Light, string Middle, string Dark, string Mark = "")
    {
        /// <summary>
        /// Plain text replacement over the whole file, so a drawing may use a token many times or
        /// not at all. The values put in hold no "$", so a later step can't change what an earlier
        /// one wrote.
        /// </summary>
        public string Paint(string svg) => svg.Replace("$1", Light).Replace("$2", Middle).Replace("$3", Dark).Replace("$mark", Mark);
    }

    /// <summary>
    /// Each set is light, middle and dark with exactly one space between, because Colours splits on
    /// it and refuses any other count.
    /// </summary>
    private const string
        Bronze = "#f5b88c #d97f4e #9c4c2c", Steel = "#dde4ee #a3afc2 #6a7690", Silver = "#fbfdff #cdd7e6 #8f9db6", Gold = "#fff2a4 #ffc93f #d68a1c",
        Ruby = "#ffb6be #ee4a66 #a8204a", Star = "#effaff #9adcff #6c8cf0",
        Green = "#d0f59a #76cc5c #3c9050", Blue = "#b8e8ff #54aef4 #2e72c8", Violet = "#ead0ff #aa72e8 #7040b2",
        Orange = "#ffe0a8 #ff9f3e #d0661c", Pink = "#ffdcec #f896bc #c85c8c", Cream = "#fffaf0 #ecdcc0 #b89a74";

    // A sign for every kind of equipment, on a field of 100 × 100.
    private const string
        Head = """<path d="M26 62V52a24 24 0 0 1 48 0v10zM20 70h60"/>""",
        Body = """<path d="M38 26c4 6 20 6 24 0l16 10-8 14-6-2v26H36V48l-6 2-8-14z"/>""",
        Glasses = """<circle cx="34" cy="50" r="12"/><circle cx="66" cy="50" r="12"/><path d="M46 48h8"/>""",
        Pet = """<path d="M50 50c10 0 18 12 16 20-2 6-10 4-16 4s-14 2-16-4c-2-8 6-20 16-20zM28 46v2M42 32v3M58 32v3M72 46v2"/>""",
        Wing = """<path d="M50 44C42 28 30 26 22 28c0 14 6 20 12 22-2 10 8 16 16 14 8 2 18-4 16-14 6-2 12-8 12-22-8-2-20 0-28 16z"/>""",
        Flame = """<path d="M50 32c10 10 14 16 14 24a14 14 0 0 1-28 0c0-4 2-8 5-10 2 4 5 5 7 3 3-4-2-10 2-17z"/>""",
        Pillow = """<path d="M32 38c12 4 24 4 36 0 4 8 4 18 0 26-12-4-24-4-36 0-4-8-4-18 0-26z"/>""",
        Coin = """<circle cx="50" cy="50" r="16"/><path d="M50 44v12"/>""",
        Clock = """<circle cx="50" cy="50" r="16"/><path d="M50 42v9l6 3"/>""";

    /// <summary>
    /// Case is ignored, as it is when DrawingBook looks for files. The initialiser runs before the
    /// static constructor's body, which depends on the table being there.
    /// </summary>
    private static readonly Dictionary<string, Dye> known = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// Entries are written by index, so a name set twice keeps the later value without an error. An
    /// exception here, such as a colour set of the wrong length, surfaces as a
    /// TypeInitializationException and leaves the class unusable for the rest of the run.
    /// </summary>
    static Dyes()
    {
        // The number is joined straight to the start, so this makes "item_11" in Bronze up to
        // "item_16" in Star.
        Family("item_1", "dye_nugget", Bronze, Steel, Silver, Gold, Ruby, Star);
        Family("item_2", "dye_log",
            "#f0c48a #b87e42 #7c4c26", "#fffaee #e8dcc8 #8c7a6a", "#dcaa6c #98622f #5f3a1e",
            "#ffc0a8 #c85c44 #86322e", Violet, "#d2f8a8 #68c060 #2f7c4a");
        Family("item_3", "dye_fish",
            "#e2f0fa #90b8d8 #5482ac", "#e0f4a8 #92bc4c #54862e", "#ffe2c8 #e0966c #a4583c",
            "#ffc8b8 #f47862 #b84842", "#fff0a8 #ffae2e #e0701c", Violet);
        // The blanks hold the places of item_42 to item_44, so that Gold still lands on item_45.
        // Taking them out would move the later sets to other items.
        Family("item_4", "dye_turnip", "#fffaf4 #d884c8 #9c4c96", "", "", "", Gold, "#f0e4ff #8c5cd8 #5a349c");
        Family("item_5", "dye_cloth", "#d8ccb8 #a89880 #74644e", Cream, "#f2f6fc #c8d4e8 #8c9cba", Pink, Ruby, Star);
        Family("item_6", "dye_button", "#e0b078 #b07a42 #744824", Steel, "#f4dc94 #c8a044 #8c6a20", Silver, Gold, Star);
        // These three have drawings of their own, named directly. DrawingBook also leads
        // "materialKind4" to item_43, and so to the pumpkin.
        known["item_42"] = new("carrot", "", "", "");
        known["item_43"] = new("pumpkin", "", "", "");
        known["item_44"] = new("melon", "", "", "");
        Family("medicine_1", "dye_potion", Ruby, Green, Orange, Violet);
        Family("medicine_2", "dye_potion_strong", Ruby, Green, Orange, Violet);
        // Gold must stay third: DrawingBook sends the plain name "key_treasure" to
        // "key_treasure3".
        Family("key_treasure", "dye_key", "#e8bc84 #b8804a #7c4c26", Silver, Gold);
        Family("shopicon_slot", "dye_capsule", Bronze, Blue, Violet, Orange, Green, Ruby);
        Family("icon_badge2_", "dye_badge", Bronze, Steel, Silver, Gold, Green, Blue, Violet, Pink, Ruby, Star);
        // A draw of gear is the same capsule wherever it is shown.
        (known["icon_equip1"], known["icon_equip"]) = (known["shopicon_slot1"], known["shopicon_slot2"]);
        known["icon_chest"] = Colours("dye_chest", Violet);
        known["magic_fever"] = Colours("dye_scroll", Ruby, Flame);
        known["magic_block"] = Colours("dye_scroll", Blue, Pillow);
        known["magic_money"] = Colours("dye_scroll", Gold, Coin);
        known["magic_time"] = Colours("dye_scroll", Violet, Clock);
        Family("clanbox", "dye_chest", Bronze, Silver, Violet);
        Family("clanbox_open", "dye_chest_open", Bronze, Silver, Violet);
        // The name without a number looks the same as "clanbox_open1".
        known["clanbox_open"] = Colours("dye_chest_open", Bronze);
        string[] gems = [Green, Blue, Ruby, Violet, Orange, Star];
        for (int grade = 1; grade <= 6; grade++)
            for (int design = 1; design <= gems.Length; design++)
            {
                // Only the design picks the colour: "item_ring1_3" and "item_ring6_3" are both
                // Ruby. The grade is in the key just so that each of the six grades finds its
                // picture.
                known[$"item_ring{grade}_{design}"] = Colours("dye_ring", gems[design - 1]);
                known[$"item_pendant{grade}_{design}"] = Colours("dye_pendant", gems[design - 1]);
            }
        (string Colours, string Mark)[] kinds = [(Ruby, Head), (Blue, Body), (Green, Glasses), (Orange, Pet), (Violet, Wing)];
        for (int i = 0; i < kinds.Length; i++)
        {
            var (colours, mark) = kinds[i];
            // With i = 0 this gives "magicstone1" in Ruby with the Head sign. Its "_1" form is a
            // splinter without a sign, and its "_2" form carries the sign again.
            known[$"magicstone{i + 1}"] = Colours("dye_stone", colours, mark);
            known[$"magicstone{i + 1}_1"] = Colours("dye_splinter", colours);
            known[$"magicstone{i + 1}_2"] = Colours("dye_gleam", colours, mark);
        }
    }

    /// <summary>Which drawing shows a name, and what to replace in it.</summary>
    public static (string Drawing, Func<string, string> Colour)? Of(string name) =>
        known.TryGetValue(name, out var dye) ? (dye.Drawing, dye.Paint) : null;

    /// <summary>Names that end in 1, 2, 3 …, a set of colours each; an empty set is left out.</summary>
    private static void Family(string start, string drawing, params string[] colours)
    {
        // The suffix comes from the position, not from a count of the sets used, so a skipped set
        // leaves a gap in the numbers.
        for (int i = 0; i < colours.Length; i++)
            if (colours[i] != "") known[$"{start}{i + 1}"] = Colours(drawing, colours[i]);
    }

    /// <summary>
    /// The pattern matches exactly three pieces. A doubled space makes a fourth, empty piece and
    /// throws, with the faulty set as the message.
    /// </summary>
    private static Dye Colours(string drawing, string colours, string mark = "") =>
        colours.Split(' ') is [var light, var middle, var dark] ? new(drawing, light, middle, dark, mark) : throw new ArgumentException(colours);
}
