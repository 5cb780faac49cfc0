using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>The shape of another picture, a little larger and all white, to be tinted.</summary>
internal sealed class OutlineArt(FlatArt inner) : FlatArt
{
    private const float Share = .035f;

    internal override float Margin => MathF.Max(inner.Margin, 8);

    internal override bool IsSlow => inner.IsSlow;

    internal override void Paint(SKCanvas canvas, float width, float height) =>
        Silhouette.Draw(canvas, width, height, MathF.Min(width, height) * Share, SKColors.White, c => inner.Paint(c, width, height));
}
