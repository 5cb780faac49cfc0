using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.Ui.Shop;

/// <summary>A knight on show in a shop. It stands high above the town, and the extra camera films it over the screen, to the left.</summary>
internal sealed class Showcase(StripControl? town)
{
    private const float Turn = -20;
    private static readonly Vector3 stage = new(0, 50, 0);
    /// <summary>From so far that the tallest hat stays below the tabs.</summary>
    private static readonly CameraShot shot = new(new(-2.35f, 52.1f, 23), Tilt: 0, View: 40, Far: 30);

    /// <summary>Only the town and the clan hall have a place for it.</summary>
    public bool IsOpen => town?.cam_extra is not null;
    public KnightPlayer? Knight { get; private set; }

    public void Film(bool on) => shot.Film(town?.cam_extra, on);

    public void Show(KnightPlayer knight)
    {
        Clear();
        Knight = knight;
        town?.LoadKnight(-1, knight, false, false, stage, 0);
        if (knight.body is { } body) body.LocalEuler = new(0, Turn, 0);
    }

    public void Clear()
    {
        Knight?.body?.Destroy();
        Knight = null;
    }
}
