namespace Drumroad.Rules.Model.Economy;

/// <summary>What the reward toast shows, and how.</summary>
public sealed class ItemPopupData(int posY = ItemPopupData.Top, bool autoDestroy = true)
{
    /// <summary>Heights that mean: in the strip below the purse, or as far down as it fits.</summary>
    public const int Top = int.MaxValue, Foot = int.MinValue;
    private const int Most = 25;

    private readonly List<stRewardItemData> items = [];

    public IReadOnlyList<stRewardItemData> m_ltRewardItem => items;
    /// <summary>In units of the interface, from its middle.</summary>
    public int m_posY { get; set; } = posY;
    public bool m_bAutoDestroy { get; set; } = autoDestroy;
    /// <summary>Above 0 a success is revealed, below 0 a failure.</summary>
    public int m_event { get; set; }
    /// <summary>The key of a line below the goods.</summary>
    public string? Note { get; init; }
    /// <summary>Whether something went to the mailbox, even if the toast has no room to show it.</summary>
    public bool HasMail { get; private set; }

    /// <summary>False when the toast is full.</summary>
    public bool AddItem(int type, int code, string count, bool isMailed = false)
    {
        HasMail |= isMailed;
        if (items.Count >= Most) return false;
        items.Add(new(type, code, count, isMailed));
        return true;
    }
}

/// <summary>A line of the toast: a <see cref="defRewardType"/>, the code of what it is, and how many.</summary>
public readonly record struct stRewardItemData(int m_Type, int m_Code, string m_Count, bool IsMailed = false);
