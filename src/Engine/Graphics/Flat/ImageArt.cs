using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A texture as a picture: portraits and icons that were rendered from models.</summary>
public sealed class ImageArt : FlatArt
{
    private readonly SKImage image;

    public ImageArt(Texture texture)
    {
        (Width, Height) = (texture.Width, texture.Height);
        var info = new SKImageInfo(texture.Width, texture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        image = SKImage.FromPixelCopy(info, texture.Pixels);
    }

    internal override void Paint(SKCanvas canvas, float width, float height) =>
        canvas.DrawImage(image, SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), null);
}
