namespace Drumroad.Game.Art.Town;

/// <summary>Leaves with the expedition whenever it is shown.</summary>
public sealed class Wagon : Component
{
    private const float Seconds = 5.5f, From = 46, Way = 34;
    /// <summary>It drives so far before the path, past whoever stands there.</summary>
    private const float Lane = 4.5f;
    private static readonly Colour twilight = Colour.From(new Vector3(0.6f, 0.5f, 1));

    public event Action? Left;

    /// <summary>The last moment of the clip.</summary>
    public void Gone() => Left?.Invoke();

    internal static SceneObject Build()
    {
        var cart = new SceneObject("cart") { LocalPosition = new(From, 0, Lane) }.SetActive(false);
        var team = new SceneObject("team", cart) { LocalEuler = new(0, 90, 0) };
        // Between animal and wagon, and so far toward the player that a narrow window holds both.
        _ = new SceneObject("seen", team) { LocalPosition = new(-4.5f, 0, 3.2f) };
        var load = new SceneObject("load", team);
        load.Add(new MeshRenderer { Mesh = MeshCache.Get(Travel.Wagon) });
        foreach (float z in (float[])[-1.5f, 1.5f])
        {
            var wheels = new SceneObject("wheels", load) { LocalPosition = new(0, 0.85f, z) };
            wheels.Add(new MeshRenderer { Mesh = MeshCache.Get(Travel.Wheels) });
            wheels.Add(new Rolling());
        }
        var dino = Dinosaur.Build("dino01", team, new Material { Tint = twilight });
        dino.LocalPosition = new(0, 0, 5.6f);
        var gait = dino.GetComponent<ClipPlayer>()!;
        gait.Default = "walk";
        gait["walk"]!.Speed = 0.8f;
        cart.Add(new ClipPlayer { Softness = 0, Default = "leave" }).Add(Leave);
        cart.Add<Wagon>();
        return cart;
    }

    private static Clip Leave { get; } = new ClipDraft("leave", Seconds)
        .Move("team", (0, 0, 0, 0), (1, 1.5f, 0, 0), (Seconds, Way, 0, 0))
        .Move("team/load", t => new(0, 0.05f * MathF.Abs(MathF.Sin(t * 9)), 0)).Turn("team/load", t => new(1.2f * MathF.Sin(t * 9), 0, 1.5f * MathF.Sin(t * 5)))
        .Event(Seconds - 0.02f, "Gone")
        .Make();

    /// <summary>Turns wheels as far as their ground goes by.</summary>
    private sealed class Rolling : Component
    {
        private const float DegreesPerUnit = 67;
        private float before;

        protected override void Enabled() => before = Object.Position.X;

        protected override void LateUpdate()
        {
            float x = Object.Position.X;
            Object.Rotate((x - before) * DegreesPerUnit, 0, 0);
            before = x;
        }
    }
}
