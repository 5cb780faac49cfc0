/*
 * Checks meshes by geometry instead of by stored pictures: volume, facing, sharp corners, hidden
 * triangles and shading. The solids come from cast clay and from direct forms alike, and one
 * shared theory measures them. The last test follows a mesh through the cache on disk, counting
 * how often its recipe really runs.
 */
using System.Numerics;
using Drumroad.Basics.Storage;
using Drumroad.Engine.Modelling;
using static Drumroad.Engine.Modelling.Shapes;

namespace Drumroad.Engine.Tests;

public sealed class ModellingTests
{
    /// <summary>
    /// The last value is the exact volume. Blocks are given by half their size: 1 x 0.8 x 0.6 =
    /// 0.48, less a hole of 0.4 x 0.4 x 0.6 = 0.096, whose cutter sticks out at both ends. The tube
    /// has a wall of 0.2, so its inner radius is 0.3. The star with equal radii is a regular
    /// octagon of height 1.
    /// </summary>
    public static TheoryData<string, Solid, float> Solids => new()
    {
        { "ball", Ball(V(1, 2, 3), .8f).Cast(.06f), 4f / 3 * MathF.PI * .512f },
        { "block with a hole", Block(default, V(.5f, .4f, .3f)).Cut(Block(default, V(.2f, .2f, 1))).Cast(.05f), .48f - .096f },
        { "turned", Forms.Tube(.5f, .5f, 1, .2f, 64), MathF.PI * (.25f - .09f) },
        { "sheet", Forms.Sheet(3, 3, .1f, (u, v) => V(u, v, 0)), .1f },
        { "strand", Forms.Strand([default, V(0, 1, 0)], [.2f, .2f], 1, V(0, .5f, 9), 48, 4), MathF.PI * .04f },
        { "star", Forms.Loft(Forms.Star(4, 1, 1), (1, .5f), (1, -.5f)), 8 * .5f * MathF.Sin(MathF.PI / 4) },
    };

    [Fact]
    public void The_slices_of_a_mesh_hold_all_its_triangles()
    {
        Vector3[] points = [.. Enumerable.Range(0, 6).Select(i => V(i, i * i, 0))];
        var mesh = new MeshData { Points = points, Normals = points, Colours = new Colour[6], Triangles = [5, 0, 3, 3, 0, 1, 4, 2, 5] };
        static IEnumerable<Vector3> Corners(MeshData of) => of.Triangles.Select(point => of.Points[point]);
        Assert.Equal(Corners(mesh), mesh.Slices(2).SelectMany(Corners));
        // Two triangles per slice: the first uses points 5, 0, 3 and 1, the second 4, 2 and 5.
        // Each slice carries only its own points, renumbered.
        Assert.Equal([4, 3], mesh.Slices(2).Select(slice => slice.Points.Length));
    }

    /// <summary>The volume is right only when the shell is closed and every triangle looks outward.</summary>
    [Theory]
    [MemberData(nameof(Solids))]
    public void Solids_are_closed_and_seen_from_outside(string name, Solid solid, float volume)
    {
        float sum = 0;
        for (int t = 0; t < solid.Triangles.Length; t += 3)
        {
            Vector3 a = solid.Points[solid.Triangles[t]], b = solid.Points[solid.Triangles[t + 1]], c = solid.Points[solid.Triangles[t + 2]];
            // Each triangle forms a tetrahedron with the origin, and its signed volume is added.
            // For a closed shell the parts outside cancel out, wherever the origin lies; a
            // triangle facing inward counts with the wrong sign.
            sum += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
            // Slivers are passed over, since their direction is mostly rounding error.
            if (Vector3.Cross(b - a, c - a) is var n && n.Length() > 1e-5f) Assert.True(Vector3.Dot(n, solid.Normals[solid.Triangles[t]]) > 0, name);
        }
        Assert.InRange(sum, volume * .97f, volume * 1.03f);
    }

    [Fact]
    public void Corners_stay_sharp_with_few_triangles()
    {
        var block = Block(default, V(.5f, .4f, .3f)).Cast(.05f);
        Assert.Contains(block.Points, p => Vector3.Distance(p, V(.5f, .4f, .3f)) < .004f);
        // A box needs 12 triangles at least. The upper bound fails if flat faces keep the fine
        // grid of the casting.
        Assert.InRange(block.Triangles.Length / 3, 12, 200);
    }

    [Fact]
    public void Pieces_hide_and_shade_each_other()
    {
        MeshData Make(params Clay[] pieces)
        {
            var sculpture = new Sculpture();
            foreach (var piece in pieces) sculpture.Add(piece, 0xffffff);
            return sculpture.Make();
        }
        // The ball's centre lies on the floor's top, so half of it is buried, and the inner ball
        // lies wholly within the outer one.
        Clay floor = Block(default, V(1, .1f, 1)), ball = Ball(V(0, .1f, 0), .4f), inner = Ball(V(0, .1f, 0), .2f);
        var alone = Make(ball);
        var both = Make(ball, floor);
        Assert.Equal(alone.Triangles.Length, Make(ball, inner).Triangles.Length);
        Assert.True(both.Triangles.Length < alone.Triangles.Length + Make(floor).Triangles.Length);
        // Mean green of the points in a band of height. The length limit leaves out the far floor,
        // and since both pieces are white, a difference can only be shading.
        float Light(float from, float to) => (float)both.Points.Zip(both.Colours)
            .Where(p => p.First.Y > from && p.First.Y < to && p.First.Length() < .6f)
            .Average(p => p.Second.G);
        Assert.True(Light(.11f, .25f) < Light(.45f, .6f) - 15);
    }

    [Fact]
    public void Meshes_come_from_files_until_these_are_damaged()
    {
        var name = $"test-{Guid.NewGuid():N}";
        int casts = 0;
        MeshData Ask()
        {
            // Drops the meshes held in memory, so that Get has to turn to the file or cast again.
            MeshCache.Forget();
            return MeshCache.Get(new(name, () =>
            {
                casts++;
                return new Sculpture().Add(Ball(V(3, 0, 0), 1), 0x336699, _ => new(4, 7, 99)).Make();
            }));
        }
        var cast = Ask();
        var kept = Ask();
        Assert.Equal(1, casts);
        Assert.Equal(cast.Triangles, kept.Triangles);
        Assert.Equal(cast.Colours, kept.Colours);
        Assert.Equal(cast.Skin, kept.Skin);
        // Points may come back slightly rounded; triangles, colours and skin must be equal.
        Assert.All(cast.Points.Zip(kept.Points), pair => Assert.True(Vector3.Distance(pair.First, pair.Second) < .0001f));

        var file = Assert.Single(Directory.GetFiles(Folders.Cache, name, SearchOption.AllDirectories));
        var bytes = File.ReadAllBytes(file);
        // Emptied, cut short, and one byte turned over in the middle. Each must lead to exactly
        // one new cast with the same result. The last case needs a file longer than 500 bytes, or
        // nothing would be damaged.
        foreach (var damaged in new[] { [], bytes[..^9], bytes.Select((b, i) => i == 500 ? (byte)~b : b).ToArray() })
        {
            File.WriteAllBytes(file, damaged);
            int before = casts;
            Assert.Equal(cast.Triangles, Ask().Triangles);
            Assert.Equal(before + 1, casts);
        }
        File.Delete(file);
    }
}
