/*
 * Checks the opponents that the game makes up by itself: the team for duels in PvpManager and the
 * daily ladder of ten in ArenaManager. Duel opponents are drawn by RefreshPvpUser, saved, and must
 * come back unchanged, while arena opponents stay the same within a day and change with the date.
 * The strength of the draw is random, so it is checked against ranges.
 */
namespace Drumroad.Game.Tests.Model.People;

public sealed class RivalTests : NewPlayer
{
    private static PvpManager Pvp => PvpManager.Instance;

    [Theory]
    [InlineData(0, 3, 11, 16, 1, 14, 1, 3)]
    [InlineData(5, 8, 81, 86, 27, 44, 2, 6)]
    [InlineData(10, 12, 140, 140, 53, 59, 5, 6)]
    public void Opponents_grow_with_the_ladder(int step, int count, int level1, int level2, int weapon1, int weapon2, int grade1, int grade2)
    {
        // The draw reads the match points, so they must be set before it.
        GuildManager.Instance.SetPvpMatchPoint(step);
        Pvp.RefreshPvpUser();
        var team = Pvp.enemyKnight;
        // Distinct makes this fail as well when two opponents share a job.
        Assert.Equal(count, team.GetPvpPlayerList().Select(knight => knight.GetJobIndex()).Distinct().Count());
        Assert.All(team.m_playerList, knight =>
        {
            Assert.InRange(knight.level, level1, level2);
            Assert.InRange(knight.weaponLevel, weapon1, weapon2);
            Assert.All(knight.myEquip.Items.Take(4), item => Assert.InRange(item.GetGrade(), grade1, grade2));
            Assert.True(knight.myEquip.body.IsPossibleEquip(knight.assetData._sex, knight.GetJobIndex()));
        });
    }

    [Fact]
    public void The_same_opponents_wait_after_a_restart()
    {
        Pvp.RefreshPvpUser();
        // Copied into an array before the reload; a lazy query would read the new team and compare
        // it with itself.
        var before = Pvp.enemyKnight.m_playerList.Select(knight => (knight.id, knight.attackUI)).ToArray();
        string saved = Stores.SaveFile.GetText("pvp_enemy_data");
        Reload();
        Assert.Equal(before, Pvp.enemyKnight.m_playerList.Select(knight => (knight.id, knight.attackUI)));
        // The same text shows that loading neither drew a new team nor changed the saved one.
        Assert.Equal(saved, Stores.SaveFile.GetText("pvp_enemy_data"));
        Assert.Equal(before.OrderByDescending(knight => knight.attackUI), before);
    }

    [Fact]
    public void Who_has_no_opponents_may_search_at_once()
    {
        // Before anybody was drawn this starts no waiting time; the draw below sets 600 seconds.
        GuildManager.Instance.SetPvpRemainSecond();
        Assert.Equal(0, GuildManager.Instance.GetPvpRemainSecond());
        Pvp.RefreshPvpUser();
        Assert.Equal(600, GuildManager.Instance.GetPvpRemainSecond());
    }

    [Fact]
    public void The_arena_has_a_full_ladder_and_another_one_tomorrow()
    {
        var arena = ArenaManager.Instance;
        var steps = Enumerable.Range(1, 10).Select(arena.GetArenaPlayer).ToArray();
        Assert.All(steps, step => Assert.Equal(3, step!.GetKnightCount()));
        // Asking twice on one day gives the very same object, and steps run from 1 to 10 only.
        Assert.Same(steps[0], arena.GetArenaPlayer(1));
        Assert.Null(arena.GetArenaPlayer(0));
        Assert.Null(arena.GetArenaPlayer(11));
        Clock.Now += GameClock.Day;
        Assert.NotSame(steps[0], arena.GetArenaPlayer(1));
    }

    [Fact]
    public void No_two_rivals_of_a_ladder_share_a_name()
    {
        // A week of ladders is drawn, since a single day could have different names by luck.
        for (int day = 0; day < 7; day++, Clock.Now += GameClock.Day)
            Assert.Distinct(Enumerable.Range(1, 10).Select(step => ArenaManager.Instance.GetArenaPlayer(step)!.nickName));
    }

    [Fact]
    public void Blows_between_players_gain_weight_while_the_duel_lasts()
    {
        Pvp.SetPvpDamageRate(5000);
        for (int i = 0; i < 8; i++) Pvp.ChangePvpDamageRate(0.1f);
        // Eight steps of 0.1 add 0.8, so the rate set with 5000 began at 0.05. The comparison is
        // rounded because repeated float sums are not exact.
        Assert.Equal(0.85f, Pvp.GetPvpDamageRate(), 4);
        Pvp.SetPvpDamageRate(-100);
        Assert.Equal(1, Pvp.GetPvpDamageRate());
    }
}
