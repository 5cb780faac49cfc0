/*
 * Turns each trigger contact into one hit on the referee's Charge, whose answer decides what
 * follows. While the battle goes on, the cart flashes red, sways and ignores contacts for a
 * moment. When Hit returns true, Break frees the riders and the animal, puts a wreck in place and
 * destroys the cart.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.World;

/// <summary>Carries the knights. Every hit sways it; the last one breaks it under them.</summary>
public sealed class Npc_Cart : Component
{
    private const float FlashTime = 0.1f, Untouchable = 0.3f;
    private const int BoltSpeed = 22;
    private static readonly Colour red = Colour.Rgb(0xff0000);

    /// <summary>The template of the broken cart.</summary>
    public required string destroy;

    private Referee? referee;
    private ClipPlayer myAnimation = null!;
    private Collider body = null!;
    private Material myMaterial = null!;
    private Colour originColor;

    protected override void Wake()
    {
        referee = World.FindComponent<Referee>();
        body = GetComponent<Collider>()!;
        myAnimation = GetComponent<ClipPlayer>()!;
        myMaterial = Object.Part<MeshRenderer>("house_cart").Material;
        originColor = myMaterial.Tint;
        foreach (string sway in (string[])["cart_left", "cart_right"]) myAnimation[sway]!.Layer = 1;
    }

    protected override void TriggerEnter(Collider own, Collider other)
    {
        // Without a referee the comparison is false, so the cart only flashes and sways.
        if (referee?.Charge.Hit() == true)
        {
            Break();
            return;
        }
        StartRoutine(Flash());
        StartRoutine(Guard());
        myAnimation.Play(other.Object.Position.X < 1 ? "cart_left" : "cart_right");
    }

    private void Break()
    {
        body.IsOn = false;
        // Riders still parented to the cart would be destroyed with it. The array is a copy,
        // because unparenting changes Children during the loop.
        foreach (var rider in Object.Part("house_cart/seats").Children.ToArray()) rider.SetParent(null);
        Bolt(Object.Part("dino_ride"));
        var wreck = Templates.Create(destroy);
        wreck?.Place(Object.Position, Object.Rotation);
        Object.Destroy();
    }

    /// <summary>The draught animal runs on by itself, over the drum and out of sight.</summary>
    private static void Bolt(SceneObject animal)
    {
        // The pivot sits at the drum's centre, so turning it about X carries the animal round the
        // drum. The new parent also keeps it out of the cart's destruction.
        var way = new SceneObject("bolt") { LocalPosition = Drum.Centre };
        way.Add(new RotationAxis { speed = BoltSpeed, axisX = true, axisY = false, axisZ = false });
        animal.SetParent(way);
    }

    /// <summary>
    /// Shorter than Guard, so the tint is back before another hit can start a second flash.
    /// </summary>
    private IEnumerator Flash()
    {
        myMaterial.Tint = red;
        yield return Wait.Seconds(FlashTime);
        myMaterial.Tint = originColor;
    }

    private IEnumerator Guard()
    {
        body.IsOn = false;
        yield return Wait.Seconds(Untouchable);
        body.IsOn = true;
    }
}
