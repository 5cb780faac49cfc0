using System.Numerics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Graphics;

/// <summary>Draws a mesh where its object is, or bent by bones.</summary>
public sealed class MeshRenderer : Component
{
    public MeshData? Mesh { get; set; }
    public Material Material { get; set; } = new();
    /// <summary>The bones that the mesh's <see cref="MeshData.Skin"/> counts, or null for a stiff mesh.</summary>
    public SceneObject[]? Bones { get; set; }
    /// <summary>From the mesh's space into each bone's, in the pose in which the mesh was made.</summary>
    public Matrix4x4[]? BindPoses { get; set; }
}
