using Drumroad.Game.Art.Knights;
using Drumroad.Game.Battle.Effects;
using Drumroad.Game.Battle.Team;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.House.Town;

/// <summary>The work itself: tools, the gauge over the spot, and the time that it takes.</summary>
public sealed class KnightWorkControl : Component, IFeeder
{
    private const float WorkSeconds = 2;

    /// <summary>The panel with the gauges, and the shelf of tools; set where the scene is built.</summary>
    public SceneObject set_workProgress = null!, tools = null!;
    public SceneObject? tool_levelUp;

    private Cha_Control_House script_chaControl = null!;
    private ProgressBar gauge_workProgress = null!;
    private EnergyGauge set_Point = null!;
    private KnightPlayer? workKnightPlayer;
    private float workTime = 3, maxWorkTime = 3;

    public void StartWorkingKnight(KnightPlayer _knightPlayer, TaBuildData _buildData, bool _directWork)
    {
        workKnightPlayer = _knightPlayer;
        maxWorkTime = _buildData.m_Assset._buildType == defHouseBuildType.Ad ? 0 : WorkSeconds;
        _knightPlayer.SetAction(_buildData.m_Assset._knightAction);
    }

    /// <summary>The knight has arrived: the gauges run.</summary>
    public void WorkImpact(TaBuildData? _buildData)
    {
        if (_buildData is null || workKnightPlayer is null) return;
        int needed = _buildData.m_Assset._requireEnergy, energy = workKnightPlayer.GetActionEnergy();
        if (maxWorkTime > 0)
        {
            set_workProgress.SetActive(true);
            set_workProgress.GetComponent<Follower>()!.Target = script_chaControl.SpotOf(_buildData)?.Object;
            gauge_workProgress.Value = 0;
            workTime = maxWorkTime;
            bool isRest = _buildData.m_Assset._buildType == defHouseBuildType.Energy;
            gauge_workProgress.Object.Part<Label>("text").Say(isRest ? "work_resting" : "work_working");
            set_workProgress.Part<Label>("need").Say(() => needed > 0 ? Localization.Get("requireEnergy", needed) : "");
        }
        int target = _buildData.m_Assset._buildType switch
        {
            defHouseBuildType.Energy => energy + Math.Min(KnightData.MaxEnergy - energy, _buildData.GetPoint()),
            defHouseBuildType.Product => energy - needed,
            _ => 0,
        };
        if (target >= 0) StartRoutine(GainEnergy(energy, target));
        if (maxWorkTime > 0) StartRoutine(WorkingKnightProcess());
    }

    public void CompleteWorkingKnight(bool _isSuccess)
    {
        set_workProgress.SetActive(false);
        if (_isSuccess) script_chaControl.ValidActionComplete();
        else script_chaControl.ValidActionCancel();
        workKnightPlayer?.SetAction(eKnightActionType.NONE);
    }

    /// <summary>Puts a tool into a knight's right hand.</summary>
    public void PickWorkTool(SceneObject? _bodyTrans, string _toolName)
    {
        if (_toolName == "" || !_bodyTrans.IsAlive() || tools.Find(_toolName) is not { } tool || CharacterManager.GetTransformHandR(_bodyTrans) is not { } hand) return;
        tool.SetActive(true);
        tool.SetParent(hand, keepWorldPose: false);
        tool.Child(0)?.SetActive(true);
    }

    /// <summary>Puts what the hand holds back on the shelf.</summary>
    public void PickWorkToolOff(SceneObject? _bodyTrans)
    {
        if (!_bodyTrans.IsAlive() || CharacterManager.GetTransformHandR(_bodyTrans)?.Child(0) is not { } tool) return;
        tool.SetActive(false);
        tool.SetParent(tools, keepWorldPose: false);
    }

    /// <summary>Hands the selected knight something good to eat.</summary>
    public void PickLevelUpTool()
    {
        if (tool_levelUp is not { } food || KnightManager.Instance.selectPlayer?.body is not { } body) return;
        food.SetActive(true);
        food.SetParent(CharacterManager.GetTransformHandR(body), keepWorldPose: false);
        food.Child(0)?.SetActive(true);
    }

    public void EatFinish()
    {
        if (tool_levelUp is not { } food) return;
        food.SetParent(null);
        if (food.IsActive) food.GetComponent<MeshDrop>()!.DropOn();
        food.Child(0)?.SetActive(false);
    }

    protected override void Wake()
    {
        script_chaControl = GetComponent<Cha_Control_House>()!;
        gauge_workProgress = set_workProgress.Child(0)!.Child(0)!.GetComponent<ProgressBar>()!;
        set_Point = set_workProgress.Part<EnergyGauge>("gauge_energy");
    }

    private IEnumerator GainEnergy(float _curValue, float _targetValue)
    {
        float pace = MathF.Abs(_targetValue - _curValue) / WorkSeconds;
        while (true)
        {
            set_Point.SetEnergyGauge((int)_curValue);
            if (_curValue == _targetValue) yield break;
            yield return null;
            _curValue = Maths.MoveTowards(_curValue, _targetValue, pace * Time.Delta);
        }
    }

    private IEnumerator WorkingKnightProcess()
    {
        for (workTime = 0; workTime < maxWorkTime; workTime += Time.Delta)
        {
            gauge_workProgress.Value = 1 - workTime / maxWorkTime;
            yield return null;
        }
        CompleteWorkingKnight(true);
    }
}
