namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Flies along the drum towards the knights.</summary>
public sealed class Bullet_Enemy_direct : DrumBullet
{
    protected override void Enabled()
    {
        base.Enabled();
        FaceAhead(mustCome: true);
    }

    protected override void Fly() => FlyOn(speed);
}
