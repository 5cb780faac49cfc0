/*
 * Runs the penguin's shop. OnOpenShopUI first tries ShowSellItem, and goes to SetTab when the
 * penguin was already here or the bag holds nothing to sell. SetTab and ShowBuyItem fill the cards
 * from the list that curTab selects, and a card's Order leads to AskFor, which asks or buys at
 * once. Purchases and renewals of the goods end in Redraw. Update keeps the words under the goods
 * current while the buy view is open.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Rewards;

namespace Drumroad.Game.Ui.Shop;

/// <summary>
/// The penguin's shop: the day's goods, what is always there, and goods for red cubes.
/// First it looks through the player's bag for what it can buy.
/// </summary>
public sealed partial class UI_Shop_Material : Component
{
    /// <summary>
    /// These numbers are places in the tab row, so they must follow the order of the tabs in Build.
    /// </summary>
    public const int DailyTab = 0, StapleTab = 1, CubeTab = 2;
    private const float FindSpan = 190;

    private readonly GoodsCard[] itemList = new GoodsCard[MostGoods];
    private readonly Keeper keeper = new(defHouseBuildType.Npc_Penguin);
    private StripHub? hub;
    private SceneObject buyView = null!, sellView = null!;
    private TabRow tabs = null!;
    private Label txt_words = null!;
    /// <summary>
    /// What the sell view last showed. SellEtcItem sells this very list, not a fresh look into the
    /// bag.
    /// </summary>
    private List<TaGuildItem> etcItems = [];
    private int curTab;
    /// <summary>
    /// The second for which the words were last written; -1 forces a rewrite.
    /// </summary>
    private long secondShown = -1;

    /// <summary>
    /// Staples are goods of another type and never come from here. ShowBuyItem checks for their tab
    /// first.
    /// </summary>
    private List<TaMaterialGoodsData> Offer => curTab == CubeTab ? RedCubeShopMng.Instance.m_ltGoodsData : MaterialShopMng.Instance.m_ltGoodsData;

    public void OnOpenShopUI()
    {
        // Read before Show(true), which brings the keeper in. A second call while the penguin is
        // here skips the sale and goes to the goods.
        bool isGreeting = !keeper.IsHere;
        keeper.Show(true);
        tabs.Tabs[CubeTab].Object.SetActive(GuildManager.Instance.GetLevel() >= BALANCE.GuildLV_RAID);
        // curTab outlives a closing, so the shop reopens on the tab last used.
        if (!(isGreeting && ShowSellItem())) SetTab(curTab);
    }

    public void OnCloseShopUI() => keeper.Show(false);

    public void SetTab(int index)
    {
        curTab = index;
        tabs.ChooseSilently(index);
        ChangeUI(existSell: false);
        ShowBuyItem();
    }

    public void ShowBuyItem()
    {
        for (int i = 0; i < MostGoods; i++)
        {
            // Cards beyond the end of the list are hidden and not filled. With 4 goods, cards 4
            // and 5 go dark.
            bool isUsed = i < (curTab == StapleTab ? Staples.Goods.Count : Offer.Count);
            itemList[i].Object.SetActive(isUsed);
            if (!isUsed) continue;
            if (curTab == StapleTab) Show(itemList[i], Staples.Goods[i]);
            else Show(itemList[i], Offer[i]);
        }
        buyView.Part("bt_refresh").SetActive(curTab == DailyTab);
        buyView.Part("set_cube").SetActive(curTab == CubeTab);
        buyView.Part<Label>("set_cube/num").Text = GuildManager.Instance.GetRedCube().Grouped();
        // The words depend on the tab as well as on the time. Without this, a change of tab within
        // one second would leave the old words standing.
        secondShown = -1;
    }

    public void RefreshItem() => Question.ForGems(Localization.Get("confirm_refresh_goods"), BALANCE.MaterialShopRefreshCost, RefreshItemConfirm);

    /// <summary>All that the penguin buys goes at once.</summary>
    public void SellEtcItem()
    {
        if (!Finds.Sell(etcItems)) return;
        // "New goods", for gems, comes where the sale was.
        Dialogs.SkipSecondClick();
        SetTab(curTab);
    }

    protected override void Wake()
    {
        hub = World.FindTag<StripHub>("ui");
        buyView = Object.Part("window/set_buy");
        sellView = Object.Part("window/set_sell");
        txt_words = Object.Part<Label>("window/txt_words");
        tabs = Object.Part<TabRow>("window/tabs");
        tabs.Changed += SetTab;
        for (int i = 0; i < MostGoods; i++) itemList[i] = buyView.Part<GoodsCard>($"{i}");
        buyView.Part<Button>("bt_refresh").OnClick(RefreshItem);
        sellView.Part<Button>("bt_sell").OnClick(SellEtcItem);
    }

    protected override void Update()
    {
        long second = NetUser.Tomorrow();
        // While the sell view is open, txt_words holds the penguin's offer and must not be
        // overwritten by the countdown.
        if (second == secondShown || !buyView.IsActive) return;
        secondShown = second;
        txt_words.Text = curTab == StapleTab ? Localization.Get("goods_always") : Localization.Get("timeToReset", TaStdUtil.TimeFormatedPastString(second));
    }

    /// <summary>False when there is nothing to sell.</summary>
    private bool ShowSellItem()
    {
        etcItems = Finds.InBag;
        if (etcItems.Count == 0) return false;
        // No tab is marked during the sale, as it belongs to none of them.
        tabs.ChooseSilently(-1);
        ChangeUI(existSell: true);
        for (int i = 0; i < MostFinds; i++)
        {
            var find = sellView.Part($"{i}").SetActive(i < etcItems.Count);
            if (i >= etcItems.Count) continue;
            find.Part<RewardTile>("tile").Show(defRewardType.Item, etcItems[i].GetCode(), etcItems[i].GetCount());
            find.LocalPosition = Layout.Grid(etcItems.Count, FindsPerRow, i, FindSpan, FindSpan) + new Vector3(0, 110, 0);
        }
        // The cast makes the sum run in long; a sum of int would throw on overflow.
        sellView.Part<Label>("value/num").Text = etcItems.Sum(item => (long)item.SellPrice).Grouped();
        txt_words.Text = Localization.Get("goods_offer");
        return true;
    }

    private void ChangeUI(bool existSell)
    {
        buyView.SetActive(!existSell);
        sellView.SetActive(existSell);
    }

    private void Show(GoodsCard card, TaMaterialGoodsData goods)
    {
        var row = goods.m_Assset;
        card.Show(RewardManager.GetIconName_Big(row._rewardType, row._rewardCode), RewardManager.GetGrade(row._rewardType, row._rewardCode), row._rewardCount,
            RewardManager.GetName(row._rewardType, row._rewardCode), defMoneyType.GetModeyIcon(row._buyType), row._buyCost, goods.m_Data.m_Buying);
        // Replaced at every redraw, so a click orders the goods now on the card and not those
        // before.
        card.Order = () => AskFor(goods);
    }

    private void Show(GoodsCard card, AssetShopData goods)
    {
        // The price is worked out here for the card and again in AskFor, so the question names the
        // price at the time of the click.
        var (money, price) = Staples.PriceOf(goods);
        card.Show(goods._iconName, 0, goods._goodsAmount, Localization.Get(goods._name), defMoneyType.GetModeyIcon(money), price);
        card.Order = () => AskFor(goods);
    }

    private void AskFor(AssetShopData goods)
    {
        var (money, price) = Staples.PriceOf(goods);
        Question.For(Localization.Get($"confirm_buy_etc{goods._goodsType}", price, goods._goodsAmount), money, price, () =>
        {
            // A name must be typed first, so this branch buys nothing yet; ChangeNick completes
            // it.
            if (goods._goodsType == Staples.Name) SellName(goods);
            else Staples.Buy(goods);
        });
    }

    /// <summary>Only what costs gems or cubes is worth a question.</summary>
    private void AskFor(TaMaterialGoodsData goods)
    {
        var row = goods.m_Assset;
        if (row._buyType is defMoneyType.Cash or defMoneyType.RedCube) Question.For(Localization.Get("confirm_buy"), row._buyType, row._buyCost, Buy);
        else Buy();

        void Buy()
        {
            // The row's own type picks the shop, not curTab, which may have changed while the
            // question was open.
            if (row is AssetArenaGoods) RedCubeShopMng.Instance.BuyGoods(goods, Redraw);
            else MaterialShopMng.Instance.BuyGoods(goods, Redraw);
        }
    }

    private void RefreshItemConfirm()
    {
        if (MaterialShopMng.Instance.BuyRenewal()) Redraw();
    }

    private void Redraw()
    {
        (hub as UI_House)?.CheckMaterialShopItem();
        // The purchase calls back, perhaps after this screen is gone. The hub's mark is updated
        // either way, the cards only if the screen still lives.
        if (this.IsAlive()) ShowBuyItem();
    }
}
