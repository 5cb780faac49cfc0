/*
 * Moves one pooled pickup over the drum in three states. It rises while drop is false, rolls
 * towards the knights once drop is true, and homes as long as target is set, whichever of the two
 * it was in. A touch or a call of Homing sets the target. Caught or lost, it ends in DestroyObj,
 * which gives its number back to Drops so that it can be shown again.
 */
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.World;

/// <summary>
/// A coin or magic stone of the pool. It bursts out over the drum, slows down, and from then on a knight who comes near draws it in;
/// else it rolls past the knights and is lost.
/// </summary>
public sealed class CoinDrop : Component
{
    private const float FieldHalf = 9, LostAt = -12;
    private const float HomingSpeed = 20, CaughtSquared = 3, OutrunBy = 5;
    private const float Braking = 20, Rolling = 10;

    private static readonly Vector3 away = new(400);

    private Collider reach = null!;
    private ClipPlayer myAnimation = null!;
    private Drops? drops;
    private SceneObject? target;
    private Vector3 axis;
    /// <summary>Degrees a second: its spin, and its way over the drum.</summary>
    private float rot, speed;
    private bool drop;
    private int itemIndex, itemType, chaIndex;

    public void InitItem(int index, int type, Drops pool) => (itemIndex, itemType, drops) = (index, type, pool);

    /// <summary>Flies to a target, unless it has one.</summary>
    public void Homing(SceneObject newTarget)
    {
        if (target.IsAlive()) return;
        target = newTarget;
        // The knight's number comes from the sensor above the target; without one it stays -1.
        if (newTarget.Parent?.GetComponent<ColliderTrigger>() is { } sensor) chaIndex = sensor.chaIndex;
    }

    protected override void Wake()
    {
        reach = GetComponent<Collider>()!;
        myAnimation = Object.Part<ClipPlayer>("jumper");
        myAnimation["coinMove"]!.Speed = 1.4f;
    }

    protected override void Enabled()
    {
        // The object is reused, so each showing must reset its whole flight. The collider stays
        // off until Rise has ended, so no knight can touch the coin in the air.
        reach.IsOn = drop = false;
        target = null;
        chaIndex = -1;
        axis = new(Chance.Range(-1f, 1), 0, Chance.Range(-1f, 1));
        // A zero axis would give no direction to burst out in.
        if (axis == Vector3.Zero) axis = -Vector3.UnitX;
        rot = Chance.Range(0, 2) == 0 ? -600 : 600;
        speed = Chance.Range(8f, 12);
        Object.Rotation = Maths.Euler(0, Chance.Range(0, 360), 0);
        myAnimation.Play("coinMove");
        myAnimation["coinMove"]!.Time = Chance.Range(0, 0.4f);
    }

    protected override void TriggerEnter(Collider own, Collider other)
    {
        reach.IsOn = false;
        Homing(other.Object);
    }

    protected override void Update()
    {
        if (Object.Position.Z < LostAt)
        {
            DestroyObj();
            return;
        }
        if (target is not null) Home(target);
        else if (!drop) Rise();
        else Roll();
        // Home may just have put the coin away. Going on would clamp its X from 400 back to the
        // edge of the field.
        if (!Object.ActiveSelf) return;
        var at = Object.Position;
        Object.Position = at with { X = Math.Clamp(at.X, -FieldHalf, FieldHalf) };
        Object.Rotate(0, rot * Time.Delta, 0);
    }

    private void Home(SceneObject knight)
    {
        if (!knight.IsAlive() || !knight.IsActive)
        {
            target = null;
            return;
        }
        var way = knight.Position - Object.Position;
        // Turning about the axis square to up and to the way carries the coin along the drum's
        // surface, not straight through it.
        Object.RotateAround(Drum.Centre, Vector3.Cross(Vector3.UnitY, way), HomingSpeed * Time.Delta);
        way = knight.Position - Object.Position;
        // The distance is squared: 3 means about 1.7 units.
        if (way.LengthSquared() < CaughtSquared)
        {
            World.FindTag<Cha_Control>("Player")?.GetItem(itemType, knight, chaIndex);
            DestroyObj();
        }
        else if (way.Z > OutrunBy) target = null;
    }

    private void Rise()
    {
        // A start of 10 degrees a second is used up in half a second, after about 2.5 degrees.
        speed -= Braking * Time.Delta;
        if (speed < 0)
        {
            speed = 0;
            drop = reach.IsOn = true;
        }
        Object.RotateAround(Drum.Centre, axis, speed * Time.Delta);
    }

    private void Roll()
    {
        speed += Rolling * Time.Delta;
        // The random burst direction bends gradually into the common roll about the X axis, while
        // the speed goes on growing.
        axis = Maths.Lerp(axis, -Vector3.UnitX, 3 * Time.Delta);
        Object.RotateAround(Drum.Centre, axis, speed * Time.Delta);
    }

    private void DestroyObj()
    {
        target = null;
        Object.Position = away;
        // Marks the slot as free; the number is the pickup's place in the list of Drops.
        drops?.DisableGoldItem(itemIndex);
        Object.SetActive(false);
    }
}
