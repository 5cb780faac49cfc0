/*
 * Turns the calls of a content into textured triangles in a FlatBatch and keeps the images they
 * need in an atlas. After BeginFrame, Paint may run for several layers; each run empties its batch
 * and lets the content call MoveTo, then Text, Art or Image. MoveTo leaves transform, clip and
 * alpha in fields that the drawing calls read. Shapes are built and cut in the piece's units,
 * transformed to pixels, then clipped and added to the batch by Finish. Missing images go to the
 * easel, so EndFrame has to come before the batch is drawn.
 */
using System.Runtime.CompilerServices;
using Drumroad.Engine.Scenes;
using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Turns texts and pictures into triangles. Sizes and places are in the units of the piece that is being painted.</summary>
public sealed class FlatPainter
{
    /// <summary>
    /// The same texture has to give the same Page, or its triangles would not join in one run. The
    /// weak table lets both go together, though the page refers back to its texture.
    /// </summary>
    private static readonly ConditionalWeakTable<Texture, Page> textures = [];

    /// <summary>
    /// Keyed by art, pixel size, scale and greyness, so sprites that look alike share one image. An
    /// entry whose page is gone is replaced when it is next asked for.
    /// </summary>
    private readonly Dictionary<ArtImage, AtlasPiece> drawings = [];
    private readonly Easel easel = new();
    private FlatBatch batch = null!;
    private TimeSpan? patience;
    private Matrix3x2 place;
    private Area clip;
    private float alpha, ordinaryScale, scale;
    private bool isUpright;
    /// <summary>
    /// In the piece's own units, so it is applied before the transform; clip is in pixels and comes
    /// after it.
    /// </summary>
    private (Fill Fill, float Amount, Area Box)? cut;

    internal Atlas Atlas { get; } = new();

    /// <param name="forSlowArt">How long the frame waits for slow pictures, which come later otherwise. Null waits for all.</param>
    internal void BeginFrame(int windowPixels, TimeSpan? forSlowArt)
    {
        Atlas.BeginFrame(windowPixels);
        patience = forSlowArt;
    }

    /// <summary>Paints everything for a picture of so many pixels. New images are whole only after <see cref="EndFrame"/>.</summary>
    internal void Paint(IFlatContent content, FlatBatch into, int width, int height)
    {
        (batch, ordinaryScale) = (into, height / content.Height);
        batch.Clear();
        content.Paint(this, width, height);
        easel.Begin();
    }

    /// <summary>
    /// Null becomes zero here. Draw marks no picture as one that may be late while patience is
    /// null.
    /// </summary>
    internal void EndFrame() => easel.Finish(patience ?? default);

    /// <summary>Goes to the next piece: from its units to pixels, how much of it shows, and where it is cut. False where it has no size.</summary>
    internal bool MoveTo(in Matrix3x2 toPixels, float faded, Area within)
    {
        (place, alpha, clip) = (toPixels, faded, within);
        // Units count upwards and pixels downwards, hence the negative M22. Snap treats the axes
        // apart, which holds only without turn or slant.
        isUpright = MathF.Abs(place.M12) + MathF.Abs(place.M21) < 1e-5f && place.M11 > 0 && place.M22 < 0;
        // The longer of the two transformed axes: M11 = 2 and M22 = -3 without a turn give 3
        // pixels a unit.
        scale = MathF.Max(new Vector2(place.M11, place.M12).Length(), new Vector2(place.M21, place.M22).Length());
        return scale > 0;
    }

    internal void Text(TextPicture text, Area box, float strength)
    {
        float sharp = text.Sharpness.Choose(scale, ordinaryScale);
        if (text.Image is not { Page.IsGone: false } || text.Scale != sharp) DrawAnew(text, sharp);
        var corner = box.Centre + text.Corner;
        Image(text.Image!, corner, new(text.Image!.Width / sharp, text.Image.Height / sharp), Colour.White.Fade(strength), sharp);
    }

