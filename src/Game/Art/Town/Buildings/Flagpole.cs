/*
 * Raises the town's flag and lets it wave. Build sets up the pole and a cloth object carrying this
 * component; Wake then makes a chain of folds and a sheet skinned to them, and Update bends the
 * chain every frame. The recipe for the cloth and the chain rely on the same Folds and Length, so
 * that a point of the cloth follows the folds nearest to it.
 */
using static Drumroad.Game.Art.World.Props.Craft;
using static Drumroad.Game.Art.Workshop;

namespace Drumroad.Game.Art.Town.Buildings;

/// <summary>The town's flag in the wind.</summary>
public sealed class Flagpole : Component
{
    private const int Folds = 6;
    private const float Length = 4.4f, High = 2.8f, Top = 10.4f;

    private readonly SceneObject[] folds = new SceneObject[Folds];

    internal static Recipe Pole { get; } = new("town-flagpole", () =>
    {
        var s = new Sculpture { ShadeReach = 1 };
        var plinth = Forms.Lathe([new(1.7f, 0), new(1.55f, 0.35f), new(1.1f, 0.4f), new(1, 0.8f), new(0.5f, 0.86f)], 12);
        // Starts at 0.6, inside the plinth, and ends at 11.4, inside the knob, so no joint shows.
        var mast = Forms.Lathe([new(0.17f, 0), new(0.12f, Top + 0.4f)], 8).Move(0, 0.6f, 0);
        var knob = Shapes.Ball(V(0, Top + 1.2f, 0), 0.32f).Cast(0.14f);
        s.Add(plinth, Paint.Stone);
        s.Add(mast, Paint.Cream);
        s.Add(knob, Paint.Gold);
        for (int i = 0; i < 5; i++)
            s.FlowerPot(MathF.Cos(i * 1.26f + 0.3f) * 1.9f, 0, MathF.Sin(i * 1.26f + 0.3f) * 1.5f, i % 2 == 0 ? Paint.Gold : Paint.Blossom, 0.55f);
        return s.Make();
    });

    /// <summary>Red, with a golden drum.</summary>
    internal static Recipe Cloths { get; } = new("town-flag", () =>
    {
        // Shares a point between the two folds around it. At x = 1.1 it is 1.25 folds along: folds
        // 1 and 2, with 191 of 255 for the first. The upper limit of 4.999 keeps the second index
        // at 5, the last fold.
        static Skinning Fold(Vector3 p)
        {
            float at = Math.Clamp(p.X / Length * (Folds - 1), 0, Folds - 1.001f);
            return new((byte)(int)at, (byte)((int)at + 1), (byte)(255 * (1 - (at - (int)at))));
        }

        var s = new Sculpture { Shade = 0 };
        // Tapers by 12 percent towards the free end, from 2.8 to about 2.46 high.
        var cloth = Forms.Sheet(18, 6, 0.05f, (u, v) => V(u * Length, (0.5f - v) * High * (1 - 0.12f * u), 0));
        var bordered = new Dye(p => Dye.ToVector(MathF.Abs(p.Y) > High * 0.36f ? Paint.Gold : 0xd8403c));
        s.Add(cloth, bordered, Fold);
        foreach (int side in BothSides)
        {
            var drum = Forms.Sheet(6, 3, 0.03f, (u, v) => V(Length * 0.5f + (u - 0.5f) * 1.3f, 0.34f - v * 0.8f, side * 0.04f));
            var drumskin = Forms.Sheet(6, 1, 0.03f, (u, v) => V(Length * 0.5f + (u - 0.5f) * 1.4f, 0.46f - v * 0.16f, side * 0.06f));
            // Skinned like the cloth, or the drum would stay flat while the flag waves through it.
            s.Add(drum, Paint.Gold, Fold);
            s.Add(drumskin, Paint.Cream, Fold);
        }
        return s.Make();
    });

    internal static void Build(SceneObject building)
    {
        new SceneObject("pole", building).Add(new MeshRenderer { Recipe = Pole });
        var cloth = new SceneObject("cloth", building) { LocalPosition = new(0.15f, Top - High / 2 + 0.6f, 0) };
        cloth.Add<Flagpole>();
    }

    protected override void Wake()
    {
        var above = Object;
        // Each fold is the child of the one before, so the bends add up towards the free end. The
        // first sits at the pole, the others 0.88 further along.
        for (int i = 0; i < Folds; i++) folds[i] = above = new("fold", above) { LocalPosition = i == 0 ? default : new(Length / (Folds - 1), 0, 0) };
        // Undoes the resting place of each fold, for example -2.64 for fold 3, so that an unbent
        // chain leaves the cloth as modelled.
        var poses = Enumerable.Range(0, Folds).Select(i => Matrix4x4.CreateTranslation(-Length / (Folds - 1) * i, 0, 0)).ToArray();
        new SceneObject("sheet", Object).Add(new MeshRenderer { Recipe = Cloths, Bones = folds, BindPoses = poses, Material = new() { IsTwoSided = true } });
    }

    protected override void Update()
    {
        // Wrapped before the cast, since a float that grows large would lose the small steps
        // between frames.
        float t = (float)(Time.Now % 3600);
        for (int i = 0; i < Folds; i++)
        {
            // The delay of 1.25 for each fold sends the wave outwards. The swing grows from a
            // quarter at the pole to three quarters, then to the full 17 from fold 2 on.
            float flutter = 17 * MathF.Sin(t * 3.1f - i * 1.25f) * MathF.Min(1, i * 0.5f + 0.25f);
            float droop = -1.5f + 2 * MathF.Sin(t * 1.7f - i * 0.6f);
            folds[i].LocalEuler = new(0, flutter, droop);
        }
    }
}
