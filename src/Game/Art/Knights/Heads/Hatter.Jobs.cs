/*
 * Models the job headgear as solids and adds them to the shared head, with colours and a few
 * choices taken from design. Most helmets start from Bowl and Band with one common tilt, then gain
 * pieces mirrored by s over BothSides; the hats use sheets whose u runs round the head and whose v
 * runs from the inner edge to the outer. WingedHelm calls Plume and Tricorn calls SkullAndBones
 * for their front or top pieces. Crest settings matter in two places: they can leave out the plume
 * and they shorten the crystals. Joints are mostly hidden by overlap, so parts that meet have to
 * be moved together.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Heads;

/// <summary>The headgear of the twelve jobs.</summary>
internal sealed partial class Hatter
{
    private void WingedHelm()
    {
        Bowl(1.12f, .74f, design.Metal, -7);
        Band(1.12f, .15f, 1.13f, design.Trim, -7);
        head.Add(Ridge(-58, 118, 1.83f, .07f, .10f), design.Trim);
        // The plume is left out when the crest is a tower or the second crest is a crown; either
        // one is enough.
        if (design.Crest != Crest.Tower && design.SecondCrest != Crest.Crown) Plume(V(0, 1.92f, .10f), design.Accent);
        Gem(V(0, 1.30f, 1.02f), .12f, design.Accent);

        foreach (int s in BothSides)
        {
            for (int i = 0; i < 3; i++)
            {
                var root = V(1.06f * s, 1.20f + i * .03f, .02f);
                var bend = V((1.30f + i * .05f) * s, 1.50f + i * .02f, -.10f - i * .08f);
                // The tips step down, in and back: the first feather ends at height 2.16, the
                // third at 1.64 and .44 further behind, so the wing opens like a fan.
                var tip = V((1.46f - i * .02f) * s, 2.16f - i * .26f, -.38f - i * .22f);
                var feather = Forms.Strand([root, bend, tip], [.11f, .20f, 0], .4f, V(0, 1.3f, 0), steps: 7, crease: .2f);
                head.Add(feather, Dye.Fade(Paint.Blank, Paint.Snow, V(0, 1.7f, 0), V(0, 1.2f, 0)));
            }
            // The rivet covers heights 1.08 to 1.36, which hides the feather roots between 1.20
            // and 1.26. Keep it over them if the roots move.
            var rivet = Ball(V(1.08f * s, 1.22f, 0), V(.07f, .14f, .14f));
            head.Add(rivet, design.Trim, cell: .035f);
        }
    }

    /// <summary>
    /// Offsets are measured from root, so the whole plume follows that point. Three feathers leave
    /// the same socket, rise, and fall behind the head.
    /// </summary>
    private void Plume(Vector3 root, int colour)
    {
        var socket = Forms.Lathe([new(.13f, -.10f), new(.09f, .06f), new(.12f, .14f)], 10).Move(root);
        head.Add(socket, design.Trim);
        for (int i = -1; i <= 1; i++)
        {
            // The outer feathers sit .16 lower and spread as they fall. For i of 1 the strand is
            // .17 aside at its top and .34 aside at its end, so the three start as one and
            // separate behind.
            float side = i * .17f, low = i == 0 ? 0 : .16f;
            Vector3[] feather =
            [
                root + V(0, .02f, .04f), root + V(side, .44f - low, .10f), root + V(side * 1.5f, .72f - low, -.50f),
                root + V(side * 1.9f, .30f - low, -1.12f), root + V(side * 2.0f, -.42f - low, -1.36f),
            ];
            Strand(feather, [.07f, .13f, .22f, .22f, 0], .95f, i == 0 ? colour : Dye.Mix(colour, 0x50101a, .18f), trails: true);
        }
    }

    private void HornedBand()
    {
        Band(1.02f, .22f, 1.10f, design.Cloth, -6);
        for (int i = -2; i <= 2; i++)
        {
            // Five studs, 24 degrees apart, run from -48 to 48 across the front. Standing them
            // along the line from the skull's centre makes them face outwards.
            var at = Skull.At(i * 24, 27, .25f);
            var stud = Forms.Lathe([new(.085f, -.03f), new(.07f, .04f), new(0, .07f)], 8).Stand(at, at - Skull.Centre);
            head.Add(stud, design.Trim);
        }

        foreach (int s in BothSides)
        {
            // The horn's root at .90 is inside the band's 1.10, so no open end can be seen.
            var horn = Forms.Strand([V(.90f * s, 1.16f, .02f), V(1.34f * s, 1.22f, .06f), V(1.64f * s, 1.58f, .10f), V(1.50f * s, 2.08f, .16f)],
                [.23f, .22f, .15f, 0], .95f, V(0, 3, 0), 8, 9);
            // The collar sits on the horn's own line: at X 1 the horn is about 1.17 high and
            // climbs .14 for every 1 outwards, which is the direction given here.
            var socket = Forms.Tube(.25f, .25f, .10f, .06f, 12).Stand(V(s, 1.17f, .02f), V(s, .14f, 0));
            head.Add(horn, Upward(0x8a6a4a, Paint.Cream, 1.1f, 1.7f));
            head.Add(socket, design.Trim);
        }
    }

    private void DragonHelm()
    {
        var raisedVisor = Forms.Sheet(16, 3, .07f, (u, v) =>
        {
            // Squaring gathers the beak at the middle, and multiplying by v limits it to the lower
            // edge. At the centre the visor goes from a radius of .88 above to 1.30 below; at its
            // ends the lower edge is only 1.04 out.
            float x = u * 2 - 1, turn = x * -66 * MathF.PI / 180, beak = MathF.Pow(1 - MathF.Abs(x), 2) * v;
            float r = 1.04f - .16f * (1 - v) + .26f * beak;
            return V(MathF.Sin(turn) * r, 1.76f - .34f * v - .08f * beak - x * x * .06f, MathF.Cos(turn) * r * .97f);
        });
        Bowl(1.10f, .76f, design.Metal, -5);
        Band(1.10f, .12f, 1.09f, design.Trim, -5);
        head.Add(raisedVisor, Lighter(design.Metal, .25f));

        foreach (int s in BothSides)
        {
            Gem(V(.36f * s, 1.56f, 1.05f), .10f, design.Trim);
            for (int i = 0; i < 3; i++)
            {
                var root = V((1.04f + i * .05f) * s, 1.28f - i * .05f, .12f);
                var bend = V((1.22f + i * .07f) * s, 1.60f - i * .20f, -.34f);
                // The fins fan downwards, with tips at heights 2.04, 1.60 and 1.16, and the middle
                // one takes the trim colour to part them.
                var tip = V((1.26f + i * .08f) * s, 2.04f - i * .44f, -1.02f + i * .10f);
                var fin = Forms.Strand([root, bend, tip], [.10f, .17f, 0], .28f, V(0, 1.2f, 0), steps: 6, crease: .2f);
                head.Add(fin, i == 1 ? design.Trim : design.Cloth);
            }
        }

        // The socket leans back by the same slope as its direction. Its mouth ends near (0, 1.99,
        // -.19), and the tail starts just inside it at (0, 1.96, -.18).
        var socket = Forms.Lathe([new(.16f, 0), new(.12f, .12f), new(.15f, .20f)], 10).Stand(V(0, 1.80f, -.12f), V(0, 1, -.35f));
        Vector3[] horsetail = [V(0, 1.96f, -.18f), V(0, 2.36f, -.52f), V(0, 1.98f, -1.18f), V(0, 1.05f, -1.44f), V(0, .10f, -1.34f)];
        head.Add(socket, design.Trim);
        Strand(horsetail, [.12f, .26f, .30f, .25f, 0], .65f, design.Accent, trails: true);
        foreach (int s in BothSides)
        {
            // Two thinner strands start beside the main tail and drift outwards to about .3, which
            // makes the tail fuller when seen from behind.
            Vector3[] wisp = [V(.06f * s, 1.96f, -.20f), V(.22f * s, 2.22f, -.58f), V(.32f * s, 1.80f, -1.10f), V(.30f * s, 1.10f, -1.28f)];
            Strand(wisp, [.10f, .19f, .19f, 0], .65f, design.Accent, trails: true);
        }
    }

    private void WizardHat()
    {
        Vector3 OnBrim(float u, float v)
        {
            // The dip is 0 at v of 0, so the brim meets the ribbon at an even height of 1.28.
            // Further out the square of v brings in two waves round the rim, and the .6 shifts
            // them so the brim is not the same left and right. Both are used again for the braid.
            float turn = -u * MathF.Tau, r = .86f + v * .82f, dip = .20f * v * v * MathF.Cos(turn * 2 + .6f) - .05f * v;
            return V(MathF.Sin(turn) * r, 1.28f + dip, MathF.Cos(turn) * r * .96f - .04f);
        }
        var cloth = Shaded(design.Cloth, 0x1a0a3a, .35f, 1.1f, 2.2f);
        var brim = Forms.Sheet(30, 4, .06f, OnBrim);
        // The braid samples the brim's own surface from v of .93 to 1.01, so it follows the waves
        // without further numbers.
        var braid = Forms.Sheet(30, 1, .10f, (u, v) => OnBrim(u, .93f + v * .08f));
        head.Add(brim, cloth);
        head.Add(braid, design.Trim);

        // The path bends to positive X and drops at the end while the width goes from 1.0 to 0, so
        // the tip looks folded over. The pompom's place is set by hand near the last point.
        var foldedCone = Forms.Strand(
            [V(0, 1.20f, -.04f), V(0, 1.62f, -.08f), V(.05f, 2.08f, -.16f), V(.26f, 2.48f, -.30f), V(.66f, 2.62f, -.42f), V(.92f, 2.34f, -.46f)],
            [1.0f, .84f, .60f, .38f, .19f, 0], .96f, V(0, 1.6f, 9), 16, 14);
        var ribbon = Forms.Tube(1.02f, .98f, .20f, .10f, 20, .97f).Move(0, 1.28f, -.05f);
        var buckle = Forms.Loft(Forms.Star(5, .24f, .11f), (0, .10f), (1, .02f), (1, -.06f)).Turn(default, -12, 0, 0).Move(0, 1.44f, .98f);
        var pompom = Ball(V(.94f, 2.28f, -.46f), .11f);
        head.Add(foldedCone, cloth);
        head.Add(ribbon, design.Trim);
        head.Add(buckle, design.Accent);
        head.Add(pompom, design.Trim);

        (Vector3 At, float Size)[] stars =
            [(V(.52f, 1.78f, .55f), .13f), (V(-.50f, 1.90f, .42f), .10f), (V(.30f, 1.86f, -.80f), .15f), (V(-.46f, 1.70f, -.72f), .11f)];
        foreach (var (at, size) in stars)
        {
            var outward = Vector3.Normalize(at with { Y = .25f });
            // Only X and Z count here; the height set above has no effect on this angle. Atan2 is
            // given X first because yaw 0 points along positive Z. The star at (.52, 1.78, .55) is
            // turned by about 43 degrees.
            float yaw = MathF.Atan2(outward.X, outward.Z) / Maths.Degrees;
            // The loft reaches .12 behind the star and only .05 in front, so its back sinks into
            // the slanting cone and no gap shows.
            var star = Forms.Loft(Forms.Star(5, size, size * .45f), (0, .05f), (1, .01f), (1, -.12f)).Turn(default, 0, yaw, 0).Move(at);
            head.Add(star, design.Trim);
        }
    }

    private void GoggleCap()
    {
        const int tar = 0x2a1420;
        var seam = Ridge(-60, 120, 1.81f, .05f, .06f);
        Bowl(1.08f, .74f, design.Cloth, -6);
        head.Add(seam, Dye.Mix(design.Cloth, tar, .35f));
        Band(1.06f, .13f, 1.09f, Lighter(design.Accent, .1f), -6);

        foreach (int s in BothSides)
        {
            var at = V(.31f * s, 1.40f, .93f);
            var way = Vector3.Normalize(V(.24f * s, .42f, 1));
            var rim = Forms.Lathe([new(.27f, -.10f), new(.30f, .02f), new(.27f, .10f), new(.20f, .10f), new(.20f, .03f)], 14).Stand(at, way);
            // At .215 the lens is a little wider than the rim's opening of .20, so its edge is
            // hidden in the rim. The shift goes along way, so it stays centred when the goggles
            // are tilted.
            var lens = Forms.Dome(.215f, .07f, 12).Stand(at + way * .05f, way);
            head.Add(rim, design.Trim);
            head.Add(lens, Dye.Fade(0x2fb8c8, 0xc8fbff, at - V(.1f, .18f, 0), at + V(.1f, .18f, 0)));
        }
        var strap = Forms.Tube(1.075f, 1.04f, .12f, .05f, 22, .96f).Turn(V(0, .1f, 0), -6, 0, 0).Move(0, 1.33f, -.02f);
        var bridge = Block(V(0, 1.42f, 1.02f), V(.08f, .045f, .05f), .03f);
        head.Add(strap, Dye.Mix(design.Cloth, tar, .45f));
        head.Add(bridge, design.Trim, cell: .03f);
    }

    private void Kabuto()
    {
        Bowl(1.12f, .74f, design.Cloth, -5);
        for (int i = -3; i <= 3; i++)
        {
            // One ridge is turned about the upright axis in steps of 25 degrees, from -75 to 75,
            // to make seven ribs.
            var rib = Ridge(-50, 90, 1.82f, .035f, .05f).Turn(V(0, 1.1f, 0), 0, i * 25, 0);
            head.Add(rib, Dye.Mix(design.Cloth, design.Trim, .55f));
        }
        var knob = Forms.Lathe([new(.16f, 0), new(.12f, .08f), new(0, .14f)], 10).Move(0, 1.84f, -.06f);
        Band(1.10f, .13f, 1.09f, design.Trim, -5);
        head.Add(knob, design.Trim);

        for (int tier = 0; tier < 3; tier++)
        {
            // A lower tier is .11 wider and .21 further down. The plates are .24 tall, so a tier
            // overlaps the next by .03.
            float r = 1.10f + tier * .11f, y = 1.12f - tier * .21f;
            var neckGuard = Forms.Sheet(18, 1, .05f, (u, v) =>
            {
                // The plate runs from 58 to 302 degrees, centred on the back, and leaves 116
                // degrees open for the face.
                float yaw = (58 + 244 * u) * MathF.PI / 180, wide = r + v * .15f;
                return V(MathF.Sin(yaw) * wide, y - v * .24f, MathF.Cos(yaw) * wide * .95f);
            });
            var edging = Forms.Sheet(18, 1, .08f, (u, v) =>
            {
                // The edging starts one degree earlier and ends one degree later than the plate,
                // so it covers the corners. Its radius matches the plate's flare near the lower
                // edge; change the two together.
                float yaw = (57 + 246 * u) * MathF.PI / 180, wide = r + .12f + v * .04f;
                return V(MathF.Sin(yaw) * wide, y - .20f - v * .05f, MathF.Cos(yaw) * wide * .95f);
            });
            head.Add(neckGuard, tier == 1 ? design.Accent : design.Cloth);
            head.Add(edging, design.Trim);
        }

        foreach (int s in BothSides)
        {
            // Both horns of the crescent begin at one point in the middle of the brow, and the gem
            // placed in front of it hides the joint.
            var crescent = Forms.Strand([V(0, 1.42f, 1.10f), V(.40f * s, 1.60f, 1.10f), V(.72f * s, 2.02f, 1.02f), V(.70f * s, 2.58f, .92f)],
                [.15f, .15f, .12f, 0], .35f, V(0, 1.8f, -9), 6, 10);
            head.Add(crescent, design.Trim);
        }
        Gem(V(0, 1.42f, 1.16f), .14f, design.Accent);
    }

    private void CrystalCrown()
    {
        Band(1.20f, .13f, 1.06f, design.Metal, -12);
        for (int i = -3; i <= 3; i++)
        {
            // Seven crystals, 25 degrees apart, stand a little lower towards the sides: pitch 38
            // in the middle and 32 at the ends.
            var root = Skull.At(i * 25, 38 - MathF.Abs(i) * 2, .16f);
            var up = Vector3.Normalize(V(root.X * .45f, 1, (root.Z - .3f) * .28f));
            // Under a crest the crystals stay low.
            float tall = (.98f - MathF.Abs(i) * .19f) * (design.Crest == Crest.None ? 1 : .55f), wide = .17f - MathF.Abs(i) * .016f;
            // The foot goes .12 below root, so the crystal grows out of the band. Without a crest
            // the heights are .98, .79, .60 and .41 from the middle outwards; with one they are
            // .55 of that.
            var crystal = Forms.Lathe([new(0, -.12f), new(wide, tall * .35f), new(wide * .8f, tall * .6f), new(0, tall)], 6, crease: .97f).Stand(root, up);
            // The colour fades along the crystal's own length, from root to tip, so short and tall
            // ones both reach the light end.
            head.Add(crystal, Dye.Fade(design.Accent, Lighter(design.Accent, .8f), root, root + up * tall));
        }
        Gem(V(0, 1.30f, 1.02f), .13f, design.Trim);

        foreach (int s in BothSides)
        {
            Vector3[] ribbon = [V(.66f * s, 1.30f, -.72f), V(.86f * s, .80f, -1.02f), V(.80f * s, .15f, -1.10f), V(1.02f * s, -.45f, -1.16f)];
            Strand(ribbon, [.07f, .13f, .15f, .16f], .2f, design.Cloth, trails: true);
        }
    }

    private void FeatherHat()
    {
        var crown = Forms.Dome(1.05f, .72f, 20, .98f).Turn(default, -8, 0, 0).Move(0, 1.16f, -.04f);
        var brim = Forms.Sheet(30, 3, .06f, (u, v) =>
        {
            // Turned up behind, and running to a long point in front.
            float turn = -u * MathF.Tau, front = MathF.Max(0, MathF.Cos(turn)), back = MathF.Max(0, -MathF.Cos(turn));
            // The fifth power makes the point narrow: the brim reaches 1.82 straight ahead, about
            // 1.28 at 45 degrees and 1.16 behind. It rises by .39 at the back, .27 at the sides
            // and .03 in front.
            float r = 1.0f + v * (.16f + .66f * MathF.Pow(front, 5)), rise = .05f + back * .34f + MathF.Abs(MathF.Sin(turn)) * .22f - front * .02f;
            return V(MathF.Sin(turn) * r, 1.17f + v * rise, MathF.Cos(turn) * r * .98f - .04f);
        });
        head.Add(crown, Shaded(design.Cloth, 0x10302a, .3f, 1.1f, 1.8f));
        head.Add(brim, design.Accent);
        Band(1.27f, .12f, 1.05f, design.Trim, -8);

        var feather = Forms.Strand([V(.92f, 1.32f, .16f), V(1.20f, 1.86f, -.16f), V(1.22f, 2.30f, -.82f), V(1.0f, 2.12f, -1.66f)],
            [.06f, .22f, .27f, 0], .3f, V(-6, 1.4f, 0), 6, 10);
        head.Add(feather, Dye.Fade(Paint.Red, BrightGold, V(0, 0, -.3f), V(0, 0, -1.4f)));
        Gem(V(.98f, 1.32f, .18f), .10f, design.Trim);
    }

    private void Tricorn()
    {
        Vector3 OnBrim(float u, float v)
        {
            // Three sides folded up, one of them in front, and three corners standing out.
            float turn = -u * MathF.Tau, corner = MathF.Pow(MathF.Abs(MathF.Sin(turn * 1.5f)), 2.2f);
            // The corners fall at 60, 180 and 300 degrees, where the edge is 1.76 out and 1.36
            // high. Between them it is folded to 1.14 out and 1.86 high. With 36 columns a corner
            // lands exactly on a column; a count that does not divide by 6 would blunt some of
            // them.
            float r = 1.0f + v * (.14f + .62f * corner);
            return V(MathF.Sin(turn) * r, 1.24f + v * (.62f - .50f * corner), MathF.Cos(turn) * r - .04f);
        }
        var cloth = Shaded(design.Cloth, 0x100818, .3f, 1.1f, 1.9f);
        var crown = Forms.Dome(1.02f, .66f, 18).Move(0, 1.24f, -.04f);
        var brim = Forms.Sheet(36, 3, .06f, OnBrim);
        // Uses the brim's surface again from v of .90 to 1.01, so the braid climbs and falls with
        // the folds.
        var braid = Forms.Sheet(36, 1, .10f, (u, v) => OnBrim(u, .90f + v * .11f));
        Band(1.00f, .22f, 1.07f, design.Accent, -4);
        head.Add(crown, cloth);
        head.Add(brim, cloth);
        head.Add(braid, design.Trim);
        SkullAndBones();

        var feather = Forms.Strand([V(-.86f, 1.50f, .20f), V(-1.12f, 2.02f, -.14f), V(-1.04f, 2.36f, -.68f), V(-.78f, 2.16f, -1.22f)],
            [.05f, .17f, .19f, 0], .3f, V(6, 1.4f, 0), 6, 9);
        head.Add(feather, Dye.Fade(design.Accent, Paint.Orange, V(0, 0, -.2f), V(0, 0, -1.2f)));
        foreach (int s in BothSides)
        {
            Vector3[] bandEnd = [V(-.62f + s * .06f, .96f, -.86f), V(-.74f + s * .10f, .60f, -1.06f), V(-.70f + s * .20f, .24f, -1.12f)];
            Strand(bandEnd, [.07f, .12f, .02f], .3f, design.Accent, trails: true);
        }
    }

    /// <summary>
    /// Sits on the front fold of the tricorn's brim: at height 1.64 the fold is about 1.05 forward,
    /// and the badge is centred at 1.10. A new brim shape needs a new depth here.
    /// </summary>
    private void SkullAndBones()
    {
        var at = V(0, 1.64f, 1.10f);
        // The socket's centre lies just in front of the brow, which is .09 deep, so the ball bites
        // a hollow into the face and does not go through.
        Clay Socket(int s) => Ball(at + V(.075f * s, -.02f, .10f), .062f);
        var brow = Ball(at, V(.20f, .18f, .09f));
        var jaw = Block(at + V(0, -.17f, 0), V(.105f, .09f, .06f), .04f);
        // Brow and jaw are melted into one shape before the sockets are cut, so the cuts go into
        // the finished surface.
        head.Add(Clay.Melt(.04f, brow, jaw).Cut(Socket(1)).Cut(Socket(-1)), Paint.Ivory, cell: .022f);
        foreach (int s in BothSides)
        {
            // For s of 1 the bone falls from left to right, and for -1 the other way, so the two
            // cross at height 1.46 behind the jaw.
            var bone = Limb(V(.27f * s, 1.36f, 1.10f), V(-.27f * s, 1.56f, 1.08f), .035f, .035f);
            head.Add(bone, Paint.Ivory, cell: .025f);
        }
    }

    private void NinjaBand()
    {
        var browPlate = Forms.Sheet(6, 1, .07f, (u, v) =>
        {
            // The plate covers 31 degrees to either side of the front, and its radius of 1.12
            // keeps it outside the band's 1.07.
            float yaw = (u - .5f) * -62 * MathF.PI / 180, r = 1.12f - v * .01f;
            return V(MathF.Sin(yaw) * r, 1.33f - v * .27f, MathF.Cos(yaw) * r * .96f);
        });
        var star = Forms.Loft(Forms.Star(4, .12f, .045f), (0, .05f), (1, .01f), (1, -.05f)).Move(0, 1.20f, 1.12f);
        Band(1.02f, .20f, 1.07f, design.Cloth, -8);
        head.Add(browPlate, design.Metal);
        head.Add(star, design.Accent);

        foreach (int s in BothSides)
        {
            var knot = Ball(V(.06f * s, 1.02f, -1.04f), V(.11f, .09f, .08f));
            // The last height depends on s, .74 on one side and .50 on the other, so the two ends
            // do not hang as a mirror image.
            Vector3[] bandEnd = [V(.05f * s, 1.02f, -1.06f), V(.34f * s, 1.06f, -1.42f), V(.50f * s, .74f, -1.78f), V(.92f * s, .62f + .12f * s, -2.06f)];
            head.Add(knot, design.Accent, cell: .035f);
            Strand(bandEnd, [.06f, .13f, .15f, .03f], .18f, design.Accent, trails: true);
        }
    }

    private void CatHood()
    {
        var cloth = Shaded(design.Cloth, 0x10081c, .3f, .1f, 1.5f);
        PodHood(cloth);
        foreach (int s in BothSides)
        {
            var root = V(.62f * s, 1.52f, -.02f);
            var up = Vector3.Normalize(V(.42f * s, 1, .02f));
            var ear = Forms.Lathe([new(.34f, -.14f), new(.30f, .10f), new(.16f, .40f), new(0, .62f)], 10, depth: .55f);
            // Narrower and shorter than the outer ear, .48 against .62. The shift of .10 forward
            // makes it show in front while the outer ear still frames it. Both stand along the
            // same up, so they lean together.
            var innerEar = Forms.Lathe([new(.22f, -.10f), new(.19f, .10f), new(.09f, .34f), new(0, .48f)], 8, depth: .5f);
            head.Add(ear.Stand(root, up), cloth);
            head.Add(innerEar.Stand(root + V(0, .01f, .10f), up), design.Accent);
        }
    }

    private void Beret()
    {
        // Crown and band share the tilt of -8 and -13, which drops the beret to positive X. The
        // button does not go through that turn, so its place near the top has to be set again if
        // the tilt changes.
        var crown = Forms.Lathe([new(.86f, 0), new(1.16f, .12f), new(1.22f, .26f), new(1.02f, .42f), new(.55f, .52f), new(0, .55f)], 20)
            .Turn(default, -8, 0, -13).Move(.06f, 1.34f, -.06f);
        var band = Forms.Tube(.92f, .94f, .11f, .06f, 20).Turn(default, -8, 0, -13).Move(.04f, 1.29f, -.05f);
        var button = Ball(V(.14f, 1.92f, -.14f), .085f);
        head.Add(crown, Shaded(design.Cloth, 0x5a1040, .25f, 1.3f, 1.8f));
        head.Add(band, design.Trim);
        head.Add(button, design.Trim, cell: .035f);

        var feather = Forms.Strand([V(-.84f, 1.62f, .36f), V(-1.20f, 1.98f, .16f), V(-1.36f, 2.26f, -.34f), V(-1.16f, 2.30f, -.98f)],
            [.05f, .20f, .23f, 0], .3f, V(6, 1.2f, 0), 6, 9);
        // The fade runs along Z, because the feather sweeps from the front at .36 to -.98 behind.
        head.Add(feather, Dye.Fade(Paint.Blank, design.Accent, V(0, 0, .1f), V(0, 0, -.9f)));
        Gem(V(-.84f, 1.60f, .42f), .12f, design.Accent);
    }
}
