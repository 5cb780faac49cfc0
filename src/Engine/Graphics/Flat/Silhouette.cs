using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Grows the shape of a drawing evenly to all sides.</summary>
internal static class Silhouette
{
    private const int Steps = 24;

    /// <summary>Draws the grown shape of what a painter draws, in one colour.</summary>
    public static void Draw(SKCanvas canvas, float width, float height, float reach, SKColor colour, Action<SKCanvas> paint)
    {
        using var recorder = new SKPictureRecorder();
        paint(recorder.BeginRecording(SKRect.Create(-reach, -reach, width + 2 * reach, height + 2 * reach)));
        using var drawing = recorder.EndRecording();
        using var tint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn) };
        canvas.SaveLayer(tint);
        for (int i = 0; i < Steps; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Steps);
            canvas.Save();
            canvas.Translate(cos * reach, sin * reach);
            canvas.DrawPicture(drawing);
            canvas.Restore();
        }
        canvas.DrawPicture(drawing);
        canvas.Restore();
    }
}
