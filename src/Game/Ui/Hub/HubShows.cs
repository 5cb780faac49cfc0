/*
 * Builds two templates whose motion starts as they are shown. The bread rises, fades and destroys
 * itself; the level-up show keeps its rays turning and does not end by itself. Their numbers start
 * empty and must be filled in after creation.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>Small things that appear over the town for a moment.</summary>
internal static class HubShows
{
    [Template("UI/ef_bread")]
    private static SceneObject Bread()
    {
        var bread = new SceneObject("ef_bread") { LocalPosition = new(0, 120, 0) };
        bread.Add<Panel>();
        bread.Text("num", "", 40, 0, 160, 64, Ink.White);
        bread.Icon("icon", "icon_bread", -50, 0, 110);
        bread.Add(new TweenPosition { From = new(0, 120, 0), To = new(0, 260, 0), Duration = 1, Ease = Ease.Out, PlaysOnShow = true });
        // Stays full for 0.6 seconds and fades for 0.4, ending together with the one-second rise,
        // so destroying it here cuts neither short.
        bread.Add(new TweenAlpha { From = 1, To = 0, Delay = .6f, Duration = .4f, PlaysOnShow = true }).Finished += _ => bread.Destroy();
        return bread;
    }

    [Template("UI/set_guildLvUp")]
    private static SceneObject LevelUp()
    {
        var show = Kit.Screen("set_guildLvUp");
        // Lies above the cinematic's panel at 60 and below the white flash at 100.
        show.GetComponent<Panel>()!.Depth = 70;
        var rays = show.Icon("rays", "pattern_rays", 0, 190, 760).Tint(Palette.Gold).Object;
        // One full turn ends at the angle where it began, so the loop shows no jump.
        rays.Add(new TweenRotation { To = new(0, 0, -360), Duration = 16, Repeat = Repeat.Loop, PlaysOnShow = true });
        var box = show.Node("box", 0, 190);
        box.Image("edge", "round", 0, -6, 292, 292).Tint(Palette.DeepPlum);
        box.Image("ring", "round", 0, 0, 276, 276).Tint(Palette.Gold);
        box.Image("disc", "round", 0, 0, 232, 232).Tint(Colour.Rgb(0xee5f4b));
        box.Text("txt", "hub_level", 0, 62, 180, 42, Ink.White);
        box.Text("num_level", "", 0, -18, 190, 116, Ink.White);
        box.Ribbon("title", "hub_levelUp_title", 0, -150, 420);
        box.Add(new TweenScale { From = new Vector3(.2f), Duration = .45f, Ease = Ease.OutBack, PlaysOnShow = true });
        return show;
    }
}
