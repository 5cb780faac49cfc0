/*
 * Lists the wing packages one below another and lets the player buy the next in line. Wake fills
 * in the rewards once, as they do not depend on what is bought. ShowUI sets colours, prices,
 * button, lock and stamp from Wings.Reached, at opening and again after a purchase. Build stores
 * each package's index in its button, and Purchase reads it from there.
 */
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub;
using Drumroad.Game.Ui.Rewards;

namespace Drumroad.Game.Ui.Shop;

/// <summary>Five sets of wings, each better than the last, and sold in this order.</summary>
public sealed class UI_Shop_SpecialWing : OfferScreen
{
    /// <summary>
    /// Wake reads this many lines of each package without checking the count, so a wing package
    /// needs at least 4.
    /// </summary>
    private const int Lines = 4;
    private static readonly Colour far = Colour.Rgb(0xe6dccf), next = Colour.Rgb(0xffe9a0);

    /// <summary>
    /// Entry i belongs to Wings[i]. Wake fills the array, and ShowUI relies on it.
    /// </summary>
    private readonly SceneObject[] entries = new SceneObject[Wings.Count];

    private static PackageSeries Wings => PackageSeries.Wings;

    public void OnStartUI() => ShowUI();
    public void OnCloseUI() => World.FindTag<UI_House>("ui")?.CheckShopIcon_Wing();

    public void ShowUI()
    {
        // Serves as the number of packages bought and so also as the index of the next one. At 2,
        // entries 0 and 1 are stamped, 2 has the button, and 3 and 4 are locked. When it equals
        // Wings.Count, no button is left.
        int bought = Wings.Reached;
        for (int i = 0; i < Wings.Count; i++)
        {
            entries[i].Part<Sprite>("bg").Colour = i == bought ? next : i < bought ? Colour.White : far;
            entries[i].Part("bt_buyNow").SetActive(i == bought);
            entries[i].Part("set_lock").SetActive(i > bought);
            entries[i].Part("set_buyComplete").SetActive(i < bought);
            entries[i].Part<Label>("bt_buyNow/text").Text = ShopText.Price(Wings[i]);
        }
    }

    public void Purchase(Button button) => Wings.Buy((int)button.Index);

    /// <summary>Until tomorrow, these wings are shown only to a player who asks for them.</summary>
    public void StopToday()
    {
        // Set before closing, so that the check of the hub's icon in OnCloseUI can see it.
        NotToday.Wings.IsPutAway = true;
        UI_Control.Instance.CloseUI(eGUISetID.Shop_SpecialWing);
    }

    protected override void AfterPurchase() => ShowUI();

    protected override void Wake()
    {
        base.Wake();
        for (int i = 0; i < Wings.Count; i++)
        {
            entries[i] = Object.Part($"window/items/{i}");
            entries[i].Part<Button>("bt_buyNow").OnClick(Purchase);
            var lines = NetUser.Instance.GetPackageLines(Wings[i]._itemIndex);
            for (int k = 0; k < Lines; k++)
            {
                entries[i].Part<RewardTile>($"{k}").Show(lines[k]._rewardType, lines[k]._itemIndex, lines[k]._itemCount);
                entries[i].Part<Label>($"txt_name{k}").Text = RewardManager.GetName(lines[k]._rewardType, lines[k]._itemIndex);
            }
        }
        Object.Part<Button>("window/bt_stop").OnClick(StopToday);
    }

    [Template("UI/set_shop_specialWing")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_shop_specialWing");
        var window = screen.Window("window", "wing_title", 770, 1076, 0, -92);
        window.Text("txt_info", "wing_info", 0, 458, 560, 25, Ink.Soft);
        var items = window.Well("items", 0, 24, 726, 828);
        for (int i = 0; i < Wings.Count; i++)
        {
            // Only the height is taken from the column; x stays 0.
            var entry = items.Node($"{i}", 0, Layout.Column(Wings.Count, i, 162).Y);
            entry.Image("bg", "card", 0, 0, 704, 154);
            entry.Text("txt_title", $"package_wing_{i + 1}", 238, 42, 190, 24, lines: 2);
            for (int k = 0; k < Lines; k++)
            {
                // Tiles stand 118 apart, at -286, -168, -50 and 68, which leaves the right side
                // for the title and button.
                RewardTile.Build(entry, $"{k}", -286 + k * 118, 26, 88).TellOnClick();
                entry.Text($"txt_name{k}", "", -286 + k * 118, -45, 118, 20, lines: 2);
            }
            // The index that Purchase passes to Wings.Buy. It must match the entry's place in
            // Wings.
            entry.Button("bt_buyNow", "", 238, -30, 200, 78, Tone.Orange).Index = i;
            entry.Icon("set_lock", "icon_lock", 238, -28, 76);
            entry.Icon("set_buyComplete", "icon_checkstamp", 238, -28, 80);
        }
        window.Text("txt_free", "offer_free", -130, -466, 400, 23, Ink.Good, lines: 2);
        window.Button("bt_stop", "wing_stop", 220, -466, 260, 84, Tone.Grey);
        SmallPrint.Build(screen);
        screen.Add<UI_Shop_SpecialWing>();
        return screen;
    }
}
