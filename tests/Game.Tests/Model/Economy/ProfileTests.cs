using Drumroad.Engine.Storage;
using Drumroad.Game.App;
using Drumroad.Game.Model;
using Drumroad.Game.Model.Economy;

namespace Drumroad.Game.Tests.Model.Economy;

public sealed class ProfileTests
{
    public ProfileTests()
    {
        Stores.MoveTo(null);
        Singletons.Renew();
    }

    [Fact]
    public void A_new_player_is_read_back()
    {
        PlayerState.BeginNew();
        var profile = GuildManager.Instance;
        Assert.Equal((5000, 50, 30, 9), (profile.GetGold(), profile.GetCash(), profile.GetHeartCount(0), profile.GetHeartCount(1)));
        Assert.True(profile.AddExp(250));
        string saved = Stores.SaveFile.GetText("my_guild_data");

        PlayerState.Clear();
        PlayerState.Load();
        Assert.Equal(3, profile.GetLevel());
        profile.SaveGameData();
        Assert.Equal(saved, Stores.SaveFile.GetText("my_guild_data"));
    }
}
