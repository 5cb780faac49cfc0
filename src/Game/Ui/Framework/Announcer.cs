/*
 * Turns events from Signals and Stores into dialogs, shop offers and reward toasts. Wake
 * subscribes the handlers and Destroyed takes the same ones off again. Signals are answered as
 * they arrive, while store problems wait in unreadProblems until Update finds a moment with no
 * scene loading and no popup open.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Framework;

/// <summary>Tells the player what the rules and the stores have to say.</summary>
public sealed class Announcer : Component
{
    private const int GoldShop = 1, CashShop = 2;

    private readonly List<StoreProblem> unreadProblems = [];

    protected override void Wake()
    {
        Signals.Refused += Dialogs.SimpleError;
        Signals.RefusedInWords += Dialogs.SimpleError_Direct;
        Signals.Short += TellShort;
        Signals.Offered += Offer;
        Signals.Rewarded += ShowReward;
        Signals.NewerSave += TellNewerSave;
        Signals.NewDay += TellNewDay;
        Stores.Problem += NoteStoreProblem;
    }

    protected override void Destroyed()
    {
        // Has to mirror Wake line for line. The events are static, so a handler left behind would
        // keep this object in memory and still be called after its end.
        Signals.Refused -= Dialogs.SimpleError;
        Signals.RefusedInWords -= Dialogs.SimpleError_Direct;
        Signals.Short -= TellShort;
        Signals.Offered -= Offer;
        Signals.Rewarded -= ShowReward;
        Signals.NewerSave -= TellNewerSave;
        Signals.NewDay -= TellNewDay;
        Stores.Problem -= NoteStoreProblem;
    }

    // Damage is mostly found during a scene change, and any box can push another aside: a problem stays until the player has confirmed it.
    protected override void Update()
    {
        if (unreadProblems.Count == 0 || GameManager.Instance.loadSceneOn || Dialogs.IsPopupOn()) return;
        // Only confirming removes the entry. New problems are added at the end, so index 0 is
        // still the one that the box showed.
        Dialogs.CommonPopup(eCommonPopupType.CONFIRM, Localization.Get("store_" + unreadProblems[0]), () => unreadProblems.RemoveAt(0));
    }

    private static void TellShort(int money)
    {
        // Gold and cash lead to an offer to open their shop page, while the other kinds listed
        // only get a message. A kind without a case is passed over in silence.
        switch (money)
        {
            case defMoneyType.Gold: OfferShop("errorMsg_001", GoldShop); break;
            case defMoneyType.Cash: OfferShop("errorMsg_002", CashShop); break;
            case defMoneyType.Coin: Dialogs.SimpleError("errorMsg_003"); break;
            case defMoneyType.RedCube: Dialogs.SimpleError("errorCode_11009"); break;
            case defMoneyType.Diamond: Dialogs.SimpleError("errorCode_11013"); break;
            case defMoneyType.Clover: Dialogs.SimpleError("errorCode_11014"); break;
        }
    }

    /// <summary>
    /// The main screen is looked up when the player agrees, not when the box opens. If the scene
    /// has none by then, nothing happens.
    /// </summary>
    private static void OfferShop(string key, int shop) =>
        Dialogs.CommonPopup(eCommonPopupType.YESNO, Localization.Get(key), () => World.Current.FindTag<IMainScreen>("ui")?.UIOn_Shop(shop));

    private static void Offer(Offer offer)
    {
        // A price of 0 or less gives no tag, so the box asks its question without an amount.
        PriceTag? price = offer.Price > 0 ? new(offer.Price, defMoneyType.GetModeyIcon(offer.Money)) : null;
        Dialogs.CommonPopup(eCommonPopupType.YESNO, Localization.Get(offer.Key, offer.Values), offer.Accept, price: price);
    }

    private static void ShowReward(ItemPopupData toast) => ItemPopupManager.Instance.NewItemPopup(toast);

    private static void TellNewerSave() => Dialogs.CommonPopup(eCommonPopupType.CONFIRM, Localization.Get("errorCode_10014"), Links.LeaveForUpdate);

    /// <summary>What was asked or shown yesterday no longer holds. The toast also takes the click that was meant for it.</summary>
    private static void TellNewDay()
    {
        // BeginDay stands on the left because || skips its right side once the left is true; the
        // other way round, an open yes/no box would keep the day from beginning.
        bool hasChanged = UI_Control.Instance.BeginDay() || Dialogs.Shown is UIPopupYesNo;
        // An open confirm box is left in place, and the notice is dropped.
        if (hasChanged && Dialogs.Shown is not UIPopupConfirmScript) Dialogs.SimpleError("notice_newDay");
    }

    private void NoteStoreProblem(StoreProblem problem, string subject)
    {
        // The same problem reported twice before it is confirmed gives one box, not two.
        if (!unreadProblems.Contains(problem)) unreadProblems.Add(problem);
    }
}
