using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;
using Drumroad.Game.App;
using Drumroad.Game.Art.Monsters;
using Drumroad.Game.Battle.World;
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Families.Meadow;

namespace Drumroad.Game.Art.Npcs;

/// <summary>Those whom the knights see safely home: a pedlar with too much luggage, and a cart on rails.</summary>
internal static class Escorts
{
    private const int Wood = 0xb8783a, DarkWood = 0x6a4030, Iron = 0x6a7098, Gold = 0xffcf4a;

    private static readonly Clip collapse = new ClipDraft("die_npc", 1.1f)
        .Turn(Joint.Root.Path(), (0, 0, 0, 0), (.2f, -12, 0, 8), (.4f, 8, 0, -6), (.75f, 84, 0, 0, Ease.In), (.86f, 78, 0, 0), (.96f, 84, 0, 0))
        .Move(Joint.Root.Path(), (.4f, 0, 0, 0), (.75f, 0, .5f, -.6f))
        .Make();

    private static readonly Clip[] cartClips =
    [
        new ClipDraft("cart_run", .3f, loops: true) { PlayedAt = .3f }.Move("house_cart", (0, 0, 0, 0), (.08f, 0, .05f, 0), (.15f, 0, 0, 0), (.24f, 0, .03f, 0)).Make(),
        Sway("cart_left", 1), Sway("cart_right", -1),
    ];

    private static readonly Vector3[] wreckage = [V(-1.6f, 1, 1.8f), V(1.5f, 1, 1.6f), V(0, 1, -.2f), V(-1.5f, 1, -2), V(1.6f, 1, -2.1f), V(0, .5f, 2.6f)];

    [Template("Npc/npc_dealer")]
    private static SceneObject Dealer()
    {
        var design = Mole();
        var dealer = new SceneObject("npc_dealer") { Layer = Layers.Escort };
        dealer.Add(Monsters.Monsters.Reach(design));
        Monsters.Monsters.Flesh(dealer, design);
        var player = dealer.GetComponent<ClipPlayer>()!;
        player.Add(collapse);
        player.Add(player["run_enemy"]!.Clip, "walk_npc").Speed = player["run_enemy"]!.Speed;
        player.Default = "walk_npc";
        dealer.Add<Npc_Dealer>();
        return dealer;
    }

    [Template("Npc/house_cart_in")]
    private static SceneObject Cart()
    {
        var cart = new SceneObject("house_cart_in") { Layer = Layers.Escort };
        cart.Add(new BoxCollider { Offset = new(0, 1.4f, 0), Size = new(5.4f, 2.4f, 7) });
        var body = new SceneObject("house_cart", cart);
        // The whole width of the road is one step aside up here.
        new SceneObject("seats", body) { LocalPosition = new(0, 1.28f, .9f), LocalScale = new(.27f, 1, .45f) };
        body.Add(new MeshRenderer { Mesh = MeshCache.Get(new("cart", MakeCart)) });

        var dino = new SceneObject("dino_ride", cart) { LocalPosition = new(0, 0, 6.4f) };
        Monsters.Monsters.Flesh(dino, Dino());
        var legs = dino.GetComponent<ClipPlayer>()!;
        legs.Add(legs["run_enemy"]!.Clip, "run").Speed = legs["run_enemy"]!.Speed;
        legs.Default = "run";

        cart.Add(new ClipPlayer(cartClips));
        cart.Add(new Npc_Cart { destroy = "Npc/house_cart_broken" });
        return cart;
    }

    [Template("Npc/house_cart_broken")]
    private static SceneObject Wreck()
    {
        var wreck = new SceneObject("house_cart_broken");
        var burst = new ClipDraft("cart_destroy", 1.2f) { PlayedAt = .5f };
        var mesh = MeshCache.Get(new(
            "cart-piece",
            () => new Sculpture()
                .Add(Block(default, V(1, .14f, .6f), .05f), Dye.Fade(DarkWood, Wood, V(-1, 0, 0), V(1, 0, 0)))
                .Add(Block(V(.2f, .1f, .5f), V(.7f, .1f, .25f), .04f).Turn(default, 0, 20, 6), DarkWood).Make()));
        for (int i = 0; i < wreckage.Length; i++)
        {
            var piece = new SceneObject("piece" + i, wreck) { LocalPosition = wreckage[i], LocalEuler = new(0, i * 50, 0) };
            piece.Add(new MeshRenderer { Mesh = mesh });
            var way = wreckage[i] with { Y = 0 };
            burst.Move(
                piece.Name, (0, 0, 0, 0), (.35f, way.X * .8f, 2.6f - .3f * (i % 3), way.Z * .5f, Ease.Out), (.8f, way.X * 1.5f, .15f - wreckage[i].Y, way.Z, Ease.In))
                .Turn(piece.Name, (0, 0, 0, 0), (.8f, 200, 90 * i, 180, Ease.Linear));
        }
        wreck.Add(new ClipPlayer(burst.Make()));
        return wreck;
    }

