/*
 * Designs two figures, the pedlar and the draught animal, and brings them to life with the
 * machinery that also makes the monsters. Mole and Dino each return a MonsterDesign: a face, the
 * places of the joints and a Sculpt function that adds coloured shapes to them. Prepare turns both
 * into recipes for the mesh cache, while Dealer and Dino(SceneObject) put a figure on a given
 * object. Run then enters its running clip under the name by which that figure plays it.
 */
using Drumroad.Game.Art.Monsters;
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Monsters.Pieces;

namespace Drumroad.Game.Art.Npcs;

/// <summary>Those whom the knights see safely home: a pedlar with too much luggage, and the animal that draws the cart.</summary>
internal static class Escorts
{
    private const int Pewter = 0x6a7098;

    /// <summary>He lands on his pack and lies there like a beetle.</summary>
    private static readonly Clip collapse = new ClipDraft("die_npc", 3)
        .Turn(Joint.Root.Path(), (0, 0, 0, 0), (.25f, 0, 180, 0), (.55f, -82, 180, 0, Ease.In), (.7f, -68, 180, 8), (.9f, -76, 180, -6), (1.2f, -74, 180, 0))
        .Move(Joint.Root.Path(), (0, 0, 0, 0), (.25f, 0, 1.8f, -.6f, Ease.Out), (.55f, 0, 1.4f, -1.4f, Ease.In))
        .Turn(Joint.LegR.Path(), t => V(-40 + 35 * MathF.Sin(t * 16), 0, 0))
        .Turn(Joint.LegL.Path(), t => V(-40 - 35 * MathF.Sin(t * 16), 0, 0))
        .Turn(Joint.ArmR.Path(), t => V(0, 0, 55 + 25 * MathF.Sin(t * 12)))
        .Turn(Joint.ArmL.Path(), t => V(0, 0, -55 + 25 * MathF.Sin(t * 12)))
        .Make();

    /// <summary>
    /// The recipe's name dino_ride is also the name of the object that Carts.Cart hands over;
    /// Villagers pairs object and recipe names in the same way.
    /// </summary>
    public static Task Prepare() => MeshCache.Prepare([Monsters.Monsters.Recipe("npc_dealer", Mole()), Monsters.Monsters.Recipe("dino_ride", Dino())]);

    /// <summary>Makes the draught animal of an object.</summary>
    public static void Dino(SceneObject dino) => Run(Monsters.Monsters.Flesh(dino, Dino()), "run");

    /// <summary>Makes the pedlar of an object.</summary>
    public static MonsterDesign Dealer(SceneObject dealer)
    {
        // One design both shapes the figure and goes to the caller, as each call of Mole makes a
        // new one.
        var design = Mole();
        Run(Monsters.Monsters.Flesh(dealer, design), "walk_npc").Add(collapse);
        return design;
    }

    /// <summary>
    /// Needs a figure that Flesh has already given a player with run_enemy in it. The same clip is
    /// entered a second time under the new name, takes over the speed of the first entry and
    /// becomes the default.
    /// </summary>
    private static ClipPlayer Run(SceneObject figure, string name)
    {
        var player = figure.GetComponent<ClipPlayer>()!;
        player.Add(player["run_enemy"]!.Clip, name).Speed = player["run_enemy"]!.Speed;
        player.Default = name;
        return player;
    }

