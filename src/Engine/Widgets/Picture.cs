using Drumroad.Engine.Graphics;
using Drumroad.Engine.Graphics.Flat;

namespace Drumroad.Engine.Widgets;

/// <summary>Shows a texture, whole or a part.</summary>
public sealed class Picture : Widget
{
    public Texture? Texture { get; set; }
    /// <summary>The part that shows, from (0, 0), the bottom left, to (1, 1).</summary>
    public Area Crop { get; set; } = new(default, new(1));
    /// <summary>Rounds the corners, in units.</summary>
    public float Radius { get; set; }

    protected internal override void Paint(FlatPainter painter)
    {
        if (Texture is not null && Colour.A > 0) painter.Image(Texture, Box, Crop, Colour, Radius);
    }
}
