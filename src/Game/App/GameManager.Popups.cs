using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.App;

public enum eCommonPopupType { TOAST, CONFIRM, YESNO, TOAST_SHORT, MAX }

/// <summary>The small boxes that any part of the game may raise above any scene.</summary>
public sealed partial class GameManager
{
    private const int GoldShop = 1, CashShop = 2;

    private readonly List<StoreProblem> unreadProblems = [];
    private PopupLayer? popBase;
    private Popup? quit;

    private PopupLayer Popups => popBase.IsAlive() ? popBase : popBase = Templates.Create("UI/set_popup_base", Object)!.GetComponent<PopupLayer>()!;

    /// <summary>Shows a box with a ready text in place of the one that stands. During a scene change nothing is shown and no action runs.</summary>
    public void CommonPopup(eCommonPopupType type, string context, Action? yesCallback = null, Action? noCallback = null, PriceTag? price = null)
    {
        if (loadSceneOn) return;
        ClosePopup();
        switch (type)
        {
            case eCommonPopupType.CONFIRM:
                var confirm = Popups.Box<UIPopupConfirmScript>(type);
                confirm.Fill(context, yesCallback);
                Popups.Show(confirm);
                break;
            case eCommonPopupType.YESNO:
                var question = Popups.Box<UIPopupYesNo>(type);
                question.Fill(context, yesCallback, noCallback, price);
                Popups.Show(question);
                break;
            default:
                var toast = Popups.Box<UIPopupToast>(type);
                toast.Fill(context, yesCallback);
                Popups.Show(toast);
                break;
        }
    }

    /// <summary>The usual report of something that cannot be done.</summary>
    public void SimpleError(string key) => SimpleError_Direct(Localization.Get(key));
    public void SimpleError_Direct(string text) => CommonPopup(eCommonPopupType.TOAST, text);

    public bool IsPopupOn() => popBase is { Shown: not null };
    /// <summary>Takes the box away. A question then counts as refused; no other action runs.</summary>
    public void ClosePopup() => popBase?.Shown?.Withdraw();
    /// <summary>The button that a guide points at, while a question stands.</summary>
    public SceneObject? GetPopUpYesButton() => (popBase?.Shown as UIPopupYesNo)?.GetYesObj();

    public void ShortGold() => OfferShop("errorMsg_001", GoldShop);
    public void ShortCash() => OfferShop("errorMsg_002", CashShop);
    public void ShortMedal() => SimpleError("errorMsg_003");
    public void ShortRedCube() => SimpleError("errorCode_11009");
    public void ShortDiamond() => SimpleError("errorCode_11013");
    public void ShortClover() => SimpleError("errorCode_11014");

    /// <summary>The save comes from a newer game and stays untouched.</summary>
    public void NewerSave() => CommonPopup(eCommonPopupType.CONFIRM, Localization.Get("errorCode_10014"), Window.Close);

    public void ApplicationQuit()
    {
        if (loadSceneOn) return;
        ClosePopup();
        Popups.Show(quit ??= Templates.Create("UI/set_quit", Popups.Object)!.GetComponent<Popup>()!);
    }

    private void OfferShop(string key, int shop) =>
        CommonPopup(eCommonPopupType.YESNO, Localization.Get(key), () => World.FindTag<IMainScreen>("ui")?.UIOn_Shop(shop));

    /// <summary>What was asked or shown yesterday no longer holds. The toast also takes the click that was meant for it.</summary>
    private void TellNewDay()
    {
        bool hasChanged = UI_Control.Instance.BeginDay() || popBase?.Shown is UIPopupYesNo;
        if (hasChanged && popBase?.Shown is not UIPopupConfirmScript) SimpleError("notice_newDay");
    }

    private void Listen()
    {
        Signals.Refused += SimpleError;
        Signals.RefusedInWords += SimpleError_Direct;
        Signals.Short += TellShort;
        Signals.Offered += Offer;
        Signals.Rewarded += ShowReward;
        Signals.NewDay += TellNewDay;
        Stores.Problem += NoteStoreProblem;
        Localization.Changed += LanguageFonts.Follow;
        StageManager.SceneWanted += MoveTo;
    }

    private void StopListening()
    {
        Signals.Refused -= SimpleError;
        Signals.RefusedInWords -= SimpleError_Direct;
        Signals.Short -= TellShort;
        Signals.Offered -= Offer;
        Signals.Rewarded -= ShowReward;
        Signals.NewDay -= TellNewDay;
        Stores.Problem -= NoteStoreProblem;
        Localization.Changed -= LanguageFonts.Follow;
        StageManager.SceneWanted -= MoveTo;
    }

    private void MoveTo(string scene) => MoveScene(scene);

    private static void ShowReward(ItemPopupData toast) => ItemPopupManager.Instance.NewItemPopup(toast);

    private void TellShort(int money)
    {
        switch (money)
        {
            case defMoneyType.Gold: ShortGold(); break;
            case defMoneyType.Cash: ShortCash(); break;
            case defMoneyType.Coin: ShortMedal(); break;
            case defMoneyType.RedCube: ShortRedCube(); break;
            case defMoneyType.Diamond: ShortDiamond(); break;
            case defMoneyType.Clover: ShortClover(); break;
        }
    }

    private void Offer(Offer offer)
    {
        PriceTag? price = offer.Price > 0 ? new(offer.Price, defMoneyType.GetModeyIcon(offer.Money)) : null;
        CommonPopup(eCommonPopupType.YESNO, Localization.Get(offer.Key, offer.Values), offer.Accept, price: price);
    }

    private void NoteStoreProblem(StoreProblem problem, string subject)
    {
        if (!unreadProblems.Contains(problem)) unreadProblems.Add(problem);
    }

    /// <summary>Damage is mostly found during a scene change, and any box can push another aside: a problem stays until the player has confirmed it.</summary>
    private void TellStoreProblem()
    {
        if (unreadProblems.Count == 0 || loadSceneOn || IsPopupOn()) return;
        CommonPopup(eCommonPopupType.CONFIRM, Localization.Get("store_" + unreadProblems[0]), () => unreadProblems.RemoveAt(0));
    }
}
