/*
 * Fills one slot by swapping the names and texts of its widgets; Show and Clear both leave the
 * selection as it was, so the caller must reset that through IsSelected.
 */
namespace Drumroad.Game.Ui.Framework.Style;

/// <summary>Shows one thing, or that the place is free.</summary>
public sealed class ItemSlot : Component
{
    public required Sprite Frame { get; init; }
    public required Sprite Icon { get; init; }
    public required Sprite Stars { get; init; }
    public required Label Level { get; init; }
    public required Label Count { get; init; }
    public required SceneObject Selection { get; init; }

    public bool IsSelected { get => Selection.ActiveSelf; set => Selection.SetActive(value); }

    public void Show(string icon, int rarity, int level = 0, int stars = 0, int count = 0)
    {
        Frame.Name = Looks.Frame(rarity);
        Icon.Name = icon;
        Level.Text = level > 0 ? $"+{level}" : "";
        Count.Text = count > 0 ? count.Grouped() : "";
        Stars.Name = stars > 0 ? $"star_line_{stars}" : "";
        // The picture is as wide as its stars together: in a frame of 148, three stars take about
        // 75.5 by 25.2.
        float size = Frame.Width * .17f;
        (Stars.Width, Stars.Height) = (size * stars, size);
    }

    public void Clear()
    {
        Frame.Name = "frame_empty";
        Icon.Name = Stars.Name = Level.Text = Count.Text = "";
    }
}
