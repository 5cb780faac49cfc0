namespace Drumroad.Game.Ui.Framework;

/// <summary>Shows its object for a moment. Once hidden, with its parents too, it stays so.</summary>
public sealed class Glimpse : Component
{
    private float left;

    public void Show(float realSeconds)
    {
        Object.SetActive(false).SetActive(true);
        left = realSeconds;
    }

    protected override void Update()
    {
        left -= Time.RealDelta;
        if (left <= 0) Object.SetActive(false);
    }

    protected override void Disabled() => Object.SetActive(false);
}
