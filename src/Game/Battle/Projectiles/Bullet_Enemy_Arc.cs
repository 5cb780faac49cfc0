using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Is thrown in an arc at a place near the knights.</summary>
public sealed class Bullet_Enemy_Arc : LandingBullet
{
    /// <summary>Units a second upward at first.</summary>
    public float velocityY = 35;
    public int gravity = 40;
    /// <summary>How far ahead of the leader it lands.</summary>
    public float dz = -2;
    /// <summary>Seconds before it lands until which it follows a leader who is left alone. The first touch shakes it off.</summary>
    public float? followsUntil;

    private Cha_Control? knights;
    private bool fire, follows;
    private Vector3 myPos, targetPos;
    private float posY, fall, speed_xz, timeLeft;

    public float LandsAt => targetPos.X;

    protected override void Enabled()
    {
        follows = followsUntil is not null;
        if (follows) knights ??= World.FindTag<Cha_Control>("Player");
        targetPos = new(TargetX(), 0, dz);
        myPos = Object.Position;
        posY = myPos.Y;
        fall = velocityY;
        float root = 4 * velocityY * velocityY + 8 * gravity * posY;
        fire = root > 0;
        if (!fire)
        {
            DestroyObj();
            return;
        }
        // Its way along the ground ends when the fall does.
        timeLeft = (2 * velocityY + MathF.Sqrt(root)) / (2 * gravity);
        speed_xz = Vector3.Distance(myPos, targetPos) / timeLeft;
        shadow?.SetActive(true);
        LayShadow();
    }

    protected override void Update()
    {
        if (!fire) return;
        if (Object.Position.Y < 0 && fall < 0)
        {
            DestroyObj();
            return;
        }
        follows = follows && timeLeft > followsUntil && knights?.autoOn == true;
        if (follows)
        {
            targetPos.X = TargetX();
            speed_xz = Vector3.Distance(myPos, targetPos) / timeLeft;
        }
        timeLeft -= Time.Delta;
        fall -= gravity * Time.Delta;
        posY += fall * Time.Delta;
        myPos = Maths.MoveTowards(myPos, targetPos, speed_xz * Time.Delta);
        var next = myPos with { Y = posY };
        var way = next - Object.Position;
        Object.Position = next;
        Turn(way);
        LayShadow();
    }
}
