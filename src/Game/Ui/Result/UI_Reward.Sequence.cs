/*
 * Runs the timed course of the result screen. One of two routines, for success or for failure,
 * runs from start to end: title, stars, collected gold and guild experience come in turn, and a
 * defence run branches off to its own score panel. When a won run has a gift, the routine stops at
 * a box, and the per-frame watch takes over until a touch, repeat mode or the back key opens it.
 * The flag giftWaits passes control between the two. The way out through Home is then started by
 * the opening instead of by the routine.
 */
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.Ui.BattleHud;

namespace Drumroad.Game.Ui.Result;

/// <summary>The course of the scene. Everything is booked already: nothing here gives or takes.</summary>
public sealed partial class UI_Reward
{
    private const float PointerReach = 70;
    private static readonly Vector3 giftPlace = new(0, 0, 4.4f);

    private SceneObject? giftBox;
    /// <summary>
    /// True from the moment a won box is created until it is opened. It implies that giftBox is
    /// set, and clearing it is what keeps a gift from being opened twice.
    /// </summary>
    private bool giftWaits;

    /// <summary>
    /// The waits here set the rhythm. The gauge runs from the experience before the run to the
    /// present value, with LevelUp handed over as its callback, so the level label climbs with the
    /// gauge instead of jumping to the end.
    /// </summary>
    private IEnumerator StageSuccess()
    {
        if (result.Mode == GAMEMODE.DEFENSE)
        {
            yield return ShowDefence();
            yield break;
        }
        if (result.Mode is not (GAMEMODE.EXPLORE or GAMEMODE.RAID_CLAN)) ResultTitle.Show(set_stageClear, result.Mode, isWon: true);
        yield return Wait.Seconds(0.5f);
        // Runs beside this routine rather than being waited for. Its stars come at 0, 0.3 and 0.6
        // seconds, so the third has been started before the 0.8 seconds below are over and the
        // gold begins to count.
        if (result.Mode == GAMEMODE.EXPLORE) StartRoutine(StarOn());
        yield return Wait.Seconds(0.8f);
        yield return ShowCollected(1);
        float expNow = GuildManager.Instance.GetExpGaugeValue();
        StartRoutine(Counting.GaugeAnimation(gauge_guildExp, 0.2f, 1, result.ExpBefore, expNow, result.LevelsGained, LevelUp));
        yield return Wait.Seconds(0.9f);
        // With a gift, Home is left to OpenGiftBox, so the screen stays until the box has been
        // opened.
        if (result.Gift is null) StartRoutine(Home(1));
        else ShowGiftBox();
    }

    private IEnumerator StageFail()
    {
        if (result.Mode != GAMEMODE.RAID_CLAN) ResultTitle.Show(set_stageClear, result.Mode, isWon: false);
        yield return Wait.Seconds(0.8f);
        yield return ShowCollected(0.4f);
        if (result.Mode == GAMEMODE.PVP)
        {
            ShowGiftBox();
            yield return Wait.Seconds(1);
        }
        // A gift after a failure needs no touch: it is shown directly, and Home follows without
        // waiting for a box.
        if (result.Gift is { } consolation) ShowGift(consolation);
        StartRoutine(Home(2));
    }

    private IEnumerator ShowDefence()
    {
        var rows = set_ui[2];
        StartRoutine(Counting.PointAnimation(rows.Part<Label>("score/value"), 0, 1, 0, StageManager.Instance.GetPlayData().GetScore()));
        rows.Part<Label>("best/value").Text = GuildManager.Instance.GetDefenseBestScore().Grouped();
        rows.Part<Label>("day/value").Text = GuildManager.Instance.GetDefenseScore().Grouped();
        yield return Wait.Seconds(1.5f);
        if (result.Gift is { } gift) ShowGift(gift);
        StartRoutine(Home(2.6f));
    }

    /// <summary>
    /// Counts up the collected gold and returns when that count is done; the purse count started
    /// afterwards runs on by itself. With nothing collected the row is hidden and the routine ends
    /// at once.
    /// </summary>
    private IEnumerator ShowCollected(float seconds)
    {
        num_collectedGold.Object.Parent!.SetActive(result.CollectedGold > 0);
        if (result.CollectedGold == 0) yield break;
        yield return Counting.PointAnimation(num_collectedGold, 0, seconds, 0, result.CollectedGold);
        // The purse holds what comes later, too; that is not shown yet.
        StartRoutine(Counting.PointAnimation(txt_gold, 0, .6f, gold, gold + result.CollectedGold));
        // The field follows the label. With 500 before and 120 collected, the label runs to 620
        // and so does the field; if a gift has brought the real purse to 720, RefreshGoldUI later
        // counts only from 620 to 720.
        gold += result.CollectedGold;
        goldEmitter.Object.Position = num_collectedGold.Object.Position;
        goldEmitter.EmitOn_Gold(8);
    }

    /// <summary>
    /// Each call adds one level to the value that Start took from the play data, so the label is
    /// right only if it is called once per level gained.
    /// </summary>
    private void LevelUp()
    {
        txt_guildLv.Text = (++guildLv).Grouped();
        txt_guildLv.Object.LocalScale = new(1.8f);
        txt_guildLv.Object.ScaleTo(Vector3.One, .35f, Ease.OutBack);
        sparks.Play(txt_guildLv.Object);
        sound?.TempSound(Sounds.Find("snd_star2"), false, false);
    }

