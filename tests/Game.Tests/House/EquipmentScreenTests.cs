/*
 * Drives the equipment screens through real button presses and then reads the managers for the
 * result. Most tests give pieces to the bag, set the currency, open the bag at one piece, and
 * press buttons by name. The constructor selects the first knight and raises the guild level, and
 * the helpers rely on both: Row looks for equipment of the selected knight's job. Double presses,
 * going back and early closing are mixed in to show that a cost is paid once and that an
 * interrupted action changes nothing.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Equipment;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.House;

/// <summary>What the player does with equipment, press by press.</summary>
public sealed class EquipmentScreenTests : TownFixture
{
    /// <summary>
    /// Finished is the upgrade level given to the pieces in the merging and transcending tests.
    /// </summary>
    private const int Head = defEquipSlotType.Costume1, Finished = 9;

    private static UI_Control Screens => UI_Control.Instance;
    private static InvenManager Bags => InvenManager.Instance;
    private static KnightPlayer Knight => KnightManager.Instance.selectPlayer!;

    public EquipmentScreenTests()
    {
        Screens.ClearData();
        SceneManager.Instance.StartScene(eSceneType.House);
        Enter(1);
        KnightManager.Instance.selectPlayer = Knights[0];
        // Level 20 is enough to dissolve pieces; the dissolving test lowers it to 6 to see a
        // refusal.
        GuildManager.Instance.SetLevel(20);
    }

    [Fact]
    public void An_upgrade_costs_its_stones_once_however_often_it_is_pressed()
    {
        var hat = Give(Head, grade: 2, upgrade: 3);
        Stones(40);
        OpenBag(hat);

        Press("bt_upgrade");
        // The second click and the way back fall into the running upgrade. Neither may charge
        // again or undo it: level 3 becomes 4, and 40 stones become 25.
        Pointer.DoubleClick(Dialogs.GetPopUpYesButton()!);
        Pointer.Back();
        Run(2);
        Assert.Equal((4, 40 - 15), (hat.Data.upgrade, GuildItemManager.Instance.GetMagicStoneCount(0)));

        // The 15 stones that paid for the step from 3 to 4 do not pay for the next one, so level
        // and stones stay as they are.
        Stones(15);
        Answer("bt_upgrade");
        Assert.Equal((4, 15), (hat.Data.upgrade, GuildItemManager.Instance.GetMagicStoneCount(0)));
    }

    [Fact]
    public void A_better_hat_goes_on_and_the_old_one_back_into_the_bag()
    {
        var (old, better) = (Give(Head, 1), Give(Head, 3));
        Bags.SetKnightEquip(Knight.code, Head, old.GetID());
        int attack = Knight.attackUI;
        OpenBag(better);

        // The second click must not take the new hat off again or put the old one back.
        Pointer.DoubleClick(ButtonOf("bt_equip").Object);
        Assert.Same(better, Knight.myEquip.head);
        Assert.False(old.IsEquiped());
        Assert.True(Knight.attackUI > attack);
        Press("bt_equip_cancel");
        Assert.False(better.IsEquiped());
    }

    [Theory]
    [InlineData(true, 20, false)]
    [InlineData(false, 6, false)]
    [InlineData(false, 20, true)]
    public void Only_free_pieces_of_grown_players_dissolve(bool isLocked, int level, bool dissolves)
    {
        GuildManager.Instance.SetLevel(level);
        Stones(0);
        var hat = Give(Head, 3);
        // A param1 of 1 marks the piece as locked. Each of the first two cases has one obstacle,
        // the lock or the low level, and the third has neither.
        hat.Data.param1 = isLocked ? 1 : 0;
        OpenBag(hat);
        Answer("bt_dissolve");
        Assert.Equal(dissolves, Bags.FindItem(hat.GetID()) is null);
        // The yield is read from the piece still held here, although it has already left the bag.
        // A refused attempt leaves the stones at the zero set above.
        Assert.Equal(dissolves ? hat.GetDissolveMagicStone() : 0, GuildItemManager.Instance.GetMagicStoneCount(0));
    }

    [Fact]
    public void Only_pieces_with_a_mark_are_dissolved()
    {
        var (unmarked, marked, other) = (Give(Head, 1), Give(Head, 1), Give(Head, 1));
        OpenBag(unmarked);
        Press("bt_multi");
        // Pressed before the pages are turned, while the other two are pressed after. Only those
        // two are dissolved, so a mark does not outlast a change of page.
        PressPiece(unmarked);
        Press("page1");
        Press("page0");
        PressPiece(marked);
        PressPiece(other);
        Answer("bt_dissolve");
        Assert.Equal([unmarked], Bags.GetItemList(Head)!);
    }

    [Fact]
    public void The_bag_follows_what_is_taken_off_and_locked()
    {
        var hat = Give(Head, 1);
        Bags.SetKnightEquip(Knight.code, Head, hat.GetID());
        OpenBag(hat);
        Press("bt_unequip");
        // Locking follows taking off, and the slot must show both at once: no worn sign, but a
        // lock. The lock does not keep the piece from being worn again.
        Press("bt_lock");
        var slot = SlotOf(hat).Object;
        Assert.Equal((false, true), (slot.Part("icon_equiped").IsActive, slot.Part("icon_lock").IsActive));
        Press("bt_equip");
        Assert.True(hat.IsEquiped());
    }

    [Fact]
    public void A_hidden_look_comes_back_as_a_piece_when_another_takes_its_place()
    {
        var (first, second) = (Give(Head, 2), Give(Head, 3));
        // A negative code is a look that is kept but hidden. The piece itself is then removed from
        // the bag, so the look is the only trace of it.
        Knight.SetEquipCode1(-first.GetCode());
        Bags.RemoveInvenItem(first.GetID());
        GuildManager.Instance.ChargeMoney(defMoneyType.Cash, 100);
        int gems = GuildManager.Instance.GetCash();
        OpenBag(second);
        Answer("bt_extraction");
        // The new look has a positive code, so it is visible again, and costs 3 gems. The bag
        // holds just the earlier look, turned back into a piece; the second piece was used up.
        Assert.Equal((second.GetCode(), gems - 3), (Knight.equipCode1, GuildManager.Instance.GetCash()));
        Assert.Equal([first.GetCode()], Bags.GetItemList(Head)!.Select(item => item.GetCode()));
    }

    [Theory]
    [InlineData("bt_extraction", "bt_unequip")]
    [InlineData("bt_dissolve", "bt_auto")]
    public void A_look_in_view_does_not_turn_into_a_piece_that_is_gone(string end, string change)
    {
        var hat = Give(Head, 2);
        Knight.SetEquipCode1(hat.GetCode());
        GuildManager.Instance.ChargeMoney(defMoneyType.Cash, 100);
        OpenBag(hat);
        // Uses up the piece while the bag still has it in view. The view then moves to the look,
        // and a change of equipment refreshes it.
        Answer(end);
        Press("look0");
        Press(change);
        // The look's own button is there and the upgrade button is not, so the refresh has kept
        // the look in view.
        Assert.Equal((true, false), (World.FindName("bt_visible") is not null, World.FindName("bt_upgrade") is not null));
    }

    [Fact]
    public void Merging_replaces_a_worn_piece_on_its_wearer()
    {
        var (main, partner) = (Give(Head, 2, Finished), Give(Head, 2, Finished));
        Bags.SetKnightEquip(Knight.code, Head, main.GetID());
        GuildManager.Instance.ChargeMoney(defMoneyType.Gold, 100_000);
        int gold = GuildManager.Instance.GetGold();
        OpenBag(main);
        Press("bt_compose");
        PressPiece(partner);
        Press("bt_combine");
        // Closing the window straight after the press calls the merge off: both pieces and all the
        // gold are still there two seconds later.
        Screens.CloseUI(eGUISetID.Popup_Compose);
        Run(2);
        Assert.Equal((2, gold), (Bags.GetItemCount(Head), GuildManager.Instance.GetGold()));

        PressPiece(main);
        Press("bt_compose");
        PressPiece(partner);
        Press("bt_combine");
        Run(2);
        var made = Assert.Single(Bags.GetItemList(Head)!);
        // Two pieces of grade 2 become one of grade 3 at the price for grade 2. The gold was read
        // before the first attempt, so this also shows that the attempt cost nothing.
        Assert.Equal((3, gold - BALANCE.CostCompose(2)), (made.GetGrade(), GuildManager.Instance.GetGold()));
        Assert.Same(made, Knight.myEquip.head);
    }

    [Fact]
    public void Transcending_keeps_the_piece_and_its_rarity()
    {
        var pieces = Enumerable.Range(0, 3).Select(_ => Give(Head, 5, Finished, rarity: 3)).ToArray();
        GuildManager.Instance.ChargeMoney(defMoneyType.Cash, 100);
        OpenBag(pieces[0]);
        Press("bt_compose");
        PressPiece(pieces[1]);
        // Transcending takes two partners. With one chosen the press does nothing and the three
        // pieces remain.
        Press("set_2");
        Run(2);
        Assert.Equal(3, Bags.GetItemCount(Head));

        Dialogs.ClosePopup();
        // The partner from the refused attempt is chosen again along with the third piece, since
        // the selection starts anew.
        PressPiece(pieces[1]);
        PressPiece(pieces[2]);
        Press("set_2");
        Run(2);
        var made = Assert.Single(Bags.GetItemList(Head)!);
        Assert.Equal((6, 3, pieces[0].assetEquip._uniqueID), (made.GetGrade(), made.GetRarity(), made.assetEquip._uniqueID));
    }

    [Fact]
    public void Polishing_a_simple_piece_always_works_and_is_a_discovery()
    {
        var hat = Give(Head, 1, rarity: 1);
        // One stone and 10,000 gold: the gold would cover the price of 3,000 several times, so a
        // second press that charged again would show in the sum.
        GuildItemManager.Instance.SetItemCount(BALANCE.GetRarityStoneCode(0), 1);
        GuildManager.Instance.ChargeMoney(defMoneyType.Gold, 10_000);
        int gold = GuildManager.Instance.GetGold();
        OpenBag(hat);
        Press("bt_polishing");
        Press("bt_combine");
        Press("bt_combine");
        Run(3);
        int stones = GuildItemManager.Instance.GetItemCodeCount(BALANCE.GetRarityStoneCode(0));
        Assert.Equal((2, gold - 3000, 0), (hat.GetRarity(), GuildManager.Instance.GetGold(), stones));
        Assert.Contains(hat.GetCode(), HistoryManager.Instance.GetData());
    }

    [Fact]
    public void The_big_bag_opens_again_after_a_way_from_polishing_to_the_gold_shop()
    {
        var hat = Give(Head, 1, rarity: 1);
        GuildItemManager.Instance.SetItemCount(BALANCE.GetRarityStoneCode(0), 1);
        // Charging the negative of what is there brings the gold to zero, so the polishing cannot
        // be paid and the box offers the way to the shop.
        GuildManager.Instance.ChargeMoney(defMoneyType.Gold, -GuildManager.Instance.GetGold());
        var bag = Screens.StartUI(eGUISetID.InvenGuildItem)!;
        Pointer.Click(bag.Part("window/tabs/tab1"));
        PressPiece();
        Press("bt_polishing");
        Press("bt_combine");
        Pointer.Click(Dialogs.GetPopUpYesButton()!);
        Assert.True(Screens.IsOpenUI(eGUISetID.Shop));
        Pointer.Back();
        Screens.StartUI(eGUISetID.InvenGuildItem);
        // Searches the same screen object as before. The piece must have a slot there again after
        // the detour.
        PressPiece();

        void PressPiece() => Click(bag.GetComponentsBelow<GearSlot>().First(slot => slot.Id == hat.GetID()).Button);
    }

    [Fact]
    public void A_full_bag_shows_no_free_place()
    {
        for (int i = 0; i < InvenManager.ItemsPerPage; i++) Give(Head, 1);
        var bag = Screens.StartUI(eGUISetID.InvenGuildItem)!;
        Pointer.Click(bag.Part("window/tabs/tab1"));
        // Slots in use are the active ones. With a page exactly filled there is no extra active
        // slot for an empty place.
        Assert.Equal(InvenManager.ItemsPerPage, bag.GetComponentsBelow<GearSlot>().Count(slot => slot.Object.IsActive));
    }

    [Fact]
    public void A_new_page_opens_for_gems()
    {
        // Charges the difference, so exactly 80 gems are there whatever the player began with.
        GuildManager.Instance.ChargeMoney(defMoneyType.Cash, 80 - GuildManager.Instance.GetCash());
        OpenBag(Give(Head, 1));
        Press("page2");
        // A page costs 40 gems. The double click buys one page and not two: 80 gems become 40 and
        // the bag has two pages.
        Pointer.DoubleClick(ButtonOf("bt_buy").Object);
        Assert.Equal((2, 40), (Bags.GetMaxItemPage(Head), GuildManager.Instance.GetCash()));
        Press("bt_buy");
        Press("page3");
        Press("bt_buy");
        Assert.Equal((3, 0), (Bags.GetMaxItemPage(Head), GuildManager.Instance.GetCash()));
    }

    [Fact]
    public void A_whole_stack_is_sold_at_its_price_and_nothing_beneath_is_pressed()
    {
        var row = AssetManager.Instance.ItemList.GetList().First(item => item._sellGold > 0);
        // Every item gets a stack of 7, so other filled slots lie around and beneath the box when
        // its button is pressed twice.
        foreach (var item in AssetManager.Instance.ItemList.GetList()) GuildItemManager.Instance.SetItemCount(item._code, 7);
        int gold = GuildManager.Instance.GetGold();
        Screens.StartUI(eGUISetID.InvenGuildItem);
        Click(World.FindComponent<InvenGuildItem>()!.Object.GetComponentsBelow<GearSlot>().First(slot => slot.Id == row._code).Button);
        Press("bt_sell");
        Pointer.DoubleClick(Dialogs.GetPopUpYesButton()!);
        // The second click of the pair would open the details of an item if it reached a slot
        // under the closed box.
        Assert.False(Screens.IsOpenUI(eGUISetID.Popup_Detail));
        Assert.Equal((0, gold + 7 * row._sellGold), (GuildItemManager.Instance.GetItemCodeCount(row._code), GuildManager.Instance.GetGold()));
    }

    [Fact]
    public void The_album_knows_a_piece_by_its_rarer_forms_and_pays_for_ten()
    {
        int code = Row(Head, 1, rarity: 3)._code;
        // Ten different rows: the grade runs from 1 to 5 and the rarity is 1 for the first five
        // and 2 for the rest. For example, i = 7 gives grade 3 and rarity 2.
        for (int i = 0; i < 10; i++) RewardManager.Instance.Create(defRewardType.EquipItem, Row(Head, 1 + i % 5, 1 + i / 5)._code, 1, defRewardPacket.None);
        HistoryManager.Instance.AddID(code);
        var album = Screens.StartUI(eGUISetID.Book)!.GetComponent<UI_Book>()!;
        // Codes a million apart are neighbouring rarities of one piece. Knowing the middle one
        // covers the lower form but not the higher.
        Assert.Equal([true, true, false], new[] { code - 1_000_000, code, code + 1_000_000 }.Select(album.CheckContain));

        int gems = GuildManager.Instance.GetCash();
        var reward = album.Object.Part<Button>("window/set_reward/normal/bt_reward");
        Click(reward);
        // The second press finds the reward already taken, so the gain stays at 3 gems.
        Click(reward);
        Assert.Equal(gems + 3, GuildManager.Instance.GetCash());
    }

    /// <summary>
    /// Depends on the selected knight, whose job the row must match. Rows of events are left out,
    /// and a combination without a row gives null despite the mark at the end.
    /// </summary>
    private static AssetEquipData Row(int type, int grade, int rarity) =>
        AssetManager.Instance.EquipList.Find(row =>
            row._type == type && row._grade == grade && row._rarity == rarity && row._eventType == 0 && row._jobType == Knight.assetData._job)!;

    private static TaEquipItemData Give(int type, int grade, int upgrade = 0, int rarity = 2)
    {
        var item = Bags.NewItem(0, Row(type, grade, rarity)._code)!;
        Bags.SetUpgradeItem(item, upgrade);
        return item;
    }

    private static void Stones(int count) => GuildItemManager.Instance.SetItemCount(GuildItemManager.GetMagicStoneItemCode(0), count);

    /// <summary>
    /// Goes the player's way: knight screen, then the slot button for the piece's type, then the
    /// piece. The piece must be on the page that the bag opens with.
    /// </summary>
    private static void OpenBag(TaEquipItemData item)
    {
        Pointer.Click(Screens.StartUI(eGUISetID.KnightInfo)!.GetComponent<IKnightScreen>()!.GetSlotButton(InvenManager.GetSlotIndex(item.GetEquipSlotType())));
        PressPiece(item);
    }

    /// <summary>
    /// Matches by item id, since several pieces may share one code. It throws when no slot shows
    /// the piece, which fails the test.
    /// </summary>
    private static GearSlot SlotOf(TaEquipItemData item) =>
        World.FindComponent<InvenEquip>()!.Object.GetComponentsBelow<GearSlot>().First(slot => slot.Id == item.GetID());

    private static void PressPiece(TaEquipItemData item) => Click(SlotOf(item).Button);

    private static void Press(string button) => Click(ButtonOf(button));

    /// <summary>
    /// The same button name can occur on several screens, so the last active one in the order of
    /// the roots is taken. None at all throws.
    /// </summary>
    private static Button ButtonOf(string name) =>
        World.Roots.SelectMany(root => root.GetComponentsBelow<Button>()).Last(b => b.Object.Name == name && b.Object.IsActive);

    /// <summary>Presses a button and says yes to all that is asked.</summary>
    private void Answer(string button)
    {
        Press(button);
        while (Dialogs.GetPopUpYesButton() is { IsActive: true } yes) Click(yes.GetComponent<Button>()!);
        // Gives the effects that follow a yes two seconds to end before the results are read.
        Run(2);
    }

    private static void Click(Button button) => Pointer.Click(button.Object);
}
