/*
 * Checks how Localization falls back when a language or a key is unknown, and how it writes
 * numbers in three languages.
 */
namespace Drumroad.Game.Tests.Texts;

public sealed class LocalizationTests : FreshGame
{
    [Fact]
    public void A_language_falls_back_to_English_and_a_missing_key_to_itself()
    {
        int told = 0;
        void Tell() => told++;
        Localization.Changed += Tell;
        Assert.Equal("Not enough medals!", Localization.Get("errorMsg_003"));
        Localization.Language = "Elvish";
        // The event is static, so the handler is taken off again before it can outlive the test.
        Localization.Changed -= Tell;
        Assert.Equal("Not enough medals!", Localization.Get("errorMsg_003"));
        Assert.Equal("nobody wrote this", Localization.Get("nobody wrote this", 3));
        // Exactly one fault is expected up to here: the missing key is logged, while falling back
        // from an unknown language is not.
        Assert.Contains("nobody wrote this", Assert.Single(Log.TakeFaults()));
        Assert.Equal("Attack +5%", Localization.Get("rage", 5)[..10]);
        Assert.False(Localization.Has("ERRORMSG_003"));
        // Setting the language once raises Changed once, and the name is stored even though it has
        // no texts.
        Assert.Equal((1, "Elvish"), (told, Stores.Preferences.GetText("language")));
    }

    [Theory]
    [InlineData("English", "150,000", "1,234.5")]
    [InlineData("German", "150.000", "1.234,5")]
    [InlineData("French", "150\u00a0000", "1\u00a0234,5")]
    public void Numbers_wear_the_marks_of_the_language(string language, string whole, string broken)
    {
        Localization.Language = language;
        Assert.Equal(broken, 1234.5f.Fraction());
        Assert.Contains(whole, Localization.Get("reward_item", "", 150_000));
    }
}
