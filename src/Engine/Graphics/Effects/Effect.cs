namespace Drumroad.Engine.Graphics.Effects;

/// <summary>Something see-through made of flat pieces that turn to the camera.</summary>
public abstract class Effect : Drawable
{
    internal abstract int Order { get; }
    /// <summary>Null for the sheet of built-in shapes.</summary>
    internal abstract Texture? Texture { get; }
    /// <summary>The ball in the world that holds all of it; a negative radius for nothing to draw.</summary>
    internal abstract (Vector3 Centre, float Radius) Ball();
    internal abstract void Fill(EffectBatch batch, in Viewpoint view);
}
