/*
 * Moves the mount between its home and wherever it is called, and plays its clips. Wake finds the
 * saddle and the clip player, then Start notes the home pose and sets two endless routines going,
 * one for moods and one for blinks. Jump runs a third routine that ends either in the knight's
 * RideOn or back at idle, while RunControl sets the gait and the speed that the moods wait on.
 */
namespace Drumroad.Game.House.Town;

/// <summary>The town's mount: idles at home, leaps to the knight that calls it, and carries it about.</summary>
public sealed class RidePet_House : Component
{
    private const float LeapPace = 40, RunFrom = 6, WalkFrom = 0.1f;
    private static readonly string[] moods = ["angry", "turn_left", "turn_right", "eat", "yarn"];
    private static readonly (string Clip, float Speed)[] paces =
    [
        ("run", 0.7f), ("walk", 0.8f), ("idle01", 0.3f), ("eat", 0.3f), ("blink", 0.5f),
        ("turn_left", 0.3f), ("turn_right", 0.3f), ("angry", 0.3f), ("yarn", 0.2f), ("jump", 0.4f),
    ];

    private ClipPlayer myAnimation = null!;
    private Vector3 originPos;
    private Quaternion originRot;
    private Routine? jump;
    private float moveSpeed;

    /// <summary>The saddle.</summary>
    public SceneObject d_ride { get; private set; } = null!;

    /// <summary>Leaps somewhere, to be ridden from there or to stay.</summary>
    public void Jump(Vector3 targetPos, bool ride)
    {
        // Two leaps at once would both write the position, so the earlier one is stopped first.
        jump?.Stop();
        jump = StartRoutine(Jump_Coroutine(targetPos, ride));
    }

    public void ReturnJump() => Jump(originPos, false);

    public void RunControl(float speed)
    {
        moveSpeed = speed;
        // Both bounds are exclusive: a speed of exactly 6 still walks.
        myAnimation.CrossFade(speed > RunFrom ? "run" : speed > WalkFrom ? "walk" : "idle01");
    }

    protected override void Wake()
    {
        d_ride = Object.Part("body/d_ride");
        myAnimation = GetComponent<ClipPlayer>()!;
    }

    protected override void Start()
    {
        foreach (var (clip, speed) in paces) myAnimation[clip]!.Speed = speed;
        (myAnimation["blink"]!.Layer, myAnimation["blink"]!.IsAdditive, myAnimation["jump"]!.Layer) = (4, true, 1);
        (originPos, originRot) = (Object.Position, Object.Rotation);
        myAnimation.Play("idle01");
        StartRoutine(RndAnimation());
        StartRoutine(Blink());
    }

    private IEnumerator RndAnimation()
    {
        // The step is 1 to 4 in a list of five, so no mood follows itself: from 3, a step of 4
        // gives 7 % 5 = 2.
        for (int kind = 0; ; kind = (kind + Chance.Range(1, moods.Length)) % moods.Length)
        {
            // Moods are for standing still, but the wait below runs either way, or the loop would
            // never yield.
            if (moveSpeed == 0)
            {
                myAnimation.Play(moods[kind]);
                if (myAnimation.Queue("idle01") is { } idle) idle.Speed = 0.2f;
            }
            yield return Wait.Seconds(Chance.Range(3.5f, 6f));
        }
    }

    private IEnumerator Blink()
    {
        while (true)
        {
            myAnimation.Rewind("blink");
            myAnimation.Blend("blink", 1, 0.1f);
            yield return Wait.Seconds(Chance.Range(1.4f, 3f));
        }
    }

    private IEnumerator Jump_Coroutine(Vector3 targetPos, bool ride)
    {
        myAnimation.Play("jump");
        // Ends only when place equals the target exactly, which relies on MoveTowards landing on
        // it and not passing it. At 40 a second, 20 units take half a second.
        for (var place = Object.Position; place != targetPos;)
        {
            var way = (targetPos - place) with { Y = 0 };
            place = Maths.MoveTowards(place, targetPos, LeapPace * Time.Delta);
            Object.Position = place;
            if (Maths.LookRotation(way, Vector3.UnitY) is { } ahead) Object.Rotation = Quaternion.Slerp(Object.Rotation, ahead, MathF.Min(1, 4 * Time.Delta));
            yield return null;
        }
        if (ride)
        {
            World.FindTag<Cha_Control_House>("Player")!.RideOn(true, d_ride);
            yield break;
        }
        myAnimation.Play("idle01");
        Object.Rotation = originRot;
    }
}
