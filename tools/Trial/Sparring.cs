using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;
using Drumroad.Game.Battle.Standing;

namespace Drumroad.Trial;

/// <summary>The team before a boss in a real stage. Nobody shoots unasked and nobody is hurt, so that one attack can be weighed alone.</summary>
public sealed class Sparring
{
    /// <summary>Seconds in which an attack runs out, with all that it leaves behind.</summary>
    private const float UltimateLasts = 11, BurstLasts = 5.5f;
    private const float LongestWalk = 200, Entrance = 6, InSight = 40;
    private const int LastStage = 6, PlentyOfHealth = 1_000_000_000;

    private readonly Playground game;
    private readonly Cha_Control knights = World.Current.FindTag<Cha_Control>("Player")!;
    private readonly Respawn road = World.Current.FindTag<Respawn>("Respawn")!;
    private readonly StageClock clock = World.Current.FindComponent<Referee>()!.Clock;
    private readonly Enemy_Control boss;

    public IReadOnlyList<stageCharacter> Team => knights.cha;

    /// <summary>Walks a stage that has just been loaded up to its boss.</summary>
    private Sparring(Playground game)
    {
        this.game = game;
        double end = Time.Now + LongestWalk;
        while (Master() is not { Object.LocalScale.X: > 0 })
        {
            if (Time.Now > end) throw new TimeoutException("No boss comes.");
            Frame();
        }
        boss = Master()!;
        Wait(Entrance);
    }

    /// <summary>Leads three knights before a boss.</summary>
    /// <param name="chapter">Whose master it is; without one, the next giant of the raid.</param>
    public static Sparring Enter(Playground game, int[] jobs, int weaponLevel, int? chapter)
    {
        foreach (var knight in new Squad(jobs).Team) knight.ChangeWeaponLevel(weaponLevel);
        GuildManager.Instance.SetHeartAllMax();
        if (chapter is { } number) StageManager.Instance.SetStageMode(GAMEMODE.EXPLORE, AssetManager.Instance.StageList.FindStage(number, LastStage));
        else
        {
            KnightManager.Instance.SetRaidJobIndex([.. jobs.Union(KnightManager.Instance.GetRaidJobIndex())]);
            GuildManager.Instance.NextRaidBossID();
            GuildManager.Instance.SetRaidBossHP(PlentyOfHealth);
            StageManager.Instance.SetStageModeRaid();
        }
        game.FinishLoading();
        return new(game);
    }

    /// <summary>What one ultimate takes from the boss, in multiples of the caster's attack.</summary>
    public float Ultimate(stageCharacter caster) => Weigh(caster, UltimateLasts, () => knights.UltimateSkillCast(caster._index));

    /// <summary>The same for one extra attack.</summary>
    public float Burst(stageCharacter caster) => Weigh(caster, BurstLasts, () => knights.BulletShootExtra(caster._index));

    private void Wait(float seconds)
    {
        for (double end = Time.Now + seconds; Time.Now < end;) Frame();
    }

    private float Weigh(stageCharacter caster, float seconds, Action attack)
    {
        int before = boss.hp;
        attack();
        Wait(seconds);
        return (float)(before - boss.hp) / caster.Power._atkPower;
    }

    private Enemy_Control? Master() =>
        road.Slots.Live.Select(o => o.GetComponent<Enemy_Control>()).FirstOrDefault(monster => monster?.enemyKind >= EnemyKind.SpecialBoss);

    private void ClearRoad()
    {
        foreach (var thing in road.Slots.Live.Where(o => o.Position.Z < InSight).ToArray())
        {
            thing.GetComponent<Enemy_Control>()?.Crash(0);
            thing.GetComponent<Hurdle_Move>()?.BulletHit(new() { _damage = PlentyOfHealth });
        }
    }

    private void Frame()
    {
        foreach (var knight in Team)
        {
            knight.Begin(Busy.Rising);
            (knight.Shots._delay_skill, knight.Power._criticalRate) = (LongestWalk, 0);
            knight.Ability._extraEf?.Destroy();
            foreach (var shot in knight.Shots._bulletTrans) shot?.Destroy();
        }
        ClearRoad();
        clock.Stop(Standstill.Opening);
        game.Step();
    }
}
