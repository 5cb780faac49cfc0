namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Keeps its object where another one is.</summary>
public sealed class FollowTargetPos : Component
{
    public SceneObject? target;

    protected override void LateUpdate()
    {
        if (target.IsAlive()) Object.Position = target.Position;
    }
}
