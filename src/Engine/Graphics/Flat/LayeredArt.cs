/*
 * Paints its layers in the order given, later ones over earlier ones, each moved, scaled and
 * turned within the whole.
 */
using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Several pictures as one. Places and sizes are shares of the whole, from the top left.</summary>
public sealed class LayeredArt(params LayeredArt.Layer[] layers) : FlatArt
{
    public readonly record struct Layer(FlatArt Art, float X = 0, float Y = 0, float Size = 1, float Turn = 0);

    /// <summary>
    /// One quick layer makes the whole quick, and FlatPainter then does not let it come late.
    /// </summary>
    internal override bool IsSlow => Array.TrueForAll(layers, layer => layer.Art.IsSlow);

    internal override void Paint(SKCanvas canvas, float width, float height)
    {
        foreach (var layer in layers)
        {
            float wide = width * layer.Size, tall = height * layer.Size;
            canvas.Save();
            canvas.Translate(width * layer.X, height * layer.Y);
            // Turns about the layer's own middle, so its place stays put.
            if (layer.Turn != 0) canvas.RotateDegrees(layer.Turn, wide / 2, tall / 2);
            layer.Art.Paint(canvas, wide, tall);
            canvas.Restore();
        }
    }
}
