using Drumroad.Engine.Graphics.Flat;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Something flat, drawn where its object is. Sizes are in units of the canvas.</summary>
public abstract class Widget : Component
{
    public float Width { get; set; } = 100;
    public float Height { get; set; } = 100;
    /// <summary>Higher draws later within its panel; equals draw in the order of the scene.</summary>
    public int Depth { get; set; }
    /// <summary>Multiplies the picture. Its alpha fades the widget alone, not what hangs below it.</summary>
    public virtual Colour Colour { get; set; } = Colour.White;
    /// <summary>Which point of the box lies on the object: (0, 0) its bottom left, (1, 1) its top right.</summary>
    public Vector2 Pivot { get; set; } = new(.5f);

    public float Alpha
    {
        get => Colour.A / 255f;
        set => Colour = Colour with { A = (byte)(Math.Clamp(value, 0, 1) * 255 + .5f) };
    }

    /// <summary>The box around the object's own place.</summary>
    public Area Box => Area.Of(Width, Height, Pivot);

    /// <summary>Draws the widget; the painter already stands at its place.</summary>
    protected internal abstract void Paint(FlatPainter painter);
}
