using System.Numerics;
using Drumroad.Engine;
using Drumroad.Engine.Scenes;

namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Is thrown in an arc at a place near the knights.</summary>
public sealed class Bullet_Enemy_Arc : LandingBullet
{
    /// <summary>Units a second upward at first.</summary>
    public float velocityY = 35;
    public int gravity = 40;

    private bool fire;
    private Vector3 myPos, targetPos;
    private float posY, cur_velocityY, speed_xz;

    protected override void Enabled()
    {
        targetPos = new(TargetX(), 0, -2);
        myPos = Object.Position;
        posY = myPos.Y;
        cur_velocityY = velocityY;
        float root = 4 * velocityY * velocityY + 8 * gravity * posY;
        fire = root > 0;
        if (!fire)
        {
            DestroyObj();
            return;
        }
        // Its way along the ground ends when the fall does.
        speed_xz = 2 * Vector3.Distance(myPos, targetPos) * gravity / (2 * velocityY + MathF.Sqrt(root));
        shadow?.SetActive(true);
        LayShadow();
    }

    protected override void Update()
    {
        if (!fire) return;
        if (Object.Position.Y < 0 && cur_velocityY < 0)
        {
            DestroyObj();
            return;
        }
        cur_velocityY -= gravity * Time.Delta;
        posY += cur_velocityY * Time.Delta;
        myPos = Maths.MoveTowards(myPos, targetPos, speed_xz * Time.Delta);
        var next = myPos with { Y = posY };
        var way = next - Object.Position;
        Object.Position = next;
        Turn(way);
        LayShadow();
    }
}
