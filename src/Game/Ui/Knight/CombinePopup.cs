/*
 * Shows a recipe and carries it out. SetRecipe only stores the ingredient; the drawing is left to
 * Enabled or a later Draw. Both confirm buttons lead to Combine, which hands the work to
 * GuildItemManager along with Combined, and that callback redraws the opener, the icons and this
 * popup.
 */
namespace Drumroad.Game.Ui.Knight;

/// <summary>One recipe: five of a kind make a better one. It opens from where something is missing.</summary>
public sealed partial class CombinePopup : KnightPopup
{
    private static readonly Colour missing = Colour.Rgb(0, 102);

    /// <summary>
    /// Null until SetRecipe finds an item; Draw and Combine then do nothing.
    /// </summary>
    private AssetItemData? from;

    protected override void Wake()
    {
        Object.Part<Button>("window/bt_combine").OnClick(CombineConfirm);
        Object.Part<Button>("window/bt_combine2").OnClick(CombineConfirm10);
        Object.Part<Button>("window/bt_go").OnClick(() => Screen.WorkNow(Building));
    }

    protected override void Enabled() => Draw();

    private bool IsMedicine => from?._type == defGuildItemType.Medicine;
    /// <summary>Where the ingredient is made.</summary>
    private int Building => IsMedicine ? defBuildID.Cooking : from?._lifeType ?? 0;

    /// <param name="item">The ingredient.</param>
    public void SetRecipe(int item) => from = AssetManager.Instance.ItemList.FindCode(item);

    public void OnClosePopCombine() => GiveBack();

    public void CombineConfirm() => Combine(1);
    public void CombineConfirm10() => Combine(10);

    public override void Draw()
    {
        // The result is the item one grade higher with the same life type. If there is none, the
        // popup keeps what it showed before.
        if (from is null || AssetManager.Instance.ItemList.FindGradeAndLifeType(from._grade + 1, from._lifeType) is not { } to) return;
        int owned = Stock.Owned(from._code);
        for (int i = 0; i < BALANCE.ItemCombineCount; i++)
        {
            // With 3 owned, item0 to item2 are white and the rest take the missing colour.
            var icon = Window.Part<Sprite>($"img_item_from/item{i}");
            (icon.Name, icon.Colour) = (from._sprName, i < owned ? Colour.White : missing);
        }
        string count = owned < BALANCE.ItemCombineCount ? $"[c][d8402f]{owned.Grouped()}[-][/c]" : owned.Grouped();
        Window.Part<Label>("img_item_from/txt_count").Text = $"{count} / {BALANCE.ItemCombineCount}";
        Window.Part<Label>("img_item_from/txt_name").Text = GuildItemManager.GetItemName(from._code);
        Window.Part<Sprite>("img_item_to").Name = to._sprName;
        Window.Part<Label>("img_item_to/num_count").Text = Stock.Owned(to._code).Grouped();
        DrawStars(Window.Part<Sprite>("img_item_to/spr_star"), IsMedicine ? 0 : to._grade);
        Window.Part<Label>("txt_title").Text = Localization.Get("Combine", GuildItemManager.GetItemName(to._code));
        DrawGoButton(Building);
        Window.Part<Label>("bt_combine/num_cost").Text = BALANCE.CostCombine(from._grade).Grouped();
        // The factor has to match the count in CombineConfirm10.
        Window.Part<Label>("bt_combine2/num_cost").Text = (BALANCE.CostCombine(from._grade) * 10).Grouped();
        // The order decides where the lesson points: to the close button once a result is owned,
        // even if more could be made, then to the building if ingredients are short, and otherwise
        // to combining.
        if (IsMedicine && GrowthLessons.IsOnRank(Knight))
            Screen.Point(Window.Part(Stock.Owned(to._code) > 0 ? "bt_close" : owned < BALANCE.ItemCombineCount ? "bt_go" : "bt_combine"));
    }

    private void Combine(int count)
    {
        // Nothing is redrawn here; that waits until the manager calls Combined.
        if (from is not null) GuildItemManager.Instance.CombineItem(GuildItemManager.Instance.GetItem(from._code), count, Combined);
    }

    private void Combined()
    {
        RedrawOpener();
        Screen.RefreshIcons();
        Draw();
        InvenKnightEquip.Pop(Window.Part("img_item_to"));
    }
}
