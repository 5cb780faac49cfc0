namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Spins for as long as it is shown.</summary>
public sealed class RotationAxis : Component
{
    /// <summary>Degrees a second.</summary>
    public int speed = 500;
    /// <summary>The own axis; the first that is set counts.</summary>
    public bool axisX, axisY, axisZ;
    public bool rndStartRot;

    private Vector3 Axis => axisX ? Vector3.UnitX : axisY ? Vector3.UnitY : axisZ ? Vector3.UnitZ : default;

    protected override void Enabled()
    {
        if (rndStartRot) Turn(Chance.Range(0, 360));
    }

    protected override void Update() => Turn(speed * Time.Delta);

    private void Turn(float degrees) => Object.LocalRotation = Quaternion.Normalize(Object.LocalRotation * Maths.Turn(Axis, degrees));
}
