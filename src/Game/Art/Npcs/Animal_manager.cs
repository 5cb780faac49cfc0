/*
 * Moves an object in straight lines over its parent's floor: RndVector picks a direction or a rest
 * at intervals, and Update walks it, steers it back into the pen and turns it to face its way.
 */
namespace Drumroad.Game.Art.Npcs;

/// <summary>An animal that strolls about its parent's origin, and turns back at the edges of its pen.</summary>
public sealed class Animal_manager : Component
{
    private const float LeastSpeed = 0.6f, Pace = 3, Turns = 6, Decides = 2;

    /// <summary>How far it may go along x and z.</summary>
    public Vector2 pen;
    public required ClipPlayer myAnimation;

    private Vector3 moveDir;

    protected override void Start() => CallRepeatedly(RndVector, 0.1f, Decides);

    protected override void Update()
    {
        if (moveDir == Vector3.Zero) return;
        var place = Object.LocalPosition += moveDir * (Time.Delta * Pace);
        // The sign is set towards the origin, not flipped, so an animal still outside on the next
        // frame keeps coming back instead of trembling at the edge.
        if (MathF.Abs(place.X) > pen.X) moveDir.X = MathF.CopySign(moveDir.X, -place.X);
        if (MathF.Abs(place.Z) > pen.Y) moveDir.Z = MathF.CopySign(moveDir.Z, -place.Z);
        if (Maths.LookRotation(moveDir, Vector3.UnitY) is { } turn) Object.LocalRotation = Maths.Lerp(Object.LocalRotation, turn, Time.Delta * Turns);
    }

    private void RndVector()
    {
        // A height beyond 0.8 up or down leaves a speed under LeastSpeed, so about one choice in
        // five is a rest.
        float height = Chance.Range(-1f, 1), speed = MathF.Sqrt(1 - height * height);
        var (sin, cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
        if (speed < LeastSpeed)
        {
            moveDir = default;
            myAnimation.CrossFade("idle_free");
            return;
        }
        moveDir = new(sin * speed, 0, cos * speed);
        myAnimation["move_free"]!.Speed = speed * 0.5f;
        myAnimation.CrossFade("move_free");
    }
}
