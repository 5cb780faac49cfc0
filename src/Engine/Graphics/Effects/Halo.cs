namespace Drumroad.Engine.Graphics.Effects;

/// <summary>A soft light around something solid. It stands behind it, and over the other effects.</summary>
public sealed class Halo : Effect
{
    /// <summary>How far behind its object it stands, as a share of the radius.</summary>
    private const float Behind = 0.3f;

    public float Radius { get; set; } = 1;
    public Colour Colour { get; set; } = Colour.White;

    internal override int Order => 100;
    internal override Texture? Texture => null;
    private float Size => Radius * MathF.Abs(Object.WorldScale.X);
    internal override (Vector3, float) Ball() => (Object.Position, Size * 1.5f);

    internal override void Fill(EffectBatch batch, in Viewpoint view)
    {
        var centre = Object.Position + Vector3.Normalize(Object.Position - view.Eye) * Size * Behind;
        batch.Add(centre, view.Right * Size, view.Up * Size, ShapeSheet.Area(ParticleShape.Soft), Colour, false);
    }
}
