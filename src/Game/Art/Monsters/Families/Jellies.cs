/*
 * Builds one jelly monster for a form from 0 to 4. Design reads the colour pair for that form and
 * returns a MonsterDesign holding the face, temper and joint positions, with the nested Sculpt as
 * the callback that shapes the body. Sculpt captures form and both colours, and calls Riders for
 * the forms that carry smaller jellies. Joint positions and shapes share one coordinate space, so
 * moving a shape means checking the joints too.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>Horned jellies that wobble at every step.</summary>
internal static class Jellies
{
    private static readonly (int Body, int Foot)[] colours =
        [(0x5fd07a, 0x2f9a78), (0x4fc4d8, 0x2f78b8), (0xff9a5a, 0xd8506a), (0xb48af0, 0x6a4fc0), (0x6a7ae8, 0x3a3a98)];

    public static MonsterDesign Design(int form)
    {
        // The form is a direct index into five pairs, so anything outside 0 to 4 throws here,
        // before a design exists.
        var (body, foot) = colours[form];
        return new(body, Sculpt)
        {
            Face = new(Eyes.Moon, Mouth.Fangs)
            {
                Lid = foot, Iris = Paint.Butter, Blush = 0xff8a9a,
                EyeSize = .3f, Apart = .4f, EyeY = .16f, Droop = .16f, Scowl = .3f,
                MouthY = -.32f,
                HasMonocle = form == 3,
            },
            Temper = new(Walk.Hop, Blow.Spit) { Softness = 1.5f },
            Tip = new(0, 2.9f, 0),
            Heart = new(0, .5f, 0),
            Head = new(0, 1.7f, 0),
            Girth = 1.35f,
            Height = 3,
        };

        void Sculpt(Figure f)
        {
            // A drop that has just landed: wide at the foot, drawn to a point that falls over.
            var drop = Clay.Melt(
                .7f,
                Ball(V(0, .95f, 0), V(1.5f, 1.05f, 1.4f)),
                Ball(V(0, 1.75f, 0), V(1.12f, 1.0f, 1.05f)),
                Limb(V(0, 2.5f, 0), V(.1f, 3.25f, -.2f), .52f, .12f))
                .Below(V(0, .04f, 0), -Vector3.UnitY, .12f);
            var skirt = Clay.Melt(.35f, [.. Enumerable.Range(0, 7).Select(i =>
            {
                // The half step leaves a gap between two lobes at +Z, under the face, and puts the
                // fourth lobe (i = 3, half a turn) exactly at the back.
                var (sin, cos) = MathF.SinCos((i + .5f) / 7 * MathF.Tau);
                return Ball(V(sin * 1.28f, .26f, cos * 1.2f), V(.5f, .27f, .5f));
            })]).Below(V(0, .02f, 0), -Vector3.UnitY, .06f);
            f.Face(0, 1.42f, 1.05f);
            f.Skin(drop, Dye.Fade(foot, body, V(0, .1f, 0), V(0, 1.5f, 0)), Joint.Root, Joint.Head, .6f, 2.5f);
            f.Add(skirt, Dye.Fade(foot, body, V(0, -.2f, 0), V(0, 1.1f, 0)));

            var horn = Forms.Strand([V(.62f, 2.42f, .1f), V(.95f, 2.75f, .12f), V(1.08f, 3.3f, .05f)], [.27f, .2f, 0], 1, V(.5f, 2.4f, -2), sides: 7);
            f.Pair(horn, Dye.Fade(Paint.Parchment, 0xf0a850, V(.6f, 2.4f, 0), V(1, 3.2f, 0)), Joint.Head);

            // Form doubles as the rider count: one for form 1, two for form 2. Form 0 gets nothing
            // on its head.
            if (form is 1 or 2) Riders(f, form, body, foot);
            if (form > 2) f.Rank(form, V(0, 2.72f, 0), .6f);
        }
    }

    /// <summary>Smaller ones on its head, each on the one before.</summary>
    private static void Riders(Figure f, int count, int body, int foot)
    {
        float y = 2.85f, r = .62f;
        // The step up must use the old radius, so y changes before r shrinks: 2.85 and .62 become
        // 3.78 and .465.
        for (int i = 0; i < count; i++, y += r * 1.5f, r *= .75f)
        {
            var at = V(0, y + r * .55f, -.08f);
            var rider = Clay.Melt(r * .5f, Ball(at, V(r, r * .75f, r)), Limb(at + V(0, r * .6f, 0), at + V(.05f, r * 1.35f, 0), r * .4f, r * .06f));
            f.Add(rider, Dye.Fade(foot, body, at - V(0, r, 0), at + V(0, r, 0)), Joint.Tip);
            foreach (int side in BothSides)
            {
                var eye = Ball(at + V(side * r * .36f, r * .1f, r * .86f), V(r * .17f, r * .24f, r * .12f));
                f.Add(eye, 0x34204a, Joint.Tip, cell: .04f);
            }
        }
    }
}
