using Drumroad.Game.Battle.Projectiles;

namespace Drumroad.Game.Battle.World;

/// <summary>Something on the road that can be broken, by shots or by running into it. Gifts are such things too.</summary>
public sealed class Hurdle_Move : Component
{
    private const float FieldHalf = 7, TurretSide = 7.5f, ShownAt = 40, LostAt = -12;
    private const float FlashTime = 0.06f, SinkSpeed = 3, TurretDebrisLies = 20;

    /// <summary>Stands beside the road, with a "captive" who runs away when it breaks.</summary>
    public bool turret;
    /// <summary>May lie on its side.</summary>
    public bool rotateVertical;
    /// <summary>The template of what it breaks into; without one it just goes.</summary>
    public string? destroy;
    /// <summary>Which of the sounds of breaking things is its own.</summary>
    public int Sound;
    /// <summary>What its size varies around.</summary>
    public float Size = 1;

    private Respawn? road;
    private SceneObject? shadow;
    private int objIndex = -1, hp = 5, maxHp = 5;
    private bool show, hitImpact, dead;

    public void SetInit(Respawn respawn, int index, SceneObject? slotShadow, int fullHp)
    {
        (road, objIndex, shadow, hp, maxHp) = (respawn, index, slotShadow, fullHp, fullHp);
        if (shadow is not null) shadow.LocalScale = new(4, 1, 4);
    }

    /// <summary>The damage taken.</summary>
    public int BulletHit(bulletStat bullet)
    {
        if (hp < 1) return 0;
        hp -= bullet._damage;
        if (objIndex >= 0) road?.Slots.DamageObj(objIndex, (float)hp / maxHp);
        StartRoutine(Flash());
        if (hp < 1) DestroyObj(bullet._chaIndex);
        return bullet._damage;
    }

    public void DestroyObj(int chaIndex)
    {
        if (dead) return;
        dead = true;
        road?.DestroyObj(chaIndex, Object, EnemyKind.None, objIndex, Object.Position, Colour.White);
        if (destroy is null || Templates.Create(destroy, Object.Parent) is not { } debris)
        {
            Object.Destroy();
            return;
        }
        (debris.LocalPosition, debris.LocalRotation, debris.LocalScale) = (Object.LocalPosition, Object.LocalRotation, Object.LocalScale);
        if (chaIndex >= 0) road?.Drops.GetGold(Vector3.Normalize(Object.Position - Drum.Centre) * Drum.Radius + Drum.Centre, 2);
        if (turret)
        {
            FreeCaptive();
            debris.Destroy(TurretDebrisLies);
            Object.Destroy();
        }
        else StartRoutine(Sink(debris));
    }

    protected override void Start()
    {
        if (turret)
        {
            bool isRight = Chance.Range(0, 2) == 1;
            Object.Position += new Vector3(isRight ? TurretSide : -TurretSide, 0, 0);
            Object.LocalScale = new(isRight ? 1 : -1, 1, 1);
        }
        else Lay();
        if (shadow is not null) shadow.Position += new Vector3(Object.Position.X, 0, 0);
    }

    protected override void Update()
    {
        if (dead) return;
        float z = Object.Position.Z;
        if (!show && z < ShownAt)
        {
            show = true;
            shadow?.SetActive(true);
            if (shadow is not null) shadow.Up = shadow.Position with { X = 0 } - Drum.Centre;
        }
        if (z < LostAt) DestroyObj(-1);
    }

    /// <summary>Every one lies a little differently.</summary>
    private void Lay()
    {
        Object.Position += new Vector3(Chance.Range(-FieldHalf, FieldHalf), 0, 0);
        Object.LocalScale = new(Size * Chance.Range(0.86f, 1.14f));
        if (rotateVertical && Chance.Range(0, 2) == 1)
        {
            Object.Rotate(0, 0, 90);
            Object.Position += Object.Right * (Top.X * Object.LocalScale.X * 0.9f);
        }
        Object.RotateAround(Object.Position, Object.Position with { X = 0 } - Drum.Centre, Chance.Range(0, 360));
    }

    private Vector3 Top => Object.GetComponentsBelow<MeshRenderer>().First().Mesh!.Bounds.High;

    private void FreeCaptive()
    {
        var captive = Object.Part("captive");
        captive.GetComponent<ClipPlayer>()!.Play("fun_npc");
        // Its way off leads to its own left: mirrored with the turret, that is always away from the road.
        var size = Object.LocalScale * captive.LocalScale;
        captive.SetParent(Object.Parent, keepWorldPose: false);
        (captive.LocalPosition, captive.LocalRotation, captive.LocalScale) = (Object.LocalPosition, Object.LocalRotation, size);
        captive.Destroy(2);
    }

    private IEnumerator Flash()
    {
        if (hitImpact) yield break;
        hitImpact = true;
        ToonLook.Hit.Apply(Object.Part("mesh"));
        yield return Wait.Seconds(FlashTime);
        hitImpact = false;
        ToonLook.Day.Apply(Object.Part("mesh"));
    }

    private IEnumerator Sink(SceneObject debris)
    {
        Object.Part<Collider>("body").IsOn = false;
        Object.LocalScale = Vector3.Zero;
        yield return Wait.Seconds(1);
        for (float left = 1; left > 0; left -= Time.Delta)
        {
            debris.Position -= debris.Up * (SinkSpeed * Time.Delta);
            yield return null;
        }
        debris.Destroy();
        Object.Destroy();
    }
}
