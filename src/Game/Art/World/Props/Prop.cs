using Drumroad.Engine.Modelling;

namespace Drumroad.Game.Art.World.Props;

/// <summary>Something that stands on the land, in a few variants. It is modelled on y 0 as the arriving knights see it: x to the right, z away from them.</summary>
/// <param name="Name">Stands for the whole look: two props of one name are the same.</param>
internal sealed record Prop(string Name, int Variants, Func<Random, Sculpture> Make)
{
    /// <summary>Parts of it that turn for ever.</summary>
    public Wheel? Wheel { get; init; }

    public Recipe Recipe(int variant) => new($"prop-{Name}-{variant}", () => Make(new Random(Name.Length * 31 + variant)).Make());
    public MeshData Mesh(int variant) => MeshCache.Get(Recipe(variant));
}

/// <summary>A part that turns about its own z axis.</summary>
/// <param name="Speed">In degrees a second.</param>
internal sealed record Wheel(string Name, System.Numerics.Vector3 Place, float Speed, Func<Sculpture> Make)
{
    public Recipe Recipe => new("wheel-" + Name, () => Make().Make());
}
