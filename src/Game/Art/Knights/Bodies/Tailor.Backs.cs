using static Drumroad.Engine.Modelling.Shapes;
using static Drumroad.Game.Art.Paint;

namespace Drumroad.Game.Art.Knights.Bodies;

/// <summary>A battle shows backs. What is worn there reaches out sideways or far behind, since the head hides the rest from above.</summary>
internal sealed partial class Tailor
{
    private static readonly Vector3 Rump = V(0, 1.08f, -.35f), Blades = V(0, 1.7f, -.55f);

    private void DressBack()
    {
        var (main, trim) = (design.Inks[0], design.Inks[1]);
        Vector3[] rising = [Rump, V(-.15f, .9f, -.95f), V(-.55f, 1.15f, -1.45f), V(-.85f, 1.85f, -1.55f)];
        Vector3[] trailing = [Rump, V(0, .72f, -.9f), V(-.3f, .5f, -1.45f), V(-.85f, .7f, -1.85f)];
        switch (design.Rear)
        {
            case Rear.Brush:
                OnHips(Rope(rising, .12f, .34f, .42f, 0), Dye.Fade(main, trim, V(0, 1.25f, 0), V(0, 1.45f, 0)));
                break;
            case Rear.CatTail:
                OnHips(Rope([.. rising, V(-1.15f, 1.9f, -1.5f)], .11f, .11f, .12f, .13f, .09f), Dye.Fade(main, trim, V(0, 1.5f, 0), V(0, 1.7f, 0)));
                break;
            case Rear.Bobtail:
                OnHips(Badge.Bead(.32f).Move(0, 1, -.72f), trim);
                break;
            case Rear.DragonTail:
                OnHips(Rope(trailing, .32f, .28f, .18f, 0), main);
                for (int i = 1; i < 6; i++) OnHips(Thorn(Forms.Along(trailing, i * .5f), V(0, 1, -.4f), .17f, .62f - i * .05f), trim);
                OnBoth(Badge.BatWing(.85f).Turn(default, 0, 25, 0).Move(.15f, 1.6f, -.4f), trim);
                break;
            case Rear.Fin:
                OnHips(Rope(trailing, .32f, .28f, .18f, .08f), main);
                foreach (int s in Sides) OnHips(Forms.Blade(.8f, .2f, .06f, .26f, .2f, 0).Turn(default, 0, 0, 45 + 40 * s).Move(-.8f, .68f, -1.82f), trim);
                break;
            case Rear.Sting:
                float[] girths = [.2f, .44f, .52f, .46f, .28f, 0];
                for (int i = 0; i < 5; i++)
                    OnHips(Forms.Lathe([new(girths[i], i * .22f), new(girths[i + 1], (i + 1) * .22f)], 10).Stand(Rump, V(0, -.2f, -1)),
                        i % 2 == 0 ? trim : main);
                Fan(Blades, [-75, -48, 48, 75], Forms.Blade(1.15f, .1f, .05f, .2f, .27f, .22f, 0), Snow, White);
                break;
            case Rear.Wool:
                for (int i = 0; i < 22; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * 2.39996f);
                    body.Add(Badge.Bead(.26f).Move(sin * .42f, .9f + i * .048f, cos * .4f - .06f), main, KnightSkin.Torso);
                }
                OnHips(Badge.Bead(.22f).Move(0, .95f, -.8f), trim);
                break;
            case Rear.Shell:
                OnChest(Badge.Bead(.66f).Move(0, 1.45f, -.95f), main);
                Vector3[] whorl = [.. Enumerable.Range(0, 12).Select(i => Vector3.Transform(V(0, 0, -.66f), Maths.Euler(8 + i * 8, 0, 0)))
                    .Select((p, i) => V(0, 1.45f, -.95f) + Vector3.Transform(p, Maths.Euler(0, 0, i * 62)))];
                OnChest(Forms.Strand(whorl, [.. whorl.Select(_ => .08f)], 1, V(0, 1.45f, -.95f), 4, 30, crease: 0), trim);
                break;
            case Rear.LilyPad:
                var pad = Badge.Around(20, turn => MathF.Abs(turn - MathF.PI) < .1f ? .15f : .95f);
                OnChest(Forms.Loft(pad, (0, .06f), (1, .02f), (1, -.03f), (0, -.08f)).Turn(default, 25, 0, 0).Move(0, 1.35f, -.72f), Lime);
                Fan(V(0, 1.45f, -.85f), [0, 60, 120, 180, 240, 300], Forms.Blade(.45f, .4f, .05f, .16f, 0), White, Cream);
                break;
            case Rear.Toadstools:
                foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-.75f, 1.85f, .42f), (.7f, 1.6f, .34f), (0, 1.35f, .3f)])
                {
                    var cap = V(x, y, -1);
                    OnChest(Rope([V(x * .2f, y - .4f, -.3f), V(x * .8f, y - .35f, -.85f), cap], .1f, .1f, .12f), Cream);
                    OnChest(Forms.Dome(size, size * .7f, 8).Move(x, y, cap.Z), main);
                    OnChest(Forms.Dome(size * .35f, size * .16f, 6).Move(x, y + size * .62f, cap.Z), trim);
                }
                break;
            case Rear.Vines:
                Vector3[] vine = [V(.1f, 1.3f, -.4f), V(.6f, 1.45f, -.8f), V(1.15f, 1.9f, -.9f), V(1.05f, 2.3f, -.9f), V(.85f, 2.05f, -.9f)];
                OnBoth(Rope(vine, .08f, .08f, .07f, .05f, .02f), trim);
                Fan(V(0, 1.4f, -.7f), [-115, -35, 35, 115], Forms.Blade(.95f, .15f, .03f, .1f, .3f, .22f, 0), trim, Lime);
                break;
            case Rear.Key:
                OnChest(Rope([V(0, 1.6f, -.3f), V(0, 1.6f, -1.15f)], .08f, .08f), Gold);
                OnBoth(Forms.Tube(.36f, .36f, .12f, .17f, 12).Turn(default, 60, 0, 0).Move(.38f, 1.58f, -1.2f), Gold);
                break;
            case Rear.Satchel:
                body.Add(Block(V(0, 1.45f, -.7f), V(.5f, .38f, .28f), .1f), Brown, KnightSkin.Stiff(KnightRig.Chest), cell: .06f);
                Fan(V(0, 1.55f, -.75f), [-50, 5, 45], Forms.Blade(.7f, .1f, .2f, .2f, .2f), White, trim);
                break;
            case Rear.Tanks:
                OnBoth(Forms.Lathe([new(0, .9f), new(.27f, 1.02f), new(.27f, 1.85f), new(.08f, 2.05f), new(.1f, 2.15f)], 10).Move(.3f, 0, -.66f), Yellow);
                break;
            case Rear.Bow:
                OnBoth(Forms.Blade(.9f, .25f, .08f, .26f, .4f, .34f).Turn(default, 0, 0, -78).Move(0, 1.3f, -.72f), trim);
                Fan(V(0, 1.3f, -.85f), [-155, 155], Forms.Blade(.8f, .2f, .06f, .14f, .18f), trim, trim);
                break;
            case Rear.Plumes:
                for (int i = -3; i <= 3; i++)
                {
                    var plume = Forms.Blade(1.6f, .15f, .05f, .12f, .22f, .28f, .2f, 0).Turn(default, 0, 0, i * 24).Turn(default, -58, 0, 0);
                    OnHips(plume.Move(Rump.X, Rump.Y + i % 2 * .03f, Rump.Z), i % 2 == 0 ? main : trim);
                }
                break;
            case Rear.Rays:
                Fan(Blades, [-110, -88, -66, -44, 44, 66, 88, 110], Forms.Blade(1.65f, .2f, .08f, .17f, .22f, 0), Gold, trim);
                break;
            case Rear.Shards:
                Fan(Blades, [-100, -72, -45, 45, 72, 100], Forms.Lathe([new(.06f, 0), new(.24f, 1.1f), new(0, 1.6f)], 4, crease: .97f), trim, White);
                break;
            case Rear.BatWings:
                OnBoth(Badge.BatWing(1.55f).Turn(default, 0, 15, 0).Move(.15f, 1.55f, -.55f), trim);
                break;
            case Rear.Banners:
                OnBoth(Rope([V(.15f, 1.3f, -.55f), V(1.3f, 2.75f, -.95f)], .04f, .04f), Gold);
                OnBoth(Forms.Sheet(3, 1, .04f, (u, v) => V(1.28f - v * .45f * (1 - u) + u * .55f, 2.7f - v * .6f * (1 - u) - u * .7f, -.95f - u * .3f)), trim);
                break;
        }
    }

    /// <summary>Copies of an upright piece, turned about a place on the back, in two colours by turns.</summary>
    private void Fan(Vector3 at, float[] turns, Solid piece, int even, int odd)
    {
        foreach (var (i, turn) in turns.Index())
            OnChest(piece.Turn(default, 0, 0, turn).Move(at.X, at.Y, at.Z), Math.Min(i, turns.Length - 1 - i) % 2 == 0 ? even : odd);
    }

    private void OnHips(Solid piece, Dye paint) => body.Add(piece, paint, KnightSkin.Stiff(KnightRig.Pelvis));
    private void OnChest(Solid piece, Dye paint) => body.Add(piece, paint, KnightSkin.Stiff(KnightRig.Chest));
    private void OnBoth(Solid right, int colour) => OnChest(right + right.Flip(), colour);

    private static Solid Rope(Vector3[] path, params float[] widths) => Forms.Strand(path, widths, 1, V(6, 0, -9), 7, path.Length * 2, crease: .1f);
    private static Solid Thorn(Vector3 foot, Vector3 way, float width, float length) => Forms.Lathe([new(width, 0), new(0, length)], 4).Stand(foot, way);
}
