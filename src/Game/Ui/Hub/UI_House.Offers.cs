/*
 * Decides which offers the hub shows and which buttons carry a mark. Each check reads the present
 * state from a manager or service and writes it straight to the button, keeping no copy, so it has
 * to be called again after a change. Checks that show or hide a button finish with
 * ArrayShortcut_L, which closes the gaps. Films run through Interlude, and PayAdvert is the step
 * that settles the reward.
 */
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Hub;

/// <summary>What can be had today, and the marks of what is new in the menus.</summary>
public sealed partial class UI_House
{
    /// <summary>So many offers fit beside the news; more move closer together.</summary>
    private const int OffersAtEase = 5;
    /// <summary>
    /// The guild level from which films without a reward are shown.
    /// </summary>
    private const int InterstitialLevel = 10;

    public void ShowHotTime()
    {
        var notices = hub.Part("offers/shortCut_main_l2");
        int shown = 0;
        foreach (string name in new[] { "Gold", "Exp" })
        {
            int bonus = HappyHour.Bonus(name, NetTimeUtil.Now, ServerAsset.Instance.GetInt);
            var notice = notices.Part(name).SetActive(bonus > 0);
            if (bonus <= 0) continue;
            notice.Part<Label>("text").Say("Hottime " + name, bonus);
            // Only visible notices are counted, so they stack without a gap: the first lands at 15
            // - 310 = -295, the second at -329. If Exp alone has a bonus, it takes the first
            // place.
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
        // Below the required level the button is left as it is, hidden from the start. Above it,
        // the button goes once all five bundles are owned.
        if (guildLv >= DEFINE.NEW_PACKAGE_LEVEL1) LeftRow.Part("bt_shop_newPackage").SetActive(!OwnsAll(PackageSeries.Bundles.FirstNumber, 5));
        ArrayShortcut_L();
    }

    public void ShowAds() => Interlude.Show(PayAdvert);

    /// <summary>A film that pays nothing. Beginners are spared it.</summary>
    public void ShowAdsInterstitial()
    {
        // Passing null instead of PayAdvert is what makes this film pay nothing.
        if (GuildManager.Instance.GetLevel() >= InterstitialLevel) Interlude.Show(null);
    }

    public void CheckInfiniteAds()
    {
        int left = Adverts.Left;
        // With none left the button goes, and the row must then close up.
        var button = LeftRow.Part("bt_ads").SetActive(left > 0);
        button.Part<Label>("count/num_count").Say("hub_showsLeft", left);
        ArrayShortcut_L();
    }

    public void CheckBanner() => banner.CheckBanner();
    public void BuildIconAlarm(bool on, int id) => buildings.Alarm(id, on);

    public void CheckStarOrb()
    {
        if (FortuneWheel.CandyOwned < 1) BuildIconAlarm(false, defBuildID.Npc3);
    }

    public void CheckMaterialShopItem() =>
        BuildIconAlarm(MaterialShopMng.Instance.m_ltGoodsData.Exists(goods => !goods.m_Data.m_Buying), defBuildID.Npc2);

    public void AchivementCheck() => SetAchiveNewMark(AchiveManager.Instance.DailyMissionCheck() || AchiveManager.Instance.AchivementCheck());
    public void SetAchiveNewMark(bool isNew) => CentreRow.Part("bt_mission/icon_new").SetActive(isNew);

    public void BookCheck()
    {
        // The larger count decides, so one kind alone has to reach the reward; the two are not
        // added.
        int discoveries = Math.Max(GuildManager.Instance.GetHistoryNormal(), GuildManager.Instance.GetHistoryEpic());
        CentreRow.Part("bt_book/icon_new").SetActive(discoveries >= BALANCE.EQUIP_HISTORY_REWARD_COUNT);
    }

    public void MailCheck() => CentreRow.Part("bt_mail/icon_new").SetActive(MailManager.Instance.GetNewMailCount() > 0);

    public void RelayEventCheck() => LeftRow.Part("bt_relay/icon_new").SetActive(Relay.IsDue);

    public void ArrayShortcut_L()
    {
        var buttons = LeftRow.Children.Where(b => b.Name != "bg" && b.ActiveSelf).ToList();
        // Without any visible button the division gives infinity, Min picks 96, and the card
        // shrinks to its two margins, 16 wide.
        float span = MathF.Min(OfferSpan, OfferSpan * OffersAtEase / buttons.Count);
        for (int k = 0; k < buttons.Count; k++) buttons[k].LocalPosition = new(OfferMargin + (k + .5f) * span, 12, 0);
        LeftRow.Part<Sprite>("bg").Width = buttons.Count * span + 2 * OfferMargin;
    }

    private void PayAdvert()
    {
        // The hub may be gone by the time the film ends. Pay stands first so that the reward does
        // not depend on that; only the redraw does.
        if (Adverts.Pay() && this.IsAlive()) CheckInfiniteAds();
    }

    /// <summary>
    /// Checks the numbers from first to first + count - 1, and stops at the first one not owned.
    /// </summary>
    private static bool OwnsAll(int first, int count) => Enumerable.Range(first, count).All(NetUser.Instance.IsBuyBillingInnateNumber);
}
