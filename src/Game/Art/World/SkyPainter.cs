/*
 * Paints half a turn of background, and apart from it the clouds, onto the canvas it is given. Sky
 * lays air, aurora, stars, Moon and hills over one another from far to near, and Clouds chooses
 * its shapes by look.Cloud; neither calls the other. PerDegree and Y turn degrees into pixels for
 * both. Clouds that cross an end are painted again 180 degrees away, and ridges and aurora are
 * built from whole waves, so the ends meet. The clouds share one seeded generator, which makes the
 * order of their calls part of the picture.
 */
using Drumroad.Game.Art.World.Props;
using SkiaSharp;
using static Drumroad.Game.Art.World.Skies;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.World;

/// <summary>Paints half a turn of sky, or the clouds before it. Places and sizes are in degrees, and the picture's ends meet.</summary>
internal sealed class SkyPainter(SKCanvas canvas, SkyLook look, int number)
{
    private const float PerDegree = Width / 180f;

    /// <summary>
    /// The same number gives the same clouds again. Each draw moves the sequence on, so one heap
    /// more in an early call also changes the clouds painted after it.
    /// </summary>
    private readonly Random wind = new(number * 13 + 2);

    /// <summary>
    /// The order is the depth: stars shine over the aurora, the Moon hides the stars behind it, and
    /// the hills cover the lower end of the air.
    /// </summary>
    public void Sky()
    {
        Air();
        if (number == Aurora) Curtains();
        if (number is Night or Aurora)
        {
            Stars();
            // The Moon is painted once, without a copy beyond the ends. Its halo reaches 4.4 * 2.6
            // = 11.4 degrees, so at 16 it begins at 4.6; nearer than 11.4 to an end it would be
            // cut.
            Moon(canvas, 16 * PerDegree, Y(-20.5f), 4.4f * PerDegree);
        }
        Hills(range: 0);
        Hills(range: 1);
    }

    public void Clouds()
    {
        switch (look.Cloud)
        {
            case Cloud.Heaps:
                // Count times spacing is about the 180 degrees of the picture, here 9 * 20. With a
                // stray of 0.6 a heap begins 0 to 12 degrees after its even place, which leaves at
                // least 8 to the next.
                Heaps(9, every: 20, floors: (-28, -24), sizes: (4.5f, 8), alpha: 255, stray: 0.6f);
                Heaps(12, every: 15, floors: (-17, 12), sizes: (2.5f, 5), alpha: 225);
                break;
            case Cloud.Smoke:
                Heaps(14, every: 13, floors: (-27, -12), sizes: (3, 7), alpha: 150);
                Streaks(10, alpha: 60);
                break;
            case Cloud.Wisps:
                Streaks(20, alpha: 110);
                break;
            case Cloud.Veil:
                Streaks(16, alpha: 70);
                Heaps(8, every: 22, floors: (-27, -16), sizes: (4, 7), alpha: 120);
                break;
        }
    }

    /// <summary>The Moon has not slept for a thousand years, and it shows.</summary>
    public static void Moon(SKCanvas canvas, float x, float y, float size)
    {
        var shine = Ink(0xfff0c0);
        // Full strength lasts to 0.3 * 2.6 = 0.78 of the Moon's size, which is under the face, so
        // the glow is already fading where it comes out at the rim.
        using var halo = SKShader.CreateRadialGradient(new(x, y), size * 2.6f, [shine.WithAlpha(130), shine.WithAlpha(0)], [0.3f, 1], SKShaderTileMode.Clamp);
        using var glow = new SKPaint { IsAntialias = true, Shader = halo };
        using SKPaint face = Fill(0xfff2cc), crater = Fill(0xecd4b0), bag = Fill(0xc8a8c0), yawn = Fill(0x8a5a80), lid = Fill(0x6a4a78);
        (lid.Style, lid.StrokeWidth, lid.StrokeCap) = (SKPaintStyle.Stroke, size * 0.07f, SKStrokeCap.Round);

        canvas.DrawCircle(x, y, size * 2.6f, glow);
        canvas.DrawCircle(x, y, size, face);
        (float, float, float)[] craters = [(-0.55f, -0.5f, 0.16f), (0.62f, 0.45f, 0.13f), (0.1f, -0.72f, 0.09f), (-0.6f, 0.5f, 0.1f)];
        // Nothing clips the craters, so distance from the middle plus radius must stay below 1:
        // the first reaches 0.74 + 0.16 = 0.9.
        foreach (var (right, down, radius) in craters) canvas.DrawCircle(x + right * size, y + down * size, radius * size, crater);

        foreach (int side in BothSides)
        {
            float eye = x + side * size * 0.36f;
            canvas.DrawOval(eye, y + size * 0.08f, size * 0.2f, size * 0.12f, bag);
            // Multiplying by side lets both lids droop outwards: on the right the outer end sinks
            // by 0.02 of the size, on the left the inner end rises by as much.
            canvas.DrawLine(eye - size * 0.18f, y, eye + size * 0.18f, y + side * size * 0.02f, lid);
        }
        canvas.DrawOval(x, y + size * 0.42f, size * 0.11f, size * 0.14f, yawn);
    }

