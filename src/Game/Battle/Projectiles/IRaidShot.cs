namespace Drumroad.Game.Battle.Projectiles;

/// <summary>A giant's shot that is led by the arm that it swings.</summary>
public interface IRaidShot
{
    void SetTargetPos(SceneObject dummy);
}
