/*
 * Names the screens by number; ScreenTable holds what belongs to each. The numbers matter as well
 * as the names: the tutorial gives its allowed screen as an int, which UI_Control compares with
 * the cast id. If it gives 3, the Main1 screens other than Quest are refused, save OptionInfo and
 * Present.
 */
namespace Drumroad.Game.Ui.Framework.Screens;

/// <summary>Every screen of the game. What each looks like and how it opens stands in <see cref="ScreenTable"/>.</summary>
public enum eGUISetID
{
    /// <summary>
    /// The Owner of a screen that has none. No screen is registered under it, so calls reach just
    /// the screen itself.
    /// </summary>
    None = 0,
    GameMode_Explore = 1, GameMode_Pvp = 2, Quest = 3, Dispatch = 4, Weekly = 5, GameMode_Defense = 6, GameMode_Undead = 7,
    KnightInfo = 10, InvenEquip = 11, UpgradeWeapon = 12, LevelGradeUp = 13, DailyMission = 14, Polishing = 15,
    GuildlReward = 20, Flag = 21, InvenGuildItem = 22, FlagClan = 26, Notice = 27, World = 28, ClanRaid = 29,
    Arena = 30, TeamSet = 31, ChangeNick = 32, RepeatPlay = 33, ClanTreasure = 41,
    OptionInfo = 50, MailList = 51, StageFriend = 53, Present = 54, Solution = 55, Present2 = 57, Present3 = 58,
    ScreenShot = 60, GachaRate = 61, Milestones = 62,
    Shop = 100, set_buyCha = 101, ShopMaterial = 102, Roulette = 103, Book = 106, EventBanner = 107, GachaRewardInfo = 108,
    Shop_LevelUp = 109, Customer = 110, StageReward = 111, Shop_SpecialWing = 112, Shop_NewPackage = 113,
    GachaShop = 199, GDPR = 200, EventShare = 300,
    Popup_Detail = 1001, Popup_Material = 1002, Popup_Quest = 1003, Popup_Combine = 1004, Popup_Compose = 1005,
    Popup_Guide_League = 1006, Popup_Guide_Pvp = 1007, Popup_Guide_Defence = 1008, Popup_Guide_ClanWar = 1009,
    Popup_Short = 1010, Popup_Guide_Arena = 1012, Popup_Transcend = 1013,
    MoreGame = 8888, Snack = 9999,
}
