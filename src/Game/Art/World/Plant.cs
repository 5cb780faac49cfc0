using Drumroad.Game.Art.World.Props;

namespace Drumroad.Game.Art.World;

/// <summary>One prop on its place.</summary>
/// <param name="Facing">Turn about the upright, in degrees.</param>
internal readonly record struct Plant(Prop Prop, int Variant, float X, float Along, float Facing, float Size, float Room, bool IsSmall)
{
    public Matrix4x4 Pose(Terrain terrain) =>
        Matrix4x4.CreateScale(Size) * Matrix4x4.CreateFromQuaternion(Maths.Euler(0, Facing, 0)) * terrain.Pose(X, Along, terrain.Height(X, Along));
}
