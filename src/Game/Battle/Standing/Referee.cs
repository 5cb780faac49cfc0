using Drumroad.Game.Battle.Modes;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Battle.World;

namespace Drumroad.Game.Battle.Standing;

/// <summary>
/// Keeps how a battle stands: hit points, the clock, the stars and what was found. The knights and the road tell it what happens,
/// the mode's rules decide what follows, and the display is told what to show.
/// </summary>
public sealed class Referee : Component
{
    public BattlePlan Plan { get; }
    public ModeRules Rules { get; }
    public IBattleDisplay Display { get; }
    public Cha_Control Knights { get; private set; } = null!;
    public Respawn Road { get; private set; } = null!;

    public Vitals Vitals { get; }
    public StageClock Clock { get; }
    public Stars Stars { get; }
    public BossFight Boss { get; }
    public Charge Charge { get; }
    public Gatherings Gatherings { get; }
    /// <summary>Won or lost for good: no revive is on offer.</summary>
    public bool IsOver { get; private set; }
    public bool IsWon { get; private set; }

    public BattleMode Mode => Plan.Mode;
    public static StagePlayData Run => StageManager.Instance.GetPlayData();

    public Referee(BattlePlan plan, IBattleDisplay display)
    {
        (Plan, Display) = (plan, display);
        (Vitals, Clock, Stars) = (new(this), new(this), new(this));
        (Boss, Charge, Gatherings) = (new(this), new(this), new(display));
        Rules = Mode.Rules(this);
    }

    /// <summary>The road is about to be laid.</summary>
    public void Prepare()
    {
        Display.SetGameMode(Plan.GameMode);
        Rules.Prepare();
        Clock.SetStageTime(Mode.Time.Maps, Mode.Time.Gauge);
    }

    /// <summary>The opening is over: the clock runs and the gauges fill.</summary>
    public void Begin()
    {
        Clock.GoOn(Standstill.Opening);
        Display.StageStart();
        if (!Mode.IsLesson) StartRoutine(Vitals.ChargeUltimates());
    }

    public void Finish(bool isWon)
    {
        (IsOver, IsWon) = (true, isWon);
        Rules.Finish();
        Road.Finish();
        Display.FinishStageUI(isWon ? 1 : -1);
        if (!isWon && Clock.IsUp) Display.TimeUp();
    }

    protected override void Wake()
    {
        Knights = World.FindTag<Cha_Control>("Player")!;
        Road = World.FindTag<Respawn>("Respawn")!;
    }
}
