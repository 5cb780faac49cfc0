/*
 * Fills a well with a scrolling grid of numbered emblem buttons and one selection frame. The flag
 * screens find the cells and the frame by path, so the names given here must match the lookups in
 * their Wake methods.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Flags;

/// <summary>Emblems in rows of six that scroll, with a frame for the chosen one.</summary>
internal static class FlagGrid
{
    private const int maxColumns = 6;
    private const float spacing = 110;

    public static void Build(SceneObject well, int count, float height)
    {
        // Six columns of 110 and 14 to spare make a view 674 wide.
        var content = well.Scroll("view", 0, 0, maxColumns * spacing + 14, height).Object.Part("content");
        for (int i = 0; i < count; i++)
        {
            var place = Layout.GridFrom(maxColumns, i, spacing, spacing);
            var flag = content.Image($"{i}", "well_light", place.X, place.Y - spacing / 2 - 6, spacing - 8, spacing - 8).Object;
            flag.Icon("icon", $"guild_flag{i}", 0, 0, spacing - 24);
            flag.Mark("icon_new", 36, 36, "icon_new", 34).Object.SetActive(false);
            // Index lets a shared click handler tell which emblem was touched.
            flag.Add(new Button { Index = i });
        }
        content.Image("select", "select", 0, 0, spacing, spacing);
    }
}
