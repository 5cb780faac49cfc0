/*
 * Fills the sprite book with the interface's pictures, so that screens can ask for them by name.
 * Register runs through Boxes, which describes each stretchable box as a name and its art, then
 * adds the drawn tail and two further names for buttons, and last calls the drawing book. Button
 * and Frame build the names of the boxes that come in series, and both the registering and the
 * screens have to go through them to meet at the same key. Colours come from Palette and
 * ToneColours.
 */
using Drumroad.Game.Ui.Framework.Style.Drawings;

namespace Drumroad.Game.Ui.Framework.Style;

/// <summary>The interface's pictures by name: the boxes made here and everything in Drawings/ and Icons/.</summary>
public static class Looks
{
    private const string Tail = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 32"><path d="M2 0H38L20 28z" fill="#fff1d8"/>
        <path d="M2 2L20 28 38 2" fill="none" stroke="#ddb889" stroke-width="3.5" stroke-linejoin="round"/></svg>
        """;

    private static bool isReady;

    /// <summary>Makes all names known; once is enough.</summary>
    public static void Register()
    {
        // The flag is set before the work, so a call that comes in during the registering returns
        // at once instead of starting over.
        if (isReady) return;
        isReady = true;
        foreach (var (name, look) in Boxes()) SpriteBook.Add(name, look);
        SpriteBook.Add("tail", new SvgArt(Tail));
        // The same art under a second name. Find sees the button only because the loop over Boxes
        // has already added it, so these two lines must stay below that loop.
        SpriteBook.Add("bt_orange", SpriteBook.Find(Button(Tone.Orange))!);
        SpriteBook.Add("bt_gray", SpriteBook.Find(Button(Tone.Grey))!);
        DrawingBook.Register();
    }

    /// <summary>
    /// The enum member's own name becomes part of the key: Tone.Orange gives "button_Orange".
    /// Renaming a member therefore renames its picture, and text that spells out the old key no
    /// longer finds it.
    /// </summary>
    public static string Button(Tone tone) => "button_" + tone;
    /// <summary>
    /// Clamped to the five frames that Boxes makes: 0 gives "frame_1" and 9 gives "frame_5", so no
    /// number leads to a missing picture.
    /// </summary>
    public static string Frame(int rarity) => "frame_" + Math.Clamp(rarity, 1, 5);

    /// <summary>
    /// An iterator: each box is made when the loop in Register asks for it. Names must differ from
    /// one another, as they are the keys of the book.
    /// </summary>
    private static IEnumerable<(string, BoxArt)> Boxes()
    {
        yield return ("window", new()
        {
            Radius = 44, Top = Palette.Cream, Bottom = Colour.Rgb(0xf6d9a8), Edge = Palette.Plum, EdgeWidth = 6,
            Rim = Colour.White, RimWidth = 5, Shadow = Palette.Shadow, Drop = 10,
        });
        yield return ("panel", new()
        {
            Radius = 32, Top = Palette.Cream, Bottom = Colour.Rgb(0xf3d09a), Edge = Palette.Plum, EdgeWidth = 5, Rim = Colour.White, RimWidth = 4,
            Lip = Colour.Rgb(0xcf9f68), LipHeight = 6, Shadow = Palette.Shadow, Drop = 6,
        });
        // A panel without a colour of its own, to be tinted.
        yield return ("plate", new()
        {
            Radius = 32, Top = Colour.White, Bottom = Colour.Rgb(0xe6e6e6), Edge = Palette.Plum, EdgeWidth = 5, Rim = Colour.White, RimWidth = 4,
            Lip = Colour.Rgb(0xb4b4b4), LipHeight = 6, Shadow = Palette.Shadow, Drop = 6,
        });
        yield return ("night", new() { Radius = 30, Top = Colour.Rgb(0x232a66), Bottom = Colour.Rgb(0x7a80c8), Edge = Palette.Plum, EdgeWidth = 5 });
        yield return ("card", new() { Radius = 22, Top = Colour.White, Bottom = Colour.Rgb(0xfff1d8), Edge = Colour.Rgb(0xddb889), EdgeWidth = 3.5f });
        yield return ("card_dark", new()
        {
            Radius = 22, Top = Colour.Rgb(0x75629a), Bottom = Colour.Rgb(0x54426f), Edge = Palette.Plum, EdgeWidth = 4,
            Rim = Colour.White.Fade(.25f), RimWidth = 2.5f,
        });
        yield return ("well", new()
        {
            Radius = 28, Top = Colour.Rgb(0xe0bf90), Bottom = Colour.Rgb(0xeacb9c), Edge = Palette.Plum, EdgeWidth = 5,
            Sunk = Colour.Rgb(0x8a5a3c, 110),
        });
        yield return ("well_light", new()
        {
            Radius = 22, Top = Colour.Rgb(0xf2dbb4), Bottom = Colour.Rgb(0xf8e6c6), Edge = Colour.Rgb(0xd9b483), EdgeWidth = 3.5f,
            Sunk = Colour.Rgb(0xb98a5c, 70),
        });
        yield return ("stage", new()
        {
            Radius = 30, Top = Colour.Rgb(0xaee6ff), Bottom = Colour.Rgb(0x8fd6a8), Edge = Palette.Plum, EdgeWidth = 5,
            Rim = Colour.White.Fade(.6f), RimWidth = 3,
        });
        yield return ("chip", new()
        {
            Radius = 40, Top = Colour.Rgb(0x54426f), Bottom = Colour.Rgb(0x6d5a8e), Edge = Palette.DeepPlum, EdgeWidth = 4, Sunk = Palette.DeepPlum.Fade(.55f),
            Shadow = Palette.Shadow, Drop = 5,
        });
        yield return ("reward_band", new()
        {
            Radius = 30, Top = Palette.Plum, Bottom = Palette.DeepPlum, Edge = Colour.Rgb(0xffd447), EdgeWidth = 4, Shadow = Palette.Shadow, Drop = 5,
        });
        yield return ("toast", new() { Radius = 30, Top = Palette.DeepPlum.Fade(.9f), Bottom = Palette.DeepPlum.Fade(.9f) });
        yield return ("sky", new() { Radius = 0, Top = Colour.Rgb(0xa6e2fa), Bottom = Colour.Rgb(0x5a9ee6) });
        // No colours are set here, so the user of the picture gives them by tinting, as the intro
        // does for its bars and its curtain.
        yield return ("solid", new() { Radius = 0 });
        yield return ("round", new() { Radius = 999 });
        // The fill is clear and the box hollow, so the yellow edge alone is seen and what lies
        // within stays visible.
        yield return ("select", new() { Radius = 30, Top = Colour.Clear, Bottom = Colour.Clear, Edge = Colour.Rgb(0xffe64d), EdgeWidth = 8, IsHollow = true });
        // Two more in radius and four more in edge width than "select", in plum instead of yellow.
        yield return ("select_edge", new() { Radius = 32, Edge = Palette.Plum, EdgeWidth = 12, IsHollow = true });
        yield return ("gauge", new()
        {
            Radius = 999, Top = Colour.Rgb(0x453350), Bottom = Colour.Rgb(0x66527a), Edge = Palette.DeepPlum, EdgeWidth = 4,
            Sunk = Palette.DeepPlum.Fade(.5f),
        });
        // White to grey without a hue, so that a tint decides the colour. It shares the radius of
        // "gauge", which keeps the ends of both alike.
        yield return ("gauge_fill", new() { Radius = 999, Top = Colour.White, Bottom = Colour.Rgb(0xcccccc), Rim = Colour.White.Fade(.8f), RimWidth = 2 });
        yield return ("knob", new()
        {
            Radius = 999, Top = Colour.White, Bottom = Colour.Rgb(0xe8dcc8), Edge = Palette.Plum, EdgeWidth = 5, Rim = Colour.White, RimWidth = 3, Gloss = .5f,
            Lip = Colour.Rgb(0xc4ae92), LipHeight = 5, Shadow = Palette.Shadow, Drop = 4,
        });
        yield return ("bg_tab2", new()
        {
            Radius = 22, Top = Palette.Cream, Bottom = Colour.Rgb(0xffe3b0), Edge = Palette.Plum, EdgeWidth = 5,
            Rim = Colour.White, RimWidth = 4, IsOpenBelow = true,
        });
        // Radius, edge and open foot are those of "bg_tab2", so a tab can change between the two
        // without changing its outline.
        yield return ("bg_tab3", new()
        {
            Radius = 22, Top = Colour.Rgb(0xd3bbe0), Bottom = Colour.Rgb(0xa58bc0), Edge = Palette.Plum, EdgeWidth = 5,
            Rim = Colour.White.Fade(.3f), RimWidth = 3, IsOpenBelow = true,
        });
        yield return ("bg_tab4", new() { Radius = 20, Top = Colour.Rgb(0xe9d9c2), Bottom = Colour.Rgb(0xd4bd9c), Edge = Palette.Plum, EdgeWidth = 4 });
        yield return ("ribbon", new()
        {
            Radius = 26, Top = Colour.Rgb(0xff9d74), Bottom = Colour.Rgb(0xe4553f), Edge = Palette.Plum, EdgeWidth = 6,
            Rim = Colour.Rgb(0xffd9b8, 170), RimWidth = 3, Gloss = .32f, Lip = Colour.Rgb(0xb23a36), LipHeight = 6, Shadow = Palette.Shadow, Drop = 6,
        });
        // A new tone gets its button here by itself, but in the colours of grey until
        // ToneColours.Of has a case for it.
        foreach (var tone in Enum.GetValues<Tone>())
        {
            var c = ToneColours.Of(tone);
            yield return (Button(tone), new()
            {
                Radius = 28, Top = c.Top, Bottom = c.Bottom, Edge = Palette.Plum, EdgeWidth = 5, Rim = Colour.White.Fade(.55f), RimWidth = 3,
                Gloss = .38f, Lip = c.Lip, LipHeight = 8, Shadow = Palette.Shadow, Drop = 6,
            });
        }
        // The same range, 1 to 5, to which Frame clamps. If one changes, the other has to follow,
        // or names arise that have no box.
        for (int rarity = 1; rarity <= 5; rarity++)
        {
            var (light, deep, dark) = Palette.Rarity(rarity);
            yield return (Frame(rarity), new()
            {
                Radius = 24, Top = light, Bottom = deep, Edge = Palette.Plum, EdgeWidth = 5, Rim = Colour.White.Fade(.75f), RimWidth = 4,
                Lip = dark, LipHeight = 6, Shadow = Palette.Shadow, Drop = 4,
            });
        }
        // Frame never gives this name, as it turns 0 into "frame_1"; an empty place has to ask for
        // it in full.
        yield return ("frame_empty", new()
        {
            Radius = 24, Top = Colour.Rgb(0xcfae80), Bottom = Colour.Rgb(0xdcbd90), Edge = Colour.Rgb(0xa97f56), EdgeWidth = 4,
            Sunk = Colour.Rgb(0x8a5a3c, 90),
        });
    }
}
