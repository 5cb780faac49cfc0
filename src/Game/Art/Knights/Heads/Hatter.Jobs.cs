using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Game.Art.Knights.Heads;

internal sealed partial class Hatter
{
    private void WingedHelm()
    {
        Bowl(1.12f, .74f, design.Metal, -7);
        Band(1.12f, .15f, 1.13f, design.Trim, -7);
        // A ridge from brow to nape bears the plume.
        head.Add(Arc(-58, 118, 1.83f, .07f, .10f), design.Trim);
        if (design.Crest != Crest.Tower && design.SecondCrest != Crest.Crown) Plume(V(0, 1.92f, .10f), design.Accent, 1);
        Gem(V(0, 1.30f, 1.02f), .12f, design.Accent);
        foreach (int s in Sides)
        {
            for (int i = 0; i < 3; i++)
                head.Add(Forms.Strand([V(1.06f * s, 1.20f + i * .03f, .02f), V((1.30f + i * .05f) * s, 1.50f + i * .02f, -.10f - i * .08f), V((1.46f - i * .02f) * s, 2.16f - i * .26f, -.38f - i * .22f)], [.11f, .20f, 0], .4f, V(0, 1.3f, 0), steps: 7, crease: .2f), Dye.Fade(Paint.Blank, Paint.Snow, V(0, 1.7f, 0), V(0, 1.2f, 0)));
            head.Add(Ball(V(1.08f * s, 1.22f, 0), V(.07f, .14f, .14f)), design.Trim, cell: .035f);
        }
    }

    private void HornedBand()
    {
        Band(1.02f, .22f, 1.10f, design.Cloth, -6);
        for (int i = -2; i <= 2; i++)
        {
            var at = Skull.At(i * 24, 27, .25f);
            head.Add(Forms.Lathe([new(.085f, -.03f), new(.07f, .04f), new(0, .07f)], 8).Stand(at, at - Skull.Centre), design.Trim);
        }
        foreach (int s in Sides)
        {
            head.Add(Forms.Strand([V(.90f * s, 1.16f, .02f), V(1.34f * s, 1.22f, .06f), V(1.64f * s, 1.58f, .10f), V(1.50f * s, 2.08f, .16f)], [.23f, .22f, .15f, 0], .95f, V(0, 3, 0), 8, 9), Dye.Fade(0x8a6a4a, Paint.Cream, V(0, 1.1f, 0), V(0, 1.7f, 0)));
            head.Add(Forms.Tube(.25f, .25f, .10f, .06f, 12).Stand(V(1.00f * s, 1.17f, .02f), V(1 * s, .14f, 0)), design.Trim);
        }
    }

    private void DragonHelm()
    {
        Bowl(1.10f, .76f, design.Metal, -5);
        Band(1.10f, .12f, 1.09f, design.Trim, -5);
        // The beak of the raised visor, fins that sweep back, and a long tail of horsehair.
        head.Add(Forms.Sheet(16, 3, .07f, (u, v) =>
        {
            float x = u * 2 - 1, turn = x * -66 * MathF.PI / 180, beak = MathF.Pow(1 - MathF.Abs(x), 2) * v;
            float r = 1.04f - .16f * (1 - v) + .26f * beak;
            return V(MathF.Sin(turn) * r, 1.76f - .34f * v - .08f * beak - x * x * .06f, MathF.Cos(turn) * r * .97f);
        }), Dye.Mix(design.Metal, Paint.Blank, .25f));
        foreach (int s in Sides)
        {
            Gem(V(.36f * s, 1.56f, 1.05f), .10f, design.Trim);
            for (int i = 0; i < 3; i++)
                head.Add(Forms.Strand([V((1.04f + i * .05f) * s, 1.28f - i * .05f, .12f), V((1.22f + i * .07f) * s, 1.60f - i * .20f, -.34f), V((1.26f + i * .08f) * s, 2.04f - i * .44f, -1.02f + i * .10f)], [.10f, .17f, 0], .28f, V(0, 1.2f, 0), steps: 6, crease: .2f), i == 1 ? design.Trim : design.Cloth);
        }
        head.Add(Forms.Lathe([new(.16f, 0), new(.12f, .12f), new(.15f, .20f)], 10).Stand(V(0, 1.80f, -.12f), V(0, 1, -.35f)), design.Trim);
        Strand([V(0, 1.96f, -.18f), V(0, 2.36f, -.52f), V(0, 1.98f, -1.18f), V(0, 1.05f, -1.44f), V(0, .10f, -1.34f)], [.12f, .26f, .30f, .25f, 0], .65f, design.Accent, trails: true);
        foreach (int s in Sides) Strand([V(.06f * s, 1.96f, -.20f), V(.22f * s, 2.22f, -.58f), V(.32f * s, 1.80f, -1.10f), V(.30f * s, 1.10f, -1.28f)], [.10f, .19f, .19f, 0], .65f, design.Accent, trails: true);
    }

