/*
 * Pins the results of the BALANCE formulas to known numbers, so that a changed formula shows as a
 * failed row. The theory gets pairs of an expected and a computed value from Results. The fact
 * needs no numbers of its own, since it holds two of the formulas against each other.
 */
namespace Drumroad.Game.Tests.Tables;

public class BalanceTests
{
    /// <summary>
    /// The formulas run while this table is built, so one that throws fails the whole set and not
    /// just its row. Several pairs sit on both sides of a step: 213 gives 1 and 214 gives 2.
    /// </summary>
    public static TheoryData<double, double> Results => new()
    {
        { 1200, BALANCE.CostLevelUp(0) },
        { 5900, BALANCE.CostLevelUp(10) },
        { 153100, BALANCE.CostLevelUp(99) },
        { 1300000, BALANCE.CostLevelUp(100) },
        { 1949900, BALANCE.CostLevelUp(150) },
        { 41, BALANCE.BossPlusHp(0, 1) },
        { 95, BALANCE.BossPlusHp(20, 3) },
        { 109, BALANCE.BossPlusHp(40, 2) },
        { 131, BALANCE.BossPlusHp(60, 3) },
        { 1, BALANCE.DispachLevel(213) },
        { 2, BALANCE.DispachLevel(214) },
        { 1, BALANCE.CostDispatchComplete(1, 0) },
        { 9, BALANCE.CostDispatchComplete(2, 37_800_000) },
        { 6, BALANCE.CooltimeEvade(-1) },
        { 0.7f, BALANCE.CooltimeEvade(6) },
        { 0.1f, BALANCE.CooltimeEvade(8) },
        { 0, BALANCE.CostMedicine(0) },
        { 1024, BALANCE.CostMedicine(12) },
        { 2, BALANCE.CostUpgradeEquip(1, 1) },
        { 300, BALANCE.CostUpgradeEquip(6, 1) },
        { 9, BALANCE.GetPvpHeartMaxToVipLevel(2) },
        { 20, BALANCE.GetPvpHeartMaxToVipLevel(15) },
        { 9, BALANCE.GetPvpHeartMaxToVipLevel(16) },
        { 4 / 3f, BALANCE.GetProertyRarityUpgrade(1, 0) },
        { BALANCE.GetProertyRarityUpgrade(5, 0), BALANCE.GetProertyRarityUpgrade(6, 0) },
        { 10010005, BALANCE.GetRarityStoneCode_SlotType(15) },
        { 0, BALANCE.GetRarityStoneCode_SlotType(16) },
        { 0, BALANCE.GetRarityUpgradeGold(7) },
    };

    [Theory]
    [MemberData(nameof(Results), DisableDiscoveryEnumeration = true)]
    public void Formulas_keep_their_results(double expected, double result) => Assert.Equal(expected, result, 1e-6);

    [Fact]
    public void Quest_slots_open_at_the_vip_level_that_they_name()
    {
        // The two methods must mirror each other: the slots from 1 to 10 that ask for at most this
        // VIP level are counted, and that count is the maximum for the level.
        for (int vip = 0; vip <= 15; vip++)
            Assert.Equal(Enumerable.Range(1, 10).Count(slot => BALANCE.GetVipLevelToQuestCount(slot) <= vip), BALANCE.GetQuestMaxCount(vip));
    }
}
