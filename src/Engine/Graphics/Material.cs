namespace Drumroad.Engine.Graphics;

public enum Shade
{
    /// <summary>Two-step light with rim, fog and shadows.</summary>
    Toon,
    /// <summary>The colour as it is, fogged.</summary>
    Flat,
    /// <summary>Adds light; no fog, no depth written.</summary>
    Glow,
    /// <summary>See-through, drawn after the solids.</summary>
    Glass,
}

/// <summary>How a mesh is drawn. Renderers may share one; <see cref="Copy"/> makes an instance of its own.</summary>
public sealed class Material
{
    public Shade Shade { get; set; } = Shade.Toon;
    public Colour Tint { get; set; } = Colour.White;
    public Texture? Texture { get; set; }
    public Vector2 TextureOffset { get; set; }
    public Vector2 TextureScale { get; set; } = Vector2.One;
    /// <summary>From 0 to 1: how far the colour is drawn toward white, for hit flashes.</summary>
    public float Flash { get; set; }
    /// <summary>How much something glowing covers, so that it keeps its colour before a bright ground; at 0 it only adds light.</summary>
    public float Cover { get; set; } = Effects.EffectBatch.GlowCover;
    public bool HasOutline { get; set; } = true;
    /// <summary>A broad, unlit line in place of the outline, at every quality and through any fog.</summary>
    public Colour? Rim { get; set; }
    /// <summary>Whether it catches the <see cref="Atmosphere.Backlight"/>; scenery does not.</summary>
    public bool IsBacklit { get; set; } = true;
    public bool CastsShadow { get; set; } = true;
    /// <summary>From 0 to 1: how dark shadows fall on it. Faces read better with less.</summary>
    public float Shadow { get; set; } = 1;
    public bool IsTwoSided { get; set; }
    /// <summary>Among see-through things, higher draws later.</summary>
    public int Order { get; set; }

    public Material Copy() => (Material)MemberwiseClone();
}
