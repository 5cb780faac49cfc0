/*
 * A card that offers an amount of goods for a price. Build lays out empty, named parts and makes
 * the whole card one button; Show finds the parts by path and overwrites them all, so a card can
 * be filled again. The names in Build and the paths in Show must agree.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Shop;

/// <summary>A heap of gold or gems with its price. All of the card can be pressed.</summary>
internal sealed class PackCard : Component
{
    public const float Width = 228, Height = 386;

    public Button Buy { get; private set; } = null!;

    public static PackCard Build(SceneObject parent, int index, float x, float y)
    {
        var card = parent.Card($"{index}", x, y, Width, Height);
        card.Text("txt_itemTitle", "", 0, 156, Width - 24, 25, lines: 2);
        card.Icon("rays", "rays", 0, 36, 210);
        card.Icon("icon", "", 0, 44, 176);
        card.Icon("icon_goods", "", -76, -78, 44);
        card.Text("txt_title", "", 22, -78, 146, 32);
        // Slightly tilted over the picture, and shown only when there is an extra.
        var extra = card.Image("set_bonus", Looks.Button(Tone.Red), 0, -38, 150, 40).Object;
        extra.LocalEuler = new(0, 0, 3);
        extra.Text("text", "", 0, 4, 140, 21, Ink.On(Tone.Red));
        var price = card.Image("set_cost", Looks.Button(Tone.Green), 0, -140, Width - 28, 80).Object;
        price.Icon("icon_cost", "", -52, 5, 44);
        price.Text("num_cost", "", 0, 5, 120, 32, Ink.On(Tone.Green));
        // The button sits on the card itself and carries its index, so a listener can tell which
        // card was pressed.
        return card.Add(new PackCard { Buy = card.Add(new Button { Index = index }) });
    }

    /// <param name="extra">What comes on top, or nothing.</param>
    public void Show(string picture, string name, string goods, int amount, string currency, string price, string extra = "")
    {
        Object.Part<Sprite>("icon").Name = picture;
        Object.Part<Label>("txt_itemTitle").Text = name;
        Object.Part<Sprite>("icon_goods").Name = goods;
        Object.Part<Label>("txt_title").Text = amount.Grouped();
        Object.Part<Sprite>("set_cost/icon_cost").Name = currency;
        Object.Part<Label>("set_cost/num_cost").Text = price;
        // Without a currency picture the price stands in the middle; with one it moves 24 to the
        // right to make room.
        Object.Part("set_cost/num_cost").LocalPosition = new(currency == "" ? 0 : 24, 5, 0);
        Object.Part("set_bonus").SetActive(extra != "");
        Object.Part<Label>("set_bonus/text").Text = extra;
    }
}
