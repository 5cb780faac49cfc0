/*
 * Dresses objects that the caller passes in as a thrown dagger, a puddle of slime, a swarm of
 * midges and a raining cloud. Shot and Puddle draw their colours from Style by rank, while Swarm
 * and Cloud keep to fixed hues and take no rank. The methods hold no state between calls and move
 * nothing along a path. Where an effect is to last for some time, the caller gives the seconds.
 */
using Drumroad.Game.Art.Knights.Weapons;

namespace Drumroad.Game.Art.Effects.Jobs;

internal static class RogueArts
{
    public static JobStyle Style { get; } = new([Hues.Poison, Hues.Leaf, Hues.Jade], ParticleShape.Bubble, 7);

    public static SceneObject Shot(SceneObject shot, Rank rank)
    {
        // The recipe is looked up by name, the word dagger followed by the rank's level, so each
        // level that can reach this call needs a recipe so named. The mark after the call only
        // quiets the null warning and checks nothing.
        shot.AddPart("figure").Solid(Weapons.RecipeOf("dagger" + rank.Level)!, 2.2f, new(0, 0, -0.8f));
        shot.Trail(Style.HuesOf(rank).Main, 0.9f * rank.Size, 0.2f);
        return shot.Particles(Style.Motes(rank, 6) with { Shape = ParticleShape.Drop, Gravity = 14, Size = 0.5f });
    }

    public static void Puddle(SceneObject puddle, Rank rank, float radius, float seconds)
    {
        var colours = Style.HuesOf(rank);
        var slime = new Ramp(colours.Deep.Fade(0.7f), colours.Main.Fade(0.7f), colours.Main, colours.Deep, colours.Deep.Fade(0));
        puddle.RoadRing(slime, radius, seconds, inner: 0).Particles(new()
        {
            Rate = 16, Life = 0.6f, Speed = 2.5f, Spread = 10, Area = new(radius * 0.6f, 0.1f, radius * 0.6f), Size = 0.9f, Shape = ParticleShape.Bubble,
            Sizes = [0.2f, 1, 1.1f], Colours = [colours.Core, colours.Main, colours.Main.Fade(0.6f)],
        }, new(0, 0.3f, 0));
    }

    /// <summary>Midges: dark specks, and the glint of their wings.</summary>
    public static void Swarm(SceneObject swarm, float radius)
    {
        var middle = new Vector3(0, 2.5f, -1);
        var midges = new ParticleSettings
        {
            Rate = 26, Life = 0.9f, Speed = 3, Sway = 7, Area = new(radius * 0.6f, 1.2f, radius * 0.4f), Size = 0.5f, Shape = ParticleShape.Dot,
            Sizes = [0.5f, 1, 1, 0.3f], Colours = [Hues.Night.Deep],
        };
        // Copied from the midges, so rate, life, sway and area stay the same for both layers and
        // the glints keep to the swarm.
        var wings = midges with { Size = 0.8f, Shape = ParticleShape.Spark, Spin = 900, Colours = [Hues.Poison.Core] };
        swarm.Particles(midges, middle).Particles(wings, middle);
    }

    /// <param name="rains">Seconds.</param>
    public static void Cloud(SceneObject cloud, float rains)
    {
        const float Size = 5.6f, Lift = 0.6f;
        var colours = Hues.Poison;
        cloud.Waiting(new()
        {
            Rate = 110, Life = 0.35f, Speed = 30, Variety = 0.1f, Direction = -Vector3.UnitY, Spread = 7, Area = new(5, 0, 2), Size = 0.55f,
            Stretch = 0.03f, Shape = ParticleShape.Drop, Sizes = [1, 1], Colours = [colours.Main, colours.Core],
        });
        cloud.AddPart("ground").Waiting(new()
        {
            Rate = 50, Life = 0.35f, Speed = 6, Spread = 60, Area = new(7, 0.2f, 5), Size = 0.7f, Gravity = 20, Shape = ParticleShape.Drop,
            Colours = [colours.Core, colours.Main, colours.Deep.Fade(0)],
        });
        var heap = cloud.AddPart("heap", new(0, Lift, 0));
        heap.Solid(Props.Cloud(colours), Size);
        // The times must rise, so rains has to be more than 0.25. With rains = 3 the heap springs
        // up from nothing by 0.25, widens to 1.08 until 3, is gone at 3.4, and the clip ends at
        // 3.6.
        heap.Playing(new ClipDraft("swell", rains + 0.6f)
            .Size("", (0, 0, 0, 0), (0.25f, 1, 1, 1, Ease.OutBack), (rains, 1.08f, 1, 1), (rains + 0.4f, 0, 0, 0, Ease.InBack)));
    }
}
