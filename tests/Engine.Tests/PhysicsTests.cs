/*
 * Tests colliders and rays by what scene objects get to hear. Body makes an object with a Feeler
 * and a collider, Step moves the world on once and returns the messages as one line, "a+b" when a
 * is entered by b and "a-b" when they part. Only layers that the constructor lets meet can touch:
 * shots with monsters, and monsters with props. Rays go by their own mask instead.
 */
using System.Numerics;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;

namespace Drumroad.Engine.Tests;

public sealed class PhysicsTests
{
    private const int Shots = 16, Monsters = 8, Props = 14;
    /// <summary>
    /// Static, since a Feeler has no link to the test; the constructor and Step empty it.
    /// </summary>
    private static readonly List<string> log = [];
    private readonly World world = new();

    public PhysicsTests()
    {
        log.Clear();
        LayerMatrix.Meet(Shots, Monsters);
        LayerMatrix.Meet(Monsters, Props);
    }

    private sealed class Feeler : Component
    {
        /// <summary>
        /// Lets a test act in the middle of a step, while pairs are still being reported.
        /// </summary>
        public Action<Collider>? OnEnter { get; set; }

        protected override void TriggerEnter(Collider own, Collider other)
        {
            log.Add($"{Object.Name}+{other.Object.Name}");
            OnEnter?.Invoke(other);
        }

        protected override void TriggerExit(Collider own, Collider other) => log.Add($"{Object.Name}-{other.Object.Name}");
    }

    private static SceneObject Body(string name, int layer, Vector3 place, Collider? shape = null)
    {
        var body = new SceneObject(name) { Layer = layer, LocalPosition = place };
        body.Add<Feeler>();
        body.Add(shape ?? new SphereCollider { Radius = 0.5f });
        return body;
    }

    private string Step()
    {
        // Emptied first, so the line holds this step only; an empty string means that nothing
        // began or ended.
        log.Clear();
        world.Step();
        return string.Join(' ', log);
    }

    [Fact]
    public void A_pair_enters_once_and_again_after_parting_or_switching()
    {
        var shot = Body("shot", Shots, default);
        var monster = Body("monster", Monsters, new(0.6f, 0, 0));
        Body("other shot", Shots, default);
        monster.LocalScale = Vector3.Zero;
        // At scale zero the monster touches nothing, although at full size its centre is only 0.6
        // from shots with radii of 0.5 each.
        Assert.Equal("", Step());
        monster.LocalScale = Vector3.One;
        shot.GetComponent<Collider>()!.IsOn = false;
        // The two shots lie in the same place but stay silent towards each other, as their layer
        // does not meet itself.
        Assert.Equal("monster+other shot other shot+monster", Step());
        shot.GetComponent<Collider>()!.IsOn = true;
        Assert.Equal("monster+shot shot+monster", Step());
        Assert.Equal("", Step());
        shot.SetActive(false).SetActive(true);
        // Hiding and showing between two steps makes the pair forget its contact: it enters anew,
        // without a message of parting.
        Assert.Equal("monster+shot shot+monster", Step());
        shot.LocalPosition = new(9, 0, 0);
        Assert.Equal("monster-shot shot-monster", Step());
    }

    [Fact]
    public void A_fast_shot_strikes_the_nearest_and_one_that_hides_strikes_no_more()
    {
        var shot = Body("shot", Shots, new(0, 0, -5), new SphereCollider { Radius = 0.1f });
        Body("far", Monsters, new(0, 0, 2));
        Body("near", Monsters, default);
        shot.GetComponent<Feeler>()!.OnEnter = _ => shot.SetActive(false);
        // The first step fixes the place from which the next movement is measured.
        Assert.Equal("", Step());
        shot.LocalPosition = new(0, 0, 5);
        // The shot passes both monsters within one step and overlaps neither at its end, so the
        // path must be tested, nearest first. Hiding at the first contact keeps "far" from being
        // struck.
        Assert.Equal("near+shot shot+near", Step());
    }

