using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.Modes;

namespace Drumroad.Game.Battle.Team;

/// <summary>Directs the camera: where it rests, whom it follows, and the shots that every battle uses.</summary>
internal sealed class BattleCamera(Cha_Control knights)
{
    private const float ReturnPace = 3, LineUpLens = 56;
    private const float FollowShare = 0.6f;
    /// <summary>How far aside of the view's middle a knight is still seen whole.</summary>
    private const float InView = 6.5f;

    /// <summary>None once it has stayed behind.</summary>
    public Camera_Main? Rig { get; private set; } = knights.World.FindComponent<Camera_Main>();
    public BattleView Rest { get; set; } = knights.Mode.View;

    /// <summary>Eases back to the resting view at normal speed of time.</summary>
    public void ResetCam(float speed = ReturnPace)
    {
        if (knights.stageFinish) return;
        ZoomCam(false, Rest.Place, Rest.Target, null, null, speed, 1, Rest.Lens);
        knights.Display.ShowEvadeGauges(true);
        knights.Display.HideSkillName();
    }

    public void ZoomCam(
        bool dramatic, Vector3 pos, Vector3 look, SceneObject? target, SceneObject? root, float speed, float timeScale, float lens = Camera_Main.ShowLens) =>
        Rig?.ZoomCam(dramatic, pos, look, target, root, speed, timeScale, lens);

    /// <summary>The view goes with the leader or the caster, but leaves no follower beyond its edge.</summary>
    public void FollowSideways()
    {
        var seen = knights.Ultimates.IsAllyCasting ? knights.cha[knights.Ultimates.allyIndex_ultimateSkill]._body : knights.Object;
        if (Rig is null || !seen.IsAlive()) return;
        float x = FollowShare * seen.Position.X;
        if (!knights.Ultimates.IsAllyCasting && !knights.stageFinish)
        {
            float left = seen.Position.X, right = left;
            foreach (var knight in knights.Allies)
            {
                if (!knight._life || !knight._body.IsAlive()) continue;
                (left, right) = (MathF.Min(left, knight._body.Position.X), MathF.Max(right, knight._body.Position.X));
            }
            float middle = (left + right) / 2, play = MathF.Max(0, InView - (right - middle));
            x = Math.Clamp(x, middle - play, middle + play);
        }
        Rig.dxVector = new(x, 0, 0);
    }

    public void ShowFallen(SceneObject body) => ZoomCam(false, new(-body.Position.X, 14, -6), new(0, 4, 0), body, body, 5, 0.01f);

    public void ShowLastBlow(SceneObject? boss) =>
        ZoomCam(true, new(0, 12, 4), boss.IsAlive() ? boss.Position with { Y = 8 } : new(0, 8, 10), null, null, 3, 0.01f);

    /// <summary>No bigger than a knight, it needs the camera near.</summary>
    public void ShowLastRival(SceneObject rival) =>
        ZoomCam(true, rival.Position + new Vector3(0, 5, -12), rival.Position + Vector3.UnitY, null, null, 4, 0.01f, LineUpLens);

    public void ShowWinner()
    {
        if (knights.MainAlly is not { } winner) return;
        ZoomCam(true, new(FrontSide(1), 4.5f, 17), Vector3.UnitY, winner._face, winner._body, 3, 1, LineUpLens);
        ShowOnlyKnights();
    }

    /// <summary>Until the camera is pointed anew, nothing comes between it and the knights.</summary>
    public void ShowOnlyKnights() => Rig?.LeaveOut(Camera_Main.Clutter | Camera_Main.Bystanders | Camera_Main.Boss);

    /// <summary>Shows the knight from the side on which the camera is already.</summary>
    public float FrontSide(float distance) => Rig?.Object.Forward.X < 0 ? distance : -distance;

    /// <summary>Neither shakes nor follows any more.</summary>
    public void Steady()
    {
        if (Rig is null) return;
        Rig.ResetVibration();
        Rig.dxVector = default;
    }

    /// <summary>Lets the knights run out of sight: from now on the camera turns with the land.</summary>
    public void StayBehind()
    {
        if (Rig is not { } camera) return;
        knights.Road.Land.ShowAllLand();
        camera.ResetTimeScale();
        camera.Object.Remove(camera);
        knights.StartRoutine(StageClear_RunForward(camera.Object));
        Rig = null;
    }

    private IEnumerator StageClear_RunForward(SceneObject camera)
    {
        while (true)
        {
            camera.RotateAround(Drum.Centre, -Vector3.UnitX, knights.Formation.MAXSPEED * Time.Delta);
            Skies.Fit(knights.Road.Sky.Air, camera, camera.GetComponent<Camera>()!.FieldOfView);
            yield return null;
        }
    }
}
