/*
 * Circles a ring of orbs above whomever SetInit names, which also sets the ring back to three. The
 * first maxOrb entries of the list are shown and the rest are hidden for reuse, so AddOrb and
 * Absorb work only at that border.
 */
namespace Drumroad.Game.Battle.Skills;

/// <summary>A ring of up to five orbs that circle above somebody.</summary>
public sealed class SkillBlob : Component
{
    public const int MostOrbs = 5;
    private const int FirstOrbs = 3;

    /// <summary>Makes one orb.</summary>
    public required Func<SceneObject> orb;
    public float radius = 4, height = 1;
    /// <summary>Degrees a second.</summary>
    public float spin = 40;

    private readonly List<SceneObject> orbs = [];
    private SceneObject? target;
    private float turn;

    public int maxOrb { get; private set; }

    public void SetInit(SceneObject followed)
    {
        target = followed;
        while (maxOrb > 0) Absorb();
        while (maxOrb < FirstOrbs) AddOrb();
    }

    public void AddOrb()
    {
        if (maxOrb == MostOrbs) return;
        if (maxOrb == orbs.Count) orbs.Add(Templates.Create(orb, Object)!);
        // It starts in the middle, and Update draws it out to its place.
        orbs[maxOrb++].SetActive(true).LocalPosition = default;
    }

    /// <summary>The last orb goes; the others close the ring.</summary>
    public void Absorb()
    {
        if (maxOrb > 0) orbs[--maxOrb].SetActive(false);
    }

    protected override void Update()
    {
        if (!target.IsAlive()) return;
        turn += spin * Time.Delta;
        Object.Position = target.Position + new Vector3(0, height, 0);
        for (int k = 0; k < maxOrb; k++)
        {
            // The whole-number division is exact for one to five orbs; three stand 120 degrees
            // apart.
            var anchor = Vector3.Transform(new Vector3(0, 0, radius), Maths.Euler(0, turn + k * (360 / maxOrb), 0));
            // Later orbs follow faster, by k + 2.
            orbs[k].LocalPosition = Maths.Lerp(orbs[k].LocalPosition, anchor, (k + 2) * Time.Delta);
        }
    }
}
