using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Scenes;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Skills;

/// <summary>Calls things down in a row across the road, where the target is.</summary>
public sealed class Skill_Summon_Sky : SkillObject
{
    private const float First = 0.1f, Height = 5;

    /// <summary>Makes one of the things; it bears a <see cref="Skill_stat"/>.</summary>
    public required Func<SceneObject> target;
    /// <summary>Seconds between them.</summary>
    public float delay = 0.5f;
    public int amount = 5;
    /// <summary>From each to the next, and from the caster to the row if there is no target.</summary>
    public int span = 3, ahead = 6;

    private readonly List<SceneObject> c_target = [];
    private Vector3 row;
    private int count;

    public override void MagicStart()
    {
        count = 0;
        var target = script_cha?.GetTargetObj(myBulletStat._chaIndex);
        row = Drum.Surface(target is null ? Object.Position + Object.Forward * ahead : target.Position with { X = Object.Position.X });
        CancelCalls();
        CallRepeatedly(SummonOn, First, delay);
    }

    private void SummonOn()
    {
        if (count == c_target.Count) c_target.Add(Make());
        var summon = c_target[count];
        summon.SetActive(false);
        summon.Place(row + new Vector3(span * (count - (amount - 1) / 2f), Height, 0), Quaternion.Identity);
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
