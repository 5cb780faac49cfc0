using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Team;

/// <summary>
/// The battle's camera: holds the stage pose and follows the knights sideways, zooms on what matters, shakes, and owns the slow motion.
/// It eases on real time, so slow motion never slows it.
/// </summary>
public sealed class Camera_Main : Component
{
    /// <summary>Degrees of view in which everything but the resting view is shown.</summary>
    public const float ShowLens = 70;
    /// <summary>Sets of layers that would fill the lens: shots, effects and coins, what stands on the road, and the boss.</summary>
    public const uint Clutter = 1u << Layers.ShotFigure | 1u << Layers.AllyShot | 1u << Layers.EnemyKnightShot | 1u << Layers.MonsterShot | 1u << Layers.Pickup,
        Bystanders = 1u << Layers.Monster | 1u << Layers.Hurdle, Boss = 1u << Layers.BossPart;
    private const float UsualDistance = 36;
    /// <summary>A tall window gets more sky, not more empty road behind the knights.</summary>
    private const float Headroom = .8f;
    /// <summary>How quickly time recovers from slow motion, and how far it slows down by degrees.</summary>
    private const float Recovery = 2, Slowest = 0.2f;
    private const float ShakeStep = 0.07f, ShakeDecay = -0.6f, ShakeEnd = 0.01f;
    private const float SunPace = 12;
    /// <summary>Where the sun stands for a close-up, seen from the camera: faces are lit from the front.</summary>
    private static readonly Vector3 keyLight = new(-0.35f, 0.42f, -0.85f);

    private SceneObject? target, targetRoot;
    private Vector3 targetLookPos = new(0, 4, 0), plusLookPos, lookPos = new(0, 4, 0), extraPos = new(0, 5, 15), vibrationPos;
    private float camspeed = 1, shakeFactor = 0.4f, timeReverseFactor = 1;
    /// <summary>The pace of the slow motion, which eases back to 1.</summary>
    private float pace = 1;
    private bool timeTuneReverse, dramatic;
    private Routine? vibration;
    private Camera view = null!;
    private Respawn stage = null!;
    private Vector3? usualSun;
    private float lens = ShowLens;

    /// <summary>How far the view follows the knights sideways.</summary>
    public Vector3 dxVector { get; set; }

    /// <summary>
    /// Points the camera. A time scale below 1 slows the game at once and lets it recover;
    /// above 1, by so much, it slows down gradually first.
    /// </summary>
    public void ZoomCam(
        bool isDramatic, Vector3 pos, Vector3 look, SceneObject? follow, SceneObject? root, float speed, float timeScale, float degrees = ShowLens)
    {
        lens = degrees;
        LeaveOut(isDramatic ? Clutter : 0);
        (dramatic, extraPos, targetLookPos, target, camspeed) = (isDramatic, pos, look, follow, speed);
        if (follow is not null) (targetRoot, plusLookPos) = (root, look);
        timeTuneReverse = timeScale > 1;
        timeReverseFactor = timeScale - 1;
        SetPace(MathF.Min(timeScale, 1));
    }

    /// <summary>Hides layers until the camera is pointed anew.</summary>
    public void LeaveOut(uint layers) => view.Omitted = layers;

    /// <summary>Jumps at once; the next frames ease back to where it was going.</summary>
    public void SetCamDirect(Vector3 camPos, Vector3 look)
    {
        Object.Position = camPos;
        lookPos = look;
        view.FieldOfView = ShowLens;
        Object.LookAt(look);
    }

    /// <summary>Pushes the view aside, to the other side each time.</summary>
    public void Hitcam(float factor)
    {
        if (dramatic) return;
        shakeFactor = -shakeFactor;
        var push = new Vector3(shakeFactor, Chance.Range(-factor, factor), 0);
        Object.Position += push;
        lookPos += push;
    }

