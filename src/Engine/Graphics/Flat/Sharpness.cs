namespace Drumroad.Engine.Graphics.Flat;

/// <summary>Chooses the scale at which an image is drawn: the one on screen, but not anew in every frame of a growing widget.</summary>
internal sealed class Sharpness
{
    private const int SteadyFrames = 8;
    private const float Same = .002f;
    /// <summary>What appears no larger than this is taken to be swelling for a moment, as a screen does when it opens.</summary>
    private const float Swell = 1.15f;

    private float seen, drawn;
    private int steady;

    /// <summary>The scale for a widget that now shows at one scale, where most show at another.</summary>
    public float Choose(float now, float ordinary)
    {
        if (drawn == 0) drawn = now < ordinary * Swell ? ordinary : now;
        steady = MathF.Abs(now - seen) < Same ? steady + 1 : 0;
        seen = now;
        if (steady >= SteadyFrames && now > .05f && MathF.Abs(now - drawn) >= Same) drawn = now;
        return drawn;
    }
}
