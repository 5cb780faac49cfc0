using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>Hits on fighters and by them: what they take, the numbers, and what follows.</summary>
public sealed partial class UI_ingame
{
    private const float ScreenFlash = 0.1f;
    private const int HitsForStar = 3;
    private const int FirstCreep = 30;
    private const float CriticalSize = 1.55f;
    private static readonly Colour byAlly = Colour.Rgb(0xffec6e), onAlly = Colour.Rgb(0xff6a58), criticalInk = Colour.Rgb(0xc85a10);
    private static readonly Vector3 overHeads = new(0, 4.5f, 0);

    private float itemBoostDefence = 1;
    private int damageCount, deadCount, comboCount;
    private int npcHp, npcMaxHp;
    private ProgressBar? gauge_npc;
    private bool showDamage = true;

    /// <summary>The share of its hit points that the dealer or the cart has left; 1 where nothing is escorted.</summary>
    public float NpcHealth => npcMaxHp == 0 ? 1 : (float)npcHp / npcMaxHp;

    /// <summary>What a hit takes after the fighter's defence: at least 1.</summary>
    /// <param name="defenceGrade">0 a monster's hit, 1 a knight's, 2 one that nothing lessens.</param>
    public static float Lessen(float amount, int defenceGrade, float defence, float pvpRate, float boost)
    {
        float damage = defenceGrade switch
        {
            0 => amount * MathF.Pow(2.718f, -0.005f * defence),
            1 => amount * MathF.Pow(2.718f, -0.003f * defence) * pvpRate * 0.3f,
            _ => amount,
        };
        return MathF.Max(damage * boost, 1);
    }

    /// <summary>From five digits on only the first three are shown: 12.3k.</summary>
    public static string ShortNumber(long amount)
    {
        if (amount < 10_000) return amount.Grouped();
        var (key, units) = amount < 1_000_000 ? ("damage_thousands", amount / 1_000m) : ("damage_millions", amount / 1_000_000m);
        return Localization.Get(key, decimal.Round(units, units < 100 ? 1 : 0, MidpointRounding.ToZero).Fraction());
    }

    /// <summary>Takes hit points; true when none are left.</summary>
    /// <param name="defenceGrade">As in <see cref="Lessen"/>.</param>
    public bool Damage(float amount, int chaIndex, int defenceGrade, Vector3 hitPos, bool isFatal = false)
    {
        var fighter = uiCha[chaIndex];
        float damage = isFatal
            ? MathF.Max(amount, fighter._hp)
            : Lessen(amount, defenceGrade, fighter._defence, PvpManager.Instance.GetPvpDamageRate(), itemBoostDefence);
        if (defenceGrade == 0) StartRoutine(FlashScreen());
        if (gameMode != GAMEMODE.TUTORIAL) SetHp(fighter, fighter._hp - damage);
        if (gameMode == GAMEMODE.DEFENSE)
        {
            if (defenceGrade != 2) damageCount++;
        }
        else
        {
            ShowNumber(false, (int)damage, hitPos, fighter._isEnemy ? byAlly : onAlly);
            if (!fighter._isEnemy) CountHit();
            if (fighter._isEnemy || showPortrait) fighter._portrait?.Flash();
            if (fighter._hp > 0) ChargeUltimate(chaIndex, defenceGrade == 0 ? 0.12f : 0.03f);
        }
        if (fighter._hp > 0) return false;
        fighter._life = false;
        return true;
    }

    public void Heal(int chaIndex, float amount) => SetHp(uiCha[chaIndex], uiCha[chaIndex]._hp + amount);

    /// <summary>Heals by so many percent of the maximum.</summary>
    public void HealRate(int chaIndex, float rate) => Heal(chaIndex, uiCha[chaIndex]._maxhp * rate * 0.01f);

    /// <summary>The living fighter of a side with the fewest hit points, or -1.</summary>
    public int ShortHPCharacter(bool isEnemy)
    {
        int weakest = -1;
        for (int i = 0; i < uiCha.Count; i++)
            if (uiCha[i]._isEnemy == isEnemy && uiCha[i]._hp > 0 && (weakest < 0 || uiCha[i]._hp < uiCha[weakest]._hp)) weakest = i;
        return weakest;
    }