    private void WizardHat()
    {
        var cloth = Dye.Fade(Dye.Mix(design.Cloth, 0x1a0a3a, .35f), design.Cloth, V(0, 1.1f, 0), V(0, 2.2f, 0));
        Vector3 Brim(float u, float v)
        {
            float turn = -u * MathF.Tau, r = .86f + v * .82f, dip = .20f * v * v * MathF.Cos(turn * 2 + .6f) - .05f * v;
            return V(MathF.Sin(turn) * r, 1.28f + dip, MathF.Cos(turn) * r * .96f - .04f);
        }
        head.Add(Forms.Sheet(30, 4, .06f, Brim), cloth);
        head.Add(Forms.Sheet(30, 1, .10f, (u, v) => Brim(u, .93f + v * .08f)), design.Trim);
        // A tall cone that folds over to one side.
        head.Add(Forms.Strand([V(0, 1.20f, -.04f), V(0, 1.62f, -.08f), V(.05f, 2.08f, -.16f), V(.26f, 2.48f, -.30f), V(.66f, 2.62f, -.42f), V(.92f, 2.34f, -.46f)], [1.0f, .84f, .60f, .38f, .19f, 0], .96f, V(0, 1.6f, 9), 16, 14), cloth);
        head.Add(Forms.Tube(1.02f, .98f, .20f, .10f, 20, .97f).Move(0, 1.28f, -.05f), design.Trim);
        head.Add(Forms.Loft(Forms.Star(5, .24f, .11f), (0, .10f), (1, .02f), (1, -.06f)).Turn(default, -12, 0, 0).Move(0, 1.44f, .98f), design.Accent);
        head.Add(Ball(V(.94f, 2.28f, -.46f), .11f), design.Trim);
        foreach (var (x, y, z, size) in new[] { (.52f, 1.78f, .55f, .13f), (-.50f, 1.90f, .42f, .10f), (.30f, 1.86f, -.80f, .15f), (-.46f, 1.70f, -.72f, .11f) })
        {
            var outward = Vector3.Normalize(V(x, .25f, z));
            head.Add(Forms.Loft(Forms.Star(5, size, size * .45f), (0, .05f), (1, .01f), (1, -.12f)).Turn(default, 0, MathF.Atan2(outward.X, outward.Z) / Maths.Degrees, 0).Move(x, y, z), design.Trim);
        }
    }

