using static Drumroad.Rules.Tables.defMoneyType;

namespace Drumroad.Rules.Model.Economy;

public sealed partial class GuildManager
{
    public int GetGold() => data.gold;
    public int GetCash() => data.cash;
    public int GetCoin() => data.coin;
    public int GetRedCube() => data.redCube;
    public int GetClover() => data.clover;

    public int GetMoney(int type) => type switch
    {
        Gold => data.gold,
        Cash => data.cash,
        Coin => data.coin,
        RedCube => data.redCube,
        Diamond => data.diamond,
        Clover => data.clover,
        _ => 0,
    };

    /// <summary>Whether the purse allows a change; a shortage is told to the player.</summary>
    public bool IsCheckMoney(int type, int change)
    {
        if (type is < Gold or > Clover) return false;
        if (change >= 0 || GetMoney(type) + change >= 0) return true;
        Signals.TellShort(type);
        return false;
    }

    /// <summary>Changes a balance, or answers false when it does not suffice. What exceeds its bound is lost.</summary>
    public bool ChargeMoney(int type, int change, bool updateUI = true)
    {
        if (!IsCheckMoney(type, change)) return false;
        switch (type)
        {
            case Gold: data.AddGold(change); break;
            case Cash: data.AddCash(change); break;
            case Coin: data.AddCoin(change); break;
            case RedCube: data.AddRedCube(change); break;
            case Diamond: data.AddDiamond(change); break;
            case Clover: data.AddClover(change); break;
        }
        SaveGameData();
        if (updateUI) Signals.TellPurse(type);
        return true;
    }
}
