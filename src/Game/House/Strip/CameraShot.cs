using Drumroad.Game.House.Town;

namespace Drumroad.Game.House.Strip;

/// <summary>How the extra camera films a stage that stands high above the strip. Each shot sets all that the one before has changed.</summary>
/// <param name="Tilt">Degrees by which it looks down. It always faces the stage from the front.</param>
/// <param name="View">The field of view in degrees.</param>
internal readonly record struct CameraShot(Vector3 Place, float Tilt, float View, float Far)
{
    private const float SlideSeconds = .25f;

    /// <summary>One of <see cref="TownDepths"/>.</summary>
    public float Depth { get; init; } = TownDepths.BeforeWidgets;
    /// <summary>Whether things do not grow smaller with their distance.</summary>
    public bool IsFlat { get; init; }
    public bool ShowsSky { get; init; }

    /// <summary>Makes room beside what stands on the stage.</summary>
    public static void Slide(SceneObject? camera, float x) => camera?.MoveTo(camera.LocalPosition with { X = x }, SlideSeconds, Ease.Out);

    public void Film(SceneObject? camera, bool on)
    {
        if (camera is null) return;
        // A slide would wait, and go on under the next screen.
        camera.GetComponent<TweenPosition>()?.Stop();
        camera.SetActive(on);
        if (!on) return;
        camera.Place(Place, Maths.Euler(Tilt, 180, 0));
        var lens = camera.GetComponent<Camera>()!;
        (lens.FieldOfView, lens.IsOrthographic, lens.Far, lens.Depth, lens.ClearsSky) = (View, IsFlat, Far, Depth, ShowsSky);
    }
}
