/*
 * Plays the opening story and then starts the tutorial battle. Tell shows each picture with its
 * line between two fades of the curtain, and calls Skip at the end; the skip button and the back
 * key call it too. Skip therefore holds the only way out, and ignores calls while a scene is
 * loading.
 */
using Drumroad.Game.App;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>Tells how it began, a line a picture, and leads into the first battle.</summary>
public sealed class UI_Intro : Component, IMainScreen
{
    private const float LineTime = 3.2f, LeastTime = 0.8f, FadeTime = 0.4f;
    /// <summary>
    /// Knight ids by team slot: the index here is the slot passed to SetTempKnightPlayer.
    /// </summary>
    private static readonly int[] firstTeam = [30001001, 30001011, 30001009];

    private Label story = null!;
    private Sprite curtain = null!;

    public void Back() => Skip();

    protected override void Wake()
    {
        story = Object.Part<Label>("txt_story");
        curtain = Object.Part<Sprite>("curtain");
        Object.Part<Button>("bt_skip").OnClick(Skip);
    }

    protected override void Start()
    {
        StartRoutine(Tell());
        GameManager.Instance.LoadSceneFinish();
    }

    /// <summary>The tale goes on behind the loading screen and ends here again: the team is being dressed by then.</summary>
    private void Skip()
    {
        if (GameManager.Instance.loadSceneOn) return;
        for (int slot = 0; slot < firstTeam.Length; slot++) KnightManager.Instance.SetTempKnightPlayer(slot, firstTeam[slot]);
        StageManager.Instance.SetStageModeTutorial();
    }

    private IEnumerator Tell()
    {
        var stage = World.FindComponent<IntroStage>()!;
        for (int line = 0; line < IntroStage.Shots; line++)
        {
            stage.Show(line);
            story.Text = Localization.Get($"story0_{line}");
            yield return Fade(0);
            // A line stays for 3.2 seconds, or longer if its text takes longer to read.
            float seconds = MathF.Max(LineTime, Letters.ReadingSeconds(story.Text));
            // A tap ends the wait only after 0.8 seconds, so the tap that cut one line short does
            // not also cut the next.
            for (float shown = 0; shown < seconds && !(shown > LeastTime && Input.WentDown); shown += Time.Delta) yield return null;
            yield return Fade(1);
        }
        Skip();
    }

    private IEnumerator Fade(float to)
    {
        // The exact comparison ends because MoveTowards stops on the target itself. A frame of 0.1
        // seconds moves the curtain by 0.25, so a full fade takes four such frames; if it is
        // already there, no frame passes.
        while (curtain.Alpha != to)
        {
            curtain.Alpha = Maths.MoveTowards(curtain.Alpha, to, Time.Delta / FadeTime);
            story.Alpha = 1 - curtain.Alpha;
            yield return null;
        }
    }
}
