/*
 * Lookups for showing goods on screen, each keyed by a type and a code; GetRewardString takes a
 * count as well. Each call ends in a NotImplementedException.
 */
namespace Drumroad.Game.Model.Economy;

public sealed partial class RewardManager
{
    public string GetName(int type, int code) => throw new NotImplementedException();
    /// <summary>Name and count in one line.</summary>
    public string GetRewardString(int type, int code, int count) => throw new NotImplementedException();
    public string GetIconName(int type, int code) => throw new NotImplementedException();
    public string GetIconName_Big(int type, int code) => throw new NotImplementedException();
    public int GetGrade(int type, int code) => throw new NotImplementedException();
}
