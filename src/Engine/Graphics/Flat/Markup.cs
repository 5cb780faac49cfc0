/*
 * Splits a text at its bracketed tags into spans that carry the colour and rise in force there.
 * Read keeps the colours on a stack but the rise as one value, and leaves as text whatever IsTag
 * refuses.
 */
using System.Globalization;

namespace Drumroad.Engine.Graphics.Flat;

internal enum Rise { None, Sub, Sup }

/// <summary>A stretch of text in one colour and height.</summary>
internal readonly record struct Span(string Text, Colour? Colour, Rise Rise);

/// <summary>Reads the brackets in a text.</summary>
internal static class Markup
{
    public static List<Span> Read(string text)
    {
        var spans = new List<Span>();
        var colours = new Stack<Colour>();
        var rise = Rise.None;
        int start = 0;
        for (int i = text.IndexOf('['); i >= 0; i = text.IndexOf('[', i))
        {
            int end = text.IndexOf(']', i);
            if (end < 0) break;
            var tag = text.AsSpan(i + 1, end - i - 1);
            if (!IsTag(tag))
            {
                // Only the bracket is passed over, so a tag behind it is still found: "[x[sub]2"
                // keeps "[x" as text and lowers the 2.
                i++;
                continue;
            }
            // The text before the tag is cut first, because Cut reads the colour and rise that the
            // tag may change.
            Cut(i);
            start = i = end + 1;
            if (tag is "-") colours.TryPop(out _);
            else if (tag is "sub") rise = Rise.Sub;
            else if (tag is "sup") rise = Rise.Sup;
            else if (tag is "/sub" or "/sup") rise = Rise.None;
            else if (tag.Length == 6) colours.Push(Colour.Rgb(int.Parse(tag, NumberStyles.HexNumber, CultureInfo.InvariantCulture)));
        }
        Cut(text.Length);
        return spans;

        void Cut(int end)
        {
            if (end > start) spans.Add(new(text[start..end], colours.TryPeek(out var colour) ? colour : null, rise));
        }
    }

    /// <summary>
    /// The tags b and c pass here though Read gives them no effect, so they merely vanish from the
    /// text.
    /// </summary>
    private static bool IsTag(ReadOnlySpan<char> tag) =>
        tag is "-" or "b" or "/b" or "c" or "/c" or "sub" or "/sub" or "sup" or "/sup" ||
        (tag.Length == 6 && tag.IndexOfAnyExcept("0123456789abcdefABCDEF") < 0);
}