    private void GoggleCap()
    {
        Bowl(1.08f, .74f, design.Cloth, -6);
        head.Add(Arc(-60, 120, 1.81f, .05f, .06f), Dye.Mix(design.Cloth, 0x2a1420, .35f));
        Band(1.06f, .13f, 1.09f, Dye.Mix(design.Accent, Paint.Blank, .1f), -6);
        foreach (int s in Sides)
        {
            // Goggles pushed up over the brow.
            var at = V(.31f * s, 1.40f, .93f);
            var way = Vector3.Normalize(V(.24f * s, .42f, 1));
            head.Add(Forms.Lathe([new(.27f, -.10f), new(.30f, .02f), new(.27f, .10f), new(.20f, .10f), new(.20f, .03f)], 14).Stand(at, way), design.Trim);
            head.Add(Forms.Dome(.215f, .07f, 12).Stand(at + way * .05f, way), Dye.Fade(0x2fb8c8, 0xc8fbff, at - V(.1f, .18f, 0), at + V(.1f, .18f, 0)));
        }
        head.Add(Forms.Tube(1.075f, 1.04f, .12f, .05f, 22, .96f).Turn(V(0, .1f, 0), -6, 0, 0).Move(0, 1.33f, -.02f), Dye.Mix(design.Cloth, 0x2a1420, .45f));
        head.Add(Block(V(0, 1.42f, 1.02f), V(.08f, .045f, .05f), .03f), design.Trim, cell: .03f);
    }

    private void Kabuto()
    {
        Bowl(1.12f, .74f, design.Cloth, -5);
        for (int i = -3; i <= 3; i++) head.Add(Arc(-50, 90, 1.82f, .035f, .05f).Turn(V(0, 1.1f, 0), 0, i * 25, 0), Dye.Mix(design.Cloth, design.Trim, .55f));
        Band(1.10f, .13f, 1.09f, design.Trim, -5);
        head.Add(Forms.Lathe([new(.16f, 0), new(.12f, .08f), new(0, .14f)], 10).Move(0, 1.84f, -.06f), design.Trim);
        // Neck guard in three flaring tiers, open in front.
        for (int i = 0; i < 3; i++)
        {
            float r = 1.10f + i * .11f, y = 1.12f - i * .21f;
            int tier = i;
            head.Add(Forms.Sheet(18, 1, .05f, (u, v) =>
            {
                float yaw = (58 + 244 * u) * MathF.PI / 180, wide = r + v * .15f;
                return V(MathF.Sin(yaw) * wide, y - v * .24f, MathF.Cos(yaw) * wide * .95f);
            }), tier == 1 ? design.Accent : design.Cloth);
            head.Add(Forms.Sheet(18, 1, .08f, (u, v) =>
            {
                float yaw = (57 + 246 * u) * MathF.PI / 180, wide = r + .12f + v * .04f;
                return V(MathF.Sin(yaw) * wide, y - .20f - v * .05f, MathF.Cos(yaw) * wide * .95f);
            }), design.Trim);
        }
        // The great golden crescent.
        foreach (int s in Sides)
            head.Add(Forms.Strand([V(0, 1.42f, 1.10f), V(.40f * s, 1.60f, 1.10f), V(.72f * s, 2.02f, 1.02f), V(.70f * s, 2.58f, .92f)], [.15f, .15f, .12f, 0], .35f, V(0, 1.8f, -9), 6, 10), design.Trim);
        Gem(V(0, 1.42f, 1.16f), .14f, design.Accent);
    }

    private void CrystalCrown()
    {
        Band(1.20f, .13f, 1.06f, design.Metal, -12);
        int ice = design.Accent;
        for (int i = -3; i <= 3; i++)
        {
            var root = Skull.At(i * 25, 38 - MathF.Abs(i) * 2, .16f);
            // Under a crest the crystals stay low.
            float tall = (.98f - MathF.Abs(i) * .19f) * (design.Crest == Crest.None ? 1 : .55f), wide = .17f - MathF.Abs(i) * .016f;
            var up = Vector3.Normalize(V(root.X * .45f, 1, (root.Z - .3f) * .28f));
            head.Add(Forms.Lathe([new(0, -.12f), new(wide, tall * .35f), new(wide * .8f, tall * .6f), new(0, tall)], 6, crease: .97f).Stand(root, up), Dye.Fade(ice, Dye.Mix(ice, Paint.Blank, .8f), root, root + up * tall));
        }
        Gem(V(0, 1.30f, 1.02f), .13f, design.Trim);
        // A veil of two ribbons.
        foreach (int s in Sides) Strand([V(.66f * s, 1.30f, -.72f), V(.86f * s, .80f, -1.02f), V(.80f * s, .15f, -1.10f), V(1.02f * s, -.45f, -1.16f)], [.07f, .13f, .15f, .16f], .2f, design.Cloth, trails: true);
    }

