using Drumroad.Rules.Model.Economy;
using Drumroad.Rules.Model.Equipment;
using Drumroad.Rules.Model.Items;
using Drumroad.Rules.Model.Knights;
using Drumroad.Rules.Model.People;
using Drumroad.Rules.Model.Runs;
using Drumroad.Rules.Model.Shops;
using Drumroad.Rules.Model.Town;

namespace Drumroad.Rules.Model;

/// <summary>The owners of the player's state, in the order in which they load, clear and take their defaults.</summary>
public static class PlayerState
{
    public static IEnumerable<IPlayerData> Owners =>
    [
        GuildManager.Instance, GuildItemManager.Instance, BuildManager.Instance, KnightManager.Instance, InvenManager.Instance,
        ScoreManager.Instance, MailManager.Instance, FriendManager.Instance, MaterialShopMng.Instance, RedCubeShopMng.Instance,
        DailyDungeonManager.Instance, LifeItemManager.Instance, PvpManager.Instance, HistoryManager.Instance, AchiveManager.Instance,
        NetUser.Instance,
    ];

    /// <summary>Compiles the cipher and the records' readers ahead: that takes far longer than reading the fullest save. For any thread.</summary>
    public static void WarmUp()
    {
        Crypto.WarmUp();
        Json.WarmUp(new TaGuildData { chapterClearList = [0] });
        Json.WarmUp(new HeartData());
        Json.WarmUp(new SaveKnightData());
        Json.WarmUp(new long[1]);
        ListOf<GuildItemData>();
        ListOf<BuildBaseData>();
        ListOf<BaseEquipItem>();
        ListOf<BaseScoreData>();
        ListOf<MailItemData>();
        ListOf<MaterialGoodsData>();
        ListOf<DailyDungeonData>();
        ListOf<FriendKnightData>();
        ListOf<CAchiveData>();
        ListOf<SaveBillingData>();
        ListOf<KnightTimeData>();
        ListOf<BaseFriendData>();
        ListOf<LifeItemData>();

        static void ListOf<T>() where T : new() => Json.WarmUp<List<T>>([new()]);
    }

    public static void Load()
    {
        foreach (var owner in Owners) owner.LoadData();
        Tutorial.Instance.CheckTutorial();
    }

    public static void Clear()
    {
        foreach (var owner in Owners) owner.ClearData();
        // What these hold is in no store, and the next save may be another player's.
        StageManager.Renew();
        ArenaManager.Renew();
    }

    /// <summary>A new player, on the first day. What was bought stays bought.</summary>
    public static void BeginNew()
    {
        StageManager.BeginAtFirstStage();
        GuildManager.ForgetLevelsToCelebrate();
        foreach (var owner in Owners)
        {
            if (owner is NetUser) owner.LoadData();
            else owner.SetDefaultData();
        }
        BeginDay();
    }

    /// <summary>For the town: renews what is new each day when the date has changed. True when it did.</summary>
    public static bool BeginDay() => GuildManager.Instance.TodayFirstLoginCheck();
}
