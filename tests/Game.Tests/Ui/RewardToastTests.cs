using Drumroad.Game.Model.Economy;
using Drumroad.Game.Ui.Framework;

namespace Drumroad.Game.Tests.Ui;

public sealed class RewardToastTests : FreshGame
{
    [Fact]
    public void A_toast_that_fades_out_does_not_take_the_next_one_along()
    {
        var toasts = ItemPopupManager.Instance;
        ItemPopupData first = new(100), second = new(-200);
        toasts.NewItemPopup(first);
        toasts.DelItemPopup(direct: false);
        World.Step();
        toasts.NewItemPopup(second);
        for (int i = 0; i < 60; i++) World.Step();
        Assert.Same(second, toasts.GetItemPopup());
        Assert.Equal(-200, toasts.LastPosY);

        toasts.DelItemPopup(direct: false);
        for (int i = 0; i < 60; i++) World.Step();
        Assert.Null(toasts.GetItemPopup());
        Assert.False(toasts.DeleteAllItemPopup());
    }
}
