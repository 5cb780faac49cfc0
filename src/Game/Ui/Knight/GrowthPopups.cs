/*
 * Builds the node trees for four popups: raising a rank, upgrading a weapon, choosing a material
 * and combining. Each template returns its screen with empty texts and icons and with buttons that
 * have no handler yet, so whoever opens one fills and connects it by node name and Index. The
 * names and indices here are therefore the contract with that code. Hud and GoButton add pieces to
 * a window that is handed to them.
 */
using Drumroad.Game.Ui.Framework;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Knight;

/// <summary>The popups of the knight's screen, which fills them and hears their buttons. They stand below the figure.</summary>
internal static class GrowthPopups
{
    [Template("UI/set_pop_levelUP")]
    private static SceneObject Grade()
    {
        var popup = Kit.Screen("set_pop_levelUP");
        var window = popup.Window("window", "knight_rank", 776, 380, 0, -438).Pin(0, -1);
        Rank("title_from", "num_fromLV", -210);
        Rank("title_to", "num_toLV", 210);
        window.Icon("arrow", "arrow_right", 0, 74, 66).Tint(Palette.Plum);

        var icon = window.Image("set_icon", "stage", -292, -84, 128, 128).Object;
        icon.Icon("img_item", "", 0, 0, 100);
        var cost = window.Node("set_cost", -60, -84);
        cost.Text("txt_itemTitle", "", 10, 38, 300, 26);
        cost.Text("txt_need", "knight_needed", -70, -14, 130, 22, Ink.Soft, Align.Right);
        cost.Text("txt_count", "", 30, -14, 60, 32);
        var item = cost.Image("bt_item", Looks.Button(Tone.Blue), 118, -16, 120, 76).Object;
        item.Icon("img_item", "", -28, 4, 48);
        item.Text("num_amount", "", 24, 4, 56, 24, Ink.On(Tone.Blue));
        item.Add(new Button());
        window.Button("bt_confirm", "knight_drink", 258, -88, 210, 108);
        return popup;

        // The card is only a background: the title and the number are children of the window, so
        // their paths are window/title_from and window/num_fromLV, without the card's name.
        void Rank(string title, string num, float x)
        {
            var card = window.Card("card_" + title, x, 74, 290, 104);
            window.Text(title, "", x, 96, 262, 26);
            window.Text("txt_upTo", "knight_upTo", x - 30, 54, 150, 22, Ink.Soft, Align.Right);
            window.Text(num, "", x + 82, 54, 64, 30, Ink.Dark, Align.Left);
        }
    }

    [Template("UI/set_weaponUpgrade")]
    private static SceneObject Weapon()
    {
        var popup = Kit.Screen("set_weaponUpgrade");
        var window = popup.Window("window", "knight_weapon", 784, 560, 0, -350).Pin(0, -1);
        window.Text("txt_weaponName", "", -116, 200, 480, 34, align: Align.Left);
        // The pivot on the right edge keeps the stars' right end at 356 when the image is made
        // wider, so a longer row grows to the left, towards the weapon's name.
        window.Node("icon_grade", 356, 196).Image("spr_star", "", 0, 0, 34, 34).Pivot = new(1, .5f);

        var skills = window.Node("set_char_skill", 0, 132);
        for (int i = 0; i < 3; i++)
        {
            // Cards 81 high on a step of 86 leave 5 between them.
            var skill = skills.Card("skill" + i, 0, -i * 86, 736, 81);
            skill.Icon("icon", "", -322, 0, 66).Object.Text("num_level", "", 8, -24, 70, 19, Ink.White, Align.Right);
            skill.Text("txt_name", "", -146, 17, 260, 26, align: Align.Left);
            skill.Text("txt_value", "", 174, 17, 356, 25, align: Align.Right);
            skill.Text("txt_info", "", 38, -16, 628, 24, Ink.Soft, Align.Left);
        }

        var upgrade = window.Node("set_upgrade", 0, -182);
        var materials = upgrade.Node("set_materials", -118, 0);
        for (int i = 0; i < 4; i++)
        {
            // Each slot holds an icon, a grade and two numbers around a fixed slash. The left
            // number is called icon_combine, although it is a text.
            var slot = materials.Image("material" + i, "well_light", Layout.Row(4, i, 126).X, 0, 118, 148).Object;
            slot.Icon("img_item", "", 0, 28, 76);
            slot.Icon("icon_grade", "", 0, -20, 17);
            slot.Text("icon_combine", "", -24, -48, 56, 24, Ink.Good, Align.Right);
            slot.Text("txt_of", "/", 10, -48, 14, 22, Ink.Soft);
            slot.Text("num_amount", "", 32, -48, 30, 24, align: Align.Left);
            // Index starts at 1 here, so material0 reports 1 and material3 reports 4. A handler
            // has to take one off to get back to the node's name.
            slot.Add(new Button { Index = i + 1 });
        }
        upgrade.Button("bt_upgrade", "knight_forge", 262, 0, 214, 132, Tone.Orange);
        // It has the same centre as set_upgrade and starts hidden. Whoever shows it has to hide
        // set_upgrade, or the two overlap.
        window.Text("set_maxLevel", "knight_bestWeapon", 0, -182, 640, 34, Ink.Good).Object.SetActive(false);
        // The window is 560 high, so the effect sits 280 above its upper edge, outside the window.
        window.Node("ef_upgrade", 170, 560).Add<Emitter_spr>();
        Hud(window, 46, 1);
        return popup;
    }

