/*
 * SetBullet must come first, as it gives the knight to follow and the place beside it. Update
 * glides after that place until MagicStart starts Attack, which sets fire and so keeps Update from
 * pulling against the climb and dive. After the dive Attack lifts the bird off the road and hands
 * it back to Update.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Keeps with its knight, and on command climbs and dives at the target. It strikes whatever it touches.</summary>
public sealed class Bullet_ally_eagle : DivingStriker, ICast
{
    private const float TrailLength = 0.3f;

    public bool explode, hitHigh;
    public Trail[] trail = [];

    private SceneObject? myParent;
    private Vector3 followPos, forwardOg;
    private bool fire;

    public override void SetBullet(bulletStat record)
    {
        base.SetBullet(record);
        float side = record._isEnemyBullet ? -1 : 1;
        (followPos, forwardOg) = (new(3.4f * side, 4, -side), new(0, 0, 4 * side));
        (record._jump, record._explode) = (hitHigh, explode);
        myParent = knights?.GetKnight(record._chaIndex);
    }

    public void MagicStart() => StartRoutine(Attack());

    protected override void Start()
    {
        Object.Part<ClipPlayer>("figure")["flap"]!.Speed = 0.6f;
        Draw(0);
    }

    /// <summary>
    /// Hidden in mid-attack, it would otherwise keep fire set and Update would not follow the
    /// knight.
    /// </summary>
    protected override void Disabled() => fire = false;

    protected override void Update()
    {
        if (fire || !myParent.IsAlive()) return;
        var goal = myParent.Position + followPos;
        Object.Position = Maths.Lerp(Object.Position, goal, 2 * Time.Delta);
        // With the bird at its goal the difference is zero, and forwardOg alone keeps it looking
        // ahead.
        var look = Maths.LookRotation(goal - Object.Position + forwardOg, Vector3.UnitY) ?? myParent.Rotation;
        Object.Rotation = Maths.Lerp(Object.Rotation, look, 8 * Time.Delta);
    }

    private IEnumerator Attack()
    {
        fire = true;
        Draw(TrailLength);
        // A point far ahead, for when there is no target; ClimbAndDive replaces it with the place
        // of a living one.
        targetPos = new(Object.Position.X, -10, 30);
        yield return ClimbAndDive(FindTarget(), targetPos.X);

        // Halfway back to the knight: 15 for a target at 30 and a knight at 0. The height of 5
        // lies above the 4 that ends the loop, since Lerp only creeps up to its goal.
        targetPos = new(targetPos.X, 5, (targetPos.Z + (myParent.IsAlive() ? myParent.Position.Z : 0)) * 0.5f);
        while (Object.Position.Y < 4)
        {
            yield return null;
            Object.Position = Maths.Lerp(Object.Position, targetPos, 5 * Time.Delta);
        }
        fire = false;
        Draw(0);
    }

    private void Draw(float length)
    {
        foreach (var line in trail) line.Length = length;
    }
}
