/*
 * Runs a pet through a fight, from InitPet until its knight falls. InitPet derives the shot's
 * template and power from the knight's abilities and starts the attack routine, which waits,
 * rises, swells, fires and then starts its successor. Update steers the pet beside its knight in
 * between. The two share shootOn: while it is set, the routine alone moves the pet.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.Skills;

/// <summary>A pet in battle: it keeps beside its knight, where it hides nobody, and now and then rises, swells and fires.</summary>
public sealed class PetMove_Stage : Component
{
    private const float Size = 0.55f, ClipSpeed = 0.3f;
    private const float Pace = 3, PaceAfterShot = 0.5f, RiseHeight = 12, Swollen = 1.5f;
    private static readonly Vector3 besideKnight = new(2.3f, 2, 0), behindWinner = new(2.3f, 2, -3);
    /// <summary>How far its knight has to be on the other side of the leader for it to cross over.</summary>
    private const float CrossesFrom = 1.5f;
    private const float LeastRest = 4, MostRest = 5, ShortestRest = 0.5f, FirstIsSoonerBy = 3;
    private static readonly int[] attackAbilities =
        [eAbilityType.pet_attack_boost_melee, eAbilityType.pet_attack_boost_range, eAbilityType.pet_attack_boost_gun, eAbilityType.pet_attack_boost_magic];

    private readonly List<SceneObject> bullets = [];
    private SceneObject? cha, shadow;
    private Cha_Control? knights;
    private bulletStat myBulletStat = new();
    private Vector3 originDir, originScale;
    private string bullet = "";
    private float attackRate, speed = Pace, side;
    private bool shootOn;
    private Routine? attack;

    public void InitPet(bool isEnemy, int chaIndex, int grade, KnightPlayer player, SceneObject? shadow)
    {
        originDir = new(0, 0, isEnemy ? -3 : 3);
        side = chaIndex % 2 == 0 ? 1 : -1;
        (cha, this.shadow) = (player.body, shadow);
        // Keeps the order of attackAbilities, as the place of a boost becomes a number in the
        // template's name.
        var boosts = attackAbilities.Select(player.GetAbilityValue).ToArray();
        attackRate = player.GetAbilityValue(eAbilityType.pet_attackRate_boost);
        // The first boost above 0 decides. Boosts of 0, 0, 12, 0 give kind 3, which with grade 7
        // makes "bullet_pet_3_5"; with no boost, FindIndex gives -1 and the kind is 1.
        int kind = Math.Max(Array.FindIndex(boosts, boost => boost > 0), 0) + 1;
        bullet = $"BulletPet/bullet_pet_{kind}_{Math.Clamp(grade, 1, 5)}";
        // The boosts add up to a percentage of the knight's attack: 12 of 500 gives 60.
        int power = (int)(boosts.Sum() * player.attackUI * 0.01f);
        myBulletStat = new() { _initPower = power, _damage = power, _chaIndex = (short)chaIndex, _isEnemyBullet = isEnemy, _isPvpBullet = true };
        // Needs the template's name and the record, so both are set before it.
        MakeBullet();
        ActionStart(-FirstIsSoonerBy);
    }

    /// <summary>Its knight has fallen.</summary>
    public void DestroyObj()
    {
        shadow?.Destroy();
        foreach (var shot in bullets) shot.Destroy();
        Object.Destroy();
    }

    protected override void Wake()
    {
        // The shrunken size is the one stored, because Rest and the attack go back to it.
        Object.LocalScale *= Size;
        originScale = Object.LocalScale;
        knights = World.FindTag<Cha_Control>("Player");
    }

    protected override void Start()
    {
        if (GetComponent<ClipPlayer>()?["run"] is { } run) run.Speed = ClipSpeed;
    }

    protected override void Update()
    {
        if (!cha.IsAlive()) return;
        if (shadow.IsAlive()) shadow.Position = Object.Position with { Y = 0.2f };
        // The winners line up, seen from the front.
        bool isOver = knights?.Referee.IsOver == true;
        // Rest clears attack, so this happens once and no further attack is started.
        if (isOver && attack is not null) Rest();
        if (shootOn) return;
        // The margin keeps the pet from flickering between sides. With side 1 and its knight 1 to
        // the left of the leader it stays; at 2 to the left it crosses, and returns only when the
        // knight is over 1.5 to the right.
        if (side * AsideOfLeader() < -CrossesFrom) side = -side;
        var goal = cha.Position + (isOver ? behindWinner : besideKnight) * new Vector3(side, 1, 1);
        var way = goal - Object.Position;
        // Crossing over, it arches above its knight.
        Object.Position = Maths.Lerp(Object.Position, goal + new Vector3(0, isOver ? 0 : MathF.Abs(way.X), 0), Time.Delta * speed);
        // Within 1 unit of its place it looks straight along the road; further off it turns
        // towards its way, but the fixed Z keeps it from looking backwards.
        var facing = MathF.Abs(way.X) > 1 ? way with { Z = originDir.Z } : originDir;
        if (Maths.LookRotation(facing, Vector3.UnitY) is { } turn) Object.Rotation = Maths.Lerp(Object.Rotation, turn, Time.Delta * 5);
    }

    /// <summary>Pets fly on the outer sides of the team; behind each other, they take turns.</summary>
    private float AsideOfLeader()
    {
        int leader = myBulletStat._isEnemyBullet ? knights!.mainEnemyIndex : knights!.mainAllyIndex;
        // Gives 0 for the leader's own pet or when the leader's body is gone, and so no crossing.
        return knights.GetKnight(leader) is { IsDestroyed: false } body ? cha!.Position.X - body.Position.X : 0;
    }

    private void Rest()
    {
        // The routine may be stopped in mid-rise, so all that it changes is put back here; a
        // shootOn left set would hold Update still.
        attack!.Stop();
        (attack, shootOn, speed, Object.LocalScale) = (null, false, Pace, originScale);
    }

    /// <summary>
    /// With an attackRate of 2 the rest is 2 to 3 seconds; the first one, 3 shorter, would fall to
    /// 0 or less and is raised to 0.5.
    /// </summary>
    private void ActionStart(float plusDelay) =>
        attack = StartRoutine(ActionStartLoop(MathF.Max(Chance.Range(LeastRest, MostRest) - attackRate + plusDelay, ShortestRest)));

    private IEnumerator ActionStartLoop(float delay)
    {
        while (delay > 0)
        {
            yield return null;
            // The wait runs down only while its knight has a target.
            if (knights?.GetTargetObj(myBulletStat._chaIndex) is not null) delay -= Time.Delta;
        }

        shootOn = true;
        // The top is fixed when the rise begins. Lerp only creeps up to it, so the last unit is
        // left out.
        for (var top = Object.Position with { Y = (cha.IsAlive() ? cha.Position.Y : 0) + RiseHeight }; top.Y - Object.Position.Y > 1;)
        {
            Object.Position = Maths.Lerp(Object.Position, top, Time.Delta * 6);
            yield return null;
        }
        while (Object.LocalScale.X < originScale.X * Swollen)
        {
            Object.LocalScale += new Vector3(Time.Delta);
            yield return null;
        }

        Object.LocalScale = originScale;
        // Takes a resting shot and makes another only when all are in flight. Without a template
        // there is no shot, but the cycle goes on.
        var shot = bullets.Find(b => !b.IsActive) ?? MakeBullet();
        if (shot is not null)
        {
            // Placed before it is shown, because showing it starts its flight.
            shot.Position = Object.Position;
            shot.SetActive(true);
        }
        speed = PaceAfterShot;
        shootOn = false;
        yield return Wait.Seconds(0.5f);
        speed = Pace;
        // Puts the next routine into attack, so that Rest stops the one that is running.
        ActionStart(0);
    }

    private SceneObject? MakeBullet()
    {
        if (Templates.Create(bullet) is not { } shot) return null;
        shot.GetComponent<Striker>()?.SetBullet(myBulletStat);
        bullets.Add(shot);
        return shot;
    }
}
