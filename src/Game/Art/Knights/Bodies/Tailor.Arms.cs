using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Bodies;

internal sealed partial class Tailor
{
    private void DressArms()
    {
        foreach (int s in Sides)
        {
            Vector3 P(float x, float y, float z) => V(x * s, y, z);
            var arm = KnightSkin.Arm(s);
            string upperArm = s < 0 ? KnightRig.UpperArmL : KnightRig.UpperArmR, forearm = s < 0 ? KnightRig.ForearmL : KnightRig.ForearmR, hand = s < 0 ? KnightRig.HandL : KnightRig.HandR;
            Vector3 shoulder = P(.42f, 1.84f, 0), elbow = P(.82f, 1.42f, .03f), wrist = P(.97f, 1.14f, .08f), down = Vector3.Normalize(elbow - shoulder), along = Vector3.Normalize(wrist - elbow);

            int skin = design.Sleeve is Sleeve.Bare or Sleeve.Short or Sleeve.Puffed ? design.Skin : design.Cloth;
            body.Add(Clay.Melt(.06f, Limb(shoulder, elbow, .165f, .14f), Limb(elbow, wrist, .14f, .135f)), skin, arm);
            if (design.Sleeve == Sleeve.Long) PrintLimb(shoulder, elbow, .18f, arm);
            switch (design.Sleeve)
            {
                case Sleeve.Short:
                    body.Add(Forms.Tube(.20f, .225f, .40f, .05f).Stand(Vector3.Lerp(shoulder, elbow, .05f), down), design.Second, arm);
                    break;
                case Sleeve.Puffed:
                    body.Add(Ball(P(.55f, 1.78f, 0), V(.27f, .25f, .27f)), design.Second, arm);
                    body.Add(Forms.Tube(.20f, .20f, .07f, .05f).Stand(P(.70f, 1.59f, .02f), down), design.Trim, arm);
                    break;
                case Sleeve.Wide:
                    body.Add(Forms.Tube(.18f, .275f, .48f, .04f, 16).Stand(Vector3.Lerp(elbow, wrist, -.30f), along), Cloth(design.Second), KnightSkin.Stiff(forearm));
                    body.Add(Forms.Tube(.275f, .29f, .075f, .05f, 16).Stand(Vector3.Lerp(elbow, wrist, -.30f) + along * .42f, along), design.Trim, KnightSkin.Stiff(forearm));
                    break;
            }

            var fore = KnightSkin.Stiff(forearm);
            switch (design.Glove)
            {
                case Glove.Gauntlet:
                    body.Add(Forms.Tube(.175f, .235f, .34f, .05f).Stand(wrist + along * .07f, -along), design.Metal, fore);
                    body.Add(Forms.Tube(.245f, .265f, .06f, .07f).Stand(wrist - along * .25f, -along), design.Trim, fore);
                    break;
                case Glove.Leather:
                    body.Add(Forms.Tube(.175f, .21f, .25f, .05f).Stand(wrist + along * .05f, -along), Dye.Mix(design.Leather, Paint.Parchment, .3f), fore);
                    break;
                case Glove.Wraps:
                    for (int i = 0; i < 3; i++) body.Add(Forms.Tube(.165f, .17f, .085f, .04f).Stand(wrist + along * (.05f - i * .10f), -along), i == 1 ? design.Leather : design.Second, fore);
                    break;
            }
            Fist(s, design.Glove switch { Glove.Gauntlet => design.Metal, Glove.Leather => design.Leather, _ => design.Skin }, KnightSkin.Stiff(hand));
            Shoulders(s, KnightSkin.Shared(upperArm, KnightRig.Chest, .55f));
        }
    }

    /// <summary>A closed hand around what is held along z. Hands are drawn smaller by their bones, so they are made large.</summary>
    private void Fist(int s, int colour, Func<Vector3, Skinning> skin)
    {
        var centre = V(1.04f * s, 1.0f, .10f);
        var fist = Block(centre, V(.17f, .205f, .205f), .15f).Turn(centre, 0, 0, 24 * s);
        body.AddWhole(Clay.Melt(.05f, fist, Limb(V(.93f * s, 1.08f, .24f), V(1.05f * s, .97f, .31f), .08f, .075f)), colour, skin);
    }

