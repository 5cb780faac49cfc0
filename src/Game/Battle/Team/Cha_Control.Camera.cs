namespace Drumroad.Game.Battle.Team;

/// <summary>The battle's view, for all who do not hold the camera themselves.</summary>
public sealed partial class Cha_Control
{
    /// <summary>A dash is seen from nearer by through a wider lens: the road rushes past.</summary>
    private const float DashLens = 52;
    /// <summary>How far aside of the view's middle a knight is still seen whole.</summary>
    private const float InView = 6.5f;
    private static readonly Vector3 dashCamPos = new(0, 23, -33), dashCamTargetPos = new(0, 0, 9);

    /// <summary>Where the camera rests, and the point it looks at then.</summary>
    private Vector3 originCamPos = new(0, 30, -38), originCamTargetPos = new(0, 0, 16.5f);
    /// <summary>From further off through a longer lens, monsters down the road are hardly smaller than the knights.</summary>
    private float originLens = 38;

    /// <summary>Eases back to the resting view at normal speed of time.</summary>
    public void ResetCam(float speed)
    {
        if (stageFinish) return;
        if (script_cam.IsAlive()) script_cam.ZoomCam(false, originCamPos, originCamTargetPos, null, null, speed, 1, originLens);
        script_ui?.ShowEvadeGauges(true);
        script_ui?.HideSkillName();
    }

    public void HitCam(float factor)
    {
        if (script_cam.IsAlive()) script_cam.Hitcam(factor);
    }

    public void Vibration(bool ignoreDramatic) => VibrationPos(new(0, -0.5f, 0), ignoreDramatic);

    public void VibrationPos(Vector3 pos, bool ignoreDramatic)
    {
        if (script_cam.IsAlive()) script_cam.VibrationCam(pos, ignoreDramatic);
    }

    public void VibrationContinue(float delay, Vector3 pos, bool ignoreDramatic)
    {
        if (script_cam.IsAlive()) script_cam.VibrationCamContinue(delay, pos, ignoreDramatic);
    }

    /// <summary>The view goes with the leader or the caster, but leaves no follower beyond its edge.</summary>
    private void FollowSideways()
    {
        var seen = ultimateSkill_ing_ally ? cha[allyIndex_ultimateSkill]._body : Object;
        if (!script_cam.IsAlive() || !seen.IsAlive()) return;
        float x = FollowShare * seen.Position.X;
        if (!ultimateSkill_ing_ally && !stageFinish)
        {
            float left = seen.Position.X, right = left;
            foreach (var knight in Allies)
            {
                if (!knight._life || !knight._body.IsAlive()) continue;
                (left, right) = (MathF.Min(left, knight._body.Position.X), MathF.Max(right, knight._body.Position.X));
            }
            float middle = (left + right) / 2, play = MathF.Max(0, InView - (right - middle));
            x = Math.Clamp(x, middle - play, middle + play);
        }
        script_cam.dxVector = new(x, 0, 0);
    }

    private void LeaveOut(uint layers)
    {
        if (script_cam.IsAlive()) script_cam.LeaveOut(layers);
    }

    private void ZoomCam(
        bool dramatic, Vector3 pos, Vector3 look, SceneObject? target, SceneObject? root, float speed, float timeScale, float lens = Camera_Main.ShowLens)
    {
        if (script_cam.IsAlive()) script_cam.ZoomCam(dramatic, pos, look, target, root, speed, timeScale, lens);
    }
}
