namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A giant's shot that is led by the arm that it swings.</summary>
public interface IRaidShot
{
    /// <param name="tip">Of the arm.</param>
    void SetTargetPos(SceneObject tip);
}
