/*
 * Paints every particle shape, and after them a soft band, into the cells of one square texture,
 * and tells where a cell lies in texture coordinates from 0 to 1. The first read of Texture runs
 * the Draw without parameters, which moves the canvas to the middle of each cell in turn and hands
 * over to the Draw for a single shape. Place works out a cell from its number alone and Draw
 * repeats that sum in pixels, so the two must change together. One paint passes through all the
 * drawing, and what a shape leaves set on it can reach the next.
 */
using SkiaSharp;

namespace Drumroad.Engine.Graphics.Effects;

/// <summary>The texture of all built-in shapes, drawn when first needed.</summary>
internal static class ShapeSheet
{
    /// <summary>
    /// Five by five cells make 25 places on a sheet of 640 pixels a side. The band takes the place
    /// after the last shape, so there is room for 24 shapes, and their values must run from 0
    /// without gaps, since they serve as cell numbers.
    /// </summary>
    private const int Columns = 5, Cell = 128;
    // Keeps the band from shining into the shapes above and below.
    private const float BandMargin = 10;
    /// <summary>
    /// This is 58, so a shape drawn to this radius leaves 6 clear pixels to each side of its cell.
    /// </summary>
    private const float Inner = Cell / 2f - 6;
    private static Texture? texture;

    public static Texture Texture => texture ??= Draw();

    /// <summary>A band with soft edges, for trails and lines; its middle row runs along them.</summary>
    public static Vector4 Band { get; } = Place(Enum.GetValues<ParticleShape>().Length) + new Vector4(0, 2, 0, -2) * BandMargin / (Columns * Cell);

    /// <summary>Left, top, right and bottom of a shape on the sheet.</summary>
    public static Vector4 Area(ParticleShape shape) => Place((int)shape);

    /// <summary>
    /// The sheet is square, so one division scales both axes. Cell 7 is column 2 in row 1 and gives
    /// (0.4, 0.2, 0.6, 0.4).
    /// </summary>
    private static Vector4 Place(int index)
    {
        float x = index % Columns, y = index / Columns;
        return new Vector4(x, y, x + 1, y + 1) / Columns;
    }

    private static Texture Draw()
    {
        int side = Columns * Cell;
        using var bitmap = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        foreach (var shape in Enum.GetValues<ParticleShape>())
        {
            canvas.Save();
            // The half puts the origin in the middle of the cell, here (320, 192) for cell 7.
            // Restore takes this back along with any turning done by the shape.
            canvas.Translate(((int)shape % Columns + 0.5f) * Cell, ((int)shape / Columns + 0.5f) * Cell);
            Draw(canvas, paint, shape);
            canvas.Restore();
        }
        int band = Enum.GetValues<ParticleShape>().Length;
        canvas.Translate((band % Columns + 0.5f) * Cell, (band / Columns + 0.5f) * Cell);
        // Across its 128 pixels the band is clear for almost 4, full from about 38 to 90 and clear
        // again for the last 4.
        SKColor[] fades = [Clear(0), Clear(1), Clear(1), Clear(0)];
        using (var across = SKShader.CreateLinearGradient(new(-Cell / 2f, 0), new(Cell / 2f, 0), fades, [0.03f, 0.3f, 0.7f, 0.97f], SKShaderTileMode.Clamp))
        {
            // Style and alpha are still those of the last shape, which has to leave the paint
            // filling and opaque for the band to come out whole.
            paint.Shader = across;
            // The rectangle starts 10 pixels inside the cell and Band 20, so filtering at the edge
            // of Band still meets painted pixels.
            canvas.DrawRect(-Cell / 2f, -Cell / 2f + BandMargin, Cell, Cell - 2 * BandMargin, paint);
        }
        return Texture.From(bitmap);
    }

