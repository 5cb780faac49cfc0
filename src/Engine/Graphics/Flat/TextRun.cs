/*
 * Splits text into stretches that one font can draw, then measures and paints each. Of picks a
 * font for each character and closes a run where the choice changes. The constructor shapes the
 * letters if Shaper calls for it and keeps their width at size 1, which Draw scales to the size
 * asked.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Letters of one font, measured once and drawn in any size.</summary>
internal sealed class TextRun
{
    /// <summary>Lighter fonts are thickened, to stand beside the game's own.</summary>
    private const int LeastWeight = 600;
    private const float MeasuredSize = 64;

    private readonly string text;
    private readonly SKTypeface face;
    private readonly Shaped? shaped;

    private TextRun(string text, SKTypeface face)
    {
        (this.text, this.face) = (text, face);
        shaped = Shaper.IsNeeded(text) ? Shaper.Shape(text, face) : null;
        using var font = Font(MeasuredSize);
        // Measured at 64 and divided by it: letters 96 wide there give 1.5, thus 30 at size 20. A
        // shaped width is already in that unit.
        Width = shaped?.Width ?? font.MeasureText(text) / MeasuredSize;
    }

    /// <summary>In heights of the letters.</summary>
    public float Width { get; }

    /// <summary>Cuts a text where its font changes.</summary>
    public static List<TextRun> Of(string text, Writing preferred)
    {
        // Pure ASCII is one run, even when empty; other text gives none if all of it is invisible.
        if (Ascii.IsValid(text)) return [new(text, Fonts.Main)];
        var runs = new List<TextRun>();
        var letters = new StringBuilder();
        var face = Fonts.Main;
        foreach (var written in text.EnumerateRunes())
        {
            // Skipped before a font is chosen, so that a joiner or variation selector cannot cut a
            // run.
            if (IsInvisible(written)) continue;
            var rune = Plain(written);
            // A space or mark keeps the current font if that has it, so a mark stays in the run of
            // its letter.
            bool stays = (rune.Value == ' ' || Letters.IsMark(rune.Value)) && Fonts.Has(face, rune.Value);
            var wanted = stays ? face : Fonts.For(rune.Value, preferred);
            if (wanted is null) (rune, wanted) = (StandIn(rune), Fonts.Main);
            // Cut comes before the new face is stored, since it builds the run with the old one.
            if (wanted != face) Cut();
            face = wanted;
            letters.Append(rune.ToString());
        }
        Cut();
        return runs;

        void Cut()
        {
            if (letters.Length > 0) runs.Add(new(letters.ToString(), face));
            letters.Clear();
        }
    }

    public void Draw(SKCanvas canvas, float x, float baseline, float size, SKPaint paint)
    {
        using var font = Font(size);
        if (shaped is null)
        {
            canvas.DrawText(text, x, baseline, SKTextAlign.Left, font, paint);
            return;
        }
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun(shaped.Glyphs, font, [.. shaped.Places.Select(place => new SKPoint(place.X * size, place.Y * size))]);
        using var blob = builder.Build();
        canvas.DrawText(blob, x, baseline, paint);
    }

    private static bool IsInvisible(Rune rune) => Rune.GetUnicodeCategory(rune) == UnicodeCategory.Format || rune.Value is >= 0xfe00 and <= 0xfe0f;

    /// <summary>The game's font lacks the narrow space and the hyphen that never break.</summary>
    private static Rune Plain(Rune rune) => rune.Value switch { 0x202f => new('\u2009'), 0x2011 => new('-'), _ => rune };

    /// <summary>For a character that no font has.</summary>
    private static Rune StandIn(Rune rune) => new(rune.Value switch { '→' => '»', '₩' => 'W', _ => '?' });

    private SKFont Font(float size) =>
        new(face, size) { Subpixel = true, Hinting = SKFontHinting.None, LinearMetrics = true, Embolden = face.FontWeight < LeastWeight };
}
