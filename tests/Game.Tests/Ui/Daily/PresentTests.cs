/*
 * Checks what a player is given for coming back: calendar, welcome week, mail and flags. The day
 * counters and the purse live in Guild, the calendar's present arrives as mail in MailManager, and
 * the tests compare both after the screens have had time to run.
 */
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.Ui.Daily;

public class PresentTests : ScreenFixture
{
    [Fact]
    public void The_calendar_gives_one_present_a_day_and_begins_anew_after_the_last()
    {
        // Days count from 0, so 27 is the last entry. The first visit mails it and wraps the day
        // to 0; the second finds the day's reward marked as taken and sends nothing.
        Guild.SetAttendanceDay(27);
        for (int visit = 0; visit < 2; visit++)
        {
            Open(eGUISetID.Present);
            Run(1);
            UI_Control.Instance.CloseUI(eGUISetID.Present);
        }
        var last = AssetManager.Instance.TodayReward[27]!;
        var mail = Assert.Single(MailManager.Instance.mailList);
        Assert.Equal((last._rewardType, last._rewardCode, last._rewardValue), (mail.rewardType, mail.ItemCode, mail.ItemCount));
        Assert.Equal((0, 1), (Guild.GetAttendanceDay(), Guild.GetAttendReward()));
    }

    [Fact]
    public void The_welcome_week_ends_with_its_last_day()
    {
        for (int day = 0; day < 9; day++)
        {
            Guild.BeginDay();
            Open(eGUISetID.Present2);
            Run(1);
            // Day 0 of the loop gives 1 and day 6 gives 7, where the count stays for the two days
            // after.
            Assert.Equal(Math.Min(day + 1, 7), Guild.GetEventLoginDay());
        }
    }

    [Fact]
    public void Taking_all_mail_leaves_what_is_opened_on_purpose()
    {
        var box = MailManager.Instance;
        box.NewMail(defMailType.Attendance, "present reward", defRewardType.Gold, 0, 10, 0);
        long bread = box.NewMail(defMailType.Attendance, "present reward", defRewardType.Heart, 0, 10, 0);
        long draw = box.NewMail(defMailType.RewardItem, "", defRewardType.FreeGacha, 650001004, 1, 0);
        box.NewMail(defMailType.Attendance, "present reward", defRewardType.Cash, 0, 10, 0);
        // Read after the mail is written and before it is taken, so the 10 gold and 10 gems can
        // come from the button alone, once despite the double press.
        int gold = Guild.GetGold(), gems = Guild.GetCash();
        var screen = Open(eGUISetID.MailList);
        PressTwice(screen, "window/bt_getAll");
        Run(3);
        Assert.Equal([bread, draw], box.mailList.Select(mail => mail.id));
        Assert.Equal((gold + 10, gems + 10), (Guild.GetGold(), Guild.GetCash()));
    }

    [Fact]
    public void A_flag_pays_when_it_is_earned_and_only_once()
    {
        const int highFlag = 41;
        Assert.False(AchiveManager.ClaimFlag(highFlag));
        Guild.GetData().SetLevel(AssetManager.Instance.FlagList[highFlag]!._unLockValue);
        int gold = Guild.GetGold();
        Assert.True(AchiveManager.ClaimFlag(highFlag));
        Assert.False(AchiveManager.ClaimFlag(highFlag));
        Assert.Equal(gold + 150_000, Guild.GetGold());
        // Flag 41 lies beyond 32 bits. In C# 1 << 41 on an int equals 1 << 9, so flags kept in one
        // word would show 9 as taken too.
        Assert.False(AchiveManager.IsFlagTaken(highFlag - 32));
    }
}
