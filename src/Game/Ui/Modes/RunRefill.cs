using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Ui.Modes;

/// <summary>One more run of a mode whose runs of the day are used up. Each costs more than the last.</summary>
internal static class RunRefill
{
    private const int MostADay = 10;

    /// <param name="bought">Runs bought today.</param>
    /// <param name="question">Key of a text with the price and the number of runs.</param>
    public static void Offer(int bought, string question, int request, Action refilled)
    {
        if (bought >= MostADay)
        {
            GameManager.Instance.SimpleError("errorMsg_018");
            return;
        }
        int price = GameManager.ModeRechargeCost(bought);
        GameManager.Instance.CommonPopup(eCommonPopupType.YESNO, Localization.Get(question, price, 1),
            () => RewardManager.Instance.Create(defRewardType.Cash, 0, -price, request, success: refilled), price: new PriceTag(price, "icon_soul"));
    }
}