    internal void Art(ArtPicture sprite, string name, Area box, Colour colour, Fill fill, float amount, bool isTiled, bool isGrey)
    {
        // The name is looked up only when the book's version differs from the one seen last, not
        // in every frame.
        if (sprite.Version != SpriteBook.Version) (sprite.Art, sprite.Version) = (SpriteBook.Find(name), SpriteBook.Version);
        if (sprite.Art is not { } art) return;
        // Tiles take neither fill nor amount, since Tile needs the cut for its own box.
        if (isTiled)
        {
            Tile(sprite, art, box, colour, isGrey);
            return;
        }
        float sharp = sprite.Sharpness.Choose(scale, ordinaryScale);
        float cap = art.Cap(box.Size.Y);
        // With a cap of 10, only a box wider than 24 units is stretched. Its width goes to Draw as
        // 0, so boxes of different widths share one image.
        bool isStretched = cap > 0 && box.Size.X > 2 * cap + 4;
        var image = Draw(sprite, art, isStretched ? 0 : box.Size.X, box.Size.Y, cap, sharp, isGrey);
        if (amount < 1) cut = (fill, amount, box);
        if (isStretched) Stretch(image, art, box, cap, colour, sharp);
        else Image(image, new(box.Low.X - art.Margin, box.High.Y + art.Margin), box.Size + new Vector2(2 * art.Margin), colour, sharp);
        // Left set, the cut would also trim the next piece that goes through Quad.
        cut = null;
    }

    internal void Image(Texture texture, Area box, Area part, Colour colour, float radius)
    {
        var page = textures.GetValue(texture, static t => new(t.Width, t.Height) { Texture = t });
        Polygon shape = new(stackalloc (Vector2, Vector2)[Polygon.MostCorners], stackalloc (Vector2, Vector2)[Polygon.MostCorners]);
        // Seven points round each corner make 28; without a radius one point each makes 4.
        int steps = radius > 0 ? 6 : 0;
        radius = MathF.Min(radius, MathF.Min(box.Size.X, box.Size.Y) / 2);
        for (int corner = 0; corner < 4; corner++)
        {
            // Goes from low left to low right, high right and high left. The angles start at 180
            // degrees and advance in the same sense, so the outline stays convex, as the fan in
            // AddFan needs.
            Vector2 side = new(corner is 0 or 3 ? -1 : 1, corner < 2 ? -1 : 1);
            var centre = box.Centre + side * (box.Size / 2 - new Vector2(radius));
            for (int i = 0; i <= steps; i++)
            {
                float angle = (corner * 90 + 180 + (steps > 0 ? 90f * i / steps : 45)) * Maths.Degrees;
                var point = steps > 0 ? centre + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius : box.Centre + side * box.Size / 2;
                var share = (point - box.Low) / box.Size;
                var uv = part.Low + share * part.Size;
                // The part counts from the bottom and the page from the top: .25 of the way up
                // becomes .75.
                shape.Add(point, new(uv.X, 1 - uv.Y));
            }
        }
        shape.Transform(place);
        Finish(page, ref shape, colour);
    }

    /// <summary>The image of a sprite; the one before while the right one is being painted.</summary>
    private AtlasPiece Draw(ArtPicture sprite, FlatArt art, float width, float height, float cap, float sharp, bool isGrey)
    {
        // At least one pixel, so that a tiny piece still gets an image. Only a width of 0 stays 0,
        // as the mark of a stretched one.
        int pixelHeight = Math.Max(1, (int)MathF.Round(height * sharp)), pixelWidth = width == 0 ? 0 : Math.Max(1, (int)MathF.Round(width * sharp));
        var key = new ArtImage(art, pixelWidth, pixelHeight, sharp, isGrey);
        if (sprite.Image is { Page.IsGone: false } known && sprite.Key == key) return Seen(known);
        var before = sprite.Key.Art == art ? sprite.Image : null;
        if (!drawings.TryGetValue(key, out var image) || image.Page.IsGone)
        {
            // What is in view must not blink because its page was dropped.
            bool wouldBlink = before is { Page.IsGone: true } && before.LastFrame >= Time.Frame - 1;
            image = drawings[key] = DrawAnew(key, width, height, cap, mayBeLate: art.IsSlow && patience is not null && !wouldBlink);
        }
        // The sprite's key is left alone, so the next frame asks again until the new image is
        // ready. Without a usable earlier image, the late one itself is returned.
        if (image.IsLate && before is { IsLate: false, Page.IsGone: false }) return Seen(before);
        (sprite.Key, sprite.Image) = (key, image);
        return Seen(image);
    }

    // Apart from the callers, which run for every widget in every frame and must leave no garbage.
    private void DrawAnew(TextPicture text, float sharp)
    {
        // The lambda captures both parameters, so its closure is allocated on entry. Inside Text
        // that would happen even when the image is kept.
        text.Scale = sharp;
        var (width, height) = text.PixelSize(sharp);
        text.Image = Atlas.Reserve(width, height);
        easel.Paint(text.Image, canvas =>
        {
            canvas.Scale(sharp);
            text.Paint(canvas);
        });
    }

