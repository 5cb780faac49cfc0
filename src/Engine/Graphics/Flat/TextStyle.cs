/*
 * Holds the choices by which a text is set, coloured and fitted to its box.
 */
namespace Drumroad.Engine.Graphics.Flat;

public enum Align { Left, Centre, Right }

/// <summary>
/// The empty parameter list makes new TextStyle() run the initialisers; default skips them, leaving
/// Size 0.
/// </summary>
internal readonly record struct TextStyle()
{
    public float Size { get; init; } = 28;
    public float Width { get; init; }
    public float Height { get; init; }
    public Colour Colour { get; init; }
    public Colour Outline { get; init; } = Colour.Rgb(0x4a2f4f);
    public float OutlineWidth { get; init; }
    public Align Align { get; init; } = Align.Centre;
    public Writing Writing { get; init; }
    public bool Wraps { get; init; }
    public bool HasMarkup { get; init; } = true;
}
