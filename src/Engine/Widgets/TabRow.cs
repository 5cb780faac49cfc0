using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Buttons of which one is chosen. What each looks like is told by whoever makes the row.</summary>
public sealed class TabRow : Component
{
    private readonly List<Button> tabs = [];

    public int Chosen { get; private set; } = -1;
    /// <summary>Gives a tab the look of a chosen one or of the others.</summary>
    public Action<Button, bool>? Dress { get; set; }

    public event Action<int>? Changed;

    public IReadOnlyList<Button> Tabs => tabs;

    public void Add(Button tab)
    {
        int index = tabs.Count;
        tabs.Add(tab);
        tab.OnClick(() => Choose(index));
        Dress?.Invoke(tab, index == Chosen);
    }

    public void Choose(int index)
    {
        if (index == Chosen) return;
        ChooseSilently(index);
        Changed?.Invoke(index);
    }

    public void ChooseSilently(int index)
    {
        Chosen = index;
        for (int i = 0; i < tabs.Count; i++) Dress?.Invoke(tabs[i], i == index);
    }
}
