/*
 * Draws the title's pictures with Skia, each on a clear bitmap that Paint makes and turns into a
 * texture. Letter, Drum and Stick hand Paint what to draw, in units of a square of 220. They all
 * work from back to front: a wide dark shape first, then narrower ones over it, so that what stays
 * uncovered becomes the rim. Changing the order of the strokes would hide the inner ones.
 */
using SkiaSharp;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>Paints the letters of the game's name. A letter is a way with a width: those of the second word are roads.</summary>
internal static class LogoPainter
{
    /// <summary>Units of the canvas that a letter's picture takes up; it is painted in twice the size.</summary>
    public const float Size = 220;
    private const float Scale = 2, Middle = Size / 2;
    private const float Thick = 38;

    /// <summary>The middle lines of the letters, in a box of 100 × 120.</summary>
    private static readonly Dictionary<char, string> ways = new()
    {
        ['D'] = "M18 14 V106 H34 C108 106 108 14 34 14 H18",
        ['R'] = "M18 106 V14 H44 C90 14 90 66 44 66 H20 M46 66 L82 106",
        ['U'] = "M16 14 V62 C16 122 84 122 84 62 V14",
        ['M'] = "M8 106 L18 16 L50 74 L82 16 L92 106",
        ['A'] = "M8 106 L50 12 L92 106 M28 78 H72",
    };

    /// <summary>
    /// Knows the five letters in ways and throws for others; the O comes from Drum.
    /// </summary>
    public static Texture Letter(char letter, bool isRoad)
    {
        using var way = SKPath.ParseSvgPathData(ways[letter]);
        // Brings the middle of the letter's box, 50 and 60, to the middle of the picture, 110 and
        // 110.
        way.Transform(SKMatrix.CreateTranslation(Middle - 50, Middle - 60));
        return Paint(canvas =>
        {
            var (top, bottom, side) = isRoad ? (0xffff9a7a, 0xffe8484e, 0xff9c2440) : (0xfffff08a, 0xffffa02e, 0xffc85a1e);
            // Widths of 68, 51 and 38 leave a plum rim of 8.5 on each side and a cream one of 6.5.
            // The first stroke lies 9 lower and shows as a shadow.
            Stroke(canvas, way, Thick + 30, 0xff3a2440, dy: 9);
            Stroke(canvas, way, Thick + 30, 0xff4a2f4f);
            Stroke(canvas, way, Thick + 13, 0xfffffaf0);
            Stroke(canvas, way, Thick, side);
            // The face is 3 narrower than the side colour and raised by 4, so under a level stroke
            // 5.5 of the side is left to see and the letter looks thick.
            using var face = Pen(Thick - 3);
            // Measured on the picture and not on the letter, so letters side by side change colour
            // at the same height.
            face.Shader = SKShader.CreateLinearGradient(new(0, Middle - 76), new(0, Middle + 64), [new((uint)top), new((uint)bottom)], SKShaderTileMode.Clamp);
            canvas.Save();
            canvas.Translate(0, -4);
            canvas.DrawPath(way, face);
            canvas.Restore();
            if (isRoad) Marks(canvas, way);
            else Gloss(canvas, way);
        });
    }

    /// <summary>The letter O: a drum seen from before its skin.</summary>
    public static Texture Drum() => Paint(canvas =>
    {
        // From 80 to 71.5 leaves the same plum rim of 8.5 that the letters have.
        Disc(canvas, 80, 0xff3a2440, dy: 9);
        Disc(canvas, 80, 0xff4a2f4f);
        Disc(canvas, 71.5f, 0xfffffaf0);
        Disc(canvas, 66, 0xff9c2440);
        var red = SKShader.CreateLinearGradient(new(0, Middle - 66), new(0, Middle + 66), [new(0xffff9a7a), new(0xffe8484e)], SKShaderTileMode.Clamp);
        using var hoop = new SKPaint { IsAntialias = true, Shader = red };
        canvas.DrawCircle(Middle, Middle - 3, 64, hoop);
        for (int i = 0; i < 10; i++)
        {
            // The half step sets the ten pegs 18 degrees off the upright, 36 apart. At 54 from the
            // middle, with a radius of 5.5, they fit between the inner disc of 46 and the hoop's
            // edge at 64.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 10);
            using var peg = new SKPaint { IsAntialias = true, Color = new(0xffffd75a) };
            canvas.DrawCircle(Middle + sin * 54, Middle - 3 + cos * 54, 5.5f, peg);
        }
        Disc(canvas, 46, 0xff8a2a3c, dy: -3);
        Disc(canvas, 43.5f, 0xffffcf4a, dy: -3);
        var cream = SKShader.CreateRadialGradient(new(Middle - 10, Middle - 16), 56, [new(0xfffffdf4), new(0xfff6dcb0)], SKShaderTileMode.Clamp);
        using var skin = new SKPaint { IsAntialias = true, Shader = cream };
        canvas.DrawCircle(Middle, Middle - 3, 38, skin);
    });

