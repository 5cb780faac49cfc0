namespace Drumroad.Game.Art.Motion;

/// <summary>A lock of hair that points away from what it trails behind, a moment late.</summary>
public sealed class Hair_bone : Component
{
    /// <summary>Hair moves by a fixed step each frame, so that a slow moment does not stiffen it.</summary>
    internal const float Step = 0.02f;

    public SceneObject? target { get; set; }
    public float speed { get; set; } = 15;

    protected override void LateUpdate()
    {
        if (target.IsAlive() && Maths.LookRotation(Object.Position - target.Position, Vector3.UnitY) is { } turn)
            Object.Rotation = Maths.Lerp(Object.Rotation, turn, Step * speed);
    }
}
