namespace Drumroad.Engine.Widgets;

/// <summary>Fills the progress bar of its object, or the sprite.</summary>
public sealed class TweenFill : Tween
{
    public float From { get; set; }
    public float To { get; set; } = 1;

    protected override void Apply(float eased)
    {
        float amount = From + (To - From) * eased;
        if (GetComponent<ProgressBar>() is { } bar) bar.Value = amount;
        else if (GetComponent<Sprite>() is { } sprite) sprite.Amount = Math.Clamp(amount, 0, 1);
    }
}
