/*
 * Checks that Crypto keeps values enciphered in the Preferences store, under the given name with
 * "drumroad_" before it. The tests write and read through Crypto and look at or replace the stored
 * text through Preferences, to see what lies there and how foreign text is treated.
 */
using static Drumroad.Basics.Storage.Stores;

namespace Drumroad.Game.Tests.App;

public sealed class CryptoTests : FreshGame
{
    [Fact]
    public void Values_come_back_and_are_not_readable_in_the_store()
    {
        Crypto.SetPrefsString("nick", "Zoë\r\nthe 2nd");
        Crypto.SetPrefsInt("int", -7);
        Crypto.SetPrefsLong("long", long.MinValue);
        Crypto.SetPrefsFloat("float", 0.1f);

        Assert.Equal("Zoë\r\nthe 2nd", Crypto.GetPrefsString("nick"));
        Assert.Equal(-7, Crypto.GetPrefsLong("int"));
        Assert.Equal(long.MinValue, Crypto.GetPrefsLong("long"));
        Assert.Equal(0.1f, Crypto.GetPrefsFloat("float", 1));
        Assert.DoesNotContain("Zo", Preferences.GetText("drumroad_nick"));
    }

    /// <summary>
    /// Padding takes at least one byte. So 31 letters fill one block, which is 44 characters in
    /// Base64, while 32 letters need a second block: 64 bytes, 88 characters.
    /// </summary>
    [Theory]
    [InlineData(31, 44)]
    [InlineData(32, 88)]
    public void Texts_fill_whole_blocks_of_32_bytes(int length, int stored)
    {
        Crypto.SetPrefsString("a", new string('x', length));
        Assert.Equal(stored, Preferences.GetText("drumroad_a").Length);
    }

    [Fact]
    public void Defaults_are_stored_only_when_asked()
    {
        Assert.Equal("", Crypto.GetPrefsString("a"));
        Assert.False(Crypto.HasPrefsKey("a"));
        // Reading a missing key with a default also stores that default, unlike the call without
        // one above.
        Assert.Equal(5, Crypto.GetPrefsInt("a", 5));
        Assert.True(Crypto.HasPrefsKey("a"));

        Crypto.SetPrefsString("a", "");
        Assert.Equal("", Crypto.GetPrefsString("a", "unused"));
        Assert.Equal(6, Crypto.GetPrefsInt("a", 6));
        // The 6 from the call before was stored, so it comes back without a default.
        Assert.Equal(6, Crypto.GetPrefsInt("a"));
    }

    [Theory]
    [InlineData("not Base64")]
    [InlineData("AAAA")]
    [InlineData("AAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAA=")]
    public void What_cannot_be_read_stays_until_it_is_written_anew(string foreign)
    {
        Crypto.SetPrefsInt("a", 7);
        string own = Preferences.GetText("drumroad_a");
        Preferences.SetText("drumroad_a", foreign);
        Assert.Equal(3, Crypto.GetPrefsInt("a", 3));
        Assert.Equal("name", Crypto.GetPrefsString("a", "name"));
        // Unlike with a missing key, the default is not written here, so a mere read destroys
        // nothing.
        Assert.Equal(foreign, Preferences.GetText("drumroad_a"));

        Crypto.SetPrefsInt("a", 4);
        Assert.Equal(4, Crypto.GetPrefsInt("a"));
        // The new value takes the key, and the text that could not be read is moved aside.
        Assert.Equal(foreign, Preferences.GetText("drumroad_a#damaged1"));

        // A start with the settings of the first value finds it again.
        (string, string)[] otherWay = [("drumroad_a", foreign), ("drumroad_a#damaged1", own)];
        foreach (var (name, text) in otherWay) Preferences.SetText(name, text);
        Assert.Equal(7, Crypto.GetPrefsInt("a"));
    }

    [Fact]
    public void What_cannot_be_enciphered_leaves_the_old_value()
    {
        Preferences.SetText("drumroad_ключи", "old");
        Crypto.SetPrefsString("ключи", "new");
        // The failure is silent: the call does not throw, and the stored text stays.
        Assert.Equal("old", Preferences.GetText("drumroad_ключи"));
    }
}
