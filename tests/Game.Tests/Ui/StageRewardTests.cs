/*
 * Feeds four made-up reward rows to UI_StageReward.Read and compares the amounts and chances it
 * would show.
 */
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.Tests.Ui;

public class StageRewardTests
{
    [Fact]
    public void Chances_are_shared_among_what_can_be_drawn()
    {
        AssetGameReward[] rows =
        [
            new(1, 7, 1, 1, 2500, defRewardType.Gold, 100, []), new(2, 7, 2, 1, 100, defRewardType.Gold, 300, []),
            new(3, 7, 3, 2, 1000, defRewardType.Item, 2, [11, 12, 13, 14, 15, 0]), new(4, 7, 4, 3, 500, defRewardType.Cash, 5, []),
        ];
        var shown = UI_StageReward.Read(rows);
        // The two gold rows merge into one line: 2500 + 100 gives 26, with the amount 300. The
        // item row gives five equal lines, one for each code that is not 0.
        Assert.Equal(["× 5 2.5", "× 2 1", "× 2 1", "× 2 1", "× 2 1", "× 2 1", "× 300 26"],
            shown.Select(r => $"{r._value} {r._probability}"));
    }
}
