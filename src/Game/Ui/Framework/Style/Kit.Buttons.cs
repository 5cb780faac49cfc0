namespace Drumroad.Game.Ui.Framework.Style;

public static partial class Kit
{
    /// <summary>A button with a text (child "text") and, if named, an icon before it (child "icon").</summary>
    public static Button Button(this SceneObject parent, string name, string text, float x, float y,
        float width = 220, float height = 92, Tone tone = Tone.Green, string icon = "")
    {
        var face = parent.Image(name, Looks.Button(tone), x, y, width, height).Object;
        float iconSize = icon == "" ? 0 : height * .52f, inner = width - 44 - iconSize;
        if (icon != "") face.Icon("icon", icon, -width / 2 + 24 + iconSize / 2, 4, iconSize);
        face.Text("text", text, iconSize / 2 + (icon == "" ? 0 : 2), 5, inner, MathF.Min(height * .36f, 34), Ink.On(tone));
        return Pressable(face, width, height);
    }

    /// <summary>Gives a button another colour, its text included. Grey is for what cannot be done now.</summary>
    public static void Paint(this SceneObject button, Tone tone)
    {
        button.GetComponent<Sprite>()!.Name = Looks.Button(tone);
        Ink.On(tone).Write(button.Part<Label>("text"));
    }

    /// <summary>A square button with a sign.</summary>
    public static Button RoundButton(this SceneObject parent, string name, string icon, float x, float y, Tone tone = Tone.Blue, float size = 76)
    {
        var face = parent.Image(name, Looks.Button(tone), x, y, size, size).Object;
        face.Icon("icon", icon, 0, 4, size * .6f);
        return Pressable(face, size, size);
    }

    /// <summary>A square button for what no sign says alone: it has a word below its sign.</summary>
    public static Button WordButton(this SceneObject parent, string name, string icon, string text, float x, float y, Tone tone = Tone.Blue, float size = 92)
    {
        var button = parent.RoundButton(name, icon, x, y, tone, size);
        var sign = button.Object.Part("icon");
        (sign.LocalPosition, sign.LocalScale) = (new(0, size * .16f, 0), new(.82f));
        button.Object.Text("text", text, 0, -size * .21f, size - 14, size * .22f, Ink.On(tone));
        return button;
    }

    /// <summary>A <see cref="WordButton"/> with room for a long word.</summary>
    public static Button WideWordButton(this SceneObject parent, string name, string icon, string text, float x, float y)
    {
        const float added = 18;
        var button = parent.WordButton(name, icon, text, x, y);
        button.GetComponent<Sprite>()!.Width += added;
        button.Area.Size += new Vector2(added, 0);
        button.Object.Part<Label>("text").Width += added;
        return button;
    }

    /// <summary>A large icon with its name below, as in menus of the town; child "mark" is for news.</summary>
    public static Button MenuButton(this SceneObject parent, string name, string icon, string text, float x, float y, float size = 96)
    {
        var face = parent.Icon(name, icon, x, y, size).Object;
        face.Text("text", text, 0, -size * .5f, size * 1.35f, size * .24f, Ink.White);
        face.Mark("mark", size * .4f, size * .36f).Object.SetActive(false);
        return Pressable(face, size, size);
    }

    /// <summary>A price on a button: an icon and a number (children "icon", "text").</summary>
    public static Button PriceButton(this SceneObject parent, string name, string currency, string price, float x, float y,
        float width = 200, float height = 84, Tone tone = Tone.Green) =>
        parent.Button(name, price, x, y, width, height, tone, currency);

    /// <summary>A small red mark that says that there is something to see.</summary>
    public static Sprite Mark(this SceneObject parent, string name, float x, float y, string picture = "icon_alarm", float size = 36) =>
        parent.Icon(name, picture, x, y, size);

    /// <summary>A switch with a knob; children "on" and "off".</summary>
    public static Toggle Switch(this SceneObject parent, string name, float x, float y, bool isOn = true)
    {
        const float width = 116, height = 64;
        var face = parent.Node(name, x, y);
        var on = face.Image("on", "gauge", 0, 0, width, height).Object;
        on.Image("fill", "gauge_fill", 0, 0, width - 12, height - 12).Tint(Colour.Rgb(0x6fd060));
        on.Image("knob", "knob", width / 2 - height / 2, 0, height, height);
        var off = face.Image("off", "gauge", 0, 0, width, height).Object;
        off.Image("knob", "knob", -width / 2 + height / 2, 0, height, height).Tint(Colour.Rgb(0xd8cce0));
        Pressable(face, width, height);
        var toggle = face.Add(new Toggle { Mark = on, OffMark = off });
        toggle.SetSilently(isOn);
        return toggle;
    }

    /// <summary>A track with a thumb.</summary>
    public static Slider Slide(this SceneObject parent, string name, float x, float y, float width, float value = 1)
    {
        const float height = 30, thumb = 64;
        var track = parent.Image(name, "gauge", x, y, width, height);
        var fill = track.Object.Image("fill", "gauge_fill", -width / 2 + 5, 0, width - 10, height - 10).Tint(Colour.Rgb(0xffb23e));
        fill.Pivot = new(0, .5f);
        var bar = track.Object.Add(new ProgressBar { Foreground = fill, FullWidth = width - 10 });
        var knob = track.Object.Image("thumb", "knob", 0, 0, thumb, thumb).Object;
        track.Object.Add(new HitArea { Size = new(width + thumb, thumb + 10) });
        var slider = track.Object.Add(new Slider { Thumb = knob, Bar = bar });
        slider.SetSilently(value);
        return slider;
    }

    /// <summary>A field to type into.</summary>
    public static TextInput Input(this SceneObject parent, string name, string hint, float x, float y, float width, int mostLetters = 12)
    {
        var field = parent.Image(name, "well_light", x, y, width, 76).Object;
        var label = field.Text("label", "", 0, 0, width - 40, 32);
        return field.Add(new TextInput { Label = label, Hint = field.Text("hint", hint, 0, 0, width - 40, 28, Ink.Soft).Object, MostLetters = mostLetters });
    }
}
