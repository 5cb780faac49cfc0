/*
 * Offers the three bundles, with a tab for each and a presenter on a stage. OnStartUI works out
 * which tabs the guild level opens, puts the presenter before the camera and calls SetTab. SetTab
 * stores curTabIndex and calls ShowUI, which draws everything that depends on the bundle; a
 * purchase calls ShowUI again. levels, moods, tabs and the bundles share one index. OnCloseUI
 * undoes what OnStartUI did to the showcase.
 */
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Rewards;

namespace Drumroad.Game.Ui.Shop;

/// <summary>Three bundles for players who have just reached levels 15, 20 and 30. Somebody holds them up.</summary>
public sealed class UI_Shop_New : OfferScreen
{
    private const int Lines = 5, Presenter = 6;
    /// <summary>
    /// Must rise from left to right: OnStartUI takes the last level reached and opens every tab up
    /// to it.
    /// </summary>
    private static readonly int[] levels = [DEFINE.NEW_PACKAGE_LEVEL1, DEFINE.NEW_PACKAGE_LEVEL2, DEFINE.NEW_PACKAGE_LEVEL3];
    private static readonly (Colour Back, Colour Ink)[] moods =
    [
        (Colour.Rgb(0xc6dd8c), Colour.Rgb(0x546d1b)), (Colour.Rgb(0xa6d6f2), Colour.Rgb(0x1b4e6d)), (Colour.Rgb(0xf2b8e2), Colour.Rgb(0x7c0f5f)),
    ];

    private Showcase showcase = null!;
    private SceneObject window = null!;
    private TabRow tabs = null!;
    /// <summary>
    /// -1 until a tab is first chosen. Product and moods cannot be read with it, so SetTab has to
    /// run before ShowUI or Purchase.
    /// </summary>
    private int curTabIndex = -1;

    private AssetBillingItem Product => PackageSeries.Bundles[curTabIndex];

    public void OnStartUI()
    {
        // With levels 15, 20 and 30, a guild at 22 gets top = 1: tabs 0 and 1 show and tab 2 stays
        // hidden. Below 15 the result is -1 and the screen closes at once.
        int top = Array.FindLastIndex(levels, level => GuildManager.Instance.GetLevel() >= level);
        if (top < 0)
        {
            UI_Control.Instance.CloseUI(eGUISetID.Shop_NewPackage);
            return;
        }
        for (int i = 0; i < levels.Length; i++) tabs.Tabs[i].Object.SetActive(i <= top);
        var presenter = KnightManager.GetCreateTempPlayer(defPlayerType.Knight, AssetManager.Instance.KnightList.FindJob(Presenter)!._code);
        presenter.SetDefaultKnight(5, 5);
        showcase.Film(true);
        showcase.Show(presenter);
        // The first opening goes to the highest bundle reached; later ones return to the tab last
        // seen.
        SetTab(curTabIndex < 0 ? top : curTabIndex);
    }

    public void OnCloseUI()
    {
        showcase.Clear();
        showcase.Film(false);
    }

    public void ShowUI()
    {
        bool isBought = PackageSeries.Bundles.IsOwned(curTabIndex);
        var lines = NetUser.Instance.GetPackageLines(Product._itemIndex);
        for (int i = 0; i < Lines; i++)
        {
            // The layout has a fixed number of rows. Those without a line are hidden, and must be
            // skipped because lines has no entry for them.
            var row = window.Part($"items/{i}").SetActive(i < lines.Count);
            if (i >= lines.Count) continue;
            row.Part<RewardTile>("tile").Show(lines[i]._rewardType, lines[i]._itemIndex, lines[i]._itemCount);
            row.Part<Label>("txt_name").Text = RewardManager.GetName(lines[i]._rewardType, lines[i]._itemIndex);
        }
        window.Part<Sprite>("spr_bg").Colour = moods[curTabIndex].Back;
        window.Part<Label>("txt_info").Text = Localization.Get($"new_info{curTabIndex + 1}");
        window.Part<Label>("txt_info").Colour = moods[curTabIndex].Ink;
        // Written even when the bundle is bought and the button is about to be hidden.
        window.Part<Label>("bt_buy/text").Text = ShopText.Price(Product);
        window.Part("bt_buy").SetActive(!isBought);
        window.Part("bt_complete").SetActive(isBought);
    }

    public void Purchase() => PackageSeries.Bundles.Buy(curTabIndex);

    /// <summary>
    /// The tab stays; drawing it again swaps the button for the stamp.
    /// </summary>
    protected override void AfterPurchase() => ShowUI();

    protected override void Wake()
    {
        base.Wake();
        showcase = new(World.FindTag<Cha_Control_House>("Player"));
        window = Object.Part("window");
        tabs = window.Part<TabRow>("tabs");
        // The handler is SetTab, which therefore marks the tab with ChooseSilently.
        tabs.Changed += SetTab;
        window.Part<Button>("bt_buy").OnClick(Purchase);
    }

    private void SetTab(int tab)
    {
        // Comes first, since ShowUI and Product read it.
        curTabIndex = tab;
        tabs.ChooseSilently(tab);
        ShowUI();
    }

    [Template("UI/set_newPackage")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_newPackage");
        var window = screen.Window("window", "new_title", 770, 1076, 0, -92);
        window.Tabs("tabs", 0, 396, 700, "new_tab1", "new_tab2", "new_tab3");
        window.Well("well", 0, -62, 726, 916);
        window.Image("spr_bg", "card", 0, -62, 700, 890);
        window.Image("stage", "stage", -176, 126, 326, 464);
        window.Icon("rays", "rays", -176, 126, 320).Object.Add(Liveliness.Turning(18));
        window.Card("free", -176, -170, 326, 98).Text("text", "offer_free", 0, 0, 292, 23, Ink.Good, lines: 2);
        var items = window.Node("items", 164, 300);
        for (int i = 0; i < Lines; i++)
        {
            // Rows stand 116 apart and are 108 high, which leaves 8 between them. Row 4 lies at
            // -464 from the top one.
            var row = items.Node($"{i}", 0, -i * 116);
            row.Image("bg", "card", 0, 0, 330, 108);
            RewardTile.Build(row, "tile", -108, 0, 92);
            row.Text("txt_name", "", 50, 0, 200, 25, lines: 2);
        }
        window.Card("words", 0, -290, 660, 84);
        window.Text("txt_info", "", 0, -290, 624, 28);
        window.Button("bt_buy", "", 0, -420, 400, 116, Tone.Orange).Object.Add(Liveliness.Pulsing(.98f, 1.03f, .6f));
        // In the same place as bt_buy. ShowUI shows one or the other.
        var done = window.Node("bt_complete", 0, -420);
        done.Icon("icon", "icon_checkstamp", -130, 0, 100);
        done.Text("text", "new_bought", 60, 0, 260, 38);
        SmallPrint.Build(screen);
        screen.Add<UI_Shop_New>();
        return screen;
    }
}
