/*
 * Lays out the undead stage screen, registered as the template UI/set_undead. Build puts together
 * the window, a list of floors, the info card, the start buttons and the lock notice, and adds the
 * screen's component last, when its children exist. The list is given MakeFloor to make its rows;
 * a row holds Rooms rooms, whose pictures and numbers start empty. A press on a room goes up the
 * tree to the screen and ends in SetStage.
 */
using Drumroad.Engine.Animation;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.Ui.Daily;

public sealed partial class UIStage_Undead
{
    private const float FloorHeight = 212;
    private static readonly Colour wall = Colour.Rgb(0xb9a6d8);

    [Template("UI/set_undead")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_undead");
        var window = screen.Window("window", "mode_undead", 770, 1076, 0, -92);
        window.Image("set_stage", "card_dark", 0, 124, 736, 700).Object.List("view", 0, 0, 716, 676, FloorHeight, MakeFloor);
        UIStage_Explore.Info(window.Card("set_stageInfo", 0, -294, 744, 118));

        var start = window.Node("set_stageStart", 0, -442);
        var loop = start.WordButton("bt_loopPlay", "retry", "button_repeat", -250, 0, Tone.Blue, 112).Object;
        loop.Icon("on", "icon_check", 38, 32, 52);
        var go = start.Button("bt_stageStart", "undead_go", 60, 0, 440, 122).Object;
        go.Part("text").LocalPosition = new(0, 22, 0);
        go.Text("num_amount", "", 0, -24, 200, 26, Ink.White);

        // The notice lies at the same place as set_stageStart, (0, -442), so the two can only be
        // shown in turn.
        var locked = window.Image("set_stageInfo_lock", "card_dark", 0, -442, 600, 110).Object;
        locked.Icon("icon", "icon_lock", -238, 0, 70);
        locked.Text("text", "undead_locked", 40, 0, 440, 28, Ink.Plain, lines: 2);
        screen.Add<UIStage_Undead>();
        return screen;
    }

    private static SceneObject MakeFloor()
    {
        var floor = new SceneObject("floor");
        // Ten less than the row's height leaves a gap between one floor and the next.
        floor.Image("bg", "panel", 0, 0, 700, FloorHeight - 10).Tint(wall);
        floor.Text("txt_chapter", "", -184, 78, 300, 24, Ink.White, Align.Left);
        for (int i = 0; i < Rooms; i++)
        {
            var room = floor.Image($"room{i}", "card_dark", Layout.Row(Rooms, i, 168).X, -16, 154, 146).Object;
            room.Icon("icon", "", 0, 8, i == Rooms - 1 ? 126 : 104);
            room.Text("txt_stage", "", 44, -50, 60, 28, Ink.White, Align.Right);
            room.Icon("icon_lock", "icon_lock", 0, 2, 58);
            room.Icon("icon_won", "icon_check", -50, -46, 44);
            // The frame stands out by 6 on each side of a room of 154 by 146, and so stays within
            // the gap of 14 that a step of 168 leaves between rooms.
            room.Image("select", "select", 0, 0, 166, 158).Object
                .Add(new TweenScale { From = new(.98f), To = new(1.02f), Duration = .5f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true });
            // The screen is looked up at the press, because the floor has no parent yet while it
            // is being made.
            room.Add(new Button()).OnClick(button => button.Object.GetComponentAbove<UIStage_Undead>()!.SetStage(button));
        }
        return floor;
    }
}
