using Drumroad.Rules.Model.Economy;

namespace Drumroad.Rules.Model.Knights;

/// <summary>The levels that a beginner's team is offered before a battle: the lowest first, as far as the gold goes.</summary>
/// <param name="Turns">Who gains a level, in order.</param>
public sealed record Practice(IReadOnlyList<KnightPlayer> Turns, int Price)
{
    private const int LastLevel = 9;

    public static Practice For(IEnumerable<KnightPlayer> team)
    {
        KnightPlayer[] knights = [.. team];
        var turns = new List<KnightPlayer>();
        int price = 0;
        for (int level = 1; level <= LastLevel; level++)
            foreach (var knight in knights.Where(k => k.level <= level && level < k.GetMaxLevel()))
            {
                if (price + BALANCE.CostLevelUp(level) > GuildManager.Instance.GetGold()) return new(turns, price);
                price += BALANCE.CostLevelUp(level);
                turns.Add(knight);
            }
        return new(turns, price);
    }

    /// <summary>Pays for all of it and raises everybody, whatever is shown of it.</summary>
    public bool Buy()
    {
        if (!RewardManager.Instance.Create(defRewardType.Gold, 0, -Price, defRewardPacket.LevelUp)) return false;
        foreach (var knight in Turns) knight.SetLevelUp();
        return true;
    }
}
