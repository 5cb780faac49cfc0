/*
 * Gives the town its small particle effects, each a settings record shared by all places that use
 * it. The public methods pass their record to Add, which makes a child object with a particle
 * system at the given place. Where size or colour differs from call to call, a copy made by "with"
 * is passed, so the shared record stays as it is.
 */
namespace Drumroad.Game.Art.Town;

/// <summary>Fire, smoke, steam and glints: what keeps the town moving when nobody does.</summary>
internal static class Breath
{
    private const int Haze = 0xe8e0f4;

    /// <summary>
    /// Sizes and colours run over a flame's life, from pale yellow to a red that has faded out. At
    /// 16 a second for 0.7 seconds about 11 burn at once, well under Most.
    /// </summary>
    private static readonly ParticleSettings fire = new()
    {
        Rate = 16, Life = 0.7f, Speed = 1.5f, Size = 0.8f, Direction = Vector3.UnitY, Spread = 14, Area = new(0.35f, 0, 0.1f),
        IsTurned = false, Shape = ParticleShape.Flame, IsGlow = true, Most = 24,
        Sizes = [0.5f, 1, 0.7f, 0.1f], Colours = [Tint(Paint.Butter), Tint(Paint.Brass), Tint(0xff7a30, 0.9f), Tint(0xd8452a, 0)],
    };

    /// <summary>
    /// Starts and ends fully clear, so puffs neither pop up nor vanish at once. About 7 are in the
    /// air together.
    /// </summary>
    private static readonly ParticleSettings smoke = new()
    {
        Rate = 1.6f, Life = 4.5f, Speed = 0.9f, Size = 0.8f, Direction = new(0.25f, 1, 0), Spread = 10, Shape = ParticleShape.Smoke, Spin = 14, Sway = 0.15f,
        Sizes = [0.4f, 1, 1.7f, 2.3f], Colours = [Tint(Paint.Blank, 0), Tint(Paint.White, 0.5f), Tint(Haze, 0.3f), Tint(Haze, 0)], Most = 12,
    };

    /// <summary>
    /// Has no colours of its own; Bubbles adds them from the juice.
    /// </summary>
    private static readonly ParticleSettings bubbles = new()
    {
        Rate = 5, Life = 1.3f, Speed = 0.9f, Size = 0.26f, Direction = Vector3.UnitY, Spread = 12, Area = new(0.55f, 0, 0.4f),
        IsTurned = false, Shape = ParticleShape.Bubble, Most = 16,
        Sizes = [0.3f, 1, 1.1f, 1.3f],
    };

    private static readonly ParticleSettings glints = new()
    {
        Rate = 1.4f, Life = 0.8f, Speed = 0, Size = 0.5f, Area = new(1.4f, 0.9f, 0.5f), Shape = ParticleShape.Spark, Spin = 60,
        Sizes = [0, 1, 0], Colours = [Tint(Paint.Blank, 0.9f)], Most = 8, IsGlow = true,
    };

    /// <summary>
    /// One still glow rather than a stream: a single particle that lives 3600 seconds, with no
    /// speed or variety. Its size and colour come from Halo.
    /// </summary>
    private static readonly ParticleSettings halo = new()
    {
        Burst = 1, Rate = 0.0001f, Most = 1, Life = 3600, Speed = 0, Variety = 0, Spread = 0, Size = 1,
        IsTurned = false, IsLocal = true, Sizes = [1], Shape = ParticleShape.Soft, IsGlow = true,
    };

    private static readonly ParticleSettings fireflies = new()
    {
        Rate = 2.2f, Life = 5, Speed = 0.4f, Size = 0.3f, Area = new(9, 1.4f, 4), Sway = 1.3f, IsGlow = true,
        Sizes = [0, 1, 0.3f, 1, 0.4f, 1, 0], Colours = [Tint(0xe8ff9a), Tint(Paint.Butter)], Most = 16,
    };

    /// <summary>For warm nights.</summary>
    public static SceneObject Fireflies(SceneObject parent, Vector3 place) => Add(parent, "fireflies", place, 1, fireflies);

    public static void Fire(SceneObject parent, Vector3 place, float size = 1) => Add(parent, "fire", place, size, fire);
    public static void Smoke(SceneObject parent, Vector3 place, float size = 1) => Add(parent, "smoke", place, size, smoke);
    public static void Glints(SceneObject parent, Vector3 place, float size = 1) => Add(parent, "glints", place, size, glints);
    public static void Bubbles(SceneObject parent, Vector3 place, float size, int juice) =>
        Add(parent, "bubbles", place, size, bubbles with { Colours = [Tint(juice, 0), Tint(juice, 0.9f), Tint(Paint.Blank, 0.7f), Tint(Paint.Blank, 0)] });

    /// <summary>The light around a lamp.</summary>
    public static SceneObject Halo(SceneObject parent, Vector3 place, float size, int colour = 0xffc860, float strength = 0.5f) =>
        Add(parent, "halo", place, 1, halo with { Size = size, Colours = [Tint(colour, strength)] });

    /// <summary>
    /// Size scales the whole object. Halo passes 1 here and puts its size into the settings
    /// instead, so it is not applied twice.
    /// </summary>
    private static SceneObject Add(SceneObject parent, string name, Vector3 place, float size, ParticleSettings settings) =>
        new SceneObject(name, parent) { LocalPosition = place, LocalScale = new(size) }.Add(new ParticleSystem { Settings = settings }).Object;

    private static Colour Tint(int rgb, float alpha = 1) => Colour.Rgb(rgb).Fade(alpha);
}
