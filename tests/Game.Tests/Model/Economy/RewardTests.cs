/*
 * Tests what rewards contain and what they leave behind: draws of equipment, stage rewards, work
 * and upgrades, the toast, discoveries and combining. Chance is seeded wherever a test depends on
 * the spread of random results. Goods pass through RewardManager or the item bag, and the results
 * are read from the managers, after Reload where saving is the point.
 */
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Game.Tests.Model.Economy;

public sealed class RewardTests : NewPlayer
{
    private const int Hat = 20006011, RarerHat = 21006011, Wood = 10001102, BetterWood = 10001202;

    private static RewardManager Rewards => RewardManager.Instance;
    private static GuildManager Profile => GuildManager.Instance;

    [Fact]
    public void Every_draw_finds_a_piece_that_it_promises()
    {
        Chance.Seed(3);
        // Goes through the whole table of draws, 40 times each, so a draw whose conditions match
        // no piece would be found.
        foreach (var draw in AssetManager.Instance.GachaList.GetList())
        {
            for (int i = 0; i < 40; i++)
            {
                var piece = AssetManager.Instance.EquipList.FindCode(Rewards.GetGachaEquipCode(draw._code))!;
                Assert.InRange(piece._grade, draw._minGrade, draw._maxGrade);
                Assert.Equal(draw._eventType, piece._eventType);
                // Type 0 and sex -1 mean no restriction. Sex is compared only for types up to
                // Costume2.
                if (draw._equipType != 0) Assert.Equal(draw._equipType, piece._type);
                if (draw._sexType != -1 && piece._type <= defEquipSlotType.Costume2) Assert.Equal(draw._sexType, piece._sexType);
            }
        }
    }

    [Fact]
    public void Grades_that_are_not_allowed_leave_their_chance_to_the_next_lower()
    {
        Chance.Seed(3);
        const int draws = 3000;
        // Shares by ascending grade, to be paired with the expected ones. Grade 3 is the highest
        // allowed and also gets the chance of those above it.
        var shares = Enumerable.Range(0, draws)
            .Select(_ => AssetManager.Instance.EquipList.FindCode(Rewards.GetRandomEquipCode(new() { maxGrade = 3 }))!._grade)
            .CountBy(grade => grade).OrderBy(share => share.Key).Select(share => (double)share.Value / draws);
        // With 3000 draws a share of 0.54 has a standard deviation near 0.009, so 0.03 is a wide
        // margin.
        Assert.All(shares.Zip([0.54, 0.30, 0.16]), share => Assert.Equal(share.Second, share.First, 0.03));
    }

    [Fact]
    public void Every_stage_pays_what_can_be_granted()
    {
        Chance.Seed(3);
        foreach (var stage in AssetManager.Instance.StageList.GetList().Where(stage => stage._rewardCode != 0))
        {
            Assert.True(Profile.GetStageReward(stage.ID, out var rows));
            Assert.All(rows, row => Assert.True(row.count > 0 && Rewards.IsValidData(row.type, row.assetCode, row.count)));
        }
        // An unknown stage is answered with false.
        Assert.False(Profile.GetStageReward(-5, out _));
    }

    [Fact]
    public void What_changes_with_a_transaction_is_saved_with_it()
    {
        Chance.Seed(3);
        var knight = KnightManager.Instance.ltKnightPlayer[0];
        var mine = BuildManager.Instance.FindID(defBuildID.Mining)!;
        Rewards.Create(EquipItem, Hat, 1, defRewardPacket.Present);
        var hat = InvenManager.Instance.GetLastItem(defEquipSlotType.Costume1)!;
        // Made first, because it tells which stone has to be put in the bag.
        var polish = new Polish(hat);
        // Half the limit pays for all steps and leaves room for gold that is won.
        Profile.GetData().SetGold(GuildData.MaxGold / 2);
        GuildItemManager.Instance.NewItem(polish.Stone._code, 500);
        GuildItemManager.Instance.NewItem(GuildItemManager.GetMagicStoneItemCode(hat.SlotIndex), 500);
        BuildManager.Instance.SetBuildLevel(0, 1);

        TownWork.Finish(mine, knight);
        KnightPresents.Give(knight);
        Upgrading.Upgrade(hat);
        // A try can fail and is repeated while it answers false; success or null ends the loop.
        // The 500 stones have to last for it.
        while (polish.Try() == false) { }
        // The objects held so far belong to the old state, so knight and hat are looked up again
        // by code and id.
        Reload();

        (knight, hat) = (KnightManager.Instance.Find(knight.code)!, InvenManager.Instance.FindItem(hat.GetID())!);
        Assert.Equal(KnightData.MaxEnergy - mine.m_Assset._requireEnergy, knight.GetActionEnergy());
        Assert.Equal((true, 2), (knight.GetMissionReward(), BuildManager.Instance.GetBuildPoint(0)));
        // The same piece now has the rarer code and has kept its upgrade.
        Assert.Equal((RarerHat, 1), (hat.GetCode(), hat.GetUpgrade()));
    }

