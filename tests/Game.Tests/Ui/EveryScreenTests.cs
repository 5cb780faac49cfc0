/*
 * Opens the screens of ScreenTable one after another and leaves each twice, once by its close
 * button and once by the back key. Level 40 and a selected hat are set up first, so that screens
 * about an item have one to show.
 */
using Drumroad.Game.Tests.Services;
using Drumroad.Game.Ui.Framework.Screens;
using static Drumroad.Game.Ui.Framework.Screens.eGUISetID;

namespace Drumroad.Game.Tests.Ui;

public sealed class EveryScreenTests : ServiceFixture
{
    [Fact]
    public void Each_opens_and_closes_with_the_pointer_and_with_the_back_key()
    {
        GuildManager.Instance.GetData().SetLevel(40);
        Arrive();
        var hat = AssetManager.Instance.EquipList.Find(row => row is { _type: defEquipSlotType.Costume1, _rarity: 1, _eventType: 0 })!;
        InvenManager.Instance.SetSelectItem(InvenManager.Instance.NewItem(0, hat._code));
        foreach (var id in ScreenTable.All.Select(entry => entry.Id))
        {
            Open(id);
            // Screens without bt_close are left by bt_no or, failing that, bt_cancel.
            Pointer.Click(Front.FindDeep("bt_close") ?? Front.FindDeep("bt_no") ?? Front.FindDeep("bt_cancel")!);
            Assert.False(Screens.IsOpenUI(id), $"{id} stays open after a click on its way out.");
            Open(id);
            Pointer.Back();
            Assert.False(Screens.IsOpenUI(id), $"{id} stays open after the back key.");
            // Owners opened along the way may still stand and would reach into the next round.
            Screens.CloseAllUI();
        }
    }

    private void Open(eGUISetID id)
    {
        // Climbs to the outermost owner first; the recursion ends at a screen whose owner is None.
        if (ScreenTable.Find(id)!.Owner is not None and var owner) Open(owner);
        Screens.StartUI(id);
        Run(.3f);
        Assert.True(Screens.IsOpenUI(id), $"{id} does not open.");
    }
}
