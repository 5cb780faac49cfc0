/*
 * Stages three short scenes on top of the little drum, far below the origin, and films them with a
 * camera of its own. Prepare loads models and sky ahead, Create builds drum and camera by way of
 * Wake, and Show then picks a scene and gathers its figures under a fresh cast object. The scene
 * methods set eye, sight, drift and blown, and Update turns these and pace into motion each frame.
 * The sneeze alone runs as a routine, so IsPlaying is false during the run and the morning.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.World;

namespace Drumroad.Game.Art.Story;

/// <summary>What happened between the first battle and the town, played on the little drum: the run, the giant's sneeze, and what it left.</summary>
public sealed class Flashback : Component
{
    private const int Run = 0, Sneeze = 1;
    private const string Giant = "enemy1103";
    private const float Pace = 26, Village = -48, TowardMoon = 7, GiantHeight = 11.5f, GiantTurn = 52, KnightTurn = -48;
    private const float BreathSeconds = 1.7f, AftermathSeconds = 2.6f, Lean = 20, Lunge = 16, Gravity = 5;
    /// <summary>Out of every other camera's sight.</summary>
    private static readonly Vector3 studio = new(0, -600, 0);
    /// <summary>Across the picture and toward the camera. The first is the Knight's.</summary>
    private static readonly Vector2[] places = [new(1.3f, 4), new(6, 2.4f), new(3.9f, -0.4f)];
    private static readonly Vector2 giantPlace = new(-4.8f, -1);

    private static readonly ParticleSettings gust = new()
    {
        Burst = 46, Rate = 0, Life = 1.1f, Speed = 17, Size = 1.5f, Direction = new(1, -.22f, .15f), Spread = 20,
        Sizes = [.4f, 1, 1.3f], Colours = [Colour.White, Colour.Rgb(Paint.Snow).Fade(0)], Most = 60,
    };

    private readonly List<(SceneObject Thing, Vector3 Speed, float Spin)> blown = [];
    private SceneObject drum = null!;
    private SceneObject? cast;
    private Camera camera = null!;
    private Routine? playing;
    /// <summary>
    /// The eye is local to this object and so shares its turn of 7 degrees, while sight is an
    /// offset from the studio along the world's axes. Drift is added to the eye per second.
    /// </summary>
    private Vector3 eye, sight, drift;
    private float pace;

    /// <summary>The giant draws breath, and then lets go.</summary>
    public event Action? Sniffed, Sneezed;

    /// <summary>Whether the moment has yet to come to its point.</summary>
    public bool IsPlaying => playing is { IsRunning: true };

    public static Task Prepare() => Task.WhenAll(
        Task.Run(LittleDrum.Prepare), Task.Run(() => Skies.Sky(Skies.Night)), Runners.Prepare(),
        KnightModels.Prepare(Hero.PlainModels), Monsters.Monsters.Prepare([Giant]));

    /// <param name="depth">Of its camera.</param>
    public static Flashback Create(float depth)
    {
        // Add has to run Wake before it returns, because the next line already uses the camera
        // that Wake makes.
        var flashback = new SceneObject("flashback") { LocalPosition = studio, LocalEuler = new(0, TowardMoon, 0) }.Add<Flashback>();
        flashback.camera.Depth = depth;
        return flashback;
    }

    public void Show(int moment)
    {
        // The routine and the blown list both hold objects of the old cast, so they are let go
        // before it is destroyed. Otherwise Update would go on moving things that are gone.
        playing?.Stop();
        blown.Clear();
        cast?.SetActive(false).Destroy();
        cast = new SceneObject("cast", Object);
        pace = moment == Run ? Pace : 0;
        // For the run the axis is turned by -38 degrees, the same turn ShowRun gives the cast.
        // Otherwise it points along z, as Stand expects, and -48 brings the spot 48 degrees round
        // to the top, in the middle of the meadows (0 to 90).
        drum.LocalEuler = moment == Run ? new(0, -38, 0) : new(Village, -90, 0);
        camera.Atmosphere = moment <= Sneeze ? StoryLight.Night() : StoryLight.Dawn();
        if (moment == Run) ShowRun(cast);
        else if (moment == Sneeze) playing = StartRoutine(PlaySneeze(cast));
        else ShowMorning();
    }

    protected override void Wake()
    {
        drum = Templates.Create("Drum/world", Object)!;
        camera = new SceneObject("camera", Object).Add(new Camera { FieldOfView = 45, ShadowDistance = 36, ShadowRadius = 24 });
    }

    protected override void Update()
    {
        drum.Rotate(-pace * Time.Delta, 0, 0);
        eye += drift * Time.Delta;
        camera.Object.LocalPosition = eye;
        camera.Object.LookAt(studio + sight);
        for (int i = 0; i < blown.Count; i++)
        {
            var (thing, speed, spin) = blown[i];
            thing.Position += speed * Time.Delta;
            thing.Rotation = Maths.Euler(0, 0, -spin * Time.Delta) * thing.Rotation;
            // The tuple is a copy, so the slowed speed must be written back. An upward speed of 8
            // is used up after 1.6 seconds.
            blown[i] = (thing, speed - Vector3.UnitY * Gravity * Time.Delta, spin);
        }
    }

    private void ShowRun(SceneObject stage)
    {
        (eye, sight, drift) = (new(0, 15, 36), new(0, 11, 0), new(0, 0, -1.5f));
        stage.LocalEuler = new(0, -38, 0);
        Runners.Stand(stage, speed: 1, Mood.Determined);
    }

    private IEnumerator PlaySneeze(SceneObject stage)
    {
        (eye, sight, drift) = (new(0, 19, 38), new(0, 16, 0), new(0, 0, -.5f));
        var giant = Templates.Create("Enemy/" + Giant, stage)!;
        // Scales by measured height, so a model 2.3 high grows fivefold to 11.5. Without a
        // measurement it keeps its own scale.
        if (Capture.Measure(giant, Quaternion.Identity) is var (low, high)) giant.LocalScale *= GiantHeight / (high.Y - low.Y);
        Stand(giant, giantPlace, GiantTurn);
        var clips = giant.GetComponent<ClipPlayer>()!;
        clips.Play("ready_enemy");
        // Dressed builds new knights each time it is enumerated, so they are kept in an array. Its
        // order matches places, with the Knight first.
        SceneObject[] heroes = [.. Runners.Dressed(Mood.Surprised)];
        for (int i = 0; i < heroes.Length; i++) Stand(heroes[i], places[i], KnightTurn);

        Sniffed?.Invoke();
        for (float passed = 0; passed < BreathSeconds; passed += Time.Delta)
        {
            // Two gasps, the second deeper.
            float part = passed / BreathSeconds;
            // The sine holds the lean back twice: about 0.3 degrees at an eighth of the breath,
            // 9.7 at three eighths, 10.3 at five eighths and the full 20 at the end.
            giant.LocalEuler = new(-Lean * (part - MathF.Sin(part * 2 * MathF.Tau) / 9), GiantTurn, 0);
            yield return null;
        }

        Sneezed?.Invoke();
        clips.Play("attack_enemy_i");
        var wind = new SceneObject("gust", stage) { LocalPosition = giant.LocalPosition + new Vector3(3, GiantHeight * .5f, 3) };
        wind.Add(new ParticleSystem { Settings = gust }).Play();
        Undress(heroes[0]);
        Blow(heroes[1], new(3.6f, 8, 0), 200);
        Blow(heroes[2], new(3.2f, 12, -2), 260);
        for (float passed = 0; passed < AftermathSeconds; passed += Time.Delta)
        {
            // Snaps from 20 degrees back to 16 forward, then eases out to about 0.4 by the end.
            giant.LocalEuler = new(Lunge * MathF.Exp(-passed * 1.4f), GiantTurn, 0);
            sight.X = MathF.Sin(passed * 45) * .5f * MathF.Exp(-passed * 5);
            // Checking for the ready clip too keeps the cross-fade from starting anew each frame.
            if (!clips.IsPlaying("attack_enemy_i") && !clips.IsPlaying("ready_enemy")) clips.CrossFade("ready_enemy");
            yield return null;
        }
    }

    private void ShowMorning()
    {
        (eye, sight, drift) = (new(0, 15, 23), new(0, 12, 0), new(0, 0, -1));
        var knight = Hero.Plain(Mood.Sad);
        Stand(knight, new(0, 2), 0);
        knight.GetComponent<Animator>()!.Play("emo_gloom");
    }

    /// <summary>Helmet, weapons and armour fly off, and the Knight stands there in his shirt.</summary>
    private void Undress(SceneObject knight)
    {
        // The plain Knight takes the place of the dressed one, whose empty gear flies off. He
        // brings his own face, so the old one is hidden.
        Stand(Hero.Plain(Mood.Surprised), places[0], KnightTurn / 2);
        var head = knight.Part(KnightRig.HeadDummy);
        head.Part("face").SetActive(false);
        Blow(head.Part("hair"), new(1.2f, 9.5f, 1), 300);
        Blow(knight.Part(KnightRig.GripR + "/weapon"), new(2, 12, 2), 620);
        Blow(knight.Part(KnightRig.GripL + "/weapon"), new(4.5f, 4, 4), 480);
        Blow(knight, new(4.6f, 5.5f, 2), 150);
    }

    private void Blow(SceneObject thing, Vector3 speed, float spin)
    {
        // Hung from the cast, a weapon or helmet flies by its own speed alone and not with the
        // body it came from.
        thing.SetParent(cast);
        blown.Add((thing, speed + Vector3.UnitX * 2, spin));
    }

    private void Stand(SceneObject figure, Vector2 place, float turn)
    {
        figure.SetParent(cast);
        // Height follows the drum's circle across the picture: x = 6 gives 8 - 0.15 = 7.85. An x
        // beyond the radius of 10 would give NaN.
        figure.LocalPosition = new(place.X, MathF.Sqrt(LittleDrum.Radius * LittleDrum.Radius - place.X * place.X) - .15f, place.Y);
        figure.LocalEuler = new(0, turn, 0);
    }
}