    private static Clip Sway(string name, int side) => new ClipDraft(name, .7f) { PlayedAt = .5f }
        .Turn("house_cart", (0, 0, 0, 0), (.14f, 0, 0, 11 * side), (.34f, 0, 0, -6 * side), (.52f, 0, 0, 3 * side), (.7f, 0, 0, 0)).Make();

    private static MeshData MakeCart()
    {
        var wood = Dye.Fade(DarkWood, Wood, V(0, .6f, 0), V(0, 1.8f, 0));
        var cart = new Sculpture { Shade = .8f }
            .Add(Block(V(0, 1.1f, 0), V(2.6f, .18f, 3.4f), .06f), wood)
            .Add(Block(V(0, 1.55f, -3.3f), V(2.5f, .42f, .12f), .05f), wood)
            .Add(Block(V(0, .75f, 0), V(1.9f, .2f, 3.0f), .05f), DarkWood)
            .Add(Limb(V(0, .8f, 3.2f), V(0, .9f, 5.2f), .1f, .1f), DarkWood);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            cart.Add(Block(V(side * 2.55f, 1.5f, -.2f), V(.1f, .3f, 3.1f), .05f), wood).Add(Block(V(side * 2.55f, 1.82f, -.2f), V(.14f, .08f, 3.2f), .04f), Gold);
            foreach (float z in (ReadOnlySpan<float>)[-2.1f, 2.1f])
                cart.Add(
                    Forms.Lathe([new(0, -.16f), new(.72f, -.16f), new(.86f, -.1f), new(.86f, .1f), new(.72f, .16f), new(0, .16f)], 16).Turn(default, 0, 0, 90).Move(side * 2.35f, .86f, z),
                    Iron)
                    .Add(Ball(V(side * 2.55f, .86f, z), .2f), Gold);
        }
        // A little house at the back: its roof, door and lantern.
        cart.Add(Block(V(0, 2.0f, -2.55f), V(1.35f, .85f, .6f), .08f), 0xfff0d0)
            .Add(
                Forms.Lathe([new(0, 0), new(2.15f, 0), new(0, 1.1f)], 4, crease: .97f).Turn(default, 0, 45, 0).Warp(p => p * V(1, 1, .55f)).Move(0, 2.8f, -2.55f),
                0xe8506a)
            .Add(Block(V(0, 1.75f, -1.95f), V(.36f, .55f, .06f), .04f), DarkWood).Add(Ball(V(.85f, 2.2f, -1.9f), .2f), Gold);
        return cart.Make();
    }

    private static MonsterDesign Mole() => new(0x8a6a88, f =>
    {
        const int fur = 0x7a6088, pale = 0xf8c8b8, coat = 0x4a9a8a;
        f.Add(Ball(V(0, 1.0f, 0), V(.95f, .95f, .85f)), Dye.Fade(0x2a5a68, coat, V(0, .3f, 0), V(0, 1.3f, 0)), Joint.Heart)
            .Face(0, 2.05f, .9f)
            .Skin(
                Clay.Melt(.2f, Ball(V(0, 2.05f, .1f), V(.88f, .78f, .78f)), Limb(V(0, 1.9f, .6f), V(0, 1.85f, 1.25f), .34f, .2f)),
                Dye.Fade(0x4a3a68, fur, V(0, 1.4f, 0), V(0, 2.2f, 0)), Joint.Head)
            .Add(Ball(V(0, 1.88f, 1.42f), V(.24f, .2f, .2f)), 0xff8a9a, Joint.Head)
            .Pair(Clay.Melt(.1f, Limb(V(.8f, 1.2f, .2f), V(1.1f, .85f, .6f), .22f, .2f), Ball(V(1.12f, .78f, .7f), V(.3f, .26f, .2f))), pale, Joint.ArmR)
            .Pair(Ball(V(.45f, .16f, .2f), V(.34f, .18f, .46f)), pale, Joint.LegR)
            .Scarf(V(0, 1.5f, .05f), .66f, 0xffb84a)
            // All that he owns, and all that he hopes to sell.
            .Add(Block(V(0, 1.9f, -1.15f), V(1.0f, 1.15f, .62f), .28f), Dye.Fade(DarkWood, 0xc8804a, V(0, .9f, 0), V(0, 2.6f, 0)), Joint.Tail)
            .Add(Limb(V(-1.25f, 3.2f, -1.15f), V(1.25f, 3.2f, -1.15f), .36f, .36f), 0xe86a8a, Joint.Tail)
            .Pair(Ring(V(.7f, 3.2f, -1.15f), .38f, .07f).Turn(V(.7f, 3.2f, -1.15f), 0, 0, 90), Gold, Joint.Tail)
            .Pair(Ball(V(1.15f, 1.5f, -1.15f), V(.34f, .42f, .36f)), 0x5a8ad8, Joint.Tail)
            .Add(Forms.Dome(.5f, .46f, 10).Turn(default, 90, 0, 0).Move(0, 2.0f, -1.7f), Iron, Joint.Tail)
            .Add(Limb(V(.75f, 3.3f, -1.1f), V(.95f, 4.2f, -1.0f), .06f, .06f), DarkWood, Joint.Tail).Add(Ball(V(1.0f, 3.95f, -.78f), .24f), 0xffe88a, Joint.Tail)
            .Bowler(V(0, 2.62f, .05f), .66f, 0x3a5a78);
    })
    {
        Face = new(Eyes.Bead, Mouth.Smile) { Lid = 0x4a3a68, Iris = 0x6ac8e8, EyeSize = .26f, Apart = .42f, EyeY = .18f, MouthY = -.62f, MouthSize = .22f, Scowl = -.3f, Blush = 0xff9aa0 },
        Temper = new(Walk.March) { Weight = 1.2f }, Heart = new(0, .6f, 0), Head = new(0, 1.5f, 0), Arm = new(.8f, 1.2f, .2f), Leg = new(.45f, .5f, 0), Tail = new(0, 1.2f, -.6f), Girth = 1.2f, Height = 3.2f, Scale = 1,
    };

    private static MonsterDesign Dino() => new(0x6ac87a, f =>
    {
        const int skin = 0x6ac87a, deep = 0x2f7a78, belly = 0xfff0c0;
        f.Add(
            Clay.Melt(.4f, Ball(V(0, 1.5f, -.2f), V(.95f, .95f, 1.3f)), Limb(V(0, 1.9f, .6f), V(0, 3.0f, 1.1f), .55f, .5f)),
            new(p => Dye.ToVector(p.Y < 1.25f ? belly : skin)), Joint.Heart)
            .Face(0, 3.35f, .85f)
            .Skin(
                Clay.Melt(.3f, Ball(V(0, 3.4f, 1.2f), V(.78f, .7f, .75f)), Ball(V(0, 3.1f, 1.85f), V(.56f, .44f, .52f))),
                Dye.Fade(deep, skin, V(0, 2.6f, 0), V(0, 3.3f, 0)), Joint.Head)
            .Add(Forms.Strand([V(0, 1.5f, -1.2f), V(0, 1.3f, -2.2f), V(.1f, 1.8f, -3.1f)], [.66f, .4f, .04f], 1, V(0, 5, 0), 9, 7), skin, Joint.Tail)
            .Pair(
                Clay.Melt(.2f, Ball(V(.62f, 1.1f, -.3f), V(.46f, .62f, .62f)), Limb(V(.68f, .8f, -.1f), V(.7f, .22f, .05f), .3f, .24f), Ball(V(.7f, .15f, .3f), V(.3f, .16f, .46f))),
                Dye.Fade(deep, skin, V(0, 0, 0), V(0, 1.4f, 0)), Joint.LegR)
            .Pair(Limb(V(.6f, 2.0f, .9f), V(.72f, 1.6f, 1.35f), .16f, .13f), skin, Joint.ArmR)
            .Add(Ring(V(0, 2.35f, .85f), .62f, .13f).Turn(V(0, 2.35f, .85f), 24, 0, 0), 0xe8506a, Joint.Heart).Add(Ball(V(0, 2.0f, 1.5f), .22f), Gold, Joint.Heart);
        for (int i = 0; i < 6; i++) f.Add(
            Spike(V(0, 3.95f - i * .38f + (i > 3 ? .1f * (i - 3) : 0), .85f - i * .42f), V(0, 1, -.8f), .24f, .46f), 0xffb84a, i < 2 ? Joint.Head : Joint.Heart);
    })
    {
        Face = new(Eyes.Moon, Mouth.Smile) { Lid = 0x2f7a78, Iris = 0xfff0c0, EyeSize = .3f, Apart = .5f, EyeY = .24f, MouthY = -.52f, MouthSize = .34f, Droop = .08f, Scowl = -.1f },
        Temper = new(Walk.March) { Weight = 1.1f }, Heart = new(0, 1.2f, 0), Head = new(0, 2.8f, 1), Arm = new(.6f, 2, .9f), Leg = new(.65f, 1.2f, -.2f), Tail = new(0, 1.5f, -1.1f), Scale = 1,
    };
}