    private IEnumerator StarOn()
    {
        for (int i = 0; i < 3; i++)
        {
            bool isWon = StageManager.Instance.GetPlayData().GetStar(i);
            // Only the third star has two texts. The first two take conditionType1 and
            // conditionType2; the third takes conditionType3, or conditionType4 when the world
            // equals defStage.NormalMode.
            bool isHardWorld = i == 2 && StageManager.Instance.GetWorld() == defStage.NormalMode;
            var reason = stars.Part("reasons").Child(i)!;
            var label = reason.GetComponent<Label>()!;
            label.Text = Localization.Get($"conditionType{(isHardWorld ? 4 : i + 1)}");
            label.Colour = isWon ? Colour.White : Colour.Rgb(0xffb0a4);
            reason.Part<Sprite>("mark").Name = isWon ? "icon_v" : "icon_x";
            reason.SetActive(true);
            // The reason is shown for a missed star too, in another colour and with a cross; only
            // a won star drops in and sparkles on landing.
            if (isWon)
            {
                var star = stars.Part("won").Child(i)!;
                star.SetActive(true);
                star.LocalScale = new(2.6f);
                star.ScaleTo(Vector3.One, .24f, Ease.In).Finished += _ => sparks.Play(star);
                sound?.TempSound(Sounds.Find($"snd_star{i}"), false, false);
            }
            yield return Wait.Seconds(0.3f);
        }
    }

    private void ShowGiftBox()
    {
        var (template, hint) = result.Mode switch
        {
            GAMEMODE.PVP => ("get_pvpflag", "touchGiftFlag"),
            GAMEMODE.EXPLORE => ("get_giftbox", "touchGiftBox"),
            _ => ("get_monloot", "touchGiftPackage"),
        };
        giftBox = Templates.Create(template);
        if (giftBox is null) return;
        giftBox.LocalPosition = giftPlace;
        var clips = giftBox.GetComponent<ClipPlayer>()!;
        clips.Play(result.IsWon ? "giftBox_drop" : "giftBox_fail");
        // A lost box only plays its clip. giftWaits stays false, so neither a touch nor the back
        // key can open it.
        if (!result.IsWon) return;
        giftWaits = true;
        txt_helper.Text = Localization.Get(hint);
        AllFeel(eEmotionKind.surprise);
        CallLater(() => sound?.TempSound(Sounds.Find("snd_dropBox"), false, false), 0.3f);
    }

    /// <summary>
    /// Called in every frame by Update. It keeps the knights' look on the box, lets the drop clip
    /// finish, then holds the waiting clip and takes a touch.
    /// </summary>
    private void WatchGiftBox()
    {
        if (!giftWaits || giftBox is null) return;
        lookTargetPos = giftBox.Part("box").Position + 2 * Vector3.UnitY;
        var clips = giftBox.GetComponent<ClipPlayer>()!;
        if (clips.IsPlaying("giftBox_drop")) return;
        if (!clips.IsPlaying("giftBox_wait")) clips.Play("giftBox_wait");
        // The inner assignment enables the button and passes the same true on, so the hint appears
        // together with it.
        txt_helper.Object.Parent!.SetActive(bt_gift.IsEnabled = true);
        // The && binds before the ||: repeat mode opens the box without a touch, otherwise a press
        // in this frame must also hit the box.
        if (StageManager.Instance.GetRepeatMode() || Input.WentDown && Points(giftBox)) OpenGiftBox();
    }

    /// <summary>
    /// Divides the pointer by the screen size to get shares for the camera ray, so 360 on a width
    /// of 720 becomes 0.5. The hit object must be the box itself. Without a main camera any press
    /// counts as a hit.
    /// </summary>
    private bool Points(SceneObject thing)
    {
        if (World.FindTag<Camera>("MainCamera") is not { } camera) return true;
        var (origin, direction) = camera.Ray(Input.Pointer / new Vector2(Screen.Width, Screen.Height), Screen.Aspect);
        return Rays.Cast(origin, direction, PointerReach)?.Object == thing;
    }

    private void OpenGiftBox()
    {
        if (!giftWaits) return;
        // Cleared before anything else happens, so that a further touch or back key finds nothing
        // to open.
        giftWaits = false;
        txt_helper.Object.Parent!.SetActive(bt_gift.IsEnabled = false);
        giftBox!.GetComponent<ClipPlayer>()!.Play("giftBox_open");
        sound?.TempSound(Sounds.Find("snd_openBox"), false, false);
        ef_shine.SetActive(true);
        sparks.Play(ef_shine);
        ShowGift(result.Gift!);
        StartRoutine(LookUp());
        StartRoutine(Home(3));
    }

    /// <summary>
    /// Sets the height before the signal goes out, because the receiver gets this same data. The
    /// three refreshes then bring the labels from the amounts last shown to the present purse; an
    /// amount that has not changed is simply written again.
    /// </summary>
    private void ShowGift(ItemPopupData gift)
    {
        // Below the box; the defence has none, and its scores stand there.
        gift.m_posY = result.Mode == GAMEMODE.DEFENSE ? DefenceGiftHeight : ItemPopupData.Foot;
        Signals.ShowReward(gift);
        RefreshGoldUI(true);
        RefreshCashUI(true);
        RefreshCoinUI(true);
    }
}
