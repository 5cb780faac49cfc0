/*
 * Draws one reward as a framed picture with grade and amount, for use in lists and calendars.
 * Build makes the parts and puts the component on the frame's own object, so callers find the tile
 * under the name they gave. Show and ShowKnight can then be called again and again: both go
 * through Draw and leave behind the sentence that a click may tell.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Rewards;

/// <summary>A reward to look forward to: its picture on the frame of its grade, and how many.</summary>
internal sealed class RewardTile : Component
{
    private static readonly Colour faint = Colour.White.Fade(.4f);

    private Sprite frame = null!, icon = null!, grade = null!;
    private Label count = null!;
    /// <summary>
    /// Read at the moment of the click, so TellOnClick may be called before Show and still tells
    /// about the reward shown last.
    /// </summary>
    private string description = "";

    public static RewardTile Build(SceneObject parent, string name, float x, float y, float size = 96)
    {
        var frame = parent.Image(name, Looks.Frame(1), x, y, size, size);
        var tile = new RewardTile { frame = frame };
        // All inner measures are shares of the size, so a tile scales as a whole: at 96 the icon
        // is about 71 wide.
        tile.icon = frame.Object.Icon("icon", "", 0, 3, size * .74f);
        tile.grade = frame.Object.Icon("icon_grade", "", -size * .36f, size * .35f, size * .38f);
        tile.count = frame.Object.Text("num_count", "", size * .02f, -size * .33f, size * .9f, size * .24f, Ink.White, Align.Right);
        return frame.Object.Add(tile);
    }

    /// <summary>Lets a click on it say what it is.</summary>
    public void TellOnClick() =>
        Object.Add(new Button()).OnClick(() => Dialogs.CommonPopup(eCommonPopupType.TOAST_SHORT, description));

    /// <summary>An amount of 0 stays a faint promise.</summary>
    public void Show(int type, int code, long amount)
    {
        // Must come first: the description below takes the amount from count.Text, which Draw has
        // just written. For an amount of 0 that text is empty, and the name stands alone.
        Draw(RewardManager.GetIconName_Big(type, code), RewardManager.GetGrade(type, code), amount);
        description = amount > 0 ? Localization.Get("reward_item", RewardManager.GetName(type, code), count.Text) : RewardManager.GetName(type, code);
    }

    public void ShowKnight(int job)
    {
        // Rarity 0 leaves the grade mark empty, and the amount of 1 keeps the picture in full
        // colour.
        Draw($"cha_thumbnail{job}", 0, 1);
        description = Localization.Get("shop_knightJoins", Localization.Get($"knight_name_{job}"));
    }

    /// <summary>
    /// Sets each part on every call, so nothing of an earlier reward stays when a tile is used
    /// again.
    /// </summary>
    private void Draw(string picture, int rarity, long amount)
    {
        frame.Name = Looks.Frame(rarity);
        icon.Name = picture;
        grade.Name = rarity > 0 ? $"star_circle_{rarity}" : "";
        count.Text = amount > 0 ? amount.Grouped() : "";
        frame.Colour = icon.Colour = grade.Colour = amount > 0 ? Colour.White : faint;
    }
}
