/*
 * Keeps a pet hovering beside its knight, with a shadow on the ground below; SetCha and SetShadow
 * supply both, and without a living knight Update leaves the pet where it is.
 */
namespace Drumroad.Game.House.Town;

/// <summary>Lets a pet float after its knight.</summary>
public sealed class PetMove_House : Component
{
    private const float Size = 0.8f, Pace = 0.3f;

    private SceneObject? cha, shadow;
    private int cur_dx = 2, dx = 2;

    public void SetCha(SceneObject? body) => cha = body;
    public void SetShadow(SceneObject? spot) => shadow = spot;

    public void DestroyObj()
    {
        shadow?.Destroy();
        Object.Destroy();
    }

    protected override void Wake() => Object.LocalScale *= Size;

    protected override void Start()
    {
        if (GetComponent<ClipPlayer>() is not { } player) return;
        if (player["run"] is { } run) run.Speed = Pace;
        player.Play("run");
    }

    protected override void Update()
    {
        if (!cha.IsAlive()) return;
        // The pet stays on the side where it already is. With the knight at 10 and the pet at 15,
        // the goal is 12; being 3 away, it aims 3 units higher and sinks as it nears.
        cur_dx = Object.Position.X > cha.Position.X ? dx : -dx;
        var goal = cha.Position + new Vector3(cur_dx, 1, -2);
        var way = goal - Object.Position;
        // Far to go, it rises.
        Object.Position = Maths.Lerp(Object.Position, goal + new Vector3(0, MathF.Abs(way.X), 0), 3 * Time.Delta);
        var facing = MathF.Abs(way.X) > 1 && Maths.LookRotation(way, Vector3.UnitY) is { } turn ? turn : Quaternion.Identity;
        Object.Rotation = Quaternion.Slerp(Object.Rotation, facing, MathF.Min(1, 5 * Time.Delta));
        if (shadow.IsAlive()) shadow.Position = new(Object.Position.X, 0.2f, Object.Position.Z);
    }
}
