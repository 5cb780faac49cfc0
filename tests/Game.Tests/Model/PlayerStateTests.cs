/*
 * Checks the saved state as a whole: which keys a new player writes, that saving and loading give
 * back the same bytes, and that no damaged value stops the game from loading and going on.
 * OwnOneOfEverything fills the records, Damaged makes broken variants of each text, and
 * LoadAndLive loads one and plays through a day with it. Each variant starts from the same sound
 * bytes, so a failure points to a single member.
 */
using System.Text.RegularExpressions;

namespace Drumroad.Game.Tests.Model;

public sealed partial class PlayerStateTests : NewPlayer
{
    private const long Day = GameClock.Day;
    /// <summary>
    /// These are stored through Crypto, so they are read and damaged through it too, not through
    /// SaveFile.
    /// </summary>
    private const string Effects = "knight_timer_list";
    /// <summary>
    /// The ends of int and long, and a number that fits only a long, to bring out overflow in
    /// reading and in later sums.
    /// </summary>
    private static readonly string[] nonsense = ["null", "-1", "2147483647", "-2147483648", "999999999999999", "9223372036854775807", "-9223372036854775808"];

    [Fact]
    public void A_new_player_is_saved_whole_and_comes_back_the_same()
    {
        // The complete list in ordinal order, capitals first. A key that is added, dropped or
        // renamed in the game has to change here too.
        string[] keys =
        [
            "Data_DailyDungeon", "Data_MaterialGoods", "Data_RedCubeGoods", "Data_StageInfo", "Data_buildList", "Data_dailyAchive", "adsCount", "billingList",
            "costumeGoodsCode", "eqiupitem_head_list", "equipitem_accessory_list", "equipitem_body_list", "equipitem_pet_list", "equipitem_wing_list",
            "guilditem_data_list", "historyIDList", "knight_data_1", "knight_data_7", "lifeItemDataList", "mail_data_list", "my_guild_data",
            "my_guild_heart_0", "my_guild_heart_1", "pvp_enemy_data",
        ];
        Assert.Equal(keys, Stores.SaveFile.Keys.Order(StringComparer.Ordinal));

        OwnOneOfEverything();
        var saved = Stores.SaveFile.ToBytes();
        PlayerState.Clear();
        // Saving while everything is cleared must not overwrite the player with emptiness; the
        // load that follows would bring back nothing.
        foreach (var owner in PlayerState.Owners) owner.SaveData();
        PlayerState.Load();
        foreach (var owner in PlayerState.Owners) owner.SaveData();
        Assert.Equal(saved, Stores.SaveFile.ToBytes());
    }

    [Fact]
    public void No_stored_value_keeps_the_player_from_loading_and_living_on()
    {
        OwnOneOfEverything();
        var sound = Stores.SaveFile.ToBytes();
        var texts = Stores.SaveFile.Keys.Where(key => key != "adsCount").ToDictionary(key => key, key => Stores.SaveFile.GetText(key));
        texts[Effects] = Crypto.GetPrefsString(Effects);

        var failures = new SortedSet<string>();
        foreach (var (key, text) in texts)
            foreach (var (member, damaged) in Damaged(text))
            {
                // The managers are renewed before the sound bytes go in, so nothing from the last
                // variant reaches this one.
                Singletons.Renew();
                Stores.MoveTo(null);
                Stores.SaveFile.Replace(sound);
                if (key == Effects) Crypto.SetPrefsString(key, damaged);
                else Stores.SaveFile.SetText(key, damaged);
                // Failures are collected so that one run shows them all. The line leaves out the
                // value, so several values failing in the same way make one entry.
                if (Record.Exception(LoadAndLive) is { } thrown) failures.Add($"{key} {member}: {thrown.GetType().Name} in {thrown.TargetSite?.Name}");
            }
        Assert.True(failures.Count == 0, string.Join('\n', failures));
    }

    /// <summary>
    /// Lists that are empty for a new player would give Damaged no members to change, so each gets
    /// an entry.
    /// </summary>
    private void OwnOneOfEverything()
    {
        var knight = KnightManager.Instance.FindJob(defKnightJob.Knight)!;
        knight.myEquip.NewEquipItem(20006011);
        knight.NewTimeData(eKnightTimeType.Buff, Clock.Now + Day);
        HistoryManager.Instance.AddID(20006011);
        GuildItemManager.Instance.NewItem(10001101, 3);
        GuildManager.Instance.UseHeart(defHeart.Stage, 5);
        ScoreManager.Instance.ClearStage(10101, 1000, 3, true);
        PvpManager.Instance.RefreshPvpUser();
        NetUser.Instance.DeliverBillingItem(AssetManager.Instance.BillingItem.Find(row => row._rewardType == defRewardType.Days30)!._ProductID);
        LifeItemManager.Instance.myLifeItemDataList.Add(new() { id = 1, code = 2 });
        // The item was put straight into the list, so saving has to be asked for.
        LifeItemManager.Instance.SaveData();
    }

    private static void LoadAndLive()
    {
        // Loading alone is not enough: a bad number may do harm only when a day begins, a reward
        // is paid or a new id is made.
        PlayerState.Load();
        PlayerState.BeginDay();
        foreach (var owner in PlayerState.Owners) owner.BeginDay();
        GuildManager.Instance.AddExp(500);
        // Taking a mail removes it from the list, so the loop goes through a copy.
        foreach (var mail in MailManager.Instance.mailList.ToList())
        {
            Assert.NotNull(mail.strBody);
            MailManager.Instance.ItemGetAndRemove(mail.id);
        }
        StageManager.Instance.SetStageMode(GAMEMODE.PVP, null);
        StageManager.Instance.SetStageResult(true);
        Assert.True(InvenManager.Instance.NewInvenItem(0, 20006011));
        // A stored id at the top of long must not make the next one wrap round to a negative
        // number.
        Assert.InRange(InvenManager.Instance.GetLastItem(defEquipSlotType.Costume1)!.GetID(), 1, long.MaxValue);
    }

    /// <summary>The text as other things than it should be, and with each member in turn at what it should not hold.</summary>
    private static IEnumerable<(string Member, string Text)> Damaged(string text)
    {
        // The last variant cuts off the final character, as a write that broke off would.
        foreach (string whole in (string[])["", "null", "[null]", "{}", "[{}]", text[..^1]]) yield return ("as a whole", whole);
        // Each member name is damaged only where it first occurs, which keeps the number of loads
        // down in long lists.
        foreach (var member in Member().Matches(text).DistinctBy(found => found.Groups[1].Value))
            foreach (string value in nonsense)
                yield return (member.Groups[1].Value, text.Remove(member.Groups[2].Index, member.Groups[2].Length).Insert(member.Groups[2].Index, value));
    }

    /// <summary>
    /// Group 1 is the member's name and group 2 its value: a whole number, a string, or an array up
    /// to its first closing bracket. Members holding true, false, null or an object are not matched
    /// and so stay as they are.
    /// </summary>
    [GeneratedRegex("""
        "(\w+)":(-?\d+|"[^"]*"|\[[^\]]*\])
        """)]
    private static partial Regex Member();
}
