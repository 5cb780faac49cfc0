using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A rounded box with a gradient, an edge, a shine and a shadow: panels, buttons, wells, bars.</summary>
public sealed class BoxArt : FlatArt
{
    private const float Overlap = 1;

    public float Radius { get; init; } = 24;
    public Colour Top { get; init; } = Colour.White;
    public Colour Bottom { get; init; } = Colour.White;
    public Colour Edge { get; init; }
    public float EdgeWidth { get; init; }
    /// <summary>A second, inner edge that catches the light.</summary>
    public Colour Rim { get; init; }
    public float RimWidth { get; init; } = 3;
    /// <summary>A lip of this colour at the foot, as on a thick button.</summary>
    public Colour Lip { get; init; }
    public float LipHeight { get; init; }
    /// <summary>How strong the shine across the upper part is, from 0 to 1.</summary>
    public float Gloss { get; init; }
    public Colour Shadow { get; init; }
    /// <summary>How far the shadow falls.</summary>
    public float Drop { get; init; }
    /// <summary>A dark inner top, as of something sunk in.</summary>
    public Colour Sunk { get; init; }
    /// <summary>Only the edge is drawn.</summary>
    public bool IsHollow { get; init; }
    /// <summary>Only the upper corners are round: tabs.</summary>
    public bool IsOpenBelow { get; init; }

    internal override float Margin => Drop > 0 ? Drop + 2 : 0;
    internal override float Cap(float height) => MathF.Min(Radius, height / 2) + EdgeWidth + RimWidth + 10;

    internal override void Paint(SKCanvas canvas, float width, float height)
    {
        using var paint = new SKPaint { IsAntialias = true, IsDither = true };
        var box = SKRect.Create(width, height);
        float radius = MathF.Min(Radius, MathF.Min(width, height) / 2);
        if (Shadow.A > 0)
        {
            // All but the foot of the shadow lies behind the box.
            canvas.Save();
            canvas.ClipRect(new(0, height - radius - Drop, width, height + Drop));
            paint.Color = Shadow.ToSkia();
            canvas.DrawRoundRect(Round(SKRect.Create(0, Drop, width, height), radius), paint);
            canvas.Restore();
        }
        if (Edge.A > 0 && EdgeWidth > 0) Ring(canvas, paint, box, radius, EdgeWidth, Edge);
        if (IsHollow) return;
        var body = Inner(box, EdgeWidth);
        float bodyRadius = MathF.Max(radius - EdgeWidth, 0);
        if (LipHeight > 0)
        {
            canvas.Save();
            canvas.ClipRect(new(0, body.Bottom - bodyRadius - LipHeight, width, height));
            paint.Color = Lip.ToSkia();
            canvas.DrawRoundRect(Round(body, bodyRadius), paint);
            canvas.Restore();
            body.Bottom -= LipHeight;
        }
        paint.Color = SKColors.Black;
        paint.Shader = SKShader.CreateLinearGradient(new(0, body.Top), new(0, body.Bottom), [Top.ToSkia(), Bottom.ToSkia()], SKShaderTileMode.Clamp);
        canvas.DrawRoundRect(Round(body, bodyRadius), paint);
        if (Rim.A > 0)
        {
            SKColor[] shine = [Rim.ToSkia(), Rim.Fade(.25f).ToSkia()];
            paint.Shader = SKShader.CreateLinearGradient(new(0, body.Top), new(0, body.Bottom), shine, SKShaderTileMode.Clamp);
            Ring(canvas, paint, body, bodyRadius, RimWidth - Overlap, Colour.Rgb(0));
            body = Inner(body, RimWidth);
            bodyRadius = MathF.Max(bodyRadius - RimWidth, 0);
        }
        if (Sunk.A > 0)
        {
            canvas.Save();
            canvas.ClipRoundRect(Round(body, bodyRadius), antialias: true);
            SKColor[] shade = [Sunk.ToSkia(), Sunk.Fade(0).ToSkia()];
            paint.Shader = SKShader.CreateLinearGradient(new(0, body.Top), new(0, body.Top + 16), shade, SKShaderTileMode.Clamp);
            canvas.DrawRect(body, paint);
            canvas.Restore();
        }
        if (Gloss > 0)
        {
            float inset = MathF.Min(5, height * .08f);
            var shine = SKRect.Create(body.Left + inset, body.Top + inset, body.Width - 2 * inset, body.Height * .42f - inset);
            paint.Shader = SKShader.CreateLinearGradient(new(0, shine.Top), new(0, shine.Bottom), [White(Gloss), White(Gloss * .35f)], SKShaderTileMode.Clamp);
            float shineRadius = MathF.Min(MathF.Max(bodyRadius - inset, 2), shine.Height / 2);
            canvas.DrawRoundRect(shine, shineRadius, shineRadius, paint);
        }
    }

    /// <summary>Reaches a little under what lies inside it, so that no seam shows.</summary>
    private void Ring(SKCanvas canvas, SKPaint paint, SKRect box, float radius, float width, Colour colour)
    {
        paint.Color = colour.ToSkia();
        float inner = width + (IsHollow ? 0 : Overlap);
        canvas.DrawRoundRectDifference(Round(box, radius), Round(Inner(box, inner), MathF.Max(radius - inner, 0)), paint);
    }

    private static SKRect Inner(SKRect box, float by) => new(box.Left + by, box.Top + by, box.Right - by, box.Bottom - by);

    private static SKColor White(float strength) => new(255, 255, 255, (byte)(Math.Clamp(strength, 0, 1) * 255));

    private SKRoundRect Round(SKRect box, float radius)
    {
        var round = new SKRoundRect();
        SKPoint corner = new(radius, radius), low = IsOpenBelow ? default : corner;
        round.SetRectRadii(box, [corner, corner, low, low]);
        return round;
    }
}