    private static void Draw(SKCanvas canvas, SKPaint paint, ParticleShape shape)
    {
        (paint.Shader, paint.Style, paint.Color) = (null, SKPaintStyle.Fill, SKColors.White);
        // Shader, style and colour have just been reset, but stroke width and cap carry over from
        // earlier shapes, so a case that strokes sets its own width. A value without a case leaves
        // its cell clear.
        switch (shape)
        {
            case ParticleShape.Soft:
                Glow(canvas, paint, Inner, 0, 1);
                break;
            case ParticleShape.Dot:
                canvas.DrawCircle(0, 0, Inner, paint);
                break;
            case ParticleShape.Spark:
                Glow(canvas, paint, Inner * 0.5f, 0, 0.8f);
                Path(canvas, paint, "M0,-58 Q5,-5 58,0 Q5,5 0,58 Q-5,5 -58,0 Q-5,-5 0,-58Z");
                break;
            case ParticleShape.Star:
                Path(canvas, paint, Points(5, Inner, Inner * 0.52f), round: 10);
                break;
            case ParticleShape.Ring:
                (paint.Style, paint.StrokeWidth) = (SKPaintStyle.Stroke, 9);
                // Half of the stroke falls outside the radius: 52 with a width of 9 reaches from
                // 47.5 to 56.5, still within Inner.
                canvas.DrawCircle(0, 0, Inner - 6, paint);
                (paint.StrokeWidth, paint.Color) = (4, Clear(0.5f));
                canvas.DrawCircle(0, 0, Inner - 18, paint);
                break;
            case ParticleShape.Smoke:
                // The same four puffs twice: first shaded, then white, smaller and moved 6 up and
                // left, which leaves a shaded rim at the lower right. The second puff goes from
                // (20, 14) with radius 32 to (14, 8) with 27.5.
                foreach (var (shade, shift) in new[] { (SKColor.Parse("c9bfd6"), 0f), (SKColors.White, -6f) })
                {
                    paint.Color = shade;
                    float shrink = shift == 0 ? 1 : 0.86f;
                    foreach (var (x, y, r) in new[] { (-22f, 10f, 30f), (20f, 14f, 32f), (-8f, -18f, 32f), (22f, -14f, 24f) })
                        canvas.DrawCircle(x + shift, y + shift, r * shrink, paint);
                }
                break;
            case ParticleShape.Flame:
                paint.Color = Clear(0.6f);
                Path(canvas, paint, "M0,-58 C10,-30 38,-14 36,18 C34,44 16,56 0,56 C-16,56 -34,44 -36,18 C-36,0 -20,-10 -18,-26 C-10,-22 -4,-36 0,-58Z");
                paint.Color = SKColors.White;
                Path(canvas, paint, "M2,-18 C8,-4 22,8 20,26 C18,42 10,50 0,50 C-10,50 -20,42 -20,26 C-20,12 -4,4 2,-18Z");
                break;
            case ParticleShape.Streak:
                Path(canvas, paint, "M0,-60 Q9,10 0,60 Q-9,10 0,-60Z");
                break;
            case ParticleShape.Drop:
                Path(canvas, paint, "M0,-56 C12,-26 34,-4 34,20 C34,42 18,54 0,54 C-18,54 -34,42 -34,20 C-34,-4 -12,-26 0,-56Z");
                break;
            case ParticleShape.Leaf:
                Path(canvas, paint, "M0,-56 C34,-36 36,14 4,44 L2,58 L-4,58 L-4,44 C-36,14 -34,-36 0,-56Z");
                (paint.Style, paint.StrokeWidth, paint.Color) = (SKPaintStyle.Stroke, 4, SKColor.Parse("b4b4b4"));
                canvas.DrawLine(0, -40, 0, 44, paint);
                break;
            case ParticleShape.Petal:
                Path(canvas, paint, "M0,54 C-44,20 -40,-40 -12,-52 L0,-38 L12,-52 C40,-40 44,20 0,54Z");
                break;
            case ParticleShape.Flake:
                (paint.Style, paint.StrokeWidth, paint.StrokeCap) = (SKPaintStyle.Stroke, 8, SKStrokeCap.Round);
                // The turns add up, so each pass draws the same upright arm 60 degrees further on.
                for (int i = 0; i < 6; i++)
                {
                    canvas.DrawLine(0, 0, 0, -50, paint);
                    canvas.DrawLine(0, -30, 13, -43, paint);
                    canvas.DrawLine(0, -30, -13, -43, paint);
                    canvas.RotateDegrees(60);
                }
                break;
            case ParticleShape.Heart:
                Path(canvas, paint, "M0,52 C-70,4 -58,-48 -26,-48 C-10,-48 0,-36 0,-26 C0,-36 10,-48 26,-48 C58,-48 70,4 0,52Z");
                break;
            case ParticleShape.Paper:
                canvas.DrawRoundRect(-34, -46, 68, 92, 6, 6, paint);
                break;
            case ParticleShape.Bubble:
                // The edge is stronger than the middle here, which makes the bubble look hollow.
                Glow(canvas, paint, Inner, 0.35f, 0.1f);
                (paint.Shader, paint.Style, paint.StrokeWidth) = (null, SKPaintStyle.Stroke, 5);
                canvas.DrawCircle(0, 0, Inner - 4, paint);
                paint.Style = SKPaintStyle.Fill;
                canvas.DrawOval(-20, -26, 12, 8, paint);
                break;
            case ParticleShape.Burst:
                Path(canvas, paint, "M0,-58 L9,-26 L30,-44 L25,-17 L56,-22 L31,-1 L50,16 L24,15 L32,46 L10,25 "
                    + "L0,56 L-8,26 L-34,42 L-22,14 L-55,17 L-28,-2 L-46,-24 L-21,-18 L-26,-46 L-8,-26Z");
                break;
            case ParticleShape.Bolt:
                Path(canvas, paint, "M14,-58 L-26,6 L-4,4 L-14,58 L26,-12 L4,-9Z");
                break;
            case ParticleShape.Shard:
                Path(canvas, paint, "M-10,-54 L26,-18 L20,40 L-14,54 L-30,8Z");
                // The darker facet lies over the left part of the white outline and shares its
                // left corners, so it has to come second.
                paint.Color = SKColor.Parse("b8b0cc");
                Path(canvas, paint, "M-10,-54 L4,-4 L-14,54 L-30,8Z");
                break;
            case ParticleShape.Arrow:
                canvas.DrawRect(-3, -40, 6, 84, paint);
                Path(canvas, paint, "M0,-60 L15,-24 L0,-32 L-15,-24Z");
                paint.Color = SKColor.Parse("c4bcd8");
                Path(canvas, paint, "M0,22 L14,34 L14,60 L0,46 L-14,60 L-14,34Z");
                break;
            case ParticleShape.Note:
                Path(canvas, paint, "M-8,-54 L34,-42 L34,-22 L4,-30 L4,32 C4,62 -38,58 -36,36 C-34,18 -18,18 -8,22Z");
                break;
        }
    }

