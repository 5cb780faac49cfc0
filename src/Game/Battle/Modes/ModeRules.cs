using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Modes;

/// <summary>
/// What happens at the turning points of a battle, in the order in which they come. These are the rules of a plain stage;
/// a mode overrides those in which it differs. Each battle has its own. What is only a number or a switch stands in <see cref="BattleMode"/>.
/// </summary>
public class ModeRules(Referee referee)
{
    private const float ChargePerWound = 0.12f, ChargePerRivalsHit = 0.03f;
    private const int FirstGiant = 1000, GiantHp = 200;
    private const float MeteorsPerLevel = 0.08f;

    protected Referee Referee => referee;
    protected Cha_Control Knights => referee.Knights;
    protected Respawn Road => referee.Road;
    protected IBattleDisplay Display => referee.Display;
    protected AssetStageData? Stage => referee.Plan.Stage;

    /// <summary>How many meteors a shower brings.</summary>
    public virtual int Meteors => (int)(Road.stageLV * MeteorsPerLevel) + 1;

    /// <summary>Before the road is laid and the knights are made.</summary>
    public virtual void Prepare() { }
    /// <summary>Brings whoever comes along with the knights.</summary>
    public virtual void CallCompany() { }
    public virtual void Joined(int chaIndex) { }
    /// <summary>The opening is over.</summary>
    public virtual void Begin() { }

    /// <summary>Sets the level of what appears, and of its gold, at the start of each pass.</summary>
    public virtual void SetLevel(int segment) => (Road.stageLV, Road.goldDropLv) = ((Stage?._level ?? 0) + segment, Stage?._chapterNum ?? 1);

    /// <summary>The drum has turned by one step.</summary>
    public virtual void Spawn() => Road.Spawner.RegenObj();

    public virtual MonsterStats StatsOf(AssetMonData monster, int hpPlus)
    {
        int hp = MonsterStats.SetEnemyHP(monster._hp, Road.stageLV, hpPlus);
        return new(Road.stageLV, hp, hp, MonsterStats.SetEnemyAtk(monster._atk, Road.stageLV));
    }

    /// <summary>A common monster comes as a boss at twice its size; a giant comes as it is.</summary>
    public virtual MonsterRole CastBoss(AssetMonData? boss) => boss?._index < FirstGiant
        ? new(EnemyKind.Boss, BALANCE.BossPlusHp(Stage?._chapterNum ?? 0, Road.Land.IsOnLastMap ? 2 : 1), Scale: 2)
        : CastGiant();

    public virtual void Wounded(int chaIndex, HitKind kind)
    {
        var fighter = referee.Vitals[chaIndex];
        if (!fighter._isEnemy) referee.Stars.CountHit();
        if (fighter._hp > 0) referee.Vitals.ChargeUltimate(chaIndex, kind == HitKind.Monster ? ChargePerWound : ChargePerRivalsHit);
    }

    public virtual void UltimateCharged(int chaIndex) { }
    public virtual void UltimateBegan() { }
    public virtual void UltimateEnded() { }

    public virtual void BossCame() => referee.Boss.CallHelp();
    /// <summary>It is about to call for help for the first time.</summary>
    public virtual void BossAttacks() { }
    public virtual void BossHit(int damage, int remainHp) { }
    public virtual void BossFell() { }
    public virtual void DropForBoss(Vector3 place) { }

    /// <summary>The dealer or the cart has taken its last hit.</summary>
    public virtual void LoseCharge() => Knights.StageFail();
    public virtual void TimeOver() => Road.Extras.RainDoom();
    /// <summary>Won or lost.</summary>
    public virtual void Finish() { }

    protected virtual MonsterRole CastGiant() => new(EnemyKind.SpecialBoss, Stage is null ? GiantHp : BALANCE.BossPlusHp(Stage._chapterNum, 3));
}
