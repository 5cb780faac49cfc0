/*
 * Chooses what happens first when the player enters the town. JudgeGuildLevelUp is the way in:
 * levels to celebrate come before a story, and a story before the ordinary greeting. Greet tries
 * the day's present, then a request for a review, then advice or the screen of the mode kept in
 * prevGameMode. The celebration runs as a routine on the hub and ends with a building, a story or
 * the open town, without going on to Greet.
 */
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Hub.Parts;

/// <summary>What greets the player who enters the town: a new level, a story, the day's present, or the menu that the last battle began in.</summary>
internal sealed class TownArrival(UI_House hub, Cha_Control_House town)
{
    private const int FromTitle = -1;
    private const int LevelToastHeight = -140;

    public void JudgeGuildLevelUp()
    {
        if (GuildManager.HasLevelsToCelebrate) hub.StartRoutine(ShowGuildLevelUp());
        else if (town.SetStory()) hub.ShowNextWork(false);
        else Greet();
    }

    private static void MoveUrl_Yes()
    {
        Greetings.AnswerReview();
        Links.Open(Common.Review.Uri);
    }

    private void Greet()
    {
        hub.EnterTown();
        // The present's screen is tried only when the reward is not 1. If it opens, everything in
        // this block is skipped, yet the kept mode is still cleared below.
        if (GuildManager.Instance.GetAttendReward() == 1 || UI_Control.Instance.StartUI(eGUISetID.Present) is null)
        {
            hub.UnuseUIOff(false);
            if (Common.Review.IsSet && Greetings.IsReviewDue)
            {
                Dialogs.CommonPopup(eCommonPopupType.YESNO, Localization.Get("review"), MoveUrl_Yes, Greetings.AnswerReview);
                // Leaves before prevGameMode is cleared, so the mode is still there for the next
                // greeting.
                return;
            }
            if (StageManager.Instance.GetSolution()) Advise();
            else ReopenMode(Preferences.GetInt("prevGameMode"));
        }
        Preferences.SetInt("prevGameMode", 0);
        hub.ShowNextWork(true);
    }

    /// <summary>After a defeat. A lesson that keeps other screens shut would scold the player for it.</summary>
    private void Advise()
    {
        if (Tutorial.Instance.OnlyOpenUI() < 1) hub.UIOn_Solution();
    }

    private void ReopenMode(int before)
    {
        // The order matters: -1 and below are taken first, then every quest mode, then single
        // modes. A mode without a case opens nothing.
        switch (before)
        {
            case <= FromTitle:
                if (Greetings.TakePackageOffer()) hub.UIOn_NewPackage();
                break;
            case var quest when GAMEMODE.IsQuest(quest): hub.UIOn_Quest(); break;
            case GAMEMODE.PVP: hub.UIOn_StagePvp(); break;
            case GAMEMODE.WEEKLY: hub.UIOn_Weekly(); break;
            case GAMEMODE.DEFENSE: hub.UIOn_StageDefense(); break;
            case GAMEMODE.UNDEAD: hub.UIOn_StageUndead(); break;
            case GAMEMODE.PVPCONTROL: hub.UIOn_StageArena(); break;
            case GAMEMODE.RAID_CLAN: UI_Control.Instance.StartUI(eGUISetID.ClanRaid); break;
        }
    }

    /// <summary>Celebrates a new level, then whatever it has built.</summary>
    private IEnumerator ShowGuildLevelUp()
    {
        var gifts = GuildManager.Instance.CelebrateLevels();
        int level = GuildManager.Instance.GetLevel();
        WorldBlur.Set(true);
        town.CinemaOn(true);
        var banner = Templates.Create("UI/set_guildLvUp", hub.Object)!;
        banner.Part<Label>("box/num_level").Text = level.ToString();
        yield return Wait.Seconds(.5f);

        var toast = RewardManager.ToastOf(defRewardPacket.GuildLevelUp, gifts);
        toast.m_posY = LevelToastHeight;
        ItemPopupManager.Instance.NewItemPopup(toast);
        town.sound?.TempSoundLoad("bgm_guildup", false);
        yield return Wait.Seconds(2);
        // The banner stands for at least 2.5 seconds, and longer while the toast is still the
        // current popup.
        yield return Wait.Until(() => ItemPopupManager.Instance.GetItemPopup() != toast);

        WorldBlur.Set(false);
        // Rewards are listed from level 1, so level 5 reads index 4.
        var row = AssetManager.Instance.GuildReward[level - 1]!;
        // With a building to show, the scene passes to HouseManager with the cinema view still on.
        // Otherwise the town opens here, and the view ends unless a story takes it over.
        if (BuildManager.Instance.FindCode(row._buildCode) is { } built && hub.World.FindTag<HouseManager>("houseObjPoint") is { } manager)
            manager.SetBuildLevelupObj(built.m_Assset._index, row._buildLevel, true);
        else
        {
            hub.EnterTown();
            if (!town.SetStory()) town.CinemaOn(false);
        }
        banner.FadeTo(0, .4f);
        banner.Destroy(1);
    }
}
