namespace Drumroad.Game.Art.World;

/// <summary>Turns its object about the z axis for ever.</summary>
public sealed class Mill : Component
{
    /// <summary>In degrees a second.</summary>
    public required float Speed { get; init; }

    internal static void Build(in Landscape.Mover mover, SceneObject strip, Material material)
    {
        Matrix4x4.Decompose(mover.Pose, out var scale, out var rotation, out _);
        var hub = Vector3.Transform(mover.Wheel.Place, mover.Pose);
        var wheel = new SceneObject("wheel", strip) { LocalPosition = hub, LocalRotation = rotation, LocalScale = scale };
        wheel.Add(new MeshRenderer { Mesh = mover.Mesh, Material = material });
        wheel.Add(new Mill { Speed = mover.Wheel.Speed });
    }

    protected override void Update() => Object.Rotate(0, 0, Speed * Time.Delta);
}
