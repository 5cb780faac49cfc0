namespace Drumroad.Game.Battle.Skills;

/// <summary>Calls things out of the road, each further ahead. They ride on the drum.</summary>
public sealed class Skill_Summon_Ground : SkillObject
{
    private const float Aside = 4;

    /// <summary>Makes one of the things; it bears a <see cref="Skill_stat"/>.</summary>
    public required Func<SceneObject> target;
    /// <summary>Seconds between them.</summary>
    public float delay = 0.5f;
    public int amount = 5;
    /// <summary>Degrees of drum to the first, and from each to the next.</summary>
    public int startPosZ = 6, span = 3;
    /// <summary>Each is larger than the one before.</summary>
    public bool grow;
    public Vector3 startScale = Vector3.One;

    private readonly List<SceneObject> targets = [];
    private SceneObject? respawn;

    public override void MagicStart() => StartRoutine(SummonOn(TravelAxis));

    protected override void Wake()
    {
        base.Wake();
        respawn = World.FindTag("Respawn");
    }

    private IEnumerator SummonOn(Vector3 axis)
    {
        for (int i = 0; i < amount; i++)
        {
            if (i == targets.Count) targets.Add(Make(i));
            var summon = targets[i];
            summon.SetActive(false);
            // The caster may be in the air.
            summon.Position = Drum.Surface(Object.Position + new Vector3(Chance.Range(-Aside, Aside), 0, 0));
            summon.Up = Drum.Up(summon.Position);
            Drum.Carry(summon, axis, startPosZ + i * span);
            summon.SetActive(true);
            yield return Wait.Seconds(delay);
        }
    }

    private SceneObject Make(int i)
    {
        var summon = Templates.Create(target, respawn)!;
        summon.GetComponent<Skill_stat>()!.SetBullet(myBulletStat);
        if (grow) summon.LocalScale = startScale * (1 + 0.5f * i);
        return summon;
    }
}
