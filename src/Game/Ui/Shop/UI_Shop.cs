/*
 * Runs the shop as a whole: which tab is open, the two lists of gold and gem packs, and what
 * happens on opening, closing and buying. SetGoodsKind is the centre, to which opening, choosing a
 * tab and most purchases lead; it shows one tab and has its content drawn. A caller may choose tab
 * and package beforehand with SelectTab_Init. The package tab's own logic works on the same
 * window, showcase and shopType, which Wake and SetGoodsKind keep ready for it.
 */
using Drumroad.Game.House.Strip;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Hub;

namespace Drumroad.Game.Ui.Shop;

/// <summary>The main shop: packages, gold for gems, and gems from the store.</summary>
public sealed partial class UI_Shop : OfferScreen
{
    /// <summary>
    /// These numbers are also node names and places in the tab row, and SetGoodsKind counts through
    /// them, so they must stay without gaps.
    /// </summary>
    public const int EventTab = 0, GoldTab = 1, CashTab = 2;
    private const int GemPacks = 0;

    /// <summary>
    /// Built once for the class and kept in order, because a card's number is used as the index
    /// here, both to draw the pack and to buy it. The list may not be longer than the six cards.
    /// </summary>
    private static readonly List<AssetBillingItem> gems = [.. AssetManager.Instance.BillingItem.FindList(GemPacks).Where(row => row._BuyCash > 0)];

    private Showcase showcase = null!;
    private SceneObject window = null!;
    private TabRow tabs = null!;
    private Label title = null!;
    private int shopType = GoldTab;
    private bool gachaOpenReady;

    /// <summary>Whether anything is sold for real money.</summary>
    private static bool IsStoreShown => ServerAsset.Instance.GetInt("DisplayBillingShop", 1) != 0;

    /// <summary>What to show first; a package below 0 is any.</summary>
    public void SelectTab_Init(int tab, int package)
    {
        shopType = Math.Clamp(tab, EventTab, CashTab);
        // The remainder keeps a large number within the pages, so 10 becomes 2. ShowEvent moves on
        // from there if that package is not offered.
        curEvent = package < 0 ? Chance.Range(0, Pages) : package % Pages;
    }

    public void OnStartUI() => SetGoodsKind();

    public void OnCloseUI()
    {
        showcase.Clear();
        showcase.Film(false);
        if (!gachaOpenReady) return;
        // Cleared before the other screen opens, so one request reopens it only once.
        gachaOpenReady = false;
        World.FindTag<StripHub>("ui")?.UIOn_GachaShop_Delay();
    }

    /// <summary>The machine of surprises opens again when this closes.</summary>
    public void GachaOpenReady() => gachaOpenReady = true;

    public void SelectTab(int tab)
    {
        // The message does not end the call: SetGoodsKind then goes back to the gold tab, and with
        // it the tab row.
        if (!IsStoreShown && tab != GoldTab) Dialogs.SimpleError("testNotice");
        shopType = tab;
        SetGoodsKind();
    }

    public void SetGoodsKind()
    {
        if (!IsStoreShown) shopType = GoldTab;
        // Must not raise Changed, which would lead through SelectTab back into this method.
        tabs.ChooseSilently(shopType);
        Object.Part("smallPrint").SetActive(shopType != GoldTab);
        for (int tab = EventTab; tab <= CashTab; tab++) window.Part($"set_goods/{tab}").SetActive(tab == shopType);
        // Taken down for every tab, since only DrawPage knows whether a model is wanted and films
        // it anew.
        showcase.Clear();
        showcase.Film(false);
        switch (shopType)
        {
            case EventTab: ShowEvent(); break;
            case GoldTab: ShowGoldList(); break;
            case CashTab: ShowCashList(); break;
        }
    }

    protected override void Wake()
    {
        base.Wake();
        showcase = new(World.FindTag<StripControl>("Player"));
        window = Object.Part("window");
        title = window.Part<Label>("title/text");
        tabs = window.Part<TabRow>("tabs");
        tabs.Changed += SelectTab;
        for (int i = 0; i < Packs; i++)
        {
            window.Part<PackCard>($"set_goods/{GoldTab}/{i}").Buy.OnClick(SelectGoods_Gold);
            window.Part<PackCard>($"set_goods/{CashTab}/{i}").Buy.OnClick(SelectGoods_Cash);
        }
        // Comes last because it needs the window found above.
        FindEvents();
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        // A model still on show has to go with the screen, even if OnCloseUI was not called
        // before.
        showcase.Clear();
    }

    private void ShowGoldList()
    {
        title.Text = Localization.Get("buygold");
        var gold = GoldPacks.Goods;
        for (int i = 0; i < gold.Count; i++)
            window.Part<PackCard>($"set_goods/{GoldTab}/{i}").Show(
                $"shopicon_gold{i + 1}", Localization.Get($"goldItem{i + 1}"), "icon_coin", gold[i]._goodsAmount, "icon_soul", gold[i]._buyGem.Grouped());
    }

    private void ShowCashList()
    {
        title.Text = Localization.Get("buygem");
        for (int i = 0; i < gems.Count; i++)
        {
            var pack = gems[i];
            var (isFirst, extra) = Packages.ExtraOf(pack);
            string note = extra > 0 ? Localization.Get(isFirst ? "shop_firstBuy" : "shop_bonus", extra) : "";
            // The amount already includes the extra, so 100 gems with 10 extra are shown as 110,
            // and the note tells where the rest comes from.
            window.Part<PackCard>($"set_goods/{CashTab}/{i}")
                .Show($"shopicon_cash{i + 1}", Localization.Get(pack._name), "icon_soul", pack._BuyCash + extra, "", ShopText.Price(pack), note);
        }
        // Read anew at each drawing. A package with 0 days left still gets its line, one below 0
        // does not.
        CheckCash30();
    }

    /// <summary>How long the packages of thirty days still run.</summary>
    private void CheckCash30() => window.Part<Label>($"set_goods/{CashTab}/cash30").Text = string.Join('\n', Packages.OfDays
        .Where(product => NetUser.Instance.CheckBilling30Day(product._code) >= 0)
        .Select(product => Localization.Get("ramainDay", Localization.Get(product._name), NetUser.Instance.CheckBilling30Day(product._code))));

    private static void SelectGoods_Gold(Button button)
    {
        // The button's index is the place of its card, which ShowGoldList filled from the same
        // place in Goods.
        var goods = GoldPacks.Goods[(int)button.Index];
        string question = Localization.Get("confirm_buy_gold", goods._buyGem, goods._goodsAmount);
        Question.ForGems(question, goods._buyGem, () => GoldPacks.Buy(goods));
    }

    private static void SelectGoods_Cash(Button button) => PurchaseMng.inst.buy(gems[(int)button.Index]._ProductID);

    /// <summary>
    /// The title on the page may have been put together from the outfit, so the product's own name
    /// could differ from what the player sees.
    /// </summary>
    protected override string NameOf(AssetBillingItem product) => shopType == EventTab && product == Product ? title.Text : base.NameOf(product);

    protected override void AfterPurchase()
    {
        // The package just bought may no longer be offered, so the page leafs on in the last
        // direction, and Leaf comes back to it only if nothing else is left.
        if (shopType == EventTab) Turn(dragDir);
        else SetGoodsKind();
    }
}
