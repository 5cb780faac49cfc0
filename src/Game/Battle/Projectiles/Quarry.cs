using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Where a knight's target is, for attacks that go to it.</summary>
/// <param name="Centre">The middle of what is aimed at.</param>
/// <param name="Front">On the road, just inside the side of it that faces the attacker.</param>
public readonly record struct Quarry(Vector3 Centre, Vector3 Front)
{
    private const float FrontShare = 0.7f, KnightsMiddle = 2;

    /// <summary>The present target of a record's knight, if it has one.</summary>
    public static Quarry? Of(Cha_Control? knights, bulletStat record)
    {
        if (knights?.GetTargetObj(record._chaIndex) is not { } target) return null;
        var whole = Whole(target);
        float girth = (whole.Find("body")?.GetComponent<CapsuleCollider>()?.Radius ?? 0) * whole.WorldScale.X;
        return new(CentreOf(target), Drum.At(whole.Position.X, Drum.AngleOf(whole.Position) - FrontShare * girth / Drum.Degree));
    }

    public static Vector3 CentreOf(SceneObject target) => target.GetComponent<Collider>()?.Centre ?? target.Position + new Vector3(0, KnightsMiddle, 0);

    /// <summary>The monster that a part belongs to; anything else is whole by itself.</summary>
    public static SceneObject Whole(SceneObject part) => part.GetComponentAbove<Enemy_Control>()?.Object ?? part;

    /// <summary>Degrees of drum from a place to its front.</summary>
    public float DegreesFrom(Vector3 place) => Vector3.Distance(Front, Drum.Surface(place)) / Drum.Degree;
}
