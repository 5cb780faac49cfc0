/*
 * Tries the three deals that use up equipment or improve it: composing two pieces into one,
 * polishing a piece to a higher rarity, and extracting its look for a knight. The constructor
 * raises the guild and fills its purse, and Hat makes the head pieces that the deals work on.
 * Composing and polishing depend on luck, so those tests check ranges or count the outcomes
 * instead of expecting one result.
 */
using static Drumroad.Rules.Tables.defEquipSlotType;

namespace Drumroad.Game.Tests.Model.Equipment;

/// <summary>The deals with equipment, where no screen's test reaches.</summary>
public class GearRuleTests : NewPlayer
{
    /// <summary>
    /// Composing asks for upgrade 9 on both pieces; a partner at 8 is refused below.
    /// </summary>
    private const int Finished = 9, Plenty = 10_000_000;

    private static InvenManager Bags => InvenManager.Instance;
    private static GuildManager Guild => GuildManager.Instance;
    private static KnightPlayer Knight => KnightManager.Instance.FindJob(defKnightJob.Knight)!;

    public GearRuleTests()
    {
        Guild.SetLevel(BALANCE.GuildLV_ITEMSELL);
        Guild.ChargeMoney(defMoneyType.Gold, Plenty);
    }

    [Theory]
    [InlineData(defKnightJob.Knight, 40, 40)]
    [InlineData(defKnightJob.Sorceress, 1, 20)]
    public void Only_a_partner_of_the_same_job_makes_sure_of_it(int partnerJob, int least, int most)
    {
        int kept = 0;
        for (int i = 0; i < 40; i++)
        {
            Assert.True(Composing.Compose(Hat(1), Hat(1, partnerJob)));
            // Both pieces are used up and one is made, so the list holds a single item. Removing
            // it below keeps that true for the next round.
            var made = Assert.Single(Bags.GetItemList(Costume1)!);
            if (made.GetJobType() == defKnightJob.Knight) kept++;
            Bags.RemoveInvenItem(made.GetID());
        }
        // The same job must keep all 40. With another job the result is drawn, so the range only
        // asks that both outcomes turn up.
        Assert.InRange(kept, least, most);
    }

    [Fact]
    public void What_is_unfinished_worn_or_away_is_not_composed()
    {
        var (worn, free) = (Hat(2), Hat(2));
        Bags.SetKnightEquip(Knight.code, Costume1, worn.GetID());
        // A piece worn by a knight who is away can be neither the main piece nor the partner.
        Knight.SetEnterRaid(true);
        int gold = Guild.GetGold();

        (TaEquipItemData Main, TaEquipItemData Partner)[] pairs = [(free, free), (free, Hat(1)), (free, Hat(2, upgrade: 8)), (free, worn), (worn, free)];
        // The pairs are a piece with itself, a lower grade, an unfinished upgrade, and the worn
        // piece in either place.
        Assert.All(pairs, pair => Assert.False(Composing.Compose(pair.Main, pair.Partner)));
        // The four are worn, free and the two partners made inside the pairs: a refusal uses up
        // nothing and costs nothing.
        Assert.Equal((4, gold), (Bags.GetItemCount(Costume1), Guild.GetGold()));
    }

    [Fact]
    public void What_no_page_has_room_for_is_neither_worn_nor_selected()
    {
        const int secondPage = 0;
        Bags.SetExtendInven(Costume1);
        var (main, partner) = (Hat(2), Hat(2));
        Bags.SetKnightEquip(Knight.code, Costume1, main.GetID());
        while (!Bags.IsMaxItem(main.GetCode())) Hat(1);
        // Closing the page after both were filled leaves far more pieces than places. The two that
        // composing takes away do not make room, so the new piece goes to the mail.
        Guild.GetData().SetOptionData(secondPage, false);
        Assert.True(Composing.Compose(main, partner));
        Assert.Equal((1, null, false), (MailManager.Instance.GetMailCount(), Bags.GetSelectItem(), Knight.myEquip.head.IsExist()));
    }

    [Fact]
    public void Every_try_at_polishing_is_paid_and_only_luck_raises_the_piece()
    {
        var hat = Hat(5);
        var polish = new Polish(hat);
        // Stones for exactly ten tries, so the eleventh must return null.
        GuildItemManager.Instance.SetItemCount(polish.Stone._code, 10 * polish.StonesNeeded);
        int gold = Guild.GetGold(), rarity = hat.GetRarity();

        var told = new List<int>();
        void Hear(ItemPopupData toast) => told.Add(toast.m_event);
        Signals.Rewarded += Hear;
        // The tries run while this array is filled, and so while Hear still listens.
        bool?[] tries = [.. Enumerable.Range(0, 11).Select(_ => polish.Try())];
        Signals.Rewarded -= Hear;
        Assert.Contains(false, tries);
        Assert.Null(tries[^1]);
        // Luck is told as 1 and failure as -1; the try without stones tells nothing.
        Assert.Equal(tries.Where(isLucky => isLucky is not null).Select(isLucky => isLucky == true ? 1 : -1), told);
        Assert.Equal(gold - tries.Count(isLucky => isLucky is not null) * polish.Gold, Guild.GetGold());
        Assert.Equal(rarity + tries.Count(isLucky => isLucky == true), hat.GetRarity());
    }

    [Fact]
    public void A_look_is_paid_once_and_outlasts_a_restart()
    {
        var hat = Hat(3);
        int gems = Guild.GetCash();
        Assert.True(Extracting.Extract(hat, Knight));
        Assert.False(Extracting.Extract(hat, Knight));
        Reload();
        // The gems are taken once although Extract was called twice, and the hat itself is used
        // up.
        Assert.Equal((hat.GetCode(), gems - Extracting.Gems, 0), (Knight.LookOf(Costume1), Guild.GetCash(), Bags.GetItemCount(Costume1)));
    }

    /// <summary>
    /// Finds the row by slot, job and grade, so the tests need no item codes. A combination without
    /// a row fails here.
    /// </summary>
    private static TaEquipItemData Hat(int grade, int job = defKnightJob.Knight, int upgrade = Finished)
    {
        var item = Bags.NewItem(0, AssetManager.Instance.EquipList.FindEquip(Costume1, job, grade)!._code)!;
        Bags.SetUpgradeItem(item, upgrade);
        return item;
    }
}
