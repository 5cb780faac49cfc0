using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Strip;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.House.Town;

/// <summary>What a press means in the town alone: work, another main knight, a drag of the row of knights, a turn of the one on show.</summary>
public sealed partial class Cha_Control_House
{
    private const float SwipeUp = -5, ShowroomReach = 30, TurnPace = 10;
    private const float KnightRowHeight = 0.12f, KnightRowPace = 1.5f, KnightRowSlack = 24, KnightRowGlide = 2400;
    /// <summary>From the window's edge to the middle of the first button, or of the last.</summary>
    private const float KnightRowMargin = 70;
    /// <summary>The slider's place of the town's middle, and its way along the town.</summary>
    private const float SliderMiddle = 0.57f, SliderSpan = -188;

    /// <summary>Filled by the hub: the row of knight buttons, and the slider that shows the place in the town.</summary>
    public SceneObject? scroll_knights;
    public Slider? posSlider;

    private float dx_og, knightRowWidth;
    /// <summary>How far the row is drawn aside, and was when the press began.</summary>
    private float knightRowShift, knightShift_s;
    /// <summary>The place in the row that stays in view, until the player drags the row.</summary>
    private float? keptInRow;
    private bool knightDragMode, rotationMode;

    /// <summary>Whether the present press has drawn the row aside; its end is then no click on a knight.</summary>
    public bool IsKnightRowDragged { get; private set; }

    private static float RowRoom => Canvas.Width - 2 * KnightRowMargin;
    /// <summary>Where the row of knight buttons begins: a short one stands in the middle.</summary>
    private float MIN_ARRAYX => -MathF.Min(knightRowWidth, RowRoom) / 2;
    private float MostShift => MathF.Min(RowRoom - knightRowWidth, 0);

    /// <summary>Tells how far it is from the first of the knight buttons to the last.</summary>
    public void SetDragSpanX(int width) => knightRowWidth = width;

    /// <summary>Draws the row aside as far as it takes to see a place in it.</summary>
    public void KeepInRow(float x) => keptInRow = x;

    /// <summary>The slider was moved by hand.</summary>
    public void SliderMove()
    {
        if (!disableControl && posSlider is not null) script_cam.SetPosX_Direct((posSlider.Value - SliderMiddle) * SliderSpan, false);
    }

    public bool IsOnShownKnight()
    {
        if (cam_extra?.GetComponent<Engine.Graphics.Camera>() is not { IsShown: true } showroom) return false;
        var (origin, direction) = PointerRay(showroom);
        return Rays.Cast(origin, direction, ShowroomReach) is not null;
    }

    /// <summary>The window may change its width at any moment.</summary>
    protected override void LateUpdate()
    {
        IsKnightRowDragged &= keyDown;
        if (keptInRow is { } kept && !keyDown)
            knightRowShift = Maths.MoveTowards(knightRowShift, Math.Clamp(knightRowShift, -kept, RowRoom - kept), KnightRowGlide * Time.RealDelta);
        knightRowShift = Math.Clamp(knightRowShift, MostShift, 0);
        if (scroll_knights is not null) scroll_knights.LocalPosition = scroll_knights.LocalPosition with { X = MIN_ARRAYX + knightRowShift };
    }

    protected override void FollowCamera()
    {
        if (!chaInfoOn) base.FollowCamera();
        posSlider?.SetSilently(gotoX / SliderSpan + SliderMiddle);
    }

    protected override void Press()
    {
        rotationMode = chaInfoOn && IsOnShownKnight();
        if (rotationMode) dx_og = KnightManager.Instance.selectPlayer?.body?.Euler.Y ?? 0;
        knightDragMode = clickUI && !rotationMode && Input.Pointer.Y < Screen.Height * KnightRowHeight;
        knightShift_s = knightRowShift;
        clickUI |= rotationMode;
        base.Press();
        if (clickUI || script_ui is null) return;
        if (script_ui.IsShowGameMode()) script_ui.ShowGameModeMain();
        else clickUI = script_ui.CloseKnightList();
    }

    protected override void HoldWidget()
    {
        if (knightDragMode) DragKnightRow();
        else if (rotationMode && KnightManager.Instance.selectPlayer?.body is { } shown) shown.Rotation = Maths.Euler(0, Way.X * TurnPace + dx_og, 0);
    }

    protected override void DragView()
    {
        bool wasStill = !dragOn;
        base.DragView();
        if (!wasStill || lookAtMode || Way.Y >= SwipeUp) return;
        UI_Control.Instance.StartUI(eGUISetID.GachaShop);
        dragOn = true;
    }

    protected override void Tap(SceneObject hit)
    {
        switch (hit.Layer)
        {
            case MountLayer:
            case Layers.Knight when rideOn && hit == mainCha:
                RideOn(false);
                break;
            case not Layers.Knight when rideOn: break;
            case Layers.EventObject:
                if (CallSweeper()) VisitTreasure(hit);
                break;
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
    }

    private void DragKnightRow()
    {
        float wanted = knightShift_s + (Canvas.FromPixels(Input.Pointer).X - Canvas.FromPixels(mousePos_s).X) * KnightRowPace;
        knightRowShift = Math.Clamp(wanted, MostShift, 0);
        if (knightRowShift != knightShift_s) keptInRow = null;
        IsKnightRowDragged |= MathF.Abs(knightRowShift - knightShift_s) > KnightRowSlack;
        if (wanted == knightRowShift) return;
        // Beyond the end the hand takes hold anew, so that the way back begins at once.
        knightShift_s = knightRowShift;
        mousePos_s = Input.Pointer;
    }

    /// <summary>The tutorial lets only its own building be used.</summary>
    private static bool IsAllowed(int building)
    {
        int wanted = GameManager.Instance.GetTutorialIndex() >= 0 ? GameManager.Instance.GetAllowBuildID() : -1;
        if (wanted <= 0 || wanted == building) return true;
        GameManager.Instance.SimpleError("errorMsg_601");
        return false;
    }
}