    private void Shoulders(int s, Func<Vector3, Skinning> skin)
    {
        var at = V(.54f * s, 1.86f, 0);
        var up = Vector3.Normalize(V(-.42f * s, .90f, 0));
        switch (design.Shoulder)
        {
            case Shoulder.Pauldron or Shoulder.Spiked:
                Cap(at + V(.02f * s, .02f, 0), up, .31f, .25f, design.Metal, design.Trim, skin);
                Cap(V(.64f * s, 1.72f, 0), up, .26f, .20f, design.Metal, Dye.Mix(design.Metal, 0x6a6a9a, .35f), skin);
                if (design.Shoulder == Shoulder.Spiked)
                    foreach (float z in (float[])[-.14f, .14f])
                        body.Add(Forms.Lathe([new(.085f, 0), new(.06f, .14f), new(0, .36f)], 8).Stand(V(.62f * s, 2.0f, z), Vector3.Normalize(V(.55f * s, .8f, z * 1.6f))), design.Trim, skin);
                break;
            case Shoulder.Fur:
                for (int i = 0; i < 9; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
                    var root = at + V(0, .02f, 0) + V(cos * .17f * s, .05f, sin * .20f);
                    body.Add(Forms.Strand([root, root + V(cos * .14f * s, .06f, sin * .14f), root + V((cos * .24f + .05f) * s, -.12f, sin * .26f)], [.14f, .15f, 0], .7f, at, 5, 3), Dye.Fade(design.Accent, Dye.Mix(design.Accent, Paint.Blank, .35f), at - V(0, .1f, 0), at + V(0, .25f, 0)), skin);
                }
                body.Add(Ball(at + V(0, .05f, 0), V(.26f, .20f, .28f)), design.Accent, skin);
                break;
            case Shoulder.Plates:
                for (int i = 0; i < 3; i++)
                {
                    float drop = i * .17f, outward = i * .075f;
                    var plate = Block(V((.62f + outward) * s, 1.86f - drop, 0), V(.045f, .115f, .30f - i * .01f), .03f).Turn(V((.62f + outward) * s, 1.86f - drop, 0), 0, 0, 24 * s);
                    body.Add(plate, i == 2 ? design.Accent : design.Metal, skin, cell: .035f);
                    body.Add(plate.Grow(.012f).Below(V((.62f + outward) * s, 1.80f - drop, 0), V(.35f * s, 1, 0)), design.Trim, skin, cell: .035f);
                }
                body.Add(Ball(V(.50f * s, 1.93f, 0), V(.20f, .12f, .25f)), design.Metal, skin);
                break;
            case Shoulder.Epaulette:
                body.Add(Ball(at + V(0, .09f, 0), V(.25f, .085f, .23f)).Turn(at, 0, 0, -16 * s), design.Trim, skin);
                for (int i = 0; i < 7; i++)
                {
                    var (sin, cos) = MathF.SinCos((i - 3) * .42f);
                    var top = at + V(cos * .23f * s, .05f, sin * .23f);
                    body.Add(Limb(top, top + V(.05f * s, -.14f, sin * .03f), .042f, .035f), Dye.Mix(design.Trim, 0xb06a20, .25f), skin, cell: .035f);
                }
                break;
            case Shoulder.Leather:
                Cap(at, up, .29f, .22f, design.Leather, Dye.Mix(design.Leather, 0xffe0a0, .4f), skin);
                break;
        }
    }

    /// <summary>A dome with a rim.</summary>
    private void Cap(Vector3 at, Vector3 up, float radius, float height, int colour, int rim, Func<Vector3, Skinning> skin)
    {
        body.Add(Forms.Dome(radius, height, depth: 1.04f).Stand(at, up), colour, skin);
        body.Add(Forms.Tube(radius + .03f, radius + .022f, .07f, .06f, 16, 1.04f).Stand(at - up * .02f, up), rim, skin);
    }
}
