namespace Drumroad.Engine.Audio.Synthesis;

/// <summary>A state-variable filter: low, band and high pass of one signal at once. Its frequency may move while it runs.</summary>
public struct Filter
{
    private float first, second, a1, a2, a3, damping;

    public Filter(float frequency, float sharpness = 0.7f) => Tune(frequency, sharpness);

    public float Low { get; private set; }
    /// <summary>Its peak stays at the signal's own level, however sharp.</summary>
    public float Band { get; private set; }
    public float High { get; private set; }

    public void Tune(float frequency, float sharpness = 0.7f)
    {
        float g = MathF.Tan(MathF.PI * Math.Clamp(frequency / Tape.Rate, 0.0005f, 0.49f));
        damping = 1 / sharpness;
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    public void Step(float input)
    {
        float v3 = input - second, v1 = a1 * first + a2 * v3, v2 = second + a2 * first + a3 * v3;
        first = 2 * v1 - first;
        second = 2 * v2 - second;
        Low = v2;
        Band = v1 * damping;
        High = input - Band - v2;
    }
}
