namespace Drumroad.Engine.Graphics;

/// <summary>The flat layers that take part in drawing.</summary>
public static class DrawLayers
{
    public static List<IDrawLayer> All { get; } = [];
}
