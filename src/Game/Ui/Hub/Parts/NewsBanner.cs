/*
 * Rolls banners for packages through a clipped window, one at a time. Build makes a hidden banner
 * for each entry of the news list, Connect gives each its press action, and CheckBanner picks
 * those still worth showing and restarts RollingBanner. An entry's index ties it all together: it
 * is the banner's name, its place among the children and the number kept in shown, so the banners
 * must remain the node's children in list order.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>News of the packages that the player does not have, sliding by beside the row of offers.</summary>
internal sealed class NewsBanner(UI_House hub, SceneObject banners, SceneObject offerRow)
{
    /// <summary>
    /// A banner is 276 wide and the window 284, so at 300 aside its near edge is at 162, beyond the
    /// window's edge at 142. At 2000 a second the slide takes about 0.15 seconds.
    /// </summary>
    private const float BannerWidth = 300, BannerSpeed = 2000, BannerSeconds = 5, BannerRoom = 288;

    /// <summary>
    /// Entries made by News.Of go out of date when every listed product is refused, and open the
    /// first of them. The others bring their own test: a completed series or, for the growth days,
    /// the purchase itself.
    /// </summary>
    private static readonly News[] all =
    [
        News.Of("package_bowman", "knights", Tone.Blue, Packages.Gunner),
        News.Of("hub_newsGems", "icon_soul", Tone.Red, Packages.FirstGems),
        News.Of("hub_newsGemDays", "calendar", Tone.Violet, Packages.GemDays),
        new("hub_newsLevels", "bt_levelup", Tone.Green, () => PackageSeries.LevelClubs.IsComplete, hub => hub.UIOn_ShopLevelUp()),
        News.Of("hub_newsSets", "helmet", Tone.Orange, Packages.Set1, Packages.Set2, Packages.Set3),
        News.Of("hub_newsMonth", "gift", Tone.Blue, Packages.GrowthDays) with { IsOld = () => NetUser.Instance.IsBuyBillingInnateNumber(Packages.GrowthDays) },
        new("hub_newsWings", "icon_wing1", Tone.Violet, () => PackageSeries.Wings.IsComplete, hub => hub.UIOn_ShopSpecialWing()),
    ];

    private readonly List<int> shown = [];
    private Routine? rolling;

    /// <summary>Leaves out the news of what the player has bought.</summary>
    public void CheckBanner()
    {
        shown.Clear();
        shown.AddRange(Enumerable.Range(0, all.Length).Where(i => !all[i].IsOld()));
        // The old routine must end first, or two of them would move and hide the same banners.
        rolling?.Stop();
        rolling = hub.StartRoutine(RollingBanner());
    }

    public void Connect()
    {
        for (int i = 0; i < all.Length; i++)
        {
            // The lambda needs a variable of its own for each turn; i is shared by the whole loop
            // and would have run past the end by the time of a press.
            var open = all[i].Open;
            banners.Part<Button>("banner" + i).OnClick(() => open(hub));
        }
    }

    public static void Build(SceneObject offers)
    {
        var banners = offers.Node("set_banner", -252, 446).Pin(-1, 1);
        banners.Add(new Panel { Clips = true, ClipSize = new(284, 92) });
        for (int i = 0; i < all.Length; i++)
        {
            var news = all[i];
            var banner = banners.Image("banner" + i, Looks.Button(news.Tone), 0, 0, 276, 84).Object;
            banner.Icon("icon", news.Icon, -98, 4, 68);
            banner.Text("text", news.Text, 34, 5, 176, 24, Ink.On(news.Tone), lines: 2);
            banner.Add(new Button());
            banner.SetActive(false);
        }
    }

    private IEnumerator RollingBanner()
    {
        banners.SetActive(shown.Count > 0);
        // The offers make room only while there is news, and slide back to 0 when none is left.
        offerRow.LocalPosition = new(shown.Count > 0 ? BannerRoom : 0, 0, 0);
        if (shown.Count == 0) yield break;
        // Starts at a random place. p and next are positions in shown, which in turn holds the
        // child indexes.
        int p = Chance.Range(0, shown.Count);
        while (true)
        {
            int next = (p + 1) % shown.Count;
            var outgoing = banners.Child(shown[p])!;
            var incoming = banners.Child(shown[next])!;
            foreach (var banner in banners.Children) banner.SetActive(banner == outgoing || banner == incoming);
            outgoing.LocalPosition = default;
            // With a single banner, next is (0 + 1) % 1 = 0, the same one. It stays in the middle
            // and the routine ends, before the next line could push it aside.
            if (next == p) yield break;
            incoming.LocalPosition = new(BannerWidth, 0, 0);
            // The exact comparison works because MoveTowards stops on its target. Both banners
            // cover the same distance by equal steps, so they stay side by side.
            while (incoming.LocalPosition.X != 0)
            {
                yield return null;
                float step = BannerSpeed * Time.Delta;
                outgoing.LocalPosition = Maths.MoveTowards(outgoing.LocalPosition, new(-BannerWidth, 0, 0), step);
                incoming.LocalPosition = Maths.MoveTowards(incoming.LocalPosition, Vector3.Zero, step);
            }
            outgoing.SetActive(false);
            p = next;
            // The pause follows the slide, so the first change comes at once and each later one
            // after five seconds.
            yield return Wait.Seconds(BannerSeconds);
        }
    }

    /// <summary>One piece of news: its text and looks, when it is old, and where it leads.</summary>
    private sealed record News(string Text, string Icon, Tone Tone, Func<bool> IsOld, Action<UI_House> Open)
    {
        /// <summary>Of products in the shop, by their innate numbers. It is old while none of them can be bought.</summary>
        public static News Of(string text, string icon, Tone tone, params int[] products) => new(text, icon, tone,
            () => products.All(number => Packages.Refusal(AssetManager.Instance.BillingItem.FindItem(number)) is not null),
            _ => StripHub.OpenPackage(products[0]));
    }
}
