/*
 * Holds the small acts of a single fighter: its gaze, its pose, its look as a ghost, its shot
 * sound and the place of its weapons and effects. They work on the fighter's own fields and scene
 * objects, and mostly do nothing when such an object is missing or destroyed. LookTarget and
 * CarryEffects follow the body's present position, so they hold only for the frame in which they
 * are called.
 */
using Drumroad.Game.Art.Knights.Faces;
using Drumroad.Game.Art.Sounds;

namespace Drumroad.Game.Battle.Team;

/// <summary>What a fighter does by itself, whoever else is on the road.</summary>
public sealed partial class stageCharacter
{
    /// <summary>Of a weapon in the hand.</summary>
    public const float HeldScale = 1.25f;

    private const float GhostShare = 0.35f;
    private const float AllyShots = 0.5f, EnemyShots = 0.15f;

    public Emotion? Emotion => _face.IsAlive() ? _face.GetComponent<Emotion>() : null;

    /// <summary>Seconds until it changes its lane again.</summary>
    public static float NextMove() => Chance.Range(0.2f, 1.5f);
    public static float NextYell() => Chance.Range(0.4f, 4f);

    /// <summary>Draws whether an ability that works in so many cases of a hundred works now.</summary>
    public bool Strikes(int ability)
    {
        // With a value of 30, draws below 30 succeed. A value of 0 or less fails before anything
        // is drawn.
        float value = _knightPlayer!.GetAbilityValue(ability);
        return value > 0 && Chance.Range(0, 100) < value;
    }

    /// <summary>Ends a held pose.</summary>
    public void ResetMotion()
    {
        // A cast keeps its own pose, with the look and layer 1 switched off, so another pose that
        // ends must not bring them back.
        if (_ultimateSkillOn) return;
        _fixPos = _attackStop = false;
        _lookWeight = 1;
        _anim?.SetLayerWeight(1, 1);
    }

    public void LookTarget(Vector3 target)
    {
        // The weight moves by 4 a second, so a full turn of attention takes a quarter of a second.
        _curLookWeight = Maths.MoveTowards(_curLookWeight, _lookWeight, 4 * Time.Delta);
        float x = _body!.Position.X;
        // A zero vector means no target and gives a fixed point ahead. Else the point is kept
        // within _sideRange of the body: at 2 with a range of 3, a target at 9 is looked for at 5.
        target = target == default ? new(0, 3, 15) : target with { X = Math.Clamp(target.X, x - _sideRange, x + _sideRange) };
        _script_ai?.SetLook(target, _curLookWeight, false);
    }

    public void SenseShots(bool on)
    {
        if (_childCollider.IsAlive() && _childCollider.GetComponent<Collider>() is { } sensor) sensor.IsOn = on;
    }

    public void SetReach(float radius)
    {
        if (_body.IsAlive() && _body.GetComponent<CapsuleCollider>() is { } body) body.Radius = radius;
    }

    /// <summary>Makes a fighter see-through, or solid again.</summary>
    public void ClearCharacter(bool on)
    {
        if (!_body.IsAlive()) return;
        foreach (var renderer in _body!.GetComponentsBelow<MeshRenderer>())
        {
            var material = renderer.Material;
            material.Shade = on ? Shade.Glass : Shade.Toon;
            // Only the alpha changes, so the colour of the present light stays. 0.35 of 255 is cut
            // to 89.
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
        // Set anew at each shot, so a changed effects volume is heard from the next one on.
        audio.Volume = Volumes.Effects * (_isEnemy ? EnemyShots : AllyShots);
        audio.Play();
    }

    /// <summary>Puts the weapons at once where they are asked for: into the hands or on the back.</summary>
    public void SwitchWeaponLink()
    {
        if (_anim is null) return;
        _anim.SetBool("equipSwitch", false);
        // 1 or more asks for the hands, less for the back. Afterwards the field holds 2 or 0,
        // which tells that the move is done.
        if (_drawWeapon >= 1)
        {
            Hold(_weaponR, _d_hand_R);
            Hold(_weaponL, _d_hand_L);
            _drawWeapon = 2;
            return;
        }
        Sheathe(_weaponR, _d_spine, isRight: true);
        Sheathe(_weaponL, _d_spine, isRight: false);
        _drawWeapon = 0;
    }

    /// <summary>Removes what a fighter kept beside it, before another takes its place.</summary>
    public void DropGear()
    {
        // The body is not among these. The fields keep pointing at destroyed objects, which is why
        // their users ask IsAlive.
        SceneObject?[] gear = [_childCollider, _extraEf, _bulletEx, _ef_gather, _pt_burst, .. _bulletTrans];
        foreach (var thing in gear) thing?.Destroy();
    }

    private static void Hold(SceneObject? weapon, SceneObject? hand)
    {
        if (!weapon.IsAlive()) return;
        // The weapon gives up its world pose and takes that of the hand; its scale is then set to
        // HeldScale.
        weapon.SetParent(hand, keepWorldPose: false);
        weapon.LocalScale = new(HeldScale);
    }

    private static void Sheathe(SceneObject? weapon, SceneObject? spine, bool isRight)
    {
        if (!weapon.IsAlive()) return;
        // Without a mesh the bounds are zero and only the fixed offsets remain.
        var (low, high) = weapon.GetComponent<MeshRenderer>()?.Mesh?.Bounds ?? default;
        float middle = (low.Z + high.Z) / 2;
        weapon.SetParent(spine, keepWorldPose: false);
        weapon.LocalEuler = new(isRight ? 40 : 140, 0, 0);
        // Shifts the weapon so that its middle, not its grip, lies at the spine. For a length from
        // -1 to 3 the middle is 1, which gives -1 on the right and 1 on the left, as at 140
        // degrees the weapon's Z axis points the other way.
        weapon.LocalPosition = isRight ? new(0.4f - high.X, 0.2f, -middle) : new(0.2f - high.X, -0.2f, middle);
    }
}
