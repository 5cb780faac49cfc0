/*
 * Builds the tree of a seven-day calendar screen: week tabs, a button to the other calendar, six
 * equal slots in a grid and a wide one for the last day. Texts and pictures stay empty here; the
 * other half of the class finds the parts by their names and fills them, so a name changed here
 * must be changed there too.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Rewards;

public abstract partial class DayCalendar
{
    private const float SlotWidth = 218, SlotHeight = 246, Gap = 10;
    private static readonly Colour taken = Colour.Rgb(0xdccfb8), best = Colour.Rgb(0xffe08a);

    /// <summary>Six days in two rows, and the last of the week on a banner below.</summary>
    protected static SceneObject Build<T>(string name, string title, int weeks, string neighbourIcon, string neighbourWord) where T : DayCalendar, new()
    {
        var screen = Kit.Screen(name);
        var window = screen.Window("window", title, 770, 1000, 0, -110);
        // One blank tab per week; OnStartUI writes the captions.
        window.Tabs("tabs", 0, 352, weeks > 1 ? 700 : 260, [.. Enumerable.Repeat("", weeks)]);
        window.WideWordButton("bt_other", neighbourIcon, neighbourWord, -330, 478).Object.Mark("icon_new", 46, 38, "icon_new", 40);
        var week = window.Well("week", 0, -66, 726, 836);
        for (int i = 0; i < DaysOfWeek - 1; i++)
        {
            // Three columns, so days 0 to 2 form the first row and 3 to 5 the second.
            var place = Layout.GridFrom(3, i, SlotWidth + Gap, SlotHeight + Gap);
            Slot(week, i, place.X, place.Y + 278, SlotWidth, SlotHeight);
        }
        LastSlot(week);
        // Has no size yet: EfOn fits it to the slot that it is to surround.
        week.Image("ef", "select", 0, 0, 0, 0).Object.SetActive(false);
        Burst.Create(window, "star", 14, 38);
        // Added once the tree stands, as Wake looks its parts up by path.
        screen.Add(new T());
        return screen;
    }

    /// <summary>
    /// The names of the children are the same as in LastSlot, which lets ShowUI, Stamp and EfOn
    /// treat all seven slots alike.
    /// </summary>
    private static void Slot(SceneObject week, int i, float x, float y, float width, float height)
    {
        var slot = week.Node($"day{i}", x, y);
        slot.Image("bg", "card", 0, 0, width, height);
        slot.Text("txt_title", "", 0, 94, width - 24, 26);
        RewardTile.Build(slot, "reward", 0, 4, 124);
        slot.Text("txt_name", "", 0, -88, width - 20, 22, Ink.Soft, lines: 2);
        slot.Icon("txt_complete", "icon_checkstamp", 0, 86, 78);
    }

    private static void LastSlot(SceneObject week)
    {
        // As wide as three slots with the two gaps between them: 3 × 218 + 2 × 10 = 674.
        const float width = 3 * SlotWidth + 2 * Gap, height = 268;
        var slot = week.Node($"day{DaysOfWeek - 1}", 0, -260);
        slot.Image("bg", "card", 0, 0, width, height);
        var rays = slot.Icon("rays", "rays", -192, 0, 256);
        rays.Object.Add(Liveliness.Turning(14));
        RewardTile.Build(slot, "reward", -192, 0, 164);
        slot.Text("txt_title", "", 122, 46, 360, 44);
        slot.Text("txt_name", "", 122, -46, 360, 30, Ink.Soft, lines: 2);
        slot.Icon("txt_complete", "icon_checkstamp", 122, 56, 124);
    }
}
