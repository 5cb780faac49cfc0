/*
 * Dresses the archer's projectiles: the methods hang meshes, trails and particles on a scene
 * object they are handed and add no collider or flight of their own. Shot and Arrow grow with the
 * rank and take their colours from Style, which changes them every two levels. Rain ignores rank,
 * stays gold and builds its whole volley in one call, so only the delays spread the arrows over
 * time.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Art.World;

namespace Drumroad.Game.Art.Effects.Jobs;

internal static class ArcherArts
{
    public static JobStyle Style { get; } = new([Hues.Leaf, Hues.Gold, Hues.Sky], ParticleShape.Leaf, 3);

    public static SceneObject Shot(SceneObject shot, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        shot.AddPart("figure").Solid(Props.Arrow(colours), 1.5f * rank.Size);
        if (rank.IsFiner) shot.AddPart("twin", new(0.7f, 0, -0.8f)).Solid(Props.Arrow(colours), rank.Size);
        shot.Trail(colours.Main, 0.5f * rank.Size, 0.22f);
        return rank.IsPlain ? shot : shot.Particles(Style.Motes(rank, 0));
    }

    /// <summary>One of a volley.</summary>
    public static SceneObject Arrow(SceneObject shot, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        shot.Solid(Props.Arrow(colours), 1.7f * rank.Size);
        return shot.Trail(colours.Main, 0.7f, 0.25f);
    }

    /// <summary>Arrows that come down one by one and stick in the road.</summary>
    public static void Rain(SceneObject rain, Vector3 area, float seconds)
    {
        const int Arrows = 44;
        var ground = rain.AddPart("ground");
        ground.Waiting(new()
        {
            Rate = 24, Life = 0.15f, Speed = 0, Area = new(7, 0.2f, 5), Size = 1.8f, Shape = ParticleShape.Burst, Colours = [Hues.Gold.Core, Hues.Gold.Main],
        });
        // For i = 1 the fractions are 0.618 and 0.267, so x is 0.118 of the narrowed width and z
        // is -0.383 of the narrowed depth.
        for (int i = 0; i < Arrows; i++)
        {
            // Evenly over the patch, and in no order that the eye would follow.
            float x = (i * 0.618f % 1 - 0.5f) * (area.X - 3), z = (i * 0.382f * 0.7f % 1 - 0.65f) * (area.Z - 4);
            // The road curves away like a circle, whose drop at distance z is close to z² / 2R;
            // without it the outer arrows would hover.
            var arrow = ground.AddPart("arrow", new(x, -z * z / (2 * Ground.Radius), z));
            // The remainder is 0 for even i and 7 for odd, so the pitch alternates between 80 and
            // 87 degrees.
            arrow.LocalEuler = new(80 + i * 7 % 14, 0, 0);
            arrow.Rotate(0, x * 1.5f + i * 5 % 12 - 6, 0);
            // With 2.2 seconds, arrow 22 waits 1 second; the last starts just short of 0.2 seconds
            // before the end.
            arrow.Add(new Plunge { delay = (seconds - 0.2f) * i / Arrows });
            arrow.AddPart("figure").Solid(Props.Arrow(Hues.Gold), 1.9f, new(0, 0, -1.4f), EffectKit.Bright).Trail(Hues.Gold.Core, 0.45f, 0.1f);
        }
    }
}
