using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>News of the packages that the player does not have, sliding by beside the row of offers.</summary>
internal sealed class NewsBanner(UI_House hub, SceneObject banners, SceneObject offerRow)
{
    private const float BannerWidth = 300, BannerSpeed = 2000, BannerSeconds = 5, BannerRoom = 288;

    private readonly List<int> ltBannerIndex = [];
    private Routine? coRollingBanner;

    /// <summary>The one that is seen, or slides in.</summary>
    public int rollingBannerIndex { get; private set; }

    /// <summary>Leaves out the news of what the player has bought.</summary>
    public void CheckBanner()
    {
        var till = NetUser.Instance;
        bool[] isOwned =
        [
            till.IsBuyBillingItem(62000011), till.IsBuyBillingItem(60000013), till.IsBuyBillingItemToDay(62000012, DEFINE.DAYS_30, out _),
            Have(till.IsBuyBillingItem, 62000020, 62000021, 62000022), Have(till.IsBuyBillingItemToDay, 64000002, 64000003, 64000004),
            till.IsBuyBillingItem(62000018), Have(till.IsBuyBillingItem, 62000025, 62000026, 62000027),
        ];
        ltBannerIndex.Clear();
        ltBannerIndex.AddRange(Enumerable.Range(0, isOwned.Length).Where(i => !isOwned[i]));
        coRollingBanner?.Stop();
        coRollingBanner = hub.StartRoutine(RollingBanner());

        static bool Have(Func<int, bool> isBought, params ReadOnlySpan<int> codes)
        {
            foreach (int code in codes)
                if (!isBought(code)) return false;
            return true;
        }
    }

    public static void Build(SceneObject offers)
    {
        var banners = offers.Node("set_banner", -252, 446).Pin(-1, 1);
        banners.Add(new Panel { Clips = true, ClipSize = new(284, 92) });
        (string Icon, Tone Tone)[] news =
        [
            ("icon_soul", Tone.Blue), ("icon_redcube", Tone.Red), ("gift", Tone.Violet), ("bt_levelup", Tone.Green),
            ("calendar", Tone.Orange), ("helmet", Tone.Blue), ("icon_wing1", Tone.Violet),
        ];
        for (int i = 0; i < news.Length; i++)
        {
            var banner = banners.Image("banner" + i, Looks.Button(news[i].Tone), 0, 0, 276, 84).Object;
            banner.Icon("icon", news[i].Icon, -98, 4, 68);
            banner.Text("text", "hub_banner" + i, 34, 5, 176, 24, Ink.On(news[i].Tone), lines: 2);
            banner.Add(new Button());
            banner.SetActive(false);
        }
    }

    private IEnumerator RollingBanner()
    {
        banners.SetActive(ltBannerIndex.Count > 0);
        offerRow.LocalPosition = new(ltBannerIndex.Count > 0 ? BannerRoom : 0, 0, 0);
        if (ltBannerIndex.Count == 0) yield break;
        int p = Chance.Range(0, ltBannerIndex.Count);
        while (true)
        {
            int next = (p + 1) % ltBannerIndex.Count;
            var outgoing = banners.Child(ltBannerIndex[p])!;
            var incoming = banners.Child(ltBannerIndex[next])!;
            rollingBannerIndex = ltBannerIndex[next];
            foreach (var banner in banners.Children) banner.SetActive(banner == outgoing || banner == incoming);
            outgoing.LocalPosition = default;
            if (next == p) yield break;
            incoming.LocalPosition = new(BannerWidth, 0, 0);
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
}
