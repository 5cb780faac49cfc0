using Drumroad.Engine.Graphics;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Widgets;

/// <summary>Keeps its object over a point of the world. Out of view it hides its children and goes on following.</summary>
public class Follower : Component
{
    private const float GrowSpeed = 10;

    private bool isGrowing;

    /// <summary>What it follows; without one it stays at <see cref="Point"/>.</summary>
    public SceneObject? Target { get; set; }
    public Vector3 Point { get; set; }
    /// <summary>Added to the target's place, in the world.</summary>
    public Vector3 Shift { get; set; }
    /// <summary>The camera that sees the world; the scene's main camera by default.</summary>
    public Camera? Camera { get; set; }
    /// <summary>Grows in whenever it appears.</summary>
    public bool Grows { get; set; }

    public bool IsInView { get; private set; }

    protected override void Enabled() => Show(false);

    protected override void LateUpdate() => Follow();

    /// <summary>Takes its place at once.</summary>
    public void Follow()
    {
        if (Target.IsAlive()) Point = Target.Position + Shift;
        if (!Camera.IsAlive()) Camera = World.FindTag<Camera>("MainCamera") ?? World.FindComponent<Camera>();
        if (Camera is null) return;
        var seen = Camera.WorldToView(Point, Platform.Screen.Aspect);
        bool isInView = seen is { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 };
        if (isInView != IsInView) Show(isInView);
        if (isInView) Object.LocalPosition = new(Canvas.FromView(seen), 0);
        if (!isGrowing) return;
        Object.LocalScale = Maths.MoveTowards(Object.LocalScale, Vector3.One, GrowSpeed * Time.Delta);
        isGrowing = Object.LocalScale != Vector3.One;
    }

    private void Show(bool isShown)
    {
        IsInView = isShown;
        if (Grows)
        {
            Object.LocalScale = Vector3.Zero;
            isGrowing = true;
        }
        foreach (var child in Object.Children) child.SetActive(isShown);
    }
}
