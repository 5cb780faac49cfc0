/*
 * Models the fox and its wheel of fortune. Body, Head and Stall are separate sculptures for the
 * base class to place, and share the colours of the fox. The disc of the wheel has a recipe of its
 * own, Fortune, because it turns: Stall models the fixed rim, bulbs, post and pointer, and Enliven
 * puts the disc among them. Light, rim, bulbs and disc repeat the centre at x 2.1 and y 3.7, so
 * they have to be moved together.
 */
using static Drumroad.Game.Art.Town.Things;
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>The fox swears that it's honest.</summary>
internal sealed class FoxWheel : Resident
{
    private const int Fur = 0xf08a3c, Sock = 0x5a3a42, Purple = 0x6a4fb0;

    protected override string Name => "fox";
    protected override Vector3 Neck => V(0, 2.25f, 0);
    protected override float Breath => 2.2f;
    protected override IEnumerable<(Vector3, float)> Lights => [(V(2.1f, 3.7f, -1.4f), 8)];

    protected override void Body(Sculpture s)
    {
        var vest = Forms.Lathe([new(0.5f, 0.7f), new(0.72f, 1.05f), new(0.62f, 1.8f), new(0.4f, 2.4f)], 14, depth: 0.8f);
        // Reaches forward to z 0.58, a little further than the flattened vest, so that the ivory
        // shows on the chest.
        var bib = Shapes.Ball(V(0, 1.75f, 0.28f), V(0.32f, 0.6f, 0.3f));
        s.Add(vest, Purple);
        s.Add(bib, Paint.Ivory);
        foreach (int side in BothSides)
        {
            var leg = Shapes.Limb(V(side * 0.3f, 0.2f, 0.05f), V(side * 0.32f, 0.9f, 0), 0.2f, 0.26f);
            var foot = Shapes.Ball(V(side * 0.32f, 0.13f, 0.2f), V(0.2f, 0.14f, 0.32f));
            var bowTie = Shapes.Ball(V(side * 0.2f, 2.2f, 0.5f), V(0.2f, 0.14f, 0.1f));
            s.Add(leg, Sock);
            s.Add(foot, Sock);
            s.Add(bowTie, Paint.Red);
        }

        var knot = Shapes.Ball(V(0, 2.2f, 0.54f), 0.09f);
        s.Add(knot, Paint.Gold);

        // This arm is raised on the side of the wheel, which stands at positive x.
        var raisedArm = Shapes.Limb(V(0.55f, 2.05f, 0), V(1.15f, 2.5f, 0.2f), 0.18f, 0.16f);
        var raisedPaw = Shapes.Ball(V(1.3f, 2.6f, 0.24f), 0.2f);
        var loweredArm = Shapes.Limb(V(-0.55f, 2.05f, 0), V(-0.95f, 1.35f, 0.35f), 0.18f, 0.16f);
        var loweredPaw = Shapes.Ball(V(-0.95f, 1.2f, 0.45f), 0.2f);
        s.Add(raisedArm, Purple);
        s.Add(raisedPaw, Sock);
        s.Add(loweredArm, Purple);
        s.Add(loweredPaw, Sock);

        // The tail leaves the back, swings to the side away from the wheel and rises. The last
        // width of 0 closes it in a point.
        Vector3[] tailPath = [V(0, 0.95f, -0.45f), V(-0.7f, 0.8f, -1.2f), V(-1.4f, 1.5f, -1.25f), V(-1.5f, 2.4f, -1)];
        var tail = Forms.Strand(tailPath, [0.2f, 0.46f, 0.5f, 0], 0.85f, V(0, 1, 0), steps: 10);
        // The fade lies between heights 1.7 and 2.1 while the tail ends at 2.4, so just the tip is
        // ivory.
        s.Add(tail, Dye.Fade(Fur, Paint.Ivory, V(-1.4f, 1.7f, -1.2f), V(-1.5f, 2.1f, -1.1f)));
    }

