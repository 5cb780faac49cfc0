/*
 * Shows the shop's packages as single pages and moves between them. ShowEvent settles on a package
 * that is offered, arranges the dots and lets DrawPage fill the one page object, which is reused
 * for all packages. Turn starts the routine Leaf, which slides that page out, finds the next
 * offered package, calls ShowEvent and slides the page in from the other side. The index curEvent
 * is shared by all of this and by the tab logic, and must stay from 0 to Pages - 1. FindEvents has
 * to run before any of it, since it looks up the page and the dots.
 */
using Drumroad.Game.Ui.Rewards;

namespace Drumroad.Game.Ui.Shop;

/// <summary>Packages, one page each, to leaf through. What cannot be bought now is left out.</summary>
public sealed partial class UI_Shop
{
    private const int Pages = 8, PackageShelf = 1;
    private const float LeastDrag = 40, PageWidth = 740, TurnSeconds = .16f;
    /// <summary>
    /// Jobs for the model when an outfit is not bound to a job.
    /// </summary>
    private const int DefaultKnight = 1, DefaultWoman = 7;

    private readonly List<Sprite> dots = [];
    private SceneObject page = null!;
    private Routine? turning;
    /// <summary>
    /// dragDir remembers the last direction, so that AfterPurchase can leaf on the same way.
    /// </summary>
    private int curEvent, dragDir = 1;
    /// <summary>
    /// The value last written to the countdown; -1 makes the next Update write it again.
    /// </summary>
    private long secondShown = -1;

    private AssetBillingItem? Product => ProductOf(curEvent);

    public void ClickEventItem() => Packages.Buy(Product);

    /// <summary>To the next package that can be bought: 1 forward, -1 back.</summary>
    public void Turn(int way)
    {
        dragDir = way;
        // Two turns at once would both move the page and curEvent.
        turning?.Stop();
        turning = StartRoutine(Leaf(way));
    }

    protected override void Update()
    {
        long second = NetUser.Tomorrow();
        // Runs each frame, but goes on to the text only when the value has changed.
        if (second == secondShown) return;
        secondShown = second;
        if (shopType != EventTab || Product?._type != Packages.Daily) return;
        page.Part<Label>("txt_notice").Text = Localization.Get("Remain Time", TaStdUtil.TimeFormatedPastString(secondShown));
    }

    private static AssetBillingItem? ProductOf(int index) => AssetManager.Instance.BillingItem.FindItem(PackageShelf, index);
    /// <summary>
    /// Needs an entry on the shelf, a type that is not negative and no reason to refuse the
    /// purchase.
    /// </summary>
    private static bool IsOffered(int index) => ProductOf(index) is { _type: >= 0 } product && Packages.Refusal(product) is null;

    private void FindEvents()
    {
        var events = window.Part($"set_goods/{EventTab}");
        page = events.Part("pages/page");
        // Adds to the list, so it must run just once, and in order, as dots[i] stands for package
        // i.
        for (int i = 0; i < Pages; i++) dots.Add(events.Part<Sprite>($"dots/{i}"));
        page.Part<Button>("bt_buyNow").OnClick(ClickEventItem);
        events.Part<Button>("bt_left").OnClick(() => Turn(-1));
        events.Part<Button>("bt_right").OnClick(() => Turn(1));
        events.Part<PageDrag>("pages").Released += way =>
        {
            // A drag to the left is negative and leads forward: -60 turns to the next page. One of
            // 40 or less lets the page slide back.
            if (MathF.Abs(way) > LeastDrag) Turn(way < 0 ? 1 : -1);
            else page.MoveTo(default, TurnSeconds, Ease.Out);
        };
    }

