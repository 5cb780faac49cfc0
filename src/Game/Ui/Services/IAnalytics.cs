namespace Drumroad.Game.Ui.Services;

/// <summary>Who counts what players do.</summary>
public interface IAnalytics
{
    void LogAppEvent(string name, int value = 0);
    void LogPurchase(float amount, string currency);
}

/// <summary>Accepts and drops: nothing leaves the computer.</summary>
public sealed class NoAnalytics : IAnalytics
{
    public void LogAppEvent(string name, int value) { }
    public void LogPurchase(float amount, string currency) { }
}
