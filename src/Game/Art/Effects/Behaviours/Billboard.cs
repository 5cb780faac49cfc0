/*
 * Looks up a camera once in Start and faces it in each LateUpdate, doing nothing while none is
 * alive.
 */
namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Turns its object to the camera.</summary>
public sealed class Billboard : Component
{
    private Camera? mainCam;

    protected override void Start() => mainCam = World.FindComponent<Camera>();

    protected override void LateUpdate()
    {
        if (mainCam.IsAlive()) Object.LookAt(mainCam.Object.Position);
    }
}
