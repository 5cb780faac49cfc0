/*
 * Stages the knight's reactions: banner, speech bubble, glow, animations and the podium it stands
 * on. Cheer and Greet pick a line and pass it to Say, which runs Speak; ShowHud runs ShowBanner in
 * the same way. The fields speech and hud hold the running routine, so that a new text stops the
 * old one first. BeginShow and EndShow form a pair around scenes without input. The backdrop and
 * the podium are built inactive and switched by ShowStage; Shine needs the backdrop to exist.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Town;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>How a knight takes it: its place on the drum, its face, its words.</summary>
public sealed partial class InvenKnightEquip
{
    private const int CheerLines = 4, GreetingLines = 6;
    /// <summary>
    /// The voice lasts SpeechSeconds * BabbleShare, 2.2 * .4 = .88 seconds, while the bubble stays
    /// for the full 2.2.
    /// </summary>
    private const float SpeechSeconds = 2.2f, BabbleShare = .4f, GlowAlpha = .3f, GlowSeconds = 1.2f, HudSeconds = 1.6f;
    /// <summary>
    /// Two places for the bubble, each with its own place for the tail: beside the head the tail
    /// points down, below the weapon it is turned to the left.
    /// </summary>
    private static readonly Vector3 besideHead = new(-244, 128, 0), belowWeapon = new(130, 30, 0);
    private static readonly Vector3 tailBelow = new(92, -62, 0), tailLeft = new(-157, 16, 0);

    private SceneObject? podium, backdrop, banner;
    private Routine? speech, hud;
    private bool isShow;

    /// <summary>Tells for a moment what has grown, where it hides neither the knight nor the weapon.</summary>
    public void ShowHud(string text)
    {
        // Without the stop, the old routine would reach its end and hide the new text too early.
        hud?.Stop();
        hud = StartRoutine(ShowBanner(text));
    }

    /// <summary>Nothing can be pressed until <see cref="EndShow"/>.</summary>
    private void BeginShow()
    {
        isShow = true;
        GameManager.Instance.DisableInput(true);
        script_UI_House?.ShowCloseButton(false);
    }

    private void EndShow()
    {
        // The flag makes a second call, or one without BeginShow, do nothing, so input is not
        // released for someone else's lock.
        if (!isShow) return;
        isShow = false;
        GameManager.Instance.DisableInput(false);
        script_UI_House?.ShowCloseButton(true);
    }

    private void Shine(Vector3 place)
    {
        script_HouseControl?.EfOn_Upgrade(place);
        var glow = backdrop!.Part<Sprite>("glow");
        // The glow jumps to full and sinks back to GlowAlpha, the same value that BuildBackdrop
        // gives it at rest.
        glow.Alpha = 1;
        glow.Object.FadeTo(GlowAlpha, GlowSeconds, Ease.In);
        script_HouseControl?.SoundAnyUpgrade();
    }

    private static void Pop(SceneObject o)
    {
        // The animation ends at scale one, so it suits objects that normally have that scale.
        o.LocalScale = new(1.7f);
        o.ScaleTo(Vector3.One, .45f, Ease.OutBack);
    }

    /// <summary>
    /// The + 1 is there because the upper end is left out: Range(1, 7) gives knight_hello1 to
    /// knight_hello6.
    /// </summary>
    private void Greet() => Say($"knight_hello{Chance.Range(1, GreetingLines + 1)}");

    /// <summary>A face and one of so many lines.</summary>
    private void Cheer(eEmotionKind mood, string lines, int count)
    {
        Ai?.EmotionAction(mood, SpeechSeconds);
        Say($"{lines}{Chance.Range(1, count + 1)}");
    }

    private void Say(string key)
    {
        speech?.Stop();
        speech = StartRoutine(Speak(Localization.Get(key)));
    }

    private void Hush()
    {
        speech?.Stop();
        // A stopped routine no longer gets to hide its bubble, so it is done here.
        Object.Part("speech").SetActive(false);
    }

    /// <summary>Whatever the knight was busy with in the town stays there.</summary>
    private void StandStill()
    {
        // A knight without a body in the scene has nothing to stop.
        if (targetKnightPlayer?.body is not { } body) return;
        script_HouseControl?.GetComponent<KnightWorkControl>()?.PickWorkToolOff(body);
        Ai?.MoveModeOn(false);
        Ai?.ResetEmotion();
        Ai?.SpeechOn(0);
        Ai?.SetLookWeight(1);
        body.GetComponent<Animator>()?.CrossFade("MoveAction", 0.1f);
    }

    private IEnumerator Speak(string text)
    {
        var bubble = Object.Part("speech");
        bubble.Part<Label>("text").Text = text;
        // While the weapon popup is open the bubble moves below the weapon. This is decided once,
        // when the line starts.
        bool isForging = UI_Control.Instance.IsOpenUI(eGUISetID.UpgradeWeapon);
        bubble.LocalPosition = isForging ? belowWeapon : besideHead;
        var tail = bubble.Part("tail");
        (tail.LocalPosition, tail.LocalEuler) = isForging ? (tailLeft, new Vector3(0, 0, -90)) : (tailBelow, default);
        // Switching off first makes this a fresh appearance even if the bubble is still up from
        // the last line, so whatever plays on show starts again.
        bubble.SetActive(false).SetActive(true);
        // The town sees the voice to its end, even when this screen closes.
        if (World.FindTag<Sound_manager>("sound") is { } sound) script_HouseControl?.StartRoutine(sound.SpeechOn(SpeechSeconds * BabbleShare, Ai?.GetVoice()));
        yield return Wait.RealSeconds(SpeechSeconds);
        bubble.SetActive(false);
    }

    private IEnumerator ShowBanner(string text)
    {
        // The banner belongs to the window that is in front: the weapon popup's own hud, or the
        // one under top on this screen. Both windows need a child named hud.
        var window = UI_Control.Instance.IsOpenUI(eGUISetID.UpgradeWeapon) ? set_weaponUpgrade!.Find("window") : Object.Find("top");
        banner = window!.Part("hud");
        banner.Part<Label>("text").Text = text;
        banner.SetActive(false).SetActive(true);
        yield return Wait.RealSeconds(HudSeconds);
        HideBanner();
    }

    private void HideBanner()
    {
        // The popup holding the banner may have been destroyed during the wait, hence the test.
        if (banner.IsAlive()) banner.SetActive(false);
    }

    /// <summary>On this stage the figure stands behind the widgets, so that no wing and no star covers a word.</summary>
    private void ShowStage(bool on)
    {
        podium?.SetActive(on);
        backdrop?.SetActive(on);
        // The figure has its own camera, so its depth decides whether it is drawn before or behind
        // the widgets. Switching the stage off must restore it.
        if (script_HouseControl?.cam_extra?.GetComponent<Camera>() is { } lens) lens.Depth = on ? TownDepths.BehindWidgets : TownDepths.BeforeWidgets;
    }

    private void BuildBackdrop()
    {
        backdrop = new SceneObject("backdrop").SetActive(false);
        backdrop.Node("camera").Add(new UiCamera { Depth = TownDepths.Backdrop });
        var glow = backdrop.Icon("glow", "pattern_rays", 0, -40, 900).Tint(Colour.White.Fade(GlowAlpha)).Object;
        // One turn in 40 seconds is 9 degrees a second. It starts whenever the backdrop is shown.
        glow.Add(new TweenRotation { To = new(0, 0, -360), Duration = 40, Repeat = Repeat.Loop, PlaysOnShow = true });
    }

    private void BuildPodium()
    {
        // It stands at showroom, the point from which the effects over the knight's head are
        // measured as well.
        podium = new SceneObject("podium") { LocalPosition = showroom }.SetActive(false);
        podium.Add(new MeshRenderer { Mesh = MeshCache.Get(Podium.Recipe) });
    }
}
