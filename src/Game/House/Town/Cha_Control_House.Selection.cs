/*
 * Chooses which knight the player leads, and shows one knight close up. SelectMainKnight ends a
 * ride, gives the former main knight back to its AI and, unless there is work, sends the new one
 * to the camera's x with changeCha set, which makes Stand greet the player. ChaInfoOn works on
 * KnightManager's selectPlayer, which has to be set before; opening stores tempPos, and closing
 * uses it to bring the knight back.
 */
using Drumroad.Game.Art.Knights;

namespace Drumroad.Game.House.Town;

/// <summary>Who is the main knight, and the close view of one.</summary>
public sealed partial class Cha_Control_House
{
    private const float ShowroomHeight = 50, PetDistance = 5, ShowroomDepth = 30, TownView = 80;

    private Vector3 tempPos;
    private bool chaInfoOn;

    /// <summary>Makes a knight the main one. It comes to where the player looks, unless it has work to do.</summary>
    public void SelectMainKnight(KnightPlayer? knight, bool working)
    {
        // A knight without a body cannot lead, so the first listed one that has a body takes its
        // place. If there is none, or it leads already, nothing changes.
        if (knight?.body is null) knight = KnightManager.Instance.ltKnightPlayer.Find(k => k.body is not null);
        if (knight?.body is not { } body || body == mainCha) return;
        // Must come before MakeMain, since RideOn(false) sets down whoever is mainCha, and that
        // still has to be the rider.
        RideOn(false);
        script_cam.SetPosY_Direct(0);
        script_ui?.UIOn_KnightInfo(false);
        if (mainCha.IsAlive()) script_mainAI?.SetAIOn(true);
        ResetLookPos();
        KnightManager.Instance.SetMainKnight(knight);
        MakeMain(knight, body.GetComponent<Cha_AI_House>()!);
        speedFactor = NewcomerPace;
        script_mainAI?.SetAIOn(false);
        RefreshNameCard();
        RefreshCharacterSlot_Index(knight);
        if (working) return;

        script_mainAI?.SetLookWeight(1);
        DisactiveObj();
        gotoX = script_cam.dx;
        targetPos = new(gotoX, 0, 0);
        MoveModeOn(true);
        SpeechOff();
        changeCha = true;
        script_work.PickWorkToolOff(body);
    }

    /// <summary>Lets the main knight go, or takes the stored one back.</summary>
    public void ReleaseMainCha(bool release)
    {
        RideOn(false);
        if (release)
        {
            if (!mainCha.IsAlive()) return;
            script_mainAI?.SetAIOn(true);
            Steer(null);
            return;
        }
        SelectMainKnight(KnightManager.Instance.GetMainKnight(), false);
        LookAtModeOn(false);
    }

    public void OpenChaDetail(KnightPlayer? knight)
    {
        KnightManager.Instance.selectPlayer = knight;
        script_ui?.UIOn_KnightInfo(true);
    }

    /// <summary>Opens the details of the team's weakest.</summary>
    public void OpenPlayerUI() =>
        OpenChaDetail(Enumerable.Range(0, KnightManager.TeamSize).Select(KnightManager.Instance.GetGameTeamPlayer).OfType<KnightPlayer>().MinBy(k => k.attackUI) ?? mainKnightPlayer);

    public void OpenPlayerUI_WeaponUpgrade()
    {
        OpenPlayerUI();
        script_ui?.UIOn_UpgradeWeapon();
    }

    /// <summary>Brings the selected knight before the camera above the town, or back.</summary>
    public void ChaInfoOn(bool on, bool reOpen)
    {
        // Without a selected knight that has both a body and a Cha_AI_House nothing happens, and
        // chaInfoOn keeps its value.
        if (KnightManager.Instance.selectPlayer is not { body: { } body } knight || body.GetComponent<Cha_AI_House>() is not { } ai) return;
        chaInfoOn = on;
        bool isLineup = script_ui?.IsBattleReady() == true;
        if (on)
        {
            Steer(ai);
            speedFactor = ShowPace;
            // The place to return to: where the body is now when reopened, its own place in a
            // lineup, otherwise the spot on the ground that the camera looks at.
            tempPos = reOpen ? body.Position : isLineup ? ai.battleReadyPos : new(gotoX, 0, 0);
            // Target, reckoned position and body all get the same point, so the knight is there at
            // once and has no way left to walk.
            targetPos = mainChaPos = body.Position = new(0, ShowroomHeight, 0);
            ai.SetLookObj(cam_extra);
            ai.SetColliderRadius(2);
            if (knight.pet is { } pet) pet.Position = mainChaPos + new Vector3(PetDistance, 0, 0);
            script_cam.SetPosY_Direct(0);
            if (!reOpen && cam_extra is not null)
            {
                // The extra camera is raised by the same 50 as the knight, which keeps the main
                // camera's height over it: a main camera at Y 4 gives 54.
                SetExtraCam(true, new(0, mainCam.Position.Y + ShowroomHeight, mainCam.Position.Z), mainCam.Rotation, cam.FieldOfView);
                StartRoutine(script_cam.SetExtraCamPos(cam_extra));
            }
            changeCha = false;
        }
        else
        {
            script_cam.SetPosY_Direct(0);
            speedFactor = UsualPace;
            if (!reOpen) SetExtraCam(false, default, Quaternion.Identity, TownView);
            ai.RefreshMoveSpeed();
            ai.ResetColliderRadius();
            // Cleared only while it is still the extra camera, so that a gaze set meanwhile is
            // kept.
            if (ai.GetLookObj() == cam_extra) ai.SetLookObj(null);
            if (isLineup)
            {
                ai.SetDirectPosition(tempPos);
                body.Rotation = Quaternion.Identity;
                Steer(null);
            }
            else
            {
                // The show puts the body at X 0, so with tempPos.X 12 it lands at 12; any X it has
                // gained since is added. From there it walks to gotoX.
                mainChaPos = body.Position = tempPos + new Vector3(body.Position.X, 0, 0);
                targetPos = new(gotoX, 0, 0);
            }
        }
        if (knight.actionType == eKnightActionType.WALKING && lookWeight == 1) changeCha = true;
    }

    private void SetExtraCam(bool on, Vector3 place, Quaternion facing, float view)
    {
        if (cam_extra?.GetComponent<Camera>() is not { } extra) return;
        cam_extra.SetActive(on);
        cam_extra.Place(place, facing);
        (extra.FieldOfView, extra.IsOrthographic, extra.Far) = (view, false, ShowroomDepth);
    }
}
