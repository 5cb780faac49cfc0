/*
 * Lets Storm rage on a fresh Playground and fails as soon as one fault was reported.
 */
using Drumroad.Trial;

namespace Drumroad.Game.Tests.Trial;

public sealed class StormTests
{
    [Fact]
    public void Battles_survive_what_happens_at_once()
    {
        using var game = new Playground(1);
        List<string> faults = [];
        new Storm(game, 4, faults.Add).Rage(8);
        Assert.Empty(faults);
    }
}
