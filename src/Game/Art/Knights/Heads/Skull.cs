using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Heads;

/// <summary>The one head that all faces, hair, hats and glasses fit. Its origin is where the neck bears it.</summary>
public static class Skull
{
    public static readonly Vector3 Centre = new(0, .76f, 0), Radii = new(.92f, .82f, .84f);

    /// <summary>A place on the head: yaw 0 is the face, 90 its right ear, 180 the back; pitch 90 the crown. Lift 0.1 stands a tenth off.</summary>
    public static Vector3 At(float yaw, float pitch, float lift = 0)
    {
        var (sinY, cosY) = MathF.SinCos(yaw * MathF.PI / 180);
        var (sinP, cosP) = MathF.SinCos(pitch * MathF.PI / 180);
        return Centre + new Vector3(sinY * cosP, sinP, cosY * cosP) * Radii * (1 + lift);
    }

    /// <summary>The bare head, a little thicker if asked.</summary>
    public static Clay Clay(float grow = 0)
    {
        var cranium = Ball(Centre, Radii + new Vector3(grow));
        var cheeks = Ball(V(0, .50f, .10f), V(.70f, .46f, .62f) + new Vector3(grow));
        return Engine.Modelling.Clay.Melt(.28f, cranium, cheeks);
    }
}
