namespace Drumroad.Game.Art.Loot;

/// <summary>The hit-point bar over a monster. It shows itself at the first damage, and goes from one monster of its slot to the next.</summary>
public sealed class Gauge_3d : Component
{
    private SceneObject gauge = null!;
    private SceneObject? target;
    private bool show, init;
    private float height = 5;

    public void Init(SceneObject newTarget, float newHeight)
    {
        Disappear();
        (target, height, init) = (newTarget, newHeight, true);
        SetLength(1);
    }

    public void SetLength(float value)
    {
        if (!init) return;
        if (value <= 0)
        {
            init = false;
            Disappear();
            return;
        }
        gauge.LocalScale = gauge.LocalScale with { X = value };
        if (value != 1) Show();
    }

    public void Show()
    {
        show = true;
        Object.SetActive(true);
    }

    protected override void Wake()
    {
        gauge = Object.Part("fill");
        Object.SetActive(false);
    }

    protected override void LateUpdate()
    {
        if (!show || !target.IsAlive()) Disappear();
        else Object.Position = target.Position + new Vector3(0, height, 0);
    }

    private void Disappear()
    {
        Object.SetActive(false);
        show = false;
    }
}