    private static MonsterDesign Mole()
    {
        const int fur = 0x9a80a8, pale = 0xf8c8b8, coat = 0x4a9a8a, straw = Paint.Lamplight, blue = 0x5a8ad8;
        return new(0x8a6a88, Sculpt)
        {
            Face = new(Eyes.Bead, Mouth.Smile)
            {
                Lid = 0x4a3a68, Iris = 0x6ac8e8, Blush = 0xff9aa0,
                EyeSize = .26f, Apart = .42f, EyeY = .18f, Scowl = -.3f,
                MouthY = -.62f, MouthSize = .22f,
            },
            Temper = new(Walk.March) { Weight = 1.2f },
            Heart = new(0, .6f, 0),
            Head = new(0, 1.8f, 0),
            Arm = new(.8f, 1.3f, .2f),
            Leg = new(.45f, .5f, 0),
            Girth = .9f,
            Height = 4,
            Scale = 1,
        };

        // Shapes stand in the same space as the joints above: the arm starts at (.8, 1.3, .2),
        // which is Arm itself, so it swings about its shoulder. Move one and the other must
        // follow.
        void Sculpt(Figure f)
        {
            var trunk = Ball(V(0, 1.1f, 0), V(.95f, 1, .85f));
            f.Add(trunk, Dye.Fade(0x2a5a68, coat, V(0, .3f, 0), V(0, 1.3f, 0)), Joint.Heart);

            var head = Clay.Melt(.2f, Ball(V(0, 2.6f, .1f), V(1, .95f, .88f)), Limb(V(0, 2.4f, .6f), V(0, 2.35f, 1.3f), .34f, .2f));
            var nose = Ball(V(0, 2.38f, 1.47f), V(.24f, .2f, .2f));
            var ear = Ball(V(1, 2.95f, 0), V(.32f, .32f, .14f));
            f.Face(0, 2.6f, .95f);
            f.Skin(head, Dye.Fade(0x5a4a78, fur, V(0, 1.7f, 0), V(0, 2.5f, 0)), Joint.Head);
            f.Add(nose, pale, Joint.Head);
            f.Pair(ear, pale, Joint.Head);

            // Tilted about its own origin first and raised onto the head afterwards; the other way
            // round, the turn would also swing it off the head.
            var hat = Forms.Lathe([new(0, 0), new(.95f, 0), new(.58f, .14f), new(.5f, .8f), new(0, .9f)], 14).Turn(default, 14, 0, 0).Move(0, 3.35f, .25f);
            var hatband = Ring(V(0, 3.56f, .3f), .55f, .1f);
            var feather = Limb(V(.5f, 3.6f, .2f), V(.95f, 4.5f, -.1f), .07f, .17f);
            f.Add(hat, straw, Joint.Head);
            f.Add(hatband, coat, Joint.Head);
            f.Add(feather, blue, Joint.Head);

            var arm = Clay.Melt(.1f, Limb(V(.8f, 1.3f, .2f), V(1.3f, .95f, .5f), .22f, .2f), Ball(V(1.38f, .85f, .6f), V(.32f, .28f, .22f)));
            var foot = Ball(V(.45f, .16f, .2f), V(.34f, .18f, .46f));
            f.Pair(arm, pale, Joint.ArmR);
            f.Pair(foot, pale, Joint.LegR);
            f.Scarf(V(0, 1.8f, .05f), .72f, Paint.Amber);

            // All that he owns, and all that he hopes to sell.
            var pack = Block(V(0, 1.1f, -1.05f), V(.85f, .62f, .5f), .25f);
            // The load is fitted to the pack, which spans y .48 to 1.72 and ends at z -1.55: the
            // blanket lies along its lower edge, the pan hangs on its back and the pouches at its
            // flanks.
            var blanket = Limb(V(-1.05f, .5f, -1.35f), V(1.05f, .5f, -1.35f), .28f, .28f);
            var pan = Forms.Dome(.36f, .3f, 10).Turn(default, -90, 0, 0).Move(0, 1.2f, -1.5f);
            var pouch = Ball(V(.98f, 1.1f, -1.1f), V(.24f, .32f, .26f));
            f.Add(pack, Dye.Fade(Paint.Walnut, 0xc8804a, V(0, .4f, 0), V(0, 1.6f, 0)), Joint.Heart);
            f.Add(blanket, blue, Joint.Heart);
            f.Add(pan, Pewter, Joint.Heart);
            f.Pair(pouch, Paint.Gold, Joint.Heart);
        }
    }