    public void Dead(int chaIndex, bool isEnemy)
    {
        var fighter = uiCha[chaIndex];
        SetHp(fighter, 0);
        fighter._life = false;
        if (fighter._portrait is { } portrait)
        {
            pt_break.Play(portrait.Object);
            ShowPortrait(false, chaIndex);
        }
        deadCount++;
        if (totalBattle) CountOut(isEnemy);
        else if (deadCount == 1 && StageManager.Instance.GetWorld() == defStage.NormalMode) LoseStar(3, "conditionType4");
        UseUltimateSkill(chaIndex);
    }

    /// <summary>A knight's shot did damage to something.</summary>
    public void HitOn(int chaIndex, int damage, Vector3 hitPos, bool critical) =>
        ShowNumber(critical, damage, hitPos, critical ? Colour.White : byAlly);

    public void KillCount(int enemyKind)
    {
        if (finishStage || gameMode == GAMEMODE.DEFENSE) return;
        ShowCombo(++comboCount);
        if (enemyKind != Battle.World.EnemyKind.Large || tutorialIndex != GoldLesson || tutoStageOn) return;
        tutoStageOn = true;
        StartRoutine(GoldTuto());
    }

    /// <summary>Someone under escort was hit; true when it was once too often.</summary>
    public bool HitNpc()
    {
        npcHp--;
        if (gauge_npc is not null) gauge_npc.Value = NpcHealth;
        script_cha?.VibrationPos(new(0, 0.1f, 0), false);
        if (npcHp > 0) return false;
        script_cha?.NpcDead();
        return true;
    }

    /// <summary>The settings switch the numbers on or off.</summary>
    public void ShowDamageTxt(bool on) => showDamage = on;

    private void ShowNpc(int maxHp, string template)
    {
        npcHp = npcMaxHp = maxHp;
        gauge_npc = Templates.Create(template, set_top)?.Find("gauge")?.GetComponent<ProgressBar>();
    }

    private static void SetHp(statCharacter fighter, float hp)
    {
        fighter._hp = Math.Clamp(hp, 0, fighter._maxhp);
        if (fighter._portrait is { } portrait) portrait.Health = fighter.Health;
    }

    private void CountHit()
    {
        comboCount = 0;
        txt_combo.SetActive(false);
        if (++damageCount == HitsForStar && StageManager.Instance.GetWorld() == defStage.EasyMode) LoseStar(3, "conditionType3");
    }

    private void ShowNumber(bool critical, int damage, Vector3 place, Colour colour)
    {
        if (showDamage) text_damage.Count(damage, place + overHeads, colour, critical ? criticalInk : Palette.DeepPlum, critical ? CriticalSize : 1);
    }

    private void ShowCombo(int number)
    {
        txt_combo.SetActive(true);
        var label = txt_combo.Child(0)!.GetComponent<Label>()!;
        label.Say(() => number.Grouped());
        Pop(label.Object, 1.5f);
    }

    private IEnumerator FlashScreen()
    {
        if (screen_ef_damage.Object.ActiveSelf) yield break;
        screen_ef_damage.Object.SetActive(true);
        for (float left = ScreenFlash * 2; left > 0; left -= Time.RealDelta)
        {
            screen_ef_damage.Alpha = left / (ScreenFlash * 2);
            yield return null;
        }
        screen_ef_damage.Object.SetActive(false);
    }

    /// <summary>In the defence of the kingdom every second hurts more while a boss is near.</summary>
    private void StartCreep(statCharacter fighter, int chaIndex)
    {
        bool creeps = fighter._grDamage > 0;
        fighter._grDamage = FirstCreep;
        if (!creeps) StartRoutine(Creep(fighter, chaIndex));
    }

    private IEnumerator Creep(statCharacter fighter, int chaIndex)
    {
        while (!finishStage)
        {
            yield return Wait.Seconds(1);
            if (finishStage || !bossAppear || !fighter._life) continue;
            fighter._grDamage += 2;
            if (Damage(fighter._grDamage, chaIndex, 2, default)) script_cha?.DeadReady(chaIndex);
        }
    }

    /// <summary>The edges glow while a knight of the player is close to falling.</summary>
    private void ShowDanger()
    {
        bool isClose = !finishStage && uiCha.Exists(static f => f is { _isEnemy: false, _life: true } && f.Health < FighterPortrait.LowHealth);
        float wanted = isClose ? .28f + .12f * MathF.Sin((float)Time.RealNow * 5) : 0;
        screen_danger.Alpha = Maths.MoveTowards(screen_danger.Alpha, wanted, 2 * Time.RealDelta);
        screen_danger.Object.SetActive(screen_danger.Alpha > 0 || isClose);
    }
}
