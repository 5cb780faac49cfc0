namespace Drumroad.Game.Battle.World;

/// <summary>Danger beside the spawn table: meteors, and the monsters that a boss calls.</summary>
public sealed partial class Respawn
{
    private static readonly Vector3 meteorStart = new(0, -30, 60);

    /// <summary>Still to come. Several showers or waves at once draw on the same count.</summary>
    private int meteoCount, extraEnemyCount;

    private int MeteorPower => 2 * stageLV * ((stageLV - 1) / 192 + 10) + 100;

    /// <summary>Starts a shower unless one is falling.</summary>
    public void StartMeteoDirect()
    {
        if (meteoCount < 1) StartShower(Rules.Meteors);
    }

    public void StartShower(int meteors)
    {
        meteoCount = meteors;
        StartRoutine(StartMeteo());
    }

    /// <summary>Drops so many monsters in a row across the road.</summary>
    public void SummonExtraEnemyS(int count)
    {
        if (Current.First is null) return;
        extraEnemyCount = count;
        StartRoutine(SummonExtraEnemy(count));
    }

    public void StopAllExtraAttack() => meteoCount = extraEnemyCount = 0;

    private IEnumerator StartMeteo()
    {
        while (meteoCount >= 1)
        {
            yield return Wait.Seconds(Chance.Range(0.2f, 0.4f));
            script_bulletManager?.RegenMeteo(meteorStart, MeteorPower, 0);
            meteoCount--;
        }
    }

    private IEnumerator SummonExtraEnemy(int count)
    {
        for (; extraEnemyCount >= 1; extraEnemyCount--)
        {
            int slot = SelectEmptyObj();
            if (slot < 0) yield break;
            SummonEnemy(slot, Current.First, new(EnemyKind.Extra));
            if (curObj[slot] is not { } o) yield break;
            o.Position = new Vector3(5 * extraEnemyCount - 5 - 2.5f * (count - 1), 40, 20) + Scatter();
            BindGauge(slot, o);
            c_shadow[slot].Position = o.Position + new Vector3(0, 0, 0.3f);
            c_shadow[slot].SetActive(true);
            o.SetParent(Object);
            yield return Wait.Seconds(0.2f);
        }
    }

    /// <summary>A point on the unit sphere.</summary>
    private static Vector3 Scatter()
    {
        float z = Chance.Range(-1f, 1f), flat = MathF.Sqrt(1 - z * z);
        var (sin, cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
        return new(flat * cos, flat * sin, z);
    }
}
