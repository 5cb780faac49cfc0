using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Modes;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.World;

/// <summary>
/// Turns the drum-shaped world under the knights and runs the stage on it. The drum's axis is the world's x axis; its surface passes
/// through the origin, where the knights stand and look along z. Running forward lowers the drum's angle.
/// It keeps that angle and how far the stage has come. All else that has a state of its own is one of its parts.
/// </summary>
public sealed class Respawn : Component
{
    /// <summary>Degrees of drum turn between two spawn steps.</summary>
    private const float REGENDELAY = 3;
    private const float HalfTurn = 180, NextMapBelow = 260, NewGroundBelow = 360;
    private const float MostBackward = 10;
    private const float RaidStart = 374, RaidTurnFactor = 4;
    private const int EffectExplosion = 1, EffectDeath = 10;
    private static readonly Vector3 raidAxis = new(0, 0.848f, 0.53f);

    private float speed, speedY;
    /// <summary>The drum's angle, and what is left of the way to the next map and to the next spawn step.</summary>
    private float rotX = 130, rotX_path = 400, rotX_obj;
    private int regenRepeatCount = 1, level = -1;
    private bool raidStart;

    public required Referee Referee { get; init; }
    /// <summary>The level of what appears, and of its gold.</summary>
    public int stageLV { get; internal set; }
    public int goldDropLv { get; internal set; } = 1;
    public bool nightTime => Plan.IsNight;
    /// <summary>The last spawn step has been played.</summary>
    public bool regenFinish { get; private set; }
    /// <summary>The drum's angle at the farthest point that the knights have reached.</summary>
    public float maxRotX { get; private set; }

    // Its parts.
    public Slots Slots { get; private set; } = null!;
    public Spawner Spawner { get; private set; } = null!;
    public Drops Drops { get; private set; } = null!;
    public ExtraAttacks Extras { get; private set; } = null!;
    public Land Land { get; private set; } = null!;
    public StageSky Sky { get; private set; } = null!;
    public StageLight Light { get; private set; } = null!;

    // The rest of the battle.
    internal BulletManager Shots { get; private set; } = null!;
    internal BattlePlan Plan => Referee.Plan;
    internal BattleMode Mode => Plan.Mode;
    internal ModeRules Rules => Referee.Rules;
    internal Cha_Control Knights => Referee.Knights;
    /// <summary>The stretch of the stage that is being filled.</summary>
    internal Segment Current => Plan.Segments[Math.Clamp(level, 0, Plan.Segments.Count - 1)];
    private EffectManager effects = null!;

    /// <summary>The run speed of the knights, in degrees of drum a second. Pushed back, they can lose only a little ground.</summary>
    public void Rotation_Run(float runSpeed) => speed = runSpeed < 0 && rotX - maxRotX > MostBackward ? 0 : -runSpeed;
    public void Rotation_RunY(float sideSpeed) => speedY = sideSpeed;

    /// <summary>Won or lost: nothing flies at the knights any more, and it is dark only where night is.</summary>
    public void Finish()
    {
        Shots.EraseAllBullet();
        Extras.StopAllExtraAttack();
        Light.Lighten(Darkness.Any);
    }

    /// <summary>Frees a slot (-1 for what has none) and shows the end of what stood there.</summary>
    /// <param name="chaIndex">The fighter who did it, or -1.</param>
    /// <param name="enemyKind">Below 0 for a thing that broke.</param>
    public void DestroyObj(int chaIndex, SceneObject o, int enemyKind, int index, Vector3 pos, Colour colour)
    {
        if (index >= 0) Slots.Free(index);
        if (chaIndex >= 0 && (enemyKind < 0 ? Mode.LeftByHurdles : Mode.LeftByMonsters) is not null) Drops.ShowKeepsake(pos);
        if (enemyKind < 0)
        {
            effects.EffectOn(EffectExplosion, o.Position);
            Knights.SoundBoxBreak(o.GetComponent<Hurdle_Move>()?.Sound ?? 0);
            return;
        }
        EnemyDead(pos, colour, enemyKind);
        if (chaIndex >= 0) Knights.WinBattle(chaIndex);
    }

