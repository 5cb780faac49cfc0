/*
 * Plays the camera shots and speeches before a run, then hands the knights to the player; it can
 * also halt the run for a lesson and show tips. ControlStart waits for FlyIn or Introduce to end
 * before it resets the camera, starts the run and lifts NoSteering.Opening, so steering comes only
 * after the shots. No state is kept here: the coroutines act on the shared Cha_Control.
 */
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Sounds;

namespace Drumroad.Game.Battle.Team;

/// <summary>The camera flies in, or the tutorial's knights present themselves; then the run begins.</summary>
internal sealed class Opening(Cha_Control knights)
{
    public const float ShortTip = 1.8f, LongTip = 3.5f;

    private const float IntroShot = 1.8f, CutDistance = 1.6f;
    private const int TipHeight = -330, TipBelowRivals = -520;

    public IEnumerator ControlStart()
    {
        // Direct clear skips the shots, but the handover below still runs.
        if (!StageManager.Instance.GetDirectClearMode())
        {
            yield return Wait.Seconds(0.2f);
            yield return knights.Mode.IsLesson ? Introduce() : FlyIn();
        }

        knights.View.ResetCam();
        // The cart is rolling already.
        if (knights.Cart is null) knights.Formation.RunOn();
        knights.Referee.Begin();
        knights.SetControlEnable(true, NoSteering.Opening);
        knights.Rules.Begin();
        knights.Formation.SetAutoOn(true);
    }

    public IEnumerator Pause(string lesson)
    {
        yield return Wait.Seconds(0.5f);
        knights.Display.TutorialAddOn(lesson);
        // Targeting caps the speed it asks for at MAXSPEED, so at zero a search during the wait
        // cannot send the knights forward to a target. RunControl(0) sets the pace without waiting
        // for that search.
        knights.Formation.MAXSPEED = 0;
        knights.Formation.RunControl(0);
        yield return Wait.Seconds(3);
        knights.Formation.MAXSPEED = Formation.UsualRun;
        knights.Formation.RunOn();
        knights.Display.TutorialAddOff();
    }

    public void ShowTip(string key, float seconds = ShortTip) =>
        knights.Display.ShowMsg(key, "", seconds, knights.existPvpCha ? TipBelowRivals : TipHeight);

    public void Speak(stageCharacter knight)
    {
        knight.Emotion?.SpeechOn(1);
        Voice(knight);
    }

    private IEnumerator FlyIn()
    {
        knights.Sound.GetItem();
        knights.View.ZoomCam(false, new(-7, 4, 4), new(0, 4, 0), null, null, 1, 1);
        yield return Wait.Seconds(1);
        if (knights.existPvpCha) ShowRivals();
        else knights.View.ZoomCam(false, new(-7, 10, -20), new(0, 4, 0), null, null, 1, 1);
        yield return Wait.Seconds(1);
    }

    private void ShowRivals()
    {
        var look = new Vector3(0, -3, RivalLine.HoldLine + 1);
        // The camera is set down near the rivals first, so that the zoom starts there and not from
        // the view of FlyIn.
        knights.View.Rig?.SetCamDirect(new(3, 4, 15), look);
        knights.View.ZoomCam(false, new(-3, 5, 13), look, null, null, 1, 1);
    }

    /// <summary>Each of the three gets a close look, a gesture and a word.</summary>
    private IEnumerator Introduce()
    {
        (Vector3 Camera, eEmotionKind Mood, float Seconds, string? Gesture)[] shots =
        [
            (new(1, 2, 5), eEmotionKind.noface, 0, null),
            (new(1, 2, 6), eEmotionKind.exciting, 2, "emo_V"),
            (new(-1, 2, 6), eEmotionKind.exciting, 3, "emo_nose"),
        ];
        // The shorter of table and team ends the loop: two allies get two shots.
        for (int i = 0; i < shots.Length && i < knights.allyChaCount; i++)
        {
            var knight = knights.cha[i];
            // A cut from one to the next: a flight would lead through those between.
            if (i > 0) knights.View.Rig?.SetCamDirect(knight._body!.Position + shots[i].Camera * CutDistance, knight._face!.Position);
            // From the second knight on, the cut above stands 1.6 times as far off, so this zoom
            // draws in: an offset of (-1, 2, 6) starts from (-1.6, 3.2, 9.6).
            knights.View.ZoomCam(true, shots[i].Camera, default, knight._face, knight._body, 3, 1);
            if (i == 0)
            {
                knights.StartRoutine(knights.SwitchWeaponAction(0, true, 0.5f));
                // The next one mocks the first behind its back.
                if (knights.allyChaCount > 1)
                {
                    knights.cha[1].Emotion?.EmotionOn(eEmotionKind.sneer, 2);
                    knights.cha[1]._anim?.Play("emo_manner");
                }
            }
            else
            {
                knights.RestoreColour(i - 1);
                knight.Emotion?.EmotionOn(shots[i].Mood, shots[i].Seconds);
                // Gesture is null only in the first row, which takes the other branch.
                knight._anim?.Play(shots[i].Gesture!);
                Voice(knight);
            }
            knights.ColorChange(i, ToonLook.Ultimate);
            knights.Display.SpeechOnLoudly(i, $"intro_speech{i + 1}");
            yield return Wait.Seconds(IntroShot);
        }
        // The loop restores a knight when the next one comes, so the last is still coloured here:
        // index 2 in a team of three.
        knights.RestoreColour(knights.allyChaCount - 1);
    }

    private void Voice(stageCharacter knight) => knights.Sound.TempSound(Sounds.Find($"soundEf/speech_{knight._job}"), false, true);
}
