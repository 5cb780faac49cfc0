/*
 * Builds the town's particle effects, along with the shadow and look-at objects that are found by
 * template name. Two kinds of effect differ in how they start: those from Emitter stay idle until
 * their systems are played, as BurstAt does, while Upgrade and Pointer come hidden and play when
 * shown. Season adds a third, a steady drift that follows the view. All but Season hang their
 * systems through Add as children, so each keeps its own offset. The settings start either from
 * burst and sparkle or from fresh ones, and a with expression copies without changing its base.
 */
namespace Drumroad.Game.Art.Town;

/// <summary>Bursts that stand ready, the season's drift, and the small things that each knight gets a copy of.</summary>
internal static class TownEffects
{
    /// <summary>
    /// Must stand before sparkle: static fields are filled from top to bottom, and sparkle copies
    /// this one.
    /// </summary>
    private static readonly ParticleSettings burst = new() { Speed = 4, Life = 0.7f, Gravity = 9, Spread = 70, Direction = Vector3.UnitY, Most = 60 };
    private static readonly ParticleSettings sparkle = burst with { Shape = ParticleShape.Spark, IsGlow = true };

    /// <summary>Chips fly off what a tool hits, nearer to the knight than its clip's event says.</summary>
    public static SceneObject Stone()
    {
        // The last colour has an alpha of 0, so chips fade out instead of vanishing at the end of
        // their life. The other effects here end the same way, apart from the glow in Pointer.
        var chips = burst with { Burst = 9, Size = 0.24f, Shape = ParticleShape.Dot, Colours = [C(0xd8d0e8), C(0xa79dbd), C(0xa79dbd, 0)] };
        var sparks = sparkle with { Burst = 6, Size = 0.42f, Gravity = 2, Life = 0.45f, Colours = [C(0xfff0b0), C(0x8ae0ff, 0)] };
        // The offset belongs to the particles, not to the emitter, so it is added to whatever
        // place BurstAt is given and turns with the emitter.
        return Emitter("pt_mining", new(0, -0.6f, -1.7f), chips, sparks);
    }

    public static SceneObject Wood() => Emitter("pt_logging", new(-1.7f, -0.5f, 0), burst with
    {
        Burst = 10, Size = 0.3f, Shape = ParticleShape.Paper, Spin = 400, Colours = [C(0xf4d6a0), C(0xd9a56e), C(0xb97f52, 0)],
    });

    /// <summary>
    /// One Play lets out a single snore, so the caller has to repeat it for a sleeper. It starts
    /// from fresh settings, without the gravity and wide spread of burst.
    /// </summary>
    public static SceneObject Sleep() => Emitter("pt_sleep", default, new ParticleSettings
    {
        Burst = 1, Most = 12, Life = 2.4f, Speed = 0.8f, Direction = new(0.35f, 1, 0.2f), Spread = 6, Sway = 0.4f,
        Texture = Snore.Picture, IsTurned = false, Order = 4,
        Size = 0.7f, Sizes = [0.4f, 0.9f, 1.3f], Colours = [C(0xffffff, 0), C(0xffffff), C(0xffffff, 0)],
    });

    /// <summary>
    /// The negative gravity makes the stars rise, where the 9 in burst pulls chips down.
    /// </summary>
    public static SceneObject Gather() => Emitter("pt_gather", new(0, 2, 0), burst with
    {
        Burst = 24, Speed = 3, Life = 0.9f, Gravity = -1.5f, Spread = 180,
        Size = 0.5f, Shape = ParticleShape.Star, Spin = 200, Colours = [C(0xfff4b0), C(0xffc93d), C(0xff9a4a, 0)],
    });

    public static SceneObject Shine(string name)
    {
        var sparks = sparkle with
        {
            Burst = 18, Speed = 5, Drag = 3, Gravity = 0, Spread = 180,
            Size = 0.6f, Colours = [C(0xffffff), C(0xffe08a), C(0xffb03d, 0)],
        };
        var puffs = burst with
        {
            Burst = 10, Speed = 2.4f, Gravity = -0.4f,
            Size = 1.3f, Sizes = [0.6f, 1.4f], Shape = ParticleShape.Smoke, Colours = [C(0xfff8e8, 0.9f), C(0xfff0e0, 0)],
        };
        return Emitter(name, new(0, 1, 0), sparks, puffs);
    }