    [Fact]
    public void The_toast_lists_what_was_won()
    {
        var toasts = new List<ItemPopupData>();
        Signals.Rewarded += toasts.Add;
        var packet = new CUserRewardPacket(defRewardPacket.StageReward);
        packet.AddReward(Gold, 0, -100);
        packet.AddReward(FreeGacha, 650001036, 2);
        for (int i = 0; i < 30; i++) packet.AddReward(Cash, 0, 1);
        Rewards.Create(packet);
        // A mere cost gives no toast, and neither does the next call with its UI switched off.
        Rewards.Create(Gold, 0, -100, defRewardPacket.BuyMaterial);
        Rewards.Create(FreeGacha, 650001036, 3, defRewardPacket.Gacha, showUI: false);
        Signals.Rewarded -= toasts.Add;

        var toast = Assert.Single(toasts);
        // The thirty rows of one cash are merged into a single entry "30"; 50 + 30 makes 80.
        Assert.Equal((new stRewardItemData(Cash, 0, "30"), 80), (toast.m_ltRewardItem[^1], Profile.GetCash()));
        // Counts are summed, so it does not matter whether both draws gave the same piece.
        Assert.Equal(2, toast.m_ltRewardItem.Where(item => item.m_Type == EquipItem).Sum(item => int.Parse(item.m_Count)));
        // Holds the three pieces of the last draw and not the two from the stage reward.
        Assert.Equal(3, Rewards.item_gacha.Count);
        Assert.All(Rewards.item_gacha, piece => Assert.True(InvenManager.IsValidData((int)piece.assetCode)));
    }

    [Fact]
    public void A_discovery_counts_once()
    {
        foreach (int code in new[] { Hat, Hat, RarerHat, Hat, 24006011 }) Rewards.Create(EquipItem, code, 1, defRewardPacket.Present);
        Reload();
        Rewards.Create(EquipItem, Hat, 1, defRewardPacket.Present);
        // Listed in the order of first discovery. The hat after the reload adds nothing, so the
        // history was saved.
        Assert.Equal([Hat, RarerHat, 24006011], HistoryManager.Instance.GetData());
        Assert.Equal((3, 1), (Profile.GetHistoryNormal(), Profile.GetHistoryEpic()));
    }

    /// <summary>
    /// Ten better items take 5 * 10 = 50 pieces and 2,000 gold each. The first three cases miss
    /// level, pieces or gold by one.
    /// </summary>
    [Theory]
    [InlineData(4, 50, 100_000, 10, false)]
    [InlineData(5, 49, 100_000, 10, false)]
    [InlineData(5, 50, 19_999, 10, false)]
    [InlineData(5, 50, 20_000, 10, true)]
    public void Five_items_make_a_better_one(int level, int owned, int gold, int count, bool isDone)
    {
        var bag = GuildItemManager.Instance;
        Profile.GetData().SetLevel(level);
        Profile.GetData().SetGold(gold);
        bag.NewItem(Wood, owned);
        Assert.Equal(isDone, bag.CombineItem(bag.GetItem(Wood), count));
        // A refusal leaves pieces and gold as they were.
        Assert.Equal(isDone ? (0, count, gold - 20_000) : (owned, 0, gold), (bag.GetItemCodeCount(Wood), bag.GetItemCodeCount(BetterWood), Profile.GetGold()));
    }
}
