namespace Drumroad.Game.Art.World;

/// <summary>A dome of dusk: what happens inside it stands out, the land beyond sinks into the dark. From outside it cannot be seen.</summary>
internal static class DarkSky
{
    private const float Radius = 46;
    private static readonly Recipe dome = new("dark-sky", () => InsideOut(new Sculpture { Shade = 0 }.Add(Forms.Dome(Radius, Radius, 28).Move(0, -14, 0), 0x1c0f38).Make()));

    [Template("darkSky")]
    private static SceneObject Build()
    {
        var sky = new SceneObject("darkSky");
        sky.Add(new MeshRenderer { Mesh = MeshCache.Get(dome), Material = new() { Shade = Shade.Glow, Cover = 1, Tint = Colour.White.Fade(0.62f), HasOutline = false, CastsShadow = false, Order = -200 } });
        return sky;
    }

    private static MeshData InsideOut(MeshData mesh) => new() { Points = mesh.Points, Normals = mesh.Normals, Colours = mesh.Colours, Triangles = [.. mesh.Triangles.Reverse()] };
}
