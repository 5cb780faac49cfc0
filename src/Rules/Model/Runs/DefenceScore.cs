namespace Drumroad.Rules.Model.Runs;

/// <summary>What a boss of the defence is worth: all of it when it fell, faster and with fewer hits taken is more.</summary>
/// <param name="Count">How many have come, this one included and one more.</param>
/// <param name="HpLeft">The boss's, as a share.</param>
public readonly record struct DefenceScore(int Count, float HpLeft, int Seconds, int Hits)
{
    private const int LeastWorth = 400, WorthPerBoss = 200, UsualSeconds = 40, UsualHits = 5;
    private const float GainPerSecond = 0.02f, MostForHaste = 1.8f, GainPerHit = 0.1f, MostForCare = 1.5f;

    public int Base => (int)((Count * WorthPerBoss + LeastWorth) * (1 - HpLeft));
    public int Total => (int)(Care * (Base * Haste));

    private float Haste => Math.Clamp(1 + (UsualSeconds - Seconds) * GainPerSecond, 1, MostForHaste);
    private float Care => Math.Clamp(1 + (UsualHits - Hits) * GainPerHit, 1, MostForCare);
}
