/*
 * Brings a fresh game to an advanced state through the game's own managers. Make begins with
 * default data, then adds knights, items, won stages, the guild's level and money on top of it.
 * SkipGreetings is a separate step that Make does not call; it works on the guild, the greetings
 * and the save file.
 */
using Drumroad.Game.App;

namespace Drumroad.Tools;

/// <summary>The game of somebody for whom every door is open: all knights, a full purse, ten chapters won.</summary>
internal static class VeteranSave
{
    private const int Level = 40, Grade = 5, WeaponLevel = 30, StagesWon = 60, Items = 50, Money = 50_000;

    private static readonly int[] currencies =
        [defRewardType.Gold, defRewardType.Cash, defRewardType.Coin, defRewardType.RedCube, defRewardType.Diamond, defRewardType.Clover];

    public static void Make()
    {
        var (tables, knights) = (AssetManager.Instance, KnightManager.Instance);
        // The defaults have to be loaded before anything is added, because all that follows builds
        // on the managers' loaded state.
        SceneManager.Instance.InitDefaultData();
        SceneManager.Instance.LoadUserData();
        Tutorial.Instance.FinishedSteps = -1;
        // The filter runs along with the loop, so each job is checked after the knights before it
        // were created.
        foreach (var job in tables.KnightList.GetList().Where(job => !knights.IsExistJob(job._job)))
            knights.CreateKnight(KnightManager.GetCreatePlayer(defPlayerType.Knight, job._code));
        // Comes after the creation, so that old and new knights alike are raised.
        foreach (var knight in knights.ltKnightPlayer)
        {
            knight.SetLevelGrade(Grade);
            knight.SetLevel(Level, false);
            knight.ChangeWeaponLevel(WeaponLevel);
        }
        foreach (var item in tables.ItemList.GetList()) GuildItemManager.Instance.NewItem(item._code, Items);
        // The first 60 in the order of the list, or fewer if it is shorter.
        foreach (var stage in tables.StageList.FindStageList(defMapType.Explorer).Take(StagesWon)) ScoreManager.Instance.ClearStage(stage.ID, 0, 3, false);
        ScoreManager.Instance.SaveData();
        GuildManager.Instance.SetLevel(Level);
        var purse = new CUserRewardPacket(showUI: false);
        // Six currencies of 50,000 each go into one packet, handed over once at the end.
        foreach (int money in currencies) purse.AddReward(money, 0, Money);
        RewardManager.Instance.Create(purse);
    }

    /// <summary>Leaves nothing for the town to ask, offer or celebrate on arrival.</summary>
    public static void SkipGreetings()
    {
        var player = GuildManager.Instance;
        player.m_LevelupCount = 0;
        player.CelebrateLevels();
        player.SetAttendReward(1);
        Greetings.AnswerReview();
        Greetings.TakePackageOffer();
        Stores.SaveFile.SetBool("languageChange", true);
    }
}
