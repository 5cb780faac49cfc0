using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Animation;

/// <summary>
/// Lets a bone of cloth, hair or tail lag behind and swing past what its clip says: a point at its end follows on a spring, and the bone points there.
/// </summary>
public sealed class Sway : Component
{
    /// <summary>From the bone to the point that swings, in local space.</summary>
    public Vector3 End { get; set; } = -Vector3.UnitY;
    /// <summary>How hard it is drawn back.</summary>
    public float Stiffness { get; set; } = 90;
    public float Damping { get; set; } = 9;
    /// <summary>A steady push of the air, in the world.</summary>
    public Vector3 Wind { get; set; }
    public float WidestAngle { get; set; } = 50;
    /// <summary>Moves further than this within a frame are new places and swing nothing.</summary>
    public float LongestMove { get; set; } = 3;

    private Vector3 place, speed;
    /// <summary>The turn that the bone had before this component's own, which may have to be undone where no clip does it.</summary>
    private Quaternion unswayed = Quaternion.Identity, swayed = Quaternion.Identity;
    private bool isFresh = true;

    protected override void Enabled() => isFresh = true;

    protected override void LateUpdate()
    {
        if (Object.LocalRotation == swayed) Object.LocalRotation = unswayed;
        unswayed = Object.LocalRotation;
        var goal = Object.ToWorld(End);
        if (isFresh || Vector3.DistanceSquared(goal, place) > LongestMove * LongestMove)
        {
            (place, speed, isFresh, swayed) = (goal, Vector3.Zero, false, unswayed);
            return;
        }
        // In short steps, as a stiff spring would leap out of long ones.
        int steps = (int)MathF.Ceiling(Time.Delta * 120);
        float step = Time.Delta / Math.Max(1, steps);
        for (int i = 0; i < steps; i++)
        {
            speed += ((goal - place) * Stiffness + Wind - speed * Damping) * step;
            place += speed * step;
        }
        Point(goal - Object.Position, place - Object.Position);
    }

    private void Point(Vector3 from, Vector3 to)
    {
        if (from.LengthSquared() < 1e-8f || to.LengthSquared() < 1e-8f) return;
        float angle = MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(from), Vector3.Normalize(to)), -1, 1)) / Maths.Degrees;
        var turn = Quaternion.Slerp(Quaternion.Identity, Maths.Between(from, to), angle <= WidestAngle ? 1 : WidestAngle / angle);
        Object.Rotation = Quaternion.Normalize(turn * Object.Rotation);
        swayed = Object.LocalRotation;
    }
}
