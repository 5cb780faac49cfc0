namespace Drumroad.Engine.Graphics;

public sealed partial class Camera
{
    private const float FrameView = 24, FrameMargin = 1.06f;

    /// <summary>The way to look at a figure, which faces +z, from so many degrees beside and above straight before it.</summary>
    public static Quaternion Facing(float turn, float lift) => Maths.Euler(lift, turn + 180, 0);

    /// <summary>Stands so that a box along its own axes fills the picture, lit from beside the camera.</summary>
    public void Frame(Vector3 low, Vector3 high, Quaternion facing, float aspect)
    {
        var half = (high - low) / 2;
        float distance = MathF.Max(half.Y, half.X / MathF.Max(aspect, LeastAspect)) / MathF.Tan(FrameView / 2 * Maths.Degrees) * FrameMargin + half.Z * 0.6f;
        Object.Rotation = facing;
        Object.Position = Vector3.Transform((low + high) / 2, facing) - Object.Forward * distance;

        (FieldOfView, Near, Far) = (FrameView, distance * 0.05f, distance * 3);
        (ShadowDistance, ShadowRadius) = (distance, half.Length());
        Atmosphere = new()
        {
            Sun = Vector3.Transform(new Vector3(-0.42f, 0.80f, -0.65f), Maths.Euler(0, Object.Euler.Y, 0)), FogStart = distance * 4, FogEnd = distance * 5,
            FogColour = new(1, 0.84f, 0.66f), SkyColour = new(1, 0.95f, 0.86f),
        };
    }
}
