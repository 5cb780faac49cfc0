using Drumroad.Game.Model.Economy;
using Drumroad.Game.Model.Equipment;
using Drumroad.Game.Tables;
using Drumroad.Game.Tests.Services;
using Drumroad.Game.Ui.Framework.Screens;
using static Drumroad.Game.Ui.Framework.Screens.eGUISetID;

namespace Drumroad.Game.Tests.Ui;

public sealed class EveryScreenTests : ServiceFixture
{
    public static TheoryData<eGUISetID> Table => [.. ScreenTable.All.Select(entry => entry.Id)];

    [Theory]
    [MemberData(nameof(Table))]
    public void It_opens_and_closes_with_the_pointer_and_with_the_back_key(eGUISetID id)
    {
        GuildManager.Instance.GetData().SetLevel(40);
        Arrive();
        var hat = AssetManager.Instance.EquipList.Find(row => row is { _type: defEquipSlotType.Costume1, _rarity: 1, _eventType: 0 })!;
        InvenManager.Instance.SetSelectItem(InvenManager.Instance.NewItem(0, hat._code));
        Open(id);
        Pointer.Click(Front.FindDeep("bt_close") ?? Front.FindDeep("bt_no") ?? Front.FindDeep("bt_cancel")!);
        Assert.False(Screens.IsOpenUI(id));
        Open(id);
        Pointer.Back();
        Assert.False(Screens.IsOpenUI(id));
    }

    private void Open(eGUISetID id)
    {
        if (ScreenTable.Find(id)!.Owner is not None and var owner) Open(owner);
        Screens.StartUI(id);
        Run(.3f);
        Assert.True(Screens.IsOpenUI(id));
    }
}
