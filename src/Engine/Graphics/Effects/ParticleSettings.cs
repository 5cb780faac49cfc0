namespace Drumroad.Engine.Graphics.Effects;

/// <summary>How particles are born, move and fade. Lengths are in units of the object's scale, times in seconds.</summary>
public sealed record ParticleSettings
{
    /// <summary>How many a second while it emits.</summary>
    public float Rate { get; init; }
    /// <summary>How many at once at each play.</summary>
    public int Burst { get; init; }
    /// <summary>How long it emits; 0 goes on until stopped.</summary>
    public float Duration { get; init; }
    /// <summary>No more than these live at a time.</summary>
    public int Most { get; init; } = 200;

    public float Life { get; init; } = 0.6f;
    public float Speed { get; init; } = 3;
    public float Size { get; init; } = 0.4f;
    /// <summary>How far life, speed and size differ from particle to particle, as a share.</summary>
    public float Variety { get; init; } = 0.3f;

    /// <summary>Where they fly, in the object's own space.</summary>
    public Vector3 Direction { get; init; } = Vector3.UnitY;
    /// <summary>How far from it they may fly, in degrees: 180 is every way.</summary>
    public float Spread { get; init; } = 180;
    /// <summary>Half the sides of the box in which they are born.</summary>
    public Vector3 Area { get; init; }

    /// <summary>Pull downward in units a second, a second; negative lifts.</summary>
    public float Gravity { get; init; }
    /// <summary>Share of the speed that the air takes each second.</summary>
    public float Drag { get; init; }
    /// <summary>How strongly they sway sideways, as leaves do.</summary>
    public float Sway { get; init; }
    /// <summary>Turn of the picture in degrees a second, either way round.</summary>
    public float Spin { get; init; }
    /// <summary>Whether they start turned at random.</summary>
    public bool IsTurned { get; init; } = true;
    /// <summary>Lengthens the picture along its flight by so many seconds of it; 0 keeps it upright.</summary>
    public float Stretch { get; init; }

    /// <summary>Factors of the size over the life, evenly spaced.</summary>
    public float[] Sizes { get; init; } = [1, 0.2f];
    /// <summary>Colours over the life, evenly spaced.</summary>
    public Colour[] Colours { get; init; } = [Colour.White, Colour.White.Fade(0)];

    public ParticleShape Shape { get; init; } = ParticleShape.Soft;
    /// <summary>Takes the place of the shape.</summary>
    public Texture? Texture { get; init; }
    /// <summary>Whether they add light instead of covering.</summary>
    public bool IsGlow { get; init; }
    /// <summary>Whether they move with the object; else they stay in the world where they were born.</summary>
    public bool IsLocal { get; init; }
    /// <summary>Among see-through things, higher draws later.</summary>
    public int Order { get; init; }
    /// <summary>Whether they run on when the game's time is frozen.</summary>
    public bool IsRealTime { get; init; }
}
