using Drumroad.Game.Art.World;

namespace Drumroad.Game.Battle.World;

/// <summary>Who darkens a battle for a while.</summary>
[Flags]
public enum Darkness
{
    None,
    /// <summary>A knight casts an ultimate: the land around him goes dark.</summary>
    Ultimate = 1,
    /// <summary>The time is up, and all turns red.</summary>
    Doom = 2,
    Any = Ultimate | Doom,
}

/// <summary>The light of a battle. Whoever darkens it takes away only his own darkness; it is light again when none is left. A night stays.</summary>
public sealed class StageLight
{
    /// <summary>Night darkens the land and hardly the figures; a moonlit edge lifts even dark ones off it.</summary>
    private static readonly Vector3 nightGround = new(0.4f, 0.41f, 0.5f), moonEdge = new(0.3f, 0.36f, 0.42f), lamplight = new(3, 1.2f, -0.7f);
    /// <summary>Torches light the road and those on it; the dark is in the walls and the distance.</summary>
    private static readonly Vector3 torchGround = new(0.62f, 0.59f, 0.55f);
    private static readonly Vector3 burstDark = Dim(new(0.3f, 0.3f, 0.5f)), lastLight = Dim(new(0.6f, 0.2f, 0.6f));

    private readonly Respawn road;
    private readonly Vector3 usualGround;
    /// <summary>Closes the view beyond the knights.</summary>
    private readonly SceneObject darkSky = Templates.Create("darkSky")!.SetActive(false);
    private Darkness causes;

    public StageLight(Respawn road)
    {
        this.road = road;
        if (road.nightTime) (road.Sky.Air.Backlight, road.Sky.Air.Lamplight) = (moonEdge, lamplight);
        road.Land.Light = usualGround = road.Mode.IsIndoors ? torchGround : road.nightTime ? nightGround : new(Land.DayLight);
    }

    /// <summary>The light of the present map. The doom's goes before it.</summary>
    public Vector3 Ambient
    {
        get;
        set
        {
            field = value;
            if (!Has(Darkness.Doom)) road.Sky.Air.Ambient = value;
        }
    }

    /// <param name="place">Where it is darkest.</param>
    public void Darken(Darkness cause, Vector3 place = default)
    {
        causes |= cause;
        darkSky.Position = place with { Y = 0 };
        Show();
    }

    public void Lighten(Darkness cause)
    {
        if ((causes & cause) == 0) return;
        causes &= ~cause;
        Show();
    }

    private bool Has(Darkness cause) => (causes & cause) != 0;

    /// <summary>The caster's darkness goes before the doom's.</summary>
    private void Show()
    {
        road.Land.Light = Has(Darkness.Ultimate) ? burstDark : Has(Darkness.Doom) ? lastLight : usualGround;
        road.Sky.Air.Ambient = Has(Darkness.Doom) ? Skies.Light(lastLight) : Ambient;
        darkSky.SetActive(causes != Darkness.None);
    }

    /// <summary>A pure colour would paint the land instead of darkening it.</summary>
    private static Vector3 Dim(Vector3 colour) => Vector3.Lerp(colour, new((colour.X + colour.Y + colour.Z) / 3), 0.55f) * 0.9f;
}
