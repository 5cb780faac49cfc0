/*
 * Decides which offers, bonuses and videos the hub shows, and opens the shop page behind a pressed
 * banner. CheckBanner turns purchases into a list of banner indices, RollingBanner slides through
 * that list as a routine, and UIOn_Shop_Banner reads the index the routine last stored. These
 * three share one numbering, 0 to 6, which is also the child order of the banner widget, so a
 * change to one has to be made in all. ShowAds hands PayAdvert to the video as a callback, and the
 * button with the remaining count is redrawn from there.
 */
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Services;
using Drumroad.Game.Ui.Shop;

namespace Drumroad.Game.Ui.Hub;

/// <summary>What can be had: offers, happy hours, videos that pay.</summary>
public sealed partial class UI_House
{
    private const int InterstitialLevel = 10;
    /// <summary>
    /// First of five consecutive numbers, 5000001 to 5000005, that OwnsAll checks.
    /// </summary>
    private const int NewPackages = 5000001;
    /// <summary>
    /// At 2000 units a second a slide over the width of 300 takes about 0.15 seconds; the banner
    /// then rests for 5.
    /// </summary>
    private const float BannerWidth = 300, BannerSpeed = 2000, BannerSeconds = 5, BannerRoom = 288;

    private readonly List<int> ltBannerIndex = [];
    private int rollingBannerIndex;
    private Routine? coRollingBanner;

    /// <summary>Leaves out the news of what the player has bought.</summary>
    public void CheckBanner()
    {
        var till = NetUser.Instance;
        // The position in this array is the banner's index: entry 3 is the first group of three
        // codes, and case 3 of UIOn_Shop_Banner answers for it. A group counts as owned only when
        // all its codes are bought.
        bool[] isOwned =
        [
            till.IsBuyBillingItem(62000011), till.IsBuyBillingItem(60000013), till.IsBuyBillingItemToDay(62000012, DEFINE.DAYS_30, out _),
            Have(till.IsBuyBillingItem, 62000020, 62000021, 62000022), Have(till.IsBuyBillingItemToDay, 64000002, 64000003, 64000004),
            till.IsBuyBillingItem(62000018), Have(till.IsBuyBillingItem, 62000025, 62000026, 62000027),
        ];
        ltBannerIndex.Clear();
        ltBannerIndex.AddRange(Enumerable.Range(0, isOwned.Length).Where(i => !isOwned[i]));
        // The running routine reads ltBannerIndex live, and its own position may lie beyond the
        // end of the new list, so it is stopped and a fresh one started.
        coRollingBanner?.Stop();
        coRollingBanner = StartRoutine(RollingBanner());

        static bool Have(Func<int, bool> isBought, params ReadOnlySpan<int> codes)
        {
            foreach (int code in codes)
                if (!isBought(code)) return false;
            return true;
        }
    }

    public IEnumerator RollingBanner()
    {
        var banners = hub.Part("offers/set_banner");
        banners.SetActive(ltBannerIndex.Count > 0);
        // The row of shortcuts makes room for the banner, and moves back to 0 when there is none
        // to show.
        LeftRow.LocalPosition = new(ltBannerIndex.Count > 0 ? BannerRoom : 0, 0, 0);
        if (ltBannerIndex.Count == 0) yield break;
        int p = Chance.Range(0, ltBannerIndex.Count);
        while (true)
        {
            // Wraps round: with indices {1, 4, 6} and p = 2, next is 0, so banner 6 gives way to
            // banner 1.
            int next = (p + 1) % ltBannerIndex.Count;
            var outgoing = banners.Child(ltBannerIndex[p])!;
            var incoming = banners.Child(ltBannerIndex[next])!;
            // Stored before the slide begins, so a press during the movement already opens the
            // incoming offer.
            rollingBannerIndex = ltBannerIndex[next];
            foreach (var banner in banners.Children) banner.SetActive(banner == outgoing || banner == incoming);
            outgoing.LocalPosition = default;
            // With a single banner next equals p; it stays at the origin and the routine ends
            // without sliding.
            if (next == p) yield break;
            incoming.LocalPosition = new(BannerWidth, 0, 0);
            // The exact comparison with 0 works because MoveTowards stops on its target and does
            // not overshoot.
            while (incoming.LocalPosition.X != 0)
            {
                yield return null;
                float step = BannerSpeed * Time.Delta;
                outgoing.LocalPosition = Maths.MoveTowards(outgoing.LocalPosition, new(-BannerWidth, 0, 0), step);
                incoming.LocalPosition = Maths.MoveTowards(incoming.LocalPosition, Vector3.Zero, step);
            }
            outgoing.SetActive(false);
            p = next;
            yield return Wait.Seconds(BannerSeconds);
        }
    }

