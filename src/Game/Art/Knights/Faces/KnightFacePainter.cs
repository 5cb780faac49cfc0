using SkiaSharp;

namespace Drumroad.Game.Art.Knights.Faces;

/// <summary>Draws faces that are laid over the front of the head. Seen from the front, the figure's right eye is on the left.</summary>
internal static class KnightFacePainter
{
    public const int Size = 512;
    private const float EyeY = 300, EyeX = 118, EyeW = 58, EyeH = 78, MouthY = 408;
    private static readonly SKColor Ink = new(58, 32, 48);

    public static Texture Draw(FaceStyle style, Mood mood, Look look, float shut, int pixels)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(pixels, pixels, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale((float)pixels / Size);
        var face = Expression.Of(mood);
        Blush(canvas, style, face.Blush);
        if (style.Mask != 0) Mask(canvas, style.Mask);
        else
        {
            Nose(canvas, style);
            DrawMouth(canvas, face.Mouth, style);
        }
        Marks(canvas, style);
        foreach (int side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Translate(Size / 2 + side * EyeX, EyeY);
            canvas.Scale(side, 1);
            // From here on x grows outward, for both eyes alike.
            if (style.Mark != Mark.Eyepatch || side > 0)
            {
                var eye = side < 0 ? face.Right : face.Left;
                float gaze = look == Look.Ahead ? 0 : (look == Look.Left ? 1 : -1) * side * .26f;
                if (eye == Eye.Open && shut < .9f) OpenEye(canvas, style, face, MathF.Max(face.Lid, shut), gaze, side);
                else ClosedEye(canvas, style, eye == Eye.Open ? Eye.Shut : eye);
            }
            Brow(canvas, style, face);
            canvas.Restore();
        }
        if (style.Mark == Mark.Eyepatch) Patch(canvas);
        if (face.HasTear) Drop(canvas, Size / 2 + EyeX + 34, EyeY + 96, 13);
        if (face.HasSweat) Drop(canvas, Size / 2 + EyeX + 84, EyeY - 16, 15);
        return Texture.From(bitmap, forCard: true);
    }

    private static void OpenEye(SKCanvas canvas, FaceStyle style, Expression face, float lid, float gaze, int side)
    {
        float w = EyeW * style.EyeWidth, h = EyeH * style.EyeHeight, top = -h + 2 * h * Math.Clamp(lid, -.1f, .95f), slant = MathF.Tan(style.Slant * MathF.PI / 180) * w;
        canvas.Save();
        canvas.RotateDegrees(-style.Slant);
        using var opening = new SKPathBuilder();
        opening.MoveTo(-w, h * .18f);
        opening.CubicTo(-w * 1.02f, top * .95f + h * .06f, -w * .45f, top, w * .08f, top);
        opening.CubicTo(w * .72f, top, w * 1.06f, top * .55f, w, h * .12f);
        opening.CubicTo(w * .96f, h * .78f, w * .5f, h, 0, h);
        opening.CubicTo(-w * .55f, h, -w * .96f, h * .74f, -w, h * .18f);
        opening.Close();

        canvas.Save();
        canvas.ClipPath(opening.Snapshot(), antialias: true);
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(new(0, -h), new(0, h * .3f), [new(206, 200, 226), new(255, 255, 255)], SKShaderTileMode.Clamp);
        canvas.DrawRect(-w * 2, -h * 2, w * 4, h * 4, paint);

        // The iris hangs from the upper lid and fills most of the eye.
        float ix = gaze * w - w * .05f, iy = h * (.02f - face.GazeUp), iw = w * .80f * face.Pupil, ih = h * .86f * face.Pupil;
        var iris = Colour(style.Iris);
        paint.Shader = SKShader.CreateLinearGradient(new(0, iy - ih), new(0, iy + ih), [Mix(iris, new(34, 16, 56), .80f), Mix(iris, new(40, 20, 70), .25f), Mix(iris, SKColors.White, .42f)], [0, .5f, 1], SKShaderTileMode.Clamp);
        canvas.DrawOval(ix, iy, iw, ih, paint);
        paint.Shader = null;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 5;
        paint.Color = Mix(iris, new(30, 14, 48), .78f);
        canvas.DrawOval(ix, iy, iw - 2, ih - 2, paint);
        paint.Style = SKPaintStyle.Fill;
        paint.Color = new(28, 14, 40);
        canvas.DrawOval(ix, iy - ih * .06f, iw * .42f, ih * .44f, paint);
        // A glint of the iris below the pupil, then the lights, which stay on the same side in both eyes.
        paint.Color = Mix(iris, SKColors.White, .62f).WithAlpha(190);
        canvas.DrawOval(ix, iy + ih * .62f, iw * .48f, ih * .20f, paint);
        paint.Color = SKColors.White;
        canvas.DrawOval(ix - side * iw * .34f, iy - ih * .42f, iw * .34f, ih * .27f, paint);
        canvas.DrawOval(ix + side * iw * .40f, iy + ih * .34f, iw * .15f, ih * .12f, paint);
        // The lid throws a little shade on the eye.
        paint.Color = new(70, 40, 90, 70);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = h * .34f;
        canvas.DrawPath(UpperLid(w, h, top), paint);
        canvas.Restore();

        paint.Style = SKPaintStyle.Fill;
        paint.Color = Ink;
        canvas.DrawPath(Lash(w, h, top, style.IsFemale), paint);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeWidth = 4.5f;
        paint.Color = Ink.WithAlpha(150);
        using var lower = new SKPathBuilder();
        lower.MoveTo(w * .86f, h * .62f);
        lower.QuadTo(w * .55f, h * 1.02f, w * .05f, h * 1.03f);
        canvas.DrawPath(lower.Snapshot(), paint);
        canvas.Restore();
    }

