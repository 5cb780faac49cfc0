/*
 * Forwards counted events, purchases and reminders to the analytics and notification services of
 * LoginMng, from Wake until Destroyed.
 */
namespace Drumroad.Game.Ui.Services;

/// <summary>Passes on to the services outside what the player's state has to tell them.</summary>
public sealed class Reports : Component
{
    private const string Currency = "USD";

    protected override void Wake()
    {
        Signals.Counted += ReportEvent;
        Signals.Remind += Remind;
        NetUser.Delivered += ReportPurchase;
    }

    protected override void Destroyed()
    {
        // The events are static and outlive the component. A handler left on them would report
        // everything twice once another Reports wakes.
        Signals.Counted -= ReportEvent;
        Signals.Remind -= Remind;
        NetUser.Delivered -= ReportPurchase;
    }

    private static void ReportEvent(string name, int value) => LoginMng.Instance.Analytics.LogAppEvent(name, value);
    private static void ReportPurchase(AssetBillingItem product) => LoginMng.Instance.Analytics.LogPurchase(product._cost, Currency);

    private static void Remind(int id, DateTime? time, string title, string text)
    {
        // An unset pushOn counts as on. Without a time, or with pushOn at 0, the id's reminder is
        // cancelled.
        if (time is { } due && Preferences.GetInt("pushOn", 1) > 0) LoginMng.Instance.Notifications.Schedule(id, due, title, text);
        else LoginMng.Instance.Notifications.Cancel(id);
    }
}
