/*
 * Puts short texts and signs over the battle: the place sign, a message line, one speech bubble,
 * dodge gauges and lesson pictures. Texts are shown by routines that fill a widget, show it, wait
 * and hide it again, and the fields message, placeSign and call hold the latest of them so that a
 * newer text can stop it. Spoken lines all end in the longer Say, which refuses them while the
 * bubble is up. The dodge gauges and the bubble's place have no routine: Update and LateUpdate
 * drive CountDodges and KeepBubbleInside in each frame.
 */
using Drumroad.Game.Battle.Modes;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>What is said: the name of the place, news of the run, the knights' calls, lessons.</summary>
public sealed partial class UI_ingame
{
    private const float BubbleGap = 40, BubbleMargin = 12, TailMargin = 44;
    private const float BoostCall = 1.1f, ShortCall = 0.8f, LongCall = 1.2f, LessonTime = 2.2f;
    /// <summary>Seconds in which nobody says the same again.</summary>
    private const float Repetition = 6;
    private static readonly Vector3 aboveKnight = new(0, 6, 2), aboveFace = new(0, 4, 0);
    /// <summary>The line to a coin begins this far beside the leader and ends this far before the coin.</summary>
    private const float BesideLeader = 90, LessonReach = 62;

    private static readonly Dictionary<int, string> abilityCalls = new()
    {
        [eAbilityType.nullify_damage] = "name_nullify_damage", [eAbilityType.explode_guard] = "name_explode_guard",
        [eAbilityType.rage] = "name_rage", [eAbilityType.bullet_eraser] = "name_bullet_eraser",
    };

    /// <summary>
    /// Seconds left and full length of each knight's dodge delay. The index is shared with uiCha
    /// and with the children of set_gaugeEvade; a slot with nothing left is idle.
    /// </summary>
    private readonly (float Left, float Full)[] dodges = new (float, float)[6];
    private Routine? call;
    private (string Key, double Time) lastCall = ("", 0);
    private SceneObject? tutorialEtcBase;
    private int tutorialIndex = TutorialStep.None;
    private bool tutoStageOn;
    private Routine? message, placeSign;

    public void SetStageLV(string place)
    {
        // The first fight names its road once: later the sign would lie on the giant.
        if (mode.IsLesson && placeSign is not null) return;
        // Two routines moving the same sign would pull it to different places, so the older one
        // ends first. The field stays set after the sign has gone, which is how a lesson knows
        // that it has had its sign.
        placeSign?.Stop();
        placeSign = StartRoutine(ShowPlace(place));
    }

    public void ShowMsg(string key, string icon, float duration, int y)
    {
        // Without the stop, the older routine would reach its end and hide the newer text too
        // early.
        message?.Stop();
        message = StartRoutine(ShowLine(key, icon, duration, y));
    }

    public void SpeechOn(int chaIndex, string key) => Say(chaIndex, key, ShortCall);
    public void NpcSpeechOn(SceneObject npc, string key) => Say(npc, aboveFace, key, LongCall);

    /// <summary>In the opening each interrupts the one before.</summary>
    public void SpeechOnLoudly(int chaIndex, string key)
    {
        // Say turns a line down while the bubble is active, so the bubble is hidden by hand;
        // stopping the routine alone would leave it up. The rule against repetition still holds:
        // the same key within 6 seconds only silences the earlier speaker.
        call?.Stop();
        set_speech.SetActive(false);
        Say(uiCha[chaIndex].Body, aboveFace, key, LongCall);
    }

    public void SkillTxtOn(int chaIndex, int ability)
    {
        if (!mode.IsLesson) Say(chaIndex, abilityCalls.GetValueOrDefault(ability, ""), ShortCall);
    }

    public void BoostTxtOn(int chaIndex) => Say(chaIndex, "call_stronger", BoostCall);

