/*
 * Makes the seven kinds of weather, each under the name in its Template attribute. Each method
 * takes a copy of the shared settings in falling, changes what differs and hands it to Air, which
 * hangs a particle system above the road. A change to falling therefore reaches each kind that
 * does not set that value itself.
 */
namespace Drumroad.Game.Art.World;

/// <summary>What is in the air of a map. Told to stop, it ends when the last of it has come down.</summary>
internal static class Weather
{
    /// <summary>Light things that fall through the battle's view, blown towards it by the run.</summary>
    private static readonly ParticleSettings falling = new()
    {
        Area = new(17, 5, 20), Life = 5, Sizes = [0, 1, 1, 1, 1, 0],
        Direction = new(-0.25f, -0.55f, -1), Spread = 20, Speed = 4.5f, Sway = 1.9f, Spin = 150,
    };

    /// <summary>
    /// Nine a second for the shared life of 5 seconds keeps about 45 leaves in the air.
    /// </summary>
    [Template("Map/skyEf1")]
    private static SceneObject Leaves() => Air(height: 11, falling with
    {
        Rate = 9,
        Size = 0.6f,
        Shape = ParticleShape.Leaf,
        Colours = [Colour.Rgb(0xf0883a), Colour.Rgb(Paint.Gold)],
    });

    /// <summary>
    /// Slow speed and a spread of 180 let them wander instead of falling, about 4 units in a life
    /// of 5 seconds. The sizes rise and sink several times, which makes each light pulse, and are 0
    /// at both ends so that none pops in or out.
    /// </summary>
    [Template("Map/skyEf2")]
    private static SceneObject Fireflies() => Air(height: 5, falling with
    {
        Rate = 14,
        Speed = 0.8f,
        Spread = 180,
        Size = 0.5f,
        Variety = 0.5f,
        Sway = 2.2f,
        IsGlow = true,
        Sizes = [0, 1, 0.3f, 1, 0.4f, 1, 0],
        Colours = [Colour.Rgb(0xe8ff8a), Colour.Rgb(Paint.Butter), Colour.Rgb(0xc8f06a)],
    });

    /// <summary>
    /// In 0.9 seconds at speed 30 a drop travels 27 units, almost straight down, which is enough
    /// for the height of 22. About 170 * 0.9 = 153 drops are alive at once, well below Most. Spread
    /// and sway are all but gone so that the streaks stay parallel.
    /// </summary>
    [Template("Map/skyEf3")]
    private static SceneObject Rain() => Air(height: 22, falling with
    {
        Rate = 170,
        Most = 320,
        Life = 0.9f,
        Speed = 30,
        Direction = new(-0.12f, -1, -0.25f),
        Spread = 1,
        Sway = 0,
        Size = 0.09f,
        Stretch = 0.045f,
        Variety = 0.15f,
        Sizes = [1],
        Shape = ParticleShape.Streak,
        Colours = [Colour.Rgb(Paint.Snow, 165)],
    });

    /// <summary>
    /// Differs from the leaves in rate, size, shape and colours; its flight is wholly that of
    /// falling.
    /// </summary>
    [Template("Map/skyEf4")]
    private static SceneObject Petals() => Air(height: 11, falling with
    {
        Rate = 22,
        Size = 0.42f,
        Shape = ParticleShape.Petal,
        Colours = [Colour.Rgb(0xffb8d8), Colour.Rgb(0xffe0ec)],
    });

    /// <summary>
    /// 46 a second for 5 seconds is about 230 flakes, just under the 260 of Most; raise both
    /// together, or the limit will thin the snow.
    /// </summary>
    [Template("Map/skyEf5")]
    private static SceneObject Snow() => Air(height: 11, falling with
    {
        Rate = 46,
        Most = 260,
        Size = 0.32f,
        Variety = 0.5f,
        Sway = 1.2f,
        Spin = 60,
        Shape = ParticleShape.Flake,
        Colours = [Colour.White],
    });

    /// <summary>
    /// The one kind that rises: its direction points up, so it starts at height 2 instead of high
    /// above. Spin and IsTurned are switched off to keep the flames upright.
    /// </summary>
    [Template("Map/skyEf6")]
    private static SceneObject Flames() => Air(height: 2, falling with
    {
        Rate = 20,
        Life = 3.2f,
        Speed = 3.5f,
        Direction = new(0.1f, 1, -0.5f),
        Size = 0.36f,
        Variety = 0.5f,
        IsGlow = true,
        IsTurned = false,
        Spin = 0,
        Shape = ParticleShape.Flame,
        Sizes = [0.4f, 1, 0.5f, 0],
        Colours = [Colour.Rgb(Paint.Lamplight), Colour.Rgb(Paint.Orange), Colour.Rgb(0xe8402a)],
    });

    /// <summary>Each scrap shimmers through all colours of the festival.</summary>
    [Template("Map/skyEf7")]
    private static SceneObject Paper() => Air(height: 11, falling with
    {
        Rate = 26,
        Size = 0.36f,
        Spin = 300,
        Shape = ParticleShape.Paper,
        Colours = [Colour.Rgb(Paint.Rose), Colour.Rgb(0xffd35a), Colour.Rgb(0x4ab0e8), Colour.Rgb(Paint.Rose)],
    });

    /// <summary>
    /// The height has to suit speed and life: what falls must come down before its life ends, or it
    /// fades in mid-air.
    /// </summary>
    private static SceneObject Air(float height, ParticleSettings settings)
    {
        // Set 12 forward, so that the particles start ahead and are blown back through the view.
        var air = new SceneObject("weather") { LocalPosition = new Vector3(0, height, 12) };
        air.Add(new ParticleSystem { Settings = settings, WhenEmpty = WhenEmpty.Destroy });
        return air;
    }
}
