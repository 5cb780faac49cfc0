namespace Drumroad.Game.Battle.World;

/// <summary>On great bosses: where their first and their second attack start.</summary>
public sealed class EnemyShootPos : Component
{
    public SceneObject?[] attackPosTrans = new SceneObject?[2];
}