    public void EvadeGaugeOn(int chaIndex, float delay, SceneObject target)
    {
        // A knight beyond the six slots, or one without a gauge of its own, is passed over
        // silently.
        if (chaIndex >= dodges.Length || set_gaugeEvade.Child(chaIndex) is not { } gauge) return;
        dodges[chaIndex] = (delay, delay);
        gauge.GetComponent<Follower>()!.Target = target;
        gauge.SetActive(true);
    }

    public void ShowEvadeGauges(bool on) => set_gaugeEvade.SetActive(on);

    public void TutorialAddOn(string name)
    {
        // Only one picture is tracked, so the former one must go before the field is overwritten.
        // This happens even after the stage has finished, when no new one is made.
        TutorialAddOff();
        if (!finishStage) tutorialEtcBase = Templates.Create("tutorialImg/" + name, Object);
    }

    public void TutorialAddOff()
    {
        // The finger is hidden here only along with a picture. Where it stands alone,
        // ShowUltimateSkillMark with a negative index takes it away.
        if (tutorialEtcBase is null) return;
        tutorialEtcBase.Destroy();
        tutorialEtcBase = null;
        mark_finger.SetActive(false);
    }

    private void Say(int chaIndex, string key, float seconds)
    {
        // Calls by index are for the player's side: a fighter marked as an enemy stays silent.
        // SpeechOnLoudly and NpcSpeechOn go straight to the other Say and skip this test.
        if (!uiCha[chaIndex].Fighter._isEnemy) Say(uiCha[chaIndex].Body, aboveKnight, key, seconds);
    }

    /// <summary>One speaks at a time.</summary>
    private void Say(SceneObject speaker, Vector3 shift, string key, float seconds)
    {
        // The && binds before the ||, so the time limit concerns only the key spoken last. A call
        // at 10 s bars the same key until 16 s, unless another key has been spoken in between. A
        // refused line is dropped, not queued, and does not renew the limit.
        if (finishStage || set_speech.ActiveSelf || key == lastCall.Key && Time.Now < lastCall.Time + Repetition) return;
        lastCall = (key, Time.Now);
        var follower = set_speech.GetComponent<Follower>()!;
        (follower.Target, follower.Shift) = (speaker, shift);
        call = StartRoutine(ShowBubble(key, seconds));
    }

    private IEnumerator ShowBubble(string key, float seconds)
    {
        var box = set_speech.Part("bubble");
        var label = box.Part<Label>("text");
        // The background is sized in the callback because it depends on the printed text: a text
        // 200 wide and 30 high gets a bubble of 248 by 66.
        label.Say(() => Localization.Get(key), fit: () =>
        {
            var back = box.GetComponent<Sprite>()!;
            (back.Width, back.Height) = (label.PrintedSize.X + 48, label.PrintedSize.Y + 36);
        });
        set_speech.SetActive(true);
        box.LocalScale = new(.3f);
        box.ScaleTo(Vector3.One, .22f, Ease.OutBack);
        yield return Wait.Seconds(seconds);
        box.ScaleTo(Vector3.Zero, .12f);
        // The wait matches the shrinking above; hiding the bubble sooner would cut it off. Until
        // it is hidden, Say still refuses new lines.
        yield return Wait.RealSeconds(.12f);
        set_speech.SetActive(false);
    }

