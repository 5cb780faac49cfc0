/*
 * Makes three effects as SVG text on a field from -100 to 100, so that 0, 0 is the middle. Make
 * picks one by its whole name, in any case, and gives null for others. Unlike the other drawings
 * here, these are given no outline or shade.
 */
using System.Globalization;
using System.Text;

namespace Drumroad.Game.Ui.Framework.Style.Drawings;

/// <summary>Light behind what is won or ready: "rays" and "glow"; and "sparkle" before it.</summary>
internal static class Lights
{
    public static FlatArt? Make(string name) => name.ToUpperInvariant() switch
    {
        "RAYS" => new SvgArt(Rays(12, "#fff3a8")),
        "GLOW" => new SvgArt(Glow("#fff6c0")),
        "SPARKLE" => new SvgArt(Sparkle),
        _ => null,
    };

    /// <summary>
    /// The points reach 90 and half the stroke adds 6, so the star ends at 96, inside the field's
    /// edge of 100.
    /// </summary>
    private const string Sparkle = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="-100 -100 200 200">
        <path d="M0 -90Q12 -12 90 0Q12 12 0 90Q-12 12 -90 0Q-12 -12 0 -90z" fill="#fff" stroke="#ffd447" stroke-width="12" stroke-linejoin="round"/></svg>
        """;

    /// <summary>Beams around a centre that fade outward.</summary>
    private static string Rays(int count, string colour)
    {
        var beams = new StringBuilder();
        // With 12 beams this is 100 × sin(7.5°), about 13, so each beam spans some 15° of its 30°
        // step and the gaps are about as wide.
        float half = 100 * MathF.Sin(MathF.PI / count / 2);
        for (int i = 0; i < count; i++)
            beams.Append(CultureInfo.InvariantCulture, $"""<path d="M0 0L-{half:0.##} -100H{half:0.##}z" transform="rotate({360f / count * i})"/>""");
        // The gradient is measured from the field's centre, not from each beam's own box, so all
        // beams fade alike however they are turned: nearly solid up to 45, gone at 100.
        return $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="-100 -100 200 200">
            <defs><radialGradient id="g" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="100">
            <stop offset=".45" stop-color="{colour}" stop-opacity=".95"/><stop offset="1" stop-color="{colour}" stop-opacity="0"/>
            </radialGradient></defs>
            <g fill="url(#g)">{beams}</g></svg>
            """;
    }

    /// <summary>
    /// Full colour at the middle falls to .6 at 35 and to nothing at 100, just where the circle
    /// ends, so no rim shows.
    /// </summary>
    private static string Glow(string colour) => $"""
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="-100 -100 200 200">
        <defs><radialGradient id="g" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="100">
        <stop offset="0" stop-color="{colour}"/><stop offset=".35" stop-color="{colour}" stop-opacity=".6"/>
        <stop offset="1" stop-color="{colour}" stop-opacity="0"/></radialGradient></defs>
        <circle r="100" fill="url(#g)"/></svg>
        """;
}
