using Drumroad.Game.App;

namespace Drumroad.Game.Model.Economy;

/// <summary>The one place where the player's goods change: each transaction happens as a whole or not at all.</summary>
public sealed partial class RewardManager : Singleton<RewardManager>
{
    /// <summary>
    /// True when everything was granted and taken; <paramref name="success"/> has run then. Otherwise nothing has changed.
    /// <paramref name="fail"/> runs when a grant was impossible, and neither when the player cannot pay.
    /// </summary>
    public bool Create(CUserRewardPacket packet, Action? success = null, Action? fail = null) => throw new NotImplementedException();

    public bool Create(int type, long assetCode, int count, int reqType, bool isSave = true, bool showUI = true, Action? success = null, Action? fail = null)
    {
        var packet = new CUserRewardPacket(reqType, isSave, showUI);
        packet.AddReward(type, assetCode, count);
        return Create(packet, success, fail);
    }

    /// <summary>The same without callbacks.</summary>
    public bool ExcutePacket(CUserRewardPacket packet) => throw new NotImplementedException();

    /// <summary>Whether the goods exist, and the player can pay a negative count.</summary>
    public bool IsValidData(int type, long assetCode, int count) => throw new NotImplementedException();

    /// <summary>Whether a grant would overflow the purse or the bags.</summary>
    public bool IsMaxInven(int type, long assetCode, int count) => throw new NotImplementedException();
}