    private AtlasPiece DrawAnew(ArtImage key, float width, float height, float cap, bool mayBeLate)
    {
        int inner = key.Width > 0 ? key.Width : StretchedWidth(cap, key.Scale), margin = (int)MathF.Ceiling(key.Art.Margin * key.Scale);
        var image = Atlas.Reserve(inner + 2 * margin, key.Height + 2 * margin);
        easel.Paint(image, canvas =>
        {
            if (key.IsGrey) canvas.SaveLayer(Grey);
            canvas.Translate(margin, margin);
            // The size was rounded to whole pixels, and the scale is adjusted to fill them: height
            // 10.3 at scale 2 gives 21 pixels, so y is about 2.04. A stretched image has no width
            // to fill and keeps the plain scale.
            float x = width == 0 ? key.Scale : key.Width / width, y = key.Height / height;
            canvas.Scale(x, y);
            key.Art.Paint(canvas, inner / x, height);
            if (key.IsGrey) canvas.Restore();
        }, mayBeLate);
        return image;
    }

    /// <summary>
    /// Both caps rounded up, with two columns between them: a cap of 10.2 at scale 2 gives 2 * 21 +
    /// 2 = 44. The result is even, so its middle falls between those two columns, where Stretch
    /// samples.
    /// </summary>
    private static int StretchedWidth(float cap, float sharp) => 2 * (int)MathF.Ceiling(cap * sharp) + 2;

    /// <summary>
    /// Draw reads this stamp to tell whether an image that lost its page was in view a frame ago.
    /// </summary>
    private static AtlasPiece Seen(AtlasPiece piece)
    {
        piece.LastFrame = Time.Frame;
        return piece;
    }

    /// <summary>
    /// The weights of each row add up to 1, so white stays white; alpha is untouched.
    /// </summary>
    private static readonly SKPaint Grey = new()
    {
        ColorFilter = SKColorFilter.CreateColorMatrix([.3f, .5f, .2f, 0, 0, .3f, .5f, .2f, 0, 0, .3f, .5f, .2f, 0, 0, 0, 0, 0, 1, 0]),
    };

    /// <summary>Both ends as they are, and the column between them drawn out.</summary>
    private void Stretch(AtlasPiece image, FlatArt art, Area box, float cap, Colour colour, float sharp)
    {
        // Rounded up to whole pixels as in DrawAnew, or the caps would sit beside their place.
        float margin = MathF.Ceiling(art.Margin * sharp) / sharp;
        float top = box.High.Y + margin, height = image.Height / sharp, end = (image.Width / 2 - 1) / sharp;
        float left = box.Low.X - margin, right = box.High.X + margin;
        int middle = image.Width / 2;
        if (isUpright && MathF.Abs(scale - sharp) < 1e-4f)
        {
            left = Snap(left, place.M11, place.M31);
            right = Snap(right, place.M11, place.M31);
            top = Snap(top, place.M22, place.M32);
        }
        Quad(image, new(left, top), new(end, height), new(0, 0), new(middle - 1, image.Height), colour);
        // Both texel corners have the same X, so one column fills the gap whatever its width. Of
        // an image 44 wide, the ends take columns 0 to 20 and 23 to 43, and this samples at 22.
        Quad(image, new(left + end, top), new(right - left - 2 * end, height), new(middle, 0), new(middle, image.Height), colour);
        Quad(image, new(right - end, top), new(end, height), new(middle + 1, 0), new(image.Width, image.Height), colour);
    }

    private void Tile(ArtPicture sprite, FlatArt art, Area box, Colour colour, bool isGrey)
    {
        float sharp = sprite.Sharpness.Choose(scale, ordinaryScale);
        var image = Draw(sprite, art, art.Width, art.Height, 0, sharp, isGrey);
        // An amount of 1 makes Part return the bare box, which trims the margins and the tiles
        // that run over the edge.
        cut = (Fill.FromLeft, 1, box);
        // A remainder of up to half a unit starts no further tile: height 100 with tiles of 33.2
        // takes three rows. The art's width and height must be above 0, or the loops do not end.
        for (float y = box.High.Y; y > box.Low.Y + .5f; y -= art.Height)
            for (float x = box.Low.X; x < box.High.X - .5f; x += art.Width)
                Image(image, new(x - art.Margin, y + art.Margin), new(art.Width + 2 * art.Margin, art.Height + 2 * art.Margin), colour, sharp);
        cut = null;
    }

