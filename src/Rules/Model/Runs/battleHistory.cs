namespace Drumroad.Rules.Model.Runs;

/// <summary>One hit of a run: when, by which job, how hard.</summary>
public readonly record struct battleHistory(float _timing, int _job, int _damage);
