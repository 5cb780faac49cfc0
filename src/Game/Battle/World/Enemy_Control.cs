/*
 * Holds the monster's state and sets it up from a table row. Wake finds the parts, the knights and
 * the bullet manager; SetStat needs them, so it has to come after. It copies slot, kind, strength
 * and attacks, then SetUp gives flyers, bosses and ordinary monsters their own start. From there
 * Update drives it, and hits from outside reduce hp until life ends.
 */
using Drumroad.Game.Art.Monsters;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.World;

/// <summary>A monster: what it is, and what it does by itself. It rides on the drum; what its clip player plays says what it is about.</summary>
public sealed partial class Enemy_Control : Component
{
    private SceneObject target = null!, shadow = null!;
    /// <summary>
    /// The part that carries the status colours and flashes.
    /// </summary>
    private SceneObject? mon;
    private MonsterLook? look;
    private ClipPlayer myAnimation = null!;
    private Respawn road = null!;
    private Cha_Control knights = null!;
    private BulletManager? shots;
    private ChildColliders? colliders;

    /// <summary>Its live slot.</summary>
    private int objIndex;
    private string nameKey = "";
    /// <summary>
    /// The large values stand until SetStat is given positive ones.
    /// </summary>
    private int maxHp = 999999, power, level;
    /// <summary>Percent taken off the damage of each attribute.</summary>
    private int[] attribute = new int[4];
    private int bulletIndex1, bulletKind1, bulletIndex2, bulletKind2, bulletLevel = 1;
    /// <summary>The size at which it is shown; bosses wait without any.</summary>
    private Vector3 originScale;

    public int enemyKind { get; private set; }
    public int hp { get; private set; } = 999999;
    public bool life { get; private set; } = true;

    /// <summary>
    /// The kinds are ordered numbers, so this also covers the special, raid and tutorial bosses.
    /// </summary>
    private bool IsBoss => enemyKind >= EnemyKind.Boss;
    /// <summary>From the drum's axis to the monster.</summary>
    private Vector3 Radial => Object.Position with { X = 0 } - Drum.Centre;
    /// <summary>
    /// The point of the drum's surface straight under the monster, at its own X. Shadows and
    /// landings use it.
    /// </summary>
    private Vector3 Ground => Vector3.Normalize(Radial) * Drum.Radius + Drum.Centre + new Vector3(Object.Position.X, 0, 0);

    /// <summary>Makes a figure in a live slot the monster of a row.</summary>
    /// <param name="kind">An <see cref="EnemyKind"/>.</param>
    public void SetStat(Respawn road, AssetMonData row, MonsterStats stats, int kind, int slot)
    {
        (this.road, shadow, objIndex, enemyKind, nameKey) = (road, road.Slots.ShadowOf(slot), slot, kind, row._resName);
        (level, power) = (stats.Level, stats.Attack);
        // Zero or less leaves the value as it was.
        if (stats.MaxHp > 0) maxHp = stats.MaxHp;
        if (stats.Hp > 0) hp = stats.Hp;
        // The order is that of a bullet's _attribute less one: 1 is melee, 2 range, 3 gun and 4
        // magic.
        attribute = [row._attribute_melee, row._attribute_range, row._attribute_gun, row._attribute_magic];
        (bulletIndex1, bulletKind1, bulletIndex2, bulletKind2) = (row._bulletIndex, row._bulletKind, row._bulletIndex_extra, row._bulletKind_extra);
        // Rises by one for every 24 levels, within 1 to 7: a row value of 1 at level 50 gives 1 +
        // 2 + 2 = 5, and at level 120 it is cut from 8 to 7.
        bulletLevel = Math.Clamp(row._bulletLevel + level / 24 + 2, 1, 7);
        dontHitBack = row._monType is defMonType.Undead or defMonType.UndeadBoss;
        // Comes last, since SetUp reads the kind, the shadow and the road set above.
        SetUp(row._monType);
    }

    protected override void Wake()
    {
        mon = Object.Find("mon");
        look = GetComponent<MonsterLook>();
        myAnimation = GetComponent<ClipPlayer>()!;
        colliders = GetComponent<ChildColliders>();
        shots = World.FindTag<BulletManager>("bulletManager");
        target = World.FindTag("Player")!;
        knights = target.GetComponent<Cha_Control>()!;
    }

    private void SetUp(int monType)
    {
        // Close-ups know whole figures by the layer of their root.
        Object.Layer = enemyKind >= EnemyKind.Boss ? Layers.BossPart : Layers.Monster;
        switch (enemyKind)
        {
            case EnemyKind.Flyer:
                flying = true;
                Object.Rotation = Maths.Euler(0, 180, 0);
                // A shadow without size stays unseen even when ComeNear switches it on.
                shadow.LocalScale = Vector3.Zero;
                if (road.Referee.Mode.AllFly) StartRoutine(FlyingMove(14, 24));
                else StartRoutine(FlyingMove(8, 12));
                break;
            case >= EnemyKind.Boss:
                // Blocks damage until BossShow has run.
                bossAppear = true;
                directShow = enemyKind == EnemyKind.RaidBoss;
                // Has to be read before the next line takes the size away; ComeNear gives it back
                // when the boss appears.
                originScale = Object.LocalScale * (enemyKind == EnemyKind.RaidBoss ? 1.5f : 1);
                Object.LocalScale = Vector3.Zero;
                myAnimation.Stop();
                // Matches exact kinds, so raid and tutorial bosses get 0 and thus no shadow.
                float width = enemyKind switch { EnemyKind.Boss => 14, EnemyKind.SpecialBoss => 20, _ => 0 };
                shadow.LocalScale = width == 0 ? Vector3.Zero : new(width, 1, width + 0.1f);
                bool isGrownUndead = enemyKind == EnemyKind.Boss && monType == defMonType.Undead;
                if (isGrownUndead && Object.Find("Bone_pelvis/Bone_heart/Bone03") is { } head) head.LocalScale *= 0.7f;
                break;
            default:
                Object.Position = new(Chance.Range(-FieldHalf, FieldHalf), 0, 0);
                Object.LocalScale *= Chance.Range(0.7f, 0.9f);
                originScale = Object.LocalScale;
                // Grows with the monster: at a scale of 0.8 the shadow is 4.8 wide.
                shadow.LocalScale = new Vector3(6, 1, 6.1f) * originScale.X;
                if (enemyKind == EnemyKind.Extra)
                {
                    // Starts in the air, so Fly brings it down before Act may do anything.
                    jump = true;
                    Object.Rotation = Maths.Euler(0, 180, 0);
                }
                else if (monType == defMonType.Undead) running = 1;
                // A running of 1 only permits a charge. SetAction also asks for the kind Ground,
                // so large undead keep walking and attacking.
                break;
        }
    }
}
