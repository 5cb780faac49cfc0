using Drumroad.Game.Art.Loot;
using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.Team;

/// <summary>One fighter of a battle. Hit points and the ultimate's gauge are kept by the referee, under the same index.</summary>
public sealed partial class stageCharacter
{
    public const int Shots = 6;

    public KnightPlayer? _knightPlayer;
    /// <summary>Its place in the list of fighters, by which everything names it.</summary>
    public int _index;
    public bool _isEnemy;
    /// <summary>A <see cref="defKnightJob"/>.</summary>
    public int _job;
    public int _weaponLevel;

    // How it stands.
    public bool _life;
    /// <summary>The entrance is over: it may act and be hit.</summary>
    public bool _ready;
    public bool _superArmor;
    public bool _behit;
    public bool _attackStop;
    /// <summary>In its extra attack.</summary>
    public bool _exAttack;
    /// <summary>The gauge is full.</summary>
    public bool _ultimateSkillReady;
    /// <summary>Casting.</summary>
    public bool _ultimateSkillOn;
    /// <summary>Seconds until the cast strikes even without its clip's event; 0 when none is due.</summary>
    public float _untilStrike;
    /// <summary>Dodging rests.</summary>
    public bool _evadeCool;
    /// <summary>The next hit is critical.</summary>
    public bool _dodgeAttack;
    public bool _fixPos;
    /// <summary>Finds its own way, whoever steers.</summary>
    public bool _autoMove;
    public bool _rideOn;
    /// <summary>It has had its one boost for a fallen comrade.</summary>
    public bool _onTimeSkillUse;
    /// <summary>While set, being hit starts no rage.</summary>
    public bool _afterDamage;
    public int _shieldCount;

    // The model.
    public SceneObject? _body, _face, _shadow;
    public SceneObject? _d_hand_R, _d_hand_L, _d_spine;
    public SceneObject? _weaponR, _weaponL;
    /// <summary>Where shots leave the right and the left weapon.</summary>
    public SceneObject?[] _d_fire = new SceneObject?[2];
    public Animator? _anim;
    public Cha_AI_Stage? _script_ai;
    public AudioSource? _audio;
    /// <summary>Over a knight of the other side.</summary>
    public Gauge_3d? _gauge;

    // Power.
    public int _atkPower;
    /// <summary>In a thousand.</summary>
    public int _criticalRate;
    /// <summary>In percent, on top.</summary>
    public int _criticalPower;
    public float _weaponMasterPower;
    public float _powerBoost_rage = 1;
    public float _powerBoost_normal = 1;
    public float _powerBoost_freeStyle = 1;
    public float _exPower;
    public float _ultimatePower;
    /// <summary>Levels of the normal shot, the ultimate and the burst.</summary>
    public int[] _skill = new int[3];

    // Shooting.
    public int _bulletKind;
    public bool _centerFire;
    public float _firePosZ;
    public SceneObject?[] _bulletTrans = new SceneObject?[Shots];
    public int _curBulletIndex;
    public int _shootCount;
    public int _shootMode;
    /// <summary>0 on the back, 1 asked for, 2 in the hands.</summary>
    public int _drawWeapon;
    public SceneObject? _bulletEx;
    /// <summary>The object of the knight's own ability, and the record of its hits.</summary>
    public SceneObject? _extraEf;
    public bulletStat? _extraBulletStat;
    public bool _additionalAtk;
    public SceneObject? _ef_gather, _pt_burst;

    // Moving.
    /// <summary>The formation moves this object and the body follows. It feels shots; its first child draws pickups.</summary>
    public SceneObject? _childCollider;
    public Vector3 _chaTargetPos;
    public int _sideRange;
    public float _delay_move, _delay_skill, _delay_yell;
    public float _lookWeight, _curLookWeight;
}
