/*
 * Decides what a player meets on entering the town. JudgeGuildLevelUp tries the cases in order,
 * and the first that applies ends the search: a level to celebrate, a story, the attendance
 * present, a request for a review, and at last the screen that suits the previous battle. That
 * battle's mode is kept in the preference "prevGameMode", which ReopenMode reads and FinishArrival
 * sets to 0, so FinishArrival must come after.
 */
using Drumroad.Game.App;
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Hub;

/// <summary>What greets the player who enters the town.</summary>
public sealed partial class UI_House
{
    private const int FromTitle = -1;
    private const int LevelToastHeight = -140;

    public void JudgeGuildLevelUp()
    {
        if (Crypto.GetPrefsInt("GuildLvUp") >= 1)
        {
            StartRoutine(ShowGuildLevelUp());
            return;
        }
        // True means that a story has taken over, so the town is not entered and no greeting
        // opens.
        if (script_cha.SetStory())
        {
            ShowNextWork(false);
            return;
        }
        EnterTown();
        // Both must hold: a reward value other than 1, and a present screen that really opened. If
        // StartUI answers null, the arrival goes on as if there were no present.
        if (GuildManager.Instance.GetAttendReward() != 1 && Greet(eGUISetID.Present))
        {
            FinishArrival();
            return;
        }
        UnuseUIOff(false);
        // Returns before ReopenMode, so that no menu opens on top of the question.
        if (Common.Review.IsSet && Greetings.IsReviewDue)
        {
            GameManager.Instance.CommonPopup(eCommonPopupType.YESNO, Localization.Get("review"), MoveUrl_Yes, Greetings.AnswerReview);
            return;
        }
        ReopenMode();
        FinishArrival();
    }

    public void HouseLevelUpFinish()
    {
        // Ends the film only if no story follows; otherwise the film state is left alone and the
        // tutorial mark is set.
        if (!script_cha.SetStory()) script_cha.CinemaOn(false);
        else SetTutorialMark(GameManager.Instance.GetTutorialIndex());
    }

    private void EnterTown()
    {
        if (KnightManager.Instance.GetCount() >= KnightManager.TeamSize)
        {
            // A full team starts at the lineup, which is area 0. The index is set directly,
            // without the showing and hiding that SetArea does. With fewer knights the main knight
            // is selected instead.
            script_cam.SetPosX_Direct(TownPlan.LineupX, true);
            areaIndex = 0;
        }
        else script_cha.SelectMainKnight(KnightManager.Instance.GetMainKnight(), false);
    }

    /// <summary>Opens something that the player did not ask for.</summary>
    private static bool Greet(eGUISetID id) => UI_Control.Instance.StartUI(id) is not null;

    /// <summary>Advice after a defeat, an offer at the first arrival, or the menu that the last battle began in.</summary>
    private static void ReopenMode()
    {
        int before = Preferences.GetInt("prevGameMode");
        if (StageManager.Instance.GetSolution())
        {
            // A lesson that keeps other screens shut would scold the player for it.
            if (GameManager.Instance.OnlyOpenUI() < 1) Greet(eGUISetID.Solution);
            return;
        }
        // An arrival from the title has no battle behind it, so at most the package offer opens.
        if (before <= FromTitle)
        {
            if (Greetings.TakePackageOffer()) Greet(eGUISetID.Shop_NewPackage);
            return;
        }
        // RESCUE up to and including 9 all lead back to the quest menu. A mode that is not named
        // gives None, and nothing opens.
        eGUISetID menu = before switch
        {
            >= GAMEMODE.RESCUE and <= 9 => eGUISetID.Quest,
            GAMEMODE.PVP => eGUISetID.GameMode_Pvp,
            GAMEMODE.WEEKLY => eGUISetID.Weekly,
            GAMEMODE.DEFENSE => eGUISetID.GameMode_Defense,
            GAMEMODE.UNDEAD => eGUISetID.GameMode_Undead,
            GAMEMODE.PVPCONTROL => eGUISetID.Arena,
            GAMEMODE.RAID_CLAN => eGUISetID.ClanRaid,
            _ => eGUISetID.None,
        };
        if (menu != eGUISetID.None) Greet(menu);
    }

    private void FinishArrival()
    {
        // Without this, the next arrival would open the same menu again even if no new battle had
        // been fought.
        Preferences.SetInt("prevGameMode", 0);
        ShowNextWork(true);
    }

    /// <summary>Celebrates a new level, then whatever it has built.</summary>
    private IEnumerator ShowGuildLevelUp()
    {
        // Runs as a routine: blur and film go on first, the banner stands for half a second, and
        // only then do the gifts appear.
        var gifts = GuildManager.Instance.CelebrateLevels();
        int level = GuildManager.Instance.GetLevel();
        WorldBlur.Set(true);
        script_cha.CinemaOn(true);
        var banner = Templates.Create("UI/set_guildLvUp", Object)!;
        banner.Part<Label>("box/num_level").Text = level.ToString();
        yield return Wait.Seconds(.5f);

        var toast = RewardManager.ToastOf(defRewardPacket.GuildLevelUp, gifts);
        toast.m_posY = LevelToastHeight;
        ItemPopupManager.Instance.NewItemPopup(toast);
        script_sound?.TempSoundLoad("bgm_guildup", false);
        yield return Wait.Seconds(2);
        // After at least two seconds, waits until the current popup is no longer this toast,
        // whether none is left or another has followed.
        yield return Wait.Until(() => ItemPopupManager.Instance.GetItemPopup() != toast);

        WorldBlur.Set(false);
        // Rows count from 0 and levels from 1, so level 5 reads row 4.
        var row = AssetManager.Instance.GuildReward[level - 1]!;
        // Needs both the building that the row names and the house manager in the world. This way
        // leaves the film on, and HouseLevelUpFinish holds the matching end. If either is missing,
        // the town is entered at once and the film ends unless a story starts.
        if (BuildManager.Instance.FindCode(row._buildCode) is { } built && World.FindTag<HouseManager>("houseObjPoint") is { } manager)
            manager.SetBuildLevelupObj(built.m_Assset._index, row._buildLevel, true);
        else
        {
            EnterTown();
            if (!script_cha.SetStory()) script_cha.CinemaOn(false);
        }
        // The fade takes .4, so the banner is out of sight before the delay of 1 is over.
        banner.FadeTo(0, .4f);
        banner.Destroy(1);
    }
}
