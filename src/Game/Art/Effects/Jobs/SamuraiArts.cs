/*
 * Draws blade cuts as thin sickles of light. Cut is the shared piece: Shot uses it once or twice
 * by rank and FlyingCut once at a larger size, both in the rank's colours. Swing and Dance keep to
 * fixed hues. Dance hands back its material, so that the caller can change five hoops through one
 * object.
 */
using Drumroad.Game.Art.Effects.Behaviours;

namespace Drumroad.Game.Art.Effects.Jobs;

internal static class SamuraiArts
{
    public static JobStyle Style { get; } = new([Hues.Jade, Hues.Steel, Hues.Violet], ParticleShape.Leaf, 5);

    public static SceneObject Shot(SceneObject shot, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        var cut = shot.AddPart("figure");
        Cut(cut, colours, rank.Size);
        // The second cut hangs below the first, 2.2 behind it, and keeps the size 0.7 whatever the
        // rank's size is.
        if (rank.IsFiner) Cut(cut.AddPart("second", new(0, 0, -2.2f)), colours, 0.7f);
        return shot.Particles(Style.Motes(rank, 2) with { Life = 0.7f, Area = new(2, 0.4f, 0.3f) });
    }

    public static SceneObject FlyingCut(SceneObject shot, Rank rank)
    {
        Cut(shot, Style.HuesOf(rank), 1.2f * rank.Size);
        return shot;
    }

    public static void Swing(SceneObject swing) =>
        swing.Light(Sheen.Sickle(7, 2, 200, Hues.Jade.Edge, 1), new Flare { duration = 0.2f, startScale = new(0.7f), spin = 500 }, 0.95f);

    /// <summary>Hoops at all slants, along which cuts run.</summary>
    /// <returns>What all the cuts are drawn with.</returns>
    public static Material Dance(SceneObject dance, float radius)
    {
        // Copied before the texture is set, so that the change stays with these hoops.
        var cuts = Sheen.Material(0.95f).Copy();
        (cuts.Texture, cuts.TextureScale) = (Flipbooks.Sweep, new(2, 1));
        var hoop = Sheen.Ring(0.8f, 0, Hues.Jade.Edge);
        for (int i = 0; i < 5; i++)
        {
            // Slants stand 72 degrees apart, at 15, 87, 159, 231 and 303. Each is half a unit
            // smaller than the last, so a radius of 6 ends at 4, and radius must be above 2.
            var slant = dance.AddPart("slant", new(0, 4.5f, 1));
            (slant.LocalEuler, slant.LocalScale) = (new(-25, 0, 72 * i + 15), new(radius - 0.5f * i));
            // The spin is on a child, so the hoop runs round within its slant and the slant itself
            // stays put.
            slant.AddPart("cut").Spin(500 + 90 * i, 'y').Add(new MeshRenderer { Mesh = hoop, Material = cuts });
        }
        dance.Particles(new()
        {
            Rate = 50, Duration = 0.5f, Life = 0.4f, Speed = 12, Area = new(4, 3, 3), Size = 1.1f, Spin = 300, Shape = ParticleShape.Leaf,
            Sizes = [0.6f, 1, 0.4f], Colours = [Hues.Leaf.Core, Hues.Leaf.Main, Hues.Jade.Main.Fade(0)],
        }, new(0, 5, 0));
        return cuts;
    }

    private static void Cut(SceneObject whole, Hues colours, float size)
    {
        whole.Light(Sheen.Sickle(3.2f * size, 0.9f * size, 175, colours.Edge, 0.2f), 1);
        whole.Light(Sheen.Sickle(2.6f * size, 0.6f * size, 140, colours.Edge, 0.2f), 0.9f, new(0, 0, -1.1f));
    }
}
