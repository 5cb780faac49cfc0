using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A text set into lines that fit its box, and its image in the atlas.</summary>
internal sealed class TextPicture
{
    /// <summary>In heights of the letters.</summary>
    private const float LineHeight = 1.22f, CapHeight = .714f, SubDrop = .18f, SupRise = .36f;
    /// <summary>Thai stacks two marks above its letters and one below.</summary>
    private const float ThaiLineHeight = 1.36f;
    /// <summary>Space that a line takes above and below its middle, in heights of the letters.</summary>
    private const float LineSpace = 1.02f;
    private const float SmallestSize = 6, ShrinkStep = .95f;
    /// <summary>The outline reaches further down than up, which gives the letters weight.</summary>
    private const float OutlineDrop = .35f;

    private readonly List<Paragraph.Line> lines;
    private readonly float size, lineHeight;

    public TextPicture(string text, TextStyle style)
    {
        Text = text;
        Style = style;
        lineHeight = text.Any(c => Letters.IsThai(c)) ? ThaiLineHeight : LineHeight;
        var paragraph = new Paragraph(text, style);
        size = style.Size;
        lines = Break(paragraph);
        while (style.Wraps && size > SmallestSize && !Fits())
        {
            size *= ShrinkStep;
            lines = Break(paragraph);
        }
        if (!Fits()) size *= MathF.Min(Room / MathF.Max(Widest, .01f), Style.Height / Tall);
        else if (lines.Count > 1) lines = paragraph.BreakEvenly((Room + .01f) / size);
        Size = new(Widest + 2 * Edge, Tall);
    }

    public string Text { get; }
    public TextStyle Style { get; }
    /// <summary>What it takes up, in units.</summary>
    public Vector2 Size { get; }
    public IEnumerable<string> Lines => lines.Select(line => string.Concat(line.Words.Select(word => word.Text)).TrimEnd());
    public AtlasPiece? Image { get; set; }
    /// <summary>The scale at which the image was drawn.</summary>
    public float Scale { get; set; }
    public Sharpness Sharpness { get; } = new();

    /// <summary>Where the image's top left lies, from the box's centre, y up.</summary>
    public Vector2 Corner
    {
        get
        {
            float x = Style.Align switch { Align.Left => -Style.Width / 2, Align.Right => Style.Width / 2 - Size.X, _ => -Size.X / 2 };
            float y = Size.Y / 2;
            return new(x - Pad, y + Pad);
        }
    }

    /// <summary>Room around the text for accents, tails and the outline.</summary>
    private float Pad => size * .3f + Edge * (1 + OutlineDrop);
    private float Edge => Style.OutlineWidth * size / MathF.Max(Style.Size, 1);
    private float Room => MathF.Max(Style.Width - 2 * Edge, 1);
    private float Widest => lines.Max(line => line.Width) * size;
    private float Tall => ((lines.Count - 1) * lineHeight + LineSpace) * size;

    public (int Width, int Height) PixelSize(float scale) =>
        ((int)MathF.Ceiling((Size.X + 2 * Pad) * scale) + 1, (int)MathF.Ceiling((Size.Y + 2 * Pad) * scale) + 1);

    public void Paint(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
        if (Edge > 0)
        {
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = Edge * 2;
            paint.Color = Style.Outline.ToSkia();
            Write(canvas, paint, Edge * OutlineDrop, isOutline: true);
            Write(canvas, paint, 0, isOutline: true);
            paint.Style = SKPaintStyle.Fill;
        }
        Write(canvas, paint, 0, isOutline: false);
    }

    private void Write(SKCanvas canvas, SKPaint paint, float drop, bool isOutline)
    {
        foreach (var (i, line) in lines.Index())
        {
            float spare = Size.X - 2 * Edge - line.Width * size;
            float x = Pad + Edge + Style.Align switch { Align.Left => 0, Align.Right => spare, _ => spare / 2 };
            float y = Pad + drop + (i * lineHeight + LineSpace / 2 + CapHeight / 2) * size;
            foreach (var word in line.Words)
            {
                foreach (var piece in word.Pieces)
                {
                    if (!isOutline) paint.Color = (piece.Colour ?? Style.Colour).ToSkia();
                    float shift = piece.Rise switch { Rise.Sub => SubDrop, Rise.Sup => -SupRise, _ => 0 } * size;
                    piece.Run.Draw(canvas, x + piece.X * size, y + shift, piece.Rise == Rise.None ? size : size * Paragraph.SmallSize, paint);
                }
                x += word.Advance * size;
            }
        }
    }

    private bool Fits() => Widest <= Room + .01f && Tall <= Style.Height + .01f;

    private List<Paragraph.Line> Break(Paragraph paragraph) => paragraph.Break((Room + .01f) / size);
}
