using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Projectiles;
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.Battle.World;

/// <summary>
/// Turns the drum-shaped world under the knights and fills it. The drum's axis is the world's x axis; its surface passes
/// through the origin, where the knights stand and look along z. Running forward lowers the drum's angle.
/// </summary>
public sealed partial class Respawn : Component
{
    public const float Radius = Drum.Radius;
    public const int MAXOBJ = 15;
    /// <summary>Degrees of drum turn between two spawn steps.</summary>
    public const float REGENDELAY = 3;

    private const float HalfTurn = 180, NextMapBelow = 260, NewGroundBelow = 360;
    private const float MostBackward = 10;
    private const float RaidStart = 374, RaidTurnFactor = 4;
    private static readonly Vector3 raidAxis = new(0, 0.848f, 0.53f), lastLight = new(0.6f, 0.2f, 0.6f);

    private float speed, speedY;
    private float rotX = 130, rotX_path = 400, rotX_obj;

    /// <summary>Of the drum's surface, 45 degrees ahead of the knights: here things appear.</summary>
    public Vector3 regenPos { get; private set; }
    public bool nightTime => Plan.IsNight;
    public bool regenFinish { get; private set; }
    public bool finishStage { get; private set; }
    /// <summary>The drum's angle at the farthest point that the knights have reached.</summary>
    public float maxRotX { get; private set; }

    private Cha_Control script_cha => Referee.Knights;
    private EffectManager? script_ef;
    private BulletManager? script_bulletManager;

    /// <summary>The run speed of the knights, in degrees of drum a second. Pushed back, they can lose only a little ground.</summary>
    public void Rotation_Run(float runSpeed) => speed = runSpeed < 0 && rotX - maxRotX > MostBackward ? 0 : -runSpeed;
    public void Rotation_RunY(float sideSpeed) => speedY = sideSpeed;
    public bool IsRegenFinish() => regenFinish;
    public bool IsNightTime() => nightTime;
    public int GetStageID() => stageAssetData?.ID ?? 0;
    public void FinishStage() => finishStage = true;
    public void EraseAllBullet() => script_bulletManager?.EraseAllBullet();
    public void TimeOver() => Rules.TimeOver();

    /// <summary>Shots rain that nobody survives.</summary>
    public void RainDoom() => StartRoutine(RegenFinishBullet());

    protected override void Wake()
    {
        Object.LocalPosition = new(0, -Radius, 0);
        regenPos = Ahead(45, Radius);
        script_ef = World.FindTag<EffectManager>("ef");
        script_bulletManager = World.FindTag<BulletManager>("bulletManager");
        Referee.Prepare();
        LoadShots();
        SetStartColours();
    }

    protected override void Start()
    {
        SetStageLevel();
        MakeSlots();
        RegenMap();
        StageManager.Instance.SetMapResource(segments[0].Map);
        LastSky.Instance.SetSkyResource(segments[0].Sky);
        StartRoutine(SetEnvironment());
        ApplyEnvironment();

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
            RegenMap();
        }
        else if (rotX_path < NewGroundBelow) EnterGround();

        if (rotX_obj >= 0) return;
        rotX_obj += REGENDELAY;
        if (cur_objOrder >= objOrder.Length && !NextPass()) return;
        Rules.Spawn();
    }

    private IEnumerator RegenFinishBullet()
    {
        StartMagicCast(true, lastLight);
        while (!finishStage)
        {
            yield return Wait.Seconds(0.2f);
            script_bulletManager?.RegenFinishBullet(99999, 0);
        }
    }

    /// <summary>Starts the spawn table anew, or ends the spawning after the last pass.</summary>
    private bool NextPass()
    {
        if (regenRepeatCount >= endIndex)
        {
            regenFinish = true;
            return false;
        }
        regenRepeatCount++;
        SetStageLevel();
        cur_objOrder = 0;
        return true;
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
        script_cha.RunControl(0);
        Rules.Spawn();
    }

    private void Turn() => Object.LocalRotation = Maths.Euler(rotX, 0, 0);
}
