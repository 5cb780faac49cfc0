using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Gallery;

/// <summary>Writes the game's drum as an icon file: a table of sizes, then a PNG for each.</summary>
internal static class ProgramIcon
{
    private const string Drawing = "charge_drum";
    private const int HeadLength = 6, EntryLength = 16;
    private static readonly int[] sizes = [16, 24, 32, 48, 64, 256];

    public static void Write(string file)
    {
        Looks.Register();
        var drum = SpriteBook.Find(Drawing) ?? throw new InvalidOperationException($"There is no picture \"{Drawing}\".");
        var pictures = sizes.Select(size => (Size: size, Png: drum.ToTexture(size).ToPng())).ToArray();
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write([0, 0, 1, 0, (byte)sizes.Length, 0]);
        int offset = HeadLength + EntryLength * sizes.Length;
        foreach (var (size, png) in pictures)
        {
            // Width and height (256 is written as 0), no palette, one plane, 32 bits a pixel.
            writer.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            writer.Write(png.Length);
            writer.Write(offset);
            offset += png.Length;
        }
        foreach (var (_, png) in pictures) writer.Write(png);
    }
}
