/*
 * Keeps pools of debris, pickups and keepsakes and places them on the drum where something fell.
 * Gold and stones go through routines on the road that call DropItem once a frame, which reuses a
 * free pickup of the type or creates one. A CoinDrop reports back through DisableGoldItem when it
 * is caught or lost. Debris grows with need as well, while the number of keepsakes is fixed at the
 * start.
 */
using Drumroad.Game.Art.Loot;
using Drumroad.Game.Battle.Standing;

namespace Drumroad.Game.Battle.World;

/// <summary>What a fallen monster leaves: debris, gold, magic stones, keepsakes.</summary>
public sealed class Drops
{
    private const int MostKeepsakes = 4;

    private readonly Respawn road;
    /// <summary>Gatherings of every type, in the air or waiting. A pickup's place in the list is its number.</summary>
    private readonly List<itemGold> itemGoldList = [];
    private readonly List<MonDestroy>[] debris = [[], []];
    private readonly List<SceneObject> keepsakes = [];
    private float boostGoldValue = 1;

    public Drops(Respawn road)
    {
        this.road = road;
        // The template for hurdles goes before that for monsters. With neither, the list stays
        // empty and ShowKeepsake does nothing.
        if ((road.Mode.LeftByHurdles ?? road.Mode.LeftByMonsters) is not { } template) return;
        for (int i = 0; i < MostKeepsakes; i++) keepsakes.Add(Templates.Create(template)!);
    }

    /// <summary>Raises what the knights find by a share of the boost.</summary>
    public void SetBoostGoldValue(float value) => boostGoldValue = road.Knights.GetItemBoostFactor() * value;

    public void DisableGoldItem(int itemIndex) => itemGoldList[itemIndex]._active = false;

    /// <summary>All pickups fly to one target.</summary>
    public void AllItemAbsorb(SceneObject target)
    {
        // A coin that already flies to a living target keeps it, as Homing refuses a second one.
        foreach (var item in itemGoldList)
            if (item._active) item._coin.Homing(target);
    }

    /// <summary>Drops gold, shared out over so many heaps.</summary>
    public void GetGold(Vector3 pos, int count)
    {
        if (!road.Mode.DropsGold) return;
        int amount = 20 + 10 * road.goldDropLv;
        // Later stages make the extra 10 likelier: at stage 5 a draw of 51 is enough, and without
        // a stage no draw below 101 is. At gold level 3 the amount is then 60, not 50.
        if (Chance.Range(0, 100) + 10 * (road.Plan.Stage?._stageNum ?? 0) >= 101) amount += 10;
        boostGoldValue = Math.Clamp(boostGoldValue, 1, 1.5f);
        // The division is between whole numbers, so count must not be 0. 50 over 3 heaps gives 16
        // each, and a boost of 1.5 makes that 24.
        road.StartRoutine(RegenGold((int)(amount / count * boostGoldValue), pos, count));
        road.Knights.HitCam(0.2f);
    }

    public void DropStones(int kind, int count, Vector3 pos) => road.StartRoutine(RegenStone(kind, count, pos));

    /// <summary>The coins of an amount, the largest first; what is left below the smallest is dropped.</summary>
    public static IEnumerable<int> Coins(int amount)
    {
        // Relies on worths that are above 0 and rise with the type. Were they 5, 10 and 50, an
        // amount of 68 would give types 2, 1 and 0 and lose 3.
        for (int type = Gatherings.Worth.Count - 1; type >= 0; type--)
            for (; amount >= Gatherings.Worth[type]; amount -= Gatherings.Worth[type]) yield return type;
    }

    public void ShowKeepsake(Vector3 pos)
    {
        // When all are on show, the new one is simply left out.
        if (keepsakes.Find(k => !k.ActiveSelf) is not { } keepsake) return;
        keepsake.Position = pos;
        // The sum is the line from a point one radius below the origin to the place, so the
        // keepsake stands upright on the curve. X is left out because the drum does not curve
        // sideways.
        keepsake.Up = pos with { X = 0 } + Vector3.UnitY * Drum.Radius;
        keepsake.SetActive(true);
    }

    public void RegenDestroy(int enemyKind, Vector3 pos, Colour colour)
    {
        int size = enemyKind == EnemyKind.Large ? 1 : 0;
        var pool = debris[size];
        var remains = pool.Find(d => !d.Object.ActiveSelf);
        if (remains is null) pool.Add(remains = Templates.Create("monDestroy" + size, road.Object)!.GetComponent<MonDestroy>()!);
        remains.Object.Position = pos;
        remains.Object.Up = pos with { X = 0 } + Vector3.UnitY * Drum.Radius;
        remains.Object.Rotate(0, Chance.Range(0, 360), 0);
        remains.Colour = colour;
        remains.Object.SetActive(true);
    }

    private IEnumerator RegenGold(int amount, Vector3 pos, int count)
    {
        // The amount is for one heap and is paid out again for each. A pause before every coin
        // spreads the work over frames.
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
            DropItem(Gatherings.FirstStone + type, pos);
        }
    }

    private void DropItem(int type, Vector3 pos)
    {
        var item = itemGoldList.Find(i => i._type == type && !i._active);
        if (item is null)
        {
            var template = type < Gatherings.FirstStone ? "Map/gold" + type : "item_stone" + (type - Gatherings.FirstStone + 1);
            var coin = Templates.Create(template)!.GetComponent<CoinDrop>()!;
            // The number is read before the coin is added, so it equals its place in the list.
            // Nothing may be removed or reordered there.
            coin.InitItem(itemGoldList.Count, type, this);
            itemGoldList.Add(item = new(type, coin));
        }
        item._active = true;
        // Shown before it is placed, because CoinDrop.Enabled sets a rotation that would otherwise
        // undo the upright stance given below.
        item._coin.Object.SetActive(true);
        item._coin.Object.Position = pos + Vector3.UnitY;
        item._coin.Object.Up = pos + Vector3.UnitY * Drum.Radius;
    }

    /// <summary>A pickup of the pool. Its type never changes.</summary>
    private sealed class itemGold(int type, CoinDrop coin)
    {
        public readonly int _type = type;
        public readonly CoinDrop _coin = coin;
        public bool _active;
    }
}
