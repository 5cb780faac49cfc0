namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Lies another way round each time that it is shown.</summary>
public sealed class RotationAxis_Random : Component
{
    /// <summary>About its up instead of its forward.</summary>
    public bool axisY;

    // For the eye only: it leaves the game's own source of chance alone.
    protected override void Enabled() => Object.LocalRotation = Maths.Turn(axisY ? Vector3.UnitY : Vector3.UnitZ, Random.Shared.Next(360));
}