    /// <summary>Draws a whole image. Where it shows upright and in its own size, its pixels fall on the window's.</summary>
    private void Image(AtlasPiece image, Vector2 corner, Vector2 size, Colour colour, float sharp)
    {
        Seen(image);
        if (isUpright && MathF.Abs(scale - sharp) < 1e-4f)
        {
            corner = new(Snap(corner.X, place.M11, place.M31), Snap(corner.Y, place.M22, place.M32));
            // Taken from the image's pixels, so that one texel meets one pixel.
            size = new(image.Width / place.M11, image.Height / -place.M22);
        }
        Quad(image, corner, size, default, new(image.Width, image.Height), colour);
    }

    /// <summary>
    /// Rounds in pixels and goes back to units: 10.3 with factor 2 and shift 5 is pixel 25.6,
    /// becomes 26 and returns as 10.5. The factor must not be 0, which isUpright ensures for the
    /// callers.
    /// </summary>
    private static float Snap(float at, float factor, float shift) => (MathF.Round(at * factor + shift) - shift) / factor;

    /// <summary>From the top left corner; texels from the image's top left.</summary>
    private void Quad(AtlasPiece image, Vector2 corner, Vector2 size, Vector2 from, Vector2 to, Colour colour)
    {
        var whole = new Vector2(image.Page.Width, image.Page.Height);
        var start = new Vector2(image.X, image.Y);
        Vector2 a = (start + from) / whole, b = (start + to) / whole;
        Polygon shape = new(stackalloc (Vector2, Vector2)[Polygon.MostCorners], stackalloc (Vector2, Vector2)[Polygon.MostCorners]);
        // Filled again for the second wedge, because the cuts and the transform change the shape
        // in place.
        void Whole(ref Polygon into)
        {
            into.Clear();
            into.Add(corner, a);
            into.Add(new(corner.X + size.X, corner.Y), new(b.X, a.Y));
            into.Add(new(corner.X + size.X, corner.Y - size.Y), b);
            into.Add(new(corner.X, corner.Y - size.Y), new(a.X, b.Y));
        }
        Whole(ref shape);
        if (cut is { } c)
        {
            if (c.Fill == Fill.Round)
            {
                // A wedge beyond half a turn is two wedges.
                CutWedge(ref shape, c.Box.Centre, 0, MathF.Min(c.Amount, .5f));
                shape.Transform(place);
                Finish(image.Page, ref shape, colour);
                // An amount of .75 goes on with a second wedge from .5 to .75.
                if (c.Amount <= .5f) return;
                Whole(ref shape);
                CutWedge(ref shape, c.Box.Centre, .5f, c.Amount);
            }
            else shape.Cut(Part(c.Box, c.Fill, c.Amount, image.Height));
        }
        shape.Transform(place);
        Finish(image.Page, ref shape, colour);
    }

    /// <summary>
    /// Two cuts through the centre leave the wedge. From 0 to .25 their normals are (1, 0) and (0,
    /// 1), which leaves a quarter; from 0 to .5 both are (1, 0), which leaves half.
    /// </summary>
    private static void CutWedge(ref Polygon shape, Vector2 centre, float from, float to)
    {
        Vector2 Side(float turn) => new(MathF.Cos(turn * MathF.Tau), -MathF.Sin(turn * MathF.Tau));
        Vector2 start = Side(from), end = -Side(to);
        shape.Cut(start, Vector2.Dot(start, centre));
        shape.Cut(end, Vector2.Dot(end, centre));
    }

    private static Area Part(Area box, Fill fill, float amount, float reach)
    {
        // Shadows beyond the uncut sides stay.
        var (low, high, size) = (box.Low - new Vector2(reach), box.High + new Vector2(reach), box.Size * Math.Clamp(amount, 0, 1));
        // Without the reach, so a full amount trims shadows too. Art sets no cut at 1, and its
        // shadows stay. For a box from 0 to 100, FromLeft with .25 and a reach of 40 keeps -40 to
        // 25.
        if (amount >= 1) return box;
        return fill switch
        {
            Fill.FromLeft => new(low, new(box.Low.X + size.X, high.Y)),
            Fill.FromRight => new(new(box.High.X - size.X, low.Y), high),
            Fill.FromBottom => new(low, new(high.X, box.Low.Y + size.Y)),
            _ => new(new(low.X, box.High.Y - size.Y), high),
        };
    }

    private void Finish(Page page, ref Polygon shape, Colour colour)
    {
        shape.Cut(clip);
        if (shape.Count < 3) return;
        // Red is in the lowest byte and alpha in the highest, rounded: 255 at half strength gives
        // 128. The fade must stay within 0 and 1 to fit its byte.
        uint packed = colour.R | (uint)colour.G << 8 | (uint)colour.B << 16 | (uint)(colour.A * alpha + .5f) << 24;
        batch.AddFan(page, shape.Corners, packed);
    }
}
