/*
 * Measures the game under full load: Frame gives the time of a step, Garbage the bytes that a step
 * allocates. Each builds a Battle of its own, whose constructor starts the stage and plays through
 * the opening, and disposes of it at the end. Fill makes up for what the battle has used, so that
 * the load stays level.
 */
using System.Numerics;
using Drumroad.Game;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.World;
using Drumroad.Trial;

namespace Drumroad.Benchmark;

/// <summary>A battle as full as it can get: three knights who cannot fall, every place for monsters taken, hundreds of shots.</summary>
internal sealed class Battle : IDisposable
{
    private const int Shots = 300;
    private const int Chapter = 8, Number = 5;
    private const float Opening = 12;

    private readonly Playground game = new(1);
    private readonly Respawn road;
    private readonly BulletManager shots;

    public static string Frame()
    {
        using var battle = new Battle();
        return Clock.Typical(600, () => battle.game.Step(), battle.Fill);
    }

    public static string Garbage()
    {
        const int frames = 300;
        using var battle = new Battle();
        long made = 0;
        // The first 300 rounds, with i below 0, run uncounted. Fill comes before the first
        // reading, so what it allocates stays out, and the counter covers this thread only.
        for (int i = -frames; i < frames; i++)
        {
            battle.Fill();
            long before = GC.GetAllocatedBytesForCurrentThread();
            battle.game.Step();
            if (i >= 0) made += GC.GetAllocatedBytesForCurrentThread() - before;
        }
        return $"{made / frames} bytes";
    }

    private Battle()
    {
        // Beginners, so that the monsters last.
        _ = new Squad(defKnightJob.Knight, defKnightJob.Archer, defKnightJob.Sorceress);
        StageManager.Instance.SetStageMode(GAMEMODE.EXPLORE, AssetManager.Instance.StageList.FindStage(Chapter, Number));
        game.FinishLoading();
        // Both are looked up in the loaded stage, so this comes after FinishLoading and before the
        // first Fill, which needs them.
        road = Playground.World.FindTag<Respawn>("Respawn")!;
        shots = Playground.World.FindTag<BulletManager>("bulletManager")!;
        for (float passed = 0; passed < Opening; passed += Playground.Frame)
        {
            Fill();
            game.Step();
        }
    }

    public void Dispose() => game.Dispose();

    private void Fill()
    {
        for (int knight = 0; knight < 3; knight++) road.Referee.Vitals.HealRate(knight, 100);
        road.Referee.Clock.PlusTime(0.1f);
        // At most one monster joins in a call, so the free places fill up over many steps of the
        // opening.
        if (road.Slots.SelectEmptyObj() >= 0) road.Extras.SummonExtraEnemyS(1);
        int flying = Playground.World.Roots.Count(o => o.Layer == Layers.MonsterShot && o.IsActive);
        // Tops the shots up to 300 and spreads them by their number: x runs from -8 to 8, and shot
        // 20 starts at 20 % 17 - 8 = -5.
        for (; flying < Shots; flying++) shots.ShootEnemyBullets(null, new(flying % 17 - 8, 0, 38), -Vector3.UnitZ, 1, 0, flying % 25, 0, 1, 0);
    }
}