    private void FeatherHat()
    {
        var cloth = Dye.Fade(Dye.Mix(design.Cloth, 0x10302a, .3f), design.Cloth, V(0, 1.1f, 0), V(0, 1.8f, 0));
        head.Add(Forms.Dome(1.05f, .72f, 20, .98f).Turn(default, -8, 0, 0).Move(0, 1.16f, -.04f), cloth);
        // The brim is turned up behind and runs to a long point in front.
        head.Add(Forms.Sheet(30, 3, .06f, (u, v) =>
        {
            float turn = -u * MathF.Tau, front = MathF.Max(0, MathF.Cos(turn)), back = MathF.Max(0, -MathF.Cos(turn));
            float r = 1.0f + v * (.16f + .66f * MathF.Pow(front, 5));
            return V(MathF.Sin(turn) * r, 1.17f + v * (.05f + back * .34f + MathF.Abs(MathF.Sin(turn)) * .22f - front * .02f), MathF.Cos(turn) * r * .98f - .04f);
        }), design.Accent);
        Band(1.27f, .12f, 1.05f, design.Trim, -8);
        head.Add(Forms.Strand([V(.92f, 1.32f, .16f), V(1.20f, 1.86f, -.16f), V(1.22f, 2.30f, -.82f), V(1.0f, 2.12f, -1.66f)], [.06f, .22f, .27f, 0], .3f, V(-6, 1.4f, 0), 6, 10), Dye.Fade(Paint.Red, 0xffd24a, V(0, 0, -.3f), V(0, 0, -1.4f)));
        Gem(V(.98f, 1.32f, .18f), .10f, design.Trim);
    }

    private void Tricorn()
    {
        var cloth = Dye.Fade(Dye.Mix(design.Cloth, 0x100818, .3f), design.Cloth, V(0, 1.1f, 0), V(0, 1.9f, 0));
        Band(1.00f, .22f, 1.07f, design.Accent, -4);
        head.Add(Forms.Dome(1.02f, .66f, 18).Move(0, 1.24f, -.04f), cloth);
        Vector3 Brim(float u, float v)
        {
            // Three sides folded up, one of them in front, and three corners standing out.
            float turn = -u * MathF.Tau, corner = MathF.Pow(MathF.Abs(MathF.Sin(turn * 1.5f)), 2.2f);
            float r = 1.0f + v * (.14f + .62f * corner);
            return V(MathF.Sin(turn) * r, 1.24f + v * (.62f - .50f * corner), MathF.Cos(turn) * r - .04f);
        }
        head.Add(Forms.Sheet(36, 3, .06f, Brim), cloth);
        head.Add(Forms.Sheet(36, 1, .10f, (u, v) => Brim(u, .90f + v * .11f)), design.Trim);
        // A white skull on the front fold.
        var at = V(0, 1.64f, 1.10f);
        head.Add(Clay.Melt(.04f, Ball(at, V(.20f, .18f, .09f)), Block(at + V(0, -.17f, 0), V(.105f, .09f, .06f), .04f))
            .Cut(Ball(at + V(.075f, -.02f, .10f), .062f)).Cut(Ball(at + V(-.075f, -.02f, .10f), .062f)), Paint.Ivory, cell: .022f);
        foreach (int s in Sides) head.Add(Limb(V(.27f * s, 1.36f, 1.10f), V(-.27f * s, 1.56f, 1.08f), .035f, .035f), Paint.Ivory, cell: .025f);
        head.Add(Forms.Strand([V(-.86f, 1.50f, .20f), V(-1.12f, 2.02f, -.14f), V(-1.04f, 2.36f, -.68f), V(-.78f, 2.16f, -1.22f)], [.05f, .17f, .19f, 0], .3f, V(6, 1.4f, 0), 6, 9), Dye.Fade(design.Accent, Paint.Orange, V(0, 0, -.2f), V(0, 0, -1.2f)));
        foreach (int s in Sides) Strand([V(-.62f + s * .06f, .96f, -.86f), V(-.74f + s * .10f, .60f, -1.06f), V(-.70f + s * .20f, .24f, -1.12f)], [.07f, .12f, .02f], .3f, design.Accent, trails: true);
    }

