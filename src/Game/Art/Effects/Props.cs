/*
 * Describes solid models as recipes: each pairs a name with a function that shapes clay or lathed
 * forms, dyes them in a Sculpture and makes the result. The names of recipes that take hues carry
 * the main colour, and a count where there is one, so that different looks get different names; a
 * new parameter that alters the shape belongs in the name too. Many forms are built upright along
 * y and then laid along z by Ahead, so a dye's two end points must be given in the final position.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Effects;

/// <summary>Solid things that fly, fall or rise out of the road. What has a nose looks along z.</summary>
internal static class Props
{
    /// <summary>A horn bent forward: what a blade throws.</summary>
    public static Recipe Sickle(Hues hues) => new($"prop-sickle-{hues.Main.Hex():x}", () =>
    {
        // Seven angles from -88 to 88 degrees, one for each of the seven thicknesses given to the
        // strand below.
        var angles = Enumerable.Range(-3, 7).Select(i => i / 3f * 88 * Maths.Degrees);
        // On a circle of radius 2.4 shifted back by 1.2, the middle lies at z = 1.2 and the tips
        // near z = -1.1. The thickness of 0 at both ends makes these pointed.
        var arc = angles.Select(a => V(MathF.Sin(a) * 2.4f, 0, MathF.Cos(a) * 2.4f - 1.2f)).ToArray();
        var horn = Forms.Strand(arc, [0, .24f, .46f, .55f, .46f, .24f, 0], .45f, V(0, -100, 0), 8, 16);
        return new Sculpture { Shade = 0 }.Add(horn, Dye.Fade(hues.Deep.Hex(), hues.Core.Hex(), V(0, 0, .2f), V(0, 0, .95f))).Make();
    });

    /// <summary>A long crystal with smaller ones at its foot.</summary>
    public static Recipe Crystal(Hues hues, int splinters) => new($"prop-crystal-{hues.Main.Hex():x}-{splinters}", () =>
    {
        var dye = Dye.Fade(Dye.Mix(hues.Deep.Hex(), hues.Main.Hex(), .5f), hues.Core.Hex(), V(0, 0, -.5f), V(0, 0, 1.1f));
        var shaft = Forms.Lathe([new(0, -.7f), new(.36f, -.1f), new(.28f, .5f), new(0, 1.6f)], 5, crease: 1).Ahead();
        // A turn of 62 degrees about x leaves the splinter leaning 28 degrees away from z, the way
        // the shaft points.
        var splinter = Forms.Lathe([new(0, -.25f), new(.17f, .05f), new(0, .8f)], 4, crease: 1).Turn(default, 62, 0, 0);
        var crystal = new Sculpture { Shade = .4f }.Add(shaft, dye);
        // Multiplying before the whole-number division keeps rounding from adding up: of 7
        // splinters the last stands at 308 degrees, not at 6 * 51 = 306. With 0 splinters the loop
        // never runs, so nothing is divided by zero.
        for (int i = 0; i < splinters; i++) crystal.Add(splinter.Turn(default, 0, 0, i * 360 / splinters), dye);
        return crystal.Make();
    });

    /// <summary>A spike that stands on the road, its foot below.</summary>
    public static Recipe Spike(Hues hues, int number) => new($"prop-spike-{hues.Main.Hex():x}-{number}", () =>
    {
        var dye = Dye.Fade(Dye.Mix(hues.Deep.Hex(), hues.Main.Hex(), .35f), hues.Core.Hex(), V(0, 0, 0), V(0, 5, 0));
        var spike = new Sculpture { Shade = .7f };
        for (int i = 0; i < number; i++)
        {
            // The first prong is the tall one in the middle. The others vary without chance, so
            // the shape is the same each time: i = 1 gives 37 % 10 = 7 and a height of 3.38, i = 2
            // gives 4 and 2.96. Steps of 137.5 degrees keep the prongs from lining up.
            float height = i == 0 ? 5.2f : 2.4f + i * 37 % 10 * .14f, width = height * .2f, turn = i * 137.5f;
            // The profile begins at -1, so the foot reaches below the road and no gap shows under
            // a leaning prong.
            var prong = Forms.Lathe([new(width * .8f, -1), new(width, height * .25f), new(width * .7f, height * .6f), new(0, height)], 5, crease: 1);
            // Leaning comes before turning. The other way round, the outer prongs would all lean
            // in the same direction.
            spike.Add(prong.Turn(default, i == 0 ? 0 : 26, 0, 0).Turn(default, 0, turn, 0), dye);
        }
        return spike.Make();
    });

    public static Recipe Arrow(Hues hues) => new($"prop-arrow-{hues.Main.Hex():x}", () =>
    {
        var shaft = Forms.Lathe([new(.06f, -1.1f), new(.06f, 1)], 6).Ahead();
        // The head begins at 0.85, inside the shaft that ends at 1, so the two join without a gap.
        var head = Forms.Lathe([new(0, .85f), new(.26f, .95f), new(0, 1.75f)], 4, crease: 1).Ahead();
        // Here u runs outwards from 0.04 to 0.38 and v forwards along the shaft. The outer edge is
        // set back by 0.2, which sweeps the vane. Its turn is about z, the shaft's own axis.
        Solid Vane(float turn) => Forms.Sheet(1, 2, .05f, (u, v) => V(0, u * .34f + .04f, -1.2f + v * .7f + u * -.2f)).Turn(default, 0, 0, turn);
        return new Sculpture()
            .Add(shaft, Paint.Copper)
            .Add(head, Dye.Fade(hues.Main.Hex(), hues.Core.Hex(), V(0, 0, .9f), V(0, 0, 1.6f)))
            .Add(Vane(0), hues.Main.Hex()).Add(Vane(120), hues.Main.Hex()).Add(Vane(240), hues.Core.Hex()).Make();
    });

    public static Recipe Star(Hues hues) => new($"prop-star-{hues.Main.Hex():x}", () =>
    {
        // The outline is full size at the middle layer and 0.2 of it above and below, which gives
        // sharp edges. The turn lays the star flat, so that it can spin about y.
        var blades = Forms.Loft(Forms.Star(4, 1, .34f), (.2f, -.16f), (1, 0), (.2f, .16f)).Turn(default, 90, 0, 0);
        var hub = Forms.Tube(.24f, .24f, .3f, .1f, 10).Move(0, -.15f, 0);
        return new Sculpture().Add(blades, Dye.Fade(hues.Core.Hex(), hues.Deep.Hex(), V(0, 0, 0), V(0, 0, 1))).Add(hub, hues.Main.Hex()).Make();
    });

    public static Recipe Bomb { get; } = new("prop-bomb", () =>
    {
        const int Gleam = 0x6a5c8c, OldBrass = 0xd8a840;
        var neck = Forms.Tube(.26f, .24f, .24f, .2f, 10).Move(0, .7f, 0);
        var fuse = Forms.Strand([V(0, .85f, 0), V(.05f, 1.15f, 0), V(.28f, 1.3f, .05f)], [.06f, .06f, .05f], 1, V(9, 0, 0));
        // Mouth and eyes lie on the side towards -z and are sunk into the body of radius 0.8. The
        // mouth's front reaches z = -0.8, barely proud of the surface there, so a larger body
        // would swallow it.
        var grin = Ball(V(0, -.2f, -.72f), V(.26f, .12f, .08f));
        Clay Eye(int side) => Ball(V(.26f * side, .1f, -.66f), .17f);
        return new Sculpture()
            .Add(Ball(default, .8f), Dye.Fade(Paint.Pitch, Gleam, V(0, -.6f, 0), V(-.3f, .8f, -.4f)))
            .Add(neck, OldBrass).Add(fuse, Paint.Cream)
            .Add(Eye(-1), Paint.Blank).Add(Eye(1), Paint.Blank).Add(grin, Paint.Blank).Make();
    });

    public static Recipe Rock(Hues hues) => new($"prop-rock-{hues.Main.Hex():x}", () =>
    {
        var lump = Clay.Melt(.3f, Ball(default, 1), Ball(V(.5f, .3f, .2f), .66f), Ball(V(-.45f, -.2f, .4f), .7f), Ball(V(0, .4f, -.5f), .6f));
        // Pebbles are added one by one and not melted into the lump, so they keep their own edges
        // and colour. They sit on the underside, where the lump's dye is at its main hue.
        Clay[] pebbles = [Ball(V(.2f, -.75f, .5f), .42f), Ball(V(-.5f, -.6f, -.3f), .38f), Ball(V(.55f, -.5f, -.4f), .3f)];
        var rock = new Sculpture { Cell = .12f }.Add(lump, Dye.Fade(hues.Deep.Hex(), hues.Main.Hex(), V(0, .8f, 0), V(0, -1.1f, 0)));
        foreach (var pebble in pebbles) rock.Add(pebble, hues.Core.Hex());
        return rock.Make();
    });

    /// <summary>A ball that is hottest in its middle.</summary>
    public static Recipe Orb(Hues hues) => new($"prop-orb-{hues.Main.Hex():x}", () => new Sculpture { Cell = .14f, Shade = 0 }
        .Add(Ball(default, 1), Dye.Fade(hues.Main.Hex(), hues.Core.Hex(), V(0, -.3f, 0), V(0, 1.6f, 0))).Make());

    /// <summary>Dark, angular plates around a ball of radius 1, with gaps between them.</summary>
    public static Recipe Crust { get; } = new("prop-crust", () =>
    {
        const int Plates = 13, Ash = 0x4a4058;
        const float Gap = .06f;
        var ways = Enumerable.Range(0, Plates).Select(i =>
        {
            // Spreads the plates evenly in height, from y = 12/13 for the first to -12/13 for the
            // last, without touching the poles. The factor wide gives each direction a length of
            // 1, which the cuts below rely on.
            float y = 1 - (2 * i + 1f) / Plates, around = i * 2.4f + i * 7 % 3 * .15f, wide = MathF.Sqrt(1 - y * y);
            return V(MathF.Sin(around) * wide, y, MathF.Cos(around) * wide);
        }).ToArray();
        // The cells are half the width of a gap, which is 0.12 in all; coarser ones could lose the
        // gaps.
        var crust = new Sculpture { Cell = .06f, Tolerance = .015f, Shade = .4f };
        for (int i = 0; i < Plates; i++)
        {
            var own = ways[i];
            // Cuts the ball flat across its own direction, at 0.9, 0.95, 1 or 1.05 from the centre
            // in turn, so neighbouring plates differ in height.
            var plate = Ball(default, 1.16f).Below(own * (.9f + i * 5 % 4 * .05f), own);
            foreach (var other in ways.Where(other => other != own))
            {
                var across = Vector3.Normalize(other - own);
                // As both directions have length 1, the plane midway between them passes through
                // the centre. Each plate stops 0.06 short of it on its own side.
                plate = plate.Below(across * -Gap, across);
            }
            crust.Add(plate, i % 3 == 0 ? Ash : Paint.Black);
        }
        return crust.Make();
    });

    /// <summary>A firework.</summary>
    public static Recipe Rocket(Hues hues) => new($"prop-rocket-{hues.Main.Hex():x}", () =>
    {
        var body = Forms.Lathe([new(.3f, -.8f), new(.42f, -.55f), new(.42f, .55f)], 10);
        // Slightly wider than the body, 0.45 against 0.42, so that the band stands out instead of
        // lying in the same surface.
        var band = Forms.Lathe([new(.45f, -.12f), new(.45f, .14f)], 10);
        var nose = Forms.Lathe([new(.56f, .5f), new(.34f, 1), new(0, 1.45f)], 10);
        var nozzle = Forms.Lathe([new(.3f, -1.05f), new(.18f, -.75f)], 8);
        var fin = Forms.Sheet(1, 1, .08f, (u, v) => V(0, -.8f - u * .3f + v * (.75f - u * .4f), .35f + u * .55f));
        var rocket = new Sculpture().Add(Ahead(body), Paint.Cream).Add(Ahead(band + nose), hues.Main.Hex()).Add(Ahead(nozzle), Paint.Black);
        // The fins are spread about y while the rocket is still upright, and only then laid along
        // z. After Ahead, the same turn would swing them round the wrong axis.
        for (int i = 0; i < 4; i++) rocket.Add(Ahead(fin.Turn(default, 0, 45 + i * 90, 0)), hues.Deep.Hex());
        return rocket.Make();
    });

    /// <summary>A sword of light, 1 long from its guard to its tip.</summary>
    public static Recipe LongSword(Hues hues) => new($"prop-longsword-{hues.Main.Hex():x}", () =>
    {
        const int BlueSteel = 0xb8d4f8;
        var blade = Forms.Blade(1, .3f, .052f, .056f, .058f, .058f, .056f, .053f, .045f, 0);
        // Turned to lie along x, which Ahead leaves as it is, since that turns about x. The guard
        // therefore stays across the blade.
        var guard = Forms.Lathe([new(0, -.19f), new(.034f, -.14f), new(.028f, 0), new(.034f, .14f), new(0, .19f)], 6).Turn(default, 0, 0, 90);
        var grip = Forms.Lathe([new(.02f, -.16f), new(.024f, 0)], 6);
        var pommel = Forms.Lathe([new(0, -.23f), new(.04f, -.19f), new(0, -.14f)], 6);
        return new Sculpture { Shade = 0 }.Add(Ahead(blade), Dye.Fade(BlueSteel, Paint.Blank, V(0, 0, 0), V(0, 0, .6f)))
            .Add(Ahead(guard + pommel), hues.Main.Hex()).Add(Ahead(grip), hues.Deep.Hex()).Make();
    });

    /// <summary>A rain cloud, dark at its underside.</summary>
    public static Recipe Cloud(Hues hues) => new($"prop-cloud-{hues.Main.Hex():x}", () =>
    {
        const int Slate = 0x60688c;
        // The small melting width keeps the balls readable as separate puffs, where Rock uses 0.3
        // to blur them.
        var heap = Clay.Melt(.03f, Ball(V(-.12f, .34f, 0), .42f), Ball(V(.36f, .28f, -.05f), .33f), Ball(V(-.58f, .16f, -.1f), .3f),
            Ball(V(.72f, .1f, -.08f), .27f), Ball(V(-.92f, .04f, 0), .2f), Ball(V(1.02f, .02f, 0), .17f), Ball(V(-.28f, .04f, -.34f), .28f),
            Ball(V(.1f, 0, -.42f), .24f), Ball(V(.44f, .02f, -.32f), .21f), Ball(V(0, .1f, .3f), .34f));
        var dye = Dye.Fade(Dye.Mix(hues.Main.Hex(), Slate, .6f), Dye.Mix(hues.Main.Hex(), Paint.Blank, .75f), V(0, -.2f, 0), V(0, .45f, 0));
        return new Sculpture { Cell = .05f, ShadeReach = .2f }.Add(heap, dye).Make();
    });

    /// <summary>A little carriage for <see cref="Barrels"/>.</summary>
    public static Recipe Carriage { get; } = new("prop-carriage", () =>
    {
        // The wheel's height of 0.8 equals its radius, so it touches the ground at y = 0. Flip
        // supplies the wheel on the other side.
        var wheel = Forms.Lathe([new(.8f, -.14f), new(.8f, .14f)], 12).Turn(default, 0, 0, 90).Move(.95f, .8f, 0);
        var hub = Forms.Lathe([new(.26f, -1.2f), new(.26f, 1.2f)], 8).Turn(default, 0, 0, 90).Move(0, .8f, 0);
        var trail = Limb(V(0, 1, 0), V(0, .2f, -1.5f), .4f, .2f);
        return new Sculpture { Cell = .12f }.Add(wheel + wheel.Flip(), Paint.Brown).Add(hub, Paint.Gold).Add(trail, Paint.Walnut).Make();
    });

    /// <summary>A bundle of firework tubes.</summary>
    public static Recipe Barrels(Hues hues) => new($"prop-barrels-{hues.Main.Hex():x}", () =>
    {
        var hoops = Forms.Tube(.78f, .78f, .22f, .12f, 12).Move(0, -.5f, 0) + Forms.Tube(.78f, .78f, .22f, .12f, 12).Move(0, 1.1f, 0);
        var barrels = new Sculpture().Add(Ahead(hoops), Paint.Gold);
        // Six tubes of radius 0.25 at 0.46 from the axis stand 0.46 apart, so they overlap
        // slightly and leave no gaps between neighbours. They reach out to 0.71, within the hoops'
        // 0.78.
        var tube = Forms.Lathe([new(.25f, -.8f), new(.25f, 1.8f)], 7).Move(.46f, 0, 0);
        for (int i = 0; i < 6; i++) barrels.Add(tube.Turn(default, 0, i * 60, 0).Ahead(), i % 2 == 0 ? hues.Main.Hex() : Paint.Cream);
        return barrels.Make();
    });

    /// <summary>
    /// Shapes one half as a limb that narrows from 0.5 to 0.1 at the bottom tip. Mirroring adds the
    /// other half, and the stretch flattens both along z.
    /// </summary>
    public static Recipe Heart(Hues hues) => new($"prop-heart-{hues.Main.Hex():x}", () => new Sculpture { Cell = .09f, Shade = 0 }
        .Add(Limb(V(.42f, .35f, 0), V(0, -.65f, 0), .5f, .1f).Mirror().Stretch(default, V(1, 1, .6f)), hues.Main.Hex()).Make());

    public static Recipe Note(Hues hues) => new($"prop-note-{hues.Main.Hex():x}", () =>
    {
        var dye = Dye.Fade(hues.Deep.Hex(), hues.Main.Hex(), V(0, -.8f, 0), V(0, .3f, 0));
        var headSize = V(.36f, .28f, .24f);
        var (lowHead, highHead) = (Ball(V(-.5f, -.7f, 0), headSize), Ball(V(.5f, -.55f, 0), headSize));
        var lowStem = Forms.Lathe([new(.08f, -.7f), new(.08f, .75f)], 6).Move(-.2f, 0, 0);
        var highStem = Forms.Lathe([new(.08f, -.55f), new(.08f, .9f)], 6).Move(.8f, 0, 0);
        // The tilt of 8 degrees follows the stems, whose tops differ by 0.15 over a distance of 1.
        // The beam must move with them.
        var beam = Block(V(.3f, .78f, 0), V(.58f, .14f, .1f), .05f).Turn(V(.3f, .78f, 0), 0, 0, 8);
        return new Sculpture().Add(lowHead, dye).Add(highHead, dye).Add(lowStem, dye).Add(highStem, dye).Add(beam, dye).Make();
    });

    public static Recipe Log { get; } = new("prop-log", () =>
    {
        const int Sapwood = 0xe8c08a, Heartwood = 0xc8935a;
        var bark = Forms.Lathe([new(.72f, -1.9f), new(.8f, -1.7f), new(.8f, 1.7f), new(.72f, 1.9f)], 12).Turn(default, 0, 0, 90);
        // Each inner layer is a little longer than the one around it, 1.94 against 1.9 and then
        // 1.97, so the rings show at the sawn ends instead of being hidden.
        var wood = Forms.Lathe([new(.6f, -1.94f), new(.6f, 1.94f)], 12).Turn(default, 0, 0, 90);
        var heart = Forms.Lathe([new(.3f, -1.97f), new(.3f, 1.97f)], 10).Turn(default, 0, 0, 90);
        var stump = Forms.Lathe([new(.22f, 0), new(.18f, 1.2f)], 7).Move(.6f, 0, 0);
        return new Sculpture().Add(bark, Paint.Brown).Add(wood, Sapwood).Add(heart, Heartwood).Add(stump, Paint.Brown).Make();
    });

    /// <summary>A ship under full sail; its keel touches the ground.</summary>
    public static Recipe Ship { get; } = new("prop-ship", () =>
    {
        const int Planks = Paint.Leather, Tar = 0x5a3040;
        // The cut that makes the deck is tilted by 0.06, so the deck rises towards the bow, by
        // about 0.25 at z = 4.2.
        var hull = Clay.Melt(.5f, Ball(V(0, 1.8f, 0), V(1.7f, 1.9f, 4.2f)), Limb(V(0, 2.2f, 3), V(0, 2.8f, 5.2f), .7f, .3f))
            .Below(V(0, 2.2f, 0), V(0, 1, -.06f), .1f);
        var cabin = Block(V(0, 2.9f, -3.1f), V(1.25f, .75f, .9f), .1f);
        var roof = Block(V(0, 3.6f, -3.1f), V(1.4f, .12f, 1.05f), .06f);
        var bowsprit = Forms.Strand([V(0, 2.7f, 4.4f), V(0, 3.5f, 6.6f)], [.14f, .05f], 1, V(0, 0, 0));
        // Skull, jaw and sockets rest on the bulge of the front topsail, which reaches about z =
        // 2.4 there. Changing the first Rig call means moving them too.
        var skull = Ball(V(0, 7.2f, 2.45f), V(.6f, .52f, .16f));
        var jaw = Ball(V(0, 6.75f, 2.45f), V(.3f, .24f, .14f));
        var cannon = Forms.Tube(.24f, .28f, .7f, .12f, 8);
        Clay Socket(int side) => Ball(V(.22f * side, 7.18f, 2.6f), V(.15f, .17f, .1f));
        Solid Rail(int side) => Forms.Strand(
            [V(1.62f * side, 2.15f, -3), V(1.75f * side, 2.2f, 0), V(1.15f * side, 2.35f, 2.9f), V(0, 2.7f, 4.6f)], [.13f, .13f, .13f, .1f], 1, V(0, 2, 0));

        var ship = new Sculpture { Cell = .16f, Tolerance = .02f }
            .Add(hull, Dye.Fade(Tar, Planks, V(0, .2f, 0), V(0, 1.7f, 0)))
            .Add(cabin, Planks).Add(roof, Paint.Gold).Add(Rail(1), Paint.Gold).Add(Rail(-1), Paint.Gold).Add(bowsprit, Planks);
        // Rig adds to the ship, so it can run only after the ship has been created above.
        Rig(z: 1.2f, height: 8.6f, width: 2.5f, topsail: Paint.Dusk);
        Rig(z: -1.7f, height: 7.4f, width: 2.1f, topsail: Paint.Cream);
        ship.Add(skull, Paint.Blank).Add(jaw, Paint.Blank).Add(Socket(-1), Tar).Add(Socket(1), Tar);
        // Turning by -90 * side points the muzzles outwards on both sides, with three cannons at z
        // = -1.6, -0.1 and 1.4.
        foreach (int side in BothSides)
            for (int i = 0; i < 3; i++) ship.Add(cannon.Turn(default, 0, 0, -90 * side).Move(1.5f * side, 1.6f, i * 1.5f - 1.6f), Paint.Black);
        return ship.Make();

        void Rig(float z, float height, float width, int topsail)
        {
            var mast = Forms.Lathe([new(.16f, 2), new(.1f, height)], 7).Move(0, 0, z);
            ship.Add(mast, Planks);
            for (int i = 0; i < 2; i++)
            {
                // The upper sail is 0.8 as wide as the lower. Each is 2.1 high in steps of 2.4,
                // which leaves 0.3 between them: at height 8.6 they span 8.1 to 6 and 5.7 to 3.6.
                float top = height - .5f - i * 2.4f, wide = width * (.8f + .2f * i), low = top - 2.1f;
                // The product of sines is 0 along all four edges and 1 in the middle, so the cloth
                // bulges forward by 0.95 while its border stays flat.
                var sail = Forms.Sheet(6, 4, .1f, (u, v) =>
                    V((u * 2 - 1) * wide * (.85f + .15f * v), top + (low - top) * v, z + .25f + MathF.Sin(v * MathF.PI) * MathF.Sin(u * MathF.PI) * .95f));
                var yard = Forms.Lathe([new(.09f, -wide), new(.09f, wide)], 6).Turn(default, 0, 0, 90).Move(0, top, z + .2f);
                ship.Add(sail, i == 0 ? topsail : Paint.Cream).Add(yard, Planks);
            }
        }
    });

    /// <summary>Lays what was turned upright along z.</summary>
    public static Solid Ahead(this Solid upright) => upright.Turn(default, 90, 0, 0);
}
