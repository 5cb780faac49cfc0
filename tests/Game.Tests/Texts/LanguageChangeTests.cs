/*
 * Checks that a change of language reaches labels that were already built. The test reads the hub
 * and four screens in English, picks German through the options, and reads them again. It then
 * begins anew with German still set and takes a third reading, which the second must equal.
 */
using Drumroad.Game.Tests.Services;
using Drumroad.Game.Ui.Framework.Screens;

namespace Drumroad.Game.Tests.Texts;

public sealed class LanguageChangeTests : ServiceFixture
{
    private static readonly eGUISetID[] visited = [eGUISetID.Shop, eGUISetID.Shop_SpecialWing, eGUISetID.Popup_Guide_League, eGUISetID.OptionInfo];
    /// <summary>
    /// Children of the hub that are left out by name, as the readings are taken at different
    /// moments and must be comparable.
    /// </summary>
    private static readonly string[] comeAndGo = ["txt_speech", "offers", "icon_auto", "side"];

    [Fact]
    public void Hub_signs_and_screens_that_were_open_before_read_as_if_the_game_had_begun_in_the_new_language()
    {
        GuildManager.Instance.GetData().SetLevel(40);
        Arrive();
        // This reading also opens the screens for the first time, so that the change of language
        // meets screens that have been open before.
        var english = ReadAround();

        SideMenu("bt_option");
        Click(Front, "bt_language");
        Click(Front, "de");
        Pointer.Back();
        var changed = ReadAround();

        Screens.ClearData();
        _ = new World();
        Arrive();
        Assert.Equal("German", Localization.Language);
        Assert.NotEqual(english, changed);
        Assert.Equal(ReadAround(), changed);
    }

    private List<string> ReadAround()
    {
        Run(.5f);
        var texts = Main.Child(0)!.Children.ExceptBy(comeAndGo, part => part.Name).SelectMany(Read).ToList();
        foreach (var id in visited)
        {
            Screens.StartUI(id);
            Run(.3f);
            texts.AddRange(Read(Front));
            // Closing comes before the next screen opens, so that Front is the screen just
            // started.
            Screens.CloseAllUI();
        }
        return texts;
    }

    /// <summary>
    /// The names of the part and the label go before the text, so a difference between two readings
    /// leads to its label. Hidden labels are passed over.
    /// </summary>
    private static IEnumerable<string> Read(SceneObject part) =>
        part.GetComponentsBelow<Label>().Where(label => label.IsShown).Select(label => $"{part.Name}/{label.Object.Name}: {label.Text}");
}
