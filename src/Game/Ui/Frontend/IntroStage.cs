/*
 * Plays three moments on one set of objects: two sticks beating the drum by day, the sticks
 * floating off by night, and the knights on the turning drum at dawn. Prepare has to be finished
 * before the component is added, as Wake builds the objects and shows the first moment. Show sets
 * what holds for a whole moment and puts its clock back to zero; Move works out camera, sticks and
 * drum from that clock, each frame anew.
 */
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Story;
using Drumroad.Game.Art.World;

namespace Drumroad.Game.Ui.Frontend;

/// <summary>The three moments of the opening tale, played by the world itself.</summary>
public sealed class IntroStage : Component
{
    public const int Shots = 3;

    private const float Beat = 0.45f, Pace = 26;
    /// <summary>The second moment is seen from where the Moon peeps in, in radians.</summary>
    private const float Aside = -0.13f;
    /// <summary>Turns the drum until its village lies on top.</summary>
    private const float Village = -48;
    private static readonly Vector3 skin = new(LittleDrum.HalfWidth + 1.3f, 1.5f, 0);

    private static readonly ParticleSettings glitter = new()
    {
        Rate = 26, Life = 1.1f, Speed = 1.2f, Size = 0.9f, Area = new(1, Drumsticks.Length / 2, 1), Gravity = 1.5f, Shape = ParticleShape.Star, IsGlow = true,
        Colours = [Colour.Rgb(0xfff4b0), Colour.Rgb(0xa8c8ff).Fade(0)],
    };

    private SceneObject drum = null!, knights = null!;
    private SceneObject[] sticks = [];
    private Camera camera = null!;
    private int shot;
    private float passed, speed;

    public static async Task Prepare()
    {
        LittleDrum.Prepare();
        Drumsticks.Prepare();
        await Task.WhenAll(Runners.Prepare(), Skies.Prepare(Skies.Night));
    }

    /// <summary>
    /// Takes 0 to Shots - 1. Can be called in any order, since it sets light, angle, visibility and
    /// speed afresh for the moment.
    /// </summary>
    public void Show(int next)
    {
        (shot, passed) = (next, 0);
        Atmosphere.Current = Airs(next);
        // In the second moment the camera stands aside by 0.13 radians, about 7.4 degrees. Taking
        // that off turns the stage along, from -50 to about -42.6, so it is still seen from the
        // same side.
        Object.LocalEuler = new(0, next switch { 0 => -58, 1 => -50 - Aside / Maths.Degrees, _ => -38 }, 0);
        foreach (var stick in sticks)
        {
            stick.SetActive(next < 2);
            stick.Part("glitter").SetActive(next == 1);
        }
        knights.SetActive(next == 2);
        // The drum stands still in the second moment, or the village would roll away from the top.
        speed = next == 1 ? 0 : Pace;
        drum.LocalEuler = new(next == 1 ? Village : 0, 0, 0);
        // Places things at once; otherwise one frame could show the new moment from the old
        // camera.
        Move();
    }

    protected override void Wake()
    {
        drum = Templates.Create("Drum/world", Object)!;
        sticks = Drumsticks.Make(Object);
        knights = new SceneObject("knights", Object);
        Runners.Stand(knights, speed: 1, Mood.Determined);
        // Must come before Show, which looks for the part "glitter" on each stick.
        foreach (var stick in sticks)
            new SceneObject("glitter", stick) { LocalPosition = new(0, -Drumsticks.Length / 2, 0) }.Add(new ParticleSystem { Settings = glitter });
        camera = new SceneObject("camera").Add(new Camera { FieldOfView = 45, ShadowDistance = 46, ShadowRadius = 24 });
        Show(0);
    }

    protected override void Update()
    {
        passed += Time.Delta;
        drum.Rotate(-speed * Time.Delta, 0, 0);
        Move();
    }

    private void Move()
    {
        // Each moment draws slowly nearer.
        float near = 52 - passed * 1.5f;
        // With near at 52, the second case gives x 6.7 and z 51.6: the same distance, swung aside.
        camera.Object.LocalPosition = shot switch
        {
            0 => new(0, 8, near),
            1 => new(-MathF.Sin(Aside) * near, 12, MathF.Cos(Aside) * near),
            _ => new(0, 15, near - 12),
        };
        camera.Object.LookAt(shot switch { 0 => new(0, 2, 0), 1 => new(0, 11, 0), _ => new(0, 7, 0) });
        for (int i = 0; i < sticks.Length; i++)
        {
            // Turns index 0 and 1 into -1 and 1, the two sides of the drum.
            float side = i * 2 - 1;
            if (shot == 0)
            {
                // Each stick takes two beats for a round, the second one beat behind. up is 0 at
                // the stroke, 1 from a quarter of the round, and falls again in the last seventh.
                // At the start stick 0 has turn 0 and touches the skin, while stick 1 has turn 0.5
                // and is raised.
                float turn = (passed / Beat + i) % 2 / 2, up = MathF.Min(1, MathF.Min(turn * 4, (1 - turn) * 7));
                Drumsticks.Point(sticks[i], new(skin.X + 9, 11, side * 6), skin + new Vector3(up * 5, up * 5, side * 2.5f));
            }
            else
            {
                // Stolen: up they float.
                float rise = passed * passed * 1.3f;
                var hand = new Vector3(3, 25 + rise, side * 3.5f);
                Drumsticks.Point(sticks[i], hand, hand + new Vector3(MathF.Sin(passed * 2 + i * 2) * 3, -10, side * -3));
            }
        }
        float sinceBeat = passed / Beat % 1;
        // On the beat the drum is 2.5 percent narrower, and it springs back before the next one.
        drum.LocalScale = shot == 0 ? new(1 - 0.025f * MathF.Exp(-sinceBeat * 6), 1, 1) : Vector3.One;
    }

    private static Atmosphere Airs(int shot) => shot switch
    {
        0 => new()
        {
            Sun = new(0.5f, 0.8f, 0.9f), SkySpan = new(-30, 40), SkyColour = new(0.36f, 0.68f, 0.96f),
            FogStart = 200, FogEnd = 400, FogColour = new(1, 0.93f, 0.78f),
        },
        1 => StoryLight.Night(),
        _ => StoryLight.Dawn(),
    };
}
