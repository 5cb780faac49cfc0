using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Glyphs with their places, y down, and their width, all in heights of the letters.</summary>
internal sealed record Shaped(ushort[] Glyphs, SKPoint[] Places, float Width);

/// <summary>Chooses and places the glyphs of scripts whose letters stack or join.</summary>
internal static class Shaper
{
    private const int Units = 2048;

    private static readonly ConcurrentDictionary<SKTypeface, Font> fonts = [];

    /// <summary>Accents as characters of their own, and the scripts from Hebrew to Khmer. All others stand letter beside letter.</summary>
    public static bool IsNeeded(string text) => text.AsSpan().ContainsAnyInRange('\u0300', '\u036f') || text.AsSpan().ContainsAnyInRange('\u0590', '\u1cff');

    public static Shaped Shape(string text, SKTypeface face)
    {
        using var buffer = new Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        fonts.GetOrAdd(face, Open).Shape(buffer);
        var places = new SKPoint[buffer.Length];
        float x = 0;
        foreach (var (i, place) in buffer.GlyphPositions.Index())
        {
            places[i] = new((x + place.XOffset) / Units, -(float)place.YOffset / Units);
            x += place.XAdvance;
        }
        return new([.. buffer.GlyphInfos.Select(glyph => (ushort)glyph.Codepoint)], places, x / Units);
    }

    // Table by table, since a whole file may hold many megabytes of outlines.
    private static Font Open(SKTypeface face)
    {
        var font = new Font(new Face((_, tag) => Table(face, tag)) { UnitsPerEm = face.UnitsPerEm });
        font.SetScale(Units, Units);
        font.SetFunctionsOpenType();
        return font;
    }

    private static Blob? Table(SKTypeface face, Tag tag)
    {
        int size = face.GetTableSize(tag);
        if (size == 0) return null;
        nint data = Marshal.AllocHGlobal(size);
        face.TryGetTableData(tag, 0, size, data);
        return new(data, size, MemoryMode.ReadOnly, () => Marshal.FreeHGlobal(data));
    }
}
