namespace Drumroad.Game.Art.Loot;

/// <summary>What floats above and lies below everything on the road.</summary>
internal static class Gauges
{
    private const float Length = 2.6f, Height = 0.3f, Edge = 0.09f;

    /// <summary>The full length reaches from negative x to 0; turned to the camera it shrinks towards its left end.</summary>
    [Template("gauge_hp")]
    private static SceneObject Bar()
    {
        var fill = Flats.Upright(-Length, -Height / 2, 0, Height / 2, Colour.Rgb(Paint.Orange));
        var frame = Flats.Upright(-Length / 2 - Edge, -Height / 2 - Edge, Length / 2 + Edge, Height / 2 + Edge, Colour.Rgb(Paint.Ink));

        var bar = new SceneObject("gauge_hp");
        new SceneObject("fill", bar) { LocalPosition = new(Length / 2, 0, 0.04f) }.Add(Unlit(fill));
        new SceneObject("frame", bar).Add(Unlit(frame));
        bar.Add<Gauge_3d>();
        return bar;
    }

    [Template("shadow")]
    private static SceneObject Shadow()
    {
        var shadow = new SceneObject("shadow");
        shadow.Add(new BlobShadow { Radius = 0.32f });
        return shadow;
    }

    private static MeshRenderer Unlit(MeshData mesh) =>
        new() { Mesh = mesh, Material = new() { Shade = Shade.Flat, HasOutline = false, CastsShadow = false, IsTwoSided = true } };
}
