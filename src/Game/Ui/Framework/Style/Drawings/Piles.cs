using Drumroad.Engine.Graphics.Flat;

namespace Drumroad.Game.Ui.Framework.Style.Drawings;

/// <summary>Heaps that grow with what they cost: "shopicon_gold1" to 6, "shopicon_cash1" to 6.</summary>
internal static class Piles
{
    /// <summary>How many pieces lie in each row of a heap, the back row first.</summary>
    private static readonly int[][] heaps = [[1], [1, 2], [1, 2, 3], [2, 3, 4], [1, 3, 4, 5], [2, 4, 5, 6]];

    public static FlatArt? Make(string name) =>
        DrawingBook.Number(name, "shopicon_gold") is { } gold ? Heap("icon_coin", gold) :
        DrawingBook.Number(name, "shopicon_cash") is { } gems ? Heap("icon_soul", gems) : null;

    private static LayeredArt? Heap(string piece, int number)
    {
        if (number < 1 || number > heaps.Length) return null;
        var rows = heaps[number - 1];
        float size = MathF.Min(.62f, 2f / (rows[^1] + 1)), step = (1 - size) / MathF.Max(rows[^1] - 1, 1), rise = size * .48f;
        float foot = .5f + ((rows.Length - 1) * rise + size) / 2 - size;
        var art = SpriteBook.Find(piece)!;
        var layers = new List<LayeredArt.Layer>();
        for (int row = 0; row < rows.Length; row++)
            for (int i = 0; i < rows[row]; i++)
            {
                float x = .5f - size / 2 + (i - (rows[row] - 1) / 2f) * step;
                layers.Add(new(art, x, foot - (rows.Length - 1 - row) * rise, size, (i * 37 + row * 53) % 30 - 15));
            }
        return new([.. layers]);
    }
}
