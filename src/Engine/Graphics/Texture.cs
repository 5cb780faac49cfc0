using System.Runtime.InteropServices;
using Drumroad.Basics.Storage;
using SkiaSharp;

namespace Drumroad.Engine.Graphics;

/// <summary>
/// A picture in memory, four bytes a pixel from the top left; it reaches the graphics card when it is first drawn.
/// Colours are multiplied by their alpha, so that no dark seams appear where the card blends neighbouring points.
/// </summary>
public sealed class Texture(int width, int height, byte[] pixels)
{
    public int Width => width;
    public int Height => height;
    public byte[] Pixels { get; private set; } = pixels;
    public bool Repeats { get; init; }
    /// <summary>Nobody but the card needs the pixels: they go once it has them.</summary>
    public bool IsForCard { get; init; }

    /// <summary>It is never seen smaller than it is, and so needs no small copies on the card.</summary>
    public bool IsNeverShrunk { get; set; }

    /// <summary>Takes over what was drawn on a bitmap.</summary>
    public static Texture From(SKBitmap bitmap, bool repeats = false, bool forCard = false)
    {
        var info = new SKImageInfo(bitmap.Width, bitmap.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new byte[info.BytesSize];
        var pinned = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        using (var map = bitmap.PeekPixels()) map.ReadPixels(info, pinned.AddrOfPinnedObject(), info.RowBytes);
        pinned.Free();
        return new(info.Width, info.Height, pixels) { Repeats = repeats, IsForCard = forCard };
    }

    /// <summary>Reads a PNG, or answers null where there is none or it is damaged or cannot be read.</summary>
    public static Texture? Load(string file) => FMUtil.ReadFile(file) is { } png ? Read(png) : null;

    /// <summary>Null for what is no picture.</summary>
    public static Texture? Read(byte[] png)
    {
        using var codec = SKCodec.Create(new SKMemoryStream(png));
        if (codec is null) return null;
        // The plain decoder would pass a file that was cut short.
        using var bitmap = new SKBitmap(new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        return codec.GetPixels(bitmap.Info, bitmap.GetPixels()) == SKCodecResult.Success ? From(bitmap) : null;
    }

    internal void Arrive()
    {
        if (IsForCard) Pixels = [];
    }

    public SKImage ToImage() => SKImage.FromPixelCopy(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul), Pixels);

    public byte[] ToPng()
    {
        using var image = ToImage();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    /// <summary>Writes the picture as PNG, whole or not at all, with its folder.</summary>
    public void Save(string file) => Disk.Replace(file, ToPng(), canBeMadeAgain: true);
}
