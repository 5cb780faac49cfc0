/*
 * Compares the reward system with a simple model of it. Packet makes a random transaction,
 * IsPossible predicts from the ledger whether it can succeed, and RewardManager.Create carries it
 * out. Success is entered by Book, while a refusal must leave the save file unchanged byte for
 * byte. After each transaction Goods reads the managers and must match the ledger, also when Kill
 * has just dropped the memory and loaded the save again.
 */
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Game.Tests.Model.Economy;

/// <summary>Some thousand random transactions against a plain ledger, with the game killed in between.</summary>
public sealed class RandomTransactionTests : NewPlayer
{
    private const int Transactions = 3000, BetweenKills = 100;
    /// <summary>
    /// The last code of this list and of the next is unknown to the game; Any and IsPossible rely
    /// on that position.
    /// </summary>
    private static readonly int[] items = [10001101, 10001201, 10004101, 10009999];
    private static readonly int[] pieces = [20006011, 20013004, 20014400, 12345];
    private const int Draw = 650001040;

    /// <summary>
    /// A fixed seed repeats the same packets on each run; the game's own draws are seeded
    /// separately through Chance.
    /// </summary>
    private readonly Random random = new(7);
    private readonly Dictionary<(int Type, long Code), int> ledger = [];
    /// <summary>Codes of the pieces in the bags, by instance id.</summary>
    private readonly Dictionary<long, int> owned = [];

    [Fact]
    public void All_of_a_transaction_happens_or_nothing()
    {
        Chance.Seed(7);
        // Starts the ledger from what a new player holds. Goods also fills owned, which Packet
        // needs.
        foreach (var (kind, count) in Goods()) ledger[kind] = count;
        int done = 0, refused = 0;
        for (int i = 0; i < Transactions; i++)
        {
            var packet = Packet();
            var rows = packet.rewardList.ToList();
            // Has to be judged before Create, from the rows as they were asked for and the goods
            // as they are now.
            bool isExpected = IsPossible(rows);
            var before = Stores.SaveFile.ToBytes();

            string told = "";
            // Texts are appended, so a callback that came twice would show as "donedone".
            Assert.Equal(isExpected, RewardManager.Instance.Create(packet, () => told += "done", () => told += "failed"));
            // Create replaces the draws in the packet by the pieces won, so the packet's list is
            // booked and not the copy. owned still dates from before the transaction and can name
            // the pieces taken away.
            if (isExpected) Book(packet.rewardList);
            else Assert.Equal(before, Stores.SaveFile.ToBytes());
            Assert.True(isExpected ? told == "done" : told != "done");
            _ = isExpected ? done++ : refused++;

            if (i % BetweenKills == 0) Kill();
            // Goods refreshes owned as well, which readies it for the next round.
            Assert.Equal(Filled(ledger), Filled(Goods()));
        }
        // Both outcomes need more than 750 of the 3000 transactions, or the run would prove
        // little.
        Assert.True(Math.Min(done, refused) > Transactions / 4, $"{done} done, {refused} refused");
    }

    private CUserRewardPacket Packet()
    {
        var packet = new CUserRewardPacket(showUI: random.Next(2) == 0);
        for (int rows = random.Next(1, 5); rows > 0; rows--)
        {
            // From -90 to 59, so costs outweigh gains and purses often run short.
            int amount = random.Next(-90, 60);
            switch (random.Next(20))
            {
                case < 8: packet.AddReward(random.Next(Gold, Clover + 1), 0, amount * 1000); break;
                case < 10: packet.AddReward(Heart, 0, amount / 10); break;
                case < 15: packet.AddReward(Item, Any(items), amount); break;
                case < 16: packet.AddReward(EquipItem, Any(pieces), random.Next(1, 3)); break;
                // One time in eight, or when nothing is owned, the id is 99, which stands for no
                // piece in the bags.
                case < 18: packet.AddReward(EquipItem, owned.Count > 0 && random.Next(8) > 0 ? owned.Keys.ElementAt(random.Next(owned.Count)) : 99, -1); break;
                case < 19: packet.AddReward(FreeGacha, Draw, random.Next(1, 3)); break;
                // Now and then a row of a kind that IsPossible always refuses, otherwise a single
                // gold.
                default: packet.AddReward(random.Next(12) == 0 ? PvpHeart : Gold, 0, 1); break;
            }
        }
        return packet;
    }

