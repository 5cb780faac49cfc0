namespace Drumroad.Game.Battle.Projectiles;

/// <summary>
/// The patterns of a raid's giants. A giant's row names one for each of its two attacks; when its clip strikes, <c>Enemy_Control.Shoot</c>
/// hands the number to <see cref="ShootEnemyBullets"/>. All of them swing one arm and fire at or from its tip; the mode sets it up
/// when the giant comes, and without it nothing is fired.
/// </summary>
public sealed partial class BulletManager
{
    private const float BeamFrom = 50, BeamSeconds = 2, BeamPace = 260;
    private const int LeastBurst = 5, MostBurst = 7;
    private const float BurstAngle = 30;

    private IEnumerator? RaidPattern(in Attack a, int kind) => kind switch
    {
        92 => Scatter(a, range: 90, leastGap: 15, mostGap: 29, delay: 0.2f),
        101 or 102 => Blow(a, nextModel: 100001, nextKind: 1),
        103 => Blow(a, nextModel: 100003, nextKind: 92),
        105 => Blow(a, nextModel: 100005, nextKind: 1),
        106 => Blow(a, nextModel: 100006, nextKind: 1),
        1001 => Sweep(a, shots: 14, step: 16, delay: 0.05f),
        1002 => Sweep(a, shots: 8, step: 40, delay: 0.2f),
        1003 => Sweep(a, shots: 10, step: 5, delay: 0.03f),
        1004 => Scatter(a, range: 240, leastGap: 2, mostGap: 19, delay: 0.1f),
        1005 => Scatter(a, range: 240, leastGap: 2, mostGap: 19, delay: 0.01f),
        1006 => Beam(a),
        _ => null,
    };

    /// <summary>The arm sweeps from one side to the other, and each shot goes where it points.</summary>
    private IEnumerator Sweep(Attack a, int shots, float step, float delay)
    {
        if (raidArm is not { } arm) yield break;
        int side = EitherSide();
        arm.Aim(-0.5f * shots * step * side);
        for (int i = 0; i < shots; i++)
        {
            yield return Wait.Seconds(delay);
            arm.Turn(step * side);
            Fire(a, a.Pos, Facing(arm.Tip.Position - a.Pos)).GetComponent<IRaidShot>()!.SetTargetPos(arm.Tip);
        }
    }

    /// <summary>The arm sweeps, and shots appear at its tip, with gaps of chance.</summary>
    private IEnumerator Scatter(Attack a, int range, int leastGap, int mostGap, float delay)
    {
        if (raidArm is not { } arm) yield break;
        int side = EitherSide();
        arm.Aim(-0.5f * range * side);
        while (range > 0)
        {
            int gap = Chance.Range(leastGap, mostGap + 1);
            range -= gap;
            yield return Wait.Seconds(delay);
            arm.Turn(gap * side);
            Fire(a, arm.Tip.Position, Standing(arm.Tip.Position));
        }
    }

    /// <summary>One beam that follows the tip while the arm goes round.</summary>
    private IEnumerator Beam(Attack a)
    {
        if (raidArm is not { } arm) yield break;
        arm.Aim(BeamFrom);
        Fire(a, a.Pos, null).GetComponent<IRaidShot>()!.SetTargetPos(arm.Tip);
        for (float left = BeamSeconds; left > 0; left -= Time.Delta)
        {
            yield return null;
            arm.Turn(-BeamPace * Time.Delta);
        }
    }

    /// <summary>A blow on the ground straight ahead, and a volley of another pattern that bursts out of it.</summary>
    private IEnumerator Blow(Attack a, int nextModel, int nextKind)
    {
        if (raidArm is not { } arm) yield break;
        int shots = Chance.Range(LeastBurst, MostBurst + 1);
        arm.Aim(0);
        var tip = arm.Tip.Position;
        ShowGroundEffect(tip);
        var place = ((a.Pos + tip) / 2) with { Y = tip.Y };
        Fire(a, place, Standing(place));
        yield return null;
        ShootEnemyBullets(null, place + Vector3.UnitY, a.Way, a.Power, a.Attribute, nextModel, nextKind, shots, BurstAngle);
    }

    private static Quaternion Standing(Vector3 place) => Maths.Between(Vector3.UnitY, Drum.Up(place));
}
