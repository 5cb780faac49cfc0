/*
 * Turns a name into SVG text for a wheel of fortune or its needle, which DrawingBook draws. Make
 * picks the picture and joins rim, fields and hub in one group; Fields writes the wedges. The
 * wheel's parts are drawn around the origin, so they need that group to move them to (50, 50).
 */
using System.Globalization;
using System.Text;

namespace Drumroad.Game.Ui.Framework.Style.Drawings;

/// <summary>Wheels of fortune by their number of fields: "wheel_12", the first field on top; and their "needle".</summary>
internal static class PrizeWheels
{
    private static readonly string[] colours = ["#ffd86a", "#fff4dc", "#ff9a86", "#fff4dc", "#8fd6f8", "#fff4dc", "#a8e08a", "#fff4dc"];

    private const string Needle = """
        <path d="M22 30a28 28 0 0 1 56 0c0 22-28 62-28 62S22 52 22 30z" fill="#ff6a5c"/><circle cx="50" cy="30" r="13" fill="#ffe27a"/>
        <path d="M32 22a22 22 0 0 1 14-10" stroke="#fff" stroke-width="6" fill="none" stroke-linecap="round" opacity=".7"/>
        """;
    private const string Rim = """
        <circle r="49.5" fill="#e8a030"/><circle r="47.5" fill="none" stroke="#ffe27a" stroke-width="3"/><circle r="42.5" fill="#5a3a5f"/>
        """;
    private const string Hub = """
        <circle r="9" fill="#e8a030"/><circle r="7" fill="#ffe27a"/>
        <path d="M0-5.4L1.6-1.9 5.4-1.5 2.5 1 3.4 4.8 0 2.9-3.4 4.8-2.5 1-5.4-1.5-1.6-1.9z" fill="#fff8e0"/>
        """;

    public static FlatArt? Make(string name)
    {
        if (name.Equals("needle", StringComparison.OrdinalIgnoreCase)) return DrawingBook.Draw(Needle);
        // One field is refused too: its half angle would be a half turn, so both ends of its arc
        // would meet and enclose nothing.
        if (DrawingBook.Number(name, "wheel_") is not (> 1 and int fields)) return null;
        return DrawingBook.Draw($"""<g transform="translate(50 50)">{Rim}{Fields(fields)}{Hub}</g>""");
    }

    private static string Fields(int count)
    {
        // The invariant culture matters here, since a decimal comma would split a coordinate in
        // two.
        var text = new StringBuilder();
        // The wedge is drawn around the top and then turned: 12 fields give a half angle of 15
        // degrees, x about 10.87, y about -40.57 and turns of 30 degrees.
        float half = MathF.PI / count, x = 42 * MathF.Sin(half), y = -42 * MathF.Cos(half);
        for (int i = 0; i < count; i++)
            text.Append(CultureInfo.InvariantCulture, $"""
                <g transform="rotate({360f / count * i:0.##})">
                <path d="M0 0L{-x:0.###} {y:0.###}A42 42 0 0 1 {x:0.###} {y:0.###}z" fill="{colours[i % colours.Length]}" stroke="#5a3a5f" stroke-width=".7"/>
                <circle cx="{45 * MathF.Sin(half):0.###}" cy="{-45 * MathF.Cos(half):0.###}" r="1.7" fill="#fffbe0"/></g>
                """);
        return text.ToString();
    }
}
