namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A text cut into measured words, to be set into lines of any width. All lengths are in heights of the letters.</summary>
internal sealed class Paragraph
{
    /// <summary>The size of raised and lowered letters.</summary>
    public const float SmallSize = .62f;
    /// <summary>How much of a line may stay empty so that it ends at a better gap.</summary>
    private const float LostWorth = -.5f, WordWorth = .45f, SpaceWorth = .65f;
    /// <summary>A third of the letters' height. Outlines would close the usual space between Korean words.</summary>
    private const char WideSpace = '\u2004';
    /// <summary>The steps in which a room is narrowed.</summary>
    private const float Narrower = .96f;

    public readonly record struct Piece(TextRun Run, Colour? Colour, Rise Rise, float X);

    /// <summary>What is never parted. Its width is without the spaces at its end, its advance with them.</summary>
    public sealed record Word(string Text, List<Piece> Pieces, float Width, float Advance, Gap After);

    public readonly record struct Line(List<Word> Words, float Width);

    /// <summary>The words up to each forced end of a line.</summary>
    private readonly List<List<Word>> parts = [[]];

    public Paragraph(string text, TextStyle style)
    {
        var spans = style.HasMarkup ? Markup.Read(text) : [new Span(text, null, Rise.None)];
        string plain = spans is [var only] ? only.Text : string.Concat(spans.Select(span => span.Text));
        int start = 0;
        for (int at = 1; at <= plain.Length; at++)
        {
            var gap = plain[at - 1] == '\n' ? Gap.Forced : style.Wraps && at < plain.Length ? LineBreaks.Before(plain, at) : Gap.None;
            if (gap == Gap.None) continue;
            parts[^1].Add(Measure(spans, start, plain[start..at].TrimEnd('\n'), gap, style));
            if (gap == Gap.Forced) parts.Add([]);
            start = at;
        }
        parts[^1].Add(Measure(spans, start, plain[start..], Gap.Forced, style));
    }

    /// <summary>A word that is too wide gets a line of its own, and stands out.</summary>
    public List<Line> Break(float room) => [.. parts.SelectMany(words => Break(words, room))];

    /// <summary>As many lines, but as even as they can be without worse ends: no short word stays alone on the last one.</summary>
    public List<Line> BreakEvenly(float room) => [.. parts.SelectMany(words => BreakEvenly(words, room))];

    private static List<Line> BreakEvenly(List<Word> words, float room)
    {
        var best = Break(words, room);
        if (best.Count == 1) return best;
        float least = best.Sum(line => line.Width) / best.Count;
        for (float narrow = room; least > 0 && narrow > least; narrow *= Narrower)
        {
            var lines = Break(words, narrow, LostWorth);
            if (lines.Count > best.Count || lines.Exists(line => line.Width > narrow)) break;
            if (Ends(lines) >= Ends(best)) best = lines;
        }
        return best;

        static int Ends(List<Line> lines) => lines.Sum(line => (int)line.Words[^1].After);
    }

    private static List<Line> Break(List<Word> words, float room, float lostWorth = 0)
    {
        var lines = new List<Line>();
        for (int first = 0; first < words.Count; first += lines[^1].Words.Count) lines.Add(LineFrom(words, first, room, lostWorth));
        return lines;
    }

    private static Line LineFrom(List<Word> words, int first, float room, float lostWorth)
    {
        var (last, width, best) = (first, words[first].Width, float.MinValue);
        float x = 0;
        for (int i = first; i < words.Count && (i == first || x + words[i].Width <= room); x += words[i++].Advance)
        {
            float end = x + words[i].Width;
            float worth = end / room + words[i].After switch { Gap.Lost => lostWorth, Gap.Syllable => 0, Gap.Word => WordWorth, _ => SpaceWorth };
            if (worth >= best) (last, width, best) = (i, end, worth);
        }
        return new(words[first..(last + 1)], width);
    }

    /// <summary>A word may reach over several spans.</summary>
    private static Word Measure(List<Span> spans, int start, string text, Gap after, TextStyle style)
    {
        var pieces = new List<Piece>();
        float x = 0;
        int inked = style.Wraps ? text.AsSpan().TrimEnd(" \u3000").Length : text.Length;
        string written = style is { Writing: Writing.Korean, OutlineWidth: > 0 } ? text.Replace(' ', WideSpace) : text;
        Add(0, inked);
        float width = x;
        int drawn = pieces.Count;
        Add(inked, text.Length);
        pieces.RemoveRange(drawn, pieces.Count - drawn);
        return new(text, pieces, width, x, after);

        void Add(int from, int to)
        {
            int offset = -start;
            foreach (var span in spans)
            {
                var (low, high) = (Math.Max(from, offset), Math.Min(to, offset + span.Text.Length));
                offset += span.Text.Length;
                if (low >= high) continue;
                foreach (var run in TextRun.Of(written[low..high], style.Writing))
                {
                    pieces.Add(new(run, span.Colour, span.Rise, x));
                    x += run.Width * (span.Rise == Rise.None ? 1 : SmallSize);
                }
            }
        }
    }
}
