/*
 * Draws one reward as a frame with a picture, a grade mark and a count. Build creates the parts
 * with empty names and texts, and Show fills them from the reward's type, code and amount; it can
 * be called again to show another reward on the same tile.
 */
using System.Globalization;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Daily;

/// <summary>A reward to look forward to: its picture on the frame of its grade, and how many.</summary>
internal sealed class RewardTile : Component
{
    private static readonly Colour faint = Colour.White.Fade(.4f);

    private Sprite frame = null!, icon = null!, grade = null!;
    private Label count = null!;

    public static RewardTile Build(SceneObject parent, string name, float x, float y, float size = 96)
    {
        // The other parts hang on the frame and are measured by its size: at 96 the picture is
        // about 71 wide and the grade mark about 31, in the upper left corner.
        var frame = parent.Image(name, Looks.Frame(1), x, y, size, size);
        var tile = new RewardTile { frame = frame };
        tile.icon = frame.Object.Icon("icon", "", 0, 3, size * .74f);
        tile.grade = frame.Object.Icon("icon_grade", "", -size * .36f, size * .34f, size * .32f);
        tile.count = frame.Object.Text("num_count", "", size * .02f, -size * .33f, size * .9f, size * .24f, Ink.White, Align.Right);
        return frame.Object.Add(tile);
    }

    /// <summary>An amount of 0 stays a faint promise.</summary>
    public void Show(int type, int code, long amount)
    {
        int rarity = RewardManager.GetGrade(type, code);
        frame.Name = Looks.Frame(rarity);
        icon.Name = RewardManager.GetIconName_Big(type, code);
        grade.Name = rarity > 0 ? $"star_circle_{rarity}" : "";
        // The invariant culture writes 1500 as 1,500 whatever the system's language.
        count.Text = amount > 0 ? amount.ToString("N0", CultureInfo.InvariantCulture) : "";
        frame.Colour = icon.Colour = grade.Colour = amount > 0 ? Colour.White : faint;
    }
}