    /// <summary>The banner that tells what has grown; child "hud".</summary>
    internal static void Hud(SceneObject parent, float y, int lines)
    {
        var hud = parent.Node("hud", 0, y);
        // The ribbon grows with the text: 90 high for one line, 130 for two.
        hud.Image("bg", "ribbon", 0, 0, 600, 50 + 40 * lines);
        hud.Text("text", "", 0, 4, 550, 32, Ink.On(Tone.Red), lines: lines);
        // PlaysOnShow ties the growth from 0.3 to the moment the node is shown, which is why the
        // banner is left inactive below.
        hud.Add(new TweenScale { From = new(.3f), Duration = .35f, Ease = Ease.OutBack, PlaysOnShow = true });
        hud.SetActive(false);
    }

    [Template("UI/pop_craft_material")]
    private static SceneObject Material()
    {
        var popup = Kit.Screen("pop_craft_material");
        var window = popup.Window("window", "…", 784, 470, 0, -395).Pin(0, -1);
        window.Text("txt_hint", "knight_combineHint", 0, 154, 700, 25, Ink.Soft);
        var grid = window.Node("grid", 0, 24);
        for (int i = 0; i < 6; i++)
        {
            var item = grid.Image("item" + i, i == 0 ? "well_light" : "panel", Layout.Row(6, i, 123).X, 0, 117, 190).Object;
            item.Icon("icon", "", 0, 32, 84);
            // Item i stands for i + 1 stars, each 17 wide: item2 takes star_line_3 at a width of
            // 51. Even six stars make 102 and stay within the item's 117.
            item.Image("stars", $"star_line_{i + 1}", 0, -24, 17 * (i + 1), 17);
            item.Text("num_count", "", 0, -58, 96, 27);
            // The first item gets no button and cannot be pressed; the others report their own
            // position, 1 to 5.
            if (i > 0) item.Add(new Button { Index = i });
        }
        GoButton(window, -150);
        return popup;
    }

    [Template("UI/pop_combine")]
    private static SceneObject Combine()
    {
        var popup = Kit.Screen("pop_combine");
        // Unseen, it only keeps presses from the screen behind.
        popup.Dim(0);
        var window = popup.Window("window", "knight_combine1", 784, 470, 0, -395).Pin(0, -1);
        window.Text("txt_title", "", 0, 160, 640, 30);
        var from = window.Node("img_item_from", -120, 68);
        // The nodes run from item0 to item4, and a loop that fills them by name has to stop there.
        for (int i = 0; i < 5; i++) from.Icon("item" + i, "", Layout.Row(5, i, 80).X, 22, 76);
        from.Text("txt_name", "", -66, -36, 260, 23, Ink.Soft);
        from.Text("txt_count", "", 130, -36, 130, 28);
        window.Icon("arrow", "arrow_right", 138, 84, 56).Tint(Palette.Plum);
        var to = window.Icon("img_item_to", "", 250, 84, 100).Object;
        to.Text("num_count", "", 66, -28, 80, 28, Ink.White);
        to.Image("spr_star", "", 0, -58, 20, 20);
        GoButton(window, -168);
        Buy("bt_combine", "knight_combine1", -186);
        Buy("bt_combine2", "knight_combine10", 186);
        return popup;

        // The first argument names the node and the second is the key of its label. The price
        // stays empty in num_cost, beside the coin, until the popup is filled.
        void Buy(string name, string text, float x)
        {
            var button = window.Image(name, Looks.Button(Tone.Green), x, -60, 350, 112).Object;
            button.Text("text", text, 0, 28, 300, 30, Ink.On(Tone.Green));
            button.Icon("icon", "icon_coin", -78, -18, 44);
            button.Text("num_cost", "", 26, -18, 170, 28, Ink.White);
            button.Add(new Button());
        }
    }

    /// <summary>Off to the building that makes what is missing.</summary>
    private static void GoButton(SceneObject window, float y) => window.Button("bt_go", "", 0, y, 380, 76, Tone.Blue, "houseicon1");
}
