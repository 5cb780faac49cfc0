/*
 * Builds one leg and its shoe; Make calls DressLeg once for each side, and s mirrors the x of
 * every piece. The leg comes first, wide or slim, with a greave over the slim one if asked for.
 * Then one bare foot shape is made and handed to the shoe builder, which grows, cuts or melts it
 * into its own parts. Thigh, knee, shin and foot pieces take different skins, so each follows its
 * own part of the leg.
 */
using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Knights.Trimmings;

namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>Trousers and shoes. In each, s is the side.</summary>
internal sealed partial class Tailor
{
    private void DressLeg(int s)
    {
        if (design.Legs == Legs.Wide) WideLeg(s);
        else SlimLeg(s);
        if (design.Legs == Legs.Greaves) Greave(s);

        var toes = Ball(V(.31f * s, .12f, .17f), V(.205f, .15f, .25f));
        var heel = Ball(V(.30f * s, .14f, -.04f), V(.175f, .16f, .19f));
        // Below keeps the side its direction points away from, so pointing down it keeps what lies
        // above .012. The toes would otherwise reach down to -.03; this gives the foot a flat
        // underside.
        var foot = Clay.Melt(.07f, toes, heel).Below(V(0, .012f, 0), V(0, -1, 0), .03f);
        // The foot is only a shape so far. Each builder has to add it, or a version of it, to the
        // body, and a new kind of shoe needs a case here.
        switch (design.Feet)
        {
            case Feet.Sabatons: Sabaton(s, foot); break;
            case Feet.Boots: Boot(s, foot); break;
            case Feet.FurBoots: FurBoot(s, foot); break;
            case Feet.Sandals: Sandal(s, foot); break;
            case Feet.Shoes: Shoe(s, foot); break;
        }
    }

    private void WideLeg(int s)
    {
        // The profile is radius and height along a line that leans inward as it rises: from x =
        // .33 at the ankle it comes to about .23 at height .99, close to where a slim leg has its
        // hip.
        var trouserLeg = Forms.Lathe([new(.33f, 0), new(.335f, .12f), new(.27f, .45f), new(.22f, .78f)], 16)
            .Stand(V(.33f * s, .22f, 0), Vector3.Normalize(V(-.10f * s, .76f, 0)));
        var turnUp = Forms.Tube(.35f, .35f, .07f, .06f, 16).Move(.335f * s, .20f, 0);
        body.Add(trouserLeg, Cloth(design.Trousers), KnightSkin.Leg(s));
        body.Add(turnUp, design.Trim, KnightSkin.Leg(s));
    }

    private void SlimLeg(int s)
    {
        Vector3 hip = V(.24f * s, .98f, 0), knee = V(.29f * s, .52f, 0), ankle = V(.30f * s, .16f, 0);
        float thick = design.IsFemale ? .165f : .195f;
        // Thigh and calf have the same radius at the knee, thick - .015, so they join without a
        // step.
        var thigh = Limb(hip, knee, thick + .02f, thick - .015f);
        var calf = Limb(knee, ankle, thick - .015f, .13f);
        body.Add(Clay.Melt(.05f, thigh, calf), design.Legs == Legs.Bare ? design.Skin : design.Trousers, KnightSkin.Leg(s));
        // A hem would cover the thigh, so it is printed only without one. The radius lies .01
        // outside the thigh's upper end.
        if (design.Hem == Hem.None) PrintLimb(hip, knee, thick + .03f, KnightSkin.Leg(s));
    }

    private void Greave(int s)
    {
        var greave = Forms.Tube(.185f, .225f, .32f, .06f).Move(.30f * s, .18f, .01f);
        var kneecap = Ball(V(.29f * s, .53f, .10f), V(.15f, .15f, .14f));
        body.Add(greave, design.Metal, KnightSkin.Shin(s));
        body.Add(kneecap, design.Trim, KnightSkin.Knee(s));
    }

    private void Sabaton(int s, Clay foot)
    {
        // The slanted plane keeps only the front of the slightly grown foot, which thus lies as a
        // cap over the metal.
        var toecap = foot.Grow(.016f).Below(V(.3f * s, .1f, .24f), V(0, -.5f, -1), .01f);
        body.Add(foot, design.Metal, KnightSkin.Foot(s));
        body.Add(toecap, design.Trim, KnightSkin.Foot(s));
    }

    private void Boot(int s, Clay foot)
    {
        // The shaft is cut flat at .46, inside the cuff that runs from .36 to .50 and hides the
        // cut.
        var shaft = Limb(V(.30f * s, .40f, 0), V(.30f * s, .15f, 0), .19f, .165f).Below(V(0, .46f, 0), V(0, 1, 0), .02f);
        var cuff = Forms.Tube(.205f, .235f, .14f, .06f).Move(.30f * s, .36f, 0);
        var sole = foot.Grow(.012f).Below(V(0, .065f, 0), V(0, 1, 0), .01f);
        body.Add(Clay.Melt(.05f, foot, shaft), design.Leather, KnightSkin.Foot(s));
        body.Add(cuff, Dye.Mix(design.Leather, Paint.Parchment, .35f), KnightSkin.Shin(s));
        body.Add(sole, Dye.Mix(design.Leather, 0x201020, .5f), KnightSkin.Foot(s));
    }

    private void FurBoot(int s, Clay foot)
    {
        var shaft = Limb(V(.30f * s, .34f, 0), V(.30f * s, .15f, 0), .19f, .17f);
        body.Add(Clay.Melt(.05f, foot, shaft), design.Leather, KnightSkin.Foot(s));
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            // The roots stand in a circle around the shin and the tufts fall .20 from there, over
            // the top of the shaft.
            var root = V(.30f * s, .47f, 0) + V(cos * .14f, 0, sin * .14f);
            var tuft = Tuft(root, V(cos * .09f, .01f, sin * .09f), V(cos * .13f, -.20f, sin * .13f), [.10f, .12f, 0], V(.3f * s, .4f, 0));
            body.Add(tuft, design.Accent, KnightSkin.Shin(s));
        }
    }

    private void Sandal(int s, Clay foot)
    {
        // Sock and strap are the same foot at two sizes, so the strap lies .024 outside the sock
        // all along.
        var sock = foot.Grow(-.01f);
        var sole = Block(V(.31f * s, .035f, .08f), V(.20f, .045f, .34f), .04f);
        var strap = foot.Grow(.014f).Keep(Block(V(.31f * s, .2f, .20f), V(.4f, .3f, .04f)), .01f);
        body.Add(sock, Linen, KnightSkin.Foot(s));
        body.Add(sole, design.Leather, KnightSkin.Foot(s));
        body.Add(strap, design.Accent, KnightSkin.Foot(s));
    }

    private void Shoe(int s, Clay foot)
    {
        var sole = foot.Grow(.014f).Below(V(0, .06f, 0), V(0, 1, 0), .01f);
        var sock = Ring(V(.30f * s, .27f, 0), .135f, .05f);
        body.Add(foot, design.Leather, KnightSkin.Foot(s));
        body.Add(sole, design.Trim, KnightSkin.Foot(s));
        body.Add(sock, design.Second, KnightSkin.Shin(s), cell: .035f);
    }
}
