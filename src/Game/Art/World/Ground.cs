namespace Drumroad.Game.Art.World;

/// <summary>On every map: shows the strips of land that the knights can see, and lets its first one grow out of the map before it.</summary>
public sealed class Ground : Component
{
    public const float Radius = Terrain.Radius;
    /// <summary>The tag of the map that is on top of the drum.</summary>
    public const string Underfoot = "ground";

    /// <summary>Degrees behind and ahead of the drum's top within which land or what stands on it can be seen.</summary>
    private const float Behind = -58, Ahead = 81;
    private const float SeamTurn = Landscape.StripTurn;

    private readonly Landscape landscape;
    private readonly SceneObject[] strips;

    /// <summary>For a camera that leaves the knights.</summary>
    public bool ShowsAll { get; set; }
    public Vector3 RoadColour => Dye.ToVector(landscape.Theme.Road);

    internal Ground(Landscape landscape, SceneObject[] strips) => (this.landscape, this.strips) = (landscape, strips);

    protected override void Wake() => ShowStrips();

    protected override void LateUpdate()
    {
        ShowStrips();
        string tag = Object.Up.Y > 0 ? Underfoot : "";
        if (Object.Tag != tag) Object.Tag = tag;
    }

    /// <summary>Blends the land where this map begins out of the one that ends there.</summary>
    public void Follow(Ground before)
    {
        var ground = strips[0].GetComponent<MeshRenderer>()!;
        var mesh = ground.Mesh!;
        var colours = new Colour[mesh.Points.Length];
        for (int i = 0; i < colours.Length; i++)
        {
            var p = mesh.Points[i];
            float along = MathF.Atan2(p.Y, p.Z) / Maths.Degrees, share = Noise.Step(0, SeamTurn, along + Noise.At(-p.X, along, 5, 3) * 4 - 2);
            colours[i] = Colour.From(Vector3.Lerp(before.landscape.Terrain.Colour(-p.X, along), Xyz(mesh.Colours[i]), share)) with { A = mesh.Colours[i].A };
        }
        ground.Mesh = new() { Points = mesh.Points, Normals = mesh.Normals, Colours = colours, Uvs = mesh.Uvs, Triangles = mesh.Triangles };
    }

    private void ShowStrips()
    {
        // Around a giant the land turns every way.
        if (landscape.Theme.IsRing) return;
        for (int i = 0; i < strips.Length; i++)
        {
            var middle = Vector3.TransformNormal(landscape.Terrain.Place(0, (i + 0.5f) * Landscape.StripTurn, 0), Object.Matrix);
            float ahead = MathF.Atan2(middle.Z, middle.Y) / Maths.Degrees;
            strips[i].SetActive(ShowsAll || ahead is > Behind and < Ahead);
        }
    }

    private static Vector3 Xyz(Colour c) => new Vector3(c.R, c.G, c.B) / 255;
}
