/*
 * Builds the expedition screen out of two pages that take turns in one window: the list of areas,
 * and a single area with its team. The lower part of the area page holds three nodes, for
 * preparing, being under way and having come back, of which SetMenu2 shows one. Wake and the
 * drawing methods find everything by path, so a name changed here must be changed there too.
 * Buttons carry an Index, which their handlers read to learn what was pressed.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Rewards;

namespace Drumroad.Game.Ui.Modes;

public sealed partial class UI_Dispatch
{
    /// <summary>
    /// Foods and MostRewards also bound the loops that wire and draw these parts, so a change here
    /// reaches both sides.
    /// </summary>
    private const int PerRow = 6, Foods = 2, MostRewards = 4;
    /// <summary>The picture of each area.</summary>
    private static readonly int[] maps = [3, 0, 4, 23];
    /// <summary>
    /// One tint for each area, read at area - 1 just as maps is. A fifth area would need an entry
    /// in both arrays, or Build would run past their end.
    /// </summary>
    private static readonly Colour[] moods = [Colour.Rgb(0xffdf9c), Colour.Rgb(0xc8f0b0), Colour.Rgb(0xc4e8ff), Colour.Rgb(0xdcc8ff)];

    [Template("UI/set_dispatch")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_dispatch");
        // The title is blank here because SetMenu1 and DrawArea write it as the pages change.
        var window = screen.Window("window", " ", 770, 1076, 0, -92);
        Areas(window.Node("areas"));
        var area = window.Node("area");
        area.Image("frame", "stage", -250, 364, 220, 220);
        area.Icon("icon_map", "", -250, 366, 190);
        area.Text("txt_info", "", 122, 428, 470, 24, Ink.Soft, lines: 3);
        var reward = area.Node("reward", 122, 318);
        for (int i = 0; i < MostRewards; i++) RewardTile.Build(reward, $"{i}", Layout.Row(MostRewards, i, 116).X, 0, 108).TellOnClick();

        var team = area.Card("set_cha_ready", 0, 148, 716, 176);
        // Index is the position in teamKnightPlayer that RemoveKnight takes out. Slots start at
        // -252 and stand 146 apart, so slot 2 is at 40.
        for (int slot = 0; slot < Expedition.MostKnights; slot++) KnightSlot.Build(team, $"{slot}", -252 + slot * 146, 0, 134).Button.Index = slot;
        team.Text("num_level", "", 234, 30, 216, 32);
        team.Text("txt_info", "dispatch_factorInfo", 234, -26, 216, 22, Ink.Soft, lines: 2);
        Preparation(area.Node("set_prepare"));
        UnderWay(area.Node("set_Progress", 0, -220));
        AtTheGate(area.Node("set_Finish", 0, -220));
        screen.Add<UI_Dispatch>();
        return screen;
    }

    /// <summary>The room at the bottom right is the guard's.</summary>
    private static void Areas(SceneObject list)
    {
        for (int area = 1; area <= Expedition.Areas; area++)
        {
            // Areas count from 1 and run down the window: area 1 at 390, area 2 at 230. The step
            // of 160 leaves 10 between plates that are 150 high.
            var button = list.Image($"bt_area{area}", "plate", 0, 390 - (area - 1) * 160, 716, 150).Tint(moods[area - 1]).Object;
            button.Icon("icon", $"mapicon{maps[area - 1]}", -280, 2, 126);
            button.Text("txt_name", $"area_dispatch_{area}", -86, 2, 230, 31, align: Align.Left, lines: 2);
            int i = 0;
            // Three of the four pictures take the area's number at the end of their name: area 2
            // shows medicine_12, magicstone2 and materialKind2. These are fixed pictures, not the
            // rewards that DrawArea works out.
            foreach (string picture in new[] { "icon_coin", $"medicine_1{area}", $"magicstone{area}", $"materialKind{area}" })
            {
                float x = 192 + Layout.Row(4, i++, 74).X;
                button.Image("well", "well_light", x, 2, 70, 84);
                button.Icon("reward", picture, x, 4, 62);
            }
            button.Add(new Button { Index = area });
        }
        var words = list.Card("words", -116, -352, 430, 190);
        // Both puffs lie beyond half the card's width of 215 and shrink to the right, so the card
        // reads as a speech bubble of the guard.
        words.Image("puff0", "card", 238, 6, 30, 30);
        words.Image("puff1", "card", 266, 18, 18, 18);
        list.Text("txt_words", "dispatch_welcome", -116, -352, 386, 28, lines: 4);
    }

    private static void Preparation(SceneObject page)
    {
        var food = page.Node("set_time", 0, -4);
        for (int i = 1; i <= Foods; i++)
        {
            var button = food.Image($"item{i}", "panel", -300 + (i - 1) * 124, 0, 112, 100).Object;
            button.Icon("icon", i == 1 ? "item_meat" : "item_meat2", 0, 6, 74);
            button.Text("num_count", "", 8, -32, 84, 25, Ink.White, Align.Right);
            button.Image("select", "select", 0, 0, 122, 110);
            // Food numbers start at 1 because 0 stands for no food in useBoostItem.
            button.Add(new Button { Index = i });
        }
        food.Text("txt_food", "dispatch_food", 14, 0, 240, 22, Ink.Soft, lines: 2);
        var time = food.Image("time", "chip", 252, 0, 212, 66).Object;
        time.Icon("icon", "clock", -76, 2, 66);
        // Hangs on set_time and not on the chip behind it, since DrawPreparation looks for
        // set_time/num_time.
        food.Text("num_time", "", 274, 1, 140, 29, Ink.Plain);

        var roster = page.Well("set_knightPosess", 0, -218, 716, 276);
        for (int i = 0; i < KnightManager.MostKnights; i++)
        {
            var place = Layout.GridFrom(PerRow, i, 116, 126);
            // Index is the knight's position in the roster, which AddKnight reads. The 63 is half
            // the row pitch of 126 and lifts the whole grid by half a row.
            KnightSlot.Build(roster, $"{i}", place.X, place.Y + 63, 110).Button.Index = i;
        }
        page.RoundButton("bt_back", "back", -310, -444, Tone.Violet, 96);
        page.Text("txt_choose", "dispatch_choose", 30, -444, 520, 30, lines: 2);
        page.Button("bt_stageStart", "dispatch_go", 30, -444, 420, 116, icon: "map");
    }

    private static void UnderWay(SceneObject page)
    {
        page.Card("bg", 0, 96, 716, 304);
        page.Text("txt_title", "dispatch_away", 0, 200, 640, 30);
        page.Icon("icon_time", "clock", -120, 128, 84);
        page.Text("txt_time", "", 44, 128, 250, 58, Ink.Gold);
        page.Gauge("gauge_progress", 0, 32, 620, 50, Palette.Energy);
        var now = page.Button("bt_quicklyFinish", "dispatch_now", 150, -154, 400, 116, Tone.Orange).Object;
        // Lifts the caption so that the soul icon and the price fit under it.
        now.Part("text").LocalPosition = new(0, 24, 0);
        now.Icon("icon", "icon_soul", -46, -16, 48);
        now.Text("txt_context", "", 26, -18, 120, 34, Ink.White, Align.Left);
        page.Button("bt_cancel", "dispatch_cancel", -212, -154, 280, 116, Tone.Grey);
    }

    private static void AtTheGate(SceneObject page)
    {
        page.Icon("rays", "rays", 0, 96, 420).Object.Add(Liveliness.Turning(16));
        page.Icon("icon", "gift", 0, 96, 220).Object.Add(Liveliness.Swaying(6, .4f));
        page.Text("txt_title", "dispatch_back", 0, -70, 640, 34);
        page.Button("bt_reward", "dispatch_unpack", 0, -168, 420, 120).Object.Add(Liveliness.Pulsing(.98f, 1.04f, .5f));
    }
}
