/*
 * Shows the interlude in a halted game and checks that it resists the back key and pays its first
 * caller once.
 */
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Tests.Ui;

public sealed class InterludeTests : FreshGame
{
    [Fact]
    public void Film_cannot_be_left_and_pays_once()
    {
        int paid = 0;
        Assert.True(Interlude.Show(() => paid++));
        // Refused while the first plays; its callback would add 100 and spoil the count.
        Assert.False(Interlude.Show(() => paid += 100));
        // Whoever watches from a halted battle is paid as well.
        Time.Hold(this, 0);
        for (int i = 0; i < 60 * 2; i++)
        {
            Input.Feed(default, false, back: true);
            World.Step();
        }
        Assert.Equal((true, 0), (Interlude.IsPlaying, paid));
        Run(3);
        Assert.Equal((false, 1), (Interlude.IsPlaying, paid));
    }
}
