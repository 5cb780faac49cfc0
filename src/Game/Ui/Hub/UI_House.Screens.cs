/*
 * Leads from the hub to the other screens and connects the buttons that open them. Most methods
 * hand a screen's ID to Open, while those for the town's keepers go through Visit, which can also
 * complete a tutorial step. Popups that need an answer receive their callbacks as they start.
 * BindMenus ties buttons to these methods, and needs side and banner to be set already, because it
 * uses both at once.
 */
using Drumroad.Game.Ui.Framework.Popups;
using Drumroad.Game.Ui.Framework.Screens;
using Drumroad.Game.Ui.Modes;
using Drumroad.Game.Ui.Services;

namespace Drumroad.Game.Ui.Hub;

/// <summary>The way to every other screen.</summary>
public sealed partial class UI_House
{
    public void UIOn_Solution() => Open(eGUISetID.Solution);
    public void UIOn_StageArena() => Open(eGUISetID.Arena);
    public void UIOn_Option() => Open(eGUISetID.OptionInfo);
    public void UIOn_Mail() => Open(eGUISetID.MailList);
    public void UIOn_BuyCha() => Open(eGUISetID.set_buyCha);
    public void UIOn_Roulette() => Visit(eGUISetID.Roulette);
    public void UIOn_ScreenShot() => Open(eGUISetID.ScreenShot);
    public void UIOn_Dispatch() => Visit(eGUISetID.Dispatch);
    public void UIOn_Event() => Open(eGUISetID.EventShare);
    public void UIOff_Event() => UI_Control.Instance.CloseUI(eGUISetID.EventShare);
    public void UIOn_Achievements() => LoginMng.Instance.ShowAchievement();
    public void UIOn_Present() => Open(eGUISetID.Present);
    public void UIOn_Present3() => Open(eGUISetID.Present3);
    public void UIOn_Quest() => Open(eGUISetID.Quest);
    public void UIOn_Weekly() => Open(eGUISetID.Weekly);
    public void UIOn_StageDefense() => Open(eGUISetID.GameMode_Defense);
    public void UIOn_StageUndead() => Open(eGUISetID.GameMode_Undead);
    public void UIOn_StageExplore() => Open(eGUISetID.GameMode_Explore);
    public void UIOn_StagePvp() => Open(eGUISetID.GameMode_Pvp);
    public void UIOn_DailyMission() => Open(eGUISetID.DailyMission);
    public void UIOn_Inven() => Open(eGUISetID.InvenGuildItem);
    public void UIOn_Book() => Open(eGUISetID.Book);
    public void UIOn_Customer() => Open(eGUISetID.Customer);
    public void UIOn_ShopMaterial() => Visit(eGUISetID.ShopMaterial);
    public void UIOn_ShopLevelUp() => Open(eGUISetID.Shop_LevelUp);
    public void UIOn_ShopSpecialWing() => Open(eGUISetID.Shop_SpecialWing);
    public void UIOn_NewPackage() => Open(eGUISetID.Shop_NewPackage);
    public void UIOn_MoreGame() => MoreGameManager.Instance.ShowMoreGame(null, isButton: true);

    /// <summary>
    /// The caller's action is handed to Interlude as it is, where ShowAds passes PayAdvert and so
    /// pays the hub's own reward.
    /// </summary>
    public void ShowFilm(Action watched) => Interlude.Show(watched);

    /// <summary>False when the screen was refused.</summary>
    public bool UIOn_StageFriend()
    {
        Open(eGUISetID.StageFriend);
        // Open gives no answer here, so the screen is looked up afterwards to learn whether it
        // really opened.
        return UI_Control.Instance.IsOpenUI(eGUISetID.StageFriend);
    }

    public void UIOn_KnightInfo(bool on)
    {
        if (on) Open(eGUISetID.KnightInfo);
        else UI_Control.Instance.CloseUI(eGUISetID.KnightInfo);
    }

    public void UIOn_UpgradeWeapon()
    {
        // Upgrading belongs to the knight's screen; when that is not open, the call does nothing.
        if (UI_Control.Instance.IsOpenUI(eGUISetID.KnightInfo)) Open(eGUISetID.UpgradeWeapon);
    }

    /// <summary>
    /// The callbacks are set in the action given to StartUI, which hands over the popup itself, so
    /// no second lookup is needed. Either of them may be null.
    /// </summary>
    public void UIOn_RepeatPlay(Action? complete, Action? cancel) =>
        UI_Control.Instance.StartUI<UI_RepeatPlay>(eGUISetID.RepeatPlay, popup => popup.SetCallBack(complete, cancel));

