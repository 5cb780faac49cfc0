namespace Drumroad.Game.Battle.Projectiles;

/// <summary>
/// What a hit brings: whose it is, how hard and with what effect. All shots of one kind of a knight share one record,
/// so what a hit writes is good only until the next one.
/// </summary>
public sealed class bulletStat
{
    /// <summary>Fired by the other side of a fight between knights.</summary>
    public bool _isEnemyBullet;
    /// <summary>Fired by a knight or its pet, of either side, and not by a monster.</summary>
    public bool _isPvpBullet;
    /// <summary>A blast: no hit ends it.</summary>
    public bool _explode;
    /// <summary>Flies on through what it hits.</summary>
    public bool _penetration;
    /// <summary>Ends a run whose time is up: it takes all health, whatever its victim wears.</summary>
    public bool _isFatal;
    /// <summary>Knocks monsters up.</summary>
    public bool _jump;
    /// <summary>The knight's power behind it, from which each hit's damage is worked out.</summary>
    public int _initPower;
    /// <summary>A <see cref="defAttribute"/>.</summary>
    public short _attribute;
    /// <summary>A <see cref="Status"/>.</summary>
    public short _status;
    /// <summary>Place of its owner among the fighters.</summary>
    public short _chaIndex;
    public short _grade;
    /// <summary>The damage of the present hit.</summary>
    public int _damage;
    /// <summary>By this the pool of monsters' shots sorts its objects.</summary>
    public int _meshIndex;
    public SceneObject? _trans;
    /// <summary>Handed out by the pool.</summary>
    public bool _fire;
    /// <summary>A heavy hit, which shakes the view.</summary>
    public bool _camShake;
    /// <summary>Where one cast may strike a foe only so often.</summary>
    public HitTally? _tally;

    /// <summary>The same for hits that come thick and fast: they neither shake the view nor knock up.</summary>
    public bulletStat Gentle()
    {
        var gentle = (bulletStat)MemberwiseClone();
        gentle._camShake = gentle._jump = false;
        return gentle;
    }

    /// <summary>What a hit leaves behind on a monster.</summary>
    public static class Status
    {
        public const short None = 0, Freeze = 3, Poison = 5;
    }
}
