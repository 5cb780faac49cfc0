/*
 * Tests the list of other games from its download to the screens that offer it. Publish puts a
 * JSON document made of Entry rows on the loopback server of Outside, and the tests fetch it
 * directly or reach it through the title, the side menu or the quit box. Outside.Asked shows what
 * was requested and Outside.Handed which links were opened. The constructor sets the list's
 * address and the own and hidden ids before each test.
 */
using System.Text.Json;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Tests.Services;

public sealed class MoreGameTests : ServiceFixture
{
    public MoreGameTests()
    {
        Outside.Set(Common.MoreGames, "more_games.json");
        Outside.Set("DRUMROAD_OWN_IDS", "drumroad|77");
        Outside.Set("DRUMROAD_HIDDEN_IDS", "hidden");
    }

    private static bool CanStart => Main.Part("bt_start").IsActive;

    /// <summary>
    /// A roll of 50 passes a rate of 50 but not one of 49. In the first row "denied" falls out
    /// because de-CH matches ch, "allowed" stays because its allow list outweighs its deny list,
    /// and "bar" stays because a lone bar names no country. "drumroad" is an own id and "hidden" a
    /// hidden one. In the third row the document denies an own id, which empties the whole list.
    /// </summary>
    [Theory]
    [InlineData(50, "other", 50, "plain allowed bar")]
    [InlineData(49, "other", 50, "")]
    [InlineData(100, "other|drumroad", 50, "")]
    public async Task The_list_is_filtered(int rate, string denied, int roll, string listed)
    {
        SystemLocale.Name = "de-CH";
        Publish(
            rate, denied, Entry("plain"), Entry("denied", deny: "fr|ch"), Entry("allowed", "ch", "ch"),
            Entry("bar", "|", "|"), Entry("drumroad"), Entry("hidden"));
        Assert.Equal(listed, string.Join(' ', (await MoreGameList.Fetch(roll)).Games.Select(game => game.aosPackage)));
    }

    [Fact]
    public async Task Pictures_are_fetched_once_and_only_plain_names_become_files()
    {
        // evil.png is served as well, so the second entry does get its picture. The check on the
        // folder then shows that a name with backslashes leaves no file.
        Outside.Pages["icon.png"] = Outside.Pages["evil.png"] = new Texture(2, 2, new byte[16]).ToPng();
        Outside.Say("words.png", "no picture");
        Publish(100, "", Entry("icon"), Entry("a\\..\\evil"), Entry(".."), Entry("words"));
        await MoreGameList.Fetch(0);
        var again = await MoreGameList.Fetch(0);

        Assert.Equal([true, true, false, false], again.Games.Select(game => game.itemBGTexture is not null));
        // The second Fetch takes the icon from the disk, so the server is asked for it only once.
        Assert.Single(Outside.Asked, "icon.png");
        Assert.Equal(["icon"], Directory.GetFiles(Common.PatchFileFullPathFromDisk).Select(Path.GetFileName));
        Directory.Delete(Common.PatchFileFullPathFromDisk, true);
    }

    [Fact]
    public void Who_needs_an_update_is_led_to_this_games_page()
    {
        Outside.Set(Common.GamePage, "details");
        // A save from a newer version brings up the update box. The link carries "drumroad", the
        // first of the own ids.
        Stores.SaveFile.SetInt("version", 999);
        Title();
        Pointer.Click(Main.Part("bt_start"));
        Run(1);
        Click(Box!, "bt_ok");
        Run(1);
        Assert.Equal([Outside.Root + "details?id=drumroad"], Outside.Handed);
    }

    [Fact]
    public void The_title_offers_twelve_from_the_second_start_on_and_waits_for_the_popup()
    {
        // The address already has a query, so the id has to be joined with & and not with a second
        // question mark.
        Outside.Set(Common.GamePage, "details?shop=1");
        Publish(100, "", [.. Enumerable.Range(0, 20).Select(i => Entry($"game{i}"))]);
        Title();
        Assert.True(CanStart);
        Assert.Empty(Outside.Asked);

        // The first start asked the server for nothing; this second one fetches the list, and
        // bt_start stays away until the popup is closed.
        Title();
        Answered();
        Assert.False(CanStart);
        foreach (var tile in Front.Part("window/well/itemGrid").Children) Pointer.Click(tile);
        Assert.Equal(12, Outside.Handed.Distinct().Count(link => link.StartsWith(Outside.Root + "details?shop=1&id=game")));
        Pointer.Back();
        Assert.True(CanStart);
    }

    [Fact]
    public async Task A_late_list_holds_nobody_up_and_serves_the_next_offer()
    {
        var answer = new TaskCompletionSource();
        Outside.Gate = answer.Task;
        Publish(100, "", Entry("game"));
        // Marks the first start as past, so that this title already asks for the list.
        Prefs.SetBoolean(PrefsKeys.isFirstPlay, false);
        Title();
        // The gate holds the answer back. The title still waits after 2.8 and has given up after
        // .3 more, without a message.
        Run(2.8f);
        Assert.True(BusyMark.IsLoading());
        Run(.3f);
        Assert.True(CanStart && !BusyMark.IsLoading() && Told is null);

        answer.SetResult();
        // Awaited so that the late list is in before the check that it opens no screen by itself.
        await MoreGameManager.Instance.Initialize();
        Run(.1f);
        Assert.Equal(0, Screens.GetOpenUICount());
        Pointer.Back();
        Click(Box!, "bt_moreGames");
        Assert.True(Screens.IsOpenUI(eGUISetID.MoreGame));
    }

    /// <summary>
    /// The second document is valid JSON with a rate of the wrong type, and the third has a null
    /// and an empty entry. Each ends in the same message as a missing connection.
    /// </summary>
    [Theory]
    [InlineData("<html>")]
    [InlineData("""{ "RATE": "often" }""")]
    [InlineData("""{ "RATE": 100, "PACKAGE": [null, {}] }""")]
    public void Nonsense_is_no_list(string document)
    {
        Outside.Say("more_games.json", document);
        Arrive();
        SideMenu("bt_moreGames");
        Answered();
        Assert.Equal(Localization.Get("cant_internet"), Told);
    }

    /// <summary>
    /// The property names become the JSON keys. IMG_URL has no ending, and the reader asks for it
    /// with .png added.
    /// </summary>
    private object Entry(string id, string allow = "", string deny = "") =>
        new { AOS_PACKAGE = id, iOS_APPID = "1", IMG_URL = Outside.Root + id, AOS_ALLOW_CONTRY_CODE = allow, AOS_DENY_CONTRY_CODE = deny };

    private void Publish(int rate, string denied, params object[] games) =>
        Outside.Say("more_games.json", JsonSerializer.Serialize(new { RATE = rate, DENY_APPID = denied, PACKAGE = games }));
}
