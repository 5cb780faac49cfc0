namespace Drumroad.Game.Battle.Projectiles;

/// <summary>What a raid's giant aims with: an unseen arm in the middle of its ring. However it is turned, its tip stays on the knights' way.</summary>
public sealed class AimingArm(SceneObject arm)
{
    private readonly Quaternion ahead = arm.Rotation;

    /// <summary>What it points at.</summary>
    public SceneObject Tip { get; } = arm.Part("tip");

    /// <summary>Points so many degrees aside of straight ahead.</summary>
    public void Aim(float degrees)
    {
        arm.Rotation = ahead;
        Turn(degrees);
    }

    public void Turn(float degrees) => arm.Rotate(0, degrees, 0);
}
