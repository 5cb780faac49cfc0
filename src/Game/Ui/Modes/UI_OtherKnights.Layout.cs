/*
 * Builds the widgets of the duel screen and adds the UI_OtherKnights component last. The component
 * finds them by path, so the names here must match those in DrawHeader and Present.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Modes;

public sealed partial class UI_OtherKnights
{
    /// <summary>A header over the stage and a plate below each place, on the screen of duels.</summary>
    internal static void Build(SceneObject screen)
    {
        var header = screen.Image("set_info_enemy", "card_dark", 0, 356, 600, 76).Object;
        header.Text("txt_nobody", "pvp_nobody", 0, 1, 540, 28, Ink.Plain);
        // The leader's details share one node, so DrawHeader can swap them all for txt_nobody at
        // once.
        var leader = header.Node("leader");
        leader.Text("set_guildLV", "", -238, 1, 92, 27, Ink.Gold);
        leader.Text("txt_guildName", "", -54, 14, 260, 27, Ink.Plain, Align.Left);
        leader.Text("txt_clanName", "", -54, -15, 260, 20, new(Palette.Sand), Align.Left);
        leader.Icon("icon_knights", "knights", 104, 1, 44);
        leader.Text("num_point", "", 146, 1, 36, 27, Ink.Plain);
        leader.Icon("set_badge", "", 198, 1, 56);
        leader.Text("num_rank", "", 256, 1, 60, 27, Ink.Plain);

        var powers = screen.Node("set_cha_enemy");
        for (int i = 0; i < MAXUNIT; i++)
        {
            // Places 1 and 2 stand at x -4.1 and 4.1, yet their plates are at 230 and -230: the
            // camera films from z 13.4 back towards them, which swaps the sides.
            var plate = powers.Image($"{i}", "chip", i switch { 0 => 0, 1 => 230, _ => -230 }, -66, 176, 52).Object;
            plate.Icon("icon", "sword", -62, 0, 46);
            plate.Text("text", "", 20, 1, 112, 26, Ink.Plain);
            // Hidden until Present finds a body at the place.
            plate.SetActive(false);
        }
        screen.Add<UI_OtherKnights>();
    }
}
