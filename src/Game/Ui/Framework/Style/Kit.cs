namespace Drumroad.Game.Ui.Framework.Style;

/// <summary>
/// Builds screens in the game's style. Places and sizes are units of a canvas of 800 × 1280, measured from the middle of the parent.
/// Texts are keys of the dictionary, or shown as they stand.
/// </summary>
public static partial class Kit
{
    /// <summary>What two lines at seven tenths of their size need, in heights of the full letters.</summary>
    private const float TwoSmallLines = 1.58f;

    static Kit() => Looks.Register();

    /// <summary>An object that only holds others.</summary>
    public static SceneObject Node(this SceneObject parent, string name, float x = 0, float y = 0) => new(name, parent) { LocalPosition = new(x, y, 0) };

    /// <summary>Any picture of <see cref="Looks"/>, stretched.</summary>
    public static Sprite Image(this SceneObject parent, string name, string picture, float x, float y, float width, float height) =>
        parent.Node(name, x, y).Add(new Sprite { Name = picture, Width = width, Height = height });

    public static Sprite Icon(this SceneObject parent, string name, string picture, float x, float y, float size) =>
        parent.Image(name, picture, x, y, size, size);

    /// <summary>One line, or several with <paramref name="lines"/>. It shrinks to stay in its box.</summary>
    public static Label Text(this SceneObject parent, string name, string text, float x, float y, float width,
        float size = 26, Ink? ink = null, Align align = Align.Centre, int lines = 1)
    {
        var o = parent.Node(name, x, y);
        var label = o.Add(new Label { Text = text, Width = width, Height = size * (1.22f * lines + .1f), Size = size, Align = align, Wraps = lines > 1 });
        (ink ?? Ink.Dark).Write(label);
        // What looks like a key is taken for one, so that a misspelt key is a fault.
        if (Localization.Has(text) || text.Contains('_') && !text.Contains(' ')) o.Add(new LocalText(() => Localization.Get(text)));
        return label;
    }

    /// <summary>A line that is far too long becomes two smaller ones instead of shrinking further.</summary>
    public static Label OrTwoLines(this Label label)
    {
        (label.Wraps, label.Height) = (true, label.Size * TwoSmallLines);
        return label;
    }

    /// <summary>For a label that stays while the settings are open: it follows a change of language.</summary>
    /// <param name="fit">Shapes what surrounds the words, each time they are written.</param>
    public static void Say(this Label label, Func<string> words, Action? fit = null)
    {
        var local = label.GetComponent<LocalText>() ?? label.Object.Add(new LocalText(words));
        (local.Words, local.Fit) = (words, fit);
        local.Show();
    }

    public static void Say(this Label label, string key, params object?[] values) => label.Say(() => Localization.Get(key, values));

    /// <summary>Keeps it at a side of the window: (0, 1) the top, (-1, -1) the bottom left corner.</summary>
    public static T Pin<T>(this T part, float sideX, float sideY) where T : Component
    {
        part.Object.GetOrAdd<Anchor>().Side = new Vector2(sideX, sideY);
        return part;
    }

    public static SceneObject Pin(this SceneObject part, float sideX, float sideY)
    {
        part.GetOrAdd<Anchor>().Side = new Vector2(sideX, sideY);
        return part;
    }

    /// <summary>Lets it take the room that a wider or taller window gives.</summary>
    public static T Grow<T>(this T part, float width, float height) where T : Component
    {
        part.Object.GetOrAdd<Anchor>().Grow = new Vector2(width, height);
        return part;
    }

    public static SceneObject Grow(this SceneObject part, float width, float height)
    {
        part.GetOrAdd<Anchor>().Grow = new Vector2(width, height);
        return part;
    }

    /// <summary>Keeps presses from what lies behind.</summary>
    public static T Block<T>(this T part) where T : Component
    {
        part.Object.GetOrAdd<HitArea>();
        return part;
    }

    public static T Tint<T>(this T widget, Colour colour) where T : Widget
    {
        widget.Colour = colour;
        return widget;
    }
}