    /// <summary>A drumstick, its head up.</summary>
    public static Texture Stick() => Paint(canvas =>
    {
        using var shaft = SKPath.ParseSvgPathData("M110 206 L110 46");
        using var head = SKPath.ParseSvgPathData("M110 30 C98 30 97 52 110 56 C123 52 122 30 110 30 Z");
        // Both outlines come before both fills, so no dark line crosses the place where shaft and
        // head meet. Each is 12 wider than its fill, a rim of 6.
        Stroke(canvas, shaft, 25, 0xff4a2f4f);
        Stroke(canvas, head, 20, 0xff4a2f4f);
        Stroke(canvas, shaft, 13, 0xffd8904a);
        using var light = SKPath.ParseSvgPathData("M107 204 L107 60");
        Stroke(canvas, light, 4, 0xfff4bc78);
        Stroke(canvas, head, 8, 0xffffe0a8);
        // The strokes colour just the head's outline; its inside has to be filled as well.
        using var fill = new SKPaint { IsAntialias = true, Color = new(0xffffe0a8) };
        canvas.DrawPath(head, fill);
    });

    private static Texture Paint(Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(new SKImageInfo((int)(Size * Scale), (int)(Size * Scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        // The bitmap is 440 pixels wide, and this lets the callers go on counting in 220 units.
        canvas.Scale(Scale);
        draw(canvas);
        return Texture.From(bitmap);
    }

    private static void Stroke(SKCanvas canvas, SKPath way, float width, uint colour, float dy = 0)
    {
        using var pen = Pen(width);
        pen.Color = new(colour);
        // Save and Restore keep the shift from carrying over to the next stroke.
        canvas.Save();
        canvas.Translate(0, dy);
        canvas.DrawPath(way, pen);
        canvas.Restore();
    }

    private static void Disc(SKCanvas canvas, float radius, uint colour, float dy = 0)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = new(colour) };
        canvas.DrawCircle(Middle, Middle + dy, radius, paint);
    }

    /// <summary>The dashes along the middle of a road.</summary>
    private static void Marks(SKCanvas canvas, SKPath way)
    {
        using var pen = Pen(5.5f);
        pen.Color = new(0xfffff0d0);
        // Round caps add 2.75 to both ends, so dashes of 15 look 20.5 long with gaps of 9.5. The
        // phase of 4 shortens the first dash.
        pen.PathEffect = SKPathEffect.CreateDash([15, 15], 4);
        canvas.Save();
        canvas.Translate(0, -4);
        canvas.DrawPath(way, pen);
        canvas.Restore();
    }

    private static void Gloss(SKCanvas canvas, SKPath way)
    {
        using var pen = Pen(6);
        pen.Color = new(0xd0ffffff);
        canvas.Save();
        // Clipped before the shift, so the limit stays at a height of 80 and the shine lies on the
        // letter's upper part alone.
        canvas.ClipRect(new(0, 0, Size, Middle - 30));
        canvas.Translate(-8, -11);
        canvas.DrawPath(way, pen);
        canvas.Restore();
    }

    /// <summary>
    /// The caller owns the pen and has to dispose of it.
    /// </summary>
    private static SKPaint Pen(float width) =>
        new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
}
