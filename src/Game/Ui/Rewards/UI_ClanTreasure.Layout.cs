/*
 * Builds the clan treasure screen as three layers that take turns: the chest cards, the list of
 * prizes and a dimmed overlay for the opening. The first two share a window, while the overlay
 * lies beside it and starts hidden. Parts are found later by name and chest number, and the
 * buttons carry that number to their handlers.
 */
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Rewards;

public sealed partial class UI_ClanTreasure
{
    /// <summary>
    /// The number of prize cards built and also the bound of the loop that fills them, so both stay
    /// in step. More cards would need more room: six already fill three rows of two.
    /// </summary>
    private const int MostPrizes = 6;

    [Template("UI/set_clanTreasure")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_clanTreasure");
        var window = screen.Window("window", "raid_treasure", 770, 1040, 0, -74);
        var chests = window.Node("chests");
        // Chests count from 1, in names and indexes alike. The cards stand 314 apart, at 304, -10
        // and so on downwards.
        for (int chest = 1; chest <= ClanChests.Count; chest++) Chest(chests.Card($"{chest}", 0, 304 - (chest - 1) * 314, 716, 300), chest);
        Prizes(window.Node("list"));

        var show = screen.Node("pop_boxOpen");
        show.Dim(.7f);
        show.Icon("rays", "rays", 0, -20, 640).Object.Add(Liveliness.Turning(12));
        // Does not sway when shown, because GetTreasure_Loop starts and stops it to time the
        // rattle.
        show.Icon("box", "clanbox1", 0, -20, 340).Object.Add(Liveliness.Swaying(7, .09f, playsOnShow: false));
        Burst.Create(show, "star", 18, 46).Object.LocalPosition = new(0, -20, 0);
        show.SetActive(false);
        screen.Add<UI_ClanTreasure>();
        return screen;
    }

    private static void Chest(SceneObject card, int chest)
    {
        card.Icon("box", $"clanbox{chest}", -220, 4, 240);
        card.Text("title", $"Treasure Chest{chest}", 126, 104, 400, 32);
        var keys = card.Node("slot_key", 92, 34);
        // Well and key share their place. The well stays visible under a key that OpenTreasureUI
        // tints as missing, and that method finds the key by its bare number.
        for (int i = 0; i < ClanChests.KeysPerChest; i++)
        {
            keys.Image($"well{i}", "well_light", Layout.Row(ClanChests.KeysPerChest, i, 70).X, 0, 64, 74);
            keys.Icon($"{i}", $"key_treasure{chest}", Layout.Row(ClanChests.KeysPerChest, i, 70).X, 2, 56);
        }
        card.Text("num_key", "", 308, 34, 76, 27, align: Align.Left);
        // OpenTreasureReward and GetTreasure read the chest from this index, as one handler serves
        // every card.
        card.RoundButton("bt_list", "info", -10, -74, Tone.Blue, 92).Index = chest;
        card.Button("bt_open", "treasure_open", 192, -74, 280, 100, icon: $"key_treasure{chest}").Index = chest;
    }

    private static void Prizes(SceneObject list)
    {
        list.Icon("treasureBox", "", -236, 372, 190);
        list.Text("title", "", 96, 408, 420, 38);
        list.Text("txt_bonuskeyInfo", "", 96, 338, 440, 24, Ink.Soft, lines: 3);
        for (int i = 0; i < MostPrizes; i++)
        {
            var place = Layout.GridFrom(2, i, 360, 200);
            // Cards of 350 by 188 in cells of 360 by 200 leave gaps of 10 and 12.
            var line = list.Card($"prize{i}", place.X, 158 + place.Y, 350, 188);
            RewardTile.Build(line, "reward", -96, 0, 130);
            line.Text("txt_name", "", 78, 0, 170, 26, lines: 3);
        }
        list.RoundButton("bt_back", "back", -310, -444, Tone.Violet, 96);
    }
}
