/*
 * Decides where the player can go once the rewards are shown. Home is the hub: outside EXPLORE it
 * leaves at once, otherwise it sets up retry, next and repeat, then either lets Repeats open its
 * popup or shows the buttons. ShowWays keeps showBtns, the buttons and the pluses in step, and
 * UnuseUIOff relies on showBtns to bring back just what was there before another screen covered
 * it. StartRepeat runs Home again with repeat play turned on.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Modes;
using Drumroad.Game.Ui.Services;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Result;

/// <summary>The ways on: home from everywhere, and along the road to the same stage or the next.</summary>
public sealed partial class UI_Reward
{
    private const float LockedAlpha = .55f;

    private bool showBtns;

    /// <summary>The last stage of a world.</summary>
    private bool IsRoadDone => result.IsWon && result.Next is null;

    /// <summary>A screen opens over this one, or the last one closes.</summary>
    public void UnuseUIOff(bool on)
    {
        // Buttons that had not been shown yet must not appear merely because another screen
        // closed.
        btns.SetActive(!on && showBtns);
        stars.SetActive(!on && result.Mode == GAMEMODE.EXPLORE && result.IsWon);
        set_stageClear.SetActive(!on);
    }

    private IEnumerator Home(float delay)
    {
        yield return Wait.Seconds(delay);
        ef_shine.SetActive(false);
        ItemPopupManager.Instance.DelItemPopup(false);
        lookTargetPos = World.FindTag("MainCamera")?.Position ?? lookTargetPos;
        if (result.Mode != GAMEMODE.EXPLORE)
        {
            ToHouse();
            yield break;
        }

        Tutorial.Instance.CheckTutorial();
        // A waiting story or a new guild level calls the player home: retry and next are then
        // locked, repeat is hidden and the finger points at the home button.
        bool isCalledHome = Tutorial.Instance.GetStoryIndex() >= 0 || result.LevelsGained > 0;
        SetButtonActive(bt_retry, !isCalledHome, isCalledHome ? 0 : result.Stage._needHeart);
        // At the end of a world the next button is gone altogether; when the player is called home
        // it stays visible but locked.
        bt_next.Object.SetActive(!IsRoadDone);
        SetButtonActive(bt_next, !isCalledHome && result.Next is not null, isCalledHome ? 0 : result.Next?._needHeart ?? 0);
        bt_loop.Object.SetActive(!isCalledHome && GuildManager.Instance.GetLevel() >= BALANCE.GuildLV_REPEAT);
        mark_home.SetActive(isCalledHome);
        // A new level takes precedence over the plain call home. The last text may be set in vain,
        // as the line below shows the hint just for a call home or the end of the road.
        txt_helper.Text = result.LevelsGained > 0 ? Localization.Get("reward_levelUp") : isCalledHome ? Localization.Get("reward_calledHome") : EndOfRoad();
        txt_helper.Object.Parent!.SetActive(isCalledHome || IsRoadDone);
        // When Repeats opens its popup the buttons stay hidden; the popup's callbacks then retry
        // the stage or show them.
        if (isCalledHome || !Repeats()) ShowBtns();
    }

    private static string EndOfRoad() => StageManager.Instance.GetWorld() == defStage.EasyMode
        ? Localization.Get("reward_newWorld", Localization.Get("world_title")) : Localization.Get("reward_roadEnd");

    /// <summary>While repeat play lasts the same stage begins again, unless the player stops it.</summary>
    private bool Repeats()
    {
        var stages = StageManager.Instance;
        if (!stages.GetRepeatMode() || !GuildManager.Instance.IsExistHeart(defHeart.Stage, result.Stage._needHeart)) return false;
        // No time left ends repeat play for good, whereas a lack of bread above merely returns
        // false and leaves the mode on.
        if (RepeatTime.Instance.time_repeatMode == 0)
        {
            stages.SetRepeatMode(false);
            return false;
        }
        // Null means that the popup did not open. False then makes Home show the buttons, so the
        // player is not left without a way on.
        return UI_Control.Instance.StartUI<UI_RepeatPlay>(eGUISetID.RepeatPlay, popup => popup.SetCallBack(ToRetryStage, ShowBtns)) is not null;
    }

    private void ShowBtns()
    {
        ShowWays(true);
        bt_retry.Object.Part("icon_clearCoupon").SetActive(StageManager.Instance.GetDirectClearMode());
    }

    private void ShowWays(bool on)
    {
        showBtns = on;
        btns.SetActive(on);
        foreach (var plus in pluses) plus.SetActive(on);
    }

    /// <summary>
    /// A price of 0 hides the chip, which is how Home takes the price off a locked button.
    /// </summary>
    private static void SetButtonActive(Button button, bool on, int needHeart)
    {
        button.IsEnabled = on;
        button.Object.Paint(on ? Tone.Orange : Tone.Grey);
        button.GetComponent<Panel>()!.Alpha = on ? 1 : LockedAlpha;
        button.Object.Part("lock").SetActive(!on);
        var price = button.Object.Part("price");
        price.SetActive(needHeart > 0);
        price.Part<Label>("num_heart").Text = needHeart.Grouped();
    }

    private void ToRetryStage()
    {
        // If the retry is refused, the buttons must come back, since the repeat popup may have
        // called this while they were hidden.
        if (!StageManager.Instance.SetStageModeRetry()) ShowBtns();
    }

    private void ToNextStage()
    {
        if (result.Next is { } next) StageManager.Instance.SetStageModeNext(next);
    }

    /// <param name="shop">1 gold, 2 gems.</param>
    public void UIOn_Shop(int shop)
    {
        // The shop opens only while the ways on are shown, so it cannot cut into the counting of
        // rewards.
        if (showBtns) UI_Control.Instance.StartUI<UI_Shop>(eGUISetID.Shop, screen => screen.SelectTab_Init(shop, 0));
    }

    private void UIOn_Shop_Cash() => UIOn_Shop(2);
    private void UIOn_Shop_Gold() => UIOn_Shop(1);
    private void UIOn_Shop_Coin() => Dialogs.SimpleError("Guide_GetMedal");

    /// <summary>A short film pays for five minutes in which the stage repeats by itself.</summary>
    private void Button_AdsRepeat()
    {
        // Asked before the film, so that nobody watches it without the bread to play on.
        if (!StageManager.Instance.IsValidHeart()) return;
        Interlude.Show(StartRepeat);
    }

    private void StartRepeat()
    {
        // Mode and clock must both be set before Home runs, because Repeats checks them and would
        // otherwise return false and bring the buttons back.
        StageManager.Instance.SetRepeatMode(true);
        RepeatTime.Instance.StartRepeatMode();
        ShowWays(false);
        StartRoutine(Home(0));
    }
}
