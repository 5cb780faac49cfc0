/*
 * Cuts the hair and beard of one head from a HeadDesign. Cut lays a cap over the skull, then lets
 * fringe, back, tail and beard add their strands, each choosing its shape from the design. Strands
 * gather in two solids: Lock and Whisker feed locks, which goes to the head, and Tress feeds
 * tresses, which goes to the trailing part. Bands, bobbles, buns and the balls of braids and curls
 * skip these and are added to a sculpture directly. Paths are in head coordinates, with y up and
 * the back of the head at negative z.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Heads;

/// <summary>Hair: a cap over the skull and thick locks laid over it. What is long and free goes to the trailing part.</summary>
internal sealed class HairCutter(Sculpture head, Sculpture trail, HeadDesign design)
{
    /// <summary>
    /// Blends by height, from the tip colour at y .15 to the hair colour at 1.15, so strands on
    /// both sculptures match where they meet.
    /// </summary>
    private readonly Dye paint = Upward(design.Tips, design.Hair, .15f, 1.15f);
    /// <summary>
    /// Null until a first strand comes, which is how Cut knows that there is nothing to add.
    /// </summary>
    private Solid? locks, tresses;

    /// <summary>
    /// The two solids are added last, once every step has put its strands in. Use a cutter once: a
    /// second Cut would add the hair again on top of the first.
    /// </summary>
    public void Cut()
    {
        if (design.Back != Back.None || design.Fringe != Fringe.None) Cap();
        CutFringe();
        CutBack();
        TieTail();
        if (design.HasBeard) Beard();
        if (locks is not null) head.Add(locks, paint);
        if (tresses is not null) trail.Add(tresses, paint);
    }

    private void Cap()
    {
        // A ball around the face is taken out of a shell over the skull, which leaves the
        // hairline; the slanting cut then trims what hangs below.
        var face = Ball(V(0, .56f, 1.04f), V(.84f, .88f, .84f));
        var cap = Skull.Clay(.055f).Cut(face, .03f).Below(V(0, .26f, -.2f), V(0, -1, .35f));
        head.Add(cap, paint, cell: .05f);
    }

    /// <summary>
    /// Angles are degrees on the skull: yaw 0 is the front, 180 the back, and pitch 90 would be the
    /// crown. Locks start near the crown and end near the brow, and mirrored pairs multiply yaw and
    /// bow by s. A fringe without a case adds nothing.
    /// </summary>
    private void CutFringe()
    {
        switch (design.Fringe)
        {
            case Fringe.Swept:
                Lock(30, 78, 50, -4, .22f, bow: 12);
                Lock(24, 82, 25, 9, .24f, bow: 18);
                Lock(18, 84, 0, 13, .24f, bow: 18);
                Lock(12, 84, -24, 10, .23f, bow: 14);
                Lock(4, 80, -48, -4, .22f, bow: 8);
                foreach (int s in BothSides) Lock(50 * s, 70, 72 * s, -26, .19f);
                break;
            case Fringe.Parted:
                foreach (int s in BothSides)
                {
                    Lock(4 * s, 84, 22 * s, 12, .22f, bow: 12 * s);
                    Lock(10 * s, 82, 44 * s, -4, .23f, bow: 14 * s);
                    Lock(22 * s, 78, 66 * s, -30, .20f, bow: 10 * s);
                }
                break;
            case Fringe.Spiky:
                Lock(0, 78, -3, 2, .22f, tip: .12f);
                foreach (int s in BothSides)
                {
                    Lock(12 * s, 78, 22 * s, 6, .22f, tip: .14f);
                    Lock(26 * s, 74, 46 * s, -2, .21f, tip: .14f);
                    Lock(42 * s, 70, 70 * s, -22, .19f, tip: .12f);
                }
                break;
            case Fringe.Straight:
                // Seven locks fan out from yaw -30..30 to -46.5..46.5. The squared term drops the
                // outer tips, from pitch 8 in the middle to 2.6 at the ends, so the edge is
                // slightly arched.
                for (int i = -3; i <= 3; i++) Lock(i * 10, 80, i * 15.5f, 8 - i * i * .6f, .19f, blunt: true);
                foreach (int s in BothSides) Lock(56 * s, 70, 68 * s, -46, .20f);
                break;
            case Fringe.Wild:
                Lock(6, 76, 11, 8, .23f, tip: .22f);
                Lock(-6, 78, -15, 4, .22f, tip: .18f);
                foreach (int s in BothSides)
                {
                    Lock(24 * s, 74, 38 * s, 6, .23f, tip: .28f);
                    Lock(38 * s, 66, 64 * s, -14, .22f, tip: .28f);
                }
                break;
            case Fringe.Long:
                Lock(12, 84, -8, 10, .24f, bow: 14);
                Lock(4, 84, -36, 3, .24f, bow: 12);
                Lock(20, 82, 20, 11, .23f, bow: 16);
                Lock(26, 80, 46, -2, .22f, bow: 14);
                foreach (int s in BothSides) Lock(34 * s, 76, 62 * s, -44, .18f, bow: 10 * s, tip: .10f);
                break;
        }
    }

    /// <summary>
    /// Each Row is a layer of locks around the back, with its yaws set evenly about 180, and later
    /// rows start lower. A larger tip makes the ends stand off further, as in Mane.
    /// </summary>
    private void CutBack()
    {
        switch (design.Back)
        {
            case Back.Short:
                Row(5, 68, 292, 66, -2, .27f, tip: .07f);
                Row(6, 76, 284, 24, -36, .24f, tip: .10f);
                break;
            case Back.Shaggy:
                Row(6, 70, 290, 72, 8, .25f, tip: .20f);
                Row(7, 72, 288, 34, -24, .23f, tip: .24f);
                Row(5, 100, 260, 0, -46, .21f, tip: .14f);
                break;
            case Back.Mane:
                Row(6, 54, 306, 76, 26, .27f, tip: .48f);
                Row(8, 62, 298, 46, -4, .27f, tip: .52f);
                Row(7, 74, 286, 14, -32, .26f, tip: .50f);
                Row(4, 120, 240, -10, -58, .25f, tip: .40f);
                break;
            case Back.Bob:
                Row(7, 66, 294, 70, -36, .25f, tip: .16f, blunt: true);
                Row(6, 84, 276, 40, -42, .25f, tip: .12f, blunt: true);
                break;
            case Back.Smooth:
                Row(8, 66, 294, 74, -32, .24f, tip: .02f);
                break;
            case Back.Long:
                // The long strands go to the trailing part; the Row stays on the head and covers
                // the skull above them.
                Fall(5, .62f, -1.0f, .24f, wave: 0);
                Row(6, 70, 290, 74, -20, .26f, tip: .08f);
                break;
            case Back.Waves:
                Fall(6, .74f, -1.15f, .25f, wave: .12f);
                Row(6, 70, 290, 74, -22, .27f, tip: .10f);
                break;
        }
    }

    /// <summary>
    /// A tail is chosen apart from the back, so both may be present. Ties and bobbles stay on the
    /// head, except for the braids' bobbles, which trail with the plaits.
    /// </summary>
    private void TieTail()
    {
        switch (design.Tail)
        {
            case Tail.High: HighTail(); break;
            case Tail.Low: LowTail(); break;
            case Tail.Twin: TwinTails(); break;
            case Tail.Curls: Curls(); break;
            case Tail.Braids: Braids(); break;
            case Tail.Buns: Buns(); break;
            case Tail.Topknot: Topknot(); break;
        }
    }

    private void HighTail()
    {
        // Each path needs one width for each of its points. A last width of 0 brings the strand to
        // a closed tip.
        Vector3[] tail = [V(0, 1.44f, -.60f), V(0, 1.78f, -.98f), V(0, 1.30f, -1.42f), V(0, .45f, -1.46f), V(0, -.25f, -1.22f)];
        Tie(V(0, 1.46f, -.62f), 52);
        Tress(tail, [.12f, .30f, .32f, .24f, 0], .75f);
        // Two thinner wisps beside the main strand make the tail fuller without a wider strand.
        foreach (int s in BothSides)
        {
            Vector3[] wisp = [V(.05f * s, 1.46f, -.60f), V(.20f * s, 1.72f, -.96f), V(.30f * s, 1.20f, -1.30f), V(.30f * s, .62f, -1.34f)];
            Tress(wisp, [.10f, .22f, .20f, 0], .7f);
        }
    }

    private void LowTail()
    {
        Vector3[] tail = [V(0, .38f, -.80f), V(0, .20f, -1.06f), V(0, -.35f, -1.08f), V(0, -1.0f, -.98f)];
        Tie(V(0, .34f, -.84f), 10);
        Tress(tail, [.10f, .24f, .22f, 0], .7f);
    }

    private void TwinTails()
    {
        foreach (int s in BothSides)
        {
            Vector3[] tail =
                [V(.70f * s, 1.22f, -.30f), V(1.18f * s, 1.42f, -.46f), V(1.42f * s, .80f, -.50f), V(1.30f * s, .05f, -.42f), V(1.40f * s, -.42f, -.36f)];
            Vector3[] wisp = [V(.70f * s, 1.22f, -.34f), V(1.12f * s, 1.32f, -.62f), V(1.24f * s, .62f, -.72f), V(1.10f * s, .10f, -.62f)];
            var bobble = Ball(V(.80f * s, 1.26f, -.34f), .15f);
            Tress(tail, [.12f, .27f, .28f, .20f, 0], .75f);
            Tress(wisp, [.12f, .22f, .22f, 0], .7f);
            head.Add(bobble, design.Accent);
        }
    }

    private void Curls()
    {
        foreach (int s in BothSides)
        {
            var bobble = Ball(V(.84f * s, 1.16f, -.16f), .15f);
            head.Add(bobble, design.Accent);
            for (int i = 0; i < 4; i++)
            {
                // Each curl is .055 narrower and .33 lower than the one before, with radii from
                // .34 to .175. A profile is .50 tall, so neighbours overlap and no gap opens.
                float r = .34f - i * .055f, y = .90f - i * .33f;
                Vector2[] profile = [new(0, -.26f), new(r * .55f, -.22f), new(r * .95f, -.06f), new(r, .08f), new(r * .7f, .20f), new(0, .24f)];
                var curl = Forms.Lathe(profile, 12, crease: -1).Turn(default, 14, 0, -16 * s).Move((1.12f + i * .035f) * s, y, -.18f);
                trail.Add(curl, paint);
            }
        }
    }

    private void Braids()
    {
        foreach (int s in BothSides)
        {
            for (int i = 0; i < 5; i++)
            {
                // Odd and even balls shift .03 to opposite sides, which reads as weaving. They sit
                // .23 apart and are about .18 in half height at the top, so they run into each
                // other.
                float r = .19f - i * .012f, weave = i % 2 == 0 ? .03f : -.03f;
                var plait = Ball(V((.92f + i * .05f + weave) * s, .42f - i * .23f, .10f), V(r * 1.05f, r * .95f, r * .85f));
                trail.Add(plait, paint);
            }
            // The last plait is centred at y -.50 and reaches down to about -.635, so this bobble,
            // with its top at -.575, closes the braid, and the tuft hangs from it.
            var bobble = Ball(V(1.14f * s, -.66f, .10f), .085f);
            Vector3[] tuft = [V(1.14f * s, -.68f, .10f), V(1.17f * s, -.84f, .10f), V(1.20f * s, -1.06f, .10f)];
            trail.Add(bobble, design.Accent);
            Tress(tuft, [.07f, .13f, 0], .8f);
        }
    }

    private void Buns()
    {
        foreach (int s in BothSides)
        {
            // Buns are round solids on the skull, so they go straight to the head and do not
            // trail.
            var bun = Ball(V(.70f * s, 1.52f, -.22f), .36f);
            var ribbon = Forms.Lathe([new(.26f, -.05f), new(.33f, 0), new(.26f, .05f)], 14, ring: true, crease: .2f)
                .Stand(V(.60f * s, 1.36f, -.18f), V(.45f * s, 1, -.2f));
            head.Add(bun, paint);
            head.Add(ribbon, design.Accent);
        }
    }

    private void Topknot()
    {
        Vector3[] knot = [V(0, 1.58f, -.28f), V(0, 1.92f, -.40f), V(0, 2.02f, -.72f), V(0, 1.72f, -.98f)];
        Tie(V(0, 1.60f, -.30f), 72);
        Tress(knot, [.10f, .19f, .20f, 0], .8f);
        foreach (int s in BothSides)
        {
            Vector3[] wisp = [V(.03f * s, 1.58f, -.28f), V(.16f * s, 1.90f, -.44f), V(.24f * s, 1.88f, -.80f)];
            Tress(wisp, [.08f, .14f, 0], .8f);
        }
    }

    /// <summary>
    /// The strands join the fringe and back in locks, so the beard moves with the head and takes
    /// the same dye.
    /// </summary>
    private void Beard()
    {
        Vector3[] chin = [V(0, .12f, .78f), V(0, -.20f, .92f), V(0, -.62f, .80f), V(0, -1.0f, .72f)];
        Whisker(chin, [.22f, .28f, .22f, 0], .55f);
        foreach (int s in BothSides)
        {
            Vector3[] jaw = [V(.24f * s, .16f, .76f), V(.30f * s, -.16f, .84f), V(.24f * s, -.66f, .72f)];
            Vector3[] cheek = [V(.56f * s, .36f, .58f), V(.54f * s, .02f, .70f), V(.42f * s, -.36f, .66f)];
            Vector3[] moustache = [V(.03f * s, .30f, .90f), V(.26f * s, .26f, .92f), V(.50f * s, .10f, .86f)];
            Whisker(jaw, [.20f, .23f, 0], .55f);
            Whisker(cheek, [.15f, .20f, 0], .55f);
            Whisker(moustache, [.07f, .10f, 0], .8f);
        }
    }

    /// <summary>A lock over the skull from one place to another, in degrees. The tip stands off by a share of the head.</summary>
    private void Lock(float yaw, float pitch, float toYaw, float toPitch, float width, float bow = 0, float tip = .09f, bool blunt = false)
    {
        // Four points at t 0, 1/3, 2/3 and 1 carry the lock. The sine bows it sideways between
        // fixed ends: from yaw 30 to 50 with a bow of 12, the points lie at about 30, 47, 54 and
        // 50. The lift grows from .035 at the root to about .174 at the end for a tip of .09.
        var path = new Vector3[4];
        for (int i = 0; i < 4; i++)
        {
            float t = i / 3f, lift = MathF.Sin(t * 2.2f) * .06f + t * t * tip + .035f;
            path[i] = Skull.At(yaw + (toYaw - yaw) * t + MathF.Sin(t * MathF.PI) * bow, pitch + (toPitch - pitch) * t, lift);
        }
        // A blunt lock keeps .62 of its width at the end, where others run to a point.
        float[] widths = blunt ? [width * .6f, width, width, width * .62f] : [width * .5f, width, width * .86f, 0];
        Join(Forms.Strand(path, widths, .50f, Skull.Centre, ridge: .35f));
    }

    private void Row(int count, float fromYaw, float toYaw, float pitch, float toPitch, float width, float tip, bool blunt = false)
    {
        for (int i = 0; i < count; i++)
        {
            // count must be at least 2, as the yaws are shared out over count - 1 gaps: 5 locks
            // from 68 to 292 stand 56 degrees apart. lean spreads the ends away from 180, and the
            // .92 below draws the roots toward it, so the row fans out.
            float yaw = fromYaw + (toYaw - fromYaw) * i / (count - 1), lean = (yaw - 180) * .05f;
            // Neighbours differ a little, or the row looks like a comb.
            float vary = MathF.Sin(i * 2.4f + count);
            // vary lies between -1 and 1 and depends only on index and count, so the same design
            // always gives the same hair. It moves an end by up to 7 degrees and a width by up to
            // 8 percent.
            Lock(180 + (yaw - 180) * .92f, pitch, yaw + lean, toPitch + vary * 7, width * (1 + vary * .08f), tip: tip * (1 + vary * .2f), blunt: blunt);
        }
    }

    /// <summary>Long hair that falls down the back.</summary>
    private void Fall(int count, float half, float end, float width, float wave)
    {
        for (int i = 0; i < count; i++)
        {
            // t runs from -1 to 1 across the back, so count must be at least 2 here too. z is -.80
            // in the middle and -.46 at the edges, which curves the curtain round the head; a wave
            // of 0 leaves out the extra swing.
            float t = i / (count - 1f) * 2 - 1, x = t * half, vary = MathF.Sin(i * 2.1f);
            float z = -.80f + t * t * .34f;
            Vector3[] path =
            [
                V(x * .8f, 1.0f, z + .02f), V(x * 1.04f, .35f, z - .16f), V(x * 1.1f + wave * t, -.25f, z - .10f - wave),
                V(x * 1.08f, -.72f, z + wave * .6f), V(x * 1.2f + wave * 1.5f * t, end + vary * .12f, z - .16f),
            ];
            Tress(path, [width * .8f, width * 1.1f, width * 1.05f, width * .9f, 0], .55f);
        }
    }

    /// <summary>
    /// Takes its centre from the axis at the height of the path's end, not from the skull, as these
    /// strands hang clear of it. Tress does the same with finer steps.
    /// </summary>
    private void Whisker(Vector3[] path, float[] widths, float flat) => Join(Forms.Strand(path, widths, flat, new(0, path[^1].Y, 0), steps: 6, ridge: .25f));

    private void Tress(Vector3[] path, float[] widths, float flat)
    {
        var strand = Forms.Strand(path, widths, flat, new(0, path[^1].Y, 0), steps: 8, ridge: .25f);
        // The first strand is taken as it is, since there is no empty solid to start from; later
        // ones are joined on.
        tresses = tresses is null ? strand : tresses + strand;
    }

    private void Tie(Vector3 at, float tilt)
    {
        var band = Forms.Lathe([new(.10f, -.08f), new(.17f, -.05f), new(.17f, .05f), new(.10f, .08f)], 12);
        // A tilt of 90 leaves the band unturned and smaller ones tip it over. It is turned about
        // the origin before the move, so that at stays its centre.
        head.Add(band.Turn(default, tilt - 90, 0, 0).Move(at), design.Accent);
    }

    private void Join(Solid strand) => locks = locks is null ? strand : locks + strand;
}
