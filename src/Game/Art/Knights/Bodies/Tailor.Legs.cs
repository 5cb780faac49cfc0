using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Bodies;

internal sealed partial class Tailor
{
    private void DressLegs()
    {
        foreach (int s in Sides)
        {
            Vector3 P(float x, float y, float z) => V(x * s, y, z);
            var leg = KnightSkin.Leg(s);
            var shin = KnightSkin.Stiff(s < 0 ? KnightRig.CalfL : KnightRig.CalfR);
            var foot = KnightSkin.Joint(s < 0 ? KnightRig.CalfL : KnightRig.CalfR, s < 0 ? KnightRig.FootL : KnightRig.FootR, P(.3f, .2f, 0), V(0, -1, 0), .14f);
            Vector3 hip = P(.24f, .98f, 0), knee = P(.29f, .52f, 0), ankle = P(.30f, .16f, 0);

            int under = design.Legs == Legs.Bare ? design.Skin : design.Trousers;
            if (design.Legs == Legs.Wide)
            {
                body.Add(Forms.Lathe([new(.33f, 0), new(.335f, .12f), new(.27f, .45f), new(.22f, .78f)], 16).Stand(P(.33f, .22f, 0), Vector3.Normalize(P(-.10f, .76f, 0))), Cloth(design.Trousers), leg);
                body.Add(Forms.Tube(.35f, .35f, .07f, .06f, 16).Move(.335f * s, .20f, 0), design.Trim, leg);
            }
            else
            {
                float thick = design.IsFemale ? .165f : .195f;
                body.Add(Clay.Melt(.05f, Limb(hip, knee, thick + .02f, thick - .015f), Limb(knee, ankle, thick - .015f, .13f)), under, leg);
                if (design.Hem == Hem.None) PrintLimb(hip, knee, thick + .03f, leg);
            }
            if (design.Legs == Legs.Greaves)
            {
                body.Add(Forms.Tube(.185f, .225f, .32f, .06f).Move(.30f * s, .18f, .01f), design.Metal, shin);
                body.Add(Ball(P(.29f, .53f, .10f), V(.15f, .15f, .14f)), design.Trim, KnightSkin.Joint(s < 0 ? KnightRig.ThighL : KnightRig.ThighR, s < 0 ? KnightRig.CalfL : KnightRig.CalfR, knee, V(0, -1, 0), .5f));
            }

            var shoe = Clay.Melt(.07f, Ball(P(.31f, .12f, .17f), V(.205f, .15f, .25f)), Ball(P(.30f, .14f, -.04f), V(.175f, .16f, .19f))).Below(V(0, .012f, 0), V(0, -1, 0), .03f);
            switch (design.Feet)
            {
                case Feet.Sabatons:
                    body.Add(shoe, design.Metal, foot);
                    body.Add(shoe.Grow(.016f).Below(P(.3f, .1f, .24f), V(0, -.5f, -1), .01f), design.Trim, foot);
                    break;
                case Feet.Boots:
                    body.Add(Clay.Melt(.05f, shoe, Limb(P(.30f, .40f, 0), P(.30f, .15f, 0), .19f, .165f).Below(P(0, .46f, 0), V(0, 1, 0), .02f)), design.Leather, foot);
                    body.Add(Forms.Tube(.205f, .235f, .14f, .06f).Move(.30f * s, .36f, 0), Dye.Mix(design.Leather, Paint.Parchment, .35f), shin);
                    body.Add(shoe.Grow(.012f).Below(V(0, .065f, 0), V(0, 1, 0), .01f), Dye.Mix(design.Leather, 0x201020, .5f), foot);
                    break;
                case Feet.FurBoots:
                    body.Add(Clay.Melt(.05f, shoe, Limb(P(.30f, .34f, 0), P(.30f, .15f, 0), .19f, .17f)), design.Leather, foot);
                    for (int i = 0; i < 8; i++)
                    {
                        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
                        var top = P(.30f, .47f, 0) + V(cos * .14f, 0, sin * .14f);
                        body.Add(Forms.Strand([top, top + V(cos * .09f, .01f, sin * .09f), top + V(cos * .13f, -.20f, sin * .13f)], [.10f, .12f, 0], .7f, P(.3f, .4f, 0), 5, 3), design.Accent, shin);
                    }
                    break;
                case Feet.Sandals:
                    body.Add(shoe.Grow(-.01f), 0xf4efe6, foot);
                    body.Add(Block(P(.31f, .035f, .08f), V(.20f, .045f, .34f), .04f), design.Leather, foot);
                    body.Add(shoe.Grow(.014f).Keep(Block(P(.31f, .2f, .20f), V(.4f, .3f, .04f)), .01f), design.Accent, foot);
                    break;
                case Feet.Shoes:
                    body.Add(shoe, design.Leather, foot);
                    body.Add(shoe.Grow(.014f).Below(V(0, .06f, 0), V(0, 1, 0), .01f), design.Trim, foot);
                    body.Add(Ring(P(.30f, .27f, 0), .135f, .05f), design.Second, shin, cell: .035f);
                    break;
            }
        }
    }
}
