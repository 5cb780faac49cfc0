/*
 * Blends the widget's colour between two ends as vectors, by eased progress; an object without a
 * widget is left alone.
 */
namespace Drumroad.Engine.Widgets;

/// <summary>Colours the widget of its object.</summary>
public sealed class TweenColour : Tween
{
    public Colour From { get; set; } = Colour.White;
    public Colour To { get; set; } = Colour.White;

    protected override void Apply(float eased)
    {
        if (GetComponent<Widget>() is { } widget) widget.Colour = Colour.From(Vector4.Lerp(From.ToVector(), To.ToVector(), eased));
    }
}
