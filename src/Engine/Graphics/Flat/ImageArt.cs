using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A texture as a picture: portraits and icons that were rendered from models.</summary>
public sealed class ImageArt : FlatArt
{
    private readonly SKImage image;

    public ImageArt(Texture texture)
    {
        (Width, Height) = (texture.Width, texture.Height);
        image = texture.ToImage();
    }

    private ImageArt(SKImage kept) => (image, Width, Height) = (kept, kept.Width, kept.Height);

    /// <summary>Keeps a PNG packed until it is drawn; null for what is no picture.</summary>
    public static ImageArt? Read(byte[] png, Colour outline) => SKImage.FromEncodedData(png) is { } kept ? new(kept) { Outline = outline } : null;

    public Colour Outline { get; init; }
    /// <summary>In hundredths of the picture's height.</summary>
    public float OutlineWidth { get; init; } = 3.5f;

    internal override bool IsSlow => true;

    internal override void Paint(SKCanvas canvas, float width, float height)
    {
        float reach = Outline.A > 0 ? MathF.Min(MathF.Min(width, height) * OutlineWidth / 100, Silhouette.Thickest) : 0;
        if (reach > 0) Silhouette.Draw(canvas, width, height, reach, Outline.ToSkia(), c => Draw(c, width, height, reach));
        Draw(canvas, width, height, reach);
    }

    private void Draw(SKCanvas canvas, float width, float height, float border)
    {
        var inside = new SKRect(border, border, width - border, height - border);
        canvas.DrawImage(image, inside, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), null);
    }
}
