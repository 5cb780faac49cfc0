namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Flies straight down at a place near the knights.</summary>
public sealed class Bullet_Enemy_Target : LandingBullet
{
    private const float LeastHeight = 1, Height = 14;

    /// <summary>Units a second.</summary>
    public float speed = 15;
    /// <summary>How far ahead of the knights it lands.</summary>
    public int dz;

    private Vector3 targetPos;

    protected override void Enabled()
    {
        if (Object.Position.Y < LeastHeight) Object.Position = Object.Position with { Y = Height };
        targetPos = new(TargetX(), 0, dz);
        Turn(targetPos - Object.Position);
        shadow?.SetActive(true);
        LayShadow();
    }

    protected override void Update()
    {
        if (Maths.IsNear(Object.Position, targetPos))
        {
            DestroyObj();
            return;
        }
        Object.Position = Maths.MoveTowards(Object.Position, targetPos, speed * Time.Delta);
        LayShadow();
    }
}
