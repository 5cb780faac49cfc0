using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Knight;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>
/// The one popup for the details of a thing. It knows nothing of things: open it, which empties it, and set what it is to show.
/// To show a change, do the same again.
/// </summary>
public sealed partial class UI_PopupDetail : Component
{
    public const int MostAbilities = 5;
    /// <summary>Where it stands beside a knight, above the bag.</summary>
    public static readonly Vector3 BesideKnight = new(146, -70, 0);
    public const int Width = 480, Height = 376;

    private const float WorkSeconds = .45f;

    private long uid;
    private int count_ability;

    /// <summary>Its lower edge stays where this place and the size put it; what needs more room grows upward.</summary>
    public void SetPos(Vector3 position) => place = position;

    public void SetSize(int x, int y) => size = new(x, y);

    public void SetTitle(bool active, string text) => Write(title, active, text);

    /// <summary>The name of a piece of equipment, and below it its rarity.</summary>
    public void SetTitle(AssetEquipData row)
    {
        SetTitle(true, Localization.Get("equipName_" + row._resName));
        Write(txt_rarity, true, Localization.Get($"item_Rarity{row._rarity}"));
        txt_rarity.Colour = Palette.Rarity(row._rarity).Dark;
    }

    public void SetInfo(bool active, string text) => Write(info, active, text);
    /// <summary>A line below the abilities.</summary>
    public void SetError(bool active, string text) => Write(error, active, text);

    /// <summary>The piece that the lock button locks.</summary>
    public void SetEquipItemUID(long id) => uid = id;

    /// <param name="grade">Shown as stars.</param>
    /// <param name="upgrade">Shown from 1 on.</param>
    public void SetIconImg(bool active, string iconName, int grade, int upgrade, int rarity)
    {
        icon.Object.SetActive(active);
        icon.Show(iconName, rarity, upgrade, grade);
    }

    /// <summary>Who wears it. A press on the picture leads there.</summary>
    public void SetPortrait(KnightPlayer knight)
    {
        portrait.Object.SetActive(true);
        portrait.Show(knight);
    }

    /// <summary>Sets the lines from 0 on, one after the other. False beyond the last.</summary>
    public bool SetAbilityText(int index, bool active, string text)
    {
        if (index >= abilityLines.Length) return false;
        count_ability++;
        for (int i = 0; i < abilityLines.Length; i++) abilityLines[i].Object.LocalPosition = new(0, AbilityLine / 2 * (count_ability - 1) - AbilityLine * i, 0);
        Write(abilityLines[index], active, text);
        return true;
    }

    public void SetEquipBtn(bool active, bool clickable, Action? action)
    {
        equipButton.Show(active, action);
        equipButton.IsUsable = clickable;
    }

    public void SetUnEquipBtn(bool active, Action? action) => unEquipButton.Show(active, action);
    public void SetSellBtn(bool active, Action? action) => sellButton.Show(active, action);
    public void SetExtractionBtn(bool active, Action? action) => extractionButton.Show(active, action);

    /// <param name="iconName">What it yields.</param>
    public void SetDissolveBtn(bool active, string iconName, Action? action)
    {
        dissolveButton.Show(active, action);
        dissolveButton.SetPrice("", iconName);
    }

    /// <param name="cost">Of one; the other button makes ten.</param>
    public void SetCombineBtn(bool active, Action? action1, Action? action10, int cost)
    {
        combineButton.Show(active, action1);
        combineButton.SetPrice(cost.Grouped(), "icon_coin");
        combine10Button.Show(active, action10);
        combine10Button.SetPrice((10 * cost).Grouped(), "icon_coin");
    }

    public void SetComposeBtn(bool active, bool transcend, Action? action)
    {
        composeButton.Show(active, action);
        if (active) composeButton.Text = Localization.Get(transcend ? "transcending" : "Compose");
    }

