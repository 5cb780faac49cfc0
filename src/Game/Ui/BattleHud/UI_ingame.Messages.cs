using Drumroad.Game.Battle.Modes;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>What is said: the name of the place, news of the run, the knights' calls, lessons.</summary>
public sealed partial class UI_ingame
{
    /// <summary>One for each knight, and the last for whoever they escort.</summary>
    private const int Bubbles = 4;
    private const float BubbleGap = 40, BubbleMargin = 12, TailMargin = 44;
    private const int GoldLesson = 3;
    private const float BoostCall = 1.1f, ShortCall = 0.8f, LongCall = 1.2f, LessonTime = 2.2f;
    /// <summary>The line ends this far before the middle of what it points at.</summary>
    private const float LessonReach = 62;
    /// <summary>It leaves the card as near to that as it can, so that it crosses little of the road.</summary>
    private const float LessonLineRoom = Lessons.Width / 2 - 30;

    private static readonly Dictionary<int, string> abilityCalls = new()
    {
        [eAbilityType.nullify_damage] = "name_nullify_damage", [eAbilityType.explode_guard] = "name_explode_guard",
        [eAbilityType.rage] = "name_rage", [eAbilityType.bullet_eraser] = "name_bullet_eraser",
    };

    private readonly (float Left, float Full)[] dodges = new (float, float)[6];
    private readonly Routine?[] calls = new Routine?[Bubbles];
    private SceneObject? tutorialEtcBase;
    private int tutorialIndex = -1;
    private bool tutoStageOn;
    private Routine? message, placeSign;

    public void SetStageLV(string place)
    {
        // The first fight names its road once: later the sign would lie on the giant.
        if (mode.IsLesson && placeSign is not null) return;
        placeSign?.Stop();
        placeSign = StartRoutine(ShowPlace(place));
    }

    public void ShowMsg(string key, string icon, float duration, int y)
    {
        message?.Stop();
        message = StartRoutine(ShowLine(key, icon, duration, y));
    }

    public void SpeechOn(int chaIndex, string key) => Say(chaIndex, key, ShortCall);

    public void NpcSpeechOn(SceneObject npc, string key)
    {
        var bubble = set_speech.Child(Bubbles - 1)!;
        var follower = bubble.GetComponent<Follower>()!;
        (follower.Target, follower.Shift) = (npc, new(0, 4, 0));
        calls[^1]?.Stop();
        calls[^1] = StartRoutine(ShowBubble(bubble, key, LongCall));
    }

    /// <summary>A larger bubble for the opening.</summary>
    public void SpeechOnLoudly(int chaIndex, string key)
    {
        set_speech.LocalScale = new(1.2f);
        if (set_speech.Child(chaIndex)?.GetComponent<Follower>() is { } bubble) bubble.Shift = new(0, 4, 0);
        Say(chaIndex, key, LongCall);
    }

    public void SkillTxtOn(int chaIndex, int ability)
    {
        if (!mode.IsLesson) Say(chaIndex, abilityCalls.GetValueOrDefault(ability, ""), ShortCall);
    }

    public void BoostTxtOn(int chaIndex) => Say(chaIndex, "call_stronger", BoostCall);

    public void EvadeGaugeOn(int chaIndex, float delay, SceneObject target)
    {
        if (chaIndex >= dodges.Length || set_gaugeEvade.Child(chaIndex) is not { } gauge) return;
        dodges[chaIndex] = (delay, delay);
        gauge.GetComponent<Follower>()!.Target = target;
        gauge.SetActive(true);
    }

    public void ShowEvadeGauges(bool on) => set_gaugeEvade.SetActive(on);

    public void TutorialAddOn(string name)
    {
        TutorialAddOff();
        if (!finishStage) tutorialEtcBase = Templates.Create("tutorialImg/" + name, Object);
    }

    public void TutorialAddOff()
    {
        if (tutorialEtcBase is null) return;
        tutorialEtcBase.Destroy();
        tutorialEtcBase = null;
        mark_finger.SetActive(false);
    }

    private void Say(int chaIndex, string key, float seconds)
    {
        if (uiCha[chaIndex].Fighter._isEnemy || set_speech.Child(chaIndex) is not { } bubble) return;
        calls[chaIndex]?.Stop();
        calls[chaIndex] = StartRoutine(ShowBubble(bubble, key, seconds));
    }

    private static IEnumerator ShowBubble(SceneObject bubble, string key, float seconds)
    {
        var box = bubble.Part("bubble");
        var label = box.Part<Label>("text");
        label.Say(() => Localization.Get(key), fit: () =>
        {
            var back = box.GetComponent<Sprite>()!;
            (back.Width, back.Height) = (label.PrintedSize.X + 48, label.PrintedSize.Y + 36);
            box.LocalPosition = new(0, back.Height / 2 + BubbleGap, 0);
        });
        bubble.SetActive(true);
        box.LocalScale = new(.3f);
        box.ScaleTo(Vector3.One, .22f, Ease.OutBack);
        yield return Wait.Seconds(seconds);
        box.ScaleTo(Vector3.Zero, .12f);
        yield return Wait.RealSeconds(.12f);
        bubble.SetActive(false);
    }

