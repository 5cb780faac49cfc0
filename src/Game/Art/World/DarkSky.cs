namespace Drumroad.Game.Art.World;

/// <summary>A dome of dusk: what happens inside it stands out, the land beyond sinks into the dark. From outside it cannot be seen.</summary>
internal static class DarkSky
{
    private const float Radius = 46, Sunk = 14;
    private const int Gloom = 0x1c0f38;
    private static readonly Recipe dome = new("dark-sky", Cast);

    [Template("darkSky")]
    private static SceneObject Build()
    {
        var sky = new SceneObject("darkSky");
        var veil = new Material { Shade = Shade.Glow, Cover = 1, Tint = Colour.White.Fade(0.62f), HasOutline = false, CastsShadow = false, Order = -200 };
        sky.Add(new MeshRenderer { Mesh = MeshCache.Get(dome), Material = veil });
        return sky;
    }

    private static MeshData Cast()
    {
        var outside = new Sculpture { Shade = 0 }.Add(Forms.Dome(Radius, Radius, 28).Move(0, -Sunk, 0), Gloom).Make();
        return new() { Points = outside.Points, Normals = outside.Normals, Colours = outside.Colours, Triangles = [.. outside.Triangles.Reverse()] };
    }
}