    /// <summary>Asks whether to give a building one more piece of work, for a video or for gems.</summary>
    public void UIOn_PopUpShort(string info, int value) =>
        UI_Control.Instance.StartUI<UI_PopupShort>(eGUISetID.Popup_Short, popup => popup.Fill(info, value, strip.JudgeRechargeBuildPoint));

    public void TellRecharged(int index)
    {
        // The question is closed before the sign is redrawn and the confirmation appears, so that
        // the two popups do not lie over each other.
        UI_Control.Instance.CloseUI(eGUISetID.Popup_Short);
        buildings.ShowPoints(index);
        Dialogs.SimpleError("confirm_rechargeBuild");
    }

    public void TellUnbuilt(AssetBuildData building)
    {
        // Searches the guild rewards for the first row above level 1 that grants this building: a
        // match in the row for level 6 gives 6. If several match, list order decides, and without
        // a match the level named is 1.
        int level = AssetManager.Instance.GuildReward.GetList().FirstOrDefault(r => r._level > 1 && r._buildCode == building._code)?._level ?? 1;
        string name = Localization.Get($"build_name{building.ID}"), wanted = Localization.Get("errorMsg_023", level);
        // Not every building has a description, so its key is tested first; without one the middle
        // of the message stays empty.
        string info = Localization.Has($"build_info{building.ID}") ? Localization.Get($"build_info{building.ID}") : "";
        Dialogs.CommonPopup(eCommonPopupType.CONFIRM, $"{name}\n\n{info}\n[c][3333ff]{wanted}[-][/c]");
    }

    public bool IsPopupOn() => Dialogs.IsPopupOn();

    /// <summary>A step that asks for one of the town's keepers is done when the player is there.</summary>
    private static void Visit(eGUISetID keeper)
    {
        // StartUI comes first and returns null when the screen did not start, in which case the
        // step stays open. It is also left alone when the tutorial asks for a different screen.
        if (UI_Control.Instance.StartUI(keeper) is not null && Tutorial.Instance.OnlyOpenUI() == (int)keeper) Tutorial.Instance.CompleteTutorialIndex();
    }

    private void BindMenus()
    {
        // Both strip and its main knight are read at the press, so the card opens whoever is the
        // main knight by then.
        Press(hub, "ui_nameCard", () => strip.OpenChaDetail(strip.mainKnightPlayer));

        Press(CentreRow, "bt_mission", UIOn_DailyMission);
        Press(CentreRow, "bt_book", UIOn_Book);
        Press(CentreRow, "bt_shop", UIOn_Shop_Event);
        Press(CentreRow, "bt_inven", UIOn_Inven);
        Press(CentreRow, "bt_mail", UIOn_Mail);
        Press(hub, "shortCut_main_c/corner/bt_gacha", UIOn_GachaShop);

        Press(LeftRow, "bt_relay", UIOn_Present3);
        Press(LeftRow, "bt_ads", ShowAds);
        Press(LeftRow, "bt_shop_lvUp", UIOn_ShopLevelUp);
        Press(LeftRow, "bt_shop_wing", UIOn_ShopSpecialWing);
        Press(LeftRow, "bt_shop_newPackage", UIOn_NewPackage);

        banner.Connect();

        // "Home" and "Battle" take each other's place.
        Action skip = Dialogs.SkipSecondClick;
        // Added delegates run in order: SkipSecondClick is called before GotoBattle, so the guard
        // is in force when the other button appears under the same finger.
        Press(hub, "areaMenu/corner/bt_battle", skip + GotoBattle);
        Press(hub, "areaMenu/corner/bt_home", skip + GotoHome);

        // These buttons are looked up through side, not through the hub, so the paths start at the
        // side menu's own node.
        Press(side.shortCut_side, "bt_option", UIOn_Option);
        Press(side.shortCut_side, "bt_screenShot", UIOn_ScreenShot);
        Press(side.shortCut_side, "bt_achievements", UIOn_Achievements);
        Press(side.shortCut_side, "bt_present", UIOn_Present);
        Press(side.shortCut_side, "bt_customer", UIOn_Customer);
        side.shortCut_side.Part<Button>("bt_community").LeadTo(Common.Community);
        // OnClick returns the button, which lets the same line hide it when no address for more
        // games is set.
        side.shortCut_side.Part<Button>("bt_moreGames").OnClick(UIOn_MoreGame).Object.SetActive(Common.MoreGames.IsSet);
    }
}
