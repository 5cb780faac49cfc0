/*
 * Builds the lance knight's thrusts of light, his flying spear, a flurry of drawn thrusts and the
 * horse he charges on. Shot and Spear share Thrust, which lays the glowing spearhead on whatever
 * part it is given. Flurry returns the player of its animation so that the caller can steer it.
 * The horse's parts take no rank and look the same at any level.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Art.Knights.Weapons;

namespace Drumroad.Game.Art.Effects.Jobs;

internal static class LanceKnightArts
{
    public const float HorseSize = 1.4f;

    public static JobStyle Style { get; } = new([Hues.Leaf, Hues.Sky, Hues.Gold], ParticleShape.Spark, 3);

    public static SceneObject Shot(SceneObject shot, Rank rank)
    {
        // Thrust goes on a child, so that the light can be turned apart from the shot; Spear puts
        // it on the shot itself.
        Thrust(shot.AddPart("figure"), rank);
        return rank.IsPlain ? shot : shot.Particles(Style.Motes(rank));
    }

    public static SceneObject Spear(SceneObject shot, Rank rank)
    {
        // Here the model depends on the level, "spear1" to "spear6", while Charge always carries
        // "spear4".
        shot.Solid(Weapons.RecipeOf("spear" + rank.Level)!, 1.8f);
        Thrust(shot, rank);
        shot.Light(Sheen.Tube(1, Style.HuesOf(rank).Fade, 8, 0.5f, 0.1f), 0.7f).Add<Bullet_spear_Dash>();
        return shot;
    }

    /// <returns>The player of its drawn thrusts.</returns>
    public static Ef_ani_loop_simple Flurry(SceneObject flurry, Rank rank, float width, float length)
    {
        // The square is scaled by half the width and length because it reaches one unit to either
        // side of its middle. With a length of 10 the middle lies at z = 6, so the card covers 1
        // to 11 ahead.
        var card = flurry.Picture(GroundMark.Square, Flipbooks.Thrusts);
        (card.LocalPosition, card.LocalScale) = (new(0, 1.8f, length / 2 + 1), new(width / 2, 1, length / 2));
        card.GetComponent<MeshRenderer>()!.Material.Tint = Style.HuesOf(rank).Main;
        return card.Add(new Ef_ani_loop_simple { framesPerSecond = 30 });
    }

    /// <summary>The horse shows up beside the caster.</summary>
    public static SceneObject Arrival() => Horse.Arriving(new(-2.5f, 0, -2.5f), turn: -55);

    public static void Charge(SceneObject charge)
    {
        Horse.Galloping(charge, HorseSize).Solid(Weapons.RecipeOf("spear4")!, 2.6f, new(1.3f, 3.3f, 0.5f));
        charge.Particles(new()
        {
            Rate = 40, Life = 0.45f, Speed = 6, Spread = 70, Size = 1.5f, Area = new(1, 0, 1), Shape = ParticleShape.Smoke, Colours = Hues.Sand.Puffs,
        });
    }

    public static SceneObject Afterimage(SceneObject image)
    {
        Horse.Ghost(image, Hues.Sky.Main.Fade(0.28f), 0.45f);
        return image;
    }

    /// <summary>A spearhead of light with a long tail.</summary>
    private static void Thrust(SceneObject whole, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        var shine = new Ramp(colours.Main.Fade(0), colours.Main.Fade(0.7f), colours.Deep, colours.Main, colours.Core, colours.Main);
        // Length and offset scale together: at size 1 the light reaches from 3.5 behind the origin
        // to 2.5 ahead.
        whole.Light(Sheen.Tube(6 * rank.Size, shine, 8, 0.05f, 0.2f, 0.45f, 0.75f, 0), 1, new(0, 0, -3.5f * rank.Size));
    }
}
