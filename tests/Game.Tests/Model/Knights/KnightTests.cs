/*
 * Checks one knight at a time: the figures worked out from level, weapon, equipment and looks, the
 * limits of growth, the items an advance needs, and the energy and effects that follow the clock.
 * The stats test builds a knight outside the roster, while the others take one from KnightManager
 * so that Reload can save and restore it. After a Reload the knight is looked up again before
 * anything is read.
 */
namespace Drumroad.Game.Tests.Model.Knights;

public class KnightTests : NewPlayer
{
    private const int Knight = 30001001, Sorceress = 30001007;

    [Theory]
    [InlineData(1, 0, new int[0], 0, 1100, 14, 8, 26)]
    [InlineData(10, 9, new int[0], 0, 1190, 100, 8, 188)]
    [InlineData(10, 9, new[] { 20013006 }, 0, 1190, 128, 8, 242)]
    // Head and body of one outfit add the outfit's bonus, and a hidden look still counts.
    [InlineData(10, 9, new[] { 22006013, 20007013 }, 0, 1190, 268, 128, 503)]
    [InlineData(10, 9, new[] { 22006013, 20007013 }, -24011057, 1190, 292, 128, 548)]
    public void Stats_follow_level_weapon_equipment_and_looks(
        int level, int weapon, int[] pieces, int look, int maxHp, int attack, int defence, int shownAttack)
    {
        var knight = new KnightPlayer(defPlayerType.Enemy, 5, Knight, level: level);
        foreach (int piece in pieces) Assert.True(knight.myEquip.NewEquipItem(piece));
        knight.SetEquipCode1(look);
        // Nine levels add 90 to health, from 1100 to 1190, and the weapon adds none. Defence stays
        // at 8 until a whole outfit is worn.
        knight.ChangeWeaponLevel(weapon);
        knight.UpdateStatus();
        Assert.Equal((maxHp, attack, defence, shownAttack), (knight.maxHp, knight.attack, knight.defence, knight.attackUI));
    }

    /// <summary>
    /// From weapon level 59 to 60 only the second skill rises, from 6 to 7. Index 3 expects 0 in
    /// each row.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1, 0)]
    [InlineData(13, 2, 2, 2)]
    [InlineData(59, 6, 6, 6)]
    [InlineData(60, 6, 7, 6)]
    public void Skills_rise_with_the_weapon(int weapon, int first, int second, int third) =>
        Assert.Equal([first, second, third, 0], Enumerable.Range(0, 4).Select(skill => KnightPlayer.GetSkillLevel(skill, weapon)));

    [Fact]
    public void A_knight_grows_to_the_limit_of_its_grade_and_stays_grown()
    {
        var knight = KnightManager.Instance.Find(Sorceress)!;
        // SetLevelUp returns false at the limit, which ends the loop; the first grade stops at
        // level 10.
        while (knight.SetLevelUp()) { }
        Assert.Equal(10, knight.level);
        Assert.True(knight.SetLevelGrade(2));
        Assert.True(knight.SetLevelUp());
        Assert.False(knight.SetLevelGrade(15));
        // 70 is accepted but held at 59, the value found after the reload, so AddWeaponLevel has
        // nowhere to go.
        Assert.True(knight.ChangeWeaponLevel(70));
        Assert.False(knight.AddWeaponLevel());
        knight.SetMissionReward(true);

        Reload();
        knight = KnightManager.Instance.Find(Sorceress)!;
        Assert.Equal((11, 2, 59, true), (knight.level, knight.levelGrade, knight.weaponLevel, knight.missionReward));
        // Her growth also carries her to the front of the roster.
        Assert.Equal(knight, KnightManager.Instance.FindSlot(0));
    }

    /// <summary>
    /// Four of 10004101 are too few and five are enough, while a single 10004201 does the same.
    /// </summary>
    [Theory]
    [InlineData(10004101, 4, false)]
    [InlineData(10004101, 5, true)]
    [InlineData(10004201, 1, true)]
    // Medicine for another kind of knight.
    [InlineData(10004204, 9, false)]
    public void Small_and_large_medicine_raise_the_grade(int item, int count, bool isEnough)
    {
        GuildItemManager.Instance.NewItem(item, count);
        Assert.Equal(isEnough, KnightManager.Instance.Find(Knight)!.CheckLevelGradeUp());
    }

    [Fact]
    public void A_weapon_needs_every_material()
    {
        var knight = KnightManager.Instance.Find(Knight)!;
        var step = knight.FindWeaponAsset()!;
        foreach (int item in new[] { step._needItemCode1, step._needItemCode2, step._needItemCode3, step._needItemCode4 })
        {
            // Asked before each material is handed over, so having none, one, two or three kinds
            // must all fail.
            Assert.False(knight.CheckWeaponUpgrade());
            GuildItemManager.Instance.NewItem(item, 5);
        }
        Assert.True(knight.CheckWeaponUpgrade());
        knight.ChangeWeaponLevel(59);
        // At 59 there is no further step, whatever materials are in store.
        Assert.False(knight.CheckWeaponUpgrade());
    }

    [Fact]
    public void Energy_is_spent_and_returns_while_the_game_is_closed()
    {
        var knight = KnightManager.Instance.Find(Knight)!;
        Assert.True(knight.ChangeActionEnergy(-60));
        // The refused 41 must take nothing: less than that is left after the first 60, and the
        // time away brings it to 42.
        Assert.False(knight.ChangeActionEnergy(-41));
        Clock.Now += 150_000;
        Reload();
        Assert.Equal(42, KnightManager.Instance.Find(Knight)!.GetActionEnergy());
    }

    [Fact]
    public void Effects_run_until_their_time_even_over_a_restart()
    {
        var knight = KnightManager.Instance.Find(Knight)!;
        // An effect that ends at this very moment counts as over and is not begun.
        Assert.False(knight.NewTimeData(eKnightTimeType.Buff, Clock.Now));
        Assert.True(knight.NewTimeData(eKnightTimeType.Buff, Clock.Now + 1000, param1: 7));
        // A second effect of the same type takes the place of the first: one timer with id 2 and
        // parameter 8 is left.
        Assert.True(knight.NewTimeData(eKnightTimeType.Buff, Clock.Now + 5000, param1: 8));
        Clock.Now += 1000;
        Reload();
        knight = KnightManager.Instance.Find(Knight)!;
        Assert.Equal((2, 8), (Assert.Single(knight.ltTimer).id, knight.ltTimer[0].param1));
        Clock.Now += 4000;
        // At 5000 the end is reached exactly, and the update removes the effect.
        knight.UpdateTimeData();
        Assert.Empty(knight.ltTimer);
    }
}
