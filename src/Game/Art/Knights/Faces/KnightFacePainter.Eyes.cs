/*
 * Draws one eye with its brow at a time onto the face picture. EyeAndBrow moves the origin to the
 * eye, mirrors the canvas for one side and chooses between OpenEye and ClosedEye by mood and
 * blink. The path methods only return outlines, measured from the half width w, the half height h
 * and the height top of the upper lid, with y growing downward. What must look the same way in
 * both eyes, such as gaze and lights, is multiplied by side to undo the mirroring.
 */
using SkiaSharp;

namespace Drumroad.Game.Art.Knights.Faces;

/// <summary>Eyes and brows. Each is drawn around the origin with x growing outward, so that both sides are alike.</summary>
internal static partial class KnightFacePainter
{
    /// <summary>
    /// Side is 1 or -1 and serves as both offset and mirror. Behind an eyepatch the eye on side -1
    /// is left out, but its brow is still drawn.
    /// </summary>
    private static void EyeAndBrow(SKCanvas canvas, FaceStyle style, Expression face, Look look, float shut, int side)
    {
        canvas.Save();
        canvas.Translate(Middle + side * EyeX, EyeY);
        canvas.Scale(side, 1);
        if (style.Mark != Mark.Eyepatch || side > 0)
        {
            var eye = side < 0 ? face.Right : face.Left;
            // Looking left gives .26 on side 1 and -.26 on side -1; the mirroring turns the second
            // round, so both irises move toward larger x in the picture.
            float gaze = look == Look.Ahead ? 0 : (look == Look.Left ? 1 : -1) * side * .26f;
            // The lower of the mood's lid and the blink wins, so a blink never opens a drooping
            // eye. At shut .5 the lid hangs halfway; at 1 the closed stroke takes over. Eyes that
            // the mood already closes keep their shape during a blink.
            if (eye == Eye.Open && shut < .9f) OpenEye(canvas, style, face, MathF.Max(face.Lid, shut), gaze, side);
            else ClosedEye(canvas, style, eye == Eye.Open ? Eye.Shut : eye);
        }
        Brow(canvas, style, face);
        canvas.Restore();
    }

    private static void OpenEye(SKCanvas canvas, FaceStyle style, Expression face, float lid, float gaze, int side)
    {
        // The lid runs from -h when open to h when shut: .34 puts it at -.32h and .5 at the
        // middle. The clamp lets it rise to -1.2h and stops it at .9h, so that the opening never
        // turns inside out.
        float w = EyeW * style.EyeWidth, h = EyeH * style.EyeHeight, top = -h + 2 * h * Math.Clamp(lid, -.1f, .95f);
        using var white = Fill(SKShader.CreateLinearGradient(new(0, -h), new(0, h * .3f), [new(206, 200, 226), SKColors.White], SKShaderTileMode.Clamp));
        using var lidShadow = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = h * .34f, Color = new(70, 40, 90, 70) };
        using var lashes = Fill(Ink);
        using var lowerLid = Pen(4.5f, Ink.WithAlpha(150));
        canvas.Save();
        // As x grows outward and y downward, a negative turn raises the outer corner on both
        // sides.
        canvas.RotateDegrees(-style.Slant);

        // A second save, so that the clip can be lifted while the slant stays for the lashes.
        canvas.Save();
        canvas.ClipPath(Opening(w, h, top), antialias: true);
        canvas.DrawRect(-w * 2, -h * 2, w * 4, h * 4, white);
        Iris(canvas, Colour(style.Iris), gaze * w - w * .05f, h * (.02f - face.GazeUp), w * .80f * face.Pupil, h * .86f * face.Pupil, side);
        // The stroke is centred on the lid's edge and the clip cuts off its upper half, which
        // leaves a shadow about .17h deep on the eye.
        canvas.DrawPath(UpperLid(w, h, top), lidShadow);
        canvas.Restore();

