/*
 * Turns a name with a number at its end into stars: a tile, a row, or a badge with the number
 * written on it. Make tries the three beginnings in turn and builds the SVG through Stars and Svg.
 * Grade 0 in a row or badge gives a drawing without layers, while null means that the name is not
 * one of these.
 */
using System.Globalization;
using System.Text;

namespace Drumroad.Game.Ui.Framework.Style.Drawings;

/// <summary>Marks of a grade: "star_circle_3" a star with its number, "star_line_3" a row of stars, "star_circle_1_2" one star of a tiled row.</summary>
internal static class GradeMarks
{
    /// <summary>
    /// Tiled begins with Badge, yet the two don't clash: for "star_circle_1_2" the rest after Badge
    /// is "1_2", which Number refuses because it is not all digits.
    /// </summary>
    private const string Badge = "star_circle_", Line = "star_line_", Tiled = "star_circle_1_";
    private const string Star = "M0-46L14-17 46-12.5 23 10 28.5 42 0 27-28.5 42-23 10-46-12.5-14-17z";
    private const string PlumpStar = "M50 7L67 29 93 39 78 62 77 89 50 82 23 89 22 62 7 39 33 29z";

    private static readonly string[] colours = ["#b9b3c6", "#c9c6d8", "#6fcf62", "#58aaf4", "#b070ea", "#ffb638", "#ff6a5c"];
    /// <summary>Pale, so that the number can be read.</summary>
    private static readonly string[] badges = ["#f4f2fa", "#c4f5a4", "#b0e4ff", "#e6c8ff", "#ffe27a", "#ffb4a6"];

    /// <summary>What has no grade wears no mark.</summary>
    private static readonly FlatArt none = new LayeredArt();

    public static FlatArt? Make(string name)
    {
        // Tile numbers count from 0: tile 0 takes colour 1, tile 2 colour 3, and tile 5 or above
        // colour 6.
        if (DrawingBook.Number(name, Tiled) is { } tile) return Svg(30, 29, Stars(1, colours[Math.Clamp(tile + 1, 1, 6)], .29f), 30, 29);
        if (DrawingBook.Number(name, Line) is { } line) return line == 0 ? none : Svg(30 * line, 30, Stars(line, "#ffcf45", .29f), 30 * line, 30);
        if (DrawingBook.Number(name, Badge) is not { } grade) return null;
        if (grade == 0) return none;
        // Grade 1 takes the first colour. Grade 9 is held to the sixth, though the badge still
        // shows a 9.
        string colour = badges[Math.Clamp(grade, 1, badges.Length) - 1];
        // The stroke has the colour of the fill, so it plumps the star and rounds its points.
        var star = Svg(100, 100, $"""<path d="{PlumpStar}" fill="{colour}" stroke="{colour}" stroke-width="12" stroke-linejoin="round"/>""", 40, 40);
        var number = new TextArt($"{grade}") { Size = .56f, Colour = Palette.DeepPlum };
        return new LayeredArt(new(star), new(number, Y: .02f)) { Width = 40, Height = 40 };
    }

    /// <summary>
    /// Each star has a cell 30 wide, so three stand at x = 15, 45 and 75. At scale .29 a point
    /// reaches 46 × .29, about 13.3, and half the stroke adds 1.2, which stays inside the half cell
    /// of 15. The invariant culture keeps the decimal point in the scale, which SVG needs.
    /// </summary>
    private static string Stars(int count, string colour, float scale)
    {
        var text = new StringBuilder();
        for (int i = 0; i < count; i++)
            text.Append(CultureInfo.InvariantCulture, $"""
                <g transform="translate({i * 30 + 15} 15.5) scale({scale})">
                <path d="{Star}" fill="{colour}" stroke="{colour}" stroke-width="8" stroke-linejoin="round"/>
                <path d="M0-30L9-10-12-7z" fill="#fff" opacity=".7"/></g>
                """);
        return text.ToString();
    }

    /// <summary>
    /// The field the shapes are drawn on and the size shown are separate: a badge star is drawn on
    /// 100 × 100 and shown at 40 × 40.
    /// </summary>
    private static SvgArt Svg(int width, int height, string body, float shownWidth, float shownHeight) =>
        new($"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {width} {height}">{body}</svg>""")
        {
            Width = shownWidth, Height = shownHeight, Outline = Palette.Plum, OutlineWidth = 7, Shade = Palette.Plum.Fade(.25f),
        };
}
