namespace Drumroad.Game.Battle.Projectiles;

/// <summary>The patterns in which monsters fire. A pattern goes on to its last shot, whatever becomes of the monster.</summary>
public sealed partial class BulletManager
{
    private const int AnyOfFirstFive = 100;
    /// <summary>How many shots the patterns fire that don't heed the monster's level.</summary>
    private const int Row = 8, Breath = 10;

    /// <summary>One attack: the model and number of its shots, and from where and whither they go.</summary>
    private readonly record struct Attack(int Model, int Count, Vector3 Pos, Vector3 Way, int Power, short Attribute)
    {
        /// <summary>The way as degrees about the world's up.</summary>
        public float Yaw => MathF.Atan2(Way.X, Way.Z) / Maths.Degrees;
    }

    /// <summary>Starts one attack.</summary>
    /// <param name="meshIndex">The model of its shots.</param>
    /// <param name="bulletKind">Its pattern; 100 is any of the first five.</param>
    /// <param name="angle">Degrees between the shots of a fan.</param>
    public void ShootEnemyBullets(
        SceneObject? fireDummy, Vector3 pos, Vector3 dir, int power, short attribute, int meshIndex, int bulletKind, int bulletLevel, float angle)
    {
        if (bulletKind == AnyOfFirstFive) bulletKind = Chance.Range(1, 6);
        var attack = new Attack(meshIndex, bulletLevel, pos, dir, power, attribute);
        var row = attack with { Count = Row };
        var pattern = bulletKind switch
        {
            1 => RepeatBulletsUnion(attack, angle),
            2 or 4 or 5 => RepeatBulletsRandom(attack),
            3 => RepeatBulletsDir(attack),
            6 => RepeatBulletsSpike(row),
            7 => RepeatBulletsArray(row, 0.1f),
            8 => RepeatBulletsSide(row),
            9 => RepeatBulletsOneLine(row),
            10 => RepeatBulletsSideEdge(row),
            11 => RepeatBulletsArray(row, 0.2f),
            91 => RepeatBulletsBress(attack with { Count = Breath }),
            _ => RaidPattern(attack, bulletKind),
        };
        if (pattern is null) Fire(attack, pos, Facing(dir));
        else StartRoutine(pattern);
    }

    /// <summary>A fan.</summary>
    private IEnumerator RepeatBulletsUnion(Attack a, float angle)
    {
        for (int i = 0; i < a.Count; i++)
        {
            yield return null;
            Fire(a, a.Pos, Turned(a.Yaw + angle * i - angle * (a.Count - 1) * 0.5f));
        }
    }

    /// <summary>A spray.</summary>
    private IEnumerator RepeatBulletsRandom(Attack a)
    {
        for (int i = 0; i < a.Count; i++)
        {
            yield return Wait.Seconds(0.15f);
            Fire(a, a.Pos, Turned(a.Yaw + Chance.Range(-30, 30)));
        }
    }

    /// <summary>A sweep from one side to the other.</summary>
    private IEnumerator RepeatBulletsDir(Attack a)
    {
        int side = EitherSide();
        for (int i = 0; i < a.Count; i++)
        {
            yield return Wait.Seconds(0.15f);
            Fire(a, a.Pos, Turned(a.Yaw + side * (16 * i - 8 * a.Count)));
        }
    }

    /// <summary>One after the other along the road, each further ahead.</summary>
    private IEnumerator RepeatBulletsSpike(Attack a)
    {
        for (int i = 0; i < a.Count; i++)
        {
            yield return Wait.Seconds(0.1f);
            Fire(a, a.Pos, Facing(a.Way), ahead: 3 * i);
        }
    }

    /// <summary>Side by side, bent towards the middle.</summary>
    private IEnumerator RepeatBulletsArray(Attack a, float delay)
    {
        int side = EitherSide();
        for (int i = 0; i < a.Count; i++)
        {
            yield return Wait.Seconds(delay);
            var aside = new Vector3(side * (3 * i - 1.5f * (a.Count - 1)), 0, 0);
            Fire(a, a.Pos + aside, Facing(a.Way - aside * 0.1f));
        }
    }

    /// <summary>From both sides in turn, crossing over.</summary>
    private IEnumerator RepeatBulletsSide(Attack a)
    {
        for (int i = 0, side = 1; i < a.Count; i++, side = -side)
        {
            yield return Wait.Seconds(0.2f);
            var from = a.Pos + new Vector3(8 * side, 0, 0);
            Fire(a, from, Facing(new Vector3((7 - i) * -side, 0, 0) - from));
        }
    }

    /// <summary>A stream.</summary>
    private IEnumerator RepeatBulletsOneLine(Attack a)
    {
        for (int i = 0; i < a.Count; i++)
        {
            yield return null;
            Fire(a, a.Pos, Facing(a.Way));
        }
    }

    /// <summary>Outward on both sides in turn.</summary>
    private IEnumerator RepeatBulletsSideEdge(Attack a)
    {
        for (int i = 0, side = 1; i < a.Count; i++, side = -side)
        {
            yield return Wait.Seconds(0.1f);
            var from = a.Pos + new Vector3(4 * side, 0, 0);
            Fire(a, from, Facing(new Vector3((38 + 2 * i) * side, 0, 0) - from));
        }
    }

    /// <summary>Breath of fire.</summary>
    private IEnumerator RepeatBulletsBress(Attack a)
    {
        for (int i = 0; i < a.Count; i++)
        {
            yield return Wait.Seconds(0.1f);
            Fire(a, a.Pos, Turned(a.Yaw + Chance.Range(-8, 8)));
        }
    }

    /// <summary>Shows one shot. Without a turn it keeps the one that it has.</summary>
    /// <param name="ahead">Degrees by which it starts further along its way.</param>
    private SceneObject Fire(in Attack attack, Vector3 pos, Quaternion? turn, float ahead = 0)
    {
        var entry = SelectEnemyBullet(attack.Model);
        var shot = entry._trans!;
        (entry._damage, entry._attribute) = (attack.Power, attack.Attribute);
        shot.Place(pos, turn ?? shot.Rotation);
        if (ahead != 0) Drum.Carry(shot, shot.Right, ahead);
        return shot.SetActive(true);
    }

    private static int EitherSide() => Chance.Range(0, 2) * 2 - 1;
    private static Quaternion Turned(float yaw) => Maths.Euler(0, yaw, 0);
    private static Quaternion? Facing(Vector3 way) => Maths.LookRotation(way, Vector3.UnitY);
}
