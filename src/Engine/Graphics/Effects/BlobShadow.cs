namespace Drumroad.Engine.Graphics.Effects;

/// <summary>A soft dark spot on the ground, flat across the object's up axis. It grounds a figure even where no shadows are cast.</summary>
public sealed class BlobShadow : Effect
{
    // Above the ground, so that the two do not flicker.
    private const float Lift = 0.04f;

    public float Radius { get; set; } = 1;
    /// <summary>Left out where shadows are cast: below what floats, the two would lie apart.</summary>
    public bool IsStandIn { get; init; }
    public Colour Colour { get; set; } = Colour.Rgb(0x3a2058, 110);

    internal override int Order => -100;
    internal override Texture? Texture => null;
    private float Size => Radius * MathF.Abs(Object.WorldScale.X);
    internal override (Vector3, float) Ball() => (Object.Position, Size * 1.5f);

    internal override void Fill(EffectBatch batch, in Viewpoint view) =>
        batch.Add(Object.Position + Object.Up * Lift, Object.Right * Size, Object.Forward * Size, ShapeSheet.Area(ParticleShape.Soft), Colour, false);
}
