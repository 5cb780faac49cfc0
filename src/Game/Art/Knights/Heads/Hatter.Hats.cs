/*
 * Models the wearable hats as solids and adds them to the shared head, with colours taken mostly
 * from design. Heights are in head space: the brow lies near 1.2, positive Z is the front and s
 * mirrors a piece across X. TopHat and Bowler only supply a profile, and BrimmedHat turns it into
 * a crown with ribbon, brim and badge. Brim and Peak are shared parts that add their own sheet.
 * Pieces that belong together repeat the same tilt by hand, in Turn and in the last argument of
 * Band, so a change to one has to be made to the others.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Heads;

/// <summary>Hats, caps and ribbons that people wear.</summary>
internal sealed partial class Hatter
{
    private void Bicorne()
    {
        Vector3 OnBrim(float u, float v)
        {
            // The cube keeps corner near 0 in front and behind and lets it reach 1 at the sides.
            // At the outer edge the front is 1.12 out and 2.15 high, while a side is 1.72 out and
            // only 1.35 high, which gives two low points and a tall front and back.
            float turn = -u * MathF.Tau, corner = MathF.Pow(MathF.Abs(MathF.Sin(turn)), 3);
            float r = 1.0f + v * (.12f + .60f * corner);
            return V(MathF.Sin(turn) * r, 1.20f + v * (.95f - .80f * corner), MathF.Cos(turn) * r * (1 - .35f * v) - .03f);
        }
        var crown = Forms.Dome(1.02f, .62f, 18).Move(0, 1.2f, -.03f);
        var brim = Forms.Sheet(36, 4, .06f, OnBrim);
        // The braid reuses the brim's surface from v of .92 to 1.01 with the same 36 columns. It
        // follows the edge exactly, runs just past it and, being thicker, shows on both faces.
        var braid = Forms.Sheet(36, 1, .10f, (u, v) => OnBrim(u, .92f + v * .09f));
        head.Add(crown, Felt);
        head.Add(brim, Felt);
        head.Add(braid, design.Trim);
        FrontBadge(1.72f, .84f, .20f);

        foreach (int s in BothSides)
        {
            // Set by hand near the brim's side points, about (1.72, 1.35); move them along if
            // OnBrim changes.
            var pompom = Ball(V(1.62f * s, 1.32f, -.03f), .10f);
            head.Add(pompom, design.Accent, cell: .035f);
        }
    }

    private void TopHat()
    {
        // The crown narrows to .84 at half height and flares back to .92. The last point is .02
        // below the one before, so the top dips slightly in the middle.
        const float height = 1.02f, top = .92f;
        BrimmedHat([new(.93f, 0), new(.84f, height * .5f), new(top, height), new(top - .06f, height + .05f), new(0, height + .03f)]);
    }

    private void Bowler()
    {
        // The sides go straight up for the first .4 of the height and then round over, with the
        // centre 5% above the nominal height.
        const float height = .52f;
        BrimmedHat([new(.95f, 0), new(.95f, height * .4f), new(.80f, height * .82f), new(.45f, height), new(0, height * 1.05f)]);
    }

    /// <summary>
    /// Expects a profile of radius and height that starts at height 0 with a radius near .93 to
    /// .95, because the ribbon has a fixed size, and that ends on the axis to close the crown.
    /// </summary>
    private void BrimmedHat(Vector2[] profile)
    {
        var at = V(0, 1.30f, -.03f);
        var crown = Forms.Lathe(profile, 20).Turn(default, -5, 0, 6).Move(at);
        // Ribbon and crown are tilted about their own origins before the move, by the same angles,
        // so the ribbon stays level with the crown's foot. The brim below is not tilted.
        var ribbon = Forms.Tube(.97f, .93f, .17f, .08f, 20).Turn(default, -5, 0, 6).Move(at + V(0, .01f, 0));
        Brim(1.28f, .86f, .50f, .12f, Felt);
        head.Add(crown, Felt);
        head.Add(ribbon, design.Trim);
        FrontBadge(1.42f, .99f, .17f, colour: design.Accent);
    }

    private void StrawHat()
    {
        var crown = Forms.Dome(.98f, .66f, 18).Move(0, 1.24f, -.03f);
        Brim(1.24f, .84f, .82f, -.10f, Felt, .05f);
        head.Add(crown, design.Cloth);
        for (int i = 1; i < 4; i++)
        {
            // Follows the dome's curve, .02 outside it: the first plait is at height 1.48 and
            // radius .91, the third at 1.81 and .32. Counting from 1 leaves the foot free for the
            // ribbon.
            float y = 1.24f + .60f * MathF.Sin(i * .42f), radius = .98f * MathF.Cos(i * .42f) + .02f;
            // Taking off .035, half the plait's height, centres it on y.
            var plait = Forms.Tube(radius, radius, .07f, .07f, 18).Move(0, y - .035f, -.03f);
            head.Add(plait, Dye.Mix(design.Cloth, 0x6a4020, .25f));
        }

        var ribbon = Forms.Tube(1.0f, .99f, .16f, .07f, 20).Move(0, 1.26f, -.03f);
        head.Add(ribbon, design.Trim);
        FrontBadge(1.36f, 1.0f, .16f, colour: design.Accent);
    }

    private void Shako()
    {
        // The crown flares to .98 and its top sinks back to .94, under the outer edge at 1.20 +
        // .92 = 2.12, which the top rim then covers.
        var crown = Forms.Lathe([new(.92f, 0), new(.88f, .35f), new(.98f, .92f), new(.94f, .98f), new(0, .94f)], 20).Move(0, 1.20f, -.03f);
        var topRim = Forms.Tube(1.02f, 1.03f, .09f, .07f, 20).Move(0, 2.08f, -.03f);
        head.Add(crown, Felt);
        Band(1.20f, .13f, .99f, design.Trim, 0);
        head.Add(topRim, design.Trim);
        Peak(1.18f);
        FrontBadge(1.66f, .96f, .24f, 0);

        Vector3[] plume = [V(0, 2.10f, .72f), V(0, 2.46f, .80f), V(0, 2.78f, .66f), V(0, 2.92f, .34f)];
        Strand(plume, [.10f, .19f, .18f, 0], .9f, design.Accent);
    }

    private void PeakedCap()
    {
        var crown = Forms.Lathe([new(.98f, 0), new(1.0f, .16f), new(1.18f, .40f), new(1.08f, .52f), new(0, .58f)], 20)
            .Turn(default, -8, 0, 0).Move(0, 1.20f, -.03f);
        head.Add(crown, Felt);
        // The -8 repeats the crown's tilt; with another angle the band would cut through the crown
        // on one side.
        Band(1.20f, .15f, 1.05f, design.Trim, -8);
        Peak(1.24f);
        FrontBadge(1.50f, 1.10f, .17f, -22, design.Accent);
    }

    private void SailorCap()
    {
        // Crown and band share the turn of -9 and 9, so the band stays under the crown although
        // they are moved to different heights.
        var crown = Forms.Lathe([new(.90f, 0), new(1.12f, .18f), new(1.14f, .28f), new(0, .36f)], 20).Turn(default, -9, 0, 9).Move(0, 1.36f, -.05f);
        var band = Forms.Tube(.97f, .98f, .17f, .07f, 20).Turn(default, -9, 0, 9).Move(0, 1.28f, -.05f);
        var pompom = Ball(V(.05f, 1.74f, -.06f), .13f);
        head.Add(crown, design.Cloth);
        head.Add(band, design.Trim);
        foreach (int s in BothSides)
        {
            Vector3[] ribbon = [V(.12f * s, 1.32f, -.96f), V(.18f * s, 1.0f, -1.16f), V(.24f * s, .55f, -1.18f)];
            Strand(ribbon, [.08f, .10f, .11f], .2f, design.Trim);
        }
        head.Add(pompom, design.Accent, cell: .035f);
    }

    private void Nightcap()
    {
        // One strand makes the whole cap: it starts as wide as the head, 1.02, and thins to .10
        // while its path leans over to positive X and hangs down. The last point is the place to
        // follow when moving the pompom.
        var cap = Forms.Strand(
            [V(0, 1.24f, -.03f), V(0, 1.62f, -.06f), V(.14f, 1.98f, -.16f), V(.66f, 2.10f, -.34f), V(1.18f, 1.72f, -.46f), V(1.34f, 1.18f, -.48f)],
            [1.02f, .80f, .54f, .36f, .22f, .10f], .96f, V(0, 1.6f, 9), 16, 14);
        // The profile begins and ends at .92 and does not reach the axis, so it is turned as a
        // ring that leaves room for the head.
        var cuff = Forms.Lathe([new(.92f, -.12f), new(1.12f, -.10f), new(1.16f, .02f), new(1.12f, .14f), new(.92f, .15f)], 20, ring: true, crease: .2f)
            .Move(0, 1.22f, -.03f);
        var pompom = Ball(V(1.36f, 1.06f, -.48f), .20f);
        head.Add(cap, Felt);
        head.Add(cuff, design.Trim);
        head.Add(pompom, design.Trim);
        FrontBadge(1.60f, .84f, .20f, -34);
    }

    private void JesterCap()
    {
        // Builds one drooping point from its tip alone. The middle points take .25, .55 and .92 of
        // the tip's sideways distance at fixed heights. A tip at X 1.42 and height 1.30 passes X
        // .78 at 2.02 and 1.31 at 1.96 before it drops. The bell hangs .10 under the tip.
        void Point(Vector3 tip, int colour)
        {
            var point = Forms.Strand([V(tip.X * .25f, 1.46f, tip.Z * .25f), V(tip.X * .55f, 2.02f, tip.Z * .55f), V(tip.X * .92f, 1.96f, tip.Z * .92f), tip],
                [.50f, .40f, .24f, .09f], .9f, V(0, 1.2f, 0), 10, 9, crease: .2f);
            var bell = Ball(tip - V(0, .10f, 0), .13f);
            head.Add(point, colour);
            head.Add(bell, Paint.Gold, cell: .04f);
        }
        var crown = Forms.Dome(1.04f, .60f, 18).Move(0, 1.16f, -.03f);
        head.Add(crown, design.Cloth);
        Point(V(1.42f, 1.30f, .20f), design.Cloth);
        Point(V(-1.42f, 1.30f, .20f), design.Trim);
        Point(V(0, 1.55f, -1.42f), design.Accent);
        Band(1.10f, .16f, 1.07f, design.Trim, -4);
    }

    private void Toque()
    {
        Band(1.24f, .34f, 1.0f, design.Cloth, -4);
        for (int i = 0; i < 7; i++)
        {
            // Seven puffs on a ring of .66 stand about .57 apart and reach .50 sideways, so they
            // run into each other.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            var puff = Ball(V(sin * .66f, 1.90f, cos * .66f - .05f), V(.50f, .42f, .50f));
            head.Add(puff, Shaded(design.Cloth, 0x9a7a9a, .3f, 1.5f, 2.1f), cell: .05f);
        }
        // The ring of puffs leaves a gap of about .16 round the axis; this wider ball fills it.
        var top = Ball(V(0, 2.04f, -.05f), V(.62f, .36f, .62f));
        head.Add(top, design.Cloth, cell: .05f);
        FrontBadge(1.42f, 1.0f, .12f, -4);
    }

    private void Turban()
    {
        var crown = Forms.Dome(1.0f, .70f, 16).Move(0, 1.26f, -.05f);
        head.Add(crown, design.Cloth);
        for (int i = 0; i < 4; i++)
        {
            // Belly shrinks faster than shoulder, and both reach .91 at the fourth coil. A fifth
            // would have a belly narrower than its shoulders and cave in.
            float shoulder = 1.06f - i * .05f, belly = 1.18f - i * .09f;
            // The sideways tilt alternates between 13 and -13 degrees, so the wraps cross. They
            // rise by .15 but are about .30 tall, so each covers half of its neighbour.
            var coil = Forms.Lathe([new(.80f, -.15f), new(shoulder, -.13f), new(belly, 0), new(shoulder, .14f), new(.76f, .15f)], 20, ring: true, crease: .1f)
                .Turn(default, -8, 0, i % 2 == 0 ? 13 : -13).Move(0, 1.24f + i * .15f, -.04f);
            head.Add(coil, i % 2 == 0 ? Felt : Lighter(design.Cloth, .25f));
        }

        Vector3[] feather = [V(0, 1.62f, 1.06f), V(.06f, 2.14f, 1.02f), V(.02f, 2.48f, .70f), V(-.06f, 2.42f, .28f)];
        Gem(V(0, 1.50f, 1.12f), .17f, design.Accent);
        Strand(feather, [.05f, .17f, .19f, 0], .3f, design.Trim);
    }

    private void Kerchief()
    {
        // The cutting plane slopes: it lies near height 1.13 at the front and .29 at the back, so
        // the cloth clears the brow and still reaches down to the knot at .44.
        var cloth = Skull.Clay(.23f).Below(V(0, 1.02f, .75f), V(0, -1, .42f), .02f);
        var knot = Ball(V(0, .44f, -1.02f), V(.16f, .13f, .10f));
        head.Add(cloth, Felt, cell: .05f);
        head.Add(knot, design.Cloth, cell: .04f);
        foreach (int s in BothSides)
        {
            Vector3[] looseEnd = [V(.05f * s, .44f, -1.0f), V(.28f * s, .26f, -1.16f), V(.38f * s, -.08f, -1.14f)];
            Strand(looseEnd, [.06f, .16f, .04f], .3f, design.Trim);
        }

        (int Yaw, int Pitch)[] dots = [(20, 55), (-28, 48), (70, 50), (-76, 55), (140, 48), (-150, 60), (180, 30), (-5, 80)];
        // The lift of .25 is just over the cloth's .23, so a little more than half of a dot stands
        // out.
        foreach (var (yaw, pitch) in dots) head.Add(Ball(Skull.At(yaw, pitch, .25f), .085f), design.Trim, cell: .04f);
    }

    private void PartyHat()
    {
        // Tilts and places the parts that are modelled upright at the origin, so cone and stripes
        // keep their fit.
        static Solid Askew(Solid part) => part.Turn(default, -8, 0, 14).Move(.14f, 1.60f, 0);
        var cone = Forms.Lathe([new(.58f, 0), new(.30f, .55f), new(0, 1.08f)], 16);
        // This is the cone's tip, (0, 1.08, 0), after Askew, worked out by hand: about (-.12,
        // 2.64, -.15). It needs new numbers if the tilt, the move or the cone's height changes.
        var pompom = Ball(V(-.12f, 2.66f, -.14f), .15f);
        head.Add(Askew(cone), Felt);
        for (int i = 0; i < 3; i++)
        {
            // The radii track the cone at heights .10, .42 and .74, where it is about .53, .37 and
            // .19 wide. The stripe is placed on the upright cone first and tilted with it
            // afterwards.
            var stripe = Forms.Tube(.53f - i * .17f, .48f - i * .17f, .09f, .06f, 16).Move(0, .10f + i * .32f, 0);
            head.Add(Askew(stripe), i == 1 ? design.Accent : design.Trim);
        }
        head.Add(pompom, design.Trim, cell: .04f);
    }

    private void KingsCrown()
    {
        const int spikes = 7;
        Band(1.26f, .24f, 1.04f, design.Trim, -6);
        for (int i = 0; i < spikes; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / spikes);
            // The cosine lifts the front by .10 and lowers the back by as much, which matches the
            // band's tilt of -6 degrees over a radius of about 1.
            var root = V(sin, 1.46f + cos * .10f, cos * .96f - .03f);
            var up = Vector3.Normalize(V(sin * .32f, 1, cos * .30f));
            // The flat four-sided spike is turned about its own axis before it is stood up, so its
            // broad face looks outwards. Turn takes degrees, hence 360, while SinCos above takes
            // radians.
            var spike = Forms.Lathe([new(.22f, -.08f), new(.12f, .20f), new(0, .44f)], 4, depth: .5f).Turn(default, 0, i * 360f / spikes, 0).Stand(root, up);
            var pearl = Ball(root + up * .46f, .085f);
            head.Add(spike, design.Trim);
            // With seven spikes the alternation breaks once: numbers 6 and 0 are neighbours and
            // both get the accent colour.
            head.Add(pearl, i % 2 == 0 ? design.Accent : design.Cloth, cell: .035f);
        }

        var velvet = Forms.Dome(.90f, .52f, 16).Move(0, 1.36f, -.03f);
        head.Add(velvet, Felt);
        FrontBadge(1.40f, 1.06f, .17f, -6, design.Accent);
    }

    private void StarHelm()
    {
        Bowl(1.12f, .74f, design.Metal, -6);
        Band(1.12f, .15f, 1.09f, design.Trim, -6);
        head.Add(Ridge(-58, 118, 1.84f, .06f, .12f), design.Cloth);
        FrontBadge(1.52f, 1.02f, .26f, -30);
        foreach (int s in BothSides)
        {
            Vector3[] streamer = [V(1.02f * s, 1.24f, 0), V(1.30f * s, 1.62f, -.30f), V(1.18f * s, 1.92f, -.98f), V(.98f * s, 1.72f, -1.60f)];
            Strand(streamer, [.10f, .19f, .18f, 0], .35f, design.Cloth);
        }
    }

    private void Halo()
    {
        var ring = Forms.Lathe([new(.60f, -.05f), new(.72f, -.06f), new(.76f, 0), new(.72f, .06f), new(.60f, .05f)], 24, ring: true, crease: .2f)
            .Turn(default, -14, 0, 0).Move(0, 2.16f, -.22f);
        head.Add(ring, Lighter(design.Trim, .2f));
        FrontBadge(2.10f, .52f, .24f, -14, design.Accent);

        foreach (int s in BothSides)
            for (int i = 0; i < 2; i++)
            {
                // The second feather repeats the first but ends lower, at 1.32 instead of 1.74,
                // which spreads the pair into a small wing.
                Vector3[] feather = [V(.98f * s, 1.14f, -.10f), V((1.30f + i * .06f) * s, 1.36f - i * .12f, -.28f), V(1.52f * s, 1.74f - i * .42f, -.46f)];
                Strand(feather, [.07f, .15f, 0], .4f, Paint.Blank);
            }
    }

    private void Veil()
    {
        var veil = Forms.Sheet(16, 8, .04f, (u, v) =>
        {
            // Yaw is centred on 180, straight behind. The veil spans 88 to 272 degrees at the top
            // and 108 to 252 at the hem, so the face stays open. The folds and the flare are
            // scaled by v, so the top edge lies smoothly under the band.
            float x = u * 2 - 1, yaw = (180 + x * (92 - 20 * v)) * MathF.PI / 180, r = 1.06f + .16f * v + .05f * MathF.Cos(x * 12) * v;
            return V(MathF.Sin(yaw) * r, 1.50f - v * 2.0f + x * x * .1f, MathF.Cos(yaw) * r);
        });
        Band(1.30f, .12f, 1.03f, design.Trim, -12);
        head.Add(veil, Felt);
        FrontBadge(1.42f, 1.04f, .20f, -12, design.Accent);
        foreach (int s in BothSides) Gem(V(.42f * s, 1.42f, .94f), .09f, design.Accent);
    }

    private void Wreath()
    {
        const int vine = 0x4f8a3a, youngLeaf = 0x6fb04a;
        Band(1.26f, .09f, 1.02f, vine, -8);
        for (int i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / 14);
            // The height swings by .13 from front to back to follow the vine, which is tilted by
            // -8 degrees.
            var at = V(sin * 1.06f, 1.33f + cos * .13f, cos * 1.03f - .03f);
            var petals = Badge.Of(Emblem.Flower, .18f, .07f).Stand(at, V(sin, .3f, cos)).Turn(at, 0, 0, 0);
            // The leaf grows along (cos, -sin), the tangent at this angle, so it lies along the
            // vine.
            var leaf = Forms.Strand([at, at + V(cos * .10f, .10f, -sin * .10f), at + V(cos * .26f, .13f, -sin * .26f)],
                [.03f, .10f, 0], .3f, V(0, 1.1f, 0), 6, 4);
            var heart = Ball(at + V(sin * .06f, .02f, cos * .06f), .075f);
            // Only even places bloom, and petals and heart swap their two colours from one bloom
            // to the next: place 0 has cloth petals with a trim heart, place 2 the reverse.
            bool blooms = i % 2 == 0;
            if (blooms) head.Add(petals, i % 4 == 0 ? design.Cloth : design.Trim);
            head.Add(leaf, i % 3 == 0 ? youngLeaf : Paint.Leaf);
            if (blooms) head.Add(heart, i % 4 == 0 ? design.Trim : design.Cloth, cell: .035f);
        }
    }

    private void BigBow()
    {
        var at = V(0, 1.70f, .06f);
        // Half a bow, from the knot out to positive X; the loop below makes the other half from
        // it.
        Vector2[] outline = [new(0, .10f), new(.30f, .34f), new(.62f, .38f), new(.72f, 0), new(.62f, -.38f), new(.30f, -.30f), new(0, -.10f)];
        foreach (int s in BothSides)
        {
            // The left half is the same loop turned half round the upright axis. Its thickness is
            // the same on both faces, so the turn does not show. That turn has to come before the
            // tilt, whose sideways angle already changes sign with s.
            var loop = Forms.Loft(outline, (.9f, .11f), (1, 0), (.9f, -.11f)).Turn(default, 0, s < 0 ? 180 : 0, 0).Turn(default, -12, 0, 8 * s).Move(at);
            Vector3[] looseEnd = [at, at + V(.34f * s, -.06f, -.40f), at + V(.52f * s, -.42f, -.78f)];
            head.Add(loop, Felt);
            Strand(looseEnd, [.08f, .15f, .16f], .25f, design.Cloth);
        }

        var knot = Ball(at + V(0, .02f, .04f), V(.15f, .16f, .15f));
        head.Add(knot, design.Trim, cell: .04f);
        Band(1.26f, .09f, 1.02f, design.Trim, -10);
    }

    private void Hairpin()
    {
        foreach (int s in BothSides)
        {
            var pin = Forms.Strand([V(-.70f * s, 1.78f - .14f * s, -.40f), V(.70f * s, 1.78f + .14f * s, -.40f)], [.035f, .035f], 1, V(0, 0, 0), 6, 2);
            // The heads stand at .78 against the pin's .70, just beyond its ends.
            var pinhead = Badge.Of(design.Emblem, .16f).Move(.78f * s, 1.78f + .16f * s, -.40f);
            head.Add(pin, design.Trim);
            head.Add(pinhead, design.Cloth);
        }
        Band(1.24f, .10f, 1.02f, design.Cloth, -10);
        FrontBadge(1.32f, 1.03f, .14f);
    }

    /// <summary>A flat brim that widens from the band and curls up or down.</summary>
    private void Brim(float y, float radius, float width, float rise, Dye colour, float wave = 0)
    {
        var brim = Forms.Sheet(28, 3, .06f, (u, v) =>
        {
            // The rise grows with the square of v, so the brim leaves the band flat and curls near
            // the edge. A negative rise makes it droop. A wave above 0 adds three gentle ripples
            // round the rim: the straw hat's .05 lifts the front edge from 1.14 to 1.19.
            float turn = -u * MathF.Tau, r = radius + width * v;
            return V(MathF.Sin(turn) * r, y + rise * v * v + MathF.Cos(turn * 3) * wave * v, MathF.Cos(turn) * r * .97f - .03f);
        });
        head.Add(brim, colour);
    }

    private void Peak(float y)
    {
        var peak = Forms.Sheet(14, 3, .05f, (u, v) =>
        {
            // The sheet covers 66 degrees to either side of the front. It reaches 1.34 in the
            // middle and about 1.16 at its ends, and the outer edge lies .10 lower than the inner
            // one.
            float turn = (-66 + 132 * u) * -MathF.PI / 180, r = .98f + .36f * v * MathF.Cos(turn * .9f);
            return V(MathF.Sin(turn) * r, y - .10f * v - .03f, MathF.Cos(turn) * r);
        });
        head.Add(peak, Dye.Mix(design.Trim, 0x201428, .55f));
    }
}
