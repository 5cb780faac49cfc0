/*
 * Leads a game through its title screen with saves that are damaged, incomplete or too new. The
 * constructor writes a sound save with a knight and 7000 gold. StoreProfile then puts another
 * profile over it and flushes, which leaves the sound one as the older file. Title starts afresh
 * from the disk, PressStart clicks the start button, and Told reads the text of the dialog that is
 * open.
 */
using Drumroad.Game.App;
using Drumroad.Game.Ui.Framework.Popups;

namespace Drumroad.Game.Tests.App;

/// <summary>What a player meets at the title when the save on the disk is not as it should be.</summary>
public sealed class SavedGameTests : FreshGame
{
    private const string Profile = "my_guild_data";
    private const int Gold = 7000;

    private readonly string folder = Directory.CreateTempSubdirectory("drumroad-").FullName;

    private static GameManager Game => GameManager.Instance;
    /// <summary>
    /// Null means that no dialog is open.
    /// </summary>
    private static string? Told => Dialogs.Shown?.Object.Part<Label>("window/txt_info").Text;

    public SavedGameTests()
    {
        Stores.MoveTo(folder);
        PlayerState.BeginNew();
        KnightManager.Instance.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, 30001003));
        GuildManager.Instance.GetData().SetGold(Gold);
        GuildManager.Instance.SaveGameData();
        // This flush has to come before a test's own one, or there would be no older copy to fall
        // back on.
        Stores.Flush();
    }

    public override void Dispose()
    {
        // Destruction takes effect in a step, so one must follow. The stores then write what is
        // left and leave the folder before it is deleted; the base comes last because World is
        // still needed here.
        Game.Object.Destroy();
        World.Step();
        Stores.Flush();
        Stores.MoveTo(null);
        Directory.Delete(folder, true);
        base.Dispose();
    }

    [Theory]
    [InlineData("{\"level\":3,\"gold\":12")]
    [InlineData("")]
    [InlineData(null)]
    public void A_lost_profile_comes_back_with_the_save_before(string? stored)
    {
        StoreProfile(stored);
        Title();
        // The loss is told at the title already, before start is pressed.
        Assert.Equal(Localization.Get("store_FileRestored"), Told);
        Dialogs.Shown!.Back();

        PressStart();
        Assert.Equal(Gold, GuildManager.Instance.GetGold());
        Stores.Flush();
        Assert.Single(Directory.GetFiles(folder, "save.dat.damaged*"));
    }

    [Theory]
    [InlineData("null")]
    [InlineData(null)]
    public void Without_a_good_copy_the_player_is_asked_and_keeps_the_rest(string? stored)
    {
        StoreProfile(stored);
        // Without the older file nothing is left to restore from, so the game has to ask.
        File.Delete(Path.Combine(folder, "save.dat.old"));
        Title();
        PressStart();
        Assert.Equal(Localization.Get("confirm_newProfile"), Told);
        Dialogs.Shown!.Back();
        // Going back from the question is a refusal: nothing is loaded and no scene change is
        // under way.
        Assert.False(Game.loadSceneOn || GuildManager.Instance.IsLoaded);

        PressStart();
        Pointer.Click(Dialogs.GetPopUpYesButton()!);
        Assert.Equal(("House", true, 3), (Game.nextSceneName, Game.loadSceneOn, KnightManager.Instance.GetCount()));
        Assert.Equal(TutorialStep.None, Tutorial.Instance.GetStoryIndex());
    }

    [Theory]
    [InlineData("{\"level\":3}")]
    [InlineData("{\"level\":\"in a form to come\"}")]
    [InlineData(null)]
    public void A_newer_save_is_refused_every_time_and_stays_as_it_is(string? stored)
    {
        // The version alone must decide: the profiles are readable, of another form or missing,
        // and the answer is the same.
        Stores.SaveFile.SetInt("version", 999);
        StoreProfile(stored);
        Title();
        var before = Stores.SaveFile.ToBytes();
        // The second round shows that the first refusal left nothing behind that would let the
        // save through.
        for (int i = 0; i < 2; i++)
        {
            PressStart();
            Assert.Equal(Localization.Get("errorCode_10014"), Told);
            Dialogs.ClosePopup();
            Run(6);
        }
        Assert.Equal(before, Stores.SaveFile.ToBytes());
    }

    [Fact]
    public void Damage_found_behind_the_curtain_is_told_afterwards_until_it_was_read()
    {
        // The file itself is sound and only two of its values are cut off, so the damage comes to
        // light when they are read during loading.
        Stores.SaveFile.SetText("guilditem_data_list", "[{");
        Stores.SaveFile.SetText("mail_data_list", "[{");
        Stores.Flush();
        Title();
        PressStart();
        World.Step();
        Game.LoadSceneFinish();
        World.Step();
        Dialogs.SimpleError_Direct("A toast takes the notice's place");
        // Closing the toast that took the notice's place does not count as reading the notice, so
        // the next step shows it again. Going back from the notice itself settles it.
        Dialogs.ClosePopup();
        World.Step();
        Assert.Equal(Localization.Get("store_ValueDamaged"), Told);

        Dialogs.Shown!.Back();
        World.Step();
        Assert.Null(Told);
    }

    /// <summary>
    /// Null removes the key altogether, as opposed to storing a text that is no profile.
    /// </summary>
    private static void StoreProfile(string? text)
    {
        if (text is null) Stores.SaveFile.Delete(Profile);
        else Stores.SaveFile.SetText(Profile, text);
        Stores.Flush();
    }

    private void Title()
    {
        // Renewing the singletons and moving to the same folder again stands in for a restart:
        // nothing from memory may help the game to load.
        Singletons.Renew();
        Stores.MoveTo(folder);
        Stores.Serve(World);
        World.LoadScene("Login");
        Run(0.1f);
    }

    private static void PressStart() => Pointer.Click(World.FindTag("ui")!.Part("bt_start"));
}
