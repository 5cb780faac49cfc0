/*
 * Builds the hub screen as a tree of named nodes, with texts for levels and counts left empty
 * until a refresh fills them. Build is the entry point: it calls one method for each area here and
 * lets other classes build their panels under nodes it has placed. Presses and marks are connected
 * later by path, such as offers/shortCut_main_l/row, so a renamed node needs its lookups changed
 * too.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub.Parts;
using Drumroad.Game.Ui.Modes;

namespace Drumroad.Game.Ui.Hub;

public sealed partial class UI_House
{
    /// <summary>
    /// The room for one button and the edge at either end of the row. ArrayShortcut_L uses both, so
    /// five buttons make a card of 5 x 96 + 2 x 8 = 496.
    /// </summary>
    private const float OfferSpan = 96, OfferMargin = 8;

    [Template("UI/set_house")]
    private static SceneObject Build()
    {
        var hub = Kit.Screen("set_house");
        hub.Node("set_buildIcon").Add<Panel>();
        Dock(hub);
        Offers(hub.Node("offers"));
        Travel(hub);
        Centre(hub.Node("shortCut_main_c", 0, -461).Pin(0, -1));
        NameCard(hub.Node("ui_nameCard", 0, -282).Pin(0, -1));
        MenuCharacterList.Build(hub.Node("set_knightList", 0, -578).Pin(0, -1));
        UI_GameMode.Build(hub);
        BoostBar.Build(hub, 200, -358).Pin(0, -1);
        DeckBar.Build(hub.Node("set_deck", 0, -358).Pin(0, -1));
        UI_SelectTeam.Build(hub);
        WorkHint.Build(hub.Node("icon_auto", 0, 192).Pin(0, 1));
        SideMenu.Build(hub,
            ("bt_option", "settings", "hub_options"), ("bt_screenShot", "camera", "hub_photo"), ("bt_achievements", "trophy", "hub_achievements"),
            ("bt_present", "calendar", "hub_calendar"), ("bt_community", "friends", "hub_community"), ("bt_moreGames", "news", "hub_moreGames"),
            ("bt_customer", "info", "hub_help"));
        Frame(hub);
        TutorialNotes.Build(hub);
        return hub;
    }

    /// <summary>What can be had today: news that slide by, and a row of small buttons.</summary>
    private static void Offers(SceneObject offers)
    {
        offers.Add<Panel>();
        var left = offers.Node("shortCut_main_l", -394, 446).Pin(-1, 1);
        var row = left.Node("row");
        // The pivot lies on the left edge, so the card grows to the right when ArrayShortcut_L
        // sets its width.
        row.Image("bg", "card", 0, 0, OfferSpan, 96).Block().Pivot = new(0, .5f);
        (string Name, string Icon, string Text)[] buttons =
        [
            ("bt_relay", "gift", "hub_relay"), ("bt_ads", "film", "hub_shows"), ("bt_shop_lvUp", "bt_levelup", "hub_levelUp"),
            ("bt_shop_wing", "icon_wing2", "hub_wings"), ("bt_shop_newPackage", "icon_chest", "hub_package"),
            ("bt_friendQuest", "friends", "hub_visit"),
        ];
        foreach (var (name, icon, text) in buttons)
        {
            // Each button starts at the same point, because ArrayShortcut_L spaces out the visible
            // ones later.
            var button = Menu(row, name, icon, text, 0, 0, 56).Object;
            var caption = button.Part<Label>("text");
            (caption.Size, caption.Width, caption.Height) = (18, OfferSpan - 4, 26);
            Ink.Dark.Write(caption);
            caption.Object.LocalPosition = new(0, -39, 0);
        }
        row.Part("bt_ads").Image("count", "chip", 0, 23, 76, 28).Object.Text("num_count", "", 0, 1, 64, 17, Ink.Plain);
        // These two are hidden until CheckShopIcon_NewPackage or ShowFriendQuestIcon shows them,
        // and take no room in the row until then.
        row.Part("bt_shop_newPackage").SetActive(false);
        row.Part("bt_friendQuest").SetActive(false);

        var hot = offers.Node("shortCut_main_l2", -236, 530).Pin(-1, 1);
        // ShowHotTime finds the plates by these two names, shows those with a bonus and sets their
        // positions, so zero will do here.
        foreach (string name in new[] { "Gold", "Exp" }) hot.Plate(name, "", 0, 0, 300, 30).Object.Parent!.SetActive(false);

        NewsBanner.Build(offers);
    }

    private static void Centre(SceneObject centre)
    {
        var row = centre.Node("row");
        Menu(row, "bt_mission", "quest", "hub_mission", 0, 0);
        Menu(row, "bt_book", "book", "hub_book", 0, 0);
        Menu(row, "bt_shop", "shop", "hub_shop", 0, 0);
        Menu(row, "bt_inven", "bag", "hub_bag", 0, 0);
        Menu(row, "bt_mail", "mail", "hub_mail", 0, 0);
        // The gacha button stands outside the row, in a node of its own, and its press is
        // therefore connected through corner/bt_gacha.
        var gacha = centre.Node("corner", 330, 4);
        Menu(gacha, "bt_gacha", "machine", "hub_gacha", 0, 0, 88);
    }

    /// <summary>The ways through the town: between its ends, and straight to a building.</summary>
    private static void Travel(SceneObject hub)
    {
        // Gate, home and both arrows share this node, so UnuseUIOff can hide them with one call.
        var menu = hub.Node("areaMenu");
        var corner = menu.Node("corner", -330, -457).Pin(0, -1);
        Gate(corner);
        Menu(corner, "bt_home", "home", "hub_home", 0, 0, 88);
        // There is only a right-pointing arrow picture; a scale of -1 across mirrors it for the
        // left side.
        menu.RoundButton("bt_left", "arrow_right", -364, -120, Tone.Violet, 64).Pin(-1, 0).Object.Part("icon").LocalScale = new(-1, 1, 1);
        menu.RoundButton("bt_right", "arrow_right", 364, -120, Tone.Violet, 64).Pin(1, 0);

        var builds = hub.Node("buildShortCuts", 0, -366).Pin(0, -1);
        PositionSlider(builds);
        builds.Node("row");
        var guide = builds.Node("ef_battleGuilde", -314, 10);
        var arrow = guide.Icon("arrow", "arrow_down", 0, 0, 60).Object;
        // The arrow swings between 12 above and its resting place, .45 seconds each way, and
        // starts whenever the hidden guide is shown.
        arrow.Add(new TweenPosition { From = new(0, 12, 0), Duration = .45f, Ease = Ease.InOut, Repeat = Repeat.PingPong, PlaysOnShow = true });
        guide.SetActive(false);
    }

    /// <summary>The way into battle is the largest button of its row, and as green as all that begin something.</summary>
    private static void Gate(SceneObject corner)
    {
        var battle = corner.Button("bt_battle", "hub_battle", 16, -4, 160, 104).Object;
        battle.Part("text").LocalPosition = new(0, -30, 0);
        // The icon is added after the text, so it is moved to first place among the button's
        // children.
        battle.Icon("icon", "gamemode_pvp", 0, 20, 92).Object.SetSibling(0);
    }

    /// <summary>The whole town as a thin track; the buttons above and below it take their presses first.</summary>
    private static void PositionSlider(SceneObject builds)
    {
        const float width = 500, thumb = 56;
        var track = builds.Image("posSlider", "gauge", 0, -39, width, 14).Object;
        var knob = track.Image("thumb", "gauge_fill", 0, 0, thumb, 12).Tint(Palette.Gold).Object;
        // The track is only 14 high, so presses are taken over 64. The extra 56 across gives 28 at
        // either end, half a thumb, so a thumb centred on the very end can still be caught.
        track.Add(new HitArea { Size = new(width + thumb, 64) });
        track.Add(new Slider { Thumb = knob });
    }

    /// <summary>
    /// Side pieces are placed from the card's width: the level at -190 + 46 = -144 and the info
    /// icon at 190 - 38 = 152. A new width moves them along, but the name and gauge have fixed
    /// places.
    /// </summary>
    private static void NameCard(SceneObject card)
    {
        const float width = 380;
        card.Image("bg", "card_dark", 0, 0, width, 74);
        card.Text("num_level", "", -width / 2 + 46, 0, 72, 25, Ink.Gold);
        var name = card.Text("txt_name", "", -8, 15, 190, 26, Ink.Plain);
        name.Object.Icon("icon_up", "bt_levelup", 112, 0, 30);
        EnergyGauge.Build(card, 8, -17, 190, 26, hasNumber: true);
        card.Icon("icon", "info", width / 2 - 38, 0, 48);
        card.Add(new HitArea { Size = new(width, 76) });
        card.Add(new Button());
    }
}