    /// <summary>A knight at the edge can be read, too, and nobody speaks behind the boss's bar.</summary>
    private void KeepBubbleInside()
    {
        if (!set_speech.ActiveSelf) return;
        var box = set_speech.Part("bubble");
        var back = box.GetComponent<Sprite>()!;
        // The farthest the bubble's centre may lie from the middle. On a canvas 1000 wide, a
        // bubble of 300 has a room of 338; with the speaker at 400, aside becomes -62. The bubble
        // must be at least 24 narrower than the canvas, as Math.Clamp throws when its bounds are
        // reversed.
        float room = Canvas.Width / 2 - back.Width / 2 - BubbleMargin;
        float x = set_speech.LocalPosition.X, aside = Math.Clamp(x, -room, room) - x;
        float above = back.Height / 2 + BubbleGap;
        // The bubble's upper edge may reach the lower end of the bars but not pass it, so near the
        // top it sinks closer to its speaker than BubbleGap.
        if (gauge_hp_boss.Object.IsActive) above = MathF.Min(above, Canvas.Height / 2 - BarsDepth - back.Height / 2 - set_speech.LocalPosition.Y);
        box.LocalPosition = new(aside, above, 0);
        // The tail moves against the bubble's shift to stay at the speaker: a shift of -62 puts it
        // at 62, within a reach of 106 for a width of 300. The lower limit of 0 keeps the bounds
        // in order for a narrow bubble.
        float reach = MathF.Max(0, back.Width / 2 - TailMargin);
        box.Part("tail").LocalPosition = new(Math.Clamp(-aside, -reach, reach), -back.Height / 2 - 8, 0);
    }

    private IEnumerator ShowPlace(string key)
    {
        // The knights introduce themselves first.
        while (mode.IsLesson && stopTime) yield return null;
        yield return Wait.RealSeconds(1);
        var sign = txt_stage.Object.Parent!;
        txt_stage.Say(key);
        sign.SetActive(true);
        // Only X changes: the sign starts one canvas width to the left, halts in the middle and
        // leaves to the right, at the height it already had.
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
            // Text and icon are centred together. A text 200 wide with an icon gives a background
            // of 326, the label shifted by 28 and the icon at -104; without an icon the background
            // is 270 and the label stays in the middle.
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
            // A fallen knight loses the gauge at once. Setting Left to 0 makes later frames skip
            // the slot. Otherwise the bar fills as time runs out: with 0.5 of 2 seconds left it
            // stands at 0.75.
            if (dodges[i].Left <= 0 || !uiCha[i].Fighter._life)
            {
                dodges[i].Left = 0;
                gauge.SetActive(false);
            }
            else gauge.Part<ProgressBar>("bar").Value = 1 - dodges[i].Left / dodges[i].Full;
        }
    }

    /// <summary>
    /// Needs the picture that TutorialAddOn made, since the line is a part of it. Both ends are
    /// worked out on the canvas: with the leader at (0, 0) and the coin at (390, 400), the line
    /// runs from (90, 0) to (352.8, 350.4), which is 62 short of the coin.
    /// </summary>
    private void PointAtGold(SceneObject gold)
    {
        var camera = World.FindTag<Camera>("MainCamera")!;
        Vector2 coin = Seen(gold), leader = Seen(uiCha[0].Body);
        leader.X += coin.X < leader.X ? -BesideLeader : BesideLeader;
        tutorialEtcBase!.Part<SpriteLine>("line").Set(leader, coin - Vector2.Normalize(coin - leader) * LessonReach);

        Vector2 Seen(SceneObject o) => Canvas.FromView(camera.WorldToView(o.Position, Engine.Platform.Screen.Aspect));
    }

    /// <summary>The first gold on the road: the game stops and points at it.</summary>
    private IEnumerator GoldTuto()
    {
        yield return Wait.Seconds(1.5f);
        if (finishStage) yield break;
        // Hold and Free belong together under the same owner, as do the two calls of
        // SetControlEnable under NoSteering.Lesson. Whoever stops this routine or adds an early
        // exit after this point must undo both, or the battle stays slowed and the knights cannot
        // be steered.
        Time.Hold(this, BattleMode.LessonPace);
        TutorialAddOn("tutosub12");
        if (World.FindName("itemGold") is { } gold) PointAtGold(gold);
        knights?.SetControlEnable(false, NoSteering.Lesson);
        yield return BattleMode.LessonSeconds(LessonTime);
        Time.Free(this);
        knights?.SetControlEnable(true, NoSteering.Lesson);
        TutorialAddOff();
    }
}
