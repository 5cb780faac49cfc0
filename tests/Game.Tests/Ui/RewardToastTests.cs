/*
 * Drives the reward toasts and the purse counter in a stepped world and reads the outcome from
 * labels, sprites and pointer targets. A toast test fills an ItemPopupData, hands it to the
 * ItemPopupManager and then steps the world by hand, so the number of steps is the time the toast
 * gets. The manager is a singleton that holds the current toast; GetItemPopup answers null once
 * that one is gone, which the tests take as the sign of its end.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Result;

namespace Drumroad.Game.Tests.Ui;

public sealed class RewardToastTests : FreshGame
{
    [Fact]
    public void An_upgraded_piece_shows_its_step_and_its_rarity()
    {
        // The row has grade 2 but rarity 1, so a frame that was picked by grade would not pass for
        // Looks.Frame(1).
        var row = AssetManager.Instance.EquipList.GetList().First(r => r is { _grade: 2, _rarity: 1 });
        var toast = new ItemPopupData();
        toast.AddItem(defRewardType.EquipItem, row._code, "+4");
        ItemPopupManager.Instance.NewItemPopup(toast);
        for (int i = 0; i < 60; i++) World.Step();
        var slot = World.FindName("set_reward")!.Part("item");
        Assert.Equal(("+4", Looks.Frame(1)), (slot.Part<Label>("content/count").Text, slot.Part<Sprite>("frame").Name));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(5, true)]
    [InlineData(25, false)]
    public void The_strip_shows_every_reward_and_stays_between_bread_purse_and_windows(int count, bool isMailed)
    {
        var toast = new ItemPopupData();
        var items = AssetManager.Instance.ItemList.GetList().Take(count).ToList();
        foreach (var item in items) toast.AddItem(defRewardType.Item, item._code, "3", isMailed);
        ItemPopupManager.Instance.NewItemPopup(toast);
        var place = World.FindName("set_reward")!.Parent!;
        // Icons not yet seen. Each step strikes out those shown at that moment, so 25 rewards need
        // not fit side by side, as long as each icon shows up in some step. Items that share an
        // icon count once.
        var unseen = items.Select(item => RewardManager.GetIconName(defRewardType.Item, item._code)).ToHashSet();
        bool isPostTold = false;
        for (int i = 0; i < 20 * 60 && ItemPopupManager.Instance.GetItemPopup() is not null; i++)
        {
            World.Step();
            unseen.ExceptWith(place.GetComponentsBelow<Sprite>().Where(sprite => sprite.IsShown).Select(sprite => sprite.Name));
            isPostTold |= place.Part<Label>("txt_note").Text != "";
        }
        Assert.Empty(unseen);
        Assert.Equal(isMailed, isPostTold);
        var (band, middle) = (place.Part<Sprite>("band"), place.LocalPosition);
        // Positions count from the middle of the canvas with Y upwards, so half the canvas turns
        // them into distances from the left and the top edge.
        Assert.All([middle.X - band.Width / 2, middle.X + band.Width / 2], x => Assert.InRange(x + Canvas.Width / 2, 352, Canvas.Width));
        Assert.All([middle.Y - band.Height / 2, middle.Y + band.Height / 2], y => Assert.InRange(Canvas.Height / 2 - y, 75, 144));
    }

    /// <summary>
    /// A toast with autoDestroy leaves the button behind it within reach and goes by itself during
    /// the 150 steps. One without it covers the button, so PlaceOf gives null until bt_confirm is
    /// clicked.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_a_toast_that_waits_keeps_the_pointer_from_the_screen(bool closesByItself)
    {
        var behind = UiRoot.Build().Button("bt_buy", "", 0, 300).Object;
        var toast = new ItemPopupData(autoDestroy: closesByItself);
        toast.AddItem(defRewardType.Gold, 0, "150000");
        ItemPopupManager.Instance.NewItemPopup(toast);
        World.Step();
        Assert.Equal(closesByItself, Pointer.PlaceOf(behind) is not null);
        if (!closesByItself) Pointer.Click(World.FindName("place")!.Part("bt_confirm"));
        for (int i = 0; i < 150; i++) World.Step();
        Assert.Null(ItemPopupManager.Instance.GetItemPopup());
        Assert.NotNull(Pointer.PlaceOf(behind));
    }

    /// <summary>
    /// Both rows lie beyond 2^24, where a float no longer holds every whole number. Near 123
    /// million floats are 8 apart, so 123,458,339 would end as 123,458,336. The second row also
    /// counts downwards.
    /// </summary>
    [Theory]
    [InlineData(123_458_336, 123_458_339)]
    [InlineData(999_999_999, 998_699_998)]
    public void A_full_purse_counts_to_the_last_coin(long from, long to)
    {
        var label = new SceneObject("purse").Add<Label>();
        label.StartRoutine(Counting.PointAnimation(label, 0, 1, from, to));
        for (int i = 0; i < 90; i++) World.Step();
        Assert.Equal(($"{to}", 1f), (label.Text.Replace(",", ""), label.Object.LocalScale.X));
    }

    /// <summary>
    /// Only one step lies between the start of the first fade and the second toast, so both
    /// overlap. The end of that fade must remove the first toast alone; the last line shows that
    /// nothing is left to delete.
    /// </summary>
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
