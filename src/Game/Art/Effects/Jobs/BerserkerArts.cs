/*
 * Builds the berserker's axes and the wind around them. Shot, Storm and Wind take colours from
 * Style by rank, and Shot and Storm also fetch the axe model of that level; GreatAxe is fixed in
 * looks and only its moment of impact varies. Storm and Wind share Gust, a curved sheet of wind,
 * which they stack at growing radii and turn against each other.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Art.Knights.Weapons;

namespace Drumroad.Game.Art.Effects.Jobs;

internal static class BerserkerArts
{
    public static JobStyle Style { get; } = new([Hues.Fire, Hues.Gold, Hues.Sky], ParticleShape.Flame, 4);

    public static SceneObject Shot(SceneObject shot, Rank rank)
    {
        shot.AddPart("figure").Solid(Axe(rank.Level), 1.9f).Spin(900);
        // Motes fly at the plain levels too: the rate runs from 9 at level 1 to 34 at level 6.
        return shot.Trail(Style.HuesOf(rank).Main, 1.4f * rank.Size, 0.2f).Particles(Style.Motes(rank, 4));
    }

    /// <summary>A funnel of wind with the axes in it.</summary>
    public static void Storm(SceneObject storm, Rank rank)
    {
        var funnel = storm.AddPart("funnel");
        // Only the funnel grows with the rank; the smoke hangs on the storm itself and keeps its
        // size.
        funnel.LocalScale = new(rank.Size);
        funnel.Add(new Tornado { duration = 1.5f, tweenSpeed = 6, rotationSpeed = 1000, startScale = new(0.1f) });
        for (int i = 0; i < 5; i++)
            funnel.Light(Gust(Style.HuesOf(rank), 0.8f + 0.5f * i), 0.85f, new(0.12f * i, 0.3f + 1.15f * i, 0)).LocalEuler = new(0, 130 * i, 7);
        for (int i = 0; i < 2; i++)
        {
            var arm = funnel.AddPart("arm", new(0, 2.6f, 0));
            arm.LocalEuler = new(0, i * 180, 0);
            arm.Solid(Axe(rank.Level), 1.6f, new(0, 0, 1));
        }
        storm.Particles(new() { Rate = 20, Life = 0.4f, Speed = 6, Spread = 80, Size = 1.1f, Shape = ParticleShape.Smoke, Colours = Hues.Sand.Puffs });
    }

    /// <summary>What stays behind and whirls around the thrower.</summary>
    public static SceneObject Wind(SceneObject wind, Rank rank)
    {
        var gusts = wind.AddPart("gusts");
        for (int i = 0; i < 2; i++)
            gusts.Light(Gust(Style.HuesOf(rank), 2.2f + 0.3f * i), 0.8f, new(0, 0.7f + 1.2f * i, 0)).LocalEuler = new(0, 180 * i, 10);
        // 800 degrees a second for 0.45 seconds is exactly one turn, so the loop closes without a
        // jump. Change both numbers together.
        gusts.Playing(new ClipDraft("tornado", 0.45f, loops: true) { PlayedAt = 0.2f }.Turn("", t => new Vector3(0, 800 * t, 0)));
        return wind;
    }

    /// <summary>Its "arm" swings it, and calls "SetEvent" as it strikes.</summary>
    public static SceneObject GreatAxe(SceneObject whole, float strikesAt)
    {
        // Seconds the blow takes to come down. With strikesAt 0.5 the axe is drawn back until
        // 0.32, lands at 0.5 and rests. strikesAt has to be later than this and should come before
        // 0.85, when the axe starts to shrink away.
        const float Falls = 0.18f;
        var arm = whole.AddPart("arm", new(0, 1, 5));
        arm.Solid(Axe(3), 8, new(0, 0, 1)).LocalEuler = new(0, 0, 25);
        arm.Playing(new ClipDraft("blow", 1)
            .Turn("", (0, -60, 0, 0), (strikesAt - Falls, -100, 0, 0, Ease.OutHard), (strikesAt, 8, 0, 0, Ease.InHard), (1, 8, 0, 0))
            .Size("", (0, 0, 0, 0), (0.16f, 1, 1, 1, Ease.OutBack), (0.85f, 1, 1, 1), (1, 0, 0, 0))
            .Event(strikesAt, "SetEvent"));
        whole.AddPart("landing", new(0, 0, 18)).Impact(Hues.Fire, 9).Rubble(14, 19);
        return whole;
    }

    /// <summary>
    /// The level becomes part of the recipe name, so a level without a recipe would pass null on;
    /// the "!" only quiets the compiler.
    /// </summary>
    private static Recipe Axe(int level) => Weapons.RecipeOf("axe" + level)!;

    /// <summary>Two thirds of a hoop of wind, clear at its tail.</summary>
    private static MeshData Gust(Hues colours, float radius) => Sheen.Sheet(18, 4, (u, v) =>
    {
        // u runs along the hoop from tail to head, here over 240 degrees. The width follows
        // sin(πu²), which is zero at both ends and widest near u = 0.71, so the bulge sits towards
        // the head.
        var (sin, cos) = MathF.SinCos(u * MathF.Tau * 2 / 3);
        float full = MathF.Sin(u * u * MathF.PI), reach = radius + 0.3f * v * full;
        return (new(sin * reach, 0.8f * v * full, cos * reach), new Ramp(colours.Deep, colours.Main, colours.Core).At(v, MathF.Min(1, 2 * u)));
    });
}
