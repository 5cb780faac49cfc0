namespace Drumroad.Game.Art.Monsters;

internal enum Eyes
{
    /// <summary>Round and pale with a dark pupil.</summary>
    Moon,
    /// <summary>Dark beads.</summary>
    Bead,
    /// <summary>A light in a dark hollow.</summary>
    Ember,
    /// <summary>Sewn on.</summary>
    Button,
    Slit,
    /// <summary>A single great one.</summary>
    Cyclops,
}

internal enum Mouth { None, Line, Smile, Fangs, Grin, Jagged, Open, Frown, Snout }

/// <summary>The face that is drawn on a monster. Lengths are shares of the picture's half side.</summary>
internal sealed record FaceDesign(Eyes Eyes = Eyes.Moon, Mouth Mouth = Mouth.Fangs)
{
    public int Iris { get; init; } = Paint.Lamplight;
    /// <summary>Lids, brows and lines; a dark shade of the skin suits most.</summary>
    public int Lid { get; init; } = Paint.Ink;
    public float Apart { get; init; } = .40f;
    public float EyeY { get; init; } = .12f;
    public float EyeSize { get; init; } = .27f;
    public float MouthY { get; init; } = -.38f;
    public float MouthSize { get; init; } = .30f;
    /// <summary>How far the lids hang at rest: 0 wide awake.</summary>
    public float Droop { get; init; } = .18f;
    /// <summary>How the lids slant: positive scowls, negative worries.</summary>
    public float Scowl { get; init; } = .35f;
    public int Blush { get; init; }
    public bool HasMoustache { get; init; }
    public bool HasMonocle { get; init; }
    /// <summary>Pixels of one mood's picture.</summary>
    public int Size { get; init; } = 256;
}
