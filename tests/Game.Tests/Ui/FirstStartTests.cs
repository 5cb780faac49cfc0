/*
 * Plays the first minutes of a fresh game from the title on: questions, language, fonts and
 * settings. Title drops the screens and loads Login into a new World, so whatever survives a
 * second call comes from saved or global state. Start and IsReady look at the start button, which
 * shows up once the questions are answered.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Frontend;

namespace Drumroad.Game.Tests.Ui;

public sealed class FirstStartTests : FreshGame
{
    /// <summary>
    /// A written script outweighs the region: zh-TW gives Chinese2, but zh-Hans-TW gives Chinese1.
    /// Italian falls back to English. An empty last column means that no question is expected.
    /// </summary>
    [Theory]
    [InlineData("de-DE", "German", "bt_yes")]
    [InlineData("ko-KR", "Korean", "section1/toggle section2/toggle")]
    [InlineData("zh-TW", "Chinese2", "")]
    [InlineData("zh-Hans-TW", "Chinese1", "")]
    [InlineData("it-CH", "English", "")]
    public void Everybody_is_asked_once_and_then_gets_into_the_tale(string locale, string language, string answers)
    {
        Needs.Font(Fonts.WritingOf(Language.All.First(spoken => spoken.Name == language).Tag));
        SystemLocale.Name = locale;
        Title();
        Assert.Equal(language, Localization.Language);
        foreach (string answer in answers.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            Assert.False(IsReady);
            Pointer.Click(UiRoot.GetRootUI()!.GetComponentsBelow<Button>().First(b => b.Object.ToString().EndsWith(answer)).Object);
        }
        // Leaves up to 200 steps for the button to appear and stops early when it does.
        for (int i = 0; i < 200 && !IsReady; i++) World.Step();

        // A second title must be ready at once, with no question asked again. The double click
        // starts the tale and saves a guild, so the third title leads to the house.
        Title();
        Assert.True(IsReady);
        Pointer.DoubleClick(Start.Object);
        Assert.Equal("Intro", GameManager.Instance.nextSceneName);
        Assert.True(Stores.SaveFile.Has("my_guild_data"));

        Title();
        Pointer.Click(Start.Object);
        Assert.Equal("House", GameManager.Instance.nextSceneName);
    }

    [Theory]
    [InlineData(true, "Japanese", Writing.Japanese)]
    [InlineData(false, "English", Writing.Western)]
    public void A_language_is_spoken_only_with_its_font(bool hasFonts, string language, Writing writing)
    {
        Needs.Font(writing);
        (Fonts.AsksSystem, SystemLocale.Name) = (hasFonts, "ja-JP");
        Title();
        Assert.Equal((language, writing), (Localization.Language, Fonts.Preferred));

        PlayerState.BeginNew();
        var options = UI_Control.Instance.StartUI<UI_Option>(eGUISetID.OptionInfo)!.Object;
        Pointer.Click(options.Part("window/bt_language"));
        // Without fonts the popup explains itself in a note and the Thai button cannot be hit,
        // while Russian works in both rows.
        Assert.Equal(hasFonts, options.Part<Label>("set_popup_language/window/txt_noFont").Text.Length == 0);
        Run(1);
        var place = options.Part("set_popup_language/window/grid/tl");
        Assert.Equal(hasFonts, Pointer.PlaceOf(place) is not null);
        Pointer.Click(options.Part("set_popup_language/window/grid/ru"));
        Assert.Equal(("Russian", Writing.Western), (Localization.Language, Fonts.Preferred));
    }

    [Fact]
    public void A_language_whose_font_has_gone_gives_way_to_English()
    {
        // Thai stands as a choice already saved, so the title has to replace it and not merely
        // pick a first language.
        Stores.SaveFile.SetBool("languageChange", true);
        Localization.Language = "Thai";
        Fonts.AsksSystem = false;
        Title();
        Assert.Equal("English", Localization.Language);
    }

    [Fact]
    public void Settings_stop_the_battle_and_are_kept()
    {
        PlayerState.BeginNew();
        UiRoot.Build();
        SceneManager.Instance.StartScene(eSceneType.Game);
        var options = UI_Control.Instance.StartUI<UI_Option>(eGUISetID.OptionInfo)!.Object;
        Assert.Equal(0, Time.Scale);
        options.Part<Slider>("window/sfx/Slider").Value = 0.2f;
        options.Part<Toggle>("window/set_stage/damage/Toggle").IsChecked = false;
        UI_Control.Instance.CloseLastUI();
        Assert.Equal(1, Time.Scale);
        Assert.Equal((0.2f, 0.2f), (Stores.Preferences.GetFloat("volume_sfx"), Crypto.GetPrefsFloat("volume_sfx")));
        // The fallback of 1 would show if nothing had been saved, so 0 proves that the toggle was
        // written.
        Assert.Equal(0, Crypto.GetPrefsInt("show_damage", 1));
    }

    /// <summary>
    /// Looked up at each use, because Title replaces the World and an older button would belong to
    /// the former one.
    /// </summary>
    private static Button Start => World.FindTag("ui")!.Part<Button>("bt_start");
    private static bool IsReady => Start.Object.IsActive;

    private static void Title()
    {
        UI_Control.Instance.ClearData();
        _ = new World();
        World.LoadScene("Login");
        for (int i = 0; i < 3; i++) World.Step();
    }
}
