/*
 * Keeps an on or off state and shows it through two optional marks, one for each value. A click on
 * the object's button, added if missing, flips IsChecked, which raises Changed once the marks have
 * switched.
 */
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>A switch that a click turns over.</summary>
public sealed class Toggle : Component
{
    private bool isChecked;

    /// <summary>Shown while it is on.</summary>
    public SceneObject? Mark { get; set; }
    public SceneObject? OffMark { get; set; }

    public event Action<bool>? Changed;

    public bool IsChecked
    {
        get => isChecked;
        set
        {
            if (isChecked == value) return;
            SetSilently(value);
            Changed?.Invoke(value);
        }
    }

    /// <summary>Changes it without telling anyone.</summary>
    public void SetSilently(bool value)
    {
        isChecked = value;
        Mark?.SetActive(value);
        OffMark?.SetActive(!value);
    }

    protected override void Wake()
    {
        // Goes past the IsChecked setter, which would return on the equal value and leave the
        // marks as they stood.
        SetSilently(isChecked);
        Object.GetOrAdd<Button>().OnClick(Turn);
    }

    private void Turn() => IsChecked = !isChecked;
}