    /// <summary>
    /// The head has heights of its own: the middle of the skull is at 0.72, whereas the vest in
    /// Body ends at 2.4.
    /// </summary>
    protected override void Head(Sculpture s)
    {
        var skull = Shapes.Ball(V(0, 0.72f, 0), V(0.98f, 0.78f, 0.8f));
        var snout = Shapes.Limb(V(0, 0.5f, 0.5f), V(0, 0.42f, 1.1f), 0.42f, 0.16f);
        var head = Clay.Melt(0.2f, skull, snout);
        // Ivory below a line that climbs towards the cheeks, from 0.46 in the middle to 0.61 at x
        // = 0.5, and on the front half alone; the back of the head stays fur.
        var whiteCheeks = new Dye(p => Dye.ToVector(p.Y < 0.46f + MathF.Abs(p.X) * 0.3f && p.Z > 0 ? Paint.Ivory : Fur));
        s.Add(head, whiteCheeks);
        foreach (int side in BothSides)
        {
            // The factor side * -20 leans both ears outwards. The inner ear takes the same turns,
            // or it would poke out of the fur.
            var ear = Cone(0.42f, 0.95f, 8).Turn(default, -6, 0, side * -20).Move(side * 0.58f, 1.2f, 0);
            var innerEar = Cone(0.24f, 0.6f, 6).Turn(default, -6, 0, side * -20).Move(side * 0.57f, 1.25f, 0.2f);
            Vector3[] cheekTuftPath = [V(side * 0.7f, 0.6f, 0.2f), V(side * 1.2f, 0.42f, 0.15f), V(side * 1.45f, 0.56f, 0.05f)];
            var cheekTuft = Forms.Strand(cheekTuftPath, [0.34f, 0.22f, 0], 0.7f, V(0, 0.6f, 0));
            s.Add(ear, Fur);
            s.Add(innerEar, Sock);
            s.Add(cheekTuft, Paint.Ivory);

            // Half-shut eyes, as of somebody who knows the next number.
            var eye = Forms.Dome(0.15f, 0.08f, 10).Stand(V(side * 0.4f, 0.78f, 0.7f), V(side * 0.3f, 0.1f, 1));
            var eyelid = Beam(V(side * 0.24f, 0.9f, 0.8f), V(side * 0.58f, 0.98f, 0.68f), 0.1f, 0.12f);
            s.Add(eye, Paint.Black);
            s.Add(eyelid, Fur);
        }

        var nose = Shapes.Ball(V(0, 0.5f, 1.26f), V(0.13f, 0.1f, 0.1f));
        s.Add(nose, Paint.Black);

        Vector2[] topHatProfile = [new(0.62f, 0), new(0.4f, 0.05f), new(0.42f, 0.75f), new(0, 0.76f)];
        var topHat = Forms.Lathe(topHatProfile, 14).Turn(default, -6, 0, 12).Move(-0.1f, 1.42f, 0);
        // Raised by 0.08 along the upright hat first, then turned and moved exactly like the hat.
        // Raised after the turn, the band would sit off the hat's axis.
        var hatband = Forms.Tube(0.42f, 0.42f, 0.16f, 0.06f, 14).Move(0, 0.08f, 0).Turn(default, -6, 0, 12).Move(-0.1f, 1.42f, 0);
        s.Add(topHat, 0x4a3560);
        s.Add(hatband, Paint.Red);
    }

