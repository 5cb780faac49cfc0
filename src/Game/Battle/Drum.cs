using Drumroad.Game.Art.World;

namespace Drumroad.Game.Battle;

/// <summary>The road lies on a drum below the origin, its axis along the world's x. What flies is carried around it.</summary>
public static class Drum
{
    public const float Radius = Ground.Radius;
    /// <summary>The length of one degree of road.</summary>
    public const float Degree = Radius * Maths.Degrees;
    public static readonly Vector3 Centre = new(0, -Radius, 0);

    /// <summary>Carries an object by degrees of drum about a line through its centre, shifted if asked. About its own right it goes ahead.</summary>
    public static void Carry(SceneObject o, Vector3 axis, float degrees, Vector3 shift = default) => o.RotateAround(Centre + shift, axis, degrees);

    /// <summary>The point of the road below or above a place.</summary>
    public static Vector3 Surface(Vector3 place) => new Vector3(place.X, -Radius, 0) + Vector3.Normalize(Up(place)) * Radius;

    /// <summary>Stands an object upright on the road below or above a place.</summary>
    public static void Lay(SceneObject o, Vector3 place) => o.Place(Surface(place), Maths.Euler(AngleOf(place), 0, 0));

    /// <summary>The point of the road so many degrees ahead of the drum's top.</summary>
    public static Vector3 At(float x, float degrees) => Centre + Vector3.Transform(new Vector3(x, Radius, 0), Maths.Euler(degrees, 0, 0));

    /// <summary>How many degrees ahead of the drum's top a place lies.</summary>
    public static float AngleOf(Vector3 place) => MathF.Atan2(place.Z, place.Y + Radius) / Maths.Degrees;

    public static float HeightOf(Vector3 place) => Up(place).Length() - Radius;

    /// <summary>Degrees to the right of straight ahead in which one place of the road lies from another.</summary>
    public static float Bearing(Vector3 from, Vector3 to) => MathF.Atan2(to.X - from.X, to.Z - from.Z) / Maths.Degrees;

    /// <summary>Away from the drum's axis.</summary>
    public static Vector3 Up(Vector3 place) => new(0, place.Y + Radius, place.Z);

    /// <summary>The way along the drum for something that flies across its own right.</summary>
    public static Vector3 Ahead(SceneObject o) => Vector3.Cross(o.Position - Centre, -o.Right);
}
