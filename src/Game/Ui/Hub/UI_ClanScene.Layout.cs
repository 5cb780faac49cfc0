/*
 * Builds the widget tree of the clan hall's screen in code, under the template name that
 * UI_ClanScene gives as its HubTemplate. The node names form the paths by which UI_ClanScene later
 * finds its labels and buttons, so a renamed node must be renamed there too. Texts mostly start
 * empty and are filled by the scene's refresh methods.
 */
using Drumroad.Game.House.Clan;
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;
using Drumroad.Game.Ui.Hub.Parts;

namespace Drumroad.Game.Ui.Hub;

public sealed partial class UI_ClanScene
{
    [Template("UI/set_clan")]
    private static SceneObject Build()
    {
        var hub = Kit.Screen("set_clan");
        hub.Node("set_nameCard").Add<Panel>();
        hub.Node("set_buildIcon").Add<Panel>();
        Dock(hub);
        var who = hub.Node("shortCut_main_c2");
        Player(who.Node("player", 0, -348).Pin(0, -1));
        Clock(who.Image("serverTime", "chip", -6, 458, 156, 54).Object.Pin(-1, 1));
        var clover = who.Currency("set_clover", "icon_clover", "0", -197, 458, 172).Object;
        // Currency answers the inner object, and RefreshClover looks for it as "set_clover/text",
        // hence the new name. The pin goes on its parent, so that icon and number move together.
        clover.Name = "text";
        clover.Parent!.Pin(-1, 1);
        hub.Text("txt_nickName", "", 0, -596, 500, 32, Ink.White).Pin(0, -1).HasMarkup = false;
        hub.Node("buildShortCuts", 0, -454).Pin(0, -1).Node("row");

        var row = hub.Node("shortCut_main_c", 0, -552).Pin(0, -1).Node("row");
        row.LocalScale = new(1.3f);
        Menu(row, "bt_shop", "shop", "hub_shop", 0, 0);
        Menu(row, "bt_gacha", "machine", "hub_gacha", 0, 0);
        var ways = hub.Node("set_areaMenu");
        // The index carries the camera's target: GotoPoint reads it from the pressed button. The
        // home button needs none, as GotoHome has its own fixed place.
        Menu(ways, "bt_town", "home", "hub_town", -316, -552, 96).Pin(0, -1).Object.Add(new ButtonHelper { index = Camera_Main_Clan.Gate });
        Menu(ways, "bt_home", "charge_drum", "hub_hall", 316, -552, 96).Pin(0, -1);

        SideMenu.Build(hub, ("bt_guide", "trophy", "raid_ranks"), ("bt_guild", "bt_levelup", "hub_levelUp"));
        Frame(hub);
        return hub;
    }

    /// <summary>The player's own card, under the clan's flag.</summary>
    private static void Player(SceneObject card)
    {
        card.Image("bg", "card_dark", 20, 0, 400, 74);
        // Markup is off because the name can be one the player chose, and must appear letter for
        // letter.
        card.Text("txt_name", "", 0, 1, 210, 28, Ink.Plain).HasMarkup = false;
        card.Text("num_LV", "", 162, 1, 84, 25, Ink.Gold);
        card.Plate("bt_vip", "", 162, 46, 96, 38);
        var flag = card.Icon("bt_flag", "guild_flag0", -168, 4, 104).Object;
        flag.Add(new Button());
    }

    private static void Clock(SceneObject chip)
    {
        // Hours end at the colon and minutes begin after it. The colon is a node of its own, so
        // that TwinkleColon can hide it without shifting the digits.
        chip.Text("hours", "", -9, 1, 42, 27, Ink.Plain, Align.Right);
        chip.Text("minutes", "", 45, 1, 42, 27, Ink.Plain, Align.Left);
        chip.Text("colon", ":", 18, 3, 16, 27, Ink.Plain);
        chip.Icon("icon_day", "icon_day", -60, 1, 56);
    }

    /// <summary>
    /// The holder is among the parts that UnuseUIOff hides, so cards made in it vanish with the
    /// other controls.
    /// </summary>
    private static SceneObject MakeNameCard(SceneObject holder)
    {
        var card = holder.Node("nameCard");
        card.Plate("plate", "", 0, 8, 150, 42);
        return card;
    }
}
