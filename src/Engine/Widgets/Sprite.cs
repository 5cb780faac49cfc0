using Drumroad.Engine.Graphics.Flat;

namespace Drumroad.Engine.Widgets;

/// <summary>A picture by name, stretched to its box. To show a name that nobody knows is a fault, and draws nothing.</summary>
public sealed class Sprite : Widget
{
    private string name = "";
    private ArtPicture? picture;

    /// <summary>Case does not matter.</summary>
    public string Name
    {
        get => name;
        set
        {
            value ??= "";
            if (name == value) return;
            name = value;
            picture = null;
            CheckName();
        }
    }

    /// <summary>How much of it shows, from 0 to 1.</summary>
    public float Amount { get; set; } = 1;
    public Fill Fill { get; set; }
    /// <summary>Repeats the picture in its own size instead of stretching it.</summary>
    public bool IsTiled { get; set; }
    public bool IsGrey { get; set; }

    protected override void Start() => SpriteBook.Expect(name, Object);
    protected override void Enabled() => CheckName();

    protected internal override void Paint(FlatPainter painter)
    {
        if (name.Length == 0 || Colour.A == 0 || Amount <= 0 || Width <= 0 || Height <= 0) return;
        picture ??= new();
        painter.Art(picture, name, Box, Colour, Fill, Amount, IsTiled, IsGrey);
    }

    // Until its first frame it may still wear the template's stand-in.
    private void CheckName()
    {
        if (IsShown && IsStarted) SpriteBook.Expect(name, Object);
    }
}
