/*
 * Holds one row for each screen that can be opened, read by UI_Control before and after it builds
 * the screen. StartUI looks the id up here: without a row it returns null and nothing is built.
 * The row's layer then decides which open screens must close, its template is built if no live
 * copy is kept, and its call names are offered to the screen and its owner. Later the same row
 * steers the back key, presses beside the screen, the new day, and what is thrown away together.
 */
using static Drumroad.Game.Ui.Framework.Screens.eGUILayer;
using static Drumroad.Game.Ui.Framework.Screens.eGUISetID;
using static Drumroad.Game.Ui.Framework.Screens.eTwinUI_Type;
using static Drumroad.Game.Ui.Framework.Screens.Midnight;

namespace Drumroad.Game.Ui.Framework.Screens;

/// <summary>All screens and popups, in the order of what they belong to.</summary>
public static class ScreenTable
{
    /// <summary>
    /// ToDictionary throws on a second row with the same id, and as this is a static field the
    /// whole table would then be unusable. Opening closes the open screens whose layer is equal or
    /// higher: TeamSet (Sub1, 11) leaves Quest (Main1, 2) open beneath it, while Quest closes
    /// TeamSet. Fix is 1, so GDPR closes the others of the table, and the back key does not close
    /// it by itself. An empty call name means that no call is made. A row with an Owner needs call
    /// names of its own, because the owner hears them too: with the default OnStartUI, opening
    /// LevelGradeUp would also start KnightInfo again.
    /// </summary>
    private static readonly Dictionary<eGUISetID, ScreenEntry> entries = new ScreenEntry[]
    {
        // Ways to play
        new(GameMode_Explore, "UI/set_Stage_Explore", Main1, Position),
        new(GameMode_Pvp, "UI/set_Stage_Pvp", Blur: false, Midnight: OpensAnew),
        new(GameMode_Defense, "UI/set_Stage_Defense", Blur: false, Midnight: OpensAnew),
        new(GameMode_Undead, "UI/set_undead", Blur: false, Midnight: OpensAnew),
        new(Quest, "UI/set_Quest", Main1, Position, Midnight: OpensAnew),
        new(Weekly, "UI/set_Weekly", Main1, Position, Blur: false, Midnight: OpensAnew),
        new(Dispatch, "UI/set_dispatch"),
        new(eGUISetID.World, "UI/set_world", Blur: false),
        new(Arena, "UI/set_arena", Blur: false, Midnight: OpensAnew),
        new(ClanRaid, "UI/set_clanRaid", Midnight: OpensAnew),
        new(ClanTreasure, "UI/set_clanTreasure"),
        new(StageFriend, "UI/set_friendQuest", Main1, Active, Blur: false, Midnight: OpensAnew),
        new(StageReward, "UI/set_stageReward", Sub1),
        new(TeamSet, "UI/set_teamSet", Sub1, Blur: false),
        new(RepeatPlay, "UI/set_repeatPlay", Sub2, Blur: false),

        // Knights and their things
        new(KnightInfo, "UI/set_character_info"),
        new(InvenEquip, "UI/set_invenEquip", Main2, Active),
        new(UpgradeWeapon, "UI/set_weaponUpgrade", Main2, OnOpen: "OnOpenWeaponUI", OnClose: "OnCloseWeaponUI", Owner: KnightInfo),
        new(LevelGradeUp, "UI/set_pop_levelUP", Main2, Blur: false, OnOpen: "OnOpenLevelGradeUpUI", OnClose: "OnCloseLevelGradeUpUI", Owner: KnightInfo),
        new(Polishing, "UI/pop_polishing", Main2, OnOpen: "OnStartPolishingUI", OnClose: "OnClosePolishingUI"),
        new(InvenGuildItem, "UI/set_inventory_box", IsShy: true),
        new(Book, "UI/set_book"),
        new(Popup_Detail, "UI/set_pop_detail", Sub2, Blur: false, OnOpen: "OnOpenPopupUI", OnClose: "OnClosePopupUI"),
        new(Popup_Material, "UI/pop_craft_material", Sub1, OnOpen: "OnStartMaterial", OnClose: "OnCloseMaterial", Owner: KnightInfo),
        new(Popup_Combine, "UI/pop_combine", Sub2, OnOpen: "", OnClose: "OnClosePopCombine", Owner: KnightInfo),
        new(Popup_Compose, "UI/pop_compose", Sub2, OnOpen: "OnStartCompose", OnClose: "OnCloseCompose"),
        new(Popup_Transcend, "UI/pop_Transcending", Sub2, OnOpen: "OnStartTranscend", OnClose: "OnCloseTranscend"),

        // Shops
        new(eGUISetID.Shop, "UI/set_shop", Main1, Position, IsSteady: true, Midnight: OpensAnew),
        new(ShopMaterial, "UI/set_shop_material", OnOpen: "OnOpenShopUI", OnClose: "OnCloseShopUI", Midnight: OpensAnew),
        new(ChangeNick, "UI/set_changeNick", Sub2, OnOpen: "OnStartChangeUI", OnClose: "", Owner: ShopMaterial),
        new(set_buyCha, "UI/set_buyCha", Main1, Position),
        new(GachaShop, "UI/set_gachaShop", Main1, Position, Blur: false),
        new(GachaRate, "UI/set_gachaRate", Sub1, Blur: false),
        new(GachaRewardInfo, "UI/set_gacha_reward_info", Sub2, Blur: false, OnOpen: "OnStartGachaRewardInfo", OnClose: "", Owner: GachaShop),
        new(Roulette, "UI/set_roulette"),
        new(Shop_LevelUp, "UI/set_shop_levelup"),
        new(Shop_SpecialWing, "UI/set_shop_specialWing"),
        new(Shop_NewPackage, "UI/set_newPackage"),

        // The player, presents and news
        new(DailyMission, "UI/set_daily_mission", Midnight: OpensAnew),
        new(GuildlReward, "UI/set_guild", OnOpen: "OnStartGuildUI", OnClose: ""),
        new(Flag, "UI/set_flag", Sub1),
        new(FlagClan, "UI/set_flagClan", Sub2),
        new(MailList, "UI/set_mailbox", Main1, Active, OnOpen: "OnStartMailUI", OnClose: "", Midnight: OpensAnew),
        new(Present, "UI/set_present", Midnight: OpensAnew),
        new(Present2, "UI/set_present2", Midnight: OpensAnew),
        new(Present3, "UI/set_present3"),
        new(Milestones, "UI/set_milestones"),
        new(EventBanner, "UI/set_eventBanner"),
        new(EventShare, "UI/set_eventShare"),
        new(ScreenShot, "UI/set_screenShot", Blur: false),

        // Help and settings
        new(OptionInfo, "UI/set_option", Main1, Active, OnOpen: "OnStartOptionUI", OnClose: "OnCloseOptionUI"),
        new(Customer, "UI/set_customer", Blur: false),
        new(GDPR, "UI/set_consent", Fix),
        new(MoreGame, "UI/set_moreGames", Fix, Active, Blur: false),
        new(Snack, "UI/set_snack"),
        new(Solution, "UI/set_solution"),
        new(Popup_Short, "UI/set_popup_short", Blur: false, OnOpen: "", OnClose: "", Midnight: Closes),
        new(Popup_Quest, "UI/pop_quest", Sub1, Blur: false, OnOpen: "PopOn", OnClose: "", Owner: Quest, Midnight: Closes),
        new(Popup_Guide_Defence, "UI/set_leagueGuide2", Sub1, OnOpen: "", OnClose: "", Owner: GameMode_Defense),
        new(Popup_Guide_League, "UI/set_leagueGuide3", Sub1, OnOpen: "", OnClose: ""),
        new(Popup_Guide_ClanWar, "UI/set_leagueGuide4", Sub1, OnOpen: "", OnClose: ""),
        new(Popup_Guide_Arena, "UI/set_leagueGuide5", Sub1, OnClose: ""),
    }.ToDictionary(entry => entry.Id);

    /// <summary>
    /// Gives the rows without building any screen. They come from a dictionary, which promises no
    /// order, so a caller that needs one has to sort them.
    /// </summary>
    public static IEnumerable<ScreenEntry> All => entries.Values;

    /// <summary>Null for an id that has no screen.</summary>
    public static ScreenEntry? Find(eGUISetID id) => entries.GetValueOrDefault(id);
}
