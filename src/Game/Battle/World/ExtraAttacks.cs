namespace Drumroad.Game.Battle.World;

/// <summary>Danger beside the spawn table: meteors, the monsters that a boss calls, and the rain after the time is up.</summary>
public sealed class ExtraAttacks(Respawn road)
{
    private const float RainEvery = 0.2f;
    private const int DoomPower = 99999;
    private static readonly Vector3 meteorStart = new(0, -30, 60);

    /// <summary>Still to come. Several showers or waves at once draw on the same count.</summary>
    private int meteoCount, extraEnemyCount;

    private int MeteorPower => 2 * road.stageLV * ((road.stageLV - 1) / 192 + 10) + 100;

    /// <summary>Starts a shower unless one is falling.</summary>
    public void StartMeteoDirect()
    {
        if (meteoCount < 1) StartShower(road.Rules.Meteors);
    }

    public void StartShower(int meteors)
    {
        meteoCount = meteors;
        road.StartRoutine(StartMeteo());
    }

    /// <summary>Drops so many monsters in a row across the road.</summary>
    public void SummonExtraEnemyS(int count)
    {
        if (road.Current.First is null) return;
        extraEnemyCount = count;
        road.StartRoutine(SummonExtraEnemy(count));
    }

    public void StopAllExtraAttack() => meteoCount = extraEnemyCount = 0;

    /// <summary>Shots rain that nobody survives.</summary>
    public void RainDoom()
    {
        road.Light.Darken(Darkness.Doom);
        road.StartRoutine(RegenFinishBullet());
    }

    private IEnumerator StartMeteo()
    {
        while (meteoCount >= 1)
        {
            yield return Wait.Seconds(Chance.Range(0.2f, 0.4f));
            road.Shots.RegenMeteo(meteorStart, MeteorPower, 0);
            meteoCount--;
        }
    }

    private IEnumerator SummonExtraEnemy(int count)
    {
        for (; extraEnemyCount >= 1; extraEnemyCount--)
        {
            int slot = road.Slots.SelectEmptyObj();
            if (slot < 0 || road.Spawner.SummonEnemy(slot, road.Current.First, new(EnemyKind.Extra)) is not { } o) yield break;
            o.Position = new Vector3(5 * extraEnemyCount - 5 - 2.5f * (count - 1), 40, 20) + Scatter();
            road.Slots.CastShadow(slot);
            road.Slots.ShadowOf(slot).SetActive(true);
            o.SetParent(road.Object);
            yield return Wait.Seconds(0.2f);
        }
    }

    private IEnumerator RegenFinishBullet()
    {
        yield return Wait.Seconds(RainEvery);
        while (!road.Referee.IsOver)
        {
            road.Shots.RegenFinishBullet(DoomPower, 0);
            yield return Wait.Seconds(RainEvery);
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
