/*
 * Runs a knight's work from the order to the result, and moves tools and food in and out of hands.
 * StartWorkingKnight must come first, since it notes the knight and the time that WorkImpact uses
 * on arrival to start the gauges. WorkingKnightProcess then counts the time down and ends in
 * CompleteWorkingKnight, which reports to the town.
 */
using Drumroad.Game.Art.Effects.Behaviours;
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Battle.Team;

namespace Drumroad.Game.House.Town;

/// <summary>The work itself: tools, the gauge over the spot, and the time that it takes.</summary>
public sealed class KnightWorkControl : Component, IFeeder
{
    private const float WorkSeconds = 2;

    // Set where the scene is built
    public IWorkGauges set_workProgress = null!;
    /// <summary>The shelf that tools lie on while nobody holds them.</summary>
    public SceneObject tools = null!;
    public SceneObject? tool_levelUp;

    private Cha_Control_House town = null!;
    private KnightPlayer? workKnightPlayer;
    private float maxWorkTime;

    public void StartWorkingKnight(KnightPlayer knight, TaBuildData building, bool directWork)
    {
        workKnightPlayer = knight;
        // A time of 0 means that no gauge is shown and no countdown runs, so such work ends only
        // when CompleteWorkingKnight is called from elsewhere.
        maxWorkTime = building.m_Assset._buildType == defHouseBuildType.Ad ? 0 : WorkSeconds;
        knight.SetAction(building.m_Assset._knightAction);
    }

    /// <summary>The knight has arrived: the gauges run.</summary>
    public void WorkImpact(TaBuildData? building)
    {
        if (building is null || workKnightPlayer is null) return;
        int needed = building.m_Assset._requireEnergy, energy = workKnightPlayer.GetActionEnergy();
        if (maxWorkTime > 0) set_workProgress.Show(town.SpotOf(building)?.Object, TownWork.IsRest(building), needed);
        int target = TownWork.EnergyAfter(building, energy);
        // A negative target means that there is no change of energy to show.
        if (target >= 0) StartRoutine(GainEnergy(energy, target));
        // Without this check a time of 0 would skip the countdown loop and complete the work at
        // once.
        if (maxWorkTime > 0) StartRoutine(WorkingKnightProcess());
    }

    public void CompleteWorkingKnight(bool isSuccess)
    {
        set_workProgress.Hide();
        if (isSuccess) town.ValidActionComplete();
        else town.ValidActionCancel();
        // Cleared only after the town has been told, so its handler runs before the action is
        // reset.
        workKnightPlayer?.SetAction(eKnightActionType.NONE);
    }

    /// <summary>Puts a tool into a knight's right hand, in place of the one before; some work needs none.</summary>
    public void PickWorkTool(SceneObject? body, string toolName)
    {
        // Comes before the checks, so an empty or unknown tool name still leaves the hand without
        // the old tool.
        PickWorkToolOff(body);
        if (toolName == "" || !body.IsAlive()) return;
        if (tools.Find(toolName) is not { } tool || CharacterManager.GetTransformHandR(body) is not { } hand) return;
        tool.SetActive(true);
        tool.SetParent(hand, keepWorldPose: false);
    }

    /// <summary>Puts what the hand holds back on the shelf.</summary>
    public void PickWorkToolOff(SceneObject? body)
    {
        // Takes the first child of the hand to be the tool; an empty hand is left as it is.
        if (!body.IsAlive() || CharacterManager.GetTransformHandR(body)?.Children is not [var tool, ..]) return;
        tool.SetActive(false);
        tool.SetParent(tools, keepWorldPose: false);
    }

    /// <summary>Hands the selected knight something good to eat.</summary>
    public void PickLevelUpTool()
    {
        if (tool_levelUp is not { } food || KnightManager.Instance.selectPlayer?.body is not { } body) return;
        food.SetActive(true);
        food.SetParent(CharacterManager.GetTransformHandR(body), keepWorldPose: false);
        food.Part("drink").SetActive(true);
    }

    public void EatFinish()
    {
        if (tool_levelUp is not { } food) return;
        // Taken off the hand before it drops, so the body no longer carries it along.
        food.SetParent(null);
        if (food.IsActive) food.GetComponent<MeshDrop>()!.DropOn();
        food.Part("drink").SetActive(false);
    }

    protected override void Wake() => town = GetComponent<Cha_Control_House>()!;

    private IEnumerator GainEnergy(float curValue, float targetValue)
    {
        // Spreads any difference over two seconds: from 40 to 100 the gauge gains 30 a second.
        // Only the display moves here, not the knight's own energy.
        float pace = MathF.Abs(targetValue - curValue) / WorkSeconds;
        while (true)
        {
            set_workProgress.SetEnergy((int)curValue);
            if (curValue == targetValue) yield break;
            yield return null;
            curValue = Maths.MoveTowards(curValue, targetValue, pace * Time.Delta);
        }
    }

    private IEnumerator WorkingKnightProcess()
    {
        for (float workTime = 0; workTime < maxWorkTime; workTime += Time.Delta)
        {
            // Runs downwards: after 0.5 of 2 seconds, 0.75 is left.
            set_workProgress.SetTimeLeft(1 - workTime / maxWorkTime);
            yield return null;
        }
        CompleteWorkingKnight(true);
    }
}
