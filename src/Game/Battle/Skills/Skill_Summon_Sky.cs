using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Skills;

/// <summary>Calls things down in a row across the road, where the target is.</summary>
public sealed class Skill_Summon_Sky : SkillObject
{
    private const float First = 0.1f, RoadHalf = 9, Smallest = 0.8f, Largest = 1.1f;

    /// <summary>Makes one of the things; it bears a <see cref="Skill_stat"/>.</summary>
    public required Func<SceneObject> target;
    /// <summary>Seconds between them.</summary>
    public float delay = 0.5f;
    public int amount = 5;
    /// <summary>The distance from one to the next, and from the caster to their row if there is no target.</summary>
    public int span = 3, ahead = 6;

    private readonly List<SceneObject> targets = [];
    private Vector3 row;
    private int count;

    public override void MagicStart()
    {
        count = 0;
        row = Quarry.Of(knights, myBulletStat)?.Front ?? Object.Position + Object.Forward * ahead;
        float room = MathF.Max(0, RoadHalf - span * (amount - 1) / 2f);
        row.X = Math.Clamp(row.X, -room, room);
        CancelCalls();
        CallRepeatedly(SummonOn, First, delay);
    }

    private void SummonOn()
    {
        if (count == targets.Count) targets.Add(Make());
        var summon = targets[count];
        summon.SetActive(false);
        Drum.Lay(summon, row + new Vector3(span * (count - (amount - 1) / 2f), 0, 0));
        summon.SetActive(true);
        if (++count == amount) CancelCalls();
    }

    private SceneObject Make()
    {
        var summon = Templates.Create(target, World.FindTag("Respawn"))!;
        summon.GetComponent<Skill_stat>()!.SetBullet(myBulletStat);
        summon.LocalScale *= Chance.Range(Smallest, Largest);
        return summon;
    }
}
