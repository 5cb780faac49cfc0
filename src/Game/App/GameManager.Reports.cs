using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.App;

/// <summary>Passes on to the services outside what the player's state has to tell them.</summary>
public sealed partial class GameManager
{
    private const string Currency = "USD";

    /// <summary>What the end of a step of the tutorial is counted as.</summary>
    private static readonly Dictionary<int, string> tutorialEvents = new()
    {
        [0] = "Tutorial1_Control", [4] = "Tutorial2_Levelup", [5] = "Tutorial3_Item", [7] = "Tutorial4_Energy", [9] = "Tutorial5_Upgrade",
        [10] = "Tutorial6_Quest", [12] = "Tutorial7_fusion", [13] = "Tutorial8_House", [14] = "Tutorial9_Fishing", [15] = "Tutorial10_Enchance",
        [16] = "Tutorial11_Pvp",
    };

    private static void BeginReports()
    {
        Signals.Counted += ReportEvent;
        Signals.Remind += Remind;
        NetUser.Delivered += ReportPurchase;
    }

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
        if (time is { } due && Preferences.GetInt("pushOn", 1) > 0) LoginMng.Instance.Notifications.Schedule(id, due, title, text);
        else LoginMng.Instance.Notifications.Cancel(id);
    }
}
