using System.Globalization;

namespace Drumroad.Game.Ui.Framework.Style.Drawings;

/// <summary>Finds and makes the drawings of things: files in Icons/, the same in other colours, and what code puts together.</summary>
internal static class DrawingBook
{
    /// <summary>Drawings that begin so are tiles without an outline.</summary>
    private const string Pattern = "pattern_";

    /// <summary>Names that share a drawing.</summary>
    private static readonly Dictionary<string, string> sameAs = new(StringComparer.OrdinalIgnoreCase)
    {
        ["icon_star"] = "star", ["icon_x"] = "close", ["arrow_left"] = "back", ["plus"] = "icon_plus", ["check"] = "icon_check", ["icon_v"] = "icon_check",
        ["icon_refresh"] = "retry", ["lock"] = "icon_lock", ["icon_lock1"] = "icon_lock", ["icon_lock2"] = "icon_lock", ["gift_item"] = "gift",
        ["knights"] = "helmet", ["icon_time"] = "clock", ["moon"] = "icon_night2", ["icon_day"] = "sun", ["key"] = "key_treasure3",
        ["houseicon4"] = "carrot", ["icon_event"] = "gift", ["icon_gold"] = "icon_coin", ["icon_cash"] = "icon_soul",
        ["houseicon13"] = "shield", ["houseicon15"] = "charge_fox", ["houseicon16"] = "charge_dragon", ["houseicon17"] = "gamemode3",
        ["key_treasure"] = "key_treasure3", ["key_treasure_2"] = "key_treasure3", ["clearCoupon_2"] = "clearCoupon",
        ["materialKind1"] = "item_13", ["materialKind2"] = "item_23", ["materialKind3"] = "item_33", ["materialKind4"] = "item_43",
    };

    private static readonly string[] files = typeof(DrawingBook).Assembly.GetManifestResourceNames();

    public static void Register()
    {
        SpriteBook.AddFamily(FromFile);
        SpriteBook.AddFamily(GradeMarks.Make);
        SpriteBook.AddFamily(JobMarks.Make);
        SpriteBook.AddFamily(Emblems.Make);
        SpriteBook.AddFamily(Piles.Make);
        SpriteBook.AddFamily(Languages.Make);
        SpriteBook.AddFamily(Lights.Make);
        SpriteBook.AddFamily(PrizeWheels.Make);
        SpriteBook.AddFamily(Buildings);
        SpriteBook.AddFamily(ModelIcons.Make, ModelIcons.Promises);
        SpriteBook.AddFamily(SmallOnes);
    }

    /// <summary>The text of a file in Icons/, or null.</summary>
    public static string? Read(string name)
    {
        string end = $".Style.Icons.{name}.svg";
        if (Array.Find(files, f => f.EndsWith(end, StringComparison.OrdinalIgnoreCase)) is not { } file) return null;
        using var reader = new StreamReader(typeof(DrawingBook).Assembly.GetManifestResourceStream(file)!);
        return reader.ReadToEnd();
    }

    /// <summary>A drawing on a field of 100 × 100, with the outline that all share.</summary>
    public static SvgArt Draw(string shapes) => Outlined($"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">{shapes}</svg>""");

    /// <summary>The number at the end of a name that begins so.</summary>
    public static int? Number(string name, string start)
    {
        if (!name.StartsWith(start, StringComparison.OrdinalIgnoreCase)) return null;
        return int.TryParse(name.AsSpan(start.Length), NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : null;
    }

    private static FlatArt? FromFile(string name)
    {
        name = sameAs.GetValueOrDefault(name, name);
        var dye = Dyes.Of(name);
        if (Read(dye?.Drawing ?? name) is not { } drawing) return null;
        if (name.StartsWith(Pattern, StringComparison.OrdinalIgnoreCase)) return new SvgArt(drawing) { Width = 200, Height = 200 };
        return Outlined(dye is var (_, colour) ? colour(drawing) : drawing);
    }

    /// <summary>"build3" shows a building by its sign.</summary>
    private static FlatArt? Buildings(string name) => Number(name, "build") is { } number ? SpriteBook.Find($"houseicon{number}") : null;

    /// <summary>"name_2" is the small edition of a building's sign.</summary>
    private static FlatArt? SmallOnes(string name) =>
        name.EndsWith("_2", StringComparison.Ordinal) && name.Contains("icon", StringComparison.OrdinalIgnoreCase) ? SpriteBook.Find(name[..^2]) : null;

    private static SvgArt Outlined(string svg) => new(svg) { Outline = Palette.Plum, Shade = Palette.Plum.Fade(.2f) };
}
