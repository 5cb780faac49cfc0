/*
 * Keeps two picture preferences and applies them: each setter stores its value first, then calls
 * Apply, which reads both back and hands them to the current renderer.
 */
namespace Drumroad.Game.App;

/// <summary>How fine the player wants the picture, kept as preferences.</summary>
public static class PictureOptions
{
    private const string QualityKey = "quality", GlowKey = "bloom";
    private const int ByMachine = -1;
    private const float GlowStrength = 0.45f;

    /// <summary>None leaves it to the machine.</summary>
    public static Quality? Quality
    {
        // Any negative number reads as null, so the -1 stored for null makes Apply take the
        // renderer's Usual.
        get => Preferences.GetInt(QualityKey, ByMachine) is var chosen and >= 0 ? (Quality)chosen : null;
        set
        {
            Preferences.SetInt(QualityKey, (int?)value ?? ByMachine);
            Apply();
        }
    }

    public static bool Glow
    {
        get => Preferences.GetInt(GlowKey, 0) > 0;
        set
        {
            Preferences.SetInt(GlowKey, value ? 1 : 0);
            Apply();
        }
    }

    public static void Apply()
    {
        // Without a renderer the choice is only stored, and takes effect with a later Apply.
        if (Renderer.Current is not { } renderer) return;
        renderer.Quality = Quality ?? renderer.Usual;
        renderer.Bloom = Glow ? GlowStrength : 0;
    }
}
