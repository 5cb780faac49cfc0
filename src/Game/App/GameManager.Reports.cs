/*
 * Forwards counted events, purchases and reminders from the game's signals to the analytics and
 * notification services of LoginMng. BeginReports subscribes the handlers and EndReports takes the
 * same ones off.
 */
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.App;

/// <summary>Passes on to the services outside what the player's state has to tell them.</summary>
public sealed partial class GameManager
{
    private const string Currency = "USD";

    private static void BeginReports()
    {
        Signals.Counted += ReportEvent;
        Signals.Remind += Remind;
        NetUser.Delivered += ReportPurchase;
    }

    /// <summary>
    /// Must mirror BeginReports: a handler left on would run twice per signal after the next begin.
    /// </summary>
    private static void EndReports()
    {
        Signals.Counted -= ReportEvent;
        Signals.Remind -= Remind;
        NetUser.Delivered -= ReportPurchase;
    }

    private static void ReportEvent(string name, int value) => LoginMng.Instance.Analytics.LogAppEvent(name, value);
    private static void ReportPurchase(AssetBillingItem product) => LoginMng.Instance.Analytics.LogPurchase(product._cost, Currency);

    private static void Remind(int id, DateTime? time, string title, string text)
    {
        // No time, or pushOn at 0, cancels the reminder with this id; an unset pushOn counts as
        // on.
        if (time is { } due && Preferences.GetInt("pushOn", 1) > 0) LoginMng.Instance.Notifications.Schedule(id, due, title, text);
        else LoginMng.Instance.Notifications.Cancel(id);
    }
}