    /// <summary>
    /// Cases lie just inside or outside the limit. A capsule's height includes its caps: with
    /// height 5 and radius 0.7 the core ends at 1.8. A sphere of 0.5 at 2.9 is 1.1 away, within
    /// 1.2, but at (0.9, 2.7) it is 1.27 away. Likewise the box corner at (2, 0.5) is 0.57 from the
    /// sphere at (2.4, 0.9), though their bounds overlap.
    /// </summary>
    public static TheoryData<Collider, Collider, Vector3, bool> Shapes => new()
    {
        { new CapsuleCollider { Radius = 0.7f, Height = 5 }, new SphereCollider(), new(0, 2.9f, 0), true },
        { new CapsuleCollider { Radius = 0.7f, Height = 5 }, new SphereCollider(), new(0.9f, 2.7f, 0), false },
        { new CapsuleCollider { Radius = 0.5f, Height = 6 }, new CapsuleCollider { Radius = 0.5f, Height = 6, Axis = 0 }, new(2.4f, 2, 0.9f), true },
        { new CapsuleCollider { Radius = 0.5f, Height = 6 }, new CapsuleCollider { Radius = 0.5f, Height = 6, Axis = 0 }, new(2.4f, 2, 1.1f), false },
        { new BoxCollider { Size = new(4, 1, 1) }, new CapsuleCollider { Radius = 0.5f, Height = 4 }, new(2.4f, 1.5f, 0), true },
        { new BoxCollider { Size = new(4, 1, 1) }, new SphereCollider(), new(2.4f, 0.9f, 0), false },
        { new BoxCollider { Size = new(4, 1, 1) }, new BoxCollider { Size = new(1, 4, 1) }, new(2.4f, 2, 0), true },
        { new BoxCollider { Size = new(4, 1, 1) }, new BoxCollider { Size = new(1, 4, 1) }, new(2.4f, 2.6f, 0), false },
    };

    [Theory, MemberData(nameof(Shapes))]
    public void Shapes_touch_as_drawn(Collider a, Collider b, Vector3 way, bool touch)
    {
        // The pair is doubled in size and turned as a whole.
        var turn = Maths.Euler(20, 130, 0);
        Body("a", Monsters, default, a).LocalRotation = turn;
        Body("b", Props, Vector3.Transform(way, turn) * 2, b).LocalRotation = turn;
        a.Object.LocalScale = b.Object.LocalScale = new(2);
        Assert.Equal(touch, Step() != "");
    }

    [Fact]
    public void A_ray_finds_the_nearest_of_its_layers()
    {
        Body("ball", Monsters, new(0, 0, 5));
        Body("box", Props, new(0, 0, 3), new BoxCollider());
        // The pole stands 0.3 beside the ray, which meets its round side at 9 - √(0.25 - 0.09) =
        // 8.6.
        Body("pole", Shots, new(0.3f, 0, 9), new CapsuleCollider { Height = 5 });
        (int Mask, string Name, float Distance)[] cases =
        [
            (Rays.AllLayers, "box", 2.5f), (LayerMatrix.Mask(Monsters, Shots), "ball", 4.5f), (LayerMatrix.Mask(Shots), "pole", 8.6f),
        ];
        foreach (var (mask, name, distance) in cases)
        {
            // The direction has length 2, yet distances must come out in units of the world.
            var hit = Rays.Cast(default, new(0, 0, 2), 20, mask)!.Value;
            Assert.Equal(name, hit.Object.Name);
            Assert.Equal(distance, hit.Distance, 0.01f);
        }
        // The box begins at 2.5, beyond a reach of 2; the other ray looks away from everything.
        Assert.Null(Rays.Cast(default, Vector3.UnitZ, 2));
        Assert.Null(Rays.Cast(default, -Vector3.UnitZ, 20));
    }
}
