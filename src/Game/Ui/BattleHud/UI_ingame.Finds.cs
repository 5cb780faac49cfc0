/*
 * Shows gold, magic stones and the scrolls in use. The callers bring totals, not gains, so each
 * call replaces the number and makes its icon jump.
 */
using System.Globalization;
using Drumroad.Game.Ui.Framework.Style;

namespace Drumroad.Game.Ui.BattleHud;

/// <summary>What the knights pick up, and the scrolls that they read at the start.</summary>
public sealed partial class UI_ingame
{
    /// <summary>
    /// LaySides builds this many scroll icons, and ShowScroll picks one by its index.
    /// </summary>
    private const int Boosts = Scrolls.Kinds;
    private const float BoostStep = 100;

    public void SetAddCoin(int total)
    {
        txt_coin.Say(() => total.Grouped());
        Pop(txt_coin.Object.Parent!.Part("icon"), 1.3f);
    }

    public void SetAddStone(int total, int kind)
    {
        // Kind counts from 0 and is the position among the five stones that LayTop builds.
        var stone = set_stones.Child(kind)!;
        stone.Part<Label>("num").Text = total.ToString(CultureInfo.InvariantCulture);
        Pop(stone.Part("icon"), 1.3f);
    }

    public void ShowScroll(int boost, int place, string picture)
    {
        set_boostItem.SetActive(true);
        // The row moves half a step left for each further scroll and so stays centred: with place
        // 1 it lies at -50 and the icons at -50 and 50. Places have to count up from 0.
        set_boostItem.LocalPosition = new(-BoostStep / 2 * place, set_boostItem.LocalPosition.Y, 0);
        var icon = set_boostItem.Child(boost)!;
        icon.GetComponent<Sprite>()!.Name = picture;
        icon.LocalPosition = new(BoostStep * place, 0, 0);
        icon.SetActive(true);
        Pop(icon, 2);
        // One glow serves the whole row and moves to the newest scroll.
        var glow = set_boostItem.Part("highlight");
        glow.LocalPosition = icon.LocalPosition;
        glow.SetActive(true);
    }

    public void HideScrolls() => set_boostItem.SetActive(false);
}
