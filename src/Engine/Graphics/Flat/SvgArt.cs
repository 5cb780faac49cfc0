using SkiaSharp;
using Svg.Skia;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A drawing kept as SVG text. An outline follows its silhouette, so that all icons have the same one.</summary>
public sealed class SvgArt : Art
{
    private readonly Lazy<SKPicture?> drawing;

    public SvgArt(string svg) => drawing = new(() => new SKSvg().FromSvg(svg));

    public Modelling.Colour Outline { get; init; }
    /// <summary>In hundredths of the picture's height.</summary>
    public float OutlineWidth { get; init; } = 5;

    internal override void Paint(SKCanvas canvas, float width, float height)
    {
        if (drawing.Value is not { CullRect: { Width: > 0, Height: > 0 } frame } picture) return;
        float reach = Outline.A > 0 ? MathF.Min(width, height) * OutlineWidth / 100 : 0;
        float scale = MathF.Min((width - 2 * reach) / frame.Width, (height - 2 * reach) / frame.Height);
        var place = SKMatrix.CreateScaleTranslation(scale, scale, (width - frame.Width * scale) / 2 - frame.Left * scale, (height - frame.Height * scale) / 2 - frame.Top * scale);
        if (reach > 0) Silhouette.Draw(canvas, width, height, reach, Outline.ToSkia(), c => c.DrawPicture(picture, in place));
        canvas.DrawPicture(picture, in place);
    }
}

internal static class SkiaColours
{
    public static SKColor ToSkia(this Modelling.Colour c) => new(c.R, c.G, c.B, c.A);
}
