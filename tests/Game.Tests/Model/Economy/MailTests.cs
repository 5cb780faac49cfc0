/*
 * Covers the life of a mail: how it arises, how long it stays and when its content can be taken.
 * Mails come from an overfull bag, from NewMail or from text planted in the save file, and
 * ItemGetAndRemove turns them into goods. The tests share the new player's state, with 50 cash at
 * the start, and use Reload to see what was really stored.
 */
using static Drumroad.Rules.Tables.defRewardType;

namespace Drumroad.Game.Tests.Model.Economy;

public sealed class MailTests : NewPlayer
{
    private const int Hat = 20006011;
    private const long Day = GameClock.Day;

    private static MailManager Box => MailManager.Instance;

    [Fact]
    public void Equipment_that_does_not_fit_waits_in_the_mail()
    {
        // Free places in the costume bag. Two more hats than that are granted, so exactly two go
        // to the mail.
        int room = InvenManager.Instance.GetItemMax(defEquipSlotType.Costume1) - InvenManager.Instance.GetItemCount(defEquipSlotType.Costume1);
        Assert.True(RewardManager.Instance.Create(EquipItem, Hat, room + 2, defRewardPacket.Present));
        Assert.Equal(2, Box.GetMailCount());

        var refused = new List<string>();
        Signals.Refused += refused.Add;
        long id = Box.mailList[0].id;
        Assert.False(Box.ItemGetAndRemove(id));
        // A second delegate made from the same list and method equals the first, so this does
        // unsubscribe it.
        Signals.Refused -= refused.Add;
        Assert.Equal(["errorMsg_503"], refused);

        // A negative count takes equipment away, and the code is then the id of the piece, not its
        // asset code. This frees one place.
        RewardManager.Instance.Create(EquipItem, InvenManager.Instance.GetLastItem(defEquipSlotType.Costume1)!.GetID(), -1, defRewardPacket.SellEquip);
        Assert.True(Box.ItemGetAndRemove(id));
        // The id is spent, so the same mail cannot pay twice.
        Assert.False(Box.ItemGetAndRemove(id));
        Assert.Equal(1, Box.GetMailCount());
    }

    [Fact]
    public void Mails_live_as_long_as_they_were_meant_to()
    {
        // Neither a mail without a reward nor one with an unknown item is created; the answer is 0
        // instead of an id.
        Assert.Equal(0, Box.NewMail(defMailType.GMSend, "", None, 0, 1, 0));
        Assert.Equal(0, Box.NewMail(defMailType.GMSend, "", Item, 12345, 1, 0));
        foreach (long keepTime in new[] { 0, Day, 3 * Day }) Box.NewMail(defMailType.GMSend, "", Cash, 0, 7, keepTime);

        Clock.Now -= 5 * Day;
        Reload();
        // A keep time of 0 shows as 999 days. With the clock set back five days the others show no
        // more than their full keep time, not 6 and 8 days.
        Assert.Equal([999 * Day, Day, 3 * Day], Box.mailList.Select(mail => mail.GetRemainTime()));

        Clock.Now += 6 * Day;
        Reload();
        // Back five days and on six makes one day since sending, so the one-day mail has just run
        // out.
        Assert.Equal([0, 3 * Day], Box.mailList.Select(mail => mail.keepTime));
        Assert.True(Box.ItemGetAndRemove(Box.mailList[0].id));
        Assert.Equal(57, GuildManager.Instance.GetCash());
    }

    [Fact]
    public void Stored_mails_that_make_no_sense_do_no_harm()
    {
        const string twice = """{"id":5,"rewardType":2,"ItemCount":3}""", once = """{"id":6,"rewardType":20,"ItemCode":4,"ItemCount":1}""";
        Stores.SaveFile.SetText("mail_data_list", $"[null,{twice},{twice},{once}]");
        Reload();
        // The null entry and the second mail with id 5 are dropped on loading.
        Assert.Equal([5, 6], Box.mailList.Select(mail => mail.id));
        Assert.True(Box.ItemGetAndRemove(5));
        Assert.False(Box.ItemGetAndRemove(6));
        // The mail that cannot be paid is removed as well, unlike one that merely finds the bag
        // full. Cash is 50 + 3.
        Assert.Equal((53, 0), (GuildManager.Instance.GetCash(), Box.GetMailCount()));
    }
}
