namespace Drumroad.Rules.Model.Runs;

/// <summary>One of today's missions.</summary>
public sealed class CAchiveData
{
    public int assetCode;
    /// <summary>A <see cref="defMissionType"/>.</summary>
    public int achiveType;
    public int conditionValue;
    public int progressValue;
    /// <summary>The reward has been taken.</summary>
    public bool complete;
}
