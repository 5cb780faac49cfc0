using System.Numerics;
using Drumroad.Engine.Modelling;
using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A text set into lines that fit its box, and its image in the atlas.</summary>
internal sealed class TextPicture
{
    /// <summary>In heights of the letters.</summary>
    private const float LineHeight = 1.22f, CapHeight = .714f, SmallSize = .62f, SubDrop = .18f, SupRise = .36f;
    /// <summary>Space that a line takes above and below its middle, in heights of the letters.</summary>
    private const float LineSpace = 1.02f;
    private const float SmallestSize = 6, ShrinkStep = .95f;
    /// <summary>The outline reaches further down than up, which gives the letters weight.</summary>
    private const float OutlineDrop = .35f;

    private readonly record struct Piece(string Text, SKTypeface Face, Colour Colour, Rise Rise, float X, float Width);
    private sealed record Line(List<Piece> Pieces, float Width);

    private readonly List<Line> lines;
    private readonly float size;

    public TextPicture(string text, TextStyle style)
    {
        Text = text;
        Style = style;
        var spans = style.HasMarkup ? Markup.Read(text) : [new Span(text, null, Rise.None)];
        size = style.Size;
        lines = Break(spans);
        while (style.Wraps && size > SmallestSize && !Fits())
        {
            size *= ShrinkStep;
            lines = Break(spans);
        }
        float widest = lines.Max(l => l.Width);
        if (!Fits())
        {
            float fit = MathF.Min(Room / MathF.Max(widest, .01f), Style.Height / Tall);
            size *= fit;
            lines = Break(spans);
            widest = lines.Max(l => l.Width);
        }
        Size = new(widest + 2 * Edge, Tall);
    }

    public string Text { get; }
    public TextStyle Style { get; }
    /// <summary>What it takes up, in units.</summary>
    public Vector2 Size { get; }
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
            float y = Style.FromTop ? Style.Height / 2 : Size.Y / 2;
            return new(x - Pad, y + Pad);
        }
    }

    /// <summary>Room around the text for accents, tails and the outline.</summary>
    private float Pad => size * .3f + Edge * (1 + OutlineDrop);
    private float Edge => Style.OutlineWidth * size / MathF.Max(Style.Size, 1);
    private float Room => MathF.Max(Style.Width - 2 * Edge, 1);
    private float Tall => ((lines.Count - 1) * LineHeight + LineSpace) * size;

    public (int Width, int Height) PixelSize(float scale) => ((int)MathF.Ceiling((Size.X + 2 * Pad) * scale) + 1, (int)MathF.Ceiling((Size.Y + 2 * Pad) * scale) + 1);

    public void Paint(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
        if (Edge > 0)
        {
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = Edge * 2;
            paint.Color = Style.Outline.ToSkia();
            Letters(canvas, paint, Edge * OutlineDrop, isOutline: true);
            Letters(canvas, paint, 0, isOutline: true);
            paint.Style = SKPaintStyle.Fill;
        }
        Letters(canvas, paint, 0, isOutline: false);
    }

    private void Letters(SKCanvas canvas, SKPaint paint, float drop, bool isOutline)
    {
        for (int i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            float spare = Size.X - 2 * Edge - line.Width;
            float x = Pad + Edge + Style.Align switch { Align.Left => 0, Align.Right => spare, _ => spare / 2 };
            float y = Pad + drop + (i * LineHeight + LineSpace / 2 + CapHeight / 2) * size;
            foreach (var piece in line.Pieces)
            {
                if (!isOutline) paint.Color = piece.Colour.ToSkia();
                float shift = piece.Rise switch { Rise.Sub => SubDrop, Rise.Sup => -SupRise, _ => 0 } * size;
                using var font = Font(piece.Face, piece.Rise);
                canvas.DrawText(piece.Text, x + piece.X, y + shift, SKTextAlign.Left, font, paint);
            }
        }
    }

    private bool Fits() => lines.Max(l => l.Width) <= Room + .01f && Tall <= Style.Height + .01f;

    private List<Line> Break(List<Span> spans)
    {
        var made = new List<Line>();
        var pieces = new List<Piece>();
        float x = 0;
        foreach (var span in spans)
        {
            foreach (var word in Words(span.Text))
            {
                if (word is "\n")
                {
                    End();
                    continue;
                }
                var parts = Faces(word).Select(p => (p.Text, p.Face, Width: Measure(p.Text, p.Face, span.Rise))).ToList();
                float width = parts.Sum(p => p.Width);
                if (Style.Wraps && x > 0 && x + width > Room + .01f && word is not " ") End();
                if (word is " " && Style.Wraps && x == 0 && made.Count > 0) continue;
                foreach (var part in parts)
                {
                    Append(new(part.Text, part.Face, span.Colour ?? Style.Colour, span.Rise, x, part.Width));
                    x += part.Width;
                }
            }
        }
        End();
        return made;

        void End()
        {
            while (pieces is [.., { Text: " " } last] && Style.Wraps)
            {
                pieces.RemoveAt(pieces.Count - 1);
                x = last.X;
            }
            made.Add(new(pieces, x));
            pieces = [];
            x = 0;
        }

        void Append(Piece piece) => pieces.Add(piece);
    }

    /// <summary>Words, single spaces and line breaks; scripts without spaces break anywhere.</summary>
    private IEnumerable<string> Words(string text)
    {
        if (!Style.Wraps)
        {
            var parts = text.Split('\n');
            for (int i = 0; i < parts.Length; i++)
            {
                if (i > 0) yield return "\n";
                if (parts[i].Length > 0) yield return parts[i];
            }
            yield break;
        }
        int start = 0;
        for (int i = 0; i < text.Length; i++)
        {
            char c = text[i];
            if (c is not (' ' or '\n') && !IsWide(c)) continue;
            if (i > start) yield return text[start..i];
            yield return c.ToString();
            start = i + 1;
        }
        if (start < text.Length) yield return text[start..];
    }

    private static bool IsWide(char c) => c is >= '\u3040' and <= '\u30ff' or >= '\u4e00' and <= '\u9fff' or >= '\uff66' and <= '\uff9d';

    private static IEnumerable<(string Text, SKTypeface Face)> Faces(string text)
    {
        int start = 0;
        SKTypeface? face = null;
        for (int i = 0; i < text.Length; i += char.IsSurrogatePair(text, i) ? 2 : 1)
        {
            int character = char.IsSurrogate(text[i]) ? (char.IsSurrogatePair(text, i) ? char.ConvertToUtf32(text, i) : 0xfffd) : text[i];
            var wanted = character == ' ' && face is not null ? face : Fonts.For(character);
            if (face is not null && wanted != face)
            {
                yield return (text[start..i], face);
                start = i;
            }
            face = wanted;
        }
        if (face is not null) yield return (text[start..], face);
    }

    private float Measure(string text, SKTypeface face, Rise rise)
    {
        using var font = Font(face, rise);
        return font.MeasureText(text);
    }

    private SKFont Font(SKTypeface face, Rise rise) =>
        new(face, rise == Rise.None ? size : size * SmallSize) { Subpixel = true, Hinting = SKFontHinting.None, LinearMetrics = true, Embolden = face != Fonts.Main && face.FontWeight < 700 };
}
