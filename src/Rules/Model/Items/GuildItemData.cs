namespace Drumroad.Rules.Model.Items;

/// <summary>What the save file keeps of a stack.</summary>
public sealed class GuildItemData
{
    public int code;
    public int count;
    /// <summary>When the stack was begun.</summary>
    public long updateTime;
}
