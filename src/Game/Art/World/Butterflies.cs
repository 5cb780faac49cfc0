/*
 * Lets butterflies flutter over a strip of land as particles, each a single flat picture. Hang
 * sets up one particle system for a strip, and all of them share the picture that Draw paints at
 * first use. Wings beat only by the particle's size going up and down, and they are painted white
 * so that the colours given to the particles can show.
 */
using SkiaSharp;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.World;

/// <summary>A few of them over the flowers beside the road.</summary>
internal static class Butterflies
{
    private const int Size = 48;
    /// <summary>Beats of the wings in a life, as sizes.</summary>
    private static readonly float[] beats = [0, .. Enumerable.Range(0, 34).Select(i => i % 2 == 0 ? 1 : 0.55f), 0];
    private static readonly Lazy<Texture> picture = new(Draw);

    /// <param name="pose">Of the ground over which they fly.</param>
    public static void Hang(SceneObject strip, in Matrix4x4 pose, int colour)
    {
        // Rate times life keeps about five in the air. Their sizes hold 17 peaks, roughly three
        // beats a second, and the zeros at both ends let them grow in and shrink away.
        var flutter = new ParticleSettings
        {
            Rate = 0.9f, Life = 5.5f, Area = new(3, 0.5f, 7), IsLocal = true,
            Speed = 0.9f, Direction = Vector3.UnitY, Spread = 110, Sway = 2.4f, Spin = 70,
            Size = 0.62f, Sizes = beats, Texture = picture.Value, Colours = [Colour.Rgb(colour), Colour.Rgb(Dye.Mix(colour, Paint.Blank, 0.5f))],
        };
        var swarm = new SceneObject("butterflies", strip) { LocalPosition = pose.Translation, LocalRotation = Quaternion.CreateFromRotationMatrix(pose) };
        swarm.Add(new ParticleSystem { Settings = flutter });
    }

    private static Texture Draw()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        // From here on the picture runs from -1 to 1 with its middle at 0. The scale must come
        // first, as the shift by 1 is meant in scaled units, 24 pixels.
        canvas.Scale(Size / 2f);
        canvas.Translate(1, 1);
        using var rim = new SKPaint { IsAntialias = true, Color = new(0x6a, 0x5a, 0x78) };
        using var wing = new SKPaint { IsAntialias = true, Color = SKColors.White };
        // The larger dark wings go first; the white ones on top leave a border of 0.1, or 2.4
        // pixels.
        DrawWings(rim, grow: 0.1f);
        DrawWings(wing, grow: 0);
        var body = SKRect.Create(-0.09f, -0.36f, 0.18f, 0.72f);
        canvas.DrawOval(body, rim);
        return Texture.From(bitmap);

        void DrawWings(SKPaint paint, float grow)
        {
            foreach (int side in BothSides)
            {
                canvas.Save();
                canvas.Scale(side, 1);
                canvas.RotateDegrees(-32);
                canvas.DrawOval(0.46f, -0.05f, 0.4f + grow, 0.28f + grow, paint);
                // Adds to the turn before it, so the lower wing lies at -32 + 74 = 42 degrees.
                canvas.RotateDegrees(74);
                canvas.DrawOval(0.34f, 0, 0.28f + grow, 0.2f + grow, paint);
                canvas.Restore();
            }
        }
    }
}