    private static SKPath UpperLid(float w, float h, float top)
    {
        var path = new SKPathBuilder();
        path.MoveTo(-w, h * .10f);
        path.CubicTo(-w * 1.02f, top * .95f + h * .06f, -w * .45f, top, w * .08f, top);
        path.CubicTo(w * .72f, top, w * 1.06f, top * .55f, w, h * .12f);
        return path.Detach();
    }

    /// <summary>The upper lid as a stroke that swells toward the outer corner and ends in a flick.</summary>
    private static SKPath Lash(float w, float h, float top, bool female)
    {
        float thick = female ? 17 : 15;
        var path = new SKPathBuilder();
        path.MoveTo(-w * 1.04f, h * .16f);
        path.CubicTo(-w * 1.12f, top * .95f, -w * .5f, top - thick * .8f, w * .08f, top - thick);
        path.CubicTo(w * .66f, top - thick, w * 1.08f, top * .72f, w * 1.16f, top * .30f);
        if (female)
        {
            path.LineTo(w * 1.52f, top * .48f);
            path.LineTo(w * 1.22f, top * .02f + h * .04f);
            path.LineTo(w * 1.44f, h * .04f + top * .06f);
        }
        else path.LineTo(w * 1.30f, top * .22f);
        path.LineTo(w * 1.02f, h * .20f);
        path.CubicTo(w * 1.0f, top * .40f, w * .66f, top + 4, w * .08f, top + 4);
        path.CubicTo(-w * .42f, top + 4, -w * .92f, top * .86f, -w * 1.04f, h * .16f);
        path.Close();
        return path.Detach();
    }

    private static void ClosedEye(SKCanvas canvas, FaceStyle style, Eye eye)
    {
        float w = EyeW * style.EyeWidth, h = EyeH * style.EyeHeight;
        using var paint = Pen(14, Ink);
        using var path = new SKPathBuilder();
        switch (eye)
        {
            case Eye.Arch:
                path.MoveTo(-w, h * .30f);
                path.QuadTo(0, -h * .62f, w * 1.02f, h * .26f);
                break;
            case Eye.Squeezed:
                path.MoveTo(w * .95f, -h * .42f);
                path.LineTo(-w * .62f, h * .06f);
                path.LineTo(w * .95f, h * .48f);
                break;
            default:
                path.MoveTo(-w, h * .12f);
                path.QuadTo(0, h * .74f, w * 1.05f, h * .10f);
                if (style.IsFemale)
                {
                    path.MoveTo(w * .80f, h * .30f);
                    path.LineTo(w * 1.22f, h * .44f);
                }
                break;
        }
        canvas.DrawPath(path.Snapshot(), paint);
    }

