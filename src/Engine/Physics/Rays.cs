/*
 * Tests a ray against the world's shown colliders in turn, measuring each at the moment of the
 * call, and keeps the closest hit, if there is one.
 */
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Physics;

public readonly record struct RayHit(Collider Collider, float Distance)
{
    public SceneObject Object => Collider.Object;
}

/// <summary>Looks along a line for the nearest shown collider.</summary>
public static class Rays
{
    public const int AllLayers = -1;

    public static RayHit? Cast(Vector3 origin, Vector3 direction, float length, int mask = AllLayers)
    {
        if (direction == Vector3.Zero) return null;
        direction = Vector3.Normalize(direction);
        RayHit? nearest = null;
        foreach (var collider in World.Current.Triggers.Colliders)
        {
            if ((mask & 1 << collider.Object.Layer) == 0) continue;
            // The best distance so far becomes the length, so farther shapes can drop out early;
            // on a tie the collider listed first stays.
            if (collider.Measure().Hit(origin, direction, nearest?.Distance ?? length) is not { } distance) continue;
            if (distance < (nearest?.Distance ?? float.PositiveInfinity)) nearest = new(collider, distance);
        }
        return nearest;
    }
}