    public void VibrationCam(Vector3 pos, bool ignoreDramatic) => Shake(pos, ignoreDramatic, Decay());
    public void VibrationCamContinue(float delay, Vector3 pos, bool ignoreDramatic) => Shake(pos, ignoreDramatic, Rattle(delay));
    public void ResetVibration() => vibrationPos = default;

    /// <summary>Ends the slow motion.</summary>
    public void ResetTimeScale()
    {
        timeTuneReverse = false;
        SetPace(1);
    }

    protected override void Wake()
    {
        view = GetComponent<Camera>()!;
        view.Headroom = Headroom;
        stage = World.FindTag<Respawn>("Respawn")!;
    }

    protected override void LateUpdate()
    {
        EaseTime();
        Follow();
        dxVector = dxVector with { Y = 0 };
        lookPos = Maths.Lerp(lookPos, targetLookPos + dxVector, Time.RealDelta * camspeed) + vibrationPos;
        Object.LookAt(lookPos);
        view.FieldOfView = Maths.Lerp(view.FieldOfView, lens, Time.RealDelta * camspeed);
        view.StandOff = MathF.Max(0, Vector3.Distance(Object.Position, lookPos) - UsualDistance);
        Skies.Fit(stage.Sky.Air, Object, dramatic ? ShowLens : view.FieldOfView);
        TurnSun();
    }

    private void TurnSun()
    {
        var air = stage.Sky.Air;
        usualSun ??= air.Sun;
        bool seesFaces = dramatic || Object.Forward.Z < 0;
        var wanted = seesFaces ? Vector3.Transform(keyLight, Maths.Euler(0, Object.Euler.Y, 0)) : usualSun.Value;
        air.Sun = Maths.Lerp(air.Sun, wanted, Time.RealDelta * SunPace);
    }

    private void EaseTime()
    {
        // In a halted game the slow motion waits too.
        if (Time.Scale < pace) return;
        if (timeTuneReverse)
        {
            SetPace(Maths.MoveTowards(pace, Slowest, Time.RealDelta * timeReverseFactor));
            timeTuneReverse = pace > Slowest;
        }
        else if (pace < 1) SetPace(pace + Recovery * Time.Delta);
    }

    private void SetPace(float value)
    {
        pace = MathF.Min(value, 1);
        if (pace < 1) Time.Hold(this, pace);
        else Time.Free(this);
    }

    private void Follow()
    {
        float ease = Time.RealDelta * camspeed;
        if (!target.IsAlive())
        {
            Object.Position = Maths.Lerp(Object.Position, dxVector + extraPos, ease) + vibrationPos;
            return;
        }
        var at = target.Position;
        if (!dramatic || !targetRoot.IsAlive())
        {
            Object.Position = Maths.Lerp(Object.Position, at + extraPos, ease);
            targetLookPos = at + plusLookPos;
            return;
        }
        // A dramatic view turns with the one it shows and keeps its own height.
        dxVector = default;
        targetLookPos = at + Turned(plusLookPos);
        Object.Position = Maths.Lerp(Object.Position, at with { Y = 0 } + Turned(extraPos), ease);
        vibrationPos *= 0.7f;
    }

    private Vector3 Turned(Vector3 way) => Vector3.UnitY * way.Y + targetRoot!.Forward * way.Z + targetRoot.Right * way.X;

    private void Shake(Vector3 pos, bool ignoreDramatic, IEnumerator course)
    {
        if (dramatic && !ignoreDramatic) return;
        vibrationPos = pos;
        vibration?.Stop();
        vibration = StartRoutine(course);
    }

    private IEnumerator Decay()
    {
        while (MathF.Abs(vibrationPos.Y) > ShakeEnd)
        {
            yield return Wait.Seconds(ShakeStep);
            vibrationPos *= ShakeDecay;
        }
        vibrationPos = default;
    }

    private IEnumerator Rattle(float seconds)
    {
        for (; seconds > 0; seconds -= ShakeStep)
        {
            yield return Wait.Seconds(ShakeStep);
            vibrationPos = -vibrationPos;
        }
        vibrationPos = default;
    }
}
