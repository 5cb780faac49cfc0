/*
 * Keeps the clock, the distance gauge and the stars up to date with what callers report; it
 * measures no stage time itself. SetStageTime picks the gauge, after which Tick and PlusTime feed
 * ShowTime, the one place that sets the digits, the bar and their colours. LoseStar redraws the
 * stars and may explain the loss for a while. Changes are stressed with Pop, which the other parts
 * of the display use too.
 */
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>The stage's time, and the stars that a run may still bring.</summary>
public sealed partial class UI_ingame
{
    private const int PanicFrom = 10;
    private const float ReasonTime = 2;
    private static readonly Colour calm = Colour.Rgb(0x7fe05c), hurried = Colour.Rgb(0xffb02e), panicked = Colour.Rgb(0xff5040);

    /// <summary>
    /// Starts as true, so no reason for a lost star is shown until TimeStop(false) is called.
    /// </summary>
    private bool stopTime = true;
    private Routine? starReason;

    public void SetStageTime(TimeGauge gauge, float seconds)
    {
        gauge_distance.Object.SetActive(gauge == TimeGauge.Distance);
        if (gauge is TimeGauge.None or TimeGauge.Distance) return;
        gauge_time.Object.Parent!.SetActive(true);
        // The stage begins with all its time left, so the bar starts full.
        ShowTime(seconds, seconds);
    }

    public void TimeStop(bool on) => stopTime = on;

    public void Tick(float left, float full)
    {
        ShowTime(left, full);
        if (left < PanicFrom) Pop(num_countDown.Object, 1.45f);
    }

    public void PlusTime(float left, float full)
    {
        ShowTime(left, full);
        Pop(num_countDown.Object, 1.6f);
    }

    public void ShowDistance(float share) => gauge_distance.Value = share;

    public void TimeUp() => ResultTitle.ShowTimeUp(set_stageClear);

    public void LoseStar(int starsLeft, string reason)
    {
        // The stars are corrected even when the reason below is left out.
        ShowStars(starsLeft);
        // The clock stands during a close-up, and is empty once the time is up: then there are other things to look at.
        if (stopTime || gauge_time.Value <= 0) return;
        // The earlier routine would otherwise hide the new reason when its own two seconds end.
        starReason?.Stop();
        starReason = StartRoutine(ShowReason(reason));
    }

    public void ResetStarCount() => ShowStars(starGrade.Children.Count);

    private void ShowStars(int count)
    {
        for (int i = 0; i < starGrade.Children.Count; i++)
        {
            var star = starGrade.Child(i)!.GetComponent<Sprite>()!;
            string name = i < count ? "star" : "star_empty";
            // Stars that keep their picture are skipped, so that only those gained or lost jump.
            if (star.Name == name) continue;
            star.Name = name;
            Pop(star.Object, 1.8f);
        }
    }

    private IEnumerator ShowReason(string reason)
    {
        txt_starReason.Say(reason);
        txt_starReason.Object.SetActive(true);
        yield return Wait.Seconds(ReasonTime);
        txt_starReason.Object.SetActive(false);
    }

    private void ShowTime(float left, float full)
    {
        // The digits drop the fraction, so 9.8 seconds read as 9. The colours compare the exact
        // time and turn to panic as soon as it is below 10.
        num_countDown.Text = TaStdUtil.TimeFormatedString((int)left);
        // Full has to be above zero for this to be a share.
        gauge_time.Value = left / full;
        bool isLate = left < PanicFrom;
        gauge_time.Colour = isLate ? panicked : left < StageClock.HurryFrom ? hurried : calm;
        num_countDown.OutlineColour = isLate ? Palette.Bad : Palette.DeepPlum;
        ef_glow.SetActive(isLate);
    }

    /// <summary>A widget jumps and settles.</summary>
    private static void Pop(SceneObject o, float size)
    {
        // Sets the size outright, so a second call restarts the jump. The widget settles at a
        // scale of 1 and must be one that rests there.
        o.LocalScale = new(size);
        o.ScaleTo(Vector3.One, .3f, Engine.Animation.Ease.Out);
    }
}
