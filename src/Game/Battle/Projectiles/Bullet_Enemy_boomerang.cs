/*
 * Lowers the pace steadily through zero, so the same Carry that takes the shot out brings it back,
 * until its Z passes the start.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Flies out, turns back and ends where it came from.</summary>
public sealed class Bullet_Enemy_boomerang : DrumBullet
{
    private const float FirstPace = 25, Brake = 14, Lift = 2;

    private float curSpeed;
    private Vector3 startPos;

    protected override bool FliesOn => true;

    protected override void Enabled()
    {
        base.Enabled();
        FaceAhead(mustCome: false);
        Object.Position = startPos = Object.Position + new Vector3(0, Lift, 0);
        curSpeed = FirstPace;
        Object.Rotation = Maths.Euler(0, 0, 90);
    }

    protected override void Fly()
    {
        // From 25 it reaches zero after about 1.8 seconds, some 22 degrees out, and is back after
        // about 3.6.
        curSpeed -= Brake * Time.Delta;
        Drum.Carry(Object, axis, curSpeed * Time.Delta);
        Object.Rotation = Maths.Lerp(Object.Rotation, Quaternion.Identity, 2 * Time.Delta);
        if (Object.Position.Z > startPos.Z) DestroyObj();
    }
}