    private void Air()
    {
        // Listed from the bottom up, like the gradient. The horizon's colour comes twice to stay
        // flat over the lowest 8 percent, where the hills stand.
        SKColor[] colours = [Ink(look.Horizon), Ink(look.Horizon), Ink(look.Middle), Ink(look.Zenith), Ink(Dye.Mix(look.Zenith, 0x101030, 0.15f))];
        using var upward = SKShader.CreateLinearGradient(new(0, Y(Span.X)), new(0, Y(Span.Y)), colours, [0, 0.08f, 0.26f, 0.5f, 1], SKShaderTileMode.Clamp);
        using var air = new SKPaint { IsDither = true, Shader = upward };
        canvas.DrawRect(0, 0, Width, Height, air);
    }

    /// <param name="range">0 is the farthest.</param>
    private void Hills(int range)
    {
        using var hills = Fill(Dye.Mix(look.Hills, look.Horizon, 0.55f - range * 0.3f));
        using var ridge = new SKPathBuilder();
        ridge.MoveTo(0, Height);
        // Width has to be a multiple of 8 for the last point to fall on the right edge; otherwise
        // the ridge would slope from there to the bottom corner.
        for (int x = 0; x <= Width; x += 8)
        {
            // Whole waves only, so that the ends meet.
            float t = MathF.Tau * x / Width;
            // The waves add up to 1.75 at most, so the far ridge stays between -31.95 and -28.45
            // degrees, and the near one lies 2.1 lower.
            float high = MathF.Sin(t * 5 + number + range * 2) * 0.9f + MathF.Sin(t * 11 + range) * 0.6f + MathF.Sin(t * 23 + number) * 0.25f;
            ridge.LineTo(x, Y(-30.2f - range * 2.1f + high));
        }
        ridge.LineTo(Width, Height);
        canvas.DrawPath(ridge.Detach(), hills);
    }

    /// <param name="stray">How far each may be off its even place, as a share of the way to the next.</param>
    private void Heaps(int count, float every, (float Low, float High) floors, (float Least, float Most) sizes, byte alpha, float stray = 1)
    {
        for (int i = 0; i < count; i++)
            Heap((i + wind.NextSingle() * stray) * every, wind.Between(floors.Low, floors.High), wind.Between(sizes.Least, sizes.Most), alpha);
    }

    /// <summary>A cloud like whipped cream: flat below, round above, lit from the upper left.</summary>
    private void Heap(float around, float low, float size, byte alpha)
    {
        int count = wind.Next(4, 7);
        var puffs = new (float X, float Y, float R)[count];
        for (int i = 0; i < count; i++)
        {
            // Middles are spread evenly over -1 to 1, and the puffs shrink outwards: with four,
            // off is -0.75, -0.25, 0.25 and 0.75, and reach about 0.53 or 0.75 of the size before
            // chance.
            float off = (i + 0.5f) / count * 2 - 1, reach = size * (0.78f - 0.45f * off * off) * wind.Between(0.75f, 1.05f);
            // A middle only a quarter of its radius above the floor leaves the rest to hang below,
            // where the clip cuts it flat.
            puffs[i] = (off * size * 1.35f, reach * 0.25f, reach);
        }
        // The puffs are chosen before this loop, so that the copies are alike and fit together at
        // the seam. A heap at 178 shows there and at -2.
        for (int turn = -1; turn <= 1; turn++)
        {
            float x = (around + turn * 180) * PerDegree, floor = Y(low);
            if (x < -size * 3 * PerDegree || x > Width + size * 3 * PerDegree) continue;
            // Opaque puffs go into a layer that fades as a whole on Restore; faded singly, they
            // would show through one another where they overlap.
            canvas.SaveLayer(new SKPaint { Color = SKColors.White.WithAlpha(alpha) });
            using SKPaint shaded = Fill(look.Shaded), lit = Fill(look.Lit);
            using var floorCut = new SKPathBuilder();
            floorCut.AddRoundRect(new SKRect(x - size * 2.4f * PerDegree, floor - size * 3 * PerDegree, x + size * 2.4f * PerDegree, floor), 20, 20);
            canvas.ClipPath(floorCut.Detach(), antialias: true);
            foreach (var (px, py, r) in puffs) canvas.DrawCircle(x + px * PerDegree, floor - py * PerDegree, r * PerDegree, shaded);
            // A second pass, so that no puff's shade falls on a lit neighbour. Smaller and moved
            // to the upper left, the light leaves about 0.36 of the radius shaded at the lower
            // right.
            foreach (var (px, py, r) in puffs)
                canvas.DrawCircle(x + (px - r * 0.1f) * PerDegree, floor - (py + r * 0.2f) * PerDegree, r * 0.86f * PerDegree, lit);
            canvas.Restore();
        }
    }

