/*
 * Turns several of one item into one of the next grade, for potions from the rank popup and for
 * materials from the weapon popup. ShowMaterialUI keeps the material type and starts the list,
 * which OnStartMaterial connects and fills; a pressed grade or the potion button leads to
 * OpenPopCombine, which asks Recipe what goes in and what comes out. Combine hands the work to
 * GuildItemManager with Combined as the callback that redraws the popups. Whether a potion or a
 * material is meant is not stored: IsMedicine and IsMaterial read it from the popups that are open
 * at that moment.
 */
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Ui.Knight;

/// <summary>Five of a kind make a better one: from where something is missing, the player gets it made.</summary>
public sealed partial class InvenKnightEquip
{
    /// <summary>
    /// An item code is Material + PerGrade * grade + type: grade 3 of type 2 is 10001000 + 300 + 2
    /// = 10001302.
    /// </summary>
    private const int MaterialGrades = 6, Material = 10001000, PerGrade = 100;
    private static readonly Colour missing = Colour.Rgb(0, 102);

    /// <summary>
    /// The roots that Popup connected last. They can be null or dead, which ShowWindow puts up
    /// with.
    /// </summary>
    private SceneObject? pop_material, pop_combine;
    /// <summary>The material that was asked for, 1 to 4, and the grade that is to be combined.</summary>
    private int selectMaterialType = 1, combineMaterialGrade;

    /// <summary>
    /// The rank popup wins: with both popups open the recipe is for a potion, so the two properties
    /// cannot be true together.
    /// </summary>
    private static bool IsMedicine => UI_Control.Instance.IsOpenUI(eGUISetID.LevelGradeUp);
    private static bool IsMaterial => !IsMedicine && UI_Control.Instance.IsOpenUI(eGUISetID.UpgradeWeapon);

    /// <summary>All grades of the material that the pressed slot asks for.</summary>
    public void ShowMaterialUI(Button pressed)
    {
        selectMaterialType = (int)pressed.Index;
        UI_Control.Instance.StartUI(eGUISetID.Popup_Material);
    }

    public void OnStartMaterial()
    {
        ShowWindow(set_weaponUpgrade, false);
        Popup(eGUISetID.Popup_Material, ref pop_material, root =>
        {
            root.Part<Button>("window/bt_go").OnClick(WorkNow);
            // The loop starts at 1 because item0 shows grade 1, which has no lower grade to be
            // made from.
            for (int grade = 1; grade < MaterialGrades; grade++) root.Part<Button>($"window/grid/item{grade}").OnClick(OpenPopCombine);
        });
        RefreshMaterialUI();
    }

    public void OnCloseMaterial()
    {
        ShowWindow(set_weaponUpgrade, true);
        // Combining may have changed the stock while the list lay over the weapon popup, so that
        // popup is drawn again.
        RefreshWeaponUI();
    }

    /// <summary>One recipe: for the knight's potion, or for the pressed grade of a material.</summary>
    public void OpenPopCombine(Button pressed)
    {
        // The grade has to be stored before Recipe runs, which builds the material code from it.
        // For a potion the knight decides, not the button.
        if (IsMaterial) combineMaterialGrade = (int)pressed.Index;
        // Leaving here, before a popup starts or a window is hidden, keeps the screen as it was
        // when there is no recipe.
        if (Recipe() is null) return;
        UI_Control.Instance.StartUI(eGUISetID.Popup_Combine);
        ShowWindow(IsMedicine ? set_levelUp : pop_material, false);
        if (IsMedicine) wantedTilt = OverMiddle;
        Popup(eGUISetID.Popup_Combine, ref pop_combine, root =>
        {
            root.Part<Button>("window/bt_combine").OnClick(CombineConfirm);
            root.Part<Button>("window/bt_combine2").OnClick(CombineConfirm10);
            root.Part<Button>("window/bt_go").OnClick(WorkNow);
        });
        DrawRecipe();
    }

    public void CombineConfirm() => Combine(1);
    public void CombineConfirm10() => Combine(10);

    public void OnClosePopCombine()
    {
        // Both windows are switched on without asking which one was hidden; ShowWindow skips the
        // one that is missing.
        ShowWindow(set_levelUp, true);
        ShowWindow(pop_material, true);
        if (IsMedicine) wantedTilt = OverLow;
        if (!IsGuided(targetKnightPlayer) || !set_levelUp.IsAlive()) return;
        // The guided player is sent on to the rank-up if the potions suffice, otherwise back to
        // the potion button.
        bool isEnough = targetKnightPlayer!.HasMedicine;
        script_UI_House?.Mark_Tutorial(true, set_levelUp.Find(isEnough ? "window/bt_confirm" : "window/set_cost/bt_item"), default);
    }

