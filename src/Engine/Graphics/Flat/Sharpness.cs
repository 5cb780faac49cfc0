namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Chooses the scale at which an image is drawn: the one on screen, but not anew in every frame of a growing widget.</summary>
internal sealed class Sharpness
{
    private const int SteadyFrames = 8;
    private const float Same = .002f;

    private float seen, drawn;
    private int steady;

    /// <summary>The scale for a widget that now shows at one scale, where most show at another.</summary>
    public float Choose(float now, float ordinary)
    {
        if (drawn == 0) drawn = MathF.Max(now, ordinary);
        steady = MathF.Abs(now - seen) < Same ? steady + 1 : 0;
        seen = now;
        if (steady >= SteadyFrames && now > .05f && MathF.Abs(now - drawn) >= Same) drawn = now;
        return drawn;
    }
}
