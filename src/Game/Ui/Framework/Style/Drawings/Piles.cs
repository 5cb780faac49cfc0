namespace Drumroad.Game.Ui.Framework.Style.Drawings;

/// <summary>Gold and gems in what their packs are named after: "shopicon_gold1" to 6, "shopicon_cash1" to 6.</summary>
internal static class Piles
{
    /// <param name="Rows">How many pieces lie in each row, the top row first.</param>
    /// <param name="Size">Of a piece, in shares of the picture.</param>
    /// <param name="Foot">Where the lowest row ends, from the top.</param>
    private sealed record Pile(int[] Rows, float Size, float Foot, string Front = "", string Back = "");

    /// <summary>From piece to piece, in shares of a piece.</summary>
    private const float Step = .62f, Rise = .44f;

    private static readonly Pile
        loose = new([1, 2], .42f, .84f), chest = new([2, 3, 4], .28f, .68f, "vessel_chest", "vessel_lid"), hoard = new([4, 5, 6], .24f, .97f, "vessel_dragon");

    private static readonly Pile[] gold =
        [loose, new([1, 2], .32f, .58f, "vessel_purse"), new([2, 3], .28f, .46f, "vessel_sack"), chest, new([1, 2, 3, 4, 5], .25f, .68f, "vessel_cart"), hoard];

    private static readonly Pile[] gems =
        [loose, new([1, 2], .38f, .7f, "vessel_hand"), new([1, 2, 3], .3f, .62f, "vessel_hat"), new([2, 3, 4], .26f, .54f, "vessel_bucket"), chest, hoard];

    public static FlatArt? Make(string name) => Draw(name, "shopicon_gold", gold, "icon_coin") ?? Draw(name, "shopicon_cash", gems, "icon_soul");

    private static LayeredArt? Draw(string name, string family, Pile[] piles, string piece)
    {
        if (DrawingBook.Number(name, family) is not { } number || piles.ElementAtOrDefault(number - 1) is not { } pile) return null;
        return new([.. Vessel(pile.Back), .. Heap(pile, SpriteBook.Find(piece)!), .. Vessel(pile.Front)]);
    }

    private static LayeredArt.Layer[] Vessel(string name) => name == "" ? [] : [new(SpriteBook.Find(name)!)];

    private static IEnumerable<LayeredArt.Layer> Heap(Pile pile, FlatArt piece)
    {
        var (rows, size) = (pile.Rows, pile.Size);
        for (int row = 0; row < rows.Length; row++)
            for (int i = 0; i < rows[row]; i++)
            {
                float x = .5f - size / 2 + (i - (rows[row] - 1) / 2f) * Step * size, y = pile.Foot - size - (rows.Length - 1 - row) * Rise * size;
                yield return new(piece, x, y, size, (i * 37 + row * 53) % 30 - 15);
            }
    }
}
