using Drumroad.Game.Art.World;

namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Keeps its object flat on the road below its parent, and no wider than the level land there.</summary>
public sealed class OnRoad : Component
{
    private const float Lift = 0.06f, LevelHalf = 12, Narrowest = 0.35f;

    /// <summary>The radius of what it bears, at its largest.</summary>
    public float radius;

    protected override void LateUpdate()
    {
        var place = Object.Parent!.Position;
        var axis = new Vector3(place.X, -Ground.Radius, 0);
        Object.Up = place - axis;
        Object.Position = axis + Object.Up * (Ground.Radius + Lift);
        Object.LocalScale = new(Math.Clamp((LevelHalf - MathF.Abs(Object.Position.X)) / radius, Narrowest, 1), 1, 1);
    }
}
