/*
 * Checks the equipment rules through InvenManager and the knights who wear the pieces: what a
 * piece adds, who may put it on, how many a bag holds, how a list is ordered and what a reload
 * brings back. New puts a piece into the bag and hands back the item made for it, and Roster finds
 * a knight by code. After a Reload the tests ask for knights and items again and compare ids and
 * figures, not the objects held before it.
 */
using static Drumroad.Basics.Storage.Stores;
using static Drumroad.Rules.Tables.defEquipSlotType;

namespace Drumroad.Game.Tests.Model.Equipment;

public class EquipmentTests : NewPlayer
{
    /// <summary>
    /// A new player owns these two knights from the start, so both can be looked up without hiring
    /// anybody.
    /// </summary>
    private const int Knight = 30001001, Sorceress = 30001007;
    /// <summary>
    /// One piece for each slot type: Costume1, Costume2, Costume3, Pet and Wing, in this order.
    /// </summary>
    private const int KnightHead = 22006013, KnightBody = 20007013, Shades = 20013006, Dragon = 20014900, Butterfly = 20015046;

    private static InvenManager Bag => InvenManager.Instance;

    [Theory]
    [InlineData(20013006, 0, 36)]
    [InlineData(20013006, 5, 51)]
    [InlineData(24006015, 9, 324)]
    // The highest grade counts ten upgrades more.
    [InlineData(20020051, 0, 113)]
    [InlineData(20020051, 5, 138)]
    [InlineData(20014900, 5, 0)]
    public void Rarity_and_upgrades_raise_what_a_piece_gives(int code, int upgrade, float attack)
    {
        // The item is built by hand and enters no bag. By the rows, five upgrades add 15 to
        // 20013006, 3 each, and 25 to 20020051, 5 each, while 20014900 gives no attack however far
        // it is upgraded.
        var item = new TaEquipItemData(new BaseEquipItem { id = 1, code = code, upgrade = upgrade });
        Assert.Equal(attack, item.GetAbilityValue(eAbilityType.attack_boost), 3);
    }

    [Fact]
    public void What_a_knight_wears_survives_a_restart()
    {
        var head = New(KnightHead);
        var better = New(24006015);
        Assert.True(Bag.SetKnightEquip(Knight, Costume1, head.GetID()));
        Assert.False(Bag.SetKnightEquip(Sorceress, Costume1, head.GetID()));
        // One slot holds one piece, so putting on the better head must also free the first one,
        // with no cancel in between.
        Assert.True(Bag.SetKnightEquip(Knight, Costume1, better.GetID()));
        Assert.False(head.IsEquiped());
        Bag.SetUpgradeItem(better, 4);
        Assert.True(Bag.Lock(better.GetID()));
        // Read after the upgrade, so the comparison below fails if the four upgrades are lost on
        // the way to the file.
        int attack = Roster(Knight).attackUI;

        Reload();
        var worn = Roster(Knight).myEquip.head;
        // The lock comes back as 1 in GetParam1.
        Assert.Equal((better.GetID(), 4, 1, attack), (worn.GetID(), worn.GetUpgrade(), worn.GetParam1(), Roster(Knight).attackUI));
        // The better head was obtained second yet stands first, so the list does not keep the
        // order of getting.
        Assert.Equal([better.GetID(), head.GetID()], Bag.GetItemList(Costume1)!.Select(item => item.GetID()));

        Assert.True(Bag.KnightEqiupCancel(Knight, Costume1));
        // Nothing is left to take off, which the second call reports as false.
        Assert.False(Bag.KnightEqiupCancel(Knight, Costume1));
        Reload();
        // The bare head shows hair 20006010 after a reload, so taking off is saved just as putting
        // on is.
        Assert.Equal(20006010, Roster(Knight).GetHairCode());
    }

