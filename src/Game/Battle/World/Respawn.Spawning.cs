using System.Collections;

namespace Drumroad.Game.Battle.World;

/// <summary>What a spawn step brings onto the drum.</summary>
public sealed partial class Respawn
{
    private void MakeSlots()
    {
    }

    private void RegenObj() => cur_objOrder++;

    private IEnumerator StartMeteoLoop()
    {
        yield break;
    }

    private IEnumerator RndRegenPosX()
    {
        yield break;
    }
}
