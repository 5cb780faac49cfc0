/*
 * Gives presses in the town their meaning by overriding what the base class does for them. Press
 * decides once whether the pointer is on the knight on show and keeps the answer in rotationMode;
 * while that holds, HoldWidget turns the knight and Stand leaves its facing alone. Tap goes by the
 * layer of what was hit.
 */
using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>What a press means in the town alone: work, another main knight, a turn of the one on show.</summary>
public sealed partial class Cha_Control_House
{
    private const float SwipeUp = -5, ShowroomReach = 30, TurnPace = 10;

    private float dx_og;
    private bool rotationMode;

    public bool IsOnShownKnight()
    {
        if (cam_extra?.GetComponent<Engine.Graphics.Camera>() is not { IsShown: true } showroom) return false;
        var (origin, direction) = PointerRay(showroom);
        // Anything hit within reach counts, whoever it is; the wider collider that ChaInfoOn sets
        // makes the knight easier to grip.
        return Rays.Cast(origin, direction, ShowroomReach) is not null;
    }

    protected override void FollowCamera()
    {
        if (!chaInfoOn) base.FollowCamera();
    }

    protected override void Press()
    {
        rotationMode = chaInfoOn && IsOnShownKnight();
        if (rotationMode) (clickUI, dx_og) = (true, KnightManager.Instance.selectPlayer?.body?.Euler.Y ?? 0);
        else base.Press();
    }

    protected override void HoldWidget()
    {
        // The turn is added to the angle held at the press: from 20 degrees, a Way.X of 3 gives
        // 50.
        if (!rotationMode) base.HoldWidget();
        else if (KnightManager.Instance.selectPlayer?.body is { } shown) shown.Rotation = Maths.Euler(0, Way.X * TurnPace + dx_og, 0);
    }

    protected override void DragView()
    {
        // Read before the base call, which may set dragOn, so that the shop opens only as a drag
        // begins. A Way.Y of -6 opens it, -5 does not.
        bool wasStill = !dragOn;
        base.DragView();
        if (!wasStill || lookAtMode || Way.Y >= SwipeUp) return;
        script_ui?.UIOn_GachaShop();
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
            // Stands after the dismounting cases and swallows the rest while riding, except other
            // knights, who can still be selected below.
            case not Layers.Knight when rideOn: break;
            case Layers.EventObject:
                if (CallSweeper()) VisitTreasure(hit);
                break;
            case Layers.Building when hit.GetComponentAbove<Obj_Inhouse>() is { } building:
                if (IsAllowed(building.objCollisionType)) ButtonCharacterAction(building.objCollisionType, false);
                break;
            case Layers.Knight when KnightManager.Instance.ltKnightPlayer.Find(k => k.body == hit) is { } knight:
                if (knight == KnightManager.Instance.GetMainKnight() || script_ui?.IsBattleReady() == true) OpenChaDetail(knight);
                else SelectMainKnight(knight, false);
                break;
        }
    }

    /// <summary>The tutorial lets only its own building be used.</summary>
    private static bool IsAllowed(int building)
    {
        // Outside the tutorial this is -1, and zero or less allows every building. With 3 wanted,
        // building 5 is refused.
        int wanted = GameManager.Instance.GetTutorialIndex() >= 0 ? GameManager.Instance.GetAllowBuildID() : -1;
        if (wanted <= 0 || wanted == building) return true;
        GameManager.Instance.SimpleError("errorMsg_601");
        return false;
    }
}
