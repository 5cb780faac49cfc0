/*
 * Follows a tap on a building from the choice of the knight to the finished work. Each test opens
 * the town, sets energies, points or levels, calls ButtonCharacterAction and lets time pass with
 * Run before it looks at the outcome. The outcome shows in the knight's energy and hand, the
 * points of the building, the bag, and the cinema state, which is on while a knight is at work and
 * off when the tap was refused.
 */
using Drumroad.Game.Art.Knights;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.House;

public sealed class WorkTests : TownFixture
{
    /// <summary>
    /// Time given to Run that has to cover both the way to the spot and the work itself, since the
    /// cinema must be over afterwards.
    /// </summary>
    private const float WalkAndWork = 14;

    /// <summary>Energies of the selected knight and of the two others; who works, and what is left of its energy.</summary>
    [Theory]
    [InlineData(defBuildID.Mining, 100, 100, 100, 0, 30)]
    [InlineData(defBuildID.Mining, 69, 20, 75, 2, 5)]       // the selected one is too tired, so is the next
    [InlineData(defBuildID.Seating, 69, 100, 100, 0, 29)]
    [InlineData(defBuildID.Sleeping, 30, 100, 100, 0, 100)]
    public void A_tap_sends_a_knight_that_can_do_the_work(int building, int selected, int second, int third, int worker, int left)
    {
        Enter();
        var knights = Knights.ToArray();
        Town.SelectMainKnight(knights[0], false);
        // Nobody waits at the spot with a tool in hand.
        foreach (var knight in knights) MindOf(knight).SetAutoAction(false);
        // Mining takes 70 energy and seating 40. With 69, 20 and 75 only the third knight can
        // mine, and 5 is left; with 69 the selected one can still take a seat and keeps 29.
        int[] energies = [selected, second, third];
        for (int i = 0; i < 3; i++) knights[i].SetActionEnergy(energies[i]);
        var place = BuildManager.Instance.FindID(building)!;
        // Read before the tap, because the work lowers it.
        int points = place.GetPoint();

        Town.ButtonCharacterAction(building, false);
        Assert.True(Town.IsCinemaOn());
        Run(WalkAndWork);

        Assert.Equal(left, knights[worker].GetActionEnergy());
        // Sleep is paid in points for the energy it restores: from 30 to 100 takes 70 points.
        // Other work takes one point.
        Assert.Equal(building == defBuildID.Sleeping ? points - 70 : points - 1, place.GetPoint());
        Assert.False(Town.IsCinemaOn());
        Assert.False(Town.disableControl);
    }

    [Fact]
    public void Who_is_called_from_other_work_brings_no_tool_along()
    {
        Enter(1);
        LeaveAlone();
        var knight = Knights[0];
        // The others may be at it.
        foreach (var other in Knights) other.SetAction(eKnightActionType.NONE);
        while (knight.actionType != eKnightActionType.LOGGING) MindOf(knight).JudgeRandomAction();
        Run(30);
        Assert.Equal(["tool_axe"], Held());
        // The tap turns to the selected knight first, so this one must be selected.
        KnightManager.Instance.selectPlayer = knight;
        Town.ButtonCharacterAction(defBuildID.Mining, false);
        Run(1);
        // Comparing the whole list shows that the axe is gone, not just that the pickaxe has come.
        Assert.Equal(["tool_pickaxe"], Held());

        // Looks into the hand anew at each call, so the same helper serves before and after the
        // tap.
        IEnumerable<string> Held() => CharacterManager.GetTransformHandR(knight.body!)!.Children.Select(tool => tool.Name);
    }

    [Fact]
    public void The_goods_of_the_work_are_in_the_bag()
    {
        Enter();
        Town.SelectMainKnight(Knights[0], false);
        int before = GuildItemManager.Instance.GetInvenItemCount();
        Town.ButtonCharacterAction(defBuildID.Mining, false);
        Run(WalkAndWork);
        // Only growth is checked, which leaves the kind and amount of the goods open.
        Assert.True(GuildItemManager.Instance.GetInvenItemCount() > before);
    }

    /// <summary>
    /// Each case breaks one condition and keeps the other two: level 0, no points, or energy 10
    /// where mining needs 70.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 100)]     // not built yet
    [InlineData(1, 0, 100)]     // all done for today
    [InlineData(1, 3, 10)]      // everybody is tired
    public void A_tap_that_starts_no_work_says_why(int level, int points, int energy)
    {
        Enter();
        var mine = BuildManager.Instance.FindID(defBuildID.Mining)!;
        mine.m_Data.m_level = level;
        BuildManager.Instance.SetBuildPoint(mine, points);
        foreach (var knight in Knights)
        {
            MindOf(knight).SetAutoAction(false);
            knight.SetActionEnergy(energy);
        }
        Town.ButtonCharacterAction(defBuildID.Mining, false);
        Run(0.2f);
        Assert.False(Town.IsCinemaOn());
        // Either a popup or an opened window counts as the answer to the player.
        Assert.True(Dialogs.IsPopupOn() || UI_Control.Instance.GetOpenUICount() > 0);
        // A refused tap must not cost energy.
        Assert.Equal(energy, Knights[0].GetActionEnergy());
    }
}
