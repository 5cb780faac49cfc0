/*
 * Turns hits, healing and deaths into bars, flying numbers, a combo count and glowing edges. A
 * fighter is addressed by its index in uiCha, and its health is read from the fighter itself, not
 * passed in. Damage covers hits with a fighter's index and HitOn those that may be critical; both
 * end in ShowNumber, which obeys the setting. KillCount raises the combo and a hit on a knight
 * ends it.
 */
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>Hits on fighters and by them: the bars, the numbers and the combo.</summary>
public sealed partial class UI_ingame
{
    private const float ScreenFlash = 0.1f;
    private const float CriticalSize = 1.55f;
    private static readonly Colour byAlly = Colour.Rgb(0xffec6e), onAlly = Colour.Rgb(0xff6a58), criticalInk = Colour.Rgb(0xc85a10);
    private static readonly Vector3 overHeads = new(0, 4.5f, 0);

    private int comboCount;
    private ProgressBar? gauge_npc;
    private bool showDamage = true;

    /// <summary>From five digits on only the first three are shown: 12.3k.</summary>
    public static string ShortNumber(long amount)
    {
        if (amount < 10_000) return amount.Grouped();
        var (key, units) = amount < 1_000_000 ? ("damage_thousands", amount / 1_000m) : ("damage_millions", amount / 1_000_000m);
        // Cut off, not rounded, so a number never claims more than was dealt: 12,345 gives 12.3,
        // 123,999 gives 123, and 999,999 gives 999 rather than 1,000 thousands.
        return Localization.Get(key, decimal.Round(units, units < 100 ? 1 : 0, MidpointRounding.ToZero).Fraction());
    }

    public void Damage(int chaIndex, int damage, HitKind kind, Vector3 hitPos)
    {
        var (fighter, portrait, _) = uiCha[chaIndex];
        if (kind == HitKind.Monster) StartRoutine(FlashScreen());
        portrait.Health = fighter.Health;
        // Where a score is shown, a hit changes just the bar: no number, no broken combo and no
        // flash of the portrait.
        if (Style.ShowsScore) return;
        // The colour tells who was hit: yellow over an enemy, red over a knight.
        ShowNumber(false, damage, hitPos, fighter._isEnemy ? byAlly : onAlly);
        if (!fighter._isEnemy) BreakCombo();
        if (fighter._isEnemy || Style.ShowsPortraits) portrait.Flash();
    }

    public void Heal(int chaIndex) => uiCha[chaIndex].Portrait.Health = uiCha[chaIndex].Fighter.Health;

    public void Dead(int chaIndex)
    {
        var (fighter, portrait, _) = uiCha[chaIndex];
        portrait.Health = 0;
        // The burst hangs on the screen and not on the portrait, so it can still be seen after the
        // portrait is hidden.
        pt_break.Play(portrait.Object);
        ShowPortrait(false, chaIndex);
        if (mode.FightsInTurn) CountOut(fighter._isEnemy);
    }

    public void HitOn(int chaIndex, int damage, Vector3 hitPos, bool critical) =>
        ShowNumber(critical, damage, hitPos, critical ? Colour.White : byAlly);

    public void KillCount(int enemyKind)
    {
        if (finishStage || Style.ShowsScore) return;
        ShowCombo(++comboCount);
        // The lesson about gold needs a large enemy and the right step of the tutorial. The flag
        // goes up before the routine starts, so a second large enemy does not start it again.
        if (enemyKind != Battle.World.EnemyKind.Large || tutorialIndex != TutorialStep.WinStars || tutoStageOn) return;
        tutoStageOn = true;
        StartRoutine(GoldTuto());
    }

    /// <summary>
    /// Relies on gauge_npc having been set before the first hit is reported.
    /// </summary>
    public void HitNpc(float health) => gauge_npc!.Value = health;

    /// <summary>The settings switch the numbers on or off.</summary>
    public void ShowDamageTxt(bool on) => showDamage = on;

    private void BreakCombo()
    {
        // The count goes back to 0 along with the label, so the next kill reads 1.
        comboCount = 0;
        txt_combo.SetActive(false);
    }

    private void ShowNumber(bool critical, int damage, Vector3 place, Colour colour)
    {
        if (showDamage) text_damage.Count(damage, place + overHeads, colour, critical ? criticalInk : Palette.DeepPlum, critical ? CriticalSize : 1);
    }

    private void ShowCombo(int number)
    {
        txt_combo.SetActive(true);
        var label = txt_combo.Part<Label>("number");
        label.Say(() => number.Grouped());
        Pop(label.Object, 1.5f);
    }

    private IEnumerator FlashScreen()
    {
        // A flash in progress is left to fade; a new hit does not restart it.
        if (screen_ef_damage.Object.ActiveSelf) yield break;
        screen_ef_damage.Object.SetActive(true);
        // Fades from full strength to nothing in .2 seconds of real time, at the same pace in slow
        // motion.
        for (float left = ScreenFlash * 2; left > 0; left -= Time.RealDelta)
        {
            screen_ef_damage.Alpha = left / (ScreenFlash * 2);
            yield return null;
        }
        screen_ef_damage.Object.SetActive(false);
    }

    /// <summary>The edges glow while a knight of the player is close to falling.</summary>
    private void ShowDanger()
    {
        bool isClose = !finishStage && uiCha.Exists(static f => f.Fighter is { _isEnemy: false, _life: true, Health: < FighterPortrait.LowHealth });
        // The glow swings between .16 and .40, about once in 1.3 seconds.
        float wanted = isClose ? .28f + .12f * MathF.Sin((float)Time.RealNow * 5) : 0;
        // Alpha moves by at most 2 a second, so the glow comes and goes softly: from .4 it is gone
        // in .2 seconds.
        screen_danger.Alpha = Maths.MoveTowards(screen_danger.Alpha, wanted, 2 * Time.RealDelta);
        // Stays active until the glow has faded, even if the danger is already over.
        screen_danger.Object.SetActive(screen_danger.Alpha > 0 || isClose);
    }
}
