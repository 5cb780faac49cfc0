/*
 * Builds the small parts that show a player's state: currency chips, bars, star rows, name plates
 * and item slots. Each method hangs a named tree of children below the parent, using the kit's own
 * Image, Icon, Text and Node, and returns the piece that callers update later. Child names are
 * therefore part of the contract for code that looks them up.
 */
namespace Drumroad.Game.Ui.Framework.Style;

public static partial class Kit
{
    /// <summary>How much of a currency the player has; child "num". With a plus button "bt_plus" where more can be had.</summary>
    public static Label Currency(this SceneObject parent, string name, string icon, string amount, float x, float y, float width = 190, bool canAdd = false)
    {
        const float height = 54;
        var chip = parent.Image(name, "chip", x, y, width, height).Object;
        // Room kept free at the right end. The number's box starts 57 from the chip's left edge,
        // clear of the icon, and ends right + 1 before the other edge: 23 without a plus, 43 with
        // one, whose picture reaches 37 inwards.
        float right = canAdd ? 42 : 22;
        var num = chip.Text("num", amount, (56 - right) / 2, 0, width - 58 - right, 27, Ink.Plain, Align.Right);
        chip.Icon("icon", icon, -width / 2 + 22, 1, 62);
        if (canAdd)
        {
            var plus = chip.Image("bt_plus", Looks.Button(Tone.Green), width / 2 - 14, 0, 46, 46).Object;
            plus.Icon("icon", "icon_plus", 0, 2, 26);
            // Pressable raises the area to its minimum of 64 a side, so it is larger than the
            // picture.
            Pressable(plus, 46, 46);
        }
        return num;
    }

    /// <summary>A bar that fills; its text is the child "text".</summary>
    public static ProgressBar Gauge(this SceneObject parent, string name, float x, float y, float width, float height,
        Colour colour, float value = 1, string text = "")
    {
        // The border shrinks with thin bars: a height of 20 gives 3.6, and from about 34 upwards
        // it stays 6.
        float edge = MathF.Min(6, height * .18f);
        var back = parent.Image(name, "gauge", x, y, width, height).Object;
        var fill = back.Image("fill", "gauge_fill", -width / 2 + edge, 0, width - 2 * edge, height - 2 * edge).Tint(colour);
        // With the pivot on its left edge the fill starts at its x, and a change of width moves
        // only its right end.
        fill.Pivot = new(0, .5f);
        back.Text("text", text, 0, 0, width - 20, MathF.Min(height * .72f, 26), Ink.White);
        return back.Add(new ProgressBar { Foreground = fill, FullWidth = width - 2 * edge, Value = value });
    }

    /// <summary>So many stars of so many; children "star0" …</summary>
    public static SceneObject Stars(this SceneObject parent, string name, int count, int of, float x, float y, float size = 44)
    {
        var row = parent.Node(name, x, y);
        // A count above the total simply fills the whole row, and zero or less leaves it empty.
        for (int i = 0; i < of; i++) row.Icon("star" + i, i < count ? "star" : "star_empty", Layout.Row(of, i, size * 1.04f).X, 0, size);
        return row;
    }

    /// <summary>A dark band with a text, for names on pictures.</summary>
    public static Label Plate(this SceneObject parent, string name, string text, float x, float y, float width, float height = 46)
    {
        var plate = parent.Image(name, "card_dark", x, y, width, height).Object;
        return plate.Text("text", text, 0, 1, width - 24, height * .52f, Ink.Plain);
    }

    /// <summary>A place for a thing: frame by rarity, picture, level, count, stars, all filled through <see cref="ItemSlot"/>.</summary>
    public static ItemSlot Slot(this SceneObject parent, string name, float x, float y, float size = 148)
    {
        var frame = parent.Image(name, "frame_empty", x, y, size, size);
        var slot = frame.Object;
        var glow = slot.Image("select", "select", 0, 0, size + 14, size + 14);
        glow.Object.Add(new TweenScale { From = new(.97f), To = new(1.02f), Duration = .5f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true });
        // A new slot starts unselected, as IsSelected reads this object's active state.
        glow.Object.SetActive(false);
        var icon = slot.Icon("icon", "", 0, 3, size * .8f);
        // It has no size yet because ItemSlot.Show sets its width from the number of stars.
        var stars = slot.Image("stars", "", 0, -size / 2 + size * .13f, 0, 0);
        var level = slot.Text("num_level", "", size * .17f, size / 2 - size * .17f, size * .5f, size * .16f, Ink.White, Align.Right);
        var count = slot.Text("num_count", "", size * .1f, -size / 2 + size * .16f, size * .7f, size * .17f, Ink.White, Align.Right);
        Pressable(slot, size, size);
        return slot.Add(new ItemSlot { Frame = frame, Icon = icon, Stars = stars, Level = level, Count = count, Selection = glow.Object });
    }
}
