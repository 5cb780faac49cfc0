/*
 * Sells a new name through a screen of its own. SellName keeps the goods and opens that screen,
 * and ChangeNick later hands the typed name and the goods to Staples.Rename together.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Shop;

/// <summary>The penguin also sells name plates. They are paid for once the new name stands.</summary>
public sealed partial class UI_Shop_Material
{
    /// <summary>
    /// Bridges the time between the confirmed question and the click on bt_change. SellName sets it
    /// before the screen opens.
    /// </summary>
    private AssetShopData? nameGoods;

    /// <summary>
    /// A separate screen, not a part of the shop's window, so it is fetched through UI_Control. It
    /// must exist by the time this is read.
    /// </summary>
    private static SceneObject NameScreen => UI_Control.Instance.GetUIObj(eGUISetID.ChangeNick)!;

    public void OnStartChangeUI()
    {
        NameScreen.Part<TextInput>("window/inputBox").Text = "";
        NameScreen.Part<Button>("window/bt_change").OnClick(ChangeNick);
    }

    public void ChangeNick()
    {
        string name = NameScreen.Part<TextInput>("window/inputBox").Text.Trim();
        if (!Staples.IsName(name)) Dialogs.SimpleError("nickChange Guide");
        // On false the screen stays open and keeps the typed text.
        if (!Staples.Rename(name, nameGoods)) return;
        Dialogs.SimpleError("nickChange Confirm");
        UI_Control.Instance.CloseUI(eGUISetID.ChangeNick);
        hub?.RefreshGuildLevel();
    }

    private void SellName(AssetShopData goods)
    {
        nameGoods = goods;
        UI_Control.Instance.StartUI(eGUISetID.ChangeNick);
    }

    [Template("UI/set_changeNick")]
    private static SceneObject BuildNameScreen()
    {
        var screen = Kit.Screen("set_changeNick");
        screen.Dim();
        var window = screen.Window("window", "nick_title", 640, 420);
        window.Text("txt_info", "nickChange Guide", 0, 96, 560, 26, lines: 2);
        window.Input("inputBox", "nick_hint", 0, 4, 460, DEFINE.MAX_NICKNAME_LEN);
        window.Button("bt_change", "button_ok", 0, -118, 260, 96);
        return screen;
    }
}
