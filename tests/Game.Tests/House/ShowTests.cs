using Drumroad.Game.Art.Knights;

namespace Drumroad.Game.Tests.House;

public sealed class ShowTests : TownFixture
{
    [Fact]
    public void The_dinosaur_carries_the_main_knight_and_goes_home_when_there_is_work()
    {
        Enter();
        Camera.SetPosX_Direct(80, true);
        Run(6);
        var (dino, knight) = (Town.dino!.Object, KnightManager.Instance.GetMainKnight()!);
        var home = dino.Position;

        Town.ButtonCharacterAction(defBuildID.Npc4, false);
        Run(3);
        Assert.Equal(knight.code, KnightManager.Instance.GetRideKnightCode());
        Camera.SetPosX_Direct(60, false);
        Run(5);
        Assert.Equal(60, dino.Position.X, 1);
        Assert.Equal(60, knight.body!.Position.X, 0);

        Town.ButtonCharacterAction(defBuildID.Logging, false);
        Run(14);
        Assert.Equal(0, KnightManager.Instance.GetRideKnightCode());
        Assert.Equal(home, dino.Position);
        Assert.Equal(0, knight.body!.Position.Y);
    }

    [Fact]
    public void Knights_on_an_expedition_are_gone_until_it_ends()
    {
        Enter();
        var away = Knights[0];
        away.SetEnterRaid(true);
        Town.DispatchStart(away);
        Run(0.1f);
        Assert.Null(away.body);
        Assert.NotEqual(away, KnightManager.Instance.GetMainKnight());

        Expedition.End();
        Town.DispatchFinish([away]);
        Assert.NotNull(away.body);
    }

    [Theory]
    [InlineData(99, 10005505)]
    [InlineData(100, 10005504)]
    [InlineData(4999, 10005501)]
    [InlineData(5000, 10003101)]
    public void Litter_hides_treasure_by_chance(int roll, int code) => Assert.Equal(code, Sweeping.TreasureOf(roll));
}
