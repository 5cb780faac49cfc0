using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Skills;

/// <summary>An attack of several parts: it sets each down in its time and place, shows it and starts it.</summary>
public sealed class Skill_Medley : SkillObject
{
    /// <summary>Degrees of drum to where the target is taken to be when there is none.</summary>
    private const float Ahead = 14;

    public required Act[] acts;
    /// <summary>How often one cast may strike the same foe; 0 sets no limit.</summary>
    public int mostHits;

    public override void SetBullet(bulletStat record)
    {
        if (mostHits > 0) record._tally = new(mostHits);
        foreach (var act in acts)
        {
            Skill_stat.HandDown(act.Part, record);
            act.Part.SetBullet(record);
            act.Part.SetActive(false);
        }
        base.SetBullet(record);
    }

    public override void MagicStart()
    {
        foreach (var act in acts) act.Part.SetActive(false);
        // Ends what is still to come of the last cast, and lets the sound begin anew.
        Object.SetActive(false).SetActive(true);
        myBulletStat._tally?.Clear();
        foreach (var act in acts) StartRoutine(Play(act));
    }

    protected override void Destroyed()
    {
        foreach (var act in acts) act.Part.Destroy();
    }

    private IEnumerator Play(Act act)
    {
        if (act.Delay > 0) yield return Wait.Seconds(act.Delay);
        if (act.At == Spot.Target) act.Part.SetParent(World.FindTag("Respawn"));
        SetDown(act);
        act.Part.SetActive(true).MagicStart();
    }

    private void SetDown(Act act)
    {
        float side = myBulletStat._isEnemyBullet ? -1 : 1;
        var caster = Object.Position;
        var target = Quarry.Of(knights, myBulletStat)?.Front ?? Drum.At(caster.X, Drum.AngleOf(caster) + side * Ahead);
        var spot = act.At == Spot.Target ? target : caster;
        var part = act.Part;
        Drum.Lay(part, spot with { X = Math.Clamp(spot.X, -act.MostAside, act.MostAside) });
        part.Rotate(0, act.At == Spot.Aimed ? Drum.Bearing(caster, target) : 90 - 90 * side, 0);
        Drum.Carry(part, part.Right, act.Beyond);
        part.Position += Vector3.Transform(act.Offset, part.Rotation);
    }
}
