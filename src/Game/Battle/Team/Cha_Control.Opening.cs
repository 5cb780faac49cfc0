/*
 * Leads from the loaded stage into the run. ControlStart is the routine that sets the order: the
 * intro, unless direct clear mode skips it, then the camera's return, the moving ground, the
 * display's start and the player's control, and last the tip or dash that belongs to the game
 * mode. FlyIn and Introduce are the two intros, and ControlStart waits for either to end. Pause
 * stops the run later on, when a lesson is asked for, and shares MAXSPEED with the rest of the
 * class.
 */
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Sounds;

namespace Drumroad.Game.Battle.Team;

/// <summary>The camera flies in, or the tutorial's knights present themselves; then the run begins.</summary>
public sealed partial class Cha_Control
{
    private const float IntroShot = 1.8f, CutDistance = 1.6f;
    private const float ShortTip = 1.8f, LongTip = 3.5f;
    private const int TipHeight = -300, TipBelowRivals = -520;
    /// <summary>
    /// The count is kept in the preferences, so it runs on from one raid to the next: the tip shows
    /// at counts 0, 1 and 2.
    /// </summary>
    private const int MostRaidTips = 3;

    private IEnumerator ControlStart()
    {
        if (!StageManager.Instance.GetDirectClearMode())
        {
            yield return Wait.Seconds(0.2f);
            if (gameMode == GAMEMODE.TUTORIAL) yield return Introduce();
            else yield return FlyIn();
        }

        ResetCam(3);
        // The cart's ground has been turning since CallCart, so only the other modes start it
        // here.
        if (gameMode != GAMEMODE.TRANSPORT) RunControl(MAXSPEED);
        script_ui?.TimeStop(false);
        script_ui?.StageStart();
        if (gameMode != GAMEMODE.PVP) controlEnable = true;
        switch (gameMode)
        {
            case GAMEMODE.EXPLORE: OpenWithRush(); break;
            // Shows only when the hearts stand at exactly one below the maximum.
            case GAMEMODE.PVP when GuildManager.Instance.GetPvpHeart() == GuildManager.Instance.GetData().GetMaxHeart(1) - 1: ShowTip("tip_Stage_3"); break;
            case GAMEMODE.UNDEAD: ShowTip("UndeadGuideMsg", LongTip); break;
            case GAMEMODE.ESCORT: ShowTip("EscortGuideMsg", LongTip); break;
            case GAMEMODE.TRANSPORT: ShowTip("TransportGuideMsg", LongTip); break;
            case GAMEMODE.RAID_CLAN when Preferences.GetInt("clanMsgCount") < MostRaidTips:
                Preferences.SetInt("clanMsgCount", Preferences.GetInt("clanMsgCount") + 1);
                ShowTip("RaidGuideMsg");
                break;
        }
        // Does nothing while speedBoost is set, so a dash already under way keeps its own
        // steering.
        SetAutoOn(true);
    }

    private IEnumerator FlyIn()
    {
        script_sound?.GetItem();
        ZoomCam(false, new(-7, 4, 4), new(0, 4, 0), null, null, 1, 1);
        yield return Wait.Seconds(1);
        // The second shot shows the rivals if there are any, else it draws back behind the
        // knights. Either way the flight takes two seconds in all.
        if (existPvpCha) ShowRivals();
        else ZoomCam(false, new(-7, 10, -20), new(0, 4, 0), null, null, 1, 1);
        yield return Wait.Seconds(1);
    }

    private void ShowRivals()
    {
        var look = new Vector3(0, -3, HoldLine + 1);
        // Cuts to one side first, so that the zoom after it sweeps across the rivals from x 3 to x
        // -3 with the gaze held on one point.
        if (script_cam.IsAlive()) script_cam.SetCamDirect(new(3, 4, 15), look);
        ZoomCam(false, new(-3, 5, 13), look, null, null, 1, 1);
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
        // Stops at the shorter of the two, so a team of fewer than three gets fewer shots. The
        // first shot has no gesture, and its branch never reads one.
        for (int i = 0; i < shots.Length && i < allyChaCount; i++)
        {
            var knight = cha[i];
            // A cut from one to the next: a flight would lead through those between.
            if (i > 0 && script_cam.IsAlive()) script_cam.SetCamDirect(knight._body!.Position + shots[i].Camera * CutDistance, knight._face!.Position);
            // The cut before this starts 1.6 times as far out, at (1.6, 3.2, 9.6) from the second
            // knight, and from there the camera closes in to (1, 2, 6).
            ZoomCam(true, shots[i].Camera, default, knight._face, knight._body, 3, 1);
            if (i == 0)
            {
                StartRoutine(SwitchWeaponAction(0, true, 0.5f));
                // The next one mocks the first behind its back.
                if (allyChaCount > 1)
                {
                    EmotionOf(cha[1])?.EmotionOn(eEmotionKind.sneer, 2);
                    cha[1]._anim?.Play("emo_manner");
                }
            }
            else
            {
                ColorChange(i - 1, defaultToonTex);
                EmotionOf(knight)?.EmotionOn(shots[i].Mood, shots[i].Seconds);
                knight._anim?.Play(shots[i].Gesture!);
                Voice(knight);
            }
            ColorChange(i, ToonLook.Ultimate);
            script_ui?.SpeechOnLoudly(i, $"intro_speech{i + 1}");
            yield return Wait.Seconds(IntroShot);
        }
        // In the loop a knight loses its bright look only when the next has its turn, so the last
        // of the three is set back here.
        ColorChange(allyChaCount - 1, defaultToonTex);
    }

    /// <summary>A lesson stops the run for a moment. The display asks for it.</summary>
    public void TutorialStart(string lesson) => StartRoutine(Pause(lesson));

    private IEnumerator Pause(string lesson)
    {
        yield return Wait.Seconds(0.5f);
        script_ui?.TutorialAddOn(lesson);
        // MAXSPEED goes to 0 as well as the run itself, so that a call of RunControl(MAXSPEED)
        // during the lesson does not set the ground moving again. Afterwards both take UsualRun.
        MAXSPEED = 0;
        RunControl(0);
        yield return Wait.Seconds(3);
        MAXSPEED = UsualRun;
        RunControl(MAXSPEED);
        script_ui?.TutorialAddOff();
    }

    /// <summary>A road already won with three stars may begin with a dash.</summary>
    private void OpenWithRush()
    {
        // Below three stars there is no dash, and direct clear mode is switched off. From three
        // on, that mode decides between the long dash and the plain one.
        if (ScoreManager.Instance.GetBestStarCount(script_spawn.GetStageID()) < 3) StageManager.Instance.SetDirectClearMode(false);
        else StartRoutine(StageManager.Instance.GetDirectClearMode() ? LongDash() : Dash());
    }

    /// <summary>
    /// Heights count downwards from 0, so with rivals present the tip sits 220 lower.
    /// </summary>
    private void ShowTip(string key, float seconds = ShortTip) =>
        script_ui?.ShowMsg(key, "", seconds, existPvpCha ? TipBelowRivals : TipHeight);

    private void Speak(stageCharacter knight)
    {
        EmotionOf(knight)?.SpeechOn(1);
        Voice(knight);
    }

    private void Voice(stageCharacter knight) => script_sound?.TempSound(Sounds.Find($"soundEf/speech_{knight._job}"), false, true);

    /// <summary>
    /// Null when the face is missing or destroyed, which is why callers use ?. on the result.
    /// </summary>
    private static Emotion? EmotionOf(stageCharacter knight) => knight._face.IsAlive() ? knight._face.GetComponent<Emotion>() : null;
}
