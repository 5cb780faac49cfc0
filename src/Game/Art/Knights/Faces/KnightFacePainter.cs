/*
 * Paints a face onto a transparent picture and turns it into a texture. Draw asks Expression for
 * the features of the mood and calls the painters from the lowest layer to the highest, since each
 * one simply covers what is already there. The painters work in a fixed 512-unit square, whatever
 * the size of the bitmap. The small helpers at the end make paints, which the caller must dispose,
 * and colours.
 */
using SkiaSharp;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Faces;

/// <summary>Draws faces that are laid over the front of the head. Seen from the front, the figure's right eye is on the left.</summary>
internal static partial class KnightFacePainter
{
    public const int Size = 512;
    /// <summary>
    /// The eyes lie at x 138 and 374, as EyeX counts from the middle; the Y values count down from
    /// the top edge.
    /// </summary>
    private const float Middle = Size / 2, EyeY = 300, EyeX = 118, EyeW = 58, EyeH = 78, MouthY = 408;
    private static readonly SKColor Ink = new(58, 32, 48);

    public static Texture Draw(FaceStyle style, Mood mood, Look look, float shut, int pixels)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(pixels, pixels, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        // From here on, units are 512ths of the picture: 256 pixels give a scale of .5. The cast
        // comes before the division, which would otherwise give 0 for fewer than 512 pixels.
        canvas.Scale((float)pixels / Size);
        var face = Expression.Of(mood);
        Blush(canvas, style, face.Blush);
        // A mask hides nose and mouth, so neither is drawn. As 0 means no mask, black cannot be a
        // mask colour.
        if (style.Mask != 0) Mask(canvas, style.Mask);
        else
        {
            Nose(canvas, style);
            DrawMouth(canvas, face.Mouth);
        }
        Marks(canvas, style);
        // Eyes cover marks that reach them, such as the scar, and the patch must then cover its
        // eye.
        foreach (int side in BothSides) EyeAndBrow(canvas, style, face, look, shut, side);
        if (style.Mark == Mark.Eyepatch) Patch(canvas);
        if (face.HasTear) Drop(canvas, Middle + EyeX + 34, EyeY + 96, 13);
        if (face.HasSweat) Drop(canvas, Middle + EyeX + 84, EyeY - 16, 15);
        return Texture.From(bitmap, forCard: true);
    }

    private static void Nose(SKCanvas canvas, FaceStyle style)
    {
        using var paint = Fill(Mix(Colour(style.Skin), new(214, 92, 84), .42f));
        canvas.DrawOval(Middle, MouthY - 46, 9, 5.5f, paint);
    }

    private static void Blush(SKCanvas canvas, FaceStyle style, float strength)
    {
        const float radius = 46;
        // Strength 1 gives alpha 126 with the 1.2 factor and 94 with .9. The limit of 255 is
        // applied before the cast, which could not hold more.
        byte alpha = (byte)Math.Min(255, 105 * strength * (style.IsFemale ? 1.2f : .9f));
        var rouge = new SKColor(255, 104, 108);
        SKColor[] fading = [rouge.WithAlpha(alpha), rouge.WithAlpha((byte)(alpha * .8f)), rouge.WithAlpha(0)];
        using var paint = Fill(SKShader.CreateRadialGradient(default, radius, fading, [0, .55f, 1], SKShaderTileMode.Clamp));
        foreach (int side in BothSides)
        {
            canvas.Save();
            // The gradient is centred on the origin, so the canvas is moved to each cheek and one
            // shader serves both. Moving before scaling keeps the .60 from shrinking the cheek's
            // own height.
            canvas.Translate(Middle + side * 158, EyeY + 88);
            canvas.Scale(1, .60f);
            canvas.DrawCircle(0, 0, radius, paint);
            canvas.Restore();
        }
    }

    private static void Drop(SKCanvas canvas, float x, float y, float size)
    {
        using var path = new SKPathBuilder();
        // The tip stands 1.7 sizes above the centre and the foot one size below: 22.1 and 13 for
        // the tear.
        path.MoveTo(x, y - size * 1.7f);
        path.CubicTo(x + size * 1.3f, y, x + size, y + size, x, y + size);
        path.CubicTo(x - size, y + size, x - size * 1.3f, y, x, y - size * 1.7f);
        path.Close();
        using var water = Fill(new SKColor(140, 212, 255));
        canvas.DrawPath(path.Snapshot(), water);
        using var rim = Pen(3.5f, new(66, 130, 200));
        canvas.DrawPath(path.Snapshot(), rim);
    }

    private static SKPaint Fill(SKColor colour) => new() { IsAntialias = true, Color = colour };

    private static SKPaint Fill(SKShader shader) => new() { IsAntialias = true, Shader = shader };

    private static SKPaint Pen(float width, SKColor colour) => new()
    {
        IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round, Color = colour,
    };

    /// <summary>
    /// Takes 0xRRGGBB and gives an opaque colour: 0xff6840 becomes 255, 104, 64.
    /// </summary>
    private static SKColor Colour(int rgb) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);

    /// <summary>
    /// Expects t from 0 (all a) to 1 (all b) and drops fractions; the result is opaque whatever the
    /// alpha of a and b.
    /// </summary>
    private static SKColor Mix(SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t), (byte)(a.Blue + (b.Blue - a.Blue) * t));
}
