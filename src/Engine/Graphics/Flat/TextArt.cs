/*
 * Draws a text around the middle of its picture through a TextPicture built anew in each Paint,
 * with letter size and outline taken from the height so that they grow with it.
 */
using SkiaSharp;

namespace Drumroad.Engine.Graphics.Flat;

/// <summary>A word as a picture.</summary>
public sealed class TextArt(string text) : FlatArt
{
    public Colour Colour { get; init; } = Colour.White;
    public Colour Outline { get; init; }
    /// <summary>In shares of the height.</summary>
    public float Size { get; init; } = .7f;
    /// <summary>
    /// A share of the height too: .05 gives 5 at a height of 100.
    /// </summary>
    public float OutlineWidth { get; init; }
    public Writing Writing { get; init; }

    internal override void Paint(SKCanvas canvas, float width, float height)
    {
        var picture = new TextPicture(text, new TextStyle
        {
            Width = width, Height = height, Size = height * Size, Writing = Writing, HasMarkup = false,
            Colour = Colour, Outline = Outline, OutlineWidth = height * OutlineWidth,
        });
        // Corner.Y is subtracted where Corner.X is added, since the canvas counts y downwards.
        canvas.Translate(width / 2 + picture.Corner.X, height / 2 - picture.Corner.Y);
        picture.Paint(canvas);
    }
}
