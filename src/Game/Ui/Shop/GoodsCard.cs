/*
 * A card for one article on sale, built once and filled as often as needed. Build makes the parts
 * and keeps hold of them, and Show overwrites picture, texts, price and sold state together, so
 * nothing of an earlier article remains. A press on the price runs whatever Order holds at that
 * moment.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Shop;

/// <summary>Something on a shelf, with its price below its name. What is sold has a stamp in place of the price.</summary>
internal sealed class GoodsCard : Component
{
    public const float Width = 348, Height = 186;
    private const float Tile = 124;
    private static readonly Colour sold = Colour.Rgb(0xcfc0ac);

    private Sprite card = null!, frame = null!, icon = null!, grade = null!;
    private Label count = null!, title = null!;
    private SceneObject stamp = null!;
    private Button buy = null!;

    /// <summary>Buys what it shows.</summary>
    public Action? Order { get; set; }

    public static GoodsCard Build(SceneObject parent, string name, float x, float y)
    {
        var card = parent.Image(name, "card", x, y, Width, Height);
        // Measured from the middle of the card: -174 + 62 + 16 = -96, which leaves 16 between the
        // card's left edge and the frame.
        var frame = card.Object.Image("frame", Looks.Frame(1), -Width / 2 + Tile / 2 + 16, 0, Tile, Tile);
        var goods = new GoodsCard
        {
            card = card, frame = frame,
            icon = frame.Object.Icon("icon", "", 0, 4, Tile * .76f),
            grade = frame.Object.Icon("icon_grade", "", -Tile * .38f, Tile * .37f, Tile * .36f),
            count = frame.Object.Text("num_count", "", 2, -Tile * .34f, Tile * .9f, Tile * .22f, Ink.White, Align.Right),
            title = card.Object.Text("txt_name", "", 72, 46, 180, 25, lines: 2),
            stamp = card.Object.Node("txt_soldOut", 72, -38),
            buy = card.Object.PriceButton("bt_buy", "icon_coin", "", 72, -38, 184, 80),
        };
        // Order is looked up at the press, so it can be set or replaced after Build; while it is
        // null a press does nothing.
        goods.buy.OnClick(() => goods.Order?.Invoke());
        goods.stamp.LocalEuler = new(0, 0, 6);
        goods.stamp.Text("text", "goods_sold", 0, 0, 180, 30, Ink.Bad);
        return card.Object.Add(goods);
    }

    public void Show(string picture, int rarity, int amount, string text, string currency, int price, bool isSold = false)
    {
        frame.Name = Looks.Frame(rarity);
        icon.Name = picture;
        // A rarity of 0 or less has no star, and the empty name leaves the grade without a
        // picture.
        grade.Name = rarity > 0 ? $"star_circle_{rarity}" : "";
        count.Text = amount.Grouped();
        title.Text = text;
        buy.Object.Part<Sprite>("icon").Name = currency;
        buy.Object.Part<Label>("text").Text = price.Grouped();
        // Button and stamp lie on the same spot, so exactly one of them may be shown.
        buy.Object.SetActive(!isSold);
        stamp.SetActive(isSold);
        card.Colour = frame.Colour = isSold ? sold : Colour.White;
    }
}