    /// <summary>Long, feathered clouds that the wind has drawn out.</summary>
    private void Streaks(int count, byte alpha)
    {
        for (int i = 0; i < count; i++)
        {
            float around = wind.NextSingle() * 180, high = wind.Between(-27, 18), wide = wind.Between(9, 24);
            for (int layer = 0; layer < 5; layer++)
            {
                // Drawn once per layer, before the copies, for the same reason as the puffs of a
                // heap.
                float thick = wide * wind.Between(0.03f, 0.065f), off = wind.Between(-0.32f, 0.32f) * wide, part = wide * wind.Between(0.3f, 0.6f);
                using var paint = Fill(Dye.Mix(look.Shaded, look.Lit, 0.3f + layer * 0.17f), alpha);
                paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, thick * PerDegree * 0.32f);
                for (int turn = -1; turn <= 1; turn++)
                    canvas.DrawOval((around + off + turn * 180) * PerDegree, Y(high + layer * 0.28f), part * PerDegree, thick * PerDegree, paint);
            }
        }
    }

    /// <summary>The aurora: upright rays, brightest at their waving hems.</summary>
    private void Curtains()
    {
        (float Hem, float Tall, int Low, int High, float Strength)[] curtains =
            [(-9, 17, 0x58c8ff, 0x8a5cff, 0.5f), (-19, 16, 0x4affb0, 0x4a8cff, 0.85f), (-26, 9, 0xb0ff8a, 0x30e0c8, 0.5f)];
        using var ray = new SKPaint { BlendMode = SKBlendMode.Screen };
        foreach (var (i, (hem, tall, low, high, strength)) in curtains.Index())
        {
            // The gradient is one unit tall and points up; the scale below stretches it for each
            // column, so one shader serves a whole curtain.
            using var light = SKShader.CreateLinearGradient(
                default, new(0, -1), [Ink(low).WithAlpha(0), Ink(low), Ink(Dye.Mix(low, high, 0.6f)).WithAlpha(130), Ink(high).WithAlpha(0)],
                [0, 0.07f, 0.4f, 1], SKShaderTileMode.Clamp);
            ray.Shader = light;
            for (int x = 0; x < Width; x++)
            {
                // Whole waves only, so that the ends meet.
                float t = MathF.Tau * x / Width, sway = MathF.Sin(t * 4 + i * 2.2f + 2) * 3.4f + MathF.Sin(t * 11 + i) * 1.3f;
                float folds = MathF.Sin(t * 71 + MathF.Sin(t * 13 + i) * 4) * 0.13f + MathF.Sin(t * 167 + i) * 0.06f + MathF.Sin(t * 7 + i * 3) * 0.2f;
                // The folds add up to 0.39 at most, so the clamp holds the sum of 0.36 to 1.14
                // within what a byte can take. With no fold, strength 0.85 gives 162.
                ray.Color = SKColors.White.WithAlpha((byte)(255 * strength * Math.Clamp(0.75f + folds, 0, 1)));
                canvas.Save();
                canvas.Translate(x, Y(hem + sway));
                // The folds that brighten a ray also lengthen it, from 0.61 to 1.39 of tall.
                canvas.Scale(1, tall * (1 + folds) * PerDegree);
                canvas.DrawRect(0, -1, 1, 1, ray);
                canvas.Restore();
            }
        }
    }

    private void Stars()
    {
        // A generator of its own keeps the stars the same for both numbers that have them, and
        // leaves the clouds' sequence alone.
        var random = new Random(4);
        for (int i = 0; i < 420; i++)
        {
            using var star = Fill(0xfff8e0, (byte)random.Next(90, 255));
            // Stars end at -28 degrees, just above the highest possible ridge.
            float x = random.NextSingle() * Width, y = random.NextSingle() * Y(-28);
            bool isBright = random.NextSingle() < 0.1f;
            // A bright star draws no number for its size, so another share of bright ones would
            // also move the stars that follow.
            canvas.DrawCircle(x, y, isBright ? 3 : random.Between(0.8f, 1.8f), star);
        }
    }

    /// <summary>
    /// Span.Y is the top edge and Span.X the bottom one, so higher degrees give smaller pixel rows.
    /// </summary>
    private static float Y(float degrees) => (Span.Y - degrees) / (Span.Y - Span.X) * Height;
    private static SKColor Ink(int rgb) => new((uint)rgb | 0xff000000);
    /// <summary>
    /// The caller owns the paint and disposes of it.
    /// </summary>
    private static SKPaint Fill(int rgb, byte alpha = 255) => new() { IsAntialias = true, Color = Ink(rgb).WithAlpha(alpha) };
}