    /// <summary>Shows the package that was asked for, or the next one that is offered.</summary>
    private void ShowEvent()
    {
        // Leaf calls this as well and so stops its own routine. That does no harm there, because
        // nothing after the call waits any more.
        turning?.Stop();
        page.LocalPosition = default;
        int offered = Enumerable.Range(0, Pages).Count(IsOffered);
        // Goes forward at most once round. From 6, with only package 1 offered, it passes 7 and 0
        // and stops at 1; with none offered it ends where it began.
        for (int i = 0; i < Pages && !IsOffered(curEvent); i++) curEvent = (curEvent + 1) % Pages;
        bool isEmpty = offered == 0;
        var events = window.Part($"set_goods/{EventTab}");
        // A single package needs neither dots nor arrows, so only its page is shown.
        foreach (string part in (string[])["pages", "dots", "bt_left", "bt_right"]) events.Part(part).SetActive(!isEmpty && (offered > 1 || part == "pages"));
        events.Part("empty").SetActive(isEmpty);
        if (isEmpty)
        {
            title.Text = Localization.Get("hub_shop");
            return;
        }
        for (int i = 0, shown = 0; i < Pages; i++)
        {
            dots[i].Object.SetActive(IsOffered(i));
            dots[i].Colour = i == curEvent ? chosenDot : otherDot;
            // The counter rises only for offered packages, so the row has no gaps: with 0, 3 and 5
            // offered, dot 5 takes the third place of three.
            if (IsOffered(i)) dots[i].Object.LocalPosition = Layout.Row(offered, shown++, 40);
        }
        // Something is offered at this point, so the loop above has left curEvent on a package
        // that exists.
        DrawPage(Product!);
    }

    private IEnumerator Leaf(int way)
    {
        // The model goes first, so that it does not stay behind while the page slides away.
        showcase.Clear();
        page.MoveTo(new(-way * PageWidth, 0, 0), TurnSeconds, Ease.In);
        yield return Wait.RealSeconds(TurnSeconds);
        for (int i = 0; i < Pages; i++)
        {
            // Adding Pages keeps the index from going negative: one back from 0 gives 7. If no
            // other package is offered, the loop comes round to the same one.
            curEvent = (curEvent + way + Pages) % Pages;
            if (IsOffered(curEvent)) break;
        }
        ShowEvent();
        // ShowEvent has just put the page in the middle, so it is set to the far side only
        // afterwards and then slides in.
        page.LocalPosition = new(way * PageWidth, 0, 0);
        page.MoveTo(default, TurnSeconds, Ease.OutBack);
    }

    private void DrawPage(AssetBillingItem product)
    {
        var package = AssetManager.Instance.PackageItem.FindCode(product._itemIndex);
        var lines = LinesOf(product);
        string name = Localization.Get(product._name);
        string subtitle = product._type == Packages.Daily ? "" : Localization.Get(product._subName == "" ? "about_" + product._name : product._subName);
        KnightPlayer? model = null;
        // A knight in the package is the model. Otherwise a daily package dresses one in its
        // outfit and takes its title and subtitle from there, and other packages show a picture.
        if (package is { _characterIndex: > 0 })
        {
            model = KnightManager.GetCreateTempPlayer(defPlayerType.Knight, package._characterIndex);
            model.SetDefaultKnight(5, 5);
        }
        else if (product._type == Packages.Daily) (model, name, subtitle) = Costume(lines);

        title.Text = name;
        page.Part<Label>("txt_subTitle").Text = subtitle;
        string limit = product._type switch { Packages.Daily => "Time Limite", Packages.Days => "shop_days", _ => "1time limite" };
        page.Part<Label>("txt_limit/text").Text = Localization.Get(limit);
        page.Part<Label>("txt_notice").Text = "";
        page.Part<Label>("bt_buyNow/text").Text = ShopText.Price(product);
        string picture = product._rewardType == defRewardType.PacakgeItem ? "gift" : product._itemIndex > 0 ? "calendar" : "shopicon_cash5";
        // Left blank when the model is to be seen in its place.
        page.Part<Sprite>("img_goods").Name = model is not null && showcase.IsOpen ? "" : picture;
        // The notice was just emptied, so Update must write the countdown again even if its value
        // is unchanged.
        secondShown = -1;
        showcase.Film(model is not null);
        if (model is not null) showcase.Show(model);
        DrawLines(lines, AssetManager.Instance.KnightList.FindCode(package?._characterIndex ?? 0)?._job ?? 0);
    }