    public void UIOn_Shop_Banner()
    {
        // Banner order and shop page order differ: banner 1 opens page 2 of the event tab, banner
        // 2 opens page 1.
        switch (rollingBannerIndex)
        {
            case 0: OpenShop(UI_Shop.EventTab, 0); break;
            case 1: OpenShop(UI_Shop.EventTab, 2); break;
            case 2: OpenShop(UI_Shop.EventTab, 1); break;
            case 3: UIOn_ShopLevelUp(); break;
            case 4: OpenShop(UI_Shop.EventTab, 3); break;
            case 5: OpenShop(UI_Shop.EventTab, 7); break;
            case 6: UIOn_ShopSpecialWing(); break;
        }
    }

    public void ShowHotTime()
    {
        var notices = hub.Part("offers/shortCut_main_l2");
        int shown = 0;
        foreach (var (name, index) in new[] { ("Gold", 0), ("Exp", 1) })
        {
            int bonus = HappyHour.Bonus(name, NetTimeUtil.Now, ServerAsset.Instance.GetInt);
            var notice = notices.Child(index)!.SetActive(bonus > 0);
            if (bonus <= 0) continue;
            notice.Part<Label>("text").Say("Hottime " + name, bonus);
            // Only visible notices advance the counter, so they close up: the first stands at 15 -
            // 0 - 310 = -295, the second at -329. If Exp alone runs, it takes -295.
            notice.LocalPosition = new(0, 15 - 34 * shown++ - 310, 0);
        }
    }

    public void CheckShopIcon_Ads() => CentreRow.Part("bt_shop/icon_new").SetActive(Surprises.TimeToFree == 0);

    public void CheckShopIcon_LevelUp() => LeftRow.Part("bt_shop_lvUp/icon_new").SetActive(LevelClub.HasNews);

    public void CheckShopIcon_Wing() => LeftRow.Part("bt_shop_wing/icon_new").SetActive(!PackageSeries.Wings.IsComplete);

    /// <summary>Offers the wings, unless the player has them all or has said "not today". False when it did not.</summary>
    public bool ShowWingPackage()
    {
        if (NotToday.Wings.IsPutAway || PackageSeries.Wings.IsComplete) return false;
        UIOn_ShopSpecialWing();
        return true;
    }

    public void CheckShopIcon_NewPackage()
    {
        // Below the required level the button is left as it is. From that level on it stays until
        // all five packages are owned.
        if (guildLv >= DEFINE.NEW_PACKAGE_LEVEL1) LeftRow.Part("bt_shop_newPackage").SetActive(!OwnsAll(NewPackages, 5));
        ArrayShortcut_L();
    }

    public void ShowAds() => Interlude.Show(PayAdvert);

    /// <summary>A film that pays nothing. Beginners are spared it.</summary>
    public void ShowAdsInterstitial()
    {
        if (GuildManager.Instance.GetLevel() >= InterstitialLevel) Interlude.Show(null);
    }

    public void CheckInfiniteAds()
    {
        int left = Adverts.Left;
        var button = LeftRow.Part("bt_ads").SetActive(left > 0);
        button.Part<Label>("count/num_count").Say("hub_showsLeft", left);
        // The button may just have appeared or gone, so the left row is arranged again.
        ArrayShortcut_L();
    }

    public void MoveUrl_Yes()
    {
        Greetings.AnswerReview();
        Links.Open(Common.Review.Uri);
    }

    private void PayAdvert()
    {
        // Pay comes first so that the reward is collected even if the hub has gone by the time the
        // video ends; only the redrawing needs a living hub.
        if (Adverts.Pay() && this.IsAlive()) CheckInfiniteAds();
    }

    private static bool OwnsAll(int first, int count) => Enumerable.Range(first, count).All(NetUser.Instance.IsBuyBillingInnateNumber);
}
