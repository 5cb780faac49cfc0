namespace Drumroad.Game.Art.Effects.Behaviours;

/// <summary>Turns the ring below the knight that the player steers.</summary>
public sealed class Helper : Component
{
    private const float Spin = 400;

    protected override void Update() => Object.Rotate(0, Spin * Time.Delta, 0);
}
