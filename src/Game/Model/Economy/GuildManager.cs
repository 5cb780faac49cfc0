/*
 * Keeps the player's profile in one GuildData, which GetData returns and ValidFlagCheck reads,
 * while SaveGameData passes the request on to SaveData.
 */
namespace Drumroad.Game.Model.Economy;

/// <summary>The player's own profile: purse, level, hearts, counters.</summary>
public sealed partial class GuildManager : PlayerData<GuildManager>
{
    private GuildData data = new();

    public GuildData GetData() => data;

    public void SaveGameData() => SaveData();

    protected override void Read() { }

    protected override void Forget() { }

    protected override void BeginNew() { }

    protected override void Write() { }
}
