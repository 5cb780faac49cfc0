/*
 * Moves a camera's blur step by step, in real time, towards the goal that Set leaves on it.
 */
namespace Drumroad.Game.Ui.Framework;

/// <summary>Lets the picture of the world go soft behind menus.</summary>
public sealed class WorldBlur : Component
{
    /// <summary>
    /// The way from 0 to 1 takes a sixth of a second.
    /// </summary>
    private const float PerSecond = 6;

    private Camera camera = null!;
    private float wanted;

    public static void Set(bool on)
    {
        var world = World.Current;
        // The component is added at the first call and found again later; without a camera nothing
        // happens.
        if ((world.FindTag<Camera>("MainCamera") ?? world.FindComponent<Camera>()) is { } seen) seen.Object.GetOrAdd<WorldBlur>().wanted = on ? 1 : 0;
    }

    protected override void Wake() => camera = GetComponent<Camera>()!;

    protected override void Update()
    {
        if (camera.Blur != wanted) camera.Blur = Maths.MoveTowards(camera.Blur, wanted, PerSecond * Time.RealDelta);
    }
}
