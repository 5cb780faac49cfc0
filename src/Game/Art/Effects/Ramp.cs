/*
 * Blends neighbouring colours by position from 0 to 1.
 */
namespace Drumroad.Game.Art.Effects;

/// <summary>Colours in even steps.</summary>
public readonly struct Ramp(params Colour[] colours)
{
    public int Steps => Math.Max(colours.Length - 1, 1) * 2;

    public Colour At(float t, float strength = 1)
    {
        float at = Math.Clamp(t, 0, 1) * (colours.Length - 1);
        // At t = 1 with three colours, i stays 1, keeping i + 1 within range.
        int i = Math.Min((int)at, colours.Length - 2);
        return Colour.From(Vector4.Lerp(colours[i].ToVector(), colours[i + 1].ToVector(), at - i)).Fade(strength);
    }
}
