using Drumroad.Game.Art.World;

namespace Drumroad.Game.Battle.World;

/// <summary>What a spawn step brings onto the drum.</summary>
public sealed partial class Respawn
{
    private const int HurdleHp = 30;
    private const float LaneStep = 1.5f;
    /// <summary>Upright on the drum at <see cref="regenPos"/>, facing the knights.</summary>
    private static readonly Quaternion towardsKnights = Maths.Euler(-45, 180, 0);

    private SceneObject? signPost;
    private float curRegenPosX, hpbarHeight = 4;

    /// <summary>Hit points of something of this base at a level.</summary>
    public static int SetEnemyHP(int hp, int level, int plusFactor) => plusFactor * StageManager.GetRequireAttackPoint(level, hp);
    public static int SetEnemyAtk(int atk, int level) => atk + (2 * ((level - 1) / 192) + 10) * level;

    /// <summary>From now on things appear so many degrees ahead, on a drum of this radius.</summary>
    public void MoveSpawnPoint(float degrees, float radius) => regenPos = Ahead(degrees, radius);

    /// <summary>Plays one step of the spawn table. With all slots taken it waits for the next tick.</summary>
    public void RegenObj()
    {
        int slot = SelectEmptyObj();
        if (slot < 0) return;

        hpbarHeight = 4;
        short code = objOrder[cur_objOrder];
        if (code == Step.FirstOrSecond) code = Chance.Range(0, 2) == 0 ? Step.First : Step.Second;
        bool isFlyer = false;
        switch (code)
        {
            case Step.Nothing:
                break;
            case Step.First:
                isFlyer = SummonWalker(slot, Current.First, new(EnemyKind.Ground));
                break;
            case Step.Second:
                isFlyer = SummonWalker(slot, Current.Second, new(EnemyKind.Large, HpPlus: 3, Current.Second?._monType == defMonType.Undead ? 1.6f : 2));
                break;
            case Step.Hurdle:
                SetHurdle(slot);
                break;
            case Step.Boss:
                SummonEnemy(slot, Current.Boss, Rules.CastBoss(Current.Boss));
                break;
            case Step.Meteors:
                StartMeteoDirect();
                break;
            case Step.SignPost:
                SetSignPost();
                break;
            default:
                SummonEnemy(slot, Current.Flyer, new(EnemyKind.Flyer, HpPlus: Mode.AllFly ? 1 : 3));
                isFlyer = true;
                break;
        }
        SetObjPos(slot, isFlyer);
    }

    /// <summary>A monster of the ground; over the rails everything flies. Answers whether it does.</summary>
    private bool SummonWalker(int slot, AssetMonData? monster, MonsterRole role)
    {
        SummonEnemy(slot, monster, Mode.AllFly ? new(EnemyKind.Flyer) : role);
        return Mode.AllFly;
    }

    /// <summary>Makes a monster in a slot; without a row there is none.</summary>
    private void SummonEnemy(int slot, AssetMonData? monster, MonsterRole role)
    {
        if (monster is null || Templates.Create(Segment.Template(monster)!) is not { } o) return;
        hpbarHeight = 4.5f * role.Scale;
        curObj[slot] = o;
        o.Place(Vector3.Zero, towardsKnights);
        o.LocalScale *= role.Scale;
        var (level, maxHp, hp, attack) = Rules.StatsOf(monster, role.HpPlus);
        o.Add<Enemy_Control>().SetStat(this, monster, level, maxHp, hp, attack, role.Kind, slot, c_shadow[slot]);
    }

    /// <summary>Puts what a slot holds at the spawn point and ends the step. Flyers find their own way.</summary>
    private void SetObjPos(int slot, bool isFlyer)
    {
        cur_objOrder++;
        if (curObj[slot] is not { IsDestroyed: false } o) return;
        BindGauge(slot, o);
        if (!isFlyer) LayOnDrum(o);
        c_shadow[slot].Position = o.Position + new Vector3(0, 0, 0.2f);
    }

    private void BindGauge(int slot, SceneObject o)
    {
        c_gauge_hp[slot].Object.Position = new(0, -Radius, 0);
        c_gauge_hp[slot].Init(o, hpbarHeight);
    }

    private void LayOnDrum(SceneObject o)
    {
        o.SetParent(Object);
        o.Position = regenPos with { X = o.Position.X };
    }

    /// <summary>Where a map has no hurdle of its own a gift lies on the road. Nobody aims at those.</summary>
    private void SetHurdle(int slot)
    {
        int hp = SetEnemyHP(HurdleHp, stageLV, 2);
        if (Current.Hurdle is { } path && Templates.Create(path) is { } hurdle)
        {
            curObj[slot] = hurdle;
            hurdle.Place(new(0, -500, 0), towardsKnights);
            hurdle.GetComponent<Hurdle_Move>()!.SetInit(this, slot, c_shadow[slot], hp);
            return;
        }
        if (Templates.Create("giftBox" + Chance.Range(0, 3)) is not { } gift) return;
        gift.Place(Vector3.Zero, towardsKnights);
        LayOnDrum(gift);
        gift.GetComponent<Hurdle_Move>()!.SetInit(this, -1, null, hp);
    }

    /// <summary>The one signpost of the stage stands anew at the start of each pass and tells the level.</summary>
    private void SetSignPost()
    {
        if (!signPost.IsAlive()) signPost = Templates.Create("signpost" + (Current.MapRow?._signPost ?? 0), Object);
        if (signPost is null) return;
        signPost.Place(regenPos with { X = -12 }, towardsKnights);
        signPost.GetComponent<Signpost>()!.SetLevel(stageLV);
    }

    /// <summary>The lane of coins that a rider follows swings from side to side. It never runs dry: coins left behind lie there anew.</summary>
    public void LayCoin()
    {
        int slot = Array.FindIndex(curObj, o => !o.IsAlive() || !o.ActiveSelf);
        if (slot < 0) return;
        if (curObj[slot].IsAlive()) curObj[slot]!.SetActive(true);
        else curObj[slot] = Templates.Create("coin_raid");
        curRegenPosX = Maths.MoveTowards(curRegenPosX, regenPos.X, LaneStep);
        var place = regenPos with { X = curRegenPosX };
        curObj[slot]!.Position = place;
        curObj[slot]!.Up = place + Vector3.UnitY * Radius;
        SetObjPos(slot, isFlyer: false);
    }

    public IEnumerator RndRegenPosX()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(0.5f, 2.5f));
            regenPos = regenPos with { X = curRegenPosX > 0 ? Chance.Range(-8, -2) : Chance.Range(2, 8) };
            if (Chance.Range(0, 2) == 0) curRegenPosX = regenPos.X;
        }
    }

    /// <summary>Of a drum with this radius that passes through the origin, the point so many degrees ahead.</summary>
    private static Vector3 Ahead(float degrees, float radius)
    {
        var (sin, cos) = MathF.SinCos(degrees * Maths.Degrees);
        return new(0, radius * cos - radius, radius * sin);
    }
}
