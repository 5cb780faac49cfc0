/*
 * Makes flat marks for the road and draws the two pictures they can show. Marks built by Make
 * share one static material, so Show, by swapping its texture, changes the marks already there as
 * well as later ones. Each picture is drawn on first use and kept, so switching back and forth
 * draws nothing again.
 */
using SkiaSharp;

namespace Drumroad.Game.Art.Effects;

/// <summary>The mark on the road where a monster's shot will land. All share one material, so that the player's choice changes them at once.</summary>
public static class GroundMark
{
    private const int Side = 128;
    private static readonly Material material = new() { Shade = Shade.Glow, Cover = 1, HasOutline = false, CastsShadow = false, IsTwoSided = true };
    private static Texture? aim, shadow;

    /// <summary>Shows an aiming mark, or a plain shadow.</summary>
    public static void Show(bool aims) => material.Texture = aims ? aim ??= Draw(Aim) : shadow ??= Draw(Shadow);

    /// <summary>A mark of radius 1 that lies across its object's up.</summary>
    public static SceneObject Make(SceneObject? parent = null)
    {
        // Picks the aim only if Show has not run yet; after that the current choice stands.
        if (material.Texture is null) Show(true);
        var mark = new SceneObject("mark", parent);
        mark.Add(new MeshRenderer { Mesh = Square, Material = material });
        return mark;
    }

    /// <summary>
    /// Two units wide, so that an object's scale is the mark's radius; the pictures reach 61.5 and
    /// 62 of their 64 pixels of half width.
    /// </summary>
    internal static readonly MeshData Square = new()
    {
        Points = [new(-1, 0, -1), new(-1, 0, 1), new(1, 0, 1), new(1, 0, -1)],
        Normals = [new(0, 1, 0), new(0, 1, 0), new(0, 1, 0), new(0, 1, 0)],
        Colours = [Colour.White, Colour.White, Colour.White, Colour.White],
        Uvs = [new(0, 1), new(0, 0), new(1, 0), new(1, 1)],
        Triangles = [0, 1, 2, 0, 2, 3],
    };

    private static Texture Draw(Action<SKCanvas, SKPaint> shape)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true };
        canvas.Translate(Side / 2f, Side / 2f);
        shape(canvas, paint);
        return Texture.From(bitmap);
    }

    private static void Aim(SKCanvas canvas, SKPaint paint)
    {
        paint.Color = Ink(Hues.Danger.Main).WithAlpha(90);
        canvas.DrawCircle(0, 0, 54, paint);
        (paint.Style, paint.StrokeCap) = (SKPaintStyle.Stroke, SKStrokeCap.Round);
        // Dark and wide first, bright and narrow on top: 15 against 9 leaves a dark edge of 3 on
        // either side. Four quarter turns bring the canvas back round for the second pass.
        foreach (var (width, colour) in new[] { (15f, Ink(Hues.Danger.Deep).WithAlpha(200)), (9f, Ink(Hues.Danger.Main)) })
        {
            (paint.StrokeWidth, paint.Color) = (width, colour);
            canvas.DrawCircle(0, 0, 54, paint);
            for (int i = 0; i < 4; i++)
            {
                canvas.DrawLine(0, -44, 0, -26, paint);
                canvas.RotateDegrees(90);
            }
        }
        (paint.Style, paint.Color) = (SKPaintStyle.Fill, Ink(Hues.Danger.Main));
        canvas.DrawCircle(0, 0, 8, paint);
    }

    /// <summary>
    /// Drops the colour's own alpha; callers set the cover with WithAlpha.
    /// </summary>
    private static SKColor Ink(Colour colour) => new(colour.R, colour.G, colour.B);

    private static void Shadow(SKCanvas canvas, SKPaint paint)
    {
        var violet = new SKColor(0x3a, 0x20, 0x58);
        SKColor[] fading = [violet.WithAlpha(170), violet.WithAlpha(130), violet.WithAlpha(0)];
        // The last stop is the same violet without cover, so the edge fades without a change of
        // hue.
        using var soft = SKShader.CreateRadialGradient(default, 62, fading, [0, 0.55f, 1], SKShaderTileMode.Clamp);
        paint.Shader = soft;
        canvas.DrawCircle(0, 0, 62, paint);
    }
}
