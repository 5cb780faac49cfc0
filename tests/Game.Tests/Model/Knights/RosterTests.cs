/*
 * Checks KnightManager as the keeper of the roster: which knights load from the saved records, how
 * they are ordered, who stands in the team, who is the main knight and how the orders for defence,
 * raid and duel are kept. Most tests change the roster or write straight into the store, call
 * Reload and then ask the manager again. Knights are named by job index, and a knight's code is
 * that index added to First.
 */
using static Drumroad.Basics.Storage.Stores;

namespace Drumroad.Game.Tests.Model.Knights;

public class RosterTests : NewPlayer
{
    private const int First = 30001000;

    private static KnightManager Roster => KnightManager.Instance;

    /// <summary>
    /// The level is raised to at least 1, the grade held at 14 and the weapon at 59. Where a record
    /// is unreadable or its code unknown, the job comes from the key, here 3; a known code in the
    /// record wins over the key, as 30001004 does.
    /// </summary>
    [Theory]
    [InlineData("{ half a rec", 3, 1, 1, 0)]
    [InlineData("[]", 3, 1, 1, 0)]
    [InlineData("""{"id":5,"code":30001003,"level":12,"levelGrade":2,"weaponLevel":7}""", 3, 12, 2, 7)]
    [InlineData("""{"code":30001003,"level":-4,"weaponLevel":900,"fromLater":[1]}""", 3, 1, 1, 59)]
    [InlineData("""{"code":30001099,"level":5,"levelGrade":99}""", 3, 5, 14, 0)]
    [InlineData("""{"code":30001004,"level":5,"levelGrade":1}""", 4, 5, 1, 0)]
    public void Whatever_a_record_holds_the_player_keeps_the_knight(string record, int job, int level, int grade, int weapon)
    {
        SaveFile.SetText("knight_data_3", record);
        Reload();
        // A second reload shows that what the first one made of the record loads again with the
        // same result.
        Reload();
        Assert.Equal(3, Roster.GetCount());
        var knight = Roster.FindJob(job)!;
        Assert.Equal((First + job, level, grade, weapon), ((int)knight.GetID(), knight.level, knight.levelGrade, knight.weaponLevel));
        // Exactly one must hold: the record is still in its place unchanged, or its text was moved
        // to the damaged copy.
        Assert.NotEqual(SaveFile.GetText("knight_data_3") == record, SaveFile.GetText("knight_data_3#damaged1") == record);
    }

    [Fact]
    public void Without_any_knight_two_begin()
    {
        // The keys are copied first, because the loop writes into the store they come from.
        foreach (string key in SaveFile.Keys.Where(key => key.StartsWith("knight_data_")).ToArray()) SaveFile.SetText(key, "");
        Reload();
        Reload();
        // The roster and the team have different orders: 7 leads the roster, 1 leads the team.
        Assert.Equal([7, 1], Roster.ltKnightPlayer.Select(knight => knight.GetJobIndex()));
        Assert.Equal([First + 1, First + 7], Roster.GetGameTeamCodeList());
        Assert.Equal(1, Roster.selectPlayer!.GetJobIndex());
    }

