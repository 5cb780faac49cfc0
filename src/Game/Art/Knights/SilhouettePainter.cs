using Drumroad.Engine.Graphics;
using Drumroad.Game.Tables;
using SkiaSharp;

namespace Drumroad.Game.Art.Knights;

/// <summary>Draws head and shoulders of a knight that has no portrait yet, in the colour of its attribute.</summary>
internal static class SilhouettePainter
{
    private const int Size = 128;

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
        using var figure = new SKPath();
        figure.AddOval(new SKRect(28, 20, 100, 88));
        using var shoulders = new SKPath();
        shoulders.MoveTo(14, 128);
        shoulders.CubicTo(14, 92, 42, 84, 64, 84);
        shoulders.CubicTo(86, 84, 114, 92, 114, 128);
        shoulders.Close();
        using var whole = figure.Op(shoulders, SKPathOp.Union);
        using var shader = SKShader.CreateLinearGradient(new(0, 20), new(0, Size), [tone, new SKColor(0xff4a2f4f)], SKShaderTileMode.Clamp);
        using var fill = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawPath(whole, fill);
        return Texture.From(bitmap);
    }
}
