namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Hands the events of its object's clip on to the shot above it.</summary>
public sealed class ColisionListener : Component
{
    public void EventOn() => Object.Parent?.GetComponent<Bullet_ally_bomb>()!.EventOn();
    public void ExitOn() => Object.Parent?.GetComponent<KnightShot>()!.DestroyObj();
}
