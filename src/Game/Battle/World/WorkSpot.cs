/*
 * Sets a collectable object 4 units to one side of the road at a random turn, and once it is
 * collected hands it to the Respawn given in SetInit.
 */
using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Battle.World;

/// <summary>Something at the roadside that a knight collects by touching it.</summary>
public sealed class WorkSpot : Component
{
    private const float Side = 4;

    private Respawn? script_spawn;
    private int objIndex;

    /// <summary>
    /// Call it once per placing: the shift adds to the position.
    /// </summary>
    public void SetInit(Respawn respawn, int index)
    {
        (script_spawn, objIndex) = (respawn, index);
        Object.Position += new Vector3(Chance.Range(0, 2) == 1 ? -Side : Side, 0, 0);
        Object.Rotate(0, Chance.Range(0, 360), 0);
    }

    public void DestroyObj()
    {
        if (script_spawn is null) return;
        // The first child is let go first, so that it is not lifted and switched off too.
        Object.Child(0)?.SetParent(null);
        script_spawn.DestroyObj(-1, Object, EnemyKind.Extra, objIndex, Object.Position, Colour.White);
        Object.Position = new(0, 100, 0);
        Object.SetActive(false);
    }
}
