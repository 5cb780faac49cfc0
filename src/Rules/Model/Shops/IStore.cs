namespace Drumroad.Rules.Model.Shops;

/// <summary>The till for real money. Products go by their ids.</summary>
public interface IStore
{
    bool IsReady { get; }
    /// <summary>The price as it is shown, and the currency's code.</summary>
    string GetPrice(string productId);
    string GetCurrency(string productId);
    void Buy(string productId, Action paid);
}
