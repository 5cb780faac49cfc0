/*
 * Builds scene objects that carry particle systems, along with two small helpers, a shadow and a
 * point to look at. Emitter makes bursts that being shown does not set off, while Upgrade and
 * Pointer are made hidden and play on being shown. Season holds what petals and snow have in
 * common. The particle systems other than the seasonal ones go through Add, which gives each a
 * child object of its own, and C makes their colours.
 */
namespace Drumroad.Game.House.Town;

/// <summary>Bursts that stand ready, the season's drift, and the small things that each knight gets a copy of.</summary>
internal static class TownEffects
{
    /// <summary>
    /// The shared base: an effect changes what it needs through with and inherits the rest, such as
    /// gravity 9 and at most 60 particles.
    /// </summary>
    private static readonly ParticleSettings burst = new() { Speed = 4, Life = 0.7f, Gravity = 9, Spread = 70, Direction = Vector3.UnitY, Most = 60 };

    /// <summary>Chips fly off what a tool hits, nearer to the knight than its clip's event says.</summary>
    public static SceneObject Stone() => Emitter("pt_mining", new(0, -0.6f, -1.7f),
        burst with { Burst = 9, Size = 0.24f, Shape = ParticleShape.Dot, Colours = [C(0xd8d0e8), C(0xa79dbd), C(0xa79dbd, 0)] },
        burst with { Burst = 6, Size = 0.42f, Gravity = 2, Life = 0.45f, Shape = ParticleShape.Spark, IsGlow = true, Colours = [C(0xfff0b0), C(0x8ae0ff, 0)] });

    public static SceneObject Wood() => Emitter("pt_logging", new(-1.7f, -0.5f, 0), burst with { Burst = 10, Size = 0.3f, Shape = ParticleShape.Paper, Spin = 400, Colours = [C(0xf4d6a0), C(0xd9a56e), C(0xb97f52, 0)] });

    /// <summary>
    /// Starts from fresh settings and not from burst, whose gravity of 9 would otherwise come along
    /// and pull the letter down.
    /// </summary>
    public static SceneObject Sleep() => Emitter("pt_sleep", default, new ParticleSettings
    {
        Burst = 1, Life = 2.4f, Speed = 0.8f, Size = 0.7f, Direction = new(0.35f, 1, 0.2f), Spread = 6, IsTurned = false, Sway = 0.4f, Most = 12, Texture = Snore.Picture,
        Sizes = [0.4f, 0.9f, 1.3f], Colours = [C(0xffffff, 0), C(0xffffff), C(0xffffff, 0)], Order = 4,
    });

    /// <summary>
    /// Negative gravity lets the stars float up instead of falling.
    /// </summary>
    public static SceneObject Gather() => Emitter("pt_gather", new(0, 2, 0), burst with { Burst = 24, Speed = 3, Life = 0.9f, Gravity = -1.5f, Size = 0.5f, Spread = 180, Shape = ParticleShape.Star, Spin = 200, Colours = [C(0xfff4b0), C(0xffc93d), C(0xff9a4a, 0)] });

    public static SceneObject Shine(string name) => Emitter(name, new(0, 1, 0),
        burst with { Burst = 18, Speed = 5, Drag = 3, Gravity = 0, Spread = 180, Size = 0.6f, Shape = ParticleShape.Spark, IsGlow = true, Colours = [C(0xffffff), C(0xffe08a), C(0xffb03d, 0)] },
        burst with { Burst = 10, Speed = 2.4f, Gravity = -0.4f, Size = 1.3f, Shape = ParticleShape.Smoke, Colours = [C(0xfff8e8, 0.9f), C(0xfff0e0, 0)], Sizes = [0.6f, 1.4f] });

