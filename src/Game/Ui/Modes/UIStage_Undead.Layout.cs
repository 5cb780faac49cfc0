/*
 * Builds the node tree of the undead fortress: a list of floors, a card about the chosen room, and
 * below it either the start button or a note that the room is locked. MakeFloor makes one floor
 * with its rooms and leaves names, icons and marks to FillFloor, which finds them by the names
 * given here. The info card is built by UIStage_Explore, whose DrawStage also fills it, so its
 * layout is shared with that screen.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

public sealed partial class UIStage_Undead
{
    /// <summary>
    /// The pitch of the list; the plate of a floor is 10 lower, so that floors stand apart.
    /// </summary>
    private const float FloorHeight = 236;
    /// <summary>The colours of the floors, one for each of their masters. The twelve floors go through them twice.</summary>
    private static readonly Colour[] walls = [.. ((int[])[0xb9a6e0, 0xa8c8a0, 0xe0b4cc, 0xe0cc9c, 0xa4bcdc, 0x9cd0cc]).Select(rgb => Colour.Rgb(rgb))];
    /// <summary>
    /// The tint for common monsters in locked rooms; masters keep their full colours even there.
    /// </summary>
    private static readonly Colour unreached = Colour.Rgb(0xa498bc);

    [Template("UI/set_undead")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_undead");
        var window = screen.Window("window", "mode_undead", 770, 1076, 0, -92);
        window.Image("set_stage", "card_dark", 0, 124, 736, 700).Object.List("view", 0, 0, 716, 676, FloorHeight, MakeFloor);
        UIStage_Explore.Info(window.Card("set_stageInfo", 0, -294, 744, 118));

        var start = window.Node("set_stageStart", 0, -442);
        var go = start.Button("bt_stageStart", "undead_go", 0, 0, 440, 122).Object;
        go.Part("text").LocalPosition = new(0, 22, 0);
        go.Text("num_amount", "", 0, -24, 200, 26, Ink.White);

        // It stands where the start button is, and DrawUI shows one of the two.
        var locked = window.Image("set_stageInfo_lock", "card_dark", 0, -442, 600, 110).Object;
        locked.Icon("icon", "icon_lock", -238, 0, 70);
        locked.Text("text", "undead_locked", 40, 0, 440, 28, Ink.Plain, lines: 2);
        screen.Add<UIStage_Undead>();
        return screen;
    }

    private static SceneObject MakeFloor()
    {
        var floor = new SceneObject("floor");
        floor.Image("bg", "plate", 0, 0, 700, FloorHeight - 10);
        floor.Text("txt_chapter", "", -118, 86, 420, 21, align: Align.Left);
        floor.Text("txt_name", "", -118, 56, 420, 30, Ink.White, Align.Left);
        for (int i = 0; i < Rooms; i++)
        {
            bool isMasters = i == Rooms - 1;
            // The common rooms are centred at -262, -118 and 26, a step of 144 for a width of 136,
            // which leaves 8 between them. The third ends at 94 and the master's larger room
            // begins at 105.
            var (x, y, width, height) = isMasters ? (220, 3, 230, 198) : (-262 + i * 144, -34, 136, 124);
            var room = floor.Image($"room{i}", isMasters ? "night" : "card_dark", x, y, width, height).Object;
            room.Icon("icon", "", 0, isMasters ? 14 : 2, isMasters ? 168 : 110);
            // Only the last room gets a txt_name, so a stage with a master must fall on the last
            // room of its floor, or FillFloor would ask for a label that is not there.
            if (isMasters) room.Text("txt_name", "", 0, -74, width - 24, 23, Ink.Gold).OrTwoLines();
            room.Text("txt_stage", "", 36 - width / 2, height / 2 - 24, 48, 25, Ink.White, Align.Left);
            room.Icon("icon_lock", "icon_lock", width / 2 - 24, height / 2 - 26, 34);
            room.Icon("icon_won", "icon_checkstamp", width / 2 - 24, height / 2 - 24, 40);
            room.Image("select", "select", 0, 0, width + 12, height + 12).Object.Add(Liveliness.Pulsing(.98f, 1.02f, .5f));
            // MakeFloor is static and has no screen at hand, so the handler looks for it above the
            // button when pressed. FillFloor gives the button the Index that SetStage reads.
            room.Add(new Button()).OnClick(button => button.Object.GetComponentAbove<UIStage_Undead>()!.SetStage(button));
        }
        return floor;
    }
}
