/*
 * Defines the battle's pictures in code and enters them in SpriteBook under names that other
 * screens ask for, as FighterPortrait does with "hud_disc" and "hud_ring". Register is the way in
 * and has to run before those names are used. It mixes plain boxes with SVG text, and leaves the
 * discs, the helmeted heads and the striped band to Disc, Head and Stripes.
 */
using System.Globalization;
using System.Text;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>Pictures that only battles and their results show.</summary>
internal static class HudArt
{
    /// <summary>
    /// Makes a second Register return at once, so that no name is added twice.
    /// </summary>
    private static bool isReady;

    public static void Register()
    {
        if (isReady) return;
        isReady = true;
        SpriteBook.Add("hud_disc", Disc(0xbfeaff, 0x6fb4ee));
        SpriteBook.Add("hud_disc_enemy", Disc(0xffd0b8, 0xe07a68));
        // White, so that a tint gives the colour: FighterPortrait turns it blue while charging and
        // yellow when ready.
        SpriteBook.Add("hud_ring", new BoxArt { Radius = 999, Edge = Colour.White, EdgeWidth = 8, IsHollow = true });
        SpriteBook.Add("hud_pointer", new BoxArt { Radius = 7, Top = Colour.White, Bottom = Colour.Rgb(0xffe9c0), Edge = Palette.Plum, EdgeWidth = 4 });
        SpriteBook.Add("hud_edge", new BoxArt { Radius = 0, Top = Colour.White, Bottom = Colour.White.Fade(0) });
        SpriteBook.Add("hud_bubble", new BoxArt
        {
            Radius = 30, Top = Colour.White, Bottom = Colour.Rgb(0xfff4dc), Edge = Palette.Plum, EdgeWidth = 5, Shadow = Palette.Shadow, Drop = 5,
        });
        // Filled with the bubble's bottom colour and outlined on its two slanted sides only, so
        // that the open top can join the bubble without a line between them.
        SpriteBook.Add("hud_tail", new SvgArt("""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 32">
            <path d="M4 0H36L20 28z" fill="#fff4dc"/>
            <path d="M4 5L20 28 36 5" fill="none" stroke="#4a2f4f" stroke-width="5" stroke-linejoin="round"/></svg>
            """));
        SpriteBook.Add("head_allies", Head("#6fb4ff", "#d8ecff"));
        SpriteBook.Add("head_enemies", Head("#ff9a3c", "#ffe0a8"));
        SpriteBook.Add("hud_band", new SvgArt(Stripes()) { Width = 800, Height = 24 });
    }

    /// <summary>
    /// The two sides differ only in the colours passed in; a change to the edge, rim or shadow
    /// reaches both discs.
    /// </summary>
    private static BoxArt Disc(int top, int bottom) => new()
    {
        Radius = 999, Top = Colour.Rgb(top), Bottom = Colour.Rgb(bottom), Edge = Palette.Plum, EdgeWidth = 14,
        Rim = Colour.White.Fade(.5f), RimWidth = 2, Shadow = Palette.Shadow, Drop = 5,
    };

    /// <summary>Few and bold shapes: it is shown small.</summary>
    private static SvgArt Head(string helmet, string crest) => new($"""
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><g stroke="#4a2f4f" stroke-width="7" stroke-linejoin="round">
        <circle cx="50" cy="56" r="39" fill="#ffe2c4"/><path d="M10 62C6 28 26 13 50 13s44 15 40 49L78 48H22z" fill="{helmet}"/>
        <rect x="41" y="4" width="18" height="44" rx="8" fill="{crest}"/></g>
        <g fill="#4a2f4f"><ellipse cx="35" cy="68" rx="6" ry="8"/><ellipse cx="65" cy="68" rx="6" ry="8"/></g></svg>
        """);

    private static string Stripes()
    {
        var stripes = new StringBuilder();
        // Each stripe is 40 wide, leans by 24 and repeats every 80. The width of 800 holds exactly
        // ten repeats, so copies of the band laid end to end continue the pattern. Stripes from x
        // = -80, 800 and 880 fall outside the view. The invariant culture keeps the minus sign in
        // the form that SVG reads.
        for (int x = -80; x < 900; x += 80) stripes.Append(CultureInfo.InvariantCulture, $"""<path d="M{x} 24L{x + 24} 0h40l-24 24z"/>""");
        return $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 24">
            <path fill="#ffcf3a" d="M0 0h800v24H0z"/><g fill="#4a2f4f">{stripes}</g></svg>
            """;
    }
}
