using Drumroad.Game.Art.Loot;

namespace Drumroad.Game.Battle.World;

/// <summary>The live slots: everything on the road that the knights can aim at sits in one, below its hit-point bar and above its shadow.</summary>
public sealed class Slots
{
    public const int MAXOBJ = 15;

    private const float HighestOnGround = 6;

    private readonly SceneObject?[] curObj = new SceneObject?[MAXOBJ];
    private readonly Gauge_3d[] gauges = new Gauge_3d[MAXOBJ];
    private readonly SceneObject[] shadows = new SceneObject[MAXOBJ];
    /// <summary>Slots that no search finds.</summary>
    private readonly HashSet<int> leftOut = [];
    private readonly ParticleSystem pt_poison = Templates.Create("Effect/pt_poison")!.GetComponent<ParticleSystem>()!;

    public Slots(Respawn road)
    {
        var etc = new SceneObject("etc");
        for (int i = 0; i < MAXOBJ; i++)
        {
            var gauge = Templates.Create("gauge_hp", etc)!;
            gauge.Place(new(0, 120, 0), Maths.Euler(0, 180, 0));
            gauges[i] = gauge.GetComponent<Gauge_3d>()!;
            shadows[i] = Templates.Create("shadow", road.Object)!.SetActive(false);
        }
    }

    /// <summary>What stands on the road at present.</summary>
    public IEnumerable<SceneObject> Live => curObj.Where(o => o.IsAlive())!;

    public SceneObject? this[int slot] => curObj[slot].IsAlive() ? curObj[slot] : null;

    /// <summary>The nearest object ahead, and the one nearest to a line along the road.</summary>
    public (SceneObject? Nearest, SceneObject? Line) FindLineObj(float x) => FindLine(x, HighestOnGround);
    /// <summary>The same at any height.</summary>
    public (SceneObject? Nearest, SceneObject? Line) FindLineObjSingle(float x) => FindLine(x, float.MaxValue);

    public SceneObject? FindNearObj()
    {
        SceneObject? found = null;
        for (int i = 0; i < MAXOBJ; i++)
        {
            if (Candidate(i) is not { } o || o.Position is not { Z: >= 6 and <= 45, Y: <= HighestOnGround }) continue;
            if (found is null || o.Position.Z < found.Position.Z) found = o;
        }
        return found;
    }

    /// <summary>Hides a slot from all searches until its object is destroyed.</summary>
    public void ExceptFindNearObj(int index) => leftOut.Add(index);

    /// <summary>The lowest slot without an object, or -1.</summary>
    public int SelectEmptyObj() => Array.FindIndex(curObj, o => !o.IsAlive());
    /// <summary>The lowest slot in which nothing is shown, or -1.</summary>
    public int SelectIdleObj() => Array.FindIndex(curObj, o => !o.IsAlive() || !o.ActiveSelf);

    /// <summary>Gives a slot to an object, with a bar that floats so high above it.</summary>
    public void Take(int slot, SceneObject o, float barHeight)
    {
        curObj[slot] = o;
        gauges[slot].Object.Position = Drum.Centre;
        gauges[slot].Init(o, barHeight);
    }

    public void Free(int slot)
    {
        curObj[slot] = null;
        shadows[slot].SetActive(false);
        leftOut.Remove(slot);
    }

    /// <summary>Gives someone else's object a slot, if one is left.</summary>
    public void AddEtcObj(SceneObject o)
    {
        int slot = SelectEmptyObj();
        if (slot >= 0) curObj[slot] = o;
    }

    public void RemoveEtcObj(SceneObject o)
    {
        int slot = Array.IndexOf(curObj, o);
        if (slot >= 0) curObj[slot] = null;
    }

    /// <summary>Clears the road for a picture.</summary>
    public void HideAllObj()
    {
        foreach (var o in Live) o.SetActive(false);
        foreach (var spot in shadows) spot.SetActive(false);
        foreach (var gauge in gauges) gauge.Object.SetActive(false);
    }

    public SceneObject ShadowOf(int slot) => shadows[slot];
    /// <summary>Lays a slot's shadow below what stands in it.</summary>
    public void CastShadow(int slot) => shadows[slot].Position = curObj[slot]!.Position + new Vector3(0, 0, 0.2f);
    public void DamageObj(int slot, float hpRatio) => gauges[slot].SetLength(hpRatio);

    public void EfOnPoison(Vector3 pos)
    {
        pt_poison.Object.Position = pos + new Vector3(0, 3, 0);
        pt_poison.Play();
    }

    private SceneObject? Candidate(int slot) => leftOut.Contains(slot) ? null : this[slot];

    private (SceneObject? Nearest, SceneObject? Line) FindLine(float x, float highest)
    {
        SceneObject? nearest = null, line = null;
        float leastZ = 100, leastX = 100;
        for (int i = 0; i < MAXOBJ; i++)
        {
            if (Candidate(i) is not { } o) continue;
            var at = o.Position;
            if (at.Z is > 40 or < 3 || at.Y > highest) continue;
            if (at.Z < leastZ) (nearest, leastZ) = (o, at.Z);
            if (MathF.Abs(at.X - x) < leastX) (line, leastX) = (o, MathF.Abs(at.X - x));
        }
        return (nearest, line);
    }
}
