using Drumroad.Trial;

namespace Drumroad.Game.Tests.Trial;

public sealed class WandererTests
{
    /// <summary>Whatever somebody presses in the first minutes, or with every door open, the game goes on.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Random_play_finds_no_fault(bool isVeteran)
    {
        using var game = new Playground(1);
        List<string> faults = [];
        new Wanderer(game, 1, isVeteran, faults.Add).Play(120);
        Assert.Empty(faults);
    }
}
