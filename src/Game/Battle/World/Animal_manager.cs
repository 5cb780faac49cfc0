/*
 * Moves an animal in a straight line on level ground and gives it a new random direction or a rest
 * every two seconds. It stands until Ready is called, which finds its clips and starts the draws.
 * RndVector and TriggerEnter only change moveDir; Update carries out the walk and the turn.
 */
using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Animation;
using Drumroad.Engine.Physics;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Battle.World;

/// <summary>An animal that strolls about and turns away from what it runs into.</summary>
public sealed class Animal_manager : Component
{
    private const float LeastSpeed = 0.6f, Pace = 3, Turns = 6, Decides = 2;

    private ClipPlayer? myAnimation;
    private Vector3 moveDir;
    private bool life;

    public void Ready()
    {
        life = true;
        myAnimation = Object.Child(0)?.GetComponent<ClipPlayer>();
        CallRepeatedly(RndVector, 0.1f, Decides);
    }

    protected override void Wake() => moveDir = Object.Forward;

    protected override void Update()
    {
        if (!life || moveDir == Vector3.Zero) return;
        Object.Position += moveDir * (Time.Delta * Pace);
        // Turns gradually, though the walk follows moveDir at once. Without a usable direction the
        // old rotation stays.
        if (Maths.LookRotation(Maths.Lerp(Object.Forward, moveDir, Time.Delta * Turns), Vector3.UnitY) is { } turn) Object.Rotation = turn;
    }

    protected override void TriggerEnter(Collider own, Collider other)
    {
        if (moveDir == Vector3.Zero) return;
        var away = (own.Centre - other.Centre) with { Y = 0 };
        // Bounces like a ball off the line between the two centres. If these coincide there is no
        // such line, and the direction is kept.
        if (away.LengthSquared() > 0) moveDir = Vector3.Reflect(Object.Forward, Vector3.Normalize(away)) with { Y = 0 };
    }

    private void RndVector()
    {
        // The speed falls as the drawn height nears 1 or -1. Beyond 0.8 either way it is below
        // 0.6, so about one draw in five is a rest.
        float height = Chance.Range(-1f, 1), speed = MathF.Sqrt(1 - height * height);
        var (sin, cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
        if (speed < LeastSpeed)
        {
            moveDir = default;
            myAnimation?.CrossFade("idle_free");
            return;
        }
        moveDir = new(sin * speed, 0, cos * speed);
        if (myAnimation?["move_free"] is { } move) move.Speed = speed * 0.5f;
        myAnimation?.CrossFade("move_free");
    }
}
