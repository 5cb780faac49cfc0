using Drumroad.Game.Art.Effects;

namespace Drumroad.Game.Battle.Team;

/// <summary>Knights rush through stages that they know.</summary>
internal sealed class Dash(Cha_Control knights)
{
    private const float DashRun = 50, ShortDashGain = 80, LongDashGain = 120;
    private const int DashRow = -7;
    private const float UsualReach = 0.7f, DashReach = 8;
    /// <summary>A dash is seen from nearer by through a wider lens: the road rushes past.</summary>
    private const float DashLens = 52;
    private static readonly Vector3 dashCamPos = new(0, 23, -33), dashCamTargetPos = new(0, 0, 9);

    private readonly SceneObject[] dashEffects = KnightEffects.Dash(knights.Object);

    public bool speedBoost { get; private set; }
    /// <summary>They rush through the whole stage. An ultimate would stop them for good.</summary>
    public bool WinsAtOnce { get; private set; }

    /// <summary>A road already won with three stars may begin with a dash.</summary>
    public void OpenWithRush()
    {
        if (ScoreManager.Instance.GetBestStarCount(knights.Referee.Plan.Stage?.ID ?? 0) < 3) StageManager.Instance.SetDirectClearMode(false);
        else knights.StartRoutine(StageManager.Instance.GetDirectClearMode() ? LongDash() : ShortDash());
    }

    /// <summary>A knight that can dash takes the lead for two seconds.</summary>
    private IEnumerator ShortDash()
    {
        if (knights.Allies.FirstOrDefault(a => a._knightPlayer!.myAbility._type == eAbilityType.dash) is not { } runner) yield break;
        knights.Dodging.autoTutorial = false;
        yield return Wait.Seconds(0.5f);
        int main = knights.mainAllyIndex;
        if (runner._life) knights.mainAllyIndex = runner._index;
        speedBoost = true;
        yield return SpeedUp(ShortDashGain);
        runner.SetReach(DashReach);
        yield return Wait.Seconds(2);

        knights.mainAllyIndex = main;
        ChangeRunSpeed(false);
        if (runner._job == defKnightJob.Samurai)
        {
            knights.Magic.UltimateSkillOn(runner._index, runner._body!.Position, false);
            knights.EraseAllBullet();
        }
        knights.Formation.SetAutoOn(knights.autoOn);
        runner.SetReach(UsualReach);
    }

    /// <summary>For a coupon, the knights rush through the whole stage.</summary>
    private IEnumerator LongDash()
    {
        if (!StageManager.UseClearCoupon())
        {
            knights.StartRoutine(ShortDash());
            yield break;
        }
        knights.Dodging.autoTutorial = false;
        WinsAtOnce = true;
        yield return Wait.Seconds(0.1f);
        speedBoost = true;
        foreach (var knight in knights.Allies) knight.Begin(Busy.Rushing);
        yield return SpeedUp(LongDashGain);
        knights.MainAlly!.SetReach(DashReach);
        while (!knights.stageFinish) yield return null;
        ChangeRunSpeed(false);
        knights.EraseAllBullet();
        knights.Formation.SetAutoOn(knights.autoOn);
    }

    private IEnumerator SpeedUp(float gain)
    {
        while (knights.Formation.runSpeed < DashRun)
        {
            yield return null;
            knights.Formation.RunControl(Maths.MoveTowards(knights.Formation.runSpeed, DashRun, gain * Time.Delta));
        }
        ChangeRunSpeed(true);
    }

    /// <summary>Starts or ends a dash. Its speed is given back by the next search for targets.</summary>
    private void ChangeRunSpeed(bool on)
    {
        speedBoost = on;
        foreach (var wind in dashEffects) wind.SetActive(on);
        knights.Formation.rowZ = on ? DashRow : Formation.UsualRow;
        if (on)
        {
            knights.Formation.autoOn = false;
            knights.Formation.RunControl(DashRun);
            knights.View.ZoomCam(false, dashCamPos, dashCamTargetPos, null, null, 3, 1, DashLens);
        }
        else
        {
            knights.View.ResetCam();
            knights.Formation.autoOn = !knights.Steering.keydown;
        }
        foreach (var knight in knights.Allies)
        {
            if (on) knight.Begin(Busy.Rushing);
            else knight.End(Busy.Rushing);
            if (on) knight.Gaze._lookWeight = 0;
            if (knight._anim is { } anim) anim.Speed = on ? 1.6f : 1;
        }
    }
}
