namespace Drumroad.Engine.Graphics;

/// <summary>Light, fog and sky of a scene. Every value may be eased from frame to frame.</summary>
public sealed class Atmosphere
{
    /// <summary>What cameras without one of their own see by.</summary>
    public static Atmosphere Current { get; set; } = new();

    /// <summary>Points to the sun; its length does not matter.</summary>
    public Vector3 Sun { get; set; } = new(-0.42f, 0.80f, -0.45f);
    public Vector3 SunColour { get; set; } = new(1.06f, 1.02f, 0.94f);
    /// <summary>White by day. It colours everything, what lies in the shade most; even at black all can be made out.</summary>
    public Vector3 Ambient { get; set; } = Vector3.One;

    /// <summary>Light that runs along the edges of figures, to lift them off a dark ground.</summary>
    public Vector3 Backlight { get; set; }
    /// <summary>What lamps add to the light on surfaces that partly shine by themselves.</summary>
    public Vector3 Lamplight { get; set; }

    public Vector3 FogColour { get; set; } = new(0.80f, 0.92f, 0.98f);
    /// <summary>Nothing is fogged up to here.</summary>
    public float FogStart { get; set; } = 34;
    /// <summary>From here on there is only fog.</summary>
    public float FogEnd { get; set; } = 78;

    /// <summary>The sky's own colour overhead, where it has no texture; it meets the fog's at the horizon.</summary>
    public Vector3 SkyColour { get; set; } = new(0.25f, 0.56f, 0.95f);
    /// <summary>
    /// The heights, in degrees above eye level, where the sky begins and where its topmost colour is reached.
    /// On the drum the land ends far below eye level.
    /// </summary>
    public Vector2 SkySpan { get; set; } = new(-22, 20);
    /// <summary>Degrees after which a sky's texture repeats.</summary>
    public float SkyWidth { get; set; } = 180;
    /// <summary>Two skies, their top at the zenith and their bottom at the horizon, that <see cref="SkyBlend"/> fades between.</summary>
    public Texture?[] Skies { get; } = new Texture?[2];
    /// <summary>See-through clouds before each sky, laid out in the same way.</summary>
    public Texture?[] Clouds { get; } = new Texture?[2];
    /// <summary>0 shows the first sky, 1 the second.</summary>
    public float SkyBlend { get; set; }
    /// <summary>How far the clouds have drifted around, in degrees.</summary>
    public float CloudTurn { get; set; }
}
