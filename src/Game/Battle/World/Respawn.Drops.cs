/*
 * Handles what appears when something on the road is destroyed. EnemyDead sorts the fallen by kind
 * and calls for debris, gold or stones, while ShowKeepsake serves the modes that leave a keepsake.
 * Gold and stones go through routines that release one pickup per frame by way of DropItem.
 * Pickups, debris and keepsakes are pooled: a free object is reused, and only the first two pools
 * grow when none is free.
 */
using Drumroad.Game.Art.Loot;

namespace Drumroad.Game.Battle.World;

/// <summary>What a fallen monster leaves: debris, gold, magic stones.</summary>
public sealed partial class Respawn
{
    private const int EffectExplosion = 1, EffectDeath = 10;
    private const int FirstStone = 10, MostKeepsakes = 4;
    /// <summary>
    /// The index is the pickup type and the number in the template's name. Values must rise, as
    /// Coins starts from the end, and types must stay below FirstStone.
    /// </summary>
    private static readonly int[] coinWorth = [10, 50, 100, 200];

    /// <summary>Pickups of every type, in the air or waiting. A pickup's place in the list is its number.</summary>
    private readonly List<itemGold> itemGoldList = [];
    /// <summary>
    /// Index 0 holds the small debris, 1 that of large monsters.
    /// </summary>
    private readonly List<MonDestroy>[] debris = [[], []];
    private readonly List<SceneObject> keepsakes = [];
    private float boostGoldValue = 1;

    /// <summary>Raises what the knights find by a share of the boost.</summary>
    public void SetBoostGoldValue(float value) => boostGoldValue = (script_cha?.GetItemBoostFactor() ?? 1) * value;

    /// <summary>
    /// Only frees the entry for reuse; it doesn't hide the coin. The index is the number given in
    /// InitItem, so entries must never be removed or reordered.
    /// </summary>
    public void DisableGoldItem(int itemIndex) => itemGoldList[itemIndex]._active = false;

    /// <summary>All pickups fly to one target.</summary>
    public void AllItemAbsorb(SceneObject target)
    {
        foreach (var item in itemGoldList)
            if (item._active) item._coin.Homing(target);
    }

    /// <summary>Drops gold, shared out over so many heaps.</summary>
    public void GetGold(Vector3 pos, int count)
    {
        if (gameMode is GAMEMODE.TUTORIAL or GAMEMODE.WEEKLY) return;
        int amount = 20 + 10 * goldDropLv;
        // The bonus grows likelier with the stage: number 5 needs a roll of 51 or more, and from
        // 11 on it is certain. Without a stage it can't come.
        if (Chance.Range(0, 100) + 10 * (stageAssetData?._stageNum ?? 0) >= 101) amount += 10;
        boostGoldValue = Math.Clamp(boostGoldValue, 1, 1.5f);
        // Count must be at least 1. The division is whole-numbered and comes before the boost: 40
        // over 3 heaps gives 13, times 1.5 gives 19, so each heap is a single coin of 10.
        StartRoutine(RegenGold((int)(amount / count * boostGoldValue), pos, count));
        script_cha?.HitCam(0.2f);
    }

    /// <summary>The coins of an amount, the largest first; what is left below the smallest is dropped.</summary>
    public static IEnumerable<int> Coins(int amount)
    {
        // An amount of 380 yields types 3, 2, 1, 0, 0, 0: 200, 100, 50 and three tens.
        for (int type = coinWorth.Length - 1; type >= 0; type--)
            for (; amount >= coinWorth[type]; amount -= coinWorth[type]) yield return type;
    }

    private void MakeKeepsakes()
    {
        if ((Mode.LeftByHurdles ?? Mode.LeftByMonsters) is not { } template) return;
        for (int i = 0; i < MostKeepsakes; i++) keepsakes.Add(Templates.Create(template)!);
    }

