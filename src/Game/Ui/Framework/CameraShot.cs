namespace Drumroad.Game.Ui.Framework;

/// <summary>How the extra camera films a stage that stands high above the town.</summary>
/// <param name="Tilt">Degrees by which it looks down. It always faces the stage from the front.</param>
/// <param name="View">The field of view in degrees.</param>
internal readonly record struct CameraShot(Vector3 Place, float Tilt, float View, float Far)
{
    public void Film(SceneObject? camera, bool on)
    {
        camera?.SetActive(on);
        if (camera is null || !on) return;
        camera.Place(Place, Maths.Euler(Tilt, 180, 0));
        var lens = camera.GetComponent<Camera>()!;
        (lens.FieldOfView, lens.IsOrthographic, lens.Far) = (View, false, Far);
    }
}