    [Theory]
    [InlineData(Knight, 20020069, "errorMsg_009")]
    [InlineData(Knight, 20006021, "Nice try! Every job has its own gear.\nOnly for: Berserker")]
    [InlineData(Sorceress, 20020069, null)]
    public void Sex_and_job_must_fit(int knight, int code, string? refusal)
    {
        string? told = null;
        // A refusal arrives either as a message key or as a finished sentence, depending on the
        // rule that was broken. One listener on both signals catches whichever comes.
        Action<string> listen = key => told = key;
        Signals.Refused += listen;
        Signals.RefusedInWords += listen;
        bool isWorn = Bag.SetKnightEquip(knight, Costume1, New(code).GetID());
        // The signals are static and outlive the test, so the listener goes before the assertion
        // can throw.
        Signals.Refused -= listen;
        Signals.RefusedInWords -= listen;
        // A null refusal means two things at once: the piece is worn, and no signal was heard.
        Assert.Equal((refusal is null, refusal), (isWorn, told));
    }

    [Fact]
    public void A_bag_takes_as_much_as_its_open_pages()
    {
        // One open page holds 16 pieces of a slot type.
        for (int i = 0; i < 16; i++) Assert.True(Bag.NewInvenItem(0, Shades));
        Assert.False(Bag.NewInvenItem(0, Shades));
        // Dressing a knight in a new piece needs room in the bag as well.
        Assert.False(Roster(Knight).myEquip.NewEquipItem(Shades));
        // The limit counts each slot type by itself: a wing still fits while Costume3 is full.
        Assert.True(Bag.NewInvenItem(0, Butterfly));

        // Seven extensions open pages 2 to 8, so Costume3 ends at 8 × 16 = 128 while Pet stays at
        // 16.
        for (int page = 2; page <= 8; page++) Assert.True(Bag.SetExtendInven(Costume3));
        Assert.False(Bag.SetExtendInven(Costume3));
        Assert.Equal((128, 16), (Bag.GetItemMax(Costume3), Bag.GetItemMax(Pet)));
        Assert.True(Bag.NewInvenItem(0, Shades));

        // Pages that are closed again take nothing away.
        GuildManager.Instance.GetData().optionData = 0;
        // Saving the bag between the two reloads writes the list while 17 pieces lie in 16 places.
        // A cut made on loading or on saving would show in the count.
        GuildManager.Instance.SaveGameData();
        Reload();
        Bag.SaveData();
        Reload();
        Assert.Equal(17, Bag.GetItemCount(Costume3));
        Assert.True(Bag.IsMaxItem(Shades));
    }

    [Fact]
    public void Damaged_and_unknown_pieces_are_kept_aside_and_the_others_stay()
    {
        SaveFile.SetText("equipitem_wing_list", "[{\"id\":3,");
        // Two entries share an id, one has an unknown code, one is null, and one has no id and
        // names a knight the player does not own. The long ids lie above 2^53, so reading them as
        // a double would change them.
        SaveFile.SetText("equipitem_pet_list", $$"""
            [{"id":20000000000000001,"code":{{Dragon}},"knightCode":{{Knight}},"upgrade":99},{"id":20000000000000001,"code":{{Dragon}}},
             {"id":20000000000000002,"code":29999999},null,{"code":{{Dragon}},"knightCode":30001012}]
            """);
        Reload();
        // The second reload must find a list already put right, or a "#damaged2" copy would
        // appear.
        Reload();
        Assert.Equal(0, Bag.GetItemCount(Wing));
        Assert.True(SaveFile.Has("equipitem_wing_list#damaged1"));
        Assert.True(SaveFile.Has("equipitem_pet_list#damaged1"));
        Assert.False(SaveFile.Has("equipitem_pet_list#damaged2"));
        // Two of the five entries remain, and the knight's pet has its upgrade of 99 brought down
        // to 9.
        Assert.Equal((2, 20000000000000001, 9), (Bag.GetItemCount(Pet), Roster(Knight).GetMyPet()!.GetID(), Roster(Knight).GetMyPet()!.GetUpgrade()));
        Assert.False(Bag.GetLastItem(Pet)!.IsEquiped());
    }

