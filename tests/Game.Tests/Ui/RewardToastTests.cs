using Drumroad.Engine.Scenes;
using Drumroad.Game.Model.Economy;
using Drumroad.Game.Ui.Framework;

namespace Drumroad.Game.Tests.Ui;

public class RewardToastTests
{
    [Fact]
    public void A_toast_that_fades_out_does_not_take_the_next_one_along()
    {
        var world = new World();
        var toasts = ItemPopupManager.Instance;
        ItemPopupData first = new(100), second = new(-200);
        toasts.NewItemPopup(first);
        toasts.DelItemPopup(direct: false);
        world.Step();
        toasts.NewItemPopup(second);
        for (int i = 0; i < 60; i++) world.Step();
        Assert.Same(second, toasts.GetItemPopup());
        Assert.Equal(-200, toasts.LastPosY);

        toasts.DelItemPopup(direct: false);
        for (int i = 0; i < 60; i++) world.Step();
        Assert.Null(toasts.GetItemPopup());
        Assert.False(toasts.DeleteAllItemPopup());
    }
}
