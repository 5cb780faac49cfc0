/*
 * Covers the help desk, the outside links, the request for a review and the publisher's panel.
 * Their buttons depend on addresses in the settings, so the tests look before and after
 * Outside.Set and build the scene or screen anew in between. Outside.Say prepares the server's
 * answer, Asked holds the requests, and Handed holds what was opened or copied.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Tests.Services;

public sealed class SupportTests : ServiceFixture
{
    /// <summary>
    /// Only a positive number pays, and a line break after it does no harm. With null no page is
    /// published, so the server answers 404, which counts as nothing like the rest.
    /// </summary>
    [Theory]
    [InlineData("3\n", 3)]
    [InlineData("-1", 0)]
    [InlineData("<html>Sorry!</html>", 0)]
    [InlineData(null, 0)]
    public void The_help_desk_pays_by_mail_what_it_answers(string? answer, int gems)
    {
        // Checked before the address is set: without one the reward button stays hidden.
        Assert.False(Templates.Create("UI/set_customer")!.FindDeep("bt_reward")!.ActiveSelf);
        Outside.Set("DRUMROAD_GAME_ID", "1234");
        Outside.Set(Common.supportReward_URL, "reward");
        if (answer is not null) Outside.Say("reward", answer);
        Arrive();
        SideMenu("bt_customer");
        Click(Front, "bt_reward");
        Answered();

        Assert.Equal(gems > 0 ? Localization.Get("contactCS_finish", gems) : Localization.Get("contactCS_null"), Told);
        Assert.Equal(
            gems > 0 ? [(defRewardType.Cash, gems, 259_200_000L)] : [],
            MailManager.Instance.mailList.Select(mail => (mail.rewardType, mail.ItemCount, mail.keepTime)));
        // The player's id is the last 12 characters of the stored text. The same id goes to the
        // server and is what bt_copy hands over.
        string id = Stores.SaveFile.GetText("userSuppotUUID")[^12..];
        Assert.Equal([$"reward idx={id}&gameid=1234"], Outside.Asked);

        Pointer.Back();
        Click(Front, "bt_copy");
        Assert.Equal([id], Outside.Handed);
    }

    [Theory]
    [InlineData("DRUMROAD_HELP_URL", eGUISetID.Customer, "bt_help")]
    [InlineData("DRUMROAD_PRIVACY_URL", eGUISetID.GDPR, "bt_learnMore")]
    [InlineData("DRUMROAD_REFUND_URL", eGUISetID.Shop_LevelUp, "bt_refund")]
    [InlineData("DRUMROAD_COMMUNITY_URL", eGUISetID.None, "bt_community")]
    public void A_link_is_there_only_with_its_address(string setting, eGUISetID screen, string button)
    {
        Assert.False(Link().ActiveSelf);
        Outside.Set(setting, "https://example.org/page");
        Pointer.Click(Link());
        Assert.Equal(["https://example.org/page"], Outside.Handed);

        // Closes all screens and enters the town again, so that the button is judged by the
        // present settings. For None there is no screen to start, so the button is sought in the
        // town's own UI, with the side menu opened first to bring it within reach.
        SceneObject Link()
        {
            Screens.ClearData();
            Arrive();
            if (screen == eGUISetID.None) Click(Main, "bt_menu");
            return (Screens.StartUI(screen) ?? Main).FindDeep(button)!;
        }
    }

    [Fact]
    public void A_review_is_asked_for_once_and_only_where_one_can_be_written()
    {
        GuildManager.Instance.GetData().SetLevel(7);
        Arrive();
        Assert.Null(Told);
        Outside.Set(Common.Review, "review");
        Arrive();
        Click(Box!, "bt_yes");
        // The address is still set on this third arrival, so only the earlier yes can keep the box
        // away.
        Arrive();
        Assert.Null(Told);
        Assert.Equal([Outside.Root + "review"], Outside.Handed);
    }

    [Fact]
    public void The_publishers_panel_shows_the_answer_and_grants_nothing()
    {
        Outside.Set(Common.supportReward_URL, "reward");
        Outside.Say("reward", "25");
        Arrive();
        var panel = Templates.Create("UI/set_publisher", UiRoot.GetRootUI())!;
        Click(panel, "bt_reward");
        Answered();
        Assert.Equal(Localization.Get("lobby_paid", 25), panel.Part<Label>("window/log/logTextLabel").Text);
        // The same answer that would bring a mail at the help desk is only written to the log
        // here.
        Assert.Empty(MailManager.Instance.mailList);
    }
}
