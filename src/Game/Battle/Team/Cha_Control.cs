using Drumroad.Game.App;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Modes;
using Drumroad.Game.Battle.Standing;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Team;

/// <summary>
/// Runs the knights of a battle: the player's, and in fights between knights the other side's too. Everything names a fighter
/// by its place in <see cref="cha"/>, allies first; after the set-up the list keeps its length and order.
/// It keeps the fighters and their shots, hits and wounds. All else that has a state of its own is one of its parts.
/// </summary>
public sealed partial class Cha_Control : Component
{
    private const int TeamSize = KnightManager.TeamSize;
    private static readonly Vector3 parked = new(0, 1000, 0);

    private NoSteering noSteering = NoSteering.Opening;
    private double sceneStart;

    public required Referee Referee { get; init; }
    public List<stageCharacter> cha { get; } = [];
    public int allyChaCount { get; private set; }
    public int enemyChaCount { get; private set; }
    public int mainAllyIndex { get; internal set; }
    public int mainEnemyIndex { get; private set; }
    public int gameMode => Plan.GameMode;
    public bool nightTime { get; internal set; }
    public bool stageFinish => Ending.stageFinish;
    /// <summary>The knights fight on their own; false while the player steers.</summary>
    public bool autoOn => Formation.autoOn;

    internal IEnumerable<stageCharacter> Allies => cha.Take(allyChaCount);
    internal IEnumerable<stageCharacter> Enemies => cha.Skip(allyChaCount);
    internal stageCharacter? MainAlly => mainAllyIndex < cha.Count ? cha[mainAllyIndex] : null;
    internal bool existPvpCha => Mode.Rivals is not null;

    // Its parts.
    internal BattleCamera View { get; private set; } = null!;
    internal FightEffects Fx { get; private set; } = null!;
    internal Outfitter Outfitter { get; private set; } = null!;
    internal Opening Opening { get; private set; } = null!;
    internal Formation Formation { get; private set; } = null!;
    internal RivalLine Rivals { get; private set; } = null!;
    internal Targeting Targeting { get; private set; } = null!;
    internal Dodging Dodging { get; private set; } = null!;
    internal Dash Dash { get; private set; } = null!;
    internal Boosts Boosts { get; private set; } = null!;
    internal Ultimates Ultimates { get; private set; } = null!;
    internal BossEntrance Boss { get; private set; } = null!;
    internal Ending Ending { get; private set; } = null!;
    internal SteeringInput Steering { get; private set; } = null!;
    /// <summary>Where the knights ride instead of running.</summary>
    internal CartRide? Cart { get; set; }

    // The rest of the battle.
    internal Sound_manager Sound { get; private set; } = null!;
    internal Cha_Magic Magic { get; private set; } = null!;
    internal EffectManager SceneFx { get; private set; } = null!;
    internal Respawn Road => Referee.Road;
    internal IBattleDisplay Display => Referee.Display;
    internal Vitals Vitals => Referee.Vitals;
    internal StageClock Clock => Referee.Clock;
    internal BattleMode Mode => Plan.Mode;
    internal ModeRules Rules => Referee.Rules;
    private BattlePlan Plan => Referee.Plan;

    protected override void Wake()
    {
        Sound = World.FindTag<Sound_manager>("sound")!;
        Magic = World.FindTag<Cha_Magic>("magic")!;
        SceneFx = World.FindTag<EffectManager>("ef")!;
        sceneStart = Time.Now;

        (View, Outfitter, Opening, Ending) = (new(this), new(this), new(this), new(this));
        (Dash, Formation, Rivals, Targeting) = (new(this), new(this), new(this), new(this));
        (Dodging, Boosts, Ultimates, Boss) = (new(this), new(this), new(this), new(this));
        Fx = new(this);
    }

    protected override void Start()
    {
        nightTime = Road.nightTime;
        SetStageModeStart();
        StartRoutine(Opening.ControlStart());
    }