    private void NinjaBand()
    {
        Band(1.02f, .20f, 1.07f, design.Cloth, -8);
        head.Add(Forms.Sheet(6, 1, .07f, (u, v) =>
        {
            float yaw = (u - .5f) * -62 * MathF.PI / 180, r = 1.12f - v * .01f;
            return V(MathF.Sin(yaw) * r, 1.33f - v * .27f, MathF.Cos(yaw) * r * .96f);
        }), design.Metal);
        head.Add(Forms.Loft(Forms.Star(4, .12f, .045f), (0, .05f), (1, .01f), (1, -.05f)).Move(0, 1.20f, 1.12f), design.Accent);
        foreach (int s in Sides)
        {
            head.Add(Ball(V(.06f * s, 1.02f, -1.04f), V(.11f, .09f, .08f)), design.Accent, cell: .035f);
            Strand([V(.05f * s, 1.02f, -1.06f), V(.34f * s, 1.06f, -1.42f), V(.50f * s, .74f, -1.78f), V(.92f * s, .62f + .12f * s, -2.06f)], [.06f, .13f, .15f, .03f], .18f, design.Accent, trails: true);
        }
    }

    private void CatHood()
    {
        var cloth = Dye.Fade(Dye.Mix(design.Cloth, 0x10081c, .3f), design.Cloth, V(0, .1f, 0), V(0, 1.5f, 0));
        PodHood(cloth, design.Trim);
        foreach (int s in Sides)
        {
            var root = V(.62f * s, 1.52f, -.02f);
            var up = Vector3.Normalize(V(.42f * s, 1, .02f));
            head.Add(Forms.Lathe([new(.34f, -.14f), new(.30f, .10f), new(.16f, .40f), new(0, .62f)], 10, depth: .55f).Stand(root, up), cloth);
            head.Add(Forms.Lathe([new(.22f, -.10f), new(.19f, .10f), new(.09f, .34f), new(0, .48f)], 8, depth: .5f).Stand(root + V(0, .01f, .10f), up), design.Accent);
        }
    }

    private void Beret()
    {
        var cloth = Dye.Fade(Dye.Mix(design.Cloth, 0x5a1040, .25f), design.Cloth, V(0, 1.3f, 0), V(0, 1.8f, 0));
        head.Add(Forms.Lathe([new(.86f, 0), new(1.16f, .12f), new(1.22f, .26f), new(1.02f, .42f), new(.55f, .52f), new(0, .55f)], 20).Turn(default, -8, 0, -13).Move(.06f, 1.34f, -.06f), cloth);
        head.Add(Forms.Tube(.92f, .94f, .11f, .06f, 20).Turn(default, -8, 0, -13).Move(.04f, 1.29f, -.05f), design.Trim);
        head.Add(Ball(V(.14f, 1.92f, -.14f), .085f), design.Trim, cell: .035f);
        head.Add(Forms.Strand([V(-.84f, 1.62f, .36f), V(-1.20f, 1.98f, .16f), V(-1.36f, 2.26f, -.34f), V(-1.16f, 2.30f, -.98f)], [.05f, .20f, .23f, 0], .3f, V(6, 1.2f, 0), 6, 9), Dye.Fade(Paint.Blank, design.Accent, V(0, 0, .1f), V(0, 0, -.9f)));
        Gem(V(-.84f, 1.60f, .42f), .12f, design.Accent);
    }
}