    /// <summary>Plays whenever it is shown.</summary>
    public static SceneObject Upgrade()
    {
        var streaks = burst with
        {
            Rate = 40, Duration = 0.8f, Speed = 5, Life = 0.8f, Gravity = 0, Spread = 4, Area = new(1.1f, 0, 1.1f),
            Size = 0.5f, Stretch = 0.12f, Shape = ParticleShape.Streak, IsGlow = true, Colours = [C(0xfff0a0), C(0x8ae0ff, 0)],
        };
        var rings = new ParticleSettings
        {
            Burst = 2, Life = 0.7f, Speed = 0,
            Size = 3, Sizes = [0.2f, 1.6f], Shape = ParticleShape.Ring, IsGlow = true, Colours = [C(0xffffff), C(0xffd06a, 0)],
        };
        // Hidden before its systems are added, so nothing plays until the caller shows it.
        var o = new SceneObject("ef_upgrade").SetActive(false);
        Add(o, default, streaks, true);
        Add(o, new(0, 0.1f, 0), rings, true);
        return o;
    }

    /// <summary>Fireflies of the look-at mode: what the pointer holds.</summary>
    public static SceneObject Pointer()
    {
        var fireflies = new ParticleSettings
        {
            Rate = 26, Life = 0.6f, Speed = 0.7f,
            Size = 0.34f, Sizes = [0.3f, 1, 0], Shape = ParticleShape.Spark, IsGlow = true, Colours = [C(0xffffff), C(0xffe27a), C(0xff9ac0, 0)],
        };
        // A single lasting light: one particle at the start, room for only one, and a life of 600
        // seconds. IsLocal ties it to the moving object, while the fireflies stay behind as a
        // trail.
        var glow = new ParticleSettings
        {
            Burst = 1, Rate = 0.0001f, Most = 1, Life = 600, Speed = 0, Variety = 0, IsLocal = true,
            Size = 1.1f, Sizes = [1], IsGlow = true, Colours = [C(0xffe9a0, 0.8f)],
        };
        var o = new SceneObject("viewDummy").SetActive(false);
        Add(o, default, fireflies, true);
        Add(o, default, glow, true);
        return o;
    }

    /// <summary>Sets a burst off at a place.</summary>
    public static void BurstAt(this SceneObject emitter, Vector3 place)
    {
        // The move comes first, so the particles leave from the new place. One emitter can thus
        // serve many hits, and all its systems go off together.
        emitter.Position = place;
        foreach (var particles in emitter.GetComponentsBelow<ParticleSystem>()) particles.Play();
    }

    [Template("HouseOutBg/pt_1")]
    private static SceneObject Petals() => Season(new()
    {
        Rate = 9, Shape = ParticleShape.Petal, Size = 0.24f, Spin = 130, Colours = [C(0xffc0d4, 0), C(0xffc0d4), C(0xffe0ea), C(0xffe0ea, 0)],
    });

    [Template("HouseOutBg/pt_2")]
    private static SceneObject Snow() => Season(new()
    {
        Rate = 60, Shape = ParticleShape.Dot, Size = 0.16f, Colours = [C(0xffffff, 0), C(0xffffff, 0.95f), C(0xffffff, 0.95f), C(0xffffff, 0)],
    });

    [Template("House/shadow")]
    private static SceneObject Shadow()
    {
        var shadow = new SceneObject("shadow") { Layer = Layers.Knight };
        shadow.Add(new BlobShadow { Radius = 1.1f });
        return shadow;
    }

    [Template("House/look")]
    private static SceneObject Look()
    {
        var look = new SceneObject("look");
        // A point 6 ahead along z, so turning "look" swings it round and its position tells where
        // the gaze falls.
        _ = new SceneObject("seen", look) { LocalPosition = new(0, 0, 6) };
        return look;
    }

    private static SceneObject Season(ParticleSettings settings)
    {
        var o = new SceneObject("season");
        // Life and Most limit the rate a season may use: 60 flakes a second living about 9 seconds
        // make some 540, below the cap of 700, and petals about 81. Much above 77 a second the cap
        // would thin the drift.
        var drift = settings with { Life = 9, Speed = 1.3f, Direction = new(0.3f, -1, 0.1f), Spread = 12, Area = new(17, 1, 9), Sway = 1, Most = 700 };
        o.Add(new ParticleSystem { Settings = drift });
        o.Add<FollowView>();
        return o;
    }

    private static SceneObject Emitter(string name, Vector3 place, params ParticleSettings[] settings)
    {
        var o = new SceneObject(name);
        foreach (var s in settings) Add(o, place, s, false);
        return o;
    }

    /// <summary>
    /// Each system gets a child of its own, so several with different offsets can share one effect.
    /// </summary>
    private static void Add(SceneObject o, Vector3 place, ParticleSettings settings, bool playsWhenShown) =>
        new SceneObject("particles", o) { LocalPosition = place }.Add(new ParticleSystem { Settings = settings, PlaysWhenShown = playsWhenShown });

    private static Colour C(int rgb, float alpha = 1) => Colour.Rgb(rgb).Fade(alpha);
}
