/*
 * Models fences, lamps, animals, vehicles and other things by the road as props. A public method
 * names its prop from its arguments and passes on a lambda, which Prop runs to cast a variant;
 * props with a single variant ignore the Random they are given. The lambda takes a Sculpture,
 * usually from Piece, and adds solids and clay to it with their colours. Lamp, Lantern and Signal
 * put their lit parts into a second sculpture, which Prop merges in with an alpha of 0. Where a
 * part is both turned and moved, the turn comes first, or it would swing the part away from its
 * place.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.World.Props;

/// <summary>What people have put up, left or forgotten beside a road.</summary>
internal static class Roadside
{
    /// <summary>One bay of a fence of two rails, 3 units long.</summary>
    public static Prop Rails(int wood = Pine) => new($"rails-{wood:x}", 3, r =>
    {
        // Sunk by 0.3 so that the tilt never lifts a corner of the foot off the ground; about 1.4
        // units show.
        var post = Box(0.34f, 1.7f, 0.34f, 0.85f).Turn(default, r.Between(-4, 4), 0, r.Between(-5, 5)).Move(0, -0.3f, 0);
        var fence = Piece().Add(post, Tone(wood, -0.08f));
        for (int i = 0; i < 2; i++)
        {
            float y = 0.42f + i * 0.55f;
            // The rail overshoots the 3 units of the bay, by 0.15 at the near end and 0.1 at the
            // far one, so neighbouring bays overlap. There is no post at the far end: the next bay
            // brings it. Each end gets its own draw, so rails slope a little.
            var rail = Beam(V(0, y + r.Between(-0.05f, 0.05f), -0.15f), V(0, y + r.Between(-0.1f, 0.1f), 3.1f), 0.16f, 0.24f);
            fence.Add(rail, wood);
        }
        return fence;
    });

    /// <summary>White pales, 2.4 units of them.</summary>
    public static Prop Pickets(int paint = Paint.Ivory) => new($"pickets-{paint:x}", 2, r =>
    {
        var fence = Piece();
        for (int i = 0; i < 4; i++)
        {
            float high = 1.1f + r.Between(-0.06f, 0.08f);
            // A four-sided spike, turned by 45 degrees and then flattened along x. The stretch has
            // to come last: before the turn it would flatten the pale along a slanting axis.
            var pale = Forms.Lathe([new(0.22f, -0.2f), new(0.22f, high), new(0, high + 0.25f)], 4).Turn(default, 0, 45, 0).Stretch(0.45f, 1, 1);
            // Pales stand at 0.15, 0.75, 1.35 and 1.95. Four steps of 0.6 make the full 2.4, so
            // the spacing runs on into the next piece.
            fence.Add(pale.Move(0, 0, i * 0.6f + 0.15f), paint);
        }

        // As long as the piece itself, from -0.1 to 2.3 once moved, so rails of pieces set 2.4
        // apart meet end to end.
        var rail = Box(0.1f, 0.14f, 2.4f);
        fence.Add(rail.Move(0.08f, 0.4f, 1.1f), Tone(paint, -0.08f));
        return fence.Add(rail.Move(0.08f, 0.85f, 1.1f), Tone(paint, -0.08f));
    });

    /// <summary>A low wall of rough stones, 2.6 units long.</summary>
    public static Prop Wall(int stone) => new($"wall-{stone:x}", 3, r =>
    {
        var wall = Piece();
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 3 - row; i++)
            {
                var block = Box(0.85f - row * 0.12f, 0.62f, 0.84f, 0.88f).Turn(default, r.Between(-3, 3), r.Between(-7, 7), 0);
                // The upper row is shifted by 0.43, half a stone, so its two stones cover the
                // joints of the three below. Stones are 0.62 high but rows rise by 0.55, which
                // beds the upper ones 0.07 deep and leaves no gap when they tilt.
                wall.Add(block.Move(0, row * 0.55f - 0.12f, i * 0.87f + row * 0.43f), Tone(stone, r.Between(-0.1f, 0.1f)));
            }
        return wall;
    });

    public static Prop Lamp(int post = CastIron, int glass = 0xffd35a) => new($"lamp-{post:x}-{glass:x}", 2, (r, light) =>
    {
        // Drawn once and used for the glass as well as the metal. They go into different
        // sculptures, so only the shared angle keeps the panes between shaft and hood.
        float lean = r.Between(-3, 3);
        var shaft = Forms.Lathe([new(0.42f, -0.3f), new(0.4f, 0.3f), new(0.15f, 0.55f), new(0.12f, 3.6f), new(0.34f, 3.8f)], 7);
        // The glass runs from 3.8, where the shaft ends, to 4.75, where the hood begins; change
        // these heights together.
        var panes = Forms.Lathe([new(0.28f, 3.8f), new(0.46f, 4.75f)], 6);
        var hood = Forms.Lathe([new(0.62f, 4.75f), new(0.3f, 5.05f), new(0, 5.35f)], 6);
        light.Add(panes.Turn(default, 0, 0, lean), glass);
        return Piece().Add((shaft + hood).Turn(default, 0, 0, lean), post);
    })
    { Glow = 6 };

    /// <summary>A paper lantern on a crooked pole.</summary>
    public static Prop Lantern(int paper, int pole = OldOak) => new($"lantern-{paper:x}-{pole:x}", 3, (r, light) =>
    {
        float high = r.Between(3.4f, 4.4f), side = r.Side();
        // Lies 0.35 below the top of the pole, so the crook rises to its full height and then
        // bends down to it. Shade and lids are placed from here and follow the random height and
        // side.
        var hook = V(side * 1.2f, high - 0.35f, 0);
        var crook = Bough([V(0, -0.4f, 0), V(0, high * 0.6f, 0), V(side * 0.3f, high, 0), hook], [0.2f, 0.15f, 0.12f, 0.09f], 6, 7);
        var lid = Pole(0.3f, 0.12f, 1, 8);
        // Heights are negative because the shade hangs from the hook. The two lids straddle its
        // open ends at -0.15 and -1.3 and cover the edges.
        var shade = Forms.Lathe([new(0.3f, -1.3f), new(0.58f, -0.95f), new(0.58f, -0.5f), new(0.3f, -0.15f)], 9).Move(hook.X, hook.Y, 0);

        light.Add(shade, Dye.Fade(Tone(paper, 0.45f), paper, hook - V(0, 1.1f, 0), hook));
        return Piece()
            .Add(crook, pole)
            .Add(lid.Move(hook.X, hook.Y - 0.2f, 0), Tone(pole, -0.1f))
            .Add(lid.Move(hook.X, hook.Y - 1.36f, 0), Tone(pole, -0.1f));
    })
    { Glow = 6 };

    public static Prop Mailbox(int paint = Paint.Tomato) => new($"mailbox-{paint:x}", 1, _ =>
    {
        var post = Box(0.24f, 1.5f, 0.24f).Move(0, -0.3f, 0);
        // The drum is centred on its own origin so that it stays centred when laid along z. Its
        // axis then lies at 1.5, the top of the box, and its radius is half the box's width: the
        // upper half forms the round roof and the lower half disappears in the box.
        var roof = Forms.Lathe([new(0.42f, -0.65f), new(0.42f, 0.65f)], 10).Turn(default, 90, 0, 0).Move(0, 1.5f, 0);
        var box = Box(0.84f, 0.4f, 1.3f).Move(0, 1.1f, 0);
        var flagstaff = Box(0.08f, 0.75f, 0.14f).Move(0.46f, 1.5f, -0.2f);
        var flag = Box(0.08f, 0.26f, 0.4f).Move(0.46f, 2.1f, -0.1f);
        // Reaches from -0.71 to -0.61 while the box ends at -0.65, so the letter sticks out of the
        // front, toward the viewer.
        var letter = Box(0.5f, 0.34f, 0.1f).Turn(default, 0, 0, 8).Move(0, 1.4f, -0.66f);
        return Piece()
            .Add(post, Pine)
            .Add(roof, paint)
            .Add(box, paint)
            .Add(flagstaff, Paint.Yellow)
            .Add(flag, Paint.Yellow)
            .Add(letter, Paint.Ivory);
    });

    /// <summary>A roll or a sheaf.</summary>
    public static Prop Hay(int straw = Paint.Straw) => new($"hay-{straw:x}", 2, r =>
    {
        var sunned = Upward(Tone(straw, -0.2f), Tone(straw, 0.1f), 2.4f);
        // Tossed for each variant on its own, so both variants may turn out to be of the same
        // kind.
        return r.Next(2) == 0 ? Roll() : Sheaf();

        Sculpture Roll()
        {
            // Turned on its side, the roll reaches 1.7 toward negative x, and moving it by half of
            // that centres it. Its axis is at 1.1 and its radius 1.2, so it presses 0.1 into the
            // ground.
            var roll = Forms.Lathe([new(1.12f, 0), new(1.2f, 0.1f), new(1.2f, 1.6f), new(1.12f, 1.7f)], 14).Turn(default, 0, 0, 90).Move(0.85f, 1.1f, 0);
            var hay = Piece().Add(roll, sunned);
            for (int i = 0; i < 2; i++)
            {
                float radius = 0.85f - i * 0.42f;
                // At 1.78 long it is 0.08 longer than the roll, so the rings stand out by 0.04 at
                // both ends and look like wound straw. The move is again half the length.
                var winding = Forms.Tube(radius, radius, 1.78f, 0.12f, 12).Turn(default, 0, 0, 90).Move(0.89f, 1.1f, 0);
                hay.Add(winding, Tone(straw, -0.24f));
            }
            return hay;
        }

        Sculpture Sheaf()
        {
            var sheaf = Forms.Lathe([new(0.95f, -0.1f), new(0.62f, 1.05f), new(0.66f, 1.25f), new(1.1f, 2.1f), new(0.5f, 2.2f)], 11);
            var band = Forms.Tube(0.72f, 0.74f, 0.3f, 0.14f, 11).Move(0, 1, 0);
            return Piece()
                .Add(sheaf, sunned)
                .Add(band, 0xc8584a);
        }
    });

    public static Prop Sheep(int wool = Paint.Ivory, int face = Paint.Ink) => new($"sheep-{wool:x}-{face:x}", 3, r =>
    {
        var body = Shapes.Ball(V(0, 0.95f, 0), V(0.85f, 0.62f, 0.6f));
        // Seven balls 0.9 radians apart go once round the body (6.3 against 6.28), every other one
        // 0.18 higher. The ring is longer in x than in z, like the body.
        var curls = Enumerable.Range(0, 7).Select(i => Shapes.Ball(V(MathF.Cos(i * 0.9f) * 0.62f, 1.05f + 0.18f * (i % 2), MathF.Sin(i * 0.9f) * 0.4f), 0.36f));
        var sheep = new Sculpture { Cell = 0.2f, Tolerance = 0.03f, ShadeReach = 0.7f };
        sheep.Add(Clay.Melt(0.08f, [body, .. curls]), Upward(Tone(wool, -0.15f), wool, 0.4f, 1.2f));

        bool grazes = r.Next(2) == 0;
        // Grazing changes only this height. Head, forelock, ears and eyes are all placed from it
        // and come down together.
        var at = V(0.98f, grazes ? 0.45f : 1.35f, -0.1f);
        var head = Shapes.Ball(at, V(0.3f, 0.36f, 0.27f));
        var forelock = Shapes.Ball(at + V(-0.1f, 0.28f, 0), V(0.27f, 0.2f, 0.27f));
        sheep.Add(head, face);
        sheep.Add(forelock, wool);

        foreach (int side in BothSides)
        {
            var ear = Forms.Dome(0.1f, 0.3f, 5).Turn(default, side * 100, 0, 0).Move(at.X - 0.08f, at.Y + 0.12f, at.Z + side * 0.24f);
            var eye = Forms.Dome(0.05f, 0.03f, 5).Turn(default, 0, 0, -90).Move(at.X + 0.26f, at.Y + 0.06f, at.Z + side * 0.12f);
            var leg = Box(0.17f, 0.7f, 0.17f);
            sheep.Add(ear, face);
            sheep.Add(eye, Paint.Blank);
            // The legs reach up to 0.62, inside the belly, so no gap shows where they join.
            foreach (int end in BothSides) sheep.Add(leg.Move(end * 0.42f, -0.08f, side * 0.26f), face);
        }
        return sheep;
    })
    { IsLookalike = true };

    public static Prop Scarecrow(int coat = 0x7a8fd0, int hat = Paint.DarkWood) => new($"scarecrow-{coat:x}-{hat:x}", 2, r =>
    {
        var stake = Box(0.2f, 2.6f, 0.2f).Move(0, -0.4f, 0);
        // The bar rises by 0.2 from left to right. Sleeves and hands follow it with their side *
        // 0.08, so change the slant in all three.
        var crossbar = Beam(V(-1.5f, 2.1f, 0), V(1.5f, 2.3f, 0), 0.16f, 0.16f);
        var smock = Forms.Lathe([new(0.75f, 0.8f), new(0.45f, 2.1f), new(0.24f, 2.4f)], 8).Stretch(1, 1, 0.6f);
        var figure = Piece()
            .Add(stake, Pine)
            .Add(crossbar, Pine)
            .Add(smock, Upward(Tone(coat, -0.2f), coat, 0.8f, 2.2f));

        foreach (int side in BothSides)
        {
            var sleeve = Beam(V(side * 0.3f, 2.15f, 0), V(side * 1.15f, 2.2f + side * 0.08f, 0), 0.42f, 0.36f);
            // The cone points up when made; a quarter turn by side sends its tip outward on either
            // arm. It reaches 1.6 and so hides the ends of the crossbar at 1.5.
            var hand = Cone(0.2f, 0.5f, 5).Turn(default, 0, 0, side * -90).Move(side * 1.1f, 2.2f + side * 0.08f, 0);
            var eye = Forms.Dome(0.07f, 0.05f, 5).Turn(default, -90, 0, 0).Move(side * 0.17f, 2.95f, -0.43f);
            figure.Add(sleeve, coat);
            figure.Add(hand, Paint.Straw);
            figure.Add(eye, Paint.Black);
        }

        var head = Shapes.Ball(V(0, 2.85f, 0), 0.46f);
        var slouchHat = Forms.Lathe([new(0.95f, 0), new(0.5f, 0.08f), new(0.34f, 0.75f), new(0, 0.8f)], 9).Turn(default, 0, 0, r.Between(-12, 12));
        figure.Add(head, Paint.Sand);
        return figure.Add(slouchHat.Move(0, 3.15f, 0), hat);
    })
    { IsLookalike = true };

    public static Prop Barrel(int wood = Pine, int hoop = Paint.Iron) => new($"barrel-{wood:x}-{hoop:x}", 2, r =>
    {
        // The last point goes back down by 0.06 inside the rim, which sets the lid a little deeper
        // than the staves.
        var staves = Forms.Lathe([new(0.52f, 0), new(0.68f, 0.7f), new(0.52f, 1.4f), new(0.44f, 1.34f)], 10);
        // The hoops mirror each other about the middle at 0.7. Their radii are swapped because the
        // barrel widens through the lower one and narrows through the upper one.
        var hoops = Forms.Tube(0.62f, 0.64f, 0.14f, 0.05f, 10).Move(0, 0.28f, 0) + Forms.Tube(0.64f, 0.62f, 0.14f, 0.05f, 10).Move(0, 0.98f, 0);

        var barrels = Piece();
        int count = r.Next(1, 4);
        for (int i = 0; i < count; i++)
        {
            // Every second barrel steps back by 0.9. Side by side at 1.25 they would cut into each
            // other, being 1.36 wide; the step makes the distance about 1.54.
            float x = i * 1.25f - 0.6f, z = i % 2 * 0.9f;
            barrels.Add(staves.Move(x, 0, z), Tone(wood, r.Between(-0.08f, 0.08f)));
            barrels.Add(hoops.Move(x, 0, z), hoop);
        }
        return barrels;
    });

    /// <summary>Two on the ground and one on top.</summary>
    public static Prop Crates(int wood = 0xc89a62) => new($"crates-{wood:x}", 3, r =>
    {
        var crates = Piece();
        for (int i = 0; i < 3; i++)
        {
            // The first two stand 0.675 to either side of the middle, and the third goes on top at
            // a fixed height, whatever sizes were drawn.
            float size = r.Between(0.9f, 1.25f), x = i == 2 ? 0 : (i - 0.5f) * 1.35f, y = i == 2 ? 1.05f : 0;
            var batten = Box(size + 0.1f, 0.16f, size + 0.1f);
            // Battens are joined to the crate before it is turned, so they keep to its edges. They
            // stand out by 0.05 all round.
            var crate = Box(size, size, size) + batten + batten.Move(0, size - 0.14f, 0);
            crates.Add(crate.Turn(default, 0, r.Between(-20, 20), 0).Move(x, y - 0.05f, 0), Tone(wood, r.Between(-0.12f, 0.08f)));
        }
        return crates;
    });

    public static Prop Bench(int wood = Pine) => new($"bench-{wood:x}", 1, _ =>
    {
        var seat = Box(2.4f, 0.16f, 0.7f).Move(0, 0.62f, 0);
        var back = Box(2.4f, 0.34f, 0.14f).Move(0, 1.05f, 0.38f);
        // The hind legs are taller because they also carry the back; the front ones end inside the
        // seat.
        Solid hindLeg = Box(0.2f, 1.35f, 0.2f), frontLeg = Box(0.2f, 0.65f, 0.2f);
        var legs = hindLeg.Move(-0.95f, 0, 0.32f) + hindLeg.Move(0.95f, 0, 0.32f) + frontLeg.Move(-0.95f, 0, -0.25f) + frontLeg.Move(0.95f, 0, -0.25f);
        return Piece()
            .Add(seat, wood)
            .Add(back, wood)
            .Add(legs, OldOak);
    });

    public static Prop Well(int stone = Paint.Stone, int roof = Paint.Brick) => new($"well-{stone:x}-{roof:x}", 1, _ =>
    {
        var shaft = Forms.Tube(1.15f, 1.1f, 1.15f, 0.3f, 11).Move(0, -0.2f, 0);
        var post = Box(0.2f, 2.6f, 0.2f);
        // Laid along x and centred by half its length of 2.1, so both ends finish inside the posts
        // at -1 and 1.
        var winch = Pole(0.12f, 2.1f, 1, 6).Turn(default, 0, 0, -90).Move(-1.05f, 2, 0);
        // A gable's ridge runs along z; the quarter turn lays it along x, over both posts. Its
        // depth of 2.2 then just covers their outer faces, and its width of 3.1 overhangs front
        // and back.
        var gable = Gable(3.1f, 1.1f, 2.2f).Turn(default, 0, 90, 0).Move(0, 2.5f, 0);
        var bucket = Forms.Lathe([new(0.22f, 0), new(0.3f, 0.45f)], 7).Move(0, 1.15f, 0);
        return Piece()
            .Add(shaft, Upward(Tone(stone, -0.2f), stone, 1))
            .Add(post.Move(-1, 0, 0) + post.Move(1, 0, 0) + winch, Pine)
            .Add(gable, Upward(Tone(roof, -0.15f), Tone(roof, 0.1f), 2.5f, 3.6f))
            .Add(bucket, OldOak);
    });

    public static Prop Cart(int wood = Pine) => new($"cart-{wood:x}", 1, _ =>
    {
        // A taper above 1 makes the bed wider at the top than at the bottom.
        var bed = Box(2.6f, 0.8f, 1.6f, 1.12f).Move(0, 0.75f, 0);
        var load = Forms.Dome(1, 0.7f, 9).Stretch(1.1f, 1, 0.7f).Move(0, 1.5f, 0);
        return Piece()
            .Add(bed, wood)
            .Add(Shaft(-0.4f) + Shaft(0.4f), OldOak)
            .Add(SpokedWheel(-1), OldOak)
            .Add(SpokedWheel(1), OldOak)
            .Add(load, Paint.Straw);

        static Solid Shaft(float z) => Beam(V(1.3f, 0.9f, z), V(3, 0.2f, z), 0.14f, 0.14f);

        static Solid SpokedWheel(int side)
        {
            var rim = Forms.Tube(0.78f, 0.78f, 0.18f, 0.16f, 12).Turn(default, 90, 0, 0).Move(-0.2f, 0.75f, side * 0.98f);
            // Two crossed bars give four spokes. Both are centred at 0.75, the height of the hub:
            // 0.05 plus half of 1.4, and 0.68 plus half of 0.14.
            var spokes = Box(0.14f, 1.4f, 0.1f).Move(-0.2f, 0.05f, side * 0.95f) + Box(1.4f, 0.14f, 0.1f).Move(-0.2f, 0.68f, side * 0.95f);
            return rim + spokes;
        }
    });

    /// <summary>Felled, with a lighter cut.</summary>
    public static Prop Stump(int bark = Paint.DarkWood) => new($"stump-{bark:x}", 3, r =>
    {
        float wide = r.Between(0.6f, 0.9f), high = r.Between(0.6f, 1.1f);
        var foot = Forms.Lathe([new(wide * 1.5f, -0.2f), new(wide * 1.05f, 0.25f), new(wide, high)], 9);
        var cut = Pole(wide * 0.86f, 0.06f, 1, 9).Move(0, high, 0);
        // Two turns in a row: the first lays the log down along z, the second swings it on the
        // level. It lies 0.06 deep in the ground.
        var log = Pole(0.42f, 2.8f, 1, 8).Turn(default, 90, 0, 0).Turn(default, 0, 30, 0).Move(1, 0.36f, -1.2f);
        var stump = Piece()
            .Add(foot, Tone(bark, -0.05f))
            .Add(cut, Paint.Sand);
        return r.Next(2) == 0 ? stump.Add(log, bark) : stump;
    });

    public static Prop Signal(int arm = Paint.Tomato) => new($"signal-{arm:x}", 2, (r, light) =>
    {
        const int go = 0x8af07a, stop = 0xff7a5a;
        var mast = Pole(0.16f, 5, 0.8f, 6).Move(0, -0.4f, 0);
        var blade = Box(1.9f, 0.4f, 0.12f).Turn(default, 0, 0, 24).Move(-0.9f, 4, -0.1f);
        var housing = Box(0.5f, 0.8f, 0.3f).Move(0.4f, 3.6f, 0);
        var lens = Forms.Dome(0.2f, 0.14f, 8).Turn(default, -90, 0, 0).Move(0.4f, 3.95f, -0.2f);

        // The only draw here: it picks the colour of the light, while the arm keeps its angle in
        // either case.
        light.Add(lens, r.Next(2) == 0 ? go : stop);
        return Piece()
            .Add(mast, Paint.Cream)
            .Add(blade, arm)
            .Add(housing, CastIron);
    })
    { Glow = 4 };

    /// <summary>With somebody in it who would like to leave.</summary>
    public static Prop Cage(int iron = 0x6a6280) => new($"cage-{iron:x}", 1, _ =>
    {
        const int bars = 10;
        const float radius = 2, height = 2.6f;
        var floor = Forms.Lathe([new(radius + .2f, 0), new(radius + .2f, .3f)], 14);
        var hoop = Forms.Tube(radius + .1f, radius + .1f, .2f, .2f, 14).Move(0, height - .5f, 0);
        var padlock = Shapes.Block(V(0, .9f, radius + .1f), V(.42f, .38f, .16f), .1f);
        var cage = Piece()
            .Add(floor, Pine)
            .Add(hoop, iron)
            .Add(padlock, Paint.Gold);

        // One bar with its spike, built once and set down ten times. It starts at 0.25, just
        // inside the floor, whose top is at 0.3.
        var bar = Pole(.09f, height, 1, 5) + Cone(.2f, .5f, 5).Move(0, height, 0);
        for (int i = 0; i < bars; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / bars);
            cage.Add(bar.Move(cos * radius, .25f, sin * radius), iron);
        }
        return cage;
    });

    /// <summary>The world's own instrument, with the sticks that somebody forgot.</summary>
    public static Prop Drum(int shell = Paint.Tomato, int rim = Paint.Gold) => new($"drum-{shell:x}-{rim:x}", 1, _ =>
    {
        // Everything is modelled upright, and Bend skews it at the end: a point at x 0 and height
        // 2 moves 0.28 to the right, and the right side sinks while the left one rises.
        var body = Pole(1.6f, 2, 1, 16).Move(0, 0.1f, 0);
        var skin = Forms.Lathe([new(1.45f, 2.1f), new(1.45f, 2.22f)], 16);
        var hoop = Forms.Tube(1.72f, 1.72f, 0.32f, 0.3f, 16);
        var drum = Piece()
            .Add(body, shell)
            .Add(skin, Paint.Cream)
            .Add(hoop + hoop.Move(0, 1.86f, 0), rim);

        const int laces = 8;
        static Vector3 Eyelet(float lace, float y) => OnCircle(lace * MathF.Tau / laces, 1.64f, y);
        for (int i = 0; i < laces; i++)
        {
            var peak = Eyelet(i + 0.5f, 1.9f);
            // Each lace climbs to a peak half a step on and comes down at the next eyelet. The
            // last one ends at eyelet 8, a full turn and so the place of eyelet 0, which closes
            // the zigzag.
            var lace = Beam(Eyelet(i, 0.3f), peak, 0.08f, 0.08f) + Beam(peak, Eyelet(i + 1, 0.3f), 0.08f, 0.08f);
            drum.Add(lace, Paint.Cream);
        }

        foreach (int side in BothSides)
        {
            // The ends differ in height by side, 2.47 against 2.37, so one stick lies over the
            // other where they cross.
            var stick = Beam(V(side * 1.3f, 2.3f, -0.3f), V(-side * 0.7f, 2.42f + side * 0.05f, 0.2f), 0.14f, 0.14f);
            var knob = Shapes.Ball(V(-side * 0.8f, 2.43f, 0.22f), 0.2f);
            drum.Add(stick, Pine);
            drum.Add(knob, Paint.Sand);
        }
        return drum;
    })
    { Bend = p => V(p.X + p.Y * 0.14f, p.Y - p.X * 0.05f, p.Z) };

    /// <summary>
    /// Makes a new sculpture for every call, because Add gathers the parts in the one it is called
    /// on; a shared one would mix props.
    /// </summary>
    private static Sculpture Piece() => new() { Cell = 0.22f, Tolerance = 0.03f, ShadeReach = 1, Shade = 0.8f };
}
