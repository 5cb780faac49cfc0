/*
 * Shows a speech bubble beside the knight for a short while, with a matching face and voice. Build
 * makes the bubble's widgets, which Say later finds by name. Greet and Cheer each pick a random
 * line and hand its key to Say, which sets the text, places the bubble and starts the sound; Hush
 * hides the bubble at once.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>What the knight on the stage says, and the face that it makes.</summary>
internal sealed class KnightVoice(SceneObject speech, Cha_Control_House? town)
{
    private const int GreetingLines = 6;
    /// <summary>
    /// The voice sounds for a share of the bubble's time: 2.2 * 0.4 = 0.88 seconds.
    /// </summary>
    private const float Seconds = 2.2f, BabbleShare = .4f;
    private static readonly Vector3 besideHead = new(-244, 128, 0), belowWeapon = new(130, 30, 0);
    private static readonly Vector3 tailBelow = new(92, -62, 0), tailLeft = new(-157, 16, 0);

    public static void Build(SceneObject speech)
    {
        speech.Add<Panel>();
        speech.Image("bg", "card", 0, 0, 290, 100);
        speech.Image("tail", "tail", 0, 0, 40, 32);
        speech.Text("text", "", 0, 0, 258, 24, lines: 3);
        speech.Add(new TweenScale { From = new(.4f), Duration = .25f, Ease = Ease.OutBack, PlaysOnShow = true });
        // Say fetches this component without a null check, so it has to be there.
        speech.Add<Glimpse>();
        speech.SetActive(false);
    }

    /// <summary>
    /// Keys run from knight_hello1 to knight_hello6. A new greeting needs both a text and a higher
    /// GreetingLines.
    /// </summary>
    public void Greet() => Say($"knight_hello{Chance.Range(1, GreetingLines + 1)}");

    /// <summary>A face and one of so many lines.</summary>
    public void Cheer(eEmotionKind mood, string lines, int count)
    {
        // The face lasts as long as the bubble.
        InvenKnightEquip.Ai?.EmotionAction(mood, Seconds);
        Say($"{lines}{Chance.Range(1, count + 1)}");
    }

    public void Hush() => speech.SetActive(false);

    private void Say(string key)
    {
        speech.Part<Label>("text").Text = Localization.Get(key);
        // Asked anew for each line, so the popup must already be open or closed when a line is
        // spoken. While forging, the bubble moves and its tail turns by 90 degrees to the left
        // side.
        bool isForging = UI_Control.Instance.IsOpenUI(eGUISetID.UpgradeWeapon);
        speech.LocalPosition = isForging ? belowWeapon : besideHead;
        var tail = speech.Part("tail");
        (tail.LocalPosition, tail.LocalEuler) = isForging ? (tailLeft, new Vector3(0, 0, -90)) : (tailBelow, default);
        speech.GetComponent<Glimpse>()!.Show(Seconds);
        // The town sees the voice to its end, even when this screen closes.
        if (World.Current.FindTag<Sound_manager>("sound") is { } sound)
            town?.StartRoutine(sound.SpeechOn(Seconds * BabbleShare, InvenKnightEquip.Ai?.GetVoice()));
    }
}
