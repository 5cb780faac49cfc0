/*
 * Lets a coin lie until something enters its collider, then flies it straight to that object and
 * hands it to the knights. It hides when caught or when it has passed behind them, and Enabled
 * makes it ready for the next showing.
 */
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.World;

/// <summary>A coin of the rider's lane. It keeps its live slot and lies there anew when its turn comes.</summary>
public sealed class CoinDrop_riding : Component
{
    private const float HomingSpeed = 50, LostAt = -12, CaughtAt = 1;

    private Collider reach = null!;
    private ClipPlayer myAnimation = null!;
    private Cha_Control? knights;
    private SceneObject? target;
    private float rot;

    protected override void Wake()
    {
        reach = GetComponent<Collider>()!;
        knights = World.FindTag<Cha_Control>("Player");
        myAnimation = Object.Part<ClipPlayer>("jumper");
        myAnimation["jumpMove_decrease"]!.Speed = 1.4f;
    }

    protected override void Enabled()
    {
        target = null;
        // The touch switched this off, so it must be switched on again for each showing.
        reach.IsOn = true;
        myAnimation.Play("jumpMove_decrease");
        rot = Chance.Range(0, 2) == 0 ? -450 : 450;
    }

    protected override void TriggerEnter(Collider own, Collider other)
    {
        target = other.Object;
        reach.IsOn = false;
    }

    protected override void Update()
    {
        if (target.IsAlive())
        {
            Object.Position = Maths.MoveTowards(Object.Position, target.Position, HomingSpeed * Time.Delta);
            // Being caught depends on Z alone: the coin counts once it is below 1, however far it
            // still is to the side.
            if (Object.Position.Z < CaughtAt)
            {
                knights?.GetItem(0, target, 0);
                DestroyObj();
            }
        }
        else if (Object.Position.Z < LostAt) DestroyObj();
        // Also runs in the frame in which the coin was put away, where it does no harm as Enabled
        // starts the clip and spin anew.
        Object.Rotate(0, rot * Time.Delta, 0);
    }

    private void DestroyObj()
    {
        Object.Position = new(400);
        Object.SetActive(false);
    }
}
