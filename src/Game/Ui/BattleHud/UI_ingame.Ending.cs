/*
 * Handles the end of a stage: the offer to revive, the clearing of the display and the title of
 * victory. CheckRevive opens the offer and starts CountDown, which ends as a refusal if nobody
 * answers. FinishStageUI marks the stage as finished, stops what still runs and, after a win,
 * starts ShowTitle. The gauge for repeated play is counted down here too.
 */
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>The offer to go on after a defeat, and the title that ends a won one.</summary>
public sealed partial class UI_ingame
{
    private const int OfferSeconds = 10;
    private const float TitleTime = 3;

    private SceneObject? set_countDown;
    private Routine? offer;

    public bool CheckRevive()
    {
        // Built at the first defeat and used again afterwards. Without the template the caller
        // learns by false that there is no offer.
        set_countDown ??= Templates.Create("UI/set_continue", Object);
        if (set_countDown is null) return false;
        set_countDown.SetActive(true);
        set_countDown.Part<Label>("price").Text = BALANCE.CostRevive.ToString();
        set_countDown.Part<Label>("gems/num").Text = GuildManager.Instance.GetCash().Grouped();
        set_countDown.Part<Button>("bt_Yes").OnClick(AcceptRevive);
        set_countDown.Part<Button>("bt_No").OnClick(CountDown_No);
        offer = StartRoutine(CountDown());
        return true;
    }

    public void ReviveComplete() => HideOffer();

    public void FinishStageUI(int status)
    {
        // Set first, because ShowDanger and KillCount read it to fall silent.
        finishStage = true;
        HideOffer();
        TutorialAddOff();
        StopWarning();
        placeSign?.Stop();
        txt_stage.Object.Parent!.SetActive(false);
        HideSkillName();
        txt_msg.SetActive(false);
        set_speech.SetActive(false);
        // Where a score is shown, the display stays up for now, and ShowTitle clears it later.
        if (!Style.ShowsScore) HideHud();
        if (status > 0) StartRoutine(ShowTitle());
    }

    /// <summary>
    /// Asks the knights and leaves the offer open; ReviveComplete closes it.
    /// </summary>
    private void AcceptRevive() => knights?.Revive();

    private void CountDown_No()
    {
        HideOffer();
        knights?.StageFailDirect();
    }

    private void HideOffer()
    {
        // Stopping the count matters as much as hiding it: left running, it would end in a
        // refusal.
        offer?.Stop();
        set_countDown?.SetActive(false);
    }

    private IEnumerator CountDown()
    {
        var count = set_countDown!.Part("count");
        // Counts from 9 to 0 and holds each number for a second, which makes ten seconds.
        for (int left = OfferSeconds - 1; left >= 0; left--)
        {
            count.GetComponent<Label>()!.Text = left.ToString();
            Pop(count, 1.4f);
            // Seen in slow motion, the last fall must not stretch the seconds.
            yield return Wait.RealSeconds(1);
        }
        CountDown_No();
    }

    private void HideHud()
    {
        set_top.SetActive(false);
        foreach (var (_, portrait, _) in uiCha) portrait.Object.SetActive(false);
        set_autoskill.SetActive(false);
        set_repeatMode.SetActive(false);
        txt_combo.SetActive(false);
        ShowEvadeGauges(false);
    }

    /// <summary>Waits for the slow motion of the last blow to end.</summary>
    private IEnumerator ShowTitle()
    {
        while (Time.Scale < 0.5f || set_defensePoint.IsActive) yield return null;
        // Clears the display in the style with a score, where FinishStageUI left it standing;
        // elsewhere it is hidden already.
        HideHud();
        var title = ResultTitle.Show(set_stageClear, gameMode, isWon: true, isQuick: mode.RunsOn);
        yield return Wait.Seconds(TitleTime);
        title.Object.FadeTo(0, .2f);
    }

    private IEnumerator CountRepeatTime()
    {
        set_repeatMode.SetActive(true);
        // Looks once a second, so the gauge moves in steps, and the mode ends up to a second after
        // the time does.
        while (RepeatTime.Instance.time_repeatMode > 0)
        {
            gauge_repeat.Value = RepeatTime.Instance.Share;
            yield return Wait.Seconds(1);
        }
        CancelRepeatMode();
    }

    /// <summary>
    /// Reached from the cancel button as well as from the end of the time.
    /// </summary>
    private void CancelRepeatMode()
    {
        set_repeatMode.SetActive(false);
        StageManager.Instance.SetRepeatMode(false);
    }
}
