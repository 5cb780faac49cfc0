/*
 * Shows a boss from its warning to its last hit point, and counts up the defence score. NameBoss
 * fills in the warning, BossAppear starts it and sets the gauge, and BossDamage lowers the gauge
 * with a short flash. In a layered style both go through RefreshBossGauge, which turns hit points
 * into a layer count, two colours and a share. Warn, BlinkHpGauge and CountUp run as routines
 * across frames.
 */
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.World;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>The boss: its entrance, its hit points, and the score that it brings in the defence of the kingdom.</summary>
public sealed partial class UI_ingame
{
    /// <summary>Hit points of one layer of a raid boss's gauge.</summary>
    private const int bossHpLimit = 100000;
    private const float BlinkTime = 0.1f, WarningTime = 1.6f, ScoreTime = 2;
    /// <summary>
    /// Clear stands for nothing beneath the last layer; the other six take turns as the layers go
    /// down.
    /// </summary>
    private static readonly Colour[] layerColours =
    [
        Colour.Clear, Colour.Rgb(0xe81212), Colour.Rgb(0xb512d4), Colour.Rgb(0x3d5ed1), Colour.Rgb(0x0f8ae0), Colour.Rgb(0x528c0a), Colour.Rgb(0xdb5c0f),
    ];
    private static readonly Colour bossBand = Colour.Rgb(0xc9261e, 215), halfwayBand = Colour.Rgb(0xd8701a, 215), masterBand = Colour.Rgb(0x3c1a6e, 230);

    /// <summary>
    /// No count of layers equals -1, so the first refresh sets the colours and the number.
    /// </summary>
    private int bossHpMutipleFactor = -1;
    private Routine? warning;

    public void NameBoss(string nameKey, int enemyKind, bool isLast)
    {
        // Without ranks there is one warning. With them, a special boss comes before the question
        // whether it is the last, and what remains is a halfway boss.
        var (rank, band) = !Style.RanksBosses ? ("boss_warning", bossBand)
            : enemyKind == EnemyKind.SpecialBoss ? ("boss_master", masterBand)
            : isLast ? ("boss_warning", bossBand) : ("boss_halfway", halfwayBand);
        set_warning.Part<Label>("rank").Say(rank);
        set_warning.Part<Label>("text").Say(nameKey);
        set_warning.Part<Sprite>("band").Colour = band;
    }

    public void BossAppear(bool on, int maxHp, int hp)
    {
        gauge_hp_boss.Object.Parent!.SetActive(on && !mode.IsLesson);
        ShowEvadeGauges(false);
        // An earlier warning must end first, or two routines would switch the same band.
        StopWarning();
        if (on) warning = StartRoutine(Warn());
        if (on && Style.HasLayeredBoss) RefreshBossGauge(hp);
        else gauge_hp_boss.Value = on ? 1 : 0;
    }

    public void BossDamage(float ratio, int remainHp)
    {
        if (Style.HasLayeredBoss)
        {
            RefreshBossGauge(remainHp);
            return;
        }
        // Runs before the new value is set, because the flash needs the old length. A ratio that
        // rises or stays does not flash.
        if (ratio < gauge_hp_boss.Value) StartRoutine(BlinkHpGauge(gauge_hp_boss.Value));
        gauge_hp_boss.Value = ratio;
    }

    /// <summary>
    /// The order must match the rows that LayTop builds: base, time, hits, total.
    /// </summary>
    public void ShowDefenseScore(DefenceScore score) => StartRoutine(CountUp([score.Base, score.Seconds, score.Hits, score.Total]));

    /// <summary>Many layers lie over each other, each in a colour of its own.</summary>
    private void RefreshBossGauge(int hp)
    {
        // With 250,000 hit points there are 2 full layers: the gauge stands at .5 in colour 3,
        // with colour 2 beneath and "× 2" beside it. With 600,000 the index is 0 but a layer still
        // lies beneath, so colour 6 is taken; below 100,000 it is the clear one.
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
            // The new layer was full until this hit, so the flash starts from its whole width.
            before = 1;
        }
        gauge_hp_boss.Value = (hp - bossHpLimit * layers) / (float)bossHpLimit;
        StartRoutine(BlinkHpGauge(before));
    }

    /// <summary>What the hit took lights up.</summary>
    private IEnumerator BlinkHpGauge(float before)
    {
        // A flash that is already lit runs out first; hits within that tenth of a second add none.
        if (gauge_hp_boss_ef.Object.ActiveSelf) yield break;
        gauge_hp_boss_ef.Width = gauge_hp_boss.FullWidth * before;
        gauge_hp_boss_ef.Object.SetActive(true);
        yield return Wait.Seconds(BlinkTime);
        gauge_hp_boss_ef.Object.SetActive(false);
    }

    /// <summary>Gives way to an ultimate, and comes back with the boss's own entrance.</summary>
    private IEnumerator Warn()
    {
        for (float left = WarningTime; left > 0;)
        {
            // Without knights the comparison with true fails and the warning shows. Time counts
            // only in frames where it is visible, so an ultimate postpones the rest of it.
            set_warning.SetActive(knights?.IsUltimateSkilling() != true);
            yield return null;
            if (set_warning.ActiveSelf) left -= Time.Delta;
        }
        set_warning.SetActive(false);
    }

    private void StopWarning()
    {
        warning?.Stop();
        // A stopped routine no longer reaches its own last line, so the band is hidden here.
        set_warning.SetActive(false);
    }

    private IEnumerator CountUp(int[] values)
    {
        set_defensePoint.SetActive(true);
        // The rows may still be visible from an earlier count, so they are hidden before they
        // appear one by one.
        for (int i = 0; i < values.Length; i++) set_defensePoint.Child(i)!.SetActive(false);
        for (int i = 0; i < values.Length; i++)
        {
            yield return Wait.Seconds(0.2f);
            var row = set_defensePoint.Child(i)!;
            row.Part<Label>("value").Text = values[i].Grouped();
            row.SetActive(true);
            Pop(row, 1.2f);
        }
        ShowCombo(Referee.Run.GetScore());
        yield return Wait.Seconds(ScoreTime);
        // ShowTitle waits while this panel is active, so hiding it lets the title come.
        set_defensePoint.SetActive(false);
    }
}
