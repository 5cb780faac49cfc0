using Drumroad.Engine.Graphics.Flat;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Sets a value from 0 to 1 by dragging a thumb along its object's widget.</summary>
public sealed class Slider : Component
{
    private float value;

    public SceneObject? Thumb { get; set; }
    /// <summary>Fills up to the thumb.</summary>
    public ProgressBar? Bar { get; set; }
    /// <summary>How many values there are; 0 for any.</summary>
    public int Steps { get; set; }

    public event Action<float>? Changed;

    public float Value
    {
        get => value;
        set
        {
            float before = this.value;
            SetSilently(value);
            if (before != this.value) Changed?.Invoke(this.value);
        }
    }

    /// <summary>Changes it without telling anyone.</summary>
    public void SetSilently(float value)
    {
        value = Math.Clamp(value, 0, 1);
        this.value = Steps > 1 ? MathF.Round(value * (Steps - 1)) / (Steps - 1) : value;
        if (Bar is not null) Bar.Value = this.value;
        if (Thumb is not null) Thumb.LocalPosition = Thumb.LocalPosition with { X = Track.Low.X + this.value * Track.Size.X };
    }

    protected override void Wake()
    {
        var area = Object.GetOrAdd<HitArea>();
        area.Pressed += down => { if (down) Follow(); };
        area.Dragged += _ => Follow();
        SetSilently(value);
    }

    private Area Track => GetComponent<Widget>()?.Box ?? default;

    private void Follow()
    {
        if (Track.Size.X <= 0 || Touch.ToLocal(Object) is not { } place) return;
        Value = (place.X - Track.Low.X) / Track.Size.X;
    }
}
