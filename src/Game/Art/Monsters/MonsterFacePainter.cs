/*
 * Paints one square, transparent picture of a face for a design and a mood and returns it as a
 * texture. The static Draw sets up a canvas in face units, then a painter made for that single
 * picture lays down cheeks, mouth, moustache and eyes in that order, later ones covering earlier
 * ones. Eye and DrawMouth look at the mood first, so a wince replaces whatever kind the design
 * names. Helpers draw in the current frame, so the shift, mirroring and clip set by their caller
 * must be in force, and each Save needs its Restore.
 */
using SkiaSharp;
using Mood = Drumroad.Game.Art.Monsters.MonsterLook.Mood;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Monsters;

/// <summary>Draws a monster's face in a mood. The picture reaches from -1 to 1 both ways, y up; the monster's right eye is on the left.</summary>
internal sealed class MonsterFacePainter
{
    private static readonly SKColor ink = new(52, 28, 62), light = new(255, 253, 232), brass = new(255, 205, 80);
    private static readonly SKColor gum = new(150, 34, 66), tongue = new(255, 126, 138), tooth = new(255, 252, 238);

    private readonly SKCanvas canvas;
    private readonly FaceDesign face;
    private readonly Mood mood;

    private MonsterFacePainter(SKCanvas canvas, FaceDesign face, Mood mood) => (this.canvas, this.face, this.mood) = (canvas, face, mood);

    public static Texture Draw(FaceDesign face, Mood mood)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(face.Size, face.Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        // The origin goes to the middle and y is flipped; for a size of 256 one unit is 128 pixels
        // and the corner pixel (0, 0) is at (-1, 1).
        canvas.Translate(face.Size / 2f, face.Size / 2f);
        canvas.Scale(face.Size / 2f, -face.Size / 2f);
        // The edge stays clear: it goes on over all the rest of the monster.
        canvas.ClipRect(new(-.98f, -.98f, .98f, .98f));
        new MonsterFacePainter(canvas, face, mood).Draw();
        canvas.Flush();
        return Texture.From(bitmap, forCard: true);
    }

    private bool IsFierce => mood == Mood.Fierce;
    /// <summary>
    /// A scowl of .35 becomes .65 when fierce, and one of 0 still becomes .55, so even a mild face
    /// turns angry.
    /// </summary>
    private float Scowl => mood switch { Mood.Fierce => MathF.Max(face.Scowl + .3f, .55f), Mood.Hurt => -.5f, _ => face.Scowl };

    private void Draw()
    {
        if (face.Blush != 0) Cheeks();
        DrawMouth();
        if (face.HasMoustache) Moustache();
        if (face.Eyes == Eyes.Cyclops) Eye(0, 1);
        else
        {
            Eye(-face.Apart, -1);
            Eye(face.Apart, 1);
        }
    }

    private void Cheeks()
    {
        float r = face.EyeSize;
        foreach (int side in BothSides)
            Oval(side * (face.Apart + r * .9f), face.EyeY - r * 1.35f, r * .62f, r * .36f, Colour(face.Blush).WithAlpha(170));
    }

    /// <summary>From here on x grows outward, for both eyes alike.</summary>
    private void Eye(float x, int side)
    {
        // The frame is saved because the shift and the mirroring must not carry over to the other
        // eye. With the mirroring on, negative x points to the nose in all that follows.
        canvas.Save();
        canvas.Translate(x, face.EyeY);
        canvas.Scale(side, 1);
        float r = face.EyeSize;
        if (mood == Mood.Hurt) Squeezed(r);
        else if (mood == Mood.Blink) Closed(r);
        else if (face.Eyes is Eyes.Moon or Eyes.Slit or Eyes.Cyclops) Moon(r, side);
        else if (face.Eyes == Eyes.Ember) Ember(r);
        else if (face.Eyes == Eyes.Button) Button(r);
        else Bead(r, side);
        // Drawn last so that it lies over the eye, and only on side 1, which takes in the single
        // eye of a cyclops.
        if (face.HasMonocle && side > 0) Monocle(r);
        canvas.Restore();
    }

