namespace Drumroad.Game.Battle.Projectiles;

/// <summary>Counts the hits of one cast on each foe, so that a giant, which everything touches, takes no more than any other.</summary>
public sealed class HitTally(int most)
{
    private readonly Dictionary<SceneObject, int> hits = [];

    public bool Admits(SceneObject foe) => hits.GetValueOrDefault(foe) < most;
    public void Count(SceneObject foe) => hits[foe] = hits.GetValueOrDefault(foe) + 1;
    public void Clear() => hits.Clear();
}
