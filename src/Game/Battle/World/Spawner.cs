using Drumroad.Game.Art.World;

namespace Drumroad.Game.Battle.World;

/// <summary>Plays the spawn table: what each step brings onto the drum, and where.</summary>
public sealed class Spawner(Respawn road)
{
    private const int HurdleHp = 30;
    private const float UsualAhead = 45, LaneStep = 1.5f;
    private const float BarHeight = 4, BarHeightPerScale = 4.5f;
    /// <summary>Upright on the drum at <see cref="regenPos"/>, facing the knights.</summary>
    private static readonly Quaternion towardsKnights = Maths.Euler(-45, 180, 0);

    private int nextObject;
    private SceneObject? signPost;
    /// <summary>Where things appear.</summary>
    private Vector3 regenPos = Ahead(UsualAhead, Drum.Radius);
    /// <summary>The lane of coins.</summary>
    private float curRegenPosX;

    public bool IsPassOver => nextObject >= road.Mode.Table.Length;

    private Slots Slots => road.Slots;
    private Segment Current => road.Current;

    public void StartPass() => nextObject = 0;

    /// <summary>From now on things appear so many degrees ahead, on a drum of this radius.</summary>
    public void MoveSpawnPoint(float degrees, float radius) => regenPos = Ahead(degrees, radius);

    /// <summary>Plays one step of the spawn table. With all slots taken it waits for the next tick.</summary>
    public void RegenObj()
    {
        int slot = Slots.SelectEmptyObj();
        if (slot < 0) return;

        short code = road.Mode.Table[nextObject++];
        if (code == Step.FirstOrSecond) code = Chance.Range(0, 2) == 0 ? Step.First : Step.Second;
        switch (code)
        {
            case Step.Nothing:
                break;
            case Step.First:
                Bring(slot, Current.First, OnFoot(new(EnemyKind.Ground)));
                break;
            case Step.Second:
                Bring(slot, Current.Second, OnFoot(new(EnemyKind.Large, HpPlus: 3, Current.Second?._monType == defMonType.Undead ? 1.6f : 2)));
                break;
            case Step.Hurdle:
                SetHurdle(slot);
                break;
            case Step.Boss:
                Bring(slot, Current.Boss, road.Rules.CastBoss(Current.Boss));
                break;
            case Step.Meteors:
                road.Extras.StartMeteoDirect();
                break;
            case Step.SignPost:
                SetSignPost();
                break;
            default:
                Bring(slot, Current.Flyer, new(EnemyKind.Flyer, HpPlus: road.Mode.AllFly ? 1 : 3));
                break;
        }
    }

    /// <summary>Makes a monster in a slot; without a row there is none.</summary>
    public SceneObject? SummonEnemy(int slot, AssetMonData? monster, MonsterRole role)
    {
        if (monster is null || Templates.Create(Segment.Template(monster)!) is not { } o) return null;
        Slots.Take(slot, o, BarHeightPerScale * role.Scale);
        o.Place(Vector3.Zero, towardsKnights);
        o.LocalScale *= role.Scale;
        o.Add<Enemy_Control>().SetStat(road, monster, road.Rules.StatsOf(monster, role.HpPlus), role.Kind, slot);
        return o;
    }

    /// <summary>The lane of coins that a rider follows swings from side to side. It never runs dry: coins left behind lie there anew.</summary>
    public void LayCoin()
    {
        int slot = Slots.SelectIdleObj();
        if (slot < 0) return;
        nextObject++;
        var coin = Slots[slot]?.SetActive(true) ?? Templates.Create("coin_raid")!;
        curRegenPosX = Maths.MoveTowards(curRegenPosX, regenPos.X, LaneStep);
        var place = regenPos with { X = curRegenPosX };
        coin.Position = place;
        coin.Up = place + Vector3.UnitY * Drum.Radius;
        Slots.Take(slot, coin, BarHeight);
        LayOnDrum(coin);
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

    /// <summary>Over the rails everything flies.</summary>
    private MonsterRole OnFoot(MonsterRole role) => road.Mode.AllFly ? new(EnemyKind.Flyer) : role;

    /// <summary>Puts a monster at the spawn point. Flyers find their own way.</summary>
    private void Bring(int slot, AssetMonData? monster, MonsterRole role)
    {
        if (SummonEnemy(slot, monster, role) is not { } o) return;
        if (role.Kind != EnemyKind.Flyer) LayOnDrum(o);
        Slots.CastShadow(slot);
    }

    /// <summary>Where a map has no hurdle of its own a gift lies on the road. Nobody aims at those.</summary>
    private void SetHurdle(int slot)
    {
        int hp = MonsterStats.SetEnemyHP(HurdleHp, road.stageLV, 2);
        if (Current.Hurdle is { } path && Templates.Create(path) is { } hurdle)
        {
            hurdle.Place(new(0, -500, 0), towardsKnights);
            hurdle.GetComponent<Hurdle_Move>()!.SetInit(road, slot, Slots.ShadowOf(slot), hp);
            Slots.Take(slot, hurdle, BarHeight);
            LayOnDrum(hurdle);
            Slots.CastShadow(slot);
            return;
        }
        if (Templates.Create("giftBox" + Chance.Range(0, 3)) is not { } gift) return;
        gift.Place(Vector3.Zero, towardsKnights);
        LayOnDrum(gift);
        gift.GetComponent<Hurdle_Move>()!.SetInit(road, -1, null, hp);
    }

    /// <summary>The one signpost of the stage stands anew at the start of each pass and tells the level.</summary>
    private void SetSignPost()
    {
        if (!signPost.IsAlive()) signPost = Templates.Create("signpost" + (Current.MapRow?._signPost ?? 0), road.Object);
        if (signPost is null) return;
        signPost.Place(regenPos with { X = -12 }, towardsKnights);
        signPost.GetComponent<Signpost>()!.SetLevel(road.stageLV);
    }

    private void LayOnDrum(SceneObject o)
    {
        o.SetParent(road.Object);
        o.Position = regenPos with { X = o.Position.X };
    }

    /// <summary>The point so many degrees ahead on a drum with this radius that passes through the origin.</summary>
    private static Vector3 Ahead(float degrees, float radius)
    {
        var (sin, cos) = MathF.SinCos(degrees * Maths.Degrees);
        return new(0, radius * cos - radius, radius * sin);
    }
}
