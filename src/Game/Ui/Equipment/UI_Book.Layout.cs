/*
 * Builds the screen of the collection book and fills its rows. Build lays out two rows of plates,
 * the kind tabs, the scrolling list and the two reward cards, and keeps in the script the parts
 * that are used again later. The list gets MakeRow to create a row of slots and, from Wake,
 * FillRow to put pieces into it. FillRow reads the page field, so page has to be set before the
 * list is shown. Names given to nodes here are looked up as paths by the rest of the class, so
 * both must change together.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

public sealed partial class UI_Book
{
    /// <summary>
    /// Kinds has to agree with the number of labels given to tabY in Build, because the totals run
    /// over Kinds while the player chooses by tab.
    /// </summary>
    private const int Columns = 6, Kinds = 5, Grades = AssetEquipData.TopGrade, Rarities = AssetEquipData.BestRarity;
    private const float WindowHeight = 1076, RowSize = 116, SlotSize = 106, ListHeight = 484;
    /// <summary>The pieces of a page that can be seen at once.</summary>
    private const int InView = Columns * (int)(ListHeight / RowSize + 1);
    private static readonly Colour unknown = Colour.Rgb(0x6d5566, 150);

    /// <summary>
    /// Filled by Build before the script is added to the screen.
    /// </summary>
    private TabRow tabX = null!, tabX2 = null!, tabY = null!;
    private RowList list = null!;
    private SceneObject set_reward = null!, txt_empty = null!;

    /// <summary>
    /// Entry is the row number from 0. With 8 pieces, row 1 starts at index 6: its first two slots
    /// show pieces 6 and 7 and the other four are hidden.
    /// </summary>
    private void FillRow(SceneObject row, int entry)
    {
        for (int i = 0; i < Columns; i++)
        {
            var slot = row.Child(i)!.GetComponent<ItemSlot>()!;
            int index = entry * Columns + i;
            // Set both ways, since a row can be filled again for a page of another length and a
            // hidden slot must come back.
            slot.Object.SetActive(index < page.Count);
            if (index >= page.Count) continue;
            var piece = page[index];
            bool isOwned = CheckContain(piece._code);
            slot.Show(piece._resName, piece._rarity, stars: isOwned ? piece._grade : 0);
            // Follows Show so that this frame name is the one that stays.
            if (!isOwned) slot.Frame.Name = "frame_empty";
            slot.Icon.IsGrey = !isOwned;
            slot.Icon.Colour = isOwned ? Colour.White : unknown;
            // The button carries the code of the piece, which is how ShowDetail knows what was
            // pressed.
            slot.GetComponent<Button>()!.Index = piece._code;
        }
    }

    [Template("UI/set_book")]
    private static SceneObject Build()
    {
        // Heights are counted from the middle of the window, so its upper edge is at 538 and its
        // lower at -538.
        const float top = WindowHeight / 2;
        var screen = Kit.Screen("set_book");
        var window = screen.Window("window", "hub_book", 764, WindowHeight, 0, -92).Grow(0, 1);
        window.Part("title").Pin(0, 1);
        window.Part("bt_close").Pin(0, 1);

        var script = new UI_Book();
        // The icon widens by 24 a star up to 88, and then gets lower instead: one star is 24 by
        // 24, five would be 88 by 17.6.
        script.tabX = Choices(window, "tabX", top - 102, Grades, 112, (face, i) =>
            face.Image("icon", $"star_line_{i + 1}", 0, 0, MathF.Min(88, 24 * (i + 1)), MathF.Min(24, 88f / (i + 1))));
        script.tabX2 = Choices(window, "tabX2", top - 178, Rarities, 135, (face, i) =>
        {
            face.Image("icon", Looks.Frame(i + 1), -44, 0, 32, 32);
            face.Text("text", $"item_Rarity{i + 1}", 17, 0, 86, 21);
        });
        script.tabY = window.Tabs("tabY", 0, top - 304, 704, "gear_kind11", "gear_kind12", "gear_kind13", "gear_kind14", "gear_kind15").Pin(0, 1);

        // The well is 12 taller than the list, which leaves 6 above and below it. Its centre comes
        // out at -4.
        var well = window.Well("items", 0, top - 300 - ListHeight / 2, 728, ListHeight + 12).Grow(0, 1);
        script.list = well.List("view", 0, 0, 716, ListHeight, RowSize, script.MakeRow);
        script.list.Spare = 1;
        script.list.View.Panel.Grow(0, 1);
        script.list.Object.Pin(0, 1);
        script.txt_empty = well.Text("txt_empty", "gear_noPage", 0, 0, 560, 28, Ink.Soft, lines: 2).Object;

        script.set_reward = window.Node("set_reward", 0, -top + 148).Pin(0, -1);
        // "normal" and "epic" are the names by which Wake and RefreshPossessUI find these cards;
        // the index is what GetReward compares.
        Reward(script.set_reward, "normal", Normal, -184, "gear_found", Palette.Energy, "3");
        Reward(script.set_reward, "epic", Epic, 184, "gear_foundEpic", Palette.Gold, "10");
        return screen.Add(script).Object;
    }

    /// <summary>
    /// FillRow fetches the slots by child number, so they must stay the first children, in this
    /// order. The pitch of 116 leaves 10 between slots of 106.
    /// </summary>
    private SceneObject MakeRow()
    {
        var row = new SceneObject("row");
        for (int i = 0; i < Columns; i++) row.Slot("item" + i, Layout.Row(Columns, i, RowSize).X, 0, SlotSize).GetComponent<Button>()!.OnClick(ShowDetail);
        return row;
    }

    /// <summary>A row of plates of which one is chosen.</summary>
    private static TabRow Choices(SceneObject window, string name, float y, int count, float width, Action<SceneObject, int> dress)
    {
        // Dress only swaps the picture of a plate, so the icons and texts put on it by the dress
        // argument stay.
        var row = window.Node(name, 0, y)
            .Add(new TabRow { Dress = (plate, isChosen) => plate.GetComponent<Sprite>()!.Name = isChosen ? "card" : "bg_tab4" })
            .Pin(0, 1);
        for (int i = 0; i < count; i++)
        {
            var plate = row.Object.Image("tab" + i, "bg_tab4", Layout.Row(count, i, width + 6).X, 0, width, 68).Object;
            dress(plate, i);
            row.Add(plate.Add(new Button()));
        }
        // Position 0 stands for grade 1 and rarity 1, the values with which the selection fields
        // start, so plates and fields agree from the beginning.
        row.ChooseSilently(0);
        return row;
    }

    /// <summary>What was found of all there is, and how far it is to the next gems.</summary>
    private static void Reward(SceneObject parent, string name, int index, float x, string title, Colour colour, string gems)
    {
        // The gauges take their texts and values later, in RefreshPossessUI, through paths such as
        // "possess/text".
        var card = parent.Card(name, x, 0, 356, 216);
        card.Text("title", title, 0, 82, 320, 24, Ink.Soft);
        card.Gauge("possess", 0, 44, 320, 34, colour);
        card.Gauge("finds", -78, -42, 164, 34, Palette.Gold);
        card.Text("info", "gear_nextReward", -78, -6, 170, 20, Ink.Soft);
        var button = card.PriceButton("bt_reward", "icon_soul", gems, 92, -44, 144, 84);
        button.Index = index;
        // The number is a child of the mark, so hiding the mark when no reward is ready hides
        // both.
        button.Object.Mark("mark", 62, 34, "dot", 44).Tint(Palette.Bad).Object.Text("txt_num", "", 0, 0, 36, 24, Ink.Plain);
    }
}
