/*
 * Builds the objects of the chapter screen: the map, its two corner rewards, the stage card and
 * the start buttons. The other halves of the class find these by path, so a changed name or parent
 * here has to be changed there as well. Texts made empty are filled when the screen draws itself.
 * Several parts share one place on purpose, and the drawing code shows the one that fits the
 * state.
 */
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub.Parts;

namespace Drumroad.Game.Ui.Modes;

public sealed partial class UIStage_Explore
{
    private const float WindowHeight = 1076, MapY = 150;

    [Template("UI/set_Stage_Explore")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_Stage_Explore");
        var window = screen.Window("window", "", 788, WindowHeight, 0, -92);
        var frame = window.Image("frame", "card_dark", 0, MapY, RoadMap.Width + 14, RoadMap.Height + 14).Object;
        RoadMap.Build(frame);
        Rewards(frame);

        window.Ribbon("txt_chapter", "", 0, WindowHeight / 2 - 6, 320);
        // There is just an arrow to the right, so the icon is mirrored with a scale of -1 to point
        // left.
        window.RoundButton("bt_prev", "arrow_right", -234, WindowHeight / 2 - 10, Tone.Violet, 72).Object.Part("icon").LocalScale = new(-1, 1, 1);
        window.RoundButton("bt_next", "arrow_right", 234, WindowHeight / 2 - 10, Tone.Violet, 72);
        window.WordButton("bt_world", "map", "world_title", -346, WindowHeight / 2 - 22);

        Info(window.Card("set_stageInfo", 0, -246, 744, 118));
        BoostBar.Build(window, 0, -356);
        Start(window);
        // Comes after all parts, because Wake searches for them by path.
        screen.Add<UIStage_Explore>();
        return screen;
    }

    private static void Rewards(SceneObject frame)
    {
        // Both rewards sit 44 under the map's upper edge, measured from its centre.
        float top = RoadMap.Height / 2 - 44;
        var star = frame.Image("set_starReward", "toast", -RoadMap.Width / 2 + 92, top, 172, 74).Object;
        star.Icon("star", "clanbox1", -46, 2, 68).Object.Add(Sway());
        star.Text("txt_countStar", "", 34, 0, 84, 27, Ink.Gold);
        // Lies nearly on top of txt_countStar: once the stars are paid, DrawRewards hides the
        // count and shows this.
        star.Icon("txt_clear", "icon_check", 36, 0, 48);
        star.Add(new Button());

        var repeat = frame.Image("set_repeatClear", "toast", RoadMap.Width / 2 - 112, top, 212, 74).Object;
        repeat.Gauge("gauge", -32, 0, 122, 30, Palette.Gold, 0);
        repeat.Icon("bt_reward", "gift", 66, 2, 62).Object.Add(Sway());
        repeat.Add(new Button());
    }

    /// <summary>
    /// Does not start with the screen, since Beckon decides whether a reward sways.
    /// </summary>
    private static TweenRotation Sway() => Liveliness.Swaying(10, .28f, playsOnShow: false);

    /// <summary>
    /// Makes the card that DrawStage fills. The two belong together: names under the card must stay
    /// the same in both.
    /// </summary>
    internal static void Info(SceneObject card)
    {
        card.Text("txt_name", "", -186, 26, 330, 30, align: Align.Left);
        var power = card.Node("requireAtkLevel", -186, -24);
        power.Icon("icon", "sword", -150, 0, 40);
        power.Text("num", "", -70, 0, 104, 27, align: Align.Left);
        power.Text("current", "", 74, 0, 180, 22, Ink.Soft, Align.Left);
        var enemies = card.Node("enemies", 136, 0);
        // Four places for two maps with two monsters each. The icons are named 0 to 3, the numbers
        // under which DrawStage writes them, from left to right.
        for (int i = 0; i < 4; i++)
        {
            enemies.Image("well" + i, "well_light", Layout.Row(4, i, 72).X, 0, 68, 80);
            enemies.Icon($"{i}", "", Layout.Row(4, i, 72).X, 2, 66);
        }
        card.RoundButton("bt_reward", "gift", 324, 0, Tone.Orange, 76);
    }

    private static void Start(SceneObject window)
    {
        var start = window.Node("set_stageStart", 0, -462);
        var go = start.Button("bt_stageStart", "explore_go", 0, 0, 360, 122);
        go.Object.Part("text").LocalPosition = new(-44, 6, 0);
        go.Object.Part<Label>("text").Size = 50;
        go.Object.Icon("icon", "icon_bread", 78, 8, 62);
        go.Object.Text("num_amount", "", 130, 6, 56, 38, Ink.White);
        var loop = SideButton(start, "bt_loop", "explore_repeat", -276, 0, Tone.Blue);
        loop.Icon("icon", "film", 0, 20, 54);

        // A child of the window and not of set_stageStart, so hiding that node does not hide it;
        // DrawStart switches it separately.
        var clear = SideButton(window, "bt_directClear", "explore_clear", 276, -462, Tone.Orange);
        clear.Icon("icon", "clearCoupon", -20, 20, 54);
        clear.Text("num_count", "", 34, 20, 56, 28, Ink.White);

        // Takes the same place as the start buttons. DrawStart shows either this or
        // set_stageStart, never both.
        var locked = window.Image("set_stageInfo_lock", "card_dark", 0, -462, 560, 104).Object;
        locked.Icon("icon", "icon_lock", -220, 0, 66);
        locked.Text("text", "explore_locked", 36, 0, 420, 28, Ink.Plain, lines: 2);
    }

    /// <summary>Its words leave room for a sign above them.</summary>
    private static SceneObject SideButton(SceneObject parent, string name, string text, float x, float y, Tone tone)
    {
        var button = parent.Button(name, text, x, y, 164, 110, tone).Object;
        var words = button.Part<Label>("text");
        (words.Object.LocalPosition, words.Width, words.Size) = (new(0, -22, 0), 146, 24);
        Ink.On(tone).Write(words);
        return button;
    }
}
