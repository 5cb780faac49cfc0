namespace Drumroad.Engine.Widgets;

/// <summary>Fades the panel of its object with all below it, or the widget alone.</summary>
public sealed class TweenAlpha : Tween
{
    public float From { get; set; }
    public float To { get; set; } = 1;

    protected override void Apply(float eased)
    {
        float alpha = From + (To - From) * eased;
        if (GetComponent<Panel>() is { } panel) panel.Alpha = Math.Clamp(alpha, 0, 1);
        else if (GetComponent<Widget>() is { } widget) widget.Alpha = alpha;
    }
}
