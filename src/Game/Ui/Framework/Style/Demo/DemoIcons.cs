/*
 * Lays pictures out in a grid, one sheet for each of three templates: items, signs, and the parts
 * of the knights. Each template method only puts together a list of picture names; Sheet turns it
 * into a screen, filling row after row in the order of the list.
 */
using Drumroad.Engine.Scenes;
using Drumroad.Engine.Widgets;
using Drumroad.Game.Tables;

namespace Drumroad.Game.Ui.Framework.Style.Demo;

/// <summary>The drawings of things, to look at side by side.</summary>
internal static class DemoIcons
{
    /// <summary>
    /// The first 36 names count in sixes from 1: i = 0 gives item_11, i = 7 gives item_22 and i =
    /// 35 gives item_66.
    /// </summary>
    [Template("UI/demo_icons")]
    private static SceneObject Items() => Sheet("demo_icons", 9,
    [
        .. Enumerable.Range(0, 36).Select(i => $"item_{i / 6 + 1}{i % 6 + 1}"),
        .. Numbered("medicine_1", 4), .. Numbered("medicine_2", 4), .. Numbered("magicstone", 5), .. Numbered("magicstone", 5, "_1"), .. Numbered("magicstone", 5, "_2"),
        "magic_fever", "magic_block", "magic_money", "magic_time", .. Numbered("key_treasure", 3), "icon_equip", "icon_equip1", "clearCoupon", "icon_jade", "icon_material",
        "icon_bread2", "item_garbage", "item_star", "item_meat", "item_meat2", .. Numbered("item_sell", 5), "itembase1", "itembase2", "itembase3", "itembase6", "itembase7",
        .. Numbered("shopicon_slot", 6), .. Numbered("shopicon_gold", 6), .. Numbered("shopicon_cash", 6), "icon_wing1", "icon_wing2",
    ]);

    [Template("UI/demo_signs")]
    private static SceneObject Signs() => Sheet("demo_signs", 10,
    [
        .. Numbered("houseicon", 12), "icon_clanRaid", "icon_checkStamp", .. Numbered("jobicon", 12), .. Numbered("attribute", 4), .. Numbered("icon_badge2_", 10),
        .. Numbered("skill_Knight", 4), .. Numbered("skill_Wizard", 4), .. Numbered("attack_Ninja", 6),
        "mapicon0", "mapicon3", "mapicon4", "mapicon23", "image_stage1", "image_stage2", "gamemode3", "gamemode13", "gamemode13_boss", "bt_levelup",
        .. new[] { 10, 11, 12, 13, 15, 16, 17, 18 }.Select(i => $"daily_image{i}"), .. Enumerable.Range(0, 60).Select(i => $"guild_flag{i}"),
    ]);

    [Template("UI/demo_models")]
    private static SceneObject Models()
    {
        string[] jobs = [.. AssetManager.Instance.KnightList.GetList().Take(12).Select(k => k._resName)];
        // Twelve jobs at six per row fill two rows for each kind of part, so the same job stands
        // in the same column every time. With fewer than twelve knights the kinds run on into each
        // other's rows.
        return Sheet("demo_models", 6, [.. jobs.Select(j => $"hair_{j}1"), .. jobs.Select(j => $"body_{j}1"), .. jobs.Select(j => $"weapon_{j}3"), .. jobs.Select(j => $"weapon_{j}3_ol")]);
    }

    /// <summary>
    /// Counts from 1, with the end after the number: "magicstone", 5, "_1" gives magicstone1_1 to
    /// magicstone5_1. Series that start at 0, such as the guild flags, are therefore written out
    /// with a Range.
    /// </summary>
    private static IEnumerable<string> Numbered(string start, int count, string end = "") => Enumerable.Range(1, count).Select(i => start + i + end);

    private static SceneObject Sheet(string name, int perRow, string[] pictures)
    {
        var screen = Kit.Screen(name);
        screen.Image("back", "window", 0, 0, 790, 1270);
        // The cells share a width of 750, so more per row makes smaller pictures: 10 give cells of
        // 75 with icons of 67, and 6 give cells of 125 with icons of 117. Sheet does not check the
        // height, so a longer list needs more per row to stay within the window.
        float cell = 750f / perRow;
        for (int i = 0; i < pictures.Length; i++)
        {
            var place = Layout.GridFrom(perRow, i, cell, cell);
            screen.Icon(pictures[i], pictures[i], place.X, 575 + place.Y, cell - 8);
        }
        return screen;
    }
}
