using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Skills;

/// <summary>Falls out of the sky on the target and explodes.</summary>
public sealed class Skill_Drop : SkillObject
{
    /// <summary>From how high it falls.</summary>
    public const float Height = 30;

    /// <summary>What falls.</summary>
    public SceneObject? core;
    public ParticleSystem? pt_fire;
    /// <summary>Shown on the road where it lands.</summary>
    public SceneObject? blast;
    /// <summary>How far ahead it lands without a target.</summary>
    public int posZ;
    /// <summary>Units a second.</summary>
    public float speed = 60;
    /// <summary>Seconds that it stays after the blast.</summary>
    public float finishDelay = 2;

    private Vector3 targetPos;
    private bool shoot;

    public override void MagicStart()
    {
        shoot = true;
        var spot = Quarry.Of(knights, myBulletStat)?.Front ?? Object.Position + Object.Forward * posZ;
        targetPos = Drum.Surface(spot);
        Object.Place(targetPos + new Vector3(0, Height, 0), Quaternion.Identity);
        blast?.SetActive(false);
        core?.SetActive(true);
        pt_fire?.Play();
    }

    protected override void Update()
    {
        if (!shoot) return;
        Object.Position = Maths.MoveTowards(Object.Position, targetPos, speed * Time.Delta);
        if (!Maths.IsNear(Object.Position, targetPos)) return;
        shoot = false;
        knights?.ExplodeOn(myBulletStat, targetPos);
        Object.Up = Drum.Up(targetPos);
        blast?.SetActive(true);
        StartRoutine(Finish());
    }

    private IEnumerator Finish()
    {
        core?.SetActive(false);
        pt_fire?.Stop();
        yield return Wait.Seconds(finishDelay);
        Object.SetActive(false);
    }
}
