using Drumroad.Game.House.Strip;

namespace Drumroad.Game.House.Town;

/// <summary>The town's camera: beyond the house it snaps to the team's lineup, and by night it changes the light at the doors.</summary>
public sealed class Camera_Main_House : StripCamera
{
    private const int Lineup = 0;
    private const float HighestX = 108, HomeEdgeX = -40;
    /// <summary>Where the view snaps to the lineup, and where it leaves it again.</summary>
    private const float LeaveLineup = -78, EnterLineup = -46;
    private static readonly Vector3 lanternlight = new(1.12f, 1, 0.96f);

    private Vector3 daylight;
    private int limitX_right = TownPlan.LineupX;
    private bool battleReady;

    public bool CanMoveLeft => dx < Range.To;
    public bool CanMoveRight => dx > Range.From;

    protected override (float From, float To) Range => (limitX_right, HighestX);
    protected override (float From, float To) areaPos => (-44, 37);
    protected override float LowestDrag => -2;

    protected override void Wake()
    {
        base.Wake();
        ExpandArea();
    }

    protected override void Start()
    {
        base.Start();
        daylight = Atmosphere.Current.SunColour;
        if (nightTime) NightLight(areaIndex);
    }

    public void SetNight(bool on)
    {
        nightTime = on;
        if (on) NightLight(GetAreaIndex());
        else Atmosphere.Current.SunColour = daylight;
    }

    /// <summary>With a whole team the lineup can be reached.</summary>
    public void ExpandArea() => limitX_right = (int)(KnightManager.Instance.GetCount() < KnightManager.TeamSize ? HomeEdgeX : TownPlan.LineupX);

    /// <summary>The lineup's view is entered and left in one go.</summary>
    public override void SetPosX(float factorX)
    {
        if (fixCam) return;
        base.SetPosX(factorX);
        if (battleReady && dx > LeaveLineup) dx = dx_og = HomeEdgeX;
        else if (!battleReady && dx < EnterLineup) dx = dx_og = TownPlan.LineupX;
    }

    public void AreaMoveLeft() => SetPosX_Direct(dx + 80, false);
    public void AreaMoveRight() => SetPosX_Direct(dx - 80, false);

    protected override void EnterArea(int index)
    {
        battleReady = index == Lineup;
        if (battleReady) dx = dx_og = TownPlan.LineupX;
        base.EnterArea(index);
        if (index == Lineup || areaIndex == Lineup) World.FindTag<ITownHub>("ui")?.BattleReady(battleReady, false);
        if (nightTime) NightLight(index);
    }

    /// <summary>Moonlight outside; within the house the lamps burn.</summary>
    private void NightLight(int area) => Atmosphere.Current.SunColour = daylight * (area == Home ? Lamplight : lanternlight);
}
