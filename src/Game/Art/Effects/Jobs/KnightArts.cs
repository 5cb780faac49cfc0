/*
 * Builds the knight's flying sickle blow, the wake of his thrown shield and two kinds of golden
 * swords. Shot and ShieldWake follow the rank in their colours and particles, while Sword and
 * Hunter look the same at any level. The objects come from the caller, and the methods only add to
 * them.
 */
namespace Drumroad.Game.Art.Effects.Jobs;

internal static class KnightArts
{
    public static JobStyle Style { get; } = new([Hues.Steel, Hues.Sky, Hues.Gold], ParticleShape.Star, 5);

    public static SceneObject Shot(SceneObject shot, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        float size = rank.Size * 1.15f;
        var glow = new Ramp(colours.Main.Fade(0), colours.Main.Fade(0.3f), colours.Main.Fade(0.8f), colours.Main.Fade(0));
        var blow = shot.AddPart("figure");
        blow.Solid(Props.Sickle(colours), size, material: EffectKit.Bright);
        blow.Light(Sheen.Sickle(3 * size, 2.2f * size, 190, glow), 0.8f, new(0, 0, -0.8f));
        // The higher level of a colour pair gets a second, smaller blade behind the first, which
        // tells it from the lower.
        if (rank.IsFiner) blow.Solid(Props.Sickle(colours), 0.7f * size, new(0, 0, -1.7f * size), EffectKit.Bright);
        // Sparks replace the star motif here and spread over the width of the blade; level 3 sheds
        // 16 + 15 = 31 a second.
        return rank.IsPlain ? shot : shot.Particles(Style.Motes(rank, 16) with { Area = new(2.2f, 0.3f, 0.2f), Shape = ParticleShape.Spark });
    }

    /// <summary>What trails behind the shield; that is the knight's own.</summary>
    public static SceneObject ShieldWake(SceneObject shield, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        return shield
            .Trail(colours.Main.Fade(0.8f), 1.6f, 0.35f, new(0, 0, 1))
            .Trail(colours.Core, 0.7f, 0.25f, new(0, 0, -1))
            .Particles(Style.Motes(rank, 20) with { Area = new(1, 1, 1) });
    }

    /// <summary>A sword out of the sky, which stands in the road for so many seconds.</summary>
    public static SceneObject Sword(SceneObject sword, float seconds)
    {
        // The sword points down from 8.5 - 1.2 = 7.3 above the road, so its last 1.2 are buried.
        // Raising InRoad sinks it deeper.
        const float Length = 8.5f, InRoad = 1.2f;
        sword.AddPart("figure").Solid(Props.LongSword(Hues.Gold), Length, new(0, Length - InRoad, 0), EffectKit.Bright).LocalEuler = new(90, 0, 0);
        // The given seconds reach only the cracks; the sword itself is not taken away here.
        sword.AddPart("landing").Impact(Hues.Gold, 3).Rubble(4, 11).Cracks(2.2f, seconds);
        sword.Tail(Hues.Gold.Core, 1.2f, 0.2f, seconds: 0.1f);
        return sword;
    }

    public static SceneObject Hunter(SceneObject sword)
    {
        sword.Solid(Props.LongSword(Hues.Gold), 3.8f, new(0, 0, -1.6f), EffectKit.Bright);
        sword.Tail(Hues.Gold.Main, 0.7f, 0.16f);
        return sword;
    }
}
