/*
 * Tests how long cached things live and how meshes arrive after their scene. A cache holds what
 * was asked for until LetGo; after that only users outside keep it alive, which a forced
 * collection brings to light.
 */
using System.Runtime.CompilerServices;
using Drumroad.Engine.Caches;
using Drumroad.Engine.Graphics;
using Drumroad.Engine.Modelling;

namespace Drumroad.Engine.Tests;

public class SceneCacheTests
{
    [Fact]
    public void What_a_scene_asked_for_outlives_it_only_in_use()
    {
        var cache = new SceneCache<string, byte[]>(_ => new byte[1]);
        var used = cache.Get("used");
        Ask(cache, "unused");
        GC.Collect();
        Assert.True(Has(cache, "unused"));

        SceneCache.LetGo();
        GC.Collect();
        Assert.False(Has(cache, "unused"));
        // This late use also keeps the local reference alive through the second collection.
        Assert.Same(used, cache.Get("used"));
    }

    [Fact]
    public async Task A_mesh_that_follows_its_scene_is_shown_and_reworked_when_it_has_come()
    {
        var recipe = new Recipe("late-ball", () => new Sculpture { Cell = .3f }.Add(Shapes.Ball(default, 1), 0xffffff).Make());
        // Made past the cache, so it is a different object from the cached mesh and Assert.Same
        // can tell them apart.
        var snowy = recipe.Make();
        var urgent = new TaskCompletionSource();
        var rest = MeshCache.Follow(urgent.Task, [recipe]);
        MeshRenderer plain = new() { Recipe = recipe }, reworked = new() { Recipe = recipe };
        reworked.Rework(_ => snowy);
        // The recipe waits for the urgent task, so the renderer has to cope with no mesh until
        // then.
        Assert.Null(plain.Mesh);

        urgent.SetResult();
        await rest;
        Assert.Same(MeshCache.Get(recipe), plain.Mesh);
        Assert.Same(snowy, reworked.Mesh);
    }

    // Apart, so that no variable of the test keeps the thing alive.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Ask(SceneCache<string, byte[]> cache, string key) => cache.Get(key);

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static bool Has(SceneCache<string, byte[]> cache, string key) => cache.Find(key) is not null;
}
