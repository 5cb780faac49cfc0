namespace Drumroad.Rules.Tables;

/// <summary>One knight skill of a job at a grade.</summary>
public sealed record KnightSkillData(
    int ID, int _code, int _index, int _jobType, int _grade, string _resName, int _maxLevel, int _skillType,
    float _defAbil, float _fLvupAbil, int _defCost, float _fLvupCost) : IAssetRow;

public sealed partial class KnightSkillData_Helper() : AssetHelper<KnightSkillData>(Rows());
