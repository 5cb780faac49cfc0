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

    private Cha_Control_House script_chaControl = null!;
    private KnightPlayer? workKnightPlayer;
    private float maxWorkTime;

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
        if (maxWorkTime > 0) set_workProgress.Show(script_chaControl.SpotOf(_buildData)?.Object, TownWork.IsRest(_buildData), needed);
        int target = TownWork.EnergyAfter(_buildData, energy);
        if (target >= 0) StartRoutine(GainEnergy(energy, target));
        if (maxWorkTime > 0) StartRoutine(WorkingKnightProcess());
    }

    public void CompleteWorkingKnight(bool _isSuccess)
    {
        set_workProgress.Hide();
        if (_isSuccess) script_chaControl.ValidActionComplete();
        else script_chaControl.ValidActionCancel();
        workKnightPlayer?.SetAction(eKnightActionType.NONE);
    }

    /// <summary>Puts a tool into a knight's right hand, in place of the one before; some work needs none.</summary>
    public void PickWorkTool(SceneObject? _bodyTrans, string _toolName)
    {
        PickWorkToolOff(_bodyTrans);
        if (_toolName == "" || !_bodyTrans.IsAlive()) return;
        if (tools.Find(_toolName) is not { } tool || CharacterManager.GetTransformHandR(_bodyTrans) is not { } hand) return;
        tool.SetActive(true);
        tool.SetParent(hand, keepWorldPose: false);
    }

    /// <summary>Puts what the hand holds back on the shelf.</summary>
    public void PickWorkToolOff(SceneObject? _bodyTrans)
    {
        if (!_bodyTrans.IsAlive() || CharacterManager.GetTransformHandR(_bodyTrans)?.Children is not [var tool, ..]) return;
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
        food.SetParent(null);
        if (food.IsActive) food.GetComponent<MeshDrop>()!.DropOn();
        food.Part("drink").SetActive(false);
    }

    protected override void Wake() => script_chaControl = GetComponent<Cha_Control_House>()!;

    private IEnumerator GainEnergy(float _curValue, float _targetValue)
    {
        float pace = MathF.Abs(_targetValue - _curValue) / WorkSeconds;
        while (true)
        {
            set_workProgress.SetEnergy((int)_curValue);
            if (_curValue == _targetValue) yield break;
            yield return null;
            _curValue = Maths.MoveTowards(_curValue, _targetValue, pace * Time.Delta);
        }
    }

    private IEnumerator WorkingKnightProcess()
    {
        for (float workTime = 0; workTime < maxWorkTime; workTime += Time.Delta)
        {
            set_workProgress.SetTimeLeft(1 - workTime / maxWorkTime);
            yield return null;
        }
        CompleteWorkingKnight(true);
    }
}
