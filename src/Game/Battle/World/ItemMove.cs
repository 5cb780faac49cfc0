/*
 * Stays hidden until activated, and each activation begins a new flight with a random tilt. Update
 * lifts the item, then sends it after the player; DestroyObj parks and hides it, so the same
 * object can fly again.
 */
namespace Drumroad.Game.Battle.World;

/// <summary>An item that leaps up and flies to the knights whenever it is shown.</summary>
public sealed class ItemMove : Component
{
    private const float Pull = 90;

    private SceneObject? cha;
    /// <summary>
    /// Upward speed while positive; below zero, its size is the growing speed of the chase. A start
    /// of 30 turns after a third of a second.
    /// </summary>
    private float dy;

    protected override void Wake() => cha = World.FindTag("Player");

    protected override void Start() => Object.SetActive(false);

    protected override void Enabled()
    {
        Object.Rotation = Maths.Euler(Chance.Range(0f, 360), Chance.Range(0f, 360), Chance.Range(0f, 360));
        dy = Chance.Range(30, 40);
    }

    protected override void Update()
    {
        if (cha is null) return;
        if (dy > 0) Object.Position += Vector3.UnitY * (dy * Time.Delta);
        else
        {
            Object.Position = Maths.MoveTowards(Object.Position, cha.Position, -dy * Time.Delta);
            if (Object.Position.Z - cha.Position.Z < 1) DestroyObj();
        }
        dy -= Pull * Time.Delta;
    }

    private void DestroyObj()
    {
        Object.Position = new(0, 300, 0);
        Object.SetActive(false);
    }
}