    public void SetUpgradeBtn(bool active, Action? action, string num, Colour colour, string iconName) =>
        ShowPriced(upgradeButton, active, action, num, colour, iconName);

    public void SetPolishingBtn(bool active, Action? action, string num, Colour colour, string iconName) =>
        ShowPriced(polishingButton, active, action, num, colour, iconName);

    public void SetLockBtn(bool active, bool on)
    {
        lockButton.SetActive(active);
        if (active) ShowLocked(on);
    }

    public void SetVisibleBtn(bool active, bool on)
    {
        visibleButton.SetActive(active);
        if (active) visibleButton.Part<Sprite>("icon").Name = on ? "icon_eye_open" : "icon_eye_close";
    }

    public void SetShopBtn(bool active) => shopButton.Show(active, ToShop);
    public void SetBookBtn(bool active) => bookButton.Show(active, ToBook);

    public SceneObject GetEquipBtn() => equipButton.Object;
    public SceneObject GetUpgradeBtn() => upgradeButton.Object;

    /// <summary>The piece trembles under the hammer, and then the deal is done.</summary>
    public static void Work(Action deal)
    {
        if (UI_Control.Instance.GetUIObj(eGUISetID.Popup_Detail)?.GetComponent<UI_PopupDetail>() is { IsShown: true } popup)
            popup.forge.Run(WorkSeconds, popup.icon.Object.LocalPosition, deal, popup.icon.Object);
        else deal();
    }

    public void LockToggle()
    {
        ShowLocked(InvenManager.Instance.Lock(uid));
        UI_Control.Instance.OpenScreen<InvenEquip>(eGUISetID.InvenEquip)?.ShowItem();
        UI_Control.Instance.OpenScreen<InvenGuildItem>(eGUISetID.InvenGuildItem)?.Redraw();
    }

    public void VisibleToggle() => UI_Control.Instance.OpenScreen<InvenKnightEquip>(eGUISetID.KnightInfo)?.SetCostumeVisible();
    public void SearchTargetKnight() => UI_Control.Instance.OpenScreen<InvenEquip>(eGUISetID.InvenEquip)?.SelectEquipKnight();
    public void ToShop() => UI_Control.Instance.StartUI(eGUISetID.GachaShop);
    public void ToBook() => UI_Control.Instance.StartUI(eGUISetID.Book);

    /// <summary>Empties it, at every opening.</summary>
    public void OnOpenPopupUI()
    {
        foreach (var label in abilityLines.Append(title).Append(txt_rarity).Append(info).Append(error)) label.Object.SetActive(false);
        foreach (var button in buttons) button.Object.SetActive(false);
        foreach (var part in new[] { icon.Object, portrait.Object, lockButton, visibleButton }) part.SetActive(false);
        count_ability = 0;
        isFilled = true;
    }

    /// <summary>The screen that it stood before hears of it: the bag rather than the knight's screen behind.</summary>
    public void OnClosePopupUI()
    {
        var screens = UI_Control.Instance;
        if (screens.OpenScreen<InvenEquip>(eGUISetID.InvenEquip) is { } bag)
        {
            bag.ResetSetTxtTotalAbility();
            bag.ClosePopupUI();
        }
        else if (screens.OpenScreen<InvenKnightEquip>(eGUISetID.KnightInfo) is { } knight) knight.ClosePopupUI();
        else screens.OpenScreen<InvenGuildItem>(eGUISetID.InvenGuildItem)?.ClosePopupUI();
    }

    private static void Write(Label label, bool active, string text)
    {
        label.Object.SetActive(active);
        label.Text = text;
    }

    private static void ShowPriced(DetailButton button, bool active, Action? action, string num, Colour colour, string iconName)
    {
        button.Show(active, action);
        button.SetPrice(num, iconName, colour);
    }

    private void ShowLocked(bool on) => lockButton.Part<Sprite>("icon").Colour = Colour.White.Fade(on ? 1 : .3f);
}
