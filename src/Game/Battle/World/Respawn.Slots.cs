using Drumroad.Game.Art.Loot;

namespace Drumroad.Game.Battle.World;

/// <summary>The live slots: everything on the road that the knights can aim at sits in one.</summary>
public sealed partial class Respawn
{
    private const float HighestOnGround = 6;

    private readonly SceneObject?[] curObj = new SceneObject?[MAXOBJ];
    private readonly Gauge_3d[] c_gauge_hp = new Gauge_3d[MAXOBJ];
    private readonly SceneObject[] c_shadow = new SceneObject[MAXOBJ];
    /// <summary>Slots that no search finds; one may be listed twice.</summary>
    private readonly List<int> ltExcept = [];
    private ParticleSystem pt_poison = null!;

    /// <summary>What stands on the road at present.</summary>
    public IEnumerable<SceneObject> Live => curObj.Where(o => o.IsAlive())!;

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
    public void ExceptFindNearObj(int index) => ltExcept.Add(index);

    /// <summary>The lowest slot without an object, or -1.</summary>
    public int SelectEmptyObj() => Array.FindIndex(curObj, o => !o.IsAlive());

    /// <summary>Gives someone else's object a slot; false when all are taken.</summary>
    public bool AddEtcObj(SceneObject o)
    {
        int slot = SelectEmptyObj();
        if (slot >= 0) curObj[slot] = o;
        return slot >= 0;
    }

    public void RemoveEtcObj(SceneObject o)
    {
        int slot = Array.IndexOf(curObj, o);
        if (slot >= 0) curObj[slot] = null;
    }

    public void HideAllObj(bool isShown)
    {
        foreach (var o in Live) o.SetActive(isShown);
        if (isShown) return;
        foreach (var spot in c_shadow) spot.SetActive(false);
        foreach (var gauge in c_gauge_hp) gauge.Object.SetActive(false);
    }

    public void DamageObj(int index, float hpRatio) => c_gauge_hp[index].SetLength(hpRatio);
    public void DamageBoss(float hpRatio, int damage, int remainHp) => Referee.Boss.Damage(hpRatio, damage, remainHp);

    public void EfOnPoison(Vector3 pos)
    {
        pt_poison.Object.Position = pos + new Vector3(0, 3, 0);
        pt_poison.Play();
    }

    /// <summary>Frees a slot (-1 for what has none) and shows the end of what stood there.</summary>
    /// <param name="chaIndex">The fighter who did it, or -1.</param>
    /// <param name="enemyKind">Below 0 for a thing that broke.</param>
    public void DestroyObj(int chaIndex, SceneObject o, int enemyKind, int index, Vector3 pos, Colour colour)
    {
        if (index >= 0)
        {
            curObj[index] = null;
            c_shadow[index].SetActive(false);
        }
        ltExcept.Remove(index);
        if (chaIndex >= 0 && (enemyKind < 0 ? Mode.LeftByHurdles : Mode.LeftByMonsters) is not null) ShowKeepsake(pos);
        if (enemyKind < 0)
        {
            script_ef?.EffectOn(EffectExplosion, o.Position);
            script_cha.SoundBoxBreak(o.GetComponent<Hurdle_Move>()?.Sound ?? 0);
            return;
        }
        EnemyDead(pos, colour, enemyKind);
        if (chaIndex >= 0) script_cha.WinBattle(chaIndex);
    }

    private void MakeSlots()
    {
        var etc = new SceneObject("etc");
        for (int i = 0; i < MAXOBJ; i++)
        {
            var gauge = Templates.Create("gauge_hp", etc)!;
            gauge.Place(new(0, 120, 0), Maths.Euler(0, 180, 0));
            c_gauge_hp[i] = gauge.GetComponent<Gauge_3d>()!;
            c_shadow[i] = Templates.Create("shadow", Object)!.SetActive(false);
        }
        MakeKeepsakes();
        pt_poison = Templates.Create("Effect/pt_poison")!.GetComponent<ParticleSystem>()!;
    }

    private SceneObject? Candidate(int slot) => curObj[slot] is { IsDestroyed: false } o && !ltExcept.Contains(slot) ? o : null;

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
