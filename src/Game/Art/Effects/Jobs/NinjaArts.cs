/*
 * Builds the ninja's knives, throwing star, slash out of smoke and hunting blade. Shot and Star
 * follow the rank and mark their path with a trail alone, without motes at any level. CutFromSmoke
 * makes its own object, while the others dress the one they are given.
 */
using Drumroad.Game.Art.Knights.Weapons;

namespace Drumroad.Game.Art.Effects.Jobs;

internal static class NinjaArts
{
    public static JobStyle Style { get; } = new([Hues.Night, Hues.Violet, Hues.Jade], ParticleShape.Smoke, 4);

    public static SceneObject Shot(SceneObject shot, Rank rank)
    {
        shot.AddPart("figure").Solid(Weapons.RecipeOf("knife" + rank.Level)!, 1.9f, new(0, 0, -0.7f));
        return shot.Trail(Style.HuesOf(rank).Main, 0.6f * rank.Size, 0.16f);
    }

    public static SceneObject Star(SceneObject shot, Rank rank)
    {
        var colours = Style.HuesOf(rank);
        // The spin is on the star's mesh, not on the shot, so the trail added to the shot does not
        // whirl with it.
        shot.Solid(Props.Star(colours), 1.5f * rank.Size).Spin(1400, 'y');
        return shot.Trail(colours.Main, 1.2f * rank.Size, 0.16f);
    }

    /// <summary>Its "slash" sweeps out of its "smoke".</summary>
    public static SceneObject CutFromSmoke()
    {
        var whole = new SceneObject("smoke");
        var slash = whole.Picture(Sheen.Sickle(11, 4, 200, Hues.Violet.Edge, 1), Flipbooks.Sweep).Named("slash");
        (slash.LocalPosition, slash.LocalEuler) = (new(0, 3, 6), new(0, 0, 8));
        // The smoke waits to be played, while nothing here holds the slash back; the caller times
        // the two. The child bears the same name as the whole, so a search by name should start
        // below the root.
        whole.AddPart("smoke", new(0, 2, -2)).Waiting(new()
        {
            Burst = 14, Life = 0.6f, Speed = 5, Size = 2.6f, Drag = 0.95f, Shape = ParticleShape.Smoke, Sizes = [0.5f, 1, 1.1f], Colours = Hues.Night.Sparks,
        });
        return whole;
    }

    public static SceneObject Hunter(SceneObject blade)
    {
        blade.Solid(Props.LongSword(Hues.Violet), 3.2f, new(0, 0, -1.4f), EffectKit.Bright);
        return blade.Trail(Hues.Violet.Main, 0.8f, 0.2f);
    }
}
