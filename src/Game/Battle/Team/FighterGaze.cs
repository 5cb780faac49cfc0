namespace Drumroad.Game.Battle.Team;

/// <summary>Where a fighter looks.</summary>
public sealed class FighterGaze(stageCharacter fighter)
{
    private const float Pace = 4;

    public Cha_AI_Stage? _script_ai;
    /// <summary>How far aside of itself it looks and shoots.</summary>
    public int _sideRange;
    /// <summary>How much it is to look, and does.</summary>
    public float _lookWeight, _curLookWeight;

    public void LookTarget(Vector3 target)
    {
        _curLookWeight = Maths.MoveTowards(_curLookWeight, _lookWeight, Pace * Time.Delta);
        float x = fighter._body!.Position.X;
        target = target == default ? new(0, 3, 15) : target with { X = Math.Clamp(target.X, x - _sideRange, x + _sideRange) };
        _script_ai?.SetLook(target, _curLookWeight, false);
    }
}
