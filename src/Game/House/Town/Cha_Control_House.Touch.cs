using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Platform;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Tables;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.House.Town;

/// <summary>What a press of the town means: a drag along it, a look around, a tap on somebody or something.</summary>
public sealed partial class Cha_Control_House
{
    /// <summary>Units of the town that make a drag of a press.</summary>
    private const float min_drag = 0.5f;
    private const float LookDelay = 0.2f, SwipeUp = -5;
    private const float Reach = 50, ShowroomReach = 30, GazeDistance = 9;
    private const float KnightRowHeight = 0.12f, KnightRowPace = 1.5f, KnightRowMargin = 28;
    private const int TreasureEnergy = 5;
    private const float TreasureDistance = 1.6f;
    /// <summary>The slider's place of the town's middle, and its way along the town.</summary>
    private const float SliderMiddle = 0.57f, SliderSpan = -188;

    private const int pickLayer = 1 << Layers.Building | 1 << Layers.EventObject | 1 << Layers.Knight | 1 << Layers.PlusButton | 1 << MountLayer;
    /// <summary>The town has no pickups, and its mount their collectors' layer.</summary>
    public const int MountLayer = Layers.OrbCollector;

    /// <summary>Filled by the hub: the row of knight buttons, and the slider that shows the place in the town.</summary>
    public SceneObject? scroll_knights;
    public Slider? posSlider;
    /// <summary>Films what stands high above the town.</summary>
    public SceneObject? cam_extra;

    private int MIN_ARRAYX = 70 - (int)Canvas.Width / 2, minListX = 70 - (int)Canvas.Width / 2;
    private int controlSensitivity = 40;
    private Vector2 mousePos_s;
    private Vector3 knightListPos_s;
    private float delay_key, dx_og;
    private bool keyDown, clickUI, dragOn, knightDragMode, rotationMode, lookAtMode;

    /// <summary>Sets how far the row of knight buttons can be drawn aside, and answers where it begins.</summary>
    public int SetDragSpanX(int width)
    {
        minListX = width > Canvas.Width ? MIN_ARRAYX + (int)(Canvas.Width - width - KnightRowMargin) : MIN_ARRAYX;
        return MIN_ARRAYX;
    }

    /// <summary>The slider was moved by hand.</summary>
    public void SliderMove()
    {
        if (keyDown && posSlider is not null) script_cam.SetPosX_Direct((posSlider.Value - SliderMiddle) * SliderSpan, false);
    }

    /// <summary>False when the rest of this frame is not for the view.</summary>
    private bool ReadTouch()
    {
        if (Input.IsDown) return keyDown ? Hold() : Press();
        return !keyDown || LetGo();
    }

    private void FollowCamera()
    {
        if (targetObj is null && !chaInfoOn)
        {
            gotoX = script_cam.dx;
            if (MathF.Abs(targetPos.X - gotoX) > 0.5f) targetPos = new(gotoX, 0, 0);
        }
        posSlider?.SetSilently(gotoX / SliderSpan + SliderMiddle);
    }

    private bool Press()
    {
        keyDown = true;
        clickUI = dragOn = knightDragMode = false;
        mousePos_s = Input.Pointer;
        rotationMode = chaInfoOn && IsOnShownKnight();
        if (rotationMode) dx_og = KnightManager.Instance.selectPlayer?.body?.Euler.Y ?? 0;
        if (Touch.Pressed is not null || rotationMode)
        {
            clickUI = true;
            knightDragMode = !rotationMode && Input.Pointer.Y < Screen.Height * KnightRowHeight;
            if (knightDragMode && scroll_knights is not null) knightListPos_s = scroll_knights.LocalPosition;
            return true;
        }
        if (UI_Control.Instance.GetOpenUICount() > 0) clickUI = true;
        else if (script_ui?.IsShowGameMode() == true) script_ui.ShowGameModeMain();
        else return true;
        script_ui?.ResetSideMenu();
        return true;
    }

    private bool Hold()
    {
        delay_key += Time.Delta;
        var way = (mousePos_s - Input.Pointer) / new Vector2(Screen.Width, Screen.Height) * controlSensitivity;
        if (knightDragMode) DragKnightRow();
        else if (rotationMode)
        {
            if (KnightManager.Instance.selectPlayer?.body is { } shown) shown.Rotation = Maths.Euler(0, way.X * 10 + dx_og, 0);
        }
        else if (clickUI) return true;
        else if (lookAtMode)
        {
            script_cam.SetPosY(way.Y);
            var (origin, direction) = PointerRay();
            viewDummy.Position = origin + direction * GazeDistance;
        }
        else DragView(way);
        return true;
    }

