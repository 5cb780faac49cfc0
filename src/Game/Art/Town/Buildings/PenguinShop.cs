/*
 * Gives the Resident base a penguin shopkeeper and its stall. Body is modelled about the feet and
 * Head about the neck, so that the base can place the head as a part of its own and turn it. Stall
 * adds the counter, awning and goods to s and the glowing lantern glass to lamps. Lights repeats
 * the lantern's place by hand, and the goods on the counter repeat the height of its top.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>Fair prices, flat feet.</summary>
internal sealed class PenguinShop : Resident
{
    private const int Coat = 0x3f4f8a, Beak = Paint.Orange;

    protected override string Name => "penguin";
    /// <summary>
    /// The same height as the top ring of the body's outline, so the head sits where the body ends.
    /// </summary>
    protected override Vector3 Neck => V(0, 2.1f, 0);
    protected override float Breath => 2;
    /// <summary>
    /// Close to the stall's lantern at (2.6, 4.1, 0.5), and to be moved along with it.
    /// </summary>
    protected override IEnumerable<(Vector3, float)> Lights => [(V(2.5f, 4.3f, 0.4f), 5)];

    protected override void Body(Sculpture s)
    {
        var body = Forms.Lathe([new(0.7f, 0.14f), new(1.16f, 0.6f), new(1.2f, 1.2f), new(0.86f, 2.1f)], 18, depth: 0.9f);
        // The belly reaches z 0.36 + 0.84 = 1.2, past the coat's 1.2 * 0.9 = 1.08, so the white
        // shows through in front.
        var belly = Shapes.Ball(V(0, 1.15f, 0.36f), V(0.92f, 1, 0.84f));
        s.Add(body, Coat);
        s.Add(belly, Paint.White);

        // u runs across and v from top to hem. The width grows from 1.1 to 1.7 while y falls from
        // 1.75 to 0.4. Along the middle, z goes from 1.26 to about 1.37 half way and back to 1.18,
        // which carries the cloth over the belly.
        Vector3 ApronAt(float u, float v) =>
            V((u - 0.5f) * (1.1f + v * 0.6f), 1.75f - v * 1.35f, 1.14f + 0.12f * MathF.Cos((u - 0.5f) * 3) - 0.1f * v + 0.16f * MathF.Sin(v * 3));
        var apron = Forms.Sheet(8, 5, 0.07f, ApronAt);
        var pocket = Box(0.6f, 0.36f, 0.07f).Turn(default, 6, 0, 0).Move(0, 0.75f, 1.42f);
        s.Add(apron, 0x5ac0a8);
        s.Add(pocket, 0x8fe0cc);
        foreach (int side in BothSides)
        {
            var foot = Shapes.Ball(V(side * 0.45f, 0.1f, 0.55f), V(0.36f, 0.12f, 0.5f));
            Vector3[] flipperPath = [V(side * 0.85f, 1.9f, 0), V(side * 1.4f, 1.3f, 0.2f), V(side * 1.55f, 0.75f, 0.35f)];
            var flipper = Forms.Strand(flipperPath, [0.26f, 0.3f, 0.06f], 0.4f, V(0, 1.2f, 0));
            s.Add(foot, Beak);
            s.Add(flipper, Coat);
        }

        // The scarf starts below the neck joint at 2.1 and wraps it, hiding the seam. It belongs
        // to the body and so keeps still when the head turns.
        var scarf = Forms.Tube(0.95f, 0.85f, 0.42f, 0.2f, 16, 0.9f).Move(0, 1.85f, 0);
        var scarfEnd = Forms.Sheet(2, 4, 0.1f, (u, v) => V(0.45f + u * 0.36f + v * 0.1f, 1.95f - v * 0.9f, 0.98f + v * 0.2f));
        s.Add(scarf, Paint.Tomato);
        s.Add(scarfEnd, Paint.Tomato);
    }

    protected override void Head(Sculpture s)
    {
        var skull = Shapes.Ball(V(0, 0.78f, 0), V(0.98f, 0.86f, 0.88f));
        var leftPatch = Shapes.Ball(V(-0.36f, 0.78f, 0.42f), V(0.5f, 0.56f, 0.5f));
        var rightPatch = Shapes.Ball(V(0.36f, 0.78f, 0.42f), V(0.5f, 0.56f, 0.5f));
        var chin = Shapes.Ball(V(0, 0.52f, 0.42f), V(0.6f, 0.4f, 0.5f));
        // Both eye patches and the chin melt into one white face. It reaches z 0.92, just past the
        // skull's 0.88.
        var face = Clay.Melt(0.1f, leftPatch, rightPatch, chin);
        s.Add(skull, Coat);
        s.Add(face, Paint.White);

        var upperBeak = Shapes.Ball(V(0, 0.6f, 1), V(0.32f, 0.13f, 0.34f));
        var lowerBeak = Shapes.Ball(V(0, 0.48f, 0.96f), V(0.24f, 0.1f, 0.24f));
        var beak = Clay.Melt(0.06f, upperBeak, lowerBeak);
        s.Add(beak, Beak);
        Eyes(s, V(0.4f, 0.74f, 0.9f), 0.15f);
        foreach (int side in BothSides)
        {
            var cheek = Forms.Dome(0.13f, 0.03f, 9).Stand(V(side * 0.66f, 0.55f, 0.76f), V(side * 0.7f, 0, 1));
            s.Add(cheek, 0xffb0b8);
        }

        // A green eyeshade, for honest sums.
        var band = Forms.Tube(0.96f, 0.92f, 0.2f, 0.12f, 18, 0.9f).Move(0, 1.16f, 0);
        var visor = Forms.Sheet(10, 3, 0.06f, (u, v) =>
        {
            // across runs from -1 to 1, so arc is 1 in the middle and 0 at the ends. The brim then
            // reaches from z 0.76 to 1.26 in the middle and shrinks to nothing at the sides. Max
            // keeps rounding at the ends from putting a negative number under the root, which
            // would give NaN.
            float across = u * 2 - 1, arc = MathF.Sqrt(MathF.Max(0, 1 - across * across));
            return V((u - 0.5f) * 1.7f, 1.26f - v * 0.1f - MathF.Abs(u - 0.5f) * 0.1f, arc * (0.66f + v * 0.5f) + 0.1f);
        });
        s.Add(band, 0x3f9a70);
        s.Add(visor, 0x6fd0a0);
    }

    protected override void Stall(Sculpture s, Sculpture lamps)
    {
        var counter = Box(3.1f, 1.45f, 1.1f).Move(2.1f, 0, 0.6f);
        var counterTop = Box(3.4f, 0.2f, 1.4f).Move(2.1f, 1.45f, 0.6f);
        s.Add(counter, 0x7fb8e8);
        s.Add(counterTop, Paint.Cream);
        for (int i = 0; i < 4; i++)
        {
            var slat = Box(0.4f, 1.3f, 0.08f).Move(0.95f + i * 0.78f, 0.05f, 1.16f);
            s.Add(slat, Paint.Cream);
        }

        foreach (float x in (float[])[-1.9f, 3.6f])
            foreach (float z in (float[])[-1.9f, 1])
            {
                // Back posts are taller because the awning falls from 5.6 at the back to 4.25 at
                // the front edge.
                var post = Box(0.2f, z > 0 ? 4.6f : 5.4f, 0.2f).Move(x, 0, z);
                s.Add(post, Paint.Wood);
            }
        for (int i = 0; i < 9; i++)
        {
            // Strip i ends where strip i + 1 begins, so nine strips of 0.68 run unbroken from x
            // -2.2 to 3.92. Past v 0.8 the cloth drops a further 0.25 and makes a hanging edge.
            Vector3 AwningAt(float u, float v) => V(-2.2f + (i + u) * 0.68f, 5.6f - v * 1.1f - (v > 0.8f ? 0.25f : 0), -2.1f + v * 3.7f);
            var awning = Forms.Sheet(1, 4, 0.1f, AwningAt);
            s.Add(awning, i % 2 == 0 ? 0x4f94d8 : Paint.White);
        }

        var lowerIce = Shapes.Block(V(1.2f, 1.85f, 0.6f), V(0.42f, 0.24f, 0.36f), 0.06f);
        var upperIce = Shapes.Block(V(1.5f, 2.2f, 0.5f), V(0.34f, 0.2f, 0.3f), 0.06f);
        s.Add(lowerIce, Paint.Snow);
        s.Add(upperIce, Paint.White);
        // The bottles stand at 1.65, the counter's 1.45 plus 0.2 for its top.
        s.Bottle(2.2f, 1.65f, 0.6f, 0xe87ab8, 0.9f);
        s.Bottle(2.7f, 1.65f, 0.4f, 0x6fd070, 1, 1);
        s.Bottle(3.1f, 1.65f, 0.8f, Paint.Gold, 0.85f, 2);
        s.Crate(-2.3f, 0, -0.7f, 1.1f, 10, 0xc99a68);
        s.Crate(-2.2f, 1.1f, -0.75f, 0.85f, -8);
        s.Barrel(-3.3f, 0, 0.4f, 0.7f, inside: 0x8ad0f0);
        s.Lantern(2.6f, 4.1f, 0.5f, 0.8f);
        // Takes the same four numbers as the lantern above, or the glass would leave its frame.
        lamps.LanternGlass(2.6f, 4.1f, 0.5f, 0.8f);
    }
}
