/*
 * Fits the town screen's controls to the part of the town the player is in, and moves the camera
 * or a keeper for it. SetArea does the main work: index 0 shows the game modes, team and decks,
 * any other the knight list. RideOn and GotoBattle build on the same areas, while ShowNPC borrows
 * a second camera.
 */
using System.Numerics;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.App;
using Drumroad.Game.Model.Knights;
using Drumroad.Game.Model.Town;
using Drumroad.Game.Ui.Framework;

namespace Drumroad.Game.House.Hub;

/// <summary>What the screen offers in each part of the town, and how the player gets about.</summary>
public sealed partial class UI_House
{
    private const int LineupX = -80;
    private static readonly Vector3 counter = new(-4, 45, 0);

    private Vector3 npcOriginPos;
    private Quaternion npcOriginRot = Quaternion.Identity;

    private static bool IsRiding => KnightManager.Instance.GetRideKnightCode() != 0;

    public override void SetArea(int _index)
    {
        // The index is kept even while the controls are hidden, so that a later RideOn(false) can
        // draw the right area from it.
        areaIndex = _index;
        if (uiOff) return;
        bool isLineup = _index == 0;
        ShowKnightList(!isLineup);
        ShowGameMode(isLineup);
        ui_nameCard.SetActive(!isLineup && !IsRiding);
        script_selectTeam.Object.SetActive(isLineup);
        ShowDecks(isLineup);
        hub.Part("areaMenu/corner/bt_battle").SetActive(!isLineup);
        hub.Part("areaMenu/corner/bt_home").SetActive(isLineup);
        SetTutorialMark(GameManager.Instance.GetTutorialIndex());
    }

    public void RideOn(bool _on)
    {
        if (_on) ui_nameCard.SetActive(false);
        else SetArea(areaIndex);
        // Runs last, after SetArea has laid out the controls again on getting off.
        BuildIconOffAll(_on);
    }

    public void GotoBattle()
    {
        // With fewer knights than a full team the camera stays where it is, and the player only
        // gets a message.
        if (KnightManager.Instance.GetCount() < KnightManager.TeamSize) GameManager.Instance.SimpleError("errorMsg_007");
        else script_cam.SetPosX_Direct(LineupX, false);
    }

    private void ShowArrows()
    {
        hub.Part("areaMenu/bt_left").SetActive(script_cam.CanMoveLeft);
        hub.Part("areaMenu/bt_right").SetActive(script_cam.CanMoveRight);
    }

    /// <summary>Brings a keeper of the town before the camera while its screen is open.</summary>
    public void ShowNPC(bool _on, int _type)
    {
        if (BuildManager.Instance.FindNpcByBuildType(_type) is not { } building || World.FindTag("houseBase")?.Find(building.m_Assset._objName) is not { } keeper) return;
        // Calls go in pairs for one keeper: a second call with true would remember the counter as
        // his own place.
        if (_on)
        {
            (npcOriginPos, npcOriginRot) = (keeper.Position, keeper.Rotation);
            keeper.Place(counter, Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 6));
        }
        else keeper.Place(npcOriginPos, npcOriginRot);
        if (script_cha.cam_extra is not { } extra) return;
        var main = script_cam.Object;
        extra.SetActive(_on);
        // X is fixed at 0, so the picture does not depend on how far along the town the main
        // camera stands.
        extra.Place(new(0, main.Position.Y + 50, main.Position.Z), main.Rotation);
        extra.GetComponent<Camera>()!.IsOrthographic = true;
    }
}
