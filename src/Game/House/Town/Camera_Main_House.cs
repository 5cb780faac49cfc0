using System.Collections;
using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Audio;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Art.Sounds;
using Drumroad.Game.House.Hub;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Ui.Framework;

namespace Drumroad.Game.House.Town;

/// <summary>Slides along the town. It glides towards a place and a point to look at, and tells the screen when it enters another area.</summary>
public sealed class Camera_Main_House : Component
{
    private const int Lineup = 0, Home = 1, Country = 2;
    private const float HighestX = 108, LineupX = -80, HomeEdgeX = -40;
    private const float Calm = 4, Following = 20;
    private const float Depth = 20;
    /// <summary>Of the part of the town that lies beyond the lineup's edges.</summary>
    private const float LeaveLineup = -78, EnterLineup = -46;
    private static readonly int[] areaPos = [-44, 37];
    private static readonly Vector3 lanternlight = new(1.12f, 1, 0.96f), lamplight = new(1.34f, 1.12f, 0.84f);

    /// <summary>What is heard in the middle area, and outside.</summary>
    public AudioClip?[] envSfx = [Sounds.Find("inDoor"), null];

    private Cha_Control_House script_cha = null!;
    private UI_House? script_ui;
    private AudioSource? audio;
    private SceneObject? target;
    private Routine? release;
    private Vector3 originPos, originLookPos, lookPos, zoomPos, plus_lookPos, plus_camPos;
    private Vector3 daylight;
    private float dx_og, dy, dy_og, dz, camspeed = Calm, zoomFactor;
    private int limitX_right = (int)LineupX;
    private int areaIndex = Home;
    private bool fixCam, extraCamMove, battleReady, nightTime, downCam;

    /// <summary>Where the camera heads for along the town.</summary>
    public float dx { get; set; }

    /// <summary>With a whole team the lineup can be reached.</summary>
    public void ExpandArea() => limitX_right = (int)(KnightManager.Instance.GetCount() < KnightManager.TeamSize ? HomeEdgeX : LineupX);

    /// <summary>One step of a drag, counted from where it began. The lineup's view is entered and left in one go.</summary>
    public void SetPosX(float _factorX)
    {
        if (fixCam) return;
        dx = Clamp(dx_og - _factorX);
        if (battleReady && dx > LeaveLineup) dx = dx_og = HomeEdgeX;
        else if (!battleReady && dx < EnterLineup) dx = dx_og = LineupX;
    }

    public void SetPosX_Direct(float _factor, bool _moveNow)
    {
        dx_og = _factor;
        dx = Clamp(_factor);
        if (!_moveNow) return;
        plus_lookPos.X = dx;
        plus_camPos = new(dx, dy, dz);
        Object.Position = originPos + plus_camPos + zoomPos;
        lookPos = originLookPos + plus_lookPos + zoomPos;
        Object.LookAt(lookPos);
    }

    /// <summary>Steps closer to a knight.</summary>
    public void SetPosX_Focus(float _factor)
    {
        dz = -1.5f;
        dx = dx_og = _factor;
    }

    public void SetPosY(float _factorY)
    {
        if (_factorY == 0) dy_og = dy;
        Raise(Math.Clamp(dy_og + _factorY, -2, 5));
    }

    public void SetPosY_Direct(float _factor)
    {
        dy_og = _factor;
        Raise(Math.Clamp(_factor, -3, 5));
    }

    public void ResetCam()
    {
        dy = dz = 0;
        camspeed = Calm;
    }

    public void StopCam() => dx = lookPos.X;

    /// <summary>Follows something, for so many seconds if any are given, or is free again without a target.</summary>
    public void FixCam(SceneObject? _target, float _height, float _zoomFactor, float _duration, bool _uioff)
    {
        release?.Stop();
        release = null;
        target = _target;
        zoomFactor = _zoomFactor;
        fixCam = _target is not null;
        if (fixCam)
        {
            if (_height != 0) plus_lookPos.Y = _height;
            camspeed = Following;
        }
        else
        {
            zoomPos = plus_lookPos = default;
            camspeed = Calm;
        }
        if (_duration > 0) release = StartRoutine(FixCamOff(_duration, _uioff));
    }

    public IEnumerator FixCamOff(float _delay, bool _uioff)
    {
        yield return Wait.Seconds(_delay);
        release = null;
        FixCam(null, 0, 0, 0, _uioff);
    }