    /// <summary>Plays whenever it is shown.</summary>
    public static SceneObject Upgrade()
    {
        // Hidden before the systems are added, so that nothing plays until the first showing.
        var o = new SceneObject("ef_upgrade").SetActive(false);
        // 40 a second for 0.8 seconds makes 32 streaks, within the 60 that burst allows.
        Add(o, default, burst with { Rate = 40, Duration = 0.8f, Speed = 5, Life = 0.8f, Gravity = 0, Spread = 4, Area = new(1.1f, 0, 1.1f), Size = 0.5f, Stretch = 0.12f, Shape = ParticleShape.Streak, IsGlow = true, Colours = [C(0xfff0a0), C(0x8ae0ff, 0)] }, true);
        Add(o, new(0, 0.1f, 0), new() { Burst = 2, Life = 0.7f, Speed = 0, Size = 3, Shape = ParticleShape.Ring, Sizes = [0.2f, 1.6f], IsGlow = true, Colours = [C(0xffffff), C(0xffd06a, 0)] }, true);
        return o;
    }

    /// <summary>Fireflies of the look-at mode: what the pointer holds.</summary>
    public static SceneObject Pointer()
    {
        var o = new SceneObject("viewDummy").SetActive(false);
        Add(o, default, new() { Rate = 26, Life = 0.6f, Speed = 0.7f, Size = 0.34f, Shape = ParticleShape.Spark, IsGlow = true, Colours = [C(0xffffff), C(0xffe27a), C(0xff9ac0, 0)], Sizes = [0.3f, 1, 0] }, true);
        // One glow that stays: the burst gives it at once, Most = 1 keeps the rate from adding a
        // second beside it, and it lives for 600 seconds.
        Add(o, default, new() { Burst = 1, Rate = 0.0001f, Most = 1, Life = 600, Speed = 0, Variety = 0, Size = 1.1f, IsLocal = true, Sizes = [1], IsGlow = true, Colours = [C(0xffe9a0, 0.8f)] }, true);
        return o;
    }

    [Template("HouseOutBg/pt_1")]
    private static SceneObject Petals() => Season(new() { Rate = 9, Shape = ParticleShape.Petal, Size = 0.24f, Spin = 130, Colours = [C(0xffc0d4, 0), C(0xffc0d4), C(0xffe0ea), C(0xffe0ea, 0)] });

    [Template("HouseOutBg/pt_2")]
    private static SceneObject Snow() => Season(new() { Rate = 60, Shape = ParticleShape.Dot, Size = 0.16f, Colours = [C(0xffffff, 0), C(0xffffff, 0.95f), C(0xffffff, 0.95f), C(0xffffff, 0)] });

    [Template("House/shadow")]
    private static SceneObject Shadow()
    {
        var shadow = new SceneObject("shadow");
        shadow.Add(new BlobShadow { Radius = 1.1f });
        return shadow;
    }

    [Template("House/look")]
    private static SceneObject Look()
    {
        var look = new SceneObject("look");
        // A child 6 ahead, so that turning the parent swings the point to look at.
        _ = new SceneObject("seen", look) { LocalPosition = new(0, 0, 6) };
        return look;
    }

    private static SceneObject Season(ParticleSettings settings)
    {
        var o = new SceneObject("season");
        // These values replace whatever the caller set for them. With a life of 9 seconds, snow at
        // 60 a second comes to about 540 flakes and petals at 9 a second to about 81, both under
        // the limit of 700.
        o.Add(new ParticleSystem { Settings = settings with { Life = 9, Speed = 1.3f, Direction = new(0.3f, -1, 0.1f), Spread = 12, Area = new(17, 1, 9), Sway = 1, Most = 700 } });
        o.Add<FollowView>();
        return o;
    }

    private static SceneObject Emitter(string name, Vector3 place, params ParticleSettings[] settings)
    {
        var o = new SceneObject(name);
        foreach (var s in settings) Add(o, place, s, false);
        return o;
    }

    private static void Add(SceneObject o, Vector3 place, ParticleSettings settings, bool playsWhenShown) =>
        new SceneObject("particles", o) { LocalPosition = place }.Add(new ParticleSystem { Settings = settings, PlaysWhenShown = playsWhenShown });

    /// <summary>
    /// Solid unless told otherwise; an alpha of 0 at the end of a colour list lets the particle
    /// fade out instead of vanishing.
    /// </summary>
    private static Colour C(int rgb, float alpha = 1) => Colour.Rgb(rgb).Fade(alpha);
}
