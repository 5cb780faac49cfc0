/*
 * Setting the value or the full width resizes the foreground at once, so a foreground assigned
 * afterwards keeps its own width until the next such set.
 */
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Stretches its foreground by its value.</summary>
public sealed class ProgressBar : Component
{
    private float value;
    private float fullWidth;

    public Sprite? Foreground { get; set; }

    /// <summary>From 0 to 1; what lies beyond is cut.</summary>
    public float Value
    {
        get => value;
        set
        {
            // Math.Clamp lets NaN through, which would then reach the width.
            this.value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
            Show();
        }
    }

    public Colour Colour
    {
        get => Foreground?.Colour ?? Colour.White;
        set { if (Foreground is not null) Foreground.Colour = value; }
    }

    /// <summary>The foreground's width at value 1.</summary>
    public float FullWidth
    {
        // Until a positive width is known, it is read from the foreground, before Show overwrites
        // that: 300 at value .25 becomes 75, but 300 stays remembered here.
        get => fullWidth > 0 ? fullWidth : fullWidth = Foreground?.Width ?? 0;
        set
        {
            fullWidth = value;
            Show();
        }
    }

    private void Show()
    {
        if (Foreground is null) return;
        float full = FullWidth;
        Foreground.Width = full * value;
    }
}
