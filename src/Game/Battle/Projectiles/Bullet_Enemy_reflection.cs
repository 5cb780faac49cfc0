/*
 * Flies straight on, but turns its sideways drift round once it is more than 12 from the middle.
 */
namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Bounces between the sides of the road.</summary>
public sealed class Bullet_Enemy_reflection : DrumBullet
{
    private const float Side = 12;

    protected override void Enabled()
    {
        base.Enabled();
        FaceAhead(mustCome: true);
    }

    protected override void Fly()
    {
        var place = Object.Position;
        if (MathF.Abs(place.X) > Side)
        {
            axis.Z = -axis.Z;
            // Exactly 12 passes the test; left further out, it could turn again in the next frame.
            Object.Position = place with { X = MathF.CopySign(Side, place.X) };
        }
        FlyOn(speed);
    }
}
