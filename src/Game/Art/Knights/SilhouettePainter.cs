/*
 * Paints a bust on a transparent bitmap and hands it over as a texture. The attribute picks the
 * tone, with one common tone for all values not named, and a gradient darkens it toward the
 * shoulders.
 */
using SkiaSharp;

namespace Drumroad.Game.Art.Knights;

/// <summary>Draws head and shoulders of a knight that has no portrait yet, in the colour of its attribute.</summary>
internal static class SilhouettePainter
{
    private const int Size = 128;
    /// <summary>
    /// In pixels of a square of 128, unscaled: another Size needs another outline. The crown lies
    /// at y 20, where the gradient starts.
    /// </summary>
    private const string Outline =
        "M14 128 C14 100 28 88 44 85 C34 78 28 67 28 54 C28 34 44 20 64 20 C84 20 100 34 100 54 C100 67 94 78 84 85 C100 88 114 100 114 128 Z";

    public static Texture Draw(int attribute)
    {
        var tone = attribute switch
        {
            defAttribute.Melee => new SKColor(0xffc8705a),
            defAttribute.Range => new SKColor(0xff6aa85a),
            defAttribute.Gun => new SKColor(0xffc89a4a),
            _ => new SKColor(0xff7a78c8),
        };
        using var bitmap = new SKBitmap(Size, Size);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        using var bust = SKPath.ParseSvgPathData(Outline);
        using var shader = SKShader.CreateLinearGradient(new(0, 20), new(0, Size), [tone, new SKColor(0xff4a2f4f)], SKShaderTileMode.Clamp);
        using var fill = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawPath(bust, fill);
        return Texture.From(bitmap);
    }
}
