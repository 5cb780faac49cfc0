using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.Ui.Shop;

/// <summary>A knight on show in a shop. It stands high above the town, and the extra camera films it over the screen, to the left.</summary>
internal sealed class Showcase(StripControl? town)
{
    private const float View = 40, Far = 30;
    private static readonly Vector3 camera = new(-1.95f, 50.7f, 18.5f), stage = new(0, 50, 0);

    /// <summary>Only the town and the clan hall have a place for it.</summary>
    public bool IsOpen => town?.cam_extra is not null;
    public KnightPlayer? Knight { get; private set; }

    /// <param name="lower">How far below its usual place the knight appears.</param>
    public void Film(bool on, float lower = 0)
    {
        if (town?.cam_extra is not { } extra) return;
        extra.SetActive(on);
        if (!on) return;
        extra.Place(camera + new Vector3(0, lower, 0), Maths.Euler(0, 180, 0));
        var lens = extra.GetComponent<Camera>()!;
        (lens.FieldOfView, lens.IsOrthographic, lens.Far) = (View, false, Far);
    }

    public void Show(KnightPlayer knight, float turn = -20)
    {
        Clear();
        Knight = knight;
        town?.LoadKnight(-1, knight, false, false, stage, 0);
        if (knight.body is { } body) body.LocalEuler = new(0, turn, 0);
    }

    public void Clear()
    {
        Knight?.body?.Destroy();
        Knight = null;
    }
}
