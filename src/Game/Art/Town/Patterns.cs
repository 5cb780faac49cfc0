/*
 * Paints a repeating, see-through texture for each kind of floor or wall covering. Picture asks
 * the cache, which has Draw to make what it lacks; Draw sets up a clear canvas measured in town
 * units and passes it to the painter for that covering. The painters lay faint dark and light inks
 * over one another, so the order of drawing counts. What may cross the picture's edge goes through
 * Around, which paints it on the opposite side too. Chance comes from a seeded Random, so a
 * covering looks the same whenever it is drawn.
 */
using SkiaSharp;

namespace Drumroad.Game.Art.Town;

/// <summary>See-through drawings that give floors and walls their make; the colour below is the wall's own.</summary>
internal static class Patterns
{
    /// <summary>Units of the town that a drawing covers before it begins again.</summary>
    public const float Span = 12;
    private const int Size = 768;
    private const float Scale = Size / Span;

    private static readonly SceneCache<Covering, Texture> drawn = new(Draw);
    private static readonly SKColor dark = new(0x4a, 0x2c, 0x4a), light = new(0xff, 0xfa, 0xe8);

    public static Texture Picture(Covering pattern) => drawn.Get(pattern);

    /// <summary>
    /// Sizes below are in units, not pixels, because the canvas is scaled first. A covering without
    /// a case leaves the picture wholly transparent, and the wall shows its plain colour.
    /// </summary>
    private static Texture Draw(Covering pattern)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(Scale);
        // The seed hangs on the enum's number, so renumbering Covering changes the drawings. So
        // does an added or removed random call, for whatever is drawn after it.
        var random = new Random((int)pattern * 31 + 7);
        switch (pattern)
        {
            // The board's width must divide the span: 1.2 gives ten rows, and 1.5 for the ceiling
            // gives eight.
            case Covering.Boards: Boards(canvas, random, 1.2f, 5, 1); break;
            case Covering.Ceiling: Boards(canvas, random, 1.5f, 12, 0.8f); break;
            case Covering.Tiles: Tiles(canvas, random); break;
            case Covering.Flags: Flags(canvas, random); break;
            case Covering.Bricks: Bricks(canvas, random); break;
            case Covering.Stripes: Stripes(canvas); break;
            case Covering.Drums: Motifs(canvas, Drum); break;
            case Covering.Stars: Motifs(canvas, Star); break;
            case Covering.Lawn: Blades(canvas, random, 1500); break;
            case Covering.Road: Pebbles(canvas, random); break;
        }
        return Texture.From(bitmap, repeats: true, forCard: true);
    }

    /// <summary>
    /// A stroke of 0 means a filled shape, anything above it an outline of that width. Alpha must
    /// lie between 0 and 1, since the cast to a byte does not clamp: 0.42 becomes 107. The caller
    /// disposes the paint.
    /// </summary>
    private static SKPaint Ink(SKColor colour, float alpha, float stroke = 0) => new()
    {
        IsAntialias = true, Color = colour.WithAlpha((byte)(alpha * 255)), StrokeWidth = stroke, StrokeCap = SKStrokeCap.Round,
        Style = stroke > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill,
    };

    /// <summary>Draws again at the opposite edges, so that copies join.</summary>
    private static void Around(SKCanvas canvas, Action draw)
    {
        // Runs draw nine times, once in place and once for each neighbour, and the canvas clips
        // what falls outside. The action must paint the same each time, so callers take their
        // random numbers beforehand; a call inside it would make the copies differ and open a
        // seam.
        foreach (float x in (float[])[0, -Span, Span])
            foreach (float y in (float[])[0, -Span, Span])
            {
                canvas.Save();
                canvas.Translate(x, y);
                draw();
                canvas.Restore();
            }
    }

    private static void Boards(SKCanvas canvas, Random random, float wide, float length, float strength)
    {
        int row = 0;
        // Ten steps of 1.2 may add up to a hair under 12 in floating point; the margin of 0.01
        // keeps that from starting an eleventh row.
        for (float y = 0; y < Span - 0.01f; y += wide, row++)
        {
            // The first board starts at or left of the edge, by up to one length, so no row begins
            // with a bare strip.
            float shift = random.NextSingle() * length;
            for (float x = shift - length; x < Span; x += length)
            {
                // The board that the edge cuts has one tone on both sides.
                float tone = new Random(row * 97 + (int)MathF.Round(((x + Span * 4) % Span) * 10)).NextSingle() - 0.5f;
                // The sign of the tone picks the ink and its size the strength: -0.3 is dark at
                // 0.078 when strength is 1.
                using var shade = Ink(tone < 0 ? dark : light, MathF.Abs(tone) * 0.26f * strength);
                canvas.DrawRect(x, y, length, wide, shade);
                using var joint = Ink(dark, 0.42f * strength, 0.05f);
                // A ceiling board is as long as the picture and so gets no end joint.
                if (length < Span) canvas.DrawLine(x, y, x, y + wide, joint);
                using var nail = Ink(dark, 0.4f * strength);
                foreach (float side in (float[])[0.2f, length - 0.2f])
                    foreach (float at in (float[])[0.25f, wide - 0.25f]) canvas.DrawCircle(x + side, y + at, 0.045f, nail);
            }
            for (int i = 0; i < 5; i++)
            {
                // The grain keeps 0.2 away from the row's upper and lower gaps. It is 0.8 to 3
                // long and may run over the right edge, which is why it is drawn through Around.
                float x = random.NextSingle() * Span, at = y + 0.2f + random.NextSingle() * (wide - 0.4f), far = 0.8f + random.NextSingle() * 2.2f;
                using var grain = Ink(dark, 0.13f * strength, 0.035f);
                using var path = new SKPathBuilder();
                path.MoveTo(x, at);
                path.QuadTo(x + far / 2, at + (random.NextSingle() - 0.5f) * 0.16f, x + far, at);
                using var line = path.Detach();
                Around(canvas, () => canvas.DrawPath(line, grain));
            }
            // Gap and edge come last, over the boards, and the light line just below the dark one
            // makes a raised lip.
            using var gap = Ink(dark, 0.5f * strength, 0.07f);
            canvas.DrawLine(0, y, Span, y, gap);
            using var edge = Ink(light, 0.22f * strength, 0.05f);
            canvas.DrawLine(0, y + 0.07f, Span, y + 0.07f, edge);
        }
    }

    private static void Tiles(SKCanvas canvas, Random random)
    {
        // Eight tiles fit each way. The number must be even, or two tiles of one colour would meet
        // where the picture repeats.
        const float side = 1.5f;
        for (int i = 0; i < Span / side; i++)
            for (int j = 0; j < Span / side; j++)
            {
                // Light tiles have a fixed strength; the dark ones vary from 0.05 to 0.12, and
                // they alone use up random numbers.
                using var tile = Ink((i + j) % 2 == 0 ? light : dark, (i + j) % 2 == 0 ? 0.42f : 0.05f + random.NextSingle() * 0.07f);
                canvas.DrawRoundRect(i * side + 0.03f, j * side + 0.03f, side - 0.06f, side - 0.06f, 0.08f, 0.08f, tile);
                using var joint = Ink(dark, 0.3f, 0.045f);
                canvas.DrawRoundRect(i * side, j * side, side, side, 0.08f, 0.08f, joint);
                using var shine = Ink(light, 0.3f, 0.04f);
                canvas.DrawLine(i * side + 0.16f, j * side + 0.14f, i * side + side - 0.3f, j * side + 0.14f, shine);
            }
    }

    private static void Flags(SKCanvas canvas, Random random)
    {
        // Rows of slabs of uneven length, their corners rubbed round.
        float[] heights = [2.1f, 1.6f, 2.3f, 1.9f, 1.7f, 2.4f];
        float y = 0;
        foreach (float high in heights)
        {
            // The widths add up to 12, as do the heights, so a row closes on itself wherever it
            // starts. Begun at x = 2 it ends at 14, and the copy one span to the left fills 0 to
            // 2. Change one number and another must make up for it.
            float[] widths = [2.6f, 1.8f, 2.9f, 2.2f, 2.5f];
            float x = random.NextSingle() * 3;
            foreach (float wide in widths)
            {
                float tone = random.NextSingle() - 0.5f, left = x;
                using var stone = Ink(tone < 0 ? dark : light, 0.05f + MathF.Abs(tone) * 0.28f);
                using var gap = Ink(dark, 0.4f, 0.09f);
                using var shine = Ink(light, 0.3f, 0.05f);
                Around(canvas, () =>
                {
                    canvas.DrawRoundRect(left + 0.06f, y + 0.06f, wide - 0.12f, high - 0.12f, 0.24f, 0.24f, stone);
                    canvas.DrawRoundRect(left + 0.02f, y + 0.02f, wide - 0.04f, high - 0.04f, 0.26f, 0.26f, gap);
                    canvas.DrawLine(left + 0.3f, y + 0.14f, left + wide - 0.4f, y + 0.14f, shine);
                });
                x += wide;
            }
            y += high;
        }
    }

    private static void Bricks(SKCanvas canvas, Random random)
    {
        const float wide = 1.5f, high = 0.75f;
        for (int j = 0; j < Span / high; j++)
            for (int i = 0; i < Span / wide; i++)
            {
                // Odd rows shift by half a brick, 0.75, so their last brick runs from 11.25 to
                // 12.75 and needs Around. There are sixteen rows, so the shift still alternates
                // across the seam.
                float x = i * wide + j % 2 * wide / 2, y = j * high, tone = random.NextSingle() - 0.5f;
                using var brick = Ink(tone < 0 ? dark : light, 0.04f + MathF.Abs(tone) * 0.3f);
                using var joint = Ink(dark, 0.34f, 0.07f);
                using var shine = Ink(light, 0.2f, 0.05f);
                Around(canvas, () =>
                {
                    canvas.DrawRoundRect(x + 0.05f, y + 0.05f, wide - 0.1f, high - 0.1f, 0.1f, 0.1f, brick);
                    canvas.DrawRoundRect(x, y, wide, high, 0.12f, 0.12f, joint);
                    canvas.DrawLine(x + 0.15f, y + 0.12f, x + wide - 0.2f, y + 0.12f, shine);
                });
            }
    }

    private static void Stripes(SKCanvas canvas)
    {
        // The pattern repeats every 2 units and nothing in it crosses the edge, so it needs no
        // Around. Each light band is 1 wide, and the thin lines frame a column of leaves centred
        // at x + 1.5.
        for (float x = 0; x < Span; x += 2)
        {
            using var wide = Ink(light, 0.2f);
            canvas.DrawRect(x, 0, 1, Span, wide);
            using var thin = Ink(dark, 0.12f, 0.04f);
            canvas.DrawLine(x + 1.16f, 0, x + 1.16f, Span, thin);
            canvas.DrawLine(x + 1.84f, 0, x + 1.84f, Span, thin);
            for (float y = 1; y < Span; y += 2)
            {
                using var leaf = Ink(light, 0.34f);
                canvas.DrawOval(x + 1.5f, y, 0.11f, 0.2f, leaf);
                canvas.DrawCircle(x + 1.5f, y + 0.34f, 0.06f, leaf);
            }
        }
    }

    /// <summary>
    /// Moves the origin to each motif's centre, so a motif draws about (0, 0). Every other row is
    /// shifted by 1, half the spacing; six rows keep that alternation going where the picture
    /// repeats.
    /// </summary>
    private static void Motifs(SKCanvas canvas, Action<SKCanvas> motif)
    {
        for (int j = 0; j < 6; j++)
            for (int i = 0; i < 6; i++)
            {
                canvas.Save();
                canvas.Translate(i * 2 + (j % 2 == 0 ? 0.5f : 1.5f), j * 2 + 1);
                motif(canvas);
                canvas.Restore();
            }
    }

    private static void Drum(SKCanvas canvas)
    {
        using var body = Ink(light, 0.26f);
        using var line = Ink(light, 0.42f, 0.05f);
        canvas.DrawRoundRect(-0.3f, -0.2f, 0.6f, 0.44f, 0.08f, 0.08f, body);
        canvas.DrawOval(0, -0.2f, 0.3f, 0.1f, line);
        for (int i = 0; i < 4; i++)
        {
            // Falling and rising cords join into a zigzag. The fourth would end at 0.5, outside
            // the drum, so Min holds it at 0.3 and it becomes an upright line along the right
            // side.
            var (from, to) = i % 2 == 0 ? (-0.12f, 0.22f) : (0.22f, -0.12f);
            canvas.DrawLine(-0.3f + i * 0.2f, from, MathF.Min(-0.1f + i * 0.2f, 0.3f), to, line);
        }
    }

    private static void Star(SKCanvas canvas)
    {
        using var body = Ink(light, 0.34f);
        const string outline = "M0,-0.3 L0.08,-0.09 L0.29,-0.09 L0.13,0.05 L0.18,0.26 L0,0.14 L-0.18,0.26 L-0.13,0.05 L-0.29,-0.09 L-0.08,-0.09Z";
        using var path = SKPath.ParseSvgPathData(outline);
        canvas.DrawPath(path, body);
        using var dot = Ink(light, 0.24f);
        // Stars stand 2 apart, so a dot 1 to the side falls midway to the next.
        canvas.DrawCircle(1, 0, 0.06f, dot);
    }

    private static void Blades(SKCanvas canvas, Random random, int count)
    {
        for (int i = 0; i < count; i++)
        {
            float x = random.NextSingle() * Span, y = random.NextSingle() * Span;
            float high = 0.12f + random.NextSingle() * 0.16f, lean = random.NextSingle() * 0.14f - 0.07f;
            // Next(3) gives 0, 1 or 2, so about two tufts in three are green and the rest light.
            using var blade = Ink(random.Next(3) > 0 ? new SKColor(0x1a, 0x5a, 0x3a) : light, 0.16f, 0.045f);
            Around(canvas, () =>
            {
                // Y grows downwards on the canvas, so the blade rises by subtracting. Its shorter
                // partner makes the tuft.
                canvas.DrawLine(x, y, x + lean, y - high, blade);
                canvas.DrawLine(x + 0.07f, y, x + 0.11f + lean, y - high * 0.8f, blade);
            });
        }
    }

    private static void Pebbles(SKCanvas canvas, Random random)
    {
        for (int i = 0; i < 130; i++)
        {
            float x = random.NextSingle() * Span, y = random.NextSingle() * Span, size = 0.05f + random.NextSingle() * 0.13f;
            using var shadow = Ink(dark, 0.2f);
            using var stone = Ink(light, 0.25f + random.NextSingle() * 0.35f);
            Around(canvas, () =>
            {
                // The shadow goes first, a little larger and shifted down and right, so a rim of
                // it shows under the stone.
                canvas.DrawOval(x + 0.02f, y + 0.03f, size * 1.3f, size * 0.95f, shadow);
                canvas.DrawOval(x, y, size * 1.2f, size * 0.8f, stone);
            });
        }
    }
}
