/*
 * Makes the design of a skeleton from one number, which settles its build, its rag colour and its
 * hat. Skeleton returns the bone places and proportions at once and hands over Sculpt as a
 * callback, so the shapes are built when that is called with a Figure. Sculpt has Bones place the
 * body, with Cranium for the head, and then sets the hat on top. The width factor goes into both
 * the bone places and the shapes, so a change to one has to be matched in the other, or limbs turn
 * about the wrong point.
 */
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Monsters.Families;

/// <summary>Bones with a sense of humour, and their lords.</summary>
internal static partial class Undead
{
    private const int Bone = Paint.Cream, Old = 0xb8a0b8;

    /// <summary>Five thin ones and five big ones.</summary>
    public static MonsterDesign Skeleton(int number)
    {
        // Number 7 is big with kind 2, so it gets the brass rag and the top hat. A number such as
        // -1 leaves the remainder -1, which the array rejects.
        bool isBig = number >= 5;
        int kind = number % 5, rag = new[] { 0x7a5ac8, 0xd8506a, Paint.Brass, 0x4a9a8a, 0x4a6ac8 }[kind];
        float wide = isBig ? 1.3f : 1;
        return new(Bone, Sculpt)
        {
            Face = Skull(isBig ? 0xff6a4a : 0x8affd0),
            Temper = new(Walk.March, Blow.Throw) { Softness = .4f, Weight = isBig ? 1.4f : .9f, Height = 1.5f, Sway = 1.5f },
            Heart = new(0, 1.0f, 0),
            Head = new(0, 2.15f, 0),
            Jaw = new(0, 2.35f, .4f),
            Arm = new(.62f * wide, 1.85f, 0),
            Hand = new(1.25f * wide, 1.2f, .2f),
            Leg = new(.32f * wide, 1.0f, 0),
            Girth = 1.1f,
            Height = 3.3f,
        };

        void Sculpt(Figure f)
        {
            Bones(f, wide, rag, isBig);

            var top = V(0, 3.35f, .05f);
            switch (kind, isBig)
            {
                case (0, false): f.Nightcap(top - V(0, .2f, 0), .66f, 0x6a8ae0); break;
                case (1, false): f.Ribbon(top, .5f, Wardrobe.Satin); break;
                case (2, false): f.JesterCap(top - V(0, .05f, 0), .62f, Paint.Berry, Paint.Azure); break;
                case (3, false): f.Cone(top - V(0, .12f, 0), .6f, 1.1f, Paint.Green, Paint.Yellow); break;
                case (4, false): f.Helmet(top - V(0, .25f, 0), .72f, Paint.Gold); break;
                case (0, true): f.Bowler(top, .85f, Paint.Dusk); break;
                case (1, true): f.Nightcap(top - V(0, .2f, 0), .8f, 0xb83a6a); break;
                case (2, true): f.TopHat(top, .66f, 0x2f2448); break;
                case (3, true): f.Helmet(top - V(0, .25f, 0), .88f, Paint.Berry); break;
                default: f.CaptainsHat(top - V(0, .05f, 0), .82f); break;
            }
        }
    }

    private static FaceDesign Skull(int glow) => new(Eyes.Ember, Mouth.Grin)
    {
        Lid = Old, Iris = glow,
        EyeSize = .34f, Apart = .42f, EyeY = .1f, Droop = .08f, Scowl = .35f,
        MouthY = -.52f, MouthSize = .42f,
    };

    private static Figure Cranium(Figure f)
    {
        var dome = Ball(V(0, 2.8f, .05f), V(1.02f, .82f, .86f));
        var jaw = Block(V(0, 2.2f, .35f), V(.55f, .26f, .42f), .14f);
        var skull = Clay.Melt(.2f, dome, jaw);
        // The picture spans .92 each way from y 2.72, so the mouth at -.52 lands at about y 2.24,
        // upon the jaw block at 2.2.
        f.Face(0, 2.72f, .92f);
        f.Skin(skull, Dye.Fade(Old, Bone, V(0, 1.9f, 0), V(0, 2.8f, 0)), Joint.Head);
        return f;
    }

    private static void Bones(Figure f, float wide, int rag, bool isBig)
    {
        var ivory = Dye.Fade(Old, Bone, V(0, 0, 0), V(0, 2.4f, 0));
        var spine = Limb(V(0, 1.0f, 0), V(0, 2.1f, -.05f), .13f, .13f);
        Cranium(f);
        f.Add(spine, ivory, Joint.Heart);
        for (int i = 0; i < 3; i++)
        {
            // Ribs sit at y 1.35, 1.62 and 1.89 and widen from .46 to .6 times the build; the
            // stretch works about each ring's own centre and flattens it front to back.
            var rib = Ring(V(0, 1.35f + i * .27f, 0), (.46f + .07f * i) * wide, .085f).Stretch(V(0, 1.35f + i * .27f, 0), V(1, 1, .74f));
            f.Add(rib, ivory, Joint.Heart, cell: .05f);
        }

        var pelvis = Clay.Melt(.1f, Ball(V(.22f * wide, 1.0f, 0), V(.3f * wide, .2f, .26f)), Ball(V(-.22f * wide, 1.0f, 0), V(.3f * wide, .2f, .26f)));
        var loincloth = Forms.Tube(.62f * wide, .5f * wide, .42f, .1f, 11, .8f).Move(0, .72f, 0);
        // With no joint named, hips and cloth go to the root, so they stay put while the legs and
        // chest turn.
        f.Add(pelvis, ivory);
        f.Add(loincloth, Dye.Fade(Dye.Mix(rag, Paint.Pitch, .5f), rag, V(0, .7f, 0), V(0, 1.1f, 0)));

        var shoulder = Ball(V(.62f * wide, 1.88f, 0), isBig ? .24f : .17f);
        var arm = Clay.Melt(.08f, shoulder, Limb(V(.66f * wide, 1.8f, 0), V(1.2f * wide, 1.25f, .18f), .1f, .1f));
        var hand = Clay.Melt(
            .08f,
            Ball(V(1.28f * wide, 1.15f, .24f), isBig ? .3f : .2f),
            Ball(V(1.15f * wide, 1.0f, .45f), .1f),
            Ball(V(1.35f * wide, .95f, .48f), .1f));
        var shin = Limb(V(.32f * wide, .95f, 0), V(.38f * wide, .2f, .03f), .1f, .1f);
        var knee = Ball(V(.35f * wide, .55f, .03f), .14f);
        var foot = Ball(V(.42f * wide, .12f, .2f), V(.2f, .12f, .36f));
        var leg = Clay.Melt(.08f, shin, knee, foot);
        // Pair mirrors each piece across x 0 and gives the copy to the left-hand bone, so these
        // shapes are modelled at positive x.
        f.Pair(arm, ivory, Joint.ArmR);
        f.Pair(hand, Bone, Joint.HandR);
        f.Pair(leg, ivory, Joint.LegR);

        if (isBig)
        {
            // These places leave out the width factor: they are written for the big build, whose
            // shoulder is at .62 * 1.3 = .81.
            var pauldron = Clay.Melt(.1f, Ball(V(.85f, 2.0f, 0), V(.42f, .3f, .4f)), Ball(V(1.05f, 1.85f, 0), V(.3f, .3f, .34f)));
            f.Pair(pauldron, 0x6a7098, Joint.ArmR);
        }
    }
}
