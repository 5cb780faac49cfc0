using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Loot;
using Drumroad.Game.Art.Sounds;

namespace Drumroad.Game.Battle.Team;

/// <summary>One fighter of a battle. Hit points and the ultimate's gauge are kept by the referee, under the same index.</summary>
public sealed class stageCharacter
{
    private const float GhostShare = 0.35f;
    private const float AllyShots = 0.5f, EnemyShots = 0.15f;

    private Busy busy;

    public KnightPlayer? _knightPlayer;
    /// <summary>Its place in the list of fighters, by which everything names it.</summary>
    public int _index;
    public bool _isEnemy;
    /// <summary>A <see cref="defKnightJob"/>.</summary>
    public int _job;

    // How it stands.
    public bool _life;
    /// <summary>The entrance is over: it may act and be hit.</summary>
    public bool _ready;
    /// <summary>The next blow is swallowed.</summary>
    public bool _behit;
    /// <summary>The gauge is full.</summary>
    public bool _ultimateSkillReady;
    /// <summary>Seconds until the cast strikes even without its clip's event; 0 when none is due.</summary>
    public float _untilStrike;
    public bool _ultimateSkillOn => Is(Busy.Casting);
    public bool _exAttack => Is(Busy.Gathering | Busy.Bursting);
    public bool _superArmor => Is(Busy.Armoured);
    public bool _attackStop => Is(Busy.HoldingFire);
    public bool _fixPos => Is(Busy.Rooted);

    // Its figure, and what is seen and heard of it.
    public SceneObject? _body, _face, _shadow;
    public Animator? _anim;
    public AudioSource? _audio;
    /// <summary>Over a knight of the other side.</summary>
    public Gauge_3d? _gauge;
    public SceneObject? _ef_gather, _pt_burst;
    public float _delay_yell;

    // The rest, by what it describes.
    public FighterPower Power { get; } = new();
    public FighterArms Arms { get; }
    public FighterShots Shots { get; } = new();
    public FighterAbility Ability { get; } = new();
    public FighterSteps Steps { get; } = new();
    public FighterGaze Gaze { get; }

    public stageCharacter() => (Arms, Gaze) = (new(this), new(this));

    public Emotion? Emotion => _face.IsAlive() ? _face.GetComponent<Emotion>() : null;

    public static float NextYell() => Chance.Range(0.4f, 4f);

    /// <summary>Draws whether an ability that works in so many cases of a hundred works now.</summary>
    public bool Strikes(int ability)
    {
        float value = _knightPlayer!.GetAbilityValue(ability);
        return value > 0 && Chance.Range(0, 100) < value;
    }

    public void Begin(Busy what) => busy |= what;

    /// <summary>Ends one thing. After the last pose it runs, looks and aims as before.</summary>
    public void End(Busy what)
    {
        busy &= ~what;
        if (_life && (what & Busy.Posing) != 0 && !Is(Busy.Posing)) ResetMotion();
    }

    public void EndAll() => busy = 0;

    public void ResetMotion()
    {
        Gaze._lookWeight = 1;
        _anim?.SetLayerWeight(1, 1);
    }

    public void SetReach(float radius)
    {
        if (_body.IsAlive() && _body.GetComponent<CapsuleCollider>() is { } body) body.Radius = radius;
    }

    /// <summary>Makes a fighter see-through, or solid again.</summary>
    public void ClearCharacter(bool on)
    {
        if (!_body.IsAlive()) return;
        foreach (var material in ToonLook.SkinOf(_body!))
        {
            material.Shade = on ? Shade.Glass : Shade.Toon;
            material.Tint = material.Tint with { A = on ? (byte)(GhostShare * 255) : (byte)255 };
            (material.HasOutline, material.CastsShadow) = (!on, !on);
        }
    }

    public void CarryEffects()
    {
        var place = _body!.Position;
        if (_pt_burst.IsAlive()) _pt_burst.Position = place + new Vector3(0, 3, 0);
        if (_ef_gather.IsAlive()) _ef_gather.Position = place + new Vector3(0, 2, 0);
    }

    public void StopRage()
    {
        if (_pt_burst.IsAlive()) _pt_burst.GetComponent<ParticleSystem>()?.Stop();
    }

    public void SoundShot()
    {
        if (_audio is not { } audio) return;
        audio.Volume = Volumes.Effects * (_isEnemy ? EnemyShots : AllyShots);
        audio.Play();
    }

    /// <summary>Removes what a fighter kept beside it, before another takes its place.</summary>
    public void DropGear()
    {
        SceneObject?[] gear = [Steps._childCollider, Ability._extraEf, Shots._bulletEx, _ef_gather, _pt_burst, .. Shots._bulletTrans];
        foreach (var thing in gear) thing?.Destroy();
    }

    private bool Is(Busy any) => (busy & any) != 0;
}
