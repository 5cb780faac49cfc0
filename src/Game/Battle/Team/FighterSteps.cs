namespace Drumroad.Game.Battle.Team;

/// <summary>Where a fighter runs, and out of the way of what.</summary>
public sealed class FighterSteps
{
    /// <summary>The formation moves this object and the body follows. It feels shots; its child draws pickups.</summary>
    public SceneObject? _childCollider;
    public Vector3 _chaTargetPos;
    /// <summary>Seconds until it changes its lane again.</summary>
    public float _delay_move;
    /// <summary>Finds its own way, whoever steers.</summary>
    public bool _autoMove;
    public bool _rideOn;
    /// <summary>Dodging rests.</summary>
    public bool _evadeCool;

    public static float NextMove() => Chance.Range(0.2f, 1.5f);

    public void SenseShots(bool on)
    {
        if (_childCollider.IsAlive() && _childCollider.GetComponent<Collider>() is { } sensor) sensor.IsOn = on;
    }
}