    protected override void Stall(Sculpture s, Sculpture lamps)
    {
        var foot = Forms.Lathe([new(1.5f, 0), new(1.35f, 0.3f), new(0.4f, 0.42f)], 16).Move(2.1f, 0, -1.9f);
        var post = Box(0.55f, 3.6f, 0.4f).Move(2.1f, 0.3f, -2.1f);
        // Turned over, the cone points down to about 5.7, just above the top of the disc at 3.7 +
        // 1.95 = 5.65.
        var pointer = Cone(0.24f, 0.55f, 3).Turn(default, 0, 0, 180).Move(2.1f, 6.25f, -1.35f);
        s.Add(foot, Purple);
        s.Add(post, Paint.Gold);
        s.Add(pointer, Paint.Red);
        for (int i = 0; i < 12; i++)
        {
            // Twelve steps of 30 degrees. Sine goes to x and cosine to y, so the first bulb is at
            // the top. The bulbs go to lamps alone, in two colours by turns.
            var bulb = Shapes.Ball(V(2.1f + MathF.Sin(i * 0.5236f) * 2.2f, 3.7f + MathF.Cos(i * 0.5236f) * 2.2f, -1.6f), 0.13f).Cast(0.1f);
            lamps.Add(bulb, i % 2 == 0 ? Paint.Lamplight : 0xffa0b0);
        }

        // A quarter turn about x makes the ring face z. Its radius of 2.1 leaves room for the disc
        // of 1.95.
        var rim = Forms.Tube(2.1f, 2.1f, 0.3f, 0.16f, 28).Turn(default, 90, 0, 0).Move(2.1f, 3.7f, -1.95f);
        s.Add(rim, Paint.Violet);
        s.Crate(-2.3f, 0, -1.6f, 1.1f, -14, 0xc08ad0);
        foreach (var (x, y, z) in ((float, float, float)[])[(-2.5f, 1.1f, -1.5f), (-2.05f, 1.1f, -1.3f), (-2.2f, 1.17f, -1.6f), (-1.4f, 0.04f, -0.6f)])
            s.Coin(x, y, z, 0.2f, x * 40);
        s.Rug(0.8f, 0.2f, 2.9f, 0x4a3570, Paint.Brass, Purple);
    }

    /// <summary>
    /// Fortune is modelled with a radius of 1, so the size 1.95 is also the radius of the disc. It
    /// hangs in front of the post, at z -1.7 against -2.1.
    /// </summary>
    protected override void Enliven(SceneObject stall) => Wheels.Add(stall, V(2.1f, 3.7f, -1.7f), 1.95f, 14, Fortune);

    public static Recipe Fortune { get; } = new("town-wheel-fortune", () =>
    {
        // One colour for each of the eight wedges; the loop below reads them by index, so the two
        // counts must match.
        int[] fields = [Paint.Tomato, Paint.Cream, 0x5ab8e8, Paint.Gold, 0x6fc070, Paint.Cream, 0xa877e8, Paint.Orange];
        var wheel = new Sculpture { ShadeReach = 0.2f };
        for (int i = 0; i < 8; i++)
        {
            float a = i * MathF.Tau / 8, b = a + MathF.Tau / 8, middle = (a + b) / 2;
            // The extra point halfway along the arc gives a wedge two outer edges, so that the
            // disc has sixteen sides instead of eight.
            Vector2[] wedge = [new(0, 0), new(MathF.Sin(a), MathF.Cos(a)), new(MathF.Sin(middle), MathF.Cos(middle)), new(MathF.Sin(b), MathF.Cos(b))];
            var field = Forms.Loft(wedge, (1, 0.06f), (1, -0.06f));
            // Set at 0.07, just before the face of the wedge at 0.06, and on the line through its
            // middle.
            var star = FlatStar(i % 2 == 0 ? 5 : 9, 0.14f, 0.07f, 0.03f).Move(MathF.Sin(middle) * 0.68f, MathF.Cos(middle) * 0.68f, 0.07f);
            wheel.Add(field, fields[i]);
            wheel.Add(star, i % 2 == 0 ? Paint.Blank : Paint.Gold);
        }

        var hub = Forms.Dome(0.17f, 0.12f, 12).Turn(default, 90, 0, 0).Move(0, 0, 0.06f);
        wheel.Add(hub, Paint.Gold);
        return wheel.Make();
    });
}
