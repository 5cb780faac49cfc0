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

    public float GetRegenPosX() => regenPos.X;

    /// <summary>Plays one step of the spawn table. With all slots taken it waits for the next tick.</summary>
    private void RegenObj()
    {
        if (gameMode == GAMEMODE.RIDING)
        {
            LayCoin();
            return;
        }
        int slot = SelectEmptyObj();
        if (slot < 0) return;
        if (gameMode == GAMEMODE.CORP)
        {
            goldDropLv++;
            stageLV++;
        }

        hpbarHeight = 4;
        short code = objOrder[cur_objOrder];
        if (code == Step.FirstOrSecond) code = Chance.Range(0, 2) == 0 ? Step.First : Step.Second;
        bool isFlyer = false;
        switch (code)
        {
            case Step.Nothing:
                break;
            case Step.First:
                isFlyer = SummonWalker(slot, Current.First, 1, EnemyKind.Ground, 1);
                break;
            case Step.Second:
                isFlyer = SummonWalker(slot, Current.Second, 3, EnemyKind.Large, Current.Second?._monType == defMonType.Undead ? 1.6f : 2);
                break;
            case Step.Hurdle:
                SetHurdle(slot);
                break;
            case Step.Boss:
                SummonBoss(slot);
                break;
            case Step.Meteors:
                StartMeteoDirect();
                break;
            case Step.SignPost:
                SetSignPost();
                break;
            default:
                SummonEnemy(slot, Current.Flyer, gameMode == GAMEMODE.TRANSPORT ? 1 : 3, EnemyKind.Flyer, 1);
                isFlyer = true;
                break;
        }
        SetObjPos(slot, isFlyer);
    }

    /// <summary>A monster of the ground; over the rails everything flies. Answers whether it does.</summary>
    private bool SummonWalker(int slot, AssetMonData? monster, int hpPlus, int kind, float scale)
    {
        bool flies = gameMode == GAMEMODE.TRANSPORT;
        if (flies) SummonEnemy(slot, monster, 1, EnemyKind.Flyer, 1);
        else SummonEnemy(slot, monster, hpPlus, kind, scale);
        return flies;
    }

    private void SummonBoss(int slot)
    {
        var boss = Current.Boss;
        int chapter = stageAssetData?._chapterNum ?? 0;
        switch (gameMode)
        {
            case GAMEMODE.CORP:
                SummonEnemy(slot, boss, 3, EnemyKind.Boss, 2);
                break;
            case GAMEMODE.TUTORIAL:
                regenPos = Ahead(45, Radius + 30);
                SummonEnemy(slot, boss, 200, EnemyKind.TutorialBoss, 1);
                break;
            case var _ when boss?._index < 1000:
                SummonEnemy(slot, boss, BALANCE.BossPlusHp(chapter, mapOrder < endIndex ? 1 : 2), EnemyKind.Boss, 2);
                break;
            case GAMEMODE.RAID_CLAN:
                script_bulletManager?.SetDummyRaidBullet(maps[0]!.Part("d").SetParent(null));
                regenPos = Ahead(33.46f, Radius);
                SummonEnemy(slot, boss, BALANCE.BossPlusHp(GuildManager.Instance.GetRaidBossLV(), 1), EnemyKind.RaidBoss, 1);
                break;
            default:
                SummonEnemy(slot, boss, stageAssetData is null ? 200 : BALANCE.BossPlusHp(chapter, 3), EnemyKind.SpecialBoss, 1);
                break;
        }
    }

    /// <summary>Makes a monster in a slot; without a row there is none.</summary>
    private void SummonEnemy(int slot, AssetMonData? monster, int hpPlus, int kind, float scalePlus)
    {
        if (monster is null || Templates.Create(Segment.Template(monster)!) is not { } o) return;
        hpbarHeight = 4.5f * scalePlus;
        curObj[slot] = o;
        o.Place(Vector3.Zero, towardsKnights);
        o.LocalScale *= scalePlus;

        bool isRaid = gameMode == GAMEMODE.RAID_CLAN;
        int maxHp = isRaid ? GuildManager.Instance.GetRaidBossMaxHP() : SetEnemyHP(monster._hp, stageLV, hpPlus);
        int hp = isRaid ? GuildManager.Instance.GetRaidBossHP() : maxHp;
        int attack = SetEnemyAtk(monster._atk, stageLV) + (isRaid ? 100 : 0);
        int level = gameMode == GAMEMODE.TUTORIAL ? 0 : stageLV;
        o.Add<Enemy_Control>().SetStat(this, monster, level, maxHp, hp, attack, kind, slot, c_shadow[slot]);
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
        signPost.SendMessage("SetLevel", stageLV);
    }

    /// <summary>The lane of coins that a rider follows swings from side to side. It never runs dry: coins left behind lie there anew.</summary>
    private void LayCoin()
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

    private IEnumerator RndRegenPosX()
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
