using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Animation;

public sealed partial class Animator
{
    /// <summary>How far an upper body can turn.</summary>
    private const float WidestYaw = 80, WidestPitch = 45;

    private int posed = -1;

    /// <summary>
    /// Turns the upper body, the head or both towards a point, on top of the frame's pose: call it from <see cref="Component.Aim"/>.
    /// A clamp of 0.5 allows half of a full turn away from the front, 1 none.
    /// </summary>
    public void LookAt(Vector3 point, float weight, float body, float head, float clamp = 0)
    {
        if (controller is null || weight <= 0 || posed != Time.Frame) return;
        Look(controller.BodyBones, point, weight * body, clamp);
        Look(controller.HeadBones, point, weight * head, clamp);
    }

    private void Look(string[] bones, Vector3 point, float weight, float clamp)
    {
        if (bones.Length == 0 || weight <= 0 || poser.Hold(bones[^1]) is not { } last) return;
        var way = Vector3.Transform(point - last.Position, Quaternion.Conjugate(Object.Rotation));
        if (way.LengthSquared() < 1e-6f) return;
        float widest = MathF.Min(WidestYaw, 180 * (1 - clamp));
        float yaw = Math.Clamp(MathF.Atan2(way.X, way.Z) / Maths.Degrees, -widest, widest);
        float pitch = Math.Clamp(-MathF.Atan2(way.Y, MathF.Sqrt(way.X * way.X + way.Z * way.Z)) / Maths.Degrees, -WidestPitch, WidestPitch);
        float share = MathF.Min(1, weight) / bones.Length;
        var turn = Object.Rotation * Maths.Euler(pitch * share, yaw * share, 0) * Quaternion.Conjugate(Object.Rotation);
        foreach (var path in bones)
            if (poser.Hold(path) is { } bone) bone.Rotation = Quaternion.Normalize(turn * bone.Rotation);
    }
}
