using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Physics;

/// <summary>A shape that meets others. It follows its object's pose and scale.</summary>
public abstract class Collider : Component
{
}
