using System.Numerics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Art.World;

/// <summary>On every map: the form and colours of its ground.</summary>
public sealed class Ground : Component
{
    public const float Radius = 78.5f;
    private const float PathHalf = 5.4f, PathEdge = 1.2f, Flat = 9, Slope = 0.14f;

    public required Vector3 Grass { get; init; }
    public required Vector3 Path { get; init; }

    /// <summary>How far the ground rises beside the road.</summary>
    public static float Rise(float x) => MathF.Max(0, MathF.Abs(x) - Flat) * Slope;

    public Vector3 ColourAt(float x) => Vector3.Lerp(Path, Grass, Math.Clamp((MathF.Abs(x) - PathHalf) / PathEdge, 0, 1));
}