    /// <summary>A popup gives way to the one that it has opened.</summary>
    private static void ShowWindow(SceneObject? popup, bool on)
    {
        if (popup.IsAlive()) popup.Part("window").SetActive(on);
    }

    private static void DrawGoButton(SceneObject window, int building)
    {
        window.Part<Sprite>("bt_go/icon").Name = $"houseicon{building}";
        window.Part<Label>("bt_go/text").Text = Localization.Get($"knight_go{building}");
    }

    private void RefreshMaterialUI()
    {
        var popup = pop_material!.Part("window");
        popup.Part<Label>("title/text").Text = Localization.Get($"knight_material{selectMaterialType}");
        DrawGoButton(popup, selectMaterialType);
        for (int i = 0; i < MaterialGrades; i++)
        {
            // The icon in item{i} has grade i + 1, while a press takes the button's Index as the
            // grade that goes in. With Index 1, item1 shows grade 2 and combines grade 1, so the
            // player presses what he wants to get.
            int code = Material + PerGrade * (i + 1) + selectMaterialType;
            popup.Part<Sprite>($"grid/item{i}/icon").Name = SpriteOf(code);
            popup.Part<Label>($"grid/item{i}/num_count").Text = Owned(code).Grouped();
        }
    }

    /// <summary>What goes in and what comes out, by the growth popup that is open.</summary>
    private (AssetItemData From, AssetItemData To)? Recipe()
    {
        var items = AssetManager.Instance.ItemList;
        int code = 0;
        if (IsMedicine && targetKnightPlayer is { } knight) code = knight.SmallMedicine;
        else if (IsMaterial) code = Material + PerGrade * combineMaterialGrade + selectMaterialType;
        // Null if the code has no item or if no item of the same life type is one grade higher;
        // the top grade therefore has no recipe.
        return items.FindCode(code) is { } from && items.FindGradeAndLifeType(from._grade + 1, from._lifeType) is { } to ? (from, to) : null;
    }

    private void DrawRecipe()
    {
        if (Recipe() is not var (from, to)) return;
        var popup = pop_combine!.Part("window");
        int owned = Owned(from._code);
        // With 3 owned, item0 to item2 are white and the others take the dark tint.
        for (int i = 0; i < BALANCE.ItemCombineCount; i++)
        {
            var icon = popup.Part<Sprite>($"img_item_from/item{i}");
            (icon.Name, icon.Colour) = (from._sprName, i < owned ? Colour.White : missing);
        }
        string count = owned < BALANCE.ItemCombineCount ? $"[c][d8402f]{owned.Grouped()}[-][/c]" : owned.Grouped();
        popup.Part<Label>("img_item_from/txt_count").Text = $"{count} / {BALANCE.ItemCombineCount}";
        popup.Part<Label>("img_item_from/txt_name").Text = GuildItemManager.GetItemName(from._code);
        popup.Part<Sprite>("img_item_to").Name = to._sprName;
        popup.Part<Label>("img_item_to/num_count").Text = Owned(to._code).Grouped();
        DrawStars(popup.Part<Sprite>("img_item_to/spr_star"), IsMaterial ? to._grade : 0);
        popup.Part<Label>("txt_title").Text = Localization.Get("Combine", GuildItemManager.GetItemName(to._code));
        DrawGoButton(popup, IsMedicine ? PotionBuilding : selectMaterialType);
        popup.Part<Label>("bt_combine/num_cost").Text = BALANCE.CostCombine(from._grade).Grouped();
        popup.Part<Label>("bt_combine2/num_cost").Text = (BALANCE.CostCombine(from._grade) * 10).Grouped();
        if (!IsMedicine || !IsGuided(targetKnightPlayer)) return;
        // The lesson points to the next useful step: close if the better potion is there, go to
        // work if too little is owned, otherwise combine.
        string next = Owned(to._code) > 0 ? "bt_close" : owned < BALANCE.ItemCombineCount ? "bt_go" : "bt_combine";
        script_UI_House?.Mark_Tutorial(true, popup.Find(next), default);
    }

    private void Combine(int count)
    {
        // Nothing is drawn here. The new numbers appear when GuildItemManager calls Combined.
        if (Recipe() is var (from, _)) GuildItemManager.Instance.CombineItem(GuildItemManager.Instance.GetItem(from._code), count, Combined);
    }

    private void Combined()
    {
        if (IsMedicine)
        {
            // This redraws the rank popup behind, but also sets wantedTilt to OverLow and may move
            // the tutorial mark. Hence the tilt is set back after it, and DrawRecipe comes last to
            // put the mark on the combine popup.
            OnOpenLevelGradeUpUI();
            wantedTilt = OverMiddle;
            RefreshIcons();
        }
        else RefreshMaterialUI();
        DrawRecipe();
        Pop(pop_combine!.Part("window/img_item_to"));
    }
}