    /// <summary>
    /// One time in twenty the unknown code at the end, otherwise one of those before it.
    /// </summary>
    private int Any(int[] codes) => codes[random.Next(20) == 0 ? codes.Length - 1 : random.Next(codes.Length - 1)];

    private bool IsPossible(List<CRewardData> rows)
    {
        // One bad row makes the whole packet impossible.
        if (rows.Exists(row => row.type == PvpHeart || (row.count > 0 && (row.assetCode == items[^1] || row.assetCode == pieces[^1])))) return false;
        var taken = rows.Where(row => row is { type: EquipItem, count: < 0 }).Select(row => row.assetCode).ToList();
        // Each piece may be taken once and must be in a bag. Costs of the same kind are added up,
        // and gains in the packet do not help to pay: with 5000 gold, -3000, -3000 and +10000 is
        // refused.
        return taken.Distinct().Count() == taken.Count && taken.TrueForAll(owned.ContainsKey)
            && rows.Where(row => row.count < 0 && row.type != EquipItem).GroupBy(row => (row.type, row.assetCode))
                .All(cost => ledger.GetValueOrDefault(cost.Key) + cost.Sum(row => row.count) >= 0);
    }

    private void Book(List<CRewardData> rows)
    {
        // Costs go first, because the limit cuts gains. With 99,000 clover, -5,000 and +10,000 end
        // at 99,999; the other way round it would be 94,999.
        foreach (var row in rows.OrderBy(row => row.count))
        {
            // A row that takes equipment names the piece by id, while the ledger counts by code.
            var kind = (row.type, row is { type: EquipItem, count: < 0 } ? owned[row.assetCode] : row.assetCode);
            ledger[kind] = Math.Min(ledger.GetValueOrDefault(kind) + row.count, Limit(row.type));
        }
    }

    private static int Limit(int type) => type switch { Gold => 999_999_999, Cash => 999_999, Heart or Item => 9999, EquipItem => int.MaxValue, _ => 99_999 };

    /// <summary>
    /// Drops zeros and sorts, so a missing entry equals an empty one and the order of the
    /// dictionaries does not matter.
    /// </summary>
    private static IEnumerable<KeyValuePair<(int, long), int>> Filled(Dictionary<(int, long), int> goods) =>
        goods.Where(entry => entry.Value != 0).OrderBy(entry => entry.Key);

    /// <summary>What the managers hold; equipment in the mail counts.</summary>
    private Dictionary<(int, long), int> Goods()
    {
        var goods = new Dictionary<(int, long), int>();
        for (int money = Gold; money <= Clover; money++) goods[(money, 0)] = GuildManager.Instance.GetMoney(money);
        goods[(Heart, 0)] = GuildManager.Instance.GetHeartCount(defHeart.Stage);
        foreach (var item in GuildItemManager.Instance.itemList) goods[(Item, item.GetCode())] = item.GetCount();

        owned.Clear();
        var bags = Enumerable.Range(0, 5).SelectMany(i => InvenManager.Instance.GetItemList(InvenManager.GetSlotType(i))!).ToList();
        // Pieces in the mail stay out of owned, since they cannot be taken by id before they are
        // claimed.
        foreach (var piece in bags) owned[piece.GetID()] = piece.GetCode();
        foreach (int code in bags.Select(piece => piece.GetCode()).Concat(MailManager.Instance.mailList.Select(mail => mail.ItemCode)))
            goods[(EquipItem, code)] = goods.GetValueOrDefault((EquipItem, code)) + 1;
        return goods;
    }

    /// <summary>The process ends after the save file was written and before the preferences were.</summary>
    private static void Kill()
    {
        // The bytes are taken before the stores are moved. Renewing the singletons drops what is
        // in memory, so Load has nothing but these bytes to rebuild from.
        var saved = Stores.SaveFile.ToBytes();
        Stores.MoveTo(null);
        Singletons.Renew();
        Assert.True(Stores.SaveFile.Replace(saved));
        PlayerState.Load();
    }
}
