/*
 * Measures what it takes to read the game's tables and to make or load the knights' models. Each
 * method hands its work to Clock.Once, so work done earlier in the same process, such as creating
 * AssetManager.Instance, is no longer in a later figure.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Knights.Heads;

namespace Drumroad.Benchmark;

internal static class Loading
{
    public static string Tables() => Clock.Once(() => _ = AssetManager.Instance);

    public static string Hair() => Clock.Once(() => Heads.RecipesOf("hair_Knight1").First().Make());

    public static string Face() => Clock.Once(() => Faces.RecipeOf("Knight")!.Make());

    /// <summary>Casts every part of the twelve knights in their first dress, as if no file were there.</summary>
    public static string KnightsCold() => Clock.Once(() => Parallel.ForEach(Dressed.SelectMany(KnightModels.RecipesOf), recipe => recipe.Make()));

    public static string KnightsWarm()
    {
        // The first Prepare is not timed. Forget comes between the two, so that the timed one
        // cannot simply reuse what the first left in MeshCache.
        KnightModels.Prepare(Dressed).Wait();
        MeshCache.Forget();
        return Clock.Once(() => KnightModels.Prepare(Dressed).Wait());
    }

    /// <summary>
    /// Both hands can name the same weapon, and Distinct keeps such a path from being made twice.
    /// </summary>
    private static string[] Dressed => [.. AssetManager.Instance.KnightList.GetList().SelectMany(knight => new[]
    {
        $"CharacterBody/body_{knight._resName}1", $"CharacterHead/hair_{knight._resName}1", $"CharacterFace/face_{knight._resName}",
        $"Weapon/wp_{knight._weaponName_R}1", $"Weapon/wp_{(knight._weaponName_L == "" ? knight._weaponName_R : knight._weaponName_L)}1",
    }).Distinct()];
}
