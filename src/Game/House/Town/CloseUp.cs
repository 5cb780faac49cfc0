using Drumroad.Game.Art.Knights;
using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>The selected knight on show, before a camera high above the town, where the player can turn it.</summary>
internal sealed class CloseUp(Cha_Control_House town, MainWalker walker)
{
    public const float Height = 50;
    private const float ShowPace = 15, PetDistance = 5, TouchRadius = 2, Depth = 30, TownView = 80;
    /// <summary>Degrees for each unit of a drag.</summary>
    private const float TurnPace = 10;

    /// <summary>Where the knight goes back to.</summary>
    private Vector3 tempPos;
    /// <summary>How it was turned when the press began.</summary>
    private float dx_og;

    public bool chaInfoOn { get; private set; }

    /// <summary>Whether the last press took hold of the knight.</summary>
    public bool rotationMode { get; private set; }

    private static KnightPlayer? Selected => KnightManager.Instance.selectPlayer;

    /// <param name="reOpen">Whether the camera stays as it is, since only the knight changes.</param>
    public void Show(bool on, bool reOpen)
    {
        if (Selected is not { body: { } body } knight || body.GetComponent<Cha_AI_House>() is not { } ai) return;
        chaInfoOn = on;
        town.script_cam.SetPosY_Direct(0);
        if (on) Lift(knight, ai, reOpen);
        else SetDown(ai, reOpen);
        if (knight.actionType == eKnightActionType.WALKING && town.Gaze.IsLooking) walker.changeCha = true;
    }

    public bool IsUnderPointer()
    {
        if (town.cam_extra?.GetComponent<Camera>() is not { IsShown: true } camera) return false;
        var (origin, direction) = StripHand.PointerRay(camera);
        return Rays.Cast(origin, direction, Depth) is not null;
    }

    /// <summary>True when the press is on the knight.</summary>
    public bool Grip()
    {
        rotationMode = chaInfoOn && IsUnderPointer();
        if (rotationMode) dx_og = Selected?.body?.Euler.Y ?? 0;
        return rotationMode;
    }

    public void Turn() => Selected?.body?.Rotation = Maths.Euler(0, town.Hand.Way.X * TurnPace + dx_og, 0);

    private void Lift(KnightPlayer knight, Cha_AI_House ai, bool reOpen)
    {
        var body = ai.Object;
        walker.Steer(ai);
        (walker.speedFactor, walker.changeCha) = (ShowPace, false);
        tempPos = reOpen ? body.Position : town.IsLineup ? ai.battleReadyPos : new(town.gotoX, 0, 0);
        walker.targetPos = walker.mainChaPos = body.Position = new(0, Height, 0);
        ai.SetLookObj(town.cam_extra);
        ai.SetColliderRadius(TouchRadius);
        knight.pet?.Position = new(PetDistance, Height, 0);
        if (reOpen || town.cam_extra is null) return;
        var view = town.script_cam;
        SetExtraCam(true, new(0, town.Viewer.Y + Height, town.Viewer.Z), view.Object.Rotation, view.Lens.FieldOfView);
        town.StartRoutine(view.SetExtraCamPos(town.cam_extra));
    }

    private void SetDown(Cha_AI_House ai, bool reOpen)
    {
        var body = ai.Object;
        walker.speedFactor = MainWalker.UsualPace;
        if (!reOpen) SetExtraCam(false, default, Quaternion.Identity, TownView);
        ai.RefreshMoveSpeed();
        ai.ResetColliderRadius();
        if (ai.GetLookObj() == town.cam_extra) ai.SetLookObj(null);
        if (town.IsLineup)
        {
            ai.SetDirectPosition(tempPos);
            body.Rotation = Quaternion.Identity;
            walker.Steer(null);
            return;
        }
        walker.mainChaPos = body.Position = tempPos + new Vector3(body.Position.X, 0, 0);
        walker.targetPos = new(town.gotoX, 0, 0);
    }

    private void SetExtraCam(bool on, Vector3 place, Quaternion facing, float view)
    {
        if (town.cam_extra?.GetComponent<Camera>() is not { } extra) return;
        extra.Object.SetActive(on).Place(place, facing);
        (extra.FieldOfView, extra.IsOrthographic, extra.Far) = (view, false, Depth);
    }
}