    protected override void Wake()
    {
        Object.LocalPosition = new(0, -Drum.Radius, 0);
        effects = World.FindTag<EffectManager>("ef")!;
        Shots = World.FindTag<BulletManager>("bulletManager")!;
        (Slots, Spawner, Drops, Extras) = (new(this), new(this), new(this), new(this));
        Land = new(this);
        Sky = new(this);
        Light = new(this);
        Referee.Prepare();
        foreach (var monster in Plan.Segments.SelectMany(s => s.Monsters))
        {
            Shots.BulletResourceLoader(monster._bulletIndex);
            if (monster._bulletIndex_extra >= 0) Shots.BulletResourceLoader(monster._bulletIndex_extra);
        }
    }

    protected override void Start()
    {
        SetStageLevel();
        Land.RegenMap();
        StageManager.Instance.SetMapResource(Plan.Segments[0].Map);
        LastSky.Instance.SetSkyResource(Plan.Segments[0].Sky);
        Sky.Open();

        if (!Mode.StartsFilled)
        {
            rotX_obj = -40;
            rotX = maxRotX = 420;
            return;
        }
        for (; rotX > 90; Rules.Spawn())
        {
            Turn();
            rotX -= REGENDELAY;
            maxRotX = rotX;
        }
        rotX_obj = 52;
        rotX = maxRotX = 510;
    }

    protected override void Update()
    {
        if (Mode.CirclesBoss) RunRaid();
        else Run(Time.Delta * speed);
    }

    private void EnemyDead(Vector3 pos, Colour colour, int enemyKind)
    {
        if (enemyKind >= EnemyKind.Boss)
        {
            if (regenFinish) Knights.StageClear();
            Rules.DropForBoss(pos);
        }
        else if (enemyKind >= EnemyKind.Flyer) effects.EffectOn(EffectExplosion, pos);
        else
        {
            Drops.RegenDestroy(enemyKind, pos, colour);
            if (enemyKind == EnemyKind.Large) Drops.GetGold(pos, 1);
        }
        effects.EffectOn(EffectDeath, pos);
        Referee.Display.KillCount(enemyKind);
    }

    private void Run(float way)
    {
        rotX += way;
        maxRotX = MathF.Min(maxRotX, rotX);
        rotX_path += way;
        if (!regenFinish) rotX_obj += way;
        Turn();

        if (rotX_path < NextMapBelow)
        {
            rotX_path += HalfTurn;
            Land.RegenMap();
        }
        else if (rotX_path < NewGroundBelow) EnterGround();

        if (rotX_obj >= 0) return;
        rotX_obj += REGENDELAY;
        if (Spawner.IsPassOver && !NextPass()) return;
        Rules.Spawn();
    }

    private void EnterGround()
    {
        if (Land.Enter()) Sky.Change();
        if (regenFinish && Mode.EndsWithRoad) Knights.StageClear();
    }

    /// <summary>Starts the spawn table anew, or ends the spawning after the last pass.</summary>
    private bool NextPass()
    {
        if (regenRepeatCount >= Mode.Passes)
        {
            regenFinish = true;
            return false;
        }
        regenRepeatCount++;
        SetStageLevel();
        Spawner.StartPass();
        return true;
    }

    /// <summary>Moves on to the next segment while there is one, and sets the level of what appears.</summary>
    private void SetStageLevel()
    {
        if (level < Plan.Segments.Count - 1) level++;
        Rules.SetLevel(level);
    }

    /// <summary>The boss of a raid waits at one place; from there on the player circles around it.</summary>
    private void RunRaid()
    {
        if (raidStart)
        {
            Object.LocalRotation = Quaternion.Normalize(Maths.Turn(raidAxis, speedY * Time.Delta * RaidTurnFactor) * Object.LocalRotation);
            return;
        }
        rotX = Maths.MoveTowards(rotX, RaidStart, -Time.Delta * speed);
        Turn();
        if (rotX != RaidStart) return;
        regenFinish = raidStart = true;
        Knights.RunControl(0);
        Rules.Spawn();
    }

    private void Turn() => Object.LocalRotation = Maths.Euler(rotX, 0, 0);
}
