/*
 * Offers three ways to grow stronger, each a card with a button that leads to the place in town
 * where it is done. Build makes the cards from the table of ways, Wake connects their buttons, and
 * OnStartUI picks the advice that fits the mode of the last result.
 */
using Drumroad.Game.House.Town;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.Hub;

/// <summary>Advice after a defeat: three ways to a stronger team.</summary>
public sealed class UI_Solution : Component
{
    /// <summary>
    /// Name is used three times: as the card's node, which Wake finds by path, and in the text
    /// keys, such as solution_gear and solution_gearInfo.
    /// </summary>
    private static readonly (string Name, string Icon, int Rarity)[] ways = [("knight", "bt_levelup", 5), ("weapon", "sword", 3), ("gear", "machine", 4)];

    /// <summary>
    /// Looked up at each press; if it is not found, the press does nothing.
    /// </summary>
    private Cha_Control_House? Town => World.FindTag<Cha_Control_House>("Player");

    /// <summary>Scrolls help on the road alone.</summary>
    public void OnStartUI() =>
        Object.Part<Label>("window/txt_info").Say(StageManager.Instance.Result?.Mode == GAMEMODE.EXPLORE ? "solution_info" : "solution_other");

    protected override void Wake()
    {
        Object.Part<Button>("window/knight/bt_go").OnClick(() => Town?.OpenPlayerUI());
        Object.Part<Button>("window/weapon/bt_go").OnClick(() => Town?.OpenPlayerUI_WeaponUpgrade());
        Object.Part<Button>("window/gear/bt_go").OnClick(() => World.FindTag<StripHub>("ui")?.UIOn_GachaShop());
    }

    [Template("UI/set_solution")]
    private static SceneObject Build()
    {
        var screen = Kit.Screen("set_solution");
        var window = screen.Window("window", "solution_title", 740, 780, 0, -40);
        window.Text("txt_info", "solution_info", 0, 284, 640, 28, Ink.Soft, lines: 2);
        for (int i = 0; i < ways.Length; i++)
        {
            var (name, icon, rarity) = ways[i];
            // A step of 196 for cards 180 high leaves 16 between them.
            var card = window.Card(name, 0, 134 - i * 196, 680, 180);
            card.Icon("frame", Looks.Frame(rarity), -256, 0, 132).Object.Icon("icon", icon, 0, 3, 100);
            card.Text("txt_title", $"solution_{name}", -8, 48, 324, 31, align: Align.Left);
            card.Text("txt_info", $"solution_{name}Info", -8, -24, 324, 24, Ink.Soft, Align.Left, lines: 3);
            card.Button("bt_go", "solution_go", 244, 0, 156, 96);
        }
        screen.Add<UI_Solution>();
        return screen;
    }
}
