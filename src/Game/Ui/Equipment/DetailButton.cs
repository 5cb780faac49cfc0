/*
 * A button that lays out its own text, icon and price by its size and by which of them are
 * present. Build makes the parts at provisional sizes; Place gives the real size and SetPrice the
 * price and icon, and both end in Arrange, which computes the places anew. Show switches the
 * button on or off and sets what a press does, while IsUsable changes only its look and whether it
 * can be pressed.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Equipment;

/// <summary>A button with what it does and, below, what that costs or yields. It fits any size.</summary>
internal sealed class DetailButton : Component
{
    /// <summary>
    /// The icon's side as a share of the button's height: 96 high gives an icon of about 44.
    /// </summary>
    private const float IconShare = .46f;

    private Tone tone;
    private Sprite face = null!, icon = null!;
    private Label text = null!, num = null!;
    private Action? action;

    /// <summary>Whether it belongs to the lower rows of smaller buttons.</summary>
    public bool IsAside { get; private init; }

    /// <summary>
    /// Does not arrange again. Where the text stands beside an icon its place depends on its
    /// printed width, so set it before SetPrice or Place.
    /// </summary>
    public string Text { set => text.Text = value; }

    /// <summary>Grey and dead while not.</summary>
    public bool IsUsable
    {
        set
        {
            GetComponent<Button>()!.IsEnabled = value;
            face.Name = Looks.Button(value ? tone : Tone.Grey);
            Ink.On(value ? tone : Tone.Grey).Write(text);
        }
    }

    /// <summary>
    /// Replaces the former action as well; with null the button can be shown, but a press does
    /// nothing.
    /// </summary>
    public void Show(bool active, Action? onClick)
    {
        Object.SetActive(active);
        action = onClick;
    }

    /// <summary>An icon without a number stands beside the text.</summary>
    public void SetPrice(string price, string iconName, Colour? colour = null)
    {
        (num.Text, icon.Name) = (price, iconName);
        num.Colour = colour ?? Colour.White;
        Arrange();
    }

    public void Place(float x, float y, float width, float height)
    {
        Object.LocalPosition = new(x, y, 0);
        (face.Width, face.Height) = (width, height);
        Arrange();
    }

    /// <summary>
    /// With a price the text moves to the upper part and the number takes the lower one. Without a
    /// price the text has the whole height, and shares its line with the icon if there is one.
    /// </summary>
    private void Arrange()
    {
        const float gap = 5, lift = 5;
        float height = face.Height, inner = face.Width - 24, size = height * IconShare;
        bool hasIcon = icon.Name != "", hasPrice = num.Text != "";
        (icon.Width, icon.Height) = (size, size);
        text.Height = height * (hasPrice ? .36f : .6f);
        text.Width = hasIcon && !hasPrice ? inner - size : inner;
        text.Object.LocalPosition = new(0, hasPrice ? height * .21f : lift, 0);
        if (!hasIcon) return;

        // The icon and what stands beside it are centred together.
        var beside = hasPrice ? num : text;
        float y = hasPrice ? -height * .15f : lift;
        beside.Width = inner - size - gap;
        // Text too long for its box counts only as wide as the box. For example, an icon of 44,
        // the gap of 5 and a number printed 31 wide make 80, so half is 40: the icon's centre goes
        // to -18 and the number's to 24.5.
        float printed = MathF.Min(beside.PrintedSize.X, beside.Width), half = (size + gap + printed) / 2;
        icon.Object.LocalPosition = new(-half + size / 2, y, 0);
        beside.Object.LocalPosition = new(half - printed / 2, y, 0);
    }

    /// <summary>A button that always costs something.</summary>
    public static DetailButton Priced(SceneObject parent, string name, string text, float x, float y, float width, Tone tone, string icon)
    {
        var button = Build(parent, name, text, tone);
        button.SetPrice("0", icon);
        button.Place(x, y, width, 96);
        return button;
    }

    public static DetailButton Build(SceneObject parent, string name, string text, Tone tone, bool isAside = false)
    {
        // The size is provisional; Place sets the real one.
        var face = parent.Image(name, Looks.Button(tone), 0, 0, 100, 80);
        var o = face.Object;
        float size = isAside ? 21 : 26;
        var button = new DetailButton
        {
            IsAside = isAside, tone = tone, face = face,
            text = o.Text("text", text, 0, 0, 80, size, Ink.On(tone)), icon = o.Icon("icon", "", 0, 0, 0),
            num = o.Text("num_cost", "", 0, 0, 80, size, Ink.White),
        };
        // The handler is bound once and reads the action at the press, so Show can exchange it at
        // any time.
        o.Add(new Button().OnClick(() => button.action?.Invoke()));
        return o.Add(button);
    }
}