    [Fact]
    public void A_new_knight_joins_where_the_team_has_room()
    {
        Assert.True(Roster.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, First + 4)));
        // Another object with the same code is still the same knight, and is refused.
        Assert.False(Roster.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, First + 4)));
        // Job 4 took the third and last place, so job 9 joins the roster only and reports -1.
        Assert.True(Roster.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, First + 9)));
        Reload();
        Assert.Equal(4, Roster.GetCount());
        Assert.Equal([First + 1, First + 7, First + 4], Roster.GetGameTeamCodeList());
        Assert.Equal(-1, Roster.FindJob(9)!.IsGameTeam());
    }

    [Fact]
    public void Whoever_is_dressed_best_comes_first_and_everybody_hears_of_it()
    {
        int told = 0;
        Signals.RosterChanged += Count;
        foreach (int job in (int[])[1, 7])
        {
            var knight = Roster.FindJob(job)!;
            // The sorceress gets a piece of a higher grade than the knight did, so each in turn
            // reaches the front.
            knight.myEquip.NewEquipItem(knight.GetDefHairCode(job == 1 ? 3 : 5));
            Assert.Equal(knight, Roster.FindSlot(0));
        }
        Signals.RosterChanged -= Count;
        Assert.True(told >= 2);

        void Count() => told++;
    }

    [Fact]
    public void A_knight_has_one_place_in_the_team()
    {
        // Moving her fellow to place 2 empties place 0, as the null at the front of the team
        // shows.
        Assert.True(Roster.SetGameTeamId(2, First + 1, true));
        Assert.False(Roster.SetGameTeamId(2, First + 1, true));
        Assert.False(Roster.SetGameTeamId(0, First + 5, true));
        Assert.Equal([null, 7, 1], Team());

        Roster.FindJob(7)!.SetEnterRaid(true);
        Assert.Equal([null, null, 1], Team());
        // Whoever is away keeps the place and is still counted, though the slot shows nobody.
        Assert.Equal(2, Roster.GetGameTeamCount());

        // A knight listed twice stays at the later place, job 5 is not owned and leaves a gap, and
        // the fourth entry lies beyond the three places.
        Crypto.SetPrefsString("knight_select_list", $"[{First + 1},{First + 1},{First + 5},{First + 7}]");
        Reload();
        Assert.Equal([null, 1, null], Team());

        static IEnumerable<int?> Team() => Enumerable.Range(0, 3).Select(slot => Roster.GetGameTeamPlayer(slot)?.GetJobIndex());
    }

    [Fact]
    public void A_deck_calls_nobody_back_who_is_away()
    {
        // The deck is stored while both are at home, so the gap below comes from the raid alone.
        TeamDecks.Store(1);
        Roster.FindJob(7)!.SetEnterRaid(true);
        Assert.Equal([1, null], new[] { 0, 1 }.Select(slot => TeamDecks.KnightOf(1, slot)?.GetJobIndex()));
    }

    [Fact]
    public void The_main_knight_is_remembered_and_always_one_of_the_roster()
    {
        Roster.SetMainKnight(Roster.FindJob(7)!);
        Reload();
        Assert.Equal(7, Roster.selectPlayer!.GetJobIndex());
        // Job 12 is not in the roster, so the first knight takes over.
        Crypto.SetPrefsLong("knight_active_id", First + 12);
        Reload();
        Assert.Equal(Roster.FindSlot(0), Roster.GetMainKnight());
    }

    [Fact]
    public void Arranged_orders_hold_until_somebody_joins()
    {
        GuildManager.Instance.SetPvpKnightList([1, 7]);
        Roster.SetDefenceJobIndex([7, 1]);
        Roster.SetRaidJobIndex([1, 7]);
        Reload();
        Assert.Equal(["7 1", "1 7", "1 7"], Orders());

        var strong = KnightManager.GetCreatePlayer(defPlayerType.Knight, First + 3);
        // Made strong before joining, so that the place of the newcomer tells how each order was
        // built.
        strong.ChangeWeaponLevel(30);
        Roster.CreateKnight(strong);
        // The newcomer leads the raid and stands last in defence, whose order is the exact
        // reverse.
        Assert.Equal(["1 7 3", "3 7 1", "1 7 3"], Orders());

        static string[] Orders() => [Order(Roster.GetDefencePlayer), Order(Roster.GetRaidPlayer), Order(Roster.GetPvpPlayer)];
        // Five places are asked for and the empty ones left out, so a newcomer cannot be missed.
        static string Order(Func<int, KnightPlayer?> at) =>
            string.Join(' ', Enumerable.Range(0, 5).Select(at).OfType<KnightPlayer>().Select(knight => knight.GetJobIndex()));
    }

    [Fact]
    public void Whoever_goes_through_the_roster_may_change_its_order()
    {
        // SetLevel may sort the roster in the middle of this loop. Going through a plain List
        // would throw once it changed.
        foreach (var knight in Roster.ltKnightPlayer) knight.SetLevel(knight.GetJobIndex() == 1 ? 20 : 1, false);
        Assert.Equal([1, 7], Roster.ltKnightPlayer.Select(knight => knight.GetJobIndex()));
    }

    [Fact]
    public void Knights_find_different_things_to_do()
    {
        // Job 7 is already there and is refused, which leaves twelve knights in all.
        for (int job = 2; job <= 12; job++) Roster.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, First + job));
        // Each action is set before the next is drawn, because the draw avoids what others are
        // doing. Once all twelve are busy, it falls back to WALKING.
        foreach (var knight in Roster.ltKnightPlayer) knight.SetAction(Roster.RandomActionState());
        Assert.Equal(12, Roster.ltKnightPlayer.DistinctBy(knight => knight.actionType).Count());
        Assert.Equal(eKnightActionType.WALKING, Roster.RandomActionState());
    }
}