    /// <summary>A knight at the edge can be read, too.</summary>
    private void KeepBubblesInside()
    {
        for (int i = 0; i < Bubbles; i++)
        {
            var bubble = set_speech.Child(i)!;
            if (!bubble.ActiveSelf) continue;
            var box = bubble.Part("bubble");
            var back = box.GetComponent<Sprite>()!;
            float room = Canvas.Width / set_speech.LocalScale.X / 2 - back.Width / 2 - BubbleMargin;
            float x = bubble.LocalPosition.X, aside = Math.Clamp(x, -room, room) - x;
            box.LocalPosition = box.LocalPosition with { X = aside };
            box.Part("tail").LocalPosition = new(Math.Clamp(-aside, TailMargin - back.Width / 2, back.Width / 2 - TailMargin), -back.Height / 2 - 8, 0);
        }
    }

    private IEnumerator ShowPlace(string key)
    {
        // The knights introduce themselves first.
        while (mode.IsLesson && stopTime) yield return null;
        yield return Wait.RealSeconds(1);
        var sign = txt_stage.Object.Parent!;
        txt_stage.Say(key);
        sign.SetActive(true);
        sign.LocalPosition = new(-Canvas.Width, sign.LocalPosition.Y, 0);
        sign.MoveTo(sign.LocalPosition with { X = 0 }, .35f, Ease.OutBack);
        yield return Wait.RealSeconds(2);
        sign.MoveTo(sign.LocalPosition with { X = Canvas.Width }, .3f, Ease.In);
        yield return Wait.RealSeconds(.3f);
        sign.SetActive(false);
    }

    private IEnumerator ShowLine(string key, string icon, float duration, int y)
    {
        var label = txt_msg.Part<Label>("text");
        var sign = txt_msg.Part<Sprite>("icon");
        sign.Name = icon;
        label.Say(() => Localization.Get(key), fit: () =>
        {
            float width = label.PrintedSize.X, room = icon == "" ? 0 : 56;
            txt_msg.GetComponent<Sprite>()!.Width = width + room + 70;
            label.Object.LocalPosition = new(room / 2, 1, 0);
            sign.Object.LocalPosition = new(-width / 2 - 4, 0, 0);
        });
        txt_msg.LocalPosition = new(0, y, 0);
        txt_msg.SetActive(true);
        txt_msg.LocalScale = new(.6f);
        txt_msg.ScaleTo(Vector3.One, .2f, Ease.OutBack);
        yield return Wait.Seconds(duration);
        txt_msg.SetActive(false);
    }

    private void CountDodges()
    {
        for (int i = 0; i < dodges.Length; i++)
        {
            if (dodges[i].Left <= 0) continue;
            dodges[i].Left -= Time.Delta;
            var gauge = set_gaugeEvade.Child(i)!;
            if (dodges[i].Left <= 0 || !uiCha[i].Fighter._life)
            {
                dodges[i].Left = 0;
                gauge.SetActive(false);
            }
            else gauge.Part<ProgressBar>("bar").Value = 1 - dodges[i].Left / dodges[i].Full;
        }
    }

    /// <summary>From a lesson to what it talks about.</summary>
    private void DrawLessonLine(Vector2 to)
    {
        if (tutorialEtcBase?.Find("line")?.GetComponent<SpriteLine>() is not { } line) return;
        var from = new Vector2(Math.Clamp(to.X, -LessonLineRoom, LessonLineRoom), tutorialEtcBase.Part("card").LocalPosition.Y);
        line.Set(from, to - Vector2.Normalize(to - from) * LessonReach);
    }

    /// <summary>The first gold on the road: the game stops and points at it.</summary>
    private IEnumerator GoldTuto()
    {
        yield return Wait.Seconds(1.5f);
        if (finishStage) yield break;
        Time.Hold(this, BattleMode.LessonPace);
        TutorialAddOn("tutosub12");
        if (World.FindName("itemGold") is { } gold && World.FindTag<Camera>("MainCamera") is { } camera)
        {
            var seen = camera.WorldToView(gold.Position, Engine.Platform.Screen.Aspect);
            DrawLessonLine(new Vector2((seen.X - .5f) * Canvas.Width, (seen.Y - .5f) * Canvas.Height));
        }
        script_cha?.SetControlEnable(false);
        yield return BattleMode.LessonSeconds(LessonTime);
        Time.Free(this);
        script_cha?.SetControlEnable(true);
        TutorialAddOff();
    }
}
