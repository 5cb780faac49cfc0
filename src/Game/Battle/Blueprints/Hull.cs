using Drumroad.Game.Battle.Skills;

namespace Drumroad.Game.Battle.Blueprints;

/// <summary>What the knights' attacks are made of besides their look: a layer, a reach and a behaviour.</summary>
internal static class Hull
{
    /// <summary>How much taller than wide a column is.</summary>
    private const float Headroom = 6;

    /// <summary>An object that only behaves, such as one that fires a volley.</summary>
    public static SceneObject Bare(string name, Component behaviour) => new SceneObject(name).Add(behaviour).Object;

    public static SceneObject Shot(Component flight, float reach) => Shot(flight, new SphereCollider { Radius = reach });

    public static SceneObject Shot(Component flight, Collider reach)
    {
        var shot = new SceneObject("shot") { Layer = Layers.AllyShot };
        shot.Add(flight);
        shot.Add(reach);
        return shot;
    }

    /// <summary>A part of an attack that strikes.</summary>
    public static SceneObject Strike(Component? behaviour, Collider reach, SceneObject? parent = null, Skill_stat? hits = null)
    {
        var part = new SceneObject("strike", parent) { Layer = Layers.AllyShot };
        part.Add(hits ?? new());
        part.Add(reach);
        if (behaviour is not null) part.Add(behaviour);
        return part;
    }

    /// <summary>A sword that hunts for a <see cref="SpiritSword"/>.</summary>
    public static SceneObject Hunter(SpiritBlade flight, float reach) => Strike(flight, new SphereCollider { Radius = reach }, hits: new() { gentle = true });

    /// <summary>A patch of road and the air above it.</summary>
    public static CapsuleCollider Column(float radius) => new() { Radius = radius, Height = 2 * radius + Headroom, Offset = new(0, Headroom / 2, 0) };

    /// <summary>The air below a cloud, down to the road.</summary>
    public static BoxCollider Shower(Vector3 size) => new() { Size = size, Offset = new(0, -size.Y / 3, 0) };
}
