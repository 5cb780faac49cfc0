using SkiaSharp;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The one photo of the town that is kept; each takes the place of the one before.</summary>
public static class Photo
{
    private const int Width = 500;

    public static string Folder => Path.Combine(Folders.Data, "ScreenShot");
    public static string File => Path.Combine(Folder, "screenshot.png");

    public static Texture? Load() => Texture.Load(File);

    /// <summary>Keeps a frame, made small and without alpha. False when the disk refuses it.</summary>
    public static bool Save(Texture frame)
    {
        using var whole = frame.ToImage();
        using var small = new SKBitmap(Width, Math.Max(1, Width * frame.Height / frame.Width), SKColorType.Rgba8888, SKAlphaType.Opaque);
        using var canvas = new SKCanvas(small);
        canvas.Clear(SKColors.Black);
        canvas.DrawImage(whole, small.Info.Rect, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var png = small.Encode(SKEncodedImageFormat.Png, 100);
        return FMUtil.WriteFile(png.ToArray(), File);
    }
}
