/*
 * Builds the arms of a body, one side per call, and adds them to the shared body mesh. DressArm
 * lays down the bare or clothed arm first, then adds sleeve, glove, hand and shoulder piece as the
 * design asks. The side s is a sign that multiplies x, so one set of measurements serves both
 * arms, and angles about z take the same sign. Pieces are placed in the body's own space and tied
 * to bones through the skin that is passed along with them.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;

namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>Sleeves, gloves and shoulders. In each, s is the side.</summary>
internal sealed partial class Tailor
{
    /// <summary>
    /// Joint positions and bone directions for one arm, worked out from the side on each read.
    /// Sleeves and gloves are placed along these directions, so moving a joint moves them too,
    /// while the fist and the shoulder pieces have coordinates of their own.
    /// </summary>
    private readonly record struct Arm(int Side)
    {
        public Vector3 Shoulder => V(.42f * Side, 1.84f, 0);
        public Vector3 Elbow => V(.82f * Side, 1.42f, .03f);
        public Vector3 Wrist => V(.97f * Side, 1.14f, .08f);
        public Vector3 ToElbow => Vector3.Normalize(Elbow - Shoulder);
        public Vector3 ToWrist => Vector3.Normalize(Wrist - Elbow);
    }

    private void DressArm(int s)
    {
        var arm = new Arm(s);
        var upperArm = Limb(arm.Shoulder, arm.Elbow, .165f, .14f);
        var forearm = Limb(arm.Elbow, arm.Wrist, .14f, .135f);
        // Short and puffed sleeves cover only the top of the arm, so the limb beneath them is
        // painted as skin. Long and wide sleeves colour the limb itself as cloth.
        bool isBare = design.Sleeve is Sleeve.Bare or Sleeve.Short or Sleeve.Puffed;
        body.Add(Clay.Melt(.06f, upperArm, forearm), isBare ? design.Skin : design.Cloth, KnightSkin.Arm(s));
        SewSleeve(arm);
        PullOnGlove(arm);
        Fist(s);
        DressShoulder(s);
    }

    /// <summary>
    /// Adds what lies over the limb. A bare sleeve has no case and adds nothing.
    /// </summary>
    private void SewSleeve(Arm arm)
    {
        var skin = KnightSkin.Arm(arm.Side);
        switch (design.Sleeve)
        {
            case Sleeve.Long:
                // A long sleeve needs no extra tube, since DressArm has already painted the limb
                // as cloth. Only the print is laid over the upper arm.
                PrintLimb(arm.Shoulder, arm.Elbow, .18f, skin);
                break;
            case Sleeve.Short:
                var sleeve = Forms.Tube(.20f, .225f, .40f, .05f).Stand(Vector3.Lerp(arm.Shoulder, arm.Elbow, .05f), arm.ToElbow);
                body.Add(sleeve, design.Second, skin);
                break;
            case Sleeve.Puffed:
                var puff = Ball(V(.55f * arm.Side, 1.78f, 0), V(.27f, .25f, .27f));
                var cuff = Forms.Tube(.20f, .20f, .07f, .05f).Stand(V(.70f * arm.Side, 1.59f, .02f), arm.ToElbow);
                body.Add(puff, design.Second, skin);
                body.Add(cuff, design.Trim, skin);
                break;
            case Sleeve.Wide:
                // Lerp does not clamp, so the negative amount starts the bell before the elbow, on
                // the forearm's own line. The forearm is about .32 long, so the bell begins about
                // .10 above the elbow and its .48 reach past the wrist.
                var top = Vector3.Lerp(arm.Elbow, arm.Wrist, -.30f);
                var bell = Forms.Tube(.18f, .275f, .48f, .04f, 16).Stand(top, arm.ToWrist);
                // Starts at .42 along a bell of .48 with the radius of the bell's mouth, so the
                // band overlaps the end and leaves no gap.
                var edging = Forms.Tube(.275f, .29f, .075f, .05f, 16).Stand(top + arm.ToWrist * .42f, arm.ToWrist);
                body.Add(bell, Cloth(design.Second), KnightSkin.Forearm(arm.Side));
                body.Add(edging, design.Trim, KnightSkin.Forearm(arm.Side));
                break;
        }
    }

    private void PullOnGlove(Arm arm)
    {
        // Stands a tube so that it runs from the hand back towards the elbow. A positive past
        // starts it beyond the wrist, a negative one up the forearm. The gauntlet starts at .07
        // and is .34 long, so it ends at -.27, and its rim at -.25 overlaps that end.
        Solid AtWrist(Solid tube, float past) => tube.Stand(arm.Wrist + arm.ToWrist * past, -arm.ToWrist);
        var skin = KnightSkin.Forearm(arm.Side);
        switch (design.Glove)
        {
            case Glove.Gauntlet:
                var gauntlet = AtWrist(Forms.Tube(.175f, .235f, .34f, .05f), .07f);
                var rim = AtWrist(Forms.Tube(.245f, .265f, .06f, .07f), -.25f);
                body.Add(gauntlet, design.Metal, skin);
                body.Add(rim, design.Trim, skin);
                break;
            case Glove.Leather:
                var cuff = AtWrist(Forms.Tube(.175f, .21f, .25f, .05f), .05f);
                body.Add(cuff, Dye.Mix(design.Leather, Paint.Parchment, .3f), skin);
                break;
            case Glove.Wraps:
                var wrap = Forms.Tube(.165f, .17f, .085f, .04f);
                // The bands start at .05, -.05 and -.15. Being .085 long, they leave narrow gaps
                // through which the arm shows.
                for (int i = 0; i < 3; i++) body.Add(AtWrist(wrap, .05f - i * .10f), i == 1 ? design.Leather : design.Second, skin);
                break;
        }
    }

    /// <summary>A closed hand around what is held along z. Hands are drawn smaller by their bones, so they are made large.</summary>
    private void Fist(int s)
    {
        var centre = V(1.04f * s, 1.0f, .10f);
        var fingers = Block(centre, V(.17f, .205f, .205f), .15f).Turn(centre, 0, 0, 24 * s);
        var thumb = Limb(V(.93f * s, 1.08f, .24f), V(1.05f * s, .97f, .31f), .08f, .075f);
        // Wraps cover only the forearm, so a wrapped hand is painted as skin, like a bare one.
        int colour = design.Glove switch { Glove.Gauntlet => design.Metal, Glove.Leather => design.Leather, _ => design.Skin };
        body.AddWhole(Clay.Melt(.05f, fingers, thumb), colour, KnightSkin.Hand(s));
    }

    private void DressShoulder(int s)
    {
        // The common anchor for most shoulder pieces. The hanging plates use coordinates of their
        // own, and a design without a shoulder piece falls through the switch.
        var at = V(.54f * s, 1.86f, 0);
        switch (design.Shoulder)
        {
            case Shoulder.Pauldron or Shoulder.Spiked: Pauldron(s, at); break;
            case Shoulder.Fur: ShoulderFur(s, at); break;
            case Shoulder.Plates: ShoulderPlates(s); break;
            case Shoulder.Epaulette: Epaulette(s, at); break;
            case Shoulder.Leather: ShoulderCap(s, at, .29f, .22f, design.Leather, Dye.Mix(design.Leather, Bleach, .4f)); break;
        }
    }

    private void Pauldron(int s, Vector3 at)
    {
        // Two caps overlap: a larger one on top and a smaller one lower and further out, with a
        // duller rim. The spiked kind shares them and adds its spikes after the early return.
        ShoulderCap(s, at + V(.02f * s, .02f, 0), .31f, .25f, design.Metal, design.Trim);
        ShoulderCap(s, V(.64f * s, 1.72f, 0), .26f, .20f, design.Metal, Dye.Mix(design.Metal, 0x6a6a9a, .35f));
        if (design.Shoulder != Shoulder.Spiked) return;

        var spike = Forms.Lathe([new(.085f, 0), new(.06f, .14f), new(0, .36f)], 8);
        // One spike stands in front and one behind. Scaling z by 1.6 in the direction makes them
        // lean apart as well as outwards.
        foreach (float z in (float[])[-.14f, .14f])
            body.Add(spike.Stand(V(.62f * s, 2.0f, z), Vector3.Normalize(V(.55f * s, .8f, z * 1.6f))), design.Trim, KnightSkin.Shoulder(s));
    }

    private void ShoulderFur(int s, Vector3 at)
    {
        var fur = Dye.Fade(design.Accent, Lighter(design.Accent, .35f), at - V(0, .1f, 0), at + V(0, .25f, 0));
        for (int i = 0; i < 9; i++)
        {
            // Nine tufts stand 40 degrees apart in a ring. Only the cosine, which feeds x, is
            // multiplied by the side, so the two shoulders mirror each other.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            var root = at + V(0, .02f, 0) + V(cos * .17f * s, .05f, sin * .20f);
            // The bend rises above the root and the tip drops below it, so the tuft arches over
            // and hangs. The last width of 0 brings it to a point.
            var tuft = Tuft(root, V(cos * .14f * s, .06f, sin * .14f), V((cos * .24f + .05f) * s, -.12f, sin * .26f), [.14f, .15f, 0], at);
            body.Add(tuft, fur, KnightSkin.Shoulder(s));
        }
        var pad = Ball(at + V(0, .05f, 0), V(.26f, .20f, .28f));
        body.Add(pad, design.Accent, KnightSkin.Shoulder(s));
    }

    private void ShoulderPlates(int s)
    {
        var skin = KnightSkin.Shoulder(s);
        for (int i = 0; i < 3; i++)
        {
            float drop = i * .17f;
            // Each plate sits .17 lower and .075 further out than the one before, so the three
            // hang like steps down the arm.
            var at = V((.62f + i * .075f) * s, 1.86f - drop, 0);
            var plate = Block(at, V(.045f, .115f, .30f - i * .01f), .03f).Turn(at, 0, 0, 24 * s);
            // The edging is the same plate grown by .012 and cut off below a slanted plane. The
            // growth makes it stand proud of the plate, so only the lower border shows in the trim
            // colour.
            var edging = plate.Grow(.012f).Below(at with { Y = 1.80f - drop }, V(.35f * s, 1, 0));
            body.Add(plate, i == 2 ? design.Accent : design.Metal, skin, cell: .035f);
            body.Add(edging, design.Trim, skin, cell: .035f);
        }
        var pad = Ball(V(.50f * s, 1.93f, 0), V(.20f, .12f, .25f));
        body.Add(pad, design.Metal, skin);
    }

    private void Epaulette(int s, Vector3 at)
    {
        var board = Ball(at + V(0, .09f, 0), V(.25f, .085f, .23f)).Turn(at, 0, 0, -16 * s);
        body.Add(board, design.Trim, KnightSkin.Shoulder(s));
        for (int i = -3; i <= 3; i++)
        {
            // Seven strands spread to 1.26 radians either way, about 72 degrees. The cosine stays
            // positive over that range, which keeps the fringe on the outer side of the shoulder.
            var (sin, cos) = MathF.SinCos(i * .42f);
            var top = at + V(cos * .23f * s, .05f, sin * .23f);
            var fringe = Limb(top, top + V(.05f * s, -.14f, sin * .03f), .042f, .035f);
            body.Add(fringe, Dye.Mix(design.Trim, 0xb06a20, .25f), KnightSkin.Shoulder(s), cell: .035f);
        }
    }

    private void ShoulderCap(int s, Vector3 at, float radius, float height, int colour, int rimColour)
    {
        // The axis leans towards the neck, so the cap slopes down and outwards with the shoulder.
        var up = Vector3.Normalize(V(-.42f * s, .90f, 0));
        var dome = Forms.Dome(radius, height, depth: 1.04f).Stand(at, up);
        // The rim is wider than the dome, starts just below its base and shares its depth of 1.04,
        // so it follows the same oval and hides the open edge.
        var rim = Forms.Tube(radius + .03f, radius + .022f, .07f, .06f, 16, 1.04f).Stand(at - up * .02f, up);
        body.Add(dome, colour, KnightSkin.Shoulder(s));
        body.Add(rim, rimColour, KnightSkin.Shoulder(s));
    }

    /// <summary>A tuft of fur that lies around a centre. Bend and tip count from its root.</summary>
    private static Solid Tuft(Vector3 root, Vector3 bend, Vector3 tip, float[] widths, Vector3 centre) =>
        Forms.Strand([root, root + bend, root + tip], widths, .7f, centre, 5, 3);
}
