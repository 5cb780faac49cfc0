namespace Drumroad.Game.Battle.World;

/// <summary>Lets the clouds drift.</summary>
public sealed class Sky_Cloud : Component
{
    // In degrees a second; faster would draw the eye away from the road.
    private const float speed = -0.8f;

    protected override void Update() => Atmosphere.Current.CloudTurn += speed * Time.Delta;
}