    private static MonsterDesign Dino()
    {
        const int skin = 0x6ac87a, deep = 0x2f7a78, belly = Paint.Parchment;
        return new(skin, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Smile)
            {
                Lid = deep, Iris = Paint.Parchment,
                EyeSize = .3f, Apart = .5f, EyeY = .24f, Droop = .08f, Scowl = -.1f,
                MouthY = -.52f, MouthSize = .34f,
            },
            Temper = new(Walk.March) { Weight = 1.1f },
            Heart = new(0, 1.2f, 0),
            Head = new(0, 2.8f, 1),
            Arm = new(.6f, 2, .9f),
            Leg = new(.65f, 1.2f, -.2f),
            Tail = new(0, 1.5f, -1.1f),
            Scale = 1,
        };

        void Sculpt(Figure f)
        {
            var barrel = Ball(V(0, 1.5f, -.2f), V(.95f, .95f, 1.3f));
            var neck = Limb(V(0, 1.9f, .6f), V(0, 3.0f, 1.1f), .55f, .5f);
            var trunk = Clay.Melt(.4f, barrel, neck);
            // A hard edge, not a fade: below y 1.25 the hide has the belly's colour, a little over
            // a third of a barrel that reaches from .55 to 2.45.
            var hide = new Dye(p => Dye.ToVector(p.Y < 1.25f ? belly : skin));
            f.Add(trunk, hide, Joint.Heart);

            var skull = Ball(V(0, 3.4f, 1.2f), V(.78f, .7f, .75f));
            var muzzle = Ball(V(0, 3.1f, 1.85f), V(.56f, .44f, .52f));
            var head = Clay.Melt(.3f, skull, muzzle);
            f.Face(0, 3.35f, .85f);
            f.Skin(head, Dye.Fade(deep, skin, V(0, 2.6f, 0), V(0, 3.3f, 0)), Joint.Head);

            // Starts at z -1.2, inside the barrel's end at -1.5, so that no gap opens when the
            // tail swings.
            var tail = Forms.Strand([V(0, 1.5f, -1.2f), V(0, 1.3f, -2.2f), V(.1f, 1.8f, -3.1f)], [.66f, .4f, .04f], 1, V(0, 5, 0), 9, 7);
            var thigh = Ball(V(.62f, 1.1f, -.3f), V(.46f, .62f, .62f));
            var shin = Limb(V(.68f, .8f, -.1f), V(.7f, .22f, .05f), .3f, .24f);
            var foot = Ball(V(.7f, .15f, .3f), V(.3f, .16f, .46f));
            var leg = Clay.Melt(.2f, thigh, shin, foot);
            var arm = Limb(V(.6f, 2.0f, .9f), V(.72f, 1.6f, 1.35f), .16f, .13f);
            f.Add(tail, skin, Joint.Tail);
            f.Pair(leg, Dye.Fade(deep, skin, V(0, 0, 0), V(0, 1.4f, 0)), Joint.LegR);
            f.Pair(arm, skin, Joint.ArmR);

            // Turned about its own centre, so it stays in place while it leans by 24 degrees,
            // about the slant of the neck.
            var collar = Ring(V(0, 2.35f, .85f), .62f, .13f).Turn(V(0, 2.35f, .85f), 24, 0, 0);
            var bell = Ball(V(0, 2.0f, 1.5f), .22f);
            f.Add(collar, Paint.Blue, Joint.Heart);
            f.Add(bell, Paint.Gold, Joint.Heart);

            for (int i = 0; i < 6; i++)
            {
                // The row drops .38 a step, but from i = 4 only .28, so it flattens along the
                // back: heights 3.95, 3.57, 3.19, 2.81, 2.53, 2.25. The first two nod with the
                // head, the others stay with the trunk.
                var spike = Spike(V(0, 3.95f - i * .38f + (i > 3 ? .1f * (i - 3) : 0), .85f - i * .42f), V(0, 1, -.8f), .24f, .46f);
                f.Add(spike, Paint.Amber, i < 2 ? Joint.Head : Joint.Heart);
            }
        }
    }
}
