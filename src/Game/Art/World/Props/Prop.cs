namespace Drumroad.Game.Art.World.Props;

/// <summary>
/// Something that stands on the land, in a few variants. It is modelled on y 0 as the arriving knights see it: x to the right, z away from them.
/// What is added to the second sculpture shines by itself.
/// </summary>
/// <param name="Name">Stands for the whole look: two props of one name are the same.</param>
internal sealed record Prop(string Name, int Variants, Func<Random, Sculpture, Sculpture> Make)
{
    public Prop(string name, int variants, Func<Random, Sculpture> make) : this(name, variants, (r, _) => make(r)) { }

    /// <summary>A part of it that turns for ever.</summary>
    public Wheel? Wheel { get; init; }
    /// <summary>Moves every point at the end: nothing in this world is quite straight.</summary>
    public Func<Vector3, Vector3>? Bend { get; init; }
    /// <summary>How far its light falls on the ground at night, in units.</summary>
    public float Glow { get; init; }
    /// <summary>It could be taken for a monster or a shot, so maps keep it far from the road and pale.</summary>
    public bool IsLookalike { get; init; }

    public MeshData Mesh(int variant) => MeshCache.Get(new($"prop-{Name}-{variant}", () => Cast(variant)));

    private MeshData Cast(int variant)
    {
        var light = new Sculpture { Shade = 0 };
        var body = Make(new Random(Name.Length * 31 + variant), light).Make();
        var shining = light.Make();
        int first = body.Points.Length;
        return new()
        {
            Points = [.. body.Points.Concat(shining.Points).Select(p => Bend?.Invoke(p) ?? p)],
            Normals = [.. body.Normals, .. shining.Normals],
            Colours = [.. body.Colours, .. shining.Colours.Select(c => c with { A = 0 })],
            Triangles = [.. body.Triangles, .. shining.Triangles.Select(t => t + first)],
        };
    }
}
