using Drumroad.Game.Art.Npcs;
using Drumroad.Game.Art.Pets;
using Drumroad.Game.Battle.Skills;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Blueprints;

/// <summary>Who travels with the knights: the dealer, the cart and the mount.</summary>
internal static class EscortBlueprints
{
    /// <summary>It reaches over the knights' heads and the animal: what is thrown strikes the cart, and bursts too far ahead to hurt them.</summary>
    private static readonly Vector3 cartReach = new(10, 7, 16), cartMiddle = new(0, 3.5f, 3);
    /// <summary>Just inside it, for the time in which the cart is untouchable.</summary>
    private static readonly Vector3 shelterReach = new(9, 6.4f, 15), shelterMiddle = new(0, 3.2f, 2.6f);

    [Template("Npc/npc_dealer")]
    private static SceneObject Dealer()
    {
        var dealer = new SceneObject("npc_dealer") { Layer = Layers.Escort };
        var design = Escorts.Dealer(dealer);
        dealer.Add(MonsterBlueprints.Reach(design));
        dealer.Add<Npc_Dealer>();
        return dealer;
    }

    [Template("Npc/house_cart_in")]
    private static SceneObject Cart()
    {
        var cart = Carts.Cart();
        cart.Layer = Layers.Escort;
        cart.Add(new BoxCollider { Offset = cartMiddle, Size = cartReach });
        var shelter = new SceneObject("shelter", cart) { Layer = Layers.Escort };
        shelter.Add(new BoxCollider { Offset = shelterMiddle, Size = shelterReach });
        cart.Add(new Npc_Cart { destroy = "Npc/house_cart_broken" });
        return cart;
    }

    [Template("dino_ride")]
    private static SceneObject Mount()
    {
        var mount = Mounts.Dinosaur();
        mount.Add(new RidePet { cockpit = mount.Part("body/seat") });
        return mount;
    }
}
