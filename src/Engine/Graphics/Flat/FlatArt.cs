using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A picture that can be drawn sharp in any size.</summary>
public abstract class FlatArt
{
    /// <summary>Its own size in units of the canvas.</summary>
    public float Width { get; init; } = 100;
    public float Height { get; init; } = 100;

    /// <summary>As a square of so many pixels.</summary>
    public Texture ToTexture(int size) => new(size, size, Easel.Render(new byte[size * size * 4], size, size, canvas => Paint(canvas, size, size)));

    /// <summary>How far it reaches beyond its box: shadows and glows.</summary>
    internal virtual float Margin => 0;
    /// <summary>Where the picture is the same at every x further than this from both ends, it is drawn once and stretched; 0 if it never is.</summary>
    internal virtual float Cap(float height) => 0;

    /// <summary>Worth drawing beside the game. It has to bear other threads, then.</summary>
    internal virtual bool IsSlow => false;

    /// <summary>Draws into the box from (0, 0), y down, at a scale already set.</summary>
    internal abstract void Paint(SKCanvas canvas, float width, float height);
}
