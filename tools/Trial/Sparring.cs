using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Runs;
using Drumroad.Game.Tables;
using Drumroad.Game.Ui.BattleHud;

namespace Drumroad.Trial;

/// <summary>The team before a boss in a real stage. Nobody shoots unasked and nobody is hurt, so that one attack can be weighed alone.</summary>
public sealed class Sparring
{
    /// <summary>Seconds in which an attack runs out, with all that it leaves behind.</summary>
    private const float UltimateLasts = 11, BurstLasts = 5.5f;
    private const float LongestWalk = 200, Entrance = 6;
    private const int LastStage = 6, PlentyOfHealth = 1_000_000_000;

    private readonly Action step;
    private readonly Cha_Control knights = World.Current.FindTag<Cha_Control>("Player")!;
    private readonly Respawn road = World.Current.FindTag<Respawn>("Respawn")!;
    private readonly UI_ingame display = World.Current.FindTag<UI_ingame>("ui")!;

    public Enemy_Control Boss { get; }
    public IReadOnlyList<stageCharacter> Team => knights.cha;

    /// <summary>Walks a stage that has just been loaded up to its boss.</summary>
    /// <param name="step">Plays one frame.</param>
    public Sparring(Action step)
    {
        this.step = step;
        double end = Time.Now + LongestWalk;
        while (Master() is not { Object.LocalScale.X: > 0 })
        {
            if (Time.Now > end) throw new TimeoutException("No boss comes.");
            ClearRoad();
            Frame();
        }
        Boss = Master()!;
        Wait(Entrance);
    }

    /// <summary>Asks for the stage of a chapter's master.</summary>
    public static void CallMaster(int chapter)
    {
        GuildManager.Instance.SetHeartAllMax();
        StageManager.Instance.SetStageMode(GAMEMODE.EXPLORE, AssetManager.Instance.StageList.FindStage(chapter, LastStage));
    }

    /// <summary>Asks for a raid on the next giant.</summary>
    public static void CallGiant()
    {
        GuildManager.Instance.SetHeartAllMax();
        GuildManager.Instance.NextRaidBossID();
        GuildManager.Instance.SetRaidBossHP(PlentyOfHealth);
        StageManager.Instance.SetStageModeRaid();
    }

    /// <summary>What one ultimate takes from the boss, in multiples of the caster's attack.</summary>
    public float Ultimate(stageCharacter caster) => Weigh(caster, UltimateLasts, () => knights.UltimateSkillCast(caster._index));

    /// <summary>The same for one extra attack.</summary>
    public float Burst(stageCharacter caster) => Weigh(caster, BurstLasts, () => knights.BulletShootExtra(caster._index));

    public void Wait(float seconds)
    {
        for (double end = Time.Now + seconds; Time.Now < end;) Frame();
    }

    private float Weigh(stageCharacter caster, float seconds, Action attack)
    {
        int before = Boss.hp;
        attack();
        Wait(seconds);
        return (float)(before - Boss.hp) / caster._atkPower;
    }

    private Enemy_Control? Master() =>
        road.Live.Select(o => o.GetComponent<Enemy_Control>()).FirstOrDefault(monster => monster?.enemyKind >= EnemyKind.SpecialBoss);

    private void ClearRoad()
    {
        foreach (var thing in road.Live.Where(o => o.Position.Z < 30).ToArray())
        {
            thing.GetComponent<Enemy_Control>()?.Crash(0);
            thing.GetComponent<Hurdle_Move>()?.BulletHit(new() { _damage = PlentyOfHealth });
        }
    }

    private void Frame()
    {
        foreach (var knight in Team)
        {
            (knight._superArmor, knight._delay_skill, knight._criticalRate) = (true, LongestWalk, 0);
            knight._extraEf?.Destroy();
            foreach (var shot in knight._bulletTrans) shot?.Destroy();
        }
        display.TimeStop(true);
        step();
    }
}