    private void DragView(Vector2 way)
    {
        script_cam.SetPosX(way.X);
        if (dragOn) return;
        if (delay_key > LookDelay) LookAtModeOn(true);
        else if (way.Y < SwipeUp)
        {
            UI_Control.Instance.StartUI(eGUISetID.GachaShop);
            dragOn = true;
        }
        if (MathF.Abs(way.X) <= min_drag) return;
        speedFactor = UsualPace;
        dragOn = true;
    }

    private void DragKnightRow()
    {
        if (scroll_knights is null) return;
        float x = knightListPos_s.X + (Canvas.FromPixels(Input.Pointer).X - Canvas.FromPixels(mousePos_s).X) * KnightRowPace, held = Math.Clamp(x, minListX, MIN_ARRAYX);
        scroll_knights.LocalPosition = knightListPos_s with { X = held };
        if (x == held) return;
        // Beyond the end the hand takes hold anew, so that the way back begins at once.
        knightListPos_s = scroll_knights.LocalPosition;
        mousePos_s = Input.Pointer;
    }

    private bool LetGo()
    {
        keyDown = false;
        delay_key = 0;
        if (clickUI) return true;
        script_cam.SetPosX_Direct(targetPos.X, false);
        if (lookAtMode)
        {
            LookAtModeOn(false);
            return false;
        }
        return !objImpact && !dragOn && Tap();
    }

    private bool Tap()
    {
        var (origin, direction) = PointerRay();
        if (Rays.Cast(origin, direction, Reach, pickLayer)?.Object is not { } hit) return true;
        switch (hit.Layer)
        {
            case MountLayer:
                RideOn(false);
                break;
            case Layers.Knight when rideOn && hit == mainCha:
                RideOn(false);
                break;
            case not Layers.Knight when rideOn: break;
            case Layers.EventObject:
                return VisitTreasure(hit);
            case Layers.Building when hit.GetComponentAbove<Obj_Inhouse>() is { } building:
                if (IsAllowed(building.objCollisionType)) ButtonCharacterAction(building.objCollisionType, false);
                break;
            case Layers.PlusButton when hit.GetComponent<ButtonHelper>() is { } plus:
                script_ui?.OnClick_PlusButton(plus.index);
                hit.LocalScale = new(0.9f, 0.9f, 2);
                break;
            case Layers.Knight when KnightManager.Instance.ltKnightPlayer.Find(k => k.body == hit) is { } knight:
                if (knight == KnightManager.Instance.GetMainKnight() || script_ui?.IsBattleReady() == true) OpenChaDetail(knight);
                else SelectMainKnight(knight, false);
                break;
        }
        return true;
    }

    /// <summary>The tutorial lets only its own building be used.</summary>
    private static bool IsAllowed(int building)
    {
        int wanted = GameManager.Instance.GetTutorialIndex() >= 0 ? GameManager.Instance.GetAllowBuildID() : -1;
        if (wanted <= 0 || wanted == building) return true;
        GameManager.Instance.SimpleError("errorMsg_601");
        return false;
    }

    /// <summary>Sends a knight with the strength for it to what lies about.</summary>
    private bool VisitTreasure(SceneObject hit)
    {
        if (!(mainKnightPlayer?.GetActionEnergy() >= TreasureEnergy))
        {
            if (KnightManager.Instance.ltKnightPlayer.Find(k => k.body is not null && !k.GetEnterRaid() && k.GetActionEnergy() >= TreasureEnergy) is not { } able)
            {
                SayError("speech_error_shortEnergy");
                return false;
            }
            SelectMainKnight(able, false);
        }
        int found = eventDummy.Children.ToList().IndexOf(hit);
        if (found < 0 || mainCha is null) return true;
        targetObj = hit;
        eventActionIndex = found;
        var place = hit.Position with { Y = 0 };
        var way = place - mainChaPos;
        if (way.LengthSquared() > 0.0001f)
        {
            targetRot = Maths.LookRotation(way, Vector3.UnitY) ?? targetRot;
            place -= Vector3.Normalize(way) * TreasureDistance;
        }
        targetPos = place;
        targetAni = "";
        activeObjDistance = 0;
        script_mainAI?.SetLookObj(hit);
        script_cam.FixCam(hit, 0, 1, 0, false);
        CinemaOn(true);
        return true;
    }

    private (Vector3 Origin, Vector3 Direction) PointerRay() => cam.Ray(Input.Pointer / new Vector2(Screen.Width, Screen.Height), Screen.Aspect);

    public bool IsOnShownKnight()
    {
        if (cam_extra?.GetComponent<Engine.Graphics.Camera>() is not { IsShown: true } showroom) return false;
        var (origin, direction) = showroom.Ray(Input.Pointer / new Vector2(Screen.Width, Screen.Height), Screen.Aspect);
        return Rays.Cast(origin, direction, ShowroomReach) is not null;
    }

    private static void CloseAllUI() => UI_Control.Instance.CloseAllUI();
}
