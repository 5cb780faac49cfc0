using Drumroad.Game.Art.Sounds;

namespace Drumroad.Game.House.Strip;

/// <summary>Slides along a strip. It glides towards a place and a point to look at, and tells the screen when it enters another area.</summary>
public abstract class StripCamera : Component
{
    /// <summary>The area under a roof, between two under the sky.</summary>
    protected const int Home = 1;
    private const float Calm = 4, Following = 20;
    private const float Depth = 20, LowestY = -3, HighestY = 5;

    /// <summary>What lamps make of the daylight at night.</summary>
    public static readonly Vector3 Lamplight = new(1.34f, 1.12f, 0.84f);

    /// <summary>What is heard in the middle area, and outside.</summary>
    public AudioClip?[] envSfx = [Sounds.Find("inDoor"), null];

    protected float dx_og;
    protected int areaIndex = Home;
    protected bool fixCam, nightTime;
    private AudioSource? audio;
    private SceneObject? target;
    private Routine? release;
    private Vector3 originPos, originLookPos, lookPos, zoomPos, plus_lookPos, plus_camPos;
    private float dy, dy_og, dz, camspeed = Calm, zoomFactor, riseFactor;
    private bool downCam;

    /// <summary>Where the camera heads for along the strip.</summary>
    public float dx { get; set; }

    public Camera Lens => GetComponent<Camera>()!;

    /// <summary>How far it may go.</summary>
    protected abstract (float From, float To) Range { get; }
    /// <summary>Where the middle area begins and ends.</summary>
    protected abstract (float From, float To) areaPos { get; }
    protected virtual float LowestDrag => LowestY;

    /// <summary>One step of a drag, counted from where it began.</summary>
    public virtual void SetPosX(float factorX)
    {
        if (!fixCam) dx = Clamp(dx_og - factorX);
    }

    public void SetPosX_Direct(float factor, bool moveNow)
    {
        dx_og = factor;
        dx = Clamp(factor);
        if (!moveNow) return;
        plus_lookPos.X = dx;
        plus_camPos = new(dx, dy, dz);
        Object.Position = originPos + plus_camPos + zoomPos;
        lookPos = originLookPos + plus_lookPos + zoomPos;
        Object.LookAt(lookPos);
    }

    /// <summary>Steps closer to a knight.</summary>
    public void SetPosX_Focus(float factor)
    {
        dz = -1.5f;
        dx = dx_og = factor;
    }

    public void SetPosY(float factorY)
    {
        if (factorY == 0) dy_og = dy;
        Raise(Math.Clamp(dy_og + factorY, LowestDrag, HighestY));
    }

    public void SetPosY_Direct(float factor)
    {
        dy_og = factor;
        Raise(Math.Clamp(factor, LowestY, HighestY));
    }

    public void ResetCam()
    {
        dy = dz = 0;
        camspeed = Calm;
    }

    /// <summary>Follows something, for so many seconds if any are given, or is free again without a target.</summary>
    public void FixCam(SceneObject? seen, float height, float zoom, float duration)
    {
        release?.Stop();
        release = null;
        target = seen;
        (zoomFactor, riseFactor) = (zoom, 0);
        fixCam = seen is not null;
        if (fixCam)
        {
            if (height != 0) plus_lookPos.Y = height;
            camspeed = Following;
        }
        else
        {
            zoomPos = plus_lookPos = default;
            camspeed = Calm;
        }
        if (duration > 0) release = StartRoutine(FixCamOff(duration));
    }

    /// <summary>Keeps something in the middle of the picture, until it is released.</summary>
    public void Follow(SceneObject thing) => FixCam(thing, 0, 1, 0);

    public void Release() => FixCam(null, 0, 0, 0);

    /// <summary>Travels with something large: the view rises and steps back as far as this mark lies above and before the path.</summary>
    public void Film(SceneObject mark)
    {
        Follow(mark);
        riseFactor = 1;
    }

    public IEnumerator FixCamOff(float delay)
    {
        yield return Wait.Seconds(delay);
        release = null;
        FixCam(null, 0, 0, 0);
    }

    public void SetAreaPos(int index)
    {
        if (index == areaIndex) return;
        EnterArea(index);
        areaIndex = index;
        if (audio is null) return;
        audio.Clip = envSfx[(areaIndex + 1) % 2];
        if (!downCam) audio.Play();
    }

    public int GetAreaIndex() => AreaOf(Object.Position.X);
    /// <summary>The area in which the present drag began, or to which the camera was sent.</summary>
    public int GetTargetAreaIndex() => AreaOf(dx_og);

    public void SetEnvSound(bool on)
    {
        if (on) audio?.Play();
        else audio?.Stop();
    }

    /// <summary>Dives below the strip, where the gacha machine stands, and jumps back up.</summary>
    public void DownCam(bool on)
    {
        if (on == downCam) return;
        downCam = on;
        if (World.FindTag<StripControl>("Player") is { } strip) strip.Locks = on ? strip.Locks | StripLock.Machine : strip.Locks & ~StripLock.Machine;
        float way = on ? -Depth : Depth;
        originPos.Y += way;
        originLookPos.Y += way;
        if (!on)
        {
            Object.Position = originPos + new Vector3(dx, 0, 0);
            lookPos.Y = originLookPos.Y;
            ResetCam();
        }
        SetEnvSound(!on);
    }

    protected override void Wake()
    {
        audio = GetComponent<AudioSource>();
        originPos = Object.Position;
        originLookPos = new(originPos.X, originPos.Y - 2, 0);
        Object.Position += new Vector3(dx, 0, 0);
        lookPos = Object.Position;
    }

    protected override void Start()
    {
        nightTime = Almanac.IsNightTime();
        envSfx[1] = Sounds.Find(nightTime ? "soundEf/outDoor_night" : "soundEf/outDoor_daylight");
        if (audio is null) return;
        audio.Clip = envSfx[(areaIndex + 1) % 2];
        audio.Play();
    }

    protected override void LateUpdate()
    {
        if (fixCam && !target.IsAlive()) Release();
        if (fixCam)
        {
            dx = dx_og = target!.Position.X;
            zoomPos = new(0, target.Position.Y * riseFactor, target.Position.Z * zoomFactor);
        }
        plus_lookPos.X = dx;
        plus_camPos = new(dx, dy, dz);
        float part = Time.Delta * camspeed;
        Object.Position = Maths.Lerp(Object.Position, originPos + plus_camPos + zoomPos, part);
        lookPos = Maths.Lerp(lookPos, originLookPos + plus_lookPos + zoomPos, part);
        Object.LookAt(lookPos);
        if (!fixCam) SetAreaPos(GetAreaIndex());
    }

    /// <summary>The view has crossed into another area; <see cref="areaIndex"/> still holds the one that it left.</summary>
    protected virtual void EnterArea(int index) => World.FindTag<IStripHub>("ui")?.SetArea(index);

    protected float Clamp(float x) => Math.Clamp(x, Range.From, Range.To);

    private void Raise(float height)
    {
        dy = height;
        dz = Math.Clamp(dy * -0.4f, -5, 0);
    }

    private int AreaOf(float x) => x < areaPos.From ? Home - 1 : x < areaPos.To ? Home : Home + 1;
}
