using Drumroad.Engine.Graphics.Flat;

namespace Drumroad.Engine.Widgets;

/// <summary>
/// Text that never leaves its box: it shrinks. Markup: [rrggbb]…[-] colours, [b]…[/b], [sub]…[/sub], [sup]…[/sup]; [c]…[/c] is accepted and changes nothing.
/// </summary>
public sealed class Label : Widget
{
    private TextStyle style = new();
    private string text = "";
    private TextPicture? picture;

    public string Text
    {
        get => text;
        set
        {
            value ??= "";
            if (text == value) return;
            text = value;
            picture = null;
        }
    }

    /// <summary>The height of the letters in units, where the box allows it.</summary>
    public float Size { get => style.Size; set => Change(style with { Size = value }); }
    public Align Align { get => style.Align; set => Change(style with { Align = value }); }
    public Colour OutlineColour { get => style.Outline; set => Change(style with { Outline = value }); }
    /// <summary>In units; 0 for none.</summary>
    public float Outline { get => style.OutlineWidth; set => Change(style with { OutlineWidth = value }); }
    /// <summary>Breaks lines that are too long; otherwise they shrink.</summary>
    public bool Wraps { get => style.Wraps; set => Change(style with { Wraps = value }); }
    /// <summary>Whether brackets are markup.</summary>
    public bool HasMarkup { get => style.HasMarkup; set => Change(style with { HasMarkup = value }); }

    /// <summary>What the text takes up, in units.</summary>
    public Vector2 PrintedSize => Picture.Size;

    /// <summary>Makes the box as tall as the wrapped text needs at full size.</summary>
    public Label FitHeight()
    {
        Height = float.MaxValue;
        Height = Picture.Size.Y;
        return this;
    }

    protected internal override void Paint(FlatPainter painter)
    {
        if (text.Length > 0 && Colour.A > 0) painter.Text(Picture, Box, Colour.A / 255f);
    }

    private TextPicture Picture
    {
        get
        {
            var wanted = style with { Width = Width, Height = Height, Colour = Colour with { A = 255 }, Writing = Fonts.Preferred };
            if (picture is null || picture.Style != wanted) picture = new(text, wanted);
            return picture;
        }
    }

    private void Change(TextStyle changed)
    {
        if (style == changed) return;
        style = changed;
        picture = null;
    }
}