    private static void Brow(SKCanvas canvas, FaceStyle style, Expression face)
    {
        float h = EyeH * style.EyeHeight, y = -h - 27 - face.BrowLift * h, weight = (style.IsFemale ? 8 : 13) * style.BrowWeight;
        canvas.Save();
        canvas.Translate(0, y);
        canvas.RotateDegrees(face.BrowTilt > 0 ? -face.BrowTilt : -face.BrowTilt * .9f);
        using var paint = new SKPaint { IsAntialias = true, Color = Colour(style.Brow) };
        using var path = new SKPathBuilder();
        path.MoveTo(-48, weight * .5f);
        path.QuadTo(-44, -weight, -30, -weight * .9f);
        path.QuadTo(14, -weight * 1.9f, 56, 4);
        path.QuadTo(14, -weight * .3f, -38, weight * .9f);
        path.Close();
        canvas.DrawPath(path.Snapshot(), paint);
        canvas.Restore();
    }

    private static void Nose(SKCanvas canvas, FaceStyle style)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = Mix(Colour(style.Skin), new(214, 92, 84), .42f) };
        canvas.DrawOval(Size / 2, MouthY - 46, 9, 5.5f, paint);
    }

    private static void DrawMouth(SKCanvas canvas, Mouth mouth, FaceStyle style)
    {
        canvas.Save();
        canvas.Translate(Size / 2, MouthY);
        using var pen = Pen(8, new(122, 44, 56));
        using var inside = new SKPaint { IsAntialias = true, Color = new(150, 38, 58) };
        using var tongue = new SKPaint { IsAntialias = true, Color = new(246, 122, 128) };
        using var teeth = new SKPaint { IsAntialias = true, Color = SKColors.White };
        using var path = new SKPathBuilder();
        void Open(float half, float rise, float depth, bool hasTeeth)
        {
            path.MoveTo(-half, -rise);
            path.QuadTo(0, rise * .4f, half, -rise);
            path.CubicTo(half * .98f, depth * .7f, half * .5f, depth, 0, depth);
            path.CubicTo(-half * .5f, depth, -half * .98f, depth * .7f, -half, -rise);
            path.Close();
            canvas.DrawPath(path.Snapshot(), inside);
            canvas.Save();
            canvas.ClipPath(path.Snapshot(), antialias: true);
            canvas.DrawOval(0, depth + 3, half * .66f, depth * .52f, tongue);
            if (hasTeeth) canvas.DrawRoundRect(-half * .7f, -rise - 14, half * 1.4f, 22 + rise * .2f, 6, 6, teeth);
            canvas.Restore();
            pen.StrokeWidth = 6;
            canvas.DrawPath(path.Snapshot(), pen);
        }
        switch (mouth)
        {
            case Mouth.Grin: Open(36, 8, 32, hasTeeth: true); break;
            case Mouth.Laugh: Open(50, 14, 52, hasTeeth: true); break;
            case Mouth.Shout: Open(34, 4, 46, hasTeeth: true); break;
            case Mouth.Round:
                canvas.DrawOval(0, 8, 19, 25, inside);
                canvas.DrawOval(0, 24, 12, 9, tongue);
                pen.StrokeWidth = 6;
                canvas.DrawOval(0, 8, 19, 25, pen);
                break;
            case Mouth.Teeth:
                path.MoveTo(-34, 14);
                path.QuadTo(0, -24, 34, 14);
                path.QuadTo(0, 22, -34, 14);
                path.Close();
                canvas.DrawPath(path.Snapshot(), teeth);
                pen.StrokeWidth = 6.5f;
                canvas.DrawPath(path.Snapshot(), pen);
                canvas.DrawLine(-24, 6, 24, 6, pen);
                break;
            case Mouth.Frown:
                path.MoveTo(-24, 12);
                path.QuadTo(0, -12, 24, 12);
                canvas.DrawPath(path.Snapshot(), pen);
                break;
            case Mouth.Wavy:
                path.MoveTo(-32, 6);
                path.CubicTo(-18, -16, -10, 20, 0, 4);
                path.CubicTo(10, -14, 18, 20, 32, 0);
                canvas.DrawPath(path.Snapshot(), pen);
                break;
            case Mouth.Smirk:
                path.MoveTo(-24, 4);
                path.CubicTo(-6, 14, 20, 10, 34, -10);
                path.MoveTo(28, -14);
                path.QuadTo(36, -10, 38, -3);
                canvas.DrawPath(path.Snapshot(), pen);
                break;
            case Mouth.Small:
                path.MoveTo(-12, 0);
                path.QuadTo(0, -6, 12, 2);
                canvas.DrawPath(path.Snapshot(), pen);
                break;
            default:
                path.MoveTo(-27, -4);
                path.QuadTo(0, 15, 27, -4);
                canvas.DrawPath(path.Snapshot(), pen);
                break;
        }
        canvas.Restore();
    }

    private static void Blush(SKCanvas canvas, FaceStyle style, float strength)
    {
        foreach (int side in new[] { -1, 1 })
        {
            var at = new SKPoint(Size / 2 + side * 158, EyeY + 88);
            byte alpha = (byte)Math.Min(255, 105 * strength * (style.IsFemale ? 1.2f : .9f));
            using var paint = new SKPaint { IsAntialias = true };
            canvas.Save();
            canvas.Translate(at.X, at.Y);
            canvas.Scale(1, .60f);
            paint.Shader = SKShader.CreateRadialGradient(default, 46, [new SKColor(255, 104, 108, alpha), new SKColor(255, 104, 108, (byte)(alpha * .8f)), new SKColor(255, 104, 108, 0)], [0, .55f, 1], SKShaderTileMode.Clamp);
            canvas.DrawCircle(0, 0, 46, paint);
            canvas.Restore();
        }
    }

    private static void Marks(SKCanvas canvas, FaceStyle style)
    {
        float left = Size / 2 - EyeX, right = Size / 2 + EyeX;
        using var fill = new SKPaint { IsAntialias = true, Color = Colour(style.MarkColour) };
        using var pen = Pen(9, Colour(style.MarkColour));
        switch (style.Mark)
        {
            case Mark.Scar:
                canvas.DrawLine(right - 8, EyeY - 140, right + 34, EyeY + 116, pen);
                canvas.DrawLine(right + 6, EyeY + 92, right + 46, EyeY + 80, pen);
                break;
            case Mark.Warpaint:
                foreach (float x in new[] { left, right })
                {
                    float way = MathF.Sign(x - Size / 2);
                    for (int i = 0; i < 2; i++)
                    {
                        using var stripe = new SKPathBuilder();
                        stripe.MoveTo(x + way * 10, EyeY + 92 + i * 26);
                        stripe.LineTo(x + way * 84, EyeY + 74 + i * 26);
                        stripe.LineTo(x + way * 84, EyeY + 86 + i * 26);
                        stripe.LineTo(x + way * 12, EyeY + 106 + i * 26);
                        stripe.Close();
                        canvas.DrawPath(stripe.Snapshot(), fill);
                    }
                }
                break;
            case Mark.Freckles:
                foreach (int side in new[] { -1, 1 })
                    foreach (var (x, y) in new[] { (128, 84), (150, 96), (170, 82), (140, 108), (166, 106) })
                        canvas.DrawCircle(Size / 2 + side * x, EyeY + y - 6, 5, fill);
                break;
            case Mark.Mole: canvas.DrawCircle(right + 18, EyeY + 100, 6, fill); break;
            case Mark.Whiskers:
                foreach (int side in new[] { -1, 1 }) for (int i = 0; i < 2; i++)
                    canvas.DrawLine(Size / 2 + side * 128, EyeY + 84 + i * 22, Size / 2 + side * 188, EyeY + 74 + i * 28, pen);
                break;
            case Mark.Star:
                using (var star = new SKPathBuilder())
                {
                    for (int i = 0; i < 10; i++)
                    {
                        var (sin, cos) = MathF.SinCos(MathF.PI * i / 5);
                        float r = i % 2 == 0 ? 24 : 10;
                        var p = new SKPoint(right + 42 + sin * r, EyeY + 86 - cos * r);
                        if (i == 0) star.MoveTo(p); else star.LineTo(p);
                    }
                    star.Close();
                    canvas.DrawPath(star.Snapshot(), fill);
                }
                break;
        }
    }

    private static void Patch(SKCanvas canvas)
    {
        float x = Size / 2 - EyeX;
        using var strap = Pen(16, new(44, 30, 46));
        canvas.DrawLine(x - 150, EyeY - 40, x + 330, EyeY - 190, strap);
        using var cloth = new SKPaint { IsAntialias = true, Color = new(52, 36, 54) };
        using var path = new SKPathBuilder();
        path.MoveTo(x - 74, EyeY - 62);
        path.QuadTo(x, EyeY - 104, x + 72, EyeY - 72);
        path.CubicTo(x + 78, EyeY + 30, x + 30, EyeY + 84, x, EyeY + 84);
        path.CubicTo(x - 40, EyeY + 80, x - 82, EyeY + 20, x - 74, EyeY - 62);
        path.Close();
        canvas.DrawPath(path.Snapshot(), cloth);
        using var seam = Pen(5, new(120, 92, 112));
        seam.PathEffect = SKPathEffect.CreateDash([12, 10], 0);
        canvas.Save();
        canvas.Scale(.82f, .82f, x, EyeY - 6);
        canvas.DrawPath(path.Snapshot(), seam);
        canvas.Restore();
    }

    private static void Mask(SKCanvas canvas, int colour)
    {
        using var cloth = new SKPaint { IsAntialias = true, Color = Colour(colour) };
        using var path = new SKPathBuilder();
        path.MoveTo(-10, EyeY + 50);
        path.CubicTo(120, EyeY + 84, 190, EyeY + 66, Size / 2, EyeY + 50);
        path.CubicTo(Size - 190, EyeY + 66, Size - 120, EyeY + 84, Size + 10, EyeY + 50);
        path.LineTo(Size + 10, Size + 10);
        path.LineTo(-10, Size + 10);
        path.Close();
        canvas.DrawPath(path.Snapshot(), cloth);
        using var fold = Pen(6, Mix(Colour(colour), new(20, 8, 40), .45f));
        canvas.DrawPath(path.Snapshot(), fold);
        foreach (int side in new[] { -1, 1 })
        {
            using var crease = new SKPathBuilder();
            crease.MoveTo(Size / 2 + side * 40, EyeY + 96);
            crease.QuadTo(Size / 2 + side * 100, EyeY + 128, Size / 2 + side * 170, EyeY + 112);
            canvas.DrawPath(crease.Snapshot(), fold);
        }
    }

    private static void Drop(SKCanvas canvas, float x, float y, float size)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(x, y - size * 1.7f);
        path.CubicTo(x + size * 1.3f, y, x + size, y + size, x, y + size);
        path.CubicTo(x - size, y + size, x - size * 1.3f, y, x, y - size * 1.7f);
        path.Close();
        using var water = new SKPaint { IsAntialias = true, Color = new(140, 212, 255) };
        canvas.DrawPath(path.Snapshot(), water);
        using var rim = Pen(3.5f, new(66, 130, 200));
        canvas.DrawPath(path.Snapshot(), rim);
    }

    private static SKPaint Pen(float width, SKColor colour) => new()
    {
        IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round, Color = colour,
    };

    private static SKColor Colour(int rgb) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);

    private static SKColor Mix(SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t), (byte)(a.Blue + (b.Blue - a.Blue) * t));
}
