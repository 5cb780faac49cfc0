using Drumroad.Game.App;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Team;

/// <summary>Bosses come and go: the warning, the look at them, and their tune.</summary>
internal sealed class BossEntrance(Cha_Control knights)
{
    private const float BossTuneFrom = 54;

    private readonly GetVolmue music = knights.World.FindComponent<GetVolmue>()!;

    /// <summary>The latest boss.</summary>
    public SceneObject? Figure { get; private set; }
    /// <summary>The parts of a boss that are struck one by one.</summary>
    public ChildColliders? Parts { get; private set; }
    /// <summary>The knights face a boss, or knights of the other side.</summary>
    public bool IsNear { get; set; }

    public void StartTune(float fromSecond) => music.ChangeBgm(fromSecond);

    public void Warning(int maxHp, int hp, string nameKey, int enemyKind)
    {
        knights.Display.NameBoss(nameKey, enemyKind, knights.Road.regenFinish);
        knights.Referee.Boss.Appear(maxHp, hp);
        knights.Display.SpeechOn(knights.mainAllyIndex, $"EvadeBullet{Chance.Range(2, 4)}");
        if (knights.Road.regenFinish) StartTune(BossTuneFrom);
    }

    /// <summary>The boss is there, and enters before all eyes as soon as nobody casts.</summary>
    public void BossShow(SceneObject newBoss)
    {
        knights.Targeting.targetObj = Figure = newBoss;
        Parts = newBoss.GetComponent<ChildColliders>();
        IsNear = true;
        knights.Road.Drops.AllItemAbsorb(knights.Object);
        if (knights.Mode.BossView is { } view) knights.View.Rest = view;
        foreach (var knight in knights.Allies)
        {
            if (!knight._life || knight._knightPlayer!.GetAbilityValue(eAbilityType.creatShield) <= 0) continue;
            knight.Ability._shieldCount = 1;
            knight.Ability.Show(true);
        }
        knights.StartRoutine(Enter(newBoss));
    }

    public void BossDead(SceneObject deadBoss)
    {
        IsNear = false;
        knights.Referee.Boss.Fall();
        if (!knights.Ultimates.IsAllyCasting) knights.View.ResetCam();
        if (knights.Road.regenFinish) music.StopBgm();
        knights.Sound.SkillImpact();
        knights.Fx.ef_bossDead.PlayAt(deadBoss.Position);
        knights.Vibration(false);
        foreach (var knight in knights.Allies)
            if (knight._life && knight.Ability._shieldCount > 0) knight.Ability.Show(false);
    }

    /// <summary>The tutorial's boss falls at the next hit.</summary>
    public void BossKillDirect()
    {
        if (Figure.IsAlive()) Figure.GetComponent<Enemy_Control>()?.DeadDirect();
    }

    /// <summary>All look at the boss, and nobody is hurt meanwhile.</summary>
    private IEnumerator Enter(SceneObject boss)
    {
        while (knights.Ultimates.IsAllyCasting) yield return null;
        if (knights.stageFinish || !boss.IsAlive() || boss.GetComponent<Enemy_Control>() is { life: false }) yield break;
        if (Parts is null) knights.View.ZoomCam(false, new(0, 20, -23), new(0, 4, 6), boss, boss, 6, 1);
        else knights.View.ZoomCam(false, new(0, 20, -32), new(0, 14, 6), boss, boss, 6, knights.Mode.GiantPace);
        knights.View.Rig?.LeaveOut(Camera_Main.Clutter | Camera_Main.Bystanders);
        foreach (var knight in knights.Allies.Where(a => a._life)) knight.Begin(Busy.Watching);
        knights.EraseAllBullet();
        yield return Wait.Seconds(1.2f);
        if (!knights.Ultimates.IsAllyCasting) knights.View.ResetCam();
        knights.EraseAllBullet();
        foreach (var knight in knights.Allies) knight.End(Busy.Watching);
    }
}
