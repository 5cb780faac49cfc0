/*
 * Plays the cloud save through the options screen, with two computers that are two folders under
 * one temporary root and a third folder as the cloud. The constructor plays and uploads on
 * "first", then starts afresh on "second", where each test goes on. Begin and Boot change the
 * computer, Choose presses an options button and waits for the answer, and Told holds the message
 * that the tests compare. The stores and managers are process-wide, so Dispose points the stores
 * elsewhere before the root is deleted.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Tests.Services;

/// <summary>Each test begins with a copy that was saved on one computer, and a new player in the town of another.</summary>
public sealed class CloudTests : ServiceFixture
{
    private const int Gold = 123_456, PlayTime = 500;

    private readonly string root = Directory.CreateTempSubdirectory("drumroad-").FullName;
    private readonly long[] team;

    /// <summary>
    /// The order counts: the first game is filled and uploaded before Begin moves the stores to the
    /// second folder. Afterwards the copy has a play time of 500 and the running game 1, so loading
    /// is allowed and saving has to ask.
    /// </summary>
    public CloudTests()
    {
        Outside.Set("DRUMROAD_CLOUD", Path.Combine(root, "cloud"));
        Begin("first", PlayTime);
        GuildManager.Instance.GetData().SetGold(Gold);
        GuildManager.Instance.GetData().SetLevel(10);
        GuildManager.Instance.SaveGameData();
        UserManager.Instance.SetNickName("Turnip", save: true);
        StageManager.Instance.SetWorld(defStage.NormalMode);
        // Set on the first computer only. The kill test later gets its own default of .5 on the
        // second, which shows that the volume does not travel with the copy.
        Crypto.SetPrefsFloat("volume_sfx", .9f);
        // Slot 0 takes the last knight, slot 1 the one before it, and so on.
        for (int slot = 0; slot < KnightManager.TeamSize; slot++) KnightManager.Instance.SetGameTeamId(slot, Knights[^(slot + 1)].id, true);
        team = Team;
        Choose("bt_save");
        Assert.Equal(Localization.Get("msg_save"), Told);
        Begin("second", 1);
    }

    private string Copy => Path.Combine(root, "cloud", "SaveFile.dat");
    /// <summary>
    /// An empty slot counts as 0, so there are always TeamSize numbers and two teams can be
    /// compared as text.
    /// </summary>
    private static long[] Team => [.. Enumerable.Range(0, KnightManager.TeamSize).Select(slot => KnightManager.Instance.GetGameTeamPlayer(slot)?.id ?? 0)];

    public override void Dispose()
    {
        Stores.MoveTo(null);
        Directory.Delete(root, true);
        base.Dispose();
    }

    [Theory]
    [InlineData("never")]
    [InlineData("at the message")]
    [InlineData("in the restart")]
    [InlineData("at the title")]
    public void A_copy_arrives_whole_or_not_at_all_when_killed(string when)
    {
        // The second player's own state, with no nickname yet. It must come back untouched when
        // the game dies before the message is confirmed.
        var own = (GuildManager.Instance.GetGold(), "", string.Join(' ', Team), StageManager.Instance.GetWorld());
        Choose("bt_load");
        Assert.Equal(Localization.Get("msg_load"), Told);
        // The old game runs on behind the message, and writes.
        GuildManager.Instance.SaveGameData();
        // Puts the old game's late save on the disk, where it must not mix with the copy.
        Stores.Flush();
        // The cases differ in where the process ends. "at the message" boots with the box
        // unanswered, "in the restart" boots right after the press, "at the title" lets the
        // restart run first, and "never" does not boot at all.
        if (when != "at the message") Click(Box!, "bt_ok");
        if (when is "never" or "at the title") Run(1);
        if (when != "never") Boot("second");
        if (when != "never") Title();

        Click(Main, "bt_start");
        var found = (GuildManager.Instance.GetGold(), UserManager.Instance.NickName, string.Join(' ', Team), StageManager.Instance.GetWorld());
        Assert.Equal(when == "at the message" ? own : (Gold, "Turnip", string.Join(' ', team), defStage.NormalMode), found);
        Assert.Equal(.5f, Crypto.GetPrefsFloat("volume_sfx", .5f));
        if (when == "at the message") return;
        Assert.Equal(PlayTime, SavedGame.PlayTime);
        // The game that was replaced is kept beside the new one: its play time of 1 shows that the
        // backup is the second computer's and not the copy.
        var backup = Store.From(File.ReadAllBytes(Path.Combine(root, "second", "beforeLoad.dat")))!;
        Assert.Equal((SaveState.Sound, 1), (SavedGame.StateOf(backup), SavedGame.PlayTimeOf(backup)));
    }

    [Theory]
    [InlineData("missing", "There is no data.")]
    [InlineData("cut short", "There is no data.")]
    [InlineData("no profile", "There is no data.")]
    [InlineData("newer", "cloud_newer")]
    [InlineData("less played", "aleadyRecentSave")]
    public void A_copy_that_would_lose_something_is_refused(string fault, string told)
    {
        // Each fault is worked into the real copy, so nothing else can be the reason for the
        // refusal. "less played" sets 0, just below the 1 of the running game, and "cut short"
        // drops the last 9 bytes.
        var copy = Store.From(File.ReadAllBytes(Copy))!;
        if (fault == "no profile") copy.SetText("my_guild_data", "{");
        if (fault == "newer") copy.SetInt("version", 999);
        if (fault == "less played") copy.SetLong("playTime", 0);
        File.WriteAllBytes(Copy, copy.ToBytes()[..^(fault == "cut short" ? 9 : 0)]);
        if (fault == "missing") File.Delete(Copy);
        Choose("bt_load");
        Assert.Equal(Localization.Get(told), Told);
    }

    [Fact]
    public void Saving_asks_before_it_buries_a_longer_game_and_owns_up_to_a_failure()
    {
        var before = File.ReadAllBytes(Copy);
        // A folder with this name gets in the way of the write. The save then reports
        // cloud_notWritten, and the earlier copy must keep its bytes.
        Directory.CreateDirectory(Copy + ".new");
        Choose("bt_save");
        Assert.Equal(Localization.Get("confirm_cloudOverwrite"), Told);
        Click(Box!, "bt_yes");
        Answered();
        Assert.Equal(Localization.Get("cloud_notWritten"), Told);
        Assert.Equal(before, File.ReadAllBytes(Copy));
    }

    [Fact]
    public void A_folder_that_does_not_answer_holds_nobody_up()
    {
        LoginMng.Instance.Cloud = new SleepingDrive();
        SideMenu("bt_option");
        // Choose would not do here, as its Answered lets hardly any game time pass while it waits
        // for an answer that never comes. The limit falls between Run(9) and the 1.5 after it.
        Click(Front, "bt_load");
        Run(9);
        Assert.True(BusyMark.IsLoading());
        Run(1.5f);
        Assert.Equal((false, Localization.Get("cloud_noAnswer")), (BusyMark.IsLoading(), Told));
    }

    private sealed class SleepingDrive : ICloud
    {
        public Task<byte[]?> Read() => new TaskCompletionSource<byte[]?>().Task;
        public Task<bool> Write(byte[] copy) => new TaskCompletionSource<bool>().Task;
    }

    /// <summary>Forgets all that is not on the disk, as a new process does.</summary>
    private void Boot(string computer)
    {
        // The stores move before the singletons are renewed, so that the new managers find this
        // computer's data.
        _ = new Engine.Scenes.World();
        Stores.MoveTo(Path.Combine(root, computer));
        Singletons.Renew();
    }

    private void Begin(string computer, long playTime)
    {
        Boot(computer);
        Stores.SaveFile.SetLong("playTime", playTime);
        PlayerState.BeginNew();
        Arrive();
    }

    private static void Choose(string button)
    {
        SideMenu("bt_option");
        Click(Front, button);
        Answered();
    }
}
