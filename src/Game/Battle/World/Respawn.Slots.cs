using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Battle.World;

/// <summary>What stands on the road at present.</summary>
public sealed partial class Respawn
{
    /// <summary>The nearest object ahead, and the one nearest to a line along the road.</summary>
    public (SceneObject? Nearest, SceneObject? Line) FindLineObj(float x) => default;
    /// <summary>The same at any height.</summary>
    public (SceneObject? Nearest, SceneObject? Line) FindLineObjSingle(float x) => default;

    public void AddEtcObj(SceneObject o) { }
    public void RemoveEtcObj(SceneObject o) { }
    /// <summary>All pickups fly to the knights.</summary>
    public void AllItemAbsorb(SceneObject target) { }
    public void EraseAllBullet() { }
}