    private static void Glow(SKCanvas canvas, SKPaint paint, float radius, float edge, float middle)
    {
        // The stop at 0.45 is weaker than a straight fade would be: from 1 to 0 it has 0.45
        // instead of 0.55, so the light gathers in the middle.
        SKColor[] fades = [Clear(middle), Clear((middle + edge) * 0.45f), Clear(edge)];
        paint.Shader = SKShader.CreateRadialGradient(default, radius, fades, [0, 0.45f, 1], SKShaderTileMode.Decal);
        canvas.DrawCircle(0, 0, radius, paint);
        // Spark fills a path right after its glow, and a shader left here would replace the plain
        // colour.
        paint.Shader = null;
    }

    private static void Path(SKCanvas canvas, SKPaint paint, string data, float round = 0)
    {
        using var path = SKPath.ParseSvgPathData(data);
        using var effect = round > 0 ? SKPathEffect.CreateCorner(round) : null;
        paint.PathEffect = effect;
        canvas.DrawPath(path, paint);
        // Taken off before the effect is disposed, so that later shapes keep their sharp corners.
        paint.PathEffect = null;
    }

    /// <summary>
    /// Makes a star as path data, with outer and inner points in turn, clockwise from the top
    /// because y runs down. For 5, 58 and 30.16 it begins "M0,-58 L17.7,-24.4".
    /// </summary>
    private static string Points(int number, float outer, float inner) =>
        "M" + string.Join(" L", Enumerable.Range(0, number * 2).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / number);
            float r = i % 2 == 0 ? outer : inner;
            // A culture with decimal commas would break the path, where a comma parts x from y.
            return FormattableString.Invariant($"{sin * r:0.#},{-cos * r:0.#}");
        })) + "Z";

    /// <summary>
    /// White even at alpha 0, so that gradients fade without darkening. Alpha has to be from 0 to
    /// 1; 0.5 becomes 127.
    /// </summary>
    private static SKColor Clear(float alpha) => new(255, 255, 255, (byte)(alpha * 255));
}
