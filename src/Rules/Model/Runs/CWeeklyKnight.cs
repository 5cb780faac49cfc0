namespace Drumroad.Rules.Model.Runs;

/// <summary>One day of the weekly plan: the day (0 is Sunday) and its jobs in the order shown.</summary>
public sealed record CWeeklyKnight(int week, IReadOnlyList<int> knightCodeList);
