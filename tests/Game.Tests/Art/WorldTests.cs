/*
 * Builds the scenery that the map table names and checks its shape. Skies, signposts and hurdles
 * only have to exist, while maps must also stay within a triangle budget and keep the track clear.
 * The last test joins two maps and compares the edges where they meet. Heights are measured from
 * the surface of the drum, which HeightOf works out for a point.
 */
using Drumroad.Game.Art.World;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Tests.Art;

public sealed class WorldTests : FreshGame
{
    /// <summary>
    /// Track is half the width to be kept free, since it is compared with the absolute X.
    /// </summary>
    private const float Track = 9, Waist = 1.7f;
    private const int MostTriangles = 180_000;

    [Fact]
    public void Everything_that_a_map_row_names_can_be_built()
    {
        // Many rows share their scenery; each combination is built once.
        foreach (var row in AssetManager.Instance.MapList.GetList().DistinctBy(row => (row._sky, row._skyEf, row._signPost, row._index)))
        {
            // Sky 0 stands for none and must give null, just as other numbers must give a sky.
            Assert.Equal(row._sky != 0, Skies.Sky(row._sky) is not null);
            Assert.NotNull(Templates.Create("signpost" + row._signPost));
            if (row._skyEf != 0) Assert.NotNull(Templates.Create("Map/skyEf" + row._skyEf));
            if (row._index <= 24) Assert.NotNull(Templates.Create("Map/hurdle" + row._index)!.GetComponent<Hurdle_Move>());
        }
    }

    [Fact]
    public void Every_map_leaves_the_track_free_and_keeps_to_what_a_card_can_draw()
    {
        foreach (string name in AssetManager.Instance.MapList.GetList().Select(row => row._resName).Distinct())
        {
            var map = Templates.Create("Map/" + name)!;
            Assert.NotNull(map.Find("map"));
            Assert.NotNull(map.GetComponent<Ground>());
            var shown = map.GetComponentsBelow<MeshRenderer>().Where(r => r.Object.IsActive).Select(r => r.Mesh!).ToList();
            // This map needs its land and its Ground, but is held to neither the budget nor the
            // free track.
            if (name == "map_raid") continue;
            Assert.True(shown.Sum(mesh => mesh.Triangles.Length / 3) < MostTriangles, name);
            // A point may be beyond 9 to either side, or lower than 1.7 above the ground: a kerb
            // at X 5 passes, a tree there does not.
            Assert.True(shown.SelectMany(mesh => mesh.Points).All(p => MathF.Abs(p.X) > Track || HeightOf(p) < Waist), name);
            map.Destroy();
        }
    }

    [Fact]
    public void The_land_of_one_map_runs_into_the_next()
    {
        var before = Templates.Create("Map/map1")!;
        var next = Templates.Create("Map/map12")!;
        // Follow has to come before the rims are read, because it fits the second map to the
        // first.
        next.GetComponent<Ground>()!.Follow(before.GetComponent<Ground>()!);
        var last = Rim(before, 11, p => p.Z < 0);
        var first = Rim(next, 0, p => p.Z > 0);
        // Heights are then looked up by exact X, so both rims need the same points across.
        Assert.Equal(last.Count, first.Count);
        foreach (var (x, (height, colour)) in first)
        {
            Assert.Equal(last[x].Height, height, 0.01f);
            Assert.True((last[x].Colour - colour).Length() < 0.12f, $"at {x}: {last[x].Colour} and {colour}");
        }
    }

    /// <summary>The points of a strip of ground where the half of the drum ends.</summary>
    private static Dictionary<float, (float Height, Vector3 Colour)> Rim(SceneObject map, int strip, Func<Vector3, bool> isEnd)
    {
        var mesh = map.Part("map").Child(strip)!.GetComponent<MeshRenderer>()!.Mesh!;
        // The half drum ends where Y is 0, once at either side in Z, and isEnd picks one of them.
        // Each X may occur only once there, or building the dictionary throws.
        return Enumerable.Range(0, mesh.Points.Length).Where(i => MathF.Abs(mesh.Points[i].Y) < 0.01f && isEnd(mesh.Points[i]))
            .ToDictionary(i => mesh.Points[i].X, i => (HeightOf(mesh.Points[i]), new Vector3(mesh.Colours[i].R, mesh.Colours[i].G, mesh.Colours[i].B) / 255));
    }

    /// <summary>
    /// The drum's axis runs along X, so the distance in Y and Z less the radius is the height.
    /// </summary>
    private static float HeightOf(Vector3 p) => new Vector2(p.Y, p.Z).Length() - Ground.Radius;
}