    protected override void Update()
    {
        if (stageFinish) return;
        if (Cart is null) Formation.MoveAlly();
        else Cart.RideCart();
        if (existPvpCha) Rivals.MoveEnemy();
        Ultimates.AwaitStrikes();
        Object.Position = Formation.myPos;
        View.FollowSideways();
    }

    public SceneObject? GetKnight(int chaIndex) => cha[chaIndex]._body;
    public SceneObject? GetLeftHandDummy(int chaIndex) => cha[chaIndex].Arms._d_hand_L;
    /// <summary>Whether the player may steer. In the duel nobody does.</summary>
    public bool GetControlEnable() => noSteering == 0 && !Mode.FightsAlone;
    public bool IsFinishStage() => stageFinish;

    /// <summary>Takes the steering from the player for one cause, or gives it back.</summary>
    public void SetControlEnable(bool on, NoSteering cause)
    {
        if (on) noSteering &= ~cause;
        else noSteering |= cause;
    }

    public void ColorChange(int chaIndex, ToonLook look) => look.Apply(cha[chaIndex]._body);
    internal void RestoreColour(int chaIndex) =>
        ColorChange(chaIndex, cha[chaIndex]._ultimateSkillOn ? ToonLook.Ultimate : nightTime ? ToonLook.Night : ToonLook.Day);

    /// <summary>Hides or shows body and shadow, for effects that take the knight's place.</summary>
    public void HideCharacter(int chaIndex, bool on)
    {
        if (!Ultimates.IsAllyCasting) View.ResetCam();
        var fighter = cha[chaIndex];
        if (fighter._body.IsAlive())
            foreach (var renderer in fighter._body.GetComponentsBelow<MeshRenderer>()) renderer.IsOn = !on;
        if (fighter._shadow.IsAlive()) fighter._shadow.SetActive(!on);
    }

    private void SetStageModeStart()
    {
        Steering = Object.Add(Mode.Steering());
        if (Mode.IsDire) Boss.StartTune(0);
        if (Mode.Mission != 0) AchiveManager.Instance.UpdateMissionProgress(Mode.Mission);
        Dodging.autoTutorial = Mode.Teaches && Dodging.IsBeginner;
        Rules.CallCompany();

        foreach (var knight in Plan.Team.Concat(Plan.Rivals)) Park(knight);
        if (Mode.FightsInTurn) Display.TotalBattle(Plan.Team.Count, Plan.Rivals.Count);
        CreateAllies(Mode.WeaponDelay);
        if (existPvpCha) CreateRivals();
        Cart?.SeatOnCart();
    }

    /// <summary>Gives a knight its figure and lets it wait out of sight.</summary>
    private static void Park(KnightPlayer knight)
    {
        CharacterManager.Instance.SetCharacterFromDetail(-1, 0, knight);
        if (knight.body is { } body) body.Position = parked;
        knight.used = false;
    }

    private void CreateAllies(float weaponDelay)
    {
        foreach (var knight in Plan.Team.Take(TeamSize))
        {
            allyChaCount++;
            int index = Add(knight, isEnemy: false);
            StartRoutine(Outfitter.SummonCha(0, 0.5f * index, weaponDelay, index));
        }
    }

    private void CreateRivals()
    {
        mainEnemyIndex = cha.Count;
        foreach (var (slot, knight) in Plan.Rivals.Take(TeamSize).Index())
        {
            enemyChaCount++;
            int index = Add(knight, isEnemy: true);
            StartRoutine(Outfitter.SummonCha(0, 0.5f * slot, 0.5f, index));
        }
        Boss.IsNear = true;
    }

    private int Add(KnightPlayer knight, bool isEnemy)
    {
        var fighter = new stageCharacter();
        cha.Add(fighter);
        Outfitter.SetCharacter(fighter, cha.Count - 1, knight, isEnemy);
        return cha.Count - 1;
    }
}