    /// <summary>Lets another camera ride high above this one, as long as it is shown.</summary>
    public IEnumerator SetExtraCamPos(SceneObject _target)
    {
        extraCamMove = true;
        yield return null;
        while (_target.IsAlive() && _target.IsActive && extraCamMove)
        {
            _target.Place(new(0, Object.Position.Y + 50, Object.Position.Z), Object.Rotation);
            yield return null;
        }
    }

    public void StopExtraCamPos() => extraCamMove = false;

    /// <summary>For the buttons of the three areas.</summary>
    public void AreaMoveDirect()
    {
        float x = Touch.PressedObject?.GetComponent<ButtonHelper>()?.index switch { Lineup => LineupX, Home => 0, Country => 80, _ => dx };
        dx = Clamp(x);
        script_cha.MoveDirect(dx);
    }

    public void AreaMoveLeft() => SetPosX_Direct(dx + 80, false);
    public void AreaMoveRight() => SetPosX_Direct(dx - 80, false);

    public void SetAreaPos(int _index)
    {
        if (_index == areaIndex) return;
        bool lineupChanges = _index == Lineup || areaIndex == Lineup;
        battleReady = _index == Lineup;
        if (battleReady) dx = dx_og = LineupX;
        script_ui?.SetArea(_index);
        if (lineupChanges) script_ui?.BattleReady(battleReady, false);
        areaIndex = _index;
        if (nightTime) NightLight();
        if (audio is null) return;
        audio.Clip = envSfx[(areaIndex + 1) % 2];
        if (!downCam) audio.Play();
    }

    public void SetAreaIndex(int _index) => areaIndex = _index;
    public int GetAreaIndex() => AreaOf(Object.Position.X);
    /// <summary>The area in which the present drag began, or to which the camera was sent.</summary>
    public int GetTargetAreaIndex() => AreaOf(dx_og);

    /// <summary>Moonlight outside; within the house the lamps burn.</summary>
    public void NightLight() => Atmosphere.Current.SunColour = daylight * (areaIndex == Home ? lamplight : lanternlight);

    public void SetEnvSound(bool _on)
    {
        if (_on) audio?.Play();
        else audio?.Stop();
    }

    /// <summary>Dives below the town, where the gacha machine stands, and jumps back up.</summary>
    public void DownCam(bool _on)
    {
        if (_on == downCam) return;
        downCam = _on;
        script_cha.SetStopControl(_on);
        float way = _on ? -Depth : Depth;
        originPos.Y += way;
        originLookPos.Y += way;
        if (!_on)
        {
            Object.Position = originPos + new Vector3(dx, 0, 0);
            lookPos.Y = originLookPos.Y;
            ResetCam();
        }
        SetEnvSound(!_on);
    }

    protected override void Wake()
    {
        var player = World.FindTag("Player");
        target = player;
        script_cha = player!.GetComponent<Cha_Control_House>()!;
        script_ui = World.FindTag<UI_House>("ui");
        audio = GetComponent<AudioSource>();
        ExpandArea();
        originPos = Object.Position;
        originLookPos = new(originPos.X, originPos.Y - 2, 0);
        Object.Position += new Vector3(dx, 0, 0);
        lookPos = Object.Position;
    }

    protected override void Start()
    {
        daylight = Atmosphere.Current.SunColour;
        nightTime = GameManager.IsNightTime();
        if (nightTime) NightLight();
        envSfx[1] = Sounds.Find(nightTime ? "soundEf/outDoor_night" : "soundEf/outDoor_daylight");
        if (audio is null) return;
        audio.Clip = envSfx[(areaIndex + 1) % 2];
        audio.Play();
    }

    protected override void LateUpdate()
    {
        if (fixCam && !target.IsAlive()) FixCam(null, 0, 0, 0, false);
        if (fixCam)
        {
            dx = dx_og = target!.Position.X;
            zoomPos = new(0, 0, target.Position.Z * zoomFactor);
        }
        plus_lookPos.X = dx;
        plus_camPos = new(dx, dy, dz);
        float part = Time.Delta * camspeed;
        Object.Position = Maths.Lerp(Object.Position, originPos + plus_camPos + zoomPos, part);
        lookPos = Maths.Lerp(lookPos, originLookPos + plus_lookPos + zoomPos, part);
        Object.LookAt(lookPos);
        if (!fixCam) SetAreaPos(GetAreaIndex());
    }

    private void Raise(float height)
    {
        dy = height;
        dz = Math.Clamp(dy * -0.4f, -5, 0);
    }

    private float Clamp(float x) => Math.Clamp(x, limitX_right, HighestX);
    private static int AreaOf(float x) => x < areaPos[0] ? Lineup : x < areaPos[1] ? Home : Country;
}
