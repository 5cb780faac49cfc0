using Drumroad.Game.House.Strip;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Hub.Parts;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The screens that the top bar leads to, and the way back from any.</summary>
public abstract partial class StripHub
{
    private SceneObject bt_close = null!;
    private KeeperStand keeper = null!;
    private bool closeWanted;

    /// <summary>What a guide points at to lead back: the front screen's own close button, or the one here.</summary>
    internal SceneObject CloseButton => FrontClose() ?? bt_close;

    /// <summary>Whether a question is in front, which has its own way out.</summary>
    internal static bool IsAsking => UI_Control.Instance.FrontUI?.FindDeep("bt_no") is { IsActive: true };

    public void ShowCloseButton(bool on) => closeWanted = on;
    public void CloseScreens() => UI_Control.Instance.CloseAllUI();

    public void UIOn_Guild() => Open(eGUISetID.GuildlReward);
    public void UIOn_Flag() => Open(eGUISetID.Flag);
    public void UIOn_GachaShop() => Open(eGUISetID.GachaShop);

    public virtual void UIOn_Shop(int tab) => OpenShop(tab, -1);
    public void UIOn_Shop_Event() => UIOn_Shop(UI_Shop.EventTab);
    public void UIOn_Shop_Gold() => UIOn_Shop(UI_Shop.GoldTab);
    public void UIOn_Shop_Cash() => UIOn_Shop(UI_Shop.CashTab);
    /// <summary>Medals are won, not sold.</summary>
    public void UIOn_Shop_Coin() => Dialogs.SimpleError("Guide_GetMedal");

    /// <summary>The shop at the page of one product, named by its innate number.</summary>
    public static void OpenPackage(int product) => OpenShop(UI_Shop.EventTab, AssetManager.Instance.BillingItem.FindItem(product)._index);

    /// <summary>Back to the machine, once the screen that came from it has closed.</summary>
    public void UIOn_GachaShop_Delay()
    {
        if (!strip.IsCinemaOn()) StartRoutine(OpenMachine());
    }

    public void ShowNPC(bool on, int type) => keeper.Show(on, type);

    /// <summary>Slides the view of a knight aside, to make room for a popup.</summary>
    public void MoveCam_chaInfo(float value) => CameraShot.Slide(strip.cam_extra, value);

    /// <summary>Whoever came from the machine of surprises, by whatever way, also goes back there.</summary>
    protected static void OpenShop(int tab, int goods) => UI_Control.Instance.StartUI<UI_Shop>(eGUISetID.Shop, shop =>
    {
        shop.SelectTab_Init(tab, goods);
        if (UI_Control.Instance.IsOpenUI(eGUISetID.GachaShop)) shop.GachaOpenReady();
    });

    protected static void Open(eGUISetID id) => UI_Control.Instance.StartUI(id);

    private IEnumerator OpenMachine()
    {
        yield return null;
        if (UI_Control.Instance.GetOpenUICount() == 0) UIOn_GachaShop();
    }

    /// <summary>Most screens close by a button of their own; this one stands in for the rest.</summary>
    private void FindCloseButton()
    {
        bool isNeeded = closeWanted && UI_Control.Instance.GetOpenUICount() > 0 && FrontClose() is null && !IsAsking;
        if (bt_close.ActiveSelf != isNeeded) bt_close.SetActive(isNeeded);
    }

    private static SceneObject? FrontClose() => UI_Control.Instance.FrontUI?.FindDeep("bt_close") is { IsActive: true } own ? own : null;
}
