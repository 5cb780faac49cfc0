using Drumroad.Game.Battle.World;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>The boss: its entrance, its hit points, its helpers, and the score that it brings in the defence of the kingdom.</summary>
public sealed partial class UI_ingame
{
    /// <summary>Hit points of one layer of a raid boss's gauge.</summary>
    private const int bossHpLimit = 100000;
    private const float BlinkTime = 0.1f, WarningTime = 1.6f, ScoreTime = 2;
    private static readonly Colour[] layerColours =
    [
        Colour.Clear, Colour.Rgb(0xe81212), Colour.Rgb(0xb512d4), Colour.Rgb(0x3d5ed1), Colour.Rgb(0x0f8ae0), Colour.Rgb(0x528c0a), Colour.Rgb(0xdb5c0f),
    ];
    private static readonly Colour bossBand = Colour.Rgb(0xc9261e, 215), halfwayBand = Colour.Rgb(0xd8701a, 215), masterBand = Colour.Rgb(0x3c1a6e, 230);

    private bool bossAppear;
    private int bossHpMutipleFactor = -1;
    private int bossCount = 1;
    private float bossTime;
    private Routine? extraAttack;

    /// <summary>Writes the banner of the boss that is about to appear.</summary>
    /// <param name="isLast">Whether the stage ends with it.</param>
    public void NameBoss(string nameKey, int enemyKind, bool isLast)
    {
        var (rank, band) = gameMode != GAMEMODE.EXPLORE ? ("boss_warning", bossBand)
            : enemyKind == EnemyKind.SpecialBoss ? ("boss_master", masterBand)
            : isLast ? ("boss_warning", bossBand) : ("boss_halfway", halfwayBand);
        set_warning.Part<Label>("rank").Say(rank);
        set_warning.Part<Label>("text").Say(nameKey);
        set_warning.Part<Sprite>("band").Colour = band;
    }

    public void BossAppear(bool on, int maxHp, int hp)
    {
        bossAppear = on;
        gauge_hp_boss.Object.Parent!.SetActive(on && gameMode != GAMEMODE.TUTORIAL);
        ShowEvadeGauges(false);
        extraAttack?.Stop();
        if (!on)
        {
            gauge_hp_boss.Value = 0;
            script_spawn?.StopAllExtraAttack();
            if (gameMode == GAMEMODE.DEFENSE) StartRoutine(ShowDefenseScore());
            return;
        }
        StartRoutine(Warn());
        if (gameMode == GAMEMODE.RAID_CLAN)
        {
            RefreshBossGauge(hp);
            return;
        }
        gauge_hp_boss.Value = 1;
        bossTime = 0;
        extraAttack = StartRoutine(BossExtraAttack());
    }

    /// <param name="ratio">Of its hit points left.</param>
    public void BossDamage(float ratio, int damage, int remainHp)
    {
        if (gameMode != GAMEMODE.RAID_CLAN)
        {
            if (ratio < gauge_hp_boss.Value) StartRoutine(BlinkHpGauge(gauge_hp_boss.Value));
            gauge_hp_boss.Value = ratio;
            return;
        }
        playData.AddScore(damage);
        playData.AddTempDamage(damage);
        GuildManager.Instance.SetRaidBossHP(remainHp);
        RefreshBossGauge(remainHp);
    }

    /// <summary>What a boss of the defence is worth: all of it when it fell, faster and with fewer hits taken is more.</summary>
    /// <param name="count">How many have come, this one included and one more.</param>
    public static (int Base, int Total) DefenceScore(int count, float hpLeft, int seconds, int hits)
    {
        int worth = (int)((count * 200 + 400) * (1 - hpLeft));
        float time = Math.Clamp(1 + (40 - seconds) * 0.02f, 1, 1.8f), care = Math.Clamp(1 + (5 - hits) * 0.1f, 1, 1.5f);
        return (worth, (int)(care * (worth * time)));
    }

    /// <summary>Many layers lie over each other, each in a colour of its own.</summary>
    private void RefreshBossGauge(int hp)
    {
        int layers = hp / bossHpLimit;
        float before = gauge_hp_boss.Value;
        if (layers != bossHpMutipleFactor)
        {
            bossHpMutipleFactor = layers;
            int index = layers % 6;
            var beneath = layerColours[index != 0 ? index : layers >= 1 ? 6 : 0];
            gauge_hp_boss.Colour = layerColours[index + 1];
            gauge_hp_boss_inner.Colour = beneath;
            gauge_hp_boss_multi.Text = $"× {layers}";
            Pop(gauge_hp_boss_multi.Object, 1.5f);
            before = 1;
        }
        gauge_hp_boss.Value = (hp - bossHpLimit * layers) / (float)bossHpLimit;
        StartRoutine(BlinkHpGauge(before));
    }

    /// <summary>What the hit took lights up.</summary>
    private IEnumerator BlinkHpGauge(float before)
    {
        if (gauge_hp_boss_ef.Object.ActiveSelf) yield break;
        gauge_hp_boss_ef.Width = gauge_hp_boss.FullWidth * before;
        gauge_hp_boss_ef.Object.SetActive(true);
        yield return Wait.Seconds(BlinkTime);
        gauge_hp_boss_ef.Object.SetActive(false);
    }

    private IEnumerator Warn()
    {
        set_warning.SetActive(true);
        yield return Wait.Seconds(WarningTime);
        set_warning.SetActive(false);
    }

    /// <summary>A boss calls for help again and again: monsters, then meteors.</summary>
    private IEnumerator BossExtraAttack()
    {
        yield return Wait.Seconds(Chance.Range(2f, 4f));
        if (gameMode == GAMEMODE.TUTORIAL && !tutoStageOn)
        {
            for (int i = 0; i < uiCha.Count; i++)
                if (uiCha[i]._hp > 0) ChargeUltimate(i, 1);
            ShowMarkTuto(uiCha[0]._portrait?.Object);
        }
        for (bool callsMonsters = true; bossAppear && !finishStage; callsMonsters = !callsMonsters)
        {
            if (callsMonsters) script_spawn?.SummonExtraEnemyS(Chance.Range(3, 5));
            else script_spawn?.StartMeteoDirect();
            yield return Wait.Seconds(Chance.Range(4.5f, 6f));
        }
    }

    private IEnumerator DefenseTimeCount()
    {
        while (!finishStage)
        {
            yield return Wait.Seconds(1);
            bossTime++;
        }
    }

    private IEnumerator ShowDefenseScore()
    {
        int seconds = (int)bossTime, hits = damageCount;
        var (worth, total) = DefenceScore(++bossCount, gauge_hp_boss.Value, seconds, hits);
        damageCount = 0;
        bossTime = 0;
        playData.AddScore(total);
        set_defensePoint.SetActive(true);
        int[] values = [worth, seconds, hits, total];
        for (int i = 0; i < values.Length; i++) set_defensePoint.Child(i)!.SetActive(false);
        for (int i = 0; i < values.Length; i++)
        {
            yield return Wait.Seconds(0.2f);
            var row = set_defensePoint.Child(i)!;
            row.Part("value").GetComponent<Label>()!.Text = values[i].Grouped();
            row.SetActive(true);
            Pop(row, 1.2f);
        }
        ShowCombo(playData.GetScore());
        yield return Wait.Seconds(ScoreTime);
        set_defensePoint.SetActive(false);
    }
}
