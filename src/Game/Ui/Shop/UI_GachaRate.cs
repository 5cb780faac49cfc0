/*
 * Shows the chances of each grade in a list with one tab per way to pay. Build lays out a fixed
 * set of empty rows, Wake ties the tabs to SetTabIndex, and that fills as many rows as the chosen
 * kind has chances and hides the rest. OnStartUI goes back to the first tab at each opening.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Shop;

/// <summary>How often each grade comes out of the machine.</summary>
public sealed class UI_GachaRate : Component
{
    /// <summary>
    /// Must be at least the length of the longest Percent list, here the four of the second kind,
    /// since rows are only built and filled up to this number.
    /// </summary>
    private const int MostRows = 4;

    /// <summary>For gems, medals and clovers: the capsule, its lowest grade, and the chances from there up.</summary>
    private static readonly (string Icon, int Lowest, int[] Percent)[] kinds =
    [
        ("shopicon_slot2", 3, [94, 5, 1]),
        ("shopicon_slot1", 1, [54, 30, 10, 6]),
        ("shopicon_slot5", 3, [94, 5, 1]),
    ];

    private TabRow tabs = null!;

    public void OnStartUI()
    {
        tabs.ChooseSilently(0);
        // The list is drawn by a direct call, as the tab was chosen silently.
        SetTabIndex(0);
    }

    protected override void Wake()
    {
        tabs = Object.Part<TabRow>("window/tabs");
        tabs.Changed += SetTabIndex;
    }

    private void SetTabIndex(int index)
    {
        // The tab's index picks the kind, so kinds must keep the order of the tabs in Build: Cash,
        // Coin, Clover.
        var (icon, lowest, percent) = kinds[index];
        for (int i = 0; i < MostRows; i++)
        {
            var row = Object.Part($"window/list/{i}").SetActive(i < percent.Length);
            if (i >= percent.Length) continue;
            int grade = lowest + i;
            row.LocalPosition = Layout.Column(percent.Length, i, 116);
            row.Part<Sprite>("frame").Name = Looks.Frame(grade);
            row.Part<Sprite>("frame/icon").Name = icon;
            row.Part<Sprite>("stars").Name = $"star_line_{grade}";
            row.Part<Sprite>("stars").Width = 44 * grade;
            row.Part<Label>("txt_percent").Text = percent[i].Percent();
        }
    }

    [Template("UI/set_gachaRate")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_gachaRate");
        screen.Dim();
        var window = screen.Window("window", "machine_rates", 690, 720);
        window.Tabs("tabs", 0, 192, 620, "Cash", "Coin", "Clover");
        var list = window.Well("list", 0, -72, 640, 530);
        for (int i = 0; i < MostRows; i++)
        {
            var row = list.Node($"{i}");
            row.Image("bg", "card", 0, 0, 596, 106);
            row.Image("frame", Looks.Frame(1), -236, 0, 88, 88).Object.Icon("icon", "", 0, 3, 68);
            row.Image("stars", "", -40, 0, 44, 44);
            row.Text("txt_percent", "", 210, 0, 140, 42, align: Align.Right);
        }
        screen.Add<UI_GachaRate>();
        return screen;
    }
}
