namespace Drumroad.Game.Battle.Standing;

/// <summary>The fighters' hit points and defence, and the gauges of their ultimates, which fill with time and with hits taken.</summary>
public sealed class Vitals(Referee referee)
{
    private const float Euler = 2.718f, GuardAgainstMonsters = 0.005f, GuardAgainstKnights = 0.003f, KnightsShare = 0.3f;
    private const float ChargeEvery = 0.5f, RevivedCharge = 0.9f;

    private readonly List<statCharacter> fighters = [];

    /// <summary>A factor of all damage that fighters take.</summary>
    public float itemBoostDefence { get; set; } = 1;

    public statCharacter this[int chaIndex] => fighters[chaIndex];

    private IFighterDisplay Display => referee.Display;

    /// <summary>What a hit takes after the fighter's defence.</summary>
    public static float Lessen(float amount, HitKind kind, float defence, float pvpRate, float boost)
    {
        float damage = kind switch
        {
            HitKind.Monster => amount * MathF.Pow(Euler, -GuardAgainstMonsters * defence),
            HitKind.Knight => amount * MathF.Pow(Euler, -GuardAgainstKnights * defence) * pvpRate * KnightsShare,
            _ => amount,
        };
        return MathF.Max(damage * boost, BALANCE.MinDamage);
    }

    /// <summary>Registers a fighter at the next place, or the knight that takes over an existing one.</summary>
    public void SetCharacter(int chaIndex, KnightPlayer player, SceneObject body, bool isEnemy)
    {
        if (chaIndex >= fighters.Count) fighters.Add(new());
        var fighter = fighters[chaIndex];
        (fighter._life, fighter._isEnemy) = (true, isEnemy);
        float buff = isEnemy ? 1 : StageManager.Instance.GetBuffAmount_Rate(player.assetData._attribute);
        fighter._hp = fighter._maxhp = buff * player.maxHp;
        fighter._defence = player.defence;
        fighter._ultimateRate = (player.GetAbilityValue(eAbilityType.ultimate_rate) * 0.01f + 1) * BALANCE.UltimateChargeRate;
        fighter._skillPoint = 0;
        Display.SetCharacter(chaIndex, fighter, player, body);
        referee.Rules.Joined(chaIndex);
    }

    /// <summary>Takes hit points; true when none are left.</summary>
    public bool Damage(float amount, int chaIndex, HitKind kind, Vector3 hitPos, bool isFatal = false)
    {
        var fighter = fighters[chaIndex];
        float damage = isFatal
            ? MathF.Max(amount, fighter._hp)
            : Lessen(amount, kind, fighter._defence, PvpManager.Instance.GetPvpDamageRate(), itemBoostDefence);
        if (!referee.Mode.IsLesson) fighter.SetHp(fighter._hp - damage);
        Display.Damage(chaIndex, (int)damage, kind, hitPos);
        referee.Rules.Wounded(chaIndex, kind);
        if (fighter._hp > 0) return false;
        fighter._life = false;
        return true;
    }

    public void Heal(int chaIndex, float amount)
    {
        fighters[chaIndex].SetHp(fighters[chaIndex]._hp + amount);
        Display.Heal(chaIndex);
    }

    /// <summary>Heals by so many percent of the maximum.</summary>
    public void HealRate(int chaIndex, float rate) => Heal(chaIndex, fighters[chaIndex]._maxhp * rate * 0.01f);

    /// <summary>The living fighter of a side with the fewest hit points, or -1.</summary>
    public int ShortHPCharacter(bool isEnemy)
    {
        int weakest = -1;
        for (int i = 0; i < fighters.Count; i++)
            if (fighters[i]._isEnemy == isEnemy && fighters[i]._hp > 0 && (weakest < 0 || fighters[i]._hp < fighters[weakest]._hp)) weakest = i;
        return weakest;
    }

    public void Dead(int chaIndex)
    {
        (fighters[chaIndex]._hp, fighters[chaIndex]._life) = (0, false);
        Display.Dead(chaIndex);
        referee.Stars.CountFall();
        UseUltimateSkill(chaIndex);
    }

    /// <summary>Fills a living fighter's gauge; at 1 the ultimate is ready and nothing more is added.</summary>
    public void ChargeUltimate(int chaIndex, float points)
    {
        var fighter = fighters[chaIndex];
        if (!fighter._life || fighter.IsCharged || !referee.Mode.HasUltimates) return;
        fighter._skillPoint += points;
        Display.ChargeUltimate(chaIndex);
        if (!fighter.IsCharged) return;
        referee.Knights.UltimateSkillReady(true, chaIndex);
        referee.Rules.UltimateCharged(chaIndex);
    }

    /// <summary>A cast begins, or the fighter fell: the gauge starts anew.</summary>
    public void UseUltimateSkill(int chaIndex)
    {
        fighters[chaIndex]._skillPoint = 0;
        Display.UseUltimateSkill(chaIndex);
    }

    /// <summary>Knights who get up again are almost ready to strike back.</summary>
    public void ChargeRevived()
    {
        for (int i = 0; i < fighters.Count; i++)
        {
            fighters[i]._skillPoint = RevivedCharge;
            Display.ChargeUltimate(i);
        }
    }

    public IEnumerator ChargeUltimates()
    {
        while (!referee.IsOver)
        {
            yield return Wait.Seconds(ChargeEvery);
            for (int i = 0; i < fighters.Count; i++) ChargeUltimate(i, fighters[i]._ultimateRate);
        }
    }
}
