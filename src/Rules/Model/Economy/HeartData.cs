namespace Drumroad.Rules.Model.Economy;

/// <summary>What the save file keeps of a heart.</summary>
public sealed class HeartData
{
    public int count;
    /// <summary>When the next heart began to charge; 0 when none does.</summary>
    public long chargeTime;
}