    /// <summary>What a package brings, with a word of its own where the count says too little.</summary>
    private static List<(PackageLine Line, string Name)> LinesOf(AssetBillingItem product)
    {
        List<(PackageLine, string)> lines = [];
        // Asks for the reward type of thirty days, which is a different thing from the product
        // type Packages.Daily.
        bool isDaily = product._rewardType == defRewardType.Days30;
        if (product._BuyCash > 0) lines.Add((new(defRewardType.Cash, 0, product._BuyCash), isDaily ? Localization.Get("pack2_Num1") : ""));
        if (isDaily) lines.Add((new(defRewardType.Cash, 0, product._BonusCash), Localization.Get("shop_aDay")));
        // An empty name tells DrawLines to use the reward's own name.
        lines.AddRange(NetUser.Instance.GetPackageLines(product._itemIndex).Select(line => (line, "")));
        return lines;
    }

    /// <summary>Somebody whom the outfit fits, wearing it, and what it is called.</summary>
    private static (KnightPlayer, string Name, string Subtitle) Costume(List<(PackageLine Line, string)> lines)
    {
        // The lines must hold at least one piece of equipment, because the first piece decides
        // job, sex, grade and title for the whole outfit.
        var pieces = lines
            .Where(entry => entry.Line._rewardType == defRewardType.EquipItem)
            .Select(entry => AssetManager.Instance.EquipList.FindCode(entry.Line._itemIndex)!)
            .ToList();
        var first = pieces[0];
        // A piece bound to a job decides it. Otherwise sex type 1 gives job 7 and any other gives
        // job 1.
        int job = first._jobType > 0 ? first._jobType : first._sexType == 1 ? DefaultWoman : DefaultKnight;
        var model = KnightManager.GetCreateTempPlayer(defPlayerType.Knight, AssetManager.Instance.KnightList.FindJob(job)!._code);
        model.SetDefaultKnight(1, 1);
        foreach (var piece in pieces) model.myEquip.NewEquipItem(piece._code);

        string name = first._jobType > 0
            ? Localization.Get("pack_title_job", Localization.Get($"knight_name_{first._jobType}"), first._grade)
            : Localization.Get("pack_title_new", RewardManager.GetName(defRewardType.EquipItem, first._code), first._grade);
        // A negative sex type means there is no wearer to name, and the subtitle then keeps to one
        // line.
        string wearer = first._jobType > 0 ? Localization.Get($"knight_name_{first._jobType}")
            : first._sexType >= 0 ? Localization.Get($"Sex{first._sexType}")
            : "";
        string subtitle = Localization.Get("pack_subTitle", first._grade);
        return (model, name, wearer == "" ? subtitle : $"{subtitle}\n{Localization.Get("errorMsg_011", wearer)}");
    }

    /// <param name="job">Of the knight who comes with them, or 0.</param>
    private void DrawLines(List<(PackageLine Line, string Name)> lines, int job)
    {
        // A knight takes tile 0 and pushes the lines back by one: with a knight and 3 lines,
        // Arrange gets 4 and the lines fill tiles 1 to 3.
        int place = job > 0 ? 1 : 0;
        Arrange(place + lines.Count);
        if (job > 0)
        {
            page.Part<RewardTile>("context/0/tile").ShowKnight(job);
            page.Part<Label>("context/0/txt_name").Text = Localization.Get($"knight_name_{job}");
        }
        foreach (var (line, name) in lines)
        {
            var tile = page.Part($"context/{place++}");
            tile.Part<RewardTile>("tile").Show(line._rewardType, line._itemIndex, line._itemCount);
            tile.Part<Label>("txt_name").Text = name != "" ? name : RewardManager.GetName(line._rewardType, line._itemIndex);
        }
    }
}
