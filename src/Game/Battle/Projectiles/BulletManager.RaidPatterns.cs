namespace Drumroad.Game.Battle.Projectiles;

/// <summary>The patterns of a raid's boss. They turn its aiming arm and fire at or from the arm's tip.</summary>
public sealed partial class BulletManager
{
    private const float BeamSeconds = 2, BeamPace = 260;

    private Vector3 AimPoint => d_raidBullet!.Part("tip").Position;

    private IEnumerator? RaidPattern(in Attack a, int kind) => kind switch
    {
        92 => RepeatBulletsRaidRandom(a, 90, 15, 30, 0.2f),
        101 or 102 => RepeatBulletsRaidMelee(a, 100001, 1),
        103 => RepeatBulletsRaidMelee(a, 100003, 92),
        105 => RepeatBulletsRaidMelee(a, 100005, 1),
        106 => RepeatBulletsRaidMelee(a, 100006, 1),
        1001 => RepeatBulletsRaid(a with { Count = 14 }, 16, 0.05f),
        1002 => RepeatBulletsRaid(a with { Count = 8 }, 40, 0.2f),
        1003 => RepeatBulletsRaid(a with { Count = 10 }, 5, 0.03f),
        1004 => RepeatBulletsRaidRandom(a, 240, 2, 20, 0.1f),
        1005 => RepeatBulletsRaidRandom(a, 240, 2, 20, 0.01f),
        1006 => RepeatBulletsRaidBeam(a),
        _ => null,
    };

    /// <summary>The arm sweeps, and each shot goes where it points.</summary>
    private IEnumerator RepeatBulletsRaid(Attack a, float step, float delay)
    {
        int side = EitherSide();
        if (!AimArm(-0.5f * a.Count * step * side)) yield break;
        for (int i = 0; i < a.Count; i++)
        {
            yield return Wait.Seconds(delay);
            TurnArm(step * side);
            Fire(a, a.Pos, Facing(AimPoint - a.Pos)).GetComponent<IRaidShot>()!.SetTargetPos(d_raidBullet!);
        }
    }

    /// <summary>Shots appear below the arm's tip, with gaps of chance.</summary>
    private IEnumerator RepeatBulletsRaidRandom(Attack a, int range, int leastGap, int gapBelow, float delay)
    {
        int side = EitherSide();
        if (!AimArm(-0.5f * range * side)) yield break;
        while (range > 0)
        {
            int gap = Chance.Range(leastGap, gapBelow);
            range -= gap;
            yield return Wait.Seconds(delay);
            TurnArm(gap * side);
            Fire(a, AimPoint, Standing(AimPoint));
        }
    }

    private IEnumerator RepeatBulletsRaidBeam(Attack a)
    {
        if (!AimArm(50)) yield break;
        Fire(a, a.Pos, null).GetComponent<IRaidShot>()!.SetTargetPos(d_raidBullet!);
        for (float left = BeamSeconds; left > 0; left -= Time.Delta)
        {
            yield return null;
            TurnArm(-BeamPace * Time.Delta);
        }
    }

    /// <summary>A blow on the ground, and a volley that bursts out of it.</summary>
    private IEnumerator RepeatBulletsRaidMelee(Attack a, int nextModel, int nextKind)
    {
        int nextCount = Chance.Range(5, 8);
        if (!AimArm(0)) yield break;
        ShowGroundEffect(AimPoint);
        var place = ((a.Pos + AimPoint) / 2) with { Y = AimPoint.Y };
        Fire(a, place, Standing(place));
        yield return null;
        ShootEnemyBullets(null, place + Vector3.UnitY, a.Way, a.Power, a.Attribute, nextModel, nextKind, nextCount, 30);
    }

    /// <summary>Sets the arm anew, turned by so much; false without one.</summary>
    private bool AimArm(float degrees)
    {
        if (!d_raidBullet.IsAlive()) return false;
        d_raidBullet.Rotation = d_raidBullet_rotOg;
        TurnArm(degrees);
        return true;
    }

    private void TurnArm(float degrees) => d_raidBullet!.Rotate(0, degrees, 0);
    private static Quaternion Standing(Vector3 place) => Maths.Between(Vector3.UnitY, Drum.Up(place));
}