        canvas.DrawPath(Lash(w, h, top, style.IsFemale), lashes);
        canvas.DrawPath(LowerLid(w, h), lowerLid);
        canvas.Restore();
    }

    /// <summary>
    /// Here x and y are the centre, w and h the radii. The layers go from back to front: the body
    /// dark at the top and bright below, rim, pupil, glow and lights. An offset of -side * .34w
    /// ends up .34w toward smaller x in the picture for both eyes.
    /// </summary>
    private static void Iris(SKCanvas canvas, SKColor colour, float x, float y, float w, float h, int side)
    {
        SKColor[] downward = [Mix(colour, new(34, 16, 56), .80f), Mix(colour, new(40, 20, 70), .25f), Mix(colour, SKColors.White, .42f)];
        using var iris = Fill(SKShader.CreateLinearGradient(new(0, y - h), new(0, y + h), downward, [0, .5f, 1], SKShaderTileMode.Clamp));
        using var rim = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 5, Color = Mix(colour, new(30, 14, 48), .78f) };
        using var pupil = Fill(new SKColor(28, 14, 40));
        using var glint = Fill(Mix(colour, SKColors.White, .62f).WithAlpha(190));
        using var light = Fill(SKColors.White);
        canvas.DrawOval(x, y, w, h, iris);
        canvas.DrawOval(x, y, w - 2, h - 2, rim);
        canvas.DrawOval(x, y - h * .06f, w * .42f, h * .44f, pupil);
        canvas.DrawOval(x, y + h * .62f, w * .48f, h * .20f, glint);
        // The lights stay on the same side in both eyes.
        canvas.DrawOval(x - side * w * .34f, y - h * .42f, w * .34f, h * .27f, light);
        canvas.DrawOval(x + side * w * .40f, y + h * .34f, w * .15f, h * .12f, light);
    }

    /// <summary>
    /// The closed outline, used as a clip: from the inner corner along the upper lid to the outer
    /// corner and back below. Its upper curves must match those of UpperLid, or the shadow would
    /// leave the edge.
    /// </summary>
    private static SKPath Opening(float w, float h, float top)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(-w, h * .18f);
        path.CubicTo(-w * 1.02f, top * .95f + h * .06f, -w * .45f, top, w * .08f, top);
        path.CubicTo(w * .72f, top, w * 1.06f, top * .55f, w, h * .12f);
        path.CubicTo(w * .96f, h * .78f, w * .5f, h, 0, h);
        path.CubicTo(-w * .55f, h, -w * .96f, h * .74f, -w, h * .18f);
        path.Close();
        return path.Detach();
    }

    /// <summary>
    /// Covers just the outer half and runs slightly below the opening, which ends at h.
    /// </summary>
    private static SKPath LowerLid(float w, float h)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(w * .86f, h * .62f);
        path.QuadTo(w * .55f, h * 1.02f, w * .05f, h * 1.03f);
        return path.Detach();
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
        // Thickness above the lid's edge at the middle. With the 4 below it, which cover the edge
        // of the opening, the stroke is 19 or 21 high there; at the inner corner it narrows to a
        // point.
        float thick = female ? 17 : 15;
        var path = new SKPathBuilder();
        path.MoveTo(-w * 1.04f, h * .16f);
        path.CubicTo(-w * 1.12f, top * .95f, -w * .5f, top - thick * .8f, w * .08f, top - thick);
        path.CubicTo(w * .66f, top - thick, w * 1.08f, top * .72f, w * 1.16f, top * .30f);
        // Two points for a female knight, one shorter point otherwise. Their heights depend on
        // top, so the flick sinks as the lid does.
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
        // Arch bows upward, Squeezed is an angle with its point toward the nose, and the rest,
        // blinks included, sag to about .43h.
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
        // Rests 27 above the top of the open eye and rises with BrowLift: .30 puts it at -1.3h -
        // 27. The lid plays no part, so brows stay still during a blink.
        float h = EyeH * style.EyeHeight, y = -h - 27 - face.BrowLift * h, weight = (style.IsFemale ? 8 : 13) * style.BrowWeight;
        canvas.Save();
        canvas.Translate(0, y);
        // The inner end lies at negative x, so a negative turn lowers it: a tilt of 24 turns by
        // -24 for an angry look. Raised inner ends get nine tenths of their angle: -20 turns by
        // 18.
        canvas.RotateDegrees(face.BrowTilt > 0 ? -face.BrowTilt : -face.BrowTilt * .9f);
        using var paint = Fill(Colour(style.Brow));
        using var path = new SKPathBuilder();
        path.MoveTo(-48, weight * .5f);
        path.QuadTo(-44, -weight, -30, -weight * .9f);
        path.QuadTo(14, -weight * 1.9f, 56, 4);
        path.QuadTo(14, -weight * .3f, -38, weight * .9f);
        path.Close();
        canvas.DrawPath(path.Snapshot(), paint);
        canvas.Restore();
    }
}