    private void ShowKeepsake(Vector3 pos)
    {
        // With all keepsakes on show, a further one is skipped.
        if (keepsakes.Find(k => !k.ActiveSelf) is not { } keepsake) return;
        keepsake.Position = pos;
        // Points from the drum's axis, Radius below the origin, out to the spot. Dropping X keeps
        // it from leaning sideways.
        keepsake.Up = pos with { X = 0 } + Vector3.UnitY * Radius;
        keepsake.SetActive(true);
    }

    private void EnemyDead(Vector3 pos, Colour colour, int enemyKind)
    {
        // The tests run from the highest kind down, so a boss must be caught before the flyers'
        // test, which it would also pass.
        if (enemyKind >= EnemyKind.Boss)
        {
            if (regenFinish) script_cha?.StageClear();
            GetStone(pos);
        }
        else if (enemyKind >= EnemyKind.Flyer) script_ef?.EffectOn(EffectExplosion, pos);
        else
        {
            RegenDestroy(enemyKind, pos, colour);
            if (enemyKind == EnemyKind.Large) GetGold(pos, 1);
        }
        script_ef?.EffectOn(EffectDeath, pos);
        script_ui?.KillCount(enemyKind);
    }

    private void RegenDestroy(int enemyKind, Vector3 pos, Colour colour)
    {
        int size = enemyKind == EnemyKind.Large ? 1 : 0;
        var pool = debris[size];
        var remains = pool.Find(d => !d.Object.ActiveSelf);
        if (remains is null)
        {
            if (Templates.Create("monDestroy" + size, Object)?.GetComponent<MonDestroy>() is not { } made) return;
            pool.Add(remains = made);
        }
        // Everything is set while the debris is hidden, so it never shows at its previous place.
        // The random turn follows Up, which sets the orientation itself.
        remains.Object.Position = pos;
        remains.Object.Up = pos with { X = 0 } + Vector3.UnitY * Radius;
        remains.Object.Rotate(0, Chance.Range(0, 360), 0);
        remains.Colour = colour;
        remains.Object.SetActive(true);
    }

    private void GetStone(Vector3 pos)
    {
        if (gameMode != GAMEMODE.DEFENSE) return;
        // The type is drawn once, so all stones of one drop match; at goldDropLv 1 there are 7.
        StartRoutine(RegenStone(Chance.Range(0, 4), 2 * goldDropLv + 5, pos));
    }

    private IEnumerator RegenGold(int amount, Vector3 pos, int count)
    {
        // Amount is for one heap, and each heap is split into the same coins.
        for (; count > 0; count--)
            foreach (int type in Coins(amount))
            {
                yield return null;
                DropItem(type, pos);
            }
    }

    private IEnumerator RegenStone(int type, int amount, Vector3 pos)
    {
        for (; amount > 0; amount--)
        {
            yield return null;
            DropItem(FirstStone + type, pos);
        }
    }

    private void DropItem(int type, Vector3 pos)
    {
        var item = itemGoldList.Find(i => i._type == type && !i._active);
        if (item is null)
        {
            // Type 2 loads Map/gold2, type 12 item_stone3.
            var template = type < FirstStone ? "Map/gold" + type : "item_stone" + (type - FirstStone + 1);
            if (Templates.Create(template)?.GetComponent<CoinDrop>() is not { } coin) return;
            // Count is read before the Add, so it equals the index the new entry will get.
            coin.InitItem(itemGoldList.Count, type, this);
            itemGoldList.Add(item = new(type, coin));
        }
        item._active = true;
        item._coin.Object.SetActive(true);
        item._coin.Object.Position = pos + Vector3.UnitY;
        item._coin.Object.Up = pos + Vector3.UnitY * Radius;
    }

    /// <summary>A pickup of the pool. Its type never changes.</summary>
    private sealed class itemGold(int type, CoinDrop coin)
    {
        public readonly int _type = type;
        public readonly CoinDrop _coin = coin;
        /// <summary>
        /// Set by DropItem and cleared by DisableGoldItem; while true, the pickup can home in on a
        /// target and can't be reused.
        /// </summary>
        public bool _active;
    }
}
