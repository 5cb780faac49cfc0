/*
 * Models the novelty hats as solids in head space, where Y is up, positive Z is the face side and
 * X runs to the two sides. A hat method takes nothing and returns nothing: it works out shapes
 * from fixed numbers, colours them mostly from design and leaves them in the shared head, directly
 * or through helpers such as Strand, Band and FrontBadge, so both fields must be set first.
 * Saucepan hands over to PottedFlower when the emblem is a flower. Toadstool, Acorn and Eggshell
 * share OnDome to spread small pieces over a rounded top.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Heads;

/// <summary>Things from garden and kitchen that were never meant to be hats.</summary>
internal sealed partial class Hatter
{
    private void Beehive()
    {
        const int dark = 0x3a2430, gauze = 0xe8f6ff;
        for (int i = 0; i < 5; i++)
        {
            // The cosine narrows the coils into a rounded top: the radius goes from 1.10 at the
            // foot to about .40 on the fifth coil. The coils rise by .25 but are .32 tall, so
            // neighbours overlap by .07 and leave no gap.
            float r = 1.10f * MathF.Cos(i * .30f);
            var coil = Forms.Lathe([new(0, -.16f), new(r * .86f, -.15f), new(r, 0), new(r * .86f, .15f), new(0, .16f)], 20, crease: .3f)
                .Move(0, 1.30f + i * .25f, -.04f);
            head.Add(coil, i % 2 == 0 ? design.Cloth : Dye.Mix(design.Cloth, 0x9a5a1a, .3f));
        }
        var door = Ball(V(0, 1.62f, 1.0f), V(.19f, .21f, .10f));
        head.Add(door, dark, cell: .04f);

        Bee(V(.72f, 2.14f, .74f));
        Bee(V(-.95f, 1.70f, .62f));
        Coronet(V(0, 2.52f, -.04f));

        // Offsets are relative to the given centre, so a bee can be shifted by that point alone.
        // The body is longest along X, which is why the stripe is turned 90 degrees to ring that
        // axis and the wings go out in Z.
        void Bee(Vector3 at)
        {
            var body = Ball(at, V(.15f, .12f, .12f));
            var stripe = Forms.Tube(.13f, .13f, .05f, .03f, 10).Turn(default, 0, 0, 90).Move(at + V(.03f, 0, 0));
            head.Add(body, Paint.Gold, cell: .035f);
            head.Add(stripe, dark);
            foreach (int s in BothSides)
            {
                var wing = Ball(at + V(0, .14f, .07f * s), V(.05f, .10f, .07f));
                head.Add(wing, gauze, cell: .035f);
            }
        }
    }

    private void Toadstool()
    {
        // Points are radius and height. The line starts under the brim at .70, runs out to 1.50
        // and ends on the axis, which closes the top.
        Vector2[] profile = [new(.70f, .02f), new(1.36f, 0), new(1.50f, .14f), new(1.40f, .44f), new(1.05f, .80f), new(.55f, 1.0f), new(0, 1.06f)];
        var cap = Forms.Lathe(profile, 24, crease: .3f).Turn(default, -6, 0, 0).Move(0, 1.10f, -.05f);
        head.Add(cap, Felt);

        (int Yaw, int Pitch, float Size)[] spots =
        [
            (10, 32, .24f), (-42, 20, .20f), (66, 24, .22f), (130, 34, .24f), (190, 18, .20f),
            (235, 38, .22f), (300, 52, .16f), (60, 66, .22f), (-100, 22, .18f),
        ];
        foreach (var (yaw, pitch, size) in spots)
        {
            // The spots lie on an ellipsoid with its own numbers, kept close to the cap, so a new
            // profile needs new radii here. Yaw 10 and pitch 32 give about (.22, 1.74, 1.17), near
            // the middle of the front.
            var at = OnDome(V(0, 1.22f, -.05f), V(1.48f, .98f, 1.46f), yaw * MathF.PI / 180, pitch * MathF.PI / 180);
            // The direction runs from a point .75 up the axis through the spot, so the spot faces
            // outwards. Scaling by 1.015 lifts it slightly off the ellipsoid.
            head.Add(Forms.Dome(size, .07f, 10).Stand(at * 1.015f, at - V(0, .75f, 0)), design.Trim);
        }

        var frill = Forms.Tube(.98f, 1.04f, .16f, .06f, 18).Move(0, 1.04f, -.04f);
        head.Add(frill, Dye.Mix(design.Trim, 0xc8a080, .3f));
    }

    private void Pumpkin()
    {
        const int carved = 0x3a1a20;
        for (int i = 0; i < 10; i++)
        {
            // The half step puts ribs at 18 degrees, 54 and so on, so a groove faces the front.
            // Centres stand .56 from the middle and the ribs reach .58, just past the axis, so no
            // hole is left there.
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 10);
            var rib = Ball(V(sin * .56f, 1.50f, cos * .56f - .05f), V(.58f, .56f, .58f)).Below(V(0, 1.16f, 0), V(0, -1, 0), .02f);
            head.Add(rib, Shaded(design.Cloth, 0x8a2a10, .4f, 1.1f, 1.8f), cell: .06f);
        }
        Vector3[] stalk = [V(0, 1.92f, -.05f), V(.04f, 2.18f, -.08f), V(.22f, 2.36f, -.12f)];
        Strand(stalk, [.15f, .10f, .12f], 1, design.Trim);

        var eye = Forms.Loft([new(0, .15f), new(.15f, -.09f), new(-.15f, -.09f)], (1, .04f), (1, -.06f)).Turn(default, -18, 0, 0);
        var grin = Forms.Loft(
            [new(-.38f, .09f), new(-.13f, .02f), new(0, .07f), new(.13f, .02f), new(.38f, .09f), new(.20f, -.10f), new(0, -.14f), new(-.20f, -.10f)],
            (1, .04f), (1, -.06f)).Turn(default, -4, 0, 0);
        // One shape serves both eyes, so the second placing has to start from the unmoved shape.
        foreach (int s in BothSides) head.Add(eye.Move(.30f * s, 1.62f, 1.06f), carved);
        head.Add(grin.Move(0, 1.36f, 1.10f), carved);
    }

    private void Acorn()
    {
        var middle = V(0, 1.20f, -.04f);
        var cup = Forms.Dome(1.12f, .66f, 20).Move(middle);
        head.Add(cup, Felt);
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 12; i++)
            {
                // Odd rows shift by half a scale, 15 degrees, to cover the joints of the row
                // below. Rows climb at 8, 27, 46 and 65 degrees, and the scales shrink from .24 to
                // .135 because twelve must fit a smaller and smaller ring.
                float turn = (i + row % 2 * .5f) * MathF.Tau / 12, rise = (8 + row * 19) * MathF.PI / 180;
                var at = OnDome(middle, V(1.10f, .66f, 1.10f), turn, rise);
                // The direction starts from height .8, below the cup's centre at 1.20, which tips
                // the scales upwards as well as outwards.
                var scale = Forms.Dome(.24f - row * .035f, .07f, 6).Stand(at - V(0, .01f, 0), at - V(0, .8f, 0));
                head.Add(scale, row % 2 == 0 ? design.Cloth : Dye.Mix(design.Cloth, Paint.Apricot, .22f));
            }

        Vector3[] stalk = [V(0, 1.82f, -.04f), V(.03f, 2.04f, -.06f), V(.16f, 2.20f, -.10f)];
        Vector3[] leaf = [V(.06f, 1.92f, -.04f), V(.42f, 2.14f, .06f), V(.80f, 1.98f, .16f)];
        Strand(stalk, [.10f, .07f, .08f], 1, Dye.Mix(design.Cloth, 0x3a2018, .4f));
        Strand(leaf, [.03f, .20f, 0], .25f, design.Trim);
    }

    private void Petals()
    {
        for (int i = 0; i < 16; i++)
        {
            // The half step keeps the value between 1/32 and 31/32, so no petal lands on either
            // end of the range.
            float around = (i + .5f) / 16;
            Vector3 root = Pod(around, 74, 0), bend = Pod(around, 78, .34f), tip = Pod(around, 84, .66f);
            // Roots lower than .55 get no petal, so sixteen is an upper limit. The height is known
            // only once Pod has placed the root.
            if (root.Y < .55f) continue;
            var petal = Forms.Strand([root, bend, tip], [.12f, .22f, 0], .25f, V(0, .74f, 9), 6, 5);
            head.Add(petal, Dye.Fade(design.Cloth, Lighter(design.Cloth, .25f), root, tip));
        }

        // Two planes trim the calyx: one near height .62 ends it below, and one near depth .36
        // keeps it off the face.
        var calyx = Skull.Clay(.14f).Below(V(0, .62f, 0), V(0, -1, .05f), .02f).Below(V(0, 0, .36f), V(0, .25f, 1), .02f);
        Vector3[] leaf = [V(-.70f, 1.52f, .36f), V(-1.10f, 1.80f, .30f), V(-1.40f, 1.66f, .24f)];
        head.Add(calyx, design.Trim, cell: .05f);
        Strand(leaf, [.03f, .20f, 0], .25f, 0x5aa83a);
    }

    private void LeafClip()
    {
        // The stem end is at the origin, so the turns below swing the leaf about its stem. Moving
        // it first would swing it round the wrong point.
        var leaf = Forms.Strand([default, V(.02f, .36f, .08f), V(.06f, .78f, -.02f)], [.04f, .27f, 0], .2f, V(0, .3f, -9), 6, 6);
        var clasp = Ball(V(-.46f, 1.50f, .56f), .11f);
        for (int i = -1; i <= 1; i++)
        {
            // The fan angles are -72, -20 and 32 degrees. Spreading comes first and the tilt
            // second, so the three leaves stay in one tilted plane.
            var fanned = leaf.Turn(default, 0, 0, i * 52 - 20).Turn(default, -34, -28, 0).Move(-.46f, 1.48f, .50f);
            head.Add(fanned, i == 0 ? design.Cloth : Dye.Mix(design.Cloth, design.Trim, .4f));
        }
        head.Add(clasp, design.Trim, cell: .035f);
    }

    private void Puff()
    {
        var down = Upward(Dye.Mix(design.Cloth, 0x8a5aa0, .22f), Lighter(design.Cloth, .3f), .3f, 1.8f);
        for (int i = 0; i < 34; i++)
        {
            // Height falls from 1 to -.375 over the 34 tufts, and wide is the matching radius on a
            // unit sphere. The clamp would matter only beyond 49 tufts, where the root would turn
            // negative. The golden angle between tufts stops them lining up in columns.
            float up = 1 - i / 24f, wide = MathF.Sqrt(MathF.Max(0, 1 - up * up)), turn = i * Maths.GoldenAngle;
            var tuft = V(MathF.Sin(turn) * wide * 1.05f, .92f + up * .98f, MathF.Cos(turn) * wide - .10f);
            // A tuft is skipped only when it is both forward and low; low tufts at the back and
            // sides stay.
            bool hidesFace = tuft.Z > .40f && tuft.Y < 1.42f;
            if (!hidesFace) head.Add(Ball(tuft, .36f), down, cell: .08f);
        }
        FrontBadge(1.52f, 1.16f, .20f, -24);
    }

    private void SnailShell()
    {
        const int steps = 19;
        Vector3[] spiral = [.. Enumerable.Range(0, steps).Select(i =>
        {
            // Radius shrinks exponentially from .72 to about .08 while the angle runs to 11.16
            // radians, a little under two turns. The small step in Z brings the inner winding
            // forward.
            float turn = i * .62f, r = .72f * MathF.Exp(-i * .125f);
            return V(MathF.Cos(turn) * r, 2.02f - MathF.Sin(turn) * r, i * .012f);
        })];
        // There must be one width per spiral point, so both lists count to steps. The widths
        // shrink slightly slower than the spiral, which keeps neighbouring windings touching.
        float[] widths = [.. Enumerable.Range(0, steps).Select(i => .42f * MathF.Exp(-i * .115f))];
        var shell = Forms.Strand(spiral, widths, 1, V(0, 2.0f, -9), 10, 40, crease: .1f);
        head.Add(shell, Dye.Fade(design.Cloth, design.Trim, V(-.8f, 1.5f, 0), V(.4f, 2.3f, 0)));
        Feelers();
    }

    private void Eggshell()
    {
        var shell = Forms.Sheet(32, 5, .07f, (u, v) =>
        {
            // Only the last row, v of 1, gets the jag: odd columns rise by .24, which breaks the
            // lower edge. The 32.001 guards against a column number rounding down to the one
            // before. Column 32 is even like column 0, so the seam closes. Stopping at 88 degrees
            // leaves a ring of radius .04 at the top instead of a single point.
            float turn = -u * MathF.Tau, jag = v > .99f ? (int)(u * 32.001f) % 2 * .24f : 0, rise = 88 * (1 - v) * MathF.PI / 180;
            float r = 1.14f * MathF.Cos(rise);
            return V(MathF.Sin(turn) * r, 1.10f + MathF.Sin(rise) * .98f + jag, MathF.Cos(turn) * r - .04f);
        });
        head.Add(shell, Upward(Dye.Mix(design.Cloth, 0xc8a890, .35f), Lighter(design.Cloth, .4f), 1.0f, 1.9f));

        (int Yaw, int Pitch)[] speckles = [(24, 40), (-36, 58), (80, 50), (150, 42), (-110, 44), (200, 62)];
        foreach (var (yaw, pitch) in speckles)
        {
            // The factor .01745 turns degrees into radians. The radii repeat those of the shell,
            // so the speckles are half sunk in it.
            var at = OnDome(V(0, 1.10f, 0), V(1.14f, .98f, 1.14f), yaw * .01745f, pitch * .01745f);
            head.Add(Ball(at, .11f), design.Trim, cell: .04f);
        }
    }

    private void Cupcake()
    {
        var paperCase = Forms.Sheet(40, 1, .06f, (u, v) =>
        {
            // Twenty waves over forty columns put crests and troughs on alternate columns, which
            // makes sharp pleats. Change the two counts together, or the pleats blur. The case
            // narrows from about 1.18 at the top to 1.00 at the foot.
            float turn = -u * MathF.Tau, r = 1.02f - v * .02f + (1 - v) * .16f + MathF.Cos(turn * 20) * .035f;
            return V(MathF.Sin(turn) * r, 1.62f - v * .46f, MathF.Cos(turn) * r - .04f);
        });
        var cherry = Ball(V(0, 2.76f, -.04f), .21f);
        head.Add(paperCase, design.Trim);
        for (int i = 0; i < 4; i++)
        {
            float r = 1.16f - i * .28f;
            var icing = Forms.Lathe([new(0, -.18f), new(r * .8f, -.16f), new(r, .02f), new(r * .78f, .18f), new(0, .22f)], 18, crease: .1f)
                .Turn(default, 4, 0, i % 2 == 0 ? 5 : -5).Move(0, 1.68f + i * .26f, -.04f);
            head.Add(icing, Upward(design.Cloth, Lighter(design.Cloth, .45f), 1.5f, 2.6f));
        }
        head.Add(cherry, 0xe0303c, cell: .04f);

        int[] sugars = [Paint.Rose, 0x6fd0ff, Paint.Yellow];
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The radius follows the slope of the stacked icing: the first sprinkle is at height
            // 1.74 and radius 1.08, the last at about 2.46 and .35.
            float y = 1.74f + i * .065f, r = 1.14f - (y - 1.68f) * 1.02f;
            // The second end is shifted along (cos, -sin), the tangent at that angle, so the
            // sprinkle lies along the icing and does not stick out of it.
            var sprinkle = Limb(V(sin * r, y, cos * r - .04f), V(sin * r + cos * .09f, y + .05f, cos * r - sin * .09f - .04f), .04f, .04f);
            head.Add(sprinkle, sugars[i % sugars.Length], cell: .035f);
        }
    }

    private void Teapot()
    {
        var pot = Forms.Lathe([new(1.02f, 0), new(1.14f, .10f), new(1.10f, .40f), new(.80f, .70f), new(.40f, .82f), new(0, .84f)], 22, crease: .3f)
            .Move(0, 1.16f, -.04f);
        var lidRim = Forms.Tube(.72f, .70f, .07f, .06f, 18).Move(0, 1.84f, -.04f);
        var knob = Ball(V(0, 2.10f, -.04f), .16f);
        head.Add(pot, Shaded(design.Cloth, 0x6a4a9a, .2f, 1.1f, 1.9f));
        Band(1.14f, .11f, 1.14f, design.Trim, 0);
        head.Add(lidRim, design.Trim);
        head.Add(knob, design.Trim, cell: .04f);

        // The first point, at X 1.0, is inside the pot wall, which is about 1.13 wide there, so
        // the joint is hidden.
        Vector3[] spout = [V(1.0f, 1.34f, 0), V(1.42f, 1.44f, 0), V(1.56f, 1.80f, 0), V(1.82f, 1.98f, 0)];
        Vector3[] handle = [V(-1.02f, 1.72f, 0), V(-1.52f, 1.84f, 0), V(-1.60f, 1.44f, 0), V(-1.06f, 1.28f, 0)];
        Strand(spout, [.20f, .15f, .11f, .12f], 1, design.Cloth);
        Strand(handle, [.08f, .08f, .08f, .08f], 1, design.Trim);
        FrontBadge(1.52f, 1.08f, .22f, -12);
    }

    private void Saucepan()
    {
        // Pan and rim must go through the same tilt to stay together. The handle does not pass
        // through here; its points are already in head space and need changing by hand if the tilt
        // changes.
        static Solid Askew(Solid part) => part.Turn(default, -5, 0, -8).Move(0, 1.18f, -.04f);
        var pan = Forms.Lathe([new(1.06f, 0), new(1.10f, .04f), new(.98f, .62f), new(.90f, .68f), new(0, .68f)], 20);
        var rim = Forms.Tube(1.14f, 1.14f, .09f, .08f, 20);
        Vector3[] handle = [V(-1.02f, 1.46f, -.10f), V(-1.46f, 1.54f, -.16f), V(-2.06f, 1.58f, -.24f)];
        head.Add(Askew(pan), Upward(Dye.Mix(design.Cloth, Paint.Pitch, .3f), Lighter(design.Cloth, .2f), 1.1f, 1.8f));
        head.Add(Askew(rim), Lighter(design.Cloth, .35f));
        Strand(handle, [.09f, .08f, .10f], .8f, design.Trim);

        if (design.Emblem == Emblem.Flower) PottedFlower();
        else FrontBadge(1.52f, 1.04f, .20f, -8);
    }

    private void PottedFlower()
    {
        Vector3[] stalk = [V(.1f, 1.84f, 0), V(.16f, 2.14f, .04f), V(.08f, 2.36f, .08f)];
        var petals = Badge.Of(Emblem.Flower, .32f, .09f).Turn(default, -16, 0, 0).Move(.08f, 2.44f, .12f);
        var heart = Ball(V(.08f, 2.45f, .20f), .11f);
        Strand(stalk, [.05f, .04f, .04f], 1, Paint.Leaf);
        head.Add(petals, Paint.Rose);
        head.Add(heart, 0xffd84a, cell: .035f);
        foreach (int s in BothSides)
        {
            Vector3[] leaf = [V(.14f, 1.96f, .02f), V(.14f + .28f * s, 2.14f, .04f), V(.14f + .52f * s, 2.04f, .06f)];
            Strand(leaf, [.03f, .12f, 0], .3f, 0x5fb04a);
        }
    }

    private void PaperBoat()
    {
        foreach (int s in BothSides)
        {
            var sail = Forms.Sheet(10, 4, .04f, (u, v) =>
            {
                // Two mirrored sheets make the front and back. At v of 0 they nearly meet in a
                // ridge, 2.42 high in the middle and 1.56 at the ends; at v of 1 they open to
                // about .92 either way. The .96 keeps the root at .2 on the ends, so the boat is
                // not pinched shut there.
                float x = u * 2 - 1, peak = 1 - MathF.Abs(x);
                return V(x * 1.38f * (1 - .1f * v), 1.22f + (1 - v) * (.34f + peak * .86f), (.06f + v * .86f * MathF.Sqrt(1 - x * x * .96f)) * s - .03f);
            });
            var hull = Forms.Sheet(10, 1, .08f, (u, v) =>
            {
                float x = u * 2 - 1;
                // The same curve as the sail but set a little further out, so the hull wraps the
                // sail's foot and is not buried in it.
                return V(x * 1.30f, 1.20f + (1 - v) * .24f, (.04f + (.93f - (1 - v) * .08f) * MathF.Sqrt(1 - x * x * .96f)) * s - .03f);
            });
            head.Add(sail, Shaded(design.Cloth, 0x8a7aa0, .25f, 1.2f, 2.0f));
            head.Add(hull, Dye.Mix(design.Cloth, design.Trim, .25f));
        }
        FrontBadge(1.56f, .74f, .20f, -30);
    }

    /// <summary>A place on a rounded top, so many radians around it and up from its rim.</summary>
    private static Vector3 OnDome(Vector3 middle, Vector3 radii, float turn, float rise) =>
        middle + V(MathF.Sin(turn) * MathF.Cos(rise), MathF.Sin(rise), MathF.Cos(turn) * MathF.Cos(rise)) * radii;
}
