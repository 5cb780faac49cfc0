/*
 * Models one piece of face wear from a Design: its family picks the shape, and its main and trim
 * colours dye the parts. Make runs Grind, adds the richer form's ornaments if asked, and then
 * turns the gathered parts into a mesh. The builders share the sculpture worn and add their
 * finished solids to it. Most parts are shaped around the origin, and BeforeEye then turns and
 * moves them to an eye; straps, wires and feathers are placed in head coordinates from the start.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Knights.Glasses;

/// <summary>Makes glasses, masks and moustaches. They fit the head: its eyes look out through the frames.</summary>
internal sealed class Optician(Design design)
{
    /// <summary>
    /// The centre of an eye is (.37 * s, .63, .93), where s is the side, y points up and z out of
    /// the face.
    /// </summary>
    private const float EyeX = .37f, EyeY = .63f, EyeZ = .93f;

    private readonly Sculpture worn = new() { Cell = .03f, Tolerance = .005f, ShadeReach = .2f, Shade = .6f };

    /// <summary>
    /// Call it once for each Optician: worn keeps its parts, so a second call would add them again.
    /// </summary>
    public MeshData Make(bool isRicher)
    {
        Grind();
        if (isRicher) Adorn();
        return worn.Make();
    }

    /// <summary>
    /// Family names must match exactly, case included; an unknown one gets plain round frames. In
    /// the outlines, t is an angle from straight up, and the function gives the radius there.
    /// </summary>
    private void Grind()
    {
        switch (design.Family)
        {
            case "Square": Frames(Rounded(.30f, .25f), .055f); break;
            // The outline bulges to .27 + .13 = .40 at about 60 degrees from upright. As it is
            // lopsided, it must be mirrored, or both corners would point the same way.
            case "CatEye": Frames(Badge.Around(24, t => .27f + .13f * Lobe(t, 1.05f, 6)), .06f, mirrored: true); break;
            case "Heart": Frames(Sized(Emblem.Heart, .36f), .075f); break;
            case "Star": Frames(Forms.Star(5, .46f, .27f), .075f); break;
            case "Flower": Frames(Sized(Emblem.Flower, .37f), .085f); break;
            // The absolute cosine makes two opposite bulges, so the outline is longest, .38, along
            // one slanting line and .24 across it.
            case "Leaf": Frames(Badge.Around(20, t => .24f + .14f * MathF.Pow(MathF.Abs(MathF.Cos(t - .9f)), 4)), .065f, mirrored: true); break;
            case "Snowflake": Frames(Forms.Star(6, .42f, .28f), .06f); break;
            // Two lobes make the wing: a large upper one and a small one below it, near 2.4
            // radians.
            case "Butterfly": Frames(Badge.Around(26, t => .24f + .22f * Lobe(t, .95f, 3) + .08f * Lobe(t, 2.4f, 4)), .085f, mirrored: true); break;
            case "Bubble": Frames(Circle(22, .37f), .10f, thickness: .13f); break;
            // Where the cosine is above .1, the radius times the cosine is always .028, which cuts
            // the top off flat at that height. At .1 itself both branches give .28, so the outline
            // has no jump.
            case "HalfMoon": Frames(Badge.Around(22, t => MathF.Cos(t) > .1f ? .28f * .1f / MathF.Cos(t) : .28f), .05f, drop: .12f); break;
            case "PinceNez": Frames(Circle(20, .25f), .04f, hasArms: false, drop: .05f); break;
            case "Shades": Frames(Rounded(.33f, .24f), .06f, tint: Dye.Mix(design.Trim, 0x1a1230, .45f)); break;
            case "Swirl": Swirls(); break;
            case "Goggles": Goggles(); break;
            case "Monocle": Monocle(); break;
            case "Patch": Eyepatch(); break;
            case "Mask": Mask(); break;
            case "Visor": Visor(); break;
            case "Moustache": Moustache(); break;
            default: Frames(Circle(22, .31f), .055f); break;
        }
    }

    /// <summary>
    /// Builds two rims with their lenses, the arms and one bridge. Without a tint the lens is only
    /// a glint. A drop lowers rims, lenses and bridge, while the arms keep to eye height.
    /// </summary>
    private void Frames(Vector2[] outline, float width, float thickness = .07f, bool mirrored = false, bool hasArms = true, int? tint = null, float drop = 0)
    {
        foreach (int s in BothSides)
        {
            // ForSide also reverses the points, because mirroring alone would turn their winding
            // round.
            var own = mirrored ? ForSide(outline, s) : outline;
            worn.Add(BeforeEye(Forms.Rim(own, width, thickness), s, drop), design.Main);
            if (tint is { } colour) TintedLens(own, colour, s, drop);
            else ClearLens(own, s, drop);

            // The arm starts at 95 percent of the outline's widest reach, so it meets rims of
            // different widths: for the default circle of .31 that is x of about .66.
            var hinge = V((EyeX + own.Max(p => MathF.Abs(p.X)) * .95f) * s, EyeY + .03f, EyeZ - .10f);
            var arm = Wire(.032f, hinge, V(.88f * s, EyeY + .05f, .46f), V(.97f * s, EyeY + .02f, -.05f));
            if (hasArms) worn.Add(arm, design.Main);
        }
        float y = EyeY - drop;
        var bridge = Wire(.036f, V(-.10f, y + .03f, EyeZ + .02f), V(0, y + .08f, EyeZ + .05f), V(.10f, y + .03f, EyeZ + .02f));
        worn.Add(bridge, design.Main);
    }

    private void TintedLens(Vector2[] outline, int tint, int s, float drop)
    {
        // The lens is nine tenths of the frame's outline. The glint's depths go up to .045 against
        // the lens's .03, so that it stands in front.
        var lens = Forms.Loft([.. outline.Select(p => p * .9f)], (0, .03f), (1, .015f), (1, -.01f));
        var glint = Forms.Loft([new(-.02f, .13f), new(.06f, .13f), new(-.04f, -.12f), new(-.12f, -.12f)], (1, .045f), (1, .02f));
        worn.Add(BeforeEye(lens, s, drop), Dye.Fade(tint, Lighter(tint, .35f), V(EyeX * s, EyeY - .2f, 0), V(EyeX * s - .1f, EyeY + .24f, 0)));
        worn.Add(BeforeEye(glint, s, drop), Paint.Blank);
    }

    /// <summary>All that shows of clear glass is a glint.</summary>
    private void ClearLens(Vector2[] outline, int s, float drop)
    {
        // The place comes from the outline's own bounds, so it suits different frames. It uses the
        // least x on both sides, which puts both glints on the same side of their lenses.
        var glint = Forms.Loft([new(-.015f, .05f), new(.015f, .05f), new(.015f, -.05f), new(-.015f, -.05f)], (1, .012f), (1, 0))
            .Move(outline.Min(p => p.X) * .8f, outline.Max(p => p.Y) * .45f, .02f);
        worn.Add(BeforeEye(glint, s, drop), Paint.Blank);
    }

    private void Swirls()
    {
        Frames(Circle(22, .33f), .05f, tint: Lighter(design.Trim, .5f));
        foreach (int s in BothSides)
        {
            // The radius grows by .018 a point, up to .252, which stays inside the rim of .33.
            // Fourteen steps of .85 radians make nearly two turns, and s makes the two spirals run
            // opposite ways.
            Vector3[] path = [.. Enumerable.Range(0, 15).Select(i => V(MathF.Cos(i * .85f * s) * .018f * i, MathF.Sin(i * .85f * s) * .018f * i, .05f))];
            var swirl = Forms.Strand(path, [.. path.Select(_ => .022f)], .6f, V(0, 0, -5), 4, 36);
            worn.Add(BeforeEye(swirl, s), design.Main);
        }
    }

    private void Goggles()
    {
        var cup = Forms.Rim(Circle(20, .36f), .085f, .20f);
        var ring = Forms.Rim(Circle(20, .30f), .035f, .24f);
        var rivet = Forms.Dome(.035f, .03f, 6).Turn(default, 90, 0, 0);
        foreach (int s in BothSides)
        {
            worn.Add(BeforeEye(cup, s), design.Main);
            worn.Add(BeforeEye(ring, s), design.Trim);
            for (int i = 0; i < 4; i++)
            {
                // Quarter turns from about 45 degrees put the rivets on the diagonals, at .32,
                // between the ring's .30 and the cup's .36.
                float turn = i * 1.57f + .78f;
                worn.Add(BeforeEye(rivet.Move(MathF.Cos(turn) * .32f, MathF.Sin(turn) * .32f, .10f), s), design.Trim);
            }
        }

        var strap = Forms.Sheet(26, 1, .05f, (u, v) =>
        {
            // The angle counts from straight ahead and runs from 42 to 318 degrees by way of the
            // back, at 180. The gap of 84 degrees in front is left for the cups.
            float turn = (42 + 276 * u) * MathF.PI / 180;
            return V(MathF.Sin(turn) * .99f, EyeY + .11f - v * .20f, MathF.Cos(turn) * .92f);
        });
        var bridge = Wire(.05f, V(-.08f, EyeY, EyeZ + .04f), V(.08f, EyeY, EyeZ + .04f));
        worn.Add(strap, Dye.Mix(design.Main, Paint.Pitch, .4f));
        worn.Add(bridge, design.Trim);
    }

    /// <summary>
    /// Worn on side 1 only, so it needs no bridge or arms; the chain hangs from the rim down past
    /// the cheek.
    /// </summary>
    private void Monocle()
    {
        var rim = Forms.Rim(Circle(24, .33f), .05f, .08f);
        var edging = Forms.Rim(Circle(24, .36f), .03f, .05f);
        var chain = Wire(.016f, V(.66f, EyeY - .12f, .72f), V(.80f, .18f, .60f), V(.74f, -.06f, .50f), V(.62f, -.18f, .46f));
        worn.Add(BeforeEye(rim, 1), design.Main);
        worn.Add(BeforeEye(edging, 1), design.Trim);
        worn.Add(chain, design.Main);
    }

    private void Eyepatch()
    {
        var patch = Forms.Loft(Badge.Around(20, t => .30f + .05f * MathF.Cos(t * 2 + 1.5f)), (0, .08f), (.8f, .05f), (1, 0), (1, -.03f));
        // The trim colour also picks the badge: a star for gold, a moon for anything else.
        var badge = Badge.Of(design.Trim == Paint.Gold ? Emblem.Star : Emblem.Moon, .13f, .04f).Move(0, 0, .08f);
        var strap = Forms.Sheet(28, 1, .035f, (u, v) =>
        {
            float turn = u * MathF.Tau;
            // A full loop round the head that slants: its upper edge reaches y 1.13 on the side
            // away from the patch and .57 on the patch's side.
            return V(-MathF.Sin(turn) * .955f, EyeY + .22f + MathF.Sin(turn) * .28f - v * .07f, MathF.Cos(turn) * .88f);
        });
        worn.Add(BeforeEye(patch, 1), design.Main);
        worn.Add(BeforeEye(badge, 1), design.Trim);
        worn.Add(strap, design.Main);
    }

    private void Mask()
    {
        foreach (int s in BothSides)
        {
            var outline = ForSide(Badge.Around(26, t => .33f + .17f * Lobe(t, 1.05f, 5)), s);
            var cloth = Forms.Rim(outline, .14f, .05f);
            // The edging follows the cloth's outline but is thicker, .08 against .05, so it shows
            // beyond the cloth's surface.
            var edging = Forms.Rim(outline, .03f, .08f);
            var tie = Wire(.03f, V(.72f * s, EyeY + .10f, .72f), V(.92f * s, EyeY + .10f, .30f), V(.97f * s, EyeY + .06f, -.2f));
            var feather = Forms.Strand([V(.66f * s, EyeY + .24f, .78f), V(.94f * s, EyeY + .52f, .66f), V(1.04f * s, EyeY + .92f, .44f)],
                [.05f, .12f, 0], .3f, V(0, EyeY, 0), 6, 5);
            worn.Add(BeforeEye(cloth, s), design.Main);
            worn.Add(BeforeEye(edging, s), design.Trim);
            worn.Add(tie, design.Main);
            worn.Add(feather, design.Trim);
        }
        // Each half of the mask is built around its own eye, and this flat ball joins them over
        // the nose.
        var bridge = Ball(V(0, EyeY + .04f, EyeZ - .01f), V(.11f, .12f, .05f));
        worn.Add(bridge, design.Main);
    }

    private void Visor()
    {
        Vector3 Place(float u, float v, float off)
        {
            // u runs across 118 degrees with .5 straight ahead, and v runs down .42 from the top.
            // off pushes a point outward.
            float turn = (u - .5f) * -118 * MathF.PI / 180, r = 1.05f + off;
            return V(MathF.Sin(turn) * r, EyeY + .23f - v * .42f + MathF.Abs(MathF.Sin(turn)) * .05f, MathF.Cos(turn) * r * .97f);
        }
        // Each edging covers .14 of the pane's height and lies .01 outside it. The two calls reach
        // from -.04 and up to 1.06, so they wrap both borders.
        Solid Edging(float top) => Forms.Sheet(18, 1, .08f, (u, v) => Place(u, top + v * .14f, .01f));
        int tint = Dye.Mix(design.Trim, 0x1a1840, .35f);
        var pane = Forms.Sheet(18, 2, .03f, (u, v) => Place(u, v, 0));
        var hinge = Forms.Lathe([new(.17f, -.04f), new(.17f, .05f), new(0, .07f)], 12);
        worn.Add(pane, Upward(tint, Lighter(tint, .5f), EyeY - .2f, EyeY + .25f));
        worn.Add(Edging(-.04f), design.Main);
        worn.Add(Edging(.92f), design.Main);
        foreach (int s in BothSides) worn.Add(hinge.Stand(V(.96f * s, EyeY + .04f, .30f), V(s, 0, .25f)), design.Main);
    }

    private void Moustache()
    {
        foreach (int s in BothSides)
        {
            var whisker = Forms.Strand([V(.01f * s, .33f, .93f), V(.20f * s, .30f, .96f), V(.42f * s, .32f, .88f), V(.60f * s, .50f, .80f)],
                [.07f, .115f, .075f, 0], .8f, V(0, .3f, 0), 7, 9, crease: .3f);
            // The dye starts as the main colour under the nose and turns to the trim toward the
            // tips.
            worn.Add(whisker, Dye.Fade(design.Main, design.Trim, V(0, 0, 0), V(.6f * s, .1f, 0)));
        }

        // Only a red trim brings the brows as well; other moustaches end here.
        if (design.Trim != Paint.Red) return;
        foreach (int s in BothSides)
        {
            var brow = Forms.Strand([V(.12f * s, .94f, .90f), V(.36f * s, 1.10f, .88f), V(.66f * s, 1.16f, .70f)], [.06f, .10f, .02f], .7f, V(0, .9f, 0), 6, 6);
            worn.Add(brow, design.Main);
        }
    }

    /// <summary>Gold wings and a stone mark the second form.</summary>
    private void Adorn()
    {
        // Three feathers a side spring from one root and fan out, with tips at y 1.33, 1.09 and
        // .85; the middle one is blank, the others gold. The places are fixed, whatever the
        // family.
        foreach (int s in BothSides)
            for (int i = 0; i < 3; i++)
            {
                var root = V(.74f * s, EyeY + .12f, .72f);
                var bend = V((.98f + i * .04f) * s, EyeY + .34f - i * .10f, .62f);
                var tip = V((1.24f + i * .03f) * s, EyeY + .70f - i * .24f, .46f);
                var feather = Forms.Strand([root, bend, tip], [.03f, .09f, 0], .3f, V(0, EyeY, 0), 5, 4, crease: .2f);
                worn.Add(feather, i == 1 ? Paint.Blank : BrightGold);
            }
        var ruby = Diamond(.07f, .09f).Move(0, EyeY + .10f, EyeZ + .07f);
        worn.Add(ruby, 0xff5a6a);
    }

    /// <summary>Brings a part from the middle before an eye, turned with the curve of the face.</summary>
    private static Solid BeforeEye(Solid part, int s, float drop = 0) => part.Turn(default, 4, 17 * s, 0).Move(EyeX * s, EyeY - drop, EyeZ);

    /// <summary>
    /// Gives every point the same width, and two steps for each point, so longer wires stay as
    /// smooth as short ones.
    /// </summary>
    private static Solid Wire(float width, params Vector3[] path) => Forms.Strand(path, [.. path.Select(_ => width)], 1, V(0, EyeY - 3, 0), 6, path.Length * 2);

    /// <summary>The right eye's outline, mirrored for the left.</summary>
    private static Vector2[] ForSide(Vector2[] outline, int s) => s < 0 ? [.. outline.Select(p => p with { X = -p.X }).Reverse()] : outline;

    /// <summary>A bulge of an outline: 1 toward one turn, and falling to 0 the sooner the sharper it is.</summary>
    private static float Lobe(float turn, float toward, float sharpness) => MathF.Pow(MathF.Max(0, MathF.Cos(turn - toward)), sharpness);

    private static Vector2[] Circle(int corners, float radius) => Badge.Around(corners, _ => radius);

    private static Vector2[] Sized(Emblem emblem, float size) => [.. Badge.Outline(emblem).Select(p => p * size)];

    /// <summary>A rectangle whose corners give way a little.</summary>
    private static Vector2[] Rounded(float halfWidth, float halfHeight) => Badge.Around(28, t =>
    {
        // The fifth powers lie between an ellipse, at 2, and a sharp rectangle. For halves of .30
        // and .25 the radius is .25 straight up and .30 sideways.
        float x = MathF.Abs(MathF.Sin(t)) / halfWidth, y = MathF.Abs(MathF.Cos(t)) / halfHeight;
        return 1 / MathF.Pow(MathF.Pow(x, 5) + MathF.Pow(y, 5), .2f);
    });
}
