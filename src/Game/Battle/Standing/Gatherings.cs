namespace Drumroad.Game.Battle.Standing;

/// <summary>What the knights pick up. Types from 0 are coins; from <see cref="FirstStone"/> on they are magic stones.</summary>
public sealed class Gatherings(IStageDisplay display)
{
    public const int FirstStone = 10;

    /// <summary>What the coins are worth, by type.</summary>
    public static IReadOnlyList<int> Worth { get; } = [BALANCE.GoldItemValue1, BALANCE.GoldItemValue2, BALANCE.GoldItemValue3, BALANCE.GoldItemValue4];

    public void Take(int type, KnightPlayer? finder)
    {
        var run = Referee.Run;
        int stone = type - FirstStone;
        if (stone < 0) display.SetAddCoin(run.PickUpGold(Worth[type], finder?.GetAbilityValue(eAbilityType.gold_boost) ?? 0));
        else if (run.AddPieceItem(stone, 1)) display.SetAddStone(run.GetPieceItem(stone), stone);
    }
}
