/*
 * Builds the menu of game modes into the hub it is given. It has two pages on the same spot: set1
 * with three wide buttons, and set2 with a way back and six narrow ones. Face makes each mode
 * button, and Gauge adds a count of runs where one is named. UI_GameMode is added last, when the
 * parts exist.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

public sealed partial class UI_GameMode
{
    private const float Height = 116;

    internal static void Build(SceneObject hub)
    {
        var menu = hub.Node("set_selectGameMode", 0, -577).Pin(0, -1);
        menu.Add<Panel>();

        var set1 = menu.Node("set1");
        Face(set1, "bt_mission", "calendar", "mode_more", -286, 188, Tone.Blue);
        var explore = Face(set1, "bt_explore", "gamemode3", "mode_explore", 0, 366, Tone.Green, 44);
        // This button is wide enough for icon and caption side by side, so both leave the stacked
        // places that Face gave them.
        explore.Part("icon").LocalPosition = new(-116, 8, 0);
        explore.Part("text").LocalPosition = new(46, 4, 0);
        var pvp = Face(set1, "bt_pvp", "gamemode_pvp", "mode_pvp", 286, 188, Tone.Orange);
        pvp.Part("icon").LocalPosition = new(-46, 16, 0);
        // Laid out by hand instead of through Gauge, because it needs a second line for the time.
        var hearts = pvp.Node("gauge_pvp", 40, 18);
        hearts.Text("num_amount", "", 0, 14, 84, 27, Ink.White);
        hearts.Text("num_time", "", 0, -12, 84, 19, Ink.Gold);

        var set2 = menu.Node("set2");
        set2.RoundButton("bt_back", "back", -356, 0, Tone.Violet, 72);
        (string Name, string Icon, string Text, string Gauge, Tone Tone)[] more =
        [
            ("bt_quest", "quest", "mode_quest", "gauge_quest", Tone.Blue),
            ("bt_weekly", "gamemode_weekly", "mode_weekly", "gauge_weekly", Tone.Green),
            ("bt_defense", "gamemode_defense", "mode_defense", "gauge_defense", Tone.Orange),
            ("bt_undead", "gamemode_undead", "mode_undead", "gauge_undead", Tone.Violet),
            ("bt_arena", "trophy", "mode_arena", "", Tone.Orange),
            ("bt_raid", "icon_clanraid", "mode_raid", "gauge_arena", Tone.Red),
        ];
        // An empty gauge name, as for bt_arena, means no count. The gauge called gauge_arena
        // belongs to bt_raid, so go by this table when looking one up.
        for (int i = 0; i < more.Length; i++)
        {
            // A step of 117 with a width of 113 leaves 4 between neighbours; the last of the six
            // stands at 333.
            var button = Face(set2, more[i].Name, more[i].Icon, more[i].Text, -252 + i * 117, 113, more[i].Tone, 21);
            if (more[i].Gauge != "") Gauge(button, more[i].Gauge);
        }
        menu.Add<UI_GameMode>();
    }

    private static SceneObject Face(SceneObject page, string name, string icon, string text, float x, float width, Tone tone, float size = 23)
    {
        var button = page.Node(name, x, 0);
        button.Image("bg", Looks.Button(tone), 0, 0, width, Height);
        button.Icon("icon", icon, 0, 18, 72);
        button.Text("text", text, 0, -32, width - 14, size, Ink.On(tone));
        button.Icon("icon_lock", "icon_lock", width / 2 - 26, 34, 46);
        // The hit area has the size of the background, so the whole face takes clicks.
        button.Add(new HitArea { Size = new(width, Height) });
        button.Add(new Button());
        return button;
    }

    /// <summary>The runs that are left stand beside the icon.</summary>
    private static void Gauge(SceneObject button, string name)
    {
        // Needs the icon that Face made, so it runs after it. The icon shrinks from 72 to 58 and
        // moves left to free the space for the number.
        var icon = button.Part<Sprite>("icon");
        (icon.Width, icon.Height) = (58, 58);
        icon.Object.LocalPosition = new(-20, 16, 0);
        button.Node(name, 29, 14).Text("num_amount", "", 0, 0, 46, 22, Ink.White);
    }
}
