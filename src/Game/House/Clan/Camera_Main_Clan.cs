using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Clan;

/// <summary>The hall's camera: from the yard behind it to the gate before it.</summary>
public sealed class Camera_Main_Clan : StripCamera
{
    /// <summary>The hall's walls stand so far from its middle.</summary>
    public const float Door = 42;
    public const int Yard = -49, Gate = 50;

    protected override (float From, float To) Range => (Yard, Gate);
    protected override (float From, float To) areaPos => (-Door, Door);
}
