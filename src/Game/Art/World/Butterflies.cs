using SkiaSharp;

namespace Drumroad.Game.Art.World;

/// <summary>A few of them over the flowers beside the road.</summary>
internal static class Butterflies
{
    private const int Size = 48;
    /// <summary>Beats of the wings in a life, as sizes.</summary>
    private static readonly float[] beats = [0, .. Enumerable.Range(0, 34).Select(i => i % 2 == 0 ? 1 : 0.55f), 0];
    private static readonly Lazy<Texture> picture = new(Draw);

    /// <param name="pose">Of the ground over which they fly.</param>
    public static void Hang(SceneObject strip, in Matrix4x4 pose, int colour) =>
        new SceneObject("butterflies", strip) { LocalPosition = pose.Translation, LocalRotation = Quaternion.CreateFromRotationMatrix(pose) }.Add(new ParticleSystem
        {
            Settings = new()
            {
                Rate = 0.9f, Life = 5.5f, Speed = 0.9f, Direction = Vector3.UnitY, Spread = 110, Area = new(3, 0.5f, 7), Size = 0.62f, Sway = 2.4f, Spin = 70, IsLocal = true, Sizes = beats,
                Texture = picture.Value, Colours = [Colour.Rgb(colour), Colour.Rgb(Dye.Mix(colour, Paint.Blank, 0.5f))],
            },
        });

    private static Texture Draw()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(Size / 2f);
        canvas.Translate(1, 1);
        using var rim = new SKPaint { IsAntialias = true, Color = new(0x6a, 0x5a, 0x78) };
        using var wing = new SKPaint { IsAntialias = true, Color = SKColors.White };
        foreach (float grow in (float[])[0.1f, 0])
            foreach (int side in (int[])[-1, 1])
            {
                canvas.Save();
                canvas.Scale(side, 1);
                canvas.RotateDegrees(-32);
                canvas.DrawOval(0.46f, -0.05f, 0.4f + grow, 0.28f + grow, grow > 0 ? rim : wing);
                canvas.RotateDegrees(74);
                canvas.DrawOval(0.34f, 0, 0.28f + grow, 0.2f + grow, grow > 0 ? rim : wing);
                canvas.Restore();
            }
        canvas.DrawOval(0, 0, 0.09f, 0.36f, rim);
        return Texture.From(bitmap);
    }
}
