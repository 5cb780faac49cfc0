using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Battle.Skills;

/// <summary>Calls things down in a row across the road.</summary>
public sealed class Skill_Summon_Sky : SkillObject
{
    private const float First = 0.1f;

    /// <summary>Makes one of the things; it bears a <see cref="Skill_stat"/>.</summary>
    public required Func<SceneObject> target;
    /// <summary>Seconds between them.</summary>
    public float delay = 0.5f;
    public int amount = 5;
    /// <summary>From each to the next, and from the caster to the row.</summary>
    public int span = 3, ahead = 6;

    private readonly List<SceneObject> c_target = [];
    private int count;

    public override void MagicStart()
    {
        count = 0;
        CancelCalls();
        CallRepeatedly(SummonOn, First, delay);
    }

    private void SummonOn()
    {
        if (count == c_target.Count) c_target.Add(Make());
        var summon = c_target[count];
        summon.SetActive(false);
        summon.Place(Object.Position + Object.Forward * ahead + new Vector3(span * (count - (amount - 1) / 2f), 5, 0), Quaternion.Identity);
        summon.SetActive(true);
        if (++count == amount) CancelCalls();
    }

    private SceneObject Make()
    {
        var summon = Templates.Create(target, Object.Parent ?? World.FindTag("Respawn"))!;
        summon.GetComponent<Skill_stat>()!.SetBullet(myBulletStat);
        summon.LocalScale *= Chance.Range(0.6f, 1.2f);
        return summon;
    }
}