    private void Moon(float r, int side)
    {
        float w = r * (face.Eyes == Eyes.Cyclops ? 1.1f : .94f), h = r * 1.1f;
        Oval(0, 0, w + .045f, h + .045f, ink);
        canvas.Save();
        using var opening = new SKPathBuilder();
        opening.AddOval(new(-w, -h, w, h));
        // Gradient, pupil, glints and lid are cut to the eyeball by this clip; the slightly larger
        // ink oval beneath stays visible as a rim.
        canvas.ClipPath(opening.Snapshot(), antialias: true);
        SKColor[] shades = [Mix(light, Colour(face.Iris), .15f), Mix(light, Colour(face.Iris), .75f)];
        using var white = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, h), new(0, -h), shades, SKShaderTileMode.Clamp) };
        canvas.DrawRect(-1, -1, 2, 2, white);
        // Looking a little at each other, the eyes seem to see something.
        float gaze = face.Eyes == Eyes.Cyclops ? 0 : -r * .16f, size = IsFierce ? .42f : .56f, narrow = face.Eyes == Eyes.Slit ? .34f : .88f;
        Oval(gaze, -r * .04f, r * size * narrow, r * size * 1.12f, ink);
        // Multiplying by side cancels the mirroring, so the glints fall on the same side of the
        // picture in both eyes, as from one lamp, while the gaze stays mirrored.
        Oval(gaze - side * r * .16f * narrow, r * size * .48f, r * .17f, r * .19f, SKColors.White);
        Oval(gaze + side * r * .2f * narrow, -r * size * .55f, r * .08f, r * .08f, SKColors.White.WithAlpha(210));
        Lid(r, w, h);
        canvas.Restore();
    }

    /// <summary>Hangs over the eye and gives it its temper.</summary>
    private void Lid(float r, float w, float h)
    {
        // Droop 0 puts the lid's edge at the top of the eye, .5 at the middle and 1 at the bottom.
        // A positive scowl lowers the nose end and lifts the outer one. With h and r .34, Droop
        // .08 and Scowl .35, the edge hangs at .29 and tilts by .1, so it runs from .19 up to .38.
        float hang = h * (1 - 2 * face.Droop), tilt = Scowl * r * .8f;
        using var lid = new SKPathBuilder();
        lid.MoveTo(-w * 1.3f, hang - tilt);
        lid.QuadTo(0, hang + r * .12f, w * 1.3f, hang + tilt);
        // The shape overshoots the eye at the top and sides, so callers must have clipped to the
        // eye first.
        lid.LineTo(w * 1.3f, h * 2);
        lid.LineTo(-w * 1.3f, h * 2);
        lid.Close();
        Fill(lid, Colour(face.Lid));
        using var edge = new SKPathBuilder();
        edge.MoveTo(-w * 1.3f, hang - tilt);
        edge.QuadTo(0, hang + r * .12f, w * 1.3f, hang + tilt);
        Line(edge, .055f, ink);
    }

    private void Bead(float r, int side)
    {
        Oval(0, 0, r * .66f, r * .9f, ink);
        Oval(0, -r * .42f, r * .4f, r * .3f, Colour(face.Iris).WithAlpha(150));
        Oval(-side * r * .2f, r * .36f, r * .24f, r * .26f, SKColors.White);
        Brow(r);
    }

    private void Ember(float r)
    {
        Oval(0, 0, r * 1.02f, r * 1.02f, ink);
        canvas.Save();
        using var hollow = new SKPathBuilder();
        hollow.AddOval(new(-r, -r, r, r));
        canvas.ClipPath(hollow.Snapshot(), antialias: true);
        SKColor[] shades = [light, Colour(face.Iris), Mix(Colour(face.Iris), ink, .6f), ink];
        // A fierce eye glows to its full radius, a calm one has faded to ink at .8 of it. The four
        // stops pair one to one with the four shades.
        float reach = r * (IsFierce ? 1 : .8f);
        using var fade = SKShader.CreateRadialGradient(new(-r * .1f, -r * .1f), reach, shades, [.1f, .42f, .72f, 1], SKShaderTileMode.Clamp);
        using var glow = new SKPaint { IsAntialias = true, Shader = fade };
        canvas.DrawOval(-r * .1f, -r * .1f, r * .82f, r * .82f, glow);
        Lid(r, r, r);
        canvas.Restore();
    }

    private void Button(float r)
    {
        Oval(0, 0, r * .86f, r * .86f, ink);
        Oval(0, r * .03f, r * .72f, r * .72f, Colour(face.Iris));
        Ring(r * .5f, .035f, Mix(Colour(face.Iris), ink, .45f));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-.2f, -.2f), (.2f, -.2f), (-.2f, .2f), (.2f, .2f)]) Oval(x * r, y * r, r * .1f, r * .1f, ink);
        Stroke(.05f, ink, (-r * .2f, -r * .2f), (r * .2f, r * .2f));
        Stroke(.05f, ink, (-r * .2f, r * .2f), (r * .2f, -r * .2f));
        Brow(r);
    }

    private void Brow(float r)
    {
        // The brow tilts as the lid does: the nose end drops when Scowl is positive.
        float tilt = Scowl * r * .5f, y = r * 1.2f;
        Stroke(.1f, Colour(face.Lid), (-r * .72f, y - tilt), (r * .72f, y + tilt));
    }

    private void Closed(float r)
    {
        // A bead eye has no lid to show, so for it just the curved line is drawn.
        if (face.Eyes != Eyes.Bead) Oval(0, 0, r * .94f, r * 1.05f, Colour(face.Lid));
        using var path = new SKPathBuilder();
        path.MoveTo(-r * .8f, -r * .12f);
        path.QuadTo(0, -r * .62f, r * .8f, -r * .12f);
        Line(path, .075f, ink);
    }

    private void Squeezed(float r)
    {
        // The point lies towards the nose, so the mirrored pair reads as two arrowheads facing
        // each other.
        using var path = new SKPathBuilder();
        path.MoveTo(r * .8f, r * .62f);
        path.LineTo(-r * .6f, 0);
        path.LineTo(r * .8f, -r * .62f);
        Line(path, .11f, ink);
    }

    private void Monocle(float r)
    {
        Ring(r * 1.18f, .07f, brass);
        Stroke(.03f, brass, (r * .7f, -r), (r * 1.3f, -r * 2.6f));
    }

    private void DrawMouth()
    {
        canvas.Save();
        canvas.Translate(0, face.MouthY);
        float m = face.MouthSize;
        // A design without a mouth passes both tests and reaches OwnMouth, which has no case for
        // None and so draws nothing. Jagged also goes there when fierce and grows by 1.15 instead
        // of turning into the open mouth.
        if (mood == Mood.Hurt && face.Mouth != Mouth.None) Wail(m);
        else if (IsFierce && face.Mouth is not (Mouth.None or Mouth.Jagged)) Open(m * 1.15f, m * .95f);
        else OwnMouth(m);
        canvas.Restore();
    }

    private void OwnMouth(float m)
    {
        switch (face.Mouth)
        {
            case Mouth.Line: Stroke(.07f, ink, (-m * .7f, 0), (m * .7f, 0)); break;
            case Mouth.Smile: Arc(m, m * .5f); break;
            case Mouth.Frown: Arc(m * .8f, -m * .45f); break;
            case Mouth.Fangs:
                Arc(m, m * .3f);
                Fang(-m * .5f, -m * .04f, m * .24f);
                Fang(m * .5f, -m * .04f, m * .24f);
                break;
            case Mouth.Open: Open(m, m * .75f); break;
            case Mouth.Grin: Teeth(m); break;
            case Mouth.Jagged: Jagged(m * (IsFierce ? 1.15f : 1)); break;
            case Mouth.Snout: Snout(m); break;
        }
    }

    private void Open(float half, float depth)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(-half, depth * .35f);
        path.QuadTo(0, depth * .12f, half, depth * .35f);
        path.CubicTo(half * .98f, -depth * .5f, half * .5f, -depth * .8f, 0, -depth * .8f);
        path.CubicTo(-half * .5f, -depth * .8f, -half * .98f, -depth * .5f, -half, depth * .35f);
        path.Close();
        Fill(path, gum);
        canvas.Save();
        // The tongue reaches past the lower lip and is trimmed here; the outline comes after the
        // restore so that the clip does not cut it to half its width.
        canvas.ClipPath(path.Snapshot(), antialias: true);
        Oval(0, -depth * .8f, half * .62f, depth * .5f, tongue);
        foreach (int side in BothSides)
        {
            Fang(side * half * .56f, depth * .32f, half * .22f);
            Fang(side * half * .2f, depth * .26f, half * .12f);
        }
        canvas.Restore();
        Line(path, .06f, ink);
    }

    private void Wail(float m)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(-m * .9f, 0);
        path.CubicTo(-m * .6f, m * .5f, -m * .3f, m * .5f, 0, 0);
        path.CubicTo(m * .3f, -m * .5f, m * .6f, -m * .5f, m * .9f, 0);
        Line(path, .075f, ink);
    }

    private void Teeth(float m)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(-m, m * .3f);
        path.QuadTo(0, -m * .05f, m, m * .3f);
        path.QuadTo(m * .85f, -m * .62f, 0, -m * .66f);
        path.QuadTo(-m * .85f, -m * .62f, -m, m * .3f);
        path.Close();
        Fill(path, tooth);
        canvas.Save();
        canvas.ClipPath(path.Snapshot(), antialias: true);
        // Five uprights, from -.72 to .72 of the half width, part the grin into six columns; they
        // are drawn too long and the clip trims them to the lips.
        for (int i = -2; i <= 2; i++) Stroke(.035f, ink, (i * m * .36f, m), (i * m * .36f, -m));
        Stroke(.035f, ink, (-m, -m * .22f), (m, -m * .22f));
        canvas.Restore();
        Line(path, .06f, ink);
    }

    /// <summary>Cut with a knife: pumpkins, stones, ice.</summary>
    private void Jagged(float m)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(-m * 1.2f, m * .42f);
        (float X, float Y)[] upperLip = [(-.7f, .05f), (-.42f, .3f), (0, -.02f), (.42f, .3f), (.7f, .05f), (1.2f, .42f)];
        (float X, float Y)[] lowerLip = [(.8f, -.42f), (.45f, -.2f), (.15f, -.62f), (-.25f, -.32f), (-.7f, -.5f)];
        // The upper lip runs left to right and the lower one back from right to left; in another
        // order the outline would cross itself. Close joins the last point to the start.
        foreach (var (x, y) in upperLip.Concat(lowerLip)) path.LineTo(x * m, y * m);
        path.Close();
        Fill(path, Mix(Colour(face.Iris), light, .25f));
        Line(path, .075f, ink);
    }

    private void Snout(float m)
    {
        Oval(-m * .34f, m * .1f, m * .15f, m * .22f, ink);
        Oval(m * .34f, m * .1f, m * .15f, m * .22f, ink);
        // This shift is not undone here; the Restore in DrawMouth takes it back.
        canvas.Translate(0, -m * .9f);
        Arc(m * .6f, m * .2f);
    }

    private void Moustache()
    {
        // Drawn outside the mouth's frame, so MouthY is added by hand.
        float m = face.MouthSize, y = face.MouthY + m * .75f;
        foreach (int side in BothSides)
        {
            using var path = new SKPathBuilder();
            path.MoveTo(0, y);
            path.CubicTo(side * m * .5f, y + m * .5f, side * m, y + m * .1f, side * m * 1.7f, y + m * .55f);
            path.CubicTo(side * m * 1.5f, y - m * .5f, side * m * .5f, y - m * .5f, 0, y - m * .1f);
            path.Close();
            Fill(path, Colour(face.Lid));
            Line(path, .04f, ink);
        }
    }

    private void Arc(float half, float depth)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(-half, depth * .4f);
        // The middle of the curve comes to -.5 of the depth and the ends lie at .4, so a positive
        // depth smiles and a negative one frowns.
        path.QuadTo(0, -depth * 1.4f, half, depth * .4f);
        Line(path, .07f, ink);
    }

    private void Fang(float x, float y, float size)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(x - size * .8f, y);
        path.LineTo(x, y - size * 2);
        path.LineTo(x + size * .8f, y);
        path.Close();
        Fill(path, tooth);
        Line(path, .03f, ink);
    }

    private void Oval(float x, float y, float w, float h, SKColor colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawOval(x, y, w, h, paint);
    }

    private void Ring(float radius, float width, SKColor colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = colour };
        canvas.DrawCircle(0, 0, radius, paint);
    }

    private void Fill(SKPathBuilder path, SKColor colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        // A snapshot leaves the builder usable, which lets callers fill, clip and stroke the same
        // path.
        canvas.DrawPath(path.Snapshot(), paint);
    }

    /// <summary>
    /// Width is in face units: .06 in a picture of 256 is about 7.7 pixels.
    /// </summary>
    private void Line(SKPathBuilder path, float width, SKColor colour)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = colour,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(path.Snapshot(), paint);
    }

    private void Stroke(float width, SKColor colour, params ReadOnlySpan<(float X, float Y)> points)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(points[0].X, points[0].Y);
        foreach (var (x, y) in points[1..]) path.LineTo(x, y);
        Line(path, width, colour);
    }

    /// <summary>
    /// Keeps the low eight bits of each shift: 0xff6a4a gives 255, 106, 74, fully opaque.
    /// </summary>
    private static SKColor Colour(int rgb) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);

    /// <summary>
    /// At 0 the result is a and at 1 it is b: 100 and 200 at .25 give 125. The alpha of both is
    /// dropped.
    /// </summary>
    private static SKColor Mix(SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t), (byte)(a.Blue + (b.Blue - a.Blue) * t));
}
