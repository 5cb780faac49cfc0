using SkiaSharp;
using Svg.Skia;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A drawing kept as SVG text. An outline follows its silhouette, so that all icons have the same one.</summary>
public sealed class SvgArt : FlatArt
{
    private readonly Lazy<SKPicture?> drawing;

    /// <summary>Readies the reader beside the game; its first drawing would otherwise hold up a frame for long.</summary>
    public static void WarmUp() => Task.Run(() => new SKSvg().FromSvg("""<svg xmlns="http://www.w3.org/2000/svg"><path d="M0 0h1v1z" fill="#fff"/></svg>"""));

    public SvgArt(string svg) => drawing = new(() => new SKSvg().FromSvg(svg));

    public Colour Outline { get; init; }
    /// <summary>In hundredths of the picture's height; large pictures have no more than the thickest.</summary>
    public float OutlineWidth { get; init; } = 5;
    /// <summary>Light from above and this colour from below, laid softly over the drawing.</summary>
    public Colour Shade { get; init; }

    internal override bool IsSlow => true;

    internal override void Paint(SKCanvas canvas, float width, float height)
    {
        if (drawing.Value is not { CullRect: { Width: > 0, Height: > 0 } frame } picture) return;
        float reach = Outline.A > 0 ? MathF.Min(MathF.Min(width, height) * OutlineWidth / 100, Silhouette.Thickest) : 0;
        float scale = MathF.Min((width - 2 * reach) / frame.Width, (height - 2 * reach) / frame.Height);
        float left = (width - frame.Width * scale) / 2 - frame.Left * scale, top = (height - frame.Height * scale) / 2 - frame.Top * scale;
        var place = SKMatrix.CreateScaleTranslation(scale, scale, left, top);
        if (reach > 0) Silhouette.Draw(canvas, width, height, reach, Outline.ToSkia(), c => c.DrawPicture(picture, in place));
        canvas.SaveLayer();
        canvas.DrawPicture(picture, in place);
        if (Shade.A > 0) Light(canvas, height);
        canvas.Restore();
    }

    private void Light(SKCanvas canvas, float height)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, height),
            [SKColors.White.WithAlpha(Shade.A), SKColors.White.WithAlpha(0), Shade.Fade(0).ToSkia(), Shade.ToSkia()], [0, .4f, .5f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(paint);
    }
}

internal static class SkiaColours
{
    public static SKColor ToSkia(this Colour c) => new(c.R, c.G, c.B, c.A);
}