    [Fact]
    public void A_rarer_piece_gives_its_wearer_all_that_it_has()
    {
        var pet = New(Dragon);
        Assert.True(Bag.SetKnightEquip(Knight, Pet, pet.GetID()));
        Assert.Equal(0, Roster(Knight).GetAbilityValue(eAbilityType.ultimate_rate));
        // The pet is not put on again, so its wearer's figures must follow the change by
        // themselves.
        Assert.True(pet.AddRarity());
        Assert.Equal(40, Roster(Knight).GetAbilityValue(eAbilityType.ultimate_rate));
        while (pet.AddRarity()) { }
        // Rarity is part of the code: 20014900 has become 24014900 at rarity 5, so a code noted
        // earlier no longer matches the item.
        Assert.Equal((5, 24014900), (pet.GetRarity(), pet.GetCode()));
    }

    [Fact]
    public void A_piece_that_is_gone_is_worn_by_nobody()
    {
        var body = New(KnightBody);
        Bag.SetKnightEquip(Knight, Costume2, body.GetID());
        Assert.True(Bag.RemoveInvenItem(body.GetID()));
        Assert.False(Bag.RemoveInvenItem(body.GetID()));
        Assert.False(Roster(Knight).myEquip.body.IsExist());
        Reload();
        // 26 is the attack shown for a level 1 knight without equipment.
        Assert.Equal((0, 26), (Bag.GetItemCount(Costume2), Roster(Knight).attackUI));
    }

    [Fact]
    public void The_best_that_the_selected_knight_can_wear_comes_first()
    {
        foreach (int code in new[] { 20006011, KnightHead, 24006015, 22006084, 20020069 }) New(code);
        KnightManager.Instance.selectPlayer = Roster(Knight);
        Bag.SortItemList(0);
        // What the knight can wear comes first, from 24006015 down to 20006011, and the two pieces
        // that do not fit him follow.
        Assert.Equal([24006015, KnightHead, 20006011, 20020069, 22006084], Bag.GetItemList(Costume1)!.Select(item => item.GetCode()));
        KnightManager.Instance.selectPlayer = null;
        Bag.SortItemList(Costume1);
        // With nobody selected fit plays no part, and 20020069 moves from fourth place to first.
        Assert.Equal([20020069, 24006015, 22006084, KnightHead, 20006011], Bag.GetItemList(Costume1)!.Select(item => item.GetCode()));
    }

    [Fact]
    public void The_scene_hears_of_new_clothes_and_portraits()
    {
        var heard = new List<string>();
        Action<KnightPlayer, int> look = (knight, slot) => heard.Add($"{knight.GetJobIndex()}: {slot}");
        Action<KnightPlayer> portrait = knight => heard.Add(knight.GetCaptureImgName());
        KnightPlayer.LookChanged += look;
        KnightPlayer.PortraitWanted += portrait;
        Bag.SetKnightEquip(Knight, Costume1, New(KnightHead).GetID());
        Bag.SetKnightEquip(Knight, Wing, New(Butterfly).GetID());
        Roster(Sorceress).myEquip.NewEquipItem(Shades);
        Roster(Sorceress).myEquip.NewEquipItem(Dragon);
        KnightPlayer.LookChanged -= look;
        KnightPlayer.PortraitWanted -= portrait;
        // Only the head asks for a new portrait, and the sorceress's two pieces bring a single
        // entry between them.
        Assert.Equal(["1: 11", "knight_1", "1: 15", "7: 14"], heard);
    }

    private static KnightPlayer Roster(int code) => KnightManager.Instance.Find(code)!;

    private static TaEquipItemData New(int code)
    {
        var row = AssetManager.Instance.EquipList.FindCode(code)!;
        // Without room the last item would be some older piece, so a refusal has to stop the test
        // here.
        Assert.True(Bag.NewInvenItem(0, code));
        return Bag.GetLastItem(row._type)!;
    }
}
